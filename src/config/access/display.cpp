#include "config/access/display.h"

#include <cstring>

#include "Utils/text.h"
#include "config/command.h"

namespace Quorin {

static void Map(Fields f, CFG_ACCESS_CONTROL_TEXT_DISPLAY_INFO& r) {
  if (f.reading() && f.isNull()) return f.preserve(r);
  f("OpenSucceed", r.szOpenSucceed);
  f("OpenFailed", r.szOpenFailed);
  f.plusOne("OpenDoorTipType", r.emOpenDoorTipType);
}

// Maps a string. Reading cuts it to at most `limit` bytes, including the terminator.
template <size_t limit, size_t size> static void MapShort(Fields f, const char* key, char (&text)[size]) {
  static_assert(limit <= size);
  f(key, text);
  if (f.reading()) {
    std::memset(text + limit - 1, 0, size - limit + 1);
    TrimUtf8Tail(text, 0);
  }
}

static void Map(Fields f, CFG_ACCESS_OEM_DATA_INFO& r) {
  MapShort<6>(f, "zoneno", r.szZoneNo);
  MapShort<6>(f, "brno", r.szBrNo);
  f("eGuardArea", r.emGuardArea, ",1,2,3,4,5,6,7,8,9,10,11,12,13,14,15,16");
  f("eGuardType", r.emGuardType, ",1,2");
  MapShort<11>(f, "corpId", r.szCorpId);
  MapShort<6>(f, "deviceType", r.szDeviceType);
  f("lstModTime", r.szLstModTime);
  MapShort<11>(f, "lstModUser", r.szLstModUser);
  if (f.reading() || r.nGoldService != -1) f("goldService", r.nGoldService);
}

static void Map(Fields f, CFG_ACCESS_OEM_SETTINGS_INFO& r) {
  f("SuiteNumber", r.nSuiteNumber);
  f("Corporation", r.szCorporation);
  f("OEMData", r.stuOEMData);
}

extern const Rows<Command> DisplayCommands = {
    Row<CFG_ACCESS_CONTROL_TEXT_DISPLAY_INFO>("AccessControlTextDisplay", OneOrEmpty.withCallersMembers(),
                                              UnclearedText),
    Row<CFG_ACCESS_OEM_SETTINGS_INFO>("AccessOEMSettings", OneRecord, {}),
};

}  // namespace Quorin
