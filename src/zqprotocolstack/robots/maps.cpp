#include "zqprotocolstack/robots/maps.h"

namespace Quorin {

void Map(Fields f, NET_IN_ROBOTMAPMANAGER_ADDMAP& r) {
  f("Name", r.Name);
  f("Size", r.Size);
  f("Version", r.Version);
}
void Map(Fields f, NET_IN_ROBOTMAPMANAGER_REMOVEMAP& r) { f("Name", r.Name); }

static void Map(Fields f, NET_ROBOT_MAP_VERSION_INFO& r) {
  f("Name", r.Name);
  f("Version", r.Version);
}
bool Map(Fields f, NET_OUT_ROBOTMAPMANAGER_GETMAPVERSIONS& r) {
  f.callersArray("Versions", r.Versions, r.MaxCount, r.RetCount);
  return r.Versions && r.MaxCount > 0;
}

static void Map(Fields f, NET_ROBOT_ISSUE_MAP_INFO& r) {
  f("Name", r.Name);
  f("Version", r.Version);
  f("URL", r.URL);
  f("Message", r.Message);
  f("Size", r.Size);
  f("Md5", r.Md5);
}
void Map(Fields f, NET_IN_ROBOTMAPMANAGER_ISSUEMAPS& r) { f("Maps", r.Maps, r.MapsNum); }
void Map(Fields f, NET_IN_ROBOTMAPMANAGER_UPLOADLOCALMAP& r) { f("url", r.url); }

static void Map(Fields f, NET_ROBOT_CURRENT_MAP_INFO& r) {
  f("Name", r.Name);
  f("Version", r.Version);
}
void Map(Fields f, NET_OUT_ROBOTMAPMANAGER_GETCURRENTMAP& r) { f("Infos", r.Maps, r.MapCount); }

}  // namespace Quorin
