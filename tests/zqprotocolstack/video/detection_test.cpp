#include "zqprotocolstack/video/detection.h"

#include "zqprotocolstack/check_request.h"

TEST(Detection, Sound) {
  EXPECT_EQ(CReqDevAudioDetectInstance().m_stuIn.value, -1);
  CReqDevAudioDetect caps;
  EXPECT_TRUE(Accepts(caps, R"({"result":true,"params":{"caps":{"VolumeDetect":true,"AnomalySensitiveRange":[5,10,15],
      "MutationThreoldRange":7,"SmartSoundDetect":{"Support":true,"Types":["AudioScream","x"],
      "Conflict":{"Intelli":["a","b"]}}}}})"));
  const NET_OUT_AUDIO_DETECT_CAPS& r = caps.m_stuOut;
  EXPECT_EQ(Values(r.VolumeDetect, r.AnomalySensitiveRange[1], r.MutationThreoldRange[0], r.TypeCount, r.Types[0],
                   r.Types[1], r.ConflictCount, r.ConflictIntelli[1]),
            "1 10 0 2 5 0 2 b");

  CAttachSoundData attach;
  attach.SetRequest({}, {.Source = "s"});
  EXPECT_EQ(Call(attach), "devAudioDetect.attachSoundData " + Line(R"({"Source":"s"})"));
  EXPECT_TRUE(Accepts(attach, R"({"method":"devAudioDetect.notifySoundData","params":{"SID":4,
      "Data":{"Channel":5,"SoundVolume":6,"Source":"t"}}})"));
  EXPECT_EQ(attach.Deserialize(R"({"method":"devAudioDetect.notifySoundData","params":{"Data":{"Source":7}}})", 0), 0);
  EXPECT_EQ(
      Values(attach.m_nSID, attach.m_stuNotice.Channel, attach.m_stuNotice.SoundVolume, attach.m_stuNotice.Source),
      "4 0 0 ");
}

TEST(Detection, Motion) {
  CReqDevVideoDetect caps;
  EXPECT_TRUE(Accepts(caps, R"({"result":true,"params":{"caps":{"MotionRows":4,"DetectVersion":["V3.0","v1.0"],
      "BlindDetectVersion":["FullScreenDetect"],"MotionLinkPtzPreset":0,"SmartMotion":{"SmartType":["Vehicle"]}}}})"));
  const NET_OUT_VIDEO_DETECT_CAPS& r = caps.m_stuOut;
  EXPECT_EQ(Values(r.MotionRows, r.DetectVersionCount, r.DetectVersion[0], r.DetectVersion[1], r.BlindDetectVersion[0],
                   r.MotionLinkPtzPreset, r.SmartTypeCount, r.SmartType[0]),
            "4 2 2 0 1 1 1 2");
  EXPECT_TRUE(Accepts(caps, R"({"result":true,"params":{"caps":{"MotionLinkPtzPreset":false}}})"));
  EXPECT_FALSE(caps.m_stuOut.MotionLinkPtzPreset);

  CReqDevVideoDetectAttachMotionData attach;
  attach.SetRequestInfo({305, 7, 0});
  EXPECT_EQ(Call(attach), "devVideoDetect.attachMotionData " + Line(R"({"proc":305})"));
  EXPECT_TRUE(Accepts(attach, R"({"method":"devVideoDetect.notifyMotionData","params":{"data":[{"id":4,"threshold":5}],
      "Region":[1,2097152,4194304]}})"));
  const NET_MOTION_DATA_INFO& m = attach.m_stuNotice;
  EXPECT_EQ(Values(m.DataCount, m.Data[0].threshold, m.RegionRows, m.RegionColumns), "1 5 3 22");
  std::string moving;
  for (int row = 0; row < 3; ++row)
    for (int i = 0; i < 32; ++i)
      if (m.Region[row][i]) moving += std::to_string(row) + ":" + std::to_string(i) + " ";
  EXPECT_EQ(moving, "0:21 1:0 ");
}
