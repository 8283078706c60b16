#include "zqprotocolstack/record_sets/hospital.h"

#include "Mapping/fields.h"

namespace Quorin {

// Rooms and beds have a short and a long text. Both are read; the owner's flag says which is written.
template <class T> static void MapPlace(Fields f, T& r) {
  if (f.reading() || !r.UseRoomNumberEx) f.ifPresent("RoomNumber", r.RoomNumber);
  if (f.reading() || r.UseRoomNumberEx) f.ifPresent("RoomNumber", r.RoomNumberEx);
  if (f.reading() || !r.UseBedNumberEx) f.ifPresent("BedNumber", r.BedNumber);
  if (f.reading() || r.UseBedNumberEx) f.ifPresent("BedNumber", r.BedNumberEx);
}

void Map(Fields f, HospitalUserInfo& r) {
  f.ifPresent("RecNo", r.RecNo);
  f.ifPresent("ID", r.ID);
  f.ifPresent("DoctorID", r.DoctorID, r.DoctorIDNum);
  f.ifPresent("CitizenID", r.CitizenID);
  f.ifPresent("Name", r.Name);
  f("Sex", r.Sex);
  f("Age", r.Age);
  f("Type", r.Type);
  MapPlace(f, r);
  f("Level", r.Level);
  f.ifPresent("InUTC", r.InUTC);
  f.ifPresent("OutUTC", r.OutUTC);
  f.ifPresent("AdviceInfo", r.AdviceInfo);
  f.ifPresent("ExpenseInfo", r.ExpenseInfo);
  f.ifPresent("SurgeryInfo", r.SurgeryInfo);
  f("DeviceCode", r.DeviceCode);
  f("Intro", r.Intro);
  f.orEmpty("CareLabels", r.CareLabels, r.CareLabelsNum);
  f.orEmpty("DietLabels", r.DietLabels, r.DietLabelsNum);
  f("DiagnosisInfo", r.DiagnosisInfo);
  f("AllergyInfo", r.AllergyInfo);
  f("UserLabelColor", r.UserLabelColor);
  f("UserTypeName", r.UserTypeName);
  f("AgeStr", r.AgeStr);
  f.ifPresent("UserOrder", r.UserOrder);
  f.ifPresent("UserQrcode", r.UserQrcode);
  f.orEmpty("UserCards", r.UserCards, r.UserCardsNum);
  f("DepartmentName", r.DepartmentName);
}

void Map(Fields f, HospitalDeviceInfo& r) {
  f.ifPresent("RecNo", r.RecNo);
  f.ifPresent("DeviceCode", r.DeviceCode);
  f.ifPresent("DeviceName", r.DeviceName);
  f.ifPresent("CallNumber", r.CallNumber);
  MapPlace(f, r);
  f("DeviceType", r.DeviceType);
  f("Address", r.Address);
  f("UserName", r.UserName);
  f("Password", r.Password);
  if (f.reading() || r.HostCodeNum > 0) f("HostCode", r.HostCode, r.HostCodeNum);
  f("OnlineStatus", r.OnlineStatus);
  f("DeviceOrder", r.DeviceOrder);
  f("DeviceColorLabel", r.DeviceColorLabel);
  f.plusOne("DeviceLevel", r.DeviceLevel);
}

template <class T> static void MapUnlessZero(Fields f, Json::Name key, T& number) {
  if (f.reading() || number) f(key, number);
}

void Map(Fields f, HospitalVisitationRecInfo& r) {
  if (f.reading()) f("RecNo", r.RecNo);
  f.unlessEmpty("VideoUrlSrc", r.VideoUrlSrc);
  f.unlessEmpty("VideoUrlDst", r.VideoUrlDst);
  f.unlessEmpty("ActiveCallName", r.ActiveCallName);
  f.unlessEmpty("PassiveCallName", r.PassiveCallName);
  MapUnlessZero(f, "CallUTC", r.CallUTC);
  MapUnlessZero(f, "HandleUTC", r.HandleUTC);
  MapUnlessZero(f, "HandleMethod", r.HandleMethod);
  f("DuringCallTime", r.DuringCallTime);
  f.unlessEmpty("UUID", r.UUID);
}

}  // namespace Quorin
