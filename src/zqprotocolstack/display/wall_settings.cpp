#include "zqprotocolstack/display/wall_settings.h"

#include <bit>

#include "Mapping/mask.h"
#include "Mapping/versions.h"
#include "Texts/resolution.h"

namespace Quorin {

static void Map(Fields f, CollectionTourInfo& r) {
  f("interval", r.interval);
  f("name", r.name);
  f("group", r.group, r.groupNum);
}
void Map(Fields f, MonitorWallStatus& r) {
  f("status", r.status, AnyCase(",Tour,Normal"));
  f("info", r.info);
}

static bool StoreNonEmpty(Fields f, const char* text) {
  if (!text || !text[0]) return false;
  f.store(text);
  return true;
}
bool Map(Fields f, MonitorWallNameExistInput& r) { return StoreNonEmpty(f["name"], r.name); }
void Map(Fields f, MonitorWallNameExistOutput& r) { f("exist", r.exist); }
bool Map(Fields f, MonitorWallNewName& r) {
  f("channel", r.channel);
  return StoreNonEmpty(f["newName"], r.newName);
}

void Map(Fields f, MonitorWallLockStatus& r) { f("lock", r.lock); }
void Map(Fields f, MonitorWallLockInput& r) { f("lock", r.lock); }

static void Map(Fields f, UrlReplaceRecord& r) {
  f("OldUrl", r.OldUrl);
  f("NewUrl", r.NewUrl);
}
bool Map(Fields f, UrlReplaceList& r) {
  f("Urls", r.Urls, r.UrlNum);
  return r.Urls && r.UrlNum;
}

void Map(Fields f, MonitorWallPowerInput& r) {
  f["compositeID"].store(r.compositeID);
  f("output", r.output);
}

void Map(Fields f, MonitorWallQueryInput& r) { f["compositeID"].store(r.compositeID); }
void Map(Fields f, MonitorWallPowerSchedule& r) { MapSections(f["powerSchedule"], r.powerSchedule[0], 8, 6); }
void Map(Fields f, MonitorWallSetPowerScheduleInput& r) {
  f["compositeID"].store(r.compositeID);
  MapSections(f["powerSchedule"], r.powerSchedule[0], 8, 6);
}

static constexpr Names DisplayModeNames = Names("Standard,Highlight,Saving").writeUnnamedAs(0);

void Map(Fields f, DisplayModeInput& r) {
  f["compositeID"].store(r.compositeID);
  f("output", r.output);
  f("Mode", r.Mode, DisplayModeNames);
}
void Map(Fields f, DisplayModeQuery& r) {
  f["compositeID"].store(r.compositeID);
  f("output", r.output);
}
static void Map(Fields f, DisplayModeRow& r) {
  const uint32_t count = f.isArray() ? f.size() : 0;
  r.Modes = count ? static_cast<int32_t*>(f.allocate(count * sizeof *r.Modes)) : nullptr;
  r.ModeNum = r.Modes ? count : 0;
  r.ModesReturned = r.ModeNum.value;
  for (int32_t i = 0; i < r.ModesReturned; ++i) f[i].name(r.Modes[i], DisplayModeNames);
}
void Map(Fields f, DisplayModeList& r) {
  f("Mode", r.Mode, r.RowNum);
  r.RowsReturned = r.RowNum.value;
}

void CReqMonitorWallGetDispMode::GetOutput(DisplayModeList* out) const { CopyVersion(&m_stuOut, out); }

void Map(Fields f, MonitorWallVsyncInput& r) { f("CompositeID", r.CompositeID); }

bool Map(Fields f, MonitorWallAutoAdjustInput& r) {
  f("outputs", r.outputs, r.outputNum);
  return StoreNonEmpty(f["compositeID"], r.compositeID) && r.outputs && r.outputNum;
}

void Map(Fields f, MonitorWallBackgroundColor& r) {
  f("screen", r.screen);
  f("window", r.window);
}
void Map(Fields f, MonitorWallSetBackgroundColorInput& r) {
  f("screen", r.screen);
  f("window", r.window);
}

static void Map(Fields f, MonitorWallWindowInfo& r) {
  f("Enable", r.Enable);
  f("State", r.State, ",Idle,Play,Monitor,Tour");
  f("Netflow", r.Netflow);
  f("Bitrate", r.Bitrate);
  f("Frame", r.Frame);
  f("RealTimeFrame", r.RealTimeFrame);
  f("Compression", r.Compression, ",H.264,MPEG4,MJPEG,SVAC,HIK,H.265");
  r.ResolutionType = ResolutionTypeFromName(f["Resolution"].asText());
  r.Resolution = ExactResolutionFromName(f["Resolution"].asText());
}
bool Map(Fields f, MonitorWallWindowInfoList& r) {
  f.callersArray("info", r.info, r.capacity, r.infoNum);
  return r.info != nullptr;
}
bool Map(Fields f, MonitorWallWindowQuery& r) {
  f["compositeID"].store(r.compositeID);
  return r.compositeID != nullptr;
}

void Map(Fields f, MonitorWallTvInfo& r) {
  constexpr Names names = Names("Off,On").writeUnnamedAs(1);
  const Fields info = f["info"];
  info("decodeChannel", r.decodeChannel, names);
  info("controlID", r.controlID, names);
  info("cameraID", r.cameraID, names);
}

void Map(Fields f, DisplaySignalInput& r) {
  f["compositeID"].store(r.compositeID);
  f("output", r.output);
  f("signal", r.signal, ",Video,VGA,YPbPr,HDMI,DVI,SDI,CVBS");
  f("index", r.index);
}

static constexpr const char* PictureNames = "Brightness,Contrast,Saturation,Shapeness,Denoise";
static constexpr const char* PositionNames = "Brightness,Contrast,HorPosition,VerPosition,Clock";
static constexpr const char* KeyNames = "Menu,Up,Down,Left,Right,FactoryMenu";

bool Map(Fields f, MonitorWallAttrCapsInput& r) {
  f("output", r.output);
  return StoreNonEmpty(f["compositeID"], r.compositeID);
}
static void MapSignal(Fields f, const char* key, MonitorWallAttrCaps::Signal& r, const char* names) {
  MapMask(f.in(key, r.Supported), r.Mask, names);
}
static void Map(Fields f, MonitorWallAttrCaps& r) {
  MapSignal(f, "Video", r.Video, PictureNames);
  MapSignal(f, "YPbPr", r.YPbPr, PictureNames);
  MapSignal(f, "VGA", r.VGA, PositionNames);
  MapSignal(f, "DVI", r.DVI, PositionNames);
  MapSignal(f, "MENU", r.MENU, KeyNames);
}
void Map(Fields f, MonitorWallAttrCapsOutput& r) { f("attributeCaps", r.attributeCaps); }

bool Map(Fields f, MonitorWallAttributeInput& r) {
  constexpr const char* names[] = {PictureNames, PictureNames, PositionNames, PositionNames, KeyNames};
  f("output", r.output);
  f("type", r.type, Names("Video,YPbPr,VGA,DVI,MENU").writeUnnamedAs(0));
  const Fields attributes = f["attribute"];
  attributes.create();
  for (const auto& [key, value] : r.attributes) {
    if (r.type < 0 || r.type > 4 || !std::has_single_bit(key)) continue;
    int32_t bit = std::countr_zero(key);
    attributes.memberAt(0, bit, Names(names[r.type]).omitUnnamed()).store(value);
  }
  return StoreNonEmpty(f["compositeID"], r.compositeID);
}

bool Map(Fields f, MonitorWallBackLightInput& r) {
  f("output", r.output);
  f("mode", r.mode);
  return StoreNonEmpty(f["compositeID"], r.compositeID);
}

}  // namespace Quorin
