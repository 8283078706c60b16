#include "zqprotocolstack/system/device_states.h"

#include "zqprotocolstack/check_request.h"

TEST(DeviceStates, Read) {
  int32_t ports[3] = {9, 9, 9};
  NET_PORT_MAPPING_STATUS mapping = {.nMaxNum = 2, .pPortMapStatus = ports};
  Read(Tree(R"({"status":{"Working":true,"Status":"Error","InnerAddress":"i","OuterAddress":"o",
                "PortMapStatus":["Failed","Error","Success"]}})"),
       mapping);
  EXPECT_EQ(Values(mapping.Working, mapping.Status, mapping.InnerAddress, mapping.OuterAddress, mapping.nRetNum,
                   ports[0], ports[1], ports[2]),
            "1 2 i o 2 2 0 9");
  const auto caps = std::make_unique<NET_CHANNEL_GETWAY_CAPS>();
  Read(Tree(R"({"caps":[{"isSupportGetWay":true},{"isSupportGetWay":1}],"returnCode":["Ok","Timeout","x"]})"), *caps);
  EXPECT_EQ(Values(caps->nCapsNum, caps->caps[0].isSupportGetWay, caps->caps[1].isSupportGetWay, caps->nReturnCodeNum,
                   caps->returnCode[0], caps->returnCode[1], caps->returnCode[2]),
            "2 0 1 3 1 3 0");
  NET_DEVICE_VERSION_INFO version = {};
  Read(Tree(R"({"version":{"Version":"v","BuildDate":"2024-01-05 03:04:05","WebVersion":"w",
                "SecurityBaseLineVersion":"s"}})"),
       version);
  EXPECT_EQ(Values(version.Version, version.BuildDate.Second, version.WebVersion, version.SecurityBaseLineVersion),
            "v 5 w s");
}
