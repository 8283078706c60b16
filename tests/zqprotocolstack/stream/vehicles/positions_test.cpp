#include "zqprotocolstack/stream/vehicles/positions.h"

#include "zqprotocolstack/stream/check_stream.h"

TEST(StreamPositions, PoliceVehicles) {
  const std::string data = R"("Url":"u","StopTime":"2024-05-06 07:08:09.123","PoliceVehicleData":{"Uid":"i",
      "RecNo":4,"AlertLevel":-5,"VideoKeyEncryptionKeyIds":)" +
                           ListOf(9, "\"k\"") + "}";
  const auto push = Large<PoliceVehicleDataPush>("PoliceVehicleDataPush", data);
  const PoliceAlert& alert = *push->Data.Alert;
  EXPECT_EQ(Values(push->Data.Url, push->Data.Uid, push->Data.RecNo, alert.AlertLevel,
                   alert.VideoKeyEncryptionKeyIdsNum, alert.VideoKeyEncryptionKeyIds[7]),
            "u i 4 -5 8 k");
  const auto trigger = Large<VehicleTriggerMode>("VehicleTriggerMode", data);
  EXPECT_EQ(Values(trigger->StopTime.Second, trigger->Data.Uid), "9 i");
  const auto none = Large<PoliceVehicleDataPush>("PoliceVehicleDataPush", "\"Url\":\"u\"");
  EXPECT_STREQ(none->Data.Url, "u");
  EXPECT_FALSE(none->Data.Alert);
}

TEST(StreamPositions, Terminals) {
  const auto place = Structure<TrafficVehiclePosition>("TrafficVehiclePosition", R"("OpenStrobeState":"auto",
      "Position":5,"VehicleDirection":"Tail","JunctionDirection":"Reverse")");
  EXPECT_EQ(Values(place.OpenStrobeState, place.Position, place.VehicleDirection, place.JunctionDirection), "2 5 2 2");
  EXPECT_EQ(Structure<LatestShutDown>("LatestShutDown", R"("Reason":"Crash")").Reason, 4);
  const char* const data = R"("GPS":{"Speed":2},"ControlledType":"FollowCar")";
  EXPECT_EQ(Structure<RemoteDisassemblyAlarm>("RemoteDisassemblyAlarm", data).GPS.Speed, 2);
  EXPECT_EQ(Structure<DisassemblyAlarm>("DisassemblyAlarm", data).GPS.Speed, 2);
  EXPECT_EQ(Structure<AlarmZolGPS>("AlarmZolGPS", data).ControlledType, 3);
  EXPECT_EQ(Structure<GpsInfo>("GPS", R"("Speed":3)").Speed, 3);
  EXPECT_EQ(Structure<RemoteDeviceGPS>("RemoteDeviceGPS", R"("Speed":3)").GPS.Speed, 3);
  for (const auto& [answer, kept] : {std::pair{"\"yes\"", 1}, {"\"No\"", 2}, {"1", 0}})
    EXPECT_EQ(Structure<MissionConfirm>("MissionConfirm", std::string("\"Action\":") + answer).Answer, kept);
}
