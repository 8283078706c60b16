#include "zqprotocolstack/system/nations.h"

namespace Quorin {

static void Map(Fields f, NET_NATION_INFO& r) {
  f("Country", r.Country);
  f("Abbreviation", r.Abbreviation);
  f("Language", r.Language);
  f("Language", r.LongLanguage);
  f("VideoStandard", r.VideoStandard, ",PAL,NTSC,SECAM");
  f("TimeZoneDesc", r.TimeZoneDesc);
}
bool Map(Fields f, NET_NATION_INFO_LIST& r) {
  if (!f["NationInfo"].isArray()) return false;
  f("NationInfo", r.NationInfo, r.NationInfoNum);
  return true;
}

bool Map(Fields f, NET_DUAL_WIDTH_TEXT_LIST& r) {
  if (!f.isArray()) return false;
  f.list(r.Short, r.ShortNum);
  f.list(r.Long, r.LongNum);
  return true;
}

}  // namespace Quorin
