// The capabilities of a device's face recognition, and the quality that a picture needs for it. The library has no
// request classes for these records; applications define their own classes (zqprotocolstack/request.h).
#pragma once
#include "Mapping/fields.h"
#include "Mapping/points.h"

namespace Quorin {

struct NET_FACERECOGNITION_CAPS {
  uint32_t dwSize;
  Bool MultiFind;
  uint32_t MaxFaceType;
  Bool FaceBoxColorSupport;
  Color FaceBoxDefaultColor;
  uint8_t Reserved[1024];
  Bool AsynPush;
  uint32_t MaxGroupNum, MaxPersonNum, MultiAppendPicLength;
  int32_t SearchObjectTypeMaskState;  // 0 if SearchObjectTypeMask is missing, 1 if it is 0, otherwise 2
  uint32_t SearchObjectTypeMask;
  uint32_t SinglePicMaxLength;
  Bool PersonWithMultiFace, SupportIDFromServer;
  uint32_t SupportSMDPicSearchMask, SupportRealUTC, DetectMethod;
  int32_t LiftControlTypeCount, LiftControlTypes[8];  // 1 local, 2 over the network
};
void Map(Fields f, NET_FACERECOGNITION_CAPS& r);

// Reads members that NET_FACERECOGNITION_CAPS and NET_OUT_REMOTE_FACE_RECOGNITION_GET_CAPS have in common.
template <class T> void MapCommonFaceCaps(Fields f, T& r) {
  f["FaceBoxColor"]("Support", r.FaceBoxColorSupport);
  f["FaceBoxColor"]("DefaultColor", r.FaceBoxDefaultColor);
  f("AsynPush", r.AsynPush);
  f("MaxGroupNum", r.MaxGroupNum);
  f("MaxPersonNum", r.MaxPersonNum);
  f("MultiAppendPicLength", r.MultiAppendPicLength);
  f("SearchObjectTypeMask", r.SearchObjectTypeMask);
  r.SearchObjectTypeMaskState = r.SearchObjectTypeMask ? 2 : f.has("SearchObjectTypeMask");
  f("SinglePicMaxLength", r.SinglePicMaxLength);
  f("PersonWithMultiFace", r.PersonWithMultiFace);
}

struct NET_FACE_QUALITY_THRESHOLD {
  uint32_t dwSize;
  int32_t RegMinQuality;
  uint32_t MinFaceSize;
  uint16_t Confidence, AlignScore;
  int16_t Roll, Pitch, Yaw;
};
static_assert(sizeof(NET_FACE_QUALITY_THRESHOLD) == 24);
void Map(Fields f, NET_FACE_QUALITY_THRESHOLD& r);

struct NET_IN_FACE_QUALITY_THRESHOLD {
  uint32_t dwSize;
  int32_t Channel;
  int32_t RegMinQuality;
  uint32_t MinFaceSize;
  uint16_t Confidence, AlignScore;
  int16_t Roll, Pitch, Yaw;
};
static_assert(sizeof(NET_IN_FACE_QUALITY_THRESHOLD) == 28);
void Map(Fields f, NET_IN_FACE_QUALITY_THRESHOLD& r);

struct FaceQualityChannel {  // for requests that send only the channel
  uint32_t dwSize;
  int32_t Channel;
};
void Map(Fields f, FaceQualityChannel& r);

}  // namespace Quorin
