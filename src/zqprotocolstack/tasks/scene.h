// The scene that an analysis task watches: lanes, measuring staffs, fixed objects, regions to ignore, and the size of
// the objects to look for.
#pragma once
#include "zqprotocolstack/tasks/rules/rule.h"

namespace Quorin {

struct ANALYSE_TASK_LANE {
  int32_t Enable, Number;
  Point16 LeftLine[20];
  CountOrNone LeftLineNum;
  int32_t LeftLineType;  // 1 white solid, 2 white dotted, 3 yellow, 4 solid above dotted, 5 dotted above solid
  Point16 RightLine[20];
  CountOrNone RightLineNum;
  int32_t RightLineType;  // 1 white solid, 2 white dotted, 3 yellow, 4 solid above dotted, 5 dotted above solid
  uint8_t Reserved[1024];
};

struct ANALYSE_TASK_STAFF {
  Point16 Start, End;
  float Length;
  int32_t Type;  // 1 horizontal, 2 vertical, 3 any, 4 cross
};
struct ANALYSE_TASK_CALIBRATE_AREA {
  int32_t StaffsNum;
  ANALYSE_TASK_STAFF Staffs[32];
  Point16 Area[20];
  CountOrNone AreaNum;
  uint8_t Reserved[1024];
};

struct ANALYSE_TASK_OBJECT_AREA {
  int32_t AreaNum;
  PointU32 Area[20];
  int32_t Type;  // 1 signal light, 2 LED screen
  uint8_t Reserved[1024];
};
static_assert(sizeof(ANALYSE_TASK_OBJECT_AREA) == 1192);

struct ANALYSE_TASK_GLOBAL {
  int32_t LanesNum;
  ANALYSE_TASK_LANE Lanes[8];
  int32_t CalibrateAreaNum;
  ANALYSE_TASK_CALIBRATE_AREA CalibrateArea[32];
  ANALYSE_TASK_OBJECT_AREA* ObjectArea;  // the caller's array, with `ObjectAreaNum` elements
  CountOrNone ObjectAreaNum;
  uint8_t Reserved[1012];
};
void Map(Fields f, ANALYSE_TASK_GLOBAL& r);

struct ANALYSE_TASK_MODULE {
  NET_SIZE_FILTER_INFO SizeFilter;
  NET_EXCLUDE_REGION_INFO ExcludeRegion[10];
  CountOrNone ExcludeRegionNum;
  uint8_t Reserved[1020];
};
void Map(Fields f, ANALYSE_TASK_MODULE& r);

}  // namespace Quorin
