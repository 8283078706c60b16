/*
 * Checks the bank events by turning an event number and a JSON text into the matching structure
 * and comparing chosen fields. Values that the text lacks, such as the two pictures and the
 * action, come from the event context that Structure supplies.
 */
#include "zqprotocolstack/events/places/banks.h"

#include "zqprotocolstack/events/check_event.h"

TEST(BankEvents, Paste) {
  const auto paste = Structure<DEV_EVENT_PASTE_INFO>(
      4, R"({"DetectRegion":[[1,2],[3],[5,6]],"SpecialRegion":"RegularBlink","Class":"SmokeFire","Count":4})");
  // The incomplete point [3] is dropped and the next one moves up, so index 1 holds [5,6].
  EXPECT_EQ(Values(paste->DetectRegion.Num, paste->DetectRegion.Points[1].y, paste->SpecialRegion, paste->Class),
            "2 6 2 75");
  EXPECT_EQ(Values(paste->Pictures[0].Width, paste->PicturesNum, paste->Count), "30 2 4");
}

TEST(BankEvents, Finance) {
  const char regions[] = R"({"DetectRegion":[[1,2],[3,4]],"HumanDetectRegion":[[5,6]],"Objects":[{"ObjectID":7}]})";
  const auto goods = Structure<DEV_EVENT_FINANCE_CONTRABAND_DETECT_INFO>(769, regions);
  EXPECT_EQ(Values(goods->DetectRegionNum, goods->HumanDetectRegionNum, goods->HumanDetectRegion[0].y,
                   goods->Objects[0].ObjectID, goods->PicturesNum),
            "2 1 6 7 2");
  const auto cash = Structure<DEV_EVENT_FINANCE_CASH_TRANSACTION_INFO>(770, regions);
  // An image that the text leaves out is marked by index -1, not 0.
  EXPECT_EQ(Values(cash->HumanDetectRegion[0].y, cash->SceneImage.IndexInData), "6 -1");
  const auto cabinet = Structure<DEV_EVENT_FINANCIAL_CABINET_ALARM_EVENT_INFO>(
      1075,
      R"({"UserID":"u","AlarmInfo":{"HumiditySensor":{"Value":40.5,"Unit":"%"},"BatteryLowPower":{"Percent":5}}})");
  // Percent is lifted out of the nested BatteryLowPower object, and the absent temperature sensor
  // reads as 0.
  EXPECT_EQ(Values(cabinet->UserID, cabinet->HumiditySensor.Value, cabinet->HumiditySensor.Unit, cabinet->Percent,
                   cabinet->TempSensor.Value),
            "u 40.5 % 5 0");
  EXPECT_EQ(Structure<DEV_EVENT_GOODS_DETECTION_INFO>(829, R"({"ObjectType":"Seal"})")->ObjectType, 3);
}

TEST(BankEvents, BankNote) {
  const auto note = Structure<DEV_EVENT_ANTI_COUNTERFEIT_INFO>(
      1081, R"({"DetectRegion":[[1,2],[3],[7,8]],"Action":"Appear","EventSeq":5,"Object":{"ObjectID":6}})");
  // The text's "Appear" goes to DataAction; Action is the number 2 from the event context.
  EXPECT_EQ(Values(note->DetectRegionNum, note->DetectRegion[1].y, note->DataAction, note->Action, note->EventSeq,
                   note->Object.ObjectID, note->SceneImage.IndexInData),
            "2 8 Appear 2 5 6 -1");
}
