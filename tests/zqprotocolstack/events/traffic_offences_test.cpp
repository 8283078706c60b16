/*
 * Decodes traffic offences and car lists, and checks what each record type takes from the JSON. A
 * shared text is run through many types by one template, whose output marks members that a type
 * does not have. Further tests look at defaults, group numbers, turn events and followed cars. The
 * list test works in both directions: it decodes allowed and blocked cars, then writes the decoded
 * records back to JSON and compares the fields that belong to each list.
 */
#include "zqprotocolstack/events/check_event.h"
#include "zqprotocolstack/events/traffic/flow.h"
#include "zqprotocolstack/events/traffic/lanes.h"
#include "zqprotocolstack/events/traffic/lines.h"
#include "zqprotocolstack/events/traffic/parking.h"
#include "zqprotocolstack/events/traffic/pedestrians.h"
#include "zqprotocolstack/events/traffic/red_lights.h"
#include "zqprotocolstack/events/traffic/speed.h"
#include "zqprotocolstack/events/traffic/turns.h"
#include "zqprotocolstack/events/vehicles/drivers.h"
#include "zqprotocolstack/events/vehicles/plates.h"

// The two group numbers, 10 and 14, and the object numbers 11 to 13 differ so that a value taken
// from the wrong place is visible. Not every field here is printed by the template below.
static const char Offence[] =
    R"({"Name":"n","Lane":2,"Sequence":1,"Speed":4,"TriggerType":1,"Mark":5,"Source":6,"FrameSequence":7,"RuleID":8,
        "EventType":9,"GroupID":10,"Object":{"ObjectID":11},"Vehicle":{"ObjectID":12},"NonMotor":{"ObjectID":13},
        "TrafficCar":{"PlateNumber":"A1","GroupID":14},"CommInfo":{"RegionCode":15},
        "Custom":{"GPS":{"Longitude":[16,0,0]}},"SceneImage":{"Length":17}})";

// What these structures share, "-" for what one lacks.
template <class T> static std::string Told(uint32_t type) {
  // A new context for each call keeps one record type from affecting the next.
  EventContext event = Notification();
  const auto r = Structure<T>(type, event, Offence);
  std::string all = r->Name;
// Whether the member exists is decided while compiling, separately for each T. The branch that is
// not chosen is discarded, so a type without the member still builds and prints "-".
#define MEMBER(x)                                              \
  if constexpr (requires { r->x; }) all += " " + Values(r->x); \
  else all += " -"
  MEMBER(Lane);
  MEMBER(Sequence);
  MEMBER(Speed);
  MEMBER(TriggerType);
  MEMBER(Mark);
  MEMBER(Object.ObjectID);
  MEMBER(Vehicle.ObjectID);
  MEMBER(NonMotor.ObjectID);
  MEMBER(TrafficCar.PlateNumber);
  MEMBER(CommInfo.RegionCode);
  MEMBER(GPS.Longitude);
#undef MEMBER
  return all;
}

