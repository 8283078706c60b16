/*
 * Reads a video object and checks that surplus numbers in its box and centre do no harm.
 */
#include "zqprotocolstack/records/object.h"

#include "zqprotocolstack/records/check_record.h"

TEST(Object, Fields) {
  Parsed<VideoObjectFull> r(R"({"Action":"merge","BoundingBox":[1,2,3,-4,5],"Center":[6,7,8],"MainColor":[1,2,3],
      "LowerBodyColor":[255,0,0,255],"StartTimeStamp":{"UTC":0,"UTCMS":250},"TimeType":"relative","CategoryType":0,
      "Person":{"Direction":"lefttoright"},"SynopsisExtra":{"Direction":[[1,2],[3,4]]}})");
  // LowerBodyColor packs four numbers into four bytes: 255 + 255 * 2^24 = 4278190335. UTC 0 counts
  // as a time, so the year is 1970 and not 0.
  EXPECT_EQ(Values(r->Action, int64_t(r->BoundingBox.bottom), r->Center.y, r->MainColor, r->HasMainColor,
                   r->LowerBodyColor, r->StartTimeStamp.Year, r->StartTimeStamp.Millisecond, r->CurrentTimeStamp.Year,
                   r->TimeType, r->CategoryType, r->PersonDirection, r->SynopsisEnd.y, r->Image.IndexInData),
            "7 -4 7 4278123520 0 4278190335 1970 250 0 1 1 0 4 -1");
}
