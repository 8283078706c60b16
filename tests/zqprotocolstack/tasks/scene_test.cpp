#include "zqprotocolstack/tasks/check_task.h"

TEST(Tasks, Scene) {
  const auto task = std::make_unique<ANALYSE_TASK_LOCAL_STREAM>();
  ANALYSE_TASK_GLOBAL& global = task->Global;
  const auto area = std::make_unique<ANALYSE_TASK_OBJECT_AREA>();
  global.LanesNum = global.CalibrateAreaNum = 1;
  global.Lanes[0].Enable = 2;
  global.Lanes[0].LeftLineNum = 1;
  global.Lanes[0].LeftLine[0] = {-1, 2};
  global.Lanes[0].LeftLineType = 5;
  global.Lanes[0].RightLineType = 6;
  global.CalibrateArea[0].StaffsNum = 1;
  global.CalibrateArea[0].Staffs[0] = {{-3, 7}, {1, 2}, 1.5, 4};
  area->AreaNum = 1;
  area->Area[0] = {4000000000, 1};
  area->Type = 2;
  global.ObjectArea = area.get();
  global.ObjectAreaNum = 1;
  task->Module.ExcludeRegionNum = 2;
  task->Module.ExcludeRegion[1] = {{1}, {{3, 4}}};
  EXPECT_TRUE(Has(Params(*task), R"({"Global":{
      "Lanes":[{"Enable":2,"LeftLine":[[-1,2]],"LeftLineType":"UpDottedDownSolid","Number":0,"RightLineType":""}],
      "CalibrateArea":[{"Staffs":[{"End":[1,2],"Length":1.5,"Start":[-3,7],"Type":"Cross"}]}],
      "ObjectArea":[{"Area":[[4000000000,1]],"Type":"LEDScreen"}]},"Module":{"ExcludeRegion":[null,[[3,4]]]}})"));
}
