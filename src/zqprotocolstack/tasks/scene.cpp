#include "zqprotocolstack/tasks/scene.h"

namespace Quorin {

static void Map(Fields f, ANALYSE_TASK_LANE& r) {
  constexpr Names Lines = ",WhiteSolid,WhiteDotted,Yellow,UpSolidDownDotted,UpDottedDownSolid";
  f("Enable", r.Enable);
  f("Number", r.Number);
  f("LeftLine", r.LeftLine, r.LeftLineNum);
  f("LeftLineType", r.LeftLineType, Lines);
  f("RightLine", r.RightLine, r.RightLineNum);
  f("RightLineType", r.RightLineType, Lines);
}
static void Map(Fields f, ANALYSE_TASK_STAFF& r) {
  f("Type", r.Type, ",Horizontal,Vertical,Any,Cross");
  f("Start", r.Start);
  f("End", r.End);
  f("Length", r.Length);
}
static void Map(Fields f, ANALYSE_TASK_CALIBRATE_AREA& r) {
  f("Area", r.Area, r.AreaNum);
  f("Staffs", r.Staffs, r.StaffsNum);
}
static bool IsEmpty(const ANALYSE_TASK_CALIBRATE_AREA& r) { return !uint32_t(r.AreaNum) && !r.StaffsNum; }
static void Map(Fields f, ANALYSE_TASK_OBJECT_AREA& r) {
  f("Area", r.Area, r.AreaNum);
  MapNameIfAny(f, "Type", r.Type, ",SignalLight,LEDScreen");
}

void Map(Fields f, ANALYSE_TASK_GLOBAL& r) {
  f("Lanes", r.Lanes, r.LanesNum);
  MapFilled(f, "CalibrateArea", r.CalibrateArea, r.CalibrateAreaNum);
  f("ObjectArea", r.ObjectArea, r.ObjectAreaNum);
}

void Map(Fields f, ANALYSE_TASK_MODULE& r) {
  f("SizeFilter", r.SizeFilter);
  MapFilled(f, "ExcludeRegion", r.ExcludeRegion, r.ExcludeRegionNum);
}

}  // namespace Quorin
