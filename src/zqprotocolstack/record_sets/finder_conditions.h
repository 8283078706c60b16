// The search conditions for the record sets of a device (record_sets.h). If there is a flag Has... for a member, the
// member is written only if the flag is set.
#pragma once
#include "Mapping/times.h"

namespace Quorin {

class Fields;

struct TrafficListCondition {
  uint32_t dwSize;
  char PlateNumber[32], PlateNumberVague[32];  // not written if empty
  int32_t QueryResultBegin;
  ExactBool RapidQuery;
  char Province[64];  // not written if empty
  int32_t PlateType;  // code of PlateTypeNames, but 0 is written as "Unknown"
};
static_assert(sizeof(TrafficListCondition) == 144);
void Map(Fields f, TrafficListCondition& r);

struct BurnCaseCondition {
  uint32_t dwSize;
  DateTime StartTime, EndTime;
};
static_assert(sizeof(BurnCaseCondition) == 52);
void Map(Fields f, BurnCaseCondition& r);

struct AccessCardCondition {
  uint32_t dwSize;
  char CardNo[32], UserID[32];
  Bool IsValid;
  ExactGiven HasCardNo, HasUserID, HasIsValid;
};
static_assert(sizeof(AccessCardCondition) == 84);
void Map(Fields f, AccessCardCondition& r);

struct AccessCustomPasswordCondition {
  uint32_t dwSize;
  char UserID[32];
};
void Map(Fields f, AccessCustomPasswordCondition& r);

struct HolidayCondition {
  uint32_t dwSize;
  char HolidayNo[32];
};
void Map(Fields f, HolidayCondition& r);

struct TrafficFlowCondition {
  uint32_t dwSize;
  ExactGiven HasChannel;
  int32_t Channel;
  ExactGiven HasLane;
  int32_t Lane;
  int32_t HasStartTime;
  DateTime StartTime;
  int32_t HasEndTime;
  DateTime EndTime;
  Bool UseStatisticsTime;  // if set, the times are in UTC, and only written if HasStartTime and HasEndTime are set
};
static_assert(sizeof(TrafficFlowCondition) == 80);
void Map(Fields f, TrafficFlowCondition& r);

struct VideoTalkLogCondition {
  uint32_t dwSize;
  ExactBool HasCallType;
  int32_t CallTypeNum, CallType[16];  // CallType: 1 incoming, 2 outgoing
  ExactBool HasEndState;
  int32_t EndStateNum, EndState[16];  // EndState: 1 missed, 2 received
  ExactBool HasCreateTime;
  DateTime StartTime, EndTime;  // in UTC
};
static_assert(sizeof(VideoTalkLogCondition) == 200);
void Map(Fields f, VideoTalkLogCondition& r);

struct RegistarUserStateCondition {
  uint32_t dwSize;
  ExactBool HasUserID;
  char UserID[32];
  ExactGiven HasOnline;
  int32_t Online;
  ExactBool HasVideoTalkState;
  int32_t VideoTalkState;  // the number in the JSON plus 1
};
static_assert(sizeof(RegistarUserStateCondition) == 56);
void Map(Fields f, RegistarUserStateCondition& r);

struct VideoTalkContactCondition {
  uint32_t dwSize;
  ExactGiven HasVTShortNumber;
  char VTShortNumber[32];
  ExactGiven HasVTLongNumber;
  char VTLongNumber[64];
};
static_assert(sizeof(VideoTalkContactCondition) == 108);
void Map(Fields f, VideoTalkContactCondition& r);

struct NoticeCondition {
  uint32_t dwSize;
  ExactGiven HasID;
  char ID[64];
};
static_assert(sizeof(NoticeCondition) == 72);
void Map(Fields f, NoticeCondition& r);

struct AccessEventOrder {
  int32_t Field;  // 1 record number, 2 creation time
  int32_t Type;   // 1 ascending, 2 descending
  uint8_t Reserved[64];
};
struct AccessEventCondition {
  uint32_t dwSize;
  ExactGiven HasCardNo;
  char CardNo[32];
  ExactBool HasCreateTime;
  DateTime StartTime, EndTime;  // in local time
  int32_t OrdersNum;
  AccessEventOrder Orders[6];
  Bool HasRealUTC;  // whether StartRealUTC and EndRealUTC are written instead of StartTime and EndTime
  uint32_t StartRealUTC, EndRealUTC;
  uint8_t Reserved[40];
};
static_assert(sizeof(AccessEventCondition) == 580);
void Map(Fields f, AccessEventCondition& r);

struct ResidentCondition {
  uint32_t dwSize;
  char IC[32];
};
void Map(Fields f, ResidentCondition& r);

struct SensorCondition {
  uint32_t dwSize;
  DateTime StartTime, EndTime;  // in UTC
  uint32_t ID;                  // not written if 0xffffffff
  Bool HasID, HasStatus;
  uint8_t Status;  // not written if 255
};
static_assert(sizeof(SensorCondition) == 68);
void Map(Fields f, SensorCondition& r);

struct TrafficEleTagCondition {
  uint32_t dwSize;
  DateTime StartTime, EndTime;  // in UTC
  ExactGiven HasDevID;
  uint32_t DevID;
  ExactBool HasMatch;
  Bool Match;
  ExactGiven HasPlateNumber;
  char PlateNumber[32];
};
static_assert(sizeof(TrafficEleTagCondition) == 104);
void Map(Fields f, TrafficEleTagCondition& r);

struct AccessBlueToothCondition {
  uint32_t dwSize;
  char UserName[128];
};
void Map(Fields f, AccessBlueToothCondition& r);

struct AccessAlarmCondition {
  uint32_t dwSize;
  char UserID[128];
  DateTime StartTime, EndTime;
  uint32_t StartRealUTC, EndRealUTC;
  Bool HasRealUTC;  // whether StartRealUTC and EndRealUTC are written instead of StartTime and EndTime
  uint8_t Reserved[44];
};
static_assert(sizeof(AccessAlarmCondition) == 236);
void Map(Fields f, AccessAlarmCondition& r);

struct DoorStatusCondition {
  uint32_t dwSize;
  int32_t Status;               // 1 open, 2 closed, 3 always closed, 4 always open; 0 is not written
  DateTime StartTime, EndTime;  // in local time; only written if both are set
};
static_assert(sizeof(DoorStatusCondition) == 56);
void Map(Fields f, DoorStatusCondition& r);

struct AccessCommonPasswordCondition {
  uint32_t dwSize;
  char VTONumber[16], UserID[256];
};
static_assert(sizeof(AccessCommonPasswordCondition) == 276);
void Map(Fields f, AccessCommonPasswordCondition& r);

struct AppPushCondition {
  uint32_t dwSize;
  Given32 HasChannel;
  int32_t Channel;
  Bool HasCreateTime;
  uint32_t StartUTC, EndUTC;
  int32_t Code;  // 2 only events with the code 0x13090000, 3 all others; any other number: all events
};
static_assert(sizeof(AppPushCondition) == 28);
void Map(Fields f, AppPushCondition& r);

struct HospitalUserCondition {
  uint32_t dwSize;
  char ID[32];
  int32_t Type;  // not written if 0
  char DeviceCode[64];
  Bool IsAnyID;
  Given32 HasDeviceCode;
};
static_assert(sizeof(HospitalUserCondition) == 112);
void Map(Fields f, HospitalUserCondition& r);

struct HospitalDeviceCondition {
  uint32_t dwSize;
  char DeviceCode[64];
};
void Map(Fields f, HospitalDeviceCondition& r);

struct ConsumptionCondition {
  uint32_t dwSize;
  ExactGiven HasUserID;
  char UserID[256];
  ExactGiven HasCardNo;
  char CardNo[32];
  ExactBool HasTime;
  DateTime StartTime, EndTime;
  char TransactionSerialNumber[128];
};
static_assert(sizeof(ConsumptionCondition) == 480);
void Map(Fields f, ConsumptionCondition& r);

struct TrafficSnapCondition {
  uint32_t dwSize, FirstRecNo, LastRecNo;
  ExactBool HasRecNo;
  uint32_t StartUTC, EndUTC;
  ExactBool HasTime;
  uint32_t Event;
};
static_assert(sizeof(TrafficSnapCondition) == 32);
void Map(Fields f, TrafficSnapCondition& r);

struct SerialRecordCondition {
  uint32_t dwSize, StartUTC, EndUTC;
};
void Map(Fields f, SerialRecordCondition& r);

struct HospitalVisitationCondition {  // members that are 0 or empty are not written
  uint32_t dwSize, CallUTC;
  int32_t HandleMethod;
  char UUID[64];
};
static_assert(sizeof(HospitalVisitationCondition) == 76);
void Map(Fields f, HospitalVisitationCondition& r);

}  // namespace Quorin
