#include "zqprotocolstack/records/traffic_list.h"

#include "Utils/log.h"
#include "zqprotocolstack/events/traffic_car.h"

namespace Quorin {

constexpr Names ListColorNames = AnyCase("Other,White,Black,Red,Yellow,Gray,Blue,Green,Pink,Purple,Brown");

// A code of 0 is written with a name of its own.
static void MapKind(Fields f, int32_t& code, Names names, const char* none) {
  if (f.writing() && !code) f.store(none);
  else if (f.writing() || !f.isNull()) f.name(code, names);
}

static void MapAuthorities(Fields f, TrafficListRecord& r) {
  constexpr int32_t Room = 16;
  if (f.writing()) {
    const int32_t count = r.nAuthrityNum < 0 || r.nAuthrityNum > Room ? Room : r.nAuthrityNum;
    f.create();
    for (int32_t i = 0; i < count; ++i) {
      const TrafficAuthority& one = r.stAuthrityTypes[i];
      if (one.emAuthorityType == 0 || one.emAuthorityType == 1)
        f[one.emAuthorityType ? "OpenGate" : "Unknown"].store(bool(one.bAuthorityEnable));
      else LOG(LogError, "Error: stuTrafficListInfo.stAuthrityTypes[i].emAuthorityType : %d", one.emAuthorityType);
    }
    return;
  }
  const int32_t count = f.size() < Room ? f.size() : Room;
  for (int32_t i = 0; i < count; ++i) {
    const Fields gate = count == 1 && !f.isArray() ? f["OpenGate"] : f[i]["OpenGate"];
    r.stAuthrityTypes[i].dwSize = sizeof(TrafficAuthority);
    if (gate.isNull()) continue;
    r.stAuthrityTypes[i].emAuthorityType = 1;
    r.stAuthrityTypes[i].bAuthorityEnable = gate.asBool();
    ++r.nAuthrityNum;
  }
}

static void MapAllowed(Fields f, TrafficListRecord& r) {
  if (f.writing() || f.has("AuthorityList")) MapAuthorities(f["AuthorityList"], r);
  f.ifPresent("CustomParkNo", r.szCustomParkNo);
  if (f.writing()) {
    if (r.bLocationValid) f["Location"].store(r.nLocation);
    return;
  }
  if (f.has("Location")) f("Location", r.nLocation), r.bLocationValid = true;
  f.ifPresent("DepartMent", r.szDepartMent);
  f.ifPresent("TelephoneNumber", r.szTelephoneNumber);
  f.ifPresent("CardID", r.szCardID);
}

bool MapTrafficList(Fields f, TrafficListRecord& r, TrafficList list) {
  if (f.reading()) {
    if (f.isNull()) return false;
    r.dwSize = sizeof r;
    f.ifPresent("RecNo", r.nRecordNo);
    f.ifPresent("MasterOfCar", r.szMasterOfCar);
    f.ifPresent("MasterOfCar", r.szMasterOfCarEx);
    f.ifPresent("OwnerRemark", r.szOwnerRemark);
    if (f["PlateColor"].isString()) f("PlateColor", r.emPlateColor, PlateColorNames);
  } else {
    if (r.bUseMasterOfCarEx) f("MasterOfCar", r.szMasterOfCarEx);
    else f("MasterOfCar", r.szMasterOfCar);
    f("PlateColor", r.emPlateColor, PlateColorNames);
  }
  f.ifPresent("PlateNumber", r.szPlateNumber);
  MapKind(f["PlateType"], r.emPlateType, PlateTypeNames, "Unknown");
  MapKind(f["VehicleType"], r.emVehicleType, VehicleCategoryNames, "Other");
  f.ifPresent("VehicleColor", r.emVehicleColor, ListColorNames);
  f.ifPresent("Province", r.szProvince);
  f.ifPresent("BeginTime", r.stuBeginTime);
  f.ifPresent("CancelTime", r.stuCancelTime);
  if (list == TrafficList::Allowed) MapAllowed(f, r);
  if (list == TrafficList::Blocked) {
    f.ifPresent("ControlledType", r.emControlledType, ControlledTypeNames.keepUnknown());
    f("ControlledRouteID", r.nControlledRouteID);
  }
  return true;
}

}  // namespace Quorin
