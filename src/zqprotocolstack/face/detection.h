// Detects faces and other objects in pictures. The reply to CReqDetectFace has the faces in one picture. For
// CReqDetectMultiFace, notifications report the progress and what the device has found.
#pragma once
#include "zqprotocolstack/events/people/faces.h"
#include "zqprotocolstack/records/candidate.h"
#include "zqprotocolstack/records/non_motor.h"
#include "zqprotocolstack/request.h"

namespace Quorin {

// Only Offset, Length, Width, Height and stuPoint are read. Of these, all but stuPoint are written.
struct DetectedFace : ImageRefPath {};
void Map(Fields f, DetectedFace& r);

// NET_IN_DETECT_FACE and NET_OUT_DETECT_FACE are for applications: the library itself doesn't use them. CopyVersion
// (Mapping/versions.h) copies them between their versions.
struct NET_IN_DETECT_FACE {
  uint32_t dwSize;
  ImageRefPath stuImage;
  void* Reserved1;
  uint32_t Reserved2;
};
struct NET_OUT_DETECT_FACE {
  uint32_t dwSize;
  void* Reserved1;
  uint32_t Reserved2[2];
  void* Reserved3;
  uint32_t Reserved4;
};

struct DetectFacePicture {
  int32_t BigID;
  uint32_t Offset, Length, Width, Height, RegionNum;
  Point16 Region[20];
};
struct NET_DETECT_FACE_IMAGE : DetectFacePicture {
  uint8_t Reserved[44];
};
static_assert(sizeof(NET_DETECT_FACE_IMAGE) == 148);

struct NET_DETECT_FACE_IMAGE_EX : DetectFacePicture {
  char RequestID[64], Path[256];
  int32_t CoordinateType, ObjectType;  // 0 is not written
  uint32_t TargetType, ProcessTypeNum;
  int32_t ProcessType[8];
  char* Data;  // the caller's string; may be null
  uint8_t Reserved[1024];
};
static_assert(sizeof(NET_DETECT_FACE_IMAGE_EX) == 1504);

struct NET_IN_DETECT_MULTI_FACE {
  uint32_t dwSize;
  uint32_t imageinfoNum;
  NET_DETECT_FACE_IMAGE imageinfo[50];
  uint8_t Reserved[12];
  int32_t DetectObjType;  // -1 is not written
  // If set, imageinfoEx is written to the same JSON array as imageinfo, over its elements. So fill only one of the two
  // arrays.
  ExactGiven HasImageInfoEx;
  uint32_t imageinfoExNum;
  NET_DETECT_FACE_IMAGE_EX imageinfoEx[50];
  uint32_t token;
};
static_assert(sizeof(NET_IN_DETECT_MULTI_FACE) == 82640);
void Map(Fields f, NET_IN_DETECT_MULTI_FACE& r);

struct NET_IN_ATTACH_DETECT_FACE_STATE {
  uint32_t dwSize;
  uint8_t Reserved1[28];
  uint32_t tokens[10];
  int32_t tokensNum;  // if 0, a single token 0 is written; if negative, no list of tokens is written
  uint8_t Reserved2[4];
};
static_assert(sizeof(NET_IN_ATTACH_DETECT_FACE_STATE) == 80);
void Map(Fields f, NET_IN_ATTACH_DETECT_FACE_STATE& r);

struct DetachDetectFaceState {
  uint32_t proc;      // the ID of the request that subscribed
  int32_t tokensNum;  // if 0, a single token 0 is written; if negative, no list of tokens is written
  uint32_t tokens[10];
};
void Map(Fields f, DetachDetectFaceState& r);

struct NET_DETECT_FACE_SMALL_PIC {
  int32_t SmallPicID;
  Rect SmallPos;
  int32_t ObjectType;  // 0 to 4; 0 if missing, -1 any other
  uint8_t Reserved[124];
};
static_assert(sizeof(NET_DETECT_FACE_SMALL_PIC) == 148);

struct NET_DETECT_FACE_STATE {
  int32_t Progress, BigPicID;
  int32_t SmallPicNum;
  NET_DETECT_FACE_SMALL_PIC SmallPics[32];
  int32_t errCode;  // 0 to 2; -1 any other or missing
  uint8_t Reserved[636];
};
static_assert(sizeof(NET_DETECT_FACE_STATE) == 5388);

struct NET_DETECT_FACE_FEATURE {
  char* Feature;  // belongs to the request, and is valid until the next notification
  uint32_t FeatureLength;
  char FeatureID[64];
  NET_FACE_ATTRIBUTE_INFO Face;
  HumanAttributesFull Human;
  NonMotorObject NonMotor;
  char AlgorithmVersion[32], Vendor[32];
  int32_t ObjectType;  // 0 to 4; 0 if missing, -1 any other
  int16_t rect[4];     // left, top, right, bottom
  VehicleAttributes TrafficCar;
  uint8_t Reserved[1024];
};
static_assert(sizeof(NET_DETECT_FACE_FEATURE) == 17432);

struct NET_DETECT_FACE_STATE_EX {
  int32_t Progress;
  uint8_t Reserved1[4];
  char RequestID[64];
  int32_t BigPicID;
  int32_t SmallPicNum;
  NET_DETECT_FACE_SMALL_PIC SmallPics[32];
  int32_t errCode;  // 0 to 2; -1 any other or missing
  uint8_t Reserved2[4];
  NET_DETECT_FACE_FEATURE Features[32];
  int32_t FeatureNum;
  int32_t token;
  struct Place {
    uint32_t Offset, Length;
    uint8_t Reserved[16];
  } ImageInfo[32];
  int32_t ImageInfoNum;
  uint8_t Reserved3[772];
};
static_assert(sizeof(NET_DETECT_FACE_STATE_EX) == 564200);

struct DetectFaceNotice {
  NET_DETECT_FACE_STATE State;
  NET_DETECT_FACE_STATE_EX StateEx;
};
void Map(Fields f, DetectFaceNotice& r);

struct CReqDetectFace
    : Request<"faceRecognitionServer.detectFace", One<"imageinfo", DetectedFace>, List<"imageinfo", DetectedFace>> {};
struct CReqDetectMultiFace : Request<"faceRecognitionServer.detectMultiFace", NET_IN_DETECT_MULTI_FACE> {};
struct CReqAttachDetectMultiFaceState
    : Attach<"faceRecognitionServer.attachDetectState", "client.notifyDetectFaceState", LargeRecord<DetectFaceNotice>,
             NET_IN_ATTACH_DETECT_FACE_STATE, Proc::Id> {};
struct CDetachDetectMultiFaceState : Detach<"faceRecognitionServer.detachDetectState", DetachDetectFaceState> {
  void SetTokens(const uint32_t* tokens, int32_t count);  // copies at most 10 tokens
};

}  // namespace Quorin
