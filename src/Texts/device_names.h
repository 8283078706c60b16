// The words of devices for values that many records share. None of them depends on its case.
#pragma once
#include "Mapping/fields.h"

namespace Quorin {

inline constexpr Names StreamTypeNames = AnyCase(",Main,Extra1,Extra2,Extra3,Snapshot,Object,Auto,Preview,None");

// Of what a sensor measures: 2 to 5 above an upper limit, 6 to 9 below a lower one.
inline constexpr Names MeasureStateNames =
    AnyCase("normal,invalid,upper1,upper2,upper3,upper4,lower1,lower2,lower3,lower4").unknown(-1);

inline constexpr Names SensorTypeNames =
    AnyCase(
        "DoorMagnetism,PassiveInfrared,GasSensor,SmokingSensor,WaterSensor,ActiveInfrared,GlassSensor,EmergencySwitch,"
        "ShockSensor,DoubleMethod,ThreeMethod,TempSensor,HumiditySensor,WindSensor,CallButton,GasPressure,"
        "GasConcentration,GasFlow,OtherSensor,Oil,MileageSensor,UrgencyButton,Steal,Perimeter,PreventRemove,DoorBell,"
        "AlterVolt,DirectVolt,AlterCur,DirectCur,RSUGeneral,RSUDoor,RSUPowerOff,Temp1500,TempDS18B20,Humidity1500,"
        "Infrared,FireAlarm,CO2,Sound,PM25,SF6,O3,AmbientLight,SignInButton,LiquidLevel,Distance,WaterFlow,"
        "KeypressSensor,TempAndHumiSM7820B,WattHurDDSU666,CurtainSensor,CasePreventRemove,EmergencyHelp,MobileSensor,"
        "Repeater,Thsensor,WristButton,Socket,Beams,RfidReader,RemoteControl,KeyBoard,AlarmBell,SmartLock,Duress")
        .unknown(-1);
inline constexpr Names SensorUnitNames = AnyCase("Centigrade,Fahrenheit,m/s,Percent").unknown(-1);

inline constexpr Names VideoLossReasonNames =  // 12 stands for any other
    AnyCase(
        "Disconnect,ChannelNotExist,LoginOverTime,NoVideo,NoRight,PlatformLoginFailed,PlatformDisconnect,"
        "GetStreamOverTime,NoEnoughStream,DecodeStreamFailed,OffLine,,NotSD,RtspProcessFailed,PlayFailed,SnapFailed,"
        "FullChannelLinks,LicenseError,AuthorizationError")
        .from(1)
        .unknown(12);

// These have several words for one value, or gaps between the values. A name may be null.
uint8_t DeviceProtocolNameToCode(const char* name);                     // 0 for any other, as "Private"
void DeviceProtocolCodeToName(uint8_t code, char* name, int32_t size);  // leaves it for a code without a name
int32_t StatusNameToCode(const char* name);                             // -1
int32_t DiskGroupTypeNameToCode(const char* name);                      // 0
int32_t TourModeNameToCode(const char* name);                           // 2

}  // namespace Quorin
