#include "zqprotocolstack/events/check_event.h"
#include "zqprotocolstack/events/places/streets.h"
#include "zqprotocolstack/events/scenes/crossings.h"
#include "zqprotocolstack/events/scenes/picture_and_sound.h"
#include "zqprotocolstack/events/vehicles/recognition.h"
#include "zqprotocolstack/events/works/conveyors.h"
#include "zqprotocolstack/events/works/electricity.h"
#include "zqprotocolstack/events/works/workers.h"

TEST(WorkSiteEvents, Kinds) {
  EventContext event = Notification();
  const auto work = Structure<DEV_EVENT_WORK_STAT_DETECTION_INFO>(
      628, event, R"({"Action":["NoRedVest","X"],"Type":"FootDip","Objects":[{"ObjectID":4}]})");
  EXPECT_EQ(Values(work->Action, work->FindingsNum, work->Findings[0], work->Findings[1], work->Type, work->ObjectsNum,
                   work->Objects->ObjectID, work->Pictures->Width),
            "2 2 3 0 5 1 4 30");
  const auto building = Structure<DEV_EVENT_BREAK_RULE_BUILDING_DETECTION_INFO>(
      783, event,
      R"({"CameraPtz":{"Position":[10,20],"AngelV":5},"Objects":)" + ListOf(200, R"({"ObjectID":6})") +
          R"(,"PresetID":7})");
  EXPECT_EQ(Values(building->CameraPtz.Position[0], building->CameraPtz.AngelV, building->ObjectsNum,
                   building->Objects[127].ObjectID, building->pstuObjectsEx2[127].ObjectID, building->PresetID),
            "0 5 128 6 6 7");
  event.Common.PTS = 1234.9;
  const auto line = Structure<DEV_EVENT_POWER_LINE_FOREIGN_DETECTION_INFO>(
      792, event, R"({"ForeignMatterObjects":[{"Action":"Stay"}],"Count":2})");
  EXPECT_EQ(Values(line->PTS, line->ForeignMatterObjectsNum, line->ForeignMatterObjects->Action, line->Count),
            "1234 1 3 2");
  EXPECT_EQ(Structure<DEV_EVENT_MAN_CAR_COEXISTENCE_INFO>(652, event, "{}")->SceneImage.IndexInData, -1);
}

TEST(ElectricWorkEvents, Objects) {
  EventContext event = Notification();
  static const char data[] =
      R"({"Objects":[{"Category":"Grid","BeltImage":{"Length":5},"WearType":"LowHanging"},
                     {"Category":"General","ImageData":{"Length":6},"BeltImage":{"Length":5},"Color":"Other"}]})";
  const auto fence = Structure<DEV_EVENT_ELECTRIC_FENCE_DETECTION_INFO>(657, event, data);
  EXPECT_EQ(Values(fence->Objects[0].Category, fence->Objects[1].ImageData.Length), "3 6");
  EXPECT_EQ(Structure<DEV_EVENT_ELECTRIC_SIGNBOARD_DETECTION_INFO>(658, event, data)->Objects[0].Category, 0);
  const auto belt = Structure<DEV_EVENT_ELECTRIC_BELT_DETECTION_INFO>(659, event, data);
  EXPECT_EQ(Values(belt->Objects[0].Category, belt->Objects[0].WearType, belt->Objects[0].ImageData.Length,
                   belt->Objects[1].ImageData.Length),
            "0 4 5 6");
  using Curtain = DEV_EVENT_ELECTRIC_CURTAIN_DETECTION_INFO;
  EXPECT_EQ(Structure<Curtain>(TypeOf<Curtain>, event, data)->Objects[1].Color, 12);
}

TEST(RadarRegionEvents, Targets) {
  EventContext event = Notification();
  static const char data[] =
      R"({"Objects":[{"ObjectID":4,"ObjectType":"Vehicle"}],"AlarmType":"Warning","AlarmLevel":"high","TrackID":5,
          "SceneImageEx":[{"Length":6},{"IndexInData":1}],"RFIDCardInfo":[{"CardId":"c"}],"TargetUUID":"t","Angle":7})";
  const auto line = Structure<DEV_EVENT_RADAR_LINE_DETECTION_INFO>(660, event, data);
  EXPECT_EQ(Values(line->Objects[0].ObjectType, line->AlarmType, line->AlarmLevel, line->SceneImageExNum,
                   line->SceneImageEx[0].IndexInData, line->SceneImageEx[1].IndexInData),
            "2 2 high 2 -1 1");
  const auto region = Structure<DEV_EVENT_RADAR_REGION_DETECTION_INFO>(661, event, data);
  EXPECT_EQ(Values(region->AlarmType, region->RFIDCardInfo[0].CardId, region->TrackID, region->Angle,
                   region->TargetUUID, region->SceneImageEx[0].Length),
            "2 c 5 7 t 6");
}

TEST(SoundEvents, Talk) {
  EventContext event = Notification();
  const struct {
    const char* data;
    const char* expected;
  } cases[] = {{R"({"CallSrcMask":6,"Action":"Hangup","HangupReason":"HangupByVTO"})", "2 2 3"},
               {R"({"CallSrcMask":8,"Action":"Invite"})", "0 1 0"},
               {R"({"CallSrcMask":5})", "1 0 0"}};
  for (const auto& c : cases) {
    const auto r = Structure<DEV_EVENT_DO_TALK_ACTION_INFO>(803, event, c.data);
    EXPECT_EQ(Values(r->CallSrcMask, r->TalkAction, r->HangupReason), c.expected);
  }
  const auto loud =
      Structure<DEV_EVENT_AUDIO_INTENSITY_INFO>(662, event, R"({"BelmoreAudioIntensity":{"Type":"t","Msg":"m"}})");
  EXPECT_EQ(Values(loud->Type, loud->Msg, loud->PTS), "t m 5e+09");
}

TEST(CoalConveyorEvents, Load) {
  EventContext event = Notification();
  const auto coal =
      Structure<DEV_EVENT_CONVEYOR_BELT_COAL_RATIO_INFO>(852, event, R"({"CoalData":0.35,"DetectRegion":[[70000,2]]})");
  EXPECT_EQ(Values(coal->CoalData, coal->DetectRegion[0].x), "0.35 70000");
  const auto block = Structure<DEV_EVENT_CONVEYORBLOCK_DETECTION_INFO>(830, event, R"({"UTCMS":4,"Sequence":5})");
  EXPECT_EQ(Values(block->UTCMS, block->Sequence, block->HasSceneImage), "4 5 0");
}

TEST(AirplaneEvents, Vehicles) {
  EventContext event = Notification();
  const auto r = Structure<DEV_EVENT_AIRPORT_VEHICLE_DETECT_INFO>(
      650, event, R"({"VehicleObject":[{"VehicleType":"TrailerCar","Action":"StartRefuel","Rect":[1,2,3,4]}]})");
  EXPECT_EQ(Values(r->VehicleObject[0].VehicleType, r->VehicleObject[0].Action, r->VehicleObject[0].Rect.top), "3 5 2");
}
