// The alarm inputs, outputs and bells of a device, and its extension boxes and modules: lists, counts, states, bypass
// modes, and requests that switch an output or a bell.
#pragma once
#include "zqprotocolstack/alarm/arming.h"
#include "zqprotocolstack/request.h"

namespace Quorin {

// The request sends the channels; the reply stores the mode of each of them in pemLocalMode and pemExtendedMode. All
// four arrays are the caller's: pemLocalMode needs nLocalNum elements, pemExtendedMode nExtendedNum.
struct NET_GET_BYPASS_MODE {
  uint32_t dwSize;
  uint32_t nLocalNum;
  int32_t* pnLocal;
  uint32_t nExtendedNum;
  int32_t* pnExtended;
  int32_t *pemLocalMode, *pemExtendedMode;  // 1 bypass, 2 normal, 3 isolated
};
static_assert(sizeof(NET_GET_BYPASS_MODE) == 48);
bool Map(Fields f, NET_GET_BYPASS_MODE& r);

struct NET_IN_SET_BYPASS_MODE {
  uint32_t dwSize;
  const char* pszPwd;
  int32_t emMode;  // 1 bypass, 2 normal, 3 isolated; with any other value Serialize returns null
  uint32_t nLocalNum;
  int32_t* pnLocal;
  uint32_t nExtendedNum;
  int32_t* pnExtended;
};
static_assert(sizeof(NET_IN_SET_BYPASS_MODE) == 48);
bool Map(Fields f, NET_IN_SET_BYPASS_MODE& r);

struct AlarmChannelStates {
  int32_t nMax, nRet;  // nMax: capacity of pbState; nRet: how many states the device sent, which may be more
  Bool* pbState;       // the caller's array
};
struct ExAlarmChannelStates {
  int32_t nMax, nRet;  // nMax: capacity of both arrays; nRet: how many states the device sent, which may be more
  Bool* pbState;       // the caller's array
  int32_t* pnIndex;    // the caller's array: the index that each state has in the device's list
};
struct NET_GET_CHANNELS_STATE {
  uint32_t dwSize;
  // 0 all, 1 inputs, 2 outputs, 3 bells, 4 inputs of extension boxes, 5 outputs of extension boxes; with any other
  // value Serialize returns null
  int32_t emType;
  AlarmChannelStates In, Out, Bell;
  ExAlarmChannelStates ExIn, ExOut;
};
static_assert(sizeof(NET_GET_CHANNELS_STATE) == 104);
bool Map(Fields f, NET_GET_CHANNELS_STATE& r);

struct NET_IN_SET_ALARM_OUT {
  uint32_t dwSize;
  int32_t nChannel;
  int32_t emAction;  // 1 on, any other value off
};
static_assert(sizeof(NET_IN_SET_ALARM_OUT) == 12);
void Map(Fields f, NET_IN_SET_ALARM_OUT& r);

struct AlarmSlots {
  int32_t nLocal, nRemote;
};
void Map(Fields f, AlarmSlots& r);

struct NET_EX_ALARM_CHANNEL_INFO {
  uint32_t dwSize;
  int32_t nExAlarmBox, nChannel;  // both -1 if the device sent null or nothing for this channel
  char szName[128];               // "NULL" if the device sent null or nothing for this channel
};
static_assert(sizeof(NET_EX_ALARM_CHANNEL_INFO) == 140);

struct NET_OUT_GET_EX_ALARM_CHANNELS {
  uint32_t dwSize;
  int32_t nMaxIn;                      // capacity of pstuIn
  int32_t nRetIn;                      // how many inputs the device sent, which may be more than nMaxIn
  NET_EX_ALARM_CHANNEL_INFO* pstuIn;   // the caller's array
  int32_t nMaxOut;                     // capacity of pstuOut
  int32_t nRetOut;                     // how many outputs the device sent, which may be more than nMaxOut
  NET_EX_ALARM_CHANNEL_INFO* pstuOut;  // the caller's array
};
static_assert(sizeof(NET_OUT_GET_EX_ALARM_CHANNELS) == 40);
bool Map(Fields f, NET_OUT_GET_EX_ALARM_CHANNELS& r);

struct ExAlarmChannelCounts {
  int32_t inCount, outCount;
};
void Map(Fields f, ExAlarmChannelCounts& r);

struct NET_ALARM_IN_CHANNEL_INFO {
  uint32_t dwSize;
  Bool bValid;
  int32_t nChannel;
  char szDevice[128], szName[128];
};
static_assert(sizeof(NET_ALARM_IN_CHANNEL_INFO) == 268);
void Map(Fields f, NET_ALARM_IN_CHANNEL_INFO& r);

struct NET_OUT_GET_ALARM_MODULE_STATUS {
  uint32_t dwSize;
  int32_t nCount, anState[256];
};
void Map(Fields f, NET_OUT_GET_ALARM_MODULE_STATUS& r);

struct NET_IN_GET_EX_ALARM_BOX_CAPS {
  uint32_t dwSize;
  int32_t nChannel;
};
static_assert(sizeof(NET_IN_GET_EX_ALARM_BOX_CAPS) == 8);
void Map(Fields f, NET_IN_GET_EX_ALARM_BOX_CAPS& r);

struct NET_OUT_GET_EX_ALARM_BOX_CAPS {
  uint32_t dwSize;
  int32_t nAlarmInNum, nAlarmOutNum, nRemoteNum;
};
static_assert(sizeof(NET_OUT_GET_EX_ALARM_BOX_CAPS) == 16);
bool Map(Fields f, NET_OUT_GET_EX_ALARM_BOX_CAPS& r);

struct NET_IN_GET_EX_MODULE_DETAIL {
  uint32_t dwSize;
  int32_t nSlot, nAddr;
};
static_assert(sizeof(NET_IN_GET_EX_MODULE_DETAIL) == 12);
void Map(Fields f, NET_IN_GET_EX_MODULE_DETAIL& r);

struct NET_OUT_GET_EX_MODULE_DETAIL {
  uint32_t dwSize;
  int32_t nAlarmInNum, anAlarmIn[16], nAlarmOutNum, anAlarmOut[16];
};
static_assert(sizeof(NET_OUT_GET_EX_MODULE_DETAIL) == 140);
void Map(Fields f, NET_OUT_GET_EX_MODULE_DETAIL& r);

struct NET_ALARM_STATE_BITS {  // one flag for each bit of the number that the device sends
  uint32_t dwSize;
  Bool state[32];
};
void Map(Fields f, NET_ALARM_STATE_BITS& r);  // only for reading

struct NET_EX_MODULE_INFO {
  int32_t emType;  // 1 M-BUS, 2 RS-485
  int32_t nChannel;
  int32_t nAddrNum, anAddr[256];
  int32_t Reserved[256];
};
static_assert(sizeof(NET_EX_MODULE_INFO) == 2060);
struct NET_EX_MODULE_LIST {
  uint32_t dwSize;
  int32_t exModuleNum;
  NET_EX_MODULE_INFO exModule[16];
};
void Map(Fields f, NET_EX_MODULE_LIST& r);

struct NET_ALARM_IN_SLOT_CHANNEL_INFO {
  uint32_t dwSize;
  int32_t nSlot, nChannel;
  char szName[128];
};
static_assert(sizeof(NET_ALARM_IN_SLOT_CHANNEL_INFO) == 140);
void Map(Fields f, NET_ALARM_IN_SLOT_CHANNEL_INFO& r);

template <class T> struct AlarmChannelList : List<"channels", T> {};
template <class T> bool Map(Fields f, AlarmChannelList<T>& r) {
  f("channels", r.items, r.count);
  return f.has("channels") && f["channels"].isArray();
}

struct CReqAlarmBell : Order<"", One<"channel">> {
  explicit CReqAlarmBell(const char* method) { SetMethod(method); }
};
struct CReqAlarmGetInState : NeedsNoResult<"alarm.getInState", NoRecord, One<"state", uint32_t>> {};
// A request that reads the reply into m_stuIn: the record contains the input and the output.
template <Key method, class Record> class AlarmInquiry : public Request<method, Record> {
 protected:
  bool ParseResult(const Json::Value& root) override;
};
struct CReqAlarmGetBypassMode : AlarmInquiry<"alarm.getBypassMode", NET_GET_BYPASS_MODE> {};
struct CReqAlarmGetChannelsState : AlarmInquiry<"alarm.getChannelsState", NET_GET_CHANNELS_STATE> {};
struct CReqAlarmSetBypassMode : WithPassword<Request<"alarm.setBypassMode", NET_IN_SET_BYPASS_MODE>> {};
struct CReqAlarmSetAlarmOut : Request<"alarm.setAlarmOut", NET_IN_SET_ALARM_OUT> {};
struct CReqAlarmGetAllInSlots : Request<"alarm.getAllInSlots", NoRecord, One<"inputs", AlarmSlots>> {};
struct CReqAlarmGetAllOutSlots : Request<"alarm.getAllOutSlots", NoRecord, One<"outputs", AlarmSlots>> {};
struct CReqExAlarmChannels : Request<"alarm.getExAlarmChannels", ExAlarmChannelCounts, NET_OUT_GET_EX_ALARM_CHANNELS> {
};
struct CReqGetAlarmInChannels
    : Request<"alarm.getAlarmInChannels", NoRecord, List<"channels", NET_ALARM_IN_CHANNEL_INFO>> {};
struct CReqAlarmInChannels
    : Request<"alarm.getAlarmInChannels", NoRecord, AlarmChannelList<NET_ALARM_IN_SLOT_CHANNEL_INFO>> {};
struct ReqGetAlarmModuleStatus
    : Request<"alarm.getConnectionStatus", NoRecord, CallersRecord<NET_OUT_GET_ALARM_MODULE_STATUS>> {};
struct CReqGetExAlarmBoxCaps
    : Request<"alarm.getExAlarmBoxCaps", NET_IN_GET_EX_ALARM_BOX_CAPS, NET_OUT_GET_EX_ALARM_BOX_CAPS> {};
struct CReqGetExModuleDetail
    : Request<"alarm.getExModuleDetail", NET_IN_GET_EX_MODULE_DETAIL, NET_OUT_GET_EX_MODULE_DETAIL> {};

}  // namespace Quorin
