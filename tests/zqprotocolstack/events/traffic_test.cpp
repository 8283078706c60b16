#include "zqprotocolstack/events/check_event.h"
#include "zqprotocolstack/events/traffic/flow.h"
#include "zqprotocolstack/events/traffic/hazards.h"
#include "zqprotocolstack/events/traffic/lanes.h"
#include "zqprotocolstack/events/traffic/lines.h"
#include "zqprotocolstack/events/traffic/parking.h"
#include "zqprotocolstack/events/traffic/pedestrians.h"
#include "zqprotocolstack/events/traffic/red_lights.h"
#include "zqprotocolstack/events/traffic/speed.h"
#include "zqprotocolstack/events/traffic/turns.h"
#include "zqprotocolstack/events/vehicles/drivers.h"
#include "zqprotocolstack/events/vehicles/passages.h"
#include "zqprotocolstack/events/vehicles/plates.h"

static const char Violation[] =
    R"({"Lane":3,"Speed":60,"Sequence":2,"GroupID":-1,"Object":{"Text":"old"},"Vehicle":{"ObjectID":5},
        "TrafficCar":{"PlateNumber":"A123","PlateColor":"Yellow","LaneType":"TidalLane"},"NonMotor":{"ObjectID":6},
        "Custom":{"GPS":{"Speed":2.5},"IsStrictArea":true,"RegionInfo":{"SpeedLimit":[40,80],"Code":"c"}},
        "Class":"City","DetectRegion":[[1,2],[3],[5,6]],"IsExistAlarmRecord":true,"AlarmRecordPath":"r.avi",
        "RuleID":9,"SpeedLimit":[60,120],"Direction":["TurnLeft","Straight","Back"],"RedLightUTC":0,"RedLightUTCMS":500,
        "InitialUTC":1.5,"ViolationSnapSource":13})";

template <class T> static std::string Shared(const T& r) {
  return Values(r.Lane, r.Object.Text, r.Object.MainColor, r.FileInfo.GroupID, r.CommInfo.FTPPath, r.Action,
                r.PictureIndex);
}
static const std::string Overridden = Values(3, "A123", 0xFFFF0000, "4294967295 /ftp/1 2 2");
static const std::string Kept = Values(3, "old", 0xFEFEFC00, "4294967295 /ftp/1 2 2");

TEST(TrafficEvents, Turns) {
  EventContext event = Notification();
  const auto light = Structure<DEV_EVENT_TRAFFICRUNREDLIGHT_INFO>(256, event, Violation);
  EXPECT_EQ(Shared(*light), Overridden);
  EXPECT_EQ(Values(light->DirectionNum, light->Direction[0], light->Direction[2], light->RedLightUTC.Year,
                   light->RedLightUTC.Millisecond, light->TrafficLightObject->ObjectID),
            "3 2 0 1970 500 0");
  const auto against = Structure<DEV_EVENT_TRAFFICRETROGRADE_INFO>(258, event, Violation);
  EXPECT_EQ(Values(against->Common.RuleID, against->DetectRegion.Num, against->AlarmRecordPath, against->Class,
                   against->HasNonMotor, against->NonMotor.ObjectID),
            "9 2 r.avi 25 1 6");
  const auto left = Structure<DEV_EVENT_TRAFFICTURNLEFT_INFO>(259, event, "{}");
  EXPECT_EQ(Values(left->HasNonMotor, left->Pictures[0].Width, left->SceneImage->IndexInData), "0 30 -1");
  EXPECT_FALSE(left->FullVehicle);
  const auto right = Structure<DEV_EVENT_TRAFFICTURNRIGHT_INFO>(260, event, Violation);
  EXPECT_EQ(Values(right->NonMotor.ObjectID, right->GPS.Speed, right->Speed), "6 2.5 60");
  EXPECT_EQ(Structure<DEV_EVENT_TRAFFICUTURN_INFO>(261, event, Violation)->FullVehicle->ObjectID, 5);
}

