#include "zqprotocolstack/record_sets/hospital.h"

#include "Mapping/both.h"

namespace Quorin {

template <class T> static void MapPlace(Fields f, T& r) {
  MapBoth(f, "RoomNumber", r.RoomNumber, r.RoomNumberEx, r.UseRoomNumberEx);
  MapBoth(f, "BedNumber", r.BedNumber, r.BedNumberEx, r.UseBedNumberEx);
}

void Map(Fields f, HospitalUserInfo& r) {
  f("RecNo", r.RecNo);
  f.whole("ID", r.ID);
  f("DoctorID", r.DoctorID, r.DoctorIDNum, WholeTexts());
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
  f.orEmpty("CareLabels", r.CareLabels, r.CareLabelsNum);
  f.orEmpty("DietLabels", r.DietLabels, r.DietLabelsNum);
  f("DiagnosisInfo", r.DiagnosisInfo);
  f("AllergyInfo", r.AllergyInfo);
  f("UserLabelColor", r.UserLabelColor);
  f("UserTypeName", r.UserTypeName);
  f("AgeStr", r.AgeStr);
  f("UserOrder", r.UserOrder);
  f("UserQrcode", r.UserQrcode);
  f.orEmpty("UserCards", r.UserCards, r.UserCardsNum);
  f("DepartmentName", r.DepartmentName);
}

void Map(Fields f, HospitalDeviceInfo& r) {
  f("RecNo", r.RecNo);
  f("DeviceCode", r.DeviceCode);
  f("DeviceName", r.DeviceName);
  f("CallNumber", r.CallNumber);
  MapPlace(f, r);
  f("DeviceType", r.DeviceType);
  f.whole("Address", r.Address);
  f.whole("UserName", r.UserName);
  f.whole("Password", r.Password);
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
