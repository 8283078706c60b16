#include "zqprotocolstack/inspection/threat_images.h"

#include "zqprotocolstack/check_request.h"

TEST(ThreatImages, Calls) {
  CReqModifyXRayTipSchemePicture scheme;
  scheme.SetRequest({}, {0, "group", 1, {{"a", {2}}}});
  EXPECT_EQ(Call(scheme),
            "XRayTipScheme.modifyPicture " +
                Line(R"({"Condition":{"GroupUUID":"group","PictureList":[{"UUID":"a","Enable":true}]}})"));
  EXPECT_FALSE(Accepts(scheme, R"({"result":false,"error":{"detail":{"FailCodes":[5,6],"FailCount":7}}})"));
  EXPECT_EQ(Values(scheme.m_stuOut.FailCodeCount, scheme.m_stuOut.FailCodes[1], scheme.m_stuOut.FailCount), "2 6 7");

  CReqDeleteTipPictureByCondition remove;
  remove.SetRequest({}, {0, 2, {"a", "b"}});
  EXPECT_EQ(Call(remove),
            "XRayTipPictureManager.deletePictureByCondition " + Line(R"({"Condition":{"PictureUUIDList":["a","b"]}})"));
  EXPECT_TRUE(Accepts(remove, R"({"params":{"ErrorCode":[-5]}})"));
  EXPECT_EQ(Values(remove.m_stuOut.ErrorCodeCount, remove.m_stuOut.ErrorCodes[0]), "1 -5");

  const auto append = std::make_unique<CReqMultiAppendTipPicture>();
  append->m_stuIn = {0, 1, "group", 2, 1, {{3, 4, "path", "name"}}};
  EXPECT_EQ(Call(*append), "XRayTipPictureManager.multiAppend " + Line(R"({"Info":{"GroupID":1,"GroupUUID":"group",
                           "GroupIDType":2,"PictureInfo":[{"Length":3,"Offset":4,"Path":"path","Name":"name"}]}})"));
  EXPECT_FALSE(Accepts(*append, R"({"result":false,"error":{"detail":{"ResultList":{"ErrorCode":[1],
                                    "PictureIDList":[2,3],"PictureUUIDList":["a","b","c"]}}}})"));
  EXPECT_EQ(Values(append->m_stuOut.ErrorCodeCount, append->m_stuOut.PictureIDs[1], append->m_stuOut.PictureUUIDs[2]),
            "1 3 c");

  const auto modify = std::make_unique<CReqModifyTipPicture>();
  modify->m_stuIn = {0, 1, {{"name", 1, {1}, 2, "uuid", 3, 4}}};
  EXPECT_EQ(Call(*modify), "XRayTipPictureManager.modifyPicture " +
                               Line(R"({"PictureList":[{"PictureName":"name","PictureID":1,"PictureEnable":true,
                                        "PictureIDType":2,"PictureUUID":"uuid","Length":3,"Offset":4}]})"));
}

TEST(ThreatImages, Schemes) {
  const std::string text = R"({"Scheme":{"UUID":"u","Enable":true,"PackageInterval":1,"BeginTime":"b","EndTime":"e",
      "TIPTime":2,"TIPExternTime":3,"FloatingRange":4,"TargetType":5,"TargetValue":["x","y"],"Name":"n",
      "Groups":[{"UUID":"g","TipGroupUUID":"t","Weight":6}]}})";
  const auto scheme = std::make_unique<XRayTipSchemeInput>();
  Read(Tree(text), *scheme);
  Json::Value written, group;
  Write(written, *scheme);
  EXPECT_EQ(Json::Write(written), Line(text));
  Write(group, XRayTipGroupModify{0, 1, "n", {1}, 2, "u", 3});
  EXPECT_EQ(Json::Write(group), Line(R"({"Group":{"GroupID":1,"GroupName":"n","GroupEnable":true,"GroupWeight":2,
                                         "GroupUUID":"u","GroupIDType":3}})"));
}

TEST(ThreatImages, Staff) {
  EXPECT_EQ(Call<CReqGetTipStaffManagerDepartmentInfo>({}), "TipStaffManager.getDepartmentInfo null\n");
  EXPECT_EQ(Call<CReqGetCollectDevicesInfoByTsfId>({}),
            "TipStaffManager.getCollectDevicesInfoByTsfId " + Line(R"({"TipStaffId":""})"));
  EXPECT_EQ(Call<CReqGetTipStaffManagerTipStaffInfo>({0, {}, -1, 0, "d"}),
            "TipStaffManager.getTipStaffInfo " + Line(R"({"DepartId":"d","FaceId":0})"));
  CReqGetTipStaffManagerTipStaffInfo staff;
  EXPECT_TRUE(Accepts(staff, R"({"result":true,"params":{"Data":[{"DepartId":"d","Name":"n","TipStaffId":"t","FaceId":5,
                                 "FingerprintId":[1,2,3,4]}]}})"));
  const NET_TIPSTAFF_INFO& one = staff.m_stuOut->Staff[0];
  EXPECT_EQ(Values(staff.m_stuOut->StaffCount, one.DepartId, one.Name, one.TipStaffId, one.FaceId, one.FingerprintCount,
                   one.FingerprintIds[2]),
            "1 d n t 5 3 3");
  CReqGetTipStaffManagerDepartmentInfo departments;
  EXPECT_TRUE(Accepts(departments, R"({"result":true,"params":{"Data":[{"DepartId":"d","Name":"n"}]}})"));
  EXPECT_EQ(Values(departments.m_stuOut->DepartmentCount, departments.m_stuOut->Departments[0].Name), "1 n");
}
