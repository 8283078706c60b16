#include "config/access/groups.h"

#include <algorithm>

#include "config/access/door.h"
#include "config/command.h"

namespace Quorin {

static void Map(Fields f, CFG_OPEN_DOOR_DETAIL_INFO& r) {
  f.wholeOrEmpty("UserID", r.szUserID);
  f("Method", r.emMethod, UnlockMethodNames);
  f("MethodEx", r.emMethodEx, r.nMethodExNum, UnlockMethodNames);
  if (f.has("CombineMethod")) f.plusOne("CombineMethod", r.emCombineMethod, 126);
}

static void Map(Fields f, CFG_OPEN_DOOR_GROUP_ENTRY_INFO& r) {
  f.preserve(r.bUseDetailEx, r.nMaxDetailEx, r.pstuDetailEx);
  f("Count", r.nCount);
  if (r.bUseDetailEx == 1 && r.pstuDetailEx) f.callersArray("Detail", r.pstuDetailEx, r.nMaxDetailEx, r.nDetailNum);
  else f("Detail", r.stuDetail, r.nDetailNum);
}

static void Map(Fields f, CFG_OPEN_DOOR_GROUP_INFO& r) {
  f.preserve(r.nMaxGroupEx, r.pstuGroupEx);
  for (const auto& group : r.stuGroup) f.preserve(group.bUseDetailEx, group.nMaxDetailEx, group.pstuDetailEx);
  const bool hasGroupEx = r.nMaxGroupEx && r.pstuGroupEx;
  if (hasGroupEx) f.callersArray("Group", r.pstuGroupEx, r.nMaxGroupEx, r.nRetGroupEx);
  if (f.reading() || !hasGroupEx) f.strict("Group", r.stuGroup, r.nGroupNum);
}

static void Map(Fields f, CFG_OPEN_DOOR_ROUTE_DOOR_LIST_INFO& r) {
  const Fields doors = f["Doors"];
  if (f.reading()) r.nDoorNum = doors.isArray() ? std::min(doors.size(), 8u) : 0;
  for (uint32_t i = 0; i < std::min(uint32_t(r.nDoorNum), 8u); ++i) doors[int(i)]("ReaderID", r.szReaderID[i]);
  f("ResetTime", r.nResetTime);
}

static void Map(Fields f, CFG_OPEN_DOOR_ROUTE_INFO& r) {
  f.preserve(r.bClearAll, r.bOmitHolidayScheduleID);
  f.strict("DoorList", r.stuDoorList, r.nDoorListNum);
  f.strict("TimeSections", r.nTimeSections);
  f.strict("ResetTime", r.nResetTime);
  if (f.reading() || !r.bOmitHolidayScheduleID) f("HolidayScheduleID", r.nHolidayScheduleID);
}

static uint32_t MapRoutes(Fields f, const Records& records) {
  if (f.reading()) return f.isArray() ? records.list(f) : records.map(0, f);
  if (records.at<CFG_OPEN_DOOR_ROUTE_INFO>(0).bClearAll) f.createList();
  else if (records.isExactlyOne()) records.map(0, f);
  else records.list(f);
  return records.count();
}

constexpr ParseRules GroupRules = {.clears = ParseRules::AllButCallersMembers,
                                   .ifMissing = ParseRules::Fails,
                                   .ifOtherType = ParseRules::SucceedsWithoutLength};

extern const Rows<Command> DoorGroupCommands = {
    Row<CFG_OPEN_DOOR_GROUP_INFO>("OpenDoorGroup", GroupRules, ArrayUnlessExact(NullForShort)),
    Row<CFG_OPEN_DOOR_ROUTE_INFO>("OpenDoorRoute", GroupRules, ArrayUnlessExact(NullForShort), MapRoutes),
};

}  // namespace Quorin
