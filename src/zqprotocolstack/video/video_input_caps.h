// The capabilities of a video input: a general record, and further records that are requested by name.
#pragma once
#include "Mapping/points.h"
#include "zqprotocolstack/request.h"
#include "zqprotocolstack/video/image_caps.h"
#include "zqprotocolstack/video/lighting_caps.h"

namespace Quorin {

struct VideoInSubArea {
  Rect64 Rect;
};
struct NET_VIDEOIN_CAPS_INFO {
  uint32_t dwSize;
  uint32_t SignalType;  // bits 0 to 8: CVBS, SDI, VGA, DVI, HDMI, YPbPr, SFP, KRELT, dual link
  int32_t AutofocusPeak, ElectricFocus, SyncFocus, SetColor, Gain, Phase;
  int32_t SubAreasNum;
  uint32_t Reserved;
  VideoInSubArea SubAreas[16];  // coordinates from 0 to 8191; the whole picture if missing
};
static_assert(sizeof(NET_VIDEOIN_CAPS_INFO) == 552);
void Map(Fields f, NET_VIDEOIN_CAPS_INFO& r);
// No request uses this record. Applications can copy capabilities to `caps` with CopyVersion (Mapping/versions.h).
struct NET_OUT_GET_VIDEOIN_CAPS {
  uint32_t dwSize, Reserved;
  NET_VIDEOIN_CAPS_INFO caps;
};

struct NET_VIDEOIN_FISHEYE_CAPS {
  uint32_t dwSize;
  int32_t MountModeNum, MountMode[4];           // 1 ceiling, 2 wall, 3 floor
  int32_t CalibrateModeNum, CalibrateMode[16];  // codes of FishEyeModeNames (config/media/fish_eye.h)
  int32_t EPtzCmdNum, EPtzCmd[64];              // codes of FishEyeEPtzNames (video_input.h)
  int32_t Type;                                 // 1 chip, 2 plug-in, 3 both
};
static_assert(sizeof(NET_VIDEOIN_FISHEYE_CAPS) == 356);
void Map(Fields f, NET_VIDEOIN_FISHEYE_CAPS& r);

struct NET_VIDEOIN_IMAGE_CONTROL_CAPS {
  uint32_t dwSize;
  Bool Support, Mirror, Flip, Rotate90, Freeze;
  int32_t Stable;
};
static_assert(sizeof(NET_VIDEOIN_IMAGE_CONTROL_CAPS) == 28);
void Map(Fields f, NET_VIDEOIN_IMAGE_CONTROL_CAPS& r);

struct NET_VIDEOIN_ZOOM_CAPS {
  uint32_t dwSize;
  Bool Support;
  int32_t SpeedRange[2];
  Bool DigitalZoomSupport;
  int32_t ZoomLimitRange[2];
};
static_assert(sizeof(NET_VIDEOIN_ZOOM_CAPS) == 28);
void Map(Fields f, NET_VIDEOIN_ZOOM_CAPS& r);

struct NET_VIDEOIN_RAW_FRAME_TYPE_CAPS {
  uint32_t dwSize;
  int32_t ListNum;
  char List[16][8];
  uint8_t Reserved[1024];
};
static_assert(sizeof(NET_VIDEOIN_RAW_FRAME_TYPE_CAPS) == 1160);
void Map(Fields f, NET_VIDEOIN_RAW_FRAME_TYPE_CAPS& r);

struct NET_VIDEOIN_MODE_CAPS {
  uint32_t dwSize;
  Bool SwitchByDayNight;
};
static_assert(sizeof(NET_VIDEOIN_MODE_CAPS) == 8);
void Map(Fields f, NET_VIDEOIN_MODE_CAPS& r);

struct VideoInCaps {  // each member has the name by which it is requested
  NET_VIDEOIN_FISHEYE_CAPS VideoInFishEye;
  NET_VIDEOIN_IMAGE_CONTROL_CAPS VideoImageControl;
  NET_VIDEOIN_EXPOSURE_CAPS VideoInExposure;
  NET_VIDEOIN_DENOISE_CAPS VideoInDenoise;
  NET_VIDEOIN_BACKLIGHT_CAPS VideoInBacklight;
  NET_VIDEOIN_WHITEBALANCE_CAPS VideoInWhiteBalance;
  NET_VIDEOIN_DAYNIGHT_CAPS VideoInDayNight;
  NET_VIDEOIN_ZOOM_CAPS VideoInZoom;
  NET_VIDEOIN_FOCUS_CAPS VideoInFocus;
  NET_VIDEOIN_SHARPNESS_CAPS VideoInSharpness;
  NET_VIDEOIN_COLOR_CAPS VideoInColor;
  NET_VIDEOIN_RAW_FRAME_TYPE_CAPS VideoInRawFrameType;
  NET_VIDEOIN_LIGHTING_CONTROL_CAPS LightingControl;
  NET_VIDEOIN_DEFOG_CAPS VideoInDefog;
  NET_VIDEOIN_LIGHTING_MIX_CAPS LightingMixSolution;
  NET_VIDEOIN_MODE_CAPS VideoInMode;
};
struct VideoInCapsName {
  char Name[64];
};
void Map(Fields f, VideoInCapsName& r);

struct CReqDevVideoInGetCaps : Request<"devVideoInput.getCaps", NoRecord, NET_VIDEOIN_CAPS_INFO> {
  CReqDevVideoInGetCaps() { m_stuOut.dwSize = 0; }  // stays 0 until the first successful reply
};
class CReqDevVideoInGetCapsEx : public Request<"devVideoInput.getCapsEx", VideoInCapsName> {
 public:
  CReqDevVideoInGetCapsEx();
  void* GetCapsStruct();  // the record that was requested, or null if m_stuIn.Name is unknown
  VideoInCaps m_stuCaps = {};

 protected:
  bool ParseResult(const Json::Value& root) override;
};

}  // namespace Quorin
