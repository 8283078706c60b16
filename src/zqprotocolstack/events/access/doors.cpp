#include "zqprotocolstack/events/access/doors.h"

#include <algorithm>

#include "Json/value.h"
#include "zqprotocolstack/events/scene_event.h"
#include "zqprotocolstack/records/site_worker.h"

namespace Quorin {

static void Map(Fields f, NET_EVENT_ACCESS_CTL_INFO_EX& r) { f("AttendanceMode", r.AttendanceMode); }

using Access = DEV_EVENT_ACCESS_CONTROL_INFO;

static void Map(Fields f, Access::Image& r) {
  f("Type", r.Type, -1);
  f("Offset", r.Offset);
  f("Length", r.Length);
  f("Width", r.Width);
  f("Height", r.Height);
  f("BoundingBox", r.BoundingBox);
}

static void Map(Fields f, Access::Worker& r) {
  f("Sex", r.Sex, ",Male,Female");
  f("ProjName", r.ProjName);
  MapSiteWorker(f, r);
  f("PersonStatus", r.PersonStatus);
}

// The JSON has the companions' cards, user IDs and names in three arrays, which may differ in length.
static void MapCompanions(Fields f, Access& r) {
  f("CompanionCards", r.CompanionCards, r.CompanionCardsNum);
  const auto column = [&](Json::Name key, auto text) {
    const Fields list = f[key];
    const int32_t count = list.isArray() ? int32_t(std::min(list.size(), 12u)) : 0;
    for (int32_t i = 0; i < count; ++i) Map(list[i], r.Companions[i].*text);
    r.CompanionsNum = std::max(r.CompanionsNum, count);
  };
  column("CompanionCards", &Access::Companion::Card);
  column("CompanionUserIDs", &Access::Companion::UserID);
  column("CompanionNames", &Access::Companion::Name);
}

static void MapPass(Fields f, Access& r) {
  MapAccessPass(f, r);
  f("AttendanceState", r.AttendanceState);
  f.strict("ClassNumber", r.ClassNumber);
  f.strict("PhoneNumber", r.PhoneNumber);
  f.strict("CardName", r.CardName);
  f("Similarity", r.Similarity);
  f("ImageInfo", r.Images, r.ImagesNum);
  f("EventGroupID", r.EventGroupID);
  f.inRange("ReadCardState", r.ReadCardState, 0, 1, -1);
  f("SN", r.SN);
  MapAccessRange(f, "LiftCaller", r.LiftCaller, 1, 3, 0);
  r.HasClassNumber = f["ClassNumber"].isString();
  f("ClassNumber", r.ClassNumberEx);
  r.HasCardName = f["CardName"].isString();
  f("CardName", r.CardNameEx);
  f("SubUserID", r.SubUserID);
  f("StudentNum", r.StudentNum);
  f.inRange("UserType", r.UserType, 0, 5, -1);
  f("Score", r.Score);
  f.inRange("FaceCheck", r.FaceCheck, 0, 2, -1);
  f("FaceIndex", r.FaceIndex);
  f("BlockId", r.BlockId);
  f("Section", r.Section);
  f("WorkClass", r.WorkClass);
  f("DeviceID", r.DeviceID);
  f("UserUniqueID", r.UserUniqueID);
  f("TrafficPlate", r.TrafficPlate);
  f("RecordUrl", r.RecordUrl);
  f("CheckOutType", r.CheckOutType);
  f("CheckOutCause", r.CheckOutCause);
  f("CallLiftFloor", r.CallLiftFloor);
  f("PassResult", r.PassResult);
  f.plusOne("CustomerPWDType", r.CustomerPWDType);
  f("OperatorID", r.OperatorID);
  const Fields place = f["PlaceInfo"], button = f["ButtonControlInfo"];
  place("LocationName", r.LocationName);
  place("LocationAddress", r.LocationAddress);
  place("LocationType", r.LocationType);
  button("Operate", r.ButtonOperate);
  button("DoorIndex", r.ButtonDoorIndex);
}

static void MapPerson(Fields f, Access& r) {
  f("CitizenIDNo", r.CitizenIDNo);
  f("CitizenName", r.CitizenName);
  f("CitizenIDAddress", r.CitizenIDAddress);
  f(f.has("CitizenIDEthnicity") ? "CitizenIDEthnicity" : "CitizenIDMinzu", r.CitizenIDEthnicity);
  f("CitizenIDBirth", r.CitizenIDBirth);
  f("Age", r.Age);
  f("CompanyName", r.CompanyName);
  f("CustomWorkerInfo", r.CustomWorkerInfo);
  MapAccessTraits(f, r);
}

static void Map(Fields f, Access& r) {
  MapSceneEvent(f, r);
  if (const Json::Value* const entry = EventOf(f).Entry)
    Fields(*entry, f.context()).ifPresent("Index", r.Common.Channel);
  MapPass(f, r);
  MapCompanions(f, r);
  MapPerson(f, r);
  MapAccessHealth(f, r);
  f("RemoteQRCodeType", r.RemoteQRCodeType, -1);
  r.HasRealUTC2 = r.HasRealUTC;
  r.RealUTC2 = r.RealUTC;
  Map(f, r.InfoEx);
}

static void Map(Fields f, DEV_EVENT_DOORSTATUS_INFO& r) {
  MapEvent(f, r);
  f("SN", r.SN);
  f("Status", r.Status, ",Open,Close,CloseAlways,OpenAlways");
}

static void Map(Fields f, DEV_EVENT_DOOR_NOT_CLOSED_INFO& r) {
  MapEvent(f, r);
  f("SN", r.SN);
  f("OpenTimeOut", r.OpenTimeOut);
  f("ACK", r.ACK);
}

static void Map(Fields f, DEV_EVENT_DOOR_STATE_DETECTION_INFO& r) {
  MapSceneEvent(f, r);
  f("RuleId", r.RuleId);
  f("AlarmType", r.AlarmType);
  f["DoorStateAbnormal"]("DSTimeSection", r.DSTimeSection);
  f["DoorStateAbnormal"]("DoorState", r.DoorState);
  f["OpenDoorAbnormal"]("ODTimeSection", r.ODTimeSection);
  f["OpenDoorAbnormal"]("LongTime", r.LongTime);
}

static void Map(Fields f, DEV_EVENT_DOOR_STATUS_FOR_BOX_INFO::BoxDoor& r) {
  f("Number", r.Number);
  f("Status", r.Status);
}

static void Map(Fields f, DEV_EVENT_DOOR_STATUS_FOR_BOX_INFO& r) {
  MapEvent(f, r);
  f("DoorStatus", r.DoorStatus, r.DoorStatusNum);
}

extern const Rows<EventType> DoorEvents = {
    {"AccessControl", TypeOf<Access>},
    {"DoorStatus", TypeOf<DEV_EVENT_DOORSTATUS_INFO>},
    {"DoorNotClosed", TypeOf<DEV_EVENT_DOOR_NOT_CLOSED_INFO>},
    {"DoorStateDetection", TypeOf<DEV_EVENT_DOOR_STATE_DETECTION_INFO>},
    {"DoorStatusForBox", TypeOf<DEV_EVENT_DOOR_STATUS_FOR_BOX_INFO>},
};

}  // namespace Quorin
