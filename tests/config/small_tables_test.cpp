// What a device sends, and what it gets back once the record was read.
#include "config/check_command.h"
#include "config/traffic/radar.h"

// The rows are compared by Has, so an expected text need not list each member a table writes. Some
// tables answer with a list even when a single object was sent, as Curtain, Light and
// MasterSlaveGroup do. Lists of a fixed size are filled up: one ExtraFormat entry comes back as
// four, and the single WLan key is followed by three empty strings.
TEST(SmallTables, ReadAndWritten) {
  // Number lists of the wrong length are handled per field. MotorSpeed [5] is filled up to [5,0],
  // but Screen [1,2], which needs six numbers, and Rect [1,2,3], which needs four, are refused
  // whole and stay at zero. The same goes for a Curtain Point with three numbers where two belong.
  const struct {
    // Other values are bent or dropped on the way. The Type of a Curtain isn't taken from the
    // input: Light is sent and Curtain is written. A name that isn't recognised, such as low or
    // Cone, leaves an empty string, while the LinkMode ad-hoc removes its key. PublicFloors cuts
    // 12345678 to its first seven characters. SilenceEnable turns 1 into true and AdaptEnable
    // turns true into 1, so what is sent and what is written may differ in kind.
    const char *command, *sent, *back;
  } cases[] = {
      {"Curtain", R"({"Type":"Light","Point":[1,2,3]})",
       R"([{"Type":"Curtain","Point":[0,0],"PosID":0,"Comm":{"Address":null},"DeviceID":"","Name":"","Brand":""}])"},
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
       R"({"eth2":{"LinkMode":"absent","Authentication":"WPA2","Keys":["a","","",""],"Network":{"DhcpEnable":true}}})"},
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
  // A mismatch is reported with the command it belongs to, and the loop goes on with the next one.
  for (const auto& c : cases) EXPECT_TRUE(Has(Echo(c.command, c.sent), c.back)) << c.command;
}

// A login that doesn't fit into the record is not written back: the device would save it cut.
TEST(SmallTables, LongLogins) {
  // 300 characters are more than the login fields tried below can hold.
  const std::string text(300, 'x');
  // A fragment without braces, so that it can stand both at the top of a table and inside EAP.
  const std::string login = R"("UserName":")" + text + R"(","Password":")" + text + R"(")";
  for (const char* command : {"PlatformMonitorIPC", "MetaDataServer"})
    EXPECT_TRUE(Has(Echo(command, "{" + login + "}"), R"({"UserName":"absent","Password":"absent"})")) << command;
  // The same rule holds two levels down; only Password is checked here.
  EXPECT_TRUE(Has(Echo("WLan", R"({"eth2":{"EAP":{)" + login + "}}}"), R"({"eth2":{"EAP":{"Password":"absent"}}})"));
}

