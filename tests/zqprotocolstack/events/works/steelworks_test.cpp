#include "zqprotocolstack/events/works/steelworks.h"

#include "zqprotocolstack/events/check_event.h"

TEST(SteelworksEvents, Scrap) {
  const auto r = Structure<DEV_EVENT_SCRAPSTEEL_DETECT_INFO>(
      1047, R"({"DetectRegion":{"value":[[1,2]],"cross":"Leave"},"OrgImage":{"Width":1920},
          "ScrapsteelResult":{"Similarity":0.5,"Statistics":[{"Num":3,"AreaRatio":0.25}]}})");
  EXPECT_EQ(Values(r->DetectRegionNum, r->Cross, r->OrgImage.IndexInData, r->OrgImage.Width, r->RenderImage.IndexInData,
                   r->Similarity, r->Statistics[0].Num, r->Statistics[0].AreaRatio, r->PicturesNum),
            "1 3 -1 1920 -1 0.5 3 0.25 2");
  const auto torpedo = Structure<DEV_EVENT_TORPEDO_DETECT_INFO>(
      1074, R"({"GroupID":1,"IndexInGroup":2,"TorpedoInfo":{"IsOverTemp":1,"Temp":1500.5,"BoundingBox":[1,2]}})");
  EXPECT_EQ(
      Values(torpedo->GroupID, torpedo->IndexInGroup, torpedo->IsOverTemp, torpedo->Temp, torpedo->BoundingBox[1]),
      "1 2 0 1500.5 2");
}
