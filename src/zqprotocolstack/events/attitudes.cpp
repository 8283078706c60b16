#include "zqprotocolstack/events/attitudes.h"

#include "zqprotocolstack/events/scene_event.h"

namespace Quorin {

void Map(Fields f, DEV_EVENT_TOUCH_ELECTROSTATIC_BALL_INFO& r) {
  MapSceneEvent(f, r);
  f("UpstairsLine", r.UpstairsLine, r.UpstairsLineNum);
  f("DownstairsLine", r.DownstairsLine, r.DownstairsLineNum);
}

void Map(Fields f, DEV_EVENT_GENERAL_ATTITUDE_DETECTION_INFO& r) {
  MapEvent(f, r);
  const Fields object = f["Object"];
  object("ObjectID", r.ObjectID);
  object("ObjectType", r.ObjectType);
  object("AttitudeType", r.AttitudeType);
  object("BoundingBox", r.BoundingBox);
  object("SerialUUID", r.SerialUUID);
  f["SceneImage"]("Offset", r.SceneImageOffset);
  f["SceneImage"]("Length", r.SceneImageLength);
}

void Map(Fields f, DEV_EVENT_PERSONNEL_COEXISTENCE_INFO& r) { MapSceneEvent(f, r); }

constexpr Names AttitudeNames =
    ",OneHand,Akimbo,HandSonHead,HandSonChest,HitWall,Bend,Sitting,Standing,SitDown,StandUp,OnTable,LookBack,Delivery,"
    "GazeAround,HandDownPeep,PickUp,HandUp,Write,WaveHand,HandPoseOk,Victory,Good,Help,TouchCulturalRelic,"
    "GeneralAction,InspectArms";

void Map(Fields f, DEV_EVENT_GENEAL_ATTITUDE_INFO& r) {
  MapSceneEvent(f, r);
  f("AttitudeType", r.AttitudeType, AttitudeNames);
  f("AlgorithmName", r.AlgorithmName);
  f("AlarmID", r.AlarmID);
  f("ActionName", r.ActionName);
  f("PersonAction", r.PersonAction);
}

void Map(Fields f, DEV_EVENT_CASH_BOX_STATE_INFO& r) {
  MapSceneEvent(f, r);
  f("State", r.State);
}

void Map(Fields f, DEV_EVENT_GESTURE_DETECTION_INFO& r) {
  MapEvent(f, r);
  f["GestureInfo"]("Type", r.GestureType);
  f["GestureInfo"]("Count", r.GestureCount);
}

void Map(Fields f, DEV_EVENT_PASS_WINDOW_DELIVERY_INFO& r) {
  MapSceneEvent(f, r);
  f("DeliveryRegion", r.DeliveryRegion, r.DeliveryRegionNum);
  f["SceneImage"]("IndexInData", r.SceneImageIndexInData, -1);
}

static void Map(Fields f, DEV_EVENT_RAILING_PASS_DETECTION_INFO::Climber& r) {
  f("ObjectType", r.ObjectType);
  f("BoundingBox", r.BoundingBox);
  f("ObjectID", r.ObjectID);
}

void Map(Fields f, DEV_EVENT_RAILING_PASS_DETECTION_INFO& r) {
  MapSceneEvent(f, r);
  f.all("DetectLine", r.DetectLine);
}

void Map(Fields f, DEV_EVENT_PHOTOGRAPH_DETECTION_INFO& r) {
  MapSceneEvent(f, r);
  f("DriverID", r.DriverID);
  f["Custom"]("GPS", r.GPS);
}

void Map(Fields f, DEV_EVENT_ATM_SMASH_DETECTION_INFO& r) { MapSceneEvent(f, r); }

void Map(Fields f, DEV_EVENT_PHONE_SECURITY_STICKER_DETECTION_INFO& r) { MapSceneEvent(f, r); }

extern const Rows<EventType> AttitudeEvents = {
    {898, TypeOf<DEV_EVENT_TOUCH_ELECTROSTATIC_BALL_INFO>},
    {901, TypeOf<DEV_EVENT_GENERAL_ATTITUDE_DETECTION_INFO>},
    {907, TypeOf<DEV_EVENT_PERSONNEL_COEXISTENCE_INFO>},
    {908, TypeOf<DEV_EVENT_GENEAL_ATTITUDE_INFO>},
    {909, TypeOf<DEV_EVENT_CASH_BOX_STATE_INFO>},
    {1029, TypeOf<DEV_EVENT_GESTURE_DETECTION_INFO>},
    {1059, TypeOf<DEV_EVENT_PASS_WINDOW_DELIVERY_INFO>},
    {1086, TypeOf<DEV_EVENT_RAILING_PASS_DETECTION_INFO>},
    {1116, TypeOf<DEV_EVENT_PHOTOGRAPH_DETECTION_INFO>},
    {1125, TypeOf<DEV_EVENT_ATM_SMASH_DETECTION_INFO>},
    {1137, TypeOf<DEV_EVENT_PHONE_SECURITY_STICKER_DETECTION_INFO>},
};

}  // namespace Quorin
