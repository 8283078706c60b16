// The manager of a device's monitor walls: adding, removing and enabling walls, and what the device supports.
#pragma once
#include "zqprotocolstack/display/monitor_wall.h"

namespace Quorin {

struct CReqMonitorWallManagerInstance : Instance<"monitorWallManager.factory.instance"> {};
struct CReqMonitorWallManagerDestroy : Order<"monitorWallManager.destroy"> {};

struct MonitorWallAddInput {
  uint32_t dwSize;
  Display::MonitorWallInfo monitorWall;
};
static_assert(sizeof(MonitorWallAddInput) == 432);
void Map(Fields f, MonitorWallAddInput& r);
struct MonitorWallAddOutput {
  uint32_t dwSize;
  uint32_t channel;  // of the new wall
};
void Map(Fields f, MonitorWallAddOutput& r);
struct CReqMonitorWallManagerAddMonitorWall
    : Request<"monitorWallManager.addMonitorWall", MonitorWallAddInput, MonitorWallAddOutput> {};

struct MonitorWallNameList {
  uint32_t dwSize;
  int32_t count;
  char names[32][128];
};
static_assert(sizeof(MonitorWallNameList) == 4104);
struct MonitorWallNames : MonitorWallNameList {};  // if the count is negative, all 32 names are sent
bool Map(Fields f, MonitorWallNames& r);
struct CReqMonitorWallManagerRemove : Request<"monitorWallManager.remove", MonitorWallNames> {};

struct MonitorWallEnableItem {
  uint32_t dwSize;
  Bool enable;
  char name[128];
};
struct MonitorWallEnableList {
  uint32_t dwSize;
  int32_t count;
  MonitorWallEnableItem items[32];
};
static_assert(sizeof(MonitorWallEnableList) == 4360);
bool Map(Fields f, MonitorWallEnableList& r);
struct CReqMonitorWallManagerSetEnable : Request<"monitorWallManager.setEnable", MonitorWallEnableList> {};
struct MonitorWallEnableQuery : MonitorWallNameList {};  // if the count is negative, null is sent as the names
bool Map(Fields f, MonitorWallEnableQuery& r);
struct CReqMonitorWallManagerGetEnable
    : Request<"monitorWallManager.getEnable", MonitorWallEnableQuery, MonitorWallEnableList> {};

struct MonitorWallManagerCaps {
  uint32_t dwSize;
  int32_t MonitorWallCount;
  Bool SupportPostil, SupportMeetingMode, SupportCrossDevice;

  // Texts on the screens. The codes in TimeOSDPattern and TextOSDPattern are 1 row, 2 column.
  uint32_t TimeOSDMaxNum;
  int32_t TimeOSDPatternNum, TimeOSDPattern[32];
  Bool TimeOSDLineSpace, SubtitleCrossScreen;
  int32_t SubtitleModeNum, SubtitleMode[32];  // 1 horizontal, 2 vertical
  uint32_t TextOSDMaxNum, TextOSDMaxContentSize;
  Bool TextOSDLineSpace;
  int32_t TextOSDPatternNum, TextOSDPattern[32];
  int32_t RollModeNum, RollMode[32];  // 1 to the right, 2 to the left, 3 down, 4 up
  Bool SupportScrolling;
  uint32_t RollOSDMaxNum;
  int32_t FontNum, Font[32];  // 1 SimSun, 2 SimHei
  int32_t FontAlphaRange[2];
  Bool SupportFontUpload;
  uint32_t FontUploadSizeLimit;
  int32_t TextAlignNum, TextAlign[32];  // 1 left, 2 centre, 3 right
  uint32_t OSDMaxNum;
  int32_t OSDTypeNum, OSDType[32];  // 1 text, 2 time
  uint8_t Reserved1[1024];

  // Background pictures.
  int32_t BackgroundFormatNum, BackgroundFormat[32];  // 1 jpg, 2 bmp
  char QueryFilePath[64];
  uint32_t UpperLimit;
  Bool SupportAsyncUpload;
  char UploadFilePath[64], DeleteFilePath[64];
  uint32_t FileUploadSizeLimit;
  uint8_t Reserved2[1024];

  Bool SupportRedundancy;
  uint8_t Reserved3[1020];

  // Windows.
  uint32_t MinWinWidth, MinWinHeight, WinAlignX, WinAlignY, WinAlignWidth, WinAlignHeight;
  Bool SupportMirror;
  int32_t MirrorModeNum, MirrorModes[8];
  uint8_t Reserved4[256];
  Bool SupportFill;
  int32_t FillModeNum, FillModes[8];
  uint8_t Reserved5[256 + 1024];

  Bool Support8192Coordinate, SupportPhysicalCoordinate;
};
static_assert(sizeof(MonitorWallManagerCaps) == 6052);
static_assert(offsetof(MonitorWallManagerCaps, BackgroundFormatNum) == 2020 &&
              offsetof(MonitorWallManagerCaps, MinWinWidth) == 4404);
void Map(Fields f, MonitorWallManagerCaps& r);
struct CReqMonitorWallManagerGetCaps
    : Request<"monitorWallManager.getCaps", NoRecord, One<"caps", MonitorWallManagerCaps>> {};

// The input of the request for the split modes of a composite screen. The member `channels` contains the outputs that
// form the screen.
struct MonitorWallCompositeCapsInput {
  uint32_t dwSize;
  int32_t count, channels[256], layout[2];
};
static_assert(sizeof(MonitorWallCompositeCapsInput) == 1040);
bool Map(Fields f, MonitorWallCompositeCapsInput& r);
struct MonitorWallCompositeCapsOutput {
  uint32_t dwSize;
  int32_t modeCount, modes[64];  // as returned by ConvertSplitModeName
  int32_t MaxFreeWindow;
};
static_assert(sizeof(MonitorWallCompositeCapsOutput) == 268);
void Map(Fields f, MonitorWallCompositeCapsOutput& r);
struct CReqMonitorWallManagerGetCompositeCaps
    : Request<"monitorWallManager.getCompositeCaps", MonitorWallCompositeCapsInput, MonitorWallCompositeCapsOutput> {};

}  // namespace Quorin
