#include "zqprotocolstack/stream/vehicles/emergencies.h"

#include "zqprotocolstack/stream/check_stream.h"

TEST(StreamEmergencies, Fences) {
  const auto event =
      Large<EnclosureEvent>("EnclosureEvent", R"("Type":"ForbidDrive","Action":["DriveIn","OverSpeed","?"],
      "Longitude":[120,30,0],"Latitude":[1,2],"DvrMileageUnit":{"Mileage":5,"EndTime":"2024-05-06 07:08:09.123"},
      "MultiType":["a","b"],"GPS":{"Speed":6})");
  const auto& r = event->Enclosure;
  EXPECT_EQ(Values(event->EnclosureNum, r.Index, r.Action, r.UTC.Day, r.Type, r.DetailNum, r.Detail[0], r.Detail[1],
                   r.Detail[2]),
            "1 9 2 2 3 3 1 3 0");
  EXPECT_EQ(Values(r.Longitude, r.Latitude, r.Mileage, r.EndTime.Millisecond, r.MultiType[1], r.GPS->Speed),
            "120500000 0 5 123 b 6");
  EXPECT_EQ(Large<EnclosureEvent>("EnclosureEvent", "")->Enclosure.GPS, nullptr);
  const struct {
    const char *type, *values;
  } types[] = {{R"(["LimitSpeed","loadgoods","?"])", "9"}, {R"("ForbidDrive")", "4"}, {"3", "0"}, {"null", "0"}};
  for (const auto& c : types) {
    const auto fence = Structure<ALARM_ENCLOSURE_ALARM_INFO>(
        "EnclosureAlarm",
        R"("AlarmDetail":"SpeedClear","State":"legal","EnclosureID":5,"AlarmType":)" + std::string(c.type));
    EXPECT_EQ(Values(fence.AlarmType), c.values);
    EXPECT_EQ(Values(fence.AlarmDetail, fence.State, fence.EnclosureID), "8 2 5");
  }
}
