#include "zqprotocolstack/display/information_screens.h"

#include <algorithm>

#include "Mapping/current_record.h"
#include "zqprotocolstack/display/programmes.h"

namespace Quorin {

static void Map(Fields f, NET_SCREEN_TIME_INFO& r) {
  f("Enable", r.Enable);
  if (f.reading() || r.DateType <= 3) f.plusOne("DateType", r.DateType, 2);
  f("PlayDates", r.PlayDates, r.PlayDateNum);
  f("OpenTime", r.OpenTime);
  f("CloseTime", r.CloseTime);
}

static void Map(Fields f, NET_SPLIT_SCREEN_INFO& r) {
  f("ScreenId", r.ScreenId);
  f("Rect", r.ScreenRect);
  f("ChildScreenBright", r.ChildScreenBright);
}

static void Map(Fields f, NET_DISPLAY_SCREEN_CFG::SunTime& r) {
  const bool isSet = f.reading() || r.Sunrise || r.Sunset;
  NET_DISPLAY_SCREEN_CFG::SunTime usual = {6, 18};
  NET_DISPLAY_SCREEN_CFG::SunTime& time = isSet ? r : usual;
  f("Sunrise", time.Sunrise);
  f("Sunset", time.Sunset);
}

void Map(Fields f, NET_DISPLAY_SCREEN_CFG& r) {
  f("ID", r.ID);
  if (f.reading()) r.Status = 0;
  const bool hasStatus = f.reading() ? f.has("Status") : r.Status <= 2;
  if (hasStatus) f.plusOne("Status", r.Status, 1);
  f("IsForeverOpen", r.IsForeverOpen);
  f.orNull("Time", r.Time, r.TimeNum);
  f("Bright", r.Bright);
  f("Contrast", r.Contrast);
  f("Saturation", r.Saturation);
  f("Volume", r.Volume);
  f("Width", r.Width);
  f("Height", r.Height);
  f.orNull("SplitScreenList", r.SplitScreenList, r.SplitScreenNum);
  const Fields bright = f["AutoBright"];
  bright("Enable", r.AutoBright);
  bright("LightBright", r.LightBright);
  bright("DarkBright", r.DarkBright);
  bright.all("Time", r.SunTimes);
}

void Map(Fields f, NET_IN_SCREEN_CFG_LIST& r) {
  f["infos"].create();
  for (uint32_t i = 0; r.infos && i < r.count; ++i) {
    const CurrentRecord info(r.infos, i);
    MapAny<NET_DISPLAY_SCREEN_CFG>(f["infos"].memberAt(int(i), info->ID), info.get());
  }
}
void Map(Fields f, NET_IN_SCREEN_ID& r) { f("ScreenID", r.ScreenID); }
void Map(Fields f, NET_OUT_SCREEN_CFG& r) { Map(f["DisplayScreenCfg"], r.DisplayScreenCfg); }
void Map(Fields f, NET_OUT_SCREEN_CFG_LIST& r) { ReadInfos(f["infos"], r.infos, r.capacity, r.count); }

void Map(Fields f, NET_IN_SCREEN_STATUS& r) {
  uint32_t count = std::min(r.GDNum, 170u);
  char codes[170 * 3 + 1] = "";
  for (uint32_t i = 0; i < count && r.Status[i] <= 2; ++i)
    for (uint32_t k = 0; k < 3; ++k) codes[3 * i + k] = r.Status[i] == k ? '1' : '0';
  f("ScreenId", r.ScreenId);
  f("GDNum", count);
  f("Status", codes);
}

template <class Display> static void MapDisplay(Fields info, Display& r) {
  info("DisplayEnable", r.DisplayEnable);
  info("DisplayBlack", r.DisplayBlack);
  info("DisplayLock", r.DisplayLock);
  info("ImageControl", r.ImageControl);
}
void Map(Fields f, DisplayControlInfo& r) {
  f["info"]("CmdType", r.CmdType);
  MapDisplay(f["info"], r);
}
void Map(Fields f, DisplayStateInfo& r) { MapDisplay(f["info"], r); }

}  // namespace Quorin
