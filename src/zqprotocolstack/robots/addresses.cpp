#include "zqprotocolstack/robots/addresses.h"

namespace Quorin {

void Map(Fields f, NET_IN_ROBOT_SETUPLOADSERVERURL& r) { f("URL", r.URL); }
void Map(Fields f, NET_IN_ROBOT_SETDOWNLOADSERVERURL& r) {
  f("URL", r.URL);
  f("Version", r.Version);
}
void Map(Fields f, NET_IN_ROBOT_SETLOADMODELURL& r) {
  f("URL", r.URL);
  f("Md5", r.Md5);
  f("Size", r.Size);
}
void Map(Fields f, NET_IN_ROBOTDEBUG_UPLOADFILE& r) {
  f("url", r.url);
  f("localFileName", r.localFileName);
}

}  // namespace Quorin
