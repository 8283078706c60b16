// Opens a recording on the device, by its file name or by a condition, and asks when and where something moves in the
// recording.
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
  uint8_t Partition, StreamType;  // StreamType: 0 main, 1 to 3 extra streams 1 to 3
};
static_assert(sizeof(RecordFileCondition) == 196);
// If isRealUTC is true, StartTime and EndTime are not written.
void PacketRecordFileCondition(Fields f, RecordFileCondition& r, bool isRealUTC);

struct FileStreamCreateInput {
  uint32_t dwSize;
  uint32_t Mode;  // 1 opens the file `filename`, any other the recording that `condition` describes
  char filename[260];
  RecordFileCondition condition;
  uint32_t Reserved;
  // If this is true, StartTimeRealUTC and EndTimeRealUTC replace the times in `condition`.
  Bool UseRealUTC;
  DateTime StartTimeRealUTC, EndTimeRealUTC;
};
static_assert(sizeof(FileStreamCreateInput) == 520);
void Map(Fields f, FileStreamCreateInput& r);

struct MotionMatchInput {
  uint32_t dwSize;
  uint32_t Mode;  // 1 opens the file `filename`, any other the recording that `condition` describes
  char filename[260];
  RecordFileCondition condition;
  int32_t regionNum;
  Point16 region[20];
};
static_assert(sizeof(MotionMatchInput) == 548);
void Map(Fields f, MotionMatchInput& r);  // writes the name of the recording to open, or the conditions that select it

struct MotionRegion : MotionMatchInput {};
void Map(Fields f, MotionRegion& r);  // writes only the region in which to search for motion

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
  int32_t Rows, Columns;  // always 18 and 22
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
  uint16_t StreamType;  // 0 main, 1 to 3 extra streams 1 to 3
  uint16_t Reserved;
  MotionFrame* pMotionFrame;  // null if missing; belongs to the request, and is valid until the next reply
  DateTime StartTimeRealUTC, EndTimeRealUTC;
};
static_assert(sizeof(FrameInfo) == 120);
void Map(Fields f, FrameInfo& r);

struct FrameInfoCondition {
  int32_t type;  // bit 0 motion, bit 1 people, bit 2 vehicles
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
