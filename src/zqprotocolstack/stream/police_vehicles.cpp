/*
 * Reads pushed police records: the Url comes from the event itself, the record and its alert from
 * the nested PoliceVehicleData object.
 */
#include "zqprotocolstack/stream/police_vehicles.h"

#include "zqprotocolstack/stream/stream.h"

namespace Quorin::Stream {

static void Map(Fields f, PoliceVehicleData& r) {
  const Fields data = f["PoliceVehicleData"];
  f("Url", r.Url);
  // Without data no alert is mapped, so readers must check Alert before using it.
  if (!data.isNull()) Map(data, r.Alert);
  MapPoliceVehicleRecord(data, r, true);
}

void Map(Fields f, PoliceVehicleDataPush& r) {
  MapEvent(f, r);
  Map(f, r.Data);
}

void Map(Fields f, VehicleTriggerMode& r) {
  MapEvent(f, r);
  MapTimeWithMs(f["StartTime"], r.StartTime);
  MapTimeWithMs(f["StopTime"], r.StopTime);
  Map(f, r.Data);
}

extern const Rows<AlarmType> PoliceVehicleAlarms = {
    {13543, TypeOf<VehicleTriggerMode>},
    {13544, TypeOf<PoliceVehicleDataPush>},
};

}  // namespace Quorin::Stream
