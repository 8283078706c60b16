#include "zqprotocolstack/stream/scenes/picture_and_sound.h"

#include "zqprotocolstack/stream/check_stream.h"

TEST(StreamPictureAndSound, Motion) {
  const auto motion = Large<VideoMotion>("VideoMotion", "\"AlarmType\":[\"Vehicle\"],\"Id\":" + ListOf(40, "3") +
                                                            ",\"RegionName\":" + ListOf(20, "\"r\""));
  EXPECT_EQ(Values(motion->RegionsNum, motion->Regions[19].Id, motion->Regions[19].RegionName, motion->AlarmType[0]),
            "20 3 r 2");
  for (const auto& [code, id] : {std::pair{"SmartMotionHuman", "HumanID"}, {"SmartMotionVehicle", "VehicleID"}}) {
    const auto r = Large<SmartMotionHuman>(code, R"("object":[{"Rect":[1,2,3,4],")" + std::string(id) + "\":5}]");
    EXPECT_EQ(Values(r->object[0].ID, r->object[0].Box.bottom), "5 4");
  }
  const auto sound = Structure<AudioMutation>("AudioMutation", R"("Type":"AudioScream")");
  EXPECT_EQ(Values(sound.HasStopped, sound.Type), "1 5");
  const auto grid = Structure<VideoMotionInfo>("VideoMotionInfo", R"("Id":4,"Region":[3,-1])");
  EXPECT_EQ(Values(grid.Id, grid.RowNum, grid.ColumnNum, grid.Region[0][1].value, grid.Region[0][2].value,
                   grid.Region[1][31].value),
            "4 2 22 1 0 1");
  EXPECT_EQ(Structure<VideoMotionInfo>("VideoMotionInfo", "\"Region\":" + ListOf(40, "1")).RowNum, 32);
  const auto scream = Structure<SmartSoundDetect>("SmartSoundDetect", R"("Type":"AudioScream","GroupID":3)");
  EXPECT_EQ(Values(scream.Type, scream.GroupID, scream.alarmChannel), "5 3 -1");
}

TEST(StreamPictureAndSound, Pictures) {
  EXPECT_EQ(Structure<VideoLossAlarm>("VideoLossAlarm", "").ViFormat, -1);
  EXPECT_EQ(Structure<VideoAbnormalDetection>("VideoAbnormalDetection", R"("Type":"blur")").Type, 9);
  EXPECT_EQ(Structure<VideoLoss>("VideoLoss", "").ViFormat, -1);
  const auto still = Structure<VideoStatic>("VideoStatic", R"("Mode":"outdoor")");
  EXPECT_EQ(Values(still.dwSize, still.Stopped, still.Mode, still.Index), "16 1 2 9");
}
