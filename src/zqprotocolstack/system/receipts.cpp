#include "zqprotocolstack/system/receipts.h"

namespace Quorin {

void Map(Fields f, ReceiptCaps& r) { f("SupportReceiptEx", r.SupportReceiptEx); }

void Map(Fields f, ReceiptExInfo& r) {
  f("EventID", r.EventID);
  f["Data"].create();
  if (r.Result) f["Data"]("Result", r.Result, ",Idle,Running,Success,Fail");
}

bool Map(Fields f, USBInfo& r) {
  f.plusOne("protocol", r.protocol);
  if (uint32_t(r.protocol) > 2) r.protocol = 0;
  return f.has("protocol");
}

static void MapName(Fields f, const char* written, GroupNameRecord& r) {
  f(f.reading() ? "groupname" : written, r.Name);
}
void Map(Fields f, GroupNameRecord& r) { MapName(f, "name", r); }
void MapGroup(Fields f, GroupNameRecord& r) { MapName(f, "group", r); }

}  // namespace Quorin
