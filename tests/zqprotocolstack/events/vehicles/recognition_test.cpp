#include "zqprotocolstack/events/vehicles/recognition.h"

#include "zqprotocolstack/events/check_event.h"
#include "zqprotocolstack/events/works/gas.h"

TEST(RecognitionEvents, ParkingSpace) {
  const auto r = Structure<DEV_EVENT_TRAFFIC_VIDEO_ANALYSE_PRE_SNAP_INFO>(
      368, R"({"CurrentParkingSpaceStatus":2,"GroupID":5,"TrafficCar":{"PlateNumber":"A1"},
          "ParkingInfo":{"FeaturePicArea":)" +
               ListOf(12, "[1,2]") + "}}");
  EXPECT_EQ(Values(r->ParkingSpaceStatus, r->CurrentParkingSpaceStatus, r->GroupID, r->FeaturePicAreaNum,
                   r->FeaturePicArea[9].y, r->TrafficCar.PlateNumber, r->Object.Text),
            "1 3 5 10 2 A1 ");
}

TEST(RecognitionEvents, GasStation) {
  using GasStation = DEV_EVENT_GAS_STATION_VEHICLE_DETECTION_INFO;

  const auto r = Structure<GasStation>(
      643, R"({"Vehicle":{"Action":"Stay","Category":"Non-Motor","MainColor":[1,2,3,4],"Image":{"Length":5}},
          "Plate":{"Category":"Police","Color":"Blue","Text":"A1"},"GlobalScene":{"Length":6},"OilGun":{"OilGunColor":"red"},
          "CarCandidate":[{"Vehicle":{"CertificateType":"Police"}}],"FuelDispenser":{"Litre":40,"OilType":"92"}})");
  EXPECT_EQ(
      Values(r->Vehicle.Action, r->Vehicle.Category, r->Vehicle.MainColor.alpha, r->Vehicle.ImageLength,
             r->Plate.Category, r->Plate.Color, r->Plate.Text, r->IsGlobalScene, r->GlobalSceneLength,
             r->CarCandidate[0].CertificateType, r->FuelDispenser.Litre, r->FuelDispenser.OilType, r->OilGunColor),
      "3 56 4 5 4 1 A1 0 0 4 40 92 red");
}

TEST(RecognitionEvents, Recognition) {
  const auto r = Structure<DEV_EVENT_VEHICLE_RECOGNITION_INFO>(
      561, R"({"Object":{"Country":"FR"},"SourceID":"s","Vehicle":{"Action":"Disappear","MainFace":[1,2,3,4],
          "SlaveSeat":{"SunShade":1,"SafeBelt":2},"VehicleAttachs":)" +
               ListOf(9, R"({"Type":"Perfumebox"})") + R"(},"CarCandidate":)" +
               ListOf(60, R"({"GroupType":"WhiteListDB","DifferentAttributres":["Brand"],
                         "Vehicle":{"UID":7,"CertificateType":"Else","PlateColor":[1,2,3,4],
                                    "ModifyTime":"2024-01-02 03:04:05",
                                    "Email":"a.name.that.does.not.fit@mail.example"}})") +
               "}");
  EXPECT_EQ(Values(r->Country, r->SourceID, r->VehicleAction, r->MainSeat.Face.bottom, r->SlaveSeat.SunShade,
                   r->SlaveSeat.SafeBelt, r->VehicleAttachsNum, r->VehicleAttachs[7].Type, r->CommInfo.FTPPath),
            "FR s 2 4 1 2 8 4 /ftp/1");
  const CarCandidate& car = r->CarCandidate[49];
  EXPECT_EQ(Values(r->CarCandidateNum, car.UID, car.CertificateType, car.PlateColor[3], car.ModifyTime.Second,
                   car.GroupType, car.DifferentAttributresNum, car.DifferentAttributres[0], car.Email),
            "50 7 4 4 5 2 1 2 a.name.that.does.not.fit@mail.e");
  const auto tag = Structure<DEV_EVENT_TRAFFIC_ELE_TAG_INFO>(518, R"({"LinkChannel":)" + ListOf(20, "6") + "}");
  EXPECT_EQ(Values(tag->LinkChannelsNum, tag->LinkChannels[15]), "16 6");
}

TEST(RecognitionEvents, Findings) {
  static const char data[] =
      R"({"RuleID":3,"Vehicle":{"ObjectID":5,"PlateNumber":"A1"},"CleanValue":6,"CarSections":7,"SceneImage":{"Length":8}})";
  const auto special = Structure<DEV_EVENT_TRAFFIC_SPECIAL_VEHICLE_DETECT_INFO>(819, data);
  EXPECT_EQ(Values(special->RuleID, special->Vehicle.ObjectID, special->TriggerType), "3 5 -1");
  EXPECT_EQ(Structure<DEV_EVENT_TRAFFIC_BOARD_DETECT_INFO>(822, data)->Pictures->Width, 30);
  EXPECT_EQ(Structure<DEV_EVENT_TRAFFIC_VEHICLE_CLEANLINESS_DETECT_INFO>(824, data)->CleanValue, 6);
  const auto dirty = Structure<DEV_EVENT_TRUCK_NOT_CLEAN_FOR_DUVO_INFO>(826, data);
  EXPECT_EQ(Values(dirty->HasSceneImage, dirty->SceneImage.Length), "1 8");
  const auto dregs = Structure<DEV_EVENT_DREGS_UNCOVERED_DETECTION_INFO>(665, data);
  EXPECT_EQ(Values(dregs->PlateNumber, dregs->SceneImage.Length), "A1 8");
  EXPECT_EQ(Structure<DEV_EVENT_TRAM_CAR_SECTIONS_DETECTION_INFO>(638, data)->CarSections, 7);
}

TEST(RecognitionEvents, Airport) {
  const auto r = Structure<DEV_EVENT_AIRPORT_VEHICLE_DETECT_INFO>(
      650, R"({"VehicleObject":[{"VehicleType":"TrailerCar","Action":"StartRefuel","Rect":[1,2,3,4]}]})");
  EXPECT_EQ(Values(r->VehicleObject[0].VehicleType, r->VehicleObject[0].Action, r->VehicleObject[0].Rect.top), "3 5 2");
}

TEST(RecognitionEvents, Measurement) {
  using Measurement = DEV_EVENT_TRAFFIC_CAR_MEASUREMENT_INFO;

  const auto r = Structure<Measurement>(
      800, R"({"CardInfo":{"CardNumber":"c"},"OpenStrobeState":"Manual","MainSeat":"WithSafeBelt","LightState":7,
                      "PlateInfo":{"FrontPlateColor":"YellowbottomBlackText","BackPlateNumber":"B"},"TriggerOccur":1,
                      "CarWeightInfo":{"TotalWeight":9000},"RadarInfo":{"VehSpeed":60},"Vehicle":{"ObjectID":5}})");
  EXPECT_EQ(Values(r->CardNumber, r->OpenStrobeState, r->MainSeat, r->LightState, r->FrontPlate.Color,
                   r->BackPlate.Number, r->TriggerOccur, r->CarWeightInfo.totalWeight, r->RadarInfo.VehSpeed,
                   r->FullVehicle->ObjectID, r->RedLightUTC.Year),
            "c 3 1 0 10 B 1 9000 60 5 0");
  const struct {
    const char* data;
    int state;
  } cases[] = {{R"({"LightState":1})", 3}, {R"({"LightState":2})", 1}, {R"({"LightState":3})", 2}};
  for (const auto& c : cases) EXPECT_EQ(Structure<Measurement>(800, c.data)->LightState, c.state) << c.data;
}
