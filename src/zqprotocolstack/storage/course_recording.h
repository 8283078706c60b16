// Devices that record lessons: the recording mode of a classroom, manual recording, and the real channels that belong
// to logical channels.
#pragma once
#include "zqprotocolstack/request.h"

namespace Quorin {

struct CourseRecordModeParam {
  uint32_t dwSize;
  int32_t recordMode;  // 1 course, 2 normal
  int32_t classroomId;
};
static_assert(sizeof(CourseRecordModeParam) == 12);
void Map(Fields f, CourseRecordModeParam& r);

struct ClassroomQuery {
  uint32_t dwSize;
  int32_t classroomId;
};
static_assert(sizeof(ClassroomQuery) == 8);
void Map(Fields f, ClassroomQuery& r);

struct CourseRecordMode {
  uint32_t dwSize;
  int32_t recordMode;  // 1 course, 2 normal
};
static_assert(sizeof(CourseRecordMode) == 8);
void Map(Fields f, CourseRecordMode& r);

struct LogicChannelList {
  struct Channel {
    int32_t logic[2];
    uint8_t Reserved[32];
  };
  uint32_t dwSize;
  CountOrNone ChannelNum;
  Channel Channels[64];
};
static_assert(sizeof(LogicChannelList) == 2568);
void Map(Fields f, LogicChannelList::Channel& r);
void Map(Fields f, LogicChannelList& r);

struct RealChannelList {
  uint32_t dwSize;
  int32_t realNum, real[64];
};
static_assert(sizeof(RealChannelList) == 264);
void Map(Fields f, RealChannelList& r);

struct ManualRecordControl {
  uint32_t dwSize;
  uint32_t Reserved1;
  int32_t Type;  // 1 on, 2 pause, 3 off
  uint32_t Reserved2;
  char UUID[1016];  // only written if Type is 1 and UUID isn't empty
};
static_assert(sizeof(ManualRecordControl) == 1032);
void Map(Fields f, ManualRecordControl& r);

struct ManualRecordResult {
  uint32_t dwSize;
  int32_t ErrorCode;  // 0 to 2, -1 any other or missing
};
static_assert(sizeof(ManualRecordResult) == 8);
void Map(Fields f, ManualRecordResult& r);

struct ReqSetCourseRecordMode : Request<"CourseRecordManager.setMode", CourseRecordModeParam> {};
struct ReqGetCourseRecordMode : Request<"CourseRecordManager.getMode", ClassroomQuery, CourseRecordMode> {};
struct ReqGetRealPreviewChannel : Request<"CourseChannelManager.getRealChannel", LogicChannelList, RealChannelList> {};
struct ReqGetDefultRealChannel
    : Request<"CourseChannelManager.getDefaultRealChannel", LogicChannelList, RealChannelList> {};
struct CReqManualControlCourseRecord
    : Request<"CourseRecordManager.manualControlRecord", ManualRecordControl, ManualRecordResult> {};

}  // namespace Quorin
