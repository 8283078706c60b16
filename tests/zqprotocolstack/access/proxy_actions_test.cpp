#include "zqprotocolstack/access/proxy_actions.h"

#include "zqprotocolstack/check_request.h"

static const std::string Visitor = R"({"Name":"n","Nation":"a","Phone":"b","Company":"c","Sex":2,"Status":3,
    "Credentials":{"CertificateNumber":"d","CertificateType":"e","IssuingAuthority":"f"},"Address":"g","Reason":"h",
    "CarNumber":"i","Items":"j","Target":{"IntervieweeID":"k","WorkNumber":"l","Department":"m","IntervieweeName":"o",
    "PhoneNo":"p"},"BoxID":"q","TimeInfo":{"ScheduleInTime":"r","RealInTime":"s","ScheduleOutTime":"t","RealOutTime":"u",
    "Duration":4,"ScheduleInTimeRealUTC":5,"RealInTimeRealUTC":6,"ScheduleOutTimeRealUTC":7,"RealOutTimeRealUTC":8},
    "AreaIdList":[{"AreaID":"v","AreaName":"w"}],"VisitorTypeID":"x","InviteCode":"y","AccessCode":"z","EntouragesNum":1,
    "Entourages":[{"Names":"A"}],"Picture":{"IDPhoto":"YQ==","CapturePic":"YWI=","CertificateHead":"YWJj"},"ID":"B",
    "CustomField":[{"CustomFieldKey":"C","CustomFieldValue":"D"}],"CardNo":"E",
    "VisitorTemperatureInfo":{"CurrentTemperature":36.5,"TemperatureUnit":0},"PersonSum":9,"VisitTime":10,"VisitType":11,
    "VisitorTypeName":"F"})";
static const std::string Interviewee = R"({"Name":"n","Phone":"a","WorkNumber":"b","Location":"c",
    "Credentials":{"CertificateType":"d","CertificateNumber":"e"},"ID":"f","DeptName":"g","DeptID":"h"})";

TEST(ProxyActions, Visitors) {
  const auto r = std::make_unique<NET_VISITOR_INFO>();
  Arena arena;
  Json::Value written;
  Read(Tree(Visitor), *r, &arena);
  EXPECT_EQ(Values(r->Name, r->LongName, r->Areas[0].AreaID, r->AreaIdList[0].AreaName, r->TemperatureUnit,
                   r->IDPhotoLen, r->CertificateHead),
            "n n v w 1 1 abc");
  Write(written, *r);
  EXPECT_EQ(Json::Write(written), Line(Visitor));

  r->AreaIdList = nullptr, r->LongName[0] = 0, r->EntouragesNum = 40, r->TemperatureUnit = 0;
  written = {};
  Write(written, *r);
  EXPECT_TRUE(Has(written, R"({"Name":"n","AreaIdList":[{"AreaID":"v"}],"EntouragesNum":32,
                               "VisitorTemperatureInfo":{"TemperatureUnit":"absent"}})"));
  Read(Tree(R"({"Sex":3,"Status":4,"EntouragesNum":-1,"Entourages":[{"Names":")" + std::string(100, 'x') + "\"}]}"), *r,
       &arena);
  EXPECT_EQ(Values(r->Sex, r->Status, r->EntouragesNum, std::strlen(r->Entourages[0].Names),
                   std::strlen(r->Entourages[0].LongNames)),
            "0 -1 32 63 100");
}

