// The services of a platform server and how they are.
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

}  // namespace Quorin