TEST(TrafficOffences, Members) {
  // Each string has twelve columns: the name and then the eleven members in the order above. The
  // last is 16 degrees in millionths, or "-" where the type has no GPS member of that form.
  EXPECT_EQ(Told<DEV_EVENT_TRAFFIC_WITHOUT_SAFE_BELT_INFO>(312), "n 2 1 4 1 5 11 12 - A1 15 16000000");
  EXPECT_EQ(Told<DEV_EVENT_TRAFFIC_SPEED_CHANGE_DETECTION_INFO>(846), "n 2 - - 1 - 11 12 - - - -");
  EXPECT_EQ(Told<DEV_EVENT_TRAFFIC_CROSSING_GUARDRAIL_INFO>(857), "n 2 1 4 1 5 11 12 - A1 15 -");
  EXPECT_EQ(Told<DEV_EVENT_TRAFFIC_FAKE_PLATE_CAR_INFO>(865), "n 2 1 4 1 5 11 12 13 A1 15 -");
  EXPECT_EQ(Told<DEV_EVENT_TRAFFIC_VEHICLE_DRIVE_ON_LINE_INFO>(872), "n 2 1 - - - 11 12 13 A1 15 -");
  EXPECT_EQ(Told<DEV_EVENT_TRAFFIC_CHANGE_LANE_CONTINUES_INFO>(903), "n 2 1 4 1 5 11 12 - A1 15 16000000");
  EXPECT_EQ(Told<DEV_EVENT_TRAFFIC_SPEED_DROP_SHARPLY_INFO>(1028), "n 2 1 - - - 11 12 13 A1 15 -");
  EXPECT_EQ(Told<DEV_EVENT_TRAFFIC_OCCUPYING_THE_PATH_INFO>(1070), "n 2 1 4 - - 11 12 - A1 15 -");
  EXPECT_EQ(Told<DEV_EVENT_TRAFFIC_QUEUE_TIMEOUT_INFO>(1085), "n 2 1 - - - 11 12 13 - - -");
  EXPECT_EQ(Told<DEV_EVENT_TRAFFIC_ASSISTANT_DRIVER_CALLING_INFO>(1127), "n 2 1 - - - 11 12 - A1 15 -");
  EXPECT_EQ(Told<DEV_EVENT_TRAFFIC_UNQUEUED_INFO>(1164), "n 2 1 - 1 5 11 12 - A1 15 -");
  EXPECT_EQ(Told<DEV_EVENT_TRAFFIC_RIGHT_RUN_RED_LIGHT_INFO>(1187), "n 2 1 4 - - 11 12 13 A1 15 -");
  EXPECT_EQ(Told<DEV_EVENT_TRAFFIC_INTERSECTION_CONGESTION_INFO>(1201), "n 2 1 - - 5 11 12 13 - 15 -");
}

TEST(TrafficOffences, Absent) {
  EventContext event = Notification();
  // Leaves a marker in the context that must come out as -1 in the last value checked.
  event.FileInfo.PictureType = 255;
  const auto people = Structure<DEV_EVENT_TRAFFIC_PEOPLE_IN_MOTOR_ROUTE_INFO>(1139, event, R"({"DSTTune":0})");
  const auto strange = Structure<DEV_EVENT_TRAFFIC_STRANGE_CAR_INFO>(1146, event, "{}");
  const auto path = Structure<DEV_EVENT_TRAFFIC_OCCUPYING_THE_PATH_INFO>(1070, event, "{}");
  const auto queue = Structure<DEV_EVENT_TRAFFIC_QUEUE_OVERFLOW_INFO>(1084, event, R"({"Vehicle":{}})");
  const auto drop = Structure<DEV_EVENT_TRAFFIC_SPEED_DROP_SHARPLY_INFO>(1028, event, "{}");
  // Missing numbers such as the sequence and the trigger become -1 and a missing full vehicle
  // becomes null, but "DSTTune":0 is a real value and gives 1.
  EXPECT_EQ(
      Values(people->DSTTune, people->Sequence, strange->TriggerType, strange->Sequence, path->SceneImage->IndexInData,
             path->FullVehicle == nullptr, queue->HasVehicle, queue->HasObject, drop->PictureType),
      "1 -1 -1 -1 -1 1 1 0 -1");
}

TEST(TrafficOffences, Groups) {
  EventContext event = Notification();  // group 3
  const auto told = [&](const char* data) {
    return Structure<DEV_EVENT_TRAFFIC_DANGEROUS_SPEED_INFO>(1158, event, data)->FileInfo.GroupID;
  };
  EXPECT_EQ(Values(told("{}")), "0");
  // Decodes another event from the same context and ignores the result. The next check then still
  // expects 0, so group 7 must not have been stored in the context.
  Structure<DEV_EVENT_TRAFFIC_PARKING_ON_RIGHT_TURN_ROUTE_INFO>(906, event, R"({"GroupID":7})");
  EXPECT_EQ(Values(told("{}")), "0");
  EXPECT_EQ(Values(told(R"({"GroupID":8})")), "8");
}

