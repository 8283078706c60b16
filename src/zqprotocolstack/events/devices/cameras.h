// Events of cameras, such as switched scenes, changed clocks, and pictures that were taken.
#pragma once
#include "zqprotocolstack/events/event.h"

namespace Quorin {

struct DEV_EVENT_MULTISCENESWITCH_INFO {
  EventCommonInfo Common;
  uint8_t Action;
  // Common takes 184 bytes, and Action with these 1031 makes 1032, which gives 1216 with no hidden
  // padding.
  uint8_t Reserved[1031];
};
// The assertion pins the size of the record. A new field therefore has to take its bytes out of
// Reserved, counting any padding that its alignment brings, or the build stops.
static_assert(sizeof(DEV_EVENT_MULTISCENESWITCH_INFO) == 1216);

struct DEV_EVENT_VIDEOTIMING_INFO {
  int32_t Channel;
  char Name[128];
  uint8_t Reserved1[8];
  // PTS has 32 bits here, while other records in this header hold it as a double. Code that
  // handles several events can't read it through one common type.
  uint32_t PTS;
  DateTimeEx UTC;
  int32_t EventID;
  uint8_t Action;
  uint8_t Reserved2[1027];
};
static_assert(sizeof(DEV_EVENT_VIDEOTIMING_INFO) == 1212);

struct DEV_EVENT_PIC_INFO_INFO {
  int32_t Channel;
  char Name[128];
  uint8_t Reserved1[8];
  uint32_t PTS;
  DateTimeEx UTC;
  int32_t EventID;
  DateTimeEx Time;
  uint32_t Type;  // code of an event type (Texts/dictionary.h); 0 if missing or unknown
  int32_t Speed, SpeedHighLine, Disk, Cluster, Partition;
  char HappenAddress[128], PicID[32], Plate[16];
  uint8_t Reserved2[2000];
};
static_assert(sizeof(DEV_EVENT_PIC_INFO_INFO) == 2420);

struct DEV_EVENT_PTZ_PRESET_INFO {
  EventCommonInfo Common;
  uint8_t Reserved1[64];
  float Position[3];
  uint8_t Reserved2[32];
  int32_t PresetID;
  uint8_t Reserved3[1024];
};
static_assert(sizeof(DEV_EVENT_PTZ_PRESET_INFO) == 1320);

// These fields take 72 bytes: 32 for the name, 36 for the time and 4 for the channel. LinkSource
// adds 512 to reach 584, so a field added here changes the size of LinkSource too.
struct SourceEventInfo {  // the event that triggered a linked event
  char SrcEvent[32];
  DateTimeEx SrcTime;
  int32_t SrcChannel;
};
void Map(Fields f, SourceEventInfo& r);  // for reading only

struct LinkSource : SourceEventInfo {
  uint8_t Reserved[512];
};
static_assert(sizeof(LinkSource) == 584);
struct DEV_EVENT_LINK_SD_INFO {
  int32_t Channel;
  char Name[128];
  uint8_t Reserved1[8];
  uint32_t PTS;
  DateTimeEx UTC;
  int32_t EventID;
  // The fields before this pointer take 184 bytes, a multiple of 8, so none are lost to alignment.
  // The size asserted below needs pointers of eight bytes; with four it would come to 780 instead
  // of 784.
  LinkSource* Source;  // null if missing
  DateTimeEx StartTime, EndTime;
  int32_t PresetID;
  uint8_t Reserved2[516];
};
static_assert(sizeof(DEV_EVENT_LINK_SD_INFO) == 784);

struct DEV_EVENT_SNAP_MANUAL_INFO {
  EventCommonInfo Common;
  EventFileInfo FileInfo;
  uint8_t PictureIndex;
  // Three hidden bytes come before Flags, because PictureIndex takes one byte and Flags must start
  // at a multiple of 4. A small field could go there without moving Flags.
  uint32_t Flags;
  uint8_t Reserved[1028];
};
static_assert(sizeof(DEV_EVENT_SNAP_MANUAL_INFO) == 1264);

struct DEV_EVENT_PASSCHANGE_INFO {
  int32_t Channel;
  char Name[128];
  // The double must start at a multiple of 8, so the compiler puts 4 bytes between the end of Name
  // at 132 and PTS at 136.
  double PTS;
  DateTimeEx UTC;
  uint8_t Reserved1[4];
  int32_t PresetID, GroupID, CountInGroup, IndexInGroup;
  int32_t PictureType;  // 1 pass, 2 real
  uint8_t Reserved2[1020];
};
static_assert(sizeof(DEV_EVENT_PASSCHANGE_INFO) == 1224);

struct DEV_EVENT_PANORAMASHOT_INFO {
  int32_t Channel;
  char StationID[64], PictureID[128];
  DateTimeEx Time;
  int32_t Pitch, Heading;
  int32_t TriggerSource;  // 1 preset, 2 fire warning, 3 absolute movement
  uint32_t FSID;
  Rect BoundingBox;
  uint8_t Reserved[1024];
};
static_assert(sizeof(DEV_EVENT_PANORAMASHOT_INFO) == 1288);

struct DEV_EVENT_SNAP_TASK_INFO : PlainEventHead {
  char CameraID[64];
  uint32_t TaskID;
  uint8_t Reserved[1020];
};
static_assert(sizeof(DEV_EVENT_SNAP_TASK_INFO) == 1272);

struct DEV_EVENT_IRCUT_MODE_SWITCH_INFO {
  int32_t Channel, Action;
  // These 128 bytes lie where other records with Channel and Action in front have their Name, so
  // PTS still starts at offset 136.
  uint8_t Reserved1[128];
  double PTS;
  DateTimeEx UTC;
  int32_t EventID;
  int32_t Mode;   // 1 automatic, 2 day, 3 night
  int32_t State;  // 1 day, 2 night
  uint8_t Reserved2[512];
};
static_assert(sizeof(DEV_EVENT_IRCUT_MODE_SWITCH_INFO) == 704);

struct DEV_EVENT_TIME_CHANGE_FOR_QKSDK_INFO : EventHead {
  DateTime BeforeModifyTime, ModifiedTime;
  char SN[32];
  // UTC belongs to this record and comes after SN, not in the inherited head, so code that knows
  // only EventHead can't reach it.
  DateTimeEx UTC;
  uint8_t Reserved[1020];
};
static_assert(sizeof(DEV_EVENT_TIME_CHANGE_FOR_QKSDK_INFO) == 2208);

struct DEV_EVENT_VIDEO_OUT_SNAP_INFO : EventHeaderBlock {
  uint32_t Height, Width;
  uint8_t Reserved[1020];
};
static_assert(sizeof(DEV_EVENT_VIDEO_OUT_SNAP_INFO) == 2136);

}  // namespace Quorin
