// Events about plates that are restricted, false, covered or abnormal, and comparisons of the front plate with the back
// plate. Also about vehicles that are trusted, suspicious, strange, involved in robberies, or not on the list of
// allowed vehicles.
#pragma once
#include "zqprotocolstack/events/traffic_event.h"
#include "zqprotocolstack/records/traffic_car.h"
#include "zqprotocolstack/records/traffic_list.h"

namespace Quorin {

// Defines the structs that plates.cpp fills for events about plates and listed vehicles. Some
// build on a shared head such as EventHeaderBlock or RiskyVehicleHead, others spell out all their
// fields, and two reuse the struct of another event. The order of the fields differs from struct
// to struct, so the mappers go by member names and a pointer to one struct can't stand for
// another. The static_assert lines fix the total sizes, which is why new fields have to come out
// of the reserved bytes.
struct DEV_EVENT_TRAFFICRESTRICTEDPLATE_INFO : TrafficNumberedHead {
  GpsPoint GPS;
  uint8_t Reserved[984];
  EVENT_COMM_INFO CommInfo;
};
static_assert(sizeof(DEV_EVENT_TRAFFICRESTRICTEDPLATE_INFO) == 7608);

// The plates of one vehicle as text and colour codes, embedded in
// DEV_EVENT_TRAFFIC_COMPARE_PLATE_INFO as PlateInfo.
struct FrontBackPlates {
  char FrontPlateNumber[32];
  int32_t FrontPlateColor;  // code of PlateColorNames
  char BackPlateNumber[32];
  int32_t BackPlateColor;  // code of PlateColorNames; for an unknown name, the colour of the front plate
};
// 32 + 4 + 32 + 4 = 72, so there is no padding between the fields.
static_assert(sizeof(FrontBackPlates) == 72);

void Map(Fields f, FrontBackPlates& r);  // for reading only

struct DEV_EVENT_TRAFFIC_COMPARE_PLATE_INFO {
  int32_t Channel;
  char Name[128];
  // Besides its value, this field keeps PTS aligned: 4 + 128 + 4 = 136, a multiple of 8.
  int32_t TriggerType;
  double PTS;
  DateTimeEx UTC;
  int32_t EventID;
  ZQ_MSG_OBJECT Object, Vehicle;
  EventFileInfo FileInfo;
  int32_t Mark, Source, FrameSequence, Speed, Lane, Sequence;
  uint8_t Reserved1[4];
  TrafficCarInfo TrafficCar;
  FrontBackPlates PlateInfo;
  uint8_t Reserved2[1024];
  EVENT_COMM_INFO CommInfo;
  uint32_t Flags;
  DateTimeEx FrontUTC, BackUTC;  // when the front and the back were photographed
  uint8_t Reserved3[948];
};
static_assert(sizeof(DEV_EVENT_TRAFFIC_COMPARE_PLATE_INFO) == 8704);

struct DEV_EVENT_VEHICLE_SUSPICIOUS_CAR_INFO {
  int32_t Channel;
  char Name[128];
  // Fills the gap before the double: 4 + 128 + 4 = 136, a multiple of 8. Removing it would only
  // make the compiler add the same gap unseen.
  uint8_t Reserved1[4];
  double PTS;
  DateTimeEx UTC;
  int32_t EventID;
  EventFileInfo FileInfo;
  ZQ_MSG_OBJECT Object, Vehicle;
  int32_t Sequence;
  uint8_t Action, PictureIndex;
  uint8_t Reserved2[2];
  uint32_t Flags;
  PictureSize Resolution;
  GpsPoint GPS;
  uint8_t Reserved3[4100];
};
static_assert(sizeof(DEV_EVENT_VEHICLE_SUSPICIOUS_CAR_INFO) == 5864);

// Channel, name, times and objects aren't declared here, so what the mapper needs of them has to
// come from the base.
struct DEV_EVENT_TRAFFIC_PLATE_OCCLUSION_INFO : RiskyVehicleHead {
  EventFileInfo FileInfo;
  int32_t Lane, Sequence;
  uint8_t Reserved1[4];
  EVENT_COMM_INFO CommInfo;
  SCENE_IMAGE_INFO_EX* SceneImage;
  uint8_t Reserved2[1016];
  Bool HasRealUTC;
  uint8_t Reserved3[4];
  DateTimeEx RealUTC;
  uint8_t Reserved4[1020];
};
// Checks only the total. Swapping two fields of equal size would pass, yet move the data for
// whoever reads the struct by offset.
static_assert(sizeof(DEV_EVENT_TRAFFIC_PLATE_OCCLUSION_INFO) == 8656);

// Also the base of the two structs below, so a change here changes the layout of three events.
struct DEV_EVENT_TRAFFIC_BRIGANDAGE_CAR_INFO {
  int32_t Channel, Action;
  char Name[128];
  int32_t GroupID, CountInGroup, IndexInGroup, EventID;
  double PTS;
  DateTimeEx UTC;
  uint32_t UTCMS;
  ZQ_MSG_OBJECT Vehicle, Object;
  NonMotorObject NonMotor;
  Bool HasNonMotor;
  EventFileInfo FileInfo;
  int32_t TriggerType;  // the number in the JSON (0 to 2), otherwise -1
  int32_t Mark, Source, FrameSequence, Lane, Sequence;
  TrafficCarInfo TrafficCar;
  EVENT_COMM_INFO CommInfo;
  int32_t Speed;
  uint32_t Flags;
  uint8_t Reserved[1008];
};
static_assert(sizeof(DEV_EVENT_TRAFFIC_BRIGANDAGE_CAR_INFO) == 22200);
// Adds no fields, so it has the layout of its base; the separate type gives the event its own
// handler in PlateEvents.
struct DEV_EVENT_TRAFFIC_COUNTERFEIT_PLATE_CAR_INFO : DEV_EVENT_TRAFFIC_BRIGANDAGE_CAR_INFO {};
struct DEV_EVENT_TRAFFIC_FAKE_PLATE_CAR_INFO : DEV_EVENT_TRAFFIC_BRIGANDAGE_CAR_INFO {};

struct DEV_EVENT_TRAFFIC_PLATE_ABNORMAL_INFO {
  int32_t Channel, Action;
  DateTimeEx UTC;
  Bool HasRealUTC;
  uint8_t Reserved1[4];
  DateTimeEx RealUTC;
  uint8_t Reserved2[1020];
  char Name[128];
  int32_t GroupID, CountInGroup, IndexInGroup;
  double PTS;
  uint32_t UTCMS;
  int32_t EventID;
  ZQ_MSG_OBJECT Vehicle, Object;
  int32_t Lane, Sequence;
  TrafficCarInfo TrafficCar;
  EVENT_COMM_INFO CommInfo;
  uint32_t Flags;
  uint8_t Reserved3[1020];
};
static_assert(sizeof(DEV_EVENT_TRAFFIC_PLATE_ABNORMAL_INFO) == 8624);

// TriggerType and Sequence use -1 for a missing value, so zeroing the struct isn't the same as
// reading an event without them.
struct DEV_EVENT_TRAFFIC_STRANGE_CAR_INFO : EventHeaderBlock {
  char Name[128];
  int32_t GroupID, CountInGroup, IndexInGroup;
  double PTS;
  ZQ_MSG_OBJECT Vehicle, Object;
  int32_t EventID;
  int32_t TriggerType;  // -1 if missing
  int32_t Mark, FrameSequence, Lane;
  int32_t Sequence;  // -1 if missing
  TrafficCarInfo TrafficCar;
  EVENT_COMM_INFO CommInfo;
  uint8_t Reserved[1024];
};
static_assert(sizeof(DEV_EVENT_TRAFFIC_STRANGE_CAR_INFO) == 8632);

struct DEV_EVENT_TRAFFIC_TRUST_CAR_INFO : EventHeaderBlock {
  int32_t Source;
  char Name[128];
  ZQ_MSG_OBJECT Vehicle, Object;
  // Read from "CarInfo" as an entry of the list of allowed vehicles.
  TrafficListRecord CarInfo;
  uint8_t Reserved1[4];
  EVENT_COMM_INFO CommInfo;
  int32_t FrameSequence;
  uint8_t Reserved2[1020];
};
static_assert(sizeof(DEV_EVENT_TRAFFIC_TRUST_CAR_INFO) == 6648);

// Unlike the struct for trusted vehicles, this one declares no Object, though both go through
// MapViolation. Shared code there can't take such a member for granted.
struct DEV_EVENT_TRAFFIC_SUSPICIOUS_CAR_INFO : EventHeaderBlock {
  uint8_t Reserved1[4];
  ZQ_MSG_OBJECT Vehicle;
  // Read from "CarInfo" as an entry of the list of blocked vehicles.
  TrafficListRecord CarInfo;
  EVENT_COMM_INFO CommInfo;
  uint8_t Reserved2[1024];
};
static_assert(sizeof(DEV_EVENT_TRAFFIC_SUSPICIOUS_CAR_INFO) == 5776);

struct DEV_EVENT_TRAFFIC_NOT_IN_ALLOW_LIST_INFO : EventHeaderBlock {
  int32_t GroupID;
  char Name[128];
  int32_t CountInGroup, IndexInGroup;
  double PTS;
  uint32_t UTCMS;
  int32_t EventID, Lane;
  int32_t Sequence;  // -1 if missing
  int32_t Speed;
  // Inside this struct the name means this field and hides the type EventType that the event
  // tables use.
  uint32_t EventType;
  int32_t TriggerType;  // -1 if missing
  int32_t FrameSequence;
  ZQ_MSG_OBJECT Object, Vehicle;
  TrafficCarInfo TrafficCar;
  EVENT_COMM_INFO CommInfo;
  NonMotorObject NonMotor;
  uint8_t Reserved[1024];
};
static_assert(sizeof(DEV_EVENT_TRAFFIC_NOT_IN_ALLOW_LIST_INFO) == 23224);

}  // namespace Quorin
