// Requests about a monitor wall, such as those for its status, its power, its display modes and the picture of its
// outputs. Also a record for the replacement of URLs.
#pragma once
#include "Mapping/points.h"
#include "Mapping/times.h"
#include "zqprotocolstack/display/wall_request.h"

namespace Quorin {

// Creates an object for a wall, for the RequestInfo of later requests (see ToWall). If the caller doesn't set
// m_stuIn.value, UINT32_MAX is sent.
struct CReqMonitorWallIntance : Instance<"monitorWall.factory.instance", One<"channel", uint32_t>> {
  CReqMonitorWallIntance() { m_stuIn.value = UINT32_MAX; }
};
struct CReqMonitorWallDestroy : Order<"monitorWall.destroy"> {};

struct CollectionTourInfo {
  uint32_t dwSize;
  int32_t interval, groupNum;
  char group[64][64], name[64];
};
static_assert(sizeof(CollectionTourInfo) == 4172);
struct MonitorWallStatus {
  uint32_t dwSize;
  int32_t status;  // 1 tour, 2 normal
  CollectionTourInfo info;
};
static_assert(sizeof(MonitorWallStatus) == 4180);
void Map(Fields f, MonitorWallStatus& r);
struct CReqMonitorWallGetStatus : WallRequest<"monitorWall.getStatus", WallNumber, MonitorWallStatus> {};

struct MonitorWallNameExistInput {
  uint32_t dwSize;
  const char* name;
};
bool Map(Fields f, MonitorWallNameExistInput& r);
struct MonitorWallNameExistOutput {
  uint32_t dwSize;
  Bool exist;
};
void Map(Fields f, MonitorWallNameExistOutput& r);
struct CReqMonitorWallIsNameExist
    : Request<"monitorWallManager.isNameExist", MonitorWallNameExistInput, MonitorWallNameExistOutput> {};

struct MonitorWallNewName {
  const char* newName;
  uint32_t channel;
};
bool Map(Fields f, MonitorWallNewName& r);
struct CReqMonitorWallReName : Order<"monitorWallManager.rename", MonitorWallNewName> {};

struct MonitorWallLockStatus {
  uint32_t dwSize;
  Bool lock;
};
void Map(Fields f, MonitorWallLockStatus& r);
struct CReqMonitorWallGetLockStatus
    : ToWall<NeedsParams<"monitorWall.getLockStatus", WallNumber, MonitorWallLockStatus>> {};
struct MonitorWallLockInput {
  uint32_t dwSize;
  int32_t channel;
  Bool lock;
  uint32_t Reserved;
};
void Map(Fields f, MonitorWallLockInput& r);
struct CReqMonitorWallLock : WallRequest<"monitorWall.lock", MonitorWallLockInput> {};

struct UrlReplaceRecord {
  char OldUrl[512], NewUrl[1536];
};
struct UrlReplaceList {  // the library has no request class for this record
  uint32_t Reserved;
  uint32_t UrlNum;
  UrlReplaceRecord* Urls;
};
bool Map(Fields f, UrlReplaceList& r);  // returns false when the list is empty

// ---- power ----

struct MonitorWallPowerInput {
  uint32_t dwSize;
  int32_t channel;
  const char* compositeID;
  int32_t output;  // -1 in a new request
  uint32_t Reserved;
};
static_assert(sizeof(MonitorWallPowerInput) == 24);
void Map(Fields f, MonitorWallPowerInput& r);
struct CReqMonitorWallPowerOff : WallRequest<"monitorWall.powerOff", MonitorWallPowerInput> {
  CReqMonitorWallPowerOff() { m_stuIn.output = -1; }
};
struct CReqMonitorWallPowerOn : WallRequest<"monitorWall.powerOn", MonitorWallPowerInput> {
  CReqMonitorWallPowerOn() { m_stuIn.output = -1; }
};

struct MonitorWallQueryInput {
  uint32_t dwSize;
  int32_t channel;
  const char* compositeID;
};
void Map(Fields f, MonitorWallQueryInput& r);
struct MonitorWallPowerSchedule {
  uint32_t dwSize;
  TimeSection powerSchedule[8][6];
};
static_assert(sizeof(MonitorWallPowerSchedule) == 1348);
void Map(Fields f, MonitorWallPowerSchedule& r);
struct CReqMonitorWallGetPowerSchedule
    : WallRequest<"monitorWall.getPowerSchedule", MonitorWallQueryInput, MonitorWallPowerSchedule> {};
struct MonitorWallSetPowerScheduleInput {
  uint32_t dwSize;
  int32_t channel;
  const char* compositeID;
  TimeSection powerSchedule[8][6];
};
static_assert(sizeof(MonitorWallSetPowerScheduleInput) == 1360);
void Map(Fields f, MonitorWallSetPowerScheduleInput& r);
struct CReqMonitorWallSetPowerSchedule : WallOrder<"monitorWall.setPowerSchedule", MonitorWallSetPowerScheduleInput> {};

// ---- display modes ----

struct DisplayModeInput {
  uint32_t dwSize;
  int32_t channel;
  const char* compositeID;
  int32_t output;
  int32_t Mode;  // 0 standard, 1 highlight, 2 saving
};
static_assert(sizeof(DisplayModeInput) == 24);
void Map(Fields f, DisplayModeInput& r);
struct CReqMonitorWallSetDispMode : WallRequest<"monitorWall.setDisplayMode", DisplayModeInput> {};

struct DisplayModeQuery {
  uint32_t dwSize;
  int32_t channel;
  const char* compositeID;
  int32_t output;
};
static_assert(sizeof(DisplayModeQuery) == 24);
void Map(Fields f, DisplayModeQuery& r);
struct DisplayModeRow {
  uint32_t dwSize;
  int32_t* Modes;  // 0 standard, 1 highlight, 2 saving
  ArrayCapacity ModeNum;
  int32_t ModesReturned;
};
struct DisplayModeList {
  uint32_t dwSize;
  DisplayModeRow* Mode;
  ArrayCapacity RowNum;
  int32_t RowsReturned;
};
static_assert(sizeof(DisplayModeRow) == 24 && sizeof(DisplayModeList) == 24);
void Map(Fields f, DisplayModeList& r);
struct CReqMonitorWallGetDispMode : WallRequest<"monitorWall.getDisplayMode", DisplayModeQuery, DisplayModeList> {
  void GetOutput(DisplayModeList* out) const;  // copies the reply to the caller's arrays, up to their capacities
};

// ---- screens and windows ----

struct MonitorWallVsyncInput {
  uint32_t dwSize;
  int32_t channel;
  char CompositeID[64];
};
static_assert(sizeof(MonitorWallVsyncInput) == 72);
void Map(Fields f, MonitorWallVsyncInput& r);
struct CReqMonitorWallSetVsync : WallOrder<"monitorWall.setVsync", MonitorWallVsyncInput> {};

struct MonitorWallAutoAdjustInput {
  uint32_t dwSize;
  int32_t channel;
  const char* compositeID;  // must not be null or empty
  int32_t* outputs;         // the caller's array; must not be null or empty
  CountOrNone outputNum;
};
static_assert(sizeof(MonitorWallAutoAdjustInput) == 32);
bool Map(Fields f, MonitorWallAutoAdjustInput& r);
struct CReqMonitorWallAutoAdjust : WallOrder<"monitorWall.autoAdjust", MonitorWallAutoAdjustInput> {};

struct MonitorWallBackgroundColor {
  uint32_t dwSize;
  Color screen, window;
};
static_assert(sizeof(MonitorWallBackgroundColor) == 36);
void Map(Fields f, MonitorWallBackgroundColor& r);
struct CReqMonitorWallGetBackgroundColor
    : WallRequest<"monitorWall.getBackgroundColor", WallNumber, MonitorWallBackgroundColor> {};
struct MonitorWallSetBackgroundColorInput {
  uint32_t dwSize;
  int32_t channel;
  Color screen, window;
};
static_assert(sizeof(MonitorWallSetBackgroundColorInput) == 40);
void Map(Fields f, MonitorWallSetBackgroundColorInput& r);
struct CReqMonitorWallSetBackgroundColor
    : WallOrder<"monitorWall.setBackgroundColor", MonitorWallSetBackgroundColorInput> {};

struct MonitorWallWindowInfo {
  Bool Enable;
  int32_t State;  // 1 idle, 2 play, 3 monitor, 4 tour
  uint32_t Netflow, Bitrate, Frame;
  int32_t ResolutionType;  // as returned by ResolutionTypeFromName
  uint32_t RealTimeFrame;
  int32_t Compression;  // 1 H.264, 2 MPEG4, 3 MJPEG, 4 SVAC, 5 HIK, 6 H.265
  int32_t Resolution;   // as returned by ExactResolutionFromName
  uint8_t Reserved[508];
};
static_assert(sizeof(MonitorWallWindowInfo) == 544);
struct MonitorWallWindowInfoList {
  uint32_t dwSize;
  int32_t capacity;
  MonitorWallWindowInfo* info;  // the caller's array; if it is null, Deserialize fails
  int32_t infoNum;
};
static_assert(sizeof(MonitorWallWindowInfoList) == 24);
bool Map(Fields f, MonitorWallWindowInfoList& r);
struct MonitorWallWindowQuery {
  int32_t channel;
  const char* compositeID;  // must not be null
};
bool Map(Fields f, MonitorWallWindowQuery& r);
struct CReqMonitorWallGetWindowInfo
    : ToWall<NeedsParams<"monitorWall.getWindowInfo", MonitorWallWindowQuery, MonitorWallWindowInfoList>> {};

// ---- information on the screens ----

struct MonitorWallTvInfo {
  uint32_t dwSize;
  int32_t channel;
  int32_t decodeChannel, controlID, cameraID;  // 1 displayed, 0 hidden
};
static_assert(sizeof(MonitorWallTvInfo) == 20);
void Map(Fields f, MonitorWallTvInfo& r);
struct CReqMonitorWallSetTVInfo : WallOrder<"monitorWall.setTvInfo", MonitorWallTvInfo> {};
struct CReqMonitorWallGetTVInfo : ToWall<ReadsRefusals<"monitorWall.getTvInfo", WallNumber, MonitorWallTvInfo>> {};

// ---- the picture of an output ----

struct DisplaySignalInput {
  uint32_t dwSize;
  int32_t channel;
  const char* compositeID;
  int32_t output;
  int32_t signal;  // 1 Video, 2 VGA, 3 YPbPr, 4 HDMI, 5 DVI, 6 SDI, 7 CVBS
  int32_t index;
};
static_assert(sizeof(DisplaySignalInput) == 32);
void Map(Fields f, DisplaySignalInput& r);
struct CReqMonitorWallSwitchDisplaySignal : WallOrder<"monitorWall.switchDisplaySignalType", DisplaySignalInput> {};

// The bits of Mask (MonitorWallAttrCaps) and of key (MonitorWallAttributeInput) stand for settings of an output, which
// depend on the type of its signal. Beginning with bit 0, they are:
// Video and YPbPr: brightness, contrast, saturation, sharpness, denoising
// VGA and DVI: brightness, contrast, horizontal position, vertical position, clock
// MENU: the keys menu, up, down, left, right, factory menu
struct MonitorWallAttrCapsInput {
  uint32_t dwSize;
  int32_t channel;
  const char* compositeID;  // must not be null or empty
  int32_t output;
};
bool Map(Fields f, MonitorWallAttrCapsInput& r);
struct MonitorWallAttrCaps {
  uint32_t dwSize;
  struct Signal {
    Given32 Supported;
    uint32_t Mask;
  } Video, YPbPr, VGA, DVI, MENU;
};
struct MonitorWallAttrCapsOutput {
  uint32_t dwSize;
  MonitorWallAttrCaps attributeCaps;
};
static_assert(sizeof(MonitorWallAttrCapsOutput) == 48);
void Map(Fields f, MonitorWallAttrCapsOutput& r);
struct CReqMonitorWallGetAttrCaps
    : WallRequest<"monitorWall.getAttributeCaps", MonitorWallAttrCapsInput, MonitorWallAttrCapsOutput> {};

struct MonitorWallAttributeInput {
  uint32_t dwSize;
  int32_t channel;
  const char* compositeID;  // must not be null or empty
  int32_t output;
  int32_t type;  // 0 Video, 1 YPbPr, 2 VGA, 3 DVI, 4 MENU
  struct Attribute {
    uint32_t key;  // a mask with the bit of one setting; an attribute with any other key is not written
    int32_t value;
  } attributes[32];
};
static_assert(sizeof(MonitorWallAttributeInput) == 280);
bool Map(Fields f, MonitorWallAttributeInput& r);
struct CReqMonitorWallSetAttribute : WallOrder<"monitorWall.setAttribute", MonitorWallAttributeInput> {};

struct MonitorWallBackLightInput {
  uint32_t dwSize;
  int32_t channel;
  const char* compositeID;  // must not be null or empty
  int32_t output, mode;
};
static_assert(sizeof(MonitorWallBackLightInput) == 24);
bool Map(Fields f, MonitorWallBackLightInput& r);
struct CReqMonitorWallSetBackLight : WallOrder<"monitorWall.setBackLight", MonitorWallBackLightInput> {};

}  // namespace Quorin
