// Notices of cameras, tills, doors and speed signs, and visits that wait for approval.
#pragma once
#include "zqprotocolstack/events/event.h"
#include "zqprotocolstack/records/terminal.h"

namespace Quorin {

struct DEV_EVENT_PIC_INFO_INFO {
  int32_t Channel;
  char Name[128];
  uint8_t Reserved1[8];
  uint32_t PTS;
  DateTimeEx UTC;
  int32_t EventID;
  DateTimeEx Time;
  uint32_t Type;  // the event that the picture shows
  int32_t Speed, SpeedHighLine, Disk, Cluster, Partition;
  char HappenAddress[128], PicID[32], Plate[16];
  uint8_t Reserved2[2000];
};
static_assert(sizeof(DEV_EVENT_PIC_INFO_INFO) == 2420);

struct DEV_EVENT_NET_PLAY_CHECK_INFO {
  int32_t Channel;
  char Name[128];
  uint8_t Reserved1[8];
  uint32_t PTS;
  DateTimeEx UTC;
  int32_t EventID;
  DateTimeEx Time;  // of the picture
  char IC[32], NetBarName[32], NetBarID[32], Address[64];
};
static_assert(sizeof(DEV_EVENT_NET_PLAY_CHECK_INFO) == 380);

struct DEV_EVENT_PTZ_PRESET_INFO {
  EventCommonInfo Common;
  uint8_t Reserved1[64];
  float Position[3];
  uint8_t Reserved2[32];
  int32_t PresetID;
  uint8_t Reserved3[1024];
};
static_assert(sizeof(DEV_EVENT_PTZ_PRESET_INFO) == 1320);

struct DEV_EVENT_RFID_INFO_INFO {
  EventCommonInfo Common;
  int32_t Stopped;
  int32_t RFIDNum;
  char RFID[10][12];
  uint8_t Reserved[1024];
};
static_assert(sizeof(DEV_EVENT_RFID_INFO_INFO) == 1336);

struct DEV_EVENT_ALARM_IPC_INFO {
  EventCommonInfo Common;
  uint32_t Stopped;
  uint8_t Reserved[1028];
};
static_assert(sizeof(DEV_EVENT_ALARM_IPC_INFO) == 1216);

struct DEV_EVENT_PASSCHANGE_INFO {
  int32_t Channel;
  char Name[128];
  double PTS;
  DateTimeEx UTC;
  uint8_t Reserved1[4];
  int32_t PresetID, GroupID, CountInGroup, IndexInGroup;
  int32_t PictureType;  // 1 pass, 2 real
  uint8_t Reserved2[1020];
};
static_assert(sizeof(DEV_EVENT_PASSCHANGE_INFO) == 1224);

struct DEV_EVENT_POSEXCHANGE_INFO {
  int32_t Channel, Action;
  char Name[128];
  double PTS;
  DateTimeEx UTC;
  int32_t EventID;
  char DealNum[16], CardID[16];
  uint8_t Reserved1[4];
  int32_t ItemListNum;
  PosItem* ItemList;  // owned
  struct Rect Rect;
  Color FrontColor;
  uint32_t FontSize;
  uint8_t Reserved2[1020];
};
static_assert(sizeof(DEV_EVENT_POSEXCHANGE_INFO) == 1288);

struct DEV_EVENT_RADARSPEEDLIMITALARM_INFO {
  int32_t Channel, Action;
  char Address[32];
  int32_t Speed;
  DateTimeEx UTC;
  int32_t GroupID, CountInGroup, IndexInGroup;
  uint8_t Reserved[1156];
};
static_assert(sizeof(DEV_EVENT_RADARSPEEDLIMITALARM_INFO) == 1248);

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

struct DEV_EVENT_DOORSTATUS_INFO {
  int32_t Channel, Action;
  char Name[128];
  double PTS;
  DateTimeEx UTC;
  int32_t EventID;
  char SN[256];
  int32_t Status;  // 1 open, 2 closed, 3 always closed, 4 always open
  Bool HasRealUTC;
  DateTimeEx RealUTC;
  uint8_t Reserved[972];
};
static_assert(sizeof(DEV_EVENT_DOORSTATUS_INFO) == 1456);

struct DEV_EVENT_REMOTE_APPROVAL_INFO {
  int32_t Channel, Action;
  uint8_t Reserved1[128];
  double PTS;
  DateTimeEx UTC;
  int32_t EventID, ApprovalNo;
  int32_t Type;  // -1 when there was none
  int32_t Timeout, CabinListNum, CabinList[32];
  char AccessorID[64], AccessorName[64], ReviewerID[64], ReviewerName[64];
  NET_EVENT_PIC_INFO Pictures[32];
  int32_t PicturesNum;
  uint8_t Reserved2[508];
};
static_assert(sizeof(DEV_EVENT_REMOTE_APPROVAL_INFO) == 9800);

}  // namespace Quorin
