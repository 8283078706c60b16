/*
 * Checks the street events: shops, waste, parking, violations and buildings. Many of these
 * structures share field names, so one JSON text serves several tests and one generic lambda
 * compares seven structures with the same expected line. Structure combines the text with an event
 * context, which supplies the pictures and, in the parking test, the event number. The remaining
 * cases fix how single and listed objects stand in for each other and where lists are cut.
 */
#include "zqprotocolstack/events/places/streets.h"

#include "zqprotocolstack/events/check_event.h"
#include "zqprotocolstack/events/places/waste.h"

TEST(StreetEvents, Shop) {
  const std::string object = R"("Object":{"ObjectID":7})", objects = "\"Objects\":" + ListOf(250, R"({"ObjectID":8})");
  const struct {
    std::string data;
    // Object and Objects fill in for each other. A lone Object becomes a list of one, and a lone
    // list gives its first entry as Object. When both are sent each keeps its own value, and with
    // neither the first slot still reads 0. The list is cut from 250 to 200.
    const char* numbers;
  } cases[] = {{object + "," + objects, "7 8 200"}, {object, "7 7 1"}, {objects, "8 8 200"}, {"", "0 0 0"}};
  for (const auto& c : cases) {
    const auto r = Structure<DEV_EVENT_SHOP_PRESENCE_INFO>(582, "{" + c.data + "}");
    EXPECT_EQ(Values(r->Object.ObjectID, r->Objects[0].ObjectID, r->ObjectsNum), c.numbers);
  }

  const auto r = Structure<DEV_EVENT_SHOP_PRESENCE_INFO>(
      582, R"({"Class":"City","Longitude":[120.1,30.2,5,7],"MosaicImage":{"Offset":4}})");
  // The fourth number of Longitude must not spill into Latitude, which stays 0.
  EXPECT_EQ(Values(r->Class, r->Longitude[2], r->Latitude[0], r->SceneImage.IndexInData), "25 5 0 -1");
  EXPECT_EQ(Values(r->HasMosaicImage, r->MosaicImage->Offset), "1 4");
  // The pointer can be read even when no image was sent, so the flag, not the pointer, tells
  // whether there is one.
  EXPECT_EQ(Values(r->HasAdvanceImage, r->AdvanceImage->IndexInData), "0 -1");
  EXPECT_EQ(Values(r->PicturesNum, r->Pictures[0].Length, r->PictureIndex), "2 20 2");
}

TEST(StreetEvents, Waste) {
  const auto r = Structure<DEV_EVENT_WASTE_DUMPED_INFO>(
      583, R"({"DetectRegion":[[1,2],[3],null,[4,5]],"CountInGroup":4,"PresetName":"gate"})");
  // Both [3] and null are left out, so [4,5] becomes the second point.
  EXPECT_EQ(Values(r->DetectRegion.Num, r->DetectRegion.Points[1].y, r->PresetName), "2 5 gate");
  EXPECT_EQ(Values(r->FileInfo.GroupID, r->FileInfo.CountInGroup), "0 4");
  EXPECT_EQ(Values(r->PicturesNum, r->Pictures[0].EncryptLKey), "2 long key");
}

// Shared by the parking and violation tests. The values are mostly distinct numbers, so a field
// read from the wrong key shows up in the comparison.
static const char Data[] =
    R"({"DetectRegion":[[1,2],[3],[4,5]],"Objects":[{"ObjectID":6},{"ObjectID":7}],"Class":"City","PresetID":8,
        "PresetName":"p","SourceID":"s","ViolationDuration":9,"GroupID":10,"SceneImage":{"Length":11},
        "MosaicImage":{"Offset":12},"SecondEvaluation":13,"ShopAddress":"a","VehicleSpeed":14,"Latitude":[1.5,2.5],
        "RuleName":"r","MisReport":true})";

TEST(StreetEvents, Parking) {
  EventContext event = Notification();
  // The texts carry no event number, so 77 can reach a structure only through this context.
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
  // AlarmNum and NoMotorNum are taken as sent and need not agree with the number of objects, which
  // is cut to 200.
  EXPECT_EQ(Values(bicycles->AlarmNum, bicycles->NoMotorNum, bicycles->ObjectsNum, bicycles->SceneImage.IndexInData),
            "4 5 200 -1");
  const auto vendor = Structure<DEV_EVENT_FLOW_BUSINESS_INFO>(590, event, Data);
  EXPECT_EQ(Values(vendor->DetectRegion.Num, vendor->ViolationDuration, vendor->Objects[1].ObjectID), "2 9 7");
  const auto material = Structure<DEV_EVENT_MATERIALS_STAY_INFO>(595, event, Data);
  EXPECT_EQ(Values(material->EventID, material->PresetName), "77 p");
}

