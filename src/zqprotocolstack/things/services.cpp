#include "zqprotocolstack/things/services.h"

#include "Json/value.h"

namespace Quorin {

void AddThingService(Json::Value& root, const char* service) {
  root["params"]["ServiceID"] = service;
  root["params"]["ParamIn"] = Json::TypeArray;
}

template <class T> static void MapThing(Fields f, T& r) {
  f("DeviceID", r.DeviceID);
  f("ProductID", r.ProductID);
}
// Writes {key: text} as the element `index` of the array `in`, unless `text` is empty.
template <size_t N> static void AddText(Fields in, int index, const char* key, char (&text)[N]) {
  if (text[0]) in[index](key, text);
}
template <class T> static void MapReply(Fields f, T& r) {
  f("Errcode", r.Errcode);
  MapThing(f, r);
}
void Map(Fields f, ThingServiceInput& r) { MapThing(f, r); }
void Map(Fields f, ThingServiceOutput& r) { MapReply(f, r); }

void Map(Fields f, NET_IN_THINGS_SERVICE_VALVECONTROL& r) {
  MapThing(f, r);
  f["ParamIn"][0]("switch", r.Switch);
}
bool Map(Fields f, NET_OUT_THINGS_SERVICE_VALVECONTROL& r) {
  MapReply(f, r);
  f["ParamOut"][0]("result", r.result);
  return f["ParamOut"].isArray();
}

bool Map(Fields f, NET_OUT_THINGS_SERVICE_LEAKCURTPOST& r) {
  MapReply(f, r);
  f["ParamOut"][0]("JCJG", r.JCJG);
  f["ParamOut"][1]("SBYY", r.SBYY);
  return f["ParamOut"].isArray();
}

bool Map(Fields f, NET_IN_THINGS_SERVICE_ADDRULE& r) {
  const Fields in = f["ParamIn"];
  MapThing(f, r);
  in[0]("RuleContent", r.RuleContent);
  AddText(in, 1, "ClassName", r.ClassName);
  return r.RuleContent.Type == 1;
}
bool Map(Fields f, NET_OUT_THINGS_SERVICE_ADDRULE& r) {
  MapReply(f, r);
  f["ParamOut"][0]("RuleID", r.RuleID);
  return f["ParamOut"].isArray();
}
void Map(Fields f, NET_IN_THINGS_SERVICE_DELRULE& r) {
  const Fields in = f["ParamIn"];
  MapThing(f, r);
  in[0]("RuleID", r.RuleID);
  AddText(in, 1, "ClassName", r.ClassName);
}
bool Map(Fields f, NET_IN_THINGS_SERVICE_MODRULE& r) {
  const Fields in = f["ParamIn"];
  MapThing(f, r);
  in[0]("RuleID", r.RuleID);
  in[1]("RuleContent", r.RuleContent);
  AddText(in, 2, "RuleContentType", r.RuleContentType);
  AddText(in, 3, "ClassName", r.ClassName);
  return r.RuleContent.Type == 1;
}
void Map(Fields f, NET_IN_THINGS_SERVICE_ENABLERULE& r) {
  const Fields in = f["ParamIn"];
  MapThing(f, r);
  in[0]("RuleID", r.RuleID);
  in[1]("Enable", r.Enable);
  AddText(in, 2, "ClassName", r.ClassName);
}

void Map(Fields f, NET_IN_THINGS_SERVICE_QUERULE& r) {
  const Fields in = f["ParamIn"];
  MapThing(f, r);
  in[0]("PageSize", r.PageSize);
  in[1]("Page", r.Page);
  AddText(in, 2, "ClassName", r.ClassName);
}
static void Map(Fields f, NET_THINGS_RULE_INFO& r) {
  f("RuleID", r.RuleID);
  f("Enable", r.Enable);
  f("RuleContent", r.RuleContent);
}
bool Map(Fields f, NET_OUT_THINGS_SERVICE_QUERULE& r) {
  const Fields out = f["ParamOut"];
  MapReply(f, r);
  out[0]("PageCount", r.PageCount);
  out[1]("PageSize", r.PageSize);
  out[2]("Total", r.Total);
  out[3]("Page", r.Page);
  out[4].callersArray("Rules", r.Rules, r.MaxRulesNum, r.RulesNum);
  return out.isArray() && out[4]["Rules"].isArray();
}

void Map(Fields f, NET_IN_THINGS_SERVICE_ADDDEVICE& r) {
  const Fields in = f["ParamIn"];
  MapThing(f, r);
  in[0]("devCata", r.devCata);
  in[1]("dev485Addr", r.dev485Addr);
  in[2]("devSn", r.devSn);
  in[3]("devName", r.devName);
}
void Map(Fields f, NET_IN_THINGS_SERVICE_DELDEVICE& r) {
  MapThing(f, r);
  if (r.delIdListNum) f["ParamIn"][0]("delIdList", r.delIdList, r.delIdListNum);
}
void Map(Fields f, NET_IN_THINGS_SERVICE_DEVREPLACE& r) {
  MapThing(f, r);
  f["ParamIn"][0]("ReplacedDevID", r.ReplacedDevID);
  f["ParamIn"][1]("NewDevID", r.NewDevID);
}

// The device sends an object for each status. If an object has several members, the record gets only one of them.
static void Map(Fields f, NET_THINGS_STATUS_INFO& r) {
  for (uint32_t i = 0; f.isObject() && i < f.size(); ++i) { r.status = f.memberAt(int(i), r.name).asIntIn(0, 2, -1); }
}
bool Map(Fields f, NET_OUT_THINGS_SERVICE_CURRENTSTATUSGET& r) {
  const Fields out = f["ParamOut"][0];
  MapReply(f, r);
  out("status", r.status, r.statusNum);
  return f["ParamOut"].isArray() && out["status"].isArray();
}

}  // namespace Quorin
