#include "zqprotocolstack/devices/attachments.h"

#include "Json/value.h"

namespace Quorin {

void Map(Fields f, NET_IN_CONTROL_THERMO_SENSOR& r) {
  f("Channel", r.nChannel);
  f("State", r.nState);
}

bool Map(Fields f, NET_OUT_ALARM_BOX_CAPS& r) {
  const Fields caps = f["Caps"];
  caps("maxBoxNumber", r.maxBoxNumber);
  caps("maxInputPerBox", r.maxInputPerBox);
  caps("maxOutputPerBox", r.maxOutputPerBox);
  return !caps.isNull();
}
void Map(Fields f, NET_ALARM_BOX_VIDEO_STATUS& r) { f("state", r.nState, r.nStateNum); }
void Map(Fields f, NET_OUT_ICCARD_GET_DRIVER_INFO& r) {
  const Fields info = f["info"];
  MapUtcSeconds(info["Time"], r.Time);
  info("DriverName", r.DriverName);
  info("DriverID", r.DriverID);
  info("CertificateID", r.CertificateID);
  info("Organize", r.Organize);
  MapUtcSeconds(info["UsefulLife"], r.UsefulLife);
  info("DriverCode", r.DriverCode);
  info("Type", r.Type, ",Signin,Signout");
}
void Map(Fields f, NET_OUT_ICCARD_GET_VEHICLE_INFO& r) {
  MapUtcSeconds(f["UTC"], r.UTC);
  f("Plate", r.Plate);
  f("PlateType", r.PlateType);
  f("DriverCode", r.DriverCode);
  f("DriverID", r.DriverID);
  f("VehicleVIN", r.VehicleVIN);
  f("PulseFactor", r.PulseFactor);
}

void Map(Fields f, NET_OUT_ICR_STATE& r) {
  f["info"]("State", r.State, -1);
  f["info"]("Type", r.Type, ",Normal,IR,CPL");
}

void Map(Fields f, NET_HUMAN_INPUT& r) {
  f("Type", r.Type);
  f("Message", r.Message);
  f("Param1", r.Param1);
  f("Param2", r.Param2);
}

void Map(Fields f, NET_REGULATOR_ALARM_SUPPORT& r) { f["regulatorAlarm"]("Support", r.bSupport); }

}  // namespace Quorin
