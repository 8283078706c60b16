#include "zqprotocolstack/access/users.h"

#include "zqprotocolstack/check_request.h"

static const std::string User =
    R"({"UserID":"u","UserName":"n","UserType":1,"UserStatus":2,"UseTime":3,"CitizenIDNo":"c",
    "Password":"p","Doors":[4,5],"TimeSections":[6],"SpecialDaysSchedule":[7],"ValidFrom":"2024-01-05 03:04:05",
    "ValidTo":"2025-01-05 03:04:05","IsFirstEnter":true,"FirstEnterDoors":[8],"Authority":2,"RepeatEnterRouteTimeout":9,
    "Floors":["10","Lobby"],"RoomNo":["12"],"ClassInfo":"d","StudentNum":"e","CitizenAddress":"f","Birthday":"2000-02-03",
    "Sex":"Male","Section":"g","SiteCode":"h","PhoneNumber":"i","DefaultFloor":"j","HealthStatus":true,
    "UserTimeSections":["k"],"Ethnicity":"l","TypeOfCertificate":9,"CountryOrAreaCode":"m","CountryOrAreaName":"o",
    "CertificateVersionNumber":"q","ApplicationAgencyCode":"r","IssuingAuthority":"s",
    "StartTimeOfCertificateValidity":"t","EndTimeOfCertificateValidity":"v","SignNum":13,"ActualResidentialAddr":"w",
    "WorkClass":"x","StartTimeInPeriodOfValidity":"2023-01-05 03:04:05","TestItems":4,"AuthOverdueTime":14,
    "GreenCNHealthStatus":0,"AllowPermitFlag":3,"HolidayGroupIndex":15,"ValidFroms":["y"],"ValidTos":["z"],
    "FinancialUserType":0,"CustomUserType":16,"CustomUserTypeValue":17,"AllowCheckInTime":"2024-5-7 8:30:5",
    "AllowCheckOutTime":"2024-5-8 8:30:5","RoleID":18,"WorkPermitDate":"A","InductionExpireDate":"B",
    "MedicalExpireDate":"C")";

static std::string Inserted(ACS_USER_RECORD& user, uint32_t options = 0) {
  COperateAccessUserService_Insert insert;
  insert.SetRequest({}, {{0, {1}, &user}, options});
  return Json::Write(Tree(Sent(insert))["params"]["UserList"][0]);
}
static bool ReadUsers(ACS_USER_RECORD* users, int32_t room, const std::string& text) {
  int32_t codes[4];
  COperateAccessUserService_Get get;
  get.SetRequest({}, {}, {0, room, users, codes});
  return get.Deserialize((R"({"result":true,"params":{"Users":)" + text + "}}").c_str(), 0) == 0;
}

TEST(AccessUsers, ComeBackAsTheyWere) {
  ACS_USER_RECORD user = {};
  ACS_FLOORS_EX2 floors = {};
  ACS_USER_INFO_EX consumption = {};
  const auto projects = std::make_unique<ACS_USER_INFO_EX2>();
  ACS_USER_INFO_EX3 work = {};
  EXPECT_TRUE(ReadUsers(&user, 1, ListOf(1, User + "}")));
  EXPECT_EQ(Inserted(user), Line(User + "}"));
  EXPECT_EQ(Values(user.szUserID, user.szUserIDEx, user.nAuthority, user.nGreenCNHealthStatus, user.stuBirthday.Day,
                   user.stuAllowCheckInTime.Hour),
            "u u 0 1 3 8");
  EXPECT_TRUE(Has(Tree(Inserted(user, 2)), R"({"Minzu":"l","Ethnicity":"absent"})"));

  user.pstuFloorsEx2 = &floors, user.pstuUserInfoEx = &consumption;
  user.pstuUserInfoEx2 = projects.get(), user.pstuUserInfoEx3 = &work;
  const std::string more = User + R"(,"WorkInfo":"D","SecretProjectInfo":["E"],"OperationMode":[19],
      "MultiTimeSections":[{"Door":20,"TimeSections":[21],"SpecialDaysSchedule":[]}],"ConsumptionTimeSections":)";
  EXPECT_TRUE(ReadUsers(&user, 1, ListOf(1, more + R"(["F"]})")));
  std::string rest = R"(["F")";
  for (int i = 1; i < 42; ++i) rest += R"(,"")";
  EXPECT_EQ(Inserted(user), Line(more + rest + "]}"));
  EXPECT_EQ(Values(floors.nFloorNum, floors.szFloors[1], projects->stuMultiTimeSections[0].nTimeSections[0]),
            "2 Lobby 21");
}

