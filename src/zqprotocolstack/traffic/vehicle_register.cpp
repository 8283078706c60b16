/*
 * Converts the records of the vehicle register to and from JSON fields, for requests that manage
 * groups and that add, change or delete vehicles. One mapping of a vehicle serves the requests to
 * add and to modify, so a change to it affects them all. Replies to the requests that add several
 * vehicles pass through a shared table that turns device error codes into small numbers. Creating
 * a group also keeps the device's error code and message when the request fails.
 */
#include "zqprotocolstack/traffic/vehicle_register.h"

#include <algorithm>

#include "Json/value.h"

namespace Quorin {

void Map(Fields f, NET_VEHICLE_REGISTER_INFO& r) {
  f("UID", r.UID);
  f("GroupID", r.GroupID);
  f("GroupName", r.GroupName);
  f("PlateNumber", r.PlateNumber);
  f("PlateCountry", r.PlateCountry);
  f("PlateType", r.PlateType);
  f("Type", r.Type);
  f("Brand", r.Brand);
  f("Serie", r.Serie);
  f("CarSeriesModelYearIndex", r.CarSeriesModelYearIndex);
  f.exactly("VehicleColor", r.VehicleColor);
  f.exactly("PlateColor", r.PlateColor);
  f("Name", r.Name);
  // The number 3 stands for a name outside the list. As it has no name itself, it is left out when
  // the record is written. CertificateType uses 4 in the same way.
  f("Sex", r.Sex, Names("Unknown,Male,Female").readUnknownAs(3).omitUnnamed());
  f("CertificateType", r.CertificateType, Names("Unknown,IC,Passport,Military").readUnknownAs(4).omitUnnamed());
  f("ID", r.ID);
  f("Country", r.Country);
  f("Province", r.Province);
  f("City", r.City);
  f("HomeAddress", r.HomeAddress);
  f.wholeOrEmpty("Email", r.Email);
  f("PhoneNo", r.PhoneNo);
  f("VehicleColorState", r.VehicleColorState);
  f("PlateColorState", r.PlateColorState);
  f("UUID", r.UUID);
  MapIfSet(f, "ModifyTime", r.ModifyTime);
  MapIfSet(f, "RegisterStorageTime", r.RegisterStorageTime);
}

// Shared by modifyGroup and findGroup, so a type read from a group can be sent back unchanged: 1
// is BlackListDB and 2 is WhiteListDB.
constexpr Names RegisterGroupNames = Names(",BlackListDB,WhiteListDB").orMinusOne();

void Map(Fields f, NET_IN_VEHICLE_REGISTER_DB_CREATE_GROUP& r) {
  const Fields group = f["group"];
  group("GroupName", r.GroupName);
  group("GroupDetail", r.GroupDetail);
  // Creation takes a flag where modifyGroup takes a number. A record filled with zeros therefore
  // creates a white list.
  group["GroupType"].store(r.IsBlackList ? "BlackListDB" : "WhiteListDB");
}
void Map(Fields f, NET_OUT_VEHICLE_REGISTER_DB_CREATE_GROUP& r) { f("groupID", r.groupID); }
// If the base class accepts the reply, nothing more is done and ErrorCode isn't set here.
// Otherwise the cause is recorded and the result is still false. For example, a reply with
// "result" true that the base class refuses gives -1, while "result" false with error code 5 gives
// 5.
bool CReqVehicleRegisterDBCreateGroup::ParseResult(const Json::Value& root) {
  if (NeedsParams::ParseResult(root)) return true;
  const Json::Value& error = root["error"];
  m_stuOut.ErrorCode = root["result"].asBool() ? -1 : error["code"].asInt();
  Read(error["message"], m_stuOut.ErrorMessage);
  return false;
}

void Map(Fields f, NET_IN_VEHICLE_REGISTER_DB_DELETE_GROUP& r) { f("groupID", r.groupID); }

void Map(Fields f, NET_IN_VEHICLE_REGISTER_DB_MODIFY_GROUP& r) {
  const Fields group = f["group"];
  group("GroupID", r.GroupID);
  group("GroupName", r.GroupName);
  group("GroupDetail", r.GroupDetail);
  group("GroupType", r.GroupType, RegisterGroupNames);
}

static void Map(Fields f, NET_VEHICLE_REGISTER_GROUP_INFO& r) {
  f("groupID", r.groupID);
  f("groupName", r.groupName);
  f("groupDetail", r.groupDetail);
  f("groupType", r.groupType, RegisterGroupNames);
  f("groupSize", r.groupSize);
  f("channels", r.channels, r.channelsNum);
}
void Map(Fields f, NET_OUT_VEHICLE_REGISTER_DB_FIND_GROUP& r) { f("GroupList", r.GroupList, r.GroupListNum); }

// Turns each device code into its position in Codes plus 1, or 0 if it isn't among the first
// codeNum entries. With codeNum 4, the reply [0, 0x11340205, 7] becomes 1, 4, 0.
static void ReadResults(Fields f, int32_t* results, uint32_t capacity, uint32_t& count, int codeNum) {
  // The order defines the numbers that callers see, so a new code can only go at the end. codeNum
  // limits the search to the start of the table.
  static constexpr uint32_t Codes[] = {0, 0x11340200, 0x11340202, 0x11340205, 0x11340206};
  // A reply longer than the caller's array is cut to its capacity, and a field that isn't an array
  // counts as empty.
  count = f.isArray() ? std::min(f.size(), capacity) : 0;
  // With a null array the count is still set, but nothing is stored.
  for (uint32_t i = 0; results && i < count; ++i) {
    const uint32_t* code = std::find(Codes, Codes + codeNum, f[int(i)].asUInt());
    results[i] = code == Codes + codeNum ? 0 : int32_t(code - Codes) + 1;
  }
}
void Map(Fields f, NET_IN_VEHICLE_REGISTER_DB_MULTI_APPEND& r) {
  f("vehicle", r.vehicle, r.vehicleNum);
  f("replace", r.replace);
}
void Map(Fields f, NET_OUT_VEHICLE_REGISTER_DB_MULTI_APPEND& r) {
  f.preserve(r.ErrCode, r.ErrCodeMax);
  ReadResults(f["ErrCode"], r.ErrCode, r.ErrCodeMax, r.ErrCodeNum, 4);
}
void Map(Fields f, NET_IN_VEHICLE_REGISTER_DB_MULTI_APPEND_EX& r) {
  f("Vehicle", r.Vehicle, r.VehicleNum);
  f("Replace", r.Replace);
  f["Info"]("Token", r.Token);
  // The names are sent exactly as spelled here, so correcting one would change the message.
  if (r.State) f["Info"]("State", r.State, ",Start,Run,Stop,Cancle");
}
void Map(Fields f, NET_OUT_VEHICLE_REGISTER_DB_MULTI_APPEND_EX& r) {
  f.preserve(r.ErrCode, r.ErrCodeMax);
  // Searching 5 entries lets 0x11340206 become 5. In the plain multiAppend reply, which searches
  // 4, the same code becomes 0.
  ReadResults(f["ErrCode"], r.ErrCode, r.ErrCodeMax, r.ErrCodeNum, 5);
  f.callersArray("UID", r.UID, r.UIDMax, r.UIDNum);
}

void Map(Fields f, NET_IN_VEHICLE_REGISTER_DB_MODIFY_VEHICLE& r) { f("vehicle", r.vehicle); }

void Map(Fields f, NET_IN_VEHICLE_REGISTER_DB_DELETE_VEHICLE& r) {
  // These keys differ in case from those of the full vehicle record ("groupID" here, "GroupID"
  // there), and JSON keys are case-sensitive.
  const Fields vehicle = f["vehicle"];
  vehicle("UID", r.UID);
  vehicle("groupID", r.groupID);
  vehicle("plateNumber", r.plateNumber);
}

void Map(Fields f, NET_IN_VEHICLE_REGISTER_DB_DELETE_BY_UUID& r) { f("UUID", r.UUID, r.UUIDNum); }
void Map(Fields f, NET_OUT_VEHICLE_REGISTER_DB_DELETE_BY_UUID& r) {
  // The codes are stored as the device sends them, not translated by ReadResults, so 0 here isn't
  // the "any other error" of the multi-append replies.
  f("ErrCode", r.ErrCode, r.ErrCodeNum);
  f("UID", r.UID, r.UIDNum);
}

static void Map(Fields f, NET_VEHICLE_REGISTER_FILTER& r) {
  f("PlateCountry", r.PlateCountry);
  f("PlateNumber", r.PlateNumber);
  f("Type", r.Type);
  f("Brand", r.Brand);
  f.all("VehicleColor", r.VehicleColor);
  // The record has three colour numbers, and the fourth element is made from the flag: 0 with a
  // colour, 255 without. The first three are written from the record in both cases.
  f["VehicleColor"][3].store(r.HasVehicleColor ? 0 : 255);
  f("Name", r.Name);
  f("ID", r.ID);
  f("PhoneNo", r.PhoneNo);
  f("Email", r.Email);
  f("HomeAddress", r.HomeAddress);
}
void Map(Fields f, NET_IN_VEHICLE_REGISTER_DB_DELETE_BY_CONDITION& r) {
  f("groupID", r.groupID);
  f("filterCondition", r.filterCondition);
  f("UID", r.UID, r.UIDNum);
  f("UUID", r.UUID, r.UUIDNum);
}

}  // namespace Quorin
