#include "zqprotocolstack/alarm/alarm_region.h"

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
