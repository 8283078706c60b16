#include "zqprotocolstack/events/traffic/red_lights.h"

#include "zqprotocolstack/events/check_event.h"
#include "zqprotocolstack/events/traffic_common.h"

TEST(RedLightEvents, RedLight) {
  EventContext event = Notification();
  event.Common.PTS = 1234.9;
  EXPECT_EQ(Structure<DEV_EVENT_TRAFFICNOPASSING_INFO>(273, event, "{}")->PTS, 1234);
  const auto light = Structure<DEV_EVENT_TRAFFICRUNREDLIGHT_INFO>(
      256, R"({"Direction":["TurnLeft","Straight","Back"],"RedLightUTC":0,"RedLightUTCMS":500})");
  EXPECT_EQ(Values(light->DirectionNum, light->Direction[0], light->Direction[2], light->RedLightUTC.Year,
                   light->RedLightUTC.Millisecond, light->TrafficLightObject->ObjectID),
            "3 2 0 1970 500 0");
  const auto line = Structure<DEV_EVENT_TRAFFICOVERSTOPLINE_INFO>(311, R"({"NonMotor":{"ObjectID":6}})");
  EXPECT_EQ(Values(line->TrafficLightObject->ObjectID, line->NonMotor.ObjectID, line->HasNonMotor), "0 6 1");
  EXPECT_EQ(Structure<DEV_EVENT_TRAFFICJAMFORBIDINTO_INFO>(355, R"({"Vehicle":{"ObjectID":5}})")->Vehicle.ObjectID, 5);
}

TEST(RedLightEvents, YellowLight) {
  EventContext event = Notification();
  const auto r = Structure<DEV_EVENT_TRAFFIC_RUN_YELLOW_LIGHT_INFO>(
      295, event,
      R"({"Object":{"Text":"old","MainColor":[1,2,3,4]},"Vehicle":{},"TrafficCar":{"PlateNumber":"A123","PlateColor":"Gray",
          "PlateType":"Police","VehicleColor":"Purple","GroupID":7,"VehicleSize":"Largesize","Weight":1500.5,
          "DrivingDirection":["N","S","E","W"],"DeviceAddress":"street 1","AverageSpeed":0},"RedLightUTCMS":500,"RedLightMargin":300,"GroupID":4,"CommInfo":{
          "Drivers":[{"ObjectID":5}],"ExhaustPara":{"CO":1500,"Temperature":-2500},
          "Seat":[{"Type":"main","Status":["smoking","NotCalling"],"SafeBelt":"withsafebelt"}],
          "ExtraPlates":[{"Category":"police","Area":[1,2,3,4,5]}]}})");
  EXPECT_EQ(Values(r->Object.Text, r->Object.Category, r->Object.MainColor), Values("A123", "Police", 0x80808000));
  EXPECT_EQ(Values(r->Vehicle.MainColor, r->Vehicle.HasMainColor), Values(0xFEFEFC00, 0));
  EXPECT_EQ(Values(r->FileInfo.GroupID, r->FileInfo.CountInGroup, event.FileInfo.GroupID), "7 2 4");
  EXPECT_EQ(Values(r->RedLightUTC.Year, r->RedLightUTC.Millisecond, r->RedLightMargin), "0 500 44");
  EXPECT_EQ(Values(r->Resolution.Width, r->PictureIndex), "1920 2");

  const TrafficCarInfo& car = r->TrafficCar;
  EXPECT_EQ(Values(car.VehicleSize, car.DrivingDirection[2], car.Direction, car.Weight, car.DeviceAddress),
            "16 E 8 0 street 1");
  EXPECT_EQ(Values(car.Extension->HasAverageSpeed, car.Extension->HasSpaceOcpRatio), "1 0");

  const EVENT_COMM_INFO& more = r->CommInfo;
  EXPECT_EQ(Values(more.FilePath, more.FTPPath, more.BinarizedPlate.IndexInData), "null /ftp/1 -1");
  EXPECT_EQ(Values(more.DriversNum, more.Drivers[0].ObjectID, more.CO, more.Temperature), "1 5 1.5 -2.5");
  EXPECT_EQ(Values(more.Seat[0].Type, more.Seat[0].Smoking, more.Seat[0].Calling, more.Seat[0].SafeBelt), "1 1 2 0");
  EXPECT_FALSE(more.Seat[1].Valid);
  EXPECT_EQ(Values(more.ExtraPlates[0].Category, more.ExtraPlates[0].Area.bottom), "4 4");
}