TEST(TrafficEvents, Lanes) {
  EventContext event = Notification();
  EXPECT_EQ(Shared(*Structure<DEV_EVENT_TRAFFICOVERLINE_INFO>(257, event, Violation)), Overridden);
  EXPECT_EQ(Shared(*Structure<DEV_EVENT_TRAFFICWRONGROUTE_INFO>(265, event, Violation)), Overridden);
  EXPECT_EQ(Shared(*Structure<DEV_EVENT_TRAFFICCROSSLANE_INFO>(266, event, Violation)), Kept);
  EXPECT_EQ(Shared(*Structure<DEV_EVENT_TRAFFICOVERYELLOWLINE_INFO>(267, event, Violation)), Overridden);
  EXPECT_EQ(Shared(*Structure<DEV_EVENT_TRAFFICDRIVINGONSHOULDER_INFO>(268, event, Violation)), Overridden);
  EXPECT_EQ(Shared(*Structure<DEV_EVENT_TRAFFICYELLOWPLATEINLANE_INFO>(270, event, Violation)), Overridden);
  const auto priority = Structure<DEV_EVENT_TRAFFICPEDESTRAINPRIORITY_INFO>(271, event, Violation);
  EXPECT_EQ(Shared(*priority) + " " + Values(priority->InitialUTC), Kept + " 1.5");
}

TEST(TrafficEvents, SpeedAndParking) {
  EventContext event = Notification();
  event.VideoPath = "v.avi";
  event.PtzPresetId = 8;
  const auto fast = Structure<DEV_EVENT_TRAFFICOVERSPEED_INFO>(262, event, Violation);
  EXPECT_EQ(Values(fast->SpeedLimit[0], fast->SpeedLimit[1], fast->VideoPath, fast->HasSceneImage,
                   fast->RegionInfo.SpeedLimit[1], fast->RegionInfo.Code),
            "120 60 v.avi 0 80 c");
  EXPECT_EQ(Structure<DEV_EVENT_TRAFFICUNDERSPEED_INFO>(263, event, Violation)->SpeedLimit[1], 60);
  for (const uint32_t type : {264, 613}) {
    const auto parking = Structure<DEV_EVENT_TRAFFICPARKING_INFO>(type, event, Violation);
    EXPECT_EQ(Shared(*parking), Overridden);
    EXPECT_EQ(Values(parking->PresetID, parking->FTPPath, parking->IsStrictArea, parking->TrafficCar.LaneType,
                     parking->ViolationSnapSource, parking->Pictures[1].Path),
              "8 /ftp/1 1 7 0 ");
  }
}

TEST(TrafficEvents, Vehicles) {
  EventContext event = Notification();
  const auto snap = Structure<DEV_EVENT_TRAFFICMANUALSNAP_INFO>(
      280, event,
      R"({"Object":{"ObjectID":4},"OpenStrobeState":"Manual","VehicleDirection":"Tail","SerialNo":"s",
          "Custom":{"WeighInfo":{"Tare":7}},"ParkingInfo":[{"Status":1,"ParkingNo":"P1"},{"Channel":2}]})");
  EXPECT_EQ(Values(snap->FullObject->ObjectID, snap->OpenStrobeState, snap->VehicleDirection, snap->SerialNo,
                   snap->WeighInfo.Tare, snap->ParkingInfoNum, snap->ParkingInfo[0].Channel,
                   snap->ParkingInfo[0].ParkingNo, snap->ParkingInfo[1].Channel),
            "4 3 2 s 7 2 -1 P1 2");
  EXPECT_EQ(Shared(*Structure<DEV_EVENT_TRAFFICSTAY_INFO>(282, event, Violation)), Kept);
  EXPECT_EQ(Structure<DEV_EVENT_TRAFFICVEHICLEINROUTE_INFO>(283, event, Violation)->Class, 25);
  const auto bus = Structure<DEV_EVENT_TRAFFICVEHICLEINBUSROUTE_INFO>(292, event, "{}");
  EXPECT_EQ(Values(bus->HasNonMotor, bus->NonMotor->ObjectID), "0 0");
  EXPECT_EQ(Structure<DEV_EVENT_TRAFFICBACKING_INFO>(293, event, Violation)->Pictures[0].Width, 30);
  EXPECT_EQ(Structure<DEV_EVENT_TRAFFICPARKINGONYELLOWBOX_INFO>(298, event, R"({"FollowTime":4})")->FollowTime, 4);
  EXPECT_EQ(Shared(*Structure<DEV_EVENT_TRAFFICPASSNOTINORDER_INFO>(316, event, Violation)), Overridden);
  const auto walker = Structure<DEV_EVENT_TRAFFICPEDESTRIANRUNREDLIGHT_INFO>(315, event, Violation);
  EXPECT_EQ(Values(walker->Vehicle->ObjectID, walker->FileInfo.CountInGroup), "5 0");
}

