/*
 * Checks the shop events and the reader for a sold item. The event cases go through Structure with
 * an event number and a JSON text, while PosItem is parsed on its own by the helper for records.
 * The cases show which lists are cut and which are stored whole.
 */
#include "zqprotocolstack/events/places/shops.h"

#include "zqprotocolstack/events/check_event.h"
#include "zqprotocolstack/records/check_record.h"

TEST(ShopEvents, Till) {
  const auto till = Structure<DEV_EVENT_POSEXCHANGE_INFO>(
      566,
      R"({"DealNum":"d","Rect":[1,2,3,4],"FrontColor":[5,6,7,8],"ItemList":)" + ListOf(300, R"({"Price":1.5})") + "}");
  // The item list is sized by its content, so all 300 items are kept and the last index is 299.
  EXPECT_EQ(
      Values(till->DealNum, till->Rect.bottom, till->FrontColor.alpha, till->ItemListNum, till->ItemList[299].Price),
      "d 4 8 300 1.5");
  // With no items the list pointer is null, so the count must be checked before reading an item.
  EXPECT_FALSE(Structure<DEV_EVENT_POSEXCHANGE_INFO>(566, R"({"ItemList":[]})")->ItemList);
}

TEST(ShopEvents, Goods) {
  const auto stack = Structure<DEV_EVENT_DEPOSIT_DETECTION_INFO>(
      615, R"({"SceneType":2,"MaskInfo":{"Length":5},"DetectRegion":[[1,2]],"RegionName":"r"})");
  // SceneType 2 is not accepted and becomes -1. MaskLength comes from the nested MaskInfo object.
  EXPECT_EQ(Values(stack->SceneType, stack->MaskLength, stack->DetectRegion.Num, stack->RegionName,
                   stack->ImageInfo.IndexInData, stack->FileInfo.GroupID),
            "-1 5 1 r -1 0");
  const auto scale = Structure<DEV_EVENT_WEIGHING_PLATFORM_DETECTION_INFO>(
      617, R"({"FruitImage":{"FilePath":"f"},"Candidates":[{"Type":27,"Similarity":90},{"Type":28},{"Type":-1}]})");
  // Type 27 is kept, but 28 and -1 become 0. Such candidates still hold their places, so the count
  // remains 3.
  EXPECT_EQ(Values(scale->CandidatesNum, scale->Candidates[0].Type, scale->Candidates[0].Similarity,
                   scale->Candidates[1].Type, scale->Candidates[2].Type, scale->FruitImage.FilePath),
            "3 27 90 0 0 f");
}

TEST(ShopEvents, Shelf) { EXPECT_EQ(Structure<DEV_EVENT_INTELLI_SHELF_INFO>(631, R"({"Percent":70})")->Percent, 70); }

TEST(ShopEvents, Cigarettes) {
  const auto cigarettes = Structure<DEV_EVENT_CIGARETTE_CASE_DETECTION_INFO>(
      1104, R"({"Class":"Normal","EventID":4,"UTC":3600,"CigaretteCase":)" +
                ListOf(60, R"({"CigaretteType":"t","CigaretteNum":9})") + "}");
  // UTC is given in seconds, so 3600 is hour 1. Of 60 cases 50 fit.
  EXPECT_EQ(Values(cigarettes->Class, cigarettes->EventID, cigarettes->UTC.Hour, cigarettes->CigaretteCaseNum,
                   cigarettes->CigaretteCase[49].CigaretteNum),
            "7 4 1 50 9");
}

TEST(ShopEvents, SoldItems) {
  Parsed<PosItem> item(R"({"Name":"tea","Price":1.5,"Quantity":2,"Amount":3,"Unit":"cup"})");
  EXPECT_EQ(Values(item->Name, item->Price, item->Quantity, item->Amount, item->Unit), "tea 1.5 2 3 cup");
}
