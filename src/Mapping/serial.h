// The settings of a serial port. JSON holds them as an array: baud rate, data bits, parity and stop bits, such as
// [9600, 8, "None", "1"].
#pragma once
#include "Mapping/fields.h"

namespace Quorin {

inline constexpr int32_t SerialBaudRates[] = {300, 600, 1200, 2400, 4800, 9600, 19200, 38400, 57600, 115200};
inline constexpr int32_t SerialDataBits[] = {5, 6, 7, 8};
inline constexpr Names SerialParityNames = Names("None,Odd,Even,Mark,Space").omitUnnamed();
inline constexpr Names SerialStopBitNames = Names("1,1.5,2").omitUnnamed();

// Indexes in SerialDataBits, SerialStopBitNames, SerialParityNames and SerialBaudRates. An unknown name reads as index
// 0, and an unknown number as the size of its table. When all indexes are 0, nothing is written.
struct SerialAttributes {
  uint8_t dataBitsIndex, stopBitsIndex, parityIndex, baudRateIndex;
};
// Reads an array with fewer than four elements as zeros, and returns false for it.
bool Map(Fields f, SerialAttributes& r);
// Reads arrays of any length. Missing elements read as index 0.
void MapSerialAttributes(Fields f, SerialAttributes& r);

}  // namespace Quorin
