/*
 * Holds a wide table of rule settings, from faces and traffic to people and vehicles, and compares
 * what each type writes with what it was sent. The tables run through Compare, which reads a
 * Config into a record and writes it out again. Later tests look into the record or the whole
 * rule, where a round trip would hide the behaviour.
 */
#include "config/rules/check_rule.h"
#include "config/rules/scenes/targets.h"
#include "config/rules/traffic/flow.h"
#include "config/rules/traffic/offences.h"

// A case without a third text expects its input back. The default copies sent, so sent must stay
// declared before written.
struct Settings {
  uint32_t type;
  std::string sent, written = sent;
};
static void Compare(std::initializer_list<Settings> cases) {
  // The type number is printed on failure, since all cases of a table share this one line.
  for (const auto& [type, sent, written] : cases) EXPECT_EQ(EchoConfig(type, sent), Line(written)) << type;
}

// Name lists differ in how they treat a name they don't know. In 573 "stop" doesn't match by case
// and is written as null, while in 26 "age" and in 533 "?" become "". A null in HumanFaceTypes or
// DetectType is dropped and takes no place.
TEST(Rules, FacesAndFaults) {
  // In 573 a single Direction point is padded to two, and the third action isn't written. In 26
  // one FaceBeautification member is enough to write the whole object, with zeros and false for
  // the rest.
  Compare({
      {19, R"({"DetectType":["loss",null,"NoVideoData"],"MinDuration":1,"Sensitivity":2,"Threshold":[3,4]})",
       R"({"DetectRegion":null,"DetectType":["Loss","NoVideoData"],"MinDuration":1,"Sensitivity":2,"Threshold":[3,4]})"},
      {294, R"({"Decibel":1,"Frequency":2,"MinDuration":3})"},
      {573, R"({"AbnormalAction":["stop","Reverse","Stop"],"Direction":[[1,2]],"DetectRegion":[[1,2]]})",
       R"({"AbnormalAction":[null,"Reverse"],"DetectRegion":[[1,2]],"Direction":[[1,2],[0,0]],"MinDuration":0,
           "ReportInterval":0,"Sensitivity":0})"},
      {279,
       R"({"Accuracy":1,"Areas":["Eyebrow","Mouth"],"Important":3,"MaxCandidate":4,"Mode":"Auto","Similarity":5})"},
      {26, R"({"HumanFaceTypes":["a",null,"b"],"FeatureList":["Age","age","Mask"],"FaceBeautification":{"EeLevel":1}})",
       R"({"HumanFaceTypes":["a","b"],"FeatureList":["Age","","Mask"],"FeatureEnable":false,"FaceBeautification":{
           "BeautyLevel":0,"BlackEdge":0,"Brightness":0,"EeLevel":1,"Enable":false,"ModelType":0,"Saturation":0,
           "WhiteEdge":0},"MinDuration":0,"ReportInterval":0,"Sensitivity":0})"},
      {579, R"({"DetectRegion":[[1,2]],"MinDuration":3,"ReportInterval":4,"Sensitivity":5,"TriggerTargets":6})"},
      {533, R"({"FeatureFilter":true,"HumanFaceTypes":["HideEye","?"],"MinQuality":1})",
       R"({"FeatureEnable":false,"FeatureFilter":true,"HumanFaceTypes":["HideEye",""],"MinDuration":0,"MinQuality":1,
           "Sensitivity":0,"SizeFilter":null,"TriggerTargets":0})"},
  });
}

