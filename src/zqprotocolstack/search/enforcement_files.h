// Searches for what the police recorded: by officer and crime, by device, or by the description of a police car's
// recording.
#pragma once
#include "zqprotocolstack/records/police_vehicle.h"
#include "zqprotocolstack/search/file_fields.h"

namespace Quorin {

struct PoliceFileCondition {  // search kind 0x5000a, finds PoliceFileInfo
  uint32_t dwSize;
  int32_t Channel;
  DateTime StartTime, EndTime;
  int32_t Types;        // code of FileTypeNames
  int32_t VideoStream;  // code of FileStreamNames
  char Policeman[32];
  int32_t CrimeType, CrimeTag;
  char SN[32];
  int32_t TimeMode;  // 0 local, 1 UTC
  DateTime StartTimeRealUTC, EndTimeRealUTC;
};
static_assert(sizeof(PoliceFileCondition) == 188);
void Map(Fields f, PoliceFileCondition& r);

struct PoliceFileInfo {
  uint32_t dwSize;
  int32_t Channel;
  DateTime StartTime, EndTime;
  char FilePath[128];
  uint32_t Type, VideoStream;  // codes of FileTypeNames and FileStreamNames
  uint32_t Length, Cluster, Partition, Disk;
  int32_t CrimeType, CrimeTag;
  char Comment[256];
  uint64_t FileLength;
  Given32 HasRealUTC;
  DateTime StartTimeRealUTC, EndTimeRealUTC;
};
static_assert(sizeof(PoliceFileInfo) == 536);
void Map(Fields f, PoliceFileInfo& r);

struct MobileEnforceCondition {  // search kind 0x5001c, finds MEDIAFILE_MOBILE_ENFORCE_INFO
  uint32_t dwSize;
  int32_t Channel;
  DateTime StartTime, EndTime;
  uint32_t uploadFlag;          // 0xffffffff is not written
  int32_t TypesNum, Types[32];  // Types: codes of SoughtTypeNames
  int32_t SerialNoNum;
  char SerialNo[256][128];
  int32_t RegistIDNum;
  char RegistID[256][128];
  DateTime CollectStartTime, CollectEndTime;
  ExactGiven HasCollectTime;
  int32_t TimeMode;  // 0 local, 1 UTC
  DateTime StartTimeRealUTC, EndTimeRealUTC, CollectStartTimeRealUTC, CollectEndTimeRealUTC;
  ExactBool CollectTimeIsUTC;
  int32_t Flags[128];  // codes of RecordFlagNames
  CountOrNone FlagsNum;
  char PoliceID[64];
};
void Map(Fields f, MobileEnforceCondition& r);

inline constexpr Names EnforcementFileNames = ",dav,mp4,aac,mp3,jpg,mov,avi,flv,wav,wma,bmp,png,raw,m4v";

struct MEDIAFILE_MOBILE_ENFORCE_INFO {
  uint32_t dwSize;
  int32_t Channel;
  DateTime StartTime, EndTime;
  char FilePath[260];
  uint32_t Length;
  char UniqueID[128], OriginalDeviceID[128];
  uint32_t Format;
  int32_t FileType;  // code of EnforcementFileNames
  char FileName[256], ExtraInfos[256];
  DateTime CollectTime;
  char IntegrityCheckID[128];
  Given32 HasRealUTC;
  DateTime StartTimeRealUTC, EndTimeRealUTC, CollectTimeRealUTC;
  int32_t Flags[64], FlagsNum;  // Flags: codes of RecordFlagNames; -1 any other
  char Uid[32], UserName[32], VideoResolution[32];
  int32_t VideoKeyEncryptionKeyIdsNum;
  char VideoKeyEncryptionKeyIds[8][64];
  char CaseCode[64], Md5[64], Remark[64], CardID[32], CustomDeviceID[64];
  int32_t CollectTimeUTCOffset;
  int32_t AttachmentsNum;
  char Attachments[5][256];
};
static_assert(sizeof(MEDIAFILE_MOBILE_ENFORCE_INFO) == 3772);
void Map(Fields f, MEDIAFILE_MOBILE_ENFORCE_INFO& r);

struct PoliceVehicleDataInfo : PoliceVehicleRecord {
  PoliceAlertInfo* Alert;  // in a condition, the alert to search for, or null; in a file that was found, always null
  uint8_t Reserved[280];
};
static_assert(sizeof(PoliceVehicleDataInfo) == 2144);

struct PoliceVehicleCondition {  // search kind 0x50025, finds MEDIAFILE_POLICE_VEHICLE_INFO
  uint32_t dwSize;
  int32_t Channel;
  DateTime StartTime, EndTime;
  int32_t TypesNum, Types[8];      // Types: codes of SoughtTypeNames
  int32_t VideoStream;             // code of FileStreamNames
  int32_t Events[256], EventsNum;  // Events: codes of event types, 1 for any
  int32_t Flags[128];              // codes of RecordFlagNames
  CountOrNone FlagsNum;
  PoliceVehicleDataInfo PoliceVehicleData;
  int32_t TimeMode;  // 0 local, 1 UTC
  DateTime StartTimeRealUTC, EndTimeRealUTC;
};
static_assert(sizeof(PoliceVehicleCondition) == 3840);
bool Map(Fields f, PoliceVehicleCondition& r);

struct MEDIAFILE_POLICE_VEHICLE_INFO {
  uint32_t dwSize;
  int32_t Channel;
  DateTime StartTime, EndTime;
  char FilePath[260];
  int32_t Type;  // code of FileTypeNames
  uint32_t Length, Cluster, Repeat, Disk;
  int32_t VideoStream;             // code of FileStreamNames
  int32_t Events[256], EventsNum;  // Events: codes of event types
  int32_t Flags[128], FlagsNum;    // Flags: codes of RecordFlagNames
  PoliceVehicleDataInfo PoliceVehicleData;
  uint64_t FileLength;
  Given32 HasRealUTC;
  DateTime StartTimeRealUTC, EndTimeRealUTC;
  char Uid[32], UserName[32], VideoResolution[32];
  int32_t VideoKeyEncryptionKeyIdsNum;
  char VideoKeyEncryptionKeyIds[8][64];
  char Md5[64];
  PoliceAlertInfo Alert;
  uint8_t Reserved[1020];
};
static_assert(sizeof(MEDIAFILE_POLICE_VEHICLE_INFO) == 7048);
void Map(Fields f, MEDIAFILE_POLICE_VEHICLE_INFO& r);

}  // namespace Quorin
