#include "zqprotocolstack/events/vehicles/drivers.h"

#include "zqprotocolstack/events/check_event.h"
#include "zqprotocolstack/events/pictures.h"

TEST(DriverEvents, SmokingAndCalling) {
  const auto header = std::make_unique<PictureNotificationHeader>();
  header->RelatingVideoInfoNum = 2;
  std::strcpy(header->RelatingVideoInfo[1].VideoPath, "2.avi");
  EventContext event = Notification();
  event.Header = header.get();
  const auto smoking = Structure<DEV_EVENT_TRAFFICDRIVERSMOKING_INFO>(313, event, R"({"DriverID":"d"})");
  EXPECT_EQ(Values(smoking->DriverID, smoking->RelatingVideoInfoNum, smoking->RelatingVideoInfo[1].VideoPath,
                   smoking->Pictures[0].Width),
            "d 2 2.avi 30");
  EXPECT_EQ(Structure<DEV_EVENT_TRAFFICDRIVERCALLING_INFO>(314, event, "{}")->Pictures[0].Width, 0);
}

TEST(DriverEvents, Tired) {
  EventContext event = Notification();
  auto header = std::make_unique<PictureNotificationHeader>();
  header->RelatingVideoInfoNum = 3;
  std::strcpy(header->RelatingVideoInfo[2].VideoPath, "/3.dav");
  event.Header = header.get();
  event.VideoPath = "/1.dav";
  const auto tired = Structure<DEV_EVENT_TIRED_PHYSIOLOGICAL_INFO>(519, event, R"({"DriverID":"D7"})");
  EXPECT_EQ(Values(tired->Driver.DriverID, tired->Driver.VideoPath, tired->Driver.RelatingVideoInfoNum,
                   tired->Driver.RelatingVideoInfo[2].VideoPath),
            "D7 /1.dav 3 /3.dav");
  const auto change =
      Structure<DEV_EVENT_TRAFFICDRIVERCHANGE_INFO>(621, event, R"({"PrevDriverID":4,"CurDriverID":"E"})");
  EXPECT_EQ(Values(change->PrevDriverID, change->CurDriverID, change->VideoPath), " E /1.dav");
}

TEST(DriverEvents, WithoutBelt) {
  const auto header = std::make_unique<PictureNotificationHeader>();
  Read(Tree(R"({"VideoPath":"v","RelatingVideoInfo":[{"VideoPath":"w"}]})"), *header);
  EventContext event(*header);
  const auto driver =
      Structure<DEV_EVENT_TRAFFIC_DRIVER_NOBELT_INFO>(1024, event, R"({"DriverID":"d","GPS":{"SNR":4}})");
  EXPECT_EQ(Values(driver->DriverID, driver->GPS.SNR, driver->VideoPath, driver->RelatingVideoInfoNum,
                   driver->RelatingVideoInfo[0].VideoPath),
            "d 4 v 1 w");
}

TEST(DriverEvents, Mismatch) {
  static const char data[] =
      R"({"DriverInfo":{"FaceID":"f","Organization":"a"},"CardInfo":{"CardID":"c","Organization":"b"},
          "VehicleInfo":{"Organization":"v"}})";
  const auto card = Structure<DEV_EVENT_DRIVER_MISMATCH_CERTIFICATE_INFO>(1096, data);
  EXPECT_EQ(Values(card->DriverInfo.FaceID, card->CardInfo.CardID, card->CardInfo.Organization), "f c b");
  const auto vehicle = Structure<DEV_EVENT_DRIVER_MISMATCH_VEHICLE_INFO>(1097, data);
  EXPECT_EQ(Values(vehicle->DriverInfo.Organization, vehicle->VehicleInfo.Organization), "a v");
  EXPECT_STREQ(Structure<DEV_EVENT_CERTIFICATE_MISMATCH_VEHICLE_INFO>(1098, data)->CardInfo.CardID, "c");
}
