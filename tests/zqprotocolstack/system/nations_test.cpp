#include "zqprotocolstack/system/nations.h"

#include "check.h"

TEST(Nations, Nations) {
  const auto nations = ReadNew<NET_NATION_INFO_LIST>(R"({"NationInfo":[{"Country":"c","Abbreviation":"abcd",
      "Language":"SimplifiedChinese","VideoStandard":"NTSC","TimeZoneDesc":"t"}]})");
  const NET_NATION_INFO& r = nations->NationInfo[0];
  EXPECT_EQ(Values(nations->NationInfoNum, r.Country, r.Abbreviation, r.Language, r.LongLanguage, r.VideoStandard,
                   r.TimeZoneDesc),
            "1 c abc SimplifiedC SimplifiedChinese 2 t");
  const auto texts = ReadNew<NET_DUAL_WIDTH_TEXT_LIST>(ListOf(60, "\"SimplifiedChinese\""));
  EXPECT_EQ(Values(texts->ShortNum, texts->Short[49], texts->LongNum, texts->Long[49]),
            "50 SimplifiedC 50 SimplifiedChinese");
}
