/*
 * Maps monitor walls, their scenes and tours, and some video output settings between JSON and
 * records, mostly with one function for both directions. A scene holds a whole wall plus named
 * blocks, and each block holds windows with their sources, so a call for a collection runs down
 * through MapNamed, the scene, its blocks and their windows. Large arrays at these levels belong
 * to the caller, whose pointers and capacities have to outlast reading. Where the two directions
 * differ, the code asks f.reading() or f.writing().
 */
#include "config/media/monitor_wall.h"

#include <algorithm>
#include <cstring>

#include "config/command.h"
#include "config/media/split_mode.h"

namespace Quorin {

static void Map(Fields f, MonitorWallMode& r) {
  f("Width", r.width);
  f("Height", r.height);
}

static void MapPosition(Fields f, MonitorWallOutput& r) {
  f("PosX", r.posX);
  f("PosY", r.posY);
}
static void Map(Fields f, MonitorWallOutput& r) {
  f("Device", r.device);
  f("Channel", r.channel);
  f("Name", r.name);
  f("Virtual", r.isVirtual);
  f("Address", r.address);
  f("Mode", r.mode);
  // Writing leaves the position out here, because this function can't see the wall's
  // coordinateType; WritePositions adds it later.
  if (f.reading()) MapPosition(f, r);
}

static void Map(Fields f, MonitorWallBlock& r) {
  f("Line", r.line);
  f("Column", r.column);
  f("Rect", r.rect);
  f.orNull("VideoOutputs", r.outputs, r.outputCount);
  f.all("PowerSchedule", r.powerSchedule);
  f("Name", r.name);
  f("CompositeID", r.compositeId);
  f("BlockType", r.blockType);
  f("Delay", r.delay);
}

// Goes back to outputs that are already in the JSON and adds their positions, finding each by its
// block and output index. Both counts are capped at 128, the length of the arrays.
static void WritePositions(Fields blocks, MonitorWall& r) {
  for (uint32_t i = 0; i < std::min(uint32_t(r.blockCount), 128u); ++i)
    for (uint32_t k = 0; k < std::min(uint32_t(r.blocks[i].outputCount), 128u); ++k)
      MapPosition(blocks[int(i)]["VideoOutputs"][int(k)], r.blocks[i].outputs[k]);
}

bool Map(Fields f, MonitorWall& r) {
  f("Name", r.name);
  f("GridLine", r.gridLines);
  f("GridColumn", r.gridColumns);
  // The record holds the opposite of the JSON value: disabled = true is written as "Enable":
  // false. The local variable carries the value in both directions and is stored back only after
  // reading.
  Bool enable = {!r.disabled};
  f("Enable", enable);
  if (f.reading()) r.disabled = !enable;
  f("Desc", r.description);
  f.plusOne("CoordinateType", r.coordinateType);
  // The members above are already in the record when this returns false; the blocks and their
  // count are not mapped.
  if (f.reading() && !f["Blocks"].isArray()) return false;
  f("Blocks", r.blocks, r.blockCount);
  // Has to come after the blocks are written, since it adds members to their outputs. The 2 is the
  // record's code, which is 1 in the JSON.
  if (f.writing() && r.coordinateType == 2) WritePositions(f["Blocks"], r);
  return true;
}

static void Map(Fields f, VideoOutputComposite& r) {
  f("BlockIndex", r.blockIndex);
  f("Name", r.name);
  f("MonitorWallName", r.monitorWallName);
  f("Rect", r.rect);
}

// Reading accepts only a string. For a number, a null or a missing member, the stream is preserved
// instead of being set to some default code.
static void MapStream(Fields f, const char* key, int32_t& stream) {
  if (f.writing() || f[key].isString()) f(key, stream, SplitStreamNames);
  else f.preserve(stream);
}

static void Map(Fields f, CompositeWindowSource& r) {
  f("Enable", r.enable);
  f("Device", r.device);
  f("ControlID", r.controlId);
  f("VideoChannel", r.videoChannel);
  MapStream(f, "VideoStream", r.videoStream);
  f("AudioChannel", r.audioChannel);
  MapStream(f, "AudioStream", r.audioStream);
  f("DeviceInfo", r.deviceInfo, r.hasDeviceInfo);
}

static void Map(Fields f, CompositeWindow& r) {
  // The array of video inputs and its capacity come from the caller, not from the JSON, so they
  // are marked as preserved before the source is mapped.
  f.preserve(r.source.deviceInfo.pstuVideoInputs, r.source.deviceInfo.nMaxVideoInputs);
  f("Enable", r.enable);
  f("WindowID", r.windowId);
  f("ControlID", r.controlId);
  const Fields position = f["FreePosition"];
  position("Directable", r.directable);
  position("Zorder", r.zorder);
  position.exactly("Rect", r.rect);
  if (f.reading() || r.enable) f("Source", r.source);
}

// The block's own name isn't mapped here: it is the name of the JSON member around it, which
// MapNamed handles.
static void Map(Fields block, CompositeSceneBlock& r) {
  const Fields f = block["CompositeScene"];
  f("ControlID", r.controlId);
  MapSplitMode(f["Mode"], r.splitMode);
  f["Windows"].create();
  f.callersArrayToCapacity("Windows", r.windows, r.windowCapacity, r.windowCount);
}

// Maps the members of an object to the caller's array; the name of an element is that of the JSON member. Reading
// clears the names of the remaining elements, since writing includes all elements that have a name.
template <class T> static void MapNamed(Fields f, T* items, int32_t capacity, int32_t& count) {
  // Five members with a capacity of 3 give a count of 3. A negative capacity is treated as 0,
  // which also keeps the bounds of the clamp in order.
  if (f.reading()) count = f.isObject() ? std::clamp(int32_t(f.size()), 0, std::max(capacity, 0)) : 0;
  // Runs over the whole capacity, not over count. When reading two members into four items, items
  // 2 and 3 are read from a missing value and get an empty name.
  for (int32_t i = 0; items && i < capacity; ++i) {
    if (f.writing()) {
      if (items[i].name[0]) Map(f.memberAt(i, items[i].name), items[i]);
      continue;
    }
    // The name waits in a local buffer and is copied in after readInto, so nothing that readInto
    // does to the record can lose it.
    char name[sizeof items->name] = {};
    Fields item = f.missingValue();
    if (i < count) item = f.memberAt(i, name);
    item.readInto(&items[i], TypeOf<T>);
    std::memcpy(items[i].name, name, sizeof name);
  }
}

static void Map(Fields f, MonitorWallScene& r) {
  f("ControlID", r.controlId);
  // The list starts with an empty name for code 0, which makes "Video" 1 and "Additional" 2.
  f("Type", r.type, ",Video,Additional");
  f("MonitorWall", r.monitorWall);
  f["Blocks"].create();
  f.preserve(r.blocks, r.blockCapacity);
  MapNamed(f["Blocks"], r.blocks, r.blockCapacity, r.blockCount);
}

static void Map(Fields f, MonitorWallCollection& r) {
  // Without an array or a capacity this does nothing, so count keeps its value too.
  if (r.scenes && r.capacity > 0) MapNamed(f, r.scenes, r.capacity, r.count);
}

static void Map(Fields f, MonitorWallCollectionTour& r) {
  f("Interval", r.interval);
  f.orNull("Group", r.groups, r.groupCount);
}

static void Map(Fields f, MonitorWallMapEntry& r) {
  f.wholeOrEmpty("VideoName", r.videoName);
  f.wholeOrEmpty("AdditionalName", r.additionalName);
  f.wholeOrEmpty("ControlID", r.controlId);
}

static void Map(Fields f, MonitorWallMapWall& r) {
  if (f.reading()) r.mapCount = f.isObject() ? int32_t(std::min(f.size(), 32u)) : 0;
  // Reading takes the entry's name from the member at this index; writing uses the name in the
  // record to make the member.
  for (uint32_t i = 0; i < std::min(uint32_t(r.mapCount), 32u); ++i) Map(f.memberAt(int(i), r.maps[i].name), r.maps[i]);
}

static void Map(Fields f, MonitorWallCollectionMap& r) {
  // Keeps the shape of the JSON, so that a wall that was read as a single object is written as one
  // and not as an array.
  if (f.reading()) r.isArray = f.isArray();
  if (r.isArray) {
    f.list(r.walls, r.wallCount);
  } else if (f.reading() || r.wallCount) {
    Map(f, r.walls[0]);
    if (f.reading()) r.wallCount = 1;
  }
}

static void Map(Fields f, VideoOutConfig& r) {
  // Margin needs four numbers. A shorter array is skipped as a whole when reading, rather than
  // filling only some of the sides.
  if (f.writing() || f["Margin"].size() > 3) f.all("Margin", r.Margin);
  f("IQIMode", r.IQIMode);
  const Fields color = f["Color"];
  color("Brightness", r.Brightness);
  color("Contrast", r.Contrast);
  color("Saturation", r.Saturation);
  color("Hue", r.Hue);
  const Fields mode = f["Mode"];
  mode("Width", r.Width);
  mode("Height", r.Height);
  mode("BPP", r.BPP);
  // No comma in front here, so "Auto" is code 0. An unknown name is read as -1, for which there is
  // no name, and so is written as code 0.
  mode("Format", r.Format, Names("Auto,TV,VGA,DVI,HDMI,SPOT").readUnknownAs(-1).writeUnnamedAs(0));
  mode("RefreshRate", r.RefreshRate);
  mode("ScanFormat", r.ScanFormat, Names("PROGRESSIVE,INTERLACE").writeUnnamedAs(0));
}

static void Map(Fields f, CFG_TS_POINT_INFO& r) {
  f.exactly("Display", r.stuDisplay);
  f.exactly("Screen", r.stuScreen);
}

static void Map(Fields f, VideoOutputTitle& r) { f("Name", r.name); }

// The record for MonitorWallCollection isn't cleared before reading, because it brings in the
// caller's scene array and capacity.
extern const Rows<Command> MonitorWallCommands = {
    Row<MonitorWall>("MonitorWall", {.ifOtherType = ParseRules::ReadsAnyway}, Array(NullForShort)),
    Row<VideoOutputComposite>("VideoOutputComposite", {.mayBeOneRecord = false}, Array(NullForShort)),
    Row<MonitorWallCollection>("MonitorWallCollection",
                               {.clears = ParseRules::Nothing,
                                .ifOtherType = ParseRules::SucceedsWithLength0,
                                .mayBeOneRecord = false,
                                .length = ParseRules::BytesReadOrZero},
                               Array(NullForShort)),
    Row<MonitorWallCollectionTour>("MonitorWallCollectionTour", {}, ArrayUnlessExact(NullForShort)),
    Row<MonitorWallCollectionMap>("MonitorWallCollectionMap", OneRecord.asArray(), ExactRecordText),
    Row<VideoOutConfig>("VideoOut", {.ifMissing = ParseRules::Fails, .length = ParseRules::CurrentSize},
                        ArrayUnlessOne(NullForShort)),
    TableRow<CFG_TS_POINT_INFO>("TSPoint"),
    Row<VideoOutputTitle>("VideoOutputTitle", {.ifOtherType = ParseRules::SucceedsWithLength0},
                          ArrayUnlessExact(NullForShort)),
};

}  // namespace Quorin
