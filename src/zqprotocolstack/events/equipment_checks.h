// Readings of dials and faults of electric equipment.
#pragma once
#include "zqprotocolstack/events/event.h"

namespace Quorin {

inline constexpr Names DialTypeNames =
    ",State,StateMatch,Meter,Char,Oil,Swiiden,Light,Switch,Appearance,LevelGauge,FloaterMeter";
inline constexpr Names DialStateNames = ",Normal,Dim,DialBroken,ShellBroken,AbnormalReading";
inline constexpr Names RespiratorStateNames = ",Normal,SilicaGelColorChange,SilicaGelBarrelBroken,AbnormalOilLevel";
inline constexpr Names FaultRuleNames =
    ",AirborneDetect,NestDetect,DialDetect,LeakageDetect,DoorDetect,RespiratorDetect,SmokingDetect,InsulatorDetect,"
    "CoverPlateDetect,PressingPlateDetect,CorrosionDetect";

struct DEV_EVENT_DIALRECOGNITION_INFO {
  uint32_t DataChannel, PresetID;
  char TaskID[64];
  int32_t Type;  // 1 and 2 a state, 3 a meter, 4 text, 5 oil, 6 a knife switch, 7 a light, 8 a switch, 9 looks, 10 and
                 // 11 a level
  int32_t ImageInfoNum;
  struct Picture {
    uint32_t PicType, Offset, Length;
    char FilePath[256];
    uint8_t Reserved[1024];
  } ImageInfo[8];
  char DialResult[2048];
  int32_t Offset, Length;
  uint32_t AlarmType;
  char DialSubType[32];
  float UpperThreshold, LowerThreshold;
  Rect BoundingBox[128];
  int32_t BoundingBoxNum;
  char Unit[8], DialCustomResult[128];
  struct DialObject {
    char ObjectType[32], ObjectDialResult[2048];
    int16_t ObjectBoundingBox[4];
    int32_t ObjectConfidence;
    uint8_t Reserved[1020];
  } * pstuDialObjects;  // owned
  int32_t pstuDialObjectsNum;
  DateTimeEx RealUTC;
  Bool HasRealUTC;
  uint8_t Reserved[780];
};
static_assert(sizeof(DEV_EVENT_DIALRECOGNITION_INFO) == 15536);

struct FaultState {
  int32_t State;
  struct Rect BoundingBox;
};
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
  int32_t EnableRules[16], EnableRulesNum, AirborneDetectNum;
  FaultState AirborneDetect[8];  // 1 a plastic bag, 2 cloth, 3 a kite
  FaultBox NestDetect[8];
  int32_t NestDetectNum, DialDetectNum;
  FaultState DialDetect[8];  // 1 normal, 2 dim, 3 and 4 broken, 5 a wrong reading
  FaultBox LeakageDetect[8];
  int32_t LeakageDetectNum, DoorDetectNum;
  FaultState DoorDetect[8];        // 1 open, 2 closed
  FaultState RespiratorDetect[8];  // 1 normal, 2 to 4 faulty
  int32_t RespiratorDetectNum, SmokingDetectNum;
  FaultBox SmokingDetect[8];
  ImageRefIndexed SceneImage;
  uint8_t Reserved2[52];
  FaultState InsulatorDetect[8];  // 1 normal, 2 broken, as the next
  int32_t InsulatorDetectNum, CoverPlateDetectNum;
  FaultState CoverPlateDetect[8];
  FaultState PressingPlateDetect[8];  // 1 open, 2 closed
  int32_t PressingPlateDetectNum, MetalCorrosionNum;
  struct Corrosion {
    Rect BoundingBox;
    uint8_t Reserved[128];
  } MetalCorrosion[8];
  struct Wear {
    Rect BoundingBox;
    int32_t State;  // 1 work clothes, 2 a helmet
    uint8_t Reserved[60];
  } WearDetect[8];
  int32_t WearDetectNum, ObjectsNum;
  uint8_t Reserved3[4];
  struct Fault {
    char FaultType[32];
    RectU16 BoundingBox;
    uint32_t ObjectID;
    uint8_t Reserved[1020];
  } * Objects;  // owned
  uint8_t Reserved4[368];
};
static_assert(sizeof(DEV_EVENT_ELECTRICFAULTDETECT_INFO) == 4064);

}  // namespace Quorin
