#include "zqprotocolstack/stream/devices/alarm_inputs.h"

#include "zqprotocolstack/stream/check_stream.h"

TEST(StreamAlarmInputs, LocalAlarm) {
  const std::string entry = R"({"Code":"AlarmLocal","Action":"Start","Index":9,"EventHandler":{"RecordChannels":[3]},
      "Data":{"UTC":86400,"SenseMethod":"alarmbell","DefenceAreaType":"Fire","Name":"gate","Count":-4,"UserID":"u",
              "ExAlarmIn":true,"GPS":{"Speed":2},"DelayUploadSeq":"d","FilesInfo":{"VideoCount":5,"PictureCount":6},
              "Areas":)" + ListOf(70, "7") +
                            R"(,"AreaInfo":[{"Name":"a","Index":1},{"Index":2}]}})";
  EventRecord record = {};
  ASSERT_TRUE(ParseEvent(Tree(entry), 3, record));
  const Owned<AlarmLocalInfo> r(static_cast<AlarmLocalInfo*>(record.Structure), ReleaseEvent);
  EXPECT_EQ(Values(r->dwSize, r->Index, r->Stopped, r->UTC.Day, r->SenseMethod, r->EventHandler.RecordChannels[3]),
            "3912 9 0 2 63 1");
  EXPECT_EQ(Values(r->DefenceAreaType, r->Name, r->AlarmCount, r->GPS.Speed, r->UserID, r->ExAlarmIn, r->DelayUploadSeq,
                   r->VideoCount, r->PictureCount),
            "7 gate -4 2 u 1 d 5 6");
  EXPECT_EQ(Values(r->AreasNum, r->Areas[63], r->AreaInfoNum, r->AreaInfo[0].Name, r->AreaInfo[1].Index), "64 7 2 a 2");
  EXPECT_EQ(Structure<AlarmLocalInfo>("AlarmLocal", R"("SenseMethod":5)").SenseMethod, -1);
}

TEST(StreamAlarmInputs, Accessories) {
  const auto clear = Structure<AlarmClear>(
      "AlarmClear", R"("Type":"AlarmLocal","Areas":)" + ListOf(70, "3") + ",\"Zones\":" + ListOf(300, "4"));
  EXPECT_EQ(Values(clear.dwSize, clear.Type, clear.AreasNum, clear.Areas[63], clear.ZonesNum, clear.Zones[255]),
            "1328 3 64 3 256 4");
  const auto sia = Structure<SIAEvent>("SIAEvent", R"("Format":3,"UserInfo":{"ID":"i","Name":"n"})");
  EXPECT_EQ(Values(sia.Format, sia.UserID, sia.UserName), "0 i n");
  EXPECT_EQ(Structure<ResidentAlarm>("ResidentAlarm", "").TriggerType, -1);
  for (const auto& [type, code] : {std::pair{"rs-485", 2}, {"RS485", 0}}) {
    const auto lost = Structure<ModuleLost>("ModuleLost", "\"Addr\":" + ListOf(300, "3") + ",\"Type\":\"" + type + '"');
    EXPECT_EQ(Values(lost.Type, lost.AddrNum, lost.Addr[255]), Values(code, 256, 3));
  }
  EXPECT_EQ(Structure<ModuleLost>("ModuleLost", "\"Addr\":3").AddrNum, 0);
  EXPECT_EQ(Structure<KeypadLock>("KeypadLock", "\"RealUTC\":172800").RealUTC.Day, 3);
  const auto sound = Structure<AlarmAudioState>("AlarmAudioState", R"("Channel":7,"State":1)");
  EXPECT_EQ(Values(sound.Channel, sound.State), "7 1");
  for (const auto& [low, kept] : {std::pair{"true", 1}, {"\"TRUE\"", 1}, {"false", 0}, {"3", 2}, {"null", 0}})
    EXPECT_EQ(Structure<WireLessDevLowPower>("WireLessDevLowPower", std::string("\"LowPower\":") + low).LowPower, kept);
}

TEST(StreamAlarmInputs, Sensors) {
  const auto sent = Structure<ProfileAlarmTransmit>("ProfileAlarmTransmit", R"("DevSrcType":"analog","RealUTC":172800,
      "AlarmInfo":{"LowerPower":{"Percent":3},"AlarmIn":{"Channel":4},"SensorValue":{"Value":5.5,"Unit":"u"},
      "CloudInfo":{"VideoLinkChannel":6}})");
  EXPECT_EQ(Values(sent.SenseMethod, sent.DevSrcType, sent.RealUTCEx.Day, sent.Percent, sent.AlarmInChannel, sent.Value,
                   sent.Unit, sent.VideoLinkChannel),
            "0 2 3 3 4 5.5 u 6");
  for (const auto& [card, kept] : {std::pair{"2", 2}, {"3", -1}, {"\"1\"", -1}, {"null", -1}}) {
    const auto r = Structure<PollingAlarm>("PollingAlarm", R"("DeviceState":{"Card":)" + std::string(card) + "}");
    EXPECT_EQ(r.Card, kept);
  }
  for (const auto& [data, sensor] :
       {std::pair{R"("SenseMethod":"doorbell")", 25}, {R"("SenseMethod":"?")", -1}, {"", 0}})
    EXPECT_EQ(Structure<ALARM_COAXIAL_ALARM_LOCAL_INFO>("CoaxialAlarmLocal", data).SenseMethod, sensor);
}
