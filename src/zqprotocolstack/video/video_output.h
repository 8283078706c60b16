// Requests to the video outputs of a device, for example about their number, capabilities, colours and modes.
#pragma once
#include "zqprotocolstack/request.h"

namespace Quorin {

struct NET_VIDEO_OUTPUT_CAPS {
  uint32_t dwSize;  // 0 if the JSON has no "caps"
  Bool bSetColor, bSetMargin;
  int32_t nLayers;
  Bool bPowerMode, bSplitMode;
  uint32_t dwSetBack;  // bit 0 colour, bit 1 picture
  int32_t nBindOutput;
  Bool bVideoOutAudioSupport;
  uint32_t dwVideoOutAudioMode;  // bit 0 main card, bit 1 sub card
};
static_assert(sizeof(NET_VIDEO_OUTPUT_CAPS) == 40);
void Map(Fields f, NET_VIDEO_OUTPUT_CAPS& r);

struct VideoOutputAdapter {
  int32_t emAdapter;  // 0 automatic or any other, 1 VGA, 2 TV, 3 DVI; -1 if missing
};
void Map(Fields f, VideoOutputAdapter& r);

struct NET_VIDEO_OUTPUT_COLOR {
  int32_t nBrightness, nContrast, nSaturation, nHue;
};
void Map(Fields f, NET_VIDEO_OUTPUT_COLOR& r);

struct NET_VIDEO_OUTPUT_BG_COLOR {
  int32_t nColor[4];
};
void Map(Fields f, NET_VIDEO_OUTPUT_BG_COLOR& r);

struct NET_VIDEO_OUTPUT_MARGIN {
  int64_t nRect[4];  // only the low 32 bits are written
};
void Map(Fields f, NET_VIDEO_OUTPUT_MARGIN& r);

struct NET_VIDEO_OUTPUT_SIZE {
  int32_t nSize[2];
};
void Map(Fields f, NET_VIDEO_OUTPUT_SIZE& r);

struct NET_VIDEO_OUTPUT_MODE_INFO {
  uint32_t dwSize;
  int32_t nWidth, nHeight, nBPP;
  int32_t emFormat;  // 0 automatic, 1 TV, 2 VGA, 3 DVI
  int32_t nRefreshRate, nPhysicalPort;
  int32_t emScanFormat;  // 0 progressive, 1 interlaced
};
static_assert(sizeof(NET_VIDEO_OUTPUT_MODE_INFO) == 32);
void Map(Fields f, NET_VIDEO_OUTPUT_MODE_INFO& r);

struct VideoOutputHotPlug {
  int32_t emMode;  // 0 hot plug, 1 force
};
void Map(Fields f, VideoOutputHotPlug& r);

struct CReqVideoOutputInstance : Instance<"devVideoOutput.factory.instance", One<"channel">, Envelope::WithoutObject> {
};
struct CReqVideoOutputGetCollect
    : Request<"devVideoOutput.factory.getCollect", NoRecord, One<"channels">, Envelope::WithoutObject> {};
struct CReqVideoOutputDestroy : Acknowledged<"devVideoOutput.destroy"> {};
struct CReqVideoOutputGetCaps
    : Request<"devVideoOutput.getCaps", NoRecord, NET_VIDEO_OUTPUT_CAPS, Envelope::WithObject> {
  CReqVideoOutputGetCaps() { m_stuOut.dwSize = 0; }
};

// Asks for the type of the adapter, or sets it.
class CReqVideoOutputAdapter
    : public Request<"devVideoOutput.setAdapter", VideoOutputAdapter, VideoOutputAdapter, Envelope::WithObject> {
 public:
  explicit CReqVideoOutputAdapter(bool get = true) : m_bGet(get) {
    if (get) m_pMethod = "devVideoOutput.getAdapter";
    m_stuIn.emAdapter = m_stuOut.emAdapter = -1;
  }

 protected:
  bool PacketParams(Json::Value& root) override { return m_bGet || Request::PacketParams(root); }

 private:
  bool m_bGet;
};
struct CReqVideoOutputSetColor : Acknowledged<"devVideoOutput.setColor", NET_VIDEO_OUTPUT_COLOR> {};
struct CReqVideoOutputBGColor : Acknowledged<"devVideoOutput.setBackgroundColor", NET_VIDEO_OUTPUT_BG_COLOR> {};
struct CReqVideoOutputSetMargin : Acknowledged<"devVideoOutput.setMargin", NET_VIDEO_OUTPUT_MARGIN> {};
struct CReqVideoOutputSetSize : Acknowledged<"devVideoOutput.setSize", NET_VIDEO_OUTPUT_SIZE> {};
struct CReqVideoOutputEnumModes
    : NeedsNoResult<"devVideoOutput.enumModes", NoRecord, List<"modeTable", NET_VIDEO_OUTPUT_MODE_INFO>> {};
struct CReqVideoOutputSetHotPlugMode : Order<"devVideoOutput.setHotPlugMode", VideoOutputHotPlug> {};

}  // namespace Quorin
