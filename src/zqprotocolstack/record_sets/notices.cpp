#include "zqprotocolstack/record_sets/notices.h"

#include "Mapping/short_and_long.h"
#include "zqprotocolstack/record_sets/record_fields.h"

namespace Quorin {

void Map(Fields f, AnnouncementInfo& r) {
  if (f.reading()) {
    f("RecNo", r.RecNo);
    f("CreateTimeRealUTC", r.CreateTimeRealUTC);
    MapDateTimeUtcZ(f["IssueTimeRealUTC"], r.IssueTimeRealUTC);
    MapDateTimeUtcZ(f["ExpirTimeRealUTC"], r.ExpirTimeRealUTC);
  }
  MapShortAndLongFlagged(f, "Title", r.Title, r.TitleEx, r.UseTextsEx);
  MapShortAndLongFlagged(f, "Content", r.Content, r.ContentEx, r.UseTextsEx);
  MapUtcSeconds(f["CreateTime"], r.CreateTime);
  f("IssueTime", r.IssueTime);
  f("ExpirTime", r.ExpirTime);
  f("User", r.User);
  f("Type", r.Type);
  f("BackgroundPicture", r.BackgroundPicture);
  f("State", r.State, 3);
  f("ReadFlag", r.ReadFlag, 2);
  if (f.reading() && uint32_t(r.State) > 2) r.State = 3;
  if (f.reading() && uint32_t(r.ReadFlag) > 1) r.ReadFlag = 2;
}

void Map(Fields f, CommodityNoticeInfo& r) {
  if (f.reading()) f.strict("RecNo", r.RecNo);
  f("SaleTime", r.SaleTime);
  f.strict("Name", r.Name);
  f("Source", r.Source, ",Supermarket,Restaurant,Fruitstore");
  f.strict("URL", r.URL);
  f("Price", r.Price);
  f.strict("ID", r.ID);
  MapYesNo(f["Bargain"], r.Bargain);
}

void Map(Fields f, HealthCareNoticeInfo& r) {
  if (f.reading()) f.strict("RecNo", r.RecNo);
  f("StartTime", r.StartTime);
  f("EndTime", r.EndTime);
  f.strict("Hospital", r.Hospital);
  f("Office", r.Office, ",Digest,Stomatology");
  f.strict("OfficeNumber", r.OfficeNumber);
  f.strict("DoctorName", r.DoctorName);
  f.strict("ID", r.ID);
}

}  // namespace Quorin
