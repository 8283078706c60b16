// Searches for the masks, hats and clothes of chefs, for exams, for what people do in classrooms, for animals, and for
// events of financial regulation.
#pragma once
#include "zqprotocolstack/records/face.h"
#include "zqprotocolstack/search/file_fields.h"

namespace Quorin {

struct KitchenClothesCondition {  // search kind 0x5001d, finds MEDIAFILE_SMART_KITCHEN_CLOTHES_DETECTION_INFO
  uint32_t dwSize;
  int32_t Channel;
  DateTime StartTime, EndTime;
  Given32 HasChefMask;  // whether HasMask is written
  int32_t HasMask[3];
  uint8_t Reserved1[1024];
  Given32 HasHat;  // whether HasChefHat is written
  int32_t HasChefHat[3];
  uint8_t Reserved2[1024];
  Given32 HasClothes;  // whether HasChefClothes and ChefClothesColor are written
  int32_t HasChefClothes[3];
  int32_t ChefClothesColor[3];  // 1 Red, 2 Black, 3 White
  uint8_t Reserved3[1024];
  int32_t TimeMode;  // 0 local, 1 UTC
  DateTime StartTimeRealUTC, EndTimeRealUTC;
};
static_assert(sizeof(KitchenClothesCondition) == 3240);
void Map(Fields f, KitchenClothesCondition& r);

struct MEDIAFILE_SMART_KITCHEN_CLOTHES_DETECTION_INFO {
  uint32_t dwSize;
  int32_t Channel;
  DateTime StartTime, EndTime;
  int32_t HasMask, HasChefHat, HasChefClothes;  // 1 or 2; 0 any other or missing
  int32_t ChefClothesColor;                     // 1 red, 2 black, 3 white
  char FaceImagePath[260];
  uint32_t FaceImageLength;
  char HumanImagePath[260];
  uint32_t HumanImageLength;
  char SceneImagePath[260];
  uint32_t SceneImageLength;
  Given32 HasRealUTC;
  DateTime StartTimeRealUTC, EndTimeRealUTC;
};
static_assert(sizeof(MEDIAFILE_SMART_KITCHEN_CLOTHES_DETECTION_INFO) == 916);
void Map(Fields f, MEDIAFILE_SMART_KITCHEN_CLOTHES_DETECTION_INFO& r);

struct ExamInfoCondition {  // search kind 0x50022, finds NET_MEDIAFILE_EXAM_INFO
  uint32_t dwSize;
  int32_t Channel;
  DateTime StartTime, EndTime;
  char Name[64], Number[64], CameraIP[32];
};
void Map(Fields f, ExamInfoCondition& r);

struct NET_MEDIAFILE_EXAM_INFO {
  uint32_t dwSize;
  int32_t Channel;
  DateTime StartTime, EndTime;
  char Name[64], Number[64], CameraIP[32];
};
static_assert(sizeof(NET_MEDIAFILE_EXAM_INFO) == 216);
void Map(Fields f, NET_MEDIAFILE_EXAM_INFO& r);

struct ClassroomBehaviorCondition {  // search kind 0x50024, finds NET_MEDIA_CLASSROOM_BEHAVIOR_INFO
  uint32_t dwSize;
  DateTime StartTime, EndTime;
  int32_t ActionNum;
  int32_t Action[8];  // 1 PlayPhone, 2 HandsUp, 3 Listen, 4 ReadWrite, 5 Table, 6 Turn, 255 any
};
static_assert(sizeof(ClassroomBehaviorCondition) == 88);
void Map(Fields f, ClassroomBehaviorCondition& r);

struct NET_MEDIA_CLASSROOM_BEHAVIOR_INFO {
  uint32_t dwSize;
  int32_t Channel;
  DateTime StartTime, EndTime;
  int32_t Action;  // 1 play phone, 2 hands up, 3 listen, 4 read write, 5 table, 6 turn
  uint32_t PresetID, IsStranger;
  uint8_t Reserved1[4];
  struct FaceAttributes FaceAttributes;  // Sex: code of SexNames; Angle: 0 if missing
  RectU16 ObjectBoundingBox;
  char FacePath[256], ScenePath[256];
  uint32_t Similarity;
  char FaceDB[128], CandidatePath[256], Name[64];
  uint8_t Reserved2[252];
};
static_assert(sizeof(NET_MEDIA_CLASSROOM_BEHAVIOR_INFO) == 1440);
void Map(Fields f, NET_MEDIA_CLASSROOM_BEHAVIOR_INFO& r);

struct AnimalDetectionCondition {  // search kind 0x50026, finds MEDIAFILE_ANIMAL_DETECTION_INFO
  uint32_t dwSize;
  int32_t Channel;
  DateTime StartTime, EndTime;
  int32_t TypesNum, Types[8];      // Types: codes of SoughtTypeNames
  int32_t VideoStream;             // code of FileStreamNames
  int32_t Events[256], EventsNum;  // Events: codes of event types, 1 for any
  int32_t Flags[128];              // codes of RecordFlagNames
  CountOrNone FlagsNum;
  int32_t TimeMode;  // 0 local, 1 UTC
  DateTime StartTimeRealUTC, EndTimeRealUTC;
  int32_t DetectionSceneType;  // 1 AnimalScene, 2 BirdScene
};
static_assert(sizeof(AnimalDetectionCondition) == 1696);
bool Map(Fields f, AnimalDetectionCondition& r);

struct MEDIAFILE_ANIMAL_DETECTION_INFO {
  uint32_t dwSize;
  int32_t Channel;
  DateTime StartTime, EndTime;
  char FilePath[260];
  int32_t Type;                                         // code of FileTypeNames
  uint32_t Disk, Cluster, Repeat, PicIndex, Partition;  // PicIndex: 0 if the device sends Repeat
  int32_t VideoStream;                                  // code of FileStreamNames
  int32_t Events[256], EventsNum;                       // Events: codes of event types
  int32_t Flags[128], FlagsNum;                         // Flags: codes of RecordFlagNames
  Given32 HasRealUTC;
  DateTime StartTimeRealUTC, EndTimeRealUTC;
  char Uid[32], UserName[32], VideoResolution[32];
  int32_t VideoKeyEncryptionKeyIdsNum;
  char VideoKeyEncryptionKeyIds[8][64];
  char Md5[64];
  uint64_t FileLength;
  int32_t DetectionSceneType;  // 1 animal scene, 2 bird scene
  int32_t GlobalScenePicLength;
  char GlobalSceneFilePath[256];
  int32_t ImageLength;
  char ImagePath[128];
  uint8_t Reserved[252];
};
static_assert(sizeof(MEDIAFILE_ANIMAL_DETECTION_INFO) == 3272);
void Map(Fields f, MEDIAFILE_ANIMAL_DETECTION_INFO& r);

struct FinanceRegulationCondition {  // search kind 0x50027, finds MEDIAFILE_FINANCE_REGULATION_INFO
  uint32_t dwSize;
  int32_t Channel;
  DateTime StartTime, EndTime;
  int32_t Types[8], TypesNum;      // Types: codes of SoughtTypeNames
  int32_t VideoStream;             // code of FileStreamNames
  int32_t Events[256], EventsNum;  // Events: codes of event types, 1 for any
  CountOrNone FlagsNum;
  int32_t Flags[128];  // codes of RecordFlagNames
  DateTime StartTimeRealUTC, EndTimeRealUTC;
  int32_t TimeMode;   // 0 local, 1 UTC
  Given32 HasFilter;  // false: EventType and EventUUIDs are not written
  char EventType[128][32], EventUUIDs[64][64];
  int32_t EventTypeNum, EventUUIDsNum;
};
static_assert(sizeof(FinanceRegulationCondition) == 9896);
bool Map(Fields f, FinanceRegulationCondition& r);

struct MEDIAFILE_FINANCE_REGULATION_INFO {
  uint32_t dwSize;
  int32_t Channel;
  DateTime StartTime, EndTime;
  char FilePath[260];
  int32_t Type;                                         // code of FileTypeNames
  uint32_t Disk, Cluster, Repeat, PicIndex, Partition;  // PicIndex: 0 if the device sends Repeat
  int32_t VideoStream;                                  // code of FileStreamNames
  int32_t EventsNum, Events[256];                       // Events: codes of event types
  int32_t Flags[128], FlagsNum;                         // Flags: codes of RecordFlagNames
  Given32 HasRealUTC;
  DateTime StartTimeRealUTC, EndTimeRealUTC;
  uint64_t FileLength;
  char EventUUIDStr[32], EventType[32], SummaryPath[260], EventUUID[64], AttitudeType[64];
};
static_assert(sizeof(MEDIAFILE_FINANCE_REGULATION_INFO) == 2408);
void Map(Fields f, MEDIAFILE_FINANCE_REGULATION_INFO& r);

}  // namespace Quorin
