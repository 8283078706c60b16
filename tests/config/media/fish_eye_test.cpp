/*
 * Parses fish-eye window layouts, given as one object or as a list of channels, and packs them
 * back.
 */
#include "config/media/fish_eye.h"

#include "config/check_command.h"

TEST(FishEye, Windows) {
  Buffer<FishEyeInfo> r("FishEye", 2, 0);
  EXPECT_TRUE(r.parse(
      Reply(R"({"Position":{"Single":[{"WinID":1},{"WinID":2,"X":-3}],"Panorama":[],"Odd":[]},"CalibrateMode":2})")));
  // Modes follow the sorted names Odd, Panorama, Single; the unknown Odd is still counted, as mode
  // 0.
  EXPECT_EQ(Values(r.length, r->modeCount, r->modes[0].mode, r->modes[1].mode, r->modes[2].mode,
                   r->modes[2].windowCount, r->calibrateMode),
            "1352 3 0 3 6 2 0");
  EXPECT_TRUE(Has(Tree(r.pack())[0], R"({"Position":{"":null,"Panorama":null},"CalibrateMode":"absent"})"));
  EXPECT_EQ(Tree(r.pack()).size(), 2u);
  EXPECT_TRUE(r.parse(Reply(R"([{"Position":[1,2,3]},{},{}])")));
  EXPECT_EQ(Values(r.length, r->modeCount), "2704 0");
}
