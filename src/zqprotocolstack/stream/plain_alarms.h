// Alarms that tell a number or nothing beside themselves.
#pragma once
#include "zqprotocolstack/stream/heads.h"

namespace Quorin::Stream {

// Defines small records that put at most one field between the common header block and the spare
// bytes, each with a Map declared beside it. Several alarm names are aliases of one struct, so
// they share its Map and can't have overloads of their own; an alarm that gains a field needs its
// own struct first.
struct PlainAlarm : EventHeaderBlock {
  uint8_t Reserved[1028];
};
using RadarEarlyWarning = PlainAlarm;
using InviteTimeout = PlainAlarm;
using BreatheAbnormal = PlainAlarm;
using HeartBeatAbnormal = PlainAlarm;
using FallAlarm = PlainAlarm;
using NoWater = PlainAlarm;
using CompleteFillWater = PlainAlarm;
static_assert(sizeof(PlainAlarm) == 2136);
void Map(Fields f, PlainAlarm& r);

// Differs from PlainAlarm just in its spare room, 1020 bytes instead of 1028, so the two can't be
// merged without changing a size.
struct PersonPeccancy : EventHeaderBlock {
  uint8_t Reserved[1020];
};
using WorkCheck = PersonPeccancy;
static_assert(sizeof(PersonPeccancy) == 2128);
void Map(Fields f, PersonPeccancy& r);

struct XRayEmergencyAlarm : EventHeaderBlock {
  uint8_t Reserved[1024];
};
static_assert(sizeof(XRayEmergencyAlarm) == 2132);
void Map(Fields f, XRayEmergencyAlarm& r);

// The header block takes 1108 bytes, and 2044 spare bytes bring the record to 3152.
struct LowWaterLevelAlarm : EventHeaderBlock {
  uint8_t Reserved[2044];
};
static_assert(sizeof(LowWaterLevelAlarm) == 3152);
void Map(Fields f, LowWaterLevelAlarm& r);

// The four-byte field and 1024 spare bytes add up to PlainAlarm's 1028, so both records have 2136
// bytes.
struct SensitiveWords : EventHeaderBlock {
  uint32_t AlarmType;
  uint8_t Reserved[1024];
};
static_assert(sizeof(SensitiveWords) == 2136);
void Map(Fields f, SensitiveWords& r);

struct DigitalSpeakerState : EventHeaderBlock {
  uint32_t State;
  uint8_t Reserved[1024];
};
static_assert(sizeof(DigitalSpeakerState) == 2136);
void Map(Fields f, DigitalSpeakerState& r);

struct DevFactoryReset : EventHeaderBlock {
  int32_t Type;  // one more than the number sent; 0 when there was none
  uint8_t Reserved[1024];
};
static_assert(sizeof(DevFactoryReset) == 2136);
void Map(Fields f, DevFactoryReset& r);

struct RadarStatusUpload : EventHeaderBlock {
  uint32_t RadarStatus;
  uint8_t Reserved[1024];
};
static_assert(sizeof(RadarStatusUpload) == 2136);
void Map(Fields f, RadarStatusUpload& r);

struct PersonAlarm : EventHeaderBlock {
  Bool HasPerson;
  uint8_t Reserved[1024];
};
static_assert(sizeof(PersonAlarm) == 2136);
void Map(Fields f, PersonAlarm& r);

}  // namespace Quorin::Stream
