// The states of a platform server's services, power supplies, processors and fans.
//
// In all arrays each element has the index that it has in the JSON, and elements that are missing there stay empty. The
// counts only say how many elements the device sent.
#pragma once
#include "Mapping/types.h"

namespace Quorin {

struct CFG_IPS_SERVER_INFO {  // "IpsServer"
  int32_t nSupportServerNum;
  char szSupportServer[16][128];
  int32_t nSvrSuppSubServerNum;
  char szSvrSuppSubServer[16][128];
  uint8_t byStatusCMS, byStatusDMS, byStatusMTS, byStatusSS, byStatusRMS, byStatusDBR, byStatusSvrd, byStatusDataBase,
      byStatusDataBased, byStatusNtpServer, byStatusNtpServerd, byStatusTarvoII, byStatusTarvoIId, byStatusSamba,
      byStatusNfs, byStatusFtp, byStatusiScsi;
};
static_assert(sizeof(CFG_IPS_SERVER_INFO) == 4124);

struct CFG_DEVICE_STATUS_INFO {  // "DeviceStatus"
  int32_t nPowerNum;
  uint8_t byPowerStatus[8];
  int32_t nCPUNum, nCPUTemperature[8];
  int32_t nFANNum, nFANRotatoSpeed[8];
};
static_assert(sizeof(CFG_DEVICE_STATUS_INFO) == 84);

}  // namespace Quorin
