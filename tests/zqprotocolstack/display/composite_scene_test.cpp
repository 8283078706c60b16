#include "zqprotocolstack/display/composite_scene.h"

#include "Mapping/versions.h"
#include "zqprotocolstack/check_request.h"

using namespace Display;

// A window's source tells where its device is.
TEST(CompositeScene, SourceDevice) {
  Arena arena;
  WindowSource source = {};
  Read(
      Tree(
          R"({"DeviceInfo":{"Name":"cam","Address":"2001:db8:85a3::8a2e:370:7334","UserName":"administrator","Password":"a secret phrase of more than 31 characters",
                              "Definition":"High","ProtocolType":"Onvif","Port":80,
                              "VideoInputs":[{"Name":"in","ServiceType":"UDP","OptionalMainUrls":["u"]}]},
                "UniqueChannel":4})"),
      source, &arena);
  const RemoteDeviceDesc& device = source.DeviceInfo;
  EXPECT_EQ(Values(source.UniqueChannel, source.HasDeviceInfo, device.ShortUserName, device.UserName,
                   device.VideoInputNum, device.VideoInputs[0].ServiceType),
            "4 1 adminis administrator 1 2");
  Json::Value text;
  Write(text, source);
  EXPECT_TRUE(Has(text, R"({"UniqueChannel":"absent","Device":"absent","SRect":"absent"})"));
  EXPECT_TRUE(Has(text["DeviceInfo"], R"({"Name":"cam","Address":"2001:db8:85a3::8a2e:370:7334",
      "UserName":"administrator","Password":"a secret phrase of more than 31 characters","Definition":"High",
      "ProtocolType":"Onvif","Port":80,"Vendor":"absent"})"));
  EXPECT_TRUE(
      Has(text["DeviceInfo"]["VideoInputs"][0], R"({"Name":"in","ServiceType":"UDP","OptionalMainUrls":["u"]})"));
}
