#include "zqprotocolstack/scada/points.h"

namespace Quorin {

static const Names ReadTypes = AnyCase(",,YC,YX,YT,YK");

bool Map(Fields f, NET_SCADA_POINT_VALUE_INFO& r) {
  if (f.isNull()) return false;
  f("Type", r.Type, ReadTypes);
  f("ID", r.ID);
  f("MeasuredVal", r.MeasuredVal);  // each value is stored as an integer and as a float, whatever the type
  f("MeasuredVal", r.MeasuredFloat);
  f("SetupVal", r.SetupVal);
  f("SetupVal", r.SetupFloat);
  f.inRange("Status", r.Status, 0, 6, -1);
  f("RecordTime", r.RecordTime);
  f("PointName", r.PointName);
  return true;
}

void Map(Fields f, NET_IN_SCADA_GET& r) {
  const Fields condition = f["condition"];
  condition("DeviceId", r.DeviceId);
  condition("ID", r.ID, r.IDNum);
  condition("IsHandle", r.IsHandle);
}

static void Map(Fields f, NET_SCADA_SET_POINT_INFO& r) {
  f.orNull("Type", r.Type, Names("All,YC,YX,YT,YK").from(1).omitUnnamed());
  f("ID", r.ID);
  f["SetupVal"].create();
  if (r.Type == 5) f("SetupVal", r.SetupVal);
  if (r.Type == 4) f("SetupVal", r.SetupFloat);
}
void Map(Fields f, NET_IN_SCADA_SET& r) {
  f("DeviceId", r.DeviceId);
  f("points", r.Points, r.PointNum);
}

void Map(Fields f, NET_SCADA_THRESHOLD_INFO& r) {
  if (f.reading()) f("Type", r.Type, ReadTypes);
  f("ID", r.ID);
  f("Threshold", r.Threshold);
  f("AbsoluteVal", r.AbsoluteVal);
  f("RelativeVal", r.RelativeVal);
  f.inRange("Status", r.Status, 0, 6, -1);
}
void Map(Fields f, NET_IN_SCADA_GETTHRESHOLD& r) {
  f["condition"]("DeviceId", r.DeviceId);
  f["condition"]("ID", r.ID, r.IDNum);
}
void Map(Fields f, NET_IN_SCADA_SETTHRESHOLD& r) {
  f("DeviceId", r.DeviceId);
  f("points", r.Points, r.PointNum);
}

void Map(Fields f, NET_IN_SCADA_GETATTRIBUTE& r) {
  f["condition"]("DeviceId", r.DeviceId);
  if (r.HasID) f["condition"]("ID", r.ID, r.IDNum);
}
void Map(Fields f, NET_SCADA_ATTRIBUTE_INFO& r) {
  const uint32_t options = f["DisplayOptions"].asUInt();
  f("SignalName", r.SignalName);
  f("Unit", r.Unit);
  f("Type", r.Type, ",All,YC,YX,YT,YK");
  f("ID", r.ID);
  f("StartDelay", r.StartDelay);
  f("StopDelay", r.StopDelay);
  f("Period", r.Period);
  f("Threshold", r.Threshold);
  f("AlarmWaveVal", r.AlarmWaveVal);
  f("AbsoluteVal", r.AbsoluteVal);
  f("RelativeVal", r.RelativeVal);
  f.inRange("Status", r.Status, 0, 6, -1);
  r.DisplayOption1 = options & 1;
  r.DisplayOption2 = options & 2;
  f("Valid", r.Valid);
  f("Delay", r.Delay);
  f("Describe", r.Describe);
}
void Map(Fields f, NET_OUT_SCADA_GETATTRIBUTE& r) { f.callersArray("info", r.Info, r.MaxInfoNum, r.InfoNum); }

}  // namespace Quorin
