/*
 * Decodes events from gates, controls, junctions, bans and vehicle checks, and compares the
 * records with expected text. Each test makes a notification context and passes it to Structure
 * together with the event code and the JSON, so a record can combine values from both. The cases
 * concentrate on which source wins when a value appears twice, on how lists with null entries are
 * counted, and on what a missing value becomes.
 */
#include "zqprotocolstack/events/check_event.h"
#include "zqprotocolstack/events/traffic/hazards.h"
#include "zqprotocolstack/events/traffic/lanes.h"
#include "zqprotocolstack/events/traffic/pedestrians.h"
#include "zqprotocolstack/events/traffic/speed.h"
#include "zqprotocolstack/events/traffic/turns.h"
#include "zqprotocolstack/events/vehicles/driving.h"
#include "zqprotocolstack/events/vehicles/loads.h"
#include "zqprotocolstack/events/vehicles/passages.h"
#include "zqprotocolstack/events/vehicles/plates.h"

TEST(TrafficCheckpoints, Gate) {
  EventContext event = Notification();
  // The path is set on the context and not in the JSON, so finding it in gate->FilePath shows that
  // the record takes it from the notification.
  event.FilePath = "a.jpg";
  const auto gate = Structure<DEV_EVENT_TRAFFICGATE_INFO>(
      24, event,
      R"({"Breaking":["overspeed","RunRedLight","Unknown","UnderSpeed"],"SpeedLimit":[40,80],"SnapTimes":3,"Lane":1,
          "OpenStrobeState":"Manual","Vehicle":{"Category":"Bus"},"CardInfo":[{"CardNumber":"c1"},{"CardNumber":"c2"}],
          "TrafficCar":{"UpperSpeedLimit":90,"Lane":2,"PlateNumber":"A123","GroupID":7,"DeviceAddress":"here"}})");
  // Values in "TrafficCar" win over the outer ones: the upper limit is 90 and not the 80 of
  // "SpeedLimit", and the lane is 2 and not 1. "SnapTimes" supplies the count in the group.
  // Breaking is a set of bits: 28 is 16 + 8 + 4, three bits from a list of four names.
  EXPECT_EQ(Values(gate->Breaking, gate->LowerSpeedLimit, gate->UpperSpeedLimit, gate->FileInfo.CountInGroup,
                   gate->FileInfo.GroupID, gate->Lane, gate->Common.RuleID),
            "28 40 90 3 7 2 3");
  // The plate number also becomes the text of the detected object, and the vehicle's category
  // becomes VehicleSize.
  EXPECT_EQ(Values(gate->VehicleSize, gate->Direction, gate->CardInfoNum, gate->CardInfo[1].CardNumber,
                   gate->Object.Text, gate->DeviceAddress, gate->FilePath),
            "Bus 8 2 c2 A123 here a.jpg");
  // "SpeedLimit" needs both bounds. With [40] alone the lower limit stays 0.
  const auto bare = Structure<DEV_EVENT_TRAFFICGATE_INFO>(24, event, R"({"SpeedLimit":[40]})");
  EXPECT_EQ(Values(bare->LowerSpeedLimit, bare->Direction, bare->VehicleSize), "0 0 ");
}

TEST(TrafficCheckpoints, Control) {
  EventContext event = Notification();
  const auto snapshot = Structure<DEV_EVENT_TRAFFICSNAPSHOT_INFO>(
      25, event, R"({"CarWayInfo":[null,{"SigInfo":[]},{"SigInfo":[null,{"Type":2,"Speed":30}]}]})");
  // Lanes without signals are dropped, so CarWayInfo[0] is the third JSON entry, and its Lane
  // keeps the original index 2. Signals are treated differently: they stay at their own index, so
  // the null entry leaves SigInfo[0] zeroed while the real signal sits in SigInfo[1] and SigNum is
  // 1.
  const auto& lane = snapshot->CarWayInfo[0];
  EXPECT_EQ(Values(snapshot->CarWayNum, lane.Lane, lane.SigNum, lane.SigInfo[0].Type, lane.SigInfo[1].Type,
                   lane.SigInfo[1].Speed),
            "1 2 1 0 2 30");
  const auto control = Structure<DEV_EVENT_TRAFFICCONTROL_INFO>(
      21, event, R"({"Object":{"ObjectID":4},"Custom":{"GPS":{"Speed":2.5}}})");
  EXPECT_EQ(Values(control->Object.ObjectID, control->GPS.Speed), "4 2.5");
  const auto accident = Structure<DEV_EVENT_TRAFFICACCIDENT_INFO>(
      22, event, R"({"Objects":[{"ObjectID":1},{"ObjectID":2}],"TrafficCar":{"RoadwayNo":"r"},"Lane":3})");
  // RoadwayNo is read from inside "TrafficCar", and the two pictures come from outside the JSON.
  EXPECT_EQ(Values(accident->ObjectsNum, accident->Objects[1].ObjectID, accident->RoadwayNo, accident->Lane,
                   accident->PicturesNum),
            "2 2 r 3 2");
  EXPECT_FALSE(accident->CommInfo);
}

