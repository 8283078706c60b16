#include "config/device/identity.h"

#include "config/check_command.h"

TEST(Identity, ClassAndDefinition) {
  Buffer<CFG_DEVICE_CLASS_INFO> device("magicBox.getDeviceClass");
  EXPECT_TRUE(device.parse(R"({"result":true,"params":{"type":"NVR"}})"));
  EXPECT_EQ(Values(device.length, device->nReserved, device->emDeviceClass), "8 0 13");
  EXPECT_FALSE(device.parse(R"({"result":true,"params":null})"));

  Buffer<CFG_PRODUCT_DEFINITION_INFO> product("magicBox.getProductDefinition", 1, 0);
  const std::string head = R"({"result":true,"params":{"definition":)", limit = R"("EncodingResolutionLimit":)";
  EXPECT_TRUE(product.parse(head + R"({"CoaxialAlarm":["MotionAlarm","AlarmBell"],)" + limit + R"([["720P"]]}}})"));
  EXPECT_EQ(Values(product->nCoaxialAlarmCount, product->emCoaxialAlarm[0], product->emCoaxialAlarm[1],
                   product->nEncodingResolutionLimitCount, product->stuEncodingResolutionLimit[9].nResolutions[9]),
            "2 2 0 0 -1");
  EXPECT_TRUE(product.parse(head + "{" + limit + R"([["720P","?"],[]]}}})"));
  const CFG_ENCODING_RESOLUTION_LIMIT_INFO& first = product->stuEncodingResolutionLimit[0];
  EXPECT_EQ(Values(product->nEncodingResolutionLimitCount, first.nResolutionCount, first.nResolutions[0],
                   first.nResolutions[1], first.nResolutions[2]),
            "2 2 27 255 -1");
  EXPECT_FALSE(product.parse(head + "{}}}"));
}

TEST(Identity, Services) {
  Buffer<ServiceList> services("system.listService");
  EXPECT_TRUE(services.parse(R"({"params":{}})"));
  EXPECT_EQ(Values(services.length, services->ServiceNum), "-1 0");
  EXPECT_TRUE(services.parse(R"({"params":{"service":["A","B"]}})"));
  EXPECT_EQ(Values(services.length, services->ServiceNum, services->Services[1]), "16388 2 B");
}
