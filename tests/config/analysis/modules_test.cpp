#include "config/analysis/modules.h"

#include "config/check_command.h"

TEST(Modules, ReadAndWritten) {
  Buffer<AnalyseModuleList> r("VideoAnalyseModule");
  EXPECT_FALSE(r.parse(R"({"result":false,"params":{"table":[{}]}})"));
  EXPECT_FALSE(r.parse(Reply(R"([[{"Type":"Human"}],[]])")));  // a list for each channel
  EXPECT_TRUE(r.parse(Reply(R"([{"Type":"FourtyLettersAndMore","DetectRegion":[[1,2],[5],[3,4]],"Backgroud":"x",
      "ExcludeRegion":[[[1,2]],[]],"MovingStep":3,"Category":["bus",3,"x"],"LengthFilter":{"MeasureMode":"pixel"},
      "SizeFilter":{"Type":"byratio","MinSize":[5],"MinArea":4,"ByRatio":true,"MaxRatio":0.5},
      "SpecialDetectRegion":[{"SpecialRegion":[[1,2]],"Property":["highlight","x"]}],"ObjectImageSize":{"Width":3},
      "ObjectFilter":[{"ObjectType":"Human","SizeFilter":{"MinSize":[1,2]}}]},null])")));
  const AnalyseModule& m = r->Modules[0];
  EXPECT_EQ(Values(r.length, r->ModuleNum, m.ShortType, m.Type, m.DetectRegionNum.value, m.DetectRegion[1].x),
            "289928 2 FourtyLettersAn FourtyLettersAndMore 2 3");
  EXPECT_EQ(Values(m.CategoryNum, m.Category[0], m.Category[1], m.SizeType, m.HasMinSize, m.MinSize[0], m.MinArea),
            "3 3 0 3 1 0 4");
  const Json::Value text = Tree(r.pack())[0];
  EXPECT_TRUE(Has(text, R"({"Type":"FourtyLettersAndMore","Backgroud":"Normal","ExcludeRegion":[[[1,2]],null],
      "MovingStep":3,"Accuracy":"absent","LengthFilter":{"MeasureMode":""},"ObjectImageSize":"absent",
      "SpecialDetectRegion":[{"SpecialRegion":[[1,2]],"Property":["Highlight"]}]})"));
  EXPECT_TRUE(Has(text["SizeFilter"], R"({"Type":"ByRatio","MinSize":[0.0,0.0],"MaxSize":"absent","MaxRatio":0.5,
      "ByArea":"absent","MinArea":4.0,"MaxArea":"absent","MinAreaSize":"absent","CalibrateBoxs":null,"BySize":"absent"})"));
  r->ModuleNum = 17;
  EXPECT_EQ(r.pack(), "failed");
  r->ModuleNum = 0;
  EXPECT_EQ(r.pack(), Line("[]"));
}
