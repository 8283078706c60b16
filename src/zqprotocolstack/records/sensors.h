// The kinds of sensors that alarms and access controllers tell.
#pragma once
#include "Mapping/fields.h"

namespace Quorin {

// Numbers the kinds of sensors by their place in one list, starting at 0: DoorMagnetism is 0,
// PassiveInfrared 1, GasSensor 2. A name that isn't in the list becomes -1, because 0 is already a
// real kind. Add new names at the end, since an insertion shifts the code of each name after it.
inline constexpr Names SensorTypeNames =
    AnyCase(
        "DoorMagnetism,PassiveInfrared,GasSensor,SmokingSensor,WaterSensor,ActiveInfrared,GlassSensor,"
        "EmergencySwitch,ShockSensor,DoubleMethod,ThreeMethod,TempSensor,HumiditySensor,WindSensor,CallButton,"
        "GasPressure,GasConcentration,GasFlow,OtherSensor,Oil,MileageSensor,UrgencyButton,Steal,Perimeter,"
        "PreventRemove,DoorBell,AlterVolt,DirectVolt,AlterCur,DirectCur,RSUGeneral,RSUDoor,RSUPowerOff,Temp1500,"
        "TempDS18B20,Humidity1500,Infrared,FireAlarm,CO2,Sound,PM25,SF6,O3,AmbientLight,SignInButton,LiquidLevel,"
        "Distance,WaterFlow,KeypressSensor,TempAndHumiSM7820B,WattHurDDSU666,CurtainSensor,CasePreventRemove,"
        "EmergencyHelp,MobileSensor,Repeater,Thsensor,WristButton,Socket,Beams,RfidReader,RemoteControl,KeyBoard,"
        "AlarmBell,SmartLock,Duress")
        .unknown(-1);

}  // namespace Quorin
