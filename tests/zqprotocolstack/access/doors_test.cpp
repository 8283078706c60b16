#include "zqprotocolstack/access/doors.h"

#include "zqprotocolstack/access/lift_params.h"
#include "zqprotocolstack/check_request.h"

template <class Request> static std::string Params(const decltype(Request::m_stuIn)& in) {
  Request request;
  request.SetRequest({}, in);
  Call(request);
  return Json::Write(Tree(Sent(request))["params"]);
}

TEST(Doors, Open) {
  CReqAccessControlInstance instance;
  instance.SetRequest({}, {4});
  EXPECT_EQ(Call(instance), "accessControl.factory.instance " + Line(R"({"Channel":4})"));
  EXPECT_EQ(instance.Deserialize(R"({"result":0})", 0), ERR_DATA_INVALID);

  OpenDoorParam open = {0, 1, {}, "u", 2, 3, -1, "s", "o", {}};
  EXPECT_EQ(Call<CReqAccessControlOpenDoor>(open),
            "accessControl.openDoor " +
                Line(R"({"DoorIndex":1,"UserID":"u","Type":"Password","ShortNumber":"s","OperatorID":"o"})"));
  open.Type = 7, open.Direction = 2, open.RemoteCheckCode = 5;
  EXPECT_EQ(Call<CReqAccessControlOpenDoor>(open),
            "accessControl.openDoor " +
                Line(R"({"DoorIndex":1,"UserID":"u","Type":"","Direction":2,"RemoteCheckCode":5,"ShortNumber":"s",
                     "OperatorID":"o"})"));
  CReqAccessControlCloseDoor close;
  EXPECT_EQ(Call(close), "accessControl.closeDoor null\n");
  EXPECT_EQ(close.Deserialize("{}", 0), ERR_DATA_INVALID);

  CReqAccessControlGetDoorStatus status;
  EXPECT_TRUE(Accepts(status, R"({"result":true,"params":{"Info":{"status":"closealways"}}})"));
  EXPECT_EQ(status.m_stuOut.status, 4);
  EXPECT_EQ(Params<CReqAccessControlSetDoorWorkMode>({0, 0, 0}), "null\n");
  EXPECT_EQ(Params<CReqAccessControlSetDoorWorkMode>({0, 4, 0}), Line(R"({"mode":"OpenDoorContinue"})"));
  EXPECT_EQ(Params<CReqAccessControlSetDoorWorkMode>({0, 5, 0}), Line(R"({"mode":""})"));

  CReqAccessControlResetPassword reset;
  reset.SetRequest({}, {0, 0, 2, "u", "new"});
  EXPECT_EQ(Call(reset), "accessControl.resetPassword " + Line(R"({"type":"Alarm","user":"u","newPassword":"new"})"));
  reset.m_stuIn.type = 3;
  int length = 0;
  EXPECT_FALSE(reset.Serialize(&length));
}

TEST(Doors, Lifts) {
  CallLiftExParam lift = {{0, 0, "1", "2", 3, -1, "u", 20, {5, 6}, 7}};
  EXPECT_EQ(Call<CReqAccessControlCallLift>(lift),
            "accessControl.callLift " + Line(R"({"SrcFloor":"1","DestFloor":"2","CallLiftCmd":3})"));
  EXPECT_EQ(Tree(Params<CReqAccessControlCallLiftEx>(lift))["CallLiftNo"].size(), 16u);
  lift.CallLiftNoNum = 0;
  EXPECT_EQ(Call<CReqAccessControlCallLiftEx>(lift),
            "accessControl.callLiftEx " +
                Line(R"({"SrcFloor":"1","DestFloor":"2","CallLiftCmd":3,"UserID":"u","LiftCaller":7})"));
  CReqAccessControlCaps caps;
  EXPECT_TRUE(Accepts(caps, R"({"result":true,"params":{"caps":{"SupportCallLiftEx":true}}})"));
  EXPECT_TRUE(caps.m_stuOut.SupportCallLiftEx);
  EXPECT_EQ(caps.Deserialize(R"({"result":true})", 0), ERR_DATA_INVALID);

  Json::Value one, several;
  const LiftCaller caller = {"r", "u", "c", 4};
  Write(one, LiftCallInfo{0, "1", caller});
  EXPECT_EQ(Json::Write(one), Line(R"({"floor":"1","detail":{"RoomNo":"r","UserID":"u","CardNo":"c","Src":4}})"));
  Write(several, LiftCallInfoEx{0, {2}, {"1", "2"}, caller});
  EXPECT_TRUE(Has(several, R"({"floor":["1","2"],"detail":{"Src":4}})"));
  const auto modules = std::make_unique<LiftModules>();
  Read(Tree(R"({"info":)" + ListOf(130, R"({"Floor":"12345678901234567890","ControlModuleToken":1,"ControlModulePort":2,
      "CallLiftModuleToken":3,"CallLiftModulePort":4})") +
            "}"),
       *modules);
  const LiftModule& r = modules->info[127];
  EXPECT_EQ(Values(modules->infoNum, r.Floor, r.ControlModuleToken, r.ControlModulePort, r.CallLiftModuleToken,
                   r.CallLiftModulePort),
            "128 123456789012345 1 2 3 4");
}

