// The results of a diagnosis of a channel's video: a common record, and the records of single checks.
#pragma once
#include "Mapping/times.h"
#include "zqprotocolstack/request.h"

namespace Quorin {

// For a search, the caller provides the buffer. In notifications, the library allocates it.
struct NET_DIAGNOSIS_TEXT_BUFFER {
  uint32_t dwSize;
  char* pBuffer;
  uint32_t dwBufferLen;  // the size of pBuffer in bytes
};
static_assert(sizeof(NET_DIAGNOSIS_TEXT_BUFFER) == 24);

struct NET_DIAGNOSIS_COMMON_INFO {
  uint32_t dwSize;
  int32_t Channel;
  NET_DIAGNOSIS_TEXT_BUFFER Project, Task, Profile, Device;
  DateTime StartTime, EndTime;
  int32_t VideoChannel;
  int32_t VideoStream;  // code of StreamTypeNames
  int32_t ResultType;   // 0 in turns, 1 in real time, 2 any other or missing
  Bool CollectivityState;
  int32_t FailedCause;  // code of VideoLossReasonNames; 0 if CollectivityState is true
  char FailedCauseText[64], ResultAddressShort[128];
  int32_t FrameRate, FrameWidth, FrameHeight;
  int32_t BackPicAddressNum;
  char BackPicAddress[8][128], ResultAddress[256];
  DateTime StreamStartTime, StreamEndTime;
};
static_assert(sizeof(NET_DIAGNOSIS_COMMON_INFO) == 1712);

// The records of single checks. NET_DIAGNOSIS_FIND_ITEM lists which check has which record.
struct NET_DIAGNOSIS_DETECTION_RESULT {
  uint32_t dwSize;
  int32_t Value;
  int32_t State;  // 1 normal, 2 warning, 3 abnormal
  int32_t Duration;
  char PicUrl[256];
};
static_assert(sizeof(NET_DIAGNOSIS_DETECTION_RESULT) == 272);
struct NET_DIAGNOSIS_STATE_RESULT {
  uint32_t dwSize;
  int32_t State;  // 1 normal, 2 warning, 3 abnormal
  int32_t Duration;
  char PicUrl[256];
};
static_assert(sizeof(NET_DIAGNOSIS_STATE_RESULT) == 268);
struct NET_DIAGNOSIS_STREAM_RESULT {
  uint32_t dwSize;
  int32_t Signal, Stream, IFrame;
};
struct NET_DIAGNOSIS_PTZ_MOVING_RESULT {
  uint32_t dwSize;
  // For each movement: 1 normal, 2 doesn't obey, 3 doesn't move, 4 not checked.
  int32_t Up, Down, Left, Right, ZoomWide, ZoomTele;
};
struct NET_DIAGNOSIS_ALGORITHM_TYPE_RESULT {
  uint32_t dwSize;
  Bool FaceAlgorithm;
  int32_t FaceAlgorithmValue;
  Bool HumanBodyAlgorithm;
  int32_t HumanBodyAlgorithmValue;
  Bool VehicleAlgorithm;
  int32_t VehicleAlgorithmValue;
  Bool PlateNumAlgorithm;
  int32_t PlateNumAlgorithmValue;
};
static_assert(sizeof(NET_DIAGNOSIS_ALGORITHM_TYPE_RESULT) == 36);

// In NET_REAL_DIAGNOSIS_RESULT::Checks, the result of each check begins with this header.
struct NET_DIAGNOSIS_RESULT_HEADER {
  uint32_t dwSize;
  char Name[260];
  uint32_t RecordSize;  // 0 if the check is unknown or has no result: then no record follows
};
static_assert(sizeof(NET_DIAGNOSIS_RESULT_HEADER) == 268);

struct NET_REAL_DIAGNOSIS_RESULT {
  uint32_t dwSize;
  NET_DIAGNOSIS_COMMON_INFO* Common;
  uint32_t CheckNum;
  uint8_t* Checks;     // for each check a header, and a record unless the header's RecordSize is 0
  uint32_t ChecksLen;  // the size of the memory at Checks; the records may need less
};
static_assert(sizeof(NET_REAL_DIAGNOSIS_RESULT) == 40);
void Map(Fields f, NET_REAL_DIAGNOSIS_RESULT& r);

// A result that is read into the caller's records. If the pointer to a record is null, this record is not read.
//
// The indexes in Checks: 0 dither, 1 striation, 2 loss, 3 covering, 4 frozen, 5 brightness, 6 contrast, 7 balance,
// 8 noise, 9 blur, 10 scene change, 11 delay, 12 PTZ, 13 black and white, 14 dramatic change, 15 availability, 16 snow,
// 17 algorithms, 18 flicker, 19 lost frames.
struct NET_DIAGNOSIS_FIND_ITEM {
  uint32_t dwSize;
  NET_DIAGNOSIS_COMMON_INFO* Common;
  struct Check {
    Bool IsRead;
    // The caller's record, or null. Its type depends on the index in Checks: NET_DIAGNOSIS_STATE_RESULT for 2 and 4,
    // NET_DIAGNOSIS_STREAM_RESULT for 11 and 15, NET_DIAGNOSIS_PTZ_MOVING_RESULT for 12,
    // NET_DIAGNOSIS_ALGORITHM_TYPE_RESULT for 17, and NET_DIAGNOSIS_DETECTION_RESULT for all others.
    void* Record;
  } Checks[20];
};
static_assert(sizeof(NET_DIAGNOSIS_FIND_ITEM) == 336);

struct NET_OUT_VIDEO_DIAGNOSIS_DO_FIND {
  uint32_t dwSize;
  uint32_t MaxNum, RetNum;
  NET_DIAGNOSIS_FIND_ITEM* Items;  // the caller's array, with `MaxNum` elements
};
void Map(Fields f, NET_OUT_VIDEO_DIAGNOSIS_DO_FIND& r);

}  // namespace Quorin
