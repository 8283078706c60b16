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
  const bool isKnown = r.emSystemType == 1 || r.emSystemType == 2;
  const bool hasSystemType = f.reading() ? f.has("SystemType") : isKnown;
  if (hasSystemType) f.upTo("SystemType", r.emSystemType, 2);
  f("EnableSection", r.bEnableSection);
  f("BuildingNumBit", r.nBuildingNumBit);
  f("TotalRoomNumber", r.nTotalRoomNumber);
  f("BuildingName", r.szBuildingName);
}

// Writes a number as a string, and reads a string or a number.
static void MapDecimal(Fields f, const char* key, int32_t& number) {
  if (f.writing()) f[key].store(std::to_string(number).c_str());
  else number = f[key].isInt() ? f[key].asInt() : std::atoi(f[key].asText());
}

static void Map(Fields f, CFG_BUILDING_EXTERNAL_INFO& r) {
  MapDecimal(f, "FloorCount", r.nFloorCount);
  MapDecimal(f, "RoomCount", r.nRoomCount);
  f.strict("BeginNumber", r.szBeginNumber, r.nBeginNumberNum);
  MapDecimal(f, "TotalBuildingNumber", r.nTotalBuildingNumber);
  MapDecimal(f, "BuildingPerUintNumber", r.nBuildingPerUintNumber);
}

static void Map(Fields f, CFG_VT_NO_ANSWER_FORWARD_GROUP_INFO& r) {
  f("RoomNumber", r.szRoomNumber);
  f("ForwardNumbers", r.szForwardNumbers, r.nForwardNumbersNum);
}

static void Map(Fields f, CFG_VT_NO_ANSWER_FORWARD_INFO& r) {
  f("Enable", r.bEnable);
  f("Groups", r.stuGroups, r.nGroupsNum);
  if (f.reading() && f["Groups"].isArray()) r.nGroupsNum = f["Groups"].size();
}

static void Map(Fields f, CFG_VTO_CALL_INFO& r) {
  f("AreaEnable", r.bAreaEnable);
  f("AreaNumber", r.szAreaNumber);
  f("MiddleNumberCallEnable", r.bMiddleNumberCallEnable);
  f("VTHMiddleNumberPrefix", r.szVTHMiddleNumberPrefix);
  f("VTHLongNumberPrefix", r.szVTHLongNumberPrefix);
  f("VTOShortNumber", r.szVTOShortNumber);
  f("VTOMiddleNumberPrefix", r.szVTOMiddleNumberPrefix);
  f("VTOLongNumbrPrefix", r.szVTOLongNumbrPrefix);
  f("VTSLongNumber", r.szVTSLongNumber);
  f("VillaCallVTHNum", r.szVillaCallVTHNum);
}

static void Map(Fields f, CFG_DIAL_RULE_INFO& r) {
  f("BuildingModeEnable", r.bBuildingModeEnable);
  f("UnitModeEnable", r.bUnitModeEnable);
  f("ExtentionModeEnable", r.bExtentionModeEnable);
  char seperator[2] = {r.cSeperator};
  f("Seperator", seperator);
  if (f.reading()) r.cSeperator = seperator[0];
}

static void Map(Fields f, CFG_VTS_CALL_INFO& r) { f("CalledEnable", r.stuCalledEnable); }

static void Map(Fields f, CFG_SHORTCUT_CALL_ITEM_INFO& r) {
  f("CallNumber", r.szCallNumber);
  f("PositionType", r.emPositionType, ",Supermarket,Restaurant,Hospital,Manager,Custom,Fruitstore");
}

static void Map(Fields f, CFG_SHORTCUT_CALL_INFO& r) {
  if (f.writing() && (!r.pstuShortcutCalls || r.nMaxCount < std::max(r.nRetCount, 1))) return;
  f.createList();
  f.callersArray(nullptr, r.pstuShortcutCalls, r.nMaxCount, r.nRetCount);
}

static void Map(Fields f, VTOBasicInfo& r) {
  f("Number", r.Number);
  f.upTo("DeviceType", r.DeviceType, 7);
  f.upTo("Type", r.Type, 2);
  f("AnalogVersion", r.AnalogVersion);
  f("FaceDetect", r.FaceDetect);
  f("Position", r.Position);
}

extern const Rows<Command> IntercomCommands = {
    Row<CFG_BUILDING_INFO>("Building", OneRecord.withoutClearing(), WholeText),
    Row<CFG_BUILDING_EXTERNAL_INFO>("BuildingExternal", OneRecord, WholeText),
    Row<CFG_VT_NO_ANSWER_FORWARD_INFO>("VTNoAnswerForward", OneRecord, WholeText),
    Row<CFG_VTO_CALL_INFO>("VTOCall", OneRecord, WholeText),
    Row<CFG_DIAL_RULE_INFO>("DialRule", OneRecord, WholeText),
    Row<CFG_VTS_CALL_INFO>("VTSCallInfo",
                           {.clears = ParseRules::Nothing, .ifOtherType = ParseRules::ReadsAnyway, .mayBeArray = false},
                           UnclearedText),
    TableRow<CFG_SHORTCUT_CALL_INFO>("ShortcutCall", Holds::OneArray, true),
    TableRow<VTOBasicInfo>("VTOBasicInfo"),
};

}  // namespace Quorin
