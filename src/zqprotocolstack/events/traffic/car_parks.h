// Events about parking spaces and car parks: parked vehicles, vehicles that drive in or out, the state of the spaces,
// and statistics.
#pragma once
#include "zqprotocolstack/events/traffic_event.h"
#include "zqprotocolstack/records/parking.h"

namespace Quorin {

// Records for parking events, from a single occupied space to the statistics of a whole car park.
// They are plain data, filled from JSON by the Map functions in the matching source file. Lists
// are fixed arrays or pointers, each with a count in a member ending in Num, and only that many
// entries hold data. Most records have their size asserted, so a new field must be taken from the
// Reserved bytes and must not shift those behind it.
struct ParkingSceneRef {
  int32_t IndexInData;
  uint32_t Length, Offset, Width, Height;
};

struct DEV_EVENT_TRAFFIC_PARKING_SPACE_PARKING_INFO : TrafficLaneHead {
  int32_t Sequence;
  uint8_t Action;
  // Together with Action and PictureIndex this makes four bytes, so Flags follows without hidden
  // padding.
  uint8_t Reserved1[2];
  uint8_t PictureIndex;
  uint32_t Flags;
  PictureSize Resolution;
  TrafficCarInfo TrafficCar;
  int32_t ParkingSpaceStatus;
  int32_t FeaturePicAreaNum;
  Point16 FeaturePicArea[16];
  uint8_t Reserved2[572];
  uint8_t TextSource;
  uint8_t Reserved3[3];
  char ParkingNum[32];
  uint32_t PresetNum;
  Bool ParkingFault;
  SCENE_IMAGE_INFO_EX* SceneImage;
  // Set from the presence of the JSON key, separately from the pointer above. Check the pointer
  // itself before following it.
  Bool HasSceneImage;
  VideoObjectFull* FullObject;  // null if missing
  ParkingSceneRef GlobalScene;
  uint8_t Reserved4[324];
  EVENT_COMM_INFO CommInfo;
  ImageRefIndexed ParkingImage;
  uint8_t Reserved5[44];
  uint32_t Confidence;
  // The numbers in the JSON (1 or 2), otherwise 0.
  int32_t AcrossParking, ParkingDirection, ForbidParkingStatus, SmallOccupyLarge, NonAllowListCar, NonNewEnergyCar;
  uint8_t Reserved6[992];
  int32_t TriggerType;  // -1 if missing
  struct {
    char ParkingNo[32];
    char PlateNumber[5][64];
    // Counts the plates in use among the five slots of 64 bytes.
    int32_t PlateNumberNum;
    uint8_t Reserved[508];
  } OccupiedWarning;
  char AllParkingNo[12][32];
  int32_t AllParkingNoNum;
  int32_t ParkingSpaceType;  // the number in the JSON (0 or 1), otherwise -1
  // Both space numbers are text of 32 bytes, like ParkingNum, so they are compared as strings and
  // not as numbers.
  struct {
    char PreParkingNo[32], AfterParkingNo[32];
    uint32_t StrandTime;
    uint8_t Reserved[252];
  } ParkingChangeInfo;
  NET_EVENT_PIC_INFO* Pictures;
  int32_t PicturesNum;
  Bool HasRealUTC;
  uint8_t Reserved7[4];
  DateTimeEx RealUTC;
  uint8_t Reserved8[1024];
};
static_assert(sizeof(DEV_EVENT_TRAFFIC_PARKING_SPACE_PARKING_INFO) == 11376);

// Takes 32 + 64 + 4 + 508 = 608 bytes. Five of them lie inside the event below, so growth here
// breaks the assertion there.
struct MatchedParking {
  char ParkingNo[32], PlateNum[64];
  uint32_t Similarity;
  uint8_t Reserved[508];
};

// Shares many member names with the record for an occupied space, which lets one template fill
// both. Order and offsets differ, for example ParkingSpaceStatus is absent here, so a pointer to
// one must not be cast to the other.
struct DEV_EVENT_TRAFFIC_PARKING_SPACE_NO_PARKING_INFO : TrafficLaneHead {
  int32_t Sequence;
  uint8_t Action;
  uint8_t Reserved1[2];
  uint8_t PictureIndex;
  uint32_t Flags;
  PictureSize Resolution;
  TrafficCarInfo TrafficCar;
  int32_t FeaturePicAreaNum;
  Point16 FeaturePicArea[16];
  uint8_t Reserved2[572];
  uint8_t TextSource;
  uint8_t Reserved3[3];
  char ParkingNum[32];
  uint32_t PresetNum;
  Bool ParkingFault;
  // The element type differs from the Pictures of the occupied space, so code that walks one array
  // can't be used for the other unchanged.
  UnsizedImage* Pictures;
  int32_t PicturesNum;
  Bool HasSceneImage;
  SCENE_IMAGE_INFO_EX* SceneImage;
  VideoObjectFull* FullObject;  // null if missing
  uint8_t Reserved4[336];
  EVENT_COMM_INFO CommInfo;
  ImageRefIndexed GlobalScene;
  uint8_t Reserved5[44];
  ImageRefIndexed ParkingImage;
  uint8_t Reserved6[44];
  uint32_t Confidence;
  uint8_t Reserved7[1016];
  int32_t TriggerType;  // -1 if missing
  MatchedParking MatchParkingInfo[5];
  int32_t MatchParkingInfoNum;
  char AllParkingNo[12][32];
  int32_t AllParkingNoNum;
  Bool HasRealUTC;
  uint8_t Reserved8[4];
  DateTimeEx RealUTC;
  uint8_t Reserved9[1020];
};
static_assert(sizeof(DEV_EVENT_TRAFFIC_PARKING_SPACE_NO_PARKING_INFO) == 13280);

// Writes out its head instead of deriving from TrafficLaneHead, and lacks members such as
// ParkingNum and Confidence. The template for the two records above therefore can't fill it.
struct DEV_EVENT_TRAFFIC_PARKING_SPACE_OVER_LINE_INFO {
  int32_t Channel;
  char Name[128];
  uint32_t PTS;
  DateTimeEx UTC;
  int32_t EventID;
  int32_t Lane;
  ZQ_MSG_OBJECT Object, Vehicle;
  EventFileInfo FileInfo;
  int32_t Sequence;
  uint8_t Action, PictureIndex;
  uint32_t Flags;
  PictureSize Resolution;
  TrafficCarInfo TrafficCar;
  int32_t FeaturePicAreaNum;
  Point16 FeaturePicArea[16];
  uint8_t Reserved1[956];
  EVENT_COMM_INFO CommInfo;
  Bool HasRealUTC;
  uint8_t Reserved2[4];
  DateTimeEx RealUTC;
  uint8_t Reserved3[1020];
};
static_assert(sizeof(DEV_EVENT_TRAFFIC_PARKING_SPACE_OVER_LINE_INFO) == 8656);

struct DEV_EVENT_CAR_DRIVING_IN_OUT_INFO {
  int32_t Channel, EventID;
  char Name[128];
  double PTS;
  DateTimeEx UTC;
  ZQ_MSG_OBJECT Object, Vehicle;
  EventFileInfo FileInfo;
  int32_t Sequence, FrameSequence, DrivingDirection;
  ImageInfoEx GlobalScene;
  uint8_t Reserved1[248];
  ImageInfoEx ParkingImage;
  uint8_t Reserved2[248];
  char ParkingNum[32];
  // Stored inline, so the record takes the room of 32 pictures however few PicturesNum counts.
  NET_EVENT_PIC_INFO Pictures[32];
  int32_t PicturesNum;
  uint8_t Reserved3[1024];
};
static_assert(sizeof(DEV_EVENT_CAR_DRIVING_IN_OUT_INFO) == 12536);

struct DEV_EVENT_PARKING_SPACE_STATUS_INFO {
  int32_t Channel, EventID;
  char Name[128];
  double PTS;
  DateTimeEx UTC;
  EventFileInfo FileInfo;
  int32_t Source, FrameSequence, Mark;
  // A value of 1 can't tell a status of 0 from a missing one. Subtract 1 to get back the number
  // that was sent.
  int32_t ParkingSpaceStatus;  // the number in the JSON plus 1; 1 if missing
  char ParkingNum[32], Text[32];
  // An out-of-range 3 is stored as 0 and looks the same as a 0 that was sent.
  int32_t CarDoorState;  // the number in the JSON (0 to 2), otherwise 0
  // Keeps "no workers", which is 0, apart from "not reported".
  int32_t WorkerNum;     // -1 if missing
  Point16 BoxcarDetectRegion[4];
  int32_t BoxcarDetectRegionNum, LoadingRate, UnLoadLength;
  int32_t PersonIntrudeStatus;  // the number in the JSON (0 or 1), otherwise -1
  uint8_t Reserved[472];
};
static_assert(sizeof(DEV_EVENT_PARKING_SPACE_STATUS_INFO) == 816);

struct DEV_EVENT_PARKING_LOT_STATUS_DETECTION_INFO {
  int32_t Channel, Action;
  char Name[128];
  int32_t Class;
  DateTimeEx UTC;
  double PTS;
  int32_t EventID;
  uint32_t RuleID, Sequence;
  // Stands before its array here, while other records put the count behind it; the order is part
  // of the layout.
  int32_t ParkingStatusNum;
  ParkingLotStatus ParkingStatus[100];
  SCENE_IMAGE_INFO_EX SceneImage;
  NET_EVENT_PIC_INFO Pictures[32];
  int32_t PicturesNum;
  uint8_t Reserved[1024];
};
static_assert(sizeof(DEV_EVENT_PARKING_LOT_STATUS_DETECTION_INFO) == 40320);

struct DEV_EVENT_CAR_DRIVING_IN_INFO : PlainEventHead {
  EventFileInfo FileInfo;
  ZQ_MSG_OBJECT Object, Vehicle;
  int32_t TriggerType;  // the number in the JSON (0 to 2), otherwise -1
  int32_t Mark, Source, FrameSequence, Lane, Speed;
  uint8_t Reserved1[4];
  TrafficCarInfo TrafficCar;
  EVENT_COMM_INFO CommInfo;
  int32_t Sequence;  // the number in the JSON (0 or 1), otherwise -1
  uint8_t Reserved2[1020];
};
static_assert(sizeof(DEV_EVENT_CAR_DRIVING_IN_INFO) == 7608);
// Has the same layout as the record for driving in, but is a separate type so that the event table
// can name it.
struct DEV_EVENT_CAR_DRIVING_OUT_INFO : DEV_EVENT_CAR_DRIVING_IN_INFO {};

struct DEV_EVENT_TRAFFIC_MANUAL_PARKING_SPACE_SNAP_INFO {
  EventCommonInfo Common;
  EventFileInfo FileInfo;
  uint8_t Reserved1[4];
  TrafficCarInfo TrafficCar;
  char SerialNo[128];
  int32_t ParkingInfoNum;
  // Each entry takes 4 + 64 + 32 + 412 = 512 bytes, so the 32 entries fill 16384 of the record's
  // 20016.
  struct Space {
    int32_t Status;
    char PlateNumber[64], ParkingNo[32];
    uint8_t Reserved[412];
  } ParkingInfo[32];
  char SN[32];
  uint8_t Reserved2[484];
};
static_assert(sizeof(DEV_EVENT_TRAFFIC_MANUAL_PARKING_SPACE_SNAP_INFO) == 20016);

// StatisticsMode tells which view the sender chose, but the mapper fills the area and space lists
// independently of it. Go by each list's own count before reading entries.
struct DEV_EVENT_TRAFFIC_PARKING_STATISTICS_INFO {
  int32_t Action, Channel;
  char Name[128];
  double PTS;
  DateTimeEx UTC;
  int32_t EventID;
  ParkingArea AreaModeInfo[5];
  int32_t AreaModeInfoNum;
  struct Space {
    char ParkNo[32];
    int32_t SpaceType;  // the number in the JSON (0 to 5), otherwise -1
    Bool Used;
    uint8_t Reserved[256];
  } SpaceModeInfo[99];
  int32_t SpaceModeInfoNum;
  int32_t StatisticsMode;               // 1 by areas, 2 by spaces
  // Adds no members. Being a distinct type, it gets its own Map, which reads the base and then
  // limits Type.
  struct Update : ParkingSpaceUpdate {  // Type: the number in the JSON (0 or 1), otherwise -1
  } UpdateInfo[99];
  int32_t UpdateInfoNum;
  uint8_t Reserved1[4];
  NET_EVENT_PIC_INFO* Pictures;
  int32_t PicturesNum;
  Bool HasRealUTC;
  uint8_t Reserved2[4];
  DateTimeEx RealUTC;
  uint8_t Reserved3[1020];
  Bool CrossFlag;
  uint32_t CrossNum, CrossDesId[5];
  int32_t CrossDesIdNum;
  uint8_t Reserved4[980];
};
static_assert(sizeof(DEV_EVENT_TRAFFIC_PARKING_STATISTICS_INFO) == 62776);

// At 44 bytes each, 100 entries take 4400 of the event's 5632. This type has no assertion of its
// own; the event's assertion catches a change in its size.
struct ParkingLimitStatus {
  int32_t ID;
  char Name[32];
  uint32_t ParkedNumber;
  int32_t ChangeStatus;  // the number in the JSON (0 to 2), otherwise -1
};
struct DEV_EVENT_PARKING_LIMIT_DETECTION_INFO {
  int32_t Channel, Action;
  char Name[128];
  double PTS;
  DateTimeEx UTC;
  uint32_t UTCMS;
  int32_t EventID;
  int32_t Class;  // code of RuleClassNames
  uint32_t RuleID, Sequence;
  ParkingLimitStatus ParkingStatus[100];
  int32_t ParkingStatusNum;
  uint8_t Reserved[1028];
};
static_assert(sizeof(DEV_EVENT_PARKING_LIMIT_DETECTION_INFO) == 5632);
// Inherits everything, so the Map for the limit event fills this one too.
struct DEV_EVENT_PARKING_STATUS_CHANGE_DETECTION_INFO : DEV_EVENT_PARKING_LIMIT_DETECTION_INFO {};

}  // namespace Quorin
