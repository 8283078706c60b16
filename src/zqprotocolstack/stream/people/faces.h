// Alarms about faces that are detected or recognised, about strangers, and about the extraction of features from
// pictures.
#pragma once
#include "zqprotocolstack/stream/heads.h"

namespace Quorin::Stream {

struct FaceDetection : SizedEventHead {
  int32_t Action, FacesNum;
  struct Face {
    int32_t Angle[3];  // 999 if missing
    int32_t AngleRange[3][2];
    uint8_t Reserved[256];
  } Faces[10];
  uint32_t PresetID;
  Bool HasRealUTC;
  uint8_t Reserved1[4];
  DateTimeEx RealUTC;
  uint8_t Reserved2[1024];
};
static_assert(sizeof(FaceDetection) == 4056);

struct FaceFeatureAbstract : EventTimePtsHead {
  uint8_t Reserved1[4];
  int32_t InfosNum;
  struct Progress {
    int32_t State;  // 1 success, 2 failure, 3 in progress
    uint32_t Process;
    char UID[32], GroupID[64];
    uint32_t SucceedCnt, FailedCnt;
    int32_t Errcode;  // 0 to 25; 0 if missing, 1 any other
    uint32_t Token;
    uint8_t Reserved[496];
  } Infos[100];
  uint8_t Reserved2[512];
};
static_assert(sizeof(FaceFeatureAbstract) == 62168);

struct StrangerAlarm {
  int32_t Index;
  uint32_t EventID;
  int32_t Action;
  DateTimeEx UTC;
  uint8_t Reserved[1024];
};
static_assert(sizeof(StrangerAlarm) == 1072);

struct FaceRecognition : IndexActionTimeHead {
  int32_t FaceID;
  struct Color Color;  // of the box around the face
  uint8_t Reserved[4204];
};
static_assert(sizeof(FaceRecognition) == 4268);

struct ExperienceFeatureAbstract : EventHeaderBlock {
  struct FailedPicture {
    char BigName[64], BigID[64];
    uint32_t ErrCode;
    uint8_t Reserved[252];
  };
  struct SucceededPicture {
    char BigID[64];
    uint8_t Reserved[256];
  };
  char GroupID[64];
  uint32_t Progress, Token, SucceedCnt, FailedCnt;
  int32_t FailedPicDetailsNum;
  FailedPicture* FailedPicDetails;
  SucceededPicture* SuccessPicDetails;
  int32_t SuccessPicDetailsNum;
  uint8_t Reserved[1020];
};
static_assert(sizeof(ExperienceFeatureAbstract) == 2232);

}  // namespace Quorin::Stream
