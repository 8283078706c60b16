#include "config/media/channel_settings.h"

#include "config/command.h"

namespace Quorin {

static void Map(Fields f, CFG_INFRARED_SET_INFO& r) {
  f("Mode", r.emMode, ",On,Off,Auto");
  f("Light", r.emLight, ",High,Medium,Low");
}

static void Map(Fields f, CFG_EXTRA_FORMAT_ADAPT& r) {
  f("IPSmooth", r.nIPSmooth);
  if (f.reading()) f("AdaptEnable", r.bAdaptEnable);
  else f["AdaptEnable"].store(int32_t(r.bAdaptEnable != 0));
}
static void Map(Fields f, CFG_NET_AUTO_ADAPT_ENCODE& r) {
  f["MainFormat"][0]("IPSmooth", r.nMainIPSmooth);
  f.all("ExtraFormat", r.stuExtraFormat);
}

static void Map(Fields f, CFG_TS_POINT_INFO& r) {
  f.exactly("Display", r.stuDisplay);
  f.exactly("Screen", r.stuScreen);
}

static void Map(Fields f, CFG_CUSTOM_AUDIO& r) { f("PlateNotInDB", r.szPlateNotInDB); }

static void Map(Fields f, AtmosphereOverlay& r) {
  if (f.reading()) r.EncodeBlend = f["EncodeBlend"].asBool();
  else f("EncodeBlend", r.EncodeBlend);
  f("Mask", r.Mask);
}

static void Map(Fields f, LaserDistMeasureElement& r) {
  f("EncodeBlend", r.EncodeBlend);
  f("Enable", r.Enable);
}

extern const Rows<Command> ChannelSettingCommands = {
    TableRow<CFG_INFRARED_SET_INFO>("InfraredSet", Holds::Many),
    TableRow<CFG_NET_AUTO_ADAPT_ENCODE>("NetAutoAdaptEncode", Holds::Many),
    TableRow<CFG_TS_POINT_INFO>("TSPoint"),
    TableRow<CFG_CUSTOM_AUDIO>("CustomAudio", Holds::One, true),
    TableRow<AtmosphereOverlay>("AtmosphereOSD", Holds::Many),
    TableRow<LaserDistMeasureElement>("LaserDistMeasure", Holds::Many),
};

}  // namespace Quorin
