// Searches in the register of vehicles on a device.
#pragma once
#include "zqprotocolstack/started_search.h"
#include "zqprotocolstack/traffic/vehicle_register.h"

namespace Quorin {

// Two optional time ranges, each with its own flag. A range counts only while its flag is set, so
// filling in the times alone has no effect on the search.
struct VehicleRegisterTimes {
  Bool HasRegisterStorageTime;
  DateTime StartRegisterStorageTime, EndRegisterStorageTime;
  Bool HasModifyTime;
  DateTime StartModifyTime, EndModifyTime;
};
struct NET_IN_VEHICLE_REGISTER_DB_START_FIND {
  uint32_t dwSize;
  // The vehicle serves as the pattern to search for. Its VehicleColorState and PlateColorState
  // must be set for its colours to be sent.
  NET_VEHICLE_REGISTER_INFO vehicle;
  int32_t UUIDsNum;
  char UUIDs[64][64];
  VehicleRegisterTimes Times;
  uint8_t Reserved[1024];
};
// The sum is 4 + 1352 + 4 + 4096 + 104 + 1024 = 6584, so a change to the vehicle record or to the
// times shows up here.
static_assert(sizeof(NET_IN_VEHICLE_REGISTER_DB_START_FIND) == 6584);
void Map(Fields f, NET_IN_VEHICLE_REGISTER_DB_START_FIND& r);
using NET_OUT_VEHICLE_REGISTER_DB_START_FIND = SizedStartedSearch<uint32_t, int32_t>;

struct NET_IN_VEHICLE_REGISTER_DB_DO_FIND {
  uint32_t dwSize, token, beginNumber;
  int32_t count;
  uint8_t Reserved[128];
};
static_assert(sizeof(NET_IN_VEHICLE_REGISTER_DB_DO_FIND) == 144);
void Map(Fields f, NET_IN_VEHICLE_REGISTER_DB_DO_FIND& r);
struct NET_VEHICLE_REGISTER_CANDIDATE {
  NET_VEHICLE_REGISTER_INFO Vehicle;
  int32_t DifferentAttributresNum;
  // The numbers are positions in VehicleDifferenceNames, so the order of that list must stay as it
  // is.
  int32_t DifferentAttributres[16];  // 1 country, 2 brand, 3 type, 4 vehicle colour, 5 plate colour
  uint8_t Reserved[512];
};
static_assert(sizeof(NET_VEHICLE_REGISTER_CANDIDATE) == 1932);
struct NET_OUT_VEHICLE_REGISTER_DB_DO_FIND {
  uint32_t dwSize;
  int32_t candidatesNum;
  NET_VEHICLE_REGISTER_CANDIDATE candidates[128];
  // Stands behind the whole array of candidates. It is the device's own number, while
  // candidatesNum counts the elements of the array.
  int32_t found;
};
// 128 candidates of 1932 bytes and three numbers make about 247 KB, too much to copy or put on a
// stack without thought.
static_assert(sizeof(NET_OUT_VEHICLE_REGISTER_DB_DO_FIND) == 247308);
void Map(Fields f, NET_OUT_VEHICLE_REGISTER_DB_DO_FIND& r);

struct NET_IN_VEHICLE_REGISTER_DB_FIND_UUID {
  uint32_t dwSize;
  char GroupID[64];
  VehicleRegisterTimes Times;
};
static_assert(sizeof(NET_IN_VEHICLE_REGISTER_DB_FIND_UUID) == 172);
void Map(Fields f, NET_IN_VEHICLE_REGISTER_DB_FIND_UUID& r);
struct NET_OUT_VEHICLE_REGISTER_DB_FIND_UUID {
  uint32_t dwSize;
  int32_t UUIDNum;
  // A pointer to rows of 64 characters, not an array of pointers: UUID[1] starts 64 bytes after
  // UUID[0].
  char (*UUID)[64];  // the caller's array, with `UUIDMax` elements; must not be null
  // The caller must set this before the request, since it limits how many rows may be filled.
  int32_t UUIDMax;
};
bool Map(Fields f, NET_OUT_VEHICLE_REGISTER_DB_FIND_UUID& r);

struct CReqStartFindVehicleRegisterDB : Request<"VehicleRegisterDB.startFind", NET_IN_VEHICLE_REGISTER_DB_START_FIND,
                                                NET_OUT_VEHICLE_REGISTER_DB_START_FIND> {};
// Comes between startFind and stopFind, and its input carries the token of the search.
struct CReqDoFindVehicleRegisterDB : Request<"VehicleRegisterDB.doFind", NET_IN_VEHICLE_REGISTER_DB_DO_FIND,
                                             CallersRecord<NET_OUT_VEHICLE_REGISTER_DB_DO_FIND>> {};
struct CReqStopFindVehicleRegisterDB : Request<"VehicleRegisterDB.stopFind", One<"token", uint32_t>> {};
// Needs no startFind: it has no token and takes the group and the times directly.
struct CReqFindVehicleRegisterDBUUID : Request<"VehicleRegisterDB.findUUID", NET_IN_VEHICLE_REGISTER_DB_FIND_UUID,
                                               CallersRecord<NET_OUT_VEHICLE_REGISTER_DB_FIND_UUID>> {};

}  // namespace Quorin
