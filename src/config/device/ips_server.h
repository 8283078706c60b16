// A platform server: its services, its power, processors and fans, and how they are.
#pragma once
#include "Mapping/types.h"

namespace Quorin {

struct CFG_IPS_SERVER_INFO {  // "IpsServer"
  int32_t nSupportServerNum;
  char szSupportServer[16][128];  // with gaps where the device has none
  int32_t nSvrSuppSubServerNum;
  char szSvrSuppSubServer[16][128];
  uint8_t byStatusCMS, byStatusDMS, byStatusMTS, byStatusSS, byStatusRMS, byStatusDBR, byStatusSvrd, byStatusDataBase,
      byStatusDataBased, byStatusNtpServer, byStatusNtpServerd, byStatusTarvoII, byStatusTarvoIId, byStatusSamba,
      byStatusNfs, byStatusFtp, byStatusiScsi;
};
static_assert(sizeof(CFG_IPS_SERVER_INFO) == 4124);

struct CFG_DEVICE_STATUS_INFO {  // "DeviceStatus": each value stands where the device listed it; those told are counted
  int32_t nPowerNum;
  uint8_t byPowerStatus[8];
  int32_t nCPUNum, nCPUTemperature[8];
  int32_t nFANNum, nFANRotatoSpeed[8];
};
static_assert(sizeof(CFG_DEVICE_STATUS_INFO) == 84);

}  // namespace Quorin
