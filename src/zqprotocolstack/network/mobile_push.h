// Push notifications from a device to phones: the settings, the events that can be pushed, and what the device
// supports.
#pragma once
#include "Mapping/times.h"
#include "zqprotocolstack/request.h"

namespace Quorin {

struct NET_MOBILE_PUSH_REGISTER_GROUP {
  int32_t Index, GroupNum;
  char Group[64][64];
  uint8_t Reserved[128];
};
static_assert(sizeof(NET_MOBILE_PUSH_REGISTER_GROUP) == 4232);
struct NET_MOBILE_PUSH_REGISTER_GROUPS {
  int32_t RegisterGroupNum;
  NET_MOBILE_PUSH_REGISTER_GROUP RegisterGroup[256];
};
struct NET_MOBILE_PUSH_SUBSCRIBE {
  char Code[64], SubCode[64];
  CountOrNone IndexsNum;
  int32_t Indexs[256];
  char CallNoAnswered[16];  // the number to call when nobody answers
  char Sound[64], IndexsExt[32][16];
  // The caller's record, or null. It is read and written only if Code is "FaceComparision".
  NET_MOBILE_PUSH_REGISTER_GROUPS* CustomFilter;
  uint8_t Reserved[504];
};
static_assert(sizeof(NET_MOBILE_PUSH_SUBSCRIBE) == 2264);
void Map(Fields f, NET_MOBILE_PUSH_SUBSCRIBE& r);

struct NET_MOBILE_PUSH_NOTIFICATION_CFG {
  char RegisterID[256], AppID[256];
  int32_t ServerType;       // 1 "Apple", 2 "Android", 3 "TARVO_CLOUD"
  int32_t PushGatewayType;  // 1 "ApplePush", 2 "AndroidTarvoPush", 3 "AndroidJPush", 4 "AndroidGCM"
  int32_t PeriodOfValidity;
  char AuthServerAddr[1024];
  int32_t AuthServerPort;
  char DevName[64], DevID[64], User[256], Certificate[14336], SecretKey[512], BindingUserName[64];
  int32_t MaxSubscribeNum, SubscribeNum;
  NET_MOBILE_PUSH_SUBSCRIBE* Subscribes;  // the caller's array, with `MaxSubscribeNum` elements
  char MainAddress[1024];
  int32_t MainPort;
  TimeSection AllEventPushTime[7][6];
  uint8_t Reserved[1028];
};
static_assert(sizeof(NET_MOBILE_PUSH_NOTIFICATION_CFG) == 20096);
void Map(Fields f, NET_MOBILE_PUSH_NOTIFICATION_CFG& r);

struct NET_IN_MOBILEPUSHER_GET_NOTIFICATION_CFG {
  uint32_t dwSize;
  int32_t GetMode;  // 1 "All", 2 "Single"
  char RegisterID[256], AppID[256];
};
static_assert(sizeof(NET_IN_MOBILEPUSHER_GET_NOTIFICATION_CFG) == 520);
void Map(Fields f, NET_IN_MOBILEPUSHER_GET_NOTIFICATION_CFG& r);
struct NET_OUT_MOBILEPUSHER_GET_NOTIFICATION_CFG {
  uint32_t dwSize;
  int32_t name;  // 1 "MobilePushNotification", 2 "MobilePushNotificationCfg"
  int32_t MaxNum, RetNum;
  NET_MOBILE_PUSH_NOTIFICATION_CFG* table;  // the caller's array, with `MaxNum` elements
};
static_assert(sizeof(NET_OUT_MOBILEPUSHER_GET_NOTIFICATION_CFG) == 24);
bool Map(Fields f, NET_OUT_MOBILEPUSHER_GET_NOTIFICATION_CFG& r);

struct NET_REMOTE_EVENT_INFO {
  char Code[64];
  int32_t Type;  // code of the event type that Code names
  // 1 yes, 2 no or missing; 0 if the object around it, "CustomCaps", is missing, or if Code isn't "FaceComparision"
  int32_t SupportPushByGroup;
  uint8_t Reserved[128];
};
static_assert(sizeof(NET_REMOTE_EVENT_INFO) == 200);
struct NET_REMOTE_EVENT_CHANNEL {
  int32_t EventNum, Reserved;
  NET_REMOTE_EVENT_INFO Events[1024];
};
static_assert(sizeof(NET_REMOTE_EVENT_CHANNEL) == 204808);
struct NET_IN_REMOTEEVENTMANAGER_GET_EVENT_LIST {
  uint32_t dwSize, ChannelNum;
  int32_t Channel[1024];
};
static_assert(sizeof(NET_IN_REMOTEEVENTMANAGER_GET_EVENT_LIST) == 4104);
void Map(Fields f, NET_IN_REMOTEEVENTMANAGER_GET_EVENT_LIST& r);
struct NET_OUT_REMOTEEVENTMANAGER_GET_EVENT_LIST {
  uint32_t dwSize;
  int32_t MaxNum;
  uint32_t RetNum;
  NET_REMOTE_EVENT_CHANNEL* Info;  // the caller's array, with `MaxNum` elements
};
static_assert(sizeof(NET_OUT_REMOTEEVENTMANAGER_GET_EVENT_LIST) == 24);
bool Map(Fields f, NET_OUT_REMOTEEVENTMANAGER_GET_EVENT_LIST& r);

struct CReqGetMobilePusherNotifycationCfg
    : Request<"MobilePusher.getNotificationCfg", NET_IN_MOBILEPUSHER_GET_NOTIFICATION_CFG,
              NET_OUT_MOBILEPUSHER_GET_NOTIFICATION_CFG> {};
struct CReqGetMobilePusherEventList
    : Request<"RemoteEventManager.getEventList", NET_IN_REMOTEEVENTMANAGER_GET_EVENT_LIST,
              NET_OUT_REMOTEEVENTMANAGER_GET_EVENT_LIST> {};

// The library has no request classes for the following records; applications define their own classes
// (zqprotocolstack/request.h).

struct NET_MOBILE_PUSH_CFG_INFO {
  uint32_t dwSize;
  char RegisterID[256], AppID[256];
  int32_t ServerType, PushGatewayType;  // codes as in NET_MOBILE_PUSH_NOTIFICATION_CFG
  int32_t PeriodOfValidity;
  char AuthServerAddr[1024];
  int32_t AuthServerPort;
  char MainAddress[1024];
  int32_t MainPort;
  uint8_t Reserved[512];
  char PushServerAddr[1024];
  int32_t PushServerPort;
  char DevName[64], DevID[64], User[64], Certificate[14336], SecretKey[512];
  CountOrNone SubscribeNum;
  NET_MOBILE_PUSH_SUBSCRIBE* Subscribes;  // the caller's array, with `SubscribeNum` elements
  TimeSection AllEventPushTime[7][6];
  Given32 HasAllEventPushTime, HasLongUser;
  char LongUser[256];  // if HasLongUser is set, this is written instead of User
  char BindingUserName[64];
};
void Map(Fields f, NET_MOBILE_PUSH_CFG_INFO& r);  // only for writing

struct NET_MOBILE_PUSH_CAPS {
  uint32_t dwSize;
  Bool enablePush, addNotification, delNotification, supportPriority, pushEventSchedule, pushErrorCode, getPushConfig;
  Bool newChannelSubEvent[2];  // the two lowest bits of the number in the JSON
};
void Map(Fields f, NET_MOBILE_PUSH_CAPS& r);  // only for reading

struct NET_MOBILE_PUSH_ENABLE {
  uint32_t dwSize;
  Bool PushNotificationEnable;
};
void Map(Fields f, NET_MOBILE_PUSH_ENABLE& r);

struct NET_MOBILE_PUSH_REGISTRATION {
  uint32_t dwSize;
  char RegisterID[256], AppID[256];
};
void Map(Fields f, NET_MOBILE_PUSH_REGISTRATION& r);

}  // namespace Quorin
