#include "config/device/infrared.h"

#include "config/check_command.h"

TEST(Infrared, Boards) {
  Buffer<InfraredBoardTemplateTable> r("InfraredBoardTemplate");
  EXPECT_TRUE(
      r.parse(Reply(R"([{"ID":3,"Category":"TV","Keys":)" + ListOf(200, R"({"Name":"Up","Text":"1"})") + "}]")));
  EXPECT_EQ(Values(r.length, r->TemplateNum.value, r->Templates[0].Category, r->Templates[0].KeyNum.value),
            "197828 1 1 128");
  r->Templates[0].KeyNum.value = 0;
  r->Templates[0].Category = 5;
  EXPECT_EQ(r.pack(), Line(R"([{"Category":"","ID":3,"Name":""}])"));
  EXPECT_TRUE(Has(Echo("InfraredBoard", R"([{"CommPort":4294967295,"TemplateID":2}])")[0],
                  R"({"CommPort":-1,"TemplateID":2})"));
}
