#include "zqprotocolstack/storage/tags.h"

namespace Quorin {

void Map(Fields f, NET_IN_TAG_MANAGER_START_TAG& r) {
  f("channel", r.channel);
  if (r.HasContextEx) f("context", r.contextEx);
  else f("context", r.context);
}
void Map(Fields f, NET_IN_TAG_MANAGER_STOP_TAG& r) { f("channel", r.channel); }
void Map(Fields f, NET_IN_TAG_MANAGER_SET_SUB_TAG& r) {
  f("channel", r.channel);
  f("subTagName", r.subTagName);
}

void Map(Fields f, NET_TAG_MANAGER_TAG_STATE_SUB_TAG& r) {
  f("Time", r.Time);
  f("SubTagName", r.SubTagName);
}
static void Map(Fields f, NET_TAG_MANAGER_TAG_STATE_INFO& r) {
  f("Channel", r.Channel);
  f("Context", r.Context);
  f("Context", r.ContextEx);
  f("StartTime", r.StartTime);
  f("SubTag", r.SubTag, r.SubTagNum);
}
void Map(Fields f, NET_OUT_TAG_MANAGER_GET_TAG_STATE& r) {
  f("state", r.state);
  f.callersArray("info", r.info, r.maxInfoNum, r.infoNum);
}

void Map(Fields f, NET_IN_TAG_MANAGER_START_FIND& r) {
  const Fields condition = f["condition"];
  if (IsSet(r.startTime) && IsSet(r.endTime)) {
    condition("startTime", r.startTime);
    condition("endTime", r.endTime);
  }
  condition("context", r.context);
  condition("channel", r.channel);
}
void Map(Fields f, TagPage& r) {
  const Fields condition = f["condition"];
  condition("token", r.token);
  condition("beginNumber", r.Page.beginNumber);
  condition("count", r.Page.count);
}

static void Map(Fields f, NET_TAG_MANAGER_SUB_TAG_INFO& r) {
  f("startTime", r.startTime);
  f("subTagName", r.subTagName);
}
static void Map(Fields f, NET_TAG_MANAGER_TAG_INFO& r) {
  f("context", r.context);
  f("startTime", r.startTime);
  f("endTime", r.endTime);
  f("subTag", r.subTag, r.subTagNum);
}
void Map(Fields f, NET_OUT_TAG_MANAGER_DO_FIND& r) { f.callersArray("tags", r.tags, r.maxTagNum, r.tagNum); }

}  // namespace Quorin
