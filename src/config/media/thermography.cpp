/*
 * Maps the parameters and replies of requests to thermal cameras, where the data mostly sits in a
 * named object such as "caps" or "presetInfo". The preset, image and region records reuse the
 * overloads and name lists of thermal.h, so a code means the same here as in the settings tables.
 * Capabilities are only read, and lists of names become bit masks.
 */
#include "config/media/thermography.h"

namespace Quorin {

constexpr Names PresetModeNames = ",Default,Indoor,Outdoor";

// Sets the bit 1 << code for a name in the list: "Default" and "Outdoor" have the codes 1 and 3
// and give 2 | 8 = 10. Repeated names change nothing, and anything but an array gives 0. The name
// list must have at most 32 entries, or the shift would leave the mask.
static void ReadMask(Fields list, uint32_t& mask, Names names) {
  mask = 0;
  for (int i = 0; list.isArray() && i < int(list.size()); ++i) mask |= 1u << CodeOf(list[i].asText(), names);
}

void Map(Fields f, ThermographyCaps& r) {
  const Fields caps = f["caps"];
  ReadMask(caps["PresetModes"], r.PresetModes, PresetModeNames);
  ReadMask(caps["PresetColorization"], r.PresetColorization, ThermographyColorizationNames);
  ReadMask(caps["PresetROIModes"], r.PresetROIModes, OptimizedRegionTypeNames);
  caps("Brightness", r.Brightness);
  caps("Sharpness", r.Sharpness);
  caps("EZoom", r.EZoom);
  caps("ThermographyGamma", r.ThermographyGamma);
  caps("SmartOptimizer", r.SmartOptimizer);
  caps("FFCPeriod", r.FFCPeriod);
}

void Map(Fields f, ThermographyPresetInfo& r) {
  const Fields info = f["presetInfo"];
  // Reading takes the value regardless of what the member held before. In writing, INT32_MIN marks
  // a value that the caller didn't set, because 0 may be a real setting.
  if (f.reading() || r.Brightness != INT32_MIN) info("Brightness", r.Brightness);
  if (f.reading() || r.Sharpness != INT32_MIN) info("Sharpness", r.Sharpness);
  Map(info, r.Image);
}

void Map(Fields f, ThermographyOptimizedRegion& r) { f("optimizedRegion", r.Region); }

void Map(Fields f, ThermographySysInfo& r) {
  const Fields info = f["sysInfo"];
  info("SerialNumber", r.SerialNumber);
  info("SoftwareVersion", r.SoftwareVersion);
  info("FirmwareVersion", r.FirmwareVersion);
  info("LibVersion", r.LibVersion);
}

void Map(Fields f, ThermographyPresetMode& r) { f("mode", r.Mode, PresetModeNames); }
void Map(Fields f, ThermographyEnable& r) { f("enable", r.Enable); }

void Map(Fields f, ThermographyLinkVideo& r) {
  f.all("linkVideoChannel", r.LinkVideoChannel);
  f("speed", r.Speed);
}

}  // namespace Quorin
