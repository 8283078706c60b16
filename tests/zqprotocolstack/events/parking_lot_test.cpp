#include "zqprotocolstack/events/check_event.h"
#include "zqprotocolstack/events/places/shops.h"
#include "zqprotocolstack/events/places/streets.h"
#include "zqprotocolstack/events/traffic/car_parks.h"
#include "zqprotocolstack/events/traffic/flow.h"
#include "zqprotocolstack/events/works/gas.h"

TEST(ParkingLotEvents, Spaces) {
  EventContext event = Notification();
  const auto space = Structure<DEV_EVENT_PARKING_SPACE_STATUS_INFO>(
      636, event, R"({"ParkingSpaceStatus":0,"CarDoorState":5,"LoadingRate":6,"GroupID":8,"ParkingNum":"P1",
                      "BoxcarDetectRegion":[[1,2],[3,4],[5,6],[7,8],[9,9]]})");
  EXPECT_EQ(Values(space->ParkingSpaceStatus, space->CarDoorState, space->WorkerNum, space->BoxcarDetectRegionNum,
                   space->BoxcarDetectRegion[3].y, space->LoadingRate, space->PersonIntrudeStatus,
                   space->FileInfo.GroupID, space->FileInfo.CountInGroup, space->ParkingNum),
            "1 0 -1 4 8 6 -1 8 0 P1");
  const auto jam = Structure<DEV_EVENT_CONGESTION_DETECTION_INFO>(
      644, event,
      R"({"QueueLength":3,"CrowdRankResult":4,"PresetName":"p","DetectRegion":)" + ListOf(40, "[1,2]") + "}");
  EXPECT_EQ(Values(jam->QueueLength, jam->CrowdRankResult, jam->PresetName, jam->DetectRegionNum), "3 4 p 32");
  const auto limit = Structure<DEV_EVENT_VEHICLE_LIMIT_DETECTION_INFO>(
      645, event, R"({"SpaceType":6,"UpdateInfo":[{"Type":2,"Name":"n","AfterUpdateType":5}]})");
  EXPECT_EQ(Values(limit->SpaceType, limit->UpdateInfoNum, limit->UpdateInfo[0].Type, limit->UpdateInfo[0].Name,
                   limit->UpdateInfo[0].BeforeUpdateType, limit->UpdateInfo[0].AfterUpdateType),
            "-1 1 2 n -1 5");
  static const char status[] = R"({"Class":"Traffic","ParkingStatus":[{"ID":4,"ParkedNumber":5,"ChangeStatus":3}]})";
  const auto lot = Structure<DEV_EVENT_PARKING_LOT_STATUS_DETECTION_INFO>(663, event, status);
  EXPECT_EQ(Values(lot->Class, lot->ParkingStatus[0].ParkedNumber, lot->ParkingStatus[0].ChangeStatus), "6 5 -1");
  for (const int type : {879, 880}) {  // these have class numbers of their own
    const auto full = Structure<DEV_EVENT_PARKING_LIMIT_DETECTION_INFO>(type, event, status);
    EXPECT_EQ(Values(full->Class, full->ParkingStatusNum, full->ParkingStatus[0].ID), "2 1 4");
  }
}

TEST(GasStationEvents, Vehicle) {
  using GasStation = DEV_EVENT_GAS_STATION_VEHICLE_DETECTION_INFO;
  EventContext event = Notification();
  const auto r = Structure<GasStation>(
      643, event,
      R"({"Vehicle":{"Action":"Stay","Category":"Non-Motor","MainColor":[1,2,3,4],"Image":{"Length":5}},
          "Plate":{"Category":"Police","Color":"Blue","Text":"A1"},"GlobalScene":{"Length":6},"OilGun":{"OilGunColor":"red"},
          "CarCandidate":[{"Vehicle":{"CertificateType":"Police"}}],"FuelDispenser":{"Litre":40,"OilType":"92"}})");
  EXPECT_EQ(
      Values(r->Vehicle.Action, r->Vehicle.Category, r->Vehicle.MainColor.alpha, r->Vehicle.ImageLength,
             r->Plate.Category, r->Plate.Color, r->Plate.Text, r->IsGlobalScene, r->GlobalSceneLength,
             r->CarCandidate[0].CertificateType, r->FuelDispenser.Litre, r->FuelDispenser.OilType, r->OilGunColor),
      "3 56 4 5 4 1 A1 0 0 4 40 92 red");
}

TEST(ShopEvents, Fronts) {
  EventContext event = Notification();
  const std::string data = R"({"ShopAddress":"a","ViolationDuration":5,"SecondEvaluation":2,"Objects":)" +
                           ListOf(250, R"({"ObjectID":3})") + "}";
  const auto post = Structure<DEV_EVENT_SHOP_WINDOW_POST_INFO>(647, event, data);
  EXPECT_EQ(Values(post->ShopAddress, post->ViolationDuration, post->SecondEvaluation, post->ObjectsNum,
                   post->Objects[199].ObjectID, post->Pictures->Path),
            "a 5 2 200 3 a.jpg");
  const auto sign = Structure<DEV_EVENT_SHOP_SIGN_ABNORMAL_INFO>(648, event, data);
  EXPECT_EQ(Values(sign->ObjectsNum, sign->Pictures->EncryptKey), "200 key");
  EXPECT_EQ(Structure<DEV_EVENT_INTELLI_SHELF_INFO>(631, event, R"({"Percent":70})")->Percent, 70);
}
