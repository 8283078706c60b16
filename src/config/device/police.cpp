#include "config/device/police.h"

#include "config/command.h"

namespace Quorin {

static void Map(Fields f, PoliceIdList& r) { f.list(r.PoliceID, r.Count); }

static void Map(Fields f, SlotPoliceList::Entry& r) {
  f("Slot", r.Slot);
  f("PoliceID", r.PoliceID, r.PoliceIDNum);
}
void Map(Fields f, SlotPoliceList& r) { f("list", r.List, r.Count); }

static void Map(Fields f, StateSerialList::Entry& r) {
  f("State", r.State);
  f("SN", r.SN);
}
void Map(Fields f, StateSerialList& r) {
  f("total", r.Total);
  f("list", r.List, r.Count);
}

void Map(Fields f, ResultList& r) { f("list", r.List, r.Count); }

void Map(Fields f, CrimeTagRecord& r) {
  f("Channel", r.Channel);
  f("StartTime", r.StartTime);
  f("EndTime", r.EndTime);
  f("Types", r.Types, r.TypesNum, Names(",jpg,dav").omitUnnamed().writeEmptyNames());
  f("Comment", r.Comment);
  f["Custom"]("CrimeType", r.CrimeType);
  f["Custom"]("CrimeTag", r.CrimeTag);
}

extern const Rows<Command> PoliceCommands = {TableRow<PoliceIdList>("PoliceMap", Holds::OneArray)};

}  // namespace Quorin
