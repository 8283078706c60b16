#include "zqprotocolstack/system/descriptions.h"

#include "zqprotocolstack/check_request.h"
#include "zqprotocolstack/records/check_record.h"

TEST(Descriptions, Texts) {
  EXPECT_STREQ(Parsed<NET_OUT_SERVICE_CODE>(R"({"code":"c"})")->text, "c");
  Parsed<LongDeviceTypeInfo> type("{\"type\":\"" + std::string(40, 't') + "\"}");
  EXPECT_EQ(Values(std::strlen(type->type), std::strlen(type->typeEx)), "31 40");
  Parsed<NET_OUT_VENDOR_INFO> vendor(R"({"vendor":"v"})");
  EXPECT_EQ(Values(vendor->Vendor, vendor->VendorEx), "v v");
  vendor.read(Tree(R"({"vendor":"v","Vendor":5})"));
  EXPECT_EQ(Values(vendor->Vendor, vendor->VendorEx), " ");
  EXPECT_EQ(Parsed<NET_OUT_ABROAD_INFO>(R"({"AbroadInfo":"Oversea"})")->AbroadInfo, 2);
  EXPECT_EQ(Parsed<NET_OUT_DEVICE_CLASS>(R"({"type":"Radar-CAM"})")->type, 53);
  EXPECT_EQ(Written(NET_IN_SERVICE_TYPE{0, 3}), Line(R"({"type":"Tavi"})"));
  EXPECT_EQ(Written(NET_IN_SERVICE_TYPE_CODE{0, 7, "c"}), Line(R"({"code":"c","type":""})"));
  Parsed<NET_OUT_WEB_SERVICE_CAPS> caps(R"({"SupportWebService":false,"SupportLocalWebSource":true})");
  EXPECT_EQ(Values(caps->SupportWebService, caps->SupportLocalWebSource, caps->HasSupportWebService), "0 1 1");
}

TEST(Descriptions, Versions) {
  Parsed<NET_OUT_SOFTWARE_VERSION_INFO> r(R"({"version":{"Version":"a","BuildDate":"2024-01-05 00:00:00",
      "WebVersion":"b","SecurityBaseLineVersion":"c","PeripheralVersions":[{"Peripheral":12},
      {"Version":"d","Peripheral":11,"BuildDate":"e"}],"AlgorithmTrainingVersion":"f","mobileWebVersion":"g"}})");
  const NET_PERIPHERAL_VERSION_INFO& peripheral = r->PeripheralVersions[1];
  EXPECT_EQ(Values(r->Version, r->BuildDate.Day, r->WebVersion, r->SecurityBaseLineVersion, r->PeripheralVersionsNum,
                   r->PeripheralVersions[0].Peripheral, peripheral.Version, peripheral.Peripheral, peripheral.BuildDate,
                   r->AlgorithmTrainingVersion, r->mobileWebVersion),
            "a 5 b c 2 0 d 11 e f g");

  Parsed<NET_OUT_SUB_MODULES> modules(R"({"subModules":[{"GMChipUpdateInfo":"QUJD"},{"ModuleName":"m",
      "HardwareVersion":"h","SoftwareVersion":"s","State":"Exception","GMChipUpdateInfo":")" +
                                      std::string(800, 'Q') + "\"}]}");
  const NET_SUB_MODULE_INFO& module = modules->subModules[1];
  const NET_GM_CHIP_UPDATE_INFO* const chips = modules->GMChipUpdateInfo;
  EXPECT_EQ(Values(modules->subModulesNum, module.ModuleName, module.HardwareVersion, module.SoftwareVersion,
                   module.State, chips[0].DataNum, chips[0].Data[2], chips[1].DataNum, chips[1].Data[511]),
            "2 m h s 2 3 67 512 4");
}
