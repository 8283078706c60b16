/*
 * Checks the X-ray search, whose condition filters either by grade or by the objects found inside,
 * and the records it returns.
 */
#include "zqprotocolstack/search/x_ray_files.h"

#include "zqprotocolstack/search/check_search.h"

TEST(XRayFiles, Both) {
  XRayFileCondition r = {.By = 2, .GradeNum = 1, .Grade = {2}, .InsideNum = 3, .Inside = {1, 93, 200}, .TimeMode = 2};
  for (const char* filter : {R"({"Inside":["Knife","BoxedBeverage",""]})", R"({"Grade":[2]})"}) {
    // By set to 2 selects neither list, so the filter is null although both lists are filled.
    EXPECT_EQ(Json::Write(Sought(0x5000b, r)), Line(R"({"Channel":0,"DB":{"XRayDetection":null}})"));
    XRayFileCondition some = r;
    // The third character tells the expected texts apart: 'I' sets By to 1 for Inside, otherwise
    // it is 0 for Grade.
    some.By = filter[2] == 'I';
    EXPECT_EQ(Json::Write(Sought(0x5000b, some)),
              Line(R"({"Channel":0,"DB":{"XRayDetection":)" + std::string(filter) + "}}"));
  }
  CReqSearch search;
  const auto& file = Found<MEDIAFILE_XRAY_DETECTION_INFO>(
      search, 0x5000b, R"([{"Summary":{"XRayDetection":{"OriginalPath":"o","OriginalLength":1,"Grade":3,
      "Inside":["Knife","?"]}}},{"Summary":{"XRayDetection":{"Grade":2}}}])");
  // Grade 3 is not accepted and gives -1, while 2 passes. The unknown object still counts and is
  // stored as 0.
  EXPECT_EQ(Values(file.OriginalPath, file.OriginalLength, file.Grade, file.InsideNum, file.Inside[0], file.Inside[1],
                   (&file)[1].Grade),
            "o 1 -1 2 1 0 2");
}
