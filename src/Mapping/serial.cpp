#include "Mapping/serial.h"

namespace Quorin {

// Maps the element `at`, a number, to its index in `numbers`.
template <size_t N> static void MapIndex(Fields f, int at, uint8_t& index, const int32_t (&numbers)[N]) {
  if (f.writing()) {
    if (index < N) f[at].store(numbers[index]);
    return;
  }
  if (!f[at].isNull()) index = N;
  for (size_t i = 0; i < N; ++i)
    if (numbers[i] == f[at].asInt()) index = uint8_t(i);
}
// Maps the element `at`, one of `count` names, to its index in `names`.
static void MapIndex(Fields f, int at, uint8_t& index, int count, Names names) {
  int32_t code = index;
  if (f.reading() || code < count) f[at].name(code, names);
  if (f.reading()) index = uint8_t(code);
}

void MapSerialAttributes(Fields f, SerialAttributes& r) {
  const bool isSet = r.baudRateIndex || r.dataBitsIndex || r.parityIndex || r.stopBitsIndex;
  if (f.writing() && !isSet) return;  // all 0: the device may not have sent any settings
  if (f.reading()) r = {};
  MapIndex(f, 0, r.baudRateIndex, SerialBaudRates);
  MapIndex(f, 1, r.dataBitsIndex, SerialDataBits);
  MapIndex(f, 2, r.parityIndex, 5, SerialParityNames);
  MapIndex(f, 3, r.stopBitsIndex, 3, SerialStopBitNames);
}

bool Map(Fields f, SerialAttributes& r) {
  const bool good = f.writing() || f.size() >= 4;
  if (good) MapSerialAttributes(f, r);
  else r = {};
  return good;
}

}  // namespace Quorin
