#include "zqprotocolstack/video/video_output.h"

#include "zqprotocolstack/check_request.h"

TEST(VideoOutput, Caps) {
  CReqVideoOutputGetCaps caps;
  EXPECT_TRUE(Accepts(caps, R"({"result":true,"params":{}})"));
  EXPECT_EQ(caps.m_stuOut.dwSize, 0u);
  EXPECT_TRUE(Accepts(caps, R"({"result":true,"params":{"caps":{"SetColor":true,"Layers":2,"BindOutput":3,"SplitMode":1,
      "SetBack":["Pic","Color","Other"],"VideoOutAudio":{"Support":true,"Mode":["SubCard"]}}}})"));
  const NET_VIDEO_OUTPUT_CAPS& r = caps.m_stuOut;
  EXPECT_EQ(Values(r.dwSize, r.bSetColor, r.nLayers, r.bPowerMode, r.bSplitMode, r.dwSetBack, r.nBindOutput,
                   r.bVideoOutAudioSupport, r.dwVideoOutAudioMode),
            "40 1 2 0 1 3 3 1 2");
  EXPECT_TRUE(Accepts(caps, R"({"result":true,"params":{"caps":{"SetBack":"Color"}}})"));
  EXPECT_EQ(r.dwSetBack, 0u);
}

TEST(VideoOutput, Adapter) {
  CReqVideoOutputAdapter get, set(false);
  EXPECT_EQ(Call(get), "devVideoOutput.getAdapter null\n");
  const struct {
    const char* name;
    int code;
  } names[] = {{"vga", 1}, {"DVI", 3}, {"HDMI", 0}};
  EXPECT_TRUE(Accepts(get, R"({"result":true})"));
  EXPECT_EQ(get.m_stuOut.emAdapter, -1);
  for (const auto& c : names) {
    EXPECT_TRUE(Accepts(get, R"({"result":true,"params":{"adapter":")" + std::string(c.name) + "\"}}"));
    EXPECT_EQ(get.m_stuOut.emAdapter, c.code);
  }
  EXPECT_EQ(Call(set), "devVideoOutput.setAdapter " + Line(R"({"adapter":"AUTO"})"));
  set.m_stuIn.emAdapter = 2;
  EXPECT_EQ(Call(set), "devVideoOutput.setAdapter " + Line(R"({"adapter":"TV"})"));
}

TEST(VideoOutput, Calls) {
  CReqVideoOutputInstance instance;
  instance.SetRequest({3, 5, 7}, {2});
  EXPECT_EQ(Sent(instance),
            Line(R"({"id":5,"method":"devVideoOutput.factory.instance","params":{"channel":2},"session":3})"));
  EXPECT_TRUE(Accepts(instance, R"({"result":12})"));
  EXPECT_EQ(instance.GetObject(), 12u);
  EXPECT_NE(instance.Deserialize(R"({"result":0})", 0), 0);
  EXPECT_EQ(Call<CReqVideoOutputSetColor>({1, 2, 3, -4}),
            "devVideoOutput.setColor " + Line(R"({"brightness":1,"contrast":2,"hue":-4,"saturation":3})"));
  EXPECT_EQ(Call<CReqVideoOutputBGColor>({{1, 2, 3, 4}}),
            "devVideoOutput.setBackgroundColor " + Line(R"({"color":[1,2,3,4]})"));
  EXPECT_EQ(Call<CReqVideoOutputSetMargin>({{0x100000001, 2, 3, -4}}),
            "devVideoOutput.setMargin " + Line(R"({"Rect":[1,2,3,-4]})"));
  EXPECT_EQ(Call<CReqVideoOutputSetSize>({{5, 6}}), "devVideoOutput.setSize " + Line(R"({"size":[5,6]})"));
  EXPECT_EQ(Call<CReqVideoOutputSetHotPlugMode>({1}), "devVideoOutput.setHotPlugMode " + Line(R"({"mode":"Force"})"));
  EXPECT_EQ(Call<CReqVideoOutputSetHotPlugMode>({-1}), "devVideoOutput.setHotPlugMode " + Line(R"({"mode":""})"));
}

TEST(VideoOutput, Modes) {
  CReqVideoOutputEnumModes modes;
  EXPECT_TRUE(Accepts(modes, R"({"result":true,"params":{"modeTable":[{"Width":1,"Height":2,"BPP":3,"Format":"VGA",
      "RefreshRate":4,"PhysicalPort":5,"ScanFormat":"INTERLACE"},{"Format":"auto"}]}})"));
  const NET_VIDEO_OUTPUT_MODE_INFO* r = modes.m_stuOut.items;
  EXPECT_EQ(Values(modes.m_stuOut.count, r->dwSize, r->nWidth, r->nHeight, r->nBPP, r->emFormat, r->nRefreshRate,
                   r->nPhysicalPort, r->emScanFormat, r[1].emFormat),
            "2 32 1 2 3 2 4 5 1 0");
}
