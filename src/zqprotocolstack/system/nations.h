// The countries that a device offers, and a list of strings. The library has no request classes for these records;
// applications define their own classes (zqprotocolstack/request.h).
#pragma once
#include "Mapping/fields.h"

namespace Quorin {

struct NET_NATION_INFO {
  char Country[64], Abbreviation[4], Language[12];
  int32_t VideoStandard;  // 1 PAL, 2 NTSC, 3 SECAM
  char TimeZoneDesc[80];
  char LongLanguage[32];  // the same string as Language, where it may be cut
  uint8_t Reserved[96];
};
static_assert(sizeof(NET_NATION_INFO) == 292);
struct NET_NATION_INFO_LIST {
  uint32_t dwSize;
  int32_t NationInfoNum;
  NET_NATION_INFO NationInfo[300];
};
bool Map(Fields f, NET_NATION_INFO_LIST& r);

struct NET_DUAL_WIDTH_TEXT_LIST {  // Short and Long are the same strings, which may be cut in Short
  uint32_t dwSize;
  int32_t ShortNum;
  char Short[50][12];
  int32_t LongNum;
  char Long[50][24];
};
bool Map(Fields f, NET_DUAL_WIDTH_TEXT_LIST& r);

}  // namespace Quorin
