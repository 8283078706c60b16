// Infrared remote controls: templates with their keys, and the infrared boards of a device that use these templates.
#pragma once
#include "Mapping/types.h"

namespace Quorin {

struct InfraredKeyInfo {
  char Name[32], Text[64];
};
static_assert(sizeof(InfraredKeyInfo) == 96);

struct InfraredBoardTemplateInfo {
  uint32_t ID;
  char Name[64];
  int32_t Category;  // 0 recorder, 1 television
  CountOrNone KeyNum;
  InfraredKeyInfo Keys[128];
};
static_assert(sizeof(InfraredBoardTemplateInfo) == 12364);

struct InfraredBoardTemplateTable {  // "InfraredBoardTemplate"
  CountOrNone TemplateNum;
  InfraredBoardTemplateInfo Templates[16];
};
static_assert(sizeof(InfraredBoardTemplateTable) == 197828);

struct InfraredBoardInfo {
  uint32_t ID;
  char Name[64];
  int32_t Category;  // 0 recorder, 1 television
  uint32_t CommPort, TemplateID;
};
static_assert(sizeof(InfraredBoardInfo) == 80);

struct InfraredBoardTable {  // "InfraredBoard"
  CountOrNone BoardNum;
  InfraredBoardInfo Boards[16];
};
static_assert(sizeof(InfraredBoardTable) == 1284);

}  // namespace Quorin
