// The video analysis of a device: its state, its template pictures, the water level that it sees.
#pragma once
#include "zqprotocolstack/request.h"

namespace Quorin {

struct NET_VIDEO_CHANNEL_STATE_INFO {
  uint32_t dwSize;  // 0 until there was a notification
  int32_t nProgress;
  char szState[64], szFailedCode[64];
};
static_assert(sizeof(NET_VIDEO_CHANNEL_STATE_INFO) == 136);
void Map(Fields f, NET_VIDEO_CHANNEL_STATE_INFO& r);

struct NET_TEMPLATE_IMAGE_INFO {
  uint32_t dwSize;
  char szFilePath[256];
  uint8_t Reserved1[4];
  uint32_t nOffset, nLength;
  uint16_t nWidth, nHeight;
  uint8_t Reserved2[28];
};
static_assert(sizeof(NET_TEMPLATE_IMAGE_INFO) == 304);

struct NET_IN_GET_TEMPLATE_IMAGE {
  uint32_t dwSize;
  uint32_t Reserved;
  char szRule[128];
};
void Map(Fields f, NET_IN_GET_TEMPLATE_IMAGE& r);

struct NET_OUT_GET_TEMPLATE_IMAGE {
  uint32_t dwSize;
  uint32_t nImageNum;
  NET_TEMPLATE_IMAGE_INFO stuImages[32];
  char* pData;       // the caller's room for the pictures, one behind the other
  int32_t nDataLen;  // its size
  int32_t nRetLen;   // and what they need
};
static_assert(sizeof(NET_OUT_GET_TEMPLATE_IMAGE) == 9752);
void Map(Fields f, NET_OUT_GET_TEMPLATE_IMAGE& r);

struct NET_IN_SET_TEMPLATE_IMAGE {
  uint32_t dwSize;
  uint32_t Reserved1;
  char szRule[128];
  uint32_t nImageNum;
  uint32_t Reserved2;
  NET_TEMPLATE_IMAGE_INFO stuImages[32];
  uint64_t Reserved3;
  uint32_t Reserved4;
};
void Map(Fields f, NET_IN_SET_TEMPLATE_IMAGE& r);

struct NET_IN_GET_WATER_LEVEL_BY_EVENT {
  uint32_t dwSize;
  uint32_t nChannel;
  int32_t nPresetId;
};
static_assert(sizeof(NET_IN_GET_WATER_LEVEL_BY_EVENT) == 12);
void Map(Fields f, NET_IN_GET_WATER_LEVEL_BY_EVENT& r);

struct NET_OUT_GET_WATER_LEVEL_BY_EVENT {  // the level itself comes with an event
  uint32_t dwSize;
};
inline void Map(Fields, NET_OUT_GET_WATER_LEVEL_BY_EVENT&) {}

// What an application found in a picture, for the device to show.
struct VideoAnalyseObjectBox {
  int32_t boundingBox[4];
  uint8_t Reserved[512];
};
struct VideoAnalyseObjectBoxes {
  uint32_t dwSize;
  uint32_t nChannel;
  uint32_t Reserved;
  uint32_t nObjectNum;
  VideoAnalyseObjectBox stuObjects[32];
};
void Map(Fields f, VideoAnalyseObjectBoxes& r);

struct VideoAnalysePlate {
  char szPlateNumber[64];
  int32_t BoundingBox[4];
  uint8_t Reserved[128];
};
struct VideoAnalyseResult {
  uint32_t dwSize;
  int32_t nChannel;
  int32_t nResultNum;
  VideoAnalysePlate stuResults[64];
  uint32_t nFrameSequence, nPhysicalLane;
};
void Map(Fields f, VideoAnalyseResult& r);

struct CReqAttachVideoAnalyseState
    : Attach<"devVideoAnalyse.attachState", "client.notifyVideoChannelState", NET_VIDEO_CHANNEL_STATE_INFO> {
  CReqAttachVideoAnalyseState() { m_bAnyCase = true, m_stuNotice.dwSize = 0; }
};

// The pictures follow the reply's text, up to the last byte but one.
struct CReqVideoAnalyseGetTemplateImage
    : Request<"devVideoAnalyse.getTemplateImage", Lent<NET_IN_GET_TEMPLATE_IMAGE>, Lent<NET_OUT_GET_TEMPLATE_IMAGE>> {
  int Deserialize(const char* text, int length) override;
};
struct CReqVideoAnalyseSetTemplateImage : Order<"devVideoAnalyse.setTemplateImage", Lent<NET_IN_SET_TEMPLATE_IMAGE>> {};

struct CReqVideoAnalyseStart : Request<"devVideoAnalyse.start"> {};
struct CReqVideoAnalyseStop : Request<"devVideoAnalyse.stop"> {};
struct CReqGetWaterLevelInfobyEvent : Request<"devVideoAnalyse.getWaterLevelInfobyEvent",
                                              NET_IN_GET_WATER_LEVEL_BY_EVENT, NET_OUT_GET_WATER_LEVEL_BY_EVENT> {};

}  // namespace Quorin
