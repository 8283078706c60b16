#include "config/access/phone.h"
#include "config/alarm/arming.h"
#include "config/check_command.h"
#include "config/device/remote_cameras.h"
#include "config/media/audio_matrix.h"
#include "config/media/picture_in_picture.h"
#include "config/media/privacy.h"
#include "config/media/thermal.h"
#include "config/traffic/parking_guidance.h"
#include "config/traffic/radar.h"

// What a device sends, and what it gets back once the record was read.
TEST(TableDriven, Echoes) {
  const struct {
    const char* command;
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
       R"({"Angle":0,"BigCarSpeedLimit":[0,0],"BigCarTriggerSpeed":[0,0],"DetectMode":-1,"LowSpeedTrigger":false,
           "MediumCarSpeedLimit":[0,0],"MediumCarTriggerSpeed":[30,80],"Name":"","Sensitivity":0,
           "SmallCarSpeedLimit":[0,0],"SmallCarTriggerSpeed":[5,6],"SpeedLimitForSize":true})"},
      {"SceneSnapShotWithRule",
       R"([{"PresetID":2,"SnapShotWithRule":[{"RuleType":"CrossLineDetection","SnapShotType":["Near","far"]}]}])",
       R"([{"PresetID":2,"SnapShotWithRule":[{"RuleType":"CrossLineDetection","RepeatInterval":0,"SnapShotType":["Near","","",""],
            "SingleInterval":[0,0,0,0]}]}])"},
      {"SceneSnapShotWithRule", R"([{"SnapShotWithRule":[{"RuleType":"All"},{"RuleType":"New"}]}])",
       R"([{"PresetID":0,"SnapShotWithRule":[
            {"RuleType":"All","RepeatInterval":0,"SnapShotType":["","","",""],"SingleInterval":[0,0,0,0]},
            {"RepeatInterval":0,"SnapShotType":["","","",""],"SingleInterval":[0,0,0,0]}]}])"},
      {"VTOCallInfo", R"({"RoomRule":"serial","MaxExtensionIndex":7})",
       R"({"CallVTSEnable":{"TimeSection":"0 00:00:00-00:00:00"},"GroupCallEnable":false,"MainVtoIP":"","ManagerNumber":"",
           "MaxExtensionIndex":7,"MulticastEnable":false,"RoomRule":"","UrgentNumber":""})"},
  };
  for (const auto& c : cases) EXPECT_EQ(Json::Write(Echo(c.command, c.table)), Line(c.written)) << c.command;
}

TEST(TableDriven, PrivacyMasksOfManyChannels) {
  Buffer<PrivacyMaskingConfig> r("PrivacyMasking", 2);
  const std::string mask =
      R"({"Enable":true,"ShapeType":"Polygon","Rect":[1,2,3,4],"Polygon":[[1,2],[5],[3,4]],"Color":[1,2,3,4],"Mosaic":24})";
  r.length = 0;
  EXPECT_TRUE(r.parse(Reply("[[" + mask + "],[]]")));
  EXPECT_EQ(Values(r[0].Count, r[1].Count, r[0].Masks[0].PolygonCount.value, r[0].Masks[0].Mosaic), "1 0 2 4");
  r.size = sizeof r[0];
  EXPECT_EQ(
      r.pack(),
      Line(R"([{"Enable":true,"Postion":[0.0,0.0,0.0],"ShapeType":"Polygon","Rect":[1,2,3,4],"Polygon":[[1,2],[3,4]],
                               "Color":[1,2,3,4],"Mosaic":24}])"));
  EXPECT_TRUE(r.parse(Reply(ListOf(65, mask))));
  EXPECT_EQ(r->Count, 64);
}

TEST(TableDriven, ThermographyOptionsOfManyChannels) {
  Buffer<ThermographyOptionsConfig> r("ThermographyOptions", 2);
  const std::string option =
      R"({"Colorization":"White Hot","OptimizedRegion":{"Regions":)" + ListOf(90, "[1,2,3,4]") + "}}";
  EXPECT_TRUE(r.parse(Reply("[[" + option + "," + option + "],[" + option + "]]")));
  EXPECT_EQ(
      Values(r[0].OptionNum, r[1].OptionNum, r[0].Options[1].Colorization, r[0].Options[1].OptimizedRegion.RegionNum),
      "2 1 1 80");
  EXPECT_TRUE(r.parse(Reply("[" + option + "," + option + "]")));
  EXPECT_EQ(r[0].OptionNum, 2);
}

TEST(TableDriven, RemoteCamerasKeepTheirNumbers) {
  Buffer<CFG_VTH_REMOTE_IPC_INFO> r("VTHRemoteIPCInfo");
  EXPECT_TRUE(r.parse(Reply(R"({"Ipc05":{"ProtocolType":"tarvo3 ","Port":80},"Ipc06":{},"Ipc07":null})")));
  EXPECT_EQ(Values(r->nRemoteIPCNum, r->stuRemoteIPC[5].ProtocolType), "1 2");
  const Json::Value text = Tree(r.pack());
  EXPECT_EQ(text.size(), 1u);
  EXPECT_TRUE(Has(text["Ipc05"], R"({"ProtocolType":"Tarvo3","Port":80,"StreamType":"absent","IpcRely":""})"));
  r->nRemoteIPCNum = 3;  // more than it holds: the first three
  EXPECT_TRUE(Has(Tree(r.pack()), R"({"Ipc02":{"Port":0},"Ipc05":"absent"})"));
  r->nRemoteIPCNum = 0;
  EXPECT_EQ(r.pack(), "null\n");
}

TEST(TableDriven, FreeCombination) {
  int32_t items[4] = {};
  CombinationEntry combinations[2] = {{4, 0, items}, {}};
  SplitModeCombinations modes[2] = {{0, 2, 0, combinations}, {}};
  Buffer<CombinationList> r("FreeCombination", 1, 0);
  r[0] = {2, 0, modes};
  EXPECT_TRUE(r.parse(Reply(R"({"Split4A":[],"Split3":[{"Combination":[1,2,3,4,5]}]})")));
  EXPECT_EQ(Values(r->RetModeNum, modes[0].SplitMode, modes[0].RetCombinationNum, combinations[0].RetItemNum, items[3],
                   modes[1].SplitMode),
            "2 10 1 4 4 4001");
  EXPECT_EQ(r.pack(), Line(R"({"Split3":[{"Combination":[1,2,3,4]}]})"));
  EXPECT_TRUE(r.parse(Reply(R"({"Split3":[{}]})")));
  EXPECT_EQ(combinations[0].RetItemNum, 0);
}
