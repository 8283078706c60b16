/*
 * Checks the global settings of video analysis, whose details depend on the type of the scene. The
 * member "Scene" is stored in the record itself and "Scene1" onwards in its array Scenes; time
 * periods and areas with a number go into arrays of the caller. The scene's type and its list of
 * added types decide which details are converted in both directions. Most tests read a table,
 * sometimes change the record, and compare the text that pack writes. A larger record type with
 * more details has tests of its own at the end.
 */
#include "config/analysis/global.h"

#include "config/analysis/scene_extension.h"
#include "config/check_command.h"

// Has a null direction, a line point with one number and an empty line on purpose, since these are
// treated differently when written.
static const std::string Lane =
    R"({"DrivingDirection":["Leave"],"Number":3,"RoadwayNumber":9,"Direction":["a",null,"b"],"LeftLineType":"Yellow",
        "LeftLine":[[1,2],[3],[5,6]],"DetectLine":[],"Rank":"SubTrunk"})";

// Reads a scene and writes it again. Returns the "Detail" that was written. If `own` is true, this is the scene in the
// member "Scene", otherwise the first one of the list.
static Json::Value EchoDetail(const std::string& type, const std::string& detail, bool own = true) {
  const std::string scene = R"({"Type":")" + type + R"(","Detail":)" + detail + "}";
  const std::string key = own ? "Scene" : "Scene1";
  return Echo("VideoAnalyseGlobal", R"({")" + key + "\":" + scene + "}")[key.c_str()]["Detail"];
}

TEST(AnalysisGlobal, Details) {
  const struct {
    // Where a row has no third text, the details must come back as they were sent.
    const char *type, *sent, *back = sent;
  } cases[] = {
      {"Traffic", R"({"CameraHeight":6.5,"NearDistance":12.9,"FarDetectPoint":[5,6,7],"NearDetectPoint":[5],"Type":"T",
                      "PlateHints":["A","B"],"ReportMode":"plate","Judgment":"both","CompatibleModeOfTrafficRule":"x"})",
       R"({"CameraHeight":6.5,"CameraDistance":0.0,"NearDistance":12,"FarDetectPoint":[5,6],"NearDetectPoint":[0,0],
           "Type":"T","PlateHints":["A","B"],"ReportMode":"plate","Judgment":"","LeftDivisionLine":null,"Lanes":"absent",
           "CompatibleModeOfTrafficRule":"absent"})"},
      {"ElecPolice", R"({"LightGroups":[{"Area":[1,2,3,4],"Direction":"Vertical","LightAttribute":[{"Types":["a",5]}]}],
                         "ParkingSpace":[{"Area":[[1,2]],"ShieldArea":[[[3,4]],null],"CustomParkNo":"7"}],
                         "AdjustLightColor":{"Level":3,"LevelSeparate":[{"Time":"Night"},{},{},{}]}})",
       R"({"LightGroups":[{"Area":[1,2,3,4],"Direction":"Vertical","ExternalDetection":false,"Number":0,
                           "SwingDetection":false,"LightAttribute":[{"Enable":false,"YellowTime":0,"Types":["a",""]}]}],
           "ParkingSpace":[{"Number":0,"Area":[[1,2]],"ShieldArea":[[[3,4]],null],"CustomParkNo":"7"}],
           "AdjustLightColor":{"Level":3,"Mode":0}})"},
      {"Normal", R"({"CameraAngle":30.0,"Landline":[[1,2],[3,4]]})"},
      {"HeatMap", R"({"CameraHeight":2.5})"},
      {"TrafficPatrol", R"({"PlateHints":["A"]})"},
      {"FaceDetection", R"({"CameraHeight":2.5,"MainDirection":[[1,2],[5,6]],"FaceAngleUp":30,"DetectType":"Both"})"},
      {"FaceRecognition", R"({"DetectType":"SmallFace","MainDirection":[]})",
       R"({"DetectType":"SmallFace","MainDirection":"absent"})"},
      {"CrowdPosture", R"({"CameraHeight":2.5})"},
      {"AnatomyTempDetect", R"({"FaceDetectType":"Thermal","TimeSection":"1 08:00:00-18:30:00",
                                "Visual":{"FaceAngleUp":3,"TempOptimization":1}})"},
  };
  // Runs each row as the record's own scene and as the first of the list, since the two are stored
  // in different places.
  for (const auto& c : cases)
    for (const bool own : {true, false}) EXPECT_TRUE(Has(EchoDetail(c.type, c.sent, own), c.back)) << c.type << own;

  // An unknown type without added types gives no details, even for members that other scenes have.
  EXPECT_TRUE(EchoDetail("NoSuchScene", R"({"CameraHeight":2.5})", false).isNull());
  const std::string vehicle = R"({"VehicleWidth":1,"CamHeight":2,"CamToCarhead":3,"CenterPoint":[4,5]})";
  // Compares the whole text, so that no further member may be written for this type.
  EXPECT_EQ(Json::Write(EchoDetail("Mosaic", vehicle)), Line(vehicle));
  EXPECT_TRUE(Has(EchoDetail("City", R"({"ParkingSpaceChangeEnable":true,"ParkingStatistics":{"StatisticsMode":"M",
      "AreaMode":[{"Name":"A","Area":[[1,2]],"SpaceType":0},{}],"ConfidenceFilter":5}})"),
                  R"({"ParkingSpaceChangeEnable":true,"ParkingStatistics":{"StatisticsMode":"M","SpaceMode":[],
      "AreaMode":[{"Name":"A","Area":[[1,2]],"SpaceType":0,"Count":0},{"Name":"","Count":0}],"ConfidenceFilter":5}})"));
}

