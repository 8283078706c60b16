// The register of vehicles on a device. Its groups are black lists or white lists.
#pragma once
#include "Mapping/times.h"
#include "zqprotocolstack/request.h"

namespace Quorin {

inline constexpr Names VehicleDifferenceNames = ",Country,Brand,Type,VehicleColor,PlateColor";

struct NET_VEHICLE_REGISTER_INFO {
  uint32_t UID;
  char GroupID[64], GroupName[128], PlateNumber[64], PlateCountry[4];
  int32_t PlateType, Type, Brand, Serie, CarSeriesModelYearIndex, VehicleColor[4], PlateColor[4];
  // The members from Name to PhoneNo describe the owner.
  char Name[64];
  int32_t Sex;              // 0 unknown, 1 male, 2 female, 3 any other or missing
  int32_t CertificateType;  // 0 unknown, 1 identity card, 2 passport, 3 military, 4 any other or missing
  char ID[32], Country[4], Province[64], City[64], HomeAddress[128], Email[32], PhoneNo[128];
  int32_t VehicleColorState, PlateColorState;  // whether VehicleColor and PlateColor are valid
  char UUID[64];
  DateTime ModifyTime, RegisterStorageTime;
  uint8_t Reserved[392];
};
static_assert(sizeof(NET_VEHICLE_REGISTER_INFO) == 1352);
void Map(Fields f, NET_VEHICLE_REGISTER_INFO& r);

// ---- groups ----
struct NET_IN_VEHICLE_REGISTER_DB_CREATE_GROUP {
  uint32_t dwSize;
  char GroupName[128], GroupDetail[256];
  Bool IsBlackList;
};
static_assert(sizeof(NET_IN_VEHICLE_REGISTER_DB_CREATE_GROUP) == 392);
void Map(Fields f, NET_IN_VEHICLE_REGISTER_DB_CREATE_GROUP& r);
struct NET_OUT_VEHICLE_REGISTER_DB_CREATE_GROUP {
  uint32_t dwSize;
  char groupID[64], ErrorMessage[256];
  int32_t ErrorCode;  // the device's error code; -1 if a successful reply has no parameters
};
static_assert(sizeof(NET_OUT_VEHICLE_REGISTER_DB_CREATE_GROUP) == 328);
void Map(Fields f, NET_OUT_VEHICLE_REGISTER_DB_CREATE_GROUP& r);

struct NET_IN_VEHICLE_REGISTER_DB_DELETE_GROUP {
  uint32_t dwSize;
  char groupID[64];
};
static_assert(sizeof(NET_IN_VEHICLE_REGISTER_DB_DELETE_GROUP) == 68);
void Map(Fields f, NET_IN_VEHICLE_REGISTER_DB_DELETE_GROUP& r);
using NET_IN_VEHICLE_REGISTER_DB_FIND_GROUP = NET_IN_VEHICLE_REGISTER_DB_DELETE_GROUP;

struct NET_IN_VEHICLE_REGISTER_DB_MODIFY_GROUP {
  uint32_t dwSize;
  char GroupID[64], GroupName[128], GroupDetail[256];
  int32_t GroupType;  // 1 black list, 2 white list; any other number isn't written
  uint8_t Reserved[512];
};
static_assert(sizeof(NET_IN_VEHICLE_REGISTER_DB_MODIFY_GROUP) == 968);
void Map(Fields f, NET_IN_VEHICLE_REGISTER_DB_MODIFY_GROUP& r);

struct NET_VEHICLE_REGISTER_GROUP_INFO {
  char groupID[64], groupName[128], groupDetail[256];
  int32_t groupType;  // 1 black list, 2 white list, 0 if missing, -1 any other
  int32_t groupSize;
  int32_t channels[1024], channelsNum;
  uint8_t Reserved[508];
};
static_assert(sizeof(NET_VEHICLE_REGISTER_GROUP_INFO) == 5064);
struct NET_OUT_VEHICLE_REGISTER_DB_FIND_GROUP {
  uint32_t dwSize;
  int32_t GroupListNum;
  NET_VEHICLE_REGISTER_GROUP_INFO GroupList[128];
};
void Map(Fields f, NET_OUT_VEHICLE_REGISTER_DB_FIND_GROUP& r);

// ---- vehicles ----
// A device that adds several vehicles at once (MULTI_APPEND, MULTI_APPEND_EX) sends an error code for each. ErrCode has
// 1 for an added vehicle, and 2, 3 and 4 for the errors 0x11340200, 0x11340202 and 0x11340205. With MULTI_APPEND_EX, 5
// stands for the error 0x11340206. Any other error is 0.
struct NET_IN_VEHICLE_REGISTER_DB_MULTI_APPEND {
  uint32_t dwSize;
  CountOrNone vehicleNum;
  NET_VEHICLE_REGISTER_INFO* vehicle;
  Bool replace;
};
void Map(Fields f, NET_IN_VEHICLE_REGISTER_DB_MULTI_APPEND& r);
struct NET_OUT_VEHICLE_REGISTER_DB_MULTI_APPEND {
  uint32_t dwSize, ErrCodeMax, ErrCodeNum;
  int32_t* ErrCode;  // the caller's array, with `ErrCodeMax` elements
};
void Map(Fields f, NET_OUT_VEHICLE_REGISTER_DB_MULTI_APPEND& r);

struct NET_IN_VEHICLE_REGISTER_DB_MULTI_APPEND_EX {
  uint32_t dwSize;
  CountOrNone VehicleNum;
  NET_VEHICLE_REGISTER_INFO* Vehicle;
  Bool Replace;
  uint32_t Token;
  int32_t State;  // 1 start, 2 run, 3 stop, 4 cancel; 0 isn't written
};
void Map(Fields f, NET_IN_VEHICLE_REGISTER_DB_MULTI_APPEND_EX& r);
struct NET_OUT_VEHICLE_REGISTER_DB_MULTI_APPEND_EX {
  uint32_t dwSize, ErrCodeMax, ErrCodeNum;
  int32_t* ErrCode;  // the caller's array, with `ErrCodeMax` elements
  uint32_t UIDMax, UIDNum;
  uint32_t* UID;  // the caller's array, with `UIDMax` elements
};
void Map(Fields f, NET_OUT_VEHICLE_REGISTER_DB_MULTI_APPEND_EX& r);

struct NET_IN_VEHICLE_REGISTER_DB_MODIFY_VEHICLE {
  uint32_t dwSize;
  NET_VEHICLE_REGISTER_INFO vehicle;
};
static_assert(sizeof(NET_IN_VEHICLE_REGISTER_DB_MODIFY_VEHICLE) == 1356);
void Map(Fields f, NET_IN_VEHICLE_REGISTER_DB_MODIFY_VEHICLE& r);

struct NET_IN_VEHICLE_REGISTER_DB_DELETE_VEHICLE {
  uint32_t dwSize, UID;
  char groupID[64], plateNumber[64];
};
static_assert(sizeof(NET_IN_VEHICLE_REGISTER_DB_DELETE_VEHICLE) == 136);
void Map(Fields f, NET_IN_VEHICLE_REGISTER_DB_DELETE_VEHICLE& r);

struct NET_IN_VEHICLE_REGISTER_DB_DELETE_BY_UUID {
  uint32_t dwSize;
  int32_t UUIDNum;
  char UUID[512][64];
};
void Map(Fields f, NET_IN_VEHICLE_REGISTER_DB_DELETE_BY_UUID& r);
struct NET_OUT_VEHICLE_REGISTER_DB_DELETE_BY_UUID {
  uint32_t dwSize;
  uint32_t ErrCodeNum, ErrCode[512];  // the device's error codes
  uint32_t UIDNum, UID[512];
};
static_assert(sizeof(NET_OUT_VEHICLE_REGISTER_DB_DELETE_BY_UUID) == 4108);
void Map(Fields f, NET_OUT_VEHICLE_REGISTER_DB_DELETE_BY_UUID& r);

struct NET_VEHICLE_REGISTER_FILTER {
  char PlateCountry[4], PlateNumber[64];
  int32_t Type, Brand, VehicleColor[3];
  Bool HasVehicleColor;
  char Name[64], ID[32], PhoneNo[128], Email[32], HomeAddress[128];
  uint8_t Reserved[512];
};
static_assert(sizeof(NET_VEHICLE_REGISTER_FILTER) == 988);
struct NET_IN_VEHICLE_REGISTER_DB_DELETE_BY_CONDITION {
  uint32_t dwSize;
  char groupID[64];
  NET_VEHICLE_REGISTER_FILTER filterCondition;
  uint32_t UIDNum;
  char UID[1024][32];
  int32_t UUIDNum;
  char UUID[512][64];
};
void Map(Fields f, NET_IN_VEHICLE_REGISTER_DB_DELETE_BY_CONDITION& r);

struct CReqVehicleRegisterDBCreateGroup
    : NeedsParams<"VehicleRegisterDB.createGroup", NET_IN_VEHICLE_REGISTER_DB_CREATE_GROUP,
                  NET_OUT_VEHICLE_REGISTER_DB_CREATE_GROUP> {
 protected:
  bool ParseResult(const Json::Value& root) override;
};
struct CReqVehicleRegisterDBDeleteGroup
    : Request<"VehicleRegisterDB.deleteGroup", NET_IN_VEHICLE_REGISTER_DB_DELETE_GROUP> {};
struct CReqModifyGroupForVehicleRegisterDB
    : Request<"VehicleRegisterDB.modifyGroup", NET_IN_VEHICLE_REGISTER_DB_MODIFY_GROUP> {};
struct CReqFindGroupFormVehicleRegisterDB
    : Request<"VehicleRegisterDB.findGroup", NET_IN_VEHICLE_REGISTER_DB_FIND_GROUP,
              CallersRecord<NET_OUT_VEHICLE_REGISTER_DB_FIND_GROUP>> {};
struct CReqVehicleRegisterDBMultiAppend
    : NeedsParams<"VehicleRegisterDB.multiAppend", CallersRecord<NET_IN_VEHICLE_REGISTER_DB_MULTI_APPEND>,
                  CallersRecord<NET_OUT_VEHICLE_REGISTER_DB_MULTI_APPEND>> {};
struct CReqVehicleRegisterDBMultiAppendEx
    : Request<"VehicleRegisterDB.multiAppendEx", CallersRecord<NET_IN_VEHICLE_REGISTER_DB_MULTI_APPEND_EX>,
              CallersRecord<NET_OUT_VEHICLE_REGISTER_DB_MULTI_APPEND_EX>> {};
struct CReqModifyVehicleForVehicleRegisterDB
    : Request<"VehicleRegisterDB.modifyVehicle", NET_IN_VEHICLE_REGISTER_DB_MODIFY_VEHICLE> {};
struct CReqDeleteVehicleFromVehicleRegisterDB
    : Request<"VehicleRegisterDB.deleteVehicle", NET_IN_VEHICLE_REGISTER_DB_DELETE_VEHICLE> {};
struct CDeleteVehicleRegisterDBByUUID
    : Request<"VehicleRegisterDB.deleteByUUID", CallersRecord<NET_IN_VEHICLE_REGISTER_DB_DELETE_BY_UUID>,
              NET_OUT_VEHICLE_REGISTER_DB_DELETE_BY_UUID> {};
struct CReqVehicleRegisterDBDeleteByCondition
    : Request<"VehicleRegisterDB.deleteByCondition", CallersRecord<NET_IN_VEHICLE_REGISTER_DB_DELETE_BY_CONDITION>> {};

}  // namespace Quorin
