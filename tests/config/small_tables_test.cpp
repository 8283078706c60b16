#include "config/check_command.h"
#include "config/device/net_services.h"
#include "config/device/smart_home.h"

TEST(SmallTables, ReadAndWritten) {
  const struct {
    const char *command, *sent, *back;
  } cases[] = {
      {"Curtain", R"({"Type":"Light","Point":[1,2,3]})",
       R"([{"Type":"Curtain","State":"","Point":[0,0],"PosID":0,"Comm":{"Address":null},"DeviceID":"","Name":"","Brand":""}])"},
      {"Light", R"({"Type":"LevelLight","Point":[1,2],"Range":3,"State":"Close"})",
       R"([{"Type":"LevelLight","State":"Close","Point":[1,2],"Range":3,"PosID":0,"Comm":{"Address":null},"DeviceID":"","Name":"","Brand":""}])"},
      {"FreshAir", R"({"MotorSpeed":[5]})",
       R"([{"Mode":0,"MotorSpeed":[5,0],"Comm":{"Address":null},"DeviceID":"","Name":"","Brand":""}])"},
      {"GroundHeat", R"({"State":"Open","Comm":{"Address":[7,8]}})",
       R"([{"State":"Open","Range":0,"Comm":{"Address":[7,8]},"DeviceID":"","Name":"","Brand":""}])"},
      {"SceneMode", R"({"Profiles":[{"Name":"AtHome","SceneID":3}]})",
       R"({"CurrentProfileID":0,"Profiles":[{"Name":"AtHome","SceneID":3,"Brand":"","Comm":{"Address":null}}]})"},
      {"VTHNumberInfo", R"({"Type":"Sub","AppType":"Manager","LockState":4})",
       R"({"Type":"Sub","AppType":"Manager","LockState":4,"Password":""})"},
      {"VTOCallLiftInfo",
       R"({"CallLiftMethod":[{"CallliftCmd":0}],"CombinationMode":2,"PublicFloors":["1","12345678"]})",
       R"({"CallLiftMethod":[{"CallliftCmd":0,"CallLiftProtocol":""}],"CombinationMode":2,"PublicFloors":["1","1234567"],"NetworkLiftInfo":null})"},
      {"DoorBellSound", R"({"SilenceEnable":1,"RingFile":5})",
       R"({"SilenceEnable":true,"RingFile":"","RingVolume":0})"},
      {"DelayStrategy", R"({"ArrearsTerm":30,"PreArrearsTerm":7})", R"({"ArrearsTerm":30,"PreArrearsTerm":7})"},
      {"ESDCommSetting", R"({"StartCheckMode":3000000000,"RightFoot":{"LowValue":2}})",
       R"({"StartCheckMode":3000000000,"RightFoot":{"LowValue":2,"HighValue":0},"Hand":{"LowValue":0}})"},
      {"InfraredSet", R"({"Mode":"Auto","Light":"low"})", R"({"Mode":"Auto","Light":""})"},
      {"NetAutoAdaptEncode", R"({"MainFormat":[{"IPSmooth":3}],"ExtraFormat":[{"AdaptEnable":true}]})",
       R"({"MainFormat":[{"IPSmooth":3}],"ExtraFormat":[{"AdaptEnable":1,"IPSmooth":0},{"AdaptEnable":0,"IPSmooth":0},{"AdaptEnable":0,"IPSmooth":0},{"AdaptEnable":0,"IPSmooth":0}]})"},
      {"TSPoint", R"({"Display":[1,2,3,4,5,6],"Screen":[1,2]})", R"({"Display":[1,2,3,4,5,6],"Screen":[0,0,0,0,0,0]})"},
      {"AtmosphereOSD", R"({"EncodeBlend":true,"Mask":3})", R"({"EncodeBlend":1,"Mask":3})"},
      {"LaserDistMeasure", R"({"Enable":true})", R"({"Enable":true,"EncodeBlend":false})"},
      {"TemperatureStatistics", R"([{"Type":"Area","Period":5},{"Type":"Cone"}])",
       R"([{"Type":"Area","Period":5,"Enable":false,"Name":""},{"Type":"","Period":0,"Enable":false,"Name":""}])"},
      {"HeatImagingThermometry", R"({"ObjectEmissivity":0.5,"Isotherm":{"Rect":[1,2,3]},"LowCTMakerColor":[1,2,3,4]})",
       R"({"ObjectEmissivity":0.5,"Isotherm":{"Rect":[0,0,0,0]},"LowCTMakerColor":[1,2,3,4]})"},
      {"ParkSpaceOutLight", R"({"SpecialSpace":{"SpaceFull":{"Bule":2}}})",
       R"({"SpecialSpace":{"SpaceFull":{"Bule":2,"Red":0}},"NormalSpace":{"SpaceOrder":{"White":0}}})"},
      {"Https", R"({"Port":443,"ServerCertificate":{"Locatity":"here"}})",
       R"({"Port":443,"ServerCertificate":{"Locatity":"here","UsefulLife":0},"RootCertificate":{"Path":""}})"},
      {"WLan", R"({"eth2":{"LinkMode":"ad-hoc","Authentication":"WPA2","Keys":["a"],"Network":{"DhcpEnable":true}}})",
       R"({"eth2":{"LinkMode":"","Authentication":"WPA2","Keys":["a","","",""],"Network":{"DhcpEnable":true}}})"},
      {"PoliceMap", R"(["a1",5,"b2"])", R"(["a1","","b2"])"},
      {"MasterSlaveGroup",
       R"({"Type":21,"MasterType":"Camera","Master":[{"Serial":"m"}],"Slaver":[{"Region":[[1,2],[3,4]]},{"Channel":9}]})",
       R"([{"Type":21,"MasterType":"Camera","Group":0,"Name":"","Master":[{"Serial":"m","Channel":0},{"Serial":"","Channel":0}],"Slaver":[{"Region":[[1,2],[3,4]],"Channel":0,"Serial":""}]}])"},
      {"ThermometryRule",
       R"([{"Type":"Area","AlarmSetting":[{"Result":"ISO","PreThreshold":1.5},{"Id":7,"PreDuration":3}],"LocalParameters":{"ReflectedTemp":20.75}}])",
       R"([{"Type":"Area","MeterRegion":{"Coordinates":null},"AreaSubType":"","BlackBodyTemp":0,"Enable":false,"Name":"","PresetId":0,"RuleId":0,"T":0,)"
       R"("LocalParameters":{"ReflectedTemp":20.75,"DistanceDecimalPart":0.0,"Enable":false,"ObjectDistance":0,"ObjectEmissivity":0.0},"AlarmSetting":[)"
       R"({"Result":"ISO","PreThreshold":1.5,"PreDuration":0,"Id":0,"AlarmCondition":"","Duration":0,"Enable":false,"Hysteresis":0.0,"Threshold":0.0},)"
       R"({"Result":"","PreDuration":3,"Id":7,"AlarmCondition":"","Duration":0,"Enable":false,"Hysteresis":0.0,"Threshold":0.0}]}])"},
  };
  for (const auto& c : cases) EXPECT_TRUE(Has(Echo(c.command, c.sent), c.back)) << c.command;
}

