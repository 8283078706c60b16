#include "zqprotocolstack/access/visitors.h"

#include <algorithm>

#include "Mapping/binary.h"
#include "Mapping/short_and_long.h"
#include "Utils/log.h"

namespace Quorin {

// Like MapShortAndLongFlagged (Mapping/short_and_long.h), but never writes an empty `longer`, even if its flag is set.
template <size_t N, size_t Longer>
static void MapName(Fields f, Json::Name key, char (&name)[N], char (&longer)[Longer], Bool& isLonger) {
  if (f.reading() || longer[0]) MapShortAndLongFlagged(f, key, name, longer, isLonger);
  else f(key, name);
}

static void MapPicture(Fields f, const char* key, char*& bytes, int32_t& length) {
  static constexpr int32_t Capacity = 204800;
  if (f.writing()) {
    if (!bytes || !length) return;
    f[key].create();
    if (!SetJsonBase64Binary(f[key], bytes, length)) LOG(LogError, "Failed to PacketBase64Encode %s data", key);
    return;
  }
  bytes = nullptr;
  length = 0;
  if (f.has(key)) bytes = static_cast<char*>(f.allocate(Capacity));
  if (bytes && !GetJsonBase64Binary(f[key], bytes, Capacity, length))
    LOG(LogError, "Parse base64 decode error: %s", key);
}

static void Map(Fields f, VisitorArea& r) { f("AreaID", r.AreaID); }
static void Map(Fields f, NET_VISITOR_AREA_ID_LIST_INFO& r) {
  f.unlessEmpty("AreaID", r.AreaID);
  f.unlessEmpty("AreaName", r.AreaName);
}
static void MapAreas(Fields f, NET_VISITOR_INFO& r) {
  uint32_t n = std::min(r.AreaIdListNum, 64u);
  if (f.reading() || !r.AreaIdList) f("AreaIdList", r.Areas, r.AreaNum);
  f("AreaIdList", r.AreaIdList, n);
  if (f.reading()) r.AreaIdListNum = std::min(n, 64u);
}

static void Map(Fields f, NET_VISITOR_ENTOURAGE_INFO& r) { MapName(f, "Names", r.Names, r.LongNames, r.IsLongNames); }
// The number of people is the member "EntouragesNum", not the length of the list.
static void MapEntourages(Fields f, NET_VISITOR_INFO& r) {
  int32_t n = f.reading() ? f["EntouragesNum"].asInt() : r.EntouragesNum;
  if (uint32_t(n) > 32) n = 32;
  for (int32_t i = 0; i < n; ++i) Map(f["Entourages"][i], r.Entourages[i]);
  if (f.reading()) r.EntouragesNum = n;
  else f("EntouragesNum", n);
}

static void Map(Fields f, NET_VISITOR_CUSTOM_FIELD& r) {
  f("CustomFieldKey", r.CustomFieldKey);
  f("CustomFieldValue", r.CustomFieldValue);
}

void Map(Fields f, NET_VISITOR_INFO& r) {
  const Fields credentials = f["Credentials"], target = f["Target"], time = f["TimeInfo"], picture = f["Picture"];
  MapName(f, "Name", r.Name, r.LongName, r.IsLongName);
  f("Nation", r.Nation);
  f("Phone", r.Phone);
  f("Company", r.Company);
  f.inRange("Sex", r.Sex, 1, 2, 0);
  f.inRange("Status", r.Status, 0, 3, -1);
  credentials("CertificateNumber", r.CertificateNumber);
  credentials("CertificateType", r.CertificateType);
  credentials("IssuingAuthority", r.IssuingAuthority);
  f("Address", r.Address);
  f("Reason", r.Reason);
  f("CarNumber", r.CarNumber);
  f("Items", r.Items);
  target("IntervieweeID", r.IntervieweeID);
  target("WorkNumber", r.WorkNumber);
  target("Department", r.Department);
  target.unlessEmpty("IntervieweeName", r.IntervieweeName);
  target.unlessEmpty("PhoneNo", r.PhoneNo);
  f("BoxID", r.BoxID);
  time("ScheduleInTime", r.ScheduleInTime);
  time("RealInTime", r.RealInTime);
  time("ScheduleOutTime", r.ScheduleOutTime);
  time("RealOutTime", r.RealOutTime);
  time("Duration", r.Duration);
  time("ScheduleInTimeRealUTC", r.ScheduleInTimeRealUTC);
  time("RealInTimeRealUTC", r.RealInTimeRealUTC);
  time("ScheduleOutTimeRealUTC", r.ScheduleOutTimeRealUTC);
  time("RealOutTimeRealUTC", r.RealOutTimeRealUTC);
  MapAreas(f, r);
  f("VisitorTypeID", r.VisitorTypeID);
  f("InviteCode", r.InviteCode);
  f("AccessCode", r.AccessCode);
  MapEntourages(f, r);
  MapPicture(picture, "IDPhoto", r.IDPhoto, r.IDPhotoLen);
  MapPicture(picture, "CapturePic", r.CapturePic, r.CapturePicLen);
  MapPicture(picture, "CertificateHead", r.CertificateHead, r.CertificateHeadLen);
  f("ID", r.ID);
  f("CustomField", r.CustomField, r.CustomFieldNum);
  f("CardNo", r.CardNo);
  f["VisitorTemperatureInfo"]("CurrentTemperature", r.CurrentTemperature);
  f["VisitorTemperatureInfo"].plusOne("TemperatureUnit", r.TemperatureUnit);
  f("PersonSum", r.PersonSum);
  f("VisitTime", r.VisitTime);
  f("VisitType", r.VisitType);
  f.unlessEmpty("VisitorTypeName", r.VisitorTypeName);
}

void Map(Fields f, NET_INTERVIEWEE_INFO& r) {
  MapName(f, "Name", r.Name, r.LongName, r.IsLongName);
  f("Phone", r.Phone);
  f("WorkNumber", r.WorkNumber);
  f("Location", r.Location);
  f["Credentials"]("CertificateType", r.CertificateType);
  f["Credentials"]("CertificateNumber", r.CertificateNumber);
  f("ID", r.ID);
  f.unlessEmpty("DeptName", r.DeptName);
  f.unlessEmpty("DeptID", r.DeptID);
}

void Map(Fields f, NET_VISIT_AREA_INFO& r) {
  f("AreaID", r.AreaID);
  f("AreaName", r.AreaName);
  f("IsDefault", r.IsDefault, r.HasIsDefault);
}
void Map(Fields f, NET_VISITOR_TYPE_INFO& r) {
  f("TypeID", r.TypeID);
  f("TypeName", r.TypeName);
}

static void Map(Fields f, NET_VISITOR_RECORD_ENTRY& r) { f("VisitorRecords", r.VisitorRecords); }
void Map(Fields f, NET_VISITOR_RECORD_LIST_INFO& r) {
  f("TotalPage", r.TotalPage);
  f("PageSize", r.PageSize);
  f("TotalRows", r.TotalRows);
  f("CurrentPage", r.CurrentPage);
  f("PageData", r.PageData, r.PageDataNum);
}

}  // namespace Quorin
