/*
 * Maps the storage settings for one kind of recording in a single pass, member by member, with -1
 * as the default for the numbers where 0 could be a real setting.
 */
#include "zqprotocolstack/records/storage_point.h"

namespace Quorin {

void Map(Fields f, StoragePoint& r) {
  f("Local", r.Local, -1);
  f.unlessEmpty("RealtimeCompress", r.RealtimeCompress);
  f.unlessEmpty("Redundant", r.Redundant);
  f.unlessEmpty("Remote", r.Remote);
  f("FTP", r.FTP);
  f("AutoSync", r.AutoSync);
  f("AutoSyncRange", r.AutoSyncRange, -1);
  f("LocalForEmergency", r.LocalForEmergency);
  f("CompressBefore", r.CompressBefore, -1);
  f("Custom", r.Custom);
  // Codes start at 1, so Ascent is 1 and Descent 2. An Order of 0 has no name.
  f("Order", r.Order, Names("Ascent,Descent").from(1).omitUnnamed());
  f("USB", r.USB);
}

}  // namespace Quorin
