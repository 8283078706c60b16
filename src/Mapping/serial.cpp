#include "Mapping/serial.h"

namespace Quorin {

template <size_t N> static void MapPlace(Fields f, int at, uint8_t& place, const int32_t (&numbers)[N]) {
  if (f.writing()) return place < N ? f[at].store(numbers[place]) : void();
  if (!f[at].isNull()) place = N;
  for (size_t i = 0; i < N; ++i)
    if (numbers[i] == f[at].asInt()) place = uint8_t(i);
}

static void MapPlace(Fields f, int at, uint8_t& place, int count, Names names) {
  int32_t code = place;
  if (f.reading() || code < count) f[at].name(code, names);
  if (f.reading()) place = uint8_t(code);
}

void MapSerialAttributes(Fields f, SerialAttributes& r) {
  const bool any = r.baudRateIndex || r.dataBitsIndex || r.parityIndex || r.stopBitsIndex;
  if (f.writing() && !any) return;  // they were not sent
  if (f.reading()) r = {};
  MapPlace(f, 0, r.baudRateIndex, SerialBaudRates);
  MapPlace(f, 1, r.dataBitsIndex, SerialDataBits);
  MapPlace(f, 2, r.parityIndex, 5, SerialParityNames);
  MapPlace(f, 3, r.stopBitsIndex, 3, SerialStopBitNames);
}

bool Map(Fields f, SerialAttributes& r) {
  const bool good = f.writing() || f.size() >= 4;
  if (good) MapSerialAttributes(f, r);
  else r = {};
  return good;
}

}  // namespace Quorin
