#include "config/traffic/offline_transfer.h"

#include "config/command.h"

namespace Quorin {

static void Map(Fields f, TrafficTransferOfflineConfig& r) {
  f.ifPresent("Enable", r.Enable);
  f.ifPresent("Type", r.Type, Names("IPADDR,MAC").omitOthers());
  f.ifStrict("Addresses", r.Addresses, r.AddressNum);
  f.ifStrict("ClientID", r.ClientID, r.ClientIDNum);
  if (f.writing()) f["TransferTimes"].storeEmptyList();
  f.ifStrict("TransferTimes", r.TransferTimes, r.TransferTimeNum);
}

extern const Rows<Command> OfflineTransferCommands = {
    Row<TrafficTransferOfflineConfig>("TrafficTransferOffline",
                                      {.result = ParseRules::Unread,
                                       .clears = ParseRules::Nothing,
                                       .missing = ParseRules::Fails,
                                       .other = ParseRules::ReadsEmpty,
                                       .arrays = false,
                                       .length = ParseRules::Untold},
                                      {.clears = false}),
};

}  // namespace Quorin
