#include "zqprotocolstack/storage/work_directory.h"

#include "Json/value.h"

namespace Quorin {

void Map(Fields f, WorkDirectoryName& r) { f("name", r.name); }

void Map(Fields f, WorkDirectoryGroupParam& r) { f("group", r.group); }

void Map(Fields f, WorkDirectoryBitmapQuery& r) {
  const Fields condition = f["condition"];
  condition("Year", r.Year);
  condition("Month", r.Month);
  condition("Channel", r.Channel);
  if (r.TypesNum >= 0) condition.orNull("Types", r.Types, r.TypesNum, ",dav,jpg,mp4");
  if (r.HasEvents && r.EventsNum >= 0)
    condition.orNull("Events", r.Events, r.EventsNum, ",*,AlarmLocal,VideoMotion,FaceDetection");
}
void Map(Fields f, WorkDirectoryBitmap& r) { f("bitmap", r.bitmap); }

void Map(Fields f, FileTypeQuery& r) { f("FileType", r.FileType); }

static void Map(Fields f, FileTypeStorageInfo::State& r) {
  f("isCurrent", r.isCurrent);
  f("isError", r.isError);
}
void Map(Fields f, FileTypeStorageInfo& r) {
  f("Image", r.Image);
  f("Video", r.Video);
}

bool CWorkDirectoryInstance::PacketParams(Json::Value& root) {
  const Context context{false};
  Fields(&root, context)("subClassID", m_stuIn.subClassID);  // written beside "params", not into it
  return Instance::PacketParams(root);
}

}  // namespace Quorin
