#include "zqprotocolstack/events/services.h"

#include "zqprotocolstack/events/scene_event.h"
#include "zqprotocolstack/records/face.h"
#include "zqprotocolstack/records/x_ray.h"

namespace Quorin {

void Map(Fields f, DEV_EVENT_AI_PICK_DETECT_INFO& r) {
  MapEvent(f, r);
  f("Content", r.Content);
}

static void Map(Fields f, DEV_EVENT_CONSUMPTION_EVENT_INFO::Image& r) {
  f.inRange("Type", r.Type, 0, 5, -1);
  f("Offset", r.Offset);
  f("Length", r.Length);
  f("Width", r.Width);
  f("Height", r.Height);
}

void Map(Fields f, DEV_EVENT_CONSUMPTION_EVENT_INFO& r) {
  MapEvent(f, r);
  f("RecNo", r.RecNo);
  f("BlockId", r.BlockId);
  f("Type", r.Type, ",Entry,Exit");
  f.inRange("Status", r.Status, 0, 1, -1);
  f.inRange("CardType", r.CardType, 0, 19, -1);
  f.inRange("UserType", r.UserType, 0, 8, -1);
  f("CardStatus", r.CardStatus);
  f.inRange("Method", r.Method, 1, 48, 0);
  f("CardNo", r.CardNo);
  f("ReaderID", r.ReaderID);
  f("UserID", r.UserID);
  f("ErrorCode", r.ErrorCode);
  f("SnapURL", r.SnapURL);
  f("Similarity", r.Similarity);
  f.inRange("EventType", r.EventType, 0, 3, -1);
  f("ConsumptionAmount", r.ConsumptionAmount);
  f("RechargeAmount", r.RechargeAmount);
  f("TransactionSerialNumber", r.TransactionSerialNumber);
  f("ImageInfo", r.ImageInfo, r.ImageInfoNum);
  f("LastTransactionSerialNumber", r.LastTransactionSerialNumber);
}

void Map(Fields f, DEV_EVENT_OXYGEN_CYLINDER_DETECTION_INFO& r) { MapSceneEvent(f, r); }

static void Map(Fields f, DEV_EVENT_XRAY_UNPACKING_CHECK_INFO::Image& r) {
  f("ImageType", r.ImageType);
  f("Offset", r.Offset);
  f("Length", r.Length);
}

void Map(Fields f, DEV_EVENT_XRAY_UNPACKING_CHECK_INFO& r) {
  MapEvent(f, r);
  const Fields check = f["CheckInfo"], identity = check["IdentityInfo"], contraband = check["ContrabandClass"];
  if (check.isNull()) return;
  check("UTC", r.CheckUTC);
  check("UTCMS", r.CheckUTCMS);
  check("PackageTag", r.PackageTag);
  check("RelatedImage", r.RelatedImage, r.RelatedImageNum);
  identity("CitizenName", r.CitizenName);
  identity("Sex", r.Sex, GenderNames);
  identity("CitizenIDNo", r.CitizenIDNo);
  identity("Age", r.Age);
  contraband.list(r.ContrabandClass, r.ContrabandClassNum, XRayObjectTypeNames);
  for (int i = 0; i < r.ContrabandClassNum; ++i)
    if (!r.ContrabandClass[i]) Map(contraband[i], r.OtherContraband[i].Text);
  check.inRange("ProcessMode", r.ProcessMode, 0, 5, -1);
  check("Checker", r.Checker);
  check("AlarmLocation", r.AlarmLocation);
  check("AlarmTime", r.AlarmTime);
}

void Map(Fields f, DEV_EVENT_SNAP_TASK_INFO& r) {
  MapEvent(f, r);
  f("CameraID", r.CameraID);
  f("TaskID", r.TaskID);
}

void Map(Fields f, DEV_EVENT_DOOR_STATE_DETECTION_INFO& r) {
  MapSceneEvent(f, r);
  f("RuleId", r.RuleId);
  f("AlarmType", r.AlarmType);
  f["DoorStateAbnormal"]("DSTimeSection", r.DSTimeSection);
  f["DoorStateAbnormal"]("DoorState", r.DoorState);
  f["OpenDoorAbnormal"]("ODTimeSection", r.ODTimeSection);
  f["OpenDoorAbnormal"]("LongTime", r.LongTime);
}

void Map(Fields f, DEV_EVENT_USER_MANAGER_FOR_QK_SDK_INFO& r) {
  MapEvent(f, r);
  f("UserID", r.UserID);
  f("UserName", r.UserName);
  f("UserType", r.UserType, -1);
  f("UseTime", r.UseTime);
  f("Authority", r.Authority);
  f("TimeSections", r.TimeSections, r.TimeSectionsNum);
  f("ValidTo", r.ValidTo);
  f("SpecialDaysSchedule", r.SpecialDaysSchedule, r.SpecialDaysScheduleNum);
  f("Type", r.Type);
  f("Password", r.Password);
  f("FaceList", r.FaceList, r.FaceListNum);
  f("CardList", r.CardList, r.CardListNum);
  f("FingerList", r.FingerList, r.FingerListNum);
  f("DelAllUser", r.DelAllUser);
  f("ValidFrom", r.ValidFrom);
  f("SN", r.SN);
  f("UserCount", r.UserCount);
  f("FingerCount", r.FingerCount);
  f("FaceCount", r.FaceCount);
  f("CardCount", r.CardCount);
  f("ImageInfo", r.ImageInfo, r.ImageInfoNum);
  f("UserID", r.WholeUserID);
}

void Map(Fields f, DEV_EVENT_REFUELING_GUN_PERSON_INFO& r) {
  MapSceneEvent(f, r);
  f("UserName", r.UserName);
  f("Type", r.Type);
  f("Sex", r.Sex);
  f("AgeSeg", r.AgeSeg);
}

void Map(Fields f, DEV_EVENT_HOSPITAL_APPRAISE_INFO& r) {
  MapEvent(f, r);
  MapAppraisal(f, r);
}

static void Map(Fields f, DEV_EVENT_INFUSION_DETECTION_INFO::Drip& r) {
  f("ObjectID", r.ObjectID);
  f("RelativeID", r.RelativeID);
  f("ObjectType", r.ObjectType);
  f("Category", r.Category);
  f.plusOne("CategoryType", r.CategoryType);
  f("RemainPercent", r.RemainPercent);
  f.exactly("BoundingBox", r.BoundingBox);
  f["Image"]("IndexInData", r.ImageIndexInData, -1);
}

void Map(Fields f, DEV_EVENT_INFUSION_DETECTION_INFO& r) { MapSceneEvent(f, r); }

extern const Rows<EventType> ServiceEvents = {
    {888, TypeOf<DEV_EVENT_AI_PICK_DETECT_INFO>},
    {897, TypeOf<DEV_EVENT_CONSUMPTION_EVENT_INFO>},
    {899, TypeOf<DEV_EVENT_OXYGEN_CYLINDER_DETECTION_INFO>},
    {900, TypeOf<DEV_EVENT_XRAY_UNPACKING_CHECK_INFO>},
    {902, TypeOf<DEV_EVENT_SNAP_TASK_INFO>},
    {1060, TypeOf<DEV_EVENT_DOOR_STATE_DETECTION_INFO>},
    {1089, TypeOf<DEV_EVENT_USER_MANAGER_FOR_QK_SDK_INFO>},
    {1117, TypeOf<DEV_EVENT_REFUELING_GUN_PERSON_INFO>},
    {1155, TypeOf<DEV_EVENT_HOSPITAL_APPRAISE_INFO>},
    {1213, TypeOf<DEV_EVENT_INFUSION_DETECTION_INFO>},
};

}  // namespace Quorin
