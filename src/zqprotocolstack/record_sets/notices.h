// Record sets with notices: announcements, offers of shops and restaurants, and doctors in hospitals.
#pragma once
#include "Mapping/times.h"

namespace Quorin {

class Fields;

// Record set 12, "Announcement".
struct AnnouncementInfo {
  uint32_t dwSize;
  int32_t RecNo;
  DateTime CreateTime, IssueTime;  // CreateTime: in UTC when read, in local time when written
  char Title[64], Content[256], User[16];
  DateTime ExpirTime;
  int32_t State;     // 0 to 2; 3 any other or missing
  int32_t ReadFlag;  // 0 or 1; 2 any other or missing
  uint32_t BackgroundPicture;
  // Reading sets this flag if the JSON has "Title" or "Content". The caller sets it after changing TitleEx or
  // ContentEx, and clears it after changing Title or Content.
  Bool UseTextsEx;
  char TitleEx[256], ContentEx[1024];
  DateTimeEx CreateTimeRealUTC;                 // in UTC; only read, not written
  DateTime IssueTimeRealUTC, ExpirTimeRealUTC;  // in UTC; only read, not written
  char Type[16];
};
static_assert(sizeof(AnnouncementInfo) == 1812);
void Map(Fields f, AnnouncementInfo& r);

// Record set 14, "CommodityNotice". Search condition: NoticeCondition.
struct CommodityNoticeInfo {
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

// Record set 15, "HealthCareNotice". Search condition: NoticeCondition.
struct HealthCareNoticeInfo {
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
