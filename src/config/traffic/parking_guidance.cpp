#include "config/traffic/parking_guidance.h"

#include <algorithm>

#include "Mapping/short_and_long.h"
#include "config/command.h"

namespace Quorin {

static void Map(Fields f, CFG_PARKING_SPACE_SCREEN_INFO& r) {
  f("ipAddr", r.szIpAddr);
  f("port", r.nPort);
  f("authorization", r.szAuthorization);
  f("deviceNo", r.szDeviceNo);
  f.strict("enable", r.bEnable);
}

static void Map(Fields f, CFG_PARKING_SPACE_CELL_STATUS_INFO& r) {
  f("cellNumber", r.nCellNumber);
  f("cellType", r.nCellType);
}

constexpr PackRules WholeRecords{
    .needsWholeRecords = true, .root = PackRules::Array, .clearsBuffer = false, .mayDropNewline = false};

static void Map(Fields f, ParkingSpaceAccessFilterConfig& r) {
  f("Enable", r.Enable);
  if (f.writing()) f["Type"].store("TrustList");
  f.orEmptyList("TrustList", r.TrustList, r.TrustNum);
}

static void Map(Fields f, ParkingSpaceLightEntry& r) {
  f.zeroOrOne("Enable", r.Enable);
  f.zeroOrOne("AcceptNetCtrl", r.AcceptNetCtrl);
  const Fields lanes = f["Lanes"];
  if (f.reading()) r.LaneNum = int32_t(std::min(lanes.size(), 64u));
  for (uint32_t i = 0; i < std::min(uint32_t(r.LaneNum), 64u); ++i) {
    int32_t state = r.Lanes[i] == 1;
    Map(lanes[int(i)], state);
    if (f.reading()) r.Lanes[i] = state == 0 || state == 1 ? state : -1;
  }
}
static void Map(Fields f, ParkingSpaceLightGroupConfig& r) {
  if (f.reading()) {
    f.list(r.MoreGroups, r.MoreGroupNum);
    f.list(r.Groups, r.GroupNum);
    return;
  }
  const uint32_t count = uint32_t(r.GroupNum), moreCount = uint32_t(r.MoreGroupNum);
  // While Groups and MoreGroups agree, write MoreGroups, which has room for more groups.
  const bool writesMore = r.UseMoreGroups || IsBeginningOf(r.Groups, count, r.MoreGroups, moreCount);
  // Groups has room for only eight groups. Write the others from MoreGroups, so that the device keeps them.
  if (writesMore || (count == 8 && moreCount > 8)) f.list(r.MoreGroups, r.MoreGroupNum);
  if (!writesMore) {
    StoreNulls(f, std::min(count, 8u));
    f.list(r.Groups, r.GroupNum);
  }
}

static void Map(Fields f, LightColorStates& r) {
  constexpr Names Colors = AnyCase("Red,Yellow,Blue,Green,Purple,White,Pink").readUnknownAs(-1);
  int members = 7;
  if (f.reading()) members = f.isObject() ? int(f.size()) : 0;
  for (int i = 0, given = 0; i < members && given < 8; ++i) {
    int32_t color = i;
    const Fields state = f.memberAt(i, color, Colors);
    if (f.reading() && state.isNull()) continue;
    ++given;
    if (color >= 0) Map(state, r.States[color]);
  }
}
static void Map(Fields f, ParkingSpaceLightStateConfig& r) {
  f("SpaceFree", r.SpaceFree);
  f("SpaceFull", r.SpaceFull);
  f("SpaceOverLine", r.SpaceOverLine);
  f("SpaceOrder", r.SpaceOrder);
  f["NetworkException"]("NetPortAbort", r.NetPortAbort, r.NetPortAbortNum);
  f("SpaceSpecial", r.SpaceSpecial);
}

extern const Rows<Command> ParkingGuidanceCommands = {
    Row<CFG_PARKING_SPACE_SCREEN_INFO>("ParkingSpaceScreen", OneOrMore, WholeRecords),
    Row<CFG_PARKING_SPACE_CELL_STATUS_INFO>("ParkingSpaceCellStatus", OneOrMore, WholeRecords),
    TableRow<ParkingSpaceAccessFilterConfig>("ParkingSpaceAccessFilter"),
    TableRow<ParkingSpaceLightGroupConfig>("ParkingSpaceLightGroup", Holds::OneArray),
    Row<ParkingSpaceLightStateConfig>("ParkingSpaceLightState", OneRecord.withAnyResult().withoutLength(),
                                      {.clearsBuffer = false}),
};

}  // namespace Quorin
