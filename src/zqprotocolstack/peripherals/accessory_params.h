// The settings and measurements of wireless accessories of all kinds.
//
// Unless its comment says otherwise, a missing member of NET_WPAN_ACCESSORY_INFO reads as 0. So do the members of a
// missing record, such as Heartbeat.
//
// When NET_WPAN_ACCESSORY_INFO is written back, most members that the device didn't send are left out, unless the
// caller has changed them. Inside a record such as Heartbeat, they may be written as 0.
#pragma once
#include "zqprotocolstack/request.h"

namespace Quorin {

struct NET_WPAN_RELAY_TRAN {
  int32_t Enable;  // 0 to 2; -1 any other or missing
  int32_t RelayIndex;
  uint8_t Reserved[32];
};
struct NET_WPAN_HEARTBEAT {
  uint32_t Interval, OfflineTimes;
  uint8_t Reserved[32];
};
struct NET_WPAN_ACCESSORY_CAPS {
  Bool SupportAlarmTone, SupportCardReader, SupportChime, SupportOverTemperatureAlarm;
  Bool SupportExternalWifi, SupportWifiInfo;
  uint8_t Reserved[32];
};
struct NET_WPAN_LOCK_INFO {
  Bool LockLoginEnable;
  uint32_t LoginFailLockTime;
  uint8_t LockLoginTimes;
  uint8_t Reserved[31];
};
struct NET_WPAN_CARD_READER {
  Bool Enable;
  uint8_t Encryption;
  uint8_t Reserved[31];
};
struct NET_WPAN_IMAGE_INFO {
  int32_t ResolutionName;  // code of ResolutionNameToCode (Texts/resolution.h); 255 any other or missing
  int32_t SnapshotNumber, SnapshotTimes;
  uint8_t Reserved[32];
};
struct NET_WPAN_EXTERNAL_WIFI {
  Bool Enable;
  int32_t Priority;  // 1 to 3; 0 any other or missing
  uint8_t Reserved[32];
};
struct NET_WPAN_WIFI_INFO {
  Bool SyncEnable;
  char SSID[128], Password[64];
  uint8_t Reserved[32];
};
struct NET_WPAN_OVER_TEMPERATURE_ALARM {
  Bool Enable;
  double LowerLimit, UpperLimit;
  uint8_t Reserved[32];
};
struct NET_WPAN_ARMING_INFO {
  int32_t Type;  // 0 "ArmingAtHome", 1 "ArmedOut"; -1 any other or missing
  Bool Enable, DelayEnable;
  uint8_t Reserved[32];
};
struct NET_WPAN_BUTTON {
  Bool Enable;
  int32_t Type;  // 0 "Fire", 1 "Emergency", 2 "Medical"; -1 any other or missing
  int32_t SirenLinkageNum, SirenLinkage[64];
  uint8_t Reserved[32];
};
struct NET_WPAN_OUTPUT {
  int32_t Status;  // the number in the JSON plus 1; 0 if missing
  int32_t Mode, PulseDuration;
  // Two bit masks about NET_WPAN_ACCESSORY_INFO that reading sets for a later writing: the caller must not change them.
  // Untold marks members that the device didn't send: they are written only if the caller has set them to another value
  // than 0. Listed marks arrays that had elements: they are written even if the caller has emptied them.
  uint32_t Untold, Listed;
  uint8_t Reserved[56];
};
struct NET_WPAN_TAMPER_INFO {
  Given32 HasEnable;
  Bool Enable;
  int32_t Type;    // 1 "NC", 2 "NO"
  int32_t Status;  // the number in the JSON plus 1; 0 if missing
  uint8_t Reserved[64];
};
struct NET_WPAN_EXTERNAL_SENSOR {
  NET_WPAN_TAMPER_INFO TamperInfo;
  int32_t Status;  // -1 if missing
  char InputType[32];
  uint8_t Reserved[1020];
};
struct NET_WPAN_MOVEMENT_DETECTED {
  Given32 HasEnable;
  Bool Enable;
  int32_t SirenLinkageNum, SirenLinkage[256];
  uint8_t Reserved[64];
};
struct NET_WPAN_CAMERA_INFO {
  Given32 Valid;
  int32_t Status;
  char Version[64], SN[32];
  uint8_t Reserved[124];
};

inline constexpr Names AccessoryTypeNames =
    Names(
        "DoorMagnetism,PassiveInfrared,GasSensor,SmokingSensor,WaterSensor,ActiveInfrared,GlassSensor,EmergencySwitch,"
        "ShockSensor,DoubleMethod,ThreeMethod,TempSensor,HumiditySensor,WindSensor,CallButton,GasPressure,"
        "GasConcentration,GasFlow,OtherSensor,Oil,MileageSensor,UrgencyButton,Steal,Perimeter,PreventRemove,DoorBell,"
        "AlterVolt,DirectVolt,AlterCur,DirectCur,RSUGeneral,RSUDoor,RSUPowerOff,Temp1500,TempDS18B20,Humidity1500,"
        "Infrared,FireAlarm,CO2,Sound,PM25,SF6,O3,AmbientLight,SignInButton,LiquidLevel,Distance,WaterFlow,"
        "KeypressSensor,TempAndHumiSM7820B,WattHurDDSU666,CurtainSensor,CasePreventRemove,EmergencyHelp,MobileSensor,"
        "Repeater,Thsensor,WristButton,Socket,Beams,RfidReader,RemoteControl,KeyBoard,AlarmBell,SmartLock,Duress,"
        "VideoMotion,PIRCam,IntercomSiren,SingleChannel,Curtain,Relay,WallSwitch,LEDKeypad,Keypad,LCDKeypad,Smoke,"
        "ProRepeater,GlassBreak,OutDoorPIRCam,MultiIOTransmitter,MultiIOTransmitterP,CarbonMonoxideAlarm")
        .orMinusOne();
struct NET_WPAN_ACCESSORY_INFO {
  uint32_t dwSize;
  Bool RecordEnable, ExternalAlarmEnable, ArmingWithoutPassword;
  // AlarmLedIndication, Tamper, _24HDefenceStatus, AlarmStatus, LedIndication, BeepIndication, SosStatus, ViaTrace and
  // LockState are 255 if missing.
  uint8_t AlarmLedIndication, ExPowerCheck;
  uint8_t Tamper;  // 0 off or any other, 1 on
  uint8_t _24HDefenceStatus, AlarmStatus, ExternalAlarmStatus, LedIndication, BeepIndication, SosStatus, ViaTrace;
  uint8_t SensorType;  // 0 "NC", 1 "NO", 255 any other
  uint8_t LockState, SensorFailure, SignalStrengthTest, SensitivityTest, VolumeTest, SnapshotTest, WifiTest, BlockState;
  uint32_t ShortAddr;
  uint32_t Percent, SignalLevel, EntryDelay, ExitDelay, AlarmDuring;  // UINT32_MAX if missing
  int32_t TriggerAlarmInterval;
  int32_t State;                     // 0 to 2; -1 any other or missing
  int32_t BeepVolume, Sensentivity;  // 1 to 3; 0 any other or missing
  int32_t PowerRegulation;           // 0 to 3; -1 any other or missing
  int32_t Online;                    // 1 or 2; 0 any other or missing
  int32_t AlarmType;           // 0 intrusion, 1 fire, 2 medical, 3 panic, 4 gas, 5 hold-up; -1 any other or missing
  int32_t InputType;           // 0 "Tamper", 1 "Sensor"; -1 any other or missing
  int32_t LedBrightnessLevel;  // 0 to 3; -1 any other or missing
  int32_t OperationMode;       // 0 "Panic", 1 "Control", 2 "MuteFireAlarm"; -1 any other or missing
  int32_t AntiMispress;        // 1 to 3; 0 any other or missing
  int32_t ExPowerState;        // 0 to 2; -1 if missing, 2 any other
  int32_t Volume;              // 1 to 3; 0 any other or missing
  float AmbientTemperature;    // FLT_MAX if missing
  char SN[32], Name[64], Version[64], Model[64], AlarmTone[128];
  NET_WPAN_RELAY_TRAN RelayTran;
  int32_t Type;  // code of AccessoryTypeNames; -1 any other or missing
  NET_WPAN_HEARTBEAT Heartbeat;
  NET_WPAN_ACCESSORY_CAPS Caps;
  NET_WPAN_LOCK_INFO LockInfo;
  NET_WPAN_CARD_READER CardReader;
  NET_WPAN_IMAGE_INFO ImageInfo;
  NET_WPAN_EXTERNAL_WIFI ExternalWifi;
  NET_WPAN_WIFI_INFO WifiInfo;
  NET_WPAN_OVER_TEMPERATURE_ALARM OverTemperatureAlarm;
  int32_t AreaNumberNum, AreaNumber[64], ControlAreaNumNum, ControlAreaNum[64];
  int32_t RecordChannelsNum, RecordChannels[256], SirenLinkageNum, SirenLinkage[256];
  int32_t ArmingInfoNum;
  NET_WPAN_ARMING_INFO ArmingInfo[4];
  int32_t ButtonNum;
  NET_WPAN_BUTTON Button[16];
  // Of the members from DeviceIdentification on, only Output.Status, FilterValidField and DelayUploadSeq are written.
  // The caller sets FilterValidField.
  char DeviceIdentification[32];
  NET_WPAN_OUTPUT Output;
  int32_t ExternalSensorNum;
  NET_WPAN_EXTERNAL_SENSOR ExternalSensor[16];
  NET_WPAN_MOVEMENT_DETECTED MovementDetected;
  float InputVoltage, ElectricCurrent, Power, ElectricEnergy;  // FLT_MAX if missing
  Given32 HasChime;
  Bool Chime, FilterValidField;
  NET_WPAN_CAMERA_INFO CameraInfo;
  char DelayUploadSeq[64];
};
static_assert(sizeof(NET_WPAN_ACCESSORY_INFO) == 28328);
void Map(Fields f, NET_WPAN_ACCESSORY_INFO& r);

struct NET_IN_GET_ACCESSORY_INFO {
  uint32_t dwSize;
  int32_t SNNum;
  char SN[56][32];
  int32_t capacity;  // capacity of `records`
  // The caller's array. dwSize of the first element is the size of all elements; 0 stands for the current size.
  NET_WPAN_ACCESSORY_INFO* records;
  int32_t recordsNum;
  Bool FilterValidField;
};
static_assert(sizeof(NET_IN_GET_ACCESSORY_INFO) == 1824);
void Map(Fields f, NET_IN_GET_ACCESSORY_INFO& r);

struct NET_IN_SET_ACCESSORY_PARAM {
  uint32_t dwSize;
  NET_WPAN_ACCESSORY_INFO info;  // the caller must set SN: without it Serialize returns null
};
static_assert(sizeof(NET_IN_SET_ACCESSORY_PARAM) == 28336);
bool Map(Fields f, NET_IN_SET_ACCESSORY_PARAM& r);

struct CReqLowRateWPANGetAccessoryInfo : Request<"LowRateWPAN.getAccessoryInfo", NET_IN_GET_ACCESSORY_INFO> {
 protected:
  bool ParseResult(const Json::Value& root) override;
};
struct CReqLowRateWPANSetAccessoryParam : Request<"LowRateWPAN.setAccessoryParam", NET_IN_SET_ACCESSORY_PARAM> {};

}  // namespace Quorin
