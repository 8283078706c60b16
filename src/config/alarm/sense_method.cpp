#include "config/alarm/sense_method.h"

namespace Quorin {

void Map(Fields f, SenseMethodList& r) { f.list(r.Codes, r.Count, SenseMethodNames); }

}  // namespace Quorin
