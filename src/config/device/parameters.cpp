#include "config/device/parameters.h"

#include <algorithm>

#include "Mapping/fields.h"

namespace Quorin {

void Map(Fields f, ContentText& r) { f("content", r.content); }
void Map(Fields f, TypeValue& r) { f("type", r.type); }

template <class Auth> static void MapPassword(Fields f, Auth& r) {
  f["mode"].store("pwd");
  f("password", r.password);
}
void Map(Fields f, PasswordAuth& r) { MapPassword(f["authN"], r); }
void Map(Fields f, TypedPasswordAuth& r) {
  f("type", r.type);
  MapPassword(f["authN"], r);
}

void Map(Fields f, NameList& r) { f("names", r.names, r.count); }

void Map(Fields f, NameValueTable& r) {
  const Fields table = f["table"];
  if (f.reading()) r.count = table.isObject() ? int32_t(std::min(table.size(), 32u)) : 0;
  for (int32_t i = 0; i < std::min(r.count, 32); ++i) Map(table.memberAt(i, r.table[i].Name), r.table[i].Value);
}

void Map(Fields f, ChannelNumber& r) { f("channel", r.Channel); }

void Map(Fields f, NumberField& r) { f("number", r.Number); }

void Map(Fields f, ChannelList& r) { f("channel", r.channel, r.count); }

void Map(Fields f, LinkList& r) { f("linkList", r.linkList, r.count); }
void Map(Fields f, LinkListTable& r) {
  const Fields rows = f["linkList"];
  r.count = int32_t(std::min(rows.size(), 64u));
  for (int32_t i = 0; i < r.count; ++i) rows[i].list(r.linkList[i], r.counts[i]);
}

void Map(Fields f, StateCode& r) {
  const int32_t sent = f["state"].asInt();
  r.State = sent == 0 || sent == 1 ? 1 - sent : 2;
}

void Map(Fields f, PatrolStatusEvent& r) {
  f["code"].store("PatrolStatus");
  f["action"].store("Pulse");
  f["index"].store(0);
  f["param"].create();
  f["data"]("Status", r.Status, ",Start,End,Fail");
}

bool Map(Fields f, SwitchStateList& r) {
  const Fields states = f["state"];
  if (states.isNull() || !states.isArray()) return false;
  r.count = int32_t(std::min(states.size(), 16u));
  for (int32_t i = 0; i < r.count; ++i) states[i]("Switch", r.Switch[i], ",On,Off,OnFault");
  return true;
}

}  // namespace Quorin
