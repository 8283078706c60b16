#include "zqprotocolstack/records/storage_point.h"

namespace Quorin {

void Map(Fields f, StoragePoint& r) {
  if (f.reading() || r.Local != -1) f("Local", r.Local, -1);
  f.unlessEmpty("RealtimeCompress", r.RealtimeCompress);
  f.unlessEmpty("Redundant", r.Redundant);
  f.unlessEmpty("Remote", r.Remote);
  f("FTP", r.FTP);
  f("AutoSync", r.AutoSync);
  if (f.reading() || r.AutoSyncRange != -1) f("AutoSyncRange", r.AutoSyncRange, -1);
  f("LocalForEmergency", r.LocalForEmergency);
  if (f.reading() || r.CompressBefore != -1) f("CompressBefore", r.CompressBefore, -1);
  f("Custom", r.Custom);
  f("Order", r.Order, Names("Ascent,Descent").from(1).omitOthers());
  f("USB", r.USB);
}

}  // namespace Quorin
