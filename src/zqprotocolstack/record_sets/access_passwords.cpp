#include "zqprotocolstack/record_sets/access_passwords.h"

namespace Quorin {

void Map(Fields f, AccessCustomPasswordRecord& r) {
  if (f.reading()) f.ifPresent("RecNo", r.RecNo);
  if (f.has("CreateTime")) MapUtcSeconds(f["CreateTime"], r.CreateTime);
  f.ifPresent("UserID", r.UserID);
  f.ifPresent("OpenDoorPassword", r.OpenDoorPassword);
  f.ifPresent("AlarmPassword", r.AlarmPassword);
  f.ifPresent("VTOPosition", r.VTOPosition);
  f.ifPresent("CitizenIDNo", r.CitizenIDNo);
  Map(f["Doors"], r.Doors, r.DoorsEx, r.UseDoorsEx);
  Map(f["TimeSections"], r.TimeSections, r.TimeSectionsEx, r.UseDoorsEx);
  MapDateTimeCompact(f["ValidDateStart"], r.ValidDateStart);
  MapDateTimeCompact(f["ValidDateEnd"], r.ValidDateEnd);
  f("ValidCounts", r.ValidCounts);
}

void Map(Fields f, AccessCommonPasswordRecord& r) {
  if (f.reading()) f("RecNo", r.RecNo);
  MapUtcSeconds(f["CreateTime"], r.CreateTime);
  f("UserID", r.UserID);
  f("CommonPassword", r.CommonPassword);
  f("VTONumber", r.VTONumber);
  f("Doors", r.Doors, r.DoorsNum);
  f("ValidFrom", r.ValidFrom);
  f("ValidTo", r.ValidTo);
  f("UseTimes", r.UseTimes);
  f("LeftTimes", r.LeftTimes);
}

void Map(Fields f, AccessQRCodeRecord& r) {
  if (f.reading()) f.ifStrict("RecNo", r.RecNo);
  f("QRCode", r.QRCode);
  f("RoomNumber", r.RoomNumber);
  f("UserID", r.UserID);
  f.ifStrict("LeftTimes", r.LeftTimes);
  MapDateTimeCompact(f["ValidDateStart"], r.ValidDateStart);
  MapDateTimeCompact(f["ValidDateEnd"], r.ValidDateEnd);
}

void Map(Fields f, HolidayRecord& r) {
  if (f.reading()) f.ifPresent("RecNo", r.RecNo);
  f.ifPresent("Doors", r.Doors, r.DoorsNum);
  f("DateStart", r.DateStart);
  f("DateEnd", r.DateEnd);
  f.ifPresent("Enable", r.Enable);
  f.ifPresent("HolidayNo", r.HolidayNo);
  f.ifPresent("Name", r.Name);
}

void Map(Fields f, ResidentRecord& r) {
  if (f.reading()) f.ifStrict("RecNo", r.RecNo);
  f("ResidentName", r.ResidentName);
  f("CardNo", r.CardNo);
  f("ValidDateStart", r.ValidDateStart);
  f("ValidDateEnd", r.ValidDateEnd);
  f("IC", r.IC);
}

}  // namespace Quorin
