#include "zqprotocolstack/drones/missions.h"

#include "zqprotocolstack/drones/check_frames.h"

TEST(DroneMissions, Waypoints) {
  NET_UAV_WAYPOINT_INFO points[2] = {{1, 1, 5, UAVCmdTakeOff, {1, 2, 3, {}, {}}, 0, {}},
                                     {0, 1, 7, UAVCmdJump, {1, 2, 0, {}, {{3}, {4}}}, 1, {}}};
  points[0].stuCommand.stuValues[4].fValue = 20;
  CReqWriteUAVMission write;
  write.SetParam({}, {0, 2, points});
  const Bytes frames = Frames(write),
              takeOff = Frame(39, Payload(0, 0, 0, 0, 0, 0, 20.f, int16_t(5), int16_t(22)) + Bytes{1, 2, 3, 1, 1});
  EXPECT_EQ(Bytes(frames.begin(), frames.begin() + 45), takeOff);
  EXPECT_EQ(Call(write), "uavMission.writeWaypoints " + Line(R"({"length":90})"));

  NET_UAV_WAYPOINT_INFO back[4] = {};
  NET_OUT_UAVMISSION_READWAYPOINTS out = {};
  CReqReadUAVMission read;
  read.SetParam({}, {8, 4, back});
  EXPECT_EQ(read.GetReplyCapacity(), 181);
  EXPECT_EQ(Call(read), "uavMission.readWaypoints " + Line("null"));
  Receive(read, frames + Bytes(45));  // the third is damaged, and the fourth never came
  read.GetWaypoints(out);
  EXPECT_EQ(Values(out.dwSize, out.nCount, back[0].nSeq, back[0].nCurrent, back[0].nCommandType,
                   back[0].stuCommand.stuValues[4].fValue, back[0].stuCommand.nConfirmation),
            "8 3 5 1 0 20 0");
  EXPECT_EQ(Values(back[1].nSeq, back[1].nCommandType, back[1].stuCommand.stuValues[1].nValue, back[2].nCommandType),
            "7 25 4 -1");
  write.SetParam({}, {0, 2, back});
  EXPECT_EQ(Frames(write), frames);
  write.SetParam({}, {0, 3, back});
  int length;
  EXPECT_EQ(write.Serialize(&length), nullptr);
  write.SetParam({}, {0, 0, nullptr});
  EXPECT_EQ(Call(write), "uavMission.writeWaypoints " + Line(R"({"length":0})"));
}

TEST(DroneMissions, Progress) {
  CReqNotifyUAVMission notification;
  EXPECT_TRUE(Accepts(notification, R"({"method":"client.notifyWaypointEvent",
      "params":{"Type":"WP_DOWNLOAD","State":"Success","Count":10,"Index":9}})"));
  const NET_NOTIFY_WAYPOINTEVENT& r = notification.m_stuOut;
  EXPECT_EQ(Values(r.emType, r.emState, r.nCount, r.nIndex), "2 3 10 9");
  EXPECT_FALSE(Accepts(notification, R"({"method":"client.notify","params":{}})"));
  EXPECT_EQ(Call<CReqRallyDetachPoint>({7, 3}), "uavMission.detach " + Line(R"({"SID":7,"proc":3})"));
  EXPECT_EQ(Call<CReqFenceDetachPoint>({7, 3}), "uavNoFlyZones.detach " + Line(R"({"SID":7,"proc":3})"));
}