TEST(Doors, Results) {
  EXPECT_EQ(Params<CReqAccessControlConsumeResult>({0, 0, "u", 1, {1}, 2, 3, {0}, 4, "t", "d"}),
            Line(R"({"UserID":"u","RemainAmount":1,"ConsumeFlag":true,"ErrorCode":2,"ConsumptionAmount":3,
                     "ExcessConsumption":false,"RemainingTimes":4,"TransactionSerialNumber":"t","PlatDisplayText":"d"})"));
  EXPECT_EQ(Params<CReqAccessControlIssueAuthority>({0, "r", "c", 0}), Line(R"({"RoomNo":"r","CitizenID":"c"})"));
  EXPECT_EQ(Params<CReqAccessControlIssueAuthority>({0, "r", "c", 2}),
            Line(R"({"RoomNo":"r","CitizenID":"c","AuthorityType":2})"));
  EXPECT_EQ(Params<CReqAccessControlCaptureNewCard>({30}), Line(R"({"allowTime":30})"));
  EXPECT_EQ(Params<CReqAccessControlCaptureCmd>({0, 1, "u"}), Line(R"({"type":1,"UserID":"u"})"));
  EXPECT_EQ(Params<CReqCaptureFingerPrint>({0, 0, "r", "u"}), Line(R"({"info":{"ReaderID":"r","UserID":"u"}})"));
  EXPECT_EQ(Params<CReqAccessControlReturnAppointmentInfo>({0, 0, 1, 0, "c", "n", "i", "why", 3, 9}),
            Line(R"({"Result":0,"CitizenID":"c","Name":"n","IntervieweeName":"i","VisitReason":"why","UniqueID":9})"));
  EXPECT_EQ(Params<CReqAccessControlReturnAppointmentInfo>({0, 0, 0, 0, "c", "n", "i", nullptr, 3, 9}),
            Line(R"({"Result":-1,"CitizenID":"c","Name":"n","IntervieweeName":"i","UniqueID":9})"));
  EXPECT_EQ(Params<CReqAccessControlInputResult>({0, 0, 1, 0, "c", 2, 3}),
            Line(R"({"Result":1,"CitizenID":"c","SpecShowColor":1,"DataType":3})"));
}

TEST(Doors, SpeedGate) {
  CReqGetASGState get;
  EXPECT_TRUE(Accepts(get, R"({"result":true,"params":{"InfraredStateMask":)" + ListOf(8, "9") + R"(,"DoorWingState":3,
      "CanState":2,"EnterNum":4,"LeaveNum":5,"BatteryState":0,"MotorExceptionNum":6,"MotorRotationNum":7}})"));
  const SpeedGateState& r = get.m_stuOut;
  EXPECT_EQ(Values(r.InfraredStateMaskNum, r.InfraredStateMask[5], r.DoorWingState, r.CanState, r.EnterNum, r.LeaveNum,
                   r.BatteryState, r.MotorExceptionNum, r.MotorRotationNum),
            "6 9 3 -1 4 5 1 6 7");
}
