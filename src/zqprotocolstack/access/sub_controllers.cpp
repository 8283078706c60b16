#include "zqprotocolstack/access/sub_controllers.h"

namespace Quorin {

void Map(Fields f, BusAddresses& r) { f("devAddrs", r.devAddrs, r.devAddrNum); }
void Map(Fields f, BusAddress& r) { f("devAddrs", r.devAddrs); }

void Map(Fields f, SubController& r) {
  f("devAddr", r.devAddr);
  f("name", r.name);
}
void Map(Fields f, AddedSubController& r) {
  f("devAddrs", r.devAddr);
  f("name", r.name);
}

static void Map(Fields f, RemovedSubControllers::Result& r) {
  f("DevAddr", r.DevAddr);
  f("FaiedCode", r.FaiedCode);
}
void Map(Fields f, RemovedSubControllers& r) { f("devInfo", r.Results, r.ResultNum); }

static void Map(Fields f, SubControllerStates::Result& r) {
  f("DevAddr", r.DevAddr);
  f("State", r.State);
}
void Map(Fields f, SubControllerStates& r) { f("devStates", r.States, r.StateNum); }

static void Map(Fields f, SubControllerDoor& r) {
  f("Door", r.Door);
  f("ReaderID", r.ReaderID, r.ReaderIDNum);
}
static void Map(Fields f, SubControllerInfo& r) {
  f("DevAddr", r.DevAddr);
  f("Name", r.Name);
  f("AccessProperty", r.AccessProperty, ",bidirect,unidirect");
  f("DeviceType", r.DeviceType);
  f("VerSion", r.Version);
  f("DoorToReadID", r.Doors, r.DoorNum);
}
void Map(Fields f, SubControllerInfos& r) { f("devInfo", r.Infos, r.InfoNum); }

void Map(Fields f, UnsynchronizedControllers& r) { f("errorDevAddrs", r.errorDevAddrs, r.errorDevAddrNum); }

void Map(Fields f, RepeatEnterPoint& r) { f("ReaderID", r.ReaderID, r.ReaderIDNum); }
void Map(Fields f, ABLockPoint& r) { f("Doors", r.Doors, r.DoorNum); }

void Map(Fields f, QRCodeDecodeInfo& r) {
  f("cipher", r.cipher, ",AES-256");
  if (r.bKeyEx == 1) f("key", r.keyEx);
  else f("key", r.key);
}

void Map(Fields f, RepeatEnterCard& r) { f("CardNo", r.CardNo); }

}  // namespace Quorin
