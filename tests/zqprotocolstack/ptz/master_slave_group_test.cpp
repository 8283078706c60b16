#include "zqprotocolstack/ptz/master_slave_group.h"

#include "zqprotocolstack/check_request.h"
#include "zqprotocolstack/records/check_record.h"

TEST(MasterSlaveGroup, Requests) {
  CReqMainSubGroupAttach attach;
  attach.SetRequest({}, {0, {7, 8}, 1, 2});
  EXPECT_EQ(Call(attach), "masterSlaveGroup.attach " + Line(R"({"Channel":2,"group":1})"));
  EXPECT_TRUE(Accepts(attach, R"({"result":true,"params":{"SID":9}})"));
  EXPECT_EQ(attach.m_stuOut.value, 9u);
  EXPECT_EQ(Call<CReqMainSubGroupDetach>({9}), "masterSlaveGroup.detach " + Line(R"({"SID":9})"));
  const std::string info = R"("CalibrateInfo":{"GroupIndex":2,"PresetID":1})";
  EXPECT_EQ(Call<CReqStartAutoCalibrate>({0, "", 1, 2, {}}),
            "masterSlaveGroup.startAutoCalibrate " + Line("{" + info + "}"));
  EXPECT_EQ(Call<CReqStartAutoCalibrate>({0, "Auto", 1, 2, {}}),
            "masterSlaveGroup.startAutoCalibrate " + Line(R"({"Mode":"Auto",)" + info + "}"));
}

TEST(MasterSlaveGroup, CalibrateStatus) {
  CReqCalibrateStatusAttach attach;
  attach.SetRequest({}, {0, 1, {2}, {}});
  EXPECT_EQ(Call(attach), "masterSlaveGroup.attachCalibrateStatus " + Line(R"({"Group":1,"GroupAll":false})"));
  EXPECT_TRUE(Accepts(attach, R"({"result":true,"params":{"SID":7}})"));
  EXPECT_EQ(Values(attach.m_nSID, attach.GetResult()), "7 0");
  EXPECT_TRUE(Accepts(attach, R"({"method":"client.notifyCalibrateStatus","params":{"Group":3,"Mode":"Auto"}})"));
  EXPECT_EQ(attach.Deserialize((R"({"method":"client.notifyCalibrateStatus","params":{"SID":8,"State":"LackScene",
      "Progress":40,"FailedGroups":)" +
                                ListOf(70, "5") + "}}")
                                   .c_str(),
                               0),
            0);
  const CalibrateStatusInfo& r = attach.m_stuNotice;
  EXPECT_EQ(Values(attach.m_nSID, attach.GetResult(), r.Group, r.Mode, r.State, r.Progress, r.FailedGroupsNum,
                   r.FailedGroups[63]),
            "8 1 3 Auto 4 40 64 5");
  CReqCalibrateStatusDetach detach;
  detach.SetRequest({}, {0, 1, {1}});
  detach.m_nSID = 8;
  EXPECT_EQ(Call(detach), "masterSlaveGroup.detachCalibrateStatus " + Line(R"({"Group":1,"GroupAll":true,"SID":8})"));
}

TEST(MasterSlaveGroup, Caps) {
  Parsed<MasterSlaveGroupCaps> r(R"({"role":"CloseUp","CaliSceneCnt":2,"CaliSceneSplit":"HorizontalSplit",
      "CalibrationModes":["Auto","Manual","Auto","Manual","Auto"],"MasterSlaveTrack":{"SupportMode":"Indepent",
      "Support":true,"Master":)" +
                                 ListOf(20, R"({"Channel":3})") + R"(,"Slaver":[{"Channel":4},{"Channel":5}]}})");
  EXPECT_EQ(Values(r->role, r->CaliSceneCnt, r->CaliSceneSplit, r->CalibrationModesNum, r->CalibrationModes[3],
                   r->SupportMode, r->Support, r->MasterNum, r->Master[15].value, r->SlaverNum, r->Slaver[1].value),
            "10 2 2 4 2 2 1 16 3 2 5");
  EXPECT_EQ(Parsed<MasterSlaveGroupCaps>("{}")->SupportMode, 3);
  EXPECT_EQ(Parsed<MasterSlaveGroupCaps>(R"({"MasterSlaveTrack":{"SupportMode":"Independent"}})")->SupportMode, 0);
}

TEST(MasterSlaveGroup, Tracking) {
  EXPECT_EQ(Written(MasterSlaveGroupChannel{0, 1, 2, 3, 4}), Line(R"({"Channel":4,"group":1,"master":3,"slave":2})"));
  EXPECT_EQ(Written(TrackToken{0, 1}), Line(R"({"token":1})"));
  EXPECT_EQ(Written(TrackPoint{0, 1, {2, 3}, {4, 5, 6}}), Line(R"({"masterInfo":[4,5,6],"point":[2,3],"token":1})"));
  EXPECT_EQ(Written(TrackObject{0, 1, "Human", 2}), Line(R"({"class":"Human","objectID":2,"token":1})"));
  EXPECT_EQ(Written(TrackRect{0, 1, {2, 3, 4, 5}, 6}), Line(R"({"Direction":6,"rect":[2,3,4,5],"token":1})"));
  EXPECT_EQ(Written(TrackRectPtz{0, 1, {2, 3, 4}, {5, 6, 7, 8}}),
            Line(R"({"PTZ":[2,3,4],"Rect":[5,6,7,8],"Token":1})"));
  EXPECT_EQ(Parsed<TrackedRect>(R"({"Rect":[5,6,7,8]})")->Area.bottom, 8);
  const Parsed<TrackedPosition<int16_t>> position(R"({"ptz":[70000,1,2]})");
  EXPECT_EQ(Values(position.record->ptz[0], position.record->ptz[2]), "4464 2");
  EXPECT_EQ(Parsed<TrackedPosition<int32_t>>(R"({"ptz":[70000,1,2]})")->ptz[0], 70000);
}
