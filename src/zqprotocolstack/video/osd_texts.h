// Shows a text over the video for some time, and asks which titles a device can show.
#pragma once
#include "zqprotocolstack/request.h"

namespace Quorin {

struct NET_IN_ADD_OSD_TEXT {
  uint32_t dwSize;
  int32_t Type, ChannelNum, Channel[16];
  char Text[256];
  uint32_t Duration;
};
static_assert(sizeof(NET_IN_ADD_OSD_TEXT) == 336);
void Map(Fields f, NET_IN_ADD_OSD_TEXT& r);

struct NET_IN_GET_OSD_CAPS {
  uint32_t dwSize;
  int32_t Channel;
  char DateSeparator[8];
};
static_assert(sizeof(NET_IN_GET_OSD_CAPS) == 16);
void Map(Fields f, NET_IN_GET_OSD_CAPS& r);
struct NET_OSD_CAPS_INFO {
  int32_t Channel;
  Bool SupportChannelTitle, SupportTimeTitle, SupportCustomTitle;  // true if missing
  char SupportTimeTitleFormat[16][16];
  int32_t SupportTimeTitleFormatNum;
  int32_t FontSizeRangeNum;
  uint32_t FontSizeRange[16];
  struct {
    Bool Support;
    int32_t WebExtensionTitleLine;
    Bool SupportFontSizeAlone, SupportFontColorAlone;  // whether each title can have its own size or colour
  } UserDefinedTitle;
  uint8_t Reserved1[1024];
  Bool SupportFontSizeSetting, SupportFontColourSetting;
  uint8_t Reserved2[1024];
};
static_assert(sizeof(NET_OSD_CAPS_INFO) == 2416);
struct NET_OUT_GET_OSD_CAPS {
  uint32_t dwSize;
  int32_t capacity;
  NET_OSD_CAPS_INFO* caps;  // the caller's array, with `capacity` elements
  int32_t capsNum;
};
static_assert(sizeof(NET_OUT_GET_OSD_CAPS) == 24);
void Map(Fields f, NET_OUT_GET_OSD_CAPS& r);

struct CReqAddOSDText : Request<"OSDManager.addText", One<"info", NET_IN_ADD_OSD_TEXT>> {};
struct CReqGetOSDManagerCaps : Request<"OSDManager.getOSDCaps", NET_IN_GET_OSD_CAPS, NET_OUT_GET_OSD_CAPS> {};

}  // namespace Quorin
