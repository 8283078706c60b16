#include "zqprotocolstack/events/check_event.h"
#include "zqprotocolstack/events/places/streets.h"
#include "zqprotocolstack/events/places/waste.h"

static const char Data[] =
    R"({"DetectRegion":[[1,2],[3],[4,5]],"Objects":[{"ObjectID":6},{"ObjectID":7}],"Class":"City","PresetID":8,
        "PresetName":"p","SourceID":"s","ViolationDuration":9,"GroupID":10,"SceneImage":{"Length":11},
        "MosaicImage":{"Offset":12},"SecondEvaluation":13,"ShopAddress":"a","VehicleSpeed":14,"Latitude":[1.5,2.5],
        "RuleName":"r","MisReport":true})";

TEST(CityEvents, Violations) {
  EventContext event = Notification();
  const auto shared = [](const auto& r) {
    return Values(r->DetectRegionNum, r->DetectRegion[1].y, r->ObjectsNum, r->Objects[1].ObjectID, r->Class,
                  r->PresetID, r->PresetName, r->SourceID, r->ViolationDuration, r->FileInfo.GroupID,
                  r->SceneImage.Length, r->HasMosaicImage, r->MosaicImage->Offset, r->HasAdvanceImage,
                  r->AdvanceImage->IndexInData, r->SecondEvaluation, r->PicturesNum);
  };
  const std::string all = "2 5 2 7 25 8 p s 9 10 11 1 12 0 -1 13 2";
  EXPECT_EQ(shared(Structure<DEV_EVENT_HOLD_UMBRELLA_INFO>(606, event, Data)), all);
  const auto garbage = Structure<DEV_EVENT_GARBAGE_EXPOSURE_INFO>(607, event, Data);
  EXPECT_EQ(shared(garbage), all);
  EXPECT_EQ(Values(garbage->pstuObjectsEx2[1].ObjectID, garbage->VehicleSpeed, garbage->Latitude[1],
                   garbage->Latitude[2], garbage->MisReport),
            "7 14 2.5 0 1");
  const auto dustbin = Structure<DEV_EVENT_DUSTBIN_OVERFLOW_INFO>(608, event, Data);
  EXPECT_EQ(shared(dustbin) + dustbin->RuleName, all + "r");
  const auto dirt = Structure<DEV_EVENT_DOOR_FRONT_DIRTY_INFO>(609, event, Data);
  EXPECT_EQ(shared(dirt) + dirt->ShopAddress, all + "a");
  EXPECT_EQ(shared(Structure<DEV_EVENT_STREET_SUNCURE_INFO>(839, event, Data)), all);
  EXPECT_EQ(shared(Structure<DEV_EVENT_OUTDOOR_AD_INFO>(840, event, Data)), all);
  const auto pile = Structure<DEV_EVENT_HUDDLE_MATERIAL_INFO>(841, event, Data);
  EXPECT_EQ(shared(pile) + Values(pile->Latitude[0]), all + "1.5");
}

TEST(CityEvents, Parking) {
  EventContext event = Notification();
  event.Common.EventID = 77;
  const struct {
    const char *data, *values;
  } cases[] = {
      {"{}", "1 0 0 0 0"},
      {R"({"Status":2,"PreAlarm":5,"PtzPosition":[1.5,2.5]})", "3 -1 0 0 0"},
      {R"({"Status":0,"PreAlarm":1,"PtzPosition":[1.5,2.5,3.5],"ParkingDuration":6})", "1 1 1 3.5 6"},
  };
  for (const auto& c : cases) {
    const auto r = Structure<DEV_EVENT_CITY_MOTOR_PARKING_INFO>(591, event, c.data);
    EXPECT_EQ(Values(r->Status, r->PreAlarm, r->HasPtzPosition, r->PtzPosition[2], r->ParkingDuration), c.values);
  }
  const auto bicycles = Structure<DEV_EVENT_CITY_NON_MOTOR_PARKING_INFO>(
      592, event, R"({"AlarmNum":4,"NoMotorNum":5,"Objects":)" + ListOf(250, "{}") + "}");
  EXPECT_EQ(Values(bicycles->AlarmNum, bicycles->NoMotorNum, bicycles->ObjectsNum, bicycles->SceneImage.IndexInData),
            "4 5 200 -1");
  const auto vendor = Structure<DEV_EVENT_FLOW_BUSINESS_INFO>(590, event, Data);
  EXPECT_EQ(Values(vendor->DetectRegion.Num, vendor->ViolationDuration, vendor->Objects[1].ObjectID), "2 9 7");
  const auto material = Structure<DEV_EVENT_MATERIALS_STAY_INFO>(595, event, Data);
  EXPECT_EQ(Values(material->EventID, material->PresetName), "77 p");
}
