#include "config/media/matrix_tour.h"

#include "config/check_command.h"

TEST(MatrixTour, LeavesGaps) {
  Buffer<MatrixTourInfo> r("SplitTour");
  EXPECT_TRUE(r.parse(R"({"SplitTour":{"SupportSplit":[1,null,4],"SplitTourInfo":[{"Enable":true,"TourPeriod ":30,
                          "SplitTourQueue":[{"ViewMode":2}]}]}})"));
  EXPECT_EQ(Values(r.length, r->SupportNum.value, r->Support[1], r->Support[2], r->Groups[0].TourPeriod),
            "584 2 0 4 30");
  EXPECT_EQ(r.pack(),
            Line(R"({"SplitTour":{"SupportSplit":[1,0],"SplitTourInfo":[{"Enable":1,"TourPeriod":30,"TourPeriod ":30,
                               "SplitTourQueue":[{"ViewMode":2,"ViewParam":0}]}]}})"));
  Buffer<MatrixTourInfo> spot("SpotMatrix");
  EXPECT_TRUE(spot.parse(R"({"SplitTour":{"SupportSplit":[1]},"SpotMatrix":{"SpotSupportMatrix":[3]}})"));
  EXPECT_EQ(spot.pack(), Line(R"({"SpotMatrix":{"SpotSupportMatrix":[3]}})"));
}
