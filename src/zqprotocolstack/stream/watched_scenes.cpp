#include "zqprotocolstack/stream/watched_scenes.h"

#include "zqprotocolstack/stream/stream.h"

namespace Quorin::Stream {

// A row is a mask of its cells.
static void MapGrid(Fields f, VideoMotionInfo& r) {
  if (f.isNull() || !f.isArray()) return;
  r.RowNum = int32_t(f.size() < 32 ? f.size() : 32);
  r.ColumnNum = 22;
  for (int row = 0; row < r.RowNum; ++row)
    for (int column = 0; column < 32; ++column) r.Region[row][column] = uint32_t(f[row].asInt()) >> column & 1;
}
void Map(Fields f, VideoMotionInfo& r) {
  MapEvent(f, r);
  f("Id", r.Id);
  f("RegionName", r.RegionName);
  f("State", r.State);
  f("Threshold", r.Threshold);
  MapGrid(f["Region"], r);
}

void Map(Fields f, HelmetAlarm& r) {
  MapEvent(f, r);
  f("Type", r.Type);
}

void Map(Fields f, IntelliTrackEvent& r) {
  MapEvent(f, r);
  f("TrackStatus", r.TrackStatus);
  f.all("Position", r.Position);
  f("ObjectType", r.ObjectType);
  f("LinkTargetUUID", r.LinkTargetUUID);
  f("ObjectID", r.ObjectID);
}

void Map(Fields f, GrainHeightDetection& r) {
  MapEvent(f, r);
  f("SceneImage", r.SceneImage);
  f("Objects", r.Objects, r.ObjectsNum);
  f("Value", r.Value);
  f("EventType", r.EventType);
}

void Map(Fields f, SmartSoundDetect& r) {
  MapEvent(f, r);
  f("ACK", r.ACK);
  f("GroupID", r.GroupID);
  f("StartTime", r.StartTime);
  f("Type", r.Type, ",AudioCry,AudioAlarm,AudioGunshot,AudioExplosion,AudioScream,AudioCrashingGlass");
  f("alarmChannel", r.alarmChannel, -1);
}

void Map(Fields f, SmokingDetect& r) {
  MapEvent(f, r);
  f("DetectRegion", r.DetectRegion, r.DetectRegionNum);
  f.ifPresent("Object", r.Object);
  f("SceneImage", r.SceneImage);
  f("UserName", r.UserName);
  f("PresetID", r.PresetID);
}

static void Map(Fields f, ExperienceFeatureAbstract::FailedPicture& r) {
  f("BigName", r.BigName);
  f("BigID", r.BigID);
  f("ErrCode", r.ErrCode);
}
static void Map(Fields f, ExperienceFeatureAbstract::SucceededPicture& r) { f("BigID", r.BigID); }
void Map(Fields f, ExperienceFeatureAbstract& r) {
  MapEvent(f, r);
  const Fields info = f["info"];
  info("GroupID", r.GroupID);
  info("Progress", r.Progress);
  info("Token", r.Token);
  info("SucceedCnt", r.SucceedCnt);
  info("FailedCnt", r.FailedCnt);
  info("FailedPicDetails", r.FailedPicDetails, r.FailedPicDetailsNum);
  info("SuccessPicDetails", r.SuccessPicDetails, r.SuccessPicDetailsNum);
}

void Map(Fields f, GasTankDetection& r) {
  MapEvent(f, r);
  f("RuleID", r.RuleID);
  f("Objects", r.Objects, r.ObjectsNum);
  if (f.has("Object")) {
    Map(f["Object"], r.Object);
    if (!f.has("Objects")) r.Objects[0] = r.Object, r.ObjectsNum = 1;
  } else if (r.ObjectsNum) {
    r.Object = r.Objects[0];
  }
  f("DetectRegion", r.DetectRegion, r.DetectRegionNum);
  f.inRange("Level", r.Level, 0, 2, -1);
  f("PresetID", r.PresetID);
  f("PresetName", r.PresetName);
  f.ifPresent("GPS", r.GPS);
}

static void Map(Fields f, WorkSuitFeatures& r) {
  f("GroupID", r.GroupID);
  f("Process", r.Process);
  f("Token", r.Token);
  f("SucceedCnt", r.SucceedCnt);
  f("FailedCnt", r.FailedCnt);
  f("FailedSourceFileNames", r.FailedSourceFileNames, r.FailedSourceFileNamesNum);
  f("FailedSourceUID", r.FailedSourceUID, r.FailedSourceUIDNum);
  MapCodes(f["Errcodes"], r.Errcodes, r.ErrcodesNum, 1, 5, 0);
}
void Map(Fields f, WorkSuitFeatureAbstract& r) {
  MapEvent(f, r);
  f("Infos", r.Infos, r.InfosNum);
}

static void Map(Fields f, HighTossDetection::Thing& r) {
  f("ObjectID", r.ObjectID);
  f("Action", r.Action, ObjectActionNames);
  f("BoundingBox", r.BoundingBox);
  f("Confidence", r.Confidence);
  f("ObjectType", r.ObjectType, ObjectTypeNames);
}
void Map(Fields f, HighTossDetection& r) {
  MapEvent(f, r);
  f("Objects", r.Objects, r.ObjectsNum);
}

void Map(Fields f, PhoneCallDetect& r) {
  MapEvent(f, r);
  f("DetectRegion", r.DetectRegion, r.DetectRegionNum);
}

void Map(Fields f, AbnPostDetection& r) { MapEvent(f, r); }

void Map(Fields f, RunDetection& r) {
  MapEvent(f, r);
  f("Class", r.Class, SceneClassNames);
  f("PresetID", r.PresetID);
}

extern const Rows<AlarmType> WatchedSceneAlarms = {
    {13377, TypeOf<PhoneCallDetect>},
    {13392, TypeOf<HighTossDetection>},
    {13430, TypeOf<AbnPostDetection>},
    {13441, TypeOf<WorkSuitFeatureAbstract>},
    {13442, TypeOf<RunDetection>},
    {13497, TypeOf<GasTankDetection>},
    {13503, TypeOf<IntelliTrackEvent>},
    {13530, TypeOf<SmokingDetect>},
    {13532, TypeOf<SmartSoundDetect>},
    {13551, TypeOf<GrainHeightDetection>},
    {13554, TypeOf<ExperienceFeatureAbstract>},
    {13557, TypeOf<HelmetAlarm>},
    {13591, TypeOf<VideoMotionInfo>},
};

}  // namespace Quorin::Stream
