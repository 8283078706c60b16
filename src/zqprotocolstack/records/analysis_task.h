// Parts of an analysis task: the stream that it analyses, a rule, and a file. The alarm "EmergencyFileUpload" also uses
// the record for a file.
#pragma once
#include "Mapping/times.h"

namespace Quorin {

struct RemoteStreamSource {
  char Protocol[32], Path[256], userName[64], password[64], ip[64];
  uint32_t Port;
  int32_t Channel;
  uint32_t Subtype;
};
void Map(Fields f, RemoteStreamSource& r);

struct RuleIdentity {
  char ruleClass[16], ruleType[32], name[128];
  uint32_t eventTypeCode;  // 0 for an unknown type
};
void Map(Fields f, RuleIdentity& r);  // for reading only

struct NET_EMERGENCY_FILE_INFO_EXTERN {
  char uid[32], userName[32], videoResolution[32];
  int32_t keyIdCount;
  char keyIds[8][64], caseCode[64], md5[64];
  uint8_t Reserved[508];
};
static_assert(sizeof(NET_EMERGENCY_FILE_INFO_EXTERN) == 1248);

struct NET_EMERGENCY_FILE_INFO {
  char uniqueId[128], originalDeviceId[128];
  int32_t format;    // 1 to 3; 0 if missing
  int32_t fileType;  // 1 dav, 2 mp4, 3 aac, 4 mp3, 5 jpg
  char fileName[260], filePath[260];
  DateTime startTime, endTime;
  uint32_t length;
  DateTime startTimeRealUtc, endTimeRealUtc;
  int32_t flags[64];  // 1 timing, 2 event, 3 marked, 4 card, 5 tag, 6 restricted, 0 any other or unused
  NET_EMERGENCY_FILE_INFO_EXTERN* extension;
  char remark[64];
  uint8_t Reserved[120];
};
static_assert(sizeof(NET_EMERGENCY_FILE_INFO) == 1336);
void Map(Fields f, NET_EMERGENCY_FILE_INFO& r);  // for reading only

}  // namespace Quorin
