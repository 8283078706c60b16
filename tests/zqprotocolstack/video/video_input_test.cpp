#include "zqprotocolstack/video/video_input.h"

#include "Mapping/versions.h"
#include "zqprotocolstack/check_request.h"

TEST(VideoInput, FishEye) {
  const struct {
    int32_t command;
    const char* params;
  } cases[] = {
      {11, R"({"arg1":1,"arg2":2,"arg3":3,"arg4":4,"cmd":"ShowRegion","winID":5})"},
      {12, R"({"arg1":1,"arg2":2,"arg3":3,"arg4":4,"cmd":null,"winID":5})"},
      {0, "null"},
  };
  for (const auto& c : cases)
    EXPECT_EQ(Call<CReqDevVideoInFishEyeEptz>({0, 5, c.command, 1, 2, 3, 4}),
              "devVideoInput.setFishEyeEPtz " + Line(c.params));
  CReqDevVideoIngetFishEyeWinInfo windows;
  windows.SetRequest({}, {.winIdSetNum = 2, .winIdSet = {3, 4}});
  EXPECT_EQ(Call(windows), "devVideoInput.getFishEyeWinInfo " + Line(R"({"winIdSet":[3,4]})"));
  EXPECT_TRUE(Accepts(
      windows, R"({"result":true,"params":{"winInfo":[{"winID":1,"focusX":2,"focusY":3,"hAngle":4,"vAngle":5}]}})"));
  const NET_FISHEYE_WIN_INFO& r = windows.m_stuOut.winInfo[0];
  EXPECT_EQ(Values(windows.m_stuOut.winInfoNum, r.dwSize, r.winID, r.focusX, r.focusY, r.hAngle, r.vAngle),
            "1 24 1 2 3 4 5");
}

TEST(VideoInput, Control) {
  EXPECT_EQ(Call<CReqFocusVideoInputRegion>({.mode = 2, .rect = {0, 0, 100, 50}}),
            "devVideoInput.focusRegion " + Line(R"({"mode":"InROIRegion","rect":[0,0,100,50]})"));
  EXPECT_EQ(Call<CReqFocusVideoInputRegion>({.mode = 4}), "devVideoInput.focusRegion " + Line(R"({"rect":[0,0,0,0]})"));
  CReqGetDevVideoInputCollect collect;
  EXPECT_TRUE(Accepts(collect, R"({"params":{"channels":4}})"));
  EXPECT_EQ(collect.m_stuOut.channels, 4u);

  NET_IN_GET_RAW_FRAME_DATA in = {.channel = 1, .sensorID = 2, .rawFrameType = "RAW"};
  NET_OUT_GET_RAW_FRAME_DATA out = {};
  CReqGetRawFrameData raw;
  raw.SetRequest({}, {&in}, {&out});
  EXPECT_EQ(Call(raw), "devVideoInput.getRawFrameData " + Line(R"({"channel":1,"rawFrameType":"RAW","sensorID":2})"));
  EXPECT_TRUE(Accepts(raw, R"({"result":true,"params":{"height":1,"width":2,"dataLen":3}})"));
  EXPECT_EQ(Values(out.height, out.width, out.dataLen), "1 2 3");
  EXPECT_FALSE(Accepts(raw, R"({"result":false,"params":{"height":9}})"));

  CReqDevVideoIngetVideoInStatus status;
  EXPECT_TRUE(Accepts(
      status, R"({"result":true,"params":{"status":{"Gain":[1,2],"Brightness":[3,4],"ExposureValue":[0.5,12]}}})"));
  EXPECT_EQ(Values(status.m_stuOut.Gain[1], status.m_stuOut.Brightness[0], status.m_stuOut.ExposureValue[0],
                   status.m_stuOut.ExposureValue[1]),
            "2 3 0.5 12");
}

TEST(VideoInput, Conflicts) {
  Json::Value option, name;
  Write(option, NET_VIDEOIN_LIGHT_OPTION{.LightType = 2, .Type = 3});
  EXPECT_EQ(Json::Write(option), Line(R"({"lightOpt":{"LightType":"","Type":"Flick"}})"));
  Write(name, NET_IN_GET_VIDEOIN_CONFLICT_CAPS{.channel = 2});
  EXPECT_EQ(Json::Write(name), Line(R"({"channel":2,"name":"VideoInConflict"})"));
  NET_VIDEOIN_CONFLICT_CAPS caps = {};
  Read(Tree(R"({"caps":{"VideoInConflict":{"IsConflict":false,"ConflictTable":[["ROI","Rotate_90"]]}}})"), caps);
  EXPECT_EQ(
      Values(caps.HasIsConflict, caps.ConflictTableNum, caps.ConflictTable[0].Items[0], caps.ConflictTable[0].Items[1]),
      "1 1 8 12");
}
