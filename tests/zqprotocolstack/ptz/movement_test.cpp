#include "zqprotocolstack/ptz/movement.h"

#include "zqprotocolstack/check_request.h"
#include "zqprotocolstack/ptz/area_scan.h"
#include "zqprotocolstack/ptz/lens.h"
#include "zqprotocolstack/records/check_record.h"

TEST(PtzMovement, Object) {
  CReqPtzControlInstance create(2);
  EXPECT_EQ(Call(create), "ptz.factory.instance " + Line(R"({"channel":2})"));
  EXPECT_EQ(create.Deserialize(R"({"result":7})", 0), 0);
  EXPECT_EQ(create.GetObject(), 7u);
  EXPECT_EQ(create.Deserialize("{}", 0), ERR_DATA_INVALID);
  EXPECT_EQ(Call<CReqPtzControlDestroy>({}), "ptz.destroy null\n");
  EXPECT_EQ(Call<CReqPtzReset>({}), "ptz.reset null\n");
}

TEST(PtzMovement, Absolutely) {
  const struct {
    int32_t pan, tilt, zoom;
    const char* position;
  } cases[] = {
      {900, -900, 64, "[0.5,0.5,0.5]"}, {1800, 900, 128, "[-1.0,-0.5,1.0]"}, {2700, 1800, 32, "[-0.5,-1.0,0.25]"},
      {3600, 1801, 0, "[0.0,0.0,0.0]"}, {3601, -1801, 129, "[0.0,0.0,0.0]"}, {-1, -1800, 1, "[0.0,1.0,0.0078125]"},
  };
  for (const auto& c : cases)
    EXPECT_EQ(
        Call<CReqPtzControlAbsolutely>({c.pan, c.tilt, c.zoom, {}, {0.5, 0.25, 1}}),
        "ptz.moveAbsolutely " + Line(std::string(R"({"position":)") + c.position + R"(,"speed":[0.5,0.25,1.0]})"));
}

TEST(PtzMovement, Others) {
  EXPECT_EQ(Call<CReqPtzControlContinuously>({{0.5, 0.25, 1}, {}, 6}),
            "ptz.moveContinuously " + Line(R"({"speed":[0.5,0.25,1.0],"timeout":6})"));
  EXPECT_EQ(Call<CReqPtzFocusAbsolutely>({8191, 7}), "ptz.focusAbsolutely " + Line(R"({"speed":1.0,"value":1.0})"));
  EXPECT_EQ(Call<CReqPtzFocusAbsolutely>({8192, 8}), "ptz.focusAbsolutely " + Line(R"({"speed":0.0,"value":0.0})"));
  EXPECT_EQ(Call<CReqPtzMoveDirectly>({0, {1, 2, 3}, {}, {4, 5, 6}, {}}),
            "ptz.moveDirectly " + Line(R"({"screen":[1.0,2.0,3.0],"speed":[4.0,5.0,6.0]})"));
  EXPECT_EQ(Call<CReqPtzStopMove>({}), "ptz.stopMove null\n");
  EXPECT_EQ(Written(PtzRelativeMove{{0, {2, 0.5, -3}, {}, {-0.5, 0, 1}, {}}}),
            Line(R"({"speed":[null,0.0,1.0],"translation":[null,0.5]})"));
  EXPECT_EQ(Written(PtzDirection{0, 3}), Line(R"({"direction":"West"})"));
  EXPECT_EQ(Written(PtzChannelMode{0, 3, 4}), Line(R"({"channel":3,"mode":4})"));
  const std::string command = Line(R"({"arg1":1,"arg2":2,"arg3":3,"arg4":4,"code":"Up"})");
  EXPECT_EQ(Call<CReqPtzStart>({0, "Up", 1, 2, 3, 4}), "ptz.start " + command);
  EXPECT_EQ(Call<CReqPtzStop>({0, "Up", 1, 2, 3, 4}), "ptz.stop " + command);
  EXPECT_EQ(Call<CReqPtzControlAuxiliary>({{0, "Light"}, {2}}),
            "ptz.auxControl " + Line(R"({"function":"Light","open":true})"));

  CReqPtzControlZoomInfo_Get zoom;
  EXPECT_EQ(Sent(zoom), Line(R"({"id":0,"method":"ptz.getZoomValue","object":0,"params":null,"session":0})"));
  EXPECT_TRUE(Accepts(zoom, R"({"result":true,"params":{"value":12}})"));
  EXPECT_EQ(zoom.m_stuOut.value, 12);
  EXPECT_EQ(zoom.Deserialize(R"({"result":true})", 0), ERR_DATA_INVALID);
}

