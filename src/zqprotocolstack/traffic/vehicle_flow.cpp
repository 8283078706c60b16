/*
 * Converts the vehicle flow records to and from the fields of a device's JSON messages. A search
 * starts with a request that puts its filters under "Condition". Its reply brings a total for the
 * caller's record and a token that the request object keeps, because later requests for pages of
 * results need it. Each page is then read into an array that belongs to the caller.
 */
#include "zqprotocolstack/traffic/vehicle_flow.h"

#include "Json/value.h"

namespace Quorin {

void Map(Fields f, NET_IN_VEHICLE_FLOW_STAT_GET_GAS_STATION_CAR& r) {
  f("RequestTime", r.RequestTime);
  // The sum is done unsigned because signed overflow is undefined: 0 is sent as 1, and 2147483647
  // wraps to -2147483648.
  f["OperationType"].store(int32_t(uint32_t(r.OperationType) + 1));
  f("OilgunIndex", r.OilgunIndex);
  f("ReturnType", r.ReturnType);
}
void Map(Fields f, NET_OUT_VEHICLE_FLOW_STAT_GET_GAS_STATION_CAR& r) {
  f.inRange("RespondCode", r.RespondCode, 0, 8, -1);
  // The leading comma makes an empty name at position 0, so Other is 1 and Motorcycle is 14. A new
  // name belongs at the end, or the later numbers shift.
  f("Category", r.Category,
    ",Other,MPV,SUV,LargeTruck,MotorBus,Microbus,Pickup,MiniCarriage,MicroTruck,Carriage,MidTruck,MidPassengerCar,"
    "Tricycle,Motorcycle");
  f("Plate", r.Plate);
  f["CarImage"]("Offset", r.CarImage.Offset);
  f["CarImage"]("Length", r.CarImage.Length);
}

static void Map(Fields f, NET_VEHICLE_FLOW_STAT_CAMERA& r) {
  f("Channel", r.Channel);
  f.inRange("Location", r.Location, 1, 3, 0);
}
void Map(Fields f, NET_OUT_VEHICLE_FLOW_STAT_GET_CAMERA_LIST& r) { f("Cameras", r.Cameras, r.CamerasNum); }

void Map(Fields f, NET_IN_VEHICLE_FLOW_STAT_START_FIND& r) {
  const Fields condition = f["Condition"];
  condition.orEmptyList("Channels", r.Channels, r.ChannelsNum);
  condition("StartTime", r.StartTime);
  condition("EndTime", r.EndTime);
  condition("Granularity", r.Granularity);
}
void Map(Fields f, NET_OUT_VEHICLE_FLOW_STAT_START_FIND& r) { f("TotalCount", r.TotalCount); }
bool CReqStartFindVehicleFlowStat::ParseResult(const Json::Value& root) {
  const Json::Value& token = root["params"]["Token"];
  // The token is taken before the base class judges the reply, so it is kept whatever that
  // returns. A reply without a token leaves the earlier number in place.
  if (!token.isNull()) m_nToken = token.asUInt();
  return NeedsNoResult::ParseResult(root);
}

static void Map(Fields f, NET_VEHICLE_FLOW_STAT_INFO& r) {
  f("StartTime", r.StartTime);
  f("EndTime", r.EndTime);
  f("Total", r.Total);
}
void Map(Fields f, NET_OUT_VEHICLE_FLOW_STAT_DO_FIND& r) {
  f("Found", r.Found);
  f.callersArray("Info", r.Info, r.InfoMax, r.InfoNum);
}

}  // namespace Quorin
