// The serial ports of a device and what is attached to them: infrared remote controls and the CAN bus.
#pragma once
#include "Mapping/fields.h"
#include "Mapping/serial.h"

namespace Quorin {

struct CommPortInfo {
  char ProtocolName[32];
  SerialAttributes Attribute;
  int32_t Address;
};
static_assert(sizeof(CommPortInfo) == 40);

struct CommPortTable {
  uint32_t PortNum;
  CommPortInfo Ports[16];
};
static_assert(sizeof(CommPortTable) == 644);

struct InfraredKeyInfo {
  char Name[32], Text[64];
};
static_assert(sizeof(InfraredKeyInfo) == 96);

struct InfraredBoardTemplateInfo {
  uint32_t ID;
  char Name[64];
  int32_t Category;  // 0 recorder, 1 television
  CountOrNone KeyNum;
  InfraredKeyInfo Keys[128];
};
static_assert(sizeof(InfraredBoardTemplateInfo) == 12364);

struct InfraredBoardTemplateTable {
  CountOrNone TemplateNum;
  InfraredBoardTemplateInfo Templates[16];
};
static_assert(sizeof(InfraredBoardTemplateTable) == 197828);

struct InfraredBoardInfo {
  uint32_t ID;
  char Name[64];
  int32_t Category;
  uint32_t CommPort, TemplateID;
};
static_assert(sizeof(InfraredBoardInfo) == 80);

struct InfraredBoardTable {
  CountOrNone BoardNum;
  InfraredBoardInfo Boards[16];
};
static_assert(sizeof(InfraredBoardTable) == 1284);

struct CanFilterInfo {
  int32_t ResponseTimeout, RequestTimeout;
  int32_t MaxPIDNum;  // the room for PIDs, set by the caller; the number of them to write
  int32_t RetPIDNum;  // as many as the device has, also when there is no room for all
  int32_t* PIDs;      // the caller's
  int32_t Policy;     // 1 none, 2 white list, 3 black list; 0 unknown
  uint8_t Reserved[4];
};
static_assert(sizeof(CanFilterInfo) == 32);

struct CanFilterTable {                // "CANFilter"
  int32_t MaxFilterNum, RetFilterNum;  // in the same way
  CanFilterInfo Filters[16];
};
static_assert(sizeof(CanFilterTable) == 520);

}  // namespace Quorin
