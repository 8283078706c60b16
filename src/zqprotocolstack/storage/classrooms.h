// Classrooms and their courses, for example how the channels of a classroom are bound, which channels are recorded, and
// the names of the course and its teacher.
#pragma once
#include "Mapping/times.h"
#include "zqprotocolstack/request.h"
#include "zqprotocolstack/storage/course_recording.h"

namespace Quorin {

struct SetBindModeInput {
  uint32_t dwSize;
  int32_t classroomId;
  int32_t bindMode;  // 1 automatic, 2 half automatic, 3 by hand; 0 is not written
};
static_assert(sizeof(SetBindModeInput) == 12);
void Map(Fields f, SetBindModeInput& r);

struct GetBindModeOutput {
  uint32_t dwSize;
  int32_t bindMode;  // 1 automatic, 2 half automatic, 3 by hand
};
static_assert(sizeof(GetBindModeOutput) == 8);
void Map(Fields f, GetBindModeOutput& r);

struct BindChannelInput {
  uint32_t dwSize;
  int32_t classroomId;
  uint32_t realChannel;
};
static_assert(sizeof(BindChannelInput) == 12);
void Map(Fields f, BindChannelInput& r);

struct CSetBindMode : Request<"CourseCompositeChannel.setBindMode", SetBindModeInput> {};
struct CGetBindMode : Request<"CourseCompositeChannel.getBindMode", ClassroomQuery, GetBindModeOutput> {};
struct CBindCourseCompositeChannel : Request<"CourseCompositeChannel.bindChannel", BindChannelInput> {};

// The library has no request classes for the following records; applications define their own classes
// (zqprotocolstack/request.h).

struct CourseRealLogicChannels {
  uint32_t dwSize;
  int32_t count, real[64];
  LogicChannelList::Channel logic[64];
};
void Map(Fields f, CourseRealLogicChannels& r);

struct CourseRealChannels {
  uint32_t dwSize;
  int32_t count, realChannel[64];
};
void Map(Fields f, CourseRealChannels& r);

struct CourseMediaTypes {
  uint32_t dwSize;
  int32_t count, media[64];  // 1 VGA, 2 HDMI
};
void Map(Fields f, CourseMediaTypes& r);

struct ClassroomRecordings {
  uint32_t dwSize;
  int32_t count, isRecord[64];
};
void Map(Fields f, ClassroomRecordings& r);

struct ClassroomRecordStates {
  uint32_t dwSize;
  int32_t classroomId;
  CountOrNone count;
  int32_t isRecord[64];
};
void Map(Fields f, ClassroomRecordStates& r);

struct ClassroomTime {
  uint32_t dwSize;
  int32_t classroomId;
  DateTime time;
};
void Map(Fields f, ClassroomTime& r);

struct CourseTime {
  uint32_t dwSize;
  uint32_t time;
};
void Map(Fields f, CourseTime& r);

struct ClassroomLogicChannel {
  uint32_t dwSize;
  int32_t classroomId, logicChannel;
};
void Map(Fields f, ClassroomLogicChannel& r);

struct ClassroomLogicChannelB {
  uint32_t dwSize;
  uint32_t Reserved;
  int32_t classroomId, logicChannel;
};
void Map(Fields f, ClassroomLogicChannelB& r);

struct CompositeChannelState {
  uint32_t dwSize;
  Bool isOn;  // whether "state" in the JSON is 0 or missing
};
void Map(Fields f, CompositeChannelState& r);  // only for reading

struct CourseCompositeInfo {
  uint32_t dwSize;
  char courseName[128], teacherName[64];
  int32_t compositeChannelMode;
  CountOrNone count;
  int32_t canStartStream[64];
};
void Map(Fields f, CourseCompositeInfo& r);

struct CourseCompositeInfoRequest {
  uint32_t dwSize;
  int32_t classroomId;
  char courseName[128], teacherName[64];
  int32_t compositeChannelMode;
  CountOrNone count;
  int32_t canStartStream[64];
};
void Map(Fields f, CourseCompositeInfoRequest& r);

}  // namespace Quorin