TEST(StreetEvents, Violations) {
  // Being generic, the lambda accepts each structure that has these field names. A renamed or
  // missing field stops the build rather than failing the test.
  const auto shared = [](const auto& r) {
    return Values(r->DetectRegionNum, r->DetectRegion[1].y, r->ObjectsNum, r->Objects[1].ObjectID, r->Class,
                  r->PresetID, r->PresetName, r->SourceID, r->ViolationDuration, r->FileInfo.GroupID,
                  r->SceneImage.Length, r->HasMosaicImage, r->MosaicImage->Offset, r->HasAdvanceImage,
                  r->AdvanceImage->IndexInData, r->SecondEvaluation, r->PicturesNum);
  };
  // In the order of the lambda: for example "1 12" is the mosaic image with its offset, and "0 -1"
  // the absent advance image.
  const std::string all = "2 5 2 7 25 8 p s 9 10 11 1 12 0 -1 13 2";
  EXPECT_EQ(shared(Structure<DEV_EVENT_HOLD_UMBRELLA_INFO>(606, Data)), all);
  const auto garbage = Structure<DEV_EVENT_GARBAGE_EXPOSURE_INFO>(607, Data);
  EXPECT_EQ(shared(garbage), all);
  // The second object pointer must give the same objects as Objects. Latitude was sent with two
  // numbers, so its third is 0.
  EXPECT_EQ(Values(garbage->pstuObjectsEx2[1].ObjectID, garbage->VehicleSpeed, garbage->Latitude[1],
                   garbage->Latitude[2], garbage->MisReport),
            "7 14 2.5 0 1");
  const auto dustbin = Structure<DEV_EVENT_DUSTBIN_OVERFLOW_INFO>(608, Data);
  // The extra field is appended without a space, so the expected line ends in "2r".
  EXPECT_EQ(shared(dustbin) + dustbin->RuleName, all + "r");
  const auto dirt = Structure<DEV_EVENT_DOOR_FRONT_DIRTY_INFO>(609, Data);
  EXPECT_EQ(shared(dirt) + dirt->ShopAddress, all + "a");
  EXPECT_EQ(shared(Structure<DEV_EVENT_STREET_SUNCURE_INFO>(839, Data)), all);
  EXPECT_EQ(shared(Structure<DEV_EVENT_OUTDOOR_AD_INFO>(840, Data)), all);
  const auto pile = Structure<DEV_EVENT_HUDDLE_MATERIAL_INFO>(841, Data);
  EXPECT_EQ(shared(pile) + Values(pile->Latitude[0]), all + "1.5");
}

TEST(StreetEvents, ShopFronts) {
  const std::string data = R"({"ShopAddress":"a","ViolationDuration":5,"SecondEvaluation":2,"Objects":)" +
                           ListOf(250, R"({"ObjectID":3})") + "}";
  const auto post = Structure<DEV_EVENT_SHOP_WINDOW_POST_INFO>(647, data);
  EXPECT_EQ(Values(post->ShopAddress, post->ViolationDuration, post->SecondEvaluation, post->ObjectsNum,
                   post->Objects[199].ObjectID, post->Pictures->Path),
            "a 5 2 200 3 a.jpg");
  const auto sign = Structure<DEV_EVENT_SHOP_SIGN_ABNORMAL_INFO>(648, data);
  EXPECT_EQ(Values(sign->ObjectsNum, sign->Pictures->EncryptKey), "200 key");
}

TEST(StreetEvents, Buildings) {
  const auto building = Structure<DEV_EVENT_BREAK_RULE_BUILDING_DETECTION_INFO>(
      783, R"({"CameraPtz":{"Position":[10,20],"AngelV":5},"Objects":)" + ListOf(200, R"({"ObjectID":6})") +
               R"(,"PresetID":7})");
  // Two numbers are too few for Position, so it stays 0 although AngelV beside it is read. Both
  // object pointers reach index 127, the last of the 128 objects kept.
  EXPECT_EQ(Values(building->CameraPtz.Position[0], building->CameraPtz.AngelV, building->ObjectsNum,
                   building->Objects[127].ObjectID, building->pstuObjectsEx2[127].ObjectID, building->PresetID),
            "0 5 128 6 6 7");
}