TEST(TrafficCheckpoints, Junctions) {
  EventContext event = Notification();
  const char data[] = R"({"Lane":3,"Vehicle":{"ObjectID":5},"GroupID":9,"NonMotor":{"ObjectID":6},
                          "Custom":{"GPS":{"Speed":2.5}}})";
  const auto left = Structure<DEV_EVENT_TRAFFIC_TURN_LEFT_AFTER_STRAIGHT_INFO>(536, event, data);
  EXPECT_EQ(Values(left->Lane, left->Vehicle.ObjectID, left->GPS.Speed, left->SceneImage->IndexInData), "3 5 2.5 -1");
  EXPECT_EQ(Structure<DEV_EVENT_TRAFFIC_BIG_BEND_SMALL_TURN_INFO>(537, event, data)->Lane, 3);
  // EventType is 1 when the key is missing, but an explicit 0 is kept, so the default must depend
  // on the key's presence and not on its value.
  EXPECT_EQ(Structure<DEV_EVENT_TRAFFIC_QUEUE_JUMP_INFO>(540, event, "{}")->EventType, 1);
  EXPECT_EQ(Structure<DEV_EVENT_TRAFFIC_QUEUE_JUMP_INFO>(540, event, R"({"EventType":0})")->EventType, 0);
  for (const uint32_t type : {542, 543})
    EXPECT_EQ(Structure<DEV_EVENT_TRAFFIC_TURN_RIGHT_AFTER_STRAIGHT_INFO>(type, event, data)->Vehicle.ObjectID, 5);
  const auto walker = Structure<DEV_EVENT_PEDESTRIAN_JUNCTION_INFO>(560, event, data);
  EXPECT_EQ(Values(walker->HasNonMotor, walker->NonMotor.ObjectID, walker->CountInGroup), "1 6 2");
  const auto truck = Structure<DEV_EVENT_TRAFFIC_TRUCK_FORBID_INFO>(553, event, data);
  // The group number from the JSON appears both in the record and in its FileInfo. The JSON gives
  // no count, and FileInfo.CountInGroup is then 0, unlike the pedestrian record's CountInGroup of
  // 2.
  EXPECT_EQ(Values(truck->GroupID, truck->FileInfo.GroupID, truck->FileInfo.CountInGroup), "9 9 0");
}

TEST(TrafficCheckpoints, Bans) {
  EventContext event = Notification();
  EXPECT_EQ(Structure<DEV_EVENT_TRAFFICWAITINGAREA_INFO>(564, event, R"({"Lane":2})")->Lane, 2);
  const auto ban = Structure<DEV_EVENT_TRAFFICBAN_INFO>(
      565, event, R"({"TriggerType":3,"PreAlarm":1,"Custom":{"GPS":{"Longitude":[1,30,0],"Speed":2.5}}})");
  // The longitude is given as degrees, minutes and seconds and stored in millionths of a degree: 1
  // + 30/60 is 1.5, printed as 1.5e+06. TriggerType 3 is not accepted here and gives -1, and a
  // missing parking time has year 0.
  EXPECT_EQ(Values(ban->TriggerType, ban->PreAlarm, ban->StartParking.Year, ban->GPS.Longitude, ban->GPS.Speed),
            "-1 1 0 1.5e+06 2.5");
  const auto lane =
      Structure<DEV_EVENT_TRAFFICVEHICLEINEMERGENCYLANE_INFO>(785, event, R"({"Name":"n","NonMotor":{"ObjectID":6}})");
  EXPECT_EQ(Values(lane->Name, lane->NonMotor.ObjectID, lane->SceneImage->IndexInData, lane->PicturesNum), "n 6 -1 2");
}

TEST(TrafficCheckpoints, Checks) {
  EventContext event = Notification();
  const auto plates = Structure<DEV_EVENT_TRAFFIC_COMPARE_PLATE_INFO>(
      361, event,
      R"({"PlateInfo":{"BackPlateNumber":"B2"},"SnapTimeInfo":{"FrontUTC":0,"FrontUTCMS":5},"TriggerType":1})");
  EXPECT_EQ(Values(plates->PlateInfo.BackPlateNumber, plates->FrontUTC.Year, plates->FrontUTC.Millisecond,
                   plates->TriggerType),
            "B2 1970 5 1");
  const auto large = Structure<DEV_EVENT_TRANSFINITE_INFO>(364, event, R"({"Text":5,"Time":"t","Width":2.5})");
  // A number is not converted to text, so "Text":5 leaves the string empty and the expected value
  // starts with a space.
  EXPECT_EQ(Values(large->Text, large->Time, large->Width), " t 2.5");
  const auto odd = Structure<DEV_EVENT_VEHICLE_SUSPICIOUS_CAR_INFO>(541, event, R"({"Vehicle":{"ObjectID":5}})");
  EXPECT_EQ(Values(odd->Vehicle.ObjectID, odd->FileInfo.GroupID), "5 0");
  EXPECT_EQ(Structure<DEV_EVENT_TRAFFIC_HIGH_BEAM_INFO>(552, event, R"({"Lane":4})")->Lane, 4);
  const auto close = Structure<DEV_EVENT_TRAFFIC_CAR_DISTANCE_SHORT_INFO>(557, event, R"({"EventType":2})");
  // EventType is an array of flags here: the value 2 sets element 1.
  EXPECT_EQ(Values(close->EventType[0], close->EventType[1]), "0 1");
}
