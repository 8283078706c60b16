#include "zqprotocolstack/record_sets/record_fields.h"

namespace Quorin {

void MapYesNo(Fields f, int32_t& r) {
  if (f.reading()) r = f.isInt() && uint32_t(f.asInt()) < 2 ? 2 - f.asInt() : 0;
  else if (r == 1 || r == 2) f.store(2 - r);
}

}  // namespace Quorin
