#include "Mapping/mask.h"

namespace Quorin {

void MapMask(Fields f, uint32_t& mask, Names names) {
  int32_t bits[32], count = 0;
  if (f.reading()) {
    mask = 0;
    f.list(bits, count, names.readUnknownAs(32));
    for (int32_t i = 0; i < count; ++i)
      if (bits[i] < 32) mask |= 1u << bits[i];
    return;
  }
  int32_t named = 1;
  for (const char* c = names.all; *c; ++c) named += *c == ',';
  for (int32_t bit = 0; bit < named; ++bit)
    if (mask >> bit & 1) bits[count++] = bit;
  if (count) f.list(bits, count, names);
}

}  // namespace Quorin
