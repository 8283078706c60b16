// A detected face, with the people in the device's databases whom it resembles. The library has no request classes for
// these records; applications define their own classes (zqprotocolstack/request.h).
#pragma once
#include "zqprotocolstack/records/candidate.h"
#include "zqprotocolstack/records/object.h"

namespace Quorin {

struct FaceAttributesBrief {
  int32_t Age;                      // -1 if missing
  int32_t FeatureNum, Feature[32];  // codes of FaceEmotionNames
  int32_t Sex;                      // code of SexNames
  int32_t Mask, Beard;              // the number in the JSON (0 to 2) plus 1, otherwise 0
  int32_t Glass;                    // 1 to 4, 0 any other
  int32_t FaceQuality;              // -1 if missing
};

struct FaceRecognitionRecord {
  uint8_t Reserved1[1108];
  uint32_t EventID;
  FaceAttributesBrief Face;  // all members are 0 if the JSON has no "Face"
  uint8_t Reserved2[1020];
  VideoObjectFull Object;
  uint8_t Reserved3[4];
  FaceCandidate Candidates[50];
  int32_t CandidatesNum;
  Bool IsGlobalScene;
  ImageInfoFeature ImageInfo;
};

// These functions are for reading only. The second one allocates the buffers for the candidates' strings, such as
// pszComment, if their pointers are null.
void Map(Fields f, FaceAttributesBrief& r);
void Map(Fields f, FaceRecognitionRecord& r);

}  // namespace Quorin
