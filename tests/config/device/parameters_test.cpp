#include "config/device/parameters.h"

#include "check.h"

TEST(Parameters, Passwords) {
  EXPECT_EQ(Written(PasswordAuth{0, "p"}), Line(R"({"authN":{"mode":"pwd","password":"p"}})"));
  EXPECT_EQ(Written(TypedPasswordAuth{0, 3, "p"}), Line(R"({"type":3,"authN":{"mode":"pwd","password":"p"}})"));
}

TEST(Parameters, States) {
  EXPECT_EQ(Values(ReadNew<StateCode>(R"({"state":1})")->State, ReadNew<StateCode>("{}")->State,
                   ReadNew<StateCode>(R"({"state":-1})")->State),
            "0 1 2");
}
