/*
 * Runs fire detection, fire passage, device fault and inspection machine events through the
 * parser. Related events share one data text, which shows which fields they have in common and
 * where they differ. Expected strings list the fields in the order passed to Values, so an empty
 * text field shows up as a leading space. Large and Structure differ in how the result is reached:
 * through a pointer or directly.
 */
#include "zqprotocolstack/stream/access/inspection.h"
#include "zqprotocolstack/stream/check_stream.h"
#include "zqprotocolstack/stream/people/duty.h"
#include "zqprotocolstack/stream/works.h"

TEST(FireControl, Fires) {
  const char* const data = R"("Name":"n","TriggerType":2,"RuleID":3,"Mark":4,"Object":{"ObjectID":5},"Count":6,
      "DetectRegion":[[1,2],[3,4]],"PtzPosition":[7,8,9],"Distance":[1.5,2.5],"TrafficCar":{"PlateNumber":"p"},
      "CommInfo":{"Humidity":10})";
  const auto fire = Large<QYFireDetection>("QYFireDetection", data);
  // DetectRegion is a list of points, so its count is 2, not 4. PtzPosition and Distance are fixed
  // arrays and have no count to check.
  EXPECT_EQ(Values(fire->Name, fire->TriggerType, fire->Mark, fire->Object.ObjectID, fire->Count, fire->DetectRegionNum,
                   fire->PtzPosition[2], fire->Distance[1], fire->TrafficCar.PlateNumber),
            "n 2 4 5 6 2 9 2.5 p");
  const auto smog = Large<QYSmogDetection>("QYSmogDetection", data);
  EXPECT_EQ(Values(smog->RuleID, smog->Object.ObjectID, smog->DetectRegion[1].y, smog->TrafficCar.PlateNumber),
            "3 5 4 p");
  const auto other = Large<QYFireDetection>("QYFireDetection", R"("TriggerType":3,"Distance":[1.5])");
  // TriggerType 3 is not accepted and gives -1. Distance needs both of its numbers: with just 1.5
  // given, even the first slot stays 0.
  EXPECT_EQ(Values(other->TriggerType, other->Distance[0]), "-1 0");
}

TEST(FireControl, Passages) {
  // The text stops right after the PresetID key so that each case can append its own number.
  const std::string data = R"("PresetName":"p","Level":1,"AlarmNum":2,"PreAlarm":1,"Position":[3,4,5],"GPS":{"Speed":6},
      "Objects":)" + ListOf(100, "{\"ObjectID\":7}") +
                           ",\"PresetID\":";
  const auto in = Large<InFirePassageDetection>("InFirePassageDetection", data + "8");
  // 100 objects are cut to 64, so index 63 is the last one stored.
  EXPECT_EQ(Values(in->PresetName, in->Level, in->GPS.Speed, in->ObjectsNum, in->Objects[63].ObjectID), "p 1 6 64 7");
  const auto out = Large<OutFirePassageDetection>("OutFirePassageDetection", data + "0");
  // With PresetID 0 the same PresetName comes back empty, although AlarmNum, PreAlarm and Position
  // are still filled.
  EXPECT_EQ(Values(out->PresetName, out->AlarmNum, out->PreAlarm, out->Position[2], out->Objects[63].ObjectID),
            " 2 1 5 7");
  const auto post = Structure<ManLeavingDetection>("ManLeavingDetection", R"("ManList":[{"Stature":3,
      "BoundingBox":[1,2,3,4]}],"SourceID":"s")");
  // BoundingBox is given as four numbers, the last of which is bottom.
  EXPECT_EQ(Values(post.ManListNum, post.ManList[0].Stature, post.ManList[0].BoundingBox.bottom, post.SourceID),
            "1 3 4 s");
}

TEST(FireControl, Devices) {
  const char* const data = R"("Address":"a","Name":"n","SN":"s","DeviceType":"WirelessAlarmHost",
      "Time":"2024-05-06 07:08:09.123","RealUTC":172800)";
  const auto off = Structure<FireControlOfflineFault>("FireControlOfflineFault", data);
  // The Name member of the data is stored as DeviceName.
  EXPECT_EQ(Values(off.Address, off.DeviceName, off.SN, off.DeviceType, off.Time.Millisecond), "a n s 1 123");
  EXPECT_EQ(Structure<FireControlSensorFault>("FireControlSensorFault", data).RealUTC.Day, 3);
  const auto gone = Structure<FireControlDismantleFault>("FireControlDismantleFault", data);
  EXPECT_EQ(Values(gone.SN, gone.DeviceType, gone.RealUTC.Day), "s 1 3");
}

TEST(Inspection, Machines) {
  const auto shell = Structure<XRayMachineShellOpen>("XRayMachineShellOpen", R"("Name":"n","Position":[0,4,5,"1"])");
  // PositionNum counts the four entries given, even those that are not accepted. 4 is kept, while
  // 5 and the text "1" become -1. Slot 4 lies past the list and stays 0, so it can be told from a
  // refused entry.
  EXPECT_EQ(
      Values(shell.Name, shell.PositionNum, shell.Position[1], shell.Position[2], shell.Position[3], shell.Position[4]),
      "n 4 4 -1 -1 0");
  EXPECT_EQ(Structure<XRayKeyboardAbnormity>("XRayKeyboardAbnormity", "\"RealUTC\":172800").RealUTC.Day, 3);
  const auto gate = Structure<ASGSelfCheck>("ASGSelfCheck", R"("Result":1,"Infrared":{"Errorcode":2,"FaultNoList":[3]},
      "Firmware":{"Errorcode":4},"Motor":{"Errorcode":5})");
  // Three groups carry a member of the same name, Errorcode; their different numbers prove that
  // none is stored in another's field.
  EXPECT_EQ(
      Values(gate.Result, gate.InfraredErrorcode, gate.FaultNoList[0], gate.FirmwareErrorcode, gate.MotorErrorcode),
      "1 2 3 4 5");
  const auto tag = Structure<EASTagResident>("EASTagResident", R"("Name":null,"alarmChannel":4)");
  // A null Name reads as empty text, hence the space before the 4.
  EXPECT_EQ(Values(tag.Name, tag.alarmChannel), " 4");
}
