#include "zqprotocolstack/position/position_listener.h"

#include "Json/value.h"
#include "Texts/dictionary.h"
#include "Utils/copy.h"
#include "Utils/text.h"
#include "zqprotocolstack/stream/stream.h"

namespace Quorin {

using Json::Value;

static uint8_t IsNotRealTime(Fields f) { return f.has("RealTime") && !f["RealTime"].asBool(); }
static void ReadPacked(Fields f, PackedDateTime& r) {
  DateTime time = {};
  MapUtcSeconds(f, time);
  PackDateTime(time, &r);
}

static void Map(Fields f, NET_OVERSPEED_EVENT_INFO& r) {
  const Fields detail = f["Detail"];
  detail("Type", r.Type);
  detail("LimitSpeed", r.LimitSpeed);
  detail("Speed", r.Speed);
  r.Longitude = GpsDmsToMicrodegrees(detail["Longitude"]);
  r.Latitude = GpsDmsToMicrodegrees(detail["Latitude"]);
  if (detail.has("UTC")) ReadPacked(detail["UTC"], r.UTC);
  r.NotRealTime = IsNotRealTime(f);
}

static void Map(Fields f, NET_DRIVER_CHECK_EVENT_INFO& r) {
  const Fields detail = f["Detail"];
  SafeStrCopy("DriverCheck", r.Name, sizeof r.Name);
  detail("Type", r.Type);
  detail("DriverNo", r.DriverNo);
  if (detail.has("UTC")) ReadPacked(detail["UTC"], r.UTC);
  r.NotRealTime = IsNotRealTime(f);
}

static void Map(Fields f, NET_ENCLOSURE_EVENT_INFO& r) {
  constexpr Names types = AnyCase(",LimitSpeed,DriveAllow,ForbidDrive,LoadGoods,UploadGoods");
  const Fields detail = f["Detail"], type = detail["Type"];
  if (type.isString()) {
    r.Type[0] = uint8_t(CodeOf(type.asText(), types));
    r.TypeNum = 1;
  } else {
    detail("Type", r.Type, r.TypeNum, types);
  }
  for (uint8_t& t : r.Type) t = uint8_t(1 << t >> 1);  // from the codes 0, 1, 2, 3 ... to the flags 0, 1, 2, 4 ...
  detail("Action", r.Action, r.ActionNum, AnyCase("DriveIn,DriveOut,Overspeed,SpeedClear"));
  detail("DriverNo", r.DriverNo);
  detail("EnclosureID", r.EnclosureID);
  detail("LimitSpeed", r.LimitSpeed);
  detail("Speed", r.Speed);
  MapUtcSeconds(detail["UTC"], r.UTC);
  r.Longitude = GpsDmsToMicrodegrees(detail["Longitude"]);
  r.Latitude = GpsDmsToMicrodegrees(detail["Latitude"]);
  r.NotRealTime = IsNotRealTime(f);
}

struct PositionReport {
  GpsInfo info;
};
static void Map(Fields f, PositionReport& r) {
  Map(f["Detail"], r.info);
  r.info.NotRealTime = IsNotRealTime(f);
}

static const struct {
  uint32_t code;
  const char* name;
  RecordType record;
} Reports[] = {
    {8480, "OverspeedEvent", TypeOf<NET_OVERSPEED_EVENT_INFO>},
    {8481, "DriverCheckEvent", TypeOf<NET_DRIVER_CHECK_EVENT_INFO>},
    {8486, "EnclosureEvent", TypeOf<NET_ENCLOSURE_EVENT_INFO>},
    {8515, "GPSStatus", TypeOf<PositionReport>},
};

char* CReqListenPosition::Serialize(int* length) {
  Value root;
  if (m_nSubType == CreateInstance) {
    root["method"] = "PositionManager.factory.instance";
    root["params"];
  } else if (m_nSubType == Subscription) {
    Value& params = root["params"];
    root["method"] = "PositionManager.attachUniformInfo";
    root["object"] = m_stuInfo.object;
    params["object"] = m_stuInfo.object;
    params["proc"] = m_stuInfo.session;
    for (const auto& report : Reports)
      if (m_setExceptCodes.count(int32_t(report.code))) params["exceptType"].append(report.name);
  } else {
    return Keep(root, length);
  }
  root["id"] = m_stuInfo.id;
  root["session"] = m_stuInfo.session;
  return Keep(root, length);
}

int CReqListenPosition::Deserialize(const char* text, int) {
  Value parsed;
  if (!text || !Json::Parse(text, parsed)) return 0;
  const Value &root = parsed, &result = root["result"];
  if (m_nSubType == CreateInstance) {
    if (IsReply(root)) m_nReply = int32_t(result.asUInt());
    return 1;
  }
  if (m_nSubType != Subscription) return 0;
  m_nResult = !result.asBool();
  if (m_nResult) return ReadNotice(root);
  m_nReply = 1;
  return 1;
}

int CReqListenPosition::ReadNotice(const Value& root) {
  if (StrCaseCompare(root["method"].asText(), "client.notifyPostionUniformInfo") != 0) return 0;
  const Value &params = root["params"], &list = params["infoList"];
  int found = 0;
  size_t taken = 0;
  for (uint32_t i = 0; list.type() == Json::TypeArray && i < list.size(); ++i) {
    const Value& entry = list[int(i)];
    const uint32_t code = AlarmNameToCode(entry["Type"].asText());
    for (const auto& report : Reports)
      if (report.code == code && !entry["Detail"].isNull())
        found |= AddResult({.AlarmCode = code, .EventID = params["infoListID"].asUInt()}, report.record, entry, &taken);
  }
  return found;
}

}  // namespace Quorin
