#include "zqprotocolstack/peripherals/can_bus.h"

#include "zqprotocolstack/check_request.h"

TEST(CanBus, Calls) {
  EXPECT_EQ(Call<CReqCANInstance>({2}), "CAN.factory.instance " + Line(R"({"channel":2})"));
  EXPECT_EQ(Call<CReqCANDestroy>({}), "CAN.destroy null\n");
  EXPECT_EQ(Call<CReqCANSendData>({8}), "CAN.sendData " + Line(R"({"len":8})"));
  EXPECT_EQ(Call<CReqCANDetach>({}), "CAN.detach null\n");
}
