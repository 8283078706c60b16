/*
 * Checks events about crossed lines, abnormal plates and vehicle recognition. The first test
 * compares values that a record stores twice in different forms, and the second follows deeply
 * nested JSON into the seats, attachments and candidate cars of one record. Each decodes through
 * Structure with a notification context and compares joined members.
 */
#include "zqprotocolstack/events/check_event.h"
#include "zqprotocolstack/events/traffic/lines.h"
#include "zqprotocolstack/events/vehicles/plates.h"
#include "zqprotocolstack/events/vehicles/recognition.h"

TEST(TrafficLineEvents, Lines) {
  EventContext event = Notification();
  // The fraction shows the difference between the two time stamps: PTS drops it and gives 1234,
  // while FullPTS keeps 1234.9.
  event.Common.PTS = 1234.9;
  static const char data[] =
      R"({"TriggerType":0,"Lane":3,"Speed":60,"Mark":4,"Source":5,"FrameSequence":6,"Vehicle":{"ObjectID":7},
          "Custom":{"GPS":{"Speed":2.5}},"NonMotor":{"ObjectID":8}})";
  const auto guide = Structure<DEV_EVENT_TRAFFIC_OVER_GUIDE_LINE_INFO>(793, event, data);
  // A trigger of 0 is stored as 1 here. The vehicle appears both as a member and behind
  // FullVehicle, which is null when the JSON has no vehicle.
  EXPECT_EQ(Values(guide->TriggerType, guide->Lane, guide->Speed, guide->Mark, guide->Vehicle.ObjectID,
                   guide->FullVehicle->ObjectID, guide->GPS.Speed, guide->FileInfo.GroupID, guide->CommInfo.FTPPath),
            "1 3 60 4 7 7 2.5 0 /ftp/1");
  EXPECT_FALSE(Structure<DEV_EVENT_TRAFFIC_OVER_GUIDE_LINE_INFO>(793, event, "{}")->FullVehicle);
  const auto line = Structure<DEV_EVENT_TRAFFIC_OVER_NON_MOTOR_LINE_INFO>(1176, event, data);
  EXPECT_EQ(Values(line->PTS, line->FullPTS, line->Action, line->FullAction, line->HasNonMotor, line->NonMotor.ObjectID,
                   line->CommInfo.FTPPath, line->Source),
            "1234 1234.9 2 2 1 8 /ftp/1 5");
  const auto plate = Structure<DEV_EVENT_TRAFFIC_PLATE_ABNORMAL_INFO>(
      1110, event, R"({"UTCMS":250,"Vehicle":null,"TrafficCar":{"PlateNumber":"A1"}})");
  // UTCMS is kept by itself and does not reach UTC.Millisecond when the JSON has no "UTC". A null
  // vehicle is accepted and leaves ObjectID 0.
  EXPECT_EQ(Values(plate->UTCMS, plate->UTC.Millisecond, plate->Vehicle.ObjectID, plate->TrafficCar.PlateNumber),
            "250 0 0 A1");
}

TEST(TrafficLineEvents, VehicleRecognition) {
  EventContext event = Notification();
  const auto r = Structure<DEV_EVENT_VEHICLE_RECOGNITION_INFO>(
      561, event,
      R"({"Object":{"Country":"FR"},"SourceID":"s","Vehicle":{"Action":"Disappear","MainFace":[1,2,3,4],
          "SlaveSeat":{"SunShade":1,"SafeBelt":2},"VehicleAttachs":)" +
          ListOf(9, R"({"Type":"Perfumebox"})") + R"(},"CarCandidate":)" +
          ListOf(60, R"({"GroupType":"WhiteListDB","DifferentAttributres":["Brand"],
                         "Vehicle":{"UID":7,"CertificateType":"Else","PlateColor":[1,2,3,4],
                                    "ModifyTime":"2024-01-02 03:04:05"}})") +
          "}");
  // Nine attachments are cut to eight, so index 7 is the last. "MainFace" lies directly in
  // "Vehicle" but ends up as the face of the main seat.
  EXPECT_EQ(Values(r->Country, r->SourceID, r->VehicleAction, r->MainSeat.Face.bottom, r->SlaveSeat.SunShade,
                   r->SlaveSeat.SafeBelt, r->VehicleAttachsNum, r->VehicleAttachs[7].Type, r->CommInfo.FTPPath),
            "FR s 2 4 1 2 8 4 /ftp/1");
  // Index 49 is the last candidate kept out of 60, so reading it also proves that the list is
  // filled to its end.
  const CarCandidate& car = r->CarCandidate[49];
  EXPECT_EQ(Values(r->CarCandidateNum, car.UID, car.CertificateType, car.PlateColor[3], car.ModifyTime.Second,
                   car.GroupType, car.DifferentAttributresNum, car.DifferentAttributres[0]),
            "50 7 4 4 5 2 1 2");
}
