#include "zqprotocolstack/events/check_event.h"
#include "zqprotocolstack/events/pictures.h"
#include "zqprotocolstack/events/scenes/targets.h"
#include "zqprotocolstack/events/traffic/lines.h"
#include "zqprotocolstack/events/traffic/non_motor.h"
#include "zqprotocolstack/events/vehicles/loads.h"
#include "zqprotocolstack/events/vehicles/passages.h"
#include "zqprotocolstack/events/vehicles/recognition.h"

TEST(TrafficPassageEvents, Junction) {
  EventContext event = Notification();
  const auto header = std::make_unique<PictureNotificationHeader>();
  std::strcpy(header->RecordFile, "r.dav");
  header->Transfer = 2;
  event.Header = header.get();
  event.UUID = "notification";
  static const char data[] =
      R"({"MainSeat":"WithoutSafeBelt","VehicleDirection":"tail","OpenStrobeState":"Manual","GroupID":8,
          "Breaking":["RunRedLight","overline","Unknown","RunRedLight"],"VehicleAction":5,"EventUUID":12345678901,
          "Vehicle":{"ObjectType":"vehicle","VehicleExtra":{"MuckHide":1,"CarryType":"no","HumanNum":3}},
          "TrafficCar":{"PlateNumber":"A123"},"PlateInfo":{"BackPlateNumber":"B","BackPlateColor":"Green"},
          "NonMotorFeature":{"Sex":"Female","UpperBodyColor":[1,2,3,4],"DownClothes":6},
          "Custom":{"WeighInfo":{"Net":7}},"CbirFeature":{"Length":9,"FeatureEnc":true},"Class":"Sea",
          "CardInfo":[{"CardNumber":"c"},{}],"Objects":[{"ObjectID":1},{"ObjectID":2}],"Extension":{"EventLongID":"id"}})";
  const auto r = Structure<DEV_EVENT_TRAFFIC_JUNCTION_INFO>(23, event, data);
  EXPECT_EQ(Values(r->MainSeat, r->VehicleDirection, r->OpenStrobeState, r->Breaking, r->VehicleAction, r->EventUUID,
                   r->VehicleExtra.MuckHide, r->VehicleExtra.CarryType, r->VehicleExtra.HumanNum, r->Object.Text),
            "2 2 3 65 0 12345678901 1 0 3 A123");
  EXPECT_EQ(Values(r->BackPlate.Number, r->BackPlate.Color, r->HasNonMotorFeature, r->Sex, r->UpperBodyColor.bottom,
                   r->DownClothes, r->Custom.netWeight, r->Custom.featureLength, r->Custom.featureEnc, r->Class,
                   r->FileInfo.GroupID),
            "B 7 1 2 4 6 7 9 1 6 8");
  EXPECT_EQ(Values(r->CardInfoNum, r->CardInfo[0].CardNumber, r->ObjectsNum, r->pstObjects[1].ObjectID,
                   r->pstuObjectsEx2[1].ObjectID, r->HeaderPicturesNum, r->HeaderPictures[0].Path, r->PicturesNum,
                   r->RecordFile, r->Transfer, r->NotificationUUID, r->EventLongID, r->SceneImage.IndexInData),
            "2 c 2 2 2 2 a.jpg 2 r.dav 2 notification id -1");
  EXPECT_EQ(Structure<DEV_EVENT_TRAFFIC_JUNCTION_INFO>(23, event, "{}")->Class, 0);
  const auto weighed = Structure<DEV_EVENT_WKF_TRAFFIC_CAR_WEIGHT_INFO>(
      360, event, R"({"CarWeightInfo":{"TotalWeight":9000},"Lane":2})");
  EXPECT_EQ(Values(weighed->CarWeightInfo.totalWeight, weighed->Junction.Lane), "9000 2");
}

TEST(TrafficPassageEvents, ParkingSpace) {
  EventContext event = Notification();
  const auto r = Structure<DEV_EVENT_TRAFFIC_VIDEO_ANALYSE_PRE_SNAP_INFO>(
      368, event,
      R"({"CurrentParkingSpaceStatus":2,"GroupID":5,"TrafficCar":{"PlateNumber":"A1"},
          "ParkingInfo":{"FeaturePicArea":)" +
          ListOf(12, "[1,2]") + "}}");
  EXPECT_EQ(Values(r->ParkingSpaceStatus, r->CurrentParkingSpaceStatus, r->GroupID, r->FeaturePicAreaNum,
                   r->FeaturePicArea[9].y, r->TrafficCar.PlateNumber, r->Object.Text),
            "1 3 5 10 2 A1 ");
}

TEST(NonMotorEvents, Riders) {
  EventContext event = Notification();
  event.FilePath = "f.jpg";
  const auto rider = Structure<DEV_EVENT_NON_MOTOR_DETECT_INFO>(
      574, event,
      R"({"NonMotorColor":"Orangered","Mask":"Wear","Emotion":"Calmness","Category":"Bicycle","Image":{"Length":5},
          "Sex":"Female","Bag":3})");
  EXPECT_EQ(
      Values(rider->NonMotorColor, rider->Mask, rider->Emotion, rider->Category, rider->Length, rider->Sex, rider->Bag),
      "36 2 13 0 5 2 3");
  static const char data[] = R"({"NonMotor":{"ObjectID":6},"PresetID":7,"Lane":2,"GroupID":-1,"Class":"Traffic"})";
  const auto load = Structure<DEV_EVENT_TRAFFIC_NON_MOTOR_OVERLOAD_INFO>(587, event, data);
  EXPECT_EQ(Values(load->NonMotor.ObjectID, load->PresetID, load->Lane, load->FileInfo.GroupID, load->Class,
                   load->FilePath, load->Common.RuleID),
            "6 7 2 0 6 f.jpg 2");
  const auto hat = Structure<DEV_EVENT_TRAFFIC_NON_MOTOR_WITHOUT_SAFEHAT_INFO>(588, event, data);
  EXPECT_EQ(Values(hat->NonMotor.ObjectID, hat->CommInfo.FTPPath), "6 /ftp/1");
  EXPECT_EQ(Structure<DEV_EVENT_TRAFFIC_NON_MOTOR_HOLD_UMBRELLA_INFO>(596, event, data)->NonMotor.ObjectID, 6);
  const auto lane = Structure<DEV_EVENT_TRAFFIC_NON_MOTOR_IN_MOTOR_ROUTE_INFO>(28, event, data);
  EXPECT_EQ(Values(lane->HasNonMotor, lane->Common.RuleID, lane->FilePath), "1 2 f.jpg");
}

TEST(NonMotorEvents, Crossings) {
  EventContext event = Notification();
  const auto jam = Structure<DEV_EVENT_TRAFFIC_JAM_STOP_ON_ZEBRA_CROSSING_INFO>(589, event, R"({"GroupID":-5})");
  EXPECT_EQ(Values(jam->NonMotor->ObjectID, jam->HasNonMotor, int32_t(jam->FileInfo.GroupID)), "0 0 -5");
  const auto line = Structure<DEV_EVENT_TRAFFIC_OVER_PASSERSBY_LINE_INFO>(
      1175, event, R"({"Name":"line","NonMotor":{"ObjectID":6},"Vehicle":{"ObjectID":7}})");
  EXPECT_EQ(Values(line->Name, line->Channel, line->NonMotor->ObjectID, line->HasNonMotor, line->Vehicle.ObjectID,
                   line->Action),
            "line 3 6 1 7 2");
}
