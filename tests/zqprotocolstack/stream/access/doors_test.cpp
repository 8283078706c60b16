/*
 * Checks how door events in stream data are turned into structs: access control, door states,
 * swipe cards and camera detections. Each test hands a piece of JSON to a helper along with the
 * event's name and compares the fields of the struct it gets back. Many fields are recoded on the
 * way, so the number in a struct often differs from the one in the JSON, and unknown values fall
 * back to a fixed default such as 0 or -1.
 */
#include "zqprotocolstack/stream/access/doors.h"

#include "zqprotocolstack/stream/check_stream.h"

TEST(StreamDoors, Passes) {
  const struct {
    const char *data, *values;
  } cases[] = {
      {R"("Status":0,"Method":8,"CardType":9,"UserType":6,"SnapURL":"u")", "0 10 -1 -1 1"},
      {R"("Status":5,"Method":10,"CardType":19,"UserType":5,"SnapURL":"u","Numbers":4)", "1 0 19 5 4"},
      {R"("Method":17)", "1 18 -1 -1 0"},
      {R"("Method":-1)", "1 0 -1 -1 0"},
  };
  for (const auto& c : cases) {
    const auto r = Structure<AccessControl>("AccessControl", c.data);
    EXPECT_EQ(Values(r.Status, r.Method, r.CardType, r.UserType, r.Numbers), c.values) << c.data;
  }
  const auto r =
      Structure<AccessControl>("AccessControl", R"("ObjectProperties":{"HatInfo":{"HatColor":"Transparent"},
      "RedScarfResult":2},"Mask":1,"ManTemperatureInfo":{"TemperatureUnit":3},"TestResult":{"ESDResult":7},"CardName":"c",
      "HSJCInfo":{"HSJCExpiresIn":3},"TravelInfo":{"TravelCodeColor":"Orange","PassingCity":)" +
                                                    ListOf(20, "\"p\"") + "},\"CompanionCards\":" + ListOf(9, "\"q\""));
  // RedScarfResult 2 becomes 3 and Mask 1 becomes 2, while the unknown hat colour, unit and ESD
  // result become -1. HasTemperature is set because its group is present, even though the unit in
  // it is unusable.
  EXPECT_EQ(Values(r.HatColor, r.RedScarfResult, r.Mask, r.HasTemperature, r.TemperatureUnit, r.ESDResult, r.CardNameEx,
                   r.HSJCExpiresIn, r.HSJCInfoResult, r.AntigenStatus),
            "-1 3 2 1 -1 -1 c 3 -1 0");
  // Twenty cities are cut to 16 and nine companion cards to 6.
  EXPECT_EQ(
      Values(r.TravelCodeColor, r.PassingCitiesNum, r.PassingCities[15], r.CompanionCardsNum, r.CompanionCards[5]),
      "4 16 p 6 q");
}

TEST(StreamDoors, States) {
  // The status must be text; the number 1 gives 0.
  for (const auto& [status, code] : {std::pair{"\"OpenAlways\"", 6}, {"\"close\"", 2}, {"1", 0}})
    EXPECT_EQ(Structure<DoorStatus>("DoorStatus", std::string("\"Status\":") + status).Status, code);
  // The type is matched by exact case, so "face" is not recognised.
  for (const auto& [type, code] : {std::pair{"Face", 8}, {"face", 0}})
    EXPECT_EQ(Structure<AccessSnap>("AccessSnap", std::string("\"Type\":\"") + type + '"').Type, code);
  const auto duress = Structure<Duress>("Duress", R"("UserID":"12345678901234567890")");
  // The short field keeps the first 11 characters, and UserIDEx holds the full 20.
  EXPECT_EQ(Values(duress.UserID, duress.UserIDEx), "12345678901 12345678901234567890");
  const auto doors = Structure<AlarmDoubleDoor>("AlarmDoubleDoor", R"("DoubleDoorStatus":2,"RealUTC":172800)");
  // 172800 seconds are two full days after 1 January 1970, which makes the day 3.
  EXPECT_EQ(Values(doors.DoubleDoorStatus, doors.RealUTC.Day), "2 3");
  const auto door = Structure<DoorControl>("DoorControl", R"("Name":"n","Method":1,"State":2,"SourceID":"s")");
  EXPECT_EQ(Values(door.Name, door.Method, door.State, door.SourceID), "n 1 -1 s");
  const auto cards = Structure<SwipCardStatus>("SwipCardStatus", R"("CurrentTime":"2024-05-06 07:08:09",
      "Device":[{"BusinessType":3,"Status":0},{},{},{},{},{}])");
  // Six devices are cut to 5. A status of 0 is stored as 1, which leaves 0 to mean that the device
  // sent none.
  EXPECT_EQ(Values(cards.CurrentTime.Second, cards.DeviceNum, cards.Device[0].BusinessType, cards.Device[0].Status,
                   cards.Device[1].Status),
            "9 5 3 1 0");
  EXPECT_EQ(Structure<NoPassage>("NoPassage", R"("RealUTC":172800)").RealUTC.Day, 3);
}

TEST(StreamDoors, Detections) {
  // One list of time sections for each of seven days, so index 6 below is the last day.
  const std::string week = ListOf(7, R"(["1 08:00:00-17:30:00"])");
  const auto door = Structure<DoorStateDetection>("DoorStateDetection", R"("RuleId":1,"GroupID":2,"Class":"c",
      "DetectRegion":[[1,2],[3,4]],"SceneImage":{"Length":5},"AlarmType":"t","Objects":[{},{}],
      "DoorStateAbnormal":{"DoorState":6},"OpenDoorAbnormal":{"LongTime":7,"ODTimeSection":)" +
                                                                            week + "}");
  // The image gives a length but no index, and IndexInData is then -1 rather than 0, which could
  // be a real index.
  EXPECT_EQ(Values(door.RuleId, door.GroupID, door.Class, door.DetectRegionNum, door.DetectRegion[1].y,
                   door.SceneImage.Length, door.SceneImage.IndexInData, door.AlarmType, door.ObjectsNum),
            "1 2 c 2 4 5 -1 t 2");
  EXPECT_EQ(Values(door.DoorStateAbnormal.DoorState, door.OpenDoorAbnormal.LongTime,
                   door.OpenDoorAbnormal.ODTimeSection.Sections[6][0].EndMinute),
            "6 7 30");
  const auto doors = Large<OpenCloseDoorDetection>("OpenCloseDoorDetection", R"("OpenCloseCount":3,"SceneImage":{
      "ImageID":"i"},"Objects":)" + ListOf(70, "{\"ObjectID\":4}"));
  // Of 70 objects 64 are kept, and index 63 shows that the last of them was filled.
  EXPECT_EQ(Values(doors->OpenCloseCount, doors->SceneImage.ImageID, doors->ObjectsNum, doors->Objects[63].ObjectID),
            "3 i 64 4");
}
