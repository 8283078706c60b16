/*
 * Tests the alarm host events from the full envelope down to single fields. LocalAlarm builds a
 * whole entry and calls ParseEvent, since it needs its own Action and an EventHandler beside Data;
 * Linkage calls Read directly on a handler whose mask it has preset. The rest go through Structure
 * with just the data members. Much of the checking concerns names turned into numbers, and the
 * same name can have a different number in another structure.
 */
#include "zqprotocolstack/stream/check_stream.h"
#include "zqprotocolstack/stream/devices/alarm_hosts.h"
#include "zqprotocolstack/stream/devices/alarm_inputs.h"
#include "zqprotocolstack/stream/devices/power.h"

TEST(AlarmHost, LocalAlarm) {
  // Areas gets 70 entries to go past the limit of 64. EventHandler stands next to Data in the
  // entry, not inside it.
  const std::string entry = R"({"Code":"AlarmLocal","Action":"Start","Index":9,"EventHandler":{"RecordChannels":[3]},
      "Data":{"UTC":86400,"SenseMethod":"alarmbell","DefenceAreaType":"Fire","Name":"gate","Count":-4,"UserID":"u",
              "ExAlarmIn":true,"GPS":{"Speed":2},"DelayUploadSeq":"d","FilesInfo":{"VideoCount":5,"PictureCount":6},
              "Areas":)" + ListOf(70, "7") +
                            R"(,"AreaInfo":[{"Name":"a","Index":1},{"Index":2}]}})";
  // Zeroed first, then filled by ParseEvent; Structure is an untyped pointer that has to be cast
  // to the type belonging to the code, here AlarmLocal.
  EventRecord record = {};
  ASSERT_TRUE(ParseEvent(Tree(entry), 3, record));
  // Hands the structure to ReleaseEvent when the test ends, also when an expectation fails.
  const std::unique_ptr<AlarmLocalInfo, decltype(&ReleaseEvent)> r(static_cast<AlarmLocalInfo*>(record.Structure),
                                                                   ReleaseEvent);
  // Stopped is 0 because this entry says "Start". The UTC of 86400 is one day after 1 January
  // 1970, so Day is 2. RecordChannels[3] is a flag set by the listed channel number 3.
  EXPECT_EQ(Values(r->dwSize, r->Index, r->Stopped, r->UTC.Day, r->SenseMethod, r->EventHandler.RecordChannels[3]),
            "3912 9 0 2 63 1");
  EXPECT_EQ(Values(r->DefenceAreaType, r->Name, r->AlarmCount, r->GPS.Speed, r->UserID, r->ExAlarmIn, r->DelayUploadSeq,
                   r->VideoCount, r->PictureCount),
            "7 gate -4 2 u 1 d 5 6");
  EXPECT_EQ(Values(r->AreasNum, r->Areas[63], r->AreaInfoNum, r->AreaInfo[0].Name, r->AreaInfo[1].Index), "64 7 2 a 2");
  // SenseMethod is looked up by name, so a number gives -1 even if it would be a possible code.
  EXPECT_EQ(Structure<AlarmLocalInfo>("AlarmLocal", R"("SenseMethod":5)").SenseMethod, -1);
}

