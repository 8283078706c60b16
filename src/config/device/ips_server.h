// The services of a platform server, and the states of a device's power supplies, processors and fans.
//
// In all arrays each element has the index that it has in the JSON. Elements that are missing there stay empty, and the
// counts don't include them.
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