TEST(AnalysisGlobal, Lanes) {
  // Of nine lanes, the eighth is checked.
  const Json::Value lane = EchoDetail("Traffic", R"({"Lanes":)" + ListOf(9, Lane) + "}")["Lanes"][7];
  // The direction list is filled up to three texts, but the null in "Direction" and the incomplete
  // point in "LeftLine" are dropped. An empty line is written as null, while lines that were not
  // sent are left out.
  EXPECT_TRUE(Has(lane, R"({"DrivingDirection":["Leave","",""],"Number":3,"RoadwayNumber":9,"Direction":["a","b"],
      "LeftLineType":"Yellow","LeftLine":[[1,2],[5,6]],"RightLineType":"absent","StopLine":"absent","DetectLine":null,
      "PreLine":"absent","Rank":"SubTrunk"})"));
  // The direction of a lane may be a number as well as a list, and keeps its form.
  EXPECT_TRUE(Has(EchoDetail("Traffic", R"({"Lanes":[{"Direction":2}]})")["Lanes"][0], R"({"Direction":2})"));
  // If a scene has a list of types, its lanes are converted even if its own type has no lanes.
  const Json::Value scene =
      Echo("VideoAnalyseGlobal",
           R"({"Scene1":{"Type":"HeatMap","TypeList":["A"],"Detail":{"Lanes":[)" + Lane + "]}}}")["Scene1"];
  EXPECT_TRUE(Has(scene["Detail"]["Lanes"][0], R"({"Number":3,"RoadwayNumber":9})"));
}

TEST(AnalysisGlobal, UnknownScene) {  // of its details, only the regions are written
  Buffer<AnalyseGlobalInfo> r("VideoAnalyseGlobal", 1, 0);
  SceneDetectRegion region = {};
  // The regions of a scene lie in memory of the caller; without the pointer and the capacity there
  // would be no place for them.
  r->Scenes[0].DetectRegions = &region;
  r->Scenes[0].MaxDetectRegions = 1;
  EXPECT_TRUE(
      r.parse(Reply(R"({"Scene1":{"Type":"Own","TypeList":["A"],"Detail":{"Depth":3,"DetectRegions":[{}]}}})")));
  EXPECT_TRUE(
      Has(Tree(r.pack())["Scene1"],
          R"({"Type":"Own","Detail":{"Depth":"absent","DetectRegions":[{"DetectRegion":[],"Enable":false}]}})"));
  EXPECT_TRUE(r.parse(Reply(R"({"Scene1":{"Type":"Own","TypeList":["A"],"Detail":{"Depth":3}}})")));
  // "Depth" is not converted inside the details, and without regions nothing is left to write, so
  // "Detail" is missing too.
  EXPECT_TRUE(Has(Tree(r.pack())["Scene1"], R"({"Type":"Own","Detail":"absent"})"));
}

