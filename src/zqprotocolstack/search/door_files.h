// Searches for records of doors: how a door was opened, and whom the face in front of it resembles.
#pragma once
#include "zqprotocolstack/face/find_progress.h"
#include "zqprotocolstack/search/file_fields.h"

namespace Quorin {

struct MEDIAFILE_DOORCONTROL_CONDITION {  // search kind 0x5000e, finds MEDIAFILE_DOORCONTROL_RECORD_INFO
  uint32_t dwSize;
  int32_t Channel;
  DateTime StartTime, EndTime;
  uint32_t TypesNum;
  int32_t Types[32];      // codes of SoughtTypeNames
  int32_t Method, State;  // -1 is not written
  int32_t TimeMode;       // 0 local, 1 UTC
  DateTime StartTimeRealUTC, EndTimeRealUTC;
};
static_assert(sizeof(MEDIAFILE_DOORCONTROL_CONDITION) == 248);
void Map(Fields f, MEDIAFILE_DOORCONTROL_CONDITION& r);

struct DoorControlPerson {
  char UID[32], GroupID[64], GroupName[128];
  int32_t GroupAttribute;  // 1 Normal, 2 BlackList, 3 WhiteList, 4 VIP, 5 Staff, 6 Leader
  int32_t Sex;             // code of SexNames
  uint32_t ImageNum;
  NET_PIC_INFO Image[48];
  uint8_t Reserved1[4];
  char Name[64];
  DateTime Birthday;
  char Country[3], Province[64], City[64], HomeAddress[128];
  int32_t CertificateType;  // 1 IC, 2 Passport
  char ID[32];
  uint32_t Important;
  char Comment[100];
  uint8_t Reserved2[3072];
};
static_assert(sizeof(DoorControlPerson) == 41624);

struct DoorControlCandidate {
  int32_t Similarity;
  DoorControlPerson Person;
};

struct MEDIAFILE_DOORCONTROL_RECORD_INFO {
  uint32_t dwSize;
  int32_t Channel;
  uint32_t Disk, Cluster, Partition;
  char FilePath[260];
  uint32_t Length;
  int32_t Method, State;  // 0 or 1; -1 any other, 0 if missing
  int32_t ImageLength, ImageWidth, ImageHeight;
  char ImagePath[260];
  uint8_t Reserved1[512];
  DateTime SnapTime;
  Rect BoundingBox;
  int32_t ObjectLength, ObjectWidth, ObjectHeight;
  char ObjectPath[260];
  uint8_t Reserved2[1024];
  int32_t CandidatesNum;
  DoorControlCandidate Candidates[50];
  Given32 HasRealUTC;
  DateTime StartTimeRealUTC, EndTimeRealUTC;
};
static_assert(sizeof(MEDIAFILE_DOORCONTROL_RECORD_INFO) == 2083868);
void Map(Fields f, MEDIAFILE_DOORCONTROL_RECORD_INFO& r);

}  // namespace Quorin
