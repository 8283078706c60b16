// The types of sensors at alarm inputs, how inputs are enabled, and where inputs and outputs are connected.
#pragma once
#include "Mapping/fields.h"

namespace Quorin {

inline constexpr Names SenseMethodNames =
    AnyCase(
        "DoorMagnetism,PassiveInfrared,GasSensor,SmokingSensor,WaterSensor,ActiveInfrared,GlassSensor,"
        "EmergencySwitch,ShockSensor,DoubleMethod,ThreeMethod,TempSensor,HumiditySensor,WindSensor,CallButton,"
        "GasPressure,GasConcentration,GasFlow,Oil,MileageSensor,OtherSensor,CO2,Sound,PM25,SF6,O3,AmbientLight,"
        "Infrared,Temp1500,TempDS18B20,Humidity1500,UrgencyButton,Steal,Perimeter,PreventRemove,DoorBell,AlterVolt,"
        "DirectVolt,AlterCur,DirectCur,RSUGeneral,RSUDoor,RSUPowerOff,CurtainSensor,MobileSensor,FireAlarm,"
        "LockTongue")
        .readUnknownAs(-1)
        .omitUnnamed();
inline constexpr Names EnableControlNames = AnyCase("Normal,EnableAlways,DisableOnce,DisableAlways").omitUnnamed();

struct SenseMethodList {  // the types that one input supports: codes of SenseMethodNames; -1 any other
  int32_t Count, Codes[16];
};
static_assert(sizeof(SenseMethodList) == 68);
void Map(Fields f, SenseMethodList& r);

// Converts the members that say where a sensor or an output is connected. A missing number reads as -1. Slot and Level1
// are always written, also as -1.
template <class T> void MapPlace(Fields f, T& r) {
  if (f.reading()) {
    f("Slot", r.Slot, -1);
    f("Level1", r.Level1, -1);
  } else {
    f("Slot", r.Slot);
    f("Level1", r.Level1);
  }
  f("Level2", r.Level2, r.Level2Present);
  if (f.reading() && !r.Level2Present) r.Level2 = -1;
}

}  // namespace Quorin
