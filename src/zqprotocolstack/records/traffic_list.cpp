#include "zqprotocolstack/records/traffic_list.h"

#include "Mapping/both.h"
#include "Utils/log.h"
#include "zqprotocolstack/records/traffic_car.h"

namespace Quorin {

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
  const int32_t sent = f.isArray() ? int32_t(f.size()) : 1;  // a single one comes without a list
  r.nAuthrityNum = 0;
  for (int32_t i = 0; i < sent && r.nAuthrityNum < Room; ++i) {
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
  MapBoth(f, "MasterOfCar", r.szMasterOfCar, r.szMasterOfCarEx, r.bUseMasterOfCarEx);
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
    f("ControlledType", r.emControlledType, ControlledTypeNames.keepUnknown());
    f("ControlledRouteID", r.nControlledRouteID);
  }
  return true;
}

}  // namespace Quorin
