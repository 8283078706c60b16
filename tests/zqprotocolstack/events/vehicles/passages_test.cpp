#include "zqprotocolstack/events/vehicles/passages.h"

#include "zqprotocolstack/events/check_event.h"
#include "zqprotocolstack/events/pictures.h"

TEST(PassageEvents, Control) {
  const auto snapshot = Structure<DEV_EVENT_TRAFFICSNAPSHOT_INFO>(
      25, R"({"CarWayInfo":[null,{"SigInfo":[]},{"SigInfo":[null,{"Type":2,"Speed":30}]}]})");
  const auto& lane = snapshot->CarWayInfo[0];
  EXPECT_EQ(Values(snapshot->CarWayNum, lane.Lane, lane.SigNum, lane.SigInfo[0].Type, lane.SigInfo[1].Type,
                   lane.SigInfo[1].Speed),
            "1 2 1 0 2 30");
  const auto control =
      Structure<DEV_EVENT_TRAFFICCONTROL_INFO>(21, R"({"Object":{"ObjectID":4},"Custom":{"GPS":{"Speed":2.5}}})");
  EXPECT_EQ(Values(control->Object.ObjectID, control->GPS.Speed), "4 2.5");
}

TEST(PassageEvents, Junction) {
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
}

TEST(PassageEvents, Gate) {
  EventContext event = Notification();
  event.FilePath = "a.jpg";
  const auto gate = Structure<DEV_EVENT_TRAFFICGATE_INFO>(
      24, event,
      R"({"Breaking":["overspeed","RunRedLight","Unknown","UnderSpeed"],"SpeedLimit":[40,80],"SnapTimes":3,"Lane":1,
          "OpenStrobeState":"Manual","Vehicle":{"Category":"Bus"},"CardInfo":[{"CardNumber":"c1"},{"CardNumber":"c2"}],
          "TrafficCar":{"UpperSpeedLimit":90,"Lane":2,"PlateNumber":"A123","GroupID":7,"DeviceAddress":"here"}})");
  EXPECT_EQ(Values(gate->Breaking, gate->LowerSpeedLimit, gate->UpperSpeedLimit, gate->FileInfo.CountInGroup,
                   gate->FileInfo.GroupID, gate->Lane, gate->Common.RuleID),
            "28 40 90 3 7 2 3");
  EXPECT_EQ(Values(gate->VehicleSize, gate->Direction, gate->CardInfoNum, gate->CardInfo[1].CardNumber,
                   gate->Object.Text, gate->DeviceAddress, gate->FilePath),
            "Bus 8 2 c2 A123 here a.jpg");
  const auto bare = Structure<DEV_EVENT_TRAFFICGATE_INFO>(24, event, R"({"SpeedLimit":[40]})");
  EXPECT_EQ(Values(bare->LowerSpeedLimit, bare->Direction, bare->VehicleSize), "0 0 ");
}

TEST(PassageEvents, ManualSnapshot) {
  const auto snap = Structure<DEV_EVENT_TRAFFICMANUALSNAP_INFO>(
      280,
      R"({"Object":{"ObjectID":4},"OpenStrobeState":"Manual","VehicleDirection":"Tail","SerialNo":"s",
          "Custom":{"WeighInfo":{"Tare":7}},"ParkingInfo":[{"Status":1,"ParkingNo":"P1"},{"Channel":2}]})");
  EXPECT_EQ(Values(snap->FullObject->ObjectID, snap->OpenStrobeState, snap->VehicleDirection, snap->SerialNo,
                   snap->WeighInfo.Tare, snap->ParkingInfoNum, snap->ParkingInfo[0].Channel,
                   snap->ParkingInfo[0].ParkingNo, snap->ParkingInfo[1].Channel),
            "4 3 2 s 7 2 -1 P1 2");
}
