#include "zqprotocolstack/video/video_output.h"

#include "Mapping/mask.h"

namespace Quorin {

void Map(Fields f, NET_VIDEO_OUTPUT_CAPS& r) {
  const Fields caps = f["caps"];
  r.dwSize = caps.isNull() ? 0 : sizeof r;
  caps("SetColor", r.bSetColor);
  caps("SetMargin", r.bSetMargin);
  caps("Layers", r.nLayers);
  caps("PowerMode", r.bPowerMode);
  caps("SplitMode", r.bSplitMode);
  MapMask(caps["SetBack"], r.dwSetBack, "Color,Pic");
  caps("BindOutput", r.nBindOutput);
  caps["VideoOutAudio"]("Support", r.bVideoOutAudioSupport);
  MapMask(caps["VideoOutAudio"]["Mode"], r.dwVideoOutAudioMode, "MainCard,SubCard");
}

void Map(Fields f, VideoOutputAdapter& r) {
  if (f.reading()) r.emAdapter = -1;
  f.ifPresent("adapter", r.emAdapter, AnyCase("AUTO,VGA,TV,DVI").writeUnnamedAs(0));
}
void Map(Fields f, NET_VIDEO_OUTPUT_COLOR& r) {
  f("brightness", r.nBrightness);
  f("contrast", r.nContrast);
  f("saturation", r.nSaturation);
  f("hue", r.nHue);
}
void Map(Fields f, NET_VIDEO_OUTPUT_BG_COLOR& r) { f.all("color", r.nColor); }
void Map(Fields f, NET_VIDEO_OUTPUT_MARGIN& r) {
  for (int i = 0; i < 4; ++i) f["Rect"][i].store(int32_t(r.nRect[i]));
}
void Map(Fields f, NET_VIDEO_OUTPUT_SIZE& r) { f.all("size", r.nSize); }

void Map(Fields f, NET_VIDEO_OUTPUT_MODE_INFO& r) {
  f("Width", r.nWidth);
  f("Height", r.nHeight);
  f("BPP", r.nBPP);
  f("Format", r.emFormat, "Auto,TV,VGA,DVI");
  f("RefreshRate", r.nRefreshRate);
  f("PhysicalPort", r.nPhysicalPort);
  f("ScanFormat", r.emScanFormat, "PROGRESSIVE,INTERLACE");
}
void Map(Fields f, VideoOutputHotPlug& r) { f("mode", r.emMode, "HotPlug,Force"); }

}  // namespace Quorin
