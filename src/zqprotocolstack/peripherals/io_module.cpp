#include "zqprotocolstack/peripherals/io_module.h"

namespace Quorin {

void Map(Fields f, NET_IN_GET_MVTQ_INFO& r) { f("index", r.index, r.indexNum); }

static void Map(Fields f, NET_MVTQ_CHANNEL_INFO& r) {
  f("index", r.index);
  f("AI_MODE", r.AI_MODE);
  f("AIO", r.AIO);
  f("AI", r.AI, r.AINum);
  f("DI", r.DI, r.DINum);
  f("DO", r.DO, r.DONum);
}

bool Map(Fields f, NET_OUT_GET_MVTQ_INFO& r) {
  f("info", r.info, r.infoNum);
  return f["info"].isArray();
}

bool Map(Fields f, NET_OUT_GET_MVTQ_CAPS& r) {
  const Fields caps = f["caps"];
  caps("Mod", r.Mod);
  caps("Ver", r.Ver);
  caps("Analogs", r.Analogs);
  caps("DI", r.DI);
  caps("DO", r.DO);
  return !caps.isNull();
}

}  // namespace Quorin
