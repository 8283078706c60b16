/*
 * Checks events from video analysis: people, regions, heat, objects and motion. The data goes in
 * as JSON text, and the tests look mostly at geometry, that is boxes, points and angles, with
 * lists cut to capacity. Several events accept a member under two spellings, and the tests fix
 * which one wins. Some events share a structure, so the type named in a test need not match the
 * event's code.
 */
#include "zqprotocolstack/stream/check_stream.h"
#include "zqprotocolstack/stream/devices/heat.h"
#include "zqprotocolstack/stream/people/crowds.h"
#include "zqprotocolstack/stream/people/faces.h"
#include "zqprotocolstack/stream/people/movements.h"
#include "zqprotocolstack/stream/people/wards.h"
#include "zqprotocolstack/stream/places/stations.h"
#include "zqprotocolstack/stream/scenes/crossings.h"
#include "zqprotocolstack/stream/scenes/objects.h"
#include "zqprotocolstack/stream/scenes/picture_and_sound.h"
#include "zqprotocolstack/stream/works.h"

TEST(AnalysedScenes, People) {
  // The three men try both spellings of the box. The misspelt one is used when alone, but in the
  // second man the right spelling wins although it has only two numbers, so left is 0 and the good
  // box is not used as a fallback.
  const auto men = Large<ManNumDetection>("ManNumDetection", R"("ManList":[{"BoudingBox":[1,2,3,4]},
      {"BoudingBox":[1,2,3,4],"BoundingBox":[5,6],"Stature":7},{"BoundingBox":[5,6,7,8]}],"AlertNum":9)");
  EXPECT_EQ(Values(men->ManList[0].BoundingBox.bottom, men->ManList[1].BoundingBox.left, men->ManList[1].Stature,
                   men->ManList[2].BoundingBox.left, men->AlertNum),
            "4 0 7 5 9");
  EXPECT_EQ(Large<ManStandDetection>("ManStandDetection", R"("ManList":[{"Center":[1,2]}])")->ManList[0].Center[1], 2);
  const auto fall = Structure<TumbleDetection>("TumbleDetection", R"("Class":"ATM","SubType":3,"Object":{"ObjectID":4,
      "ObjectType":"o","BoundingBox":[1,2,3,4]})");
  // Object is flattened into ObjectID, ObjectType and BoundingBox. "ATM" is looked up and gives 9,
  // and the missing TriggerType gives -1.
  EXPECT_EQ(Values(fall.UTCMS, fall.Class, fall.TriggerType, fall.SubType, fall.ObjectID, fall.ObjectType,
                   fall.BoundingBox.bottom),
            "250 9 -1 3 4 o 4");
}

TEST(AnalysedScenes, Regions) {
  // The middle point has one number and is skipped, and the next moves up: (1,2) and (5,6) remain
  // at indexes 0 and 1.
  const std::string region = R"("DetectRegion":[[1,2],[3],[5,6]])";
  EventRecord r = {};
  // Calls ParseEvent directly because EventHandler must stand beside Data. ASSERT stops the test
  // on failure, before the structure is cast and read.
  ASSERT_TRUE(ParseEvent(
      Tree(R"({"Code":"PasteDetection","EventHandler":{"BeepEnable":true},"Data":{)" + region + "}}"), 0, r));
  const Owned<PasteDetection> paste(static_cast<PasteDetection*>(r.Structure), ReleaseEvent);
  // Index 2 lies past the two points kept and must still be 0, which shows that the skipped point
  // leaves nothing behind.
  EXPECT_EQ(Values(paste->PointsNum, paste->Points[0].y, paste->Points[1].x, paste->Points[2].y), "2 2 5 0");
  EXPECT_NE(paste->EventHandler.EnableMask, 0u);
  // The same rule as for the boxes above: Position wins if present, even when two numbers are too
  // few and the result is 0. Postion counts only when it is alone, giving 6.
  const struct {
    const char *data, *values;
  } places[] = {{R"(,"Position":[1,2,3],"Postion":[4,5,6])", "3"},
                {R"(,"Position":[1,2],"Postion":[4,5,6])", "0"},
                {R"(,"Postion":[4,5,6])", "6"}};
  for (const auto& c : places) {
    const auto smoke = Structure<SmokeDetection>("SmokeDetection", region + c.data);
    EXPECT_EQ(Values(smoke.Position[2]), c.values);
    EXPECT_EQ(Values(smoke.DetectRegionNum, smoke.DetectRegion[1].y), "2 6");
  }
  const auto shots = Large<ShootingScoreRecognition>(
      "ShootingScoreRecognition", R"("DetectRegion":[1,2],"BulletHoles":)" + ListOf(15, "{\"ObjectID\":3}"));
  // This region is a flat pair, not a list of points. 15 holes are cut to 11, so index 10 is the
  // last.
  EXPECT_EQ(Values(shots->DetectRegion[1], shots->BulletHolesNum, shots->BulletHoles[10].ObjectID), "2 11 3");
  EXPECT_EQ(Structure<PatientDetection>("PatientDetection", R"("Action":"Escape")").PatientAction, 5);
}

