#include "zqprotocolstack/events/traffic/car_parks.h"

#include "zqprotocolstack/events/check_event.h"

TEST(CarParkEvents, Space) {
  const std::string data = R"({"Object":{"Text":"old"},"Vehicle":{"AcrossParking":2,"ParkingDirection":3},
      "TrafficCar":{"PlateNumber":"A123"},"ParkingFault":1,"GlobalScene":{"Offset":6},"SceneImage":{"Width":8},
      "OccupiedWarning":{"PlateNumber":["a","b"]},"ParkingChangeInfo":{"StrandTime":9},"AllParkingNo":)" +
                           ListOf(20, "\"P\"") + R"(,"ParkingInfo":{"FeaturePicArea":)" + ListOf(20, "[6],[4,5]") +
                           "}}";
  const auto r = Structure<DEV_EVENT_TRAFFIC_PARKING_SPACE_PARKING_INFO>(299, data);
  EXPECT_EQ(Values(r->ParkingFault, r->GlobalScene.Offset, r->GlobalScene.IndexInData), "0 6 -1");
  EXPECT_EQ(Values(r->FeaturePicAreaNum, r->FeaturePicArea[15].y, r->AllParkingNoNum), "16 5 12");
  EXPECT_EQ(Values(r->HasSceneImage, r->SceneImage->Width, r->ParkingImage.IndexInData), "1 8 -1");
  EXPECT_EQ(Values(r->AcrossParking, r->ParkingDirection, r->ParkingSpaceType, r->TriggerType), "2 0 -1 -1");
  EXPECT_EQ(Values(r->OccupiedWarning.PlateNumberNum, r->ParkingChangeInfo.StrandTime), "2 9");
  EXPECT_EQ(Values(r->FullObject->Text, r->PicturesNum), "old 2");
}

TEST(CarParkEvents, OtherSpaces) {
  const auto forbidden = Structure<DEV_EVENT_TRAFFIC_PARKING_SPACE_NO_PARKING_INFO>(
      300, R"({"ParkingFault":true,"MatchParkingInfo":{"PlateNum":"a"}})");
  EXPECT_EQ(Values(forbidden->ParkingFault, forbidden->MatchParkingInfoNum, forbidden->GlobalScene.IndexInData),
            "1 0 -1");
  EXPECT_FALSE(forbidden->FullObject);
  EXPECT_EQ(Values(forbidden->HasSceneImage, forbidden->SceneImage->IndexInData), "0 -1");
  EXPECT_EQ(Values(forbidden->TrafficCar.Direction, forbidden->Pictures[0].EncryptFlag), "0 1");

  const auto line = Structure<DEV_EVENT_TRAFFIC_PARKING_SPACE_OVER_LINE_INFO>(308, R"({"Lane":2})");
  EXPECT_EQ(Values(line->PTS, line->Lane, line->FileInfo.GroupID), "4294967295 2 3");
}

TEST(CarParkEvents, InAndOut) {
  const auto both = Structure<DEV_EVENT_CAR_DRIVING_IN_OUT_INFO>(
      635, R"({"DrivingDirection":2,"ParkingNum":"P","ParkingImage":{"Length":5},"Vehicle":{"ObjectID":6}})");
  EXPECT_EQ(Values(both->DrivingDirection, both->ParkingNum, both->ParkingImage.Length, both->GlobalScene.IndexInData,
                   both->Vehicle.ObjectID),
            "2 P 5 -1 6");
  for (const int type : {816, 817}) {
    const auto one = Structure<DEV_EVENT_CAR_DRIVING_IN_INFO>(type, R"({"Speed":30,"Source":2,"Sequence":0})");
    EXPECT_EQ(Values(one->Speed, one->Source, one->Sequence, one->TriggerType), "30 2 0 -1");
  }
}

TEST(CarParkEvents, Status) {
  const auto space = Structure<DEV_EVENT_PARKING_SPACE_STATUS_INFO>(
      636, R"({"ParkingSpaceStatus":0,"CarDoorState":5,"LoadingRate":6,"GroupID":8,"ParkingNum":"P1",
                      "BoxcarDetectRegion":[[1,2],[3,4],[5,6],[7,8],[9,9]]})");
  EXPECT_EQ(Values(space->ParkingSpaceStatus, space->CarDoorState, space->WorkerNum, space->BoxcarDetectRegionNum,
                   space->BoxcarDetectRegion[3].y, space->LoadingRate, space->PersonIntrudeStatus,
                   space->FileInfo.GroupID, space->FileInfo.CountInGroup, space->ParkingNum),
            "1 0 -1 4 8 6 -1 8 0 P1");
  static const char status[] = R"({"Class":"Traffic","ParkingStatus":[{"ID":4,"ParkedNumber":5,"ChangeStatus":3}]})";
  const auto lot = Structure<DEV_EVENT_PARKING_LOT_STATUS_DETECTION_INFO>(663, status);
  EXPECT_EQ(Values(lot->Class, lot->ParkingStatus[0].ParkedNumber, lot->ParkingStatus[0].ChangeStatus), "6 5 -1");
  for (const int type : {879, 880}) {  // these have class numbers of their own
    const auto full = Structure<DEV_EVENT_PARKING_LIMIT_DETECTION_INFO>(type, status);
    EXPECT_EQ(Values(full->Class, full->ParkingStatusNum, full->ParkingStatus[0].ID), "2 1 4");
  }
}

TEST(CarParkEvents, Reports) {
  EventContext event = Notification();
  const auto snap = Structure<DEV_EVENT_TRAFFIC_MANUAL_PARKING_SPACE_SNAP_INFO>(
      838, event, R"({"TrafficCar":{"GroupID":9},"ParkingInfo":)" + ListOf(40, R"({"ParkingNo":"p"})") + "}");
  EXPECT_EQ(
      Values(snap->FileInfo.GroupID, event.FileInfo.GroupID, snap->ParkingInfoNum, snap->ParkingInfo[31].ParkingNo),
      "9 3 32 p");
  const auto all = Structure<DEV_EVENT_TRAFFIC_PARKING_STATISTICS_INFO>(
      859, event,
      R"({"AreaModeInfo":[{"Name":"a","SpaceType":6,"RemainCnt":1}],"SpaceModeInfo":[{"ParkNo":"b","Used":true}],
          "UpdateInfo":[{"Type":1,"BeforeUpdateType":5}],"StatisticsMode":"SpaceMode","CrossDesId":[7,8]})");
  EXPECT_EQ(Values(all->AreaModeInfo[0].Name, all->AreaModeInfo[0].SpaceType, all->SpaceModeInfo[0].Used,
                   all->UpdateInfo[0].BeforeUpdateType, all->UpdateInfo[0].AfterUpdateType, all->StatisticsMode,
                   all->CrossDesIdNum, all->CrossDesId[1]),
            "a -1 1 5 -1 2 2 8");
}
