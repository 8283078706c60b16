// Parameters and replies of requests about states: displays, locks, lifts, flights, mobile data, a plain state code,
// and who is master or slave. The library has no request classes for these records; applications define their own
// classes (zqprotocolstack/request.h).
#pragma once
#include "Mapping/times.h"

namespace Quorin {

struct MasterSlaveStateList {
  uint32_t dwSize;
  int32_t Count;
  struct Entry {
    char Target[64];
    int32_t State;  // 1 master, 2 slave
    int32_t BoardSlot;
    uint8_t Reserved[1024];
  } List[2];
};
void Map(Fields f, MasterSlaveStateList& r);

struct DisplayControlInfo {
  uint32_t dwSize;
  int32_t Reserved, CmdType;
  ExactBool DisplayEnable, DisplayBlack, DisplayLock;
  int32_t ImageControl;
};
void Map(Fields f, DisplayControlInfo& r);

struct DisplayStateInfo {
  uint32_t dwSize;
  Bool DisplayEnable, DisplayBlack, DisplayLock;
  int32_t ImageControl;
};
void Map(Fields f, DisplayStateInfo& r);

struct OnlineStatusInfo {
  uint32_t dwSize;
  int32_t Status;        // 1 open, 2 closed, 3 abnormal, 4 only looks locked
  int32_t OnLineStatus;  // 1 online, 2 offline
};
void Map(Fields f, OnlineStatusInfo& r);

struct FluxCard {
  uint32_t dwSize;
  int32_t Card;  // 0 "3G", 1 "3G1", 2 "3G2", 3 "3G3"
};
void Map(Fields f, FluxCard& r);

struct FluxDayRecord {
  CalendarDate Date;
  TimeOfDay Unused;
  uint32_t DaySendFlux, DayRecvFlux;
  uint8_t Reserved[512];
};
struct FluxInfo {
  uint32_t dwSize;
  uint32_t TotalFlux, SendFlux, RecvFlux;
  DateTime Time;
  int32_t RecordNum;  // how many records the device sent, even if there are more than 7
  FluxDayRecord Record[7];
  uint32_t LastMonthTotalFlux;
};
bool Map(Fields f, FluxInfo& r);  // for reading only; returns false if the time is missing or incomplete

struct LiftSignalInfo {
  uint32_t dwSize;
  int32_t LevelSignal1, LevelSignal2, LevelSignal3, LiftStatus;
};
void Map(Fields f, LiftSignalInfo& r);

struct FlightInfo {
  float Altitude, Distance, HorizontalSpeed, VerticalSpeed;
  uint32_t RCLinkQuality;
};
void Map(Fields f, FlightInfo& r);

struct StateCode {
  uint32_t dwSize;
  int32_t State;  // 0 if the device sends 1; 1 if it sends 0 or nothing; 2 for any other number
};
void Map(Fields f, StateCode& r);  // for reading only

}  // namespace Quorin
