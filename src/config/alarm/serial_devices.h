// Keyboards and extension boxes on the serial bus of an alarm device.
#pragma once
#include "Mapping/types.h"

namespace Quorin {

struct AlarmSerialDevice {  // "AlarmKeyboard", "ExAlarmBox"
  Bool Enable;
  char ProtocolName[32];
  int32_t Port, Address;
  uint8_t DataBitsIndex;  // 5 to 8
  uint8_t StopBitsIndex;  // 1, 1.5, 2
  uint8_t ParityIndex;    // none, odd, even
  uint8_t BaudRateIndex;  // 300, 600, 1200, 2400, 4800, 9600, 19200, 38400, 57600, 115200
};
static_assert(sizeof(AlarmSerialDevice) == 48);

}  // namespace Quorin
