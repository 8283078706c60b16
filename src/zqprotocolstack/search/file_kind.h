// The kinds of file that ParseFindFileReply (search.h) can read. A kind is a row with the record of the search
// condition and the record of a file that was found. CReqSearch can't search for a kind without a condition record.
#pragma once
#include "Mapping/fields.h"
#include "Mapping/rows.h"
#include "Mapping/times.h"

namespace Quorin {

struct FileKind {
  uint32_t code;
  RecordType condition;
  RecordType file;
  enum : uint8_t {
    NeedsCondition = 1,  // CReqSearch can't search without a condition
    // Read all files in a reply. Without this flag, read at most as many as the reply's member "found" says, if there
    // is this member.
    AllSent = 2,
  };
  uint8_t options = 0;
};
const Registry<FileKind>& FileKinds();

// The context for reading one page of files.
struct PageContext : Context {
  PageContext(Arena* arena, bool cut, const DateTime* start, const DateTime* end)
      : Context{true, arena, &Family<PageContext>}, cut(cut), windowStart(start), windowEnd(end) {}
  bool cut;                                 // whether the argument cutLength of ParseFindFileReply isn't 0
  const DateTime *windowStart, *windowEnd;  // null without a window
  const Json::Value* file = nullptr;        // the file that is being read
};

}  // namespace Quorin
