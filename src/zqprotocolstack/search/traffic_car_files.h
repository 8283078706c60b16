// Searches for pictures and recordings of vehicles, by details such as plate, colour, speed and offence.
#pragma once
#include "zqprotocolstack/search/file_fields.h"

namespace Quorin {

struct TrafficCarConditionExtra {
  char ViolationCode[16], Country[4];
  int32_t TimeMode;  // 0 local, 1 UTC
  DateTime StartTimeRealUTC, EndTimeRealUTC;
  char PlateCode[16];
  Given32 HasViolationCode, HasCountry, HasPlateCode;
  Bool WithoutRandomAccess;  // if set, RandomAccess isn't written
  Bool WithoutChannel;       // if set, Channel isn't written
};

struct TrafficCarCondition {  // search kind 0x50001, finds TrafficCarFileInfo
  int32_t Channel;
  DateTime StartTime, EndTime;  // without Extra, only written if both are set and StartTime isn't the later one
  int32_t Types;                // code of FileTypeNames
  uint32_t EventType;           // code of an event type; 0 and 1 are not written
  char PlateNumber[32];
  int32_t UpperSpeed, LowerSpeed;
  ExactGiven HasSpeed;
  // The offences, as a bit mask. If EventType is 23 (TrafficJunction): 1 RunRedLight, 2 WrongLane, 4 Retrograde, 8
  // U-Turn, 16 Overline. If EventType is 24 (TrafficGate): 1 Retrograde, 2 Overline, 4 Overspeed, 8 Underspeed, 16
  // RunRedLight. With another EventType, no offence is written, whatever EventTypes has.
  uint32_t Breaking;
  char PlateType[32], PlateColor[16], VehicleColor[16], VehicleSize[16];
  int32_t GroupID;            // not written if negative
  int16_t Lane;               // not written if negative
  uint8_t Flag;               // 0 any, 1 Timing, 2 Manual, 3 Event, 4 Marked, 5 Mosaic, 255 the flags in FlagMask
  uint8_t RandomAccess;       // 1 is written as true, any other as false
  int32_t FlagMask;           // 1 Timing, 2 Manual, 4 Event, 8 Marked, 16 Mosaic, 32 BlackPlate; -1 for any
  int32_t Direction;          // not written if negative
  const char* Dirs;           // directories, separated by ";"
  const int32_t* EventTypes;  // written instead of EventType, unless it is null or EventTypesNum is below 1
  int32_t EventTypesNum;
  const char *DeviceAddress, *MachineAddress, *VehicleSign;  // may be null
  uint16_t SubBrand, BrandYear;                              // 0 is not written
  int32_t SafeBelt;    // 1 Unknow, 2 WithSafeBelt, 3 WithoutSafeBelt; 0 is not written
  int32_t Calling;     // 0 is not written
  int32_t Attachment;  // 1 unknown, 2 furniture, 3 pendant, 4 tissue box, 5 danger, 6 perfume box; 0 is not written
  int32_t Category;    // code of VehicleTypeNameTable; 0 is not written
  TrafficCarConditionExtra* Extra;  // may be null
  uint8_t Reserved[16];
};
static_assert(sizeof(TrafficCarCondition) == 304);
void Map(Fields f, TrafficCarCondition& r);

struct TrafficCarChannelsCondition {  // search kind 0x50005, finds TrafficCarFileInfoEx
  uint32_t dwSize;
  TrafficCarCondition Car;
  int32_t Channels[256];
  uint32_t ChannelsNum;
};
static_assert(sizeof(TrafficCarChannelsCondition) == 1344);
void Map(Fields f, TrafficCarChannelsCondition& r);

struct TrafficCarFileInfo {
  int32_t Channel;
  char FilePath[128];
  uint32_t Length;
  DateTime StartTime, EndTime;
  int32_t WorkDirSN;
  uint8_t Type;  // code of FileTypeNames
  uint8_t PicIndex, Disk;
  uint32_t Cluster;
  uint8_t PictureType;  // the number in the JSON; if missing: 1 if the first flag is "Mosaic", 2 if it is "Cutout"
  uint8_t VideoStream;  // code of FileStreamNames
  uint8_t Partition;
  uint8_t Reserved1;
  char PlateNumber[32], PlateType[32], PlateColor[16], VehicleColor[16];
  int32_t Speed;
  int32_t EventsNum, Events[32];  // Events: codes of event types
  uint32_t Breaking;              // the offences, as a bit mask: 1 Retrograde, 2 Overline, 4 Overspeed, 8 Underspeed
  char VehicleSize[16], ChannelName[32], MachineName[16];
  int32_t UpperSpeedLimit, LowerSpeedLimit;
  uint32_t GroupID;
  uint8_t CountInGroup, IndexInGroup, Lane;
  uint8_t Reserved2[21];
  DateTime UTC;
  int32_t Direction;  // 8 if missing
  char MachineAddress[260];
  uint64_t FileLength;
};
static_assert(sizeof(TrafficCarFileInfo) == 832);
void Map(Fields f, TrafficCarFileInfo& r);

struct TrafficCarUpload {
  char ClientID[20];
  int32_t UploadFlag;
  DateTime UploadTime;  // in UTC
  uint8_t Reserved[64];
};
struct TrafficCarAttachment {
  int32_t Type;  // 1 unknown, 2 furniture, 3 pendant, 4 tissue box, 5 danger, 6 perfume box
  uint8_t Reserved[128];
};
struct TrafficCarPicture {
  char FilePath[128];
  int32_t Length;
  uint8_t Reserved[252];
};
struct TrafficCarFileInfoEx {
  uint32_t dwSize;
  TrafficCarFileInfo Car;
  char DeviceAddress[256], VehicleSign[32], CustomParkNo[64];
  uint16_t SubBrand, BrandYear;
  DateTime EleTagInfoUTC;
  int32_t Flags[128], FlagsNum;  // Flags: codes of RecordFlagNames
  int32_t SafeBelt;              // 1 Unknow, 2 WithSafeBelt, 3 WithoutSafeBelt
  int32_t Calling;               // the number in the JSON plus 1; 0 if missing
  int32_t AttachmentNum;
  TrafficCarAttachment Attachment[8];
  char Country[32];
  int32_t Category;  // code of VehicleTypeNameTable
  int32_t SunShade;  // 1 with, 2 without
  int32_t Smoking, AnnualInspection;
  uint8_t Reserved1[4];
  uint32_t PicIDHigh, PicIDLow;
  TrafficCarUpload Uploads[2];
  char ExtraPlateNumber[3][32];
  int32_t ExtraPlateNumberNum;
  uint32_t EntranceTime, OilTime, ExitTime;
  Given32 HasRealUTC;
  DateTime StartTimeRealUTC, EndTimeRealUTC;
  TrafficCarPicture PlateImage, SceneImage;
  char PlateCode[16];
  uint8_t Reserved2[4];
};
static_assert(sizeof(TrafficCarFileInfoEx) == 4040);
void Map(Fields f, TrafficCarFileInfoEx& r);

}  // namespace Quorin