TEST(PtzLens, Settings) {
  EXPECT_EQ(Call<CPTZSetZoomValue>({0, 1, 2}), "ptz.setZoomValue " + Line(R"({"value":2})"));
  EXPECT_EQ(Call<CPTZSetFocusValue>({0, 1, 2}), "ptzBase.setFocusValue " + Line(R"({"channel":1,"value":2})"));
  EXPECT_EQ(Call<CPTZAdjustIris>({0, 1, -0.25}), "ptz.adjustIris " + Line(R"({"change":-0.25})"));
  EXPECT_EQ(Call<CPTZLensInit>({}), "ptz.lensInit null\n");
  EXPECT_EQ(Call<CReqFocusContinuously>({0, 1, 0.5, 3}),
            "ptz.focusContinuously " + Line(R"({"speed":0.5,"timeout":3})"));
  EXPECT_EQ(Call<CReqPtzControlIntelliSetLensWisdomState>({0, 1, 2}),
            "PtzIntelli.setLensWisdomState " + Line(R"({"Channel":1,"Mode":2})"));
  EXPECT_EQ(Call<CReqPtzControlIntelliSetFocusArea>({0, 1, 2, {10, 20, 30, 40}}),
            "PtzIntelli.setFocusArea " + Line(R"({"Channel":1,"Rect":[10,20,30,40],"State":2})"));
}

TEST(PtzLens, Tracking) {
  NET_IN_PTZ_TRACK_MOVE move = {0,  1,  2,  {3, 4, 5}, {}, {6, 7}, {},  {0},          8, 9,
                                10, 11, 12, 13,        14, 15,     "t", {1960, 1, 1}, 6, "u"};
  const std::string common = R"({"channel":1,"flag":2,"position":[3,4,5],"speed":[6,7])";
  EXPECT_EQ(Call<CReqPtzControlIntelliTrackMove>(move), "PtzIntelli.trackMove " + Line(common + "}"));
  move.HasTrackObject = true;
  EXPECT_EQ(Call<CReqPtzControlIntelliTrackMove>(move),
            "PtzIntelli.trackMove " + Line(common + R"(,"TrackObject":{"Command":8,"LinkObjectID":9,"LinkEventID":10,
                "AlarmType":11,"SpeedValue":12,"Longitude":13,"Latitude":14,"Distance":15,"ObjectType":"t",
                "LinkRealUTC":0,"Azimuth":6,"LinkTargetUUID":"u"}})"));

  CReqPtzControlGetTrackMoveInfo get(4);
  EXPECT_EQ(Call(get), "PtzIntelli.getTrackMoveStatus " + Line(R"({"Channel":4})"));
  EXPECT_TRUE(Accepts(get, R"({"result":true,"params":{"TrackStatus":2,"ControlSource":"s"}})"));
  EXPECT_EQ(Values(get.m_stuOut.TrackStatus, get.m_stuOut.ControlSource), "2 s");
  EXPECT_EQ(get.Deserialize(R"({"result":true,"params":{"TrackStatus":3}})", 0), 0);
  EXPECT_EQ(get.m_stuOut.TrackStatus, -1);
  EXPECT_EQ(get.Deserialize(R"({"result":true})", 0), ERR_DATA_INVALID);

  EXPECT_EQ(Call<CPTZIntelliSetTrackObjectInfo>({}), "PtzIntelli.setTrackObjectInfo null\n");
  EXPECT_EQ(Call<CPTZIntelliSetTrackObjectInfo>({0, {1}, -1, {1}, 2, {1}, 3, {1}, 4294967295, {1}, 5,  {1},
                                                 6, {1}, 7,  {1}, 8, {1}, 9, {5}, {1, 2, 3},  {1}, "b"}),
            "PtzIntelli.setTrackObjectInfo " +
                Line(R"({"Speed":-1,"Azimuth":2,"Action":3,"Longitude":4294967295,"Latitude":5,"Distance":6,"Channel":7,
                         "Time":8,"TargetId":9,"Position":[1,2,3],"ExtBusinessID":"b"})"));
}

