// What the events about an object in a watched region share.
#pragma once
#include "zqprotocolstack/events/event.h"
#include "zqprotocolstack/records/object.h"

namespace Quorin {

struct RegionEventHead {
  EventCommonInfo Common;
  ZQ_MSG_OBJECT Object;
  EventFileInfo FileInfo;
  uint8_t Action;
  uint8_t HeadReserved1[2];
  uint8_t PictureIndex;
  PointList DetectRegion;
  uint32_t Flags;
  int32_t SourceIndex;
  char SourceDevice[260];
  uint32_t Count;
  int32_t Class;
  uint8_t HeadReserved2[124];
};
static_assert(sizeof(RegionEventHead) == 1456);

// Works by member name, so `T` need not derive from RegionEventHead. Unlike MapSceneEvent it
// doesn't test what `r` has: a record without Object, DetectRegion or Class fails to compile and
// has to call MapEvent itself.
template <class T> void MapRegionEvent(Fields f, T& r) {
  MapEvent(f, r);
  f.ifPresent("Object", r.Object);
  f("DetectRegion", r.DetectRegion);
  f("Class", r.Class, SceneClassNames);
}

}  // namespace Quorin
