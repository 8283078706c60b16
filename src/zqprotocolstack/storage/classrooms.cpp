#include "zqprotocolstack/storage/classrooms.h"

namespace Quorin {

static constexpr Names BindModeNames = " ,Automatic,SemiAutomatic,Manual";

void Map(Fields f, SetBindModeInput& r) {
  f("classroomId", r.classroomId);
  if (f.reading() || r.bindMode) f("bindMode", r.bindMode, BindModeNames);
}
void Map(Fields f, GetBindModeOutput& r) { f("bindMode", r.bindMode, BindModeNames); }
void Map(Fields f, BindChannelInput& r) {
  f("classroomId", r.classroomId);
  f("realChannel", r.realChannel);
}

void Map(Fields f, CourseRealLogicChannels& r) {
  f("real", r.real, r.count);
  f("logic", r.logic, r.count);
}
void Map(Fields f, CourseRealChannels& r) { f("realChannel", r.realChannel, r.count); }
void Map(Fields f, CourseMediaTypes& r) { f("media", r.media, r.count, Names("UnKnow,VGA,HDMI")); }

void Map(Fields f, ClassroomRecordings& r) { f["Info"]("isRecord", r.isRecord, r.count); }
void Map(Fields f, ClassroomRecordStates& r) {
  f("classroomId", r.classroomId);
  f["Info"]("isRecord", r.isRecord, r.count);
}

void Map(Fields f, ClassroomTime& r) {
  f("classroomId", r.classroomId);
  f("time", r.time);
}
void Map(Fields f, CourseTime& r) { f("time", r.time); }

template <class Channel> static void MapLogicChannel(Fields f, Channel& r) {
  f("classroomId", r.classroomId);
  f("logicChannel", r.logicChannel);
}
void Map(Fields f, ClassroomLogicChannel& r) { MapLogicChannel(f, r); }
void Map(Fields f, ClassroomLogicChannelB& r) { MapLogicChannel(f, r); }

void Map(Fields f, CompositeChannelState& r) { r.isOn = !f["state"].asInt(); }

template <class Info> static void MapInfo(Fields f, Info& r) {
  f("courseName", r.courseName);
  f("teacherName", r.teacherName);
  f("compositeChannelMode", r.compositeChannelMode);
  f("canStartStream", r.canStartStream, r.count);
}
void Map(Fields f, CourseCompositeInfo& r) { MapInfo(f["Info"], r); }
void Map(Fields f, CourseCompositeInfoRequest& r) {
  f("classroomId", r.classroomId);
  MapInfo(f["Info"], r);
}

}  // namespace Quorin
