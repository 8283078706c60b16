#include "config/media/window_sources.h"

#include <algorithm>
#include <cstring>
#include <map>
#include <string>

#include "Mapping/callers_array.h"
#include "Utils/split.h"
#include "Utils/text.h"
#include "config/command.h"
#include "config/media/split_mode.h"

namespace Quorin {

template <class Source> static void MapSource(Fields f, Source& r) {
  f("Device", r.Device);
  f("VideoChannel", r.VideoChannel);
  f("VideoStream", r.VideoStream, SplitStreamNames);
  f("AudioChannel", r.AudioChannel);
  f("AudioStream", r.AudioStream, SplitStreamNames);
}

static void MapDisplayWindow(Fields f, WindowSource& r) {
  f("Enable", r.SourceEnable);
  MapSource(f, r);
}
static void MapCollectionWindow(Fields f, WindowSource& r) {
  f("Enable", r.WindowEnable);
  MapDisplayWindow(f["Source"], r);
}

// The JSON array may have null elements. Reading skips them, so WindowIndex keeps the index that each window has in the
// JSON.
template <size_t N>
static void MapWindows(Fields f, WindowSource (&windows)[N], CountOrNone& count, void (*map)(Fields, WindowSource&)) {
  constexpr int32_t MaxIndex = 1023;  // limits how many nulls are written for unused indexes
  if (f.writing()) {
    for (uint32_t i = 0; i < std::min(uint32_t(count), uint32_t(N)); ++i) {
      WindowSource& window = windows[i];
      const OlderRecord older(f.context(), &window, window.dwSize, sizeof window);
      if (window.WindowIndex >= 0 && window.WindowIndex <= MaxIndex) map(f[window.WindowIndex], window);
    }
    return;
  }
  count = 0;
  for (int32_t index = 0; index < int32_t(f.size()) && count < N; ++index) {
    if (f[index].isNull()) continue;
    WindowSource& window = windows[count.value++];
    window.dwSize = sizeof window;
    window.WindowIndex = index;
    map(f[index], window);
  }
}

static void ReadItem(Fields node, const char* name, const std::string& path, MonitorCollectionItem* items,
                     int32_t index) {
  MonitorCollectionItem item = {};
  SetSizes(LayoutOf<MonitorCollectionItem>, &item);
  item.Directory = node["Directory"].asInt() != 0;
  CopyText(name, item.Name);
  CopyText(path.c_str(), item.Path);
  if (!item.Directory) {
    if (node["Mode"].isString()) MapSplitMode(node["Mode"], item.SplitMode);
    MapWindows(node["Windows"], item.Windows, item.WindowCount, MapCollectionWindow);
  }
  CopyElement(LayoutOf<MonitorCollectionItem>, &item, items, size_t(index));
}

static std::string Joined(const std::string& path, const std::string& name) {
  return path + (path.empty() || path.back() == '.' ? "" : ".") + name;
}

// Reads the items of a directory, and of the directories in it.
static void ReadItems(Fields f, const std::string& path, MonitorCollectionConfig& r) {
  for (uint32_t i = 0; i < f.size() && r.Count < r.Capacity; ++i) {
    const std::string name = f.keyAt(int(i));
    if (!path.empty() && name == "Directory") continue;
    const Fields node = f[name.c_str()];
    char itemName[sizeof MonitorCollectionItem::Name];  // the name, cut to the size of the member Name
    CopyText(name.c_str(), itemName);
    if (r.Items) ReadItem(node, itemName, path, r.Items, r.Count);
    ++r.Count;
    if (node["Directory"].asInt()) ReadItems(node, Joined(path, itemName), r);
  }
}

// Directories by their paths. The path of the table itself is "".
using Directories = std::map<std::string, Fields>;
// Returns the directory with this path. A directory in `written` is found by its whole path, so its name may contain
// dots. For any other directory, the last dot in the path separates its name from the path of the directory above.
static Fields DirectoryAt(const Directories& written, const std::string& path) {
  if (const auto found = written.find(path); found != written.end()) return found->second;
  const size_t dot = path.rfind('.') + 1;
  const Fields above = DirectoryAt(written, path.substr(0, dot ? dot - 1 : 0));
  char name[sizeof MonitorCollectionItem::Path] = {};
  path.copy(name, sizeof name - 1, dot);
  TrimBlanks(name, 0);
  return *name ? above.memberAt(0, name) : above;
}

static void WriteItem(Directories& written, MonitorCollectionItem& item) {
  item.Path[sizeof item.Path - 1] = 0;
  char name[sizeof item.Name + 1] = {};
  std::memcpy(name, item.Name, sizeof item.Name);
  const Fields node = DirectoryAt(written, item.Path).memberAt(0, name);
  node.create();
  if (item.Directory) {
    written.insert_or_assign(Joined(item.Path, name), node);
    return node["Directory"].store(true);
  }
  if (ConvertSplitModeValue(item.SplitMode).empty()) return;
  if (item.SplitMode) MapSplitMode(node["Mode"], item.SplitMode);  // 0 if the device sent none
  node["Windows"].create();
  MapWindows(node["Windows"], item.Windows, item.WindowCount, MapCollectionWindow);
}

// Reading empties the remaining items of the array, since writing includes all items that have a name.
static void Map(Fields f, MonitorCollectionConfig& r) {
  f.preserve(r.Items, r.Capacity);
  if (f.reading()) {
    if (f.isObject()) ReadItems(f, "", r);
    for (int32_t i = r.Count; r.Items && i < r.Capacity; ++i) ReadItem(f.missingValue(), "", "", r.Items, i);
    return;
  }
  CallersArray<MonitorCollectionItem> items(r.Items);
  Directories written = {{"", f}};
  for (int32_t i = 0; r.Items && i < r.Capacity; ++i) {
    MonitorCollectionItem item = items[uint32_t(i)];
    if (item.Name[0]) WriteItem(written, item);
  }
}

static void Map(Fields f, DisplaySourceConfig& r) { MapWindows(f, r.Windows, r.Count, MapDisplayWindow); }

static void Map(Fields f, RecordSourceConfig& r) {
  f("Enable", r.Enable);
  MapSource(f, r);
}

// Returns 0 for a missing table, so that the caller gets the length 0.
static uint32_t MapCollections(Fields table, const Records& records) {
  return records.map(0, table) && !table.isNull();
}

static void Map(Fields f, SnapSourceInfo& r) {
  f("Enable", r.Enable);
  f("Device", r.Device);
  f("Channel", r.Channel);
  f("LinkVideoChannel", r.LinkVideoChannel);
}
// Writes a single source as an object, and several sources as an array. Reading accepts both.
static bool Map(Fields f, SnapSourceList& r) {
  if (f.writing() && uint32_t(r.SourceNum) > 256) return false;
  const bool isList = f.reading() ? f.isArray() : r.SourceNum != 1;
  if (isList) {
    f.list(r.Sources, r.SourceNum);
    return true;
  }
  Map(f, r.Sources[0]);
  if (f.reading()) r.SourceNum = 1;
  return true;
}

extern const Rows<Command> WindowSourceCommands = {
    Row<MonitorCollectionConfig>("MonitorCollection", OneOrEmpty.withCallersMembers(), NullForShort, MapCollections),
    Row<DisplaySourceConfig>("DisplaySource", {.recordIsArray = true, .mayBeEmptyArray = false}, NullForShort),
    Row<RecordSourceConfig>("RecordSource", {}, NullForShort),
    Row<SnapSourceList>("SnapSource", OneOrEmpty.withAnyResult().withoutLength().asArray(), {}),
};

}  // namespace Quorin
