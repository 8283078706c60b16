#include "zqprotocolstack/record_sets/access_passwords.h"

namespace Quorin {

void Map(Fields f, AccessCustomPasswordRecord& r) {
  if (f.reading()) f("RecNo", r.RecNo);
  MapUtcSeconds(f["CreateTime"], r.CreateTime);
  f.wholeOrEmpty("UserID", r.UserID);
  f("OpenDoorPassword", r.OpenDoorPassword);
  f("AlarmPassword", r.AlarmPassword);
  f("VTOPosition", r.VTOPosition);
  f("CitizenIDNo", r.CitizenIDNo);
  MapNumbers(f, "Doors", r.Doors, r.DoorsEx, r.UseDoorsEx);
  MapNumbers(f, "TimeSections", r.TimeSections, r.TimeSectionsEx, r.UseDoorsEx);
  MapDateTimeCompact(f["ValidDateStart"], r.ValidDateStart);
  MapDateTimeCompact(f["ValidDateEnd"], r.ValidDateEnd);
  f("ValidCounts", r.ValidCounts);
}

void Map(Fields f, AccessCommonPasswordRecord& r) {
  if (f.reading()) f("RecNo", r.RecNo);
  MapUtcSeconds(f["CreateTime"], r.CreateTime);
  f.wholeOrEmpty("UserID", r.UserID);
  f("CommonPassword", r.CommonPassword);
  f("VTONumber", r.VTONumber);
  f("Doors", r.Doors, r.DoorsNum);
  f("ValidFrom", r.ValidFrom);
  f("ValidTo", r.ValidTo);
  f("UseTimes", r.UseTimes);
  f("LeftTimes", r.LeftTimes);
}

void Map(Fields f, AccessQRCodeRecord& r) {
  if (f.reading()) f.strict("RecNo", r.RecNo);
  f.wholeOrEmpty("QRCode", r.QRCode);
  f("RoomNumber", r.RoomNumber);
  f.wholeOrEmpty("UserID", r.UserID);
  f.strict("LeftTimes", r.LeftTimes);
  MapDateTimeCompact(f["ValidDateStart"], r.ValidDateStart);
  MapDateTimeCompact(f["ValidDateEnd"], r.ValidDateEnd);
}

void Map(Fields f, HolidayRecord& r) {
  if (f.reading()) f("RecNo", r.RecNo);
  f("Doors", r.Doors, r.DoorsNum);
  f("DateStart", r.DateStart);
  f("DateEnd", r.DateEnd);
  f("Enable", r.Enable);
  f("HolidayNo", r.HolidayNo);
  f("Name", r.Name);
}

void Map(Fields f, ResidentRecord& r) {
  if (f.reading()) f.strict("RecNo", r.RecNo);
  f("ResidentName", r.ResidentName);
  f.wholeOrEmpty("CardNo", r.CardNo);
  f("ValidDateStart", r.ValidDateStart);
  f("ValidDateEnd", r.ValidDateEnd);
  f("IC", r.IC);
}

}  // namespace Quorin