// Unlike the first test, this one compares the complete written text, so a member that appears or
// disappears unexpectedly fails it.
TEST(SmallTables, ComeBackWhole) {
  // Out-of-range numbers have different outcomes: a Destination of 300 wraps to 44 in one byte, an
  // AlarmLamp Mode of -1 becomes 0, but a Mode of 5 turns the whole table into null. In AudioTouch
  // a Pitch of 51 makes just its own entry null, and the entry keeps its place. Lanes act as
  // switches: 1 and true give 1, while 2 and -1 give 0.
  const struct {
    // Names vary by table too: ONVIF is written as Onvif, whereas twostate and serial are not
    // recognised and come back empty. An unknown RuleType, New in the second SceneSnapShotWithRule
    // row, loses its key but leaves the rest of the rule in place. A region of [1,2] is filled up
    // to four numbers, and a missing enumeration may have a default other than an empty string,
    // such as Main for StreamType.
    const char* command;
    // These strings own their text, so what ListOf builds for a row lives as long as the table.
    // That row sends twelve groups, and all twelve must return.
    std::string table, written;
  } cases[] = {
      {"ArmLink", R"({"EventLink":{"PSTNAlarmServer":{"Destination":[300,2]},"AlarmOutChannels":5}})",
       R"({"EventLink":{"MMSEnable":false,"PSTNAlarmServer":{"NeedReport":false,"Destination":[44,2]},
           "PersonAlarmEnable":false,"VoiceEnable":false}})"},
      {"PSTNTestPlan", R"({"Period":3})", R"({"Enable":false,"Period":3,"AlarmServer":null})"},
      {"CheckCode", R"({"Enable":true,"Code":["1",2]})", R"({"Enable":true,"Code":["1",""]})"},
      {"SensorMode", R"({"SensorMode":"twostate"})", R"({"SensorMode":""})"},
      {"AlarmLamp", R"({"Mode":5})", "null"},
      {"AlarmLamp", R"({"Mode":-1})", R"({"Mode":0})"},
      {"AudioMixChannel", R"([{},{"Combination":[7]}])", R"([null,{"Combination":[7]}])"},
      {"AudioTouch", R"({"Info":[null,{"Pitch":12},{"Pitch":51}]})",
       R"({"Enable":false,"Info":[null,{"Pitch":12},null]})"},
      {"ParkingSpaceAccessFilter", "{}", R"({"Enable":false,"Type":"TrustList","TrustList":[]})"},
      {"ParkingSpaceLightGroup", R"([{"Enable":true,"Lanes":[0,1,2,-1,true]}])",
       R"([{"AcceptNetCtrl":0,"Enable":1,"Lanes":[0,1,0,0,1]}])"},
      {"ParkingSpaceLightGroup", ListOf(12, R"({"AcceptNetCtrl":0,"Enable":1,"Lanes":[1]})"),
       ListOf(12, R"({"AcceptNetCtrl":0,"Enable":1,"Lanes":[1]})")},
      {"PlatformMonitorIPC", R"({"ProtocolType":"ONVIF"})",
       R"({"Address":"","Channel":0,"Enable":false,"Password":"","Port":0,"ProtocolType":"Onvif","StreamType":"Main","UserName":""})"},
      {"VideoMosaic", R"({"Mosaic":3,"Regions":[[1,2]]})", R"({"Enable":false,"Mosaic":3,"Regions":[[1,2,0,0]]})"},
      {"MasterSlaveGlobal", R"({"PriorityArea":[[1,2,3,4]],"TrackZoomScale":-5})",
       R"([{"AutoTrack":false,"AutoTrackTime":[0,0],"Enable":false,"LocateUnlockTime":0,"PriorityArea":[[1,2,3,4]],"TrackZoomScale":0}])"},
      {"PowerUp", R"({"Function":"Auto"})",
       R"({"Enable":false,"Function":"Auto","PatternId":0,"PresetId":0,"ScanId":0,"TourId":0})"},
      {"FlatFieldCorrection", R"({"Mode":"Manual","Period":5})", R"({"Mode":"Manual","Period":5})"},
      {"TarvoRadar", R"({"SpeedLimitForSize":true,"SmallCarTriggerSpeed":[5,6],"MediumCarTriggerSpeed":[30,80]})",
       R"({"Angle":0,"BigCarSpeedLimit":[0,0],"BigCarTriggerSpeed":[0,0],"LowSpeedTrigger":false,
           "MediumCarSpeedLimit":[0,0],"MediumCarTriggerSpeed":[30,80],"Name":"","Sensitivity":0,
           "SmallCarSpeedLimit":[0,0],"SmallCarTriggerSpeed":[5,6],"SpeedLimitForSize":true})"},
      {"SceneSnapShotWithRule",
       R"([{"PresetID":2,"SnapShotWithRule":[{"RuleType":"NormalFightDetection","SnapShotType":["Near","far"]}]}])",
       R"([{"PresetID":2,"SnapShotWithRule":[{"RuleType":"NormalFightDetection","RepeatInterval":0,"SnapShotType":["Near","","",""],
            "SingleInterval":[0,0,0,0]}]}])"},
      {"SceneSnapShotWithRule", R"([{"SnapShotWithRule":[{"RuleType":"All"},{"RuleType":"New"}]}])",
       R"([{"PresetID":0,"SnapShotWithRule":[
            {"RuleType":"All","RepeatInterval":0,"SnapShotType":["","","",""],"SingleInterval":[0,0,0,0]},
            {"RepeatInterval":0,"SnapShotType":["","","",""],"SingleInterval":[0,0,0,0]}]}])"},
      {"VTOCallInfo", R"({"RoomRule":"serial","MaxExtensionIndex":7})",
       R"({"CallVTSEnable":{"TimeSection":"0 00:00:00-00:00:00"},"GroupCallEnable":false,"MainVtoIP":"","ManagerNumber":"",
           "MaxExtensionIndex":7,"MulticastEnable":false,"RoomRule":"","UrgentNumber":""})"},
  };
  // Line brings the expected text into the form that Json::Write produces, which is why the rows
  // above may be broken over several lines.
  for (const auto& c : cases) EXPECT_EQ(Json::Write(Echo(c.command, c.table)), Line(c.written)) << c.command;
}

// Reading and writing are done separately here, so that the record can be changed between the two.
TEST(SmallTables, SpeedLimitsWaitForTheirSwitch) {
  Buffer<RadarSpeedConfig> r("TarvoRadar", 1, 0);
  // The limits arrive while the switch is off. Parsing must succeed and store them all the same,
  // or they would be lost when the switch is turned on later.
  EXPECT_TRUE(r.parse(Reply(R"({"SpeedLimitForSize":false,"BigCarSpeedLimit":[20,40]})")));
  // Only the switch is changed in the record; the limits are not sent again.
  r->SpeedLimitForSize = true;
  // 20 and 40 can come only from the earlier parse, so this fails if reading had skipped them
  // because of the switch.
  EXPECT_TRUE(Has(Tree(r.pack()), R"({"BigCarSpeedLimit":[20,40]})"));
}
