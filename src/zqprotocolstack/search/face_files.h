// Searches for pictures of faces that a device detected or compared with its databases.
#pragma once
#include "zqprotocolstack/records/candidate.h"
#include "zqprotocolstack/records/object.h"
#include "zqprotocolstack/search/file_fields.h"

namespace Quorin {

struct MEDIAFILE_IMAGE_PATH {
  uint32_t dwSize;
  int32_t Length;
  char FilePath[260];
};
static_assert(sizeof(MEDIAFILE_IMAGE_PATH) == 268);
void Map(Fields f, MEDIAFILE_IMAGE_PATH& r);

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
  Bool UseCandidatesEx;  // not read
  int32_t CandidatesExNum;
  FaceCandidateEx CandidatesEx[50];
  int32_t Length, Width, Height;  // of the object's picture
  char FilePath[260];
  uint8_t Reserved1[512];
  // Sex: 1 male, 2 female. Glasses: the number in the JSON (0 to 2), but 1 and 2 are swapped; 0 any other. Emotion:
  // code of FaceEmotionNames.
  int32_t Sex, Age, Glasses, Emotion;
  uint8_t Reserved2[4];
  // Eye, Mouth, Mask and Beard are the number in the JSON plus 1, or 0 if missing.
  int32_t Eye, Mouth, Mask, Beard, Attractive;
  int32_t Angle[3];  // 999 if missing; 0 if the device sends no "Object"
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
void Map(Fields f, MEDIAFILE_FACE_RECOGNITION_RECORD& r);
// Copies a record to the caller's record `to`. The pointers in `to` must point to the caller's memory or be null. They
// stay unchanged: the function copies the data into that memory.
void CopyVersion(const MEDIAFILE_FACE_RECOGNITION_RECORD* from, MEDIAFILE_FACE_RECOGNITION_RECORD* to);

struct MEDIAFILE_FACE_RECOGNITION_CONDITION {  // search kind 0x50006, finds MEDIAFILE_FACE_RECOGNITION_RECORD
  uint32_t dwSize;
  DateTime StartTime, EndTime;
  char MachineAddress[260];
  int32_t AlarmType;  // 1 All, 2 BlackList, 3 WhiteList
  ExactGiven HasPerson;
  FaceDbPersonInfoBasic Person;
  int32_t Channel;  // used if ChannelsNum is 0
  CountOrNone GroupIDNum;
  char GroupID[128][64];
  ExactGiven HasPersonEx;
  FaceDbPersonInfo PersonEx;
  ExactGiven HasSimilaryRange;
  int32_t SimilaryRange[2];
  int32_t Types;     // code of FileTypeNames
  int32_t TimeMode;  // 0 local, 1 UTC
  DateTime StartTimeRealUTC, EndTimeRealUTC;
  int32_t Channels[256];
  uint32_t ChannelsNum;
};
static_assert(sizeof(MEDIAFILE_FACE_RECOGNITION_CONDITION) == 16584);
void Map(Fields f, MEDIAFILE_FACE_RECOGNITION_CONDITION& r);

struct FaceDetectionObjectFilter {
  uint32_t dwSize;
  uint32_t ObjectID, Sequence;
  DateTimeEx TimeStamp;  // in local time
};
static_assert(sizeof(FaceDetectionObjectFilter) == 48);

struct MEDIAFILE_FACE_DETECTION_CONDITION {  // search kind 0x50007, finds MEDIAFILE_FACE_DETECTION_RECORD
  uint32_t dwSize;
  int32_t Channel;  // used if ChannelsNum is 0
  DateTime StartTime, EndTime;
  int32_t ImageType;  // 1 GlobalSence, 2 Small; 0 is not written
  Given32 HasObject;
  FaceDetectionObjectFilter Object;
  int32_t Sex;  // code of SexNames; 0 is not written
  Given32 HasAge;
  int32_t Age[2];
  uint32_t EmotionNum;
  int32_t Emotion[32];  // codes of FaceEmotionNames, 0 for any
  int32_t Glasses;      // the number in the JSON, but 1 and 2 are swapped
  int32_t Mask, Beard;  // the number in the JSON plus 1; 0 is not written
  uint32_t IsStranger;
  int32_t TimeMode;  // 0 local, 1 UTC
  DateTime StartTimeRealUTC, EndTimeRealUTC;
  int32_t Channels[256];
  CountOrNone ChannelsNum;
  Bool WithoutGlasses;  // true: Glasses isn't part of the condition
};
static_assert(sizeof(MEDIAFILE_FACE_DETECTION_CONDITION) == 1360);
void Map(Fields f, MEDIAFILE_FACE_DETECTION_CONDITION& r);

struct MEDIAFILE_FACE_DETECTION_RECORD {
  uint32_t dwSize;
  int32_t Channel;
  char FilePath[128];
  uint32_t Length;
  DateTime StartTime, EndTime;
  uint32_t WorkDirSN;
  uint8_t Type;  // code of FileTypeNames
  uint8_t Repeat, Disk;
  uint8_t PictureType;  // 1 if the first flag is "Mosaic", 2 if it is "Cutout", otherwise the number in the JSON
  uint32_t Cluster;
  int32_t ImageType;  // 1 GlobalSence, 2 Small
  uint32_t ObjectID;
  uint32_t Sequence[2], SequenceNum;
  DateTimeEx TimeStamp[2];  // in UTC
  uint32_t TimeStampNum;
  int32_t PicIndex;
  // Sex: 1 male, 2 female. Emotion: code of FaceEmotionNames. Glasses: the number in the JSON (0 to 2), but 1 and 2 are
  // swapped; 0 any other.
  int32_t Sex, Age, Emotion, Glasses;
  uint64_t FileLength;
  int32_t Mask, Beard;  // the number in the JSON plus 1; 1 if missing or -1
  uint8_t Reserved1[4];
  int32_t Eye, Mouth;  // the number in the JSON plus 1; 1 if missing or -1
  int32_t Attractive;
  uint32_t IsStranger;
  char ObjectUrl[128];
  int32_t Angle[3];  // 999 if missing
  uint32_t FaceQuality;
  int32_t ImageLength;  // ImageLength and ImagePath are only read if ImageType is 2
  char ImagePath[260];
  uint8_t Reserved2[128];
  PointU16 Center;
  Given32 HasRealUTC;
  DateTime StartTimeRealUTC, EndTimeRealUTC;
};
static_assert(sizeof(MEDIAFILE_FACE_DETECTION_RECORD) == 952);
void Map(Fields f, MEDIAFILE_FACE_DETECTION_RECORD& r);

// Reads the number for the glasses of a face, with 1 and 2 swapped. Negative numbers and those above `last` read as 0.
void MapFileGlasses(Fields f, int32_t& glasses, int32_t last);
// Reads the attributes of a face. `lastGlasses` is the parameter `last` of MapFileGlasses.
template <class T> void MapFoundFace(Fields f, T& r, int32_t lastGlasses) {
  f("Sex", r.Sex, SexNames);
  f("Age", r.Age);
  f("Emotion", r.Emotion, FaceEmotionNames);
  MapFileGlasses(f["Glasses"], r.Glasses, lastGlasses);
  f.plusOne("Eye", r.Eye);
  f.plusOne("Mouth", r.Mouth);
  f.plusOne("Mask", r.Mask);
  f.plusOne("Beard", r.Beard);
  f("Attractive", r.Attractive);
}

}  // namespace Quorin
