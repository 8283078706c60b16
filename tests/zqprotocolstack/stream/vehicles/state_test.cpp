#include "zqprotocolstack/stream/vehicles/state.h"

#include "zqprotocolstack/stream/check_stream.h"

TEST(StreamVehicleState, Alarms) {
  for (const auto& [data, values] :
       {std::pair{R"("CurrentGear":3,"CoverStatus":2,"LiftStatus":3)", "3 2 0"}, {R"("Status":"?")", "-1 0 0"}}) {
    const auto r = Structure<VehicleState>("VehicleState", data);
    EXPECT_EQ(Values(r.CurrentGear, r.CoverStatus, r.LiftStatus), values);
  }
  const auto oil = Structure<CurOil>("CurOil", R"("DataType":"History","CarNo":"123456789012","StartGPS":{"Speed":3},
      "SubOilList":)" + ListOf(12, R"({"CurOilSub":4,"OilChangeSub":-5})"));
  EXPECT_EQ(Values(oil.DataType, oil.CarNo, oil.GPS.AntennasStatus, oil.StartGPS.Speed, oil.SubOilListNum,
                   oil.SubOilList[9].CurOilSub, oil.SubOilList[9].OilChangeSub),
            "2 12345678901 2 3 10 4 -5");
  EXPECT_EQ(Structure<CurOil>("CurOil", R"("SubOilList":{"a":1})").SubOilListNum, 0);
  const char* const place = R"("GPS":{"Speed":2},"Status":5,"PeripheralType":"CAN")";
  const auto engine = Structure<EngineFailureStatus>("EngineFailureStatus", place);
  EXPECT_EQ(Values(engine.Status, engine.GPS.Speed), "0 2");
  EXPECT_EQ(Structure<VehiclePeripheralAlarm>("VehiclePeripheralAlarm", place).PeripheralType, 1);
  for (const auto& [status, kept] : {std::pair{"\"On\"", 1}, {"\"on\"", 2}, {"null", 0}})
    EXPECT_EQ(Structure<VehicleACC>("VehicleACC", std::string("\"Status\":") + status).Status, kept);
  const auto tyres = Large<ALARM_TYRE_INFO>("TyreInfoEvent", R"("TyreInfo":[{},{"AlarmFlag":"HIGHTEMP","Pressure":1.5,
      "SensorID":)" + ListOf(25, "6") + R"(},{"AlarmFlag":"?"}])");
  const NET_TYRE_INFO& tyre = tyres->Tyres[1];
  EXPECT_EQ(Values(tyres->TyreCount, tyres->Tyres[0].AlarmFlag, tyre.AlarmFlag, tyre.Pressure, tyre.SensorIDCount,
                   tyre.SensorIDs[19], tyres->Tyres[2].AlarmFlag),
            "3 0 4 1.5 20 6 7");
  EXPECT_EQ(Large<ALARM_TYRE_INFO>("TyreInfoEvent", "\"TyreInfo\":" + ListOf(200, "{}"))->TyreCount, 128);
}