TEST(TrafficOffences, Turns) {
  EventContext event = Notification();
  const auto turn = Structure<DEV_EVENT_TRAFFIC_TURN_RIGHT_NO_STOP_INFO>(
      856, event, R"({"ViolationType":2,"GPS":{"Speed":3.5},"StartTime":0,"StopTime":86400,"MaximumSpeed":4})");
  // The GPS speed is read from a top-level "GPS" here, not from "Custom". The violation is a flag
  // array, where 2 sets the second element, and 86400 seconds fall on the second day of 1970.
  EXPECT_EQ(Values(turn->ViolationType[0], turn->ViolationType[1], turn->GPS.Speed, turn->StartTime.Year,
                   turn->StopTime.Day, turn->MaximumSpeed, turn->CommInfo.FTPPath),
            "0 1 3.5 1970 2 4 /ftp/1");
  const auto sharp =
      Structure<DEV_EVENT_TRAFFIC_TURN_SHARP_INFO>(1112, event, R"({"TrafficCar":{"PlateNumber":"A1"}})");
  // The plate of the car is also written as the text of the object, although the JSON has no
  // "Object".
  EXPECT_STREQ(sharp->Object.Text, "A1");
}

TEST(TrafficOffences, Lists) {
  EventContext event = Notification();
  // The same car is used for both lists and has fields of each: an authority list for allowed cars
  // and a control type and route for blocked ones.
  const std::string car =
      R"({"CarInfo":{"PlateNumber":"A1","MasterOfCar":"a name that is longer","PlateColor":"blue","PlateType":"Other",
          "AuthorityList":{"OpenGate":true},"Location":3,"ControlledType":"FakePlateCar","ControlledRouteID":4}})";
  const TrafficListRecord trusted = Structure<DEV_EVENT_TRAFFIC_TRUST_CAR_INFO>(1177, event, car)->CarInfo;
  // The owner's name has 21 characters. The short member keeps the first 15, which end in a space,
  // and that is why two spaces follow in the expected text. The extended member holds the full
  // name. The control type stays 0 for an allowed car.
  EXPECT_EQ(Values(trusted.dwSize, trusted.szPlateNumber, trusted.szMasterOfCar, trusted.szMasterOfCarEx,
                   trusted.emPlateColor, trusted.nAuthrityNum, trusted.stAuthrityTypes[0].bAuthorityEnable,
                   trusted.bLocationValid, trusted.nLocation, trusted.emControlledType),
            "804 A1 a name that is  a name that is longer 1 1 1 1 3 0");
  const TrafficListRecord suspicious = Structure<DEV_EVENT_TRAFFIC_SUSPICIOUS_CAR_INFO>(1178, event, car)->CarInfo;
  // For a blocked car it is the other way round: no authorities are stored, while "FakePlateCar"
  // becomes 7 and the route is kept.
  EXPECT_EQ(Values(suspicious.nAuthrityNum, suspicious.emControlledType, suspicious.nControlledRouteID), "0 7 4");

  // Runs the mapping from the structure to JSON: record starts as a null value and is filled
  // through Fields. MapTrafficList takes a reference that is not const, hence the cast. The
  // records passed in are const objects, so the mapping must not change them on this path.
  const auto written = [](const TrafficListRecord& r, TrafficList list) {
    Json::Value record;
    const Context context{false};
    MapTrafficList(Fields(&record, context), const_cast<TrafficListRecord&>(r), list);
    return record;
  };
  // Writing does not simply echo the input. "blue" comes back as "Blue", the plate type "Other" as
  // "Unknown", and a begin time that was never given as a date of zeros.
  EXPECT_TRUE(Has(written(trusted, TrafficList::Allowed),
                  R"({"AuthorityList":{"OpenGate":true},"BeginTime":"0000-00-00 00:00:00","ControlledType":"absent",
                      "Location":3,"MasterOfCar":"a name that is longer","PlateColor":"Blue","PlateType":"Unknown",
                      "VehicleType":"Other"})"));
  // The fields of the allowed list are not expected here, and the control type returns under its
  // original name.
  EXPECT_TRUE(Has(written(suspicious, TrafficList::Blocked),
                  R"({"AuthorityList":"absent","ControlledRouteID":4,"ControlledType":"FakePlateCar"})"));
}

TEST(TrafficDriving, FollowedCar) {
  EventContext event = Notification();
  const auto r = Structure<DEV_EVENT_FOLLOW_CAR_ALARM_INFO>(
      847, event, R"({"ImageInfo":)" + ListOf(10, R"({"Type":2,"Length":3})") + "}");
  // Ten images are cut to eight, so index 7 is the last. A Type of 2 is not accepted and becomes
  // -1, but the rest of that entry is still filled.
  EXPECT_EQ(Values(r->ImageInfoNum, r->ImageInfo[7].Type, r->ImageInfo[7].Length), "8 -1 3");
}
