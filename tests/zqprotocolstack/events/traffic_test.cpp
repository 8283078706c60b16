#include "zqprotocolstack/events/check_event.h"
#include "zqprotocolstack/events/traffic_lanes.h"
#include "zqprotocolstack/events/traffic_parking.h"
#include "zqprotocolstack/events/traffic_speed.h"
#include "zqprotocolstack/events/traffic_turns.h"

static const char Data[] =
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
  const auto light = Structure<DEV_EVENT_TRAFFICRUNREDLIGHT_INFO>(256, event, Data);
  EXPECT_EQ(Shared(*light), Overridden);
  EXPECT_EQ(Values(light->DirectionNum, light->Direction[0], light->Direction[2], light->RedLightUTC.Year,
                   light->RedLightUTC.Millisecond, light->TrafficLightObject->ObjectID),
            "3 2 0 1970 500 0");
  const auto against = Structure<DEV_EVENT_TRAFFICRETROGRADE_INFO>(258, event, Data);
  EXPECT_EQ(Values(against->Common.RuleID, against->DetectRegion.Num, against->AlarmRecordPath, against->Class,
                   against->HasNonMotor, against->NonMotor.ObjectID),
            "9 2 r.avi 25 1 6");
  const auto left = Structure<DEV_EVENT_TRAFFICTURNLEFT_INFO>(259, event, "{}");
  EXPECT_EQ(Values(left->HasNonMotor, left->Pictures[0].Width, left->SceneImage->IndexInData), "0 30 -1");
  EXPECT_FALSE(left->FullVehicle);
  const auto right = Structure<DEV_EVENT_TRAFFICTURNRIGHT_INFO>(260, event, Data);
  EXPECT_EQ(Values(right->NonMotor.ObjectID, right->GPS.Speed, right->Speed), "6 2.5 60");
  EXPECT_EQ(Structure<DEV_EVENT_TRAFFICUTURN_INFO>(261, event, Data)->FullVehicle->ObjectID, 5);
}

TEST(TrafficEvents, Lanes) {
  EventContext event = Notification();
  EXPECT_EQ(Shared(*Structure<DEV_EVENT_TRAFFICOVERLINE_INFO>(257, event, Data)), Overridden);
  EXPECT_EQ(Shared(*Structure<DEV_EVENT_TRAFFICWRONGROUTE_INFO>(265, event, Data)), Overridden);
  EXPECT_EQ(Shared(*Structure<DEV_EVENT_TRAFFICCROSSLANE_INFO>(266, event, Data)), Kept);
  EXPECT_EQ(Shared(*Structure<DEV_EVENT_TRAFFICOVERYELLOWLINE_INFO>(267, event, Data)), Overridden);
  EXPECT_EQ(Shared(*Structure<DEV_EVENT_TRAFFICDRIVINGONSHOULDER_INFO>(268, event, Data)), Overridden);
  EXPECT_EQ(Shared(*Structure<DEV_EVENT_TRAFFICYELLOWPLATEINLANE_INFO>(270, event, Data)), Overridden);
  const auto priority = Structure<DEV_EVENT_TRAFFICPEDESTRAINPRIORITY_INFO>(271, event, Data);
  EXPECT_EQ(Shared(*priority) + " " + Values(priority->InitialUTC), Kept + " 1.5");
}

TEST(TrafficEvents, SpeedAndParking) {
  EventContext event = Notification();
  event.VideoPath = "v.avi";
  event.PtzPresetId = 8;
  const auto fast = Structure<DEV_EVENT_TRAFFICOVERSPEED_INFO>(262, event, Data);
  EXPECT_EQ(Values(fast->SpeedLimit[0], fast->SpeedLimit[1], fast->VideoPath, fast->HasSceneImage,
                   fast->RegionInfo.SpeedLimit[1], fast->RegionInfo.Code),
            "120 60 v.avi 0 80 c");
  EXPECT_EQ(Structure<DEV_EVENT_TRAFFICUNDERSPEED_INFO>(263, event, Data)->SpeedLimit[1], 60);
  for (const uint32_t type : {264, 613}) {
    const auto parking = Structure<DEV_EVENT_TRAFFICPARKING_INFO>(type, event, Data);
    EXPECT_EQ(Shared(*parking), Overridden);
    EXPECT_EQ(Values(parking->PresetID, parking->FTPPath, parking->IsStrictArea, parking->TrafficCar.LaneType,
                     parking->ViolationSnapSource, parking->Pictures[1].Path),
              "8 /ftp/1 1 7 0 ");
  }
}
