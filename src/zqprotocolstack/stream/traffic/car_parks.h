// Alarms about car parks, for example about their spaces, barriers and cards, and about vehicles that stay too long.
#pragma once
#include "zqprotocolstack/records/parking.h"
#include "zqprotocolstack/stream/heads.h"

namespace Quorin::Stream {

struct EntranceCarStatInfo {
  int32_t Action, Index;
  char Name[128];
  DateTime StartTime, EndTime;
  uint32_t CarCount;
  int32_t StatDeviceType;  // 1 radar, 2 barrier, 3 camera
  uint8_t Reserved[1024];
};
static_assert(sizeof(EntranceCarStatInfo) == 1216);

struct ParkingOverload : IndexActionTimeHead {
  int32_t EventID;
  char Name[128];
  uint32_t ParkingCapacity;  // at most 64. Only the first ParkingCapacity elements of ParkingInfo are read
  uint32_t TotalParkingCount;
  struct Place {
    char ParkingNo[32], PlateNumber[5][64];
    int32_t PlateNumberNum;
    uint8_t Reserved[508];
  } ParkingInfo[64];
  uint8_t Reserved[2048];
};
static_assert(sizeof(ParkingOverload) == 57528);

struct ALARM_AUXILIARY_DEV_STATE_INFO {
  uint32_t dwSize;
  int32_t CarDetector;                        // 0 offline or missing, 1 online, 2 loop offline, -1 any other
  int32_t LED, ICDetectBoard, ICSenderBoard;  // 0 offline or missing, 1 online, -1 any other
  int32_t ICCardStatus;                       // 0 normal or missing, 1 no cards, 2 few cards, 3 full, -1 any other
  int32_t WorkMode;                           // 1 offline, 2 online
};
static_assert(sizeof(ALARM_AUXILIARY_DEV_STATE_INFO) == 28);

struct ParkingCard {
  uint32_t dwSize;
  int32_t Type;  // 1 send, 2 detect
  uint32_t CardNo;
  char Plate[16];
};
static_assert(sizeof(ParkingCard) == 28);

struct TrafficStrobeState {
  uint8_t Action;
  uint8_t Reserved1[3];
  DateTime UTC;
  int32_t Index;
  int32_t State;  // state of the barrier: 1 closed, 2 open, 3 not fully closed, 4 not fully open, 5 stopped,
                  // 6 spring alarm, 7 always open
  int32_t StrobeActionReason;  // the number in the JSON (0 to 15), otherwise 0
  char Time[64];
  uint8_t Reserved2[956];
};
static_assert(sizeof(TrafficStrobeState) == 1060);

struct ParkingLockState : IndexActionTimeHead {
  uint32_t Lane;
  int32_t State;  // state of the lock: 1 up, 2 down, 3 error
  uint32_t TriggerSource;
  uint8_t Reserved[1024];
};
static_assert(sizeof(ParkingLockState) == 1080);

struct ParkingLotStatusDetection {
  int32_t Index, Action;
  char Name[128];
  int32_t Class;  // code of SceneClassNames
  DateTimeEx UTC;
  double PTS;
  uint32_t EventID, RuleID, Sequence;
  int32_t ParkingStatusNum;
  ParkingLotStatus ParkingStatus[100];
  uint8_t Reserved[1024];
};
static_assert(sizeof(ParkingLotStatusDetection) == 30824);

struct RegionParkingTimeout : ActionIndexTimeHead {
  DateTimeEx InParkTime;  // in UTC
  char PlateNumber[64], InParkRegion[128];
  uint8_t Reserved[1024];
};
static_assert(sizeof(RegionParkingTimeout) == 1296);

struct RegionParkingNoEntryRecord : ActionIndexTimeHead {
  DateTimeEx OutParkTime;  // in UTC
  char PlateNumber[64], InParkRegion[128];
  uint8_t Reserved[1024];
};
static_assert(sizeof(RegionParkingNoEntryRecord) == 1296);

struct ParkingSpaceDetectorState : IndexActionTimeHead {
  int32_t TriggerSource;  // the number in the JSON plus 1; 0 if missing
  uint32_t Lane;
  char DetectionEquipmentID[32], CustomParkNo[32];
  int32_t ParkingState;
  uint8_t Reserved[1024];
};
static_assert(sizeof(ParkingSpaceDetectorState) == 1144);

}  // namespace Quorin::Stream