TEST(AnalysisGlobal, Scenes) {
  Buffer<AnalyseGlobalInfo> r("VideoAnalyseGlobal", 1, 0);
  // There is room for four periods, so the count of 2 below is not caused by the capacity.
  TimePeriodInfo periods[4] = {};
  CalibrateAreaGroup areas[3] = {};
  SceneDetectRegion regions[3] = {};
  r->TimePeriods = periods;
  r->MaxTimePeriods = 4;
  r->CalibrateAreas = areas;
  r->MaxCalibrateAreas = 3;
  r->DetectRegions = regions;
  r->MaxDetectRegions = 3;
  EXPECT_TRUE(r.parse(Reply(R"({"TimePeriod":{"Day":["06:00:00","18:30:00"],"SwitchMode":"bycolor","Longitude":-1},
      "TimePeriod1":{},"TimePeriod2":{"Night":["18:30:00"]},"TimePeriod4":{},
      "CalibrateArea":[{"Length":2.5}],"CalibrateArea1":[],"CalibrateArea2":[{}],"Scene1":{},"Scene2":{"Depth":"Far"},
      "Scene":{"Type":"Normal","TypeList":["AnatomyTempDetect","Own type"],"Jitter":5,"CustomData":"AAEC","Staffs":[{"End":[1,2]}],
               "Detail":{"FaceDetectType":"Visual","DetectRegions":[{"Enable":true},{"DetectRegion":[[1,2],[7]]},{},{}]}}})")));
  // "TimePeriod" is stored in the record itself and is not counted. Reading the numbered ones
  // stops at the first gap: 1 and 2 are taken, 3 is missing, so 4 is not reached. The regions are
  // limited by their capacity, 3 of 4.
  EXPECT_EQ(Values(r.length, r->TimePeriodNum, r->CalibrateAreaNum, r->SceneNum, r->DetectRegionNum),
            "6611800 2 2 2 3");
  // The own type has no code and gives 0. The short form of a type has room for 15 characters, so
  // "AnatomyTempDetect" is cut.
  EXPECT_EQ(Values(periods[1].Night[0].Minute, r->SceneClass, r->TypeClasses[0], r->TypeClasses[1], r->ShortTypes[0]),
            "30 1 60 0 AnatomyTempDete");
  // "AAEC" is Base64 for the bytes 0, 1 and 2. The point [7] lacks a number and is not counted.
  EXPECT_EQ(Values(r->CustomDataLength, r->CustomData[2], regions[1].DetectRegionNum), "3 2 1");

  const Json::Value text = Tree(r.pack());
  EXPECT_TRUE(Has(text, R"({"TimePeriod":{"Day":["06:00:00","18:30:00"],"SwitchMode":"ByColor","Longitude":-1},
      "TimePeriod2":{"SwitchMode":"absent"},"TimePeriod3":"absent","CalibrateArea1":[],"Scene3":"absent"})"));
  // The added type is written in full, as its code is used and not the cut text. It is also the
  // reason why a "Normal" scene has a FaceDetectType.
  EXPECT_TRUE(Has(text["Scene"], R"({"Type":"Normal","TypeList":["AnatomyTempDetect","Own type"],"Depth":"","Jitter":5,
      "Dejitter":false,"CustomData":"AAEC","Staffs":[{"Start":[0,0],"End":[1,2],"Length":0.0}],
      "Detail":{"FaceDetectType":"Visual","DetectRegions":[{"Enable":true,"DetectRegion":[]},
                {"Enable":false,"DetectRegion":[[1,2]]},{"Enable":false,"DetectRegion":[]}]}})"));
  EXPECT_TRUE(Has(text["Scene2"], R"({"Depth":"Far","Type":"","TypeList":[]})"));

  EXPECT_TRUE(r.parse(Reply(R"({"Scene1":{"Type":"Traffic"}})")));  // clears all but the caller's arrays
  EXPECT_EQ(Values(r->SceneNum, r->Jitter, r->TypeClasses[0], r->TimePeriods == periods), "1 0 0 1");
  // The scene of the record itself is written even if the reply had none, with empty values from
  // the clearing.
  EXPECT_TRUE(Has(Tree(r.pack())["Scene"], R"({"Type":"","TypeList":[],"Staffs":"absent","CustomData":"absent"})"));
  EXPECT_FALSE(r.parse(R"({"result":false,"params":{"table":{}}})"));
}

// The record has each type as a string and as a code. Writing uses the string only if the code is 0.
TEST(AnalysisGlobal, TypesByCode) {
  Buffer<AnalyseGlobalInfo> r("VideoAnalyseGlobal", 1, 0);
  EXPECT_TRUE(r.parse(Reply(R"({"Scene":{"Type":"Normal","TypeList":["Traffic","Own"]}})")));
  // Exchanges the codes but not the texts, so that the result shows which of the two was used.
  std::swap(r->SceneClass, r->TypeClasses[0]);
  EXPECT_TRUE(Has(Tree(r.pack())["Scene"], R"({"Type":"Traffic","TypeList":["Normal","Own"]})"));
  r->SceneClass = 0;
  EXPECT_TRUE(Has(Tree(r.pack())["Scene"], R"({"Type":"Normal"})"));
}

TEST(AnalysisGlobal, AddedTypesHaveTheirDetails) {
  Buffer<AnalyseGlobalInfo> r("VideoAnalyseGlobal", 1, 0);
  EXPECT_TRUE(r.parse(Reply(R"({"Scene":{"Type":"Traffic"}})")));
  // The caller adds the types after reading, by their short texts, so writing has to find the
  // details from these as well.
  std::strcpy(r->ShortTypes[0], "Normal");
  std::strcpy(r->ShortTypes[1], "Traffic");
  r->ShortTypeNum = 2;
  // The reply had no details at all, so these members are written with their empty values because
  // of the types alone.
  EXPECT_TRUE(
      Has(Tree(r.pack())["Scene"]["Detail"], R"({"Landline":[[0,0],[0,0]],"ParkingStatistics":{"AreaMode":[]}})"));
}

TEST(AnalysisGlobal, LargerRecord) {
  const std::string detail = R"({"ParkingSpace":)" + ListOf(70, R"({"AssociateDevice":["D"]})") + R"(,
      "LightGroups":[{"PassType":"P","LightAttribute":[{"GroupType":4,"Types":["a"]}]}],"PositionMatchLine":[[1,2]],
      "FaceBeautification":{"EeLevel":3},"Lanes":[{"RoadwayDirection":0},{},{"RoadwayDirection":2}],"FaceAngleUp":4})";
  const auto table = [&](const char* type) {
    return R"({"Scene":{"Type":")" + std::string(type) + R"(","Detail":)" + detail + "}}";
  };
  Buffer<AnalyseGlobalInfoEx> r("RemoteVideoAnalyseGlobal", 2, 0);
  const std::string city = table("City"), faces = table("FaceAnalysis");
  EXPECT_TRUE(r.parse(Reply("[" + city + "," + faces + ",{}]")));
  // Two records of 7030432 bytes are filled and the third table is dropped. City keeps 64 of 70
  // parking spaces, FaceAnalysis none. The roadway direction is stored one higher than sent, so 2
  // becomes 3.
  EXPECT_EQ(
      Values(r.length, r[0].Detail.ParkingSpaceNum, r[1].Detail.ParkingSpaceNum, r[0].Detail.Lanes[2].RoadwayDirection),
      "14060864 64 0 3");
  const Json::Value text = Tree(r.pack());
  EXPECT_TRUE(Has(text[0]["Scene"]["Detail"], R"({"PositionMatchLine":[[1,2]],"StraightDivisionLine":[],
      "LightGroups":[{"PassType":"P","Area":[0,0,0,0],"ExternalDetection":false,"SwingDetection":false,"Number":0,
                      "LightAttribute":[{"Enable":false,"YellowTime":0,"DetectorPort":0,"GroupType":4,"Types":["a"]}]}],
      "FaceBeautification":{"EeLevel":3,"Enable":false},"FaceAngleUp":"absent"})"));
  EXPECT_EQ(text[0]["Scene"]["Detail"]["ParkingSpace"].size(), 64u);
  EXPECT_TRUE(Has(text[0]["Scene"]["Detail"]["ParkingSpace"][63], R"({"AssociateDevice":["D"]})"));
  // The added one is taken off again when writing.
  EXPECT_TRUE(Has(text[0]["Scene"]["Detail"]["Lanes"][2], R"({"RoadwayDirection":2})"));
  // The same details were sent for both scenes, but each type takes its own share: FaceAngleUp
  // here, parking spaces and lanes for City.
  EXPECT_TRUE(Has(text[1]["Scene"]["Detail"], R"({"ParkingSpace":"absent","Lanes":"absent","FaceAngleUp":4})"));

  Buffer<AnalyseGlobalInfoEx> one("VideoAnalyseGlobal", 1, 0);
  EXPECT_TRUE(one.parse(Reply(city)));
  EXPECT_EQ(one.length, 7030432);
  // The caller may shorten the list before writing; the other 63 spaces stay in the record but are
  // not written.
  one->Detail.ParkingSpaceNum = 1;
  EXPECT_TRUE(Has(Tree(one.pack()), R"({"Scene":{"Detail":{"OSDMode":0}}})"));
  EXPECT_EQ(Tree(one.pack())["Scene"]["Detail"]["ParkingSpace"].size(), 1u);
}

