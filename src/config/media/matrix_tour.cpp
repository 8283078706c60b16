#include "config/media/matrix_tour.h"

#include <algorithm>

#include "config/command.h"

namespace Quorin {

// A reply may skip places of a list: they stay empty and do not count.
template <class T, size_t N, class Map> static void MapPlaces(Fields f, T (&items)[N], CountOrNone& count, Map map) {
  const uint32_t n = std::min(f.reading() ? f.size() : uint32_t(count), uint32_t(N));
  for (uint32_t i = 0; i < n; ++i) {
    if (f.reading() && f[int(i)].isNull()) continue;
    map(f[int(i)], items[i]);
    if (f.reading()) ++count.value;
  }
}

static void MapView(Fields f, MatrixTourView& r) {
  f("ViewMode", r.ViewMode);
  f("ViewParam", r.ViewParam);
}

static void MapTour(Fields root, const char* key, MatrixTourInfo& r, const char* support, const char* groups,
                    const char* views) {
  if (root.writing() && !r.SupportNum && !r.GroupNum) return;
  const Fields f = root[key];
  MapPlaces(f[support], r.Support, r.SupportNum, [](Fields f, uint8_t& number) { Map(f, number); });
  MapPlaces(f[groups], r.Groups, r.GroupNum, [views](Fields f, MatrixTourGroup& r) {
    f.zeroOrOne("Enable", r.Enable);
    f("TourPeriod ", r.TourPeriod);  // some devices know it with the blank
    f.ifPresent("TourPeriod", r.TourPeriod);
    MapPlaces(f[views], r.Views, r.ViewNum, MapView);
  });
}
static void Map(Fields f, MatrixTourInfo& r) {
  MapTour(f, "SplitTour", r, "SupportSplit", "SplitTourInfo", "SplitTourQueue");
}
static void Map(Fields f, SpotMatrixInfo& r) {
  MapTour(f, "SpotMatrix", r, "SpotSupportMatrix", "SpotMatrixInfo", "TourQueue");
}

extern const Rows<Command> MatrixTourCommands = {
    Row<MatrixTourInfo>("SplitTour", WholeReply, {}),
    Row<SpotMatrixInfo>("SpotMatrix", WholeReply, {}),
};

}  // namespace Quorin
