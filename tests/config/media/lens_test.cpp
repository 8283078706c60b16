/*
 * Reads zoom and focus profiles into fixed records and packs them again.
 */
#include "config/media/lens.h"

#include "config/check_command.h"

TEST(Lens, ZoomAndFocus) {
  Buffer<VideoInZoomInfo> zoom("VideoInZoom");
  EXPECT_FALSE(zoom.parse(Reply("{}")));
  EXPECT_TRUE(zoom.parse(R"({"result":1,"channel":4,"params":{"table":)" +
                         ListOf(40, R"({"Name":"Night","Speed":-1})") + "}}"));
  EXPECT_EQ(Values(zoom.length, zoom->channel, zoom->ProfileNum.value, zoom->Profiles[31].Name), "520 4 32 2");
  EXPECT_TRUE(Has(Tree(zoom.pack())[0], R"({"Name":"Night","Speed":"absent","ZoomLimit":"absent"})"));
  // One more than the 32 profiles that fit, so packing fails. A buffer smaller than one record
  // gives null instead, even with this count still set.
  zoom->ProfileNum.value = 33;
  EXPECT_EQ(zoom.pack(), "failed");
  zoom.size = 10;
  EXPECT_EQ(zoom.pack(), "null\n");

  Buffer<VideoInFocusInfo> focus("VideoInFocus");
  EXPECT_TRUE(focus.parse(Reply(R"([{"FocusLimitSelectMode":"Auto"},{"FocusLimitSelectMode":"auto"},{}])")));
  // Auto and auto are different names here; the lower-case one gives 2 and is not written back.
  EXPECT_EQ(Values(focus->Profiles[0].FocusLimitSelectMode, focus->Profiles[1].FocusLimitSelectMode,
                   focus->Profiles[2].FocusLimitSelectMode),
            "1 2 0");
  EXPECT_TRUE(Has(Tree(focus.pack())[1], R"({"FocusLimitSelectMode":"absent"})"));
}
