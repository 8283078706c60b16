#include "zqprotocolstack/records/traffic_list.h"

#include "Mapping/short_and_long.h"
#include "Utils/log.h"
#include "zqprotocolstack/records/traffic_car.h"

namespace Quorin {

// Writes code 0 as `nameOfZero`, which differs from the name that code 0 has in `names`.
static void MapKind(Fields f, int32_t& code, Names names, const char* nameOfZero) {
  if (f.writing() && !code) f.store(nameOfZero);
  else if (f.writing() || !f.isNull()) f.name(code, names);
}

static void MapAuthorities(Fields f, TrafficListRecord& r) {
  constexpr int32_t Capacity = 16;
  if (f.writing()) {
    const int32_t count = r.nAuthrityNum < 0 || r.nAuthrityNum > Capacity ? Capacity : r.nAuthrityNum;
    f.create();
    for (int32_t i = 0; i < count; ++i) {
      const TrafficAuthority& authority = r.stAuthrityTypes[i];
      if (authority.emAuthorityType == 0 || authority.emAuthorityType == 1)
        f[authority.emAuthorityType ? "OpenGate" : "Unknown"].store(bool(authority.bAuthorityEnable));
      else
        LOG(LogError, "Error: stuTrafficListInfo.stAuthrityTypes[i].emAuthorityType : %d", authority.emAuthorityType);
    }
    return;
  }
  const int32_t sent = f.isArray() ? int32_t(f.size()) : 1;  // some devices send an object instead of an array
  r.nAuthrityNum = 0;
  for (int32_t i = 0; i < sent && r.nAuthrityNum < Capacity; ++i) {
    const Fields gate = (f.isArray() ? f[i] : f)["OpenGate"];
    if (!gate.isNull()) r.stAuthrityTypes[r.nAuthrityNum++] = {sizeof(TrafficAuthority), 1, {gate.asBool()}};
  }
}

static void MapAllowed(Fields f, TrafficListRecord& r) {
  MapAuthorities(f["AuthorityList"], r);
  f("CustomParkNo", r.szCustomParkNo);
  if (f.reading()) r.bLocationValid = f.has("Location");
  if (r.bLocationValid) f("Location", r.nLocation);
  if (f.writing()) return;
  f("DepartMent", r.szDepartMent);
  f("TelephoneNumber", r.szTelephoneNumber);
  f("CardID", r.szCardID);
}

bool MapTrafficList(Fields f, TrafficListRecord& r, TrafficList list) {
  if (f.reading()) {
    if (f.isNull()) return false;
    r.dwSize = sizeof r;
    f("RecNo", r.nRecordNo);
    f("OwnerRemark", r.szOwnerRemark);
  }
  MapShortAndLong(f, "MasterOfCar", r.szMasterOfCar, r.szMasterOfCarEx, r.bUseMasterOfCarEx);
  f("PlateColor", r.emPlateColor, PlateColorNames);
  f("PlateNumber", r.szPlateNumber);
  MapKind(f["PlateType"], r.emPlateType, PlateTypeNames, "Unknown");
  MapKind(f["VehicleType"], r.emVehicleType, VehicleCategoryNames, "Other");
  f("VehicleColor", r.emVehicleColor, ListColorNames);
  f("Province", r.szProvince);
  f("BeginTime", r.stuBeginTime);
  f("CancelTime", r.stuCancelTime);
  if (list == TrafficList::Allowed) MapAllowed(f, r);
  if (list == TrafficList::Blocked) {
    f("ControlledType", r.emControlledType, ControlledTypeNames.ignoreUnknown());
    f("ControlledRouteID", r.nControlledRouteID);
  }
  return true;
}

}  // namespace Quorin
