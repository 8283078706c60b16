/*
 * Turns the JSON of prison and hospital events into fixed C records. WardEvents ties the name of
 * an event to a record type, and the Map overload for that type fills the record from the Fields
 * it is given. Such a Map first leaves the members that events have in common to MapSceneEvent or
 * MapEvent, and then reads the ones that only its own record has. Rows with SceneOnly get by with
 * the common part.
 */
#include "zqprotocolstack/events/people/wards.h"

namespace Quorin {

static void Map(Fields f, DEV_EVENT_PRISONERRISE_INFO& r) {
  MapSceneEvent(f, r);
  // The UUID is inside the JSON's Object, but the record keeps it outside its own Object member,
  // so it needs a separate read.
  f["Object"]("SerialUUID", r.SerialUUID);
  f("InitialUTC", r.InitialUTC);
}

// Not static like its neighbours, because the header declares it for use in other files.
void Map(Fields f, PersonTemperature& r) {
  f("ObjectID", r.ObjectID);
  f("BoundingBox", r.BoundingBox);
  f("HighTemp", r.HighTemp);
  f("TempUnit", r.TempUnit);
  f("IsOverTemp", r.IsOverTemp);
  f("IsUnderTemp", r.IsUnderTemp);
  f("Offset", r.Offset);
  f("Length", r.Length);
  f.inRange("IsMask", r.IsMask, 1, 2, 0);
  f("TherBoundingBox", r.TherBoundingBox);
  f("Age", r.Age);
  // A name is stored as its position in the list. The empty first name takes up 0, so Man is 1 and
  // Woman is 2.
  f("Sex", r.Sex, ",Man,Woman");
  f("IndexInData", r.IndexInData, -1);
}

static void Map(Fields f, DEV_EVENT_ANATOMYTEMPDETECT_INFO& r) {
  MapSceneEvent(f, r);
  f("ManTempInfo", r.ManTempInfo);
  f("VisSceneImage", r.VisSceneImage);
  f("ThermalSceneImage", r.ThermalSceneImage);
  f("EventRelevanceID", r.EventRelevanceID);
  f("IsFaceRecognition", r.IsFaceRecognition);
}

static void Map(Fields f, DEV_EVENT_PERSON_TRANS_DETECTION_INFO& r) {
  MapEvent(f, r);
  f("Violation", r.Violation, r.ViolationNum);
}

static void Map(Fields f, DEV_EVENT_PASS_WINDOW_DELIVERY_INFO& r) {
  MapSceneEvent(f, r);
  f("DeliveryRegion", r.DeliveryRegion, r.DeliveryRegionNum);
  f["SceneImage"]("IndexInData", r.SceneImageIndexInData, -1);
}

static void Map(Fields f, DEV_EVENT_HOSPITAL_TALK_CONTROL_INFO& r) {
  MapEvent(f, r);
  f("CitizenName", r.CitizenName);
  f("CitizenIDNo", r.CitizenIDNo);
  f("PatientIdentity", r.PatientIdentity);
  f("Mode", r.Mode);
  f("Status", r.Status);
  f("CardType", r.CardType);
  f("ImageInfo", r.ImageInfo, r.ImageInfoNum);
}

static void Map(Fields f, DEV_EVENT_HOSPITAL_APPRAISE_INFO& r) {
  MapEvent(f, r);
  MapAppraisal(f, r);
}

// Reads one drip, that is, one element of the record's Objects. The record itself has no Map here.
static void Map(Fields f, DEV_EVENT_INFUSION_DETECTION_INFO::Drip& r) {
  f("ObjectID", r.ObjectID);
  f("RelativeID", r.RelativeID);
  f("ObjectType", r.ObjectType);
  f("Category", r.Category);
  // The shift by one leaves 0 free to mean missing: a 0 in the JSON is stored as 1.
  f.plusOne("CategoryType", r.CategoryType);
  f("RemainPercent", r.RemainPercent);
  f("BoundingBox", r.BoundingBox);
  f["Image"]("IndexInData", r.ImageIndexInData, -1);
}

// A const at namespace scope is local to its file by default; extern makes the table visible to
// the others.
extern const Rows<EventType> WardEvents = {
    {"PrisonerRiseDetection", TypeOf<DEV_EVENT_PRISONERRISE_INFO>},
    {"GetOutBedDetection", TypeOf<DEV_EVENT_GETOUTBED_INFO>},
    {"AnatomyTempDetect", TypeOf<DEV_EVENT_ANATOMYTEMPDETECT_INFO>},
    {"PersonTransDetection", TypeOf<DEV_EVENT_PERSON_TRANS_DETECTION_INFO>},
    {"PassWindowDelivery", TypeOf<DEV_EVENT_PASS_WINDOW_DELIVERY_INFO>},
    {"HospitalTalkControl", TypeOf<DEV_EVENT_HOSPITAL_TALK_CONTROL_INFO>},
    {"HospitalAppraise", TypeOf<DEV_EVENT_HOSPITAL_APPRAISE_INFO>},
    {"PrisonerStandRiseDetection", SceneOnly<DEV_EVENT_PRISONER_STAND_RISE_DETECTION_INFO>},
    {"PrisonerKeyPeoRiseDetection", SceneOnly<DEV_EVENT_PRISONER_KEY_PEO_RISE_DETECTION_INFO>},
    {"InfusionDetection", SceneOnly<DEV_EVENT_INFUSION_DETECTION_INFO>},
};

}  // namespace Quorin