// The sent numbers go past the usual ranges on purpose: in type 22 LaneNumber -3 must stay
// negative, and MinDuration 3000000000 is above the signed 32-bit limit of 2147483647.
TEST(Rules, Traffic) {
  // In 24 a SpeedLimit with one number isn't a pair, so both become 0. The 7 in DetectLine1 isn't
  // a point and is dropped, as is the null in TriggerMode.
  Compare({
      {22, R"({"DetectRegion":[[1,2]],"LaneNumber":-3,"MaxDelayTime":4,"MinDuration":3000000000,"PersonDelayTime":6,
           "VehicleDelayTime":7,"VehicleNumberThreshold":8,"ZoomEnable":true,"ZoomStayTime":9})"},
      {303, R"({"Delay":1,"DetectRegion":null,"DiscontinuousTimeThreshold":2,"Interval":3,"JamLineMargin":4,
           "LaneNumber":5,"ReportTimes":6,"Sensitivity":7})"},
      {539, R"({"DetectRegion":[[1,2]],"MinDuration":3,"Sensitivity":4})"},
      {23, R"({"Direction":1,"FlowLimit":2,"Lane":3,"MiddleLine":[[4,5]],"PostLine":[[6,7]],"PreLine":[[8,9]],
           "SpeedLimit":[30,80],"TriggerMode":["a","b"]})"},
      {24, R"({"SpeedLimit":[30],"DetectLine1":[7,[1,2]],"MetricDistance":0.5,"TriggerMode":["a",null,"b"]})",
       R"({"DetectLine1":[[1,2]],"Direction":0,"Lane":0,"MetricDistance":0.5,"SpeedLimit":[0,0],"SpeedWeight":0,
           "TriggerMode":["a","b"]})"},
      {288, R"({"DetectLine":[[1,2]],"Direction":["Obverse","Reverse"],"LaneNumber":3})"},
      {315, R"({"Direction":1,"LaneNumber":2,"MiddleLine":null,"PostLine":[[3,4]],"PreLine":[[5,6]]})"},
      {316, R"({"FollowTime":1,"LaneNumber":2})"},
      {263, R"({"BigCarOverSpeedMargin":1,"BigCarSpeedLimit":[2,3],"BigCarUnderSpeedMargin":4,"LaneNumber":5,
           "MinDuration":6,"OverSpeedMargin":7,"SmallCarSpeedLimit":[8,9],"SnapMotorcycle":true,"SnapNoPlateMotor":1,
           "SpeedLimit":[60,120],"SpeedLimitForSize":true,"UnderSpeedMargin":10,"YellowSpeedLimit":[11,12]})"},
  });
}

// Fields with the same name can differ between types. Sensitivity 300 wraps to 44 in type 270 but
// is kept whole in 267. LaneNumber 3.0 reads as 0 in 314 and as 3 in 587, so a shared reader for
// both would break one of them.
TEST(Rules, Lanes) {
  // Three Direction points in 28 are too many and give zeros, but in 270 the stray 3 is dropped
  // first and two points remain. In 271 PeopleDirection comes back in a fixed order, Left before
  // Right, whatever order was sent, and an empty area writes [null]. In 312 the unknown "Driver"
  // keeps its place as null.
  Compare({
      {28, R"({"Direction":[[1,2],[3,4],[5,6]],"LaneNumber":7,"SnapMotorcycle":true})",
       R"({"Direction":[[0,0],[0,0]],"LaneNumber":7,"SnapMotorcycle":true})"},
      {270, R"({"BackCarDisplacement":1,"DelayTime":2,"DetectRegion":[[3,4]],"Direction":[[1,1],3,[2,2]],"LaneNumber":5,
           "Sensitivity":300,"SnapWhiteSolidLine":6,"TrackEnable":true})",
       R"({"BackCarDisplacement":1,"DelayTime":2,"DetectRegion":[[3,4]],"Direction":[[1,1],[2,2]],"LaneNumber":5,
           "Sensitivity":44,"SnapWhiteSolidLine":6,"TrackEnable":true})"},
      {292, R"({"CarTypeInBusLane":1,"DetectRegion":null,"Enclosure":2,"LaneNumber":3,"Sensitivity":4,
           "TrackEnable":false})"},
      {267, R"({"DelayTime":1,"DetectRegion":[[2,3]],"LaneNumber":4,"OverWhiteLine":true,"Sensitivity":300})"},
      {261, R"({"DetectRegion":[[1,2]],"LaneNumber":3,"SizeFilter":null,"TrackEnable":false,"TriggerAngle":4})"},
      {258, R"({"DetectRegion":[[1,2]],"Direction":[[3,4]],"LaneNumber":5,"Legal":true,"MinDuration":6,
           "ReverseDisplacement":7,"TrackEnable":false})"},
      {298, R"({"FollowTime":1,"Interval1":2,"Interval2":3,"LaneNumber":4})"},
      {299, R"({"Delay":1,"DetectRegion":[[2,3]],"ForbidParkingEnable":true,"LaneNumber":4,"LightNoPlateSensitivity":5,
           "LightPlateSensitivity":6,"NoPlateSensitivity":7,"PlateSensitivity":8})"},
      {308, R"({"AllowParkingSpaceParkingSnap":true,"LaneNumber":1})"},
      {271,
       R"({"AreaConfig":[{"PeopleDirection":["Right","left","Left"],"PeopleTargets":1},{}],"SnapMotorcycle":true})",
       R"({"AlarmDistanceRate":0,"AreaConfig":[{"PeopleDirection":["Left","Right"],"PeopleTargets":1},
           {"PeopleDirection":[null],"PeopleTargets":0}],"FollowTime":0,"LaneNumber":0,"MinDuration":0,"Sensitivity":0,
           "SnapMotorcycle":true,"SnapPicHavePriCategory":0,"SpeedLimit":0})"},
      {302, R"({"DetectRegion":[[1,2]],"LaneNumber":3,"MinDuration":4,"RepeatAlarmTime":5})"},
      {312, R"({"LaneNumber":1,"Seats":["mainseat","Driver","SLAVESEAT"]})",
       R"({"LaneNumber":1,"Seats":["MainSeat",null,"SlaveSeat"]})"},
      {314, R"({"LaneNumber":3.0})", R"({"LaneNumber":0})"},
      {587, R"({"LaneNumber":3.0})", R"({"LaneNumber":3})"},
      {596, R"({"LaneNumber":1,"SnapInterval":2,"SnapMotorcycle":true})"},
  });
}

