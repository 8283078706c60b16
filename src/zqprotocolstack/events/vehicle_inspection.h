// What a camera or a measuring station finds out about a vehicle: weight, size, cleanness, load, special kinds.
#pragma once
#include "zqprotocolstack/events/scene_event.h"
#include "zqprotocolstack/events/traffic_event.h"
#include "zqprotocolstack/records/vehicle.h"

namespace Quorin {

struct DEV_EVENT_TRAFFIC_CAR_MEASUREMENT_INFO {
  int32_t Channel, Action;
  char Name[128];
  double PTS;
  DateTimeEx UTC;
  EventFileInfo FileInfo;
  int32_t EventID;
  uint32_t Speed;
  int32_t TriggerType, TriggerOccur;  // -1 when unknown, as the sequence
  uint32_t Mark, Source, FrameSequence;
  int32_t Lane;
  DateTimeEx RedLightUTC;
  int32_t Sequence;
  char CardNumber[36];
  uint8_t Reserved1[32];
  int32_t JunctionDirection;    // 1 forwards, 2 backwards
  int32_t LightState;           // 3, 1 and 2 for the numbers 1 to 3 sent
  int32_t OpenStrobeState;      // of StrobeStateNames
  int32_t VehicleDirection;     // 1 head, 2 tail, 3 side
  int32_t MainSeat, SlaveSeat;  // of SafeBeltStateNames
  // Color is the place of the name in MeasuredPlateColorNames, so the two must change together. 0
  // is Unknown, 8 ShadowGreen, 9 YellowGreen, and 10 to 12 are the pairs of ground and text
  // colour.
  struct Plate {
    char Number[64];
    int32_t Color;  // 1 another, 2 blue, 3 yellow, 4 white, 5 black, 6 red, 7 green and further greens and pairs
  } FrontPlate, BackPlate;
  uint8_t Reserved2[128];
  AxleWeightInfo CarWeightInfo;
  uint8_t Reserved3[500];
  VehicleMeasureInfo RadarInfo;
  uint8_t Reserved4[260];
  EVENT_COMM_INFO CommInfo;
  ZQ_MSG_OBJECT Object, Vehicle;
  TrafficCarInfo TrafficCar;
  uint32_t Flags;
  // Makes eight bytes together with Flags. With pointers of eight bytes FullVehicle then starts at
  // 7912, which is 8936 less 8 and 1016, and so on a multiple of eight.
  uint8_t Reserved5[4];
  // A plain pointer: copying the record copies the address and not the object, so only one of the
  // copies may free it.
  VideoObjectFull* FullVehicle;  // owned; null when there is none
  uint8_t Reserved6[1016];
};
// Stops the build when a change alters the size of the record. A new field has to take its bytes
// from one of the Reserved arrays.
static_assert(sizeof(DEV_EVENT_TRAFFIC_CAR_MEASUREMENT_INFO) == 8936);

// The common start of the three records below, which MapTriggeredEvent fills along with their
// other shared fields. A change here touches the layout of all three at once.
struct InspectedVehicleHead : SceneEventHead {
  uint32_t RuleID;
  EventFileInfo FileInfo;
  ZQ_MSG_OBJECT Object, Vehicle;
  int32_t TriggerType;  // -1 when unknown
  EVENT_COMM_INFO CommInfo;
};

struct DEV_EVENT_TRAFFIC_SPECIAL_VEHICLE_DETECT_INFO : InspectedVehicleHead {
  int32_t PicturesNum;
  uint8_t Reserved1[4];
  NET_IMAGE_INFO_EX3* Pictures;  // owned
  GpsPoint GPS;
  uint8_t Reserved2[968];
};
static_assert(sizeof(DEV_EVENT_TRAFFIC_SPECIAL_VEHICLE_DETECT_INFO) == 4840);

struct DEV_EVENT_TRAFFIC_BOARD_DETECT_INFO : InspectedVehicleHead {
  int32_t PicturesNum;
  uint8_t Reserved1[4];
  NET_IMAGE_INFO_EX3* Pictures;  // owned
  uint8_t Reserved2[1008];
};
static_assert(sizeof(DEV_EVENT_TRAFFIC_BOARD_DETECT_INFO) == 4840);

// CleanValue and PicturesNum fill the eight bytes ahead of the pointer, so no Reserved1 is needed
// as in the two records above. After the head come 8 + 8 + 1016 = 1032 bytes, against 1024 there,
// which is why this record has 4848 bytes and not 4840.
struct DEV_EVENT_TRAFFIC_VEHICLE_CLEANLINESS_DETECT_INFO : InspectedVehicleHead {
  int32_t CleanValue;
  int32_t PicturesNum;
  NET_IMAGE_INFO_EX3* Pictures;  // owned
  uint8_t Reserved[1016];
};
static_assert(sizeof(DEV_EVENT_TRAFFIC_VEHICLE_CLEANLINESS_DETECT_INFO) == 4848);

struct DEV_EVENT_TRUCK_NOT_CLEAN_FOR_DUVO_INFO : SceneEventHead {
  EventFileInfo FileInfo;
  int32_t Class;
  uint32_t Sequence;
  ZQ_MSG_OBJECT Object;
  Bool HasSceneImage;
  SCENE_IMAGE_INFO_EX SceneImage;
  uint8_t Reserved[1024];
};
static_assert(sizeof(DEV_EVENT_TRUCK_NOT_CLEAN_FOR_DUVO_INFO) == 2792);

struct DEV_EVENT_DREGS_UNCOVERED_DETECTION_INFO : SceneEventHead {
  // DetectRegionNum belongs to DetectRegion, which has room for 20 points; entries from that count
  // on hold no point of the region.
  int32_t Class, DetectRegionNum;
  Point16 DetectRegion[20];
  char PlateNumber[64];
  Rect BoundingBox;
  uint8_t Reserved1[512];
  ImageRefIndexed SceneImage;
  uint8_t Reserved2[52];
  NET_IMAGE_INFO_EX3* Pictures;  // owned
  int32_t PicturesNum;
  uint8_t Reserved3[940];
};
static_assert(sizeof(DEV_EVENT_DREGS_UNCOVERED_DETECTION_INFO) == 1888);

struct DEV_EVENT_TRAM_CAR_SECTIONS_DETECTION_INFO : SceneEventHead {
  uint32_t RuleID;
  int32_t Class, Sequence;
  uint32_t CarSections;
  ImageRefIndexed SceneImage;
  uint8_t Reserved[556];
};
static_assert(sizeof(DEV_EVENT_TRAM_CAR_SECTIONS_DETECTION_INFO) == 776);

}  // namespace Quorin
