#include "zqprotocolstack/events/posture.h"

#include "zqprotocolstack/events/scene_event.h"

namespace Quorin {

void Map(Fields f, DEV_EVENT_PRISONERRISE_INFO& r) {
  MapSceneEvent(f, r);
  f["Object"]("SerialUUID", r.SerialUUID);
  f("InitialUTC", r.InitialUTC);
}

void Map(Fields f, DEV_EVENT_GETOUTBED_INFO& r) { MapSceneEvent(f, r); }

void Map(Fields f, DEV_EVENT_IVS_CLIMB_INFO& r) {
  MapSceneEvent(f, r);
  f("DetectLine", r.DetectLine);
}

void Map(Fields f, DEV_EVENT_LEAVE_DETECTION_INFO& r) {
  MapSceneEvent(f, r);
  f("TriggerMode", r.TriggerMode, ",NoPerson,Leave,Static,OutPersonLimit,NoMoving,OnTable");
  f.plusOne("State", r.State);
  f("UserName", r.UserName);
}

extern const Rows<EventType> PostureEvents = {
    {286, TypeOf<DEV_EVENT_PRISONERRISE_INFO>},    {296, TypeOf<DEV_EVENT_IVS_CLIMB_INFO>},
    {297, TypeOf<DEV_EVENT_LEAVE_DETECTION_INFO>}, {341, TypeOf<DEV_EVENT_GETOUTBED_INFO>},
    {342, TypeOf<DEV_EVENT_PATROL_INFO>},          {343, TypeOf<DEV_EVENT_ONDUTY_INFO>},
};

}  // namespace Quorin
