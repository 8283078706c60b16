// What a search for recognised faces finds among a device's files.
#pragma once
#include "zqprotocolstack/events/object.h"
#include "zqprotocolstack/records/candidate.h"

namespace Quorin {

struct MEDIAFILE_IMAGE_PATH {
  uint32_t dwSize;
  int32_t Length;
  char FilePath[260];
};
static_assert(sizeof(MEDIAFILE_IMAGE_PATH) == 268);

struct MediaFilePaths {
  char FilePath[260];
  int32_t ObjectUrlsNum;
  char ObjectUrls[8][260];
};
static_assert(sizeof(MediaFilePaths) == 2344);

struct CandidateImages {
  uint32_t dwSize;
  int32_t ImageNum;
  MEDIAFILE_IMAGE_PATH Image[48];
};
static_assert(sizeof(CandidateImages) == 12872);

struct MEDIAFILE_FACE_RECOGNITION_RECORD {
  uint32_t dwSize;
  Bool IsGlobalScene;
  MEDIAFILE_IMAGE_PATH ImageInfo;
  ZQ_MSG_OBJECT Object;
  MEDIAFILE_IMAGE_PATH ObjectImage;
  int32_t CandidatesNum;
  FaceCandidate Candidates[50];
  CandidateImages CandidatesImages[50];
  DateTime StartTime;
  char MachineAddress[260];
  int32_t Channel;
  Bool UseCandidatesEx;  // for the application
  int32_t CandidatesExNum;
  FaceCandidateEx CandidatesEx[50];
  int32_t Length, Width, Height;  // of the object's picture
  char FilePath[260];
  uint8_t Reserved1[512];
  int32_t Sex, Age, Glasses, Emotion;
  uint8_t Reserved2[4];
  int32_t Eye, Mouth, Mask, Beard, Attractive;
  int32_t Angle[3];
  uint32_t FaceQuality;
  double MaxTemp;
  int32_t IsOverTemp, IsUnderTemp, TempUnit;
  uint8_t Reserved3[2012];
  PointU16 Center;
  MediaFilePaths Paths;
  uint8_t Reserved4[4096];
  int32_t RecNo;
  Bool HasRealUTC;
  DateTime StartTimeRealUTC, EndTimeRealUTC;
};
static_assert(sizeof(MEDIAFILE_FACE_RECOGNITION_RECORD) == 1106560);

}  // namespace Quorin
