// A recognised face, with those in the databases that it resembles.
#pragma once
#include "zqprotocolstack/records/candidate.h"
#include "zqprotocolstack/records/object.h"

namespace Quorin {

struct FaceAttributesBrief {
  int32_t Age;                      // -1 when there was none
  int32_t FeatureNum, Feature[32];  // of FaceEmotionNames
  int32_t Sex;                      // of SexNames
  int32_t Mask, Beard;              // one more than the number sent; 0 when there was none
  int32_t Glass;
  int32_t FaceQuality;  // -1 when there was none
};

struct FaceRecognitionRecord {
  uint8_t Reserved1[1108];
  uint32_t EventID;
  FaceAttributesBrief Face;
  uint8_t Reserved2[1020];
  VideoObjectFull Object;
  uint8_t Reserved3[4];
  FaceCandidate Candidates[50];
  int32_t CandidatesNum;
  Bool IsGlobalScene;
  ImageInfoFeature ImageInfo;
};

// These only read; the record must be zeroed. What the candidates point to belongs to the arena.
void Map(Fields f, FaceAttributesBrief& r);
void Map(Fields f, FaceRecognitionRecord& r);

}  // namespace Quorin
