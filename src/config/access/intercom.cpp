#include "config/access/intercom.h"

#include <algorithm>
#include <cstdlib>
#include <string>

#include "config/command.h"

namespace Quorin {

static void Map(Fields f, CFG_BUILDING_INFO& r) {
  f.ifPresent("IssueNumber", r.szIssueNumber);
  f.ifPresent("SectionNumber", r.szSectionNumber);
  f.ifPresent("BuildingNumber", r.szBuildingNumber);
  f.ifPresent("BuildingUnitNumber", r.szBuildingUnitNumber);
  f.ifPresent("SectionUnitNumber", r.szSectionUnitNumber);
  f.ifPresent("UnitFloorNumber", r.nUnitFloorNumber);
  f.ifPresent("FloorPerRoomNumber", r.nFloorPerRoomNumber);
  f.ifPresent("CreateRoom", r.bCreateRoom);
  const bool known = r.emSystemType == 1 || r.emSystemType == 2;
  if (f.reading() ? f.has("SystemType") : known) f.upTo("SystemType", r.emSystemType, 2);
  f("EnableSection", r.bEnableSection);
  f("BuildingNumBit", r.nBuildingNumBit);
  f("TotalRoomNumber", r.nTotalRoomNumber);
  f("BuildingName", r.szBuildingName);
}

// A number that is sent as a text.
static void MapDecimal(Fields f, const char* key, int32_t& number) {
  if (f.writing()) f[key].store(std::to_string(number).c_str());
  else if (f.has(key)) number = std::atoi(f[key].asText());
}

static void Map(Fields f, CFG_BUILDING_EXTERNAL_INFO& r) {
  MapDecimal(f, "FloorCount", r.nFloorCount);
  MapDecimal(f, "RoomCount", r.nRoomCount);
  f.ifStrict("BeginNumber", r.szBeginNumber, r.nBeginNumberNum);
  MapDecimal(f, "TotalBuildingNumber", r.nTotalBuildingNumber);
  MapDecimal(f, "BuildingPerUintNumber", r.nBuildingPerUintNumber);
}

static void Map(Fields f, CFG_VT_NO_ANSWER_FORWARD_GROUP_INFO& r) {
  f.ifPresent("RoomNumber", r.szRoomNumber);
  const Fields numbers = f["ForwardNumbers"];
  if (f.reading() && (numbers.isNull() || !numbers.isArray())) return;
  if (f.reading()) r.nForwardNumbersNum = std::min(numbers.size(), 8u);
  for (uint32_t i = 0; i < std::min(uint32_t(r.nForwardNumbersNum), 8u); ++i)
    Map(numbers[int(i)], r.szForwardNumbers[i]);
}

static void Map(Fields f, CFG_VT_NO_ANSWER_FORWARD_INFO& r) {
  f.ifPresent("Enable", r.bEnable);
  if (!f.has("Groups")) return;
  f.strict("Groups", r.stuGroups, r.nGroupsNum);
  if (f.reading() && f["Groups"].isArray()) r.nGroupsNum = f["Groups"].size();
}

static void Map(Fields f, CFG_VTO_CALL_INFO& r) {
  f.ifPresent("AreaEnable", r.bAreaEnable);
  f.ifPresent("AreaNumber", r.szAreaNumber);
  f.ifPresent("MiddleNumberCallEnable", r.bMiddleNumberCallEnable);
  f.ifPresent("VTHMiddleNumberPrefix", r.szVTHMiddleNumberPrefix);
  f.ifPresent("VTHLongNumberPrefix", r.szVTHLongNumberPrefix);
  f.ifPresent("VTOShortNumber", r.szVTOShortNumber);
  f.ifPresent("VTOMiddleNumberPrefix", r.szVTOMiddleNumberPrefix);
  f.ifPresent("VTOLongNumbrPrefix", r.szVTOLongNumbrPrefix);
  f.ifPresent("VTSLongNumber", r.szVTSLongNumber);
  f.ifPresent("VillaCallVTHNum", r.szVillaCallVTHNum);
}

static void Map(Fields f, CFG_DIAL_RULE_INFO& r) {
  f.ifPresent("BuildingModeEnable", r.bBuildingModeEnable);
  f.ifPresent("UnitModeEnable", r.bUnitModeEnable);
  f.ifPresent("ExtentionModeEnable", r.bExtentionModeEnable);
  char seperator[2] = {r.cSeperator};
  f.ifPresent("Seperator", seperator);
  if (f.reading()) r.cSeperator = seperator[0];
}

static void Map(Fields f, CFG_VTS_CALL_INFO& r) { f("CalledEnable", r.stuCalledEnable); }

static void Map(Fields f, CFG_SHORTCUT_CALL_ITEM_INFO& r) {
  f("CallNumber", r.szCallNumber);
  f("PositionType", r.emPositionType, ",Supermarket,Restaurant,Hospital,Manager,Custom,Fruitstore");
}

static void Map(Fields f, CFG_SHORTCUT_CALL_INFO& r) {
  if (!r.pstuShortcutCalls || (f.writing() && r.nMaxCount < r.nRetCount)) return;
  if (f.reading()) r.nRetCount = std::clamp(int32_t(f.size()), 0, std::max(r.nMaxCount, 0));
  for (int32_t i = 0; i < r.nRetCount; ++i) Map(f[i], r.pstuShortcutCalls[i]);
}

void Map(Fields f, VTOBasicInfo& r) {
  f("Number", r.Number);
  f.upTo("DeviceType", r.DeviceType, 7);
  f.upTo("Type", r.Type, 2);
  f("AnalogVersion", r.AnalogVersion);
  f("FaceDetect", r.FaceDetect);
  f("Position", r.Position);
}

extern const Rows<Command> IntercomCommands = {
    Row<CFG_BUILDING_INFO>("Building", OneKept, WholeText),
    Row<CFG_BUILDING_EXTERNAL_INFO>("BuildingExternal", OneKept, WholeText),
    Row<CFG_VT_NO_ANSWER_FORWARD_INFO>("VTNoAnswerForward", OneKept, WholeText),
    Row<CFG_VTO_CALL_INFO>("VTOCall", OneKept, WholeText),
    Row<CFG_DIAL_RULE_INFO>("DialRule", OneKept, WholeText),
    Row<CFG_VTS_CALL_INFO>("VTSCallInfo",
                           {.clears = ParseRules::Nothing, .other = ParseRules::ReadsEmpty, .arrays = false},
                           {.clears = false, .cutsNewline = false}),
    TableRow<CFG_SHORTCUT_CALL_INFO>("ShortcutCall", Holds::One, true),
    TableRow<VTOBasicInfo>("VTOBasicInfo"),
};

}  // namespace Quorin
