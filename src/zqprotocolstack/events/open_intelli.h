// Results of algorithms that are installed on the device: what they found, and the event that their rule stands for.
#pragma once
#include "zqprotocolstack/events/event.h"

namespace Quorin {

struct DEV_EVENT_OBJECT_NUM_DETECTION_INFO {
  int32_t Channel, Action;
  char Name[128], Class[16];
  double PTS;
  DateTimeEx UTC;
  uint32_t UTCMS;
  int32_t EventID;
  uint32_t AreaID, PresetID;
  int32_t Number;
  SCENE_IMAGE_INFO_EX Image;
  uint8_t Reserved[1028];
};
static_assert(sizeof(DEV_EVENT_OBJECT_NUM_DETECTION_INFO) == 2032);

struct NET_DEV_EVENT_CROSSLINE_STAT_INFO : EventHeaderBlock {
  DateTimeEx UTC;
  int32_t EventID;
  char Name[128], Class[16];
  double PTS;
  uint32_t UTCMS, RuleID, AreaID;
  int32_t Direction;  // 1 left to right, 2 right to left, 3 both
  int32_t Number, StatDetailNum;
  struct Statistic {
    char Type[32];
    int32_t TypeID, Number;
    struct AttributeCount {
      int32_t Number, AttrMapNum;
      struct Pair {
        int32_t AttrTypeID, ValueID;
        char AttrType[32], Value[32];
        uint8_t Reserved[128];
      } AttrMap[20];
      uint8_t Reserved[128];
    } Attribute[1024];
    int32_t AttributeNum;
    uint8_t Reserved[124];
  } StatDetail[16];
  uint8_t Reserved[1024];
};
static_assert(sizeof(NET_DEV_EVENT_CROSSLINE_STAT_INFO) == 67769224);
struct NET_DEV_EVENT_REGIONNUM_STAT_INFO : NET_DEV_EVENT_CROSSLINE_STAT_INFO {};

struct NET_DEV_EVENT_AUDIO_MUTATION_INFO : EventHeaderBlock {
  char Name[32];
  DateTime StartTime;
  uint32_t ACK;
  int32_t SoundGroupID;
  double PTS;
  DateTimeEx UTC;
  int32_t EventID;
  int32_t Type;  // 1 cry, 2 alarm, 3 shot, 4 explosion, 5 scream, 6 glass breaks
  float MaxEnergyValue, MinEnergyValue, AverageEnergyValue;
  uint8_t Reserved[1008];
};
static_assert(sizeof(NET_DEV_EVENT_AUDIO_MUTATION_INFO) == 2208);

struct NET_DEV_EVENT_AUDIO_SAMPLE_INFO : EventHeaderBlock {
  int32_t EventID;
  DateTime StartTime, EndTime;
  char AudioRtsp[128], AudioDownload[128];
  uint8_t Reserved[1024];
};
static_assert(sizeof(NET_DEV_EVENT_AUDIO_SAMPLE_INFO) == 2404);

struct DEV_EVENT_OPEN_INTELLI_INFO {
  int32_t Channel, Action;
  char OpenCode[32], OpenName[128], RuleType[32];
  void* pstuOpenData;  // owned; the structure of the event that the rule type names, null when there is none
  int32_t ObjectsNum;
  struct Object {
    int32_t ObjectId;
    Rect BoundingBox;
    char ObjectTypeName[128];
    int32_t ObjectAttributeNum;
    struct Attribute {
      char AttrTypeName[128], AttrValueName[128];
    } ObjectAttribute[128];
  } Objects[100];
  int32_t AlarmId;
  uint8_t Reserved[1536];
};
static_assert(sizeof(DEV_EVENT_OPEN_INTELLI_INFO) == 3293752);

}  // namespace Quorin
