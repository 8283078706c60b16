/*
 * Maps picture-in-picture layouts and channel combinations between JSON and arrays that the caller
 * provides. In layouts and combination lists the JSON member names are split modes, so reading
 * converts names to codes and writing converts codes to names. Counts starting with Max give the
 * room in an array, those starting with Ret the elements in use: reading sets the latter and
 * writing relies on them. MapLayouts spreads one JSON object over several records, the other
 * functions handle one record each.
 */
#include "config/media/picture_in_picture.h"

#include <algorithm>

#include "Utils/text.h"
#include "config/command.h"
#include "config/media/split_mode.h"

namespace Quorin {

static void Map(Fields f, PicInPicSmallPic& r) {
  f("DeviceID", r.DeviceID);
  f("Channel", r.Channel);
  f("Audio", r.Audio);
  f.exactly("Position", r.Position);
}

static void Map(Fields f, PicInPicWindow& r) {
  f("Enable", r.Enable);
  f("DeviceID", r.DeviceID);
  f("Channel", r.Channel);
  f.callersArray("SmallPic", r.SmallPics, r.MaxSmallPicNum, r.RetSmallPicNum);
}

// Each member of a layout, except for "Extend", is an array of windows. Its name is that of the split mode
// (config/media/split_mode.h).
static bool MapLayout(Fields f, PicInPicDescriptor& r) {
  // Without an array to fill or read there is no layout, and MapLayouts then adds nothing to its
  // count for this record.
  if (r.MaxSplitNum <= 0 || !r.Splits) return false;
  if (f.writing()) {
    for (int32_t i = 0; i < std::min(r.RetSplitNum, r.MaxSplitNum); ++i) {
      PicInPicSplit& split = r.Splits[i];
      const std::string name = ConvertSplitModeValue(split.SplitMode);
      if (!name.empty()) f.callersArray(name.c_str(), split.Windows, split.MaxWindowNum, split.RetWindowNum);
    }
    return true;
  }
  if (!f.isObject()) return false;
  r.RetSplitNum = 0;
  for (uint32_t i = 0; i < std::min(f.size(), uint32_t(r.MaxSplitNum)); ++i) {
    const char* name = f.keyAt(int(i));
    if (StrCaseCompare(name, "Extend") == 0) continue;
    // RetSplitNum advances only for real layouts, so "Extend" leaves no gap: with members A,
    // "Extend" and B, B has i = 2 but goes to Splits[1]. It never runs ahead of i, which stays
    // below MaxSplitNum.
    PicInPicSplit& split = r.Splits[r.RetSplitNum++];
    split.SplitMode = ConvertSplitModeName(name);
    f.callersArray(name, split.Windows, split.MaxWindowNum, split.RetWindowNum);
  }
  return true;
}

static void Map(Fields, PicInPicDescriptor&) {}  // Row needs it, but MapLayouts does the work
// Returns how many records were mapped, as each true from MapLayout adds 1. The first record
// belongs to f itself and element i of "Extend" to record i + 1.
static uint32_t MapLayouts(Fields f, const Records& records) {
  uint32_t n = MapLayout(f, records.at<PicInPicDescriptor>(0));
  const Fields more = f["Extend"];
  // The first record is taken off, so there has to be at least one; the subtraction is unsigned.
  const uint32_t capacity = records.count() - 1;
  // With five elements in "Extend" and three records, reading fills only two of them. Writing has
  // no JSON size to go by and tries each remaining record.
  const uint32_t count = f.reading() ? std::min(more.size(), capacity) : capacity;
  for (uint32_t i = 0; i < count; ++i) n += MapLayout(more[int(i)], records.at<PicInPicDescriptor>(i + 1));
  return n;
}

// Maps an array in the caller's memory. Writing ignores the capacity: callers needn't set it.
template <class T>
static void MapCounted(Fields f, Json::Name key, T* const& items, const int32_t& capacity, int32_t& count) {
  f.callersArray(key, items, f.reading() ? capacity : count, count);
}

static void Map(Fields f, CombinationEntry& r) {
  f["Combination"].create();
  MapCounted(f, "Combination", r.Items, r.MaxItemNum, r.RetItemNum);
}

// The names of the members in the JSON are those of split modes (config/media/split_mode.h).
static void Map(Fields f, CombinationList& r) {
  f.preserve(r.Modes, r.MaxModeNum);
  // Returns before RetModeNum is set, so a value of the wrong type doesn't change it here.
  if (!r.Modes || (f.reading() && !f.isObject())) return;
  if (f.reading()) r.RetModeNum = int32_t(std::min(f.size(), r.MaxModeNum));
  for (int32_t i = 0; i < r.RetModeNum; ++i) {
    SplitModeCombinations& mode = r.Modes[i];
    // The name is the key in one direction and derived from the mode in the other. Modes that have
    // no name are skipped when writing, and their combinations with them.
    const std::string name = f.reading() ? f.keyAt(i) : ConvertSplitModeValue(mode.SplitMode);
    if (name.empty()) continue;
    if (f.reading()) mode.SplitMode = ConvertSplitModeName(name.c_str());
    MapCounted(f, name, mode.Combinations, mode.MaxCombinationNum, mode.RetCombinationNum);
  }
}

static void Map(Fields f, ComposeChannel& r) {
  MapSplitMode(f["Split"], r.Split);
  f("ChannelCombination", r.Channels, r.ChannelNum);
}

// "PicInPic" isn't cleared before reading, since its records bring in the caller's pointers and
// capacities, and it uses MapLayouts because its JSON can fill more than one record.
extern const Rows<Command> PictureInPictureCommands = {
    Row<PicInPicDescriptor>("PicInPic",
                            {.clears = ParseRules::Nothing,
                             .ifOtherType = ParseRules::SucceedsWithLength0,
                             .mayBeArray = false,
                             .length = ParseRules::BytesReadOrZero},
                            UnclearedText, MapLayouts),
    TableRow<CombinationList>("FreeCombination", Holds::Many, true),
    Row<ComposeChannel>("ComposeChannel", OneOrEmpty.ofOneChannel(), NullForShort),
    Row<ComposeChannel>("ComposeLinkage", OneOrEmpty.ofOneChannel(), NullForShort),
};

}  // namespace Quorin
