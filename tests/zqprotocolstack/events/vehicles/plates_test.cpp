#include "zqprotocolstack/events/vehicles/plates.h"

#include "zqprotocolstack/events/check_event.h"
#include "zqprotocolstack/records/check_record.h"

TEST(PlateEvents, Restricted) {
  const auto plate = Structure<DEV_EVENT_TRAFFICRESTRICTEDPLATE_INFO>(
      310, R"({"TriggerType":1,"Mark":2,"FrameSequence":3,"Source":4,"Lane":5})");
  EXPECT_EQ(Values(plate->TriggerType, plate->Mark, plate->FrameSequence, plate->Source, plate->Lane), "1 2 3 4 5");
}

TEST(PlateEvents, Compared) {
  const auto plates = Structure<DEV_EVENT_TRAFFIC_COMPARE_PLATE_INFO>(
      361, R"({"PlateInfo":{"BackPlateNumber":"B2"},"SnapTimeInfo":{"FrontUTC":0,"FrontUTCMS":5},"TriggerType":1})");
  EXPECT_EQ(Values(plates->PlateInfo.BackPlateNumber, plates->FrontUTC.Year, plates->FrontUTC.Millisecond,
                   plates->TriggerType),
            "B2 1970 5 1");
  const auto odd = Structure<DEV_EVENT_VEHICLE_SUSPICIOUS_CAR_INFO>(541, R"({"Vehicle":{"ObjectID":5}})");
  EXPECT_EQ(Values(odd->Vehicle.ObjectID, odd->FileInfo.GroupID), "5 0");
}

TEST(PlateEvents, Covered) {
  EXPECT_EQ(Structure<DEV_EVENT_TRAFFIC_PLATE_OCCLUSION_INFO>(779, "{}")->SceneImage->IndexInData, -1);
}

TEST(PlateEvents, Abnormal) {
  const auto plate = Structure<DEV_EVENT_TRAFFIC_PLATE_ABNORMAL_INFO>(
      1110, R"({"UTCMS":250,"Vehicle":null,"TrafficCar":{"PlateNumber":"A1"}})");
  EXPECT_EQ(Values(plate->UTCMS, plate->UTC.Millisecond, plate->Vehicle.ObjectID, plate->TrafficCar.PlateNumber),
            "250 0 0 A1");
}

TEST(PlateEvents, Lists) {
  const std::string car =
      R"({"CarInfo":{"PlateNumber":"A1","MasterOfCar":"a name that is longer","PlateColor":"blue","PlateType":"Other",
          "AuthorityList":{"OpenGate":true},"Location":3,"ControlledType":"FakePlateCar","ControlledRouteID":4}})";
  const TrafficListRecord trusted = Structure<DEV_EVENT_TRAFFIC_TRUST_CAR_INFO>(1177, car)->CarInfo;
  EXPECT_EQ(Values(trusted.dwSize, trusted.szPlateNumber, trusted.szMasterOfCar, trusted.szMasterOfCarEx,
                   trusted.emPlateColor, trusted.nAuthrityNum, trusted.stAuthrityTypes[0].bAuthorityEnable,
                   trusted.bLocationValid, trusted.nLocation, trusted.emControlledType),
            "804 A1 a name that is  a name that is longer 1 1 1 1 3 0");
  const TrafficListRecord suspicious = Structure<DEV_EVENT_TRAFFIC_SUSPICIOUS_CAR_INFO>(1178, car)->CarInfo;
  EXPECT_EQ(Values(suspicious.nAuthrityNum, suspicious.emControlledType, suspicious.nControlledRouteID), "0 7 4");

  const auto written = [](const TrafficListRecord& r, TrafficList list) {
    Json::Value record;
    const Context context{false};
    MapTrafficList(Fields(&record, context), const_cast<TrafficListRecord&>(r), list);
    return record;
  };
  EXPECT_TRUE(Has(written(trusted, TrafficList::Allowed),
                  R"({"AuthorityList":{"OpenGate":true},"BeginTime":"0000-00-00 00:00:00","ControlledType":"absent",
                      "Location":3,"MasterOfCar":"a name that is longer","PlateColor":"Blue","PlateType":"Unknown",
                      "VehicleType":"Other"})"));
  EXPECT_TRUE(Has(written(suspicious, TrafficList::Blocked),
                  R"({"AuthorityList":"absent","ControlledRouteID":4,"ControlledType":"FakePlateCar"})"));
}

TEST(PlateEvents, FrontAndBackPlates) {
  Parsed<FrontBackPlates> plates(R"({"FrontPlateNumber":"A1","FrontPlateColor":"Blue","BackPlateColor":"Purple"})");
  EXPECT_EQ(Values(plates->FrontPlateNumber, plates->FrontPlateColor, plates->BackPlateColor), "A1 1 1");
}
