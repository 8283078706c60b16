#include "zqprotocolstack/storage/backup_task.h"

#include "Json/value.h"

namespace Quorin {

static void MapPaths(Fields f, BackupTaskPathInfo* paths, int32_t count, Names types) {
  for (int i = 0; i < count; ++i) {
    f[i]("Type", paths[i].Type, types);
    f[i]("Path", paths[i].Path);
    f[i]("Rename", paths[i].Rename);
  }
}
bool Map(Fields f, BackupTaskStartInput& r) {
  if (!r.Source || !r.Target) return false;
  const Fields info = f["info"];
  info("SourceMode", r.SourceMode, "Single,Combin");
  info("TargetMode", r.TargetMode, "Sync,Turn,Cycle");
  MapPaths(info["Source"], r.Source, r.SourceNum, "RealTime,Local,Network");
  MapPaths(info["Target"], r.Target, r.TargetNum, "Local,Network");
  info("Format", r.Format, "asf,dav,mp4");
  info("TakePlayer", r.TakePlayer);
  return true;
}

static void Map(Fields f, BackupTaskState& r) {
  f("DeviceName", r.DeviceName);
  f("State", r.State, "Unknown,Created,Ready,Running,Finished,Error,Aborted,Pause");
  f("Progress", r.Progress);
}
void Map(Fields f, BackupTaskStateList& r) { f("States", r.States, r.count); }

bool CDetachBackupTaskState::PacketParams(Json::Value& root) {
  root["object"] = m_nObject;
  return Order::PacketParams(root);
}

}  // namespace Quorin
