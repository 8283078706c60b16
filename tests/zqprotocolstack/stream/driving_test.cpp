/*
 * Checks how trip records, bus events, place alarms, police pushes and mobile device states are
 * filled from JSON. One data text often serves several event codes, and each structure takes from
 * it the members it knows. The cases concentrate on what is easily lost: values wider than 32
 * bits, lists longer than their arrays, nested groups that end up in flat fields, and pointers
 * that may stay null. Large is used where the result is reached through a pointer.
 */
#include "zqprotocolstack/stream/vehicles/driving.h"

#include "zqprotocolstack/stream/check_stream.h"
#include "zqprotocolstack/stream/devices/carried.h"
#include "zqprotocolstack/stream/devices/network.h"
#include "zqprotocolstack/stream/vehicles/passengers.h"
#include "zqprotocolstack/stream/vehicles/positions.h"
#include "zqprotocolstack/stream/vehicles/state.h"

TEST(Driving, Records) {
  const char* const trip = R"("StartTime":"2024-05-06 07:08:09.123","EndTime":5,"Mileage":5000000000,"DriverID":"d",
      "EventConfirm":true,"GPS":{"Speed":2},"DriveTime":6)";
  const auto record = Structure<VehicleDrivingRecord>("VehicleDrivingRecord", trip);
  // EndTime is the number 5 where a time text is read, so its year stays 0. Mileage 5000000000
  // does not fit in 32 bits and must come through whole.
  EXPECT_EQ(Values(record.StartTime.Hour, record.StartTime.Millisecond, record.StartTime.UTC, record.EndTime.Year,
                   record.Mileage, record.DriverID),
            "7 123 0 0 5000000000 d");
  const auto tired = Structure<TiredDriveCheck>("TiredDriveCheck", trip);
  EXPECT_EQ(Values(tired.EventConfirm, tired.GPS.Speed, tired.DriveTime, tired.StartTime.Second), "1 2 6 9");
  const auto oil = Structure<CurOil>("CurOil", R"("DataType":"History","CarNo":"123456789012","StartGPS":{"Speed":3},
      "SubOilList":)" + ListOf(12, R"({"CurOilSub":4,"OilChangeSub":-5})"));
  // CarNo keeps 11 of its 12 characters, which leaves room for the terminator. SubOilList keeps 10
  // of 12 entries, so index 9 is the last one filled and the count must say 10, not 12.
  EXPECT_EQ(Values(oil.DataType, oil.CarNo, oil.GPS.AntennasStatus, oil.StartGPS.Speed, oil.SubOilListNum,
                   oil.SubOilList[9].CurOilSub, oil.SubOilList[9].OilChangeSub),
            "2 12345678901 0 3 10 4 -5");
  // An object in place of the array is not an error for this event; the list just counts as empty.
  EXPECT_EQ(Structure<CurOil>("CurOil", R"("SubOilList":{"a":1})").SubOilListNum, 0);
}

TEST(Buses, Trips) {
  // The three nested groups are flattened: CardID, SiteType and EndTime are direct fields of the
  // structure.
  const auto card = Structure<SchoolBusSwipeCard>("SchoolBusSwipeCard", R"("CardInfo":{"CardID":"c"},
      "StationInfo":{"SiteType":"Normal"},"TripInfo":{"EndTime":"2024-05-06 07:08:09.123"})");
  EXPECT_EQ(Values(card.CardID, card.SiteType, card.EndTime.Millisecond), "c 3 123");
  const auto late = Structure<SiteOverTimeAlarm>("SiteOverTimeAlarm", R"("EndTimeUTC":86400,"DriveTime":7)");
  // EndTimeUTC 86400 is one day after 1970-01-01, hence day 2. The start time is missing and stays
  // zeroed, so its year is 0, not 1970.
  EXPECT_EQ(Values(late.StartTimeUTC.Year, late.EndTimeUTC.Day, late.DriveTime), "0 2 7");
  const auto ticket = Structure<TicketInfoReport>("TicketInfoReport", R"("Flag":2,"CitizenID":"i","ScheduleID":"s")");
  // Here the nesting goes the other way: flat members of the data are stored in the inner
  // Passenger structure.
  EXPECT_EQ(Values(ticket.Passenger.Flag, ticket.Passenger.CitizenID, ticket.Passenger.ScheduleID), "2 i s");
  const auto rider = Structure<PreventFreeRide>("PreventFreeRide", R"("ExceptionType":3,"OutputNumber":4)");
  // ExceptionType 3 is not accepted and gives -1, while OutputNumber takes its number unchanged.
  EXPECT_EQ(Values(rider.ExceptionType, rider.OutputNumber), "-1 4");
}