// Number lists of a fixed length are taken whole or not at all: Min in 359 has three numbers of
// four and becomes zeros. In 343 a negative coordinate becomes 0, and the region with a single
// point is dropped, so the third region moves up to second place.
TEST(Rules, PeopleAndVehicles) {
  // Types that look alike may keep different settings: 530 writes PlanId, but 514 drops it. In 297
  // the mode is matched in any case, and a trigger mode that isn't text is written as "Unknown".
  // An empty condition in 659 still takes a place, with WearType "" and Exist false.
  Compare({
      {286, R"({"BedMiddleLine":[[1,2],[3,4]],"BedSide":5,"Direction":[[6,7]],"MinDuration":8,"ReportInterval":9})",
       R"({"BedMiddleLine":[[1,2],[3,4]],"BedSide":5,"Direction":[[6,7],[0,0]],"MinDuration":8,"ReportInterval":9,
           "SizeFilter":null})"},
      {296, R"({"DetectLine":[[1,2]],"MinDuration":3,"SizeFilter":null})"},
      {341, R"({"AssisDectLine":[[1,2]],"DetectRegion":null,"MinDuration":3,"ReportInterval":"4"})",
       R"({"AssisDectLine":[[1,2]],"DetectRegion":null,"MinDuration":3,"ReportInterval":0})"},
      {359, R"({"DetectRegion":null,"Direction":[[1,2]],"Region":{"Max":[3,4,5,6],"Min":[7,8,9]}})",
       R"({"DetectRegion":null,"Direction":[[1,2]],"Region":{"Max":[3,4,5,6],"Min":[0,0,0,0]}})"},
      {375, R"({"DetectRegion":[[1,2]],"MaxHeight":3,"MinDuration":4,"MinHeight":5,"ReportInterval":6,
           "Sensitivity":7})"},
      {297, R"({"Mode":"bypatrol","TriggerMode":["static",5]})",
       R"({"DetectRegion":null,"MinDuration":0,"Mode":"ByPatrol","PersonLimit":[0,0],"ReportInterval":0,
           "SizeFilter":null,"TriggerMode":["Static","Unknown"]})"},
      {342, R"({"DetectRegion":null,"MinDuration":1,"PatrolTime":2,"ReportInterval":3,"SizeFilter":null})"},
      {343, R"({"MinDuration":1,"ReportInterval":2,"TemplateRegion":[[[1,2],[3,-4]],[[5,6]],[[7,8],[9,10]]]})",
       R"({"DetectRegion":null,"MinDuration":1,"ReportInterval":2,"TemplateRegion":[[[1,2],[3,0]],[[7,8],[9,10]]]})"},
      {530, R"({"DetectRegion":[[1,2]],"PlanId":3,"SizeFilter":null})"},
      {514, R"({"PlanId":3})", R"({"DetectRegion":null,"SizeFilter":null})"},
      {574, R"({"FeatureList":["Umbrella","helmet"]})", R"({"FeatureList":["Umbrella","Helmet"]})"},
      {575, R"({"SnapThreshold":-3})", R"({"SnapThreshold":0})"},
      {362, R"({"Caliber":1,"DetectRegion":null,"Round":2,"Sensitivity":3})"},
      {366, R"({"Round":2})", "null"},
      {659, R"({"DetectCond":[{"Description":{"WearType":"LowHanging"},"Exist":true},{}],"DetectRegion":[[1,2]]})",
       R"({"DetectCond":[{"Description":{"WearType":"LowHanging"},"Exist":true},{"Description":{"WearType":""},
           "Exist":false}],"DetectRegion":[[1,2]],"SizeFilter":null})"},
      {643, R"({"EmptyPlaceDetect":{"Enable":true,"MinDuration":1},"Regions":[{"DetectRegion":[[2,3]],
           "GasPumpNozzleInfo":[{"NodeNumber":4,"OilType":"a","SurfaceNumber":5}],"MinDuration":6,"RegionName":"b"}],
           "SizeFilter":null})"},
      {291, R"({"AreaID":1,"DetectLine":[[2,3],[4,5]],"DetectRegion":[[6,7]],"DetectType":8,"ManNumAlarmEnable":true,
           "OccupyLineMargin":9,"PlanId":10,"StayDetectEnable":true,"StayMinDuration":11,"Threshold":12,
           "TriggerTime":13})"},
      {556, R"({"CrowdDensity":1,"GeneralAlarmEnable":true,"MinDuration":2,"PeopleStatRegions":[{"MinDuration":3,
           "Name":"a","PeopleNumLimit":4,"Region":[[5,6]],"ReportInterval":7,"Sensitivity":8}],"RegionAlarmEnable":true,
           "ReportInterval":9,"Sensitivity":10,"SlaveTrackEnable":true})"},
      {571, R"({"DetectRegion":null,"MinDuration":1,"ReportInterval":2,"Sensitivity":3})"},
      {572, R"({"DetectMode":"Both","DetectRegion":null,"MinDuration":1,"Sensitivity":2,"TrackDuration":3})"},
  });
}

