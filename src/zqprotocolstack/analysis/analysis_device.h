// Requests about the video analysis of a device: they start and stop it, subscribe to its state, get and set the
// template pictures of its rules, and query the water level. Also records for the results of an analysis.
#pragma once
#include "zqprotocolstack/request.h"

namespace Quorin {

struct NET_VIDEO_CHANNEL_STATE_INFO {
  uint32_t dwSize;  // 0 until the first notification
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
  char* pData;       // the caller's buffer, which receives the pictures one behind the other
  int32_t nDataLen;  // the size of pData in bytes
  int32_t nRetLen;   // the size of all pictures together, also when pData is null or too small for them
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

struct NET_OUT_GET_WATER_LEVEL_BY_EVENT {  // the library reads no data into this record
  uint32_t dwSize;
};
inline void Map(Fields, NET_OUT_GET_WATER_LEVEL_BY_EVENT&) {}

// Results of a video analysis: the bounding boxes of objects, and plates. The library has no request classes for the
// following records; applications define their own classes (zqprotocolstack/request.h).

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
  CReqAttachVideoAnalyseState() {
    m_bAnyCase = true;
    m_stuNotice.dwSize = 0;
  }
};

// Deserialize needs the length of the whole reply: of the JSON text, the pictures behind it and the zero byte at the
// end.
struct CReqVideoAnalyseGetTemplateImage
    : Request<"devVideoAnalyse.getTemplateImage", CallersRecord<NET_IN_GET_TEMPLATE_IMAGE>,
              CallersRecord<NET_OUT_GET_TEMPLATE_IMAGE>> {
  int Deserialize(const char* text, int length) override;
};
struct CReqVideoAnalyseSetTemplateImage
    : Order<"devVideoAnalyse.setTemplateImage", CallersRecord<NET_IN_SET_TEMPLATE_IMAGE>> {};

struct CReqVideoAnalyseStart : Request<"devVideoAnalyse.start"> {};
struct CReqVideoAnalyseStop : Request<"devVideoAnalyse.stop"> {};
struct CReqGetWaterLevelInfobyEvent : Request<"devVideoAnalyse.getWaterLevelInfobyEvent",
                                              NET_IN_GET_WATER_LEVEL_BY_EVENT, NET_OUT_GET_WATER_LEVEL_BY_EVENT> {};

}  // namespace Quorin
