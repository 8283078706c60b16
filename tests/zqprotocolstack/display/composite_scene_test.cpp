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

// An older caller's window has a shorter source, so all members behind the source come earlier.
TEST(CompositeScene, OlderSource) {
  constexpr size_t newMembers = sizeof(WindowSource) - offsetof(WindowSource, SRect);
  constexpr size_t sourceEnd = offsetof(SceneWindowCompact, Source) + sizeof(WindowSource);
  SceneWindowCompact window = {.dwSize = sizeof window - newMembers, .WindowID = 3};
  window.Source = {.dwSize = sizeof window.Source - newMembers, .VideoChannel = 7};
  window.TourEnable = true;
  char older[2 * sizeof window];
  for (char* each : {older, older + window.dwSize}) {
    std::memcpy(each, &window, sourceEnd - newMembers);
    std::memcpy(each + sourceEnd - newMembers, reinterpret_cast<char*>(&window) + sourceEnd, sizeof window - sourceEnd);
  }
  CompositeSceneInfo scene = {.dwSize = sizeof scene};
  scene.CompactWindows = reinterpret_cast<SceneWindowCompact*>(older);
  scene.CompactWindowNum.value = scene.CompactWindowsReturned = 2;
  Json::Value text;
  Write(text, scene);
  for (int i = 0; i < 2; ++i)
    EXPECT_TRUE(Has(text["Windows"][i], R"({"WindowID":3,"Lock":false,"TourEnable":true,"OSD":"absent"})")) << i;
  EXPECT_EQ(text["Windows"][1]["Source"]["VideoChannel"].asInt(), 7);
}
