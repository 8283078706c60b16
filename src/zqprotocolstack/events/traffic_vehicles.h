// A vehicle that stands, reverses or drives where it must not, or that was photographed on request.
#pragma once
#include "zqprotocolstack/events/traffic_event.h"

namespace Quorin {

// Twice the size of most records here because the parking spaces are stored inline. One Parking is
// 4 + 4 + 64 + 32 + 128 = 232 bytes, and 32 of them make 7424 of the 16144.
struct DEV_EVENT_TRAFFICMANUALSNAP_INFO {
  EventCommonInfo Common;
  int32_t Lane;
  char SerialNo[64];
  ZQ_MSG_OBJECT Object, Vehicle;
  uint8_t Reserved1[4];
  TrafficCarInfo TrafficCar;
  EventFileInfo FileInfo;
  uint8_t Action, OpenStrobeState;  // the barrier: 1 closed, 2 automatic, 3 manual
  uint8_t Reserved2;
  uint8_t PictureIndex;
  uint32_t Flags;
  PictureSize Resolution;
  // ParkingInfoNum belongs to the ParkingInfo array much further down, which has 32 places; the
  // entries beyond the count carry no data.
  int32_t ParkingInfoNum, VehicleDirection;  // direction 1 head, 2 tail, 3 side
  VideoObjectFull* FullObject;               // owned; null when there is none
  uint8_t Reserved3[488];
  // The three weights come from WeighInfo inside Custom, not from the top level of the message.
  struct {
    uint32_t Rough, Tare, Net;
  } WeighInfo;
  uint8_t Reserved4[500];
  EVENT_COMM_INFO CommInfo;
  // Declared within the record, so other code has to name it through the record, as its Map does.
  struct Parking {
    int32_t Channel;  // -1 when unknown
    uint32_t Status;
    char PlateNumber[64], ParkingNo[32];
    uint8_t Reserved[128];
  } ParkingInfo[32];
  Bool HasRealUTC;
  uint8_t Reserved5[4];
  DateTimeEx RealUTC;
  uint8_t Reserved6[1020];
};
static_assert(sizeof(DEV_EVENT_TRAFFICMANUALSNAP_INFO) == 16144);

// The plainest vehicle record here: no owned pointers of its own and no real-time block at the
// end.
struct DEV_EVENT_TRAFFICSTAY_INFO {
  EventCommonInfo Common;
  ZQ_MSG_OBJECT Object, Vehicle;
  int32_t Lane, Sequence;
  TrafficCarInfo TrafficCar;
  EventFileInfo FileInfo;
  uint8_t Action;
  uint8_t Reserved1[2];
  uint8_t PictureIndex;
  uint32_t Flags;
  PictureSize Resolution;
  uint8_t Reserved2[1016];
  EVENT_COMM_INFO CommInfo;
};
static_assert(sizeof(DEV_EVENT_TRAFFICSTAY_INFO) == 7592);

// Takes 1080 bytes more than the stay record. Speed with Reserved1 adds 8, the part between
// Resolution and CommInfo grows from 1016 to 1024 for another 8, and the real-time block at the
// end adds 1064.
struct DEV_EVENT_TRAFFICVEHICLEINROUTE_INFO {
  EventCommonInfo Common;
  ZQ_MSG_OBJECT Object, Vehicle;
  int32_t Lane, Sequence, Speed;
  uint8_t Reserved1[4];
  TrafficCarInfo TrafficCar;
  EventFileInfo FileInfo;
  uint8_t Action;
  uint8_t Reserved2[2];
  uint8_t PictureIndex;
  uint32_t Flags;
  PictureSize Resolution;
  int32_t Class;
  uint8_t Reserved3[132];
  SCENE_IMAGE_INFO_EX* SceneImage;  // owned
  uint8_t Reserved4[880];
  EVENT_COMM_INFO CommInfo;
  Bool HasRealUTC;
  uint8_t Reserved5[4];
  DateTimeEx RealUTC;
  uint8_t Reserved6[1020];
};
static_assert(sizeof(DEV_EVENT_TRAFFICVEHICLEINROUTE_INFO) == 8672);

// FileInfo comes before Lane and TrafficCar after Flags, unlike in the route record above. Both
// are 8672 bytes long, so the size check would not notice one being used for the other.
struct DEV_EVENT_TRAFFICVEHICLEINBUSROUTE_INFO {
  EventCommonInfo Common;
  ZQ_MSG_OBJECT Object, Vehicle;
  EventFileInfo FileInfo;
  int32_t Lane, Sequence, Speed;
  uint8_t Action;
  uint8_t Reserved1[2];
  uint8_t PictureIndex;
  uint32_t Flags;
  TrafficCarInfo TrafficCar;
  PictureSize Resolution;
  GpsPoint GPS;
  uint8_t Reserved2[4];
  SCENE_IMAGE_INFO_EX* SceneImage;  // owned, as is
  // Held by pointer, unlike the inline NonMotor in the turn records, so test it before use. Map
  // reads the NonMotor key itself when this is still null.
  NonMotorObject* NonMotor;         // empty when there is none
  Bool HasNonMotor;
  uint8_t Reserved3[964];
  EVENT_COMM_INFO CommInfo;
  Bool HasRealUTC;
  uint8_t Reserved4[4];
  DateTimeEx RealUTC;
  uint8_t Reserved5[1020];
};
static_assert(sizeof(DEV_EVENT_TRAFFICVEHICLEINBUSROUTE_INFO) == 8672);

// Follows the bus route record up to Resolution, then carries a list of pictures instead of a
// single scene image and has no real-time block.
struct DEV_EVENT_TRAFFICBACKING_INFO {
  EventCommonInfo Common;
  ZQ_MSG_OBJECT Object, Vehicle;
  EventFileInfo FileInfo;
  int32_t Lane, Sequence, Speed;
  uint8_t Action;
  uint8_t Reserved1[2];
  uint8_t PictureIndex;
  uint32_t Flags;
  TrafficCarInfo TrafficCar;
  PictureSize Resolution;
  int32_t Class;
  uint8_t Reserved2[128];
  GpsPoint GPS;
  NET_IMAGE_INFO_EX3* Pictures;  // owned
  // Together with Reserved3 this makes 840 bytes, so CommInfo still begins on a multiple of eight.
  int32_t PicturesNum;
  uint8_t Reserved3[836];
  EVENT_COMM_INFO CommInfo;
};
static_assert(sizeof(DEV_EVENT_TRAFFICBACKING_INFO) == 7600);

// The three times come first, right after the shared lane head. The size equals that of both route
// records, so again the assert cannot tell them apart.
struct DEV_EVENT_TRAFFICPARKINGONYELLOWBOX_INFO : TrafficLaneHead {
  int32_t Interval1, Interval2, FollowTime;
  uint8_t Action;
  uint8_t Reserved1[2];
  uint8_t PictureIndex;
  uint32_t Flags;
  PictureSize Resolution;
  SCENE_IMAGE_INFO_EX* SceneImage;  // owned
  TrafficCarInfo TrafficCar;
  GpsPoint GPS;
  uint8_t Reserved2[976];
  EVENT_COMM_INFO CommInfo;
  Bool HasRealUTC;
  uint8_t Reserved3[4];
  DateTimeEx RealUTC;
  uint8_t Reserved4[1020];
};
static_assert(sizeof(DEV_EVENT_TRAFFICPARKINGONYELLOWBOX_INFO) == 8672);

// Here the pedestrian's Object is inline and the vehicle is a pointer that may be null, so code
// written for the vehicle records, where both are inline, does not fit. There is no TrafficCar
// either.
struct DEV_EVENT_TRAFFICPEDESTRIANRUNREDLIGHT_INFO {
  EventCommonInfo Common;
  int32_t Lane;
  ZQ_MSG_OBJECT Object;
  EventFileInfo FileInfo;
  int32_t Sequence;
  uint8_t Action;
  uint8_t Reserved1[2];
  uint8_t PictureIndex;
  uint32_t Flags;
  PictureSize Resolution;
  uint8_t Reserved2[4];
  ZQ_MSG_OBJECT* Vehicle;           // owned; null when there is none
  SCENE_IMAGE_INFO_EX* SceneImage;  // owned
  uint8_t Reserved3[1008];
  EVENT_COMM_INFO CommInfo;
  Bool HasRealUTC;
  uint8_t Reserved4[4];
  DateTimeEx RealUTC;
  uint8_t Reserved5[1020];
};
static_assert(sizeof(DEV_EVENT_TRAFFICPEDESTRIANRUNREDLIGHT_INFO) == 5176);

// Owns nothing through pointers of its own. Next to the yellow box record it lacks the real-time
// block of 1064 bytes and, counting the other differences, eight bytes more, hence 7600 against
// 8672.
struct DEV_EVENT_TRAFFICPASSNOTINORDER_INFO : TrafficLaneHead {
  int32_t Sequence;
  uint8_t Action;
  uint8_t Reserved1[2];
  uint8_t PictureIndex;
  uint32_t Flags;
  PictureSize Resolution;
  TrafficCarInfo TrafficCar;
  EVENT_COMM_INFO CommInfo;
  GpsPoint GPS;
  uint8_t Reserved2[984];
};
static_assert(sizeof(DEV_EVENT_TRAFFICPASSNOTINORDER_INFO) == 7600);

}  // namespace Quorin
