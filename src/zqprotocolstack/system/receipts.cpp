#include "zqprotocolstack/system/receipts.h"

namespace Quorin {

void Map(Fields f, ReceiptCaps& r) { f("SupportReceiptEx", r.SupportReceiptEx); }

void Map(Fields f, ReceiptExInfo& r) {
  f("EventID", r.EventID);
  f["Data"].create();
  if (r.Result) f["Data"]("Result", r.Result, ",Idle,Running,Success,Fail");
}

bool Map(Fields f, USBInfo& r) {
  const int32_t protocol = f["protocol"].asInt();
  if (protocol == 0 || protocol == 1) r.protocol = protocol + 1;
  return f.has("protocol");
}

static void MapName(Fields f, const char* written, GroupNameRecord& r) {
  if (f.reading()) f.ifPresent("groupname", r.Name);
  else f[written].store(r.Name);
}
void Map(Fields f, GroupNameRecord& r) { MapName(f, "name", r); }
void MapGroup(Fields f, GroupNameRecord& r) { MapName(f, "group", r); }

}  // namespace Quorin
