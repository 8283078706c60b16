#include "zqprotocolstack/system/descriptions.h"

#include <algorithm>

#include "Utils/base64.h"
#include "Utils/copy.h"
#include "config/device/identity.h"

namespace Quorin {

constexpr Names ServiceTypeNames = ",Pmwebsite,Ovaline,Tavi,VideoTalk,AppRegister,DevAuth";

void Map(Fields f, LongDeviceTypeInfo& r) {
  f("type", r.type);
  f("type", r.typeEx);
}
void Map(Fields f, NET_OUT_VENDOR_INFO& r) {
  const char* const key = f.has("Vendor") ? "Vendor" : "vendor";
  f(key, r.Vendor);
  f(key, r.VendorEx);
}

void Map(Fields f, NET_OUT_ABROAD_INFO& r) { f("AbroadInfo", r.AbroadInfo, "Unknow,Mainland,Oversea"); }
void Map(Fields f, NET_OUT_DEVICE_CLASS& r) { f("type", r.type, DeviceClassNames); }

void Map(Fields f, NET_IN_SERVICE_TYPE& r) { f("type", r.type, ServiceTypeNames); }
void Map(Fields f, NET_IN_SERVICE_TYPE_CODE& r) {
  f("type", r.type, ServiceTypeNames);
  f("code", r.code);
}

static void Map(Fields f, NET_PERIPHERAL_VERSION_INFO& r) {
  f("Version", r.Version);
  f.inRange("Peripheral", r.Peripheral, 0, 11, 0);
  f("BuildDate", r.BuildDate);
}
void Map(Fields f, NET_OUT_SOFTWARE_VERSION_INFO& r) {
  const Fields version = f["version"];
  version("Version", r.Version);
  version("BuildDate", r.BuildDate);
  version("WebVersion", r.WebVersion);
  version("SecurityBaseLineVersion", r.SecurityBaseLineVersion);
  version("PeripheralVersions", r.PeripheralVersions, r.PeripheralVersionsNum);
  version("AlgorithmTrainingVersion", r.AlgorithmTrainingVersion);
  version("mobileWebVersion", r.mobileWebVersion);
}

static void Map(Fields f, NET_SUB_MODULE_INFO& r) {
  f("ModuleName", r.ModuleName);
  f("HardwareVersion", r.HardwareVersion);
  f("SoftwareVersion", r.SoftwareVersion);
  f("State", r.State, ",Normal,Exception");
}
static void ReadBase64(Fields f, NET_GM_CHIP_UPDATE_INFO& r) {
  char text[sizeof r.Data / 3 * 4 + 5], data[sizeof text];  // large enough to fill r.Data
  SafeStrCopy(f.asText(), text, sizeof text);
  r.DataNum = std::min(Base64Decode(data, text), int32_t(sizeof r.Data));
  std::copy_n(data, r.DataNum, r.Data);
}
void Map(Fields f, NET_OUT_SUB_MODULES& r) {
  const Fields modules = f["subModules"];
  f("subModules", r.subModules, r.subModulesNum);
  for (int i = 0; i < r.subModulesNum; ++i)
    if (modules[i].has("GMChipUpdateInfo")) ReadBase64(modules[i]["GMChipUpdateInfo"], r.GMChipUpdateInfo[i]);
}

void Map(Fields f, NET_OUT_WEB_SERVICE_CAPS& r) {
  f("SupportWebService", r.SupportWebService, r.HasSupportWebService);
  f("SupportLocalWebSource", r.SupportLocalWebSource, r.HasSupportLocalWebSource);
}

}  // namespace Quorin
