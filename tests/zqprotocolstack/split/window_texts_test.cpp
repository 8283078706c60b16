#include "zqprotocolstack/split/window_texts.h"

#include "zqprotocolstack/check_request.h"

TEST(WindowTexts, TextsOfWindows) {
  CReqSplitGetOSD get;
  EXPECT_EQ(Call<CReqSplitGetOSD>({0, 1, 2}), "split.getOSD " + Line(R"({"channel":1,"window":2})"));
  const std::string texts = R"([{"Enable":true,"FrontColor":[1,2,3,4],"BackColor":[5,6,7,8],
    "ForegroundRect":[9,10,11,12],"BackgroundRect":[13,14,15,16],"Type":"DateWeekTime","Content":"c","Font":17,
    "TextAlign":"Right","IsRoll":true,"RollMode":"B2T","RollSpeed":18,"Pitch":1.5,"FontType":"f","Pattern":"p"}])";
  EXPECT_TRUE(Accepts(get, R"({"result":true,"params":{"OSD":[{},{"Type":"Clock"}]}})"));
  EXPECT_EQ(Values(get.m_stuOut->OSD[0].Type, get.m_stuOut->OSD[1].Type), "0 255");
  EXPECT_TRUE(Accepts(get, R"({"result":true,"params":{"OSD":)" + texts + "}}"));
  EXPECT_EQ(Values(get.m_stuOut->OSDNum, get.m_stuOut->OSD[0].Type, get.m_stuOut->OSD[0].Pattern), "1 8 p");

  const auto set = std::make_unique<CReqSplitSetOSD>();
  set->m_stuIn.window = 2;
  EXPECT_EQ(Call(*set), "split.setOSD " + Line(R"({"channel":0,"window":2,"OSD":null})"));
  set->m_stuIn.OSDNum = 1;
  set->m_stuIn.OSD[0] = get.m_stuOut->OSD[0];
  EXPECT_EQ(Json::Write(Tree(Sent(*set))["params"]["OSD"]), Line(texts));

  EXPECT_EQ(
      Call<CReqSetWaterMark>({0, 1, "wall", 2, "c", {2}, 3, {4, 5, 6, 7}, 8}),
      "split.setWaterMark " + Line(R"({"compositeID":"wall","window":2,"info":{"content":"c","enable":true,"font":3,
              "frontColor":[4,5,6,7],"rotationAngle":8}})"));
}