TEST(SmallTables, FreshAirLeavesOutWhatIsNotSet) {
  Buffer<CFG_FRESH_AIR_INFO> r("FreshAir", 1, 0);
  r->Mode = r->MotorSpeed[0] = -1;
  r->MotorSpeed[1] = 3;
  const std::string text = r.pack();
  EXPECT_EQ(text.find("Mode"), std::string::npos);
  EXPECT_NE(text.find("[ null, 3 ]"), std::string::npos) << text;
  r->MotorSpeed[1] = -1;
  EXPECT_EQ(r.pack().find("MotorSpeed"), std::string::npos);
}

TEST(SmallTables, PortsGoToTheCallersEntries) {
  CFG_UPNP_MAP_ENTRY entries[3] = {{.ServiceName = "old"}};
  Buffer<CFG_UPNP_INFO> r("UPnP", 1, 0);
  r->Capacity = 2;
  r->Entries = entries;
  EXPECT_TRUE(r.parse(Reply(R"({"Mode":"Auto","MapTable":[{"InnerPort":80},{"Protocol":"UDP"},{"InnerPort":9}]})")));
  EXPECT_EQ(Values(r->Mode, r->Count, entries[0].InnerPort, entries[0].ServiceName, entries[1].Protocol,
                   entries[2].InnerPort),
            "1 2 80  1 0");
  const Json::Value ports = Tree(r.pack())["MapTable"];
  EXPECT_EQ(ports.size(), 2u);
  EXPECT_TRUE(Has(ports[0], R"({"InnerPort":80,"ServiceName":""})"));
  EXPECT_TRUE(Has(ports[1], R"({"Protocol":"UDP"})"));
  r->Entries = nullptr;
  EXPECT_TRUE(r.parse(Reply(R"({"MapTable":[{},{},{}]})")));
  EXPECT_EQ(Values(r->Mode, r->Count), "-1 2");
}
