#include "zqprotocolstack/synopsis/task.h"

namespace Quorin {

static void MapPlace(Fields f, NET_VIDEO_SYNOPSIS_REMOTE_FILE& r) {
  f["StartCluster"].store(int32_t(r.StartCluster));
  f["DriveNo"].store(int32_t(r.DriveNo));
}

// Writes the protocol and the place of the file twice: into the member "RemoteFile", and into the object around it. The
// two spellings of the protocol are intended. Writes nothing if ProtocolType is neither 2 nor 3.
static void WriteFile(Fields f, NET_VIDEO_SYNOPSIS_REMOTE_FILE& r) {
  const Fields file = f["RemoteFile"];
  if (r.ProtocolType == 2) {
    f["Device"]["ProtocolType"].store("TarVo2");
    MapPlace(f, r);
    file["Device"]["ProtocolType"].store("Tarvo2");
    const Fields onDisk = file["Tarvo2File"];
    MapPlace(onDisk, r);
    onDisk("StartTime", r.StartTime);
    onDisk("EndTime", r.EndTime);
    onDisk("Channel", r.Channel);
    onDisk("StreamType", r.StreamType, ",Main,Extra1,Extra2");
  } else if (r.ProtocolType == 3) {
    f["Device"]["ProtocolType"].store("TarVo3");
    f("FilePath", r.FilePath);
    file["Device"]["ProtocolType"].store("Tarvo3");
    file("FilePath", r.FilePath);
  }
}

static void Map(Fields f, NET_VIDEO_SYNOPSIS_REMOTE_FILE& r) {
  const Fields device = f["RemoteFile"]["Device"];
  device("Address", r.Address);
  device("UserName", r.UserName);
  device("Password", r.Password);
  device("Port", r.Port);
  if (f.writing()) WriteFile(f, r);
  else device("ProtocolType", r.ProtocolType, AnyCase("TarVo2,TarVo3").from(2).ignoreUnknown());
}

void Map(Fields f, NET_VIDEO_SYNOPSIS_SOURCE_FILE& r) {
  int32_t isLocal = r.IsLocal;
  f("Type", isLocal, Names("Remote,Local").readUnknownAs(-1));
  if (isLocal < 0) return;
  if (f.reading()) r.IsLocal = isLocal;
  if (!isLocal) return Map(f, r.RemoteFile);
  f("LocalFilePath", r.LocalFile.LocalFilePath);
  if (f.writing()) return;
  f("StartTime", r.LocalFile.StartTime);
  f("EndTime", r.LocalFile.EndTime);
  f("Size", r.LocalFile.Size);
}

static void Map(Fields f, NET_VIDEO_SYNOPSIS_STAFF& r) {
  f("Type", r.Type);
  f("Type", r.Type, Names("Horizontal,Vertical,Any,Cross").from(1).orUnchanged());
  f("Length", r.Length);
  f("Start", r.Start);
  f("End", r.End);
}
static void Map(Fields f, NET_VIDEO_SYNOPSIS_CALIBRATE_AREA& r) {
  f("Type", r.Type, Names("Ground,Horizontal,Vertical,Any").from(1).omitUnnamed());
  f("Area", r.Area, r.AreaNum);
  f("Staff", r.Staff, r.StaffNum);
}
void Map(Fields f, NET_VIDEO_SYNOPSIS_GLOBAL& r) {
  const Fields scene = f["Scene"];
  scene("Jitter", r.Jitter);
  scene("CalibrateArea", r.CalibrateArea, r.CalibrateAreaNum);
  if (f.reading()) {
    r.HasTypeEx = true;
    r.Dejitter = scene["Dejitter"].asBool();
    scene("Type", r.TypeEx);
    scene("Type", r.Type);
    return;
  }
  scene("Dejitter", r.Dejitter);
  if (r.HasTypeEx) scene("Type", r.TypeEx);
  else scene("Type", r.Type);
}

static void Map(Fields f, NET_VIDEO_SYNOPSIS_EXCLUDE_REGION& r) { f.list(r.Points, r.PointNum); }
void Map(Fields f, NET_VIDEO_SYNOPSIS_ANALYSE_MODULE& r) {
  f("Sensitivity", r.Sensitivity);
  f("DetectRegion", r.DetectRegion, r.DetectRegionNum);
  f("ExcludeRegion", r.ExcludeRegion, r.ExcludeRegionNum);
}

void Map(Fields f, NET_VIDEO_SYNOPSIS_TASK_INFO& r) {
  f.preserve(r.VideoSynopsisAnalyseRule.DetailRule, r.VideoSynopsisAnalyseRule.DetailRuleLen);
  f("FailedCode", r.FailedCode);
  f("RecNo", r.RecNo);
  MapUtcSeconds(f["CreateTime"], r.CreateTime);
  f("LocalFilePath", r.LocalFilePath);
  f("VideoSourceFilePath", r.VideoSourceFilePath);
  f("SynopsisVideoFilePath", r.SynopsisVideoFilePath);
  f("CurrentState", r.CurrentState);
  f("CreateUserID", r.CreateUserID);
  f("Progress", r.Progress);
  f("CountOfObjet", r.CountOfObjet);
  f("Name", r.Name);
  f("VideoSynopsisAnalyseModule", r.VideoSynopsisAnalyseModule);
  f("VideoSynopsisGlobal", r.VideoSynopsisGlobal);
}

void Map(Fields f, NET_VIDEO_SYNOPSIS_OBJECT_INFO& r) {
  f("taskID", r.taskID);
  const Fields object = f["object"];
  Map(object, r.object);
  f("object", r.objectEx);
  object("SnapShotFileSize", r.SnapShotFileSize);
  object("Direction", r.Direction);
  object("SnapShotFilePath", r.SnapShotFilePath);
  object["SnapShotFilePath"]("LocalFilePath",
                             r.SnapShotFilePath.LocalFile.LocalFilePath);  // even if the file isn't local
}

bool Map(Fields f, NET_VIDEO_SYNOPSIS_TASK_STATE& r) {
  if (f.isNull()) return false;
  f("taskID", r.taskID);
  f("countOfObjet", r.countOfObjet);
  f("progress", r.progress);
  f("state", r.state);
  f("progressOfCurrentState", r.progressOfCurrentState);
  f("FailedCode", r.FailedCode);
  f("PicPath", r.PicPath);
  f("MaxTime", r.MaxTime);
  f("MinTime", r.MinTime);
  f("VideoPath", r.VideoPath);
  return true;
}

}  // namespace Quorin
