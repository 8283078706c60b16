/*
 * Reads remote devices from JSON, writes them back and converts them between the caller's
 * RemoteDeviceDesc and the RemoteDeviceInfo used for the JSON. The caller lends arrays and longer
 * buffers to a RemoteDeviceDesc through pointers, so these must outlive it. Codes of -1 stand for
 * names that are not recognised, and such names are left out when writing.
 */
#include "zqprotocolstack/records/remote_device.h"

#include "zqprotocolstack/records/check_record.h"
#include "zqprotocolstack/records/remote_device_desc.h"

TEST(RemoteDevice, BothWays) {
  // The list is left open on purpose, so that the input can get two more URLs than the expected
  // output has.
  const std::string urls = R"(["1","2","3","4","5","6","7","8")";
  const std::string input = R"({"Enable":true,"Name":"in","ControlID":"c","MainStreamUrl":"m","ExtraStreamUrl":"e",
      "ServiceType":"MCAST","OptionalExtraUrls":null,"OptionalMainUrls":)" +
                            urls;
  const std::string device = R"({"Name":"n","Enable":true,"Definition":"High","ProtocolType":"Onvif",
      "VideoInputChannels":1,"AudioInputChannels":2,"Address":"a","Port":-3,"UserName":"u","Password":"p",
      "DeviceClass":"dc","DeviceType":"dt","HttpPort":4,"RtspPort":5,"Vendor":"Tarvo","Hint":"Alarm","VendorAbbr":"v",
      "MachineAddress":"ma","SerialNo":"s","Mac":"00:01","HttpsPort":443,"VideoInputs":)";
  Parsed<RemoteDeviceInfo> r(device + "[" + input + R"(,"9","10"]}],"SoftwareVersion":"1.2",
      "ActivationTime":"2024-01-05 03:04:05"})");
  // Ten URLs are given and eight are kept.
  EXPECT_EQ(Values(r->VideoInputCount, r->VideoInputs[0].OptionalMainUrlCount, r->SoftwareVersion, r->Mac,
                   r->ActivationTime.Minute, r->HttpsPort),
            "1 8 1.2 00:01 4 443");
  EXPECT_EQ(Written(*r), Line(device + "[" + input + "]}]}"));  // SoftwareVersion and ActivationTime are only read
  const Parsed<RemoteDeviceDesc> camera(R"({"Name":"n","Address":"camera7.example.com"})");
  EXPECT_TRUE(Has(TreeOf(*camera.record), R"({"Name":"n","Address":"absent"})"));  // a cut address is not written
  // With this record attached, an address that is too long for Address itself survives.
  RemoteDeviceCredentialEx longer = {};
  RemoteDeviceDesc lent = {.CredentialEx = &longer};
  // The short address comes second, to check that nothing of the long one remains in the record
  // used before.
  for (const char* address : {R"({"Address":"camera7.example.com"})", R"({"Address":"10.0.0.1"})"}) {
    Read(Tree(address), lent);
    EXPECT_TRUE(Has(TreeOf(lent), address));
  }
  // A caller who changes Address afterwards gets the new address written, not the one read
  // earlier.
  std::strcpy(lent.Address, "10.0.0.9");
  EXPECT_TRUE(Has(TreeOf(lent), R"({"Address":"10.0.0.9"})"));
}

// If all of the caller's video inputs are blank, the converted device has an array of them, but the count -1.
TEST(RemoteDevice, ConvertsBlankInputsToNone) {
  // make_unique zeroes the array, so all eight inputs are blank.
  const auto inputs = std::make_unique<RemoteVideoInputDesc[]>(8);
  RemoteDeviceDesc device = {.VideoInputCapacity = {1}, .VideoInputs = inputs.get()};
  RemoteDeviceInfo converted = {};
  Arena arena;
  ConvertRemoteDeviceFromNet(device, converted, arena);
  // There is now room for eight inputs, so the 0 expected below comes from the count of -1 and not
  // from a lack of space.
  device.VideoInputCapacity = 8;
  ConvertRemoteDeviceToNet(converted, device);
  EXPECT_EQ(Values(converted.VideoInputCount, uint32_t(device.VideoInputNum)), "-1 0");
}

TEST(RemoteDevice, Names) {
  // The codes are those of ProtocolType, Vendor, Definition and Hint, in this order. "onvif" is
  // recognised in lower case and written as "Onvif", but "high" and "alarm" are not recognised and
  // give -1. A device without inputs is written with VideoInputs null.
  const struct {
    const char* text;
    const char* codes;
    const char* written;
  } cases[] = {
      {R"({"ProtocolType":"Tarvo3","Vendor":"Onvif","Definition":"high","Hint":"alarm"})", "1 22 -1 -1",
       R"({"ProtocolType":"Tarvo3","Vendor":"Onvif","Definition":"absent","Hint":"absent"})"},
      {R"({"ProtocolType":"onvif","Vendor":"Tarvo"})", "122 0 -1 -1", R"({"ProtocolType":"Onvif","Vendor":"Tarvo"})"},
      {R"({"ProtocolType":"private","Vendor":"Hanwha"})", "100 -1 -1 -1",
       R"({"ProtocolType":"Private","Vendor":"absent"})"},
      {R"({"ProtocolType":"Rtsp"})", "-1 -1 -1 -1", R"({"ProtocolType":"absent","VideoInputs":null})"},
  };
  for (const auto& c : cases) {
    const Parsed<RemoteDeviceInfo> r(c.text);
    EXPECT_EQ(Values(r.record->ProtocolType, r.record->Vendor, r.record->Definition, r.record->Hint), c.codes)
        << c.text;
    EXPECT_TRUE(Has(TreeOf(*r.record), c.written));
  }
}
