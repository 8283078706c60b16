#include "zqprotocolstack/video/video_input_caps.h"

#include "Json/value.h"
#include "Mapping/mask.h"
#include "config/media/fish_eye.h"
#include "zqprotocolstack/video/video_input.h"

namespace Quorin {

static void Map(Fields f, VideoInSubArea& r) { f("Rect", r.Rect); }
void Map(Fields f, NET_VIDEOIN_CAPS_INFO& r) {
  const Fields caps = f["caps"];
  MapMask(caps["SignalType"], r.SignalType, "CVBS,SDI,VGA,DVI,HDMI,YPBPR,SFP,KRELT,Dual-Link");
  caps("AutofocusPeak", r.AutofocusPeak);
  caps("ElectricFocus", r.ElectricFocus);
  caps("SyncFocus", r.SyncFocus);
  caps("SetColor", r.SetColor);
  caps("Gain", r.Gain);
  caps("Phase", r.Phase);
  caps("SubAreas", r.SubAreas, r.SubAreasNum);
  if (caps.has("SubAreas")) return;
  r.SubAreasNum = 1;
  r.SubAreas[0].Rect.right = r.SubAreas[0].Rect.bottom = 8191;
}

void Map(Fields f, NET_VIDEOIN_FISHEYE_CAPS& r) {
  f("MountMode", r.MountMode, r.MountModeNum, Names("CeilMode,WallMode,FloorMode").from(1));
  f("CalibrateMode", r.CalibrateMode, r.CalibrateModeNum, FishEyeModeNames);
  f("EPtzCmd", r.EPtzCmd, r.EPtzCmdNum, FishEyeEPtzNames);
  f("Type", r.Type, Names("Chip,Plugin,ChipAndPlugin ").from(1));
}
void Map(Fields f, NET_VIDEOIN_IMAGE_CONTROL_CAPS& r) {
  f("Support", r.Support);
  f("Mirror", r.Mirror);
  f("Flip", r.Flip);
  f("Rotate90", r.Rotate90);
  f("Freeze", r.Freeze);
  f("Stable", r.Stable);
}
void Map(Fields f, NET_VIDEOIN_ZOOM_CAPS& r) {
  f("Support", r.Support);
  f.all("SpeedRange", r.SpeedRange);
  f("DigitalZoomSupport", r.DigitalZoomSupport);
  f.all("ZoomLimitRange", r.ZoomLimitRange);
}
void Map(Fields f, NET_VIDEOIN_RAW_FRAME_TYPE_CAPS& r) { f("List", r.List, r.ListNum); }
void Map(Fields f, NET_VIDEOIN_MODE_CAPS& r) { f("SwitchByDayNight", r.SwitchByDayNight); }

void Map(Fields f, VideoInCapsName& r) { f("Name", r.Name); }

// The records of VideoInCaps.
constexpr struct {
  const char* name;
  size_t offset;
  const RecordType* type;
} Sets[] = {
#define SET(name) \
  { #name, offsetof(VideoInCaps, name), &TypeOf < decltype(VideoInCaps::name)> }
    SET(VideoInFishEye),   SET(VideoImageControl),   SET(VideoInExposure),     SET(VideoInDenoise),
    SET(VideoInBacklight), SET(VideoInWhiteBalance), SET(VideoInDayNight),     SET(VideoInZoom),
    SET(VideoInFocus),     SET(VideoInSharpness),    SET(VideoInColor),        SET(VideoInRawFrameType),
    SET(LightingControl),  SET(VideoInDefog),        SET(LightingMixSolution), SET(VideoInMode),
#undef SET
};

CReqDevVideoInGetCapsEx::CReqDevVideoInGetCapsEx() {
  for (const auto& set : Sets)
    std::memcpy(reinterpret_cast<char*>(&m_stuCaps) + set.offset, &set.type->size, sizeof set.type->size);
}
void* CReqDevVideoInGetCapsEx::GetCapsStruct() {
  for (const auto& set : Sets)
    if (!std::strncmp(set.name, m_stuIn.Name, sizeof m_stuIn.Name))
      return reinterpret_cast<char*>(&m_stuCaps) + set.offset;
  return nullptr;
}
bool CReqDevVideoInGetCapsEx::ParseResult(const Json::Value& root) {
  const Context context{true};
  if (!root["result"].asBool()) return false;
  for (const auto& set : Sets)
    if (!std::strncmp(set.name, m_stuIn.Name, sizeof m_stuIn.Name))
      Fields(root["params"]["caps"][set.name], context).readInto(GetCapsStruct(), *set.type);
  return true;
}

}  // namespace Quorin
