// Parameters and replies of requests to thermal cameras, such as their capabilities, presets and system information.
// The library has no request classes for these records; applications define their own classes
// (zqprotocolstack/request.h).
#pragma once
#include "config/media/thermal.h"
#include "zqprotocolstack/records/ranges.h"

namespace Quorin {

struct ThermographyCaps {
  uint32_t dwSize;
  // These are masks: the bit 1 << n is set if the camera supports the code n, and the lowest bit if it sends an unknown
  // name. PresetModes has the codes 1 default, 2 indoor and 3 outdoor, PresetColorization those of
  // ThermographyColorizationNames, and PresetROIModes those of OptimizedRegionTypeNames.
  uint32_t PresetModes, PresetColorization, PresetROIModes;
  ValueRange Brightness, Sharpness, EZoom, ThermographyGamma, SmartOptimizer;
  ValueRangeNP FFCPeriod;  // period of the flat-field correction
};
static_assert(sizeof(ThermographyCaps) == 248);
void Map(Fields f, ThermographyCaps& r);  // for reading only

struct ThermographyPresetInfo {
  uint32_t dwSize;
  int32_t Brightness, Sharpness;  // INT32_MIN is not written
  ThermographyImage Image;
  uint8_t Reserved[244];
};
static_assert(sizeof(ThermographyPresetInfo) == 1576);
void Map(Fields f, ThermographyPresetInfo& r);

struct ThermographyOptimizedRegion {
  uint32_t dwSize;
  OptimizedRegion Region;
};
void Map(Fields f, ThermographyOptimizedRegion& r);

struct ThermographySysInfo {
  uint32_t dwSize;
  char SerialNumber[64], SoftwareVersion[64], FirmwareVersion[64], LibVersion[64];
};
static_assert(sizeof(ThermographySysInfo) == 260);
void Map(Fields f, ThermographySysInfo& r);

struct ThermographyPresetMode {
  uint32_t dwSize;
  int32_t Channel;  // neither read nor written
  int32_t Mode;     // 1 default, 2 indoor, 3 outdoor
};
void Map(Fields f, ThermographyPresetMode& r);

struct ThermographyEnable {
  uint32_t dwSize;
  int32_t Channel;  // neither read nor written
  Bool Enable;
};
void Map(Fields f, ThermographyEnable& r);

struct ThermographyLinkVideo {
  uint32_t dwSize;
  int32_t LinkVideoChannel[2];
  uint8_t Reserved[4];
  double Speed;
};
static_assert(sizeof(ThermographyLinkVideo) == 24);
void Map(Fields f, ThermographyLinkVideo& r);

}  // namespace Quorin
