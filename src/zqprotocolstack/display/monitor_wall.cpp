#include "zqprotocolstack/display/monitor_wall.h"

#include "Json/value.h"
#include "Mapping/callers_array.h"

namespace Quorin::Display {

namespace {
// The context in which the blocks of a wall with physical coordinates are written. Outputs are written with their
// position only in this context.
struct PhysicalContext : Context {
  explicit PhysicalContext(const Context& context) : Context(context) { family = &Family<PhysicalContext>; }
};
}  // namespace

static void Map(Fields f, MonitorWallOutput& r) {
  f("Device", r.Device);
  f("Channel", r.Channel);
  f("Name", r.Name);
  f("Virtual", r.Virtual);
  f("Address", r.Address);
  f["Mode"]("Width", r.Width);
  f["Mode"]("Height", r.Height);
  if (f.writing() && !f.context().find<PhysicalContext>()) return;
  f("PosX", r.PosX);
  f("PosY", r.PosY);
}

static void Map(Fields f, MonitorWallBlock& r) {
  f("Name", r.Name);
  f("CompositeID", r.CompositeID);
  f("ControlID", r.ControlID);
  f("BlockType", r.BlockType);
  f("Column", r.Column);
  f("Line", r.Line);
  f.exactly("Rect", r.Rect);
  MapSections(f["PowerSchedule"], r.PowerSchedule[0], 8, 6);
  f("Delay", r.Delay);
  MapVersions(f, "VideoOutputs", r.VideoOutputs, r.VideoOutputNum, r.VideoOutputsReturned);
}

void Map(Fields f, MonitorWallInfo& r) {
  f("Name", r.Name);
  f("GridLine", r.GridLine);
  f("GridColumn", r.GridColumn);
  f("Desc", r.Desc);
  Bool enable = {f.reading() || !r.Disabled};  // when reading: true if the member is missing
  f.ifPresent("Enable", enable);
  if (f.reading()) r.Disabled = !enable;
  f.plusOne("CoordinateType", r.CoordinateType);
  const PhysicalContext physical(f.context());
  const bool hasPositions = f.writing() && r.CoordinateType == 2;
  MapVersions(hasPositions ? f.with(physical) : f, "Blocks", r.Blocks, r.BlockNum, r.BlocksReturned);
}

// In the JSON, "Blocks" is an object. Its members have the names of the blocks.
void Map(Fields f, MonitorWallScene& r) {
  f("MonitorWall", r.MonitorWall);
  const Fields blocks = f["Blocks"];
  if (f.reading()) {
    r.BlockNum = blocks.isObject() ? blocks.size() : 0;
    r.Blocks = r.BlockNum ? static_cast<CompositeSceneInfo*>(f.allocate(r.BlockNum * sizeof *r.Blocks)) : nullptr;
    if (!r.Blocks) r.BlockNum = 0;
    r.BlocksReturned = r.BlockNum.value;
  }
  CallersArray<CompositeSceneInfo> list(r.Blocks);
  for (uint32_t i = 0; r.Blocks && i < r.BlockNum; ++i) {
    CompositeSceneInfo& block = f.reading() ? r.Blocks[i] : list[i];
    const bool isUnused = f.writing() && !block.Name[0];
    if (!isUnused) MapAny<CompositeSceneInfo>(blocks.memberAt(int(i), block.Name)["CompositeScene"], &block);
  }
}

void Map(Fields f, MonitorWallSceneResult& r) {
  f("currentCollectionName", r.currentCollectionName);
  f("infos", r.infos);
}

bool CReqMonitorWallGetScene::ParseResult(const Json::Value& root) {
  if (!m_bCountWindows) return RecordRequest::ParseResult(root);
  if (!root["result"].asBool()) return false;
  const Json::Value& blocks = root["params"]["infos"]["Blocks"];
  m_stuCounts.BlockNum = 0;
  for (const char* name : blocks.getMemberNames())
    if (m_stuCounts.BlockNum < 300)
      m_stuCounts.WindowNum[m_stuCounts.BlockNum++] = int32_t(blocks[name]["CompositeScene"]["Windows"].size());
  return true;
}

void Map(Fields f, MonitorWallSetSceneInput& r) { f("infos", r.infos); }

}  // namespace Quorin::Display
