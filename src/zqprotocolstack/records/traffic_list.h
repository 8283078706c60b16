// A vehicle on the list of those that are let in or of those that are looked for.
#pragma once
#include "Mapping/fields.h"
#include "Mapping/times.h"

namespace Quorin {

inline constexpr Names ListColorNames = AnyCase("Other,White,Black,Red,Yellow,Gray,Blue,Green,Pink,Purple,Brown");
inline constexpr Names ControlledTypeNames =
    "Other,OverdueNoCheck,BrigandageCar,Breaking,CausetroubleEscape,OverdueParking,CounterfeitPlateCar,FakePlateCar,"
    "FocalCar,GuaranteeCar,FollowCar";

class Fields;

struct TrafficAuthority {
  uint32_t dwSize;
  int32_t emAuthorityType;  // 1 opens the gate
  Bool bAuthorityEnable;
};

struct TrafficListRecord {  // sets 1 "TrafficRedList" and 2 "TrafficBlackList"; sought with TrafficListCondition
  uint32_t dwSize;
  int32_t nRecordNo;
  char szMasterOfCar[16], szPlateNumber[32];
  int32_t emPlateType;     // of PlateTypeNames (traffic_car.h)
  int32_t emPlateColor;    // of PlateColorNames
  int32_t emVehicleType;   // of VehicleCategoryNames
  int32_t emVehicleColor;  // of ListColorNames
  DateTime stuBeginTime, stuCancelTime;
  int32_t nAuthrityNum;
  TrafficAuthority stAuthrityTypes[16];
  int32_t emControlledType;  // why the vehicle is looked for, of ControlledTypeNames
  uint32_t nControlledRouteID, nLocation;
  ExactBool bLocationValid;
  char szCustomParkNo[32], szProvince[64], szMasterOfCarEx[64];
  Bool bUseMasterOfCarEx;  // the longer name is written
  char szOwnerRemark[128], szDepartMent[128], szCardID[32], szTelephoneNumber[20];
};
static_assert(sizeof(TrafficListRecord) == 804);

enum class TrafficList { Allowed = 1, Blocked = 2 };
bool MapTrafficList(Fields f, TrafficListRecord& r, TrafficList list);  // false for null

}  // namespace Quorin
