// The record sets of devices: lists of vehicles, access cards and passwords, logs of calls and many more. The caller
// selects a set by its number. The comment at each record struct has the number of its set and, if the set has search
// conditions, the name of the struct for them.
#pragma once
#include "Mapping/versions.h"

namespace Quorin {

struct RecordSet {
  enum Use : uint32_t {
    Found = 1,         // can be searched, and the result read page by page
    FoundByPlace = 2,  // the result can also be read from any position
    Written = 4,       // records can be added and changed
    WrittenAfar = 8,   // records can also be added with CReqRemoteRecordUpdaterInsert
    Got = 16,          // single records can be read
    Imported = 32,     // records can be imported
    Unsigned = 64,     // CReqRecordUpdaterUpdate and CReqRcordUpdaterGet write the record number as unsigned
    NeverNull = 128    // null is read as an empty record, not skipped
  };

  int32_t type;
  const char* name;
  uint32_t uses;
  RecordType record;
  const Layout* layout;
  RecordType condition;  // its map is null if the set has no search conditions
  const Layout* conditionLayout;
};

// Returns null if there is no such set, or if it lacks one of the flags in `use`.
const RecordSet* FindRecordSet(int32_t type, uint32_t use);
// Returns false when no record was read. If isNew is true, the caller must zero the record first. If isNew is false,
// the record may hold old values, and fields for which its Map function calls Fields::preserve keep theirs.
bool ReadRecord(const RecordSet& set, Fields f, void* record, bool isNew = true);
const char* GetRecordSetName(int32_t type);  // "" if there is no such set, or if it has no name

}  // namespace Quorin
