/*
 * Checks the image options of a camera input, including the nested options for normal and night
 * use. One reply carries values that are too large, incomplete or unknown, and the test follows
 * what each becomes in the record and in the text.
 */
#include "config/media/video_in_options.h"

#include "config/check_command.h"

TEST(VideoInOptions, ReadAndWritten) {
  Buffer<VideoInOptionsInfo> r("VideoInOptions", 2);
  const std::string options = R"({"Gain":300,"Mirror":5,"WhiteBalance":"StreetLamp","SignalFormat":"1080sF",
      "BacklightRegion":[1,2,3],"NormalOptions":{"BacklightRegion":[1,2,3,4,5]},"FishEye":{"Center":[10]},
      "NightOptions":{"SwitchMode":2,"WhiteBalance":"sunny"},"FlashControl":{"Mode":3,"Value":9}})";
  EXPECT_TRUE(r.parse(Reply(ListOf(3, options))));
  // Three channels are sent and two fit, 2 * 652 = 1304 bytes. Gain keeps its low 8 bits, 300 -
  // 256 = 44. A region of three numbers gives 0, while from five the first four are used.
  EXPECT_EQ(Values(r.length, r->gain, r->mirror, r->whiteBalance, r->signalFormat, r->backlightRegion.left),
            "1304 44 1 24 5 0");
  EXPECT_EQ(Values(r->normal.backlightRegion.bottom, r->fishEye.centerX, r->fishEye.centerY, r->night.switchMode),
            "4 10 0 2");
  // The outer switchMode is what gets written under "NightOptions", so the text shows 1 although
  // night.switchMode is 2.
  r->switchMode = 1;
  r->signalFormat = 9;
  const Json::Value text = Tree(r.pack());
  EXPECT_EQ(text.size(), 2u);
  EXPECT_TRUE(Has(text[0], R"({"NightOptions":{"SwitchMode":1,"WhiteBalance":"Disable"},"FlashControl":"absent",
      "SignalFormat":"Inside","FishEye":{"Center":[10,0],"CalibrateMode":""}})"));
  EXPECT_FALSE(r.parse("not JSON"));
  // A failed parse sets length to -1 and leaves the record as it was.
  EXPECT_EQ(Values(r.length, r->gain), "-1 44");
}
