// The vehicles and people that a traffic radar or camera tracks, and the traffic flow that it measures on each lane.
#pragma once
#include "Mapping/points.h"

namespace Quorin {

struct ExtraPlateInfo {
  uint32_t Offset, Length;
  char Text[64];
  int32_t Category, Color;  // codes of PlateTypeNames and RadarPlateColorNames
  Rect Area;
  int32_t IndexInData;  // index among the pictures that the device sent; -1 if missing
  uint8_t Reserved[28];
};
static_assert(sizeof(ExtraPlateInfo) == 128);

struct NET_VEHICLE_OBJECT_EX {
  int32_t PlateColorEnglish;  // code of RadarPlateColorNames
  int32_t IdentifyType;       // -1 if missing
  double CarLength;
  int32_t VehicleLogo;
  uint32_t BrandYear, SubBrand;
  int32_t ExtraPlatesNum;
  ExtraPlateInfo ExtraPlates[3];
  uint32_t MainColor[4];
  double RadarYawAngle;
  int32_t FusionAreaMask;  // -1 if missing
  uint8_t Reserved[1020];
};
static_assert(sizeof(NET_VEHICLE_OBJECT_EX) == 1464);

struct RadarTrackObject {
  uint32_t ObjectID, Speed;
  char ObjectType[16];
  int32_t Category;  // code of VehicleTypeNameTable
  uint32_t Lane, RoadwayNumber;
  int32_t SensorType;
  uint32_t ObjectRVID, ObjectRID;
  char DrivingDirection[3][32], PlateNumber[32], PlateColor[16];
  double Longitude, Latitude;
  char CarColor[16];
  int32_t CarType;   // 1 car, 2 van, 3 truck, 4 bus, 5 lorry, 6 cart, 7 non-motor, 8 human, 9 if the device sends "-1"
  int32_t Approach;  // 1 approaches, 2 leaves
  double DistanceToStop, CarX, CarY, CarAngle;
  int32_t ObjectInVideoLane;  // the number in the JSON plus 1; 0 if missing
  int32_t Direction;          // 1 straight on, 2 left, 3 right, 4 U-turn
  float SpeedX, SpeedY;
  double HeadingAngle;
  Rect CarBoundingBox;
  float SpeedFloat, AccelerationX, AccelerationY;
  NET_VEHICLE_OBJECT_EX* VehicleEx;
  uint8_t Reserved[192];
};
static_assert(sizeof(RadarTrackObject) == 520);

struct SpaceOccupyInfo {
  uint32_t ID, SpaceOccupyNum;
  double SpaceOccupyRatio, SpaceOccupyNumAverageSpeed;
  uint8_t Reserved[128];
};
static_assert(sizeof(SpaceOccupyInfo) == 152);

struct NET_TRAFFIC_FLOW_STAT_EX {
  int32_t LaneType;  // 1 normal, 2 non-motor, 3 light-duty, 4 bus, 5 emergency, 6 dangerous goods
  uint8_t Reserved1[60];
  double TimeOccupyRatio;
  char CrossFlowVehicleMulti[64];
  int32_t Period;
  int32_t SpaceOccupyMultiNum;
  SpaceOccupyInfo SpaceOccupyMulti[32];
  int32_t LaneDirType, DirNo;
  uint8_t Reserved2[1024];
};
static_assert(sizeof(NET_TRAFFIC_FLOW_STAT_EX) == 6040);

struct LaneFlowState {
  uint32_t Lane, RoadwayNumber;
  int32_t State;
  int32_t OccupyHeadCoil, OccupyTailCoil;  // 0 or 1; -1 any other or missing
  uint32_t Speed, QueueLen, CarsInQueue;
  int32_t SensorType;
  double SpaceHeadway, TimeHeadWay, SpaceOccRatio;
  uint32_t CarVehicles;
  float QueueStartingPoint, QueueFinishingPoint;
  uint32_t QueueCount;
  float DistributionCoefficient;
  int32_t DisplaceSpeed[8], DisplaceSpeedNum;
  int32_t DisplaceSpeedValueNum;
  float DisplaceSpeedValue[8];
  uint32_t StaticVehicles, MovingVehicles;
  NET_TRAFFIC_FLOW_STAT_EX* FlowEx;
  uint8_t Reserved[120];
};
static_assert(sizeof(LaneFlowState) == 296);

// These functions are for reading only.
void Map(Fields f, RadarTrackObject& r);
void Map(Fields f, LaneFlowState& r);

}  // namespace Quorin
