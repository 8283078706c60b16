// How many vehicles a camera sees in regions of its picture.
#pragma once
#include "Mapping/points.h"
#include "zqprotocolstack/request.h"

namespace Quorin {

struct NET_IN_GET_VEHICLES_INFO {
  // Region has a fixed 32 places, so RegionNum must tell how many of them count.
  uint32_t dwSize, Channel;
  int32_t RegionNum;
  Point16 Region[32];
};
// Three 4-byte numbers and 32 points of 4 bytes give 12 + 128 = 140. A change to a member or to
// Point16 stops the build here.
static_assert(sizeof(NET_IN_GET_VEHICLES_INFO) == 140);
void Map(Fields f, NET_IN_GET_VEHICLES_INFO& r);
struct NET_OUT_GET_VEHICLES_INFO {
  uint32_t dwSize, VehicleQuantity;
  uint8_t Reserved[1024];
};
static_assert(sizeof(NET_OUT_GET_VEHICLES_INFO) == 1032);
void Map(Fields f, NET_OUT_GET_VEHICLES_INFO& r);

struct NET_IN_ATTACH_VEHICLES_DISTRIBUTION {
  uint32_t dwSize, Reserved1, Channel;
  uint8_t Reserved2[20];
};
static_assert(sizeof(NET_IN_ATTACH_VEHICLES_DISTRIBUTION) == 32);
void Map(Fields f, NET_IN_ATTACH_VEHICLES_DISTRIBUTION& r);

struct NET_VEHICLES_DISTRIBUTION_RULE_INFO {
  uint32_t PtzPresetId, RuleId, RuleType, VehiclesNum, QueueLen;
  PointU32 Region[32];
  int32_t RegionNum;
  uint32_t VehiclesLimit;
  char RuleName[32];
};
// Five numbers (20 bytes), 32 points of 8 bytes (256), two more numbers (8) and the name (32) give
// 316.
static_assert(sizeof(NET_VEHICLES_DISTRIBUTION_RULE_INFO) == 316);
struct NET_VEHICLES_DISTRIBUTION_DATA {
  uint32_t SID, Channel;
  int32_t VehiclesDataNum;
  NET_VEHICLES_DISTRIBUTION_RULE_INFO VehiclesData[16];
};
// The 12 bytes of numbers and 16 rules of 316 bytes give 5068, so a change to the rule record
// breaks this check too.
static_assert(sizeof(NET_VEHICLES_DISTRIBUTION_DATA) == 5068);
void Map(Fields f, NET_VEHICLES_DISTRIBUTION_DATA& r);

struct VehiclesDistributionEnd {
  uint32_t SID, Channel;
};
void Map(Fields f, VehiclesDistributionEnd& r);

struct CReqGetVehiclesInfo : Request<"vehiclesDistribution.getRealTimeVehiclesInfoByRegion", NET_IN_GET_VEHICLES_INFO,
                                     NET_OUT_GET_VEHICLES_INFO> {};
// The second name is the method of the device's notifications, and NET_VEHICLES_DISTRIBUTION_DATA
// is the record that each of them is read into.
struct CReqAttachVehiclesDistributionData
    : Attach<"vehiclesDistribution.attach", "client.notifyVehiclesData", NET_VEHICLES_DISTRIBUTION_DATA,
             NET_IN_ATTACH_VEHICLES_DISTRIBUTION> {};
struct CReqDetachVehiclesDistributionData : Detach<"vehiclesDistribution.detach", VehiclesDistributionEnd> {};

}  // namespace Quorin
