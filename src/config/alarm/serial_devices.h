// Keyboards with their users, and extension boxes, on the serial bus of an alarm device. Also network addresses for
// data collection, and what each alarm slot of the device is connected to.
#pragma once
#include "Mapping/types.h"

namespace Quorin {

struct AlarmSerialDevice {  // "AlarmKeyboard", "ExAlarmBox"
  Bool Enable;
  char ProtocolName[32];
  int32_t Port, Address;
  uint8_t DataBitsIndex;  // index into 5, 6, 7, 8
  uint8_t StopBitsIndex;  // index into 1, 1.5, 2
  uint8_t ParityIndex;    // 0 none, 1 odd, 2 even, 3 mark, 4 space
  uint8_t BaudRateIndex;  // index into 300, 600, 1200, 2400, 4800, 9600, 19200, 38400, 57600, 115200
};
static_assert(sizeof(AlarmSerialDevice) == 48);

struct CFG_NET_COLLECTION_INFO {  // "NetCollection"
  char szIP[256];
  int32_t nPort;
};
static_assert(sizeof(CFG_NET_COLLECTION_INFO) == 260);

struct CFG_ALARM_SLOT_BOND_INFO {  // "AlarmSlotBond"
  int32_t emType;                  // 1 serial port, 2 network
  int32_t nChannel;
};

struct KbuserPasswordEntry {
  uint32_t UserCode;
  char Password[7];  // the first 6 characters
  // Reading stores Password here if it was cut. While both are the same, Password is not written.
  char CutPassword[7];
  uint8_t Reserved[250];
};
static_assert(sizeof(KbuserPasswordEntry) == 268);

struct KbuserPasswordConfig {  // Servers holds the users of keyboards
  int32_t Reserved, ServerCount;
  KbuserPasswordEntry Servers[100];
};
static_assert(sizeof(KbuserPasswordConfig) == 26808);

}  // namespace Quorin
