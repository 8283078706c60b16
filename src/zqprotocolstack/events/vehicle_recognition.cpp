#include "zqprotocolstack/events/vehicle_recognition.h"

#include "zqprotocolstack/events/traffic_event.h"

namespace Quorin {

using Recognition = DEV_EVENT_VEHICLE_RECOGNITION_INFO;

void Map(Fields f, CarCandidate& r) {
  const Fields car = f["Vehicle"];
  car("UID", r.UID);
  car("GroupID", r.GroupID);
  car("GroupName", r.GroupName);
  car("PlateNumber", r.PlateNumber);
  car("PlateCountry", r.PlateCountry);
  car("PlateType", r.PlateType);
  car("Type", r.Type);
  car("Brand", r.Brand);
  car("Serie", r.Serie);
  car("CarSeriesModelYearIndex", r.CarSeriesModelYearIndex);
  car("VehicleColor", r.VehicleColor);
  car("PlateColor", r.PlateColor);
  car("Name", r.Name);
  car("Sex", r.Sex, "Unknown,Male,Female");
  car("CertificateType", r.CertificateType, Names("Unknown,IC,Passport,Military").unknown(4));
  car("ID", r.ID);
  car("Country", r.Country);
  car("Province", r.Province);
  car("City", r.City);
  car("HomeAddress", r.HomeAddress);
  car("Email", r.Email);
  car("PhoneNo", r.PhoneNo);
  car("VehicleColorState", r.VehicleColorState);
  car("PlateColorState", r.PlateColorState);
  car("UUID", r.UUID);
  car("ModifyTime", r.ModifyTime);
  car("RegisterStorageTime", r.RegisterStorageTime);
  f("DifferentAttributres", r.DifferentAttributres, r.DifferentAttributresNum,
    ",Country,Brand,Type,VehicleColor,PlateColor");
  f("GroupType", r.GroupType, ",BlackListDB,WhiteListDB");
}

static void MapSeat(Fields face, Fields seat, Recognition::Seat& r) {
  Map(face, r.Face);
  seat("SunShade", r.SunShade);
  seat("DriverCalling", r.DriverCalling);
  seat("DriverSmoking", r.DriverSmoking);
  seat("SafeBelt", r.SafeBelt);
}

static void Map(Fields f, Recognition::Attachment& r) {
  f("Type", r.Type, ",Inspect,Pendant,Paperbox,Perfumebox");
  f("BoundingBox", r.BoundingBox);
}

void Map(Fields f, Recognition& r) {
  MapEvent(f, r);
  f.ifPresent("Object", r.Object);
  f.ifPresent("Vehicle", r.Vehicle);
  const Fields vehicle = f["Vehicle"];
  vehicle("Action", r.VehicleAction, ",Appear,Disappear");
  MapSeat(vehicle["MainFace"], vehicle["MainSeat"], r.MainSeat);
  MapSeat(vehicle["SlaveFace"], vehicle["SlaveSeat"], r.SlaveSeat);
  vehicle("VehicleAttachs", r.VehicleAttachs, r.VehicleAttachsNum);
  f["Object"]("Country", r.Country);
  f("CarCandidate", r.CarCandidate, r.CarCandidateNum);
  MapCommInfo(f["CommInfo"], r.CommInfo);
  f("SourceID", r.SourceID);
  f("GPS", r.GPS);
}

extern const Rows<EventType> VehicleRecognitionEvents = {{561, TypeOf<Recognition>}};

}  // namespace Quorin
