#include "zqprotocolstack/video/osd_texts.h"

#include "zqprotocolstack/check_request.h"

TEST(OsdTexts, Add) {
  EXPECT_EQ(Call<CReqAddOSDText>({{0, 1, 2, {3, 4}, "t", 5}}),
            "OSDManager.addText " + Line(R"({"info":{"Channel":[3,4],"Duration":5,"Text":"t","Type":1}})"));
}

TEST(OsdTexts, Caps) {
  NET_OSD_CAPS_INFO caps[3] = {};
  CReqGetOSDManagerCaps get;
  EXPECT_EQ(Call<CReqGetOSDManagerCaps>({0, 1, ""}), "OSDManager.getOSDCaps " + Line(R"({"Channel":1})"));
  get.SetRequest({}, {0, 1, "/"}, {0, 2, caps, 0});
  EXPECT_EQ(Call(get), "OSDManager.getOSDCaps " + Line(R"({"Channel":1,"DateSeparator":"/"})"));
  EXPECT_TRUE(Accepts(get, R"({"result":true,"params":{"caps":[
      {"Channel":1,"SupportChannelTitle":false,"SupportTimeTitle":false,"SupportCustomTitle":false,
       "SupportTimeTitleFormat":["a","b"],"FontSizeRange":[8,16],"SupportFontSizeSetting":true,
       "SupportFontColourSetting":true,"UserDefinedTitle":{"Support":true,"WebExtensionTitleLine":2,
       "SupportFontSizeAlone":true,"SupportFontColorAlone":true}},{"Channel":2},{"Channel":3}]}})"));
  EXPECT_EQ(get.m_stuOut.capsNum, 2);
  const NET_OSD_CAPS_INFO& r = caps[0];
  EXPECT_EQ(Values(r.Channel, r.SupportChannelTitle, r.SupportTimeTitle, r.SupportCustomTitle,
                   r.SupportTimeTitleFormatNum, r.SupportTimeTitleFormat[1], r.FontSizeRangeNum, r.FontSizeRange[1]),
            "1 0 0 0 2 b 2 16");
  EXPECT_EQ(Values(r.UserDefinedTitle.Support, r.UserDefinedTitle.WebExtensionTitleLine,
                   r.UserDefinedTitle.SupportFontSizeAlone, r.UserDefinedTitle.SupportFontColorAlone,
                   r.SupportFontSizeSetting, r.SupportFontColourSetting),
            "1 2 1 1 1 1");
  EXPECT_EQ(Values(caps[1].SupportChannelTitle, caps[1].SupportTimeTitleFormatNum, caps[2].Channel), "1 0 0");
}
