/*
 * Reads tour settings and writes them back, both for split screens and for a local monitor. The
 * command name picks the section of the reply, and dwSize limits how far into a monitor record the
 * code may go.
 */
#include "config/media/matrix_tour.h"

#include "config/check_command.h"

TEST(MatrixTour, LeavesGaps) {
  Buffer<MatrixTourInfo> r("SplitTour");
  // The null keeps its slot as 0 so that 4 stays third. The period is read from a key with a
  // trailing space and written under both spellings.
  EXPECT_TRUE(r.parse(R"({"SplitTour":{"SupportSplit":[1,null,4],"SplitTourInfo":[{"Enable":true,"TourPeriod ":30,
                          "SplitTourQueue":[{"ViewMode":2}]}]}})"));
  EXPECT_EQ(Values(r.length, r->SupportNum.value, r->Support[1], r->Support[2], r->Groups[0].TourPeriod),
            "584 3 0 4 30");
  EXPECT_EQ(r.pack(),
            Line(R"({"SplitTour":{"SupportSplit":[1,0,4],"SplitTourInfo":[{"Enable":1,"TourPeriod":30,"TourPeriod ":30,
                               "SplitTourQueue":[{"ViewMode":2,"ViewParam":0}]}]}})"));
  Buffer<MatrixTourInfo> spot("SpotMatrix");
  EXPECT_TRUE(spot.parse(R"({"SplitTour":{"SupportSplit":[1]},"SpotMatrix":{"SpotSupportMatrix":[3]}})"));
  EXPECT_EQ(spot.pack(), Line(R"({"SpotMatrix":{"SpotSupportMatrix":[3]}})"));
}

TEST(MatrixTour, OfALocalMonitor) {
  Buffer<MonitorTourConfig> r("MonitorTour");
  r->dwSize = 8596;  // all masks, but no collections
  for (MonitorTourMask& mask : r->Masks) mask.dwSize = 268;
  const std::string tour = R"("Enable":true,"Interval":5,"Mask":)", masks = R"({"Split3":[3],"Split4A":[1,2]}})";
  EXPECT_TRUE(r.parse(Reply(R"({"Collections":["a"],)" + tour + masks)));
  const MonitorTourMask* mask = r->Masks;
  // The collection is counted but not stored: 85 is the 0x55 fill of the buffer, untouched beyond
  // dwSize.
  EXPECT_EQ(Values(r.length, r->MaskCount, r->CollectionCount, r->Collections[0][0]), "8596 2 1 85");
  EXPECT_EQ(Values(mask[0].SplitMode, mask[0].Values[0], mask[1].SplitMode, mask[1].Count, mask[2].SplitMode),
            Values(10, 3, 4001, 2, 0));
  r->dwSize = sizeof(MonitorTourConfig);
  // The full dwSize brings the collections into reach, and they were not filled, so their count is
  // cleared before packing.
  r->CollectionCount = 0;
  EXPECT_EQ(r.pack(), Line("{" + tour + masks));
}
