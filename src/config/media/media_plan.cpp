/*
 * Reads media plans from JSON, either one record or a whole list in the caller's array. Map for
 * MediaPlan reads the file list twice, into a short and an extended record, which share MapFile.
 */
#include "config/media/media_plan.h"

#include "Mapping/fields.h"

namespace Quorin {

static void MapFile(Fields f, MediaPlanFileHead& r) {
  f("Downloaded", r.Downloaded);
  f("FileType", r.FileType, ",Video,Image,Audio");
  f("LocalPath", r.LocalPath);
  f("Sustain", r.Sustain);
  f("URL", r.URL);
  f("URL", r.URLEx);
}
static void Map(Fields f, MediaPlanFile& r) { MapFile(f, r); }
static void Map(Fields f, MediaPlanFileEx& r) {
  MapFile(f, r);
  f("TimeSection", r.TimeSection);
  f("Size", r.Size);
  f("ID", r.ID);
}

void Map(Fields f, MediaPlan& r) {
  f("Enable", r.Enable);
  f("StartTime", r.StartTime);
  f("EndTime", r.EndTime);
  // The same member fills two fields: "Repeat" is kept as text in ModeName and gives 2 in Mode.
  f("Mode", r.ModeName);
  f("Mode", r.Mode, ",Once,Repeat,Alone");
  f("FileList", r.FileList, r.FileListNum);
  f("FileList", r.FileListEx, r.FileListExNum);
  f("Name", r.Name);
  f("Number", r.Number);
  f("TimeSection", r.TimeSection);
}

bool Map(Fields f, MediaPlanList& r) {
  f.preserve(r.plans, r.capacity);
  if (f.isNull()) return false;
  if (f.isArray()) {
    f.callersArray(nullptr, r.plans, r.capacity, r.count);
    return true;
  }
  // Without room for one plan, count isn't set here, yet the result is true: false is kept for
  // null.
  if (!f.isObject() || !r.plans || r.capacity < 1) return true;
  r.count = 1;
  f.mapCallersRecord(r.plans, TypeOf<MediaPlan>);
  return true;
}

}  // namespace Quorin
