// A serial line: [9600, 8, "None", "1"].
#pragma once
#include "Mapping/fields.h"

namespace Quorin {

inline constexpr int32_t SerialBaudRates[] = {300, 600, 1200, 2400, 4800, 9600, 19200, 38400, 57600, 115200};
inline constexpr int32_t SerialDataBits[] = {5, 6, 7, 8};
inline constexpr Names SerialParityNames = Names("None,Odd,Even,Mark,Space").omitOthers();
inline constexpr Names SerialStopBitNames = Names("1,1.5,2").omitOthers();

struct SerialAttributes {  // places in the lists above, from 0: the first for an unknown name, none for an unknown
                           // number
  uint8_t dataBitsIndex, stopBitsIndex, parityIndex, baudRateIndex;
};
bool Map(Fields f, SerialAttributes& r);                  // four elements, or it is none
void MapSerialAttributes(Fields f, SerialAttributes& r);  // as many as there are

}  // namespace Quorin
