// Visitors and their types, and the people and areas that they visit.
#pragma once
#include "Mapping/times.h"
#include "zqprotocolstack/request.h"

namespace Quorin {

struct NET_VISITOR_ENTOURAGE_INFO {
  char Names[64], LongNames[128];
  // The caller sets it after changing LongNames, and clears it after changing Names. An empty LongNames is never
  // written.
  Bool IsLongNames;
  uint8_t Reserved[124];
};
static_assert(sizeof(NET_VISITOR_ENTOURAGE_INFO) == 320);

struct NET_VISITOR_CUSTOM_FIELD {
  char CustomFieldKey[64], CustomFieldValue[256];
  uint8_t Reserved[128];
};
static_assert(sizeof(NET_VISITOR_CUSTOM_FIELD) == 448);

struct VisitorArea {
  char AreaID[64];
};
struct NET_VISITOR_AREA_ID_LIST_INFO {
  char AreaID[64], AreaName[128];
  uint8_t Reserved[1024];
};
static_assert(sizeof(NET_VISITOR_AREA_ID_LIST_INFO) == 1216);

struct NET_VISITOR_INFO {
  char Name[32], Phone[16], Company[128], CertificateNumber[64], CertificateType[64], IssuingAuthority[128];
  uint8_t Reserved1[512];
  char Address[128], Reason[256], CarNumber[32], Items[256], IntervieweeID[64], WorkNumber[64], Department[128];
  char IntervieweeName[128], PhoneNo[16];
  uint8_t Reserved2[368];
  char ScheduleInTime[64], RealInTime[64], ScheduleOutTime[64], RealOutTime[64];
  int32_t Duration;
  uint32_t ScheduleInTimeRealUTC, RealInTimeRealUTC, ScheduleOutTimeRealUTC, RealOutTimeRealUTC;
  uint8_t Reserved3[492];
  VisitorArea Areas[64];
  int32_t AreaNum;
  char VisitorTypeID[64], InviteCode[256], AccessCode[256];
  NET_VISITOR_ENTOURAGE_INFO Entourages[32];
  int32_t EntouragesNum;
  char BoxID[64];
  int32_t Status;  // 0 to 3; -1 any other or missing
  int32_t Sex;     // 1 or 2; 0 any other or missing
  int32_t IDPhotoLen;
  char* IDPhoto;
  int32_t CapturePicLen;
  char* CapturePic;
  int32_t CertificateHeadLen;
  char* CertificateHead;
  uint8_t Reserved4[128];
  char ID[64];
  int32_t CustomFieldNum;
  NET_VISITOR_CUSTOM_FIELD CustomField[20];
  char CardNo[32];
  float CurrentTemperature;
  int32_t TemperatureUnit;  // the number in the JSON plus 1; 0 if missing
  uint8_t Reserved5[128];
  int32_t PersonSum, VisitTime, VisitType;
  char Nation[32], VisitorTypeName[128], LongName[128];
  // The caller sets it after changing LongName, and clears it after changing Name. An empty LongName is never written.
  Bool IsLongName;
  NET_VISITOR_AREA_ID_LIST_INFO* AreaIdList;  // if it isn't null, written instead of Areas; at most 64 elements
  uint32_t AreaIdListNum;
  uint8_t Reserved6[724];
};
static_assert(sizeof(NET_VISITOR_INFO) == 28560);
void Map(Fields f, NET_VISITOR_INFO& r);

struct NET_INTERVIEWEE_INFO {
  char Name[32], Phone[16], WorkNumber[64], CertificateNumber[64], CertificateType[64];
  uint8_t Reserved1[640];
  char Location[64], ID[64], DeptName[128], DeptID[64], LongName[128];
  // The caller sets it after changing LongName, and clears it after changing Name. An empty LongName is never written.
  Bool IsLongName;
  uint8_t Reserved2[700];
};
static_assert(sizeof(NET_INTERVIEWEE_INFO) == 2032);
void Map(Fields f, NET_INTERVIEWEE_INFO& r);

struct NET_VISIT_AREA_INFO {
  char AreaName[128], AreaID[64];
  ExactGiven HasIsDefault;
  int32_t IsDefault;
  uint8_t Reserved[256];
};
static_assert(sizeof(NET_VISIT_AREA_INFO) == 456);
void Map(Fields f, NET_VISIT_AREA_INFO& r);

struct NET_VISITOR_TYPE_INFO {
  char TypeName[128], TypeID[64];
  uint8_t Reserved[256];
};
static_assert(sizeof(NET_VISITOR_TYPE_INFO) == 448);
void Map(Fields f, NET_VISITOR_TYPE_INFO& r);

struct NET_VISITOR_RECORD_ENTRY {
  NET_VISITOR_INFO VisitorRecords;
  uint8_t Reserved[128];
};
static_assert(sizeof(NET_VISITOR_RECORD_ENTRY) == 28688);
struct NET_VISITOR_RECORD_LIST_INFO {
  int32_t TotalPage, PageSize, TotalRows, CurrentPage;
  NET_VISITOR_RECORD_ENTRY* PageData;
  CountOrNone PageDataNum;
};
void Map(Fields f, NET_VISITOR_RECORD_LIST_INFO& r);

}  // namespace Quorin
