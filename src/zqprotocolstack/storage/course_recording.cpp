#include "zqprotocolstack/storage/course_recording.h"

namespace Quorin {

static constexpr Names CourseRecordModeNames = ",Course,Normal";

void Map(Fields f, CourseRecordModeParam& r) {
  f("recordMode", r.recordMode, CourseRecordModeNames);
  f("classroomId", r.classroomId);
}
void Map(Fields f, ClassroomQuery& r) { f("classroomId", r.classroomId); }
void Map(Fields f, CourseRecordMode& r) { f("recordMode", r.recordMode, CourseRecordModeNames); }

void Map(Fields f, LogicChannelList::Channel& r) { Map(f, r.logic); }
void Map(Fields f, LogicChannelList& r) { f("logic", r.Channels, r.ChannelNum); }
void Map(Fields f, RealChannelList& r) { f("real", r.real, r.realNum); }

void Map(Fields f, ManualRecordControl& r) {
  const Fields info = f["Info"];
  info("Type", r.Type, ",on,pause,off");
  if (r.Type == 1) info.unlessEmpty("UUID", r.UUID);
}
void Map(Fields f, ManualRecordResult& r) { f.inRange("ErrorCode", r.ErrorCode, 0, 2, -1); }

}  // namespace Quorin
