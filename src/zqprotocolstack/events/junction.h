// What the event and the alarm of a vehicle at a junction share.
#pragma once
#include "zqprotocolstack/events/traffic_event.h"
#include "zqprotocolstack/records/vehicle.h"

namespace Quorin {

// One entry of the CardInfo list that MapJunction reads together with its count.
struct JunctionCard {
  char CardNumber[36];
  uint8_t Reserved[32];
};
void Map(Fields f, JunctionCard& r);

// Expects the value of Breaking itself, not the event around it, and gives its result through
// mask.
void MapOffences(Fields f, uint32_t& mask);

// A template so that the event and the alarm are read by the same keys. T needs every member named
// here, or the build fails.
template <class T> void MapJunction(Fields f, T& r) {
  MapTrafficEvent(f, r);
  f("MainSeat", r.MainSeat, SafeBeltStateNames);
  f("SlaveSeat", r.SlaveSeat, SafeBeltStateNames);
  f("VehicleDirection", r.VehicleDirection, AnyCase(",Head,Tail"));
  f("JunctionDirection", r.JunctionDirection, AnyCase(",Obverse,Reverse"));
  f("OpenStrobeState", r.OpenStrobeState, StrobeStateNames);
  f("LightState", r.LightState);
  MapOffences(f["Breaking"], r.Breaking);
  f.ifPresent("RedLightUTC", r.RedLightUTC);
  // The milliseconds have a key of their own, so they are stored after RedLightUTC is read as a
  // whole, which could otherwise overwrite them.
  f("RedLightUTCMS", r.RedLightUTC.Millisecond);
  f("CardInfo", r.CardInfo, r.CardInfoNum);
  f.ifPresent("Custom", r.Custom);
  // These lines add to Custom from keys outside it, so they come after Custom itself is read.
  f["CbirFeature"]("Offset", r.Custom.featureOffset);
  f["CbirFeature"]("Length", r.Custom.featureLength);
  f("VehicleHeadDirection", r.Custom.vehicleHeadDirection);
  f.strict("TriggerType", r.TriggerType);
  f.natural("TextSource", r.TextSource);
  f("SerialNo", r.SerialNo);

  const Fields rider = f["NonMotorFeature"];
  // Records whether a rider was sent at all; the reads below run either way.
  r.HasNonMotorFeature = !rider.isNull();
  rider("Bag", r.Bag);
  rider("Umbrella", r.Umbrella);
  rider("CarrierBag", r.CarrierBag);
  rider("Hat", r.Hat);
  rider("Helmet", r.Helmet);
  rider("Sex", r.Sex, GenderNames);
  rider("Age", r.Age);
  rider("UpperBodyColor", r.UpperBodyColor);
  rider("LowerBodyColor", r.LowerBodyColor);
  rider("UpClothes", r.UpClothes);
  rider("DownClothes", r.DownClothes);
}

}  // namespace Quorin
