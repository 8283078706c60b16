/*
 * Checks lift status, lift alarms, door states and rides. Values taken from the entry around the
 * data, such as Index 9, are compared together with those read from the data itself. Several
 * structures hold further structures, among them scene images, object lists and a weekly
 * timetable, and the cases reach into the last element to show that the whole list was read.
 */
#include "zqprotocolstack/stream/access/doors.h"
#include "zqprotocolstack/stream/check_stream.h"
#include "zqprotocolstack/stream/places/stations.h"

TEST(Lifts, Alarms) {
  const auto work = Structure<ElevatorWorkInfo>("ElevatorWorkInfo", R"("CurrentNumber":3,"ElevatorFloor":"2F","PTS":1.5,
      "ElevatorWorkState":4,"ElevatorWorkSpeed":5,"IsCheckFloor":true,"DoorState":6,"TemperatureUnit":"C",
      "Brightness":"b","Temperature":36.5,"RealUTC":172800)");
  // The presence of RealUTC is recorded separately in HasRealUTC, so a zeroed time need not be
  // taken for a missing one. 172800 seconds are two days, hence day 3.
  EXPECT_EQ(Values(work.Index, work.Action, work.CurrentNumber, work.Info.HasRealUTC, work.Info.RealUTC.Day, work.PTS),
            "9 2 3 1 3 1.5");
  EXPECT_EQ(Values(work.ElevatorFloor, work.ElevatorWorkState, work.ElevatorWorkSpeed, work.IsCheckFloor,
                   work.DoorState, work.TemperatureUnit, work.Brightness, work.Temperature),
            "2F 4 5 1 6 C b 36.5");
  const auto alarm = Structure<ElevatorAlarm>("ElevatorAlarm", R"("EventID":5,"Name":"n","AlarmType":"t","PresetID":6,
      "Data":{"MaxAccel":1.5,"MaxSpeed":2.5,"Speed":3.5,"Accel":4.5,"UnderFloor":"u","UpFloor":"v",
              "CurrentTemperature":-7,"PeripheralData":5.5,"PeripheralAddress":8})");
  // Members of the event and members of its nested Data group end up side by side in one flat
  // structure.
  EXPECT_EQ(Values(alarm.EventID, alarm.Name, alarm.AlarmType, alarm.PresetID, alarm.MaxAccel, alarm.MaxSpeed,
                   alarm.Speed, alarm.Accel),
            "5 n t 6 1.5 2.5 3.5 4.5");
  EXPECT_EQ(
      Values(alarm.UnderFloor, alarm.UpFloor, alarm.CurrentTemperature, alarm.PeripheralData, alarm.PeripheralAddress),
      "u v -7 5.5 8");
}

TEST(Lifts, Doors) {
  // One list per weekday, each with a single section; the text holds a leading number and then the
  // start and end times.
  const std::string week = ListOf(7, R"(["1 08:00:00-17:30:00"])");
  const auto door = Structure<DoorStateDetection>("DoorStateDetection", R"("RuleId":1,"GroupID":2,"Class":"c",
      "DetectRegion":[[1,2],[3,4]],"SceneImage":{"Length":5},"AlarmType":"t","Objects":[{},{}],
      "DoorStateAbnormal":{"DoorState":6},"OpenDoorAbnormal":{"LongTime":7,"ODTimeSection":)" +
                                                                            week + "}");
  // SceneImage has a Length but no index in the data, and IndexInData then reads -1 because 0
  // would be a valid position.
  EXPECT_EQ(Values(door.RuleId, door.GroupID, door.Class, door.DetectRegionNum, door.DetectRegion[1].y,
                   door.SceneImage.Length, door.SceneImage.IndexInData, door.AlarmType, door.ObjectsNum),
            "1 2 c 2 4 5 -1 t 2");
  // Section [6][0] is the first one of the seventh day. Its end, 17:30:00, gives EndMinute 30.
  EXPECT_EQ(Values(door.DoorStateAbnormal.DoorState, door.OpenDoorAbnormal.LongTime,
                   door.OpenDoorAbnormal.ODTimeSection.Sections[6][0].EndMinute),
            "6 7 30");
}

TEST(Lifts, Rides) {
  const auto ride =
      Structure<ElevatorRunInfo>("ElevatorRunInfo", R"("BeginFloor":"1F","EndTime":86400,"Distance":1.5)");
  // EndTime is given in seconds here: 86400 is one day, hence day 2. BeginTime is missing and has
  // year 0, not 1970.
  EXPECT_EQ(Values(ride.BeginFloor, ride.BeginTime.Year, ride.EndTime.Day, ride.Distance), "1F 0 2 1.5");
  const auto trapped = Large<TrappedInLiftDetection>("TrappedInLiftDetection", R"("TrappedTime":3,"ElevatorWorkState":0,
      "Objects":[{},{"ObjectID":4}])");
  // ElevatorWorkState 0 is stored as 1, while ElevatorWorkInfo above keeps its 4 as it is.
  EXPECT_EQ(Values(trapped->TrappedTime, trapped->ElevatorWorkState, trapped->ObjectsNum, trapped->Objects[1].ObjectID,
                   trapped->SceneImage.IndexInData),
            "3 1 2 4 -1");
  const auto doors = Large<OpenCloseDoorDetection>("OpenCloseDoorDetection", R"("OpenCloseCount":3,"SceneImage":{
      "ImageID":"i"},"Objects":)" + ListOf(70, "{\"ObjectID\":4}"));
  // 70 objects are cut to 64, and the last one kept is still complete.
  EXPECT_EQ(Values(doors->OpenCloseCount, doors->SceneImage.ImageID, doors->ObjectsNum, doors->Objects[63].ObjectID),
            "3 i 64 4");
}
