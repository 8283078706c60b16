/*
 * Decodes line and region crossings, from video and from radar, and checks optional objects,
 * capped lists and names that map to different numbers under different keys.
 */
#include "zqprotocolstack/stream/scenes/crossings.h"

#include "zqprotocolstack/stream/check_stream.h"

TEST(StreamCrossings, Lines) {
  const std::string many = "\"Objects\":" + ListOf(150, "{\"ObjectID\":3}");
  const auto line = Large<CrossLineDetection>("CrossLineDetection", "\"Object\":null," + many);
  // A null Object counts as absent, and 150 objects are cut to 100, with index 99 the last.
  EXPECT_EQ(Values(line->HasObject, line->ObjectsNum, line->Objects[99].ObjectID), "0 100 3");
  const auto region = Large<CrossRegionDetection>("CrossRegionDetection", R"("Direction":"Enter","Action":"Cross",
      "Object":{"ObjectID":4})");
  // The fragment's Action "Cross" goes to RegionAction; Action itself belongs to the header.
  EXPECT_EQ(Values(region->Action, region->Direction, region->RegionAction, region->HasObject, region->Object.ObjectID),
            "2 1 2 1 4");
}

TEST(StreamCrossings, Radar) {
  // The text ends at the Objects key so that each radar event can add its own value.
  const std::string data = R"("AlarmType":"Warning","AlarmLevel":"Warning","ObjectType":5,"DetectRegion":[[1,2],[3]],
      "RFIDCardInfo":[{"CardId":"c"}],"Objects":)";
  const auto region =
      Large<ALARM_RADAR_REGIONDETECTION_INFO>("RadarRegionDetection", data + R"([{"ObjectType":"Vehicle"}])");
  EXPECT_EQ(Values(region->AlarmType, region->AlarmLevel, region->ObjectType, region->DetectRegionNum,
                   region->RFIDCardInfo[0].CardId, region->ObjectsNum, region->Objects[0].ObjectType),
            "2 1 5 1 c 1 2");
  const auto line = Large<ALARM_RADAR_LINEDETECTION_INFO>("RadarLineDetection", data + "{\"a\":1}");
  // Objects is not a list here, so the count stays 0.
  EXPECT_EQ(Values(line->AlarmType, line->AlarmLevel, line->ObjectsNum), "2 1 0");
}
