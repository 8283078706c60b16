// The sets of records that devices keep: lists of vehicles, cards, passwords, logs of calls and many more. A number
// says which set is meant, and so what its records and the conditions of a search look like: the comments of their
// structs tell it.
#pragma once
#include "Mapping/versions.h"

namespace Quorin {

struct RecordSet {
  enum Use : uint32_t {
    Found = 1,         // searches page by page
    FoundByPlace = 2,  // and from any place
    Written = 4,       // added and changed
    WrittenAfar = 8,   // also on a channel of the device
    Got = 16,          // read one by one
    Imported = 32,
    Unsigned = 64,   // the record's number
    NeverNull = 128  // a record that is null is read like an empty one
  };

  int32_t type;
  const char* name;
  uint32_t uses;
  RecordType record;
  const Layout* layout;
  RecordType condition;  // without a Map it has no members
  const Layout* conditionLayout;
};

const RecordSet* FindRecordSet(int32_t type, uint32_t use);                        // null unless it is used so
bool ReadRecord(const RecordSet& set, Fields f, void* record, bool isNew = true);  // false for what is no record
const char* GetRecordSetName(int32_t type);                                        // "" for a set without a name

}  // namespace Quorin