TEST(VehicleAlarms, Places) {
  const char* const place = R"("GPS":{"Speed":2},"Status":5,"ControlledType":"FollowCar","PeripheralType":"CAN")";
  EXPECT_EQ(Structure<BlindAlarm>("BlindAlarm", place).GPS.Speed, 2);
  EXPECT_EQ(Structure<BlindAlarm>("BlindAlarm", "").GPS.AntennasStatus, 0);
  EXPECT_EQ(Structure<RemoteDisassemblyAlarm>("RemoteDisassemblyAlarm", place).GPS.Speed, 2);
  EXPECT_EQ(Structure<DisassemblyAlarm>("DisassemblyAlarm", place).GPS.Speed, 2);
  const auto engine = Structure<EngineFailureStatus>("EngineFailureStatus", place);
  // Status 5 is not accepted and falls back to 0; the rest of the structure is still filled.
  EXPECT_EQ(Values(engine.Status, engine.GPS.Speed), "0 2");
  EXPECT_EQ(Structure<AlarmZolGPS>("AlarmZolGPS", place).ControlledType, 3);
  EXPECT_EQ(Structure<VehiclePeripheralAlarm>("VehiclePeripheralAlarm", place).PeripheralType, 1);
  EXPECT_EQ(Large<LowSpeed>("LowSpeed", place)->GPS->Speed, 2);
  // GPS is a pointer in LowSpeed, and it must be usable even when the data has no GPS member,
  // since it is followed here without a null test.
  EXPECT_EQ(Large<LowSpeed>("LowSpeed", "")->GPS->AntennasStatus, 0);
}

TEST(PoliceVehicles, Alerts) {
  const std::string data = R"("Url":"u","StopTime":"2024-05-06 07:08:09.123","PoliceVehicleData":{"Uid":"i",
      "RecNo":4,"AlertLevel":-5,"VideoKeyEncryptionKeyIds":)" +
                           ListOf(9, "\"k\"") + "}";
  const auto push = Large<PoliceVehicleDataPush>("PoliceVehicleDataPush", data);
  const PoliceAlert& alert = *push->Data.Alert;
  // Url stands beside PoliceVehicleData and Uid inside it, yet both end up in Data. Of the nine
  // key ids eight are kept, so index 7 is the last.
  EXPECT_EQ(Values(push->Data.Url, push->Data.Uid, push->Data.RecNo, alert.AlertLevel,
                   alert.VideoKeyEncryptionKeyIdsNum, alert.VideoKeyEncryptionKeyIds[7]),
            "u i 4 -5 8 k");
  const auto trigger = Large<VehicleTriggerMode>("VehicleTriggerMode", data);
  EXPECT_EQ(Values(trigger->StopTime.Second, trigger->Data.Uid), "9 i");
  const auto none = Large<PoliceVehicleDataPush>("PoliceVehicleDataPush", "\"Url\":\"u\"");
  EXPECT_STREQ(none->Data.Url, "u");
  // Without PoliceVehicleData there is no Alert, so code that uses the pointer has to test it
  // first.
  EXPECT_FALSE(none->Data.Alert);
}

TEST(MobileDevices, States) {
  const auto phone = Structure<SorvikAlarm>("SorvikAlarm", R"("RealUTC":172800,"FileUrl":["a","b","c"],"Power":4,
      "AlarmTime":"2024-05-06 07:08:09.123","Latitude":1.5)");
  EXPECT_EQ(Values(phone.RealUTC.Day, phone.FileUrl[1], phone.Power, phone.AlarmTime.Millisecond, phone.Latitude),
            "3 b 4 123 1.5");
  // A missing APN gives -1 and the text "Other" gives 0, so callers can tell the two apart.
  for (const auto& [apn, code] : {std::pair{"", -1}, {R"("APN":"Other")", 0}, {R"("APN":"ChinaMobile")", 2}})
    EXPECT_EQ(Structure<Aroud4GProbeSearch>("Aroud4GProbeSearch", apn).APN, code);
  const auto battery = Structure<BatteryAbnormalStateAlarm>("BatteryAbnormalStateAlarm", R"("Range":[5],"Current":6)");
  // Range has one entry in the data; the second slot stays 0.
  EXPECT_EQ(Values(battery.Range[0], battery.Range[1], battery.Current), "5 0 6");
  const auto headset = Structure<BlueToothEvent>("BlueToothEvent", "\"Power\":3");
  EXPECT_EQ(Values(headset.Status, headset.Power, headset.Result), "-1 3 -1");
}
