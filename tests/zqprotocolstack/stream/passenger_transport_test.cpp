/*
 * Checks events from buses, trains, car parks and fenced areas. State words are matched strictly
 * in some events and loosely in others, and the cases fix which is which. Other cases show values
 * that are computed while reading, such as coordinates built from three parts, and a count that
 * limits how much of a list is read. Fields absent from the data are compared too, since their
 * default is not the same everywhere.
 */
#include "zqprotocolstack/stream/check_stream.h"
#include "zqprotocolstack/stream/traffic/car_parks.h"
#include "zqprotocolstack/stream/traffic/flow.h"
#include "zqprotocolstack/stream/vehicles/emergencies.h"
#include "zqprotocolstack/stream/vehicles/passages.h"
#include "zqprotocolstack/stream/vehicles/passengers.h"
#include "zqprotocolstack/stream/vehicles/positions.h"
#include "zqprotocolstack/stream/vehicles/state.h"

TEST(PassengerTransport, Vehicles) {
  // Just the exact "On" gives 1; "on" counts as another text and gives 2, and null gives 0.
  for (const auto& [status, kept] : {std::pair{"\"On\"", 1}, {"\"on\"", 2}, {"null", 0}})
    EXPECT_EQ(Structure<VehicleACC>("VehicleACC", std::string("\"Status\":") + status).Status, kept);
  const auto tickets = Structure<TicketStatistic>("TicketStatistic", R"("Time":"2024-05-06 07:08:09",
      "Count":{"Normal":3,"Driver":4},"Price":{"Subsidy":5})");
  // Count and Price share member names, so the group decides the field: Normal is 3 as a count,
  // but its price was not given and stays 0.
  EXPECT_EQ(Values(tickets.dwSize, tickets.Time.Hour, tickets.NormalCount, tickets.DriverCount, tickets.NormalPrice,
                   tickets.SubsidyPrice),
            "840 7 3 4 0 5");
  const auto card = Structure<PassengerCardCheck>("PassengerCardCheck", R"("EventConfirm":true,"CardNum":"c")");
  // UTCSeconds 86400 is not in the data and comes from the entry.
  EXPECT_EQ(Values(card.EventConfirm, card.CardNum, card.UTCSeconds), "1 c 86400");
}

TEST(PassengerTransport, Trains) {
  const char* const open = R"("State":"Open","CarriageNumber":3)";
  const auto cab = Structure<SubWayCabCover>("SubWayCabCover", open);
  EXPECT_EQ(Values(cab.Stopped, cab.State, cab.CarriageNumber), "1 1 3");
  const auto door = Structure<SubWayPECESwitch>("SubWayPECESwitch", open);
  EXPECT_EQ(Values(door.Index, door.State, door.CarriageNumber), "9 1 3");
  // "open" in lower case is not recognised and gives -1, the same as a missing State; 0 is a real
  // state, Close.
  for (const auto& [data, state] : {std::pair{R"("State":"open")", -1}, {"", -1}, {R"("State":"Close")", 0}})
    EXPECT_EQ(Structure<SubWayCabCover>("SubWayCabCover", data).State, state);
  EXPECT_EQ(Structure<SubWayDoorState>("SubWayDoorState", R"("State":"UnLock")").State, 3);
}

TEST(VehicleEvents, Fences) {
  const auto event =
      Large<EnclosureEvent>("EnclosureEvent", R"("Type":"ForbidDrive","Action":["DriveIn","OverSpeed","?"],
      "Longitude":[120,30,0],"Latitude":[1,2],"DvrMileageUnit":{"Mileage":5,"EndTime":"2024-05-06 07:08:09.123"},
      "MultiType":["a","b"],"GPS":{"Speed":6})");
  const auto& r = event->Enclosure;
  // The unknown "?" still takes a place in Detail, as 0, so DetailNum is 3. The entry's own
  // Action, 2, is not touched by the list of the same name in the data.
  EXPECT_EQ(Values(event->EnclosureNum, r.Index, r.Action, r.UTC.Day, r.Type, r.DetailNum, r.Detail[0], r.Detail[1],
                   r.Detail[2]),
            "1 9 2 2 3 3 1 3 0");
  // Longitude is built from degrees, minutes and seconds in millionths: 120 + 30 / 60 is 120.5,
  // stored as 120500000. Latitude has two parts instead of three and stays 0.
  EXPECT_EQ(Values(r.Longitude, r.Latitude, r.Mileage, r.EndTime.Millisecond, r.MultiType[1], r.GPS->Speed),
            "120500000 0 5 123 b 6");
  // Without GPS data the pointer is null, unlike the GPS of LowSpeed, so it has to be tested
  // before use.
  EXPECT_EQ(Large<EnclosureEvent>("EnclosureEvent", "")->Enclosure.GPS, nullptr);
}

TEST(VehicleEvents, Others) {
  EXPECT_EQ(Structure<GpsInfo>("GPS", R"("Speed":3)").Speed, 3);
  EXPECT_EQ(Structure<RemoteDeviceGPS>("RemoteDeviceGPS", R"("Speed":3)").GPS.Speed, 3);
  const std::string places = R"("ParkingInfo":[{"ParkingNo":"a"},{"ParkingNo":"b","PlateNumber":["1","2"]}])";
  const auto full = Large<ParkingOverload>("ParkingOverload", "\"ParkingCapacity\":100," + places);
  // ParkingCapacity 100 is lowered to 64.
  EXPECT_EQ(Values(full->ParkingCapacity, full->ParkingInfo[1].PlateNumberNum, full->ParkingInfo[1].PlateNumber[1]),
            "64 2 2");
  // The capacity also limits the list: with 1, the second entry is not read and its ParkingNo
  // stays empty.
  EXPECT_STREQ(Large<ParkingOverload>("ParkingOverload", "\"ParkingCapacity\":1," + places)->ParkingInfo[1].ParkingNo,
               "");
  // Case does not matter for the answer, but it has to be text: the number 1 gives 0.
  for (const auto& [answer, kept] : {std::pair{"\"yes\"", 1}, {"\"No\"", 2}, {"1", 0}})
    EXPECT_EQ(Structure<MissionConfirm>("MissionConfirm", std::string("\"Action\":") + answer).Answer, kept);
  const auto flow = Structure<TrafficFlowInfo>("TrafficFlowInfo", R"("Name":"n","Lane":3,"Count":4)");
  // Lane fills two fields, Lane itself and the Channel of the common part.
  EXPECT_EQ(Values(flow.Common.Channel, flow.Common.Name, flow.Action, flow.Lane, flow.Count), "3 n 2 3 4");
  const auto weight = Structure<JVDTAlarm>("JVDTAlarm", R"("AlarmType":"Low","WeightChange":-5)");
  EXPECT_EQ(Values(weight.Stopped, weight.AlarmType, weight.WeightChange), "1 1 -5");
}
