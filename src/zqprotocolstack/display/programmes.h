// Programmes of information screens: layouts of windows with their elements, and advertisements.
#pragma once
#include "zqprotocolstack/display/programme_elements.h"

namespace Quorin {

struct NET_PROGRAMME_WINDOW_INFO {
  char WinID[64];
  int32_t Volume;
  Color BackgroundColor;
  uint32_t Diaphaneity;
  int32_t TourPeriod;       // the number in the JSON (0 to 2) plus 1; 1 if missing, 0 if invalid
  uint32_t TourPeriodTime;  // only read and written if TourPeriod is 3
  uint32_t Reserved1[2];
  int32_t ElementNum;
  char* pstElementsBuf;     // the caller's buffer with the elements (see ElementHeader)
  uint32_t ElementsBufLen;  // in bytes; when writing, 0 means no limit
  uint8_t Reserved2[128];
};
static_assert(sizeof(NET_PROGRAMME_WINDOW_INFO) == 256);
struct NET_ORDINARY_PROGRAMME_INFO {
  Bool TempletState;
  char Description[128];
  int32_t WindowNum;
  NET_PROGRAMME_WINDOW_INFO Windows[16];
};
struct NET_PROGRAMME_INFO {
  char ProgrammeName[64], ProgrammeID[64];
  Bool Enable;
  NET_ORDINARY_PROGRAMME_INFO Ordinary;
  uint8_t Reserved[640];
};
static_assert(sizeof(NET_PROGRAMME_INFO) == 5008);
void Map(Fields f, NET_PROGRAMME_INFO& r);

struct NET_AD_LOGO_INFO {
  char Path[128];
  Rect BackgroundRect;
  uint32_t Diaphaneity;
  uint8_t Reserved[128];
};
struct NET_AD_BAR_INFO {
  char Content[512];
  Color FontColor;
  uint32_t FontSize;
  char FontStyle[32];
  uint32_t PlaySpeed;
  Rect BackgroundRect;
  Color BackColor;
  uint32_t Diaphaneity;
  uint8_t Reserved[128];
};
static_assert(sizeof(NET_AD_LOGO_INFO) == 276 && sizeof(NET_AD_BAR_INFO) == 732);
struct NET_PROGRAMME_WINDOW_INFO_EX {
  Rect FreePosition;
  uint32_t Zorder;
  int32_t Volume;
  Color BackgroundColor;
  uint32_t Diaphaneity;
  int32_t TourPeriod;       // the number in the JSON (0 to 2) plus 1; 1 if missing, 0 if invalid
  uint32_t TourPeriodTime;  // only read and written if TourPeriod is 3
  Bool AutoPlay, LoopPlay;
  int32_t ElementNum;
  char* pstElementsBuf;  // the caller's buffer with the elements (see ElementHeader)
  uint32_t ElementsBufLen;
  uint8_t Reserved[128];
};
static_assert(sizeof(NET_PROGRAMME_WINDOW_INFO_EX) == 208);
struct NET_ORDINARY_PROGRAMME_INFO_EX {
  Bool TempletState;
  char Description[128];
  uint32_t CanvasWidth, CanvasHeight;
  int32_t WindowNum;
  NET_PROGRAMME_WINDOW_INFO_EX Windows[16];
};
// A programme that can also be an advertisement (a logo or a bar). The windows can have any position on a canvas.
struct NET_PROGRAMME_INFO_EX {
  char ProgrammeName[64], ProgrammeID[64];
  Bool Enable;
  int32_t Kind;  // 0 logo, 1 bar, 2 ordinary, -1 any other or if ProgrammeType is missing
  NET_AD_LOGO_INFO Logo;
  NET_AD_BAR_INFO Bar;
  NET_ORDINARY_PROGRAMME_INFO_EX Ordinary;
  uint8_t Reserved[640];
};
static_assert(sizeof(NET_PROGRAMME_INFO_EX) == 5256);
// To read an ordinary programme, each of the 16 windows needs a buffer, and its ElementsBufLen must be above 0.
// Otherwise the function returns false.
bool Map(Fields f, NET_PROGRAMME_INFO_EX& r);

struct NET_PROGRAMME_BRIEF_INFO {
  char ProgrammeName[64], ProgrammeID[64];
  int32_t ProgrammeType;  // the number in the JSON (0 or 1) plus 1; 0 if missing or invalid
  Bool Enable, TempletState;
  uint8_t Reserved[512];
};
static_assert(sizeof(NET_PROGRAMME_BRIEF_INFO) == 652);

// The parameters of requests and replies. The library has no request classes for the following records; applications
// define their own classes (zqprotocolstack/request.h).

struct NET_IN_PROGRAMME_ID {
  uint32_t dwSize;
  char ProgrammeID[64];
};
using NET_OUT_PROGRAMME_ID = NET_IN_PROGRAMME_ID;
void Map(Fields f, NET_IN_PROGRAMME_ID& r);

template <class Programme> struct ProgrammeToAdd {
  uint32_t dwSize;
  Programme info;
};
using NET_IN_PROGRAMME = ProgrammeToAdd<NET_PROGRAMME_INFO>;
using NET_IN_PROGRAMME_EX = ProgrammeToAdd<NET_PROGRAMME_INFO_EX>;
template <class Programme> void Map(Fields f, ProgrammeToAdd<Programme>& r) { f("info", r.info); }
// These functions write the parameters of the request that changes an existing programme: the one whose ID is
// info.ProgrammeID.
void PacketProgrammeWithId(Fields f, NET_IN_PROGRAMME& r);
void PacketProgrammeExWithId(Fields f, NET_IN_PROGRAMME_EX& r);

struct NET_OUT_PROGRAMME {
  uint32_t dwSize;
  NET_PROGRAMME_INFO Programme;
};
void Map(Fields f, NET_OUT_PROGRAMME& r);
struct NET_OUT_PROGRAMME_EX {
  uint32_t dwSize;
  NET_PROGRAMME_INFO_EX Programme;
};
bool Map(Fields f, NET_OUT_PROGRAMME_EX& r);

struct NET_OUT_PROGRAMME_LIST {
  uint32_t dwSize;
  int32_t capacity, count;
  NET_PROGRAMME_INFO* infos;  // the caller's array
};
void Map(Fields f, NET_OUT_PROGRAMME_LIST& r);
struct NET_OUT_PROGRAMME_LIST_EX {
  uint32_t dwSize;
  int32_t capacity, count;
  NET_PROGRAMME_INFO_EX* infos;  // the caller's array
};
bool Map(Fields f, NET_OUT_PROGRAMME_LIST_EX& r);
struct NET_OUT_PROGRAMME_BRIEF_LIST {
  uint32_t dwSize;
  int32_t count;
  NET_PROGRAMME_BRIEF_INFO infos[32];
};
void Map(Fields f, NET_OUT_PROGRAMME_BRIEF_LIST& r);
struct NET_IN_PROGRAMME_ID_LIST {
  uint32_t dwSize;
  int32_t count;
  char ProgrammeIDList[32][64];
};
void Map(Fields f, NET_IN_PROGRAMME_ID_LIST& r);

// Reads up to `capacity` members of an object into `items`, sorted by name. Returns false if reading one of them fails.
template <class T> bool ReadInfos(Fields infos, T* const& items, const int32_t& capacity, int32_t& count) {
  infos.preserve(items, capacity);
  const int32_t sent = items && infos.isObject() ? int32_t(infos.size()) : 0;
  if constexpr (HasDwSize<T>)
    if (items && capacity > 0) Fields::ClearInvalidSizes(items, TypeOf<T>, size_t(capacity));
  int32_t n = 0;
  for (; n < sent && n < capacity; ++n)
    if (!infos[infos.keyAt(n)].mapCallersRecord(items, TypeOf<T>, size_t(n))) return false;
  count = n;
  return true;
}

}  // namespace Quorin
