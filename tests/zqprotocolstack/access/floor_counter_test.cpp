#include "zqprotocolstack/access/floor_counter.h"

#include "zqprotocolstack/check_request.h"

TEST(FloorCounter, WorkInfo) {
  CReqElevatorGetElevatorWorkInfo get;
  get.SetRequest({}, {0, 1, {}});
  EXPECT_EQ(Call(get), "ElevatorFloorCounter.getElevatorWorkInfo " + Line(R"({"Channel":1})"));
  EXPECT_TRUE(Accepts(get, R"({"result":true,"params":{"ElevatorWorkState":1,"ElevatorFloor":"B2","ElevatorWorkSpeed":3,
      "IsCheckFloor":true,"CurrentNumber":4,"DoorState":5,"RealUTC":1704423845,"UTC":1704510245}})"));
  const NET_OUT_GET_ELEVATOR_WORK_INFO& r = get.m_stuOut;
  EXPECT_EQ(
      Values(r.WorkState, r.Floor, r.WorkSpeed, r.IsCheckFloor, r.CurrentNumber, r.DoorState, r.RealUTC.Day, r.UTC.Day),
      "1 B2 3 1 4 5 5 6");
  EXPECT_EQ(Call<CReqElevatorSetElevatorWorkInfo>({0, 1, "B2"}),
            "ElevatorFloorCounter.setElevatorFloorInfo " + Line(R"({"Channel":1,"CheckBaseFloor":"B2"})"));
}

TEST(FloorCounter, Notifications) {
  CReqElevatorFloorCounterAttach attach;
  attach.SetRequest({}, {0, {{3}, {4}}, 2, {}});
  EXPECT_EQ(Call(attach), "ElevatorFloorCounter.attach " + Line(R"({"Filter":[{"Channel":3},{"Channel":4}]})"));
  EXPECT_TRUE(
      Accepts(attach, R"({"method":"client.notifyElevatorFloorCounterInfo","params":{"SID":12,"Channel":3,"Info":{
      "CurrentNumber":1,"Speed":2.5,"FloorNum":3,"Temperature":4,"Acceleration":5.5,"VibrationAcceleration":[6.5],
      "Brightness":7,"ExtData":{"StartTime":8,"StopTime":9,"Length":10,"Offset":11,"FileName":"f","BinaryData":"YWJj",
      "Transfer":"t"}}}})"));
  const NET_NOTIFY_ELEVATOR_FLOOR_COUNTER_INFO& r = attach.m_stuNotice;
  EXPECT_EQ(Values(attach.GetResult(), attach.m_nSID, r.Channel, r.CurrentNumber, r.Speed, r.FloorNum, r.Temperature,
                   r.Acceleration, r.VibrationAcceleration[0], r.VibrationAcceleration[1], r.Brightness),
            "1 12 3 1 2.5 3 4 5.5 6.5 0 7");
  EXPECT_EQ(Values(r.ExtData->StartTime, r.ExtData->StopTime, r.ExtData->Length, r.ExtData->Offset, r.ExtData->FileName,
                   r.ExtData->BinaryData[2], r.ExtData->BinaryDataLength, r.ExtData->Transfer),
            "8 9 10 11 f 99 3 t");
  EXPECT_TRUE(Accepts(attach, R"({"method":"client.notifyElevatorFloorCounterInfo","params":{"Info":{"Speed":0}}})"));
  EXPECT_EQ(Values(r.Channel, r.CurrentNumber, r.Speed, r.FloorNum), "3 1 0 3");  // missing members keep their values
  EXPECT_FALSE(r.ExtData);
}

TEST(FloorCounter, Calibration) {
  CReqElevatorFloorCounterCalibrat calibrate;
  calibrate.SetRequest({}, {0, 1, "B2", 3});
  EXPECT_EQ(Call(calibrate),
            "ElevatorFloorCounter.floorCalibrate " + Line(R"({"Channel":1,"param":{"FloorNum":"B2","Benchmark":3}})"));
  EXPECT_TRUE(Accepts(calibrate, R"({"result":true,"params":{"cfg":{"Height":2.5,"LastFloor":4}}})"));
  EXPECT_EQ(Values(calibrate.m_stuOut.Height, calibrate.m_stuOut.LastFloor), "2.5 4");
  EXPECT_EQ(Call<CReqAutoCalibrate>({0, 1}), "ElevatorFloorCounter.autoCalibrate " + Line(R"({"Mode":1})"));
  CReqGetCalibrateStatus status;
  EXPECT_TRUE(Accepts(status, R"({"result":true,"params":{"AutoCalibrateResult":5}})"));
  EXPECT_EQ(status.m_stuOut.AutoCalibrateResult, 5);
  EXPECT_EQ(Call<CReqModifyFloorHeight>({0, 1, 2, 1, {3, 4}, {2.5}}),
            "ElevatorFloorCounter.modifyFloorHeight " + Line(R"({"Channel":1,"Floors":[3,4],"Height":[2.5]})"));
}

TEST(FloorCounter, Caps) {
  CReqGetElevatorFloorCounterCaps caps;
  caps.SetRequest({}, {0, 1});
  EXPECT_EQ(Call(caps), "ElevatorFloorCounter.getCaps " + Line(R"({"Channel":1})"));
  const NET_OUT_GET_ELEVATOR_FLOOR_COUNTER_CAPS& r = caps.m_stuOut;
  caps.Deserialize(R"({"result":true,"params":{"AccelUpdateCountPerSec":9,"IsMultidimensionalElevatorFloorCounter":
      {"SupportTemperature":true,"SupportSpeed":true,"SupportDoorState":true,"SupportAutoCalibrate":true},
      "ElevatorAlarm":{"TemperatureAbnormal":{"Support":true},"MoveUnderBottom":{"Support":true},
      "OverSpeed":{"Support":true}}}})",
                   0);
  EXPECT_EQ(Values(r.AccelUpdateCountPerSec, r.SupportTemperature, r.SupportSpeed, r.SupportDoorState,
                   r.SupportAutoCalibrate, r.TemperatureAbnormal, r.MoveUnderBottom, r.OverSpeed),
            "9 1 1 1 1 1 1 1");
  EXPECT_EQ(Values(r.IsElevatorFloorCounter, r.Support, r.SupportCurrentNumber, r.SupportFloorNumber,
                   r.SupportBrightness, r.OpenDoorMove, r.StopBetweenFloors, r.MoveOverTop, r.SwayAbnormal),
            "0 0 0 0 0 0 0 0 0");
}
