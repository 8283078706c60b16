#include "zqprotocolstack/stream/scenes/picture_and_sound.h"

#include <algorithm>

#include "config/rules/scenes/targets.h"
#include "zqprotocolstack/stream/stream.h"

namespace Quorin::Stream {

static void Map(Fields f, AudioAbnormalDetection& r) {
  MapEvent(f, r);
  r.HasStopped = EventOf(f).Action == 2;
  f("Decibel", r.Decibel);
  f("Frequency", r.Frequency);
  f("AlarmType", r.AlarmType);
}

static void Map(Fields f, AudioMutation& r) {
  MapEvent(f, r);
  r.HasStopped = EventOf(f).Action == 2;
  f("Type", r.Type, ",AudioCry,AudioAlarm,AudioGunshot,AudioExplosion,AudioScream,AudioCrashingGlass");
}

static void Map(Fields f, VideoAbnormalDetection& r) {
  MapEvent(f, r);
  f("Type", r.Type, AnyCase(VideoAbnormalNames));
  if (!StrCaseCompare(f["Type"].asText(), "Blind")) r.Type = 1;  // "Blind" means the same as "Cover"
  f("Value", r.Value);
}

// The device sends the numbers and the names of the regions as two lists.
static void MapRegions(Fields ids, Fields names, MotionRegion (&regions)[32], int32_t& count) {
  count = ids.isArray() && names.isArray() ? int32_t(std::min({ids.size(), names.size(), 32u})) : 0;
  for (int32_t i = 0; i < count; ++i) {
    Map(ids[i], regions[i].Id);
    Map(names[i], regions[i].RegionName);
  }
}

static void Map(Fields f, VideoMotion& r) {
  MapEvent(f, r);
  MapRegions(f["Id"], f["RegionName"], r.Regions, r.RegionsNum);
  f("SmartMotionEnable", r.SmartMotionEnable);
  f("AlarmType", r.AlarmType, r.AlarmTypeNum, ",Human,Vehicle,HumanAndVehicle");
}

static void Map(Fields f, VideoLossAlarm& r) {
  MapEvent(f, r);
  f("ACK", r.ACK);
  f("ViFormat", r.ViFormat, -1);
  f("StartTime", r.StartTime);
}

static void Map(Fields f, SmartMotionHuman::Moving& r) {
  f("HumanID", r.ID);
  f("Rect", r.Box);
}

static void Map(Fields f, SmartMotionHuman& r) {
  MapEvent(f, r);
  MapRegions(f["WindowId"], f["RegionName"], r.Regions, r.RegionsNum);
  f("object", r.object, r.objectNum);
}
static void Map(Fields f, SmartMotionVehicle& r) {
  Map(f, static_cast<SmartMotionHuman&>(r));
  for (int i = 0; i < r.objectNum; ++i) f["object"][i]("VehicleID", r.object[i].ID);
}

static void Map(Fields f, MotionRecordAlarm& r) {
  MapEvent(f, r);
  f("MotionIsOpen", r.MotionIsOpen);
  f("RecordIsOpen", r.RecordIsOpen);
}

static void Map(Fields f, VideoStatic& r) {
  MapEvent(f, r);
  f("Mode", r.Mode, AnyCase(",Indoor,Outdoor"));
}

static void Map(Fields f, VideoBlind& r) {
  MapEvent(f, r);
  MapTimeWithMs(f["StartTime"], r.StartTime);
}

static void Map(Fields f, VideoLoss& r) {
  MapEvent(f, r);
  MapTimeWithMs(f["StartTime"], r.StartTime);
  f.inRange("ViFormat", r.ViFormat, 0, 2, -1);
}

static void Map(Fields f, AIPickUpWorkState& r) {
  MapEvent(f, r);
  f("State", r.State, ",working,offline,error");
}

static void Map(Fields f, SensitiveWords& r) {
  MapEvent(f, r);
  f("AlarmType", r.AlarmType);
}

static void Map(Fields f, SmartSoundDetect& r) {
  MapEvent(f, r);
  f("ACK", r.ACK);
  f("GroupID", r.GroupID);
  f("StartTime", r.StartTime);
  f("Type", r.Type, ",AudioCry,AudioAlarm,AudioGunshot,AudioExplosion,AudioScream,AudioCrashingGlass");
  f("alarmChannel", r.alarmChannel, -1);
}

// Each number in the array is a row of the grid. Its bits are the cells: bit 0 is column 0. The grid has 22 columns,
// but all 32 bits are copied.
static void MapGrid(Fields f, VideoMotionInfo& r) {
  if (f.isNull() || !f.isArray()) return;
  r.RowNum = int32_t(f.size() < 32 ? f.size() : 32);
  r.ColumnNum = 22;
  for (int row = 0; row < r.RowNum; ++row)
    for (int column = 0; column < 32; ++column) r.Region[row][column] = uint32_t(f[row].asInt()) >> column & 1;
}
static void Map(Fields f, VideoMotionInfo& r) {
  MapEvent(f, r);
  f("Id", r.Id);
  f("RegionName", r.RegionName);
  f("State", r.State);
  f("Threshold", r.Threshold);
  MapGrid(f["Region"], r);
}

extern const Rows<AlarmType> PictureAndSoundAlarms = {
    {"VideoInInvalid", EventOnly<VideoInInvalid>},
    {"AudioAbnormalDetection", TypeOf<AudioAbnormalDetection>},
    {"AudioMutation", TypeOf<AudioMutation>},
    {"VideoAbnormalDetection", TypeOf<VideoAbnormalDetection>},
    {"VideoMotion", TypeOf<VideoMotion>},
    {"VideoLossAlarm", TypeOf<VideoLossAlarm>},
    {"SmartMotionHuman", TypeOf<SmartMotionHuman>},
    {"SmartMotionVehicle", TypeOf<SmartMotionVehicle>},
    {"MotionRecordAlarm", TypeOf<MotionRecordAlarm>},
    {"VideoStatic", TypeOf<VideoStatic>},
    {"AudioDetect", EventOnly<AudioDetect>},
    {"SoundAlarm", EventOnly<SoundAlarm>},
    {"VideoUnFocus", EventOnly<VideoUnFocus>},
    {"SceneChange", EventOnly<SceneChange>},
    {"HighDecibel", EventOnly<HighDecibel>},
    {"ShakeDetection", EventOnly<ShakeDetection>},
    {"VideoBlind", TypeOf<VideoBlind>},
    {"VideoLoss", TypeOf<VideoLoss>},
    {"AIPickUpWorkState", TypeOf<AIPickUpWorkState>},
    {"SensitiveWords", TypeOf<SensitiveWords>},
    {"SmartSoundDetect", TypeOf<SmartSoundDetect>},
    {"VideoMotionInfo", TypeOf<VideoMotionInfo>},
};

}  // namespace Quorin::Stream
