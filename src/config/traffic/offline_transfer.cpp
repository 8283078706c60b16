#include "config/traffic/offline_transfer.h"

#include "config/command.h"

namespace Quorin {

static void Map(Fields f, TrafficTransferOfflineConfig& r) {
  f("Enable", r.Enable);
  f("Type", r.Type, Names("IPADDR,MAC").omitUnnamed());
  f.strict("Addresses", r.Addresses, r.AddressNum);
  f.strict("ClientID", r.ClientID, r.ClientIDNum);
  f.orEmptyList("TransferTimes", r.TransferTimes, r.TransferTimeNum);
}

extern const Rows<Command> OfflineTransferCommands = {
    Row<TrafficTransferOfflineConfig>("TrafficTransferOffline", OneRecord.withAnyResult().withoutLength(),
                                      {.clearsBuffer = false}),
};

}  // namespace Quorin