TEST(AccessUsers, OddValues) {
  ACS_USER_RECORD user = {};
  user.nAuthority = 1, user.nTestItems = 3, user.nFinancialUserType = 5;
  EXPECT_TRUE(ReadUsers(&user, 1,
                        R"([{"Authority":5,"GreenCNHealthStatus":4,"TypeOfCertificate":"3","Sex":"male","Minzu":"m",
                                  "AllowPermitFlag":4,"Floors":)" +
                            ListOf(70, R"("123456789")") + "}]"));
  EXPECT_EQ(Values(user.nAuthority, user.nGreenCNHealthStatus, user.nTypeOfCertificate, user.nSex, user.szEthnicity,
                   user.nAllowPermitFlag, user.nTestItems, user.nFinancialUserType),
            "-1 0 0 0 m 0 -1 -1");
  EXPECT_EQ(Values(user.nFloorNum, user.nFloorExNum, user.szFloors[63], user.szFloorsEx[69]), "64 70 123456789 ?");
  for (int changed = 0; changed < 2; ++changed, std::strcpy(user.szFloorsEx[3], "9"))
    EXPECT_TRUE(Has(Tree(Inserted(user)),
                    R"({"Floors":"absent","Authority":"absent"})"));  // neither cut names nor another authority
  user.nAuthority = 7;
  EXPECT_TRUE(Has(Tree(Inserted(user)), R"({"Authority":"absent","FinancialUserType":"absent","UpdateTime":"absent",
                                        "WorkPermitDate":"absent","GreenCNHealthStatus":"absent"})"));
  user.bFloorsEx2 = true;  // but pstuFloorsEx2 is null
  EXPECT_TRUE(Has(Tree(Inserted(user)), R"({"Floors":"absent"})"));
}

TEST(AccessUsers, ChangedFloors) {
  ACS_USER_RECORD user = {};
  EXPECT_TRUE(ReadUsers(&user, 1, R"([{"Floors":["Lobby","10"]}])"));
  std::strcpy(user.szFloors[1], "Roof");
  EXPECT_TRUE(Has(Tree(Inserted(user)), R"({"Floors":["Lobby","Roof"]})"));
  EXPECT_TRUE(ReadUsers(&user, 1, R"([{"Floors":["9","10"]}])"));
  std::strcpy(user.szFloorsEx[user.nFloorExNum++], "11");
  EXPECT_TRUE(Has(Tree(Inserted(user)), R"({"Floors":["9","10","11"]})"));
  user.nFloorNum = user.nFloorExNum = 0;
  EXPECT_TRUE(Has(Tree(Inserted(user)), R"({"Floors":[]})"));
  EXPECT_TRUE(ReadUsers(&user, 1, R"([{"Floors":["1001","1002"]}])"));
  user.nFloorNum = user.nFloorExNum = 1;
  EXPECT_TRUE(Has(Tree(Inserted(user)), R"({"Floors":["1001"]})"));
  user.nFloorNum = 0;
  EXPECT_TRUE(Has(Tree(Inserted(user)), R"({"Floors":[]})"));
  std::strcpy(user.szFloorsEx[0], "5");
  EXPECT_TRUE(Has(Tree(Inserted(user)), R"({"Floors":["5"]})"));
  std::string many = ListOf(65, R"("1")");
  EXPECT_TRUE(ReadUsers(&user, 1, R"([{"Floors":)" + many + "}]"));
  --user.nFloorExNum;
  EXPECT_EQ(Tree(Inserted(user))["Floors"].size(), 64u);
  many.replace(many.size() - 2, 1, R"(Roof")");
  EXPECT_TRUE(ReadUsers(&user, 1, R"([{"Floors":)" + many + "}]"));
  --user.nFloorNum;
  EXPECT_TRUE(
      Has(Tree(Inserted(user)), R"({"Floors":"absent"})"));  // the last name was cut: the device keeps its floors
  const std::string full = R"([{"Floors":)" + ListOf(64, R"("Lobby")") + "}]";
  EXPECT_TRUE(ReadUsers(&user, 1, full));
  EXPECT_EQ(Tree(Inserted(user))["Floors"].size(), 64u);
  ACS_FLOORS_EX2 floors;
  user.pstuFloorsEx2 = &floors;
  for (const char* lent : {R"({"Floors":["Roof terrace"]})", R"({"Floors":["Roof"]})"}) {
    EXPECT_TRUE(ReadUsers(&user, 1, ListOf(1, lent)));
    EXPECT_TRUE(Has(Tree(Inserted(user)), lent));
  }
}

