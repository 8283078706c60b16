// Lists of videos, pictures, sounds and texts for a device to play. The library has no request classes for these
// records; applications define their own classes (zqprotocolstack/request.h).
#pragma once
#include "Mapping/fields.h"
#include "Mapping/times.h"

namespace Quorin {

struct NET_PLAY_LIST_FILE {
  int32_t emFileType;  // 1 video, 2 image, 3 audio, 4 text
  char szURL[128];
  int32_t nSustain, nPlayWithMode;
  char szURLEx[1020];
};
static_assert(sizeof(NET_PLAY_LIST_FILE) == 1160);
struct NET_PLAY_LIST_FILE_EX {
  int32_t emFileType;  // 1 video, 2 image, 3 audio, 4 text
  char szURL[128];
  int32_t nSustain, nPlayWithMode;
  char szURLEx[512];
  WeekTimeSchedule stuTimeSection;
  int32_t nSize, nID;
  char szTXTContents[1024];
};
static_assert(sizeof(NET_PLAY_LIST_FILE_EX) == 3032);
struct NET_MEDIA_PLAY_LIST_EX {
  uint32_t dwSize;
  int32_t nPort;
  int32_t emMode;  // 1 once, 2 again and again, 3 alone
  DateTime stuStartTime, stuEndTime;
  int32_t nFileNum;
  NET_PLAY_LIST_FILE stuFile[128];
  int32_t emType;  // 1 replace, 2 add, 3 remove, 4 clear
  int32_t nFileNumEx;
  NET_PLAY_LIST_FILE_EX stuFileEx[128];  // if nFileNumEx isn't 0, stuFile is not written
  int32_t nNumber;
  WeekTimeSchedule stuTimeSection;
  Bool bEnable;
  char szName[128];
};
void Map(Fields f, NET_MEDIA_PLAY_LIST_EX& r);  // only for writing

struct NET_MEDIA_PLAY_LIST_FILE {
  int32_t emFileType;  // 1 video, 2 image
  char szURL[128];
  int32_t nSustain;
  DateTime stuStartTime, stuEndTime;
  uint8_t Reserved[1024];
};
static_assert(sizeof(NET_MEDIA_PLAY_LIST_FILE) == 1208);
struct NET_MEDIA_PLAY_LIST {
  uint32_t dwSize;
  int32_t nPort;
  int32_t emMode;  // 1 once, 2 again and again
  int32_t nFileNum;
  NET_MEDIA_PLAY_LIST_FILE stuFile[128];
};
void Map(Fields f, NET_MEDIA_PLAY_LIST& r);

}  // namespace Quorin
