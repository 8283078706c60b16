#include "config/storage/burning.h"

#include "config/check_command.h"

TEST(Burning, Judicature) {
  const char* lines[] = {
      R"("Case":{"CaseNo":{"OsdEnable":true,"Text":"a"},"DiskNo":{"OsdEnable":true,"Text":"b"},
                 "OfficialMan":{"OsdEnable":true,"Text":"c"},"Position":{"OsdEnable":true,"Text":"d"},
                 "RelatedMan":{"OsdEnable":true,"Text":"e"},"Title":{"OsdEnable":true,"Text":"f"}})",
      R"("CustomCase":[{"OsdEnable":true,"Title":"a","Text":"b"}])",
  };
  for (const std::string line : lines) {
    const std::string record =
        R"({"AttachFileEn":true,"DataCheck":{"OsdEnable":true},"DiskPassword":"d","Password":"p","PasswordLen":1,
            "Period":5,"StartTime":"2024-03-05 07:08:09",)" +
        line;
    EXPECT_EQ(Json::Write(Echo("Judicature", record + "}")), Line(record + R"(,"ExChannels":[)" + record + "}]}"));
  }

  Buffer<CFG_JUDICATURE_INFO> r("Judicature", 2);
  EXPECT_TRUE(r.parse(Reply(R"({"Period":9,"ExChannels":[{"Period":1},{"Period":2},{"Period":3}]})")));
  EXPECT_EQ(Values(r.length, r->nPeriod, r[1].nPeriod, r[1].stuStartTime.dwSize), Values(2 * 7948, 1, 2, 28));
  EXPECT_TRUE(Has(Tree(r.pack())["ExChannels"][1], R"({"Period":2})"));
  EXPECT_TRUE(r.parse(Reply(R"({"ExChannels":[],"Case":{"Title":{"OsdEnable":2},"OfficialMan":{"OsdEnable":2}}})")));
  EXPECT_EQ(Values(r.length, r->stuTitle.bOsdEnable.value, r->stuOfficialMan.bOsdEnable.value), "7948 2 1");
  EXPECT_EQ(Values(r.parse(Reply("null")), r.length), "0 -1");

  r->bCustomCase = true;
  r->nCustomCaseNum.value = -1;
  EXPECT_TRUE(
      Has(Tree(r.pack()), R"({"Case":{"Title":{"OsdEnable":false}},"CustomCase":"absent","StartTime":"absent"})"));
}

TEST(Burning, Plans) {
  Buffer<CFG_BURN_PLAN_INFO> r("BurnPlan", 1, 0);
  EXPECT_TRUE(r.parse("{\"params\":{\"table\":[{\"Recordpack\":\"mp4\",\"Mode\":\"cycle\",\"Devices\":" +
                      ListOf(40, "2") + R"(,"Starttime":"2024-01-02 03:04:05"}]}})"));
  const CFG_BURN_PLAN_ITEM_INFO& plan = r->stuPlans[0];
  EXPECT_EQ(
      Values(uint32_t(r->nPlanNum), uint32_t(plan.nDeviceNum), plan.emRecordPack, plan.emMode, plan.stuStartTime.nHour),
      "1 32 4 3 3");
  r->stuPlans[0].emRecordPack = 9;
  EXPECT_TRUE(Has(Tree(r.pack())[0], R"({"Recordpack":"UNKNOWN","Mode":"Cycle","Channels":"absent"})"));
  r.size -= 1;
  EXPECT_FALSE(r.parse(Reply("[]")));

  Buffer<CFG_MULTI_BURN_INFO> burners("MultiBurn", 2);
  EXPECT_TRUE(burners.parse(Reply(ListOf(3, R"({"Enable":1,"DataCheck":true})"))));
  EXPECT_EQ(Values(burners.length, burners[1].bEnable.value, burners[1].bDataCheck), "536 1431655765 1");
  Buffer<CFG_FILE_MANAGER_GET_CAPS_INFO> files("FileManager.getCaps");
  EXPECT_FALSE(files.parse(R"({"result":true,"params":{"caps":{}}})"));
}
