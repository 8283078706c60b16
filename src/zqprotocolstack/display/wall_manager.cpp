#include "zqprotocolstack/display/wall_manager.h"

#include <algorithm>
#include <cstdio>

#include "config/media/split_mode.h"

namespace Quorin {

void Map(Fields f, MonitorWallAddInput& r) { f("monitorWall", r.monitorWall); }
void Map(Fields f, MonitorWallAddOutput& r) { f("channel", r.channel); }

bool Map(Fields f, MonitorWallNames& r) {
  f("names", r.names, r.count);
  return r.count != 0;
}

bool Map(Fields f, MonitorWallEnableQuery& r) {
  if (r.count > 0) f("names", r.names, r.count);
  else f["names"].create();
  return r.count != 0;
}

bool Map(Fields f, MonitorWallEnableList& r) {
  const Fields names = f["names"], enable = f["enable"];
  if (f.reading()) r.count = names.size() == enable.size() ? int32_t(std::min(names.size(), 32u)) : 0;
  for (uint32_t i = 0; i < std::min(uint32_t(r.count), 32u); ++i) {
    MonitorWallEnableItem& item = r.items[i];
    if (f.reading()) item.dwSize = sizeof item;
    Map(names[int(i)], item.name);
    Map(enable[int(i)], item.enable);
  }
  return f.reading() || r.count;
}

static constexpr Names PatternNames = ",Row,Column";

static void MapOsdCaps(Fields f, MonitorWallManagerCaps& r) {
  const Fields time = f["TimeOSD"], subtitles = time["SubtitleCrossScreen"], text = f["TextOSD"], font = f["Font"];
  time("MaxNum", r.TimeOSDMaxNum);
  time("Pattern", r.TimeOSDPattern, r.TimeOSDPatternNum, PatternNames);
  time["LineSpace"]("Support", r.TimeOSDLineSpace);
  subtitles("Support", r.SubtitleCrossScreen);
  subtitles("Mode", r.SubtitleMode, r.SubtitleModeNum, Names(",Horizontal,Vertical"));
  text("MaxNum", r.TextOSDMaxNum);
  text("MaxContentSize", r.TextOSDMaxContentSize);
  text["LineSpace"]("Support", r.TextOSDLineSpace);
  text("Pattern", r.TextOSDPattern, r.TextOSDPatternNum, PatternNames);
  text("RollMode", r.RollMode, r.RollModeNum, Names(",L2R,R2L,T2B,B2T"));
  text("SupportScrolling", r.SupportScrolling);
  text("RollOSDMaxNum", r.RollOSDMaxNum);
  font("Default", r.Font, r.FontNum, Names(",simSun,simHei"));
  font.all("AlphaRange", r.FontAlphaRange);
  font("SupportUpload", r.SupportFontUpload);
  font("FileUploadSizeLimit", r.FontUploadSizeLimit);
  f("TextAlign", r.TextAlign, r.TextAlignNum, Names(",Left,Center,Right"));
  f("MaxNum", r.OSDMaxNum);
  f("Type", r.OSDType, r.OSDTypeNum, Names(",TextOSD,TimeOSD"));
}

static void MapBackgroundCaps(Fields f, MonitorWallManagerCaps& r) {
  f("Format", r.BackgroundFormat, r.BackgroundFormatNum, Names(",jpg,bmp"));
  f("QueryFilePath", r.QueryFilePath);
  f("UpperLimit", r.UpperLimit);
  f("SupportAsyncUpload", r.SupportAsyncUpload);
  f("UploadFilePath", r.UploadFilePath);
  f("DeleteFilePath", r.DeleteFilePath);
  f("FileUploadSizeLimit", r.FileUploadSizeLimit);
}

static void MapWindowCaps(Fields f, MonitorWallManagerCaps& r) {
  f("MinWinWidth", r.MinWinWidth);
  f("MinWinHeight", r.MinWinHeight);
  f("WinAlignX", r.WinAlignX);
  f("WinAlignY", r.WinAlignY);
  f("WinAlignWidth", r.WinAlignWidth);
  f("WinAlignHeight", r.WinAlignHeight);
  f["WinMirrorCaps"]("Support", r.SupportMirror);
  f["WinMirrorCaps"]("MirrorModes", r.MirrorModes, r.MirrorModeNum);
  f["WinFillCaps"]("Support", r.SupportFill);
  f["WinFillCaps"]("FillModes", r.FillModes, r.FillModeNum);
}

void Map(Fields f, MonitorWallManagerCaps& r) {
  f("MonitorWallCount", r.MonitorWallCount);
  f("SupportPostil", r.SupportPostil);
  f("SupportMeetingMode", r.SupportMeetingMode);
  f("SupportCrossDevice", r.SupportCrossDevice);
  MapOsdCaps(f["OSDCaps"], r);
  MapBackgroundCaps(f["BackgroundCaps"], r);
  f["RedundantCaps"]("Support", r.SupportRedundancy);
  MapWindowCaps(f["VOCaps"], r);
  f("Support8192Coordinate", r.Support8192Coordinate);
  f("SupportPhysicalCoordinate", r.SupportPhysicalCoordinate);
}

bool Map(Fields f, MonitorWallCompositeCapsInput& r) {
  char layout[32];
  std::snprintf(layout, sizeof layout, "%dx%d", int(r.layout[0]), int(r.layout[1]));
  f("channels", r.channels, r.count);
  f("layout", layout);
  return r.count > 0 && r.layout[0] > 0 && r.layout[1] > 0;
}

void Map(Fields f, MonitorWallCompositeCapsOutput& r) {
  const Fields caps = f["caps"], modes = caps["Modes"];
  r.modeCount = modes.isArray() ? int32_t(std::min(modes.size(), 64u)) : 0;
  for (int32_t i = 0; i < r.modeCount; ++i) MapSplitMode(modes[i], r.modes[i]);
  caps("MaxFreeWindow", r.MaxFreeWindow);
}

}  // namespace Quorin
