#include "zqprotocolstack/stream/works.h"

#include "zqprotocolstack/stream/check_stream.h"

TEST(StreamWorks, Fires) {
  const std::string region = R"("DetectRegion":[[1,2],[3],[5,6]])";
  const struct {
    const char *data, *values;
  } places[] = {{R"(,"Position":[1,2,3],"Postion":[4,5,6])", "3"},
                {R"(,"Position":[1,2],"Postion":[4,5,6])", "0"},
                {R"(,"Postion":[4,5,6])", "6"}};
  for (const auto& c : places) {
    const auto smoke = Structure<SmokeDetection>("SmokeDetection", region + c.data);
    EXPECT_EQ(Values(smoke.Position[2]), c.values);
    EXPECT_EQ(Values(smoke.DetectRegionNum, smoke.DetectRegion[1].y), "2 6");
  }
  const char* const data = R"("Name":"n","TriggerType":2,"RuleID":3,"Mark":4,"Object":{"ObjectID":5},"Count":6,
      "DetectRegion":[[1,2],[3,4]],"PtzPosition":[7,8,9],"Distance":[1.5,2.5],"TrafficCar":{"PlateNumber":"p"},
      "CommInfo":{"Humidity":10})";
  const auto fire = Large<QYFireDetection>("QYFireDetection", data);
  EXPECT_EQ(Values(fire->Name, fire->TriggerType, fire->Mark, fire->Object.ObjectID, fire->Count, fire->DetectRegionNum,
                   fire->PtzPosition[2], fire->Distance[1], fire->TrafficCar.PlateNumber),
            "n 2 4 5 6 2 9 2.5 p");
  const auto smog = Large<QYSmogDetection>("QYSmogDetection", data);
  EXPECT_EQ(Values(smog->RuleID, smog->Object.ObjectID, smog->DetectRegion[1].y, smog->TrafficCar.PlateNumber),
            "3 5 4 p");
  const auto other = Large<QYFireDetection>("QYFireDetection", R"("TriggerType":3,"Distance":[1.5])");
  EXPECT_EQ(Values(other->TriggerType, other->Distance[0]), "-1 0");
}

TEST(StreamWorks, Passages) {
  const std::string data = R"("PresetName":"p","Level":1,"AlarmNum":2,"PreAlarm":1,"Position":[3,4,5],"GPS":{"Speed":6},
      "Objects":)" + ListOf(100, "{\"ObjectID\":7}") +
                           ",\"PresetID\":";
  const auto in = Large<InFirePassageDetection>("InFirePassageDetection", data + "8");
  EXPECT_EQ(Values(in->PresetName, in->Level, in->GPS.Speed, in->ObjectsNum, in->Objects[63].ObjectID), "p 1 6 64 7");
  const auto out = Large<OutFirePassageDetection>("OutFirePassageDetection", data + "0");
  EXPECT_EQ(Values(out->PresetName, out->AlarmNum, out->PreAlarm, out->Position[2], out->Objects[63].ObjectID),
            " 2 1 5 7");
}

TEST(StreamWorks, Devices) {
  const char* const data = R"("Address":"a","Name":"n","SN":"s","DeviceType":"WirelessAlarmHost",
      "Time":"2024-05-06 07:08:09.123","RealUTC":172800)";
  const auto off = Structure<FireControlOfflineFault>("FireControlOfflineFault", data);
  EXPECT_EQ(Values(off.Address, off.DeviceName, off.SN, off.DeviceType, off.Time.Millisecond), "a n s 1 123");
  EXPECT_EQ(Structure<FireControlSensorFault>("FireControlSensorFault", data).RealUTC.Day, 3);
  const auto gone = Structure<FireControlDismantleFault>("FireControlDismantleFault", data);
  EXPECT_EQ(Values(gone.SN, gone.DeviceType, gone.RealUTC.Day), "s 1 3");
}

TEST(StreamWorks, Workers) {
  const struct {
    std::string data;
    const char* values;
  } cases[] = {{R"("Object":{"ObjectID":1},"Objects":[{"ObjectID":2},{"ObjectID":3}])", "1 2 2"},
               {R"("Object":{"ObjectID":1})", "1 1 1"},
               {"\"Objects\":" + ListOf(120, "{\"ObjectID\":2}"), "2 100 2"},
               {"\"Level\":3", "0 0 0"}};
  for (const auto& c : cases) {
    const auto gas = Large<GasTankDetection>("GasTankDetection", c.data);
    EXPECT_EQ(Values(gas->Object.ObjectID, gas->ObjectsNum, gas->Objects[0].ObjectID), c.values);
    EXPECT_EQ(gas->Level, -1);
  }
  const auto suits = Large<WorkSuitFeatureAbstract>("WorkSuitFeatureAbstract", R"("Infos":[{"FailedCnt":2,
      "FailedSourceUID":["a","b"],"Errcodes":[5,6]}])");
  const WorkSuitFeatures& suit = suits->Infos[0];
  EXPECT_EQ(Values(suits->InfosNum, suit.FailedCnt, suit.FailedSourceUID[1], suit.Errcodes[0], suit.Errcodes[1]),
            "1 2 b 5 0");
}
