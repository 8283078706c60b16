// What a device tells of its displays, locks, lifts, flights, mobile traffic and of its twin.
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
  int32_t OnLineStatus;  // 1 on line, 2 off line
};
void Map(Fields f, OnlineStatusInfo& r);

struct FluxCard {
  uint32_t dwSize;
  int32_t Card;  // 0 "3G" to 3 "3G3"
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
  int32_t RecordNum;  // as many as the device sent
  FluxDayRecord Record[7];
  uint32_t LastMonthTotalFlux;
};
bool Map(Fields f, FluxInfo& r);  // false without a time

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
  int32_t State;  // 0 for the 1 that is sent, 1 for 0, 2 for any other
};
void Map(Fields f, StateCode& r);

}  // namespace Quorin
