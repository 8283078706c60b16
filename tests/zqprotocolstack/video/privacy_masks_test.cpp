#include "zqprotocolstack/video/privacy_masks.h"

#include "check.h"

TEST(PrivacyMasks, PrivacyMasks) {
  const std::string mask = R"({"Index":1,"Enable":5,"Name":"n","ShapeType":"Polygon","Rect":[1,2,3,4],
      "Polygon":[[5,6],[7,8]],"Color":[9,10,11,12],"Mosaic":13,"ShieldZoom":14})";
  const auto page = ReadNew<NET_OUT_PRIVACY_MASKING_PAGE>(R"({"total":40,"PrivacyMasking":)" + ListOf(30, mask) + "}");
  EXPECT_EQ(Values(page->total, page->PrivacyMaskingNum), "40 24");
  EXPECT_EQ(Written(NET_IN_SET_PRIVACY_MASKING{0, 2, page->PrivacyMasking[23]}),
            Line(R"({"channel":2,"PrivacyMasking":)" + mask + "}"));
  EXPECT_EQ(Written(NET_IN_PRIVACY_MASKING_ENABLE{0, 2, {5}}), Line(R"({"channel":2,"Enable":true})"));
}
