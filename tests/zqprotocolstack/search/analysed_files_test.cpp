#include "zqprotocolstack/search/analysed_files.h"

#include "zqprotocolstack/search/check_search.h"

TEST(AnalysedFiles, Events) {
  IVSEventFileCondition r = {.dwSize = sizeof r, .Types = 2, .VideoStream = 5, .EventsNum = {-1}, .FlagsNum = {-3}};
  r.Rule = 1;
  r.TimeMode = 2;
  EXPECT_EQ(Json::Write(Sought(0x50008, r)), Line(R"({"Channel":0,"Types":["dav"],"VideoStream":"Extra4","Flags":["*"],
      "DB":{"IVS":{"Rule":"*"}}})"));
  r.Action = 5;
  r.ObjectTypeNum = 2;
  r.ObjectType[0] = 2;
  r.ObjectType[1] = 9;
  EXPECT_TRUE(Has(Sought(0x50008, r), R"({"DB":{"IVS":{"Action":"","ObjectType":["Human",""]}}})"));

  CReqSearch search;
  const auto& file = Found<MEDIAFILE_IVS_EVENT_INFO>(search, 0x50008, R"([{"Type":"jpg","CutLength":4,"Length":9,
      "PicIndex":3,"EventUUIDStr":"e","Events":["CrossLineDetection"],"Summary":{"IVS":{"Rule":"CrossLineDetection",
      "Action":"Leave","ObjectType":"Human","ImageInfo":{"Length":5,"FilePath":"i"},"Center":[6,7]}}}])");
  EXPECT_EQ(Values(file.Type, file.Length, file.Repeat, file.EventUUIDStr, file.Events[0], file.Rule, file.Action,
                   file.ObjectType, file.ImageLength, file.ImagePath, file.Center.x),
            "1 4 3 e 2 2 5 2 5 i 6");
}

TEST(AnalysedFiles, Objects) {
  AnalyseObjectFileCondition r = {.dwSize = sizeof r, .EventsNum = 1, .Type = 6, .TimeMode = 2};
  r.Events[0] = 1;
  EXPECT_EQ(Json::Write(Sought(0x50009, r)),
            Line(R"({"Channel":0,"Flags":["*"],"Events":["*"],"DB":{"AnalyseObject":{"Type":"HumanFace"}}})"));
  r.EventsNum = -1;
  CReqSearch search;
  search.SetCondition({}, 0x50009, &r);
  int length;
  EXPECT_EQ(search.Serialize(&length), nullptr);
  const auto& file = Found<MEDIAFILE_ANALYSE_OBJECT_INFO>(
      search, 0x50009, R"([{"Summary":{"AnalyseObject":{"Type":"HumanFace"}}},{"Channel":2}])");
  EXPECT_EQ(Values(file.ObjectType, (&file)[1].ObjectType), "6 14");
}