TEST(AccessUsers, Requests) {
  ACS_USER_RECORD users[2] = {};
  int32_t codes[2] = {9, 9};
  COperateAccessUserService_Get get;
  get.SetRequest({}, {0, 1, {"u"}}, {0, 2, users, codes});
  EXPECT_EQ(Call(get), "AccessUser.list " + Line(R"({"UserIDList":["u"]})"));
  EXPECT_TRUE(Accepts(get, R"({"result":true,"params":{"Users":[{"UserID":"a"}]}})"));
  get.Deserialize(R"({"result":false,"error":{"detail":{"Users":[{"UserID":"b"},{"UserID":"c"}],"FailCodes":[0,1]}}})",
                  0);
  EXPECT_EQ(Values(users[0].szUserID, users[1].szUserID, codes[0], codes[1]), "b c 0 1");
  EXPECT_TRUE(Accepts(get, R"({"result":true,"params":{"Users":[{"UserID":"a"}]}})"));
  EXPECT_EQ(Values(users[0].szUserID, users[1].szUserID), "a ");

  EXPECT_EQ(Call<CReqUserInfoServiceStartFind>({}), "AccessUser.startFind " + Line(R"({"Condition":null})"));
  EXPECT_EQ(Call<CReqUserInfoServiceStartFind>({{0, "u"}}),
            "AccessUser.startFind " + Line(R"({"Condition":{"UserID":"u"}})"));
  CReqUserInfoServiceDoFind find;
  EXPECT_EQ(find.Deserialize(R"({"result":true,"params":{"Info":[]}})", 0), ERR_DATA_INVALID);  // pstuInfo is null
  find.SetRequest({}, {{0, 20, 2}, 5}, {{0, 0, users, 1}, 0});
  EXPECT_EQ(Call(find), "AccessUser.doFind " + Line(R"({"Token":5,"Offset":20,"Count":2})"));
  EXPECT_TRUE(Accepts(find, R"({"result":true,"ErrCode":3,"params":{"Info":[{"UserID":"d"},{"UserID":"e"}]}})"));
  EXPECT_EQ(Values(find.m_stuOut.Page.nRetNum, find.m_stuOut.ErrCode, users[0].szUserID, users[1].szUserID), "1 3 d ");
  CReqUserInfoServiceStopFind stop;
  EXPECT_TRUE(Accepts(stop, R"({"result":true,"ErrCodes":4})"));
  EXPECT_EQ(stop.m_stuOut.ErrCodes, 4u);
}
