#include "config/storage/points.h"

#include <algorithm>

#include "config/command.h"

namespace Quorin {

constexpr Names RecordTypeNames =
    Names(
        "TimingRecord,ManualRecord,VideoDetectRecord,AlarmRecord,CardRecord,EventRecord,TimingSnapShot,ManualSnapShot,"
        "VideoDetectSnapShot,AlarmSnapShot,CardSnapShot,EventSnapShot,TimingExtra1Record")
        .orMinusOne();

static void Map(Fields f, CFG_RECORD_STORAGE_POINT_ITEM_INFO& r) {
  f("Local", r.byLocal);
  f("RealtimeCompress", r.szRealtimeCompress);
  f("Redundant", r.szRedundant);
  f("Remote", r.szRemote);
  f("AutoSync", r.bAutoSync);
  f("AutoSyncRange", r.nAutoSyncRange);
  if (f.reading()) f("LocalForEmergency", r.bLocalForEmergency);
  else f["LocalForEmergency"].store(r.bLocalForEmergency != 0);
  f("CompressBefore", r.nCompressBefore);
}

static void ReadPoints(Fields f, CFG_RECORD_STORAGE_POINT_INFO& r) {
  r.nPointNum = f.isObject() ? int32_t(std::min(f.size(), 32u)) : 0;
  for (int i = 0; i < r.nPointNum; ++i) {
    CFG_RECORD_STORAGE_POINT_ITEM_INFO& point = r.stuPoints[i];
    point.dwSize = sizeof point;
    Map(f.memberAt(i, point.emRecordType, RecordTypeNames), point);
  }
}

// The elements of stuPoints may be older records.
static void WritePoints(Fields f, const CFG_RECORD_STORAGE_POINT_INFO& r) {
  const char* from = reinterpret_cast<const char*>(r.stuPoints);
  const char* end = from + sizeof r.stuPoints;
  const uint32_t stride = r.stuPoints[0].dwSize ? r.stuPoints[0].dwSize : sizeof r.stuPoints[0];
  for (int i = 0; i < std::min(r.nPointNum, 32) && stride >= 4 && uint64_t(end - from) >= stride; ++i, from += stride) {
    CFG_RECORD_STORAGE_POINT_ITEM_INFO point = {};
    TakeVersion(LayoutOf<CFG_RECORD_STORAGE_POINT_ITEM_INFO>, from, &point, stride);
    MapAny<CFG_RECORD_STORAGE_POINT_ITEM_INFO>(f.memberAt(i, point.emRecordType, RecordTypeNames), &point);
  }
}

static void Map(Fields f, CFG_RECORD_STORAGE_POINT_INFO& r) {
  if (f.reading()) ReadPoints(f, r);
  else WritePoints(f, r);
}

static bool Map(Fields f, CFG_RECORD_STORAGE_POINT_LIST_INFO& r) {
  f.callersArrayWithAdded(nullptr, r.pstuInfos, r.nMaxNum, r.nRetNum);
  return f.reading() || (r.pstuInfos && r.nMaxNum);
}

static constexpr Command ListOfPoints =
    InPlace(Row<CFG_RECORD_STORAGE_POINT_LIST_INFO>("RecordStoragePoint",
                                                    {.result = ParseRules::IsIgnored,
                                                     .clears = ParseRules::AllButCallersMembers,
                                                     .ifMissing = ParseRules::Fails,
                                                     .mayBeArray = false,
                                                     .recordIsArray = true},
                                                    {.clearsBuffer = false}));

extern const Rows<Command> PointCommands = {
    WithAlternative(Row<CFG_RECORD_STORAGE_POINT_INFO>("RecordStoragePoint", OneOrEmpty.withAnyResult().ofOneChannel(),
                                                       {.clearsBuffer = false}),
                    ListOfPoints),
};

}  // namespace Quorin