TEST(PtzAreaScan, Scans) {
  EXPECT_EQ(Call<CReqPtzControlAreaScan_Set>({0, UINT32_MAX, 2, "Left", 3}),
            "PtzFunc.setAreaScanLimit " + Line(R"({"channel":4294967295,"index":2,"limitMode":"Left","zoom":3})"));
  const std::string scan = Line(R"({"channel":1,"index":2})");
  EXPECT_EQ(Call<CReqPtzControlAreaScan_Del>({0, 1, 2}), "PtzFunc.deleteAreaScan " + scan);
  EXPECT_EQ(Call<CReqPtzControlAreaScan_Stop>({0, 1, 2}), "PtzFunc.stopAreaScan " + scan);
  EXPECT_EQ(Call<CReqPtzControlAreaScan_Start>({0, 1, 2, 3, 4}),
            "PtzFunc.startAreaScan " + Line(R"({"channel":1,"index":2,"speed":3,"titleAngle":4})"));
  CReqPtzControlAreaScan_Get get;
  get.SetRequest({}, {0, 1, 2});
  EXPECT_EQ(Call(get), "PtzFunc.getAreaScan " + Line(R"({"channel":1,"size":2})"));
  EXPECT_TRUE(Accepts(get, R"({"result":true,"params":{"info":)" + ListOf(40, R"({"valid":true})") + "}}"));
  EXPECT_EQ(Values(get.m_stuOut.infoNum, get.m_stuOut.info[31].valid), "32 1");
  EXPECT_EQ(get.Deserialize(R"({"result":true,"params":{}})", 0), 0);
  EXPECT_EQ(get.Deserialize(R"({"result":true,"params":{"info":{}}})", 0), ERR_DATA_INVALID);
  EXPECT_EQ(get.Deserialize(R"({"result":true})", 0), ERR_DATA_INVALID);
}

TEST(PtzAreaScan, PanGroups) {
  EXPECT_EQ(Call<CReqSetPanGroup>({0, -1, 2, {"n", 3, {5}, 4, {}}}),
            "PtzFunc.setPanGroup " +
                Line(R"({"channel":-1,"index":2,"info":{"Enable":true,"Interval":4,"Name":"n","Speed":3}})"));
  CReqGetPanGroup get;
  get.SetRequest({}, {0, 1});
  EXPECT_EQ(Call(get), "PtzFunc.getPanGroup " + Line(R"({"channel":1})"));
  EXPECT_TRUE(Accepts(get, R"({"result":true,"params":{"panGroupInfo":)" +
                               ListOf(9, R"({"Enable":true,"Interval":4,"Name":"n","Speed":3})") + "}}"));
  const NET_PTZ_PAN_GROUP_INFO& group = get.m_stuOut.panGroupInfo[7];
  EXPECT_EQ(Values(get.m_stuOut.panGroupInfoNum, group.Name, group.Speed, group.Enable, group.Interval), "8 n 3 1 4");
  EXPECT_EQ(get.Deserialize(R"({"result":true,"params":{}})", 0), ERR_DATA_INVALID);
  EXPECT_EQ(Call<CReqSetPanGroupLimit>({0, 1, 2, 3}),
            "PtzFunc.setPanGroupLimit " + Line(R"({"channel":1,"index":2,"limitMode":"Up"})"));
  EXPECT_EQ(Call<CReqGotoPosition>({0, 1, 2}), "PtzFunc.gotoPanPosition " + Line(R"({"channel":1,"index":2})"));
  EXPECT_EQ(Call<CReqPausePtzAction>({0, 1}), "PtzFunc.pausePtzAction " + Line(R"({"channel":1})"));
  EXPECT_EQ(Call<CReqResumeLastTask>({0, 1}), "PtzFunc.resumeLastTask " + Line(R"({"channel":1})"));
}
