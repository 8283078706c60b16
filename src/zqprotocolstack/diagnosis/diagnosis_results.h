// What a device found wrong with the pictures of a channel: a common part, and a record for each check that it made.
#pragma once
#include "Mapping/times.h"
#include "zqprotocolstack/request.h"

namespace Quorin {

struct NET_DIAGNOSIS_TEXT_BUFFER {
  uint32_t dwSize;
  char* pBuffer;
  uint32_t dwBufferLen;
};
static_assert(sizeof(NET_DIAGNOSIS_TEXT_BUFFER) == 24);

struct NET_DIAGNOSIS_COMMON_INFO {
  uint32_t dwSize;
  int32_t Channel;
  NET_DIAGNOSIS_TEXT_BUFFER Project, Task, Profile, Device;
  DateTime StartTime, EndTime;
  int32_t VideoChannel;
  int32_t VideoStream;  // of StreamTypeNames
  int32_t ResultType;   // 0 in turns, 1 at once, 2 any other
  Bool CollectivityState;
  int32_t FailedCause;  // of VideoLossReasonNames, 0 when all is well
  char FailedCauseText[64], ResultAddressShort[128];
  int32_t FrameRate, FrameWidth, FrameHeight;
  int32_t BackPicAddressNum;
  char BackPicAddress[8][128], ResultAddress[256];
  DateTime StreamStartTime, StreamEndTime;
};
static_assert(sizeof(NET_DIAGNOSIS_COMMON_INFO) == 1712);

// The records of the checks. A state is 1 normal, 2 a warning, 3 abnormal.
struct NET_DIAGNOSIS_DETECTION_RESULT {
  uint32_t dwSize;
  int32_t Value, State, Duration;
  char PicUrl[256];
};
static_assert(sizeof(NET_DIAGNOSIS_DETECTION_RESULT) == 272);
struct NET_DIAGNOSIS_STATE_RESULT {
  uint32_t dwSize;
  int32_t State, Duration;
  char PicUrl[256];
};
static_assert(sizeof(NET_DIAGNOSIS_STATE_RESULT) == 268);
struct NET_DIAGNOSIS_STREAM_RESULT {
  uint32_t dwSize;
  int32_t Signal, Stream, IFrame;
};
struct NET_DIAGNOSIS_PTZ_MOVING_RESULT {  // 1 normal, 2 does not obey, 3 does not move, 4 not examined
  uint32_t dwSize;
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

// Stands in front of a check's record; the next header follows the record.
struct NET_DIAGNOSIS_RESULT_HEADER {
  uint32_t dwSize;
  char Name[260];
  uint32_t RecordSize;  // 0 for a check that is not known: it has no record
};
static_assert(sizeof(NET_DIAGNOSIS_RESULT_HEADER) == 268);

struct NET_REAL_DIAGNOSIS_RESULT {
  uint32_t dwSize;
  NET_DIAGNOSIS_COMMON_INFO* Common;
  uint32_t CheckNum;
  uint8_t* Checks;
  uint32_t ChecksLen;  // of the whole room
};
static_assert(sizeof(NET_REAL_DIAGNOSIS_RESULT) == 40);
void Map(Fields f, NET_REAL_DIAGNOSIS_RESULT& r);

// A result in the caller's own records. Those that are null are passed over.
struct NET_DIAGNOSIS_FIND_ITEM {
  uint32_t dwSize;
  NET_DIAGNOSIS_COMMON_INFO* Common;
  struct Check {
    Bool IsRead;
    void* Record;
  } Checks[20];  // dither, striation, loss, covering, frozen, brightness, contrast, balance, noise, blur, scene change,
                 // delay, PTZ, black and white, dramatic change, availability, snow, algorithms, flicker, lost frames
};
static_assert(sizeof(NET_DIAGNOSIS_FIND_ITEM) == 336);

struct NET_OUT_VIDEO_DIAGNOSIS_DO_FIND {
  uint32_t dwSize;
  uint32_t MaxNum, RetNum;
  NET_DIAGNOSIS_FIND_ITEM* Items;
};
void Map(Fields f, NET_OUT_VIDEO_DIAGNOSIS_DO_FIND& r);

}  // namespace Quorin