TEST(AlarmHost, Linkage) {
  // Presetting EnableMask shows which bits Read keeps, sets or clears; the other fields start at
  // zero.
  const auto read = [](const char* text, uint32_t enabled = 0) {
    EventHandlerInfo r = {.EnableMask = enabled};
    Read(Tree(text), r);
    return r;
  };
  // An empty object leaves the preset 5 untouched, yet ActionMask still becomes 251, the low eight
  // bits without 4.
  EventHandlerInfo r = read("{}", 5);
  EXPECT_EQ(Values(r.ActionMask, r.EnableMask), "251 5");
  r = read(R"({"RecordEnable":false,"PtzLinkEnable":1,"BeepEnable":true,"RecordChannels":[0,3,31,32,-1],
               "PtzLink":[["Preset",5,0,0,2],["Tour",1]],"MailDetail":{"MaxSize":2048,"AttachmentType":"VIDEO"},
               "SnapshotPeriod":7,"MonitorTour":[{"Enable":true,"Channels":[1]}],"LogEnable":true,"MMSEnable":2})",
           6);
  // The preset 6 is 0x2 and 0x4. The result keeps 0x4, loses 0x2 and gains 0x10 and 0x100, so Read
  // can clear a preset bit as well as add new ones.
  EXPECT_EQ(r.EnableMask, 0x114u);
  // Listed channel numbers become flags at those indexes: 0, 3 and 31 are set and 1 stays clear.
  // The list also holds 32 and -1 to try numbers beyond that range.
  EXPECT_EQ(Values(r.RecordChannels[0], r.RecordChannels[1], r.RecordChannels[3], r.RecordChannels[31]), "1 0 1 1");
  // Slot 2 ends up with the Tour entry's value 1 and not the Preset's 5, although only the Preset
  // entry has a fifth element, the 2. Slot 0 stays empty.
  EXPECT_EQ(Values(r.PtzLinks[2].Type, r.PtzLinks[2].Value, r.PtzLinks[0].Type, r.TourChannels[1]), "2 1 0 1");
  // MaxSize is scaled down by 1024, from 2048 to 2. MMSEnable stays 0 because 2 is not a boolean,
  // unlike the true given for LogEnable.
  EXPECT_EQ(Values(r.MaxSize, r.AttachmentType, r.SnapshotPeriod, r.LogEnable, r.MMSEnable), "2 1 7 1 0");
}

TEST(AlarmHost, Modes) {
  // One Mode text is read into both structures, which know different names. An unknown name gives
  // 0 for bypass but -1 for arming, and case matters: "Bypassed" is 1, "bypassed" 0.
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
  // "keyboard" is 0 here but 2 in the bypass and arming structures above, so the codes can't be
  // shared.
  EXPECT_EQ(Values(status.Status, status.TriggerMode, status.ID, status.Name, status.Index), "6 0 5 n 9");
  const auto area = Structure<DefenceArmModeInfo>(
      "DefenceArmModeChange", R"("Mode":"Disarming","TriggerMode":"Net","DefenceAreaType":"Fire","AlarmSubSystem":4)");
  // "Fire" is 6 in this structure, whereas AlarmLocalInfo gives it 7.
  EXPECT_EQ(Values(area.Mode, area.TriggerMode, area.DefenceAreaType, area.AlarmSubSystem), "2 1 6 4");
}

TEST(AlarmHost, Faults) {
  // Unknown names fall back like missing ones: PowerType to 0, which therefore doesn't prove that
  // a type was sent, and Fault to -1.
  const struct {
    const char *fault, *values;
  } cases[] = {{"", "0 -1 1"},
               {R"("PowerType":"backup","Fault":"LessAdapter")", "1 9 1"},
               {R"("PowerType":"other","Fault":"lost")", "0 -1 1"}};
  for (const auto& c : cases) {
    const auto r = Structure<PowerFaultInfo>("PowerFault", c.fault);
    EXPECT_EQ(Values(r.PowerType, r.Fault, r.Stopped), c.values) << c.fault;
  }
  const auto chassis = Structure<ChassisIntrusionInfo>("ChassisIntruded", R"("ReaderID":"r","SN":"s","DevType":"Siren",
                                                                             "RealUTC":172800)");
  EXPECT_EQ(Values(chassis.ReaderID, chassis.SN, chassis.DevType, chassis.HasRealUTC, chassis.RealUTC.Day),
            "r s 5 1 3");
  const auto call = Structure<EmergencyCallInfo>("RCEmergencyCall", R"("AlarmType":"robber","Mode":"keyboard","ID":5)");
  EXPECT_EQ(Values(call.Action, call.AlarmType, call.Mode, call.ID), "1 3 1 5");
}
