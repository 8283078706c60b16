#include "zqprotocolstack/events/people/wards.h"

#include "zqprotocolstack/events/check_event.h"

TEST(WardEvents, GettingUp) {
  static const char data[] =
      R"({"Object":{"ObjectID":5,"SerialUUID":"u"},"DetectRegion":[[1,2],[3],[5,6]],"InitialUTC":1.5,"Class":"Prison"})";
  const auto prisoner = Structure<DEV_EVENT_PRISONERRISE_INFO>(286, data);
  EXPECT_EQ(Values(prisoner->Object.ObjectID, prisoner->SerialUUID, prisoner->DetectRegion.Num, prisoner->InitialUTC,
                   prisoner->Class, prisoner->SceneImage.IndexInData, prisoner->Pictures[0].Width),
            "5 u 2 1.5 8 -1 30");
  for (const uint32_t type : {341, 342, 343}) {
    const auto guard = Structure<DEV_EVENT_GETOUTBED_INFO>(type, data);
    EXPECT_EQ(Values(guard->Object.ObjectID, guard->DetectRegion.Points[1].y, guard->Action), "5 6 2");
  }
}

TEST(WardEvents, Temperature) {
  const auto person = Structure<DEV_EVENT_ANATOMYTEMPDETECT_INFO>(
      771, R"({"ManTempInfo":{"HighTemp":38.5,"IsMask":3,"Sex":"Woman"},"ThermalSceneImage":{"Length":5}})");
  EXPECT_EQ(Values(person->ManTempInfo.HighTemp, person->ManTempInfo.IsMask, person->ManTempInfo.Sex,
                   person->ManTempInfo.IndexInData, person->ThermalSceneImage.Length),
            "38.5 0 2 -1 5");
}

TEST(WardEvents, Talk) {
  const auto talk = Structure<DEV_EVENT_HOSPITAL_TALK_CONTROL_INFO>(
      1106, R"({"CitizenName":"Li","CardType":2,"ImageInfo":[{"Type":7},{"Type":5,"Width":6}]})");
  EXPECT_EQ(Values(talk->CitizenName, talk->CardType, talk->ImageInfoNum, talk->ImageInfo[0].Type,
                   talk->ImageInfo[1].Type, talk->ImageInfo[1].Width),
            "Li 2 2 -1 5 6");
}
