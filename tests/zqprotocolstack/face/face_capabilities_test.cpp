#include "zqprotocolstack/face/face_capabilities.h"

#include "zqprotocolstack/check_request.h"

TEST(FaceCapabilities, Read) {
  const struct {
    const char* mask;
    const char* state;
  } cases[] = {{"null", "0 0"}, {"0", "1 0"}, {"6", "2 6"}};
  for (const auto& c : cases) {
    NET_FACERECOGNITION_CAPS r = {};
    Read(Tree(std::string(R"({"SupportLiftControlTypes":["Network","CAN"],"FaceBoxColor":{"DefaultColor":[1,2,3]},
                              "SearchObjectTypeMask":)") +
              c.mask + "}"),
         r);
    EXPECT_EQ(Values(r.SearchObjectTypeMaskState, r.SearchObjectTypeMask), c.state);
    EXPECT_EQ(Values(r.LiftControlTypeCount, r.LiftControlTypes[0], r.LiftControlTypes[1], r.FaceBoxDefaultColor.red),
              "2 2 0 0");
  }
}
