/*
 * Exercises tracker settings, tracker capabilities and calibration matrices. The tests write
 * dwSize into a tracker record before parsing, since it tells how much of the record the caller
 * has. Calibration matrices come in two layouts under one command name, chosen by the type of the
 * buffer.
 */
#include "config/media/master_slave.h"

#include "config/check_command.h"

TEST(MasterSlave, Global) {
  Buffer<MasterSlaveTrackerGlobal> r("MasterSlaveTrackerGlobal", 1, 0);
  r->dwSize = sizeof r[0];
  EXPECT_TRUE(r.parse(Reply(R"({"MaxZoom":12.9,"PollTrackTime":2.5,"ZoomType":"ivsadaptive","TrackingMode":"MixTrack",
                                "CameraInfo":{"Camera":[{"Type":"A"}]}})")));
  EXPECT_EQ(Values(r.length, r->MaxZoom, r->PollTrackTime, r->ZoomType, r->TrackingMode, r->Cameras.Count),
            "16460 12 2.5 -1 4 1");
  EXPECT_TRUE(Has(Tree(r.pack()), R"({"MaxZoom":12,"ZoomType":"absent","TrackingMode":"MixTrack",
                                      "CameraInfo":{"Camera":[{"Type":"A","SceneType":""}],"Dome":null}})"));
  // Fields past the first 40 bytes are left out when packing: MaxZoom lies before that point,
  // TargetFaceSize after it.
  r->dwSize = 40;
  EXPECT_TRUE(Has(Tree(r.pack()), R"({"MaxZoom":12,"TargetFaceSize":"absent"})"));
}

TEST(MasterSlave, Capabilities) {
  Buffer<MasterSlaveTrackerCaps> r("capsManager.get&MasterSlaveTracker", 1, 0);
  r->dwSize = sizeof r[0];
  EXPECT_TRUE(r.parse(R"({"params":{"caps":{"SupportedTrackingMode":["MixTrack","x",3],
      "SupportedCameraInfo":{"Camera":[{"Type":"A","SceneType":["S1","S2"]},{"Type":"B"},{"Type":"C","SceneType":[]}]}}}})"));
  // A known mode sets the flag at its own number, 4 for MixTrack, and the others sent leave flag 0
  // clear. The three entries are A with S1, A with S2 and B without a scene; C has an empty list
  // and gets none.
  EXPECT_EQ(Values(r->SupportedTrackingModes[4], r->SupportedTrackingModes[0], r->Cameras.Count), "1 0 3");
  EXPECT_EQ(Values(r->Cameras.Entries[1].SceneType, r->Cameras.Entries[2].Type, r->Cameras.Entries[2].SceneType),
            "S2 B ");

  Buffer<MasterSlaveTrackerCollect> collect("masterSlaveTracker.factory.getCollect", 1, 0);
  collect->dwSize = 8;
  EXPECT_TRUE(collect.parse(R"({"params":{"channels":4}})"));
  EXPECT_EQ(Values(collect.length, collect->Channels), "8 4");
}

TEST(MasterSlave, CalibrateMatrixInBothLayouts) {
  const std::string matrix =
      R"({"Matrix":)" + ListOf(40, "7") +
      R"(,"SlaveSN":"S","MasterSN":"M","pointPair":[{"masterPoint":[1,2],"slavePoint":[0.5,1,2]}],
                                 "ExpectRatio":[0.5,2]})";
  Buffer<CalibrateMatrix> r("CalibrateMatrix", 2, 0);
  EXPECT_TRUE(r.parse(Reply(ListOf(3, matrix))));
  EXPECT_EQ(Values(r.length, r[1].Count, r[1].SlaveSN), "328 8 S");
  EXPECT_EQ(Tree(r.pack()).size(), 2u);

  CalibrateMatrixEx elements[2] = {};
  // This layout holds up to 32 values a matrix instead of 8, and its elements lie in the test's
  // array, so MaxCount bounds the three matrices to two.
  Buffer<CalibrateMatrixExList> list("CalibrateMatrix", 1, 0);
  *list.operator->() = {.MaxCount = 2, .Elements = elements};
  EXPECT_TRUE(list.parse(Reply(ListOf(3, matrix))));
  EXPECT_EQ(Values(list.length, list->Count, elements[1].MatrixNum, elements[1].PointPairs[0].Slave[0],
                   elements[1].ExpectRatio[1]),
            "16 2 32 0.5 2");
  EXPECT_TRUE(Has(Tree(list.pack())[1], R"({"MasterSN":"M","ExpectRatio":[0.5,2.0]})"));
}
