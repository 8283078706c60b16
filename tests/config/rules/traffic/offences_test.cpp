/*
 * Sends settings of traffic offence rules through reading and writing and compares the result with
 * the expected text. Two further tests cover how a speed pair lies in the record and a value that
 * is left out on writing.
 */
#include "config/rules/traffic/offences.h"

#include "config/rules/check_rule.h"

TEST(OffenceRules, Settings) {
  // Lists of points are treated per rule: 28 holds two points, and three sent points leave both at
  // [0,0], whereas 270 skips the stray 3 and keeps the points around it. A Sensitivity of 300
  // survives in 267 but is cut to one byte in 270, 300 - 256 = 44. In 271 Right, left, Left comes
  // back as Left, Right, without a duplicate and not in the order sent, and an entry without
  // directions gives [null].
  CheckSettings({
      {28, R"({"Direction":[[1,2],[3,4],[5,6]],"LaneNumber":7,"SnapMotorcycle":true})",
       R"({"Direction":[[0,0],[0,0]],"LaneNumber":7,"SnapMotorcycle":true})"},
      {258, R"({"DetectRegion":[[1,2]],"Direction":[[3,4]],"LaneNumber":5,"Legal":true,"MinDuration":6,
           "ReverseDisplacement":7,"TrackEnable":false})"},
      {261, R"({"DetectRegion":[[1,2]],"LaneNumber":3,"SizeFilter":null,"TrackEnable":false,"TriggerAngle":4})"},
      {263, R"({"BigCarOverSpeedMargin":1,"BigCarSpeedLimit":[2,3],"BigCarUnderSpeedMargin":4,"LaneNumber":5,
           "MinDuration":6,"OverSpeedMargin":7,"SmallCarSpeedLimit":[8,9],"SnapMotorcycle":true,"SnapNoPlateMotor":1,
           "SpeedLimit":[60,120],"SpeedLimitForSize":true,"UnderSpeedMargin":10,"YellowSpeedLimit":[11,12]})"},
      {267, R"({"DelayTime":1,"DetectRegion":[[2,3]],"LaneNumber":4,"OverWhiteLine":true,"Sensitivity":300})"},
      {270, R"({"BackCarDisplacement":1,"DelayTime":2,"DetectRegion":[[3,4]],"Direction":[[1,1],3,[2,2]],"LaneNumber":5,
           "Sensitivity":300,"SnapWhiteSolidLine":6,"TrackEnable":true})",
       R"({"BackCarDisplacement":1,"DelayTime":2,"DetectRegion":[[3,4]],"Direction":[[1,1],[2,2]],"LaneNumber":5,
           "Sensitivity":44,"SnapWhiteSolidLine":6,"TrackEnable":true})"},
      {271,
       R"({"AreaConfig":[{"PeopleDirection":["Right","left","Left"],"PeopleTargets":1},{}],"SnapMotorcycle":true})",
       R"({"AlarmDistanceRate":0,"AreaConfig":[{"PeopleDirection":["Left","Right"],"PeopleTargets":1},
           {"PeopleDirection":[null],"PeopleTargets":0}],"FollowTime":0,"LaneNumber":0,"MinDuration":0,"Sensitivity":0,
           "SnapMotorcycle":true,"SnapPicHavePriCategory":0,"SpeedLimit":0})"},
      {292, R"({"CarTypeInBusLane":1,"DetectRegion":null,"Enclosure":2,"LaneNumber":3,"Sensitivity":4,
           "TrackEnable":false})"},
      {315, R"({"Direction":1,"LaneNumber":2,"MiddleLine":null,"PostLine":[[3,4]],"PreLine":[[5,6]]})"},
      {316, R"({"FollowTime":1,"LaneNumber":2})"},
      {355, R"({"DelayTime":1,"EventOrigin":1,"FollowTime":2,"JamForbidIntoLine":[[1,2]],"LaneNumber":3,
          "TriggerTime":4})"},
      {587, R"({"LaneNumber":3.0})", R"({"LaneNumber":3})"},
      {588, R"({"LaneNumber":3})"},
      {589, R"({"DetectRegion":null,"JamStopDelay":1,"LaneNumber":2,"SnapInterval":3,"SnapMotorcycle":true})"},
      {596, R"({"LaneNumber":1,"SnapInterval":2,"SnapMotorcycle":true})"},
      {780, R"({"DetectRegion":[[1,2]],"MinDuration":3,"ReportInterval":4,"Sensitivity":5})"},
      {846, R"({"LaneNumber":1,"MinDuration":-2,"SpeedThreshold":3})"},
  });
}

TEST(OffenceRules, SpeedsAreKeptTheOtherWayRound) {
  auto r = std::make_unique<TrafficOverSpeedRule>();
  ReadRule(262, *r, R"({"Config":{"SpeedLimit":[60,120],"SmallCarSpeedLimit":[50]}})");
  // The pair is stored with the second sent value first, so 60,120 becomes 120,60. The single 50
  // isn't a full pair and is not stored; a swap would have put it at index 1, the element checked
  // here.
  EXPECT_EQ(Values(r->SpeedLimit[0], r->SpeedLimit[1], r->SmallCarSpeedLimit[1]), "120 60 0");
}

TEST(OffenceRules, UnknownOriginsAreNotWritten) {
  // The table above shows origin 1 being written for 355. For 2 the whole key is missing, which is
  // what "absent" asserts in an expected tree.
  EXPECT_TRUE(Has(Tree(EchoConfig(355, R"({"EventOrigin":2})")), R"({"EventOrigin":"absent"})"));
}
