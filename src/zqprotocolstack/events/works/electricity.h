// Events about electric installations: work on them, their dials, their faults and sparks, and power lines. Also about
// recognised texts ("OCRDetection").
#pragma once
#include "zqprotocolstack/events/scene_event.h"

namespace Quorin {

struct DEV_EVENT_ELECTROSPARK_INFO {
  EventCommonInfo Common;
  ZQ_MSG_OBJECT Object;
  EventFileInfo FileInfo;
  uint8_t Action;
  uint8_t Reserved1[2];
  uint8_t PictureIndex;
  uint32_t Flags;
  uint8_t Reserved2[976];
};
static_assert(sizeof(DEV_EVENT_ELECTROSPARK_INFO) == 1952);

struct ElectricWorkPicture : ImageInfoEx {
  uint8_t Reserved[1528];
};
struct ElectricWorkObject {
  uint32_t ObjectID;
  int32_t Category;  // for the codes see the records that derive from ElectricToolEvent
  Rect BoundingBox;
  ElectricWorkPicture ImageData;
};
static_assert(sizeof(ElectricWorkObject) == 1832);

template <class Object> struct ElectricWorkEvent : PlainEventHead {
  uint32_t RuleID, Sequence;
  int32_t Class, ObjectsNum;
  Object Objects[32];
  SCENE_IMAGE_INFO_EX SceneImage;
};

struct ElectricToolEvent : ElectricWorkEvent<ElectricWorkObject> {
  uint8_t Reserved[1028];
};
// The comment behind each record lists the codes of ElectricWorkObject::Category in that event.
struct DEV_EVENT_ELECTRIC_GLOVE_DETECTION_INFO : ElectricToolEvent {};      // 1 common, 2 insulated
struct DEV_EVENT_ELECTRIC_LADDER_DETECTION_INFO : ElectricToolEvent {};     // 1 common, 2 insulated
struct DEV_EVENT_ELECTRIC_FENCE_DETECTION_INFO : ElectricToolEvent {};      // 1 common, 2 posts, 3 grid
struct DEV_EVENT_ELECTRIC_SIGNBOARD_DETECTION_INFO : ElectricToolEvent {};  // 1 common, 2 warning, 3 nameplate
static_assert(sizeof(ElectricToolEvent) == 60640);

// The records about gloves, ladders and curtains only occur in the results of analysis tasks (tasks/results.h).
void Map(Fields f, DEV_EVENT_ELECTRIC_GLOVE_DETECTION_INFO& r);
void Map(Fields f, DEV_EVENT_ELECTRIC_LADDER_DETECTION_INFO& r);

struct ElectricCurtainObject {
  uint32_t ObjectID;
  int32_t Category;  // 1 common
  int32_t Color;     // code of ClothesColorNames
  uint8_t Reserved[4];
  Rect BoundingBox;
  ElectricWorkPicture ImageData;
};
static_assert(sizeof(ElectricCurtainObject) == 1840);

struct DEV_EVENT_ELECTRIC_CURTAIN_DETECTION_INFO : ElectricWorkEvent<ElectricCurtainObject> {
  uint8_t Reserved[1028];
};
static_assert(sizeof(DEV_EVENT_ELECTRIC_CURTAIN_DETECTION_INFO) == 60896);
void Map(Fields f, DEV_EVENT_ELECTRIC_CURTAIN_DETECTION_INFO& r);

struct ElectricBeltObject {
  uint32_t ObjectID;
  int32_t Category;  // 1 common
  int32_t WearType;  // 1 normal, 2 main part missing, 3 backup part missing, 4 hangs too low
  uint8_t Reserved[4];
  Rect BoundingBox;
  ElectricWorkPicture ImageData;
};
static_assert(sizeof(ElectricBeltObject) == 1840);

struct DEV_EVENT_ELECTRIC_BELT_DETECTION_INFO : ElectricWorkEvent<ElectricBeltObject> {
  uint8_t Reserved1[4];
  NET_IMAGE_INFO_EX3* Pictures;
  int32_t PicturesNum;
  uint8_t Reserved2[1020];
};
static_assert(sizeof(DEV_EVENT_ELECTRIC_BELT_DETECTION_INFO) == 60904);

struct ForeignMatterObject {
  uint32_t ObjectID;
  int32_t Action;  // code of ObjectActionNames
  Rect BoundingBox;
  uint8_t Reserved[256];
};
struct DEV_EVENT_POWER_LINE_FOREIGN_DETECTION_INFO {
  int32_t Channel, Action;
  char Name[128];
  uint32_t PTS;
  DateTimeEx UTC;
  int32_t EventID, Class, RuleID;
  uint32_t Count;
  int32_t PresetID, DetectRegionNum;
  Point16 DetectRegion[20];
  int32_t ForeignMatterObjectsNum;
  ForeignMatterObject* ForeignMatterObjects;
  uint8_t Reserved[1032];
};
static_assert(sizeof(DEV_EVENT_POWER_LINE_FOREIGN_DETECTION_INFO) == 1328);

struct FaultState {
  int32_t State;  // DEV_EVENT_ELECTRICFAULTDETECT_INFO lists the values for each array
  struct Rect BoundingBox;
};

inline constexpr Names DialStateNames = ",Normal,Dim,DialBroken,ShellBroken,AbnormalReading";
inline constexpr Names RespiratorStateNames = ",Normal,SilicaGelColorChange,SilicaGelBarrelBroken,AbnormalOilLevel";
inline constexpr Names FaultRuleNames =
    ",AirborneDetect,NestDetect,DialDetect,LeakageDetect,DoorDetect,RespiratorDetect,SmokingDetect,InsulatorDetect,"
    "CoverPlateDetect,PressingPlateDetect,CorrosionDetect";

struct FaultBox {
  struct Rect BoundingBox;
};

struct DEV_EVENT_ELECTRICFAULTDETECT_INFO {
  int32_t Class, Channel;
  uint8_t Reserved1[4];
  int32_t EventID;
  char Name[128];
  double PTS;
  DateTimeEx UTC;
  uint32_t PresetID, UTCMS;
  int32_t EnableRules[16], EnableRulesNum, AirborneDetectNum;  // EnableRules: codes of FaultRuleNames
  FaultState AirborneDetect[8];                                // 1 plastic bag, 2 cloth, 3 kite
  FaultBox NestDetect[8];
  int32_t NestDetectNum, DialDetectNum;
  FaultState DialDetect[8];  // 1 normal, 2 dim, 3 dial broken, 4 shell broken, 5 abnormal reading
  FaultBox LeakageDetect[8];
  int32_t LeakageDetectNum, DoorDetectNum;
  FaultState DoorDetect[8];        // 1 open, 2 closed
  FaultState RespiratorDetect[8];  // codes of RespiratorStateNames
  int32_t RespiratorDetectNum, SmokingDetectNum;
  FaultBox SmokingDetect[8];
  ImageRefIndexed SceneImage;
  uint8_t Reserved2[52];
  FaultState InsulatorDetect[8];  // 1 normal, 2 broken
  int32_t InsulatorDetectNum, CoverPlateDetectNum;
  FaultState CoverPlateDetect[8];     // 1 normal, 2 broken
  FaultState PressingPlateDetect[8];  // 1 open, 2 closed
  int32_t PressingPlateDetectNum, MetalCorrosionNum;
  struct Corrosion {
    Rect BoundingBox;
    uint8_t Reserved[128];
  } MetalCorrosion[8];
  struct Wear {
    Rect BoundingBox;
    int32_t State;  // 1 work clothes, 2 helmet
    uint8_t Reserved[60];
  } WearDetect[8];
  int32_t WearDetectNum;
  int32_t ObjectsNum;  // at most 10
  uint8_t Reserved3[4];
  struct Fault {
    char FaultType[32];
    RectU16 BoundingBox;
    uint32_t ObjectID;
    uint8_t Reserved[1020];
  } * Objects;
  uint8_t Reserved4[368];
};
static_assert(sizeof(DEV_EVENT_ELECTRICFAULTDETECT_INFO) == 4064);

inline constexpr Names DialTypeNames =
    ",State,StateMatch,Meter,Char,Oil,Swiiden,Light,Switch,Appearance,LevelGauge,FloaterMeter";

struct DEV_EVENT_DIALRECOGNITION_INFO {
  uint32_t DataChannel, PresetID;
  char TaskID[64];
  int32_t Type;  // code of DialTypeNames
  int32_t ImageInfoNum;
  struct Picture {
    uint32_t PicType, Offset, Length;
    char FilePath[256];
    uint8_t Reserved[1024];
  } ImageInfo[8];
  char DialResult[2048];
  int32_t Offset, Length;  // of the original picture
  uint32_t AlarmType;
  char DialSubType[32];
  float UpperThreshold, LowerThreshold;
  Rect BoundingBox[128];
  int32_t BoundingBoxNum;
  char Unit[8], DialCustomResult[128];
  struct DialObject {
    char ObjectType[32], ObjectDialResult[2048];
    Rect16 ObjectBoundingBox;
    int32_t ObjectConfidence;
    uint8_t Reserved[1020];
  } * pstuDialObjects;
  int32_t pstuDialObjectsNum;  // at most 100
  DateTimeEx RealUTC;
  Bool HasRealUTC;
  uint8_t Reserved[780];
};
static_assert(sizeof(DEV_EVENT_DIALRECOGNITION_INFO) == 15536);

struct DEV_EVENT_OCR_DETECTION_INFO {
  int32_t Channel, Action;
  char Name[128], Class[16];
  uint32_t RuleId;
  int32_t GroupID, CountInGroup, IndexInGroup;
  DateTimeEx UTC;
  uint32_t UTCMS;
  double PTS;
  int32_t EventID;
  uint32_t PresetID;
  char Content[256];
  int32_t DetectType;   // the number in the JSON (0 to 2), otherwise 0
  int32_t TriggerType;  // the number in the JSON (0 to 2), otherwise -1
  uint8_t Reserved1[16];
  int32_t SceneImageIndexInData;  // index among the event's pictures; -1 if missing
  uint8_t Reserved2[52];
  NET_EVENT_PIC_INFO Pictures[32];
  int32_t PicturesNum;
  uint32_t ObjectsNum;
  VideoObjectFull* Objects;
  uint8_t Reserved3[1008];
};
static_assert(sizeof(DEV_EVENT_OCR_DETECTION_INFO) == 10288);

struct DEV_EVENT_POWERLINE_CHANGE_INFO : EventHeaderBlock {
  char Name[128], Class[32];
  int32_t GroupID, CountInGroup, IndexInGroup;
  double PTS;
  int32_t EventID;
  uint8_t Reserved[1028];
};
static_assert(sizeof(DEV_EVENT_POWERLINE_CHANGE_INFO) == 2320);

}  // namespace Quorin
