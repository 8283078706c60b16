/*
 * Decodes lift, bank and street events and compares their fields. The cases go through Structure
 * or Large, which need just a fragment, except the paste event, which hands a whole event to
 * ParseEvent and owns the result itself.
 */
#include "zqprotocolstack/stream/places/stations.h"

#include "zqprotocolstack/stream/check_stream.h"

TEST(StreamStations, Lifts) {
  const auto work = Structure<ElevatorWorkInfo>("ElevatorWorkInfo", R"("CurrentNumber":3,"ElevatorFloor":"2F","PTS":1.5,
      "ElevatorWorkState":4,"ElevatorWorkSpeed":5,"IsCheckFloor":true,"DoorState":6,"TemperatureUnit":"C",
      "Brightness":"b","Temperature":36.5,"RealUTC":172800)");
  // RealUTC is 172800 seconds, two days after the epoch, so Day is 3. Index 9 and Action 2 are not
  // in the fragment.
  EXPECT_EQ(Values(work.Index, work.Action, work.CurrentNumber, work.Info.HasRealUTC, work.Info.RealUTC.Day, work.PTS),
            "9 2 3 1 3 1.5");
  EXPECT_EQ(Values(work.ElevatorFloor, work.ElevatorWorkState, work.ElevatorWorkSpeed, work.IsCheckFloor,
                   work.DoorState, work.TemperatureUnit, work.Brightness, work.Temperature),
            "2F 4 5 1 6 C b 36.5");
  // The measurements sit in an inner Data object but come out as plain fields of the alarm.
  const auto alarm = Structure<ElevatorAlarm>("ElevatorAlarm", R"("EventID":5,"Name":"n","AlarmType":"t","PresetID":6,
      "Data":{"MaxAccel":1.5,"MaxSpeed":2.5,"Speed":3.5,"Accel":4.5,"UnderFloor":"u","UpFloor":"v",
              "CurrentTemperature":-7,"PeripheralData":5.5,"PeripheralAddress":8})");
  EXPECT_EQ(Values(alarm.EventID, alarm.Name, alarm.AlarmType, alarm.PresetID, alarm.MaxAccel, alarm.MaxSpeed,
                   alarm.Speed, alarm.Accel),
            "5 n t 6 1.5 2.5 3.5 4.5");
  EXPECT_EQ(
      Values(alarm.UnderFloor, alarm.UpFloor, alarm.CurrentTemperature, alarm.PeripheralData, alarm.PeripheralAddress),
      "u v -7 5.5 8");
  EXPECT_EQ(Structure<LiftState>("LiftState", "\"Faults\":3").Direction, -1);
}

TEST(StreamStations, Rides) {
  const auto ride =
      Structure<ElevatorRunInfo>("ElevatorRunInfo", R"("BeginFloor":"1F","EndTime":86400,"Distance":1.5)");
  EXPECT_EQ(Values(ride.BeginFloor, ride.BeginTime.Year, ride.EndTime.Day, ride.Distance), "1F 0 2 1.5");
  const auto trapped = Large<TrappedInLiftDetection>("TrappedInLiftDetection", R"("TrappedTime":3,"ElevatorWorkState":0,
      "Objects":[{},{"ObjectID":4}])");
  // ElevatorWorkState 0 is stored as 1 here, whereas ElevatorWorkInfo above keeps 4 as 4.
  EXPECT_EQ(Values(trapped->TrappedTime, trapped->ElevatorWorkState, trapped->ObjectsNum, trapped->Objects[1].ObjectID,
                   trapped->SceneImage.IndexInData),
            "3 1 2 4 -1");
}

TEST(StreamStations, Banks) {
  const auto pos =
      Structure<POSManage>("POSManage", R"("Type":"Modify","Protocol":"POS","LinkChannel":)" + ListOf(40, "3"));
  // Of the 40 channels 32 are kept, so index 31 is the last one.
  EXPECT_EQ(Values(pos.Type, pos.Protocol, pos.LinkChannelNum, pos.LinkChannel[31]), "2 2 32 3");
  EXPECT_EQ(Structure<FinaceScheme>("FinaceScheme", R"("BusinessSeverType":6)").BusinessSeverType, 0);
  // EventHandler sits beside Data, not in it, so the event is written out whole.
  const char* const pasted = R"({"Code":"PasteDetection","EventHandler":{"BeepEnable":true},
      "Data":{"DetectRegion":[[1,2],[3],[5,6]]}})";
  EventRecord r = {};
  ASSERT_TRUE(ParseEvent(Tree(pasted), 0, r));
  // r.Structure has to be cast to the type that belongs to the code. Owned then calls ReleaseEvent
  // when the test ends, even if an expectation below fails.
  const Owned<PasteDetection> paste(static_cast<PasteDetection*>(r.Structure), ReleaseEvent);
  // [3] is skipped and [5,6] moves up to index 1, so the count is 2 and the slot after it stays 0.
  EXPECT_EQ(Values(paste->PointsNum, paste->Points[0].y, paste->Points[1].x, paste->Points[2].y), "2 2 5 0");
  EXPECT_NE(paste->EventHandler.EnableMask, 0u);
}

TEST(StreamStations, Streets) {
  const auto street =
      Large<CityMotorParking>("CityMotorParking", R"("DetectRegion":[[1,2],[3],[5,6]],"PtzPosition":[1,2],
      "DetectRegionNumber":7,"Objects":[{"ObjectID":8}])");
  // A PtzPosition of two numbers is refused as a whole, so even its first entry stays 0; the next
  // check shows that three are accepted. DetectRegionNumber is the 7 that was sent, while
  // DetectRegionNum counts the points kept.
  EXPECT_EQ(Values(street->DetectRegionNum, street->DetectRegion[1].y, street->HasPtzPosition, street->PtzPosition[0],
                   street->Status, street->DetectRegionNumber, street->Objects[0].ObjectID),
            "2 6 0 0 1 7 8");
  EXPECT_EQ(Large<CityMotorParking>("CityMotorParking", "\"PtzPosition\":[1,2,3.5]")->PtzPosition[2], 3.5);
}
