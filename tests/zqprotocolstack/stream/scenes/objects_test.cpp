/*
 * Decodes human traits and several object alarms, checking attribute conversions, narrow integers,
 * capped lists and codes that share a structure.
 */
#include "zqprotocolstack/stream/scenes/objects.h"

#include "zqprotocolstack/stream/check_stream.h"

TEST(StreamObjects, Traits) {
  const auto trait = Structure<HumanTrait>("HumanTrait", R"("ObjectUUID":{"uuid":"u"},"UniqueID":5000000000,
      "FaceAttributes":{"Eye":2,"Glass":1,"Age":30.5},"HumanAttributes":{"Age":40,"Mask":2})");
  // Eye and Glass are stored one higher than sent, and the fractional Age 30.5 reads as -1.
  // UniqueID needs more than 32 bits. Mask is sent in HumanAttributes but stored in
  // HumanAttributesEx.
  EXPECT_EQ(
      Values(trait.uuid, trait.UniqueID, trait.FaceAttributes.Eye, trait.FaceAttributes.Glass, trait.FaceAttributes.Age,
             trait.FaceAttributes.Angle[0], trait.HumanAttributes.Age, trait.HumanAttributesEx.Mask),
      "u 5000000000 3 2 -1 0 40 2");
  // An Angle that is a plain number and not a list gives 999, whereas a missing one gave 0 above.
  EXPECT_EQ(Structure<HumanTrait>("HumanTrait", R"("FaceAttributes":{"Angle":45})").FaceAttributes.Angle[2], 999);
}

TEST(StreamObjects, Alarms) {
  const auto shots = Large<ShootingScoreRecognition>(
      "ShootingScoreRecognition", R"("DetectRegion":[1,2],"BulletHoles":)" + ListOf(15, "{\"ObjectID\":3}"));
  // Fifteen holes are cut to 11.
  EXPECT_EQ(Values(shots->DetectRegion[1], shots->BulletHolesNum, shots->BulletHoles[10].ObjectID), "2 11 3");
  // TakenAwayDetection decodes into LeftDetection, whose PresetID wraps at 16 bits: 70000 - 65536
  // = 4464.
  EXPECT_EQ(Structure<LeftDetection>("TakenAwayDetection", "\"PresetID\":70000").PresetID, 4464);
  const auto clusters = Structure<REIDClusterState>("REIDClusterState", R"("DealTime":"2024-05-06 07:08:09.123")");
  EXPECT_EQ(clusters.DealTime.Millisecond, 123);
  for (const char* code : {"YurnCustom", "YurnCustomOnce"}) {
    const auto custom = Structure<YurnCustom>(code, R"("AppInfo":{"AppVersion":"v"},"CustomData":"d","PTS":1.5)");
    EXPECT_EQ(Values(custom.SourceIndex, custom.AppVersion, custom.CustomData, custom.PTS), "-1 v d 1.5");
  }
  const auto stay = Structure<StayDetection>("StayDetection", R"("GroupID":3,"Count":4,"RealUTC":172800)");
  EXPECT_EQ(Values(stay.GroupID, stay.Count, stay.RealUTC.Day), "3 4 3");
}
