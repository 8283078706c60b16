// What intercom devices show to residents: announcements, offers of shops, appointments with doctors.
#pragma once
#include "Mapping/times.h"

namespace Quorin {

class Fields;

struct AnnouncementInfo {  // set 12, "Announcement"
  uint32_t dwSize;
  int32_t RecNo;
  DateTime CreateTime, IssueTime;  // CreateTime: UTC when read, local time when written
  char Title[64], Content[256], User[16];
  DateTime ExpirTime;
  int32_t State;     // 0 to 2, 3 for any other
  int32_t ReadFlag;  // 0 or 1, 2 for any other
  uint32_t BackgroundPicture;
  Bool UseTextsEx;  // the longer ones count
  char TitleEx[256], ContentEx[1024];
  DateTimeEx CreateTimeRealUTC;  // UTC, as the next two; none of them is written
  DateTime IssueTimeRealUTC, ExpirTimeRealUTC;
  char Type[16];
};
static_assert(sizeof(AnnouncementInfo) == 1812);
void Map(Fields f, AnnouncementInfo& r);

struct CommodityNoticeInfo {  // set 14, "CommodityNotice"; sought with NoticeCondition
  uint32_t dwSize;
  int32_t RecNo;
  DateTime SaleTime;
  char Name[128];
  int32_t Source;  // 1 supermarket, 2 restaurant, 3 fruit store
  char URL[256];
  float Price;
  char ID[64];
  int32_t Bargain;  // 1 yes, 2 no
};
static_assert(sizeof(CommodityNoticeInfo) == 492);
void Map(Fields f, CommodityNoticeInfo& r);

struct HealthCareNoticeInfo {  // set 15, "HealthCareNotice"; sought with NoticeCondition
  uint32_t dwSize;
  int32_t RecNo;
  DateTime StartTime, EndTime;
  char Hospital[128];
  int32_t Office;  // 1 digestive diseases, 2 stomatology
  char OfficeNumber[64], DoctorName[128], ID[64];
};
static_assert(sizeof(HealthCareNoticeInfo) == 444);
void Map(Fields f, HealthCareNoticeInfo& r);

}  // namespace Quorin
