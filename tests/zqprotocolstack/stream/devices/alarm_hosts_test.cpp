#include "zqprotocolstack/stream/devices/alarm_hosts.h"

#include "zqprotocolstack/stream/check_stream.h"

TEST(StreamAlarmHosts, Modes) {
  const struct {
    const char *mode, *bypass, *arming;
  } cases[] = {{"Bypassed", "1", "-1"}, {"bypassed", "0", "-1"},  {"Active", "2", "-1"}, {"Isolated", "3", "-1"},
               {"arming", "0", "1"},    {"PartArming", "0", "3"}, {"", "0", "-1"}};
  for (const auto& c : cases) {
    const std::string mode = R"("Mode":")" + std::string(c.mode) + R"(","TriggerMode":"keyboard")";
    const auto bypass = Structure<BypassModeInfo>("BypassModeChange", mode);
    const auto arming = Structure<ArmModeChangeInfo>("ArmModeChange", mode);
    EXPECT_EQ(Values(bypass.Mode, arming.Mode, bypass.TriggerMode, arming.TriggerMode),
              Values(c.bypass, c.arming, 2, 2))
        << c.mode;
  }
  const auto arming = Structure<ArmModeChangeInfo>("ArmModeChange", R"("Profile":"Whole","ID":5,"UserCode":6)");
  EXPECT_EQ(Values(arming.Mode, arming.Profile, arming.ID, arming.UserCode), "-1 3 5 6");

  const auto status = Structure<SubSystemStatusInfo>(
      "AlarmSubSystemStatus", R"("Status":"partarming","TriggerMode":"keyboard","ID":5,"Name":"n")");
  EXPECT_EQ(Values(status.Status, status.TriggerMode, status.ID, status.Name, status.Index), "6 0 5 n 9");
  const auto area = Structure<DefenceArmModeInfo>(
      "DefenceArmModeChange", R"("Mode":"Disarming","TriggerMode":"Net","DefenceAreaType":"Fire","AlarmSubSystem":4)");
  EXPECT_EQ(Values(area.Mode, area.TriggerMode, area.DefenceAreaType, area.AlarmSubSystem), "2 1 6 4");
}

TEST(StreamAlarmHosts, Areas) {
  const std::string areas = ListOf(70, R"({"Name":"a","Index":3})");
  const auto armed =
      Large<AreaArmModeChange>("AreaArmModeChange", R"("TriggerMode":"ZAZAVE","Mode":"p1","AreaInfo":)" + areas);
  EXPECT_EQ(Values(armed->TriggerMode, armed->Mode, armed->AreaInfoNum, armed->pstuAreaInfo[63].Index), "9 2 64 3");
  EXPECT_EQ(Large<AreaArmModeChange>("AreaArmModeChange", R"("Mode":"P1")")->Mode, 0);
  const auto area = Structure<AreaAlarm>("AreaAlarm", R"("Index":4,"Means":"Short")");
  EXPECT_EQ(Values(area.Index, area.AreaIndex, area.Means), "9 4 4");
  const auto changes = Structure<AlarmDefenseChange>("AlarmDefenseChange", R"("Class":"c","SourceFlag":4,
      "DefenseState":[{"State":"Disarming","DefenseID":3}])");
  EXPECT_EQ(Values(changes.Class, changes.SourceFlag, changes.DefenseStateNum, changes.DefenseState[0].State,
                   changes.DefenseState[0].DefenseID),
            "c 4 1 2 3");
}

TEST(StreamAlarmHosts, Zones) {
  const std::string zone = R"({"Index":5,"Mode":"Away","Areas":)" + ListOf(70, "6") + "}";
  const auto zones =
      Large<ZoneModeChange>("ZoneModeChange", R"("TriggerMode":"ZAZAVE","UserCode":4,"Status":)" + ListOf(300, zone));
  const ZoneModeChange::Zone& last = zones->Status[255];
  EXPECT_EQ(Values(zones->Index, zones->Action, zones->TriggerMode, zones->UserCode, zones->StatusNum, last.Index,
                   last.AreasNum, last.Areas[63], last.Mode),
            "9 2 9 4 256 5 64 6 Away");
  for (const auto& [mode, expected] : {std::pair{"T", 1}, {"p1", 2}, {"P", 4}, {"t", 5}, {"p", 0}})
    EXPECT_EQ(Structure<ArmingFailure>("ArmingFailure", "\"Mode\":\"" + std::string(mode) + "\"").Mode, expected);
}

TEST(StreamAlarmHosts, Emergencies) {
  const auto chassis = Structure<ChassisIntrusionInfo>("ChassisIntruded", R"("ReaderID":"r","SN":"s","DevType":"Siren",
                                                                             "RealUTC":172800)");
  EXPECT_EQ(Values(chassis.ReaderID, chassis.SN, chassis.DevType, chassis.HasRealUTC, chassis.RealUTC.Day),
            "r s 5 1 3");
  const auto call = Structure<EmergencyCallInfo>("RCEmergencyCall", R"("AlarmType":"robber","Mode":"keyboard","ID":5)");
  EXPECT_EQ(Values(call.Action, call.AlarmType, call.Mode, call.ID), "1 3 1 5");
}