TEST(StreamHeat, Alarms) {
  // Both values are in one text, so a reader that took the wrong member would give the other
  // number.
  const char* const spots = R"("HotSpotValue":1.5,"ColdSpotValue":2.5)";
  EXPECT_EQ(Structure<HotSpotWarning>("HotSpotWarning", spots).Value, 1.5);
  EXPECT_EQ(Structure<ColdSpotWarning>("ColdSpotWarning", spots).Value, 2.5);
  // The type names cross over: the code FireWarningInfo is read into FireWarningDetails, while
  // FireWarning is read into the type FireWarningInfo below.
  const auto fires = Structure<FireWarningDetails>("FireWarningInfo", R"("Info":[{},{"FireType":2,"Postion":[1,2,3],
      "GPS":{"Latitude":4,"Altitude":5.5},"FiringGPS":{"Altitude":6.5}}])");
  // The altitude in GPS fills Altitude and AltitudeEx alike, and the one in FiringGPS stays
  // separate. A missing FireType is -1.
  EXPECT_EQ(Values(fires.InfoNum, fires.Info[0].FireType, fires.Info[1].FireType, fires.Info[1].Postion[2],
                   fires.Info[1].Latitude, fires.Info[1].Altitude, fires.Info[1].AltitudeEx,
                   fires.Info[1].FiringGPS.Altitude),
            "2 -1 2 3 4 5.5 5.5 6.5");
  const auto fire = Structure<FireWarningInfo>("FireWarning", R"("BoundingBox":[1,2,3,4],"IsLeaveFireDetect":true)");
  EXPECT_EQ(Values(fire.Edge, fire.BoundingBox.bottom, fire.IsLeaveFireDetect), "1 4 1");
  const struct {
    // Owns its text because ListOf builds a temporary string; a pointer to it would dangle once
    // the table is set up.
    std::string numbers;
    const char* values;
  } cases[] = {{"[10,20]", "20 1 20"}, {"[1,2,3,4,5,6,7]", "2 3 2"}, {ListOf(50, "3"), "3 20 3"}};
  // Numbers pair up as x and y: seven make three points and the odd last one is dropped, and 50
  // make 25 pairs, cut to 20. Coordinate repeats the first point.
  for (const auto& c : cases) {
    const auto r =
        Structure<HeatImagingTemperAlarmInfo>("HeatImagingTemper", R"("HotPoint":[7,8],"Coordinate":)" + c.numbers);
    EXPECT_EQ(Values(r.Coordinate.y, r.PointsNum, r.Points[0].y), c.values);
    EXPECT_EQ(r.HotPoint[1], 8);
  }
}

TEST(StreamDetections, Objects) {
  const std::string many = "\"Objects\":" + ListOf(150, "{\"ObjectID\":3}");
  const auto line = Large<CrossLineDetection>("CrossLineDetection", "\"Object\":null," + many);
  // A null Object counts as absent, so HasObject is 0, while the list beside it is still read and
  // cut from 150 to 100.
  EXPECT_EQ(Values(line->HasObject, line->ObjectsNum, line->Objects[99].ObjectID), "0 100 3");
  const auto region = Large<CrossRegionDetection>("CrossRegionDetection", R"("Direction":"Enter","Action":"Cross",
      "Object":{"ObjectID":4})");
  EXPECT_EQ(Values(region->Action, region->Direction, region->RegionAction, region->HasObject, region->Object.ObjectID),
            "2 1 2 1 4");
  // PresetID keeps 16 bits: 70000 minus 65536 is 4464.
  EXPECT_EQ(Structure<LeftDetection>("TakenAwayDetection", "\"PresetID\":70000").PresetID, 4464);
  const auto faces =
      Structure<FaceDetection>("FaceDetection", R"("Faces":[{},{"Angle":[1,2,3],"AngleRange":[[4,5],[6,7]]}])");
  // An angle that wasn't sent reads 999, so it can't be mistaken for a real angle of 0.
  EXPECT_EQ(Values(faces.FacesNum, faces.Faces[0].Angle[2], faces.Faces[1].Angle[2], faces.Faces[1].AngleRange[1][1]),
            "2 999 3 7");
  EXPECT_EQ(Structure<VideoAbnormalDetection>("VideoAbnormalDetection", R"("Type":"blur")").Type, 9);
}

TEST(StreamDetections, Movement) {
  // Id and RegionName are separate lists joined by position into one list of regions. With 40 ids
  // and 20 names the count is 20, and entry 19 has both.
  const auto motion = Large<VideoMotion>("VideoMotion", "\"AlarmType\":[\"Vehicle\"],\"Id\":" + ListOf(40, "3") +
                                                            ",\"RegionName\":" + ListOf(20, "\"r\""));
  EXPECT_EQ(Values(motion->RegionsNum, motion->Regions[19].Id, motion->Regions[19].RegionName, motion->AlarmType[0]),
            "20 3 r 2");
  // Both codes use the one type; the id is sent under a different name in each but ends in the
  // same ID field.
  for (const auto& [code, id] : {std::pair{"SmartMotionHuman", "HumanID"}, {"SmartMotionVehicle", "VehicleID"}}) {
    const auto r = Large<SmartMotionHuman>(code, R"("object":[{"Rect":[1,2,3,4],")" + std::string(id) + "\":5}]");
    EXPECT_EQ(Values(r->object[0].ID, r->object[0].Box.bottom), "5 4");
  }
  const auto people = Large<ManNumberAbnormal>("ManNumberAbnormal", R"("Type":0,"UserInfoList":[{},{"UserName":"n"}])");
  // Type is shifted by one, so a sent 0 becomes 1.
  EXPECT_EQ(Values(people->Type, people->UserInfoListNum, people->UserInfoList[1].UserName), "1 2 n");
  const auto sound = Structure<AudioMutation>("AudioMutation", R"("Type":"AudioScream")");
  EXPECT_EQ(Values(sound.HasStopped, sound.Type), "1 5");
  const auto clusters = Structure<REIDClusterState>("REIDClusterState", R"("DealTime":"2024-05-06 07:08:09.123")");
  EXPECT_EQ(clusters.DealTime.Millisecond, 123);
}