TEST(ProxyActions, Answers) {
  const auto answer = std::make_unique<CReqCentraProxyActionsetActionResult>();
  NET_IN_CENTRA_PROXY_SET_ACTION_RESULT& in = answer->m_stuIn;
  std::strcpy(in.TransID, "t"), std::strcpy(in.URL, "u");
  in.ErrorCode = 5;
  const auto expect = [&](int32_t action, int32_t method, const std::string& text) {
    in.Action = action, in.DetailInfo.TransMethod = method;
    EXPECT_EQ(Call(*answer), "CentraProxyAction.setActionResult " + Line(text)) << action << " " << method;
  };
  expect(0, 0, R"({"TransID":"t","Action":0,"RemoteOpenDoor":{"ErrorCode":5}})");
  expect(1, 0, R"({"TransID":"t","Action":1,"View":{"URL":"u"}})");
  expect(3, 0, R"({"TransID":"t","Action":3})");

  const std::string detail = R"({"TransID":"t","Action":2,"DetailInfo":{"ErrorCode":6,"TransMethod":)";
  NET_CENTRA_PROXY_DETAIL_INFO& info = in.DetailInfo;
  info.ErrorCode = 6;
  expect(2, 5, detail + "5}}");
  expect(2, 1, detail + R"(1,"Interviewees":[]}})");
  Read(Tree(Interviewee), info.Interviewees[0]);
  info.IntervieweesNum = info.AreaListNum = info.VistorTypeListNum = 1;
  info.AreaList[0] = {"a", "b", {1}, 2, {}}, info.VistorTypeList[0] = {"c", "d", {}};
  expect(2, 1, detail + R"(1,"Interviewees":[)" + Interviewee + "]}}");
  expect(2, 2, detail + R"(2,"AreaList":[{"AreaName":"a","AreaID":"b","IsDefault":2}]}})");
  expect(2, 3, detail + R"(3,"VistorTypeList":[{"TypeName":"c","TypeID":"d"}]}})");
  const auto entry = std::make_unique<NET_VISITOR_RECORD_ENTRY>();
  Arena arena;
  Read(Tree(Visitor), entry->VisitorRecords, &arena);
  info.Visitor = entry->VisitorRecords;
  info.VisitorRecordList = {1, 2, 3, 4, entry.get(), {1}};
  expect(2, 0, detail + R"(0,"Visitor":)" + Visitor + "}}");
  expect(2, 8,
         detail + R"(8,"VisitorRecordList":{"TotalPage":1,"PageSize":2,"TotalRows":3,"CurrentPage":4,
                                                  "PageData":[{"VisitorRecords":)" +
             Visitor + "}]}}}");

  const NET_OUT_CENTRA_PROXY_SET_ACTION_RESULT& out = answer->m_stuOut;
  EXPECT_TRUE(Accepts(*answer, R"({"result":true,"params":{"Action":2,"TransID":"t","RemoteOpenDoor":{"Ret":1}}})"));
  EXPECT_EQ(Values(out.Action, out.TransID, out.RemoteOpenDoorRet, out.ViewRet), "-1 t 1 -1");
}

TEST(ProxyActions, Notifications) {
  CReqCentraProxyActionAttach attach;
  attach.SetRequest({}, {0, 3, {}});
  EXPECT_EQ(Call(attach), "CentraProxyAction.attach " + Line(R"({"filter":3})"));
  EXPECT_TRUE(Accepts(attach, R"({"method":"client.notifyCentraProxyAction","params":{"SID":12,"Action":1,"TransID":"t",
      "DstDevCallNo":"d","RemoteOpenDoor":{"DoorChannel":2},"DetailInfo":{"TransMethod":3,"Visitor":{"Name":"n"},
      "Interviewees":{"Name":"i"},"VisitAreaCondition":{"AreaName":"a","IntervieweeID":"b"},"VisitorListCondition":{
      "LogicType":1,"PageSize":2,"PageNum":3,"StartTime":"2024-01-05 03:04:05","EndTime":"2024-01-06 03:04:05",
      "IntervieweeName":"a","IntervieweeID":"b","VisitorName":"c","PhoneNo":"d","Status":[4,5],"IntervieweeWorkNo":"e",
      "Department":"f","CertificateNumber":"g","StartTimeRealUTC":6,"EndTimeRealUTC":7}}}})"));
  const NET_CB_CENTRA_PROXY_ACTION_INFO& r = attach.m_stuNotice;
  EXPECT_EQ(Values(attach.GetResult(), attach.m_nSID, r.Action, r.TransID, r.DstDevCallNo, r.DoorChannel,
                   r.DetailInfo->TransMethod, r.DetailInfo->Visitor.Name, r.DetailInfoEx->TransMethod,
                   r.DetailInfoEx->Visitor.LongName, r.DetailInfoEx->Interviewee.Name,
                   r.DetailInfoEx->VisitAreaCondition.AreaName, r.DetailInfoEx->VisitAreaCondition.IntervieweeID),
            "1 12 1 t d 2 3 n 3 n i a b");
  const NET_VISITOR_LIST_CONDITION& c = r.DetailInfoEx->VisitorListCondition;
  EXPECT_EQ(Values(c.LogicType, c.PageSize, c.PageNum, c.StartTime.Day, c.EndTime.Day, c.IntervieweeName,
                   c.IntervieweeID, c.VisitorName, c.PhoneNo, c.StatusNum, c.Status[1], c.IntervieweeWorkNo,
                   c.Department, c.CertificateNumber, c.StartTimeRealUTC, c.EndTimeRealUTC),
            "1 2 3 5 6 a b c d 2 5 e f g 6 7");
  EXPECT_TRUE(Accepts(attach, R"({"method":"client.notifyCentraProxyAction","params":{}})"));
  EXPECT_EQ(r.DetailInfoEx->TransMethod, 0);
}
