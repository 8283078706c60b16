// A passenger of a bus or train, with the time of departure and the destination.
#pragma once
#include "Mapping/times.h"

namespace Quorin {

struct PassengerInfo {
  uint32_t Flag;
  uint8_t Reserved[4];
  char Name[256], CitizenID[32];
  DateTime DepartureTime;
  char Destination[256], ScheduleID[64];
};
static_assert(sizeof(PassengerInfo) == 640);
void Map(Fields f, PassengerInfo& r);

}  // namespace Quorin
