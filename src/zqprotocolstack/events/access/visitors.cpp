#include "zqprotocolstack/events/access/visitors.h"

#include <cstring>

namespace Quorin {

template <class T> static void MapImage(Fields f, T& r) {
  f("Offset", r.Offset);
  f("Length", r.Length);
  f("Width", r.Width);
  f("Height", r.Height);
}

static void Map(Fields f, CitizenCardNumbers& r) { f.list(r.Numbers, r.Num); }
static void Map(Fields f, CitizenFingerprints& r) { f.list(r.Fingerprints, r.Num); }

using Comparison = DEV_EVENT_CITIZEN_PICTURE_COMPARE_INFO;

static void Map(Fields f, Comparison::Image& r) { MapImage(f, r); }
static void Map(Fields f, Comparison::ImageEx& r) {
  MapImage(f, r);
  const uint32_t type = f["Type"].asUInt();
  r.Type = type <= 1 ? int32_t(type) : -1;
}

template <class T> static void MapCard(Fields f, T& r) {
  const int32_t sex = f["Sex"].isInt() ? f["Sex"].asInt() : 0;
  if (sex == 1 || sex == 2) r.Sex = sex;
  else r.Sex = sex == 9 ? 3 : 0;  // devices send 9 for a sex that is not specified
  f(f.has("Ethnicity") ? "Ethnicity" : "Minzu", r.Ethnicity);
  f("Citizen", r.Citizen);
  f("Address", r.Address);
  f("Number", r.Number);
  f("Authority", r.Authority);
  f("Birth", r.Birth.Date);
  f("Start", r.Start.Date);
  r.Endless = !std::strcmp(f["End"].asText(), "Endless");
  if (!r.Endless) f("End", r.End.Date);
}

static void Map(Fields f, DEV_EVENT_CITIZENIDCARD_INFO& r) {
  MapEvent(f, r);
  MapCard(f, r);
}

static void Map(Fields f, DEV_EVENT_NET_PLAY_CHECK_INFO& r) {
  MapEvent(f, r);
  r.Time = EventOf(f).FileInfo.Time;
  f("IC", r.IC);
  f("NetBarName", r.NetBarName);
  f("NetBarID", r.NetBarID);
  f("Address", r.Address);
}

static int32_t OneMore(int32_t number) { return int32_t(uint32_t(number) + 1); }

static void MapVisit(Fields f, Comparison& r) {
  f("CellPhone", r.CellPhone);
  f("CallNumber", r.CallNumber);
  f["Extension"]("EventLongID", r.EventLongID);
  r.Method = OneMore(f["Method"].asInt());
  f("EventGroupID", r.EventGroupID);
  f("EventType", r.EventType);
  f("UserID", r.UserID);
  f("BuildingNumber", r.BuildingNumber);
  f("BuildingUnitNumber", r.BuildingUnitNumber);
  f("BuildingRoomNumber", r.BuildingRoomNumber);
  f("FaceIndex", r.FaceIndex);
  const uint32_t mask = f["Mask"].asUInt();
  r.Mask = mask == 1 || mask == 2 ? int32_t(mask) + 1 : 0;
  const Fields temperature = f["ManTemperatureInfo"];
  r.HasTemperature = !temperature.isNull();
  temperature("CurrentTemperature", r.CurrentTemperature);
  if (temperature.has("TemperatureUnit")) temperature.inRange("TemperatureUnit", r.TemperatureUnit, 0, 2, -1);
  temperature("IsOverTemperature", r.IsOverTemperature);
  f("OilMass", r.OilMass);
  f("Score", r.Score);
  f("VisitorNumber", r.VisitorNumber);
  f("TrafficPlate", r.TrafficPlate);
  f("RespondentsName", r.RespondentsName);
  f("StudentNum", r.StudentNum);
}

static void Map(Fields f, Comparison& r) {
  MapEvent(f, r);
  f("CompareResult", r.CompareResult);
  f("Similarity", r.Similarity);
  f("Threshold", r.Threshold);
  MapCard(f, r);
  int32_t images = 0;
  f.strict("ImageInfo", r.Images, images);
  f.strict("ImageInfoEx", r.ImagesEx, images);
  MapVisit(f, r);
  f("CardNo", r.CardNo);
  f("CardNoArray", r.CardNumbers);
  f("Fingerprint", r.Fingerprints);
  f("IDPhysicalNumber", r.IDPhysicalNumber);
  f.plusOne("CardType", r.CardType);
  f("CardTypeArray", r.CardTypes, r.CardTypesNum);
  for (int32_t i = 0; i < r.CardTypesNum; ++i) r.CardTypes[i] = OneMore(r.CardTypes[i]);
}

static void Map(Fields f, DEV_EVENT_REMOTE_APPROVAL_INFO& r) {
  MapEvent(f, r);
  f("ApprovalNo", r.ApprovalNo);
  f("Type", r.Type, -1);
  f("Timeout", r.Timeout);
  f("CabinList", r.CabinList, r.CabinListNum);
  f("AccessorID", r.AccessorID);
  f("AccessorName", r.AccessorName);
  f("ReviewerID", r.ReviewerID);
  f("ReviewerName", r.ReviewerName);
}

static void Map(Fields f, DEV_EVENT_USER_MANAGER_FOR_QK_SDK_INFO& r) {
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

extern const Rows<EventType> VisitorEvents = {
    {"CitizenIDCard", TypeOf<DEV_EVENT_CITIZENIDCARD_INFO>},
    {"NetPlayCheck", TypeOf<DEV_EVENT_NET_PLAY_CHECK_INFO>},
    {"CitizenPictureCompare", TypeOf<Comparison>},
    {"RemoteApproval", TypeOf<DEV_EVENT_REMOTE_APPROVAL_INFO>},
    {"UserManagerForQkSDK", TypeOf<DEV_EVENT_USER_MANAGER_FOR_QK_SDK_INFO>},
};

}  // namespace Quorin