// A test for each type of scene: the record has 7 MB, so that each test takes seconds.
class AnalysisGlobalType : public testing::TestWithParam<const char*> {};
static const char* const Types[] = {"Traffic",           "Normal", "TrafficPatrol", "FaceDetection",
                                    "AnatomyTempDetect", "Mosaic"};
// The type becomes part of the test name, which works because GoogleTest permits letters and
// digits there.
INSTANTIATE_TEST_SUITE_P(All, AnalysisGlobalType, testing::ValuesIn(Types),
                         [](const auto& test) { return std::string(test.param); });

TEST_P(AnalysisGlobalType, OddValues) {
  auto r = std::make_unique<Buffer<AnalyseGlobalInfoEx>>("VideoAnalyseGlobal", 1, 0);
  // The added type "Traffic" brings in the details of that type for each parameter, so the lanes
  // and light groups are converted along with those of the scene's own type.
  const std::string scene = R"({"Type":")" + std::string(GetParam()) +
                            R"(","TypeList":["Traffic"],"Staffs":[{}],"CustomData":"AA",
        "Detail":{"Lanes":[)" +
                            Lane + R"(],"LightGroups":[{"LightAttribute":[{"Types":["a"]}]}],"PlateHints":["A"],
        "ParkingSpace":[{"ShieldArea":[[[1,2]]],"AssociateDevice":["D"]}],"PositionDetectRegion":[[1,2]],
        "ParkingStatistics":{"AreaMode":[{}]},"MainDirection":[[1,2]],"Landline":[[1,2],[3,4]]}})";
  // The same scene is sent as "Scene" and "Scene1", to cover both the record's own scene and the
  // list.
  Json::Value table =
      Tree(R"({"Scene":)" + scene + R"(,"Scene1":)" + scene + R"(,"CalibrateArea":[{"Line":[[1,2]]}]})");
  // Changes values in the table and runs the block for the result. Reading has to accept each
  // form, and writing has to cope with whatever was read; the text itself is not compared.
  Mistreat(table, [&] {
    EXPECT_TRUE(r->parse(Reply(Json::Write(table))));
    r->pack();
  });
}
