#include "zqprotocolstack/ptz/presets.h"

#include <algorithm>

#include "Mapping/short_and_long.h"
#include "Utils/log.h"

namespace Quorin {

void Map(Fields f, NET_PTZ_PRESET_INFO& r) {
  const char* index = f.reading() ? "Index" : "index";
  const char* name = f.reading() ? "Name" : "name";
  f(index, r.Index);
  MapShortAndLong(f, name, r.Name, r.LongName, r.SendsLongName);
  if (f.reading()) f.all("Position", r.Position);
}

void Map(Fields f, NET_IN_PTZ_GOTO_PRESET& r) {
  f("index", r.index);
  f.all("speed", r.Speed);
}

void CReqPtzGetPreset::GetPresets(NET_OUT_PTZ_PRESET_LIST* list) const {
  // The oldest version of the list ends behind `count`. In the current one, there is a gap before `presets`.
  constexpr uint32_t oldSize = offsetof(NET_OUT_PTZ_PRESET_LIST, count) + sizeof list->count;
  if (!list) return;
  const uint32_t size = CallersSize(*list);
  const bool isWhole = size >= sizeof *list;
  if (size < oldSize || list->capacity < 1 || (isWhole && !list->presets)) {
    LOG(LogError, "Invalid param, size:%d, number:%d, list:%p", size, size < oldSize ? 0 : list->capacity,
        isWhole ? static_cast<void*>(list->presets) : nullptr);
    return;
  }
  list->count = std::min(m_stuOut.count, list->capacity);
  if (isWhole) std::copy_n(m_stuOut.items, list->count, list->presets);
}

}  // namespace Quorin
