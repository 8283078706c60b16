#include "zqprotocolstack/record_sets/hospital.h"

#include "Mapping/short_and_long.h"

namespace Quorin {

template <class T> static void MapPlace(Fields f, T& r) {
  MapShortAndLong(f, "RoomNumber", r.RoomNumber, r.RoomNumberEx, r.UseRoomNumberEx);
  MapShortAndLong(f, "BedNumber", r.BedNumber, r.BedNumberEx, r.UseBedNumberEx);
}

void Map(Fields f, HospitalUserInfo& r) {
  f("RecNo", r.RecNo);
  f.wholeOrEmpty("ID", r.ID);
  f("DoctorID", r.DoctorID, r.DoctorIDNum, WholeStrings());
  f("CitizenID", r.CitizenID);
  f("Name", r.Name);
  f("Sex", r.Sex);
  f("Age", r.Age);
  f("Type", r.Type);
  MapPlace(f, r);
  f("Level", r.Level);
  f("InUTC", r.InUTC);
  f("OutUTC", r.OutUTC);
  f("AdviceInfo", r.AdviceInfo);
  f("ExpenseInfo", r.ExpenseInfo);
  f("SurgeryInfo", r.SurgeryInfo);
  f("DeviceCode", r.DeviceCode);
  f("Intro", r.Intro);
  f.orEmptyList("CareLabels", r.CareLabels, r.CareLabelsNum);
  f.orEmptyList("DietLabels", r.DietLabels, r.DietLabelsNum);
  f("DiagnosisInfo", r.DiagnosisInfo);
  f("AllergyInfo", r.AllergyInfo);
  f("UserLabelColor", r.UserLabelColor);
  f("UserTypeName", r.UserTypeName);
  f("AgeStr", r.AgeStr);
  f("UserOrder", r.UserOrder);
  f("UserQrcode", r.UserQrcode);
  f.orEmptyList("UserCards", r.UserCards, r.UserCardsNum);
  f("DepartmentName", r.DepartmentName);
}

void Map(Fields f, HospitalDeviceInfo& r) {
  f("RecNo", r.RecNo);
  f("DeviceCode", r.DeviceCode);
  f("DeviceName", r.DeviceName);
  f("CallNumber", r.CallNumber);
  MapPlace(f, r);
  f("DeviceType", r.DeviceType);
  f.wholeOrEmpty("Address", r.Address);
  f.wholeOrEmpty("UserName", r.UserName);
  f.wholeOrEmpty("Password", r.Password);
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
