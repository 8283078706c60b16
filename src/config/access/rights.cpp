#include "config/access/rights.h"

#include <algorithm>
#include <charconv>
#include <cstring>
#include <string>

namespace Quorin {

int32_t LookupAuthorityGroup(const char* name) { return CodeOf(name, UserRightNames); }

int32_t LookupRight(const char* name, int32_t& index) {
  index = -1;
  if (const int32_t code = CodeOf(name, RightNames)) return code;
  const char* const line = std::strrchr(name, '_');
  if (!line) return 0;
  int32_t number;
  const char* const end = line + std::strlen(line);
  const auto read = std::from_chars(line + 1, end, number);
  if (read.ec != std::errc() || read.ptr != end || number < 0) return 0;
  const int32_t code = CodeOf((std::string(name, line) + "_xx").c_str(), RightNames);
  if (code) index = number;
  return code;
}

void Map(Fields f, RightsList& r) {
  const Fields list = f["list"];
  if (list.isNull()) return;
  r.Count = list.isObject() ? int32_t(std::min(list.size(), 256u)) : 0;
  for (int i = 0; i < r.Count; ++i) {
    const char* const name = list.keyAt(i);
    r.Entries[i].Group = LookupAuthorityGroup(list[name].asText());
    r.Entries[i].Right = LookupRight(name, r.Entries[i].Index);
  }
}

}  // namespace Quorin
