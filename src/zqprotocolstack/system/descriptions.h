// Descriptions of a device: its names, types, serial number, state, vendor, region, versions and modules, the codes of
// its services, and whether it supports web services. The library has no request classes for these records;
// applications define their own classes (zqprotocolstack/request.h).
#pragma once
#include "Mapping/times.h"
#include "zqprotocolstack/request.h"

namespace Quorin {

// A record with one string. `key` is the name of the string in the JSON.
template <Key key, size_t size> struct TextInfo {
  uint32_t dwSize;
  char text[size];
};
template <Key key, size_t size> void Map(Fields f, TextInfo<key, size>& r) { f(key.name, r.text); }
using NET_OUT_SERVICE_CODE = TextInfo<"code", 512>;
using SerialNumberInfo = TextInfo<"sn", 64>;
using DeviceNameInfo = TextInfo<"name", 64>;
using DeviceTypeInfo = TextInfo<"type", 16>;
using DeviceStateInfo = TextInfo<"State", 64>;
using DeviceVersionInfo = One<"version", char[128]>;

struct LongDeviceTypeInfo {  // type and typeEx are the same string, which may be cut in type
  uint32_t dwSize;
  char type[32], typeEx[256];
};
void Map(Fields f, LongDeviceTypeInfo& r);
struct NET_OUT_VENDOR_INFO {  // Vendor and VendorEx are the same string, which may be cut in Vendor
  uint32_t dwSize;
  char Vendor[16], VendorEx[32];
};
void Map(Fields f, NET_OUT_VENDOR_INFO& r);

struct NET_OUT_ABROAD_INFO {
  uint32_t dwSize;
  int32_t AbroadInfo;  // 1 mainland, 2 oversea
};
void Map(Fields f, NET_OUT_ABROAD_INFO& r);
struct NET_OUT_DEVICE_CLASS {
  uint32_t dwSize;
  int32_t type;  // code of DeviceClassNames (config/device/identity.h)
};
void Map(Fields f, NET_OUT_DEVICE_CLASS& r);

struct NET_IN_SERVICE_TYPE {
  uint32_t dwSize;
  int32_t type;  // 1 "Pmwebsite", 2 "Ovaline", 3 "Tavi", 4 "VideoTalk", 5 "AppRegister", 6 "DevAuth"
};
void Map(Fields f, NET_IN_SERVICE_TYPE& r);
struct NET_IN_SERVICE_TYPE_CODE {
  uint32_t dwSize;
  int32_t type;  // code as in NET_IN_SERVICE_TYPE
  char code[512];
};
void Map(Fields f, NET_IN_SERVICE_TYPE_CODE& r);

struct NET_PERIPHERAL_VERSION_INFO {
  char Version[32];
  int32_t Peripheral;  // the number in the JSON (0 to 11), otherwise 0
  char BuildDate[24];
  uint8_t Reserved[228];
};
static_assert(sizeof(NET_PERIPHERAL_VERSION_INFO) == 288);
struct NET_OUT_SOFTWARE_VERSION_INFO {
  uint32_t dwSize;
  char Version[64];
  DateTime BuildDate;
  char WebVersion[16], SecurityBaseLineVersion[64];
  int32_t PeripheralVersionsNum;
  NET_PERIPHERAL_VERSION_INFO PeripheralVersions[32];
  char AlgorithmTrainingVersion[64], mobileWebVersion[128];
};
static_assert(sizeof(NET_OUT_SOFTWARE_VERSION_INFO) == 9584);
void Map(Fields f, NET_OUT_SOFTWARE_VERSION_INFO& r);

struct NET_SUB_MODULE_INFO {
  char ModuleName[32], HardwareVersion[64], SoftwareVersion[64];
  int32_t State;  // 1 normal, 2 exception
  uint8_t Reserved[512];
};
static_assert(sizeof(NET_SUB_MODULE_INFO) == 676);
struct NET_GM_CHIP_UPDATE_INFO {
  uint8_t Data[512];
  int32_t DataNum;
  uint8_t Reserved[1020];
};
static_assert(sizeof(NET_GM_CHIP_UPDATE_INFO) == 1536);
struct NET_OUT_SUB_MODULES {
  uint32_t dwSize;
  int32_t subModulesNum;
  NET_SUB_MODULE_INFO subModules[32];
  NET_GM_CHIP_UPDATE_INFO GMChipUpdateInfo[32];  // GMChipUpdateInfo[i] belongs to subModules[i]
};
static_assert(sizeof(NET_OUT_SUB_MODULES) == 70792);
void Map(Fields f, NET_OUT_SUB_MODULES& r);

struct NET_OUT_WEB_SERVICE_CAPS {
  uint32_t dwSize;
  Bool SupportWebService, SupportLocalWebSource;
  Given32 HasSupportWebService, HasSupportLocalWebSource;
};
void Map(Fields f, NET_OUT_WEB_SERVICE_CAPS& r);

}  // namespace Quorin
