#include "zqprotocolstack/files/file_streams.h"

namespace Quorin {

static constexpr Names OpenedStreamNames = AnyCase("Main,Extra1,Extra2,Extra3");

void PacketRecordFileCondition(Fields f, RecordFileCondition& r, bool isRealUTC) {
  f("Channel", r.Channel);
  if (!isRealUTC) {
    f("StartTime", r.StartTime);
    f("EndTime", r.EndTime);
  }
  f("Disk", r.Disk);
  f("Cluster", r.Cluster);
  f("Partition", r.Partition);
  f("FilePath", r.FilePath);
  f["Type"].store("dav");
  f("RecordType", r.RecordType, Names("All,General,Alarm,Motion,Card").from(-1).writeUnnamedAs(-2));
  f("StreamType", r.StreamType, OpenedStreamNames);
}

void Map(Fields f, FileStreamCreateInput& r) {
  if (r.Mode == 1) return f("filename", r.filename);
  const Fields condition = f["condition"];
  if (r.UseRealUTC) {
    MapDateTimeUtcZ(condition["StartTimeRealUTC"], r.StartTimeRealUTC);
    MapDateTimeUtcZ(condition["EndTimeRealUTC"], r.EndTimeRealUTC);
  }
  PacketRecordFileCondition(condition, r.condition, r.UseRealUTC);
}

void Map(Fields f, MotionMatchInput& r) {
  if (r.Mode == 1) f("filename", r.filename);
  else PacketRecordFileCondition(f["condition"], r.condition, false);
}
void Map(Fields f, MotionRegion& r) {
  if (r.regionNum > 0) f("region", r.region, r.regionNum);
}

static void Map(Fields f, MotionSection& r) {
  f("StartTime", r.StartTime);
  f("EndTime", r.EndTime);
}
void Map(Fields f, MotionMatchOutput& r) { f("timeSections", r.timeSections, r.timeSectionsNum); }

static void Map(Fields f, MotionGrid& r) {  // the JSON has a number for each row, and in it a bit for each column
  r.Rows = 18;
  r.Columns = 22;
  for (int row = 0; f.isArray() && row < 32 && row < int(f.size()); ++row)
    for (uint32_t column = 0, bits = f[row].asUInt(); column < 32; ++column) r.Cells[row][column] = bits >> column & 1;
}
static void Map(Fields f, MotionFrame& r) {
  f("Pts", r.Pts);
  MapDateTimeUtcZ(f["PtsRealUTC"], r.PtsRealUTC);
  Map(f["MotionResult"], r.MotionResult);
  Map(f["MotionResultHuman"], r.MotionResultHuman);
  Map(f["MotionResultVehicle"], r.MotionResultVehicle);
}
void Map(Fields f, FrameInfo& r) {
  f("Channel", r.Channel);
  f("StartTime", r.StartTime);
  f("EndTime", r.EndTime);
  f("StreamType", r.StreamType, OpenedStreamNames);
  f.ifPresent("MotionFrame", r.pMotionFrame);
  MapDateTimeUtcZ(f["StartTimeRealUTC"], r.StartTimeRealUTC);
  MapDateTimeUtcZ(f["EndTimeRealUTC"], r.EndTimeRealUTC);
}

void Map(Fields f, FrameInfoCondition& r) {
  const Fields condition = f["condition"];
  condition("count", r.count);
  static constexpr const char* Kinds[] = {"motion", "Human", "Vehicle"};
  for (int i = 0, n = 0; i < 3; ++i)
    if (r.type & 1 << i) condition["type"][n++].store(Kinds[i]);
}

}  // namespace Quorin
