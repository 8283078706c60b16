#include "zqprotocolstack/record_sets/notices.h"

#include "zqprotocolstack/record_sets/record_fields.h"

namespace Quorin {

void Map(Fields f, AnnouncementInfo& r) {
  if (f.reading()) {
    f.ifPresent("RecNo", r.RecNo);
    f.ifPresent("Title", r.Title);
    f.ifPresent("Content", r.Content);
    r.UseTextsEx = true;
    f.ifPresent("CreateTimeRealUTC", r.CreateTimeRealUTC);
    MapDateTimeUtcZ(f["IssueTimeRealUTC"], r.IssueTimeRealUTC);
    MapDateTimeUtcZ(f["ExpirTimeRealUTC"], r.ExpirTimeRealUTC);
  }
  if (r.UseTextsEx) {
    f.ifPresent("Title", r.TitleEx);
    f.ifPresent("Content", r.ContentEx);
  } else {
    f("Title", r.Title);
    f("Content", r.Content);
  }
  if (f.has("CreateTime")) MapUtcSeconds(f["CreateTime"], r.CreateTime);
  f("IssueTime", r.IssueTime);
  f("ExpirTime", r.ExpirTime);
  f.ifPresent("User", r.User);
  f.ifPresent("Type", r.Type);
  f.ifPresent("BackgroundPicture", r.BackgroundPicture);
  f("State", r.State, 3);
  f("ReadFlag", r.ReadFlag, 2);
  if (f.reading() && uint32_t(r.State) > 2) r.State = 3;
  if (f.reading() && uint32_t(r.ReadFlag) > 1) r.ReadFlag = 2;
}

void Map(Fields f, CommodityNoticeInfo& r) {
  if (f.reading()) f.ifStrict("RecNo", r.RecNo);
  f("SaleTime", r.SaleTime);
  f.ifStrict("Name", r.Name);
  f("Source", r.Source, ",Supermarket,Restaurant,Fruitstore");
  f.ifStrict("URL", r.URL);
  f.ifPresent("Price", r.Price);
  f.ifStrict("ID", r.ID);
  MapYesNo(f["Bargain"], r.Bargain);
}

void Map(Fields f, HealthCareNoticeInfo& r) {
  if (f.reading()) f.ifStrict("RecNo", r.RecNo);
  f("StartTime", r.StartTime);
  f("EndTime", r.EndTime);
  f.ifStrict("Hospital", r.Hospital);
  f("Office", r.Office, ",Digest,Stomatology");
  f.ifStrict("OfficeNumber", r.OfficeNumber);
  f.ifStrict("DoctorName", r.DoctorName);
  f.ifStrict("ID", r.ID);
}

}  // namespace Quorin
