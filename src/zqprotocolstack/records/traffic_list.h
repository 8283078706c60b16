// A vehicle in a device's list of allowed vehicles, or in its list of blocked vehicles.
#pragma once
#include "Mapping/fields.h"
#include "Mapping/times.h"

namespace Quorin {

inline constexpr Names ListColorNames = AnyCase("Other,White,Black,Red,Yellow,Gray,Blue,Green,Pink,Purple,Brown");
inline constexpr Names ControlledTypeNames =
    "Other,OverdueNoCheck,BrigandageCar,Breaking,CausetroubleEscape,OverdueParking,CounterfeitPlateCar,FakePlateCar,"
    "FocalCar,GuaranteeCar,FollowCar";

struct TrafficAuthority {
  uint32_t dwSize;
  int32_t emAuthorityType;  // 1 to open the gate, 0 unknown
  Bool bAuthorityEnable;
};

// A vehicle in record set 1, "TrafficRedList" (allowed vehicles), or in record set 2, "TrafficBlackList" (blocked
// vehicles). To search in these record sets, use a TrafficListCondition (record_sets/finder_conditions.h).
struct TrafficListRecord {
  uint32_t dwSize;
  int32_t nRecordNo;
  char szMasterOfCar[16], szPlateNumber[32];
  int32_t emPlateType;     // code of PlateTypeNames (traffic_car.h), but 0 is written as "Unknown"
  int32_t emPlateColor;    // code of PlateColorNames
  int32_t emVehicleType;   // code of VehicleCategoryNames, but requests write 0 as "Other" or "Unknown"
  int32_t emVehicleColor;  // code of ListColorNames
  DateTime stuBeginTime, stuCancelTime;
  int32_t nAuthrityNum;
  TrafficAuthority stAuthrityTypes[16];
  int32_t emControlledType;  // why the vehicle is blocked: code of ControlledTypeNames
  uint32_t nControlledRouteID, nLocation;
  ExactBool bLocationValid;
  char szCustomParkNo[32], szProvince[64], szMasterOfCarEx[64];
  // The caller sets this flag after changing szMasterOfCarEx, and clears it after changing szMasterOfCar.
  Bool bUseMasterOfCarEx;
  char szOwnerRemark[128], szDepartMent[128], szCardID[32], szTelephoneNumber[20];
};
static_assert(sizeof(TrafficListRecord) == 804);

enum class TrafficList { Allowed = 1, Blocked = 2 };
bool MapTrafficList(Fields f, TrafficListRecord& r, TrafficList list);  // returns false when it reads null

}  // namespace Quorin
