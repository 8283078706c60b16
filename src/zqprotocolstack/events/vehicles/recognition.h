// Events about what a vehicle is and what it looks like: its kind, size, signs, load, cleanliness and electronic tag.
// Also about the work of vehicles at airports, and snapshots that a video analysis takes in advance.
#pragma once
#include "zqprotocolstack/events/scene_event.h"
#include "zqprotocolstack/events/traffic_common.h"
#include "zqprotocolstack/records/gps.h"
#include "zqprotocolstack/records/traffic_car.h"
#include "zqprotocolstack/records/vehicle.h"
#include "zqprotocolstack/traffic/vehicle_register.h"

namespace Quorin {

struct DEV_EVENT_TRAFFIC_VIDEO_ANALYSE_PRE_SNAP_INFO {
  EventCommonInfo Common;
  uint32_t GroupID;
  int32_t CountInGroup, IndexInGroup;
  ZQ_MSG_OBJECT Object, Vehicle;
  int32_t Mark, Source, FrameSequence, Lane, Sequence;
  TrafficCarInfo TrafficCar;
  int32_t ParkingSpaceStatus;  // the number in the JSON plus 1; 1 if missing or negative
  uint8_t Reserved1[4];
  EVENT_COMM_INFO CommInfo;
  int32_t CurrentParkingSpaceStatus;  // the number in the JSON plus 1; 1 if missing or negative
  int32_t FeaturePicAreaNum;
  Point16 FeaturePicArea[10];
  uint8_t Reserved2[256];
  PictureSize Resolution;
  uint8_t Reserved3[716];
};
static_assert(sizeof(DEV_EVENT_TRAFFIC_VIDEO_ANALYSE_PRE_SNAP_INFO) == 7576);

struct DEV_EVENT_TRAFFIC_ELE_TAG_INFO {
  EventCommonInfo Common;
  int32_t Action;
  NET_RFID_ELE_TAG_INFO RFIDEleTagInfo;
  uint8_t Reserved1[40];
  int32_t LinkChannelsNum, LinkChannels[16];
  uint8_t Reserved2[960];
};
static_assert(sizeof(DEV_EVENT_TRAFFIC_ELE_TAG_INFO) == 1512);

struct CarCandidate : NET_VEHICLE_REGISTER_INFO {  // Sex: 1 male, 2 female, 0 any other
  int32_t DifferentAttributresNum;
  int32_t DifferentAttributres[16];  // 1 country, 2 brand, 3 type, 4 colour, 5 colour of the plate
  int32_t GroupType;                 // 1 black list, 2 white list
  uint8_t Reserved2[508];
};
static_assert(sizeof(CarCandidate) == 1932);
void Map(Fields f, CarCandidate& r);  // for reading only, into a record of zeros

struct DEV_EVENT_VEHICLE_RECOGNITION_INFO {
  char Name[128];
  double PTS;
  DateTimeEx UTC;
  int32_t EventID;
  int32_t VehicleAction;  // 1 appears, 2 disappears
  ZQ_MSG_OBJECT Object, Vehicle;
  struct Seat {
    Rect Face;
    uint8_t SunShade, DriverCalling, DriverSmoking, SafeBelt;
    uint8_t Reserved[32];
  } MainSeat, SlaveSeat;
  int32_t VehicleAttachsNum;
  struct Attachment {
    int32_t Type;  // 1 inspection mark, 2 pendant, 3 tissue box, 4 perfume
    Rect BoundingBox;
    uint8_t Reserved[32];
  } VehicleAttachs[8];
  char Country[32];
  int32_t CarCandidateNum;
  struct CarCandidate CarCandidate[50];
  uint8_t Reserved1[4];
  EVENT_COMM_INFO CommInfo;
  int32_t Channel;
  int32_t PicturesNum;
  NET_EVENT_PIC_INFO* Pictures;
  uint8_t Reserved2[304];
  char SourceID[32];
  GpsPoint GPS;
  uint8_t Reserved3[640];
};
static_assert(sizeof(DEV_EVENT_VEHICLE_RECOGNITION_INFO) == 101952);

struct DEV_EVENT_TRAM_CAR_SECTIONS_DETECTION_INFO : PlainEventHead {
  uint32_t RuleID;
  int32_t Class, Sequence;
  uint32_t CarSections;
  ImageRefIndexed SceneImage;
  uint8_t Reserved[556];
};
static_assert(sizeof(DEV_EVENT_TRAM_CAR_SECTIONS_DETECTION_INFO) == 776);

struct AirportVehicle {
  uint32_t ObjectID;
  int32_t VehicleType;  // 1 tanker, 2 conveyor, 3 trailer
  struct Rect Rect;
  int32_t Action;  // 1 enters, 2 leaves, 3 starts work, 4 ends work, 5 starts refuelling, 6 ends refuelling
  uint8_t Reserved[1020];
};
static_assert(sizeof(AirportVehicle) == 1048);

struct DEV_EVENT_AIRPORT_VEHICLE_DETECT_INFO : PlainEventHead {
  uint32_t RuleID, Sequence;
  int32_t Class, DetectRegionNum;
  Point16 DetectRegion[20];
  SCENE_IMAGE_INFO_EX SceneImage;
  int32_t VehicleObjectNum;
  AirportVehicle VehicleObject[16];
  uint8_t Reserved[504];
};
static_assert(sizeof(DEV_EVENT_AIRPORT_VEHICLE_DETECT_INFO) == 18344);

struct DEV_EVENT_DREGS_UNCOVERED_DETECTION_INFO : PlainEventHead {
  int32_t Class, DetectRegionNum;
  Point16 DetectRegion[20];
  char PlateNumber[64];
  Rect BoundingBox;
  uint8_t Reserved1[512];
  ImageRefIndexed SceneImage;
  uint8_t Reserved2[52];
  NET_IMAGE_INFO_EX3* Pictures;
  int32_t PicturesNum;
  uint8_t Reserved3[940];
};
static_assert(sizeof(DEV_EVENT_DREGS_UNCOVERED_DETECTION_INFO) == 1888);

inline constexpr Names MeasuredPlateColorNames =
    "Unknown,Other,Blue,Yellow,White,Black,Red,Green,ShadowGreen,YellowGreen,YellowbottomBlackText,"
    "BluebottomWhiteText,BlackBottomWhiteText";

struct DEV_EVENT_TRAFFIC_CAR_MEASUREMENT_INFO {
  int32_t Channel, Action;
  char Name[128];
  double PTS;
  DateTimeEx UTC;
  EventFileInfo FileInfo;
  int32_t EventID;
  uint32_t Speed;
  // The numbers in the JSON: TriggerType from 0 to 2, TriggerOccur 0 or 1; otherwise -1.
  int32_t TriggerType, TriggerOccur;
  uint32_t Mark, Source, FrameSequence;
  int32_t Lane;
  DateTimeEx RedLightUTC;
  int32_t Sequence;  // the number in the JSON (0 or 1), otherwise -1
  char CardNumber[36];
  uint8_t Reserved1[32];
  int32_t JunctionDirection;    // 1 forwards, 2 backwards
  int32_t LightState;           // 1 if the number in the JSON is 2, 2 if it is 3, 3 if it is 1, otherwise 0
  int32_t OpenStrobeState;      // code of StrobeStateNames
  int32_t VehicleDirection;     // 1 head, 2 tail, 3 side
  int32_t MainSeat, SlaveSeat;  // codes of SafeBeltStateNames
  struct Plate {
    char Number[64];
    int32_t Color;  // code of MeasuredPlateColorNames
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
  uint8_t Reserved5[4];
  VideoObjectFull* FullVehicle;  // null if missing
  uint8_t Reserved6[1016];
};
static_assert(sizeof(DEV_EVENT_TRAFFIC_CAR_MEASUREMENT_INFO) == 8936);

struct InspectedVehicleHead : PlainEventHead {
  uint32_t RuleID;
  EventFileInfo FileInfo;
  ZQ_MSG_OBJECT Object, Vehicle;
  int32_t TriggerType;  // the number in the JSON (0 to 2), otherwise -1
  EVENT_COMM_INFO CommInfo;
};

struct DEV_EVENT_TRAFFIC_SPECIAL_VEHICLE_DETECT_INFO : InspectedVehicleHead {
  int32_t PicturesNum;
  uint8_t Reserved1[4];
  NET_IMAGE_INFO_EX3* Pictures;
  GpsPoint GPS;
  uint8_t Reserved2[968];
};
static_assert(sizeof(DEV_EVENT_TRAFFIC_SPECIAL_VEHICLE_DETECT_INFO) == 4840);

struct DEV_EVENT_TRAFFIC_BOARD_DETECT_INFO : InspectedVehicleHead {
  int32_t PicturesNum;
  uint8_t Reserved1[4];
  NET_IMAGE_INFO_EX3* Pictures;
  uint8_t Reserved2[1008];
};
static_assert(sizeof(DEV_EVENT_TRAFFIC_BOARD_DETECT_INFO) == 4840);

struct DEV_EVENT_TRAFFIC_VEHICLE_CLEANLINESS_DETECT_INFO : InspectedVehicleHead {
  int32_t CleanValue;
  int32_t PicturesNum;
  NET_IMAGE_INFO_EX3* Pictures;
  uint8_t Reserved[1016];
};
static_assert(sizeof(DEV_EVENT_TRAFFIC_VEHICLE_CLEANLINESS_DETECT_INFO) == 4848);

// The record of event type 826. Notifications don't contain this type: the name "TruckNotCleanForVOKT" reads as event
// type 1170, whose record is DEV_EVENT_TRUCK_NOT_CLEAN_FOR_DUVO_EX_INFO.
struct DEV_EVENT_TRUCK_NOT_CLEAN_FOR_DUVO_INFO : PlainEventHead {
  EventFileInfo FileInfo;
  int32_t Class;
  uint32_t Sequence;
  ZQ_MSG_OBJECT Object;
  Bool HasSceneImage;
  SCENE_IMAGE_INFO_EX SceneImage;
  uint8_t Reserved[1024];
};
static_assert(sizeof(DEV_EVENT_TRUCK_NOT_CLEAN_FOR_DUVO_INFO) == 2792);

struct DEV_EVENT_TRUCK_NOT_CLEAN_FOR_DUVO_EX_INFO : NamedEventHead {  // for "TruckNotCleanForVOKT"
  SCENE_IMAGE_INFO_EX SceneImage;
  ZQ_MSG_OBJECT Object;
  uint32_t Sequence;
  uint8_t Reserved[1020];
};
static_assert(sizeof(DEV_EVENT_TRUCK_NOT_CLEAN_FOR_DUVO_EX_INFO) == 3816);

}  // namespace Quorin
