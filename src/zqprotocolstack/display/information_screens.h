// The status of information screens, and their settings, such as when a screen is switched on, its brightness and its
// volume.
#pragma once
#include "Mapping/points.h"
#include "Mapping/times.h"
#include "zqprotocolstack/display/programme_elements.h"

namespace Quorin {

struct NET_SCREEN_TIME_INFO {
  Bool Enable;
  int32_t DateType;  // the number in the JSON (0 to 2) plus 1; 1 if missing, 0 if invalid
  int32_t PlayDateNum;
  uint32_t PlayDates[32];
  TimeOfDay OpenTime, CloseTime;
  uint8_t Reserved[128];
};
static_assert(sizeof(NET_SCREEN_TIME_INFO) == 292);
struct NET_SPLIT_SCREEN_INFO {
  char ScreenId[64];
  Rect ScreenRect;
  uint32_t ChildScreenBright;
  uint8_t Reserved[132];
};
static_assert(sizeof(NET_SPLIT_SCREEN_INFO) == 216);
struct NET_DISPLAY_SCREEN_CFG {
  uint32_t dwSize;
  char ID[64];
  int32_t Status;  // the number in the JSON (0 or 1) plus 1; 0 if missing or invalid
  Bool IsForeverOpen;
  int32_t TimeNum;
  NET_SCREEN_TIME_INFO Time[8];
  uint32_t Bright, Contrast, Saturation, Volume, Width, Height;
  int32_t SplitScreenNum;
  NET_SPLIT_SCREEN_INFO SplitScreenList[16];
  Bool AutoBright;
  uint32_t LightBright, DarkBright;
  struct SunTime {
    uint32_t Sunrise, Sunset;  // if both are 0, 6 and 18 are written
  } SunTimes[12];
  uint8_t Reserved[1024];
};
static_assert(sizeof(NET_DISPLAY_SCREEN_CFG) == 7032);
void Map(Fields f, NET_DISPLAY_SCREEN_CFG& r);

// The parameters of requests and replies. The library has no request classes for the following records; applications
// define their own classes (zqprotocolstack/request.h).

struct NET_IN_SCREEN_CFG_LIST {
  uint32_t dwSize;
  CountOrNone count;
  NET_DISPLAY_SCREEN_CFG* infos;
};
void Map(Fields f, NET_IN_SCREEN_CFG_LIST& r);
struct NET_IN_SCREEN_ID {
  uint32_t dwSize;
  char ScreenID[64];
};
void Map(Fields f, NET_IN_SCREEN_ID& r);
struct NET_OUT_SCREEN_CFG {
  uint32_t dwSize;
  NET_DISPLAY_SCREEN_CFG DisplayScreenCfg;
};
void Map(Fields f, NET_OUT_SCREEN_CFG& r);
struct NET_OUT_SCREEN_CFG_LIST {
  uint32_t dwSize;
  int32_t capacity, count;
  NET_DISPLAY_SCREEN_CFG* infos;  // the caller's array, with `capacity` elements
};
void Map(Fields f, NET_OUT_SCREEN_CFG_LIST& r);
struct NET_IN_SCREEN_STATUS {
  uint32_t dwSize;
  char ScreenId[64];
  uint32_t GDNum;        // the count of elements in Status
  uint32_t Status[170];  // 0 to 2; the first other value and all elements behind it are not written
};
void Map(Fields f, NET_IN_SCREEN_STATUS& r);

struct DisplayControlInfo {
  uint32_t dwSize;
  int32_t Reserved, CmdType;
  ExactBool DisplayEnable, DisplayBlack, DisplayLock;
  int32_t ImageControl;
};
void Map(Fields f, DisplayControlInfo& r);

struct DisplayStateInfo {
  uint32_t dwSize;
  Bool DisplayEnable, DisplayBlack, DisplayLock;
  int32_t ImageControl;
};
void Map(Fields f, DisplayStateInfo& r);

}  // namespace Quorin
