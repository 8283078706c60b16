#include "zqprotocolstack/ptz/lens_func.h"

#include "zqprotocolstack/check_request.h"
#include "zqprotocolstack/records/check_record.h"

TEST(LensFunctions, Requests) {
  EXPECT_EQ(Call<CReqLensFuncAdjustFocusRel>({0, 1, 2, -3, 4, {}}),
            "LensFunc.adjustFocusRel " + Line(R"({"Channel":1,"CmdInfo":{"Action":4,"Focus":-3,"Zoom":2}})"));
  CReqLensFuncGetLensInfo info;
  info.SetRequest({}, {5});
  EXPECT_EQ(Call(info), "LensFunc.getLensInfo " + Line(R"({"Channel":5})"));
  EXPECT_TRUE(Accepts(info, R"({"result":true,"params":{"Info":{"Type":6}}})"));
  EXPECT_EQ(info.m_stuOut.Type, 6);
}

TEST(LensFunctions, Parameters) {
  EXPECT_EQ(Written(LensAngleAdjustment{0, -1, 1, 2}), Line(R"({"Channel":-1,"Direction":0,"Velocity":2})"));
  EXPECT_TRUE(Has(TreeOf(LensAngleAdjustment{}), R"({"Direction":-1})"));
  EXPECT_EQ(Written(LensDepthField{0, 1, 0.5}), Line(R"({"Channel":1,"DepthField":0.5})"));
  EXPECT_EQ(Written(LensDepthFieldSpeed{0, 1, 0.5}), Line(R"({"Channel":1,"DepthFieldSpeed":0.5})"));
  EXPECT_EQ(Written(LensFocusAdjustment{0, 1, 2, 3, 4, 5}),
            Line(R"({"Channel":1,"Direction":3,"Mode":5,"Step":4,"Type":2})"));
}

TEST(LensFunctions, Replies) {
  Parsed<LensCaps> caps(R"({"Caps":{"DepthField":1,"AngleAdjust":{"Support":0,"MaxVelocity":2},
      "SceneCorrection":{"Support":true,"Modes":["manual","Auto","Manual"]}}})");
  EXPECT_EQ(Values(caps->DepthField, caps->AngleAdjustSupport, caps->MaxVelocity, caps->SceneCorrectionSupport,
                   caps->ModesNum, caps->Modes[0], caps->Modes[1], caps->Modes[2]),
            "1 1 2 1 3 0 2 1");
  Parsed<LensDepthFieldStatus> status(
      R"({"status":{"Status":"AutoDepthField","DepthField":0.5,"TotalDepthFieldSteps":3}})");
  status.read(Json::Value());
  EXPECT_EQ(Values(status->Status, status->DepthField, status->TotalDepthFieldSteps), "0 0 0");
}
