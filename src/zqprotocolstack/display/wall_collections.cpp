#include "zqprotocolstack/display/wall_collections.h"

#include <algorithm>

#include "Mapping/versions.h"
#include "config/media/split_mode.h"

namespace Quorin::Display {

static constexpr Names CollectionTypeNames = ",Video,Additional";

void Map(Fields f, SplitWindow& r) {
  f("Enable", r.Enable);
  f("WindowID", r.WindowID);
  const Fields position = f["FreePosition"], source = f["Source"], device = source["DeviceInfo"];
  position("Zorder", r.Zorder);
  position("Directable", r.Directable);
  if (position["Rect"].isArray() && position["Rect"].size() > 3) position.all("Rect", r.Rect);
  source("Enable", r.SourceEnable);
  source("Device", r.Device);
  source("VideoChannel", r.VideoChannel);
  source("VideoStream", r.VideoStream, SplitStreamNames);
  source("AudioChannel", r.AudioChannel);
  source("AudioStream", r.AudioStream, SplitStreamNames);
  source("UniqueChannel", r.UniqueChannel);
  source("Interval", r.Interval);
  device("Name", r.DeviceName);
  device("Password", r.Password);
  device("UserName", r.UserName);
  device("Port", r.Port);
}

void Map(Fields f, SplitScene& r) {
  const Fields scene = f["CompositeScene"], background = f["ScreenBackground"];
  MapSplitMode(scene["Mode"], r.Mode);
  scene("Screen", r.Screen);
  scene("Windows", r.Windows, r.WindowNum);
  scene("Windows", r.AllWindows, r.AllWindowsReturned);
  r.AllWindowsCapacity = r.AllWindowsReturned;
  background("Enable", r.ScreenBackgroundEnable);
  background("Name", r.ScreenBackgroundName);
  f("DisplayTitle", r.DisplayTitle, r.DisplayTitleNum);
}

void Map(Fields f, MonitorWallCollection& r) {
  SetSizes(LayoutOf<MonitorWallCollection>, &r);
  f("Type", r.Type, CollectionTypeNames);
  f("MonitorWall", r.MonitorWall);
  const Fields blocks = f["Blocks"];
  r.BlockNum = blocks.isObject() ? int32_t(std::min(blocks.size(), 32u)) : 0;
  for (int32_t i = 0; i < r.BlockNum; ++i) Map(blocks.memberAt(i, r.Blocks[i].Name), r.Blocks[i]);
}

void Map(Fields f, CollectionQuery& r) { f["name"].store(r.name); }

int CReqMonitorWallGetCollectionV1::Deserialize(const char* text, int length) {
  m_strReply.clear();
  if (!text || length < 0) return ERR_DATA_INVALID;
  m_strReply.assign(text, size_t(length));
  return 0;
}

void Map(Fields f, CollectionNames& r) {
  r = {};
  const Fields names = f["names"], identifiers = f["controlIDs"];
  if (!names.isArray() || !names.size() || !identifiers.isArray()) return;
  r.items = static_cast<CollectionNameItem*>(f.allocate(names.size() * sizeof *r.items));
  for (int i = 0; r.items && i < int(names.size()); ++i) {
    Map(names[i], r.items[i].name);
    Map(identifiers[i], r.items[i].controlID);
    r.count = i + 1;
  }
}

void Map(Fields f, LoadCollectionInput& r) { f["name"].store(r.name); }

void Map(Fields f, CollectionSaveInput& r) {
  f["name"].store(r.name);
  if (r.controlID) f["controlID"].store(r.controlID);
}

void Map(Fields f, CollectionSaveExInput& r) {
  f["name"].store(r.name);
  f("type", r.type, CollectionTypeNames);
  if (r.controlID) f["controlID"].store(r.controlID);
}

void Map(Fields f, CollectionRenameInput& r) {
  f["oldName"].store(r.oldName);
  f["newName"].store(r.newName);
}

void Map(Fields f, CollectionControlIdInput& r) {
  f("name", r.name);
  f("controlID", r.controlID);
}

static void MapSchedules(Fields f, CollectionScheduleRecord (&records)[64], int32_t count) {
  for (int32_t i = 0; i < count; ++i)
    MapSections(f.memberAt(i, records[i].name)["schedule"], records[i].schedule[0], 8, 6);
}

void Map(Fields f, CollectionSetScheduleInput& r) {
  f["info"].create();
  MapSchedules(f["info"], r.info, std::min(r.count, 64));
}

void Map(Fields f, CollectionGetScheduleInput& r) {
  if (r.all) f["name"][0].store("All");
  else f.orNull("name", r.name, r.nameNum);
}

void Map(Fields f, CollectionScheduleList& r) {
  SetSizes(LayoutOf<CollectionScheduleList>, &r);
  const Fields info = f["info"];
  r.count = info.isObject() ? int32_t(std::min(info.size(), 64u)) : 0;
  MapSchedules(info, r.info, r.count);
}

}  // namespace Quorin::Display
