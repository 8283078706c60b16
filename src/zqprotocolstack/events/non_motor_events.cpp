#include "zqprotocolstack/events/non_motor_events.h"

#include "zqprotocolstack/events/pictures.h"
#include "zqprotocolstack/records/colors.h"

namespace Quorin {

void Map(Fields f, DEV_EVENT_TRAFFIC_NON_MOTOR_IN_MOTOR_ROUTE_INFO& r) {
  MapTrafficEvent(f, r);
  const EventContext& event = EventOf(f);
  r.Common.Action = uint32_t(event.Action);
  if (event.Header) CopyText(event.Header->RecordFile, r.RecordFile);
  CopyText(event.FilePath, r.FilePath);
}

void Map(Fields f, DEV_EVENT_NON_MOTOR_DETECT_INFO& r) {
  MapEvent(f, r);
  f("Class", r.Class, SceneClassNames);
  f["Image"]("Offset", r.Offset);
  f["Image"]("Length", r.Length);
  f("NumOfCycling", r.NumOfCycling);
  f("NonMotorColor", r.NonMotorColor, ObjectColorNames);
  f("Sex", r.Sex, GenderNames);
  f("Age", r.Age);
  f("Helmet", r.Helmet);
  f("Call", r.Call);
  f("Hat", r.Hat);
  f("Bag", r.Bag);
  f("CarrierBag", r.CarrierBag);
  f("Umbrella", r.Umbrella);
  f("Glasses", r.Glasses);
  f("Mask", r.Mask, ",Unwear,Wear");
  f("Emotion", r.Emotion, EmotionNames);
  f("UpClothes", r.UpClothes);
  f("DownClothes", r.DownClothes);
  f("UpperBodyColor", r.UpperBodyColor, ObjectColorNames);
  f("LowerBodyColor", r.LowerBodyColor, ObjectColorNames);
  f("Category", r.Category, ",Tricycle,Motorcycle");
  f("DirectionStatsResult", r.DirectionStatsResult);
}

static void Map(Fields f, RiderOffenceHead& r) {
  MapGroup(f);
  MapVehicleEvent(f, r);
  r.Common.Action = uint32_t(EventOf(f).Action);
  f("PresetID", r.PresetID);
}

void Map(Fields f, DEV_EVENT_TRAFFIC_NON_MOTOR_OVERLOAD_INFO& r) {
  Map(f, static_cast<RiderOffenceHead&>(r));
  CopyText(EventOf(f).FilePath, r.FilePath);
}

void Map(Fields f, DEV_EVENT_TRAFFIC_NON_MOTOR_HOLD_UMBRELLA_INFO& r) {
  MapGroup(f);
  MapVehicleEvent(f, r);
  f("PresetID", r.PresetID);
}

extern const Rows<EventType> NonMotorEvents = {
    {28, TypeOf<DEV_EVENT_TRAFFIC_NON_MOTOR_IN_MOTOR_ROUTE_INFO>},
    {574, TypeOf<DEV_EVENT_NON_MOTOR_DETECT_INFO>},
    {587, TypeOf<DEV_EVENT_TRAFFIC_NON_MOTOR_OVERLOAD_INFO>},
    {588, TypeOf<DEV_EVENT_TRAFFIC_NON_MOTOR_WITHOUT_SAFEHAT_INFO>},
    {596, TypeOf<DEV_EVENT_TRAFFIC_NON_MOTOR_HOLD_UMBRELLA_INFO>},
};

}  // namespace Quorin
