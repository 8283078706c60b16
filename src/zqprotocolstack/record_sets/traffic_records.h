// The record sets of traffic cameras: the traffic flow in each lane, electronic tags of passing vehicles, snapshots.
#pragma once
#include "Mapping/times.h"

namespace Quorin {

class Fields;

// Record set 8, "TrafficFlow". Search condition: TrafficFlowCondition.
struct TrafficFlowRecord {
  uint32_t dwSize;
  int32_t nRecordNo, nChannel, nLane, nVehicles;
  float fAverageSpeed, fTimeOccupyRatio, fSpaceOccupyRatio, fSpaceHeadway, fTimeHeadway;
  int32_t nLargeVehicles, nMediumVehicles, nSmallVehicles;
  float fBackOfQueue;
  int32_t nPasserbyVehicles;
};
static_assert(sizeof(TrafficFlowRecord) == 60);
void Map(Fields f, TrafficFlowRecord& r);

// Record set 21, "TrafficEleTagInfo". Search condition: TrafficEleTagCondition.
struct TrafficEleTagRecord {
  uint32_t dwSize;
  int32_t nRecordNo;
  ExactBool bMatch;
  uint32_t nDevID;
  char szCardID[16];
  int32_t nCardType, nCardProvince;
  char szPlateNumber[32], szProductionDate[16];
  int32_t nCarType, nPower, nDisplacement, nAntennaID, nPlateType;
  char szInspectionValidity[16];
  int32_t nInspectionFlag, nMandatoryRetirement, nCarColor, nApprovedCapacity, nApprovedTotalQuality;
  DateTimeEx stuThroughTime;  // in UTC when read, in local time when written
  int32_t nUseProperty;
  char szPlateCode[8], szPlateSN[16];
  uint8_t Reserved[104];
};
static_assert(sizeof(TrafficEleTagRecord) == 312);
void Map(Fields f, TrafficEleTagRecord& r);

// Record set 30. Search condition: TrafficSnapCondition.
struct TrafficSnapRecord {
  uint32_t dwSize, nRecordNo, nCreateTime, nTime, nEvent, nLane;
  char szPlateNumber[32], szDetailedAddress[128], szLocation[32], szCountry[20], szPlateSize[12], szIP[64];
  int32_t nRedAttribute, nBlackAttribute;  // 0 or 1; 0 if missing, -1 any other
  int32_t emCategory;                      // code of VehicleTypeNameTable
  int32_t emPlateColor, emVehicleColor;    // codes of ObjectColorNames
  int32_t nJunctionDirection;              // 0 or 1; 0 if missing, 2 any other
  int32_t emSnapSource;                    // 0 video, 1 coil, 2 manual; -1 any other or missing
  int32_t nHelmet;                         // 1 or 2, 0 any other
  int32_t nHumanNum;
};
static_assert(sizeof(TrafficSnapRecord) == 348);
void Map(Fields f, TrafficSnapRecord& r);

}  // namespace Quorin
