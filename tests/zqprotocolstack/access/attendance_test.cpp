#include "zqprotocolstack/access/attendance.h"

#include "zqprotocolstack/check_request.h"

static const std::string AttendanceUser = R"({"UserID":"a","UserName":"b","CardNo":"c","Authority":1,"Password":"d",
    "PhotoLength":2,"ClassNumber":"e","PhoneNumber":"f","CardType":3})";

TEST(Attendance, Users) {
  CReqAttendanceGetUser get;
  get.SetRequest({}, {0, "a"});
  EXPECT_EQ(Call(get), "Attendance.getUser " + Line(R"({"UserID":"a"})"));
  EXPECT_TRUE(Accepts(get, R"({"result":true,"params":{"userInfo":)" + AttendanceUser + "}}"));
  EXPECT_EQ(Call<CReqAttendanceAddUser>({0, get.m_stuOut.User, {}}),
            "Attendance.addUser " + Line(R"({"userInfo":)" + AttendanceUser + "}"));
  EXPECT_EQ(get.Deserialize(R"({"result":true,"params":{}})", 0), ERR_DATA_INVALID);

  NET_ATTENDANCE_USER_INFO users[2] = {};
  CReqAttendanceFindUser find;
  find.SetRequest({}, {0, 20, 5}, {.MaxCount = 2, .UserInfos = users});
  EXPECT_EQ(Call(find), "Attendance.findUser " + Line(R"({"offset":20,"count":5})"));
  EXPECT_TRUE(Accepts(find, R"({"result":true,"params":{"total":7,"userInfo":[{},)" + AttendanceUser + ",{}]}}"));
  EXPECT_EQ(Values(find.m_stuOut.Total, find.m_stuOut.RetCount, users[1].UserName), "7 2 b");
  EXPECT_EQ(find.Deserialize(R"({"result":true,"params":{"total":8,"userInfo":{}}})", 0), ERR_DATA_INVALID);
  EXPECT_EQ(find.m_stuOut.Total, 8);
}

TEST(Attendance, Leave) {
  EXPECT_EQ(Call<CReqAttendanceCheckRequestingLeave>({0, 1, "a", "", 2}),
            "Attendance.checkRequestingLeave " + Line(R"({"UserID":"a","Type":1,"ErrorCode":2})"));
  Json::Value written;
  Write(written, NET_LEAVE_CHECK_RESULT{0, 1, "a", "b", 2.5, {1}, 3.5, 4.5, 5.5});
  EXPECT_EQ(Json::Write(written), Line(R"({"Type":1,"UserID":"a","UserName":"b","RemainingOvertimeLimit":2.5,
      "Result":true,"DailyRemainingLimit":3.5,"WeeklyRemainingLimit":4.5,"MonthlyRemainingLimit":5.5})"));
}
