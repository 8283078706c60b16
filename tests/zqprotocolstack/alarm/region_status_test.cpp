#include "zqprotocolstack/alarm/region_status.h"

#include "zqprotocolstack/check_request.h"

TEST(RegionStatus, Lists) {
  CReqGetAllOutSlotsOfAlarmRegion slots;
  EXPECT_TRUE(Accepts(slots, R"({"result":true,"params":{"outputs":{"Local":1,"Wired":2,"Wireless":3}}})"));
  EXPECT_EQ(Values(slots.m_stuOut.value.nLocal, slots.m_stuOut.value.nWired, slots.m_stuOut.value.nWireless), "1 2 3");

  CReqGetZoneConnectionStatusOfAlarmRegion status;
  EXPECT_TRUE(Accepts(status, R"({"result":true,"params":{"state":[1,2,0]}})"));
  const NET_OUT_GET_ZONE_CONNECTION_STATUS& s = status.m_stuOut;
  EXPECT_EQ(
      Values(s.nStateNum, s.abyState[0], s.abyState[1], s.nStateNumEx, s.abStateEx[0], s.abStateEx[1], s.abStateEx[2]),
      "3 1 0 3 1 1 0");

  CReqGetOutputStateOfAlarmRegion output;
  output.m_stuIn.emType = 1;
  EXPECT_EQ(Call(output), "AlarmRegion.getOutputState " + Line(R"({"type":"Siren"})"));
  EXPECT_TRUE(Accepts(output, R"({"result":true,"params":{"status":{"state":)" + ListOf(100, "2") + "}}}"));
  EXPECT_EQ(Values(output.m_stuOut.nStateNum, output.m_stuOut.abyState[81], output.m_stuOut.nStateNumEx), "82 1 100");
  EXPECT_EQ(Call<CReqSetOutputStateOfAlarmRegion>({.emType = 2, .nChannel = 3, .bAction = {5}}),
            "AlarmRegion.setOutputState " + Line(R"({"action":1,"channel":3,"type":"AlarmOut"})"));

  const auto areas = std::make_unique<CReqGetAreasStatusOfAlarmRegion>();
  areas->m_stuIn.emType = 2;
  EXPECT_EQ(Call(*areas), "AlarmRegion.getAreasStatus " + Line(R"({"type":"Open"})"));
  const char* reply = R"({"result":true,"params":{"areas":[{"Area":1,"Zones":[{"Index":2,"Status":"Short"}]}],
                          "zones":[{"Index":3,"Type":"Short"}]}})";
  EXPECT_TRUE(Accepts(*areas, reply));
  EXPECT_EQ(Values(areas->m_stuOut->stuArea[0].stuZone[0].emStatus, areas->m_stuOut->stuAreaEx[0].stuZone[0].nIndex),
            "4 2");
  const auto trouble = std::make_unique<CReqGetZonesTroubleOfAlarmRegion>();
  EXPECT_TRUE(Accepts(*trouble, reply));
  EXPECT_EQ(Values(trouble->m_stuOut.stuZone[0].emType, trouble->m_stuOut.stuZoneEx[0].nIndex), "3 3");
}

TEST(RegionStatus, Channels) {
  const auto channels = std::make_unique<CReqGetChannelsStateOfAlarmRegion>();
  channels->m_stuIn.emType = 1;
  EXPECT_EQ(Call(*channels), "AlarmRegion.getChannelsState " + Line(R"({"Condition":{"Type":"All"}})"));
  const std::string state = R"(,"Index":7,"OnlineState":1,"AlarmState":"Mask","OutputState":1,"Name":"n","SN":"s",
                                "SensorState":{"ExPowerState":1,"Tamper":2,"LowPowerState":3}},)";
  EXPECT_TRUE(Accepts(*channels, R"({"result":true,"params":{"States":[{"Type":"AlarmIn")" + state +
                                     R"({"Type":"Siren")" + state +
                                     R"({"Type":"alarmIn","OnlineState":2,"OutputState":1}]}})"));
  const auto& r = channels->m_stuOut.stuState;
  const struct {
    int state;
    const char* values;
  } cases[] = {{0, "2 7 1 3 -1 n s 1 2 3"}, {1, "4 7 1 0 1 n s 1 2 3"}, {2, "0 0 -1 0 -1   0 0 0"}};
  for (const auto& c : cases) {
    const NET_ALARM_REGION_CHANNEL_STATE& s = r[c.state];
    EXPECT_EQ(Values(s.emType, s.nIndex, s.nOnlineState, c.state ? s.emAlarmState : 3, s.nOutputState, s.szName, s.szSN,
                     s.nExPowerState, s.nTamper, s.nLowPowerState),
              c.values);
  }
}

TEST(RegionStatus, Accessories) {
  NET_IN_GET_ALARM_REGION_ACCESSORY_INFO in = {.emAccessoryType = 4};
  NET_ALARM_REGION_ACCESSORY_INFO info[1] = {};
  NET_OUT_GET_ALARM_REGION_ACCESSORY_INFO out = {.pstuInfo = info};
  CReqGetAccessoryInfoOfAlarmRegion accessories;
  accessories.SetRequest({}, {&in}, {&out});
  EXPECT_EQ(Call(accessories), "AlarmRegion.getAccessoryInfo " + Line(R"({"AccessoryType":"MBUSMotherBoard"})"));
  const char* reply = R"({"result":true,"params":{"AccessoryInfo":[{"Type":"Keypad","Addr":3,"AlarmInCount":2,
      "AlarmInChannels":[4,5,6],"Version":"v","Caps":{"SupportSensitivity":2}},{}]}})";
  EXPECT_NE(accessories.Deserialize(reply, 0), 0);
  out.nMaxInfoNum = 1;
  EXPECT_EQ(accessories.Deserialize(reply, 0), 0);
  EXPECT_EQ(Values(out.nRetInfoNum, info->emType, info->nAddr, info->anAlarmInChannels[1], info->anAlarmInChannels[2],
                   info->szVersion, info->bSupportSensitivity),
            "1 1 3 5 0 v 1");
  EXPECT_TRUE(Accepts(accessories, reply));

  NET_ZONE_INFO_EX zones[2] = {};
  CReqGetZonesInfo zone;
  zone.SetRequest({}, {.anZone = {1, 2}, .nZoneNum = 2}, {.pstuInfo = zones, .nMaxInfoNum = 2});
  EXPECT_EQ(Call(zone), "AlarmRegion.getZonesInfo " + Line(R"({"Condition":{"Zones":[1,2]}})"));
  EXPECT_TRUE(Accepts(
      zone, R"({"result":true,"params":{"Info":[{"Zone":1,"SN":"s"},{"Caps":{"SupportSnapshot":false}},{}]}})"));
  EXPECT_EQ(Values(zone.m_stuOut.nRetInfoNum, zones[0].nZone, zones[0].szSN, zones[0].nSupportSnapshot,
                   zones[1].nSupportSnapshot),
            "2 1 s 2 0");
}
