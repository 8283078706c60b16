#include "config/media/day_night.h"

#include "config/command.h"

namespace Quorin {

static void Map(Fields f, DayNightProfile& r) {
  f("Type", r.Type, ",Electron,Mechanism");
  f("Mode", r.Mode, ",Color,Brightness,BlackWhite,Photoresistor,Gain,AlarmInput,IO");
  f("Delay", r.Delay);
  f("Sensitivity", r.Sensitivity);
}

static void Map(Fields f, VideoInDayNight& r) { MapUsed(f, r.Profiles); }

static void Map(Fields f, OsdLineSpacing& r) { f("OSDLineSpacing", r.OSDLineSpacing); }

void MapTextAlign(Fields f, int32_t& align) {
  static constexpr int32_t Sent[] = {-1, 0, 1, 16, 17, 2, 32, 64, 128, 256};  // by code
  if (f.writing()) return align > 0 && align < 10 ? f.store(Sent[align]) : void();
  if (f.isNull()) return;
  const int32_t sent = f.asInt();
  align = 0;
  for (int32_t code = 1; code < 10; ++code)
    if (Sent[code] == sent) align = code;
}

static void Map(Fields f, EncodeBlendWidget& r) {
  f("EncodeBlend", r.EncodeBlend);
  f("FrontColor", r.FrontColor);
  f("BackColor", r.BackColor);
  MapTextAlign(f["TextAlign"], r.TextAlign);
  f("Rect", r.Rect);
  f("ShowEnterNum", r.ShowEnterNum);
  f("ShowExitNum", r.ShowExitNum);
}

extern const Rows<Command> DayNightCommands = {
    TableRow<VideoInDayNight>("VideoInDayNight", Holds::Lists),
    TableRow<OsdLineSpacing>("VideoWidget2", Holds::Many),
    TableRow<EncodeBlendWidget>("VideoWidgetNumberStat", Holds::Many),
};

}  // namespace Quorin
