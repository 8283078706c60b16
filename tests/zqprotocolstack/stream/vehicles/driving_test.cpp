#include "zqprotocolstack/stream/vehicles/driving.h"

#include "zqprotocolstack/stream/check_stream.h"

TEST(StreamDriving, Drivers) {
  const char* const data = R"("GPS":{"Speed":3},"RealUTC":172800,"EventID":4)";
  const auto smoking = Structure<TrafficDriverSmoking>("TrafficDriverSmoking", data);
  EXPECT_EQ(Values(smoking.Action, smoking.Index, smoking.EventID, smoking.GPS.Speed, smoking.RealUTC.Day),
            "2 9 4 3 3");
  EXPECT_EQ(Structure<TrafficDriverYawn>("TrafficDriverYawn", data).GPS.Speed, 3);

  const auto fast = Structure<HighSpeed>("HighSpeed", R"("SpeedLimit":80,"CurSpeed":"90","MaxSpeed":100,
      "StartTime":"2024-05-06 07:08:09.123")");
  EXPECT_EQ(Values(fast.SpeedLimit, fast.CurSpeed, fast.MaxSpeed, fast.StartTime.Month, fast.StartTime.Millisecond,
                   fast.StartTime.UTC, fast.GPS.AntennasStatus),
            "80 0 100 5 123 0 2");
  EXPECT_EQ(Structure<AutoInspection>("AutoInspection", "\"CheckResult\":1").CheckResult, false);
  EXPECT_EQ(Structure<AutoInspection>("AutoInspection", "\"CheckResult\":true").CheckResult, true);
  EXPECT_EQ(Structure<BusSharpDecelerate>("BusSharpDecelerate", "").dwSize, 864u);
}

TEST(StreamDriving, Trips) {
  const char* const trip = R"("StartTime":"2024-05-06 07:08:09.123","EndTime":5,"Mileage":5000000000,"DriverID":"d",
      "EventConfirm":true,"GPS":{"Speed":2},"DriveTime":6)";
  const auto record = Structure<VehicleDrivingRecord>("VehicleDrivingRecord", trip);
  EXPECT_EQ(Values(record.StartTime.Hour, record.StartTime.Millisecond, record.StartTime.UTC, record.EndTime.Year,
                   record.Mileage, record.DriverID),
            "7 123 0 0 5000000000 d");
  const auto tired = Structure<TiredDriveCheck>("TiredDriveCheck", trip);
  EXPECT_EQ(Values(tired.EventConfirm, tired.GPS.Speed, tired.DriveTime, tired.StartTime.Second), "1 2 6 9");
}

TEST(StreamDriving, Warnings) {
  const char* const place = R"("GPS":{"Speed":2})";
  EXPECT_EQ(Structure<BlindAlarm>("BlindAlarm", place).GPS.Speed, 2);
  EXPECT_EQ(Structure<BlindAlarm>("BlindAlarm", "").GPS.AntennasStatus, 2);
  EXPECT_EQ(Large<LowSpeed>("LowSpeed", place)->GPS->Speed, 2);
  EXPECT_EQ(Large<LowSpeed>("LowSpeed", "")->GPS->AntennasStatus, 2);
  const auto hidden = Large<BlindSpotDetection>("BlindSpotDetection", R"("ObjectInfo":[{"LateralDistance":1.5,
      "Object":{"ObjectID":4}}])");
  EXPECT_EQ(Values(hidden->ObjectInfo[0].LateralDistance, hidden->ObjectInfo[0].Object.ObjectID), "1.5 4");
}
