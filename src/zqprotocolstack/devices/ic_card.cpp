#include "zqprotocolstack/devices/ic_card.h"

namespace Quorin {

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

}  // namespace Quorin
