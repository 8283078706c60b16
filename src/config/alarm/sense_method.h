// The kinds of detectors that are wired to alarm inputs.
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
        .unknown(-1)
        .omitOthers();
inline constexpr Names EnableControlNames = AnyCase("Normal,EnableAlways,DisableOnce,DisableAlways").omitOthers();

struct SenseMethodList {  // what one input supports
  int32_t Count, Codes[16];
};
static_assert(sizeof(SenseMethodList) == 68);
void Map(Fields f, SenseMethodList& r);

}  // namespace Quorin
