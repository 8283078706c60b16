// A recording that is opened on the device, by its name or by a description: where something moves in it, and what its
// frames show.
#pragma once
#include "Mapping/points.h"
#include "Mapping/times.h"
#include "zqprotocolstack/request.h"

namespace Quorin {

struct RecordFileCondition {
  uint32_t Channel;
  char FilePath[132];
  DateTime StartTime, EndTime;
  uint32_t Disk, Cluster;
  int8_t RecordType;  // -1 all, 0 general, 1 alarm, 2 motion, 3 card
  uint8_t Reserved;
  uint8_t Partition, StreamType;  // 0 main, 1 to 3 an extra one
};
static_assert(sizeof(RecordFileCondition) == 196);
void PacketRecordFileCondition(Fields f, RecordFileCondition& r, bool isRealUTC);  // without times then

struct FileStreamCreateInput {
  uint32_t dwSize;
  uint32_t Mode;  // 1 by name
  char filename[260];
  RecordFileCondition condition;
  uint32_t Reserved;
  Bool UseRealUTC;  // in place of the description's own times
  DateTime StartTimeRealUTC, EndTimeRealUTC;
};
static_assert(sizeof(FileStreamCreateInput) == 520);
void Map(Fields f, FileStreamCreateInput& r);

struct MotionMatchInput {
  uint32_t dwSize;
  uint32_t Mode;  // 1 by name
  char filename[260];
  RecordFileCondition condition;
  int32_t regionNum;
  Point16 region[20];
};
static_assert(sizeof(MotionMatchInput) == 548);
void Map(Fields f, MotionMatchInput& r);  // what to open

struct MotionRegion : MotionMatchInput {};
void Map(Fields f, MotionRegion& r);  // where to look

struct MotionSection {
  DateTime StartTime, EndTime;
};
struct MotionMatchOutput {
  uint32_t dwSize;
  int32_t timeSectionsNum;
  MotionSection timeSections[128];
};
static_assert(sizeof(MotionMatchOutput) == 6152);
void Map(Fields f, MotionMatchOutput& r);

struct MotionGrid {
  int32_t Rows, Columns;
  uint8_t Cells[32][32];  // 1 for motion
};
struct MotionFrame {
  uint32_t dwSize;
  DateTime Pts;
  MotionGrid MotionResult, MotionResultHuman, MotionResultVehicle;
  DateTime PtsRealUTC;
};
static_assert(sizeof(MotionFrame) == 3148);

struct FrameInfo {
  uint32_t dwSize;
  int32_t Channel;
  DateTime StartTime, EndTime;
  uint16_t StreamType;  // 0 main, 1 to 3 an extra one
  uint16_t Reserved;
  MotionFrame* pMotionFrame;  // null when the frame has none; valid until the next reply, as the frame itself
  DateTime StartTimeRealUTC, EndTimeRealUTC;
};
static_assert(sizeof(FrameInfo) == 120);
void Map(Fields f, FrameInfo& r);

struct FrameInfoCondition {
  int32_t type;  // bit 0 motion, 1 people, 2 vehicles
  int32_t count;
};
void Map(Fields f, FrameInfoCondition& r);

struct CReqFileStreamFactory : Instance<"fileStream.factory.create", FileStreamCreateInput> {};
struct CReqFileStreamDestroy : Request<"fileStream.destroy"> {};
struct CReqFileStreamMotionMatchInstance : Instance<"fileStream.factory.create", MotionMatchInput> {};
struct CReqFileStreamMotionMatch : NeedsNoResult<"fileStream.motionMatch", MotionRegion, MotionMatchOutput> {};
struct CReqFileStreamMotionMatchDestroy : Order<"fileStream.destroy"> {};
struct CReqFileStreamGetFrameInfo : Request<"fileStream.getFrameInfo", FrameInfoCondition, List<"infos", FrameInfo>> {};

}  // namespace Quorin
