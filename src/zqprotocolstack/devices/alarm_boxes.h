// The alarm boxes that a device supports, and the states of their video connections.
#pragma once
#include "zqprotocolstack/request.h"

namespace Quorin {

struct NET_OUT_ALARM_BOX_CAPS {
  uint32_t dwSize, maxBoxNumber, maxInputPerBox, maxOutputPerBox;
};
static_assert(sizeof(NET_OUT_ALARM_BOX_CAPS) == 16);
bool Map(Fields f, NET_OUT_ALARM_BOX_CAPS& r);
struct NET_ALARM_BOX_VIDEO_STATUS {
  uint32_t dwSize;
  int32_t nStateNum, nState[16];
};
void Map(Fields f, NET_ALARM_BOX_VIDEO_STATUS& r);

struct CReqGetAlarmBoxCaps : Request<"AlarmBoxManager.getCaps", NoRecord, NET_OUT_ALARM_BOX_CAPS> {};
struct ReqGetAlarmBoxVideoConnectionStatus
    : Request<"AlarmBoxVideo.getConnectionStatus", NoRecord, CallersRecord<NET_ALARM_BOX_VIDEO_STATUS>> {};

}  // namespace Quorin