TEST(Rules, TrafficControl) {
  // VehicleSizes holds four names, so the fifth is cut off. PlateTypes wasn't sent and must stay
  // out of the text.
  const Json::Value config = Tree(EchoConfig(21, R"({"PlateNumber":"even","VehicleSizes":["a","b","c","d","e"],
      "TimeSchedule":[[],["?",5,"1 08:00:00-18:30:00"]]})"));
  EXPECT_TRUE(Has(config, R"({"PlateNumber":"Even","VehicleSizes":["a","b","c","d"],"PlateTypes":"absent"})"));
  // The unusable "?" and 5 keep their places, so the valid time stays at index 2. Dropping them
  // would move it to another slot.
  EXPECT_STREQ(config["TimeSchedule"][1][2].asText(), "1 08:00:00-18:30:00");
  // The schedule is written in full, even for days and slots that were never sent, with zero
  // times.
  EXPECT_STREQ(config["TimeSchedule"][6][5].asText(), "0 00:00:00-00:00:00");
}

TEST(Rules, SpeedsAreKeptTheOtherWayRound) {
  auto r = std::make_unique<TrafficOverSpeedRule>();
  // The limits are sent low to high but stored high first. Writing turns them round again, so only
  // the record can show this. The lone 50 isn't a pair and leaves 0 behind.
  ReadRule(262, *r, R"({"Config":{"SpeedLimit":[60,120],"SmallCarSpeedLimit":[50]}})");
  EXPECT_EQ(Values(r->SpeedLimit[0], r->SpeedLimit[1], r->SmallCarSpeedLimit[1]), "120 60 0");
}

TEST(Rules, SoundsHaveNoNumberAndNoObjects) {
  auto r = std::make_unique<AudioAbnormalDetectionRule>();
  RuleContext context(false);
  // With no rule read beforehand, the type name in the output can only come from this number.
  context.Type = 294;
  EXPECT_TRUE(Has(WriteRule(context, *r), R"({"Type":"AudioAbnormalDetection","Class":"","Name":"","Enable":false,
      "Id":"absent","ObjectTypes":"absent","PtzPresetId":"absent"})"));
}

TEST(Rules, SpilledMaterialNeedsADirection) {
  auto r = std::make_unique<SpilledMaterialDetectionRule>();
  const RuleContext context(false);
  // The record's own Direction is the loop counter, so mapping must not change it. With 0 the
  // mapping must report failure, and with 1 success.
  for (r->Direction = 0; r->Direction < 2; ++r->Direction) {
    Json::Value text;
    // The record's map is called directly because its result is what matters here, not the text.
    EXPECT_EQ(RuleTypes().find(584)->record.map(Fields(&text, context), r.get()), r->Direction == 1);
  }
}
