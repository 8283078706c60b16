// Counts of the packages that X-ray machines scan, and of the people who pass security gates: subscriptions and
// searches.
#pragma once
#include "Mapping/times.h"
#include "zqprotocolstack/request.h"
#include "zqprotocolstack/started_search.h"

namespace Quorin {

// Each subscriber has a UUID. The application must acknowledge each notification for which
// StatisticsNotice::NeedAck is true.
struct NET_IN_XRAY_ATTACH_STATISTICS {
  uint32_t dwSize;
  char UUID[52];
};
static_assert(sizeof(NET_IN_XRAY_ATTACH_STATISTICS) == 56);
void Map(Fields f, NET_IN_XRAY_ATTACH_STATISTICS& r);
using NET_IN_GATE_ATTACH_ALARM_STATISTICS = NET_IN_XRAY_ATTACH_STATISTICS;

struct NET_IN_XRAY_ATTACH_MASS_STATISTICS {
  uint32_t dwSize;
  char UUID[148];
};
static_assert(sizeof(NET_IN_XRAY_ATTACH_MASS_STATISTICS) == 152);
void Map(Fields f, NET_IN_XRAY_ATTACH_MASS_STATISTICS& r);
using NET_IN_GATE_ATTACH_ALARM_MASS_STATISTICS = NET_IN_XRAY_ATTACH_MASS_STATISTICS;

struct StatisticsAck {
  uint32_t SID, StatisticsInfoID;
  char UUID[148];
};
void Map(Fields f, StatisticsAck& r);
struct MassStatisticsAck {
  uint32_t StatisticsInfoID;
  char UUID[148];
};
void Map(Fields f, MassStatisticsAck& r);

struct StatisticsDetach {
  uint32_t SID;
  char UUID[148];
};
void Map(Fields f, StatisticsDetach& r);
struct XRayMassStatisticsDetach {
  uint32_t SID;
  char UUID[148];
};
void Map(Fields f, XRayMassStatisticsDetach& r);

template <class T> struct StatisticsNotice {
  T Info;
  bool NeedAck;
};
template <class T> void Map(Fields f, StatisticsNotice<T>& r) {
  Map(f, r.Info);
  r.NeedAck = f["NeedAck"].asUInt() == 1;
}

// ---- packages ----
struct NET_XRAY_STATISTICS_BY_GRADE {
  int32_t Grade;  // 0 to 2, -1 any other or missing
  uint32_t Count;
  uint8_t Reserved[64];
};
static_assert(sizeof(NET_XRAY_STATISTICS_BY_GRADE) == 72);

struct NET_XRAY_STATISTICS_BY_TYPE {
  int32_t Type;  // code of XRayObjectTypeNames; 0 if only TypeName names the type
  uint32_t Count;
  char TypeName[32];
  uint8_t Reserved[32];
};
static_assert(sizeof(NET_XRAY_STATISTICS_BY_TYPE) == 72);

struct NET_XRAY_PACKAGE_STATISTICS_INFO {
  char UUID[36];
  uint32_t StatisticsInfoID;
  DateTimeEx StartTime, EndTime;
  uint32_t TotalCount, GradeCount;
  NET_XRAY_STATISTICS_BY_GRADE StatisticsByGrade[16];
  uint32_t TypeCount;
  NET_XRAY_STATISTICS_BY_TYPE StatisticsByType[64];
  uint8_t Reserved[1024];
};
static_assert(sizeof(NET_XRAY_PACKAGE_STATISTICS_INFO) == 6908);
void Map(Fields f, NET_XRAY_PACKAGE_STATISTICS_INFO& r);

struct NET_PACKAGE_STATISTICS_INFO {
  DateTime StartTime, EndTime;
  uint32_t TotalCount, GradeCount;
  NET_XRAY_STATISTICS_BY_GRADE StatisticsByGrade[10];
  NET_XRAY_STATISTICS_BY_TYPE StatisticsByType[300];
  uint32_t TypeCount;
  uint8_t Reserved[252];
};
static_assert(sizeof(NET_PACKAGE_STATISTICS_INFO) == 22632);

struct NET_XRAY_MASS_STATISTICS_INFO {
  char UUID[128];
  uint32_t StatisticsInfoID;
  int32_t InfoCount;
  NET_PACKAGE_STATISTICS_INFO* Infos;  // belongs to the request, and is valid until the next notification
  int32_t StatisticsType;              // the number in the JSON plus 1; 0 if missing
  uint8_t Reserved[1020];
};
static_assert(sizeof(NET_XRAY_MASS_STATISTICS_INFO) == 1168);
void Map(Fields f, NET_XRAY_MASS_STATISTICS_INFO& r);

struct CReqXRayAttachAlarmStatistics : Subscribe<"XRayManager.attachStatistics", NET_IN_XRAY_ATTACH_STATISTICS> {};
struct CReqXRayAckStatistics : Order<"XRayManager.ackStatistics", StatisticsAck> {};
struct CReqXRayDetachStatistics : Detach<"XRayManager.detachStatistics", StatisticsDetach> {};
struct CReqNotifyXRayPackageStatistics
    : NeedsNoResult<"", NoRecord, StatisticsNotice<NET_XRAY_PACKAGE_STATISTICS_INFO>> {};
struct CReqAttachXRayMassStatistics
    : Subscribe<"XRayManager.attachMassStatistics", NET_IN_XRAY_ATTACH_MASS_STATISTICS> {};
struct CReqAckXRayMassStatistics : Order<"XRayManager.ackMassStatistics", MassStatisticsAck> {};
struct CReqDetachXRayMassStatistics : Detach<"XRayManager.detachMassStatistics", XRayMassStatisticsDetach> {};
struct CReqNotifyMassPackageStatistics
    : NeedsNoResult<"", NoRecord, One<"Info", StatisticsNotice<NET_XRAY_MASS_STATISTICS_INFO>>> {};

// The counts of packages in each channel. The library has no request classes for NET_XRAY_STATISTICS_CONDITION and
// NET_XRAY_PACK_STATISTICS; applications define their own classes (zqprotocolstack/request.h).
struct NET_XRAY_STATISTICS_CONDITION {
  uint8_t Reserved1[4];
  int32_t ChannelCount, Channels[10];
  DateTime StartTime;
  uint8_t Reserved2[12];
  DateTime EndTime;
  uint8_t Reserved3[12];
};
static_assert(sizeof(NET_XRAY_STATISTICS_CONDITION) == 120);
void Map(Fields f, NET_XRAY_STATISTICS_CONDITION& r);

struct NET_XRAY_PACK_INFO {
  uint32_t TotalNum, GradePack[3];
  uint8_t Reserved1[20];
  uint32_t TypeNum[19];  // indexed by the codes 0 to 18 of XRayObjectTypeNames
  uint8_t Reserved2[996];
  int32_t Channel;
  uint8_t Reserved3[1024];
};
static_assert(sizeof(NET_XRAY_PACK_INFO) == 2136);

struct NET_XRAY_PACK_STATISTICS {
  uint8_t Reserved[4];
  NET_XRAY_PACK_INFO PackInfo[10];
  uint32_t PackInfoCount;
};
static_assert(sizeof(NET_XRAY_PACK_STATISTICS) == 21368);
void Map(Fields f, NET_XRAY_PACK_STATISTICS& r);

// ---- searches in the counts of packages ----
using StatisticsToken = StartedSearch<"Token", "Total">;
struct StatisticsPage {
  uint32_t Token, Count;
};
void Map(Fields f, StatisticsPage& r);

struct NET_IN_XRAY_PACKAGE_STATISTICS_START_FIND {
  uint32_t dwSize;
  DateTime StartTime, EndTime;
  int32_t Granularity;
};
static_assert(sizeof(NET_IN_XRAY_PACKAGE_STATISTICS_START_FIND) == 56);
void Map(Fields f, NET_IN_XRAY_PACKAGE_STATISTICS_START_FIND& r);

struct NET_XRAY_PACKAGE_STATISTICS_PERIOD_INFO {
  DateTime StartTime, EndTime;
  int32_t GradeCount;
  NET_XRAY_STATISTICS_BY_GRADE ByGrade[10];
  int32_t TypeCount;
  NET_XRAY_STATISTICS_BY_TYPE ByType[300];
  uint32_t TotalCount;
  uint8_t Reserved[1020];
};
static_assert(sizeof(NET_XRAY_PACKAGE_STATISTICS_PERIOD_INFO) == 23400);

struct NET_OUT_XRAY_PACKAGE_STATISTICS_FIND_NEXT {
  uint32_t dwSize;
  int32_t MaxCount;
  NET_XRAY_PACKAGE_STATISTICS_PERIOD_INFO* Records;  // the caller's array, with `MaxCount` elements
  int32_t RetCount;
  uint8_t Reserved[4];
};
static_assert(sizeof(NET_OUT_XRAY_PACKAGE_STATISTICS_FIND_NEXT) == 24);
void Map(Fields f, NET_OUT_XRAY_PACKAGE_STATISTICS_FIND_NEXT& r);

struct CReqStartFindXRayPackageStatistics
    : Request<"XRayPackageStatisticsFind.startFind", NET_IN_XRAY_PACKAGE_STATISTICS_START_FIND, StatisticsToken> {};
struct CReqFindNextXRayPackageStatistics
    : NeedsParams<"XRayPackageStatisticsFind.findNext", StatisticsPage, NET_OUT_XRAY_PACKAGE_STATISTICS_FIND_NEXT> {};
struct CReqStopFindXRayPackageStatistics : Request<"XRayPackageStatisticsFind.stopFind", One<"Token", uint32_t>> {};

// ---- people at gates ----
struct NET_GATE_CLASSIFY_STATISTICS {
  uint32_t ObjectType, InCount, OutCount;
  uint8_t Reserved[244];
};
static_assert(sizeof(NET_GATE_CLASSIFY_STATISTICS) == 256);

struct GateCounts {
  uint32_t InNormalCount, InAlarmCount, OutNormalCount, OutAlarmCount, TempNormalCount, TempAlarmCount;
};

struct NET_GATE_ALARM_STATISTICS_INFO {
  char UUID[36];
  uint32_t StatisticsInfoID;
  DateTimeEx StartTime, EndTime;
  GateCounts Counts;
  int32_t ClassifyCount;
  NET_GATE_CLASSIFY_STATISTICS Classify[32];
  uint8_t Reserved[1024];
};
static_assert(sizeof(NET_GATE_ALARM_STATISTICS_INFO) == 9356);
void Map(Fields f, NET_GATE_ALARM_STATISTICS_INFO& r);

struct NET_GATE_ALARM_STATISTICS_PERIOD {
  DateTime StartTime, EndTime;
  GateCounts Counts;
  NET_GATE_CLASSIFY_STATISTICS Classify[32];
  int32_t ClassifyCount;
  uint8_t Reserved[1020];
};
static_assert(sizeof(NET_GATE_ALARM_STATISTICS_PERIOD) == 9288);

struct NET_GATE_ALARM_MASS_STATISTICS_INFO {
  char UUID[128];
  uint32_t StatisticsInfoID;
  int32_t StatisticsCount;
  NET_GATE_ALARM_STATISTICS_PERIOD* Statistics;  // belongs to the request, and is valid until the next notification
  int32_t StatisticsType;                        // the number in the JSON plus 1; 0 if missing
  uint8_t Reserved[1020];
};
static_assert(sizeof(NET_GATE_ALARM_MASS_STATISTICS_INFO) == 1168);
void Map(Fields f, NET_GATE_ALARM_MASS_STATISTICS_INFO& r);

struct CReqSecurityGateAttachAlarmStatistics
    : Subscribe<"SecurityGateAlarmManager.attachStatistics", NET_IN_GATE_ATTACH_ALARM_STATISTICS> {};
struct CReqSecurityGateAckAlarmStatistics : Order<"SecurityGateAlarmManager.ackStatistics", StatisticsAck> {};
struct CReqSecurityGateDetachAlarmStatistics : Detach<"SecurityGateAlarmManager.detachStatistics", StatisticsDetach> {};
struct CReqSecurityGateNotifyAlarmStatistics
    : NeedsNoResult<"", NoRecord, StatisticsNotice<NET_GATE_ALARM_STATISTICS_INFO>> {};
struct CReqAttachSecurityGateAlarmMassStatistics
    : Subscribe<"SecurityGateAlarmManager.attachMassStatistics", NET_IN_GATE_ATTACH_ALARM_MASS_STATISTICS> {};
struct CReqAckSecurityGateAlarmMassStatistics : Order<"SecurityGateAlarmManager.ackMassStatistics", MassStatisticsAck> {
};
struct CReqDetachSecurityGateAlarmMassStatistics
    : Detach<"SecurityGateAlarmManager.detachStatistics", One<"Condition", StatisticsDetach>> {};
struct CReqNotifyMassGateAlarmStatistics
    : NeedsNoResult<"", NoRecord, One<"Info", StatisticsNotice<NET_GATE_ALARM_MASS_STATISTICS_INFO>>> {};

// ---- searches in the counts of gates ----
struct NET_IN_GATE_STATISTICS_START_FIND {
  uint32_t dwSize;
  DateTime StartTime, EndTime;
  uint32_t Granularity;
  uint8_t Reserved[1020];
};
static_assert(sizeof(NET_IN_GATE_STATISTICS_START_FIND) == 1076);
void Map(Fields f, NET_IN_GATE_STATISTICS_START_FIND& r);

struct NET_IN_GATE_STATISTICS_FIND_NEXT {
  uint32_t dwSize, Token;
  int32_t Count;
};
void Map(Fields f, NET_IN_GATE_STATISTICS_FIND_NEXT& r);

struct NET_GATE_STATISTICS_INFO {
  DateTime StartTime, EndTime;
  GateCounts Counts;
  int32_t ClassifyCount;
  NET_GATE_CLASSIFY_STATISTICS Classify[32];
  uint8_t Reserved[1024];
};
static_assert(sizeof(NET_GATE_STATISTICS_INFO) == 9292);

struct NET_OUT_GATE_STATISTICS_FIND_NEXT {
  uint32_t dwSize, Found;
  NET_GATE_STATISTICS_INFO StatisticsList[128];
  int32_t StatisticsCount;
};
static_assert(sizeof(NET_OUT_GATE_STATISTICS_FIND_NEXT) == 1189388);
void Map(Fields f, NET_OUT_GATE_STATISTICS_FIND_NEXT& r);

struct CReqStartFindSecurityGateStatistics
    : Request<"SecurityGateStatisticsFind.startFind", NET_IN_GATE_STATISTICS_START_FIND, StatisticsToken> {};
struct CReqFindNextSecurityGateStatistics
    : Request<"SecurityGateStatisticsFind.findNext", NET_IN_GATE_STATISTICS_FIND_NEXT,
              LargeRecord<NET_OUT_GATE_STATISTICS_FIND_NEXT>> {};
struct CReqStopFindSecurityGateStatistics : Request<"SecurityGateStatisticsFind.stopFind", One<"Token", uint32_t>> {};

}  // namespace Quorin
