// The control board of a face terminal: its lights, ink screen, fans, temperatures, power supplies, batteries and card
// writer.
#pragma once
#include "zqprotocolstack/access/access_records.h"

namespace Quorin {

struct NET_IN_SET_LED_MODE {
  uint32_t dwSize;
  int32_t LedType;  // 1 network, 2 power, 3 information, 4 alarm
  int32_t Mode;     // -1 is not written
  uint32_t Reserved;
};
static_assert(sizeof(NET_IN_SET_LED_MODE) == 16);
void Map(Fields f, NET_IN_SET_LED_MODE& r);

struct NET_INK_SCREEN_MODE {
  char Name[32];
  int32_t Type;
  uint8_t Reserved[252];
};
static_assert(sizeof(NET_INK_SCREEN_MODE) == 288);
struct NET_OUT_GET_INK_SCREEN_CAPS {
  uint32_t dwSize;
  int32_t ModeCount;
  NET_INK_SCREEN_MODE Modes[32];
};
static_assert(sizeof(NET_OUT_GET_INK_SCREEN_CAPS) == 9224);
void Map(Fields f, NET_OUT_GET_INK_SCREEN_CAPS& r);
struct NET_INK_SCREEN_CONFIG {
  uint32_t dwSize;
  NET_INK_SCREEN_MODE Mode;
  char Text[1024];
};
static_assert(sizeof(NET_INK_SCREEN_CONFIG) == 1316);
void Map(Fields f, NET_INK_SCREEN_CONFIG& r);

struct NET_IN_WRITE_CARD_INFO {
  uint32_t dwSize;
  int32_t WriteType;
  const char* Content;  // the caller's string
};
void Map(Fields f, NET_IN_WRITE_CARD_INFO& r);
struct NET_OUT_WRITE_CARD_INFO {
  uint32_t dwSize;
  int32_t ErrorCode;
  char ErrorMessage[32];
};
bool Map(Fields f, NET_OUT_WRITE_CARD_INFO& r);

struct NET_FAN_SPEED_INFO {
  uint32_t dwSize;
  char Name[64];
  int32_t Speed;
};
static_assert(sizeof(NET_FAN_SPEED_INFO) == 72);
struct NET_BOARD_TEMPERATURE_INFO {
  uint32_t dwSize;
  char Name[64];
  float Temperature;
};
static_assert(sizeof(NET_BOARD_TEMPERATURE_INFO) == 72);
struct NET_POWER_STATE_INFO {
  uint32_t dwSize;
  int32_t Switch;                      // 0 off or unknown, 1 on, 2 on but faulty
  int32_t CurrentState, VoltageState;  // 1 too high, 2 normal, 3 too low
};
static_assert(sizeof(NET_POWER_STATE_INFO) == 16);
struct NET_BATTERY_STATE_INFO {
  uint32_t dwSize;
  int32_t Percent;
  Bool Charging;
  int32_t BatExist;  // 1 there, 2 missing
  int32_t State;     // 1 normal, 2 low
  float Voltage;
  int32_t TemperState;  // 1 low, 2 normal, 3 high, 4 too high, 5 abnormal
};
static_assert(sizeof(NET_BATTERY_STATE_INFO) == 28);

// The arrays in FaceBoardFans, FaceBoardTemperatures and FaceBoardPower belong to the request, and are valid until the
// next reply.
struct FaceBoardFans {
  NET_FAN_SPEED_INFO* Fans;
  int32_t FanNum;
};
void Map(Fields f, FaceBoardFans& r);
struct FaceBoardTemperatures {
  NET_BOARD_TEMPERATURE_INFO* Temperatures;
  int32_t TemperatureNum;
};
void Map(Fields f, FaceBoardTemperatures& r);
struct FaceBoardPower {
  NET_POWER_STATE_INFO* Power;
  NET_BATTERY_STATE_INFO* Battery;
  int32_t PowerNum, BatteryNum;
};
void Map(Fields f, FaceBoardPower& r);

struct CReqSetLedMode : Request<"faceBoard.setLedMode", NET_IN_SET_LED_MODE> {};
struct CReqFaceBoardGetInkScreenCaps
    : NeedsNoResult<"faceBoard.getInkScreenCaps", NoRecord, NET_OUT_GET_INK_SCREEN_CAPS> {};
struct CReqGetFaceBoardInkScreenConfig
    : NeedsNoResult<"faceBoard.getInkScreenConfig", NoRecord, NET_INK_SCREEN_CONFIG> {};
struct CReqSetFaceBoardInkScreenConfig : Order<"faceBoard.setInkScreenConfig", NET_INK_SCREEN_CONFIG> {};
struct CReqWriteFaceBoardCardInfo
    : ReadsWholeReply<"faceBoard.writeCardInfo", NET_IN_WRITE_CARD_INFO, NET_OUT_WRITE_CARD_INFO> {};

struct CReqFaceBoradInstance : Instance<"faceBoard.factory.instance", NoRecord, Envelope::WithObject> {};
struct CReqFaceBoardDestroy : Request<"faceBoard.destroy", NoRecord, NoRecord, Envelope::WithObject> {};
struct CReqGetFanSpeed : Request<"faceBoard.getFanSpeed", NoRecord, FaceBoardFans, Envelope::WithObject> {};
struct CReqGetPowerState : Request<"faceBoard.getPowerState", NoRecord, FaceBoardPower, Envelope::WithObject> {};
struct CReqGetTemperature : Request<"faceBoard.getTemperature", NoRecord, FaceBoardTemperatures, Envelope::WithObject> {
};

}  // namespace Quorin
