/*
 * Maps three tour settings between JSON and fixed-size records, with the same functions for
 * reading and writing; the Fields object tells which way the data goes. Split and spot tours share
 * MapTour and differ in the names of their JSON members. Their arrays go through MapWithGaps,
 * while the masks of the monitor tour are an object whose member names are converted to split
 * modes and back. The rows at the end tie each record to its command name.
 */
#include "config/media/matrix_tour.h"

#include <algorithm>

#include "config/command.h"
#include "config/media/split_mode.h"

namespace Quorin {

// Maps an array whose elements keep their indexes. Reading skips null elements, and doesn't count those at the end.
template <class T, size_t N, class Map> static void MapWithGaps(Fields f, T (&items)[N], CountOrNone& count, Map map) {
  const uint32_t n = std::min(f.reading() ? f.size() : uint32_t(count), uint32_t(N));
  for (uint32_t i = 0; i < n; ++i) {
    // With [5, null, 7, null] the count ends at 3: item 1 keeps what the record held, and the last
    // null never reaches the line that sets the count.
    if (f.reading() && f[int(i)].isNull()) continue;
    map(f[int(i)], items[i]);
    if (f.reading()) count = i + 1;
  }
}

static void MapView(Fields f, MatrixTourView& r) {
  f("ViewMode", r.ViewMode);
  f("ViewParam", r.ViewParam);
}

static void MapTour(Fields root, const char* key, MatrixTourInfo& r, const char* support, const char* groups,
                    const char* views) {
  // When both counts test false, this returns before root[key] is looked up, so writing puts
  // nothing under that name.
  if (root.writing() && !r.SupportNum && !r.GroupNum) return;
  const Fields f = root[key];
  MapWithGaps(f[support], r.Support, r.SupportNum, [](Fields f, uint8_t& number) { Map(f, number); });
  MapWithGaps(f[groups], r.Groups, r.GroupNum, [views](Fields f, MatrixTourGroup& r) {
    f.zeroOrOne("Enable", r.Enable);
    f("TourPeriod ", r.TourPeriod);  // a second name with a space at its end; writing uses both names
    f.ifPresent("TourPeriod", r.TourPeriod);
    MapWithGaps(f[views], r.Views, r.ViewNum, MapView);
  });
}
static void Map(Fields f, MatrixTourInfo& r) {
  MapTour(f, "SplitTour", r, "SupportSplit", "SplitTourInfo", "SplitTourQueue");
}
static void Map(Fields f, SpotMatrixInfo& r) {
  MapTour(f, "SpotMatrix", r, "SpotSupportMatrix", "SpotMatrixInfo", "TourQueue");
}

// The masks are the members of an object; their names are those of split modes (config/media/split_mode.h).
static void ReadMasks(Fields f, MonitorTourConfig& r) {
  // Masks has 32 elements, so further members are dropped; a value that is no object gives no
  // masks.
  r.MaskCount = f.isObject() ? int32_t(std::min(f.size(), 32u)) : 0;
  for (int i = 0; i < r.MaskCount; ++i) {
    const char* name = f.keyAt(i);
    r.Masks[i].SplitMode = ConvertSplitModeName(name);
    f(name, r.Masks[i].Values, r.Masks[i].Count);
  }
}
static void WriteMasks(Fields f, const MonitorTourConfig& r) {
  for (int i = 0; i < std::min(r.MaskCount, 32); ++i) {
    MonitorTourMask mask = r.Masks[i];
    const std::string name = ConvertSplitModeValue(mask.SplitMode);
    // A split mode without a name has no member to go under, so its mask is left out.
    if (!name.empty()) f["Mask"].orNull(name.c_str(), mask.Values, mask.Count);
  }
}

static void Map(Fields f, MonitorTourConfig& r) {
  f("Enable", r.Enable);
  f("Interval", r.Interval);
  if (f.reading()) ReadMasks(f["Mask"], r);
  else WriteMasks(f, r);
  f("Collections", r.Collections, r.CollectionCount);
}

extern const Rows<Command> MatrixTourCommands = {
    Row<MatrixTourInfo>("SplitTour", WholeReply, {}),
    Row<SpotMatrixInfo>("SpotMatrix", WholeReply, {}),
    Row<MonitorTourConfig>("MonitorTour", {}, ArrayUnlessExact(NullForShort)),
};

}  // namespace Quorin
