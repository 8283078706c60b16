#include "zqprotocolstack/alarm/alarm_region.h"

#include "zqprotocolstack/alarm/region_status.h"
#include "zqprotocolstack/check_request.h"

TEST(AlarmRegion, Arm) {
  const auto arm = std::make_unique<CReqSetArmModeOfAlarmRegion>();
  arm->m_stuIn = {.emArmMode = 5,
                  .szPwd = "p",
                  .nAreaNum = 3,
                  .anArea = {1, 2, 3},
                  .emProfile = 8,
                  .emTriggerMode = 11,
                  .nID = -1,
                  .szName = "n",
                  .szClientAddress = "a",
                  .nAreaNumEx = 2,
                  .anAreaEx = {7, 8}};
  EXPECT_EQ(Call(*arm),
            "AlarmRegion.setArmMode " + Line(R"({"areas":[7,8,3],"mode":"t","pwd":"p","detail":{"armOptions":
      {"clientAddress":"a","id":-1,"name":"n","profile":"Sleeping","triggerMode":"Platform"}}})"));

  const std::vector<NET_ALARM_REGION_AREA_ABNORMAL> areas(2);
  arm->m_stuOut.pstuAreaAbnormal = const_cast<NET_ALARM_REGION_AREA_ABNORMAL*>(areas.data());
  arm->m_stuOut.nAreaAbnormalNum = 2;
  const std::string reply =
      R"({"result":true,"params":{"armResult":4,"DeviceFault":[{"Name":"d","Reason":"r"}],"detail":[
      {"Area":5,"AlarmSource":[6]},{"Area":7,"ZoneAbnormal":[{"Index":8,"Name":"z","Reason":"open"}]},{"Area":9}]}})";
  EXPECT_EQ(arm->Deserialize(reply.c_str(), 0), 0);
  const NET_OUT_SET_ALARM_REGION_ARM_MODE& r = arm->m_stuOut;
  EXPECT_EQ(Values(r.nArmResult, r.nDetailNum, r.stuDetail[0].anAlarmSource[0], r.stuDetail[2].nArea,
                   r.nAreaAbnormalNum, areas[0].anAlarmSource[0], areas[1].stuZoneAbnormal[0].nIndex,
                   areas[1].stuZoneAbnormal[0].szReason, r.stuDeviceFault[0].szReason),
            "4 3 6 9 2 6 8 open r");
  EXPECT_TRUE(Accepts(*arm, reply));
}

TEST(AlarmRegion, ArmZones) {
  NET_IN_SET_ZONE_ARM_MODE in = {.nZoneNum = 1,
                                 .anZone = {4},
                                 .szPwd = "p",
                                 .szArmMode = "m",
                                 .emProfile = 1,
                                 .emTriggerMode = 1,
                                 .szName = "n",
                                 .szClientAddress = "a",
                                 .nID = 5};
  NET_OUT_SET_ZONE_ARM_MODE out = {};
  CSetZoneArmMode arm;
  int length = 0;
  EXPECT_FALSE(arm.Serialize(&length));
  arm.SetRequest({}, {&in}, {&out});
  EXPECT_EQ(Call(arm),
            "AlarmRegion.setZoneArmMode " + Line(R"({"ArmMode":"m","Pwd":"p","Zones":[4],"Detail":{"ArmOptions":
      {"ClientAddress":"a","ID":5,"Name":"n","Profile":"Outdoor","TriggerMode":"Keypad"}}})"));
  EXPECT_TRUE(Accepts(arm, R"({"result":true})"));

  const std::vector<NET_ZONE_ARM_AREA_ABNORMAL> areas(1);
  const std::string refusal = R"({"result":false,"error":{"code":9,"message":"no","detail":{"ArmResult":2,
      "DeviceFault":[{"Name":"d"}],"AreaAbnormal":[{"Area":1,"ZoneAbnormal":[{"Index":3}]},{},{}]}}})";
  EXPECT_NE(arm.Deserialize(refusal.c_str(), 0), 0);
  EXPECT_EQ(out.nErrorCode, 0u);
  out.pstuAreaAbnormal = const_cast<NET_ZONE_ARM_AREA_ABNORMAL*>(areas.data());
  out.nMaxAreaAbnormalNum = 1;
  EXPECT_FALSE(Accepts(arm, refusal));
  EXPECT_EQ(Values(out.nErrorCode, out.szErrorMessage, out.nArmResult, out.nDeviceFaultNum, out.nRetAreaAbnormalNum,
                   areas[0].stuZoneAbnormal[0].nIndex),
            "9 no 2 1 3 3");
}

