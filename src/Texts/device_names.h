// The names that devices send for stream types, sensors, protocols and the like, and their codes. Reading ignores case.
#pragma once
#include "Mapping/fields.h"

namespace Quorin {

inline constexpr Names StreamTypeNames = AnyCase(",Main,Extra1,Extra2,Extra3,Snapshot,Object,Auto,Preview,None");

// The state of a measured value: 0 normal, 1 invalid, 2 to 5 above an upper limit, 6 to 9 below a lower limit,
// -1 any other or missing.
inline constexpr Names MeasureStateNames =
    AnyCase("normal,invalid,upper1,upper2,upper3,upper4,lower1,lower2,lower3,lower4").readUnknownAs(-1);

inline constexpr Names SensorTypeNames =
    AnyCase(
        "DoorMagnetism,PassiveInfrared,GasSensor,SmokingSensor,WaterSensor,ActiveInfrared,GlassSensor,EmergencySwitch,"
        "ShockSensor,DoubleMethod,ThreeMethod,TempSensor,HumiditySensor,WindSensor,CallButton,GasPressure,"
        "GasConcentration,GasFlow,OtherSensor,Oil,MileageSensor,UrgencyButton,Steal,Perimeter,PreventRemove,DoorBell,"
        "AlterVolt,DirectVolt,AlterCur,DirectCur,RSUGeneral,RSUDoor,RSUPowerOff,Temp1500,TempDS18B20,Humidity1500,"
        "Infrared,FireAlarm,CO2,Sound,PM25,SF6,O3,AmbientLight,SignInButton,LiquidLevel,Distance,WaterFlow,"
        "KeypressSensor,TempAndHumiSM7820B,WattHurDDSU666,CurtainSensor,CasePreventRemove,EmergencyHelp,MobileSensor,"
        "Repeater,Thsensor,WristButton,Socket,Beams,RfidReader,RemoteControl,KeyBoard,AlarmBell,SmartLock,Duress")
        .readUnknownAs(-1);
inline constexpr Names SensorUnitNames = AnyCase("Centigrade,Fahrenheit,m/s,Percent").readUnknownAs(-1);

inline constexpr Names VideoLossReasonNames =  // 12 any other or missing
    AnyCase(
        "Disconnect,ChannelNotExist,LoginOverTime,NoVideo,NoRight,PlatformLoginFailed,PlatformDisconnect,"
        "GetStreamOverTime,NoEnoughStream,DecodeStreamFailed,OffLine,,NotSD,RtspProcessFailed,PlayFailed,SnapFailed,"
        "FullChannelLinks,LicenseError,AuthorizationError")
        .from(1)
        .readUnknownAs(12);

// These names need functions, because a code has several names, only the beginning of a name counts, or there are large
// gaps between the codes.
uint8_t DeviceProtocolNameToCode(const char* name);                     // 0 for "Private", null and unknown names
void DeviceProtocolCodeToName(uint8_t code, char* name, int32_t size);  // leaves name unchanged if code has no name
int32_t StatusNameToCode(const char* name);                             // -1 for null and unknown names
int32_t DiskGroupTypeNameToCode(const char* name);                      // 0 for null and unknown names
int32_t TourModeNameToCode(const char* name);  // 0 "Rotation" and "Tour", 1 "Real" and "RealTime", 2 any other

}  // namespace Quorin
