#include "zqprotocolstack/stream/people/crowds.h"

#include "zqprotocolstack/stream/stream.h"

namespace Quorin::Stream {

static void Map(Fields f, ManNumberAbnormal::User& r) {
  f("UserID", r.UserID);
  f("UserName", r.UserName);
}

static void Map(Fields f, ManNumberAbnormal& r) {
  MapEvent(f, r);
  f.plusOne("Type", r.Type);
  f("UserInfoList", r.UserInfoList, r.UserInfoListNum);
}

static void Map(Fields f, NumberStat& r) {
  MapEvent(f, r);
  f("Number", r.Number);
  f("EnteredNumber", r.EnteredNumber);
  f("ExitedNumber", r.ExitedNumber);
  f("Type", r.Type, ",EnterOver,ExitOver,InsideOver,PassOver");
  f("PassedNumber", r.PassedNumber);
}

static void Map(Fields f, ManStandDetection::Man& r) { f.all("Center", r.Center); }

static void Map(Fields f, ManStandDetection& r) {
  MapEvent(f, r);
  f("ManList", r.ManList, r.ManListNum);
}

static void Map(Fields f, ManNumDetection& r) {
  MapEvent(f, r);
  f("ManList", r.ManList, r.ManListNum);
  f("PrevNumber", r.PrevNumber);
  f("CurrentNumber", r.CurrentNumber);
  f("RuleName", r.RuleName);
  f("AlertNum", r.AlertNum);
  f("AlarmType", r.AlarmType);
}

static void Map(Fields f, CrowdDetection::Region& r) {
  f("RegionID", r.RegionID);
  f("PeopleNum", r.PeopleNum);
}

static void Map(Fields f, CrowdDetection& r) {
  MapEvent(f, r);
  r.AlarmMask = int32_t(f["AlarmMask"].asUInt() & 3);
  f("CrowdList", r.CrowdList, r.CrowdListNum);
  f("RegionList", r.RegionList, r.RegionListNum);
}

static void Map(Fields f, DistanceDetection& r) {
  MapEvent(f, r);
  f("PresetID", r.PresetID);
}

static void Map(Fields f, PersonAlarm& r) {
  MapEvent(f, r);
  f("HasPerson", r.HasPerson);
}

extern const Rows<AlarmType> CrowdAlarms = {
    {"ManNumberAbnormal", TypeOf<ManNumberAbnormal>},
    {"NumberStat", TypeOf<NumberStat>},
    {"NearDistanceDetection", EventOnly<NearDistanceDetection>},
    {"ManStandDetection", TypeOf<ManStandDetection>},
    {"ManNumDetection", TypeOf<ManNumDetection>},
    {"CrowdDetection", TypeOf<CrowdDetection>},
    {"DistanceDetection", TypeOf<DistanceDetection>},
    {"PersonAlarm", TypeOf<PersonAlarm>},
};

}  // namespace Quorin::Stream
