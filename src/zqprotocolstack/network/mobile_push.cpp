#include "zqprotocolstack/network/mobile_push.h"

#include <algorithm>

#include "Texts/dictionary.h"

namespace Quorin {

static void Map(Fields f, NET_MOBILE_PUSH_REGISTER_GROUP& r) {
  f("Index", r.Index);
  f("Group", r.Group, r.GroupNum);
}
void Map(Fields f, NET_MOBILE_PUSH_SUBSCRIBE& r) {
  f.preserve(r.CustomFilter);
  f("Code", r.Code);
  f("Sound", r.Sound);
  f("SubCode", r.SubCode);
  if (r.CustomFilter && !std::strncmp(r.Code, "FaceComparision", sizeof r.Code))
    f["CustomFilter"]("RegisterGroup", r.CustomFilter->RegisterGroup, r.CustomFilter->RegisterGroupNum);
  f.orNull("Indexs", r.Indexs, r.IndexsNum);
  int32_t count = 32;  // empty strings at the end aren't written
  while (f.writing() && count && !r.IndexsExt[count - 1][0]) --count;
  f.orNull("IndexsExt", r.IndexsExt, count);
  f["CallNoAnswered"]("Number", r.CallNoAnswered);
}

template <class Cfg> static void MapPushCfg(Fields f, Cfg& r) {
  f("RegisterID", r.RegisterID);
  f("AppID", r.AppID);
  f("ServerType", r.ServerType, Names(",Apple,Android,TARVO_CLOUD").omitUnnamed());
  f("PushGatewayType", r.PushGatewayType, Names(",ApplePush,AndroidTarvoPush,AndroidJPush,AndroidGCM").omitUnnamed());
  f("PeriodOfValidity", r.PeriodOfValidity);
  f("AuthServerAddr", r.AuthServerAddr);
  f("AuthServerPort", r.AuthServerPort);
  f("DevName", r.DevName);
  f("DevID", r.DevID);
  f("Certificate", r.Certificate);
  f("SecretKey", r.SecretKey);
  f("BindingUserName", r.BindingUserName);
  f["PushServerMain"]("Address", r.MainAddress);
  f["PushServerMain"]("Port", r.MainPort);
}
void Map(Fields f, NET_MOBILE_PUSH_NOTIFICATION_CFG& r) {
  MapPushCfg(f, r);
  f("User", r.User);
  MapSections(f["AllEventPushTime"], r.AllEventPushTime[0], 7, 6);
  f.callersArray("Subscribes", r.Subscribes, r.MaxSubscribeNum, r.SubscribeNum);
}
void Map(Fields f, NET_MOBILE_PUSH_CFG_INFO& r) {
  MapPushCfg(f, r);
  f("PushServerAddr", r.PushServerAddr);
  f("PushServerPort", r.PushServerPort);
  if (r.HasLongUser) f("User", r.LongUser);
  else f("User", r.User);
  if (r.HasAllEventPushTime) MapSections(f["AllEventPushTime"], r.AllEventPushTime[0], 7, 6);
  f("Subscribes", r.Subscribes, r.SubscribeNum);
}

void Map(Fields f, NET_IN_MOBILEPUSHER_GET_NOTIFICATION_CFG& r) {
  f("GetMode", r.GetMode, ",All,Single");
  f("RegisterID", r.RegisterID);
  f("AppID", r.AppID);
}
bool Map(Fields f, NET_OUT_MOBILEPUSHER_GET_NOTIFICATION_CFG& r) {
  f.preserve(r.table, r.MaxNum);
  if (!r.table) return false;
  f("name", r.name, ",MobilePushNotification,MobilePushNotificationCfg");
  const Fields table = f["table"];
  const int32_t size = table.isObject() ? int32_t(table.size()) : 0;
  r.RetNum = std::min(size, std::max(r.MaxNum, 0));
  for (int i = 0; i < r.MaxNum; ++i)
    table[table.keyAt(i)].readInto(&r.table[i], TypeOf<NET_MOBILE_PUSH_NOTIFICATION_CFG>);
  return true;
}

static void Map(Fields f, NET_REMOTE_EVENT_INFO& r) {
  constexpr int32_t faceComparison = 640;
  f("Code", r.Code);
  r.Type = int32_t(EventTypeNameToCode(f["Code"].asText()));
  const Fields caps = f["CustomCaps"];
  r.SupportPushByGroup = 0;
  if (r.Type == faceComparison && !caps.isNull()) r.SupportPushByGroup = caps["SupportPushByGroup"].asBool() ? 1 : 2;
}
static void Map(Fields f, NET_REMOTE_EVENT_CHANNEL& r) { f.list(r.Events, r.EventNum); }
void Map(Fields f, NET_IN_REMOTEEVENTMANAGER_GET_EVENT_LIST& r) { f("Channel", r.Channel, r.ChannelNum); }
bool Map(Fields f, NET_OUT_REMOTEEVENTMANAGER_GET_EVENT_LIST& r) {
  f.callersArray("Info", r.Info, r.MaxNum, r.RetNum);
  return r.Info;
}

void Map(Fields f, NET_MOBILE_PUSH_CAPS& r) {
  f("enablePush", r.enablePush);
  f("addNotification", r.addNotification);
  f("delNotification", r.delNotification);
  f("supportPriority", r.supportPriority);
  f("pushEventSchedule", r.pushEventSchedule);
  f("pushErrorCode", r.pushErrorCode);
  f("getPushConfig", r.getPushConfig);
  for (int i = 0; i < 2; ++i) r.newChannelSubEvent[i] = f["newChannelSubEvent"].asUInt() >> i & 1;
}
void Map(Fields f, NET_MOBILE_PUSH_ENABLE& r) { f("PushNotificationEnable", r.PushNotificationEnable); }
void Map(Fields f, NET_MOBILE_PUSH_REGISTRATION& r) {
  f("RegisterID", r.RegisterID);
  f("AppID", r.AppID);
}

}  // namespace Quorin