TEST(TrafficEvents, Restrictions) {
  EventContext event = Notification();
  const auto header = std::make_unique<PictureNotificationHeader>();
  header->RelatingVideoInfoNum = 2;
  std::strcpy(header->RelatingVideoInfo[1].VideoPath, "2.avi");
  event.Header = header.get();
  event.Common.PTS = 1234.9;
  const auto pass = Structure<DEV_EVENT_TRAFFICNOPASSING_INFO>(273, event, Violation);
  EXPECT_EQ(Shared(*pass) + " " + Values(pass->PTS), Kept + " 1234");
  const auto plate = Structure<DEV_EVENT_TRAFFICRESTRICTEDPLATE_INFO>(
      310, event, R"({"TriggerType":1,"Mark":2,"FrameSequence":3,"Source":4,"Lane":5})");
  EXPECT_EQ(Values(plate->TriggerType, plate->Mark, plate->FrameSequence, plate->Source, plate->Lane), "1 2 3 4 5");
  const auto line = Structure<DEV_EVENT_TRAFFICOVERSTOPLINE_INFO>(311, event, Violation);
  EXPECT_EQ(Values(line->TrafficLightObject->ObjectID, line->NonMotor.ObjectID, line->HasNonMotor), "0 6 1");
  const auto smoking = Structure<DEV_EVENT_TRAFFICDRIVERSMOKING_INFO>(313, event, R"({"DriverID":"d"})");
  EXPECT_EQ(Values(smoking->DriverID, smoking->RelatingVideoInfoNum, smoking->RelatingVideoInfo[1].VideoPath,
                   smoking->Pictures[0].Width),
            "d 2 2.avi 30");
  EXPECT_EQ(Structure<DEV_EVENT_TRAFFICDRIVERCALLING_INFO>(314, event, "{}")->Pictures[0].Width, 0);
  EXPECT_EQ(Structure<DEV_EVENT_TRAFFICJAMFORBIDINTO_INFO>(355, event, Violation)->Vehicle.ObjectID, 5);
}

TEST(TrafficEvents, Road) {
  EventContext event = Notification();
  const auto jam = Structure<DEV_EVENT_TRAFFICJAM_INFO>(
      27, event,
      R"({"JamLenght":300,"JamRealLength":300,"JamRegionFlag":0,"TrafficCar":{"GroupID":7},
          "Extension":{"EventLongID":"id"}})");
  EXPECT_EQ(Values(jam->JamLenght, jam->JamRealLength, jam->HasJamRegionFlag, jam->FileInfo.GroupID, jam->EventLongID),
            "44 300 1 7 id");
  std::string many = "[{\"ObjectID\":1}";
  for (int i = 1; i < 150; ++i) many += ",{}";
  const auto walker = Structure<DEV_EVENT_TRAFFICPEDESTRAIN_INFO>(
      301, event, R"({"Vehicle":{"Category":"Bus"},"HumanList":[{"ObjectID":8}],"Objects":)" + many + "]}");
  EXPECT_EQ(Values(walker->ObjectsNum, walker->Objects[0].ObjectID, walker->HumanList[0].ObjectID,
                   walker->VehicleCategory, walker->Vehicle->Category),
            "100 1 8 Bus Bus");
  const auto thrown = Structure<DEV_EVENT_TRAFFICTHROW_INFO>(302, event, Violation);
  EXPECT_EQ(Values(thrown->PlateNumber, thrown->SceneImage.IndexInData, thrown->FileInfo.CountInGroup), "A123 -1 0");
  EXPECT_STREQ(Structure<DEV_EVENT_TRAFFICIDLE_INFO>(303, event, "{}")->CommInfo.FTPPath, "/ftp/1");
}
