#include "zqprotocolstack/analysis/schemes.h"

namespace Quorin {

void Map(Fields f, NET_IN_GET_SCHEME_INFO& r) { f("schemeID", r.schemeID); }

static void Map(Fields f, NET_SCHEME_INFO& r) {
  f("schemeID", r.schemeID);
  f("schemeState", r.schemeState);
  f("schemeName", r.schemeName);
  r.masterSlaveMode = f.has("masterSlaveMode") ? int32_t(uint32_t(f["masterSlaveMode"].asInt()) + 2) : 0;
}
void Map(Fields f, NET_OUT_GET_SCHEME_INFO& r) { f("Infos", r.Infos, r.InfosNum); }

void Map(Fields f, NET_IN_SET_SCHEME& r) {
  f("schemeID", r.schemeID);
  f("transactionID", r.transactionID);
  f("enable", r.enable);
}

void Map(Fields f, NET_OUT_BEGIN_TRANSACTION& r) { f("transactionID", r.transactionID); }

void Map(Fields f, NET_IN_MODIFY_SCHEME& r) {
  f["Info"]("schemeID", r.schemeID);
  f["Info"]("schemeName", r.schemeName);
}

}  // namespace Quorin
