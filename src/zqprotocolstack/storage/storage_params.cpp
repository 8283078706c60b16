#include "zqprotocolstack/storage/storage_params.h"

#include "Mapping/fields.h"

namespace Quorin {

void Map(Fields f, StorageCaps& r) {
  const Fields caps = f["caps"], search = caps.in("ObjectTrackSearch", r.HasObjectTrackSearch);
  caps.inRange("NeedRebootAfterFormat", r.NeedRebootAfterFormat, 0, 2, 0);
  caps("IsGeneralRecord", r.IsGeneralRecord);
  search("Support", r.Support);
  search("ObjectTypeList", r.ObjectTypeList, r.ObjectTypeNum);
  search("MaxQueryDays", r.MaxQueryDays);
  search("MaxQueryChannels", r.MaxQueryChannels);
}

void Map(Fields f, DiskList& r) { f("DiskList", r.Disks, r.DiskNum); }

static void Map(Fields f, DiskTime& r) {
  f("Disk", r.Disk);
  MapTimeWithMs(f["StartTime"], r.StartTime);
  MapTimeWithMs(f["EndTime"], r.EndTime);
}
void Map(Fields f, DiskTimeList& r) { f("time", r.Times, r.TimeNum); }

bool Map(Fields f, StoragePortSummary& r) {
  const Fields info = f["info"];
  info("Total", r.Total);
  info("Plug", r.Plug);
  info("Mask", r.Mask);
  info("Bad", r.Bad);
  info("IDE", r.IDE);
  info("eSATA", r.eSATA);
  info("USB2.0", r.USB2);
  info("USB3.0", r.USB3);
  return !info.isNull();
}

void Map(Fields f, StorageNameList& r) { f("list", r.Names, r.NameNum); }

}  // namespace Quorin
