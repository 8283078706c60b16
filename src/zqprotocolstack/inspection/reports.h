// Searches in the reports of an X-ray machine about its operators: when they were logged in, what they did, and how
// well they did in tests with inserted pictures of threats (TIP, threat image projection).
#pragma once
#include "Mapping/times.h"
#include "zqprotocolstack/request.h"
#include "zqprotocolstack/started_search.h"

namespace Quorin {

// The caller owns the conditions, and must keep them until Serialize has returned.
struct NET_XRAY_OPERATOR_FIND_CONDITION {
  DateTime StartTime, EndTime;
  char UserNames[1024][64];
  int32_t UserNameCount;
  char GroupName[64], UserName[64];
};
struct NET_IN_XRAY_OPERATOR_START_FIND {
  uint32_t dwSize;
  int32_t Type;  // 1 search by login time; for any other, null is written as the condition
  NET_XRAY_OPERATOR_FIND_CONDITION* Condition;
};
bool Map(Fields f, NET_IN_XRAY_OPERATOR_START_FIND& r);

struct NET_XRAY_TIP_REPORT_CONDITION {
  DateTime StartTime, EndTime;
  char UserNames[1024][64];  // written for searches of Type 3; for Type 2, only the first name is written
  int32_t UserNameCount;     // only for Type 3
};
struct NET_IN_XRAY_TIP_REPORT_START_FIND {
  uint32_t dwSize;
  int32_t Type;  // 1 inserted pictures, 2 an officer's performance, 3 officers compared, 4 operations
  NET_XRAY_TIP_REPORT_CONDITION* Condition;
};
bool Map(Fields f, NET_IN_XRAY_TIP_REPORT_START_FIND& r);

using XRayReportToken = StartedSearch<"Token", "Count">;
struct NET_IN_XRAY_FIND_SET_OFFSET {
  uint32_t dwSize, Token, Offset;
};
void Map(Fields f, NET_IN_XRAY_FIND_SET_OFFSET& r);

struct NET_IN_XRAY_FIND_NEXT {
  uint32_t dwSize;
  uint8_t Reserved[12];
  uint32_t Count;
};
struct NET_OUT_XRAY_FIND_NEXT {
  uint32_t dwSize;
  int32_t RetCount;
  // The caller's array, with NET_IN_XRAY_FIND_NEXT::Count elements. Their type depends on the Type of the search.
  void* Records;
};

struct NET_XRAY_OPERATOR_INFO {  // a result of CFindNextXRayOperator, for searches of Type 1
  char UserName[64], GroupName[64];
  DateTime LoginTime, LogoutTime;
  uint64_t LoginHour;
  char Memo[128], Location[64], SubLocation[64];
  uint8_t Reserved[1024];
};
static_assert(sizeof(NET_XRAY_OPERATOR_INFO) == 1464);

struct NET_XRAY_PICTURE_INJECTION_REPORT {  // a result of CFindNextXRayTIPSystem, for searches of Type 1
  char Date[32], Time[32], UserName[64], Location[64], SubLocation[64], LibName[64], PicName[64], Result[64];
  uint32_t CheckOutTime, CheckWrongTime, UnCheckTime;
  uint8_t Reserved[1020];
};
static_assert(sizeof(NET_XRAY_PICTURE_INJECTION_REPORT) == 1480);
struct NET_XRAY_SAFETY_OFFICER_PERFORMANCE {  // a result of CFindNextXRayTIPSystem, for searches of Type 2
  char Location[64], SubLocation[64];
  uint64_t PacketNum, TIPNum, CheckOut, CheckWrong, UnCheck;
  uint32_t CheckPercent, WrongPercent, CheckOutTime, CheckWrongTime, EvaluationValue, AverageCheckOutTime;
  char Date[36];
  uint32_t AverageUnCheckTime;
  uint8_t Reserved[1024];
};
static_assert(sizeof(NET_XRAY_SAFETY_OFFICER_PERFORMANCE) == 1256);
struct NET_XRAY_SAFETY_OFFICER_COMPARE {  // a result of CFindNextXRayTIPSystem, for searches of Type 3
  char Location[64], SubLocation[64];
  uint64_t DutyMin, DutyNum, PacketNum, TIPNum, CheckOut, CheckWrong, UnCheck;
  uint32_t CheckPercent, WrongPercent, CheckOutTime, CheckWrongTime, EvaluationValue, AverageCheckOutTime;
  char UserName[64];
  uint32_t AverageUnCheckTime;
  uint8_t Reserved[1020];
};
static_assert(sizeof(NET_XRAY_SAFETY_OFFICER_COMPARE) == 1296);
struct NET_XRAY_OPERATE_LOG {  // a result of CFindNextXRayTIPSystem, for searches of Type 4
  char UserName[64], Location[64], SubLocation[64];
  DateTime Time;
  int32_t OperateType;
  uint8_t Reserved[1024];
};
static_assert(sizeof(NET_XRAY_OPERATE_LOG) == 1244);

// Requests the next records of a search, and reads them into the caller's array.
class XRayReportPage : public IREQ {
 public:
  // `type` is the member Type of the record that started the search. `in` and `out` must stay valid until the reply has
  // been read.
  void SetRequest(const RequestInfo& info, int32_t type, uint32_t token, const NET_IN_XRAY_FIND_NEXT* in,
                  NET_OUT_XRAY_FIND_NEXT* out);

 protected:
  using IREQ::IREQ;
  bool PacketParams(Json::Value& root) override;
  bool ParseResult(const Json::Value& root) override;
  virtual void ReadRecords(const Json::Value& params) = 0;
  template <class T> void Read(const Json::Value& list);

  int32_t m_nType = 0;

 private:
  uint32_t m_nToken = 0;
  const NET_IN_XRAY_FIND_NEXT* m_pInput = nullptr;
  NET_OUT_XRAY_FIND_NEXT* m_pOutput = nullptr;
};

struct CStartFindXRayOperator
    : ReadsRefusals<"XRayOperatorInfoFind.startFind", NET_IN_XRAY_OPERATOR_START_FIND, XRayReportToken> {};
struct CXRayOperatorSetFindOffset : Request<"XRayOperatorInfoFind.setFindOffset", NET_IN_XRAY_FIND_SET_OFFSET> {};
class CFindNextXRayOperator : public XRayReportPage {
 public:
  CFindNextXRayOperator() : XRayReportPage("XRayOperatorInfoFind.findNext") {}

 protected:
  void ReadRecords(const Json::Value& params) override;
};
struct CStopFindXRayOperator : Request<"XRayOperatorInfoFind.stopFind", One<"Token", uint32_t>> {};

struct CStartFindXRayTIPSystem
    : ReadsRefusals<"XRayTIPSystemReportInfoFind.startFind", NET_IN_XRAY_TIP_REPORT_START_FIND, XRayReportToken> {};
struct CSetXRayTIPSystemFindOffset : Request<"XRayTIPSystemReportInfoFind.setFindOffset", NET_IN_XRAY_FIND_SET_OFFSET> {
};
class CFindNextXRayTIPSystem : public XRayReportPage {
 public:
  CFindNextXRayTIPSystem() : XRayReportPage("XRayTIPSystemReportInfoFind.findNext") {}

 protected:
  void ReadRecords(const Json::Value& params) override;
};
struct CStopFindXRayTIPSystem : Request<"XRayTIPSystemReportInfoFind.stopFind", One<"Token", uint32_t>> {};

}  // namespace Quorin
