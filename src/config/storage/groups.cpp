#include "config/storage/groups.h"

#include <algorithm>
#include <bitset>
#include <cstring>

#include "config/command.h"

namespace Quorin {

static void Map(Fields f, CFG_STORAGE_GROUP_CHANNEL_INFO& r) {
  f("MaxPictures", r.nMaxPictures);
  f.wholeOrEmpty("Path", r.szPath);
}

static void Map(Fields f, CFG_STORAGE_GROUP_INFO& r) {
  f("Name", r.szName);
  f("Memo", r.szMemo);
  f("CustomName", r.szCustomName);
  f("FileHoldTime", r.nFileHoldTime);
  f("OverWrite", r.bOverWrite);
  f("RecordPathRule", r.szRecordPathRule);
  f("PicturePathRule", r.szPicturePathRule);
  f("Channels", r.stuChannels, r.nChannelNum);
  f.orNull("SubDevices", r.szSubDevices, r.nSubDeviceNum);
}

static void Map(Fields f, CFG_STORAGE_DEV_GROUP_INFO& r) {
  f.preserve(r.pbyMembers, r.nMaxMemberNum);
  f("Name", r.szName);
  f("Index", r.nIndex);
  const Fields members = f["Members"];
  const int32_t capacity = r.pbyMembers ? std::max(r.nMaxMemberNum, 0) : 0;
  if (f.reading()) {
    if (capacity) std::memset(r.pbyMembers, 0xFF, size_t(capacity));
    r.nRetMemberNum = r.pbyMembers && members.isArray() ? int32_t(members.size()) : 0;
  } else {
    members.create();
  }
  for (int i = 0; i < std::min(r.nRetMemberNum, capacity); ++i) Map(members[i], r.pbyMembers[i]);
}

static void Map(Fields f, CFG_RECORD_TO_GROUP_INFO& r) {
  if (f.writing()) f["Channel"].store(int32_t(uint32_t(r.nChannel) + 1));
  else if (f.has("Channel")) r.nChannel = int32_t(uint32_t(f["Channel"].asInt()) - 1);
  f("Enable", r.bEnable);
  f.wholeOrEmpty("GroupName", r.szGroupName);
  f("Index", r.nIndex);
}

// Reading skips null elements.
static uint32_t MapPresent(Fields f, const Records& records) {
  if (f.writing()) return records.list(f);
  uint32_t n = 0;
  for (int i = 0; i < int(f.size()) && n < records.count(); ++i)
    if (!f[i].isNull()) records.map(n++, f[i]);
  return n;
}

static uint32_t MapDeviceGroups(Fields f, const Records& records) {
  std::bitset<256> taken;
  for (uint32_t g = 0; f.writing() && g < records.count(); ++g) {
    const auto& group = records.at<CFG_STORAGE_DEV_GROUP_INFO>(g);
    for (int i = 0; group.pbyMembers && i < std::min(group.nRetMemberNum, group.nMaxMemberNum); ++i) {
      if (taken[group.pbyMembers[i]]) return Failed;
      taken.set(group.pbyMembers[i]);
    }
  }
  return MapPresent(f, records);
}

constexpr ParseRules ListOfGroups = {.ifMissing = ParseRules::Fails,
                                     .mayBeOneRecord = false,
                                     .mayBeEmptyArray = false,
                                     .length = ParseRules::BytesReadOrZero};

extern const Rows<Command> GroupCommands = {
    Row<CFG_RECORD_TO_GROUP_INFO>("RecordToGroup", ListOfGroups, Array(UnclearedText), MapPresent),
    Row<CFG_STORAGE_DEV_GROUP_INFO>("StorageDevGroup", ListOfGroups.withCallersMembers(), Array(UnclearedText),
                                    MapDeviceGroups),
    Row<CFG_STORAGE_GROUP_INFO>("StorageGroup",
                                {.ifOtherType = ParseRules::SucceedsWithLength0, .mayBeOneRecord = false},
                                Array(UnclearedText)),
};

}  // namespace Quorin
