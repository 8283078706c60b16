#include "config/alarm/sense_method.h"

namespace Quorin {

void Map(Fields f, SenseMethodList& r) {
  if (f.reading()) r.Count = f.isArray() ? int32_t(f.size() < 16 ? f.size() : 16) : 0;
  for (uint32_t i = 0; i < uint32_t(r.Count) && i < 16; ++i) f[int(i)].name(r.Codes[i], SenseMethodNames);
}

}  // namespace Quorin
