#include "zqprotocolstack/devices/light_projector.h"

#include "zqprotocolstack/check_request.h"

TEST(LightProjector, Objects) {
  EXPECT_EQ(Call<CReqLightAdjudtBright>({0, -1}), "Light.adjustBright " + Line(R"({"Level":-1})"));
  CReqProjectorInstance projector;
  int length = 0;
  projector.SetRequest({}, nullptr);
  EXPECT_FALSE(projector.Serialize(&length));
  projector.SetRequest({}, std::string("d").c_str());
  EXPECT_EQ(Call(projector), "projector.factory.instance " + Line(R"({"DeviceID":"d"})"));
  EXPECT_TRUE(Accepts(projector, R"({"result":7})"));
  CReqProjectorRise rise;
  rise.SetRequestInfo({1, 2, projector.GetObject()});
  EXPECT_TRUE(Has(Tree(Sent(rise)), R"({"method":"projector.rise","object":7,"params":null})"));
}
