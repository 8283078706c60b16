// The phone of an intercom device and its calls, and requests that start and stop the monitoring of a source.
#pragma once
#include "zqprotocolstack/request.h"

namespace Quorin {

struct NET_VTP_GET_CALL_STATE {
  uint32_t dwSize;
  uint32_t Reserved1;
  char szCallID[128];  // only written
  uint64_t Reserved2;
  int32_t emCallState;  // 1 idle, 2 calling, 3 called, 4 ringing, 5 and 6 connecting, 7 disconnected
};
static_assert(sizeof(NET_VTP_GET_CALL_STATE) == 152);
void Map(Fields f, NET_VTP_GET_CALL_STATE& r);

struct NET_IN_VTP_DISCONNECT {
  uint32_t dwSize;
  uint64_t Reserved1;
  uint32_t Reserved2;
  char szCallID[128];
};
static_assert(sizeof(NET_IN_VTP_DISCONNECT) == 152);
void Map(Fields f, NET_IN_VTP_DISCONNECT& r);

struct NET_VTP_CALL_STATE_INFO {
  uint32_t dwSize;
  char szNumber[128], szCallID[128];
  int32_t emCallState;  // 1 idle, 2 calling, 3 called, 4 ringing, 5 and 6 connecting, 7 disconnected
};
static_assert(sizeof(NET_VTP_CALL_STATE_INFO) == 264);
bool Map(Fields f, NET_VTP_CALL_STATE_INFO& r);

struct NET_IN_VTP_DIVERT_ACK {
  uint32_t dwSize;
  uint32_t Reserved;
  const char* pszCallID;
  int32_t emDivertAck;  // 1 busy, any other OK
};
static_assert(sizeof(NET_IN_VTP_DIVERT_ACK) == 24);
void Map(Fields f, NET_IN_VTP_DIVERT_ACK& r);

inline constexpr Names CallStatusNames =
    ",noticeTrying,noticeRinging,noticePrepareConnected,noticeConnected,noticeCalled,noticePrepareLeavingMessage,"
    "noticeLeavingMessageConnected,noticeCallEnd,noticeCallTransfer,noticeCallTransferConnected,noticeHeld,"
    "noticeResume,noticeDnd,noticeRemoteSDPChange,noticeRefuse";
struct NET_VTP_CALL_STATUS {  // the library has no request class for this record
  uint32_t dwSize;
  int32_t emCallStatus;  // code of CallStatusNames
};
void Map(Fields f, NET_VTP_CALL_STATUS& r);

struct NET_IN_VTH_MONITOR {
  uint32_t dwSize;
  uint32_t nIndex;
  int32_t nType;
  uint32_t Reserved;
};
static_assert(sizeof(NET_IN_VTH_MONITOR) == 16);
void Map(Fields f, NET_IN_VTH_MONITOR& r);

class CReqVTPInstance : public Instance<"VideoTalkPhone.factory.instance"> {
 public:
  int32_t emSubClass = 0;  // 0 SIP, 1 GSM, 2 Tarvo2

 protected:
  bool PacketParams(Json::Value& root) override;
};
struct CReqVTPDestroy : Order<"VideoTalkPhone.destroy"> {};
struct CReqVTPCallState : Request<"VideoTalkPhone.getCallState", NET_VTP_GET_CALL_STATE, NET_VTP_GET_CALL_STATE> {};
struct CReqVTPDisconnect : Order<"VideoTalkPhone.disconnect", NET_IN_VTP_DISCONNECT> {};
// Subscribes to the states of calls. CReqVTPCallStateNotify reads the notifications.
struct CReqVTPCallStateAttach : Order<"VideoTalkPhone.attachCallState", NoRecord, Proc::Session> {};
struct CReqVTPCallStateNotify : Notified<"client.notifyCallState", NET_VTP_CALL_STATE_INFO> {};
struct CReqVTPCallStateDetach : Detach<"VideoTalkPhone.detachCallState", NoRecord, Proc::Session> {};
struct CReqVTPDivertAck : Order<"VideoTalkPhone.divertAck", NET_IN_VTP_DIVERT_ACK> {};
struct CStartVTHMonitor : Request<"VTHMonitor.startMonitor", NET_IN_VTH_MONITOR> {};
struct CStopVTHMonitor : Request<"VTHMonitor.stopMonitor", NET_IN_VTH_MONITOR> {};

}  // namespace Quorin
