// Window layouts that users define themselves. The library has no request classes for these records; applications
// define their own classes (zqprotocolstack/request.h).
#pragma once
#include "Mapping/fields.h"
#include "Mapping/points.h"

namespace Quorin {

struct NET_WINDOW_LAYOUT_WINDOW {
  Rect64 rect;
  int32_t logicChannel, zOrder;
  uint8_t Reserved[64];
};
struct NET_WINDOW_LAYOUT_INFO {
  char name[128];
  CountOrNone windowsNum;
  uint8_t Reserved1[4];
  NET_WINDOW_LAYOUT_WINDOW windows[64];
  uint8_t Reserved2[64];
};

struct NET_IN_ADD_WINDOW_LAYOUTS {
  uint32_t dwSize;
  CountOrNone infoNum;
  NET_WINDOW_LAYOUT_INFO info[64];
};
void Map(Fields f, NET_IN_ADD_WINDOW_LAYOUTS& r);
struct AddedWindowLayout {
  int32_t mode;  // the number of the layout
  int32_t returnCode;
};
struct NET_OUT_ADD_WINDOW_LAYOUTS {
  uint32_t dwSize;
  int32_t resNum;
  AddedWindowLayout res[64];
};
void Map(Fields f, NET_OUT_ADD_WINDOW_LAYOUTS& r);

struct NET_IN_DELETE_WINDOW_LAYOUTS {
  uint32_t dwSize;
  CountOrNone modeNum;
  int32_t mode[64];
};
void Map(Fields f, NET_IN_DELETE_WINDOW_LAYOUTS& r);
struct NET_WINDOW_LAYOUT_RETURN_CODES {  // the reply when layouts are deleted or modified
  uint32_t dwSize;
  int32_t returnCodeNum, returnCode[64];
};
void Map(Fields f, NET_WINDOW_LAYOUT_RETURN_CODES& r);

struct NET_WINDOW_LAYOUTS {
  uint32_t dwSize;
  CountOrNone infoNum;
  int32_t mode[64];
  NET_WINDOW_LAYOUT_INFO info[64];
};
void Map(Fields f, NET_WINDOW_LAYOUTS& r);  // for writing the layouts to modify, and for reading the existing layouts

struct NET_IN_QUERY_WINDOW_LAYOUTS {
  uint32_t dwSize;
  int32_t count;
};
void Map(Fields f, NET_IN_QUERY_WINDOW_LAYOUTS& r);

}  // namespace Quorin
