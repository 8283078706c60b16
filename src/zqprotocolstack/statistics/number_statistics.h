// Statistics of people, non-motor vehicles and pigs, such as how many enter and leave an area, and how many are inside.
#pragma once
#include "Mapping/times.h"
#include "zqprotocolstack/request.h"

namespace Quorin {

struct NET_NUMBERSTAT_TEMP_COUNT {
  uint32_t TotalCount, HighTempCount, LowTempCount, NormalTempCount, NoMaskCount, TimeKey;
  uint8_t Reserved[1024];
};
static_assert(sizeof(NET_NUMBERSTAT_TEMP_COUNT) == 1048);

struct NET_NUMBERSTAT_INFO {
  uint32_t dwSize;
  int32_t Channel;
  char RuleName[32];
  DateTime StartTime, EndTime;
  int32_t EnteredSubtotal, ExitedSubtotal, AvgInside, MaxInside;
  int32_t EnteredWithHelmet, EnteredWithoutHelmet, ExitedWithHelmet, ExitedWithoutHelmet, InsideSubtotal;
  uint32_t PlanID, AreaID, AverageStayTime;
  NET_NUMBERSTAT_TEMP_COUNT TempCount;
  int32_t PassedSubtotal;
  uint32_t EnteredDupSubtotal, ExitedDupSubtotal, EnteredNoDupSubtotal, ExitedNoDupSubtotal;
  int32_t ClusterAreaID, BatchTotal;
  uint32_t RealNumber, EnteredSpecSubtotal, ExitedSpecSubtotal, EnteredUmbrellaSubtotal, ExitedUmbrellaSubtotal;
  int32_t PowerOff;
};
static_assert(sizeof(NET_NUMBERSTAT_INFO) == 1236);

struct NET_OUT_NUMBERSTAT_RESULT {
  uint32_t dwSize;
  int32_t nCount;
  NET_NUMBERSTAT_INFO* pstuNumberStat;
  uint32_t nBufferLen;  // the size of the whole array in bytes
  uint32_t Reserved;
};
static_assert(sizeof(NET_OUT_NUMBERSTAT_RESULT) == 24);

// Copies the records of `found`, as many as fit, to the caller's array in `pOutput`, whose elements may be older
// records. Returns false if an argument is null, or if the array in `pOutput` is null or empty.
bool CopyNumberStatResult(const NET_OUT_NUMBERSTAT_RESULT* found, NET_OUT_NUMBERSTAT_RESULT* pOutput);

// Reads the replies to a search. Applications write the requests themselves. Before a reply is read, the caller must
// set m_nSubType to the request that was sent: FindStart, FindStep or FindStop.
class CReqNumberStat : public IPDU {
 public:
  enum : uint32_t { FindStart = 0xd0004, FindStep = 0xd0006, FindStop = 0xd0009 };

  CReqNumberStat() {
    m_nResult = -1;
    m_stuFound.dwSize = sizeof m_stuFound;
  }
  char* Serialize(int*) override { return nullptr; }
  int Deserialize(const char* text, int length) override;  // returns 1, or 0 on failure; 1 also if the device refuses

  bool m_bReply = false;  // the member "result" of the last reply
  uint32_t m_nToken = 0;
  int32_t m_nTotalCount = 0;
  NET_OUT_NUMBERSTAT_RESULT m_stuFound = {};  // valid until the next reply to FindStep

 private:
  Arena m_arena;
};

struct NET_VIDEOSTAT_SUBTOTAL {
  int32_t Total, Hour, Today, TotalInTimeSection;
  uint32_t TotalNonMotor, HourNonMotor, TodayNonMotor, TotalPig, HourPig, TodayPig, TotalPigInTimeSection;
  uint8_t Reserved[224];
};
static_assert(sizeof(NET_VIDEOSTAT_SUBTOTAL) == 268);

template <size_t reserved> struct StayStat {
  DateTime EnterTime, ExitTime;
  uint8_t Reserved[reserved];
};
struct ManStayStat {
  DateTime EnterTime, ExitTime;
  int32_t ManID;
  uint8_t Reserved[124];
};
template <size_t reserved> struct PlainSubtotal {
  int32_t Total, Hour, Today, TotalInTimeSection;
  uint8_t Reserved[reserved];
};

struct NET_VIDEOSTAT_SUMMARY {  // the library has no request class for this record
  int32_t Channel;
  char RuleName[32];
  DateTimeEx UTC;
  NET_VIDEOSTAT_SUBTOTAL EnteredSubtotal, ExitedSubtotal;
  uint32_t InsideTotal;
  int32_t RuleType;  // 1 NumberStat, 2 ManNumDetection, 3 QueueDetection; 1 if missing, 0 any other
  int32_t ManStayStatCount;
  struct ManStayStat ManStayStat[32];
  uint32_t PlanID, AreaID;
  uint32_t InsideToday, InsideTotalNonMotor, InsideTodayNonMotor;
  int32_t NonMotorStayStatCount;
  StayStat<128> NonMotorStayStat[32];
  uint32_t InsideTotalPig;
  int32_t PigStayStatCount;
  StayStat<208> PigStayStat[32];
  uint32_t InsideTodayPig;
  uint8_t Reserved[4];
  PlainSubtotal<112> PassedSubtotal, EnteredNoDupSubtotal, ExitedNoDupSubtotal;
  PlainSubtotal<32> EnteredDupSubtotal, ExitedDupSubtotal;
  char RuleClass[32];
};
static_assert(sizeof(NET_VIDEOSTAT_SUMMARY) == 20628);
void Map(Fields f, NET_VIDEOSTAT_SUMMARY& r);  // reads the member "VideoStatSummary" or "summary"

}  // namespace Quorin
