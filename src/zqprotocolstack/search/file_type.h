// The kinds of file that a device can be searched for. Each is a row: the record of its condition, and that of a file.
#pragma once
#include "Mapping/fields.h"
#include "Mapping/rows.h"
#include "Mapping/times.h"

namespace Quorin {

struct FileType {
  uint32_t code;
  RecordType condition;
  RecordType file;
  enum : uint8_t {
    NeedsCondition = 1,  // else the search may go without one
    AllSent = 2,         // as many as the reply has, else not more than it says it found
  };
  uint8_t habits = 0;
};
const Registry<FileType>& FileTypes();

struct PageContext : Context {
  PageContext(Arena* arena, bool cut, const DateTime* start, const DateTime* end)
      : Context{true, arena, &Family<PageContext>}, cut(cut), windowStart(start), windowEnd(end) {}
  bool cut;
  const DateTime *windowStart, *windowEnd;  // null for none
  const Json::Value* file = nullptr;        // what is being read
};

}  // namespace Quorin
