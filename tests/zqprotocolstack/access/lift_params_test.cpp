#include "zqprotocolstack/access/lift_params.h"

#include "zqprotocolstack/check_request.h"

TEST(LiftParams, Lists) {
  AccessNameList names = {0, 7, {}};
  Arena none;
  const Context context{true, &none};
  const Json::Value wrong = Tree(R"({"list":{}})"), right = Tree(R"({"list":["a","b"]})");
  EXPECT_FALSE(Map(Fields(wrong, context), names));
  EXPECT_EQ(names.listNum, 7);
  EXPECT_TRUE(Map(Fields(right, context), names));
  EXPECT_EQ(Values(names.listNum, names.list[1]), "2 b");
}
