#include "zqprotocolstack/display/wall_tours.h"

namespace Quorin {

void Map(Fields f, CollectionTourControl& r) { f("action", r.action, "stop,start"); }
void Map(Fields f, MonitorWallSubscription& r) { f("proc", r.proc); }

bool Map(Fields f, MonitorWallTourStatus& r) {
  const Fields info = f["info"];
  info("status", r.status, AnyCase(",Start,Stop"));
  info("detail", r.detail);
  info("name", r.detail.Name);
  return !info.isNull();
}

bool Map(Fields f, MonitorWallSceneNotice& r) {
  f("currentCollectionName", r.currentCollectionName);
  f("info", r.info);
  return f.has("info");
}

}  // namespace Quorin