TEST(AlarmRegion, Caps) {
  CReqGetAlarmCapsOfAlarmRegion caps;
  EXPECT_EQ(Call(caps), "AlarmRegion.getCaps null\n");
  EXPECT_TRUE(Accepts(caps, R"({"result":true,"params":{"caps":{"Siren":1,"AlarmAreas":2,"ZoneMode":["Test","test"],
      "AreaArmMode":{"DisArm":true,"PartialArm":[{"Enable":true,"Index":3}]},"SupportMultiSIMCards":[{"Index":4}]}}})"));
  const NET_OUT_GET_ALARM_REGION_CAPS& r = caps.m_stuOut;
  EXPECT_EQ(Values(r.nSirenNum, r.nAlarmAreaNum, r.nZoneModeNum, r.emZoneMode[0], r.emZoneMode[1], r.bDisArm,
                   r.stuPartialArm[0].nIndex, r.stuSIMCard[0].nIndex),
            "1 2 2 5 0 1 3 4");
}

TEST(AlarmRegion, AreasAndZones) {
  const auto modes = std::make_unique<CReqGetArmModeOfAlarmRegion>();
  EXPECT_TRUE(Accepts(*modes, R"({"result":true,"params":{"armMode":)" + ListOf(10, R"({"Mode":"D"})") + "}}"));
  EXPECT_EQ(
      Values(modes->m_stuOut.nArmModeNum, modes->m_stuOut.nArmModeNumEx, modes->m_stuOut.stuArmModeEx[9].emArmMode),
      "8 10 6");

  EXPECT_EQ(Call<CReqSetBypassModeOfAlarmRegion>(
                {.szPwd = "p", .emMode = 4, .nZoneNum = -1, .nZoneNumEx = 1, .anZoneEx = {5}}),
            "AlarmRegion.setBypassMode " +
                Line(R"({"mode":"Isolated","pwd":"p","zones":[5,)" + ListOf(71, "0").substr(1) + "}"));
  CReqGetBypassModeOfAlarmRegion bypass;
  EXPECT_TRUE(Accepts(bypass, R"({"result":true,"params":{"modes":["Off",null,"Bypassed"]}})"));
  EXPECT_EQ(Values(bypass.m_stuOut.nModeNum, bypass.m_stuOut.emMode[2], bypass.m_stuOut.emModeEx[2]), "3 3 3");

  const auto zones = std::make_unique<CReqGetAreaZonesOfAlarmRegion>();
  zones->m_stuIn = {.nAreaNum = 1, .anArea = {2}};
  EXPECT_EQ(Call(*zones), "AlarmRegion.getAreaZones " + Line(R"({"areas":[2]})"));
  EXPECT_TRUE(Accepts(*zones, R"({"result":true,"params":{"info":[{"Area":2,"Zones":[3],"AreaName":"a","ZonesInfo":
      [{"Index":3,"Name":"z","SupPartial":1},{"Index":4}]}]}})"));
  const NET_OUT_GET_ALARM_REGION_AREA_ZONES& r = *zones->m_stuOut.record;
  const NET_ALARM_REGION_AREA_ZONES_INFO& info = r.stuAreaInfoEx[0];
  EXPECT_EQ(Values(r.nAreaNum, r.stuArea[0].anZone[0], r.stuAreaEx[0].anZone[0], info.szAreaName,
                   info.stuZoneInfo[0].szName, info.stuZoneInfo[0].bSupPartial, info.stuZoneInfo[1].nIndex),
            "1 3 3 a z 1 0");

  NET_IN_GET_ZONE_ARM_MODE in = {.nZoneNum = 2, .anZone = {1, 2}};
  const auto out = std::make_unique<NET_OUT_GET_ZONE_ARM_MODE>();
  CGetZoneArmMode mode;
  mode.SetRequest({}, {&in}, {out.get()});
  EXPECT_EQ(Call(mode), "AlarmRegion.getZoneArmMode " + Line(R"({"Zones":[1,2]})"));
  EXPECT_TRUE(Accepts(mode, R"({"result":true,"params":{"State":["D","x"]}})"));
  EXPECT_EQ(Values(out->nStateNum, out->szState[1]), "2 x");
}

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
