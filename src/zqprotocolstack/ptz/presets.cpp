#include "zqprotocolstack/ptz/presets.h"

#include <algorithm>

#include "Mapping/both.h"
#include "Utils/log.h"

namespace Quorin {

void Map(Fields f, NET_PTZ_PRESET_INFO& r) {
  const char *index = "index", *name = "name";
  if (f.reading()) index = "Index", name = "Name";
  f(index, r.Index);
  MapBoth(f, name, r.Name, r.LongName, r.SendsLongName);
  if (f.reading()) f.all("Position", r.Position);
}

void Map(Fields f, NET_IN_PTZ_GOTO_PRESET& r) {
  f("index", r.index);
  f.all("speed", r.Speed);
}

void CReqPtzGetPreset::GetPresets(NET_OUT_PTZ_PRESET_LIST* list) const {
  constexpr uint32_t counts = offsetof(NET_OUT_PTZ_PRESET_LIST, presets);  // an older list ends here
  if (!list) return;
  const uint32_t size = KnownSize(*list);
  const bool isWhole = size >= sizeof *list;
  if (size < counts || list->capacity < 1 || (isWhole && !list->presets)) {
    LOG(LogError, "Invalid param, size:%d, number:%d, list:%p", size, size < counts ? 0 : list->capacity,
        isWhole ? static_cast<void*>(list->presets) : nullptr);
    return;
  }
  list->count = std::min(m_stuOut.count, list->capacity);
  if (isWhole) std::copy_n(m_stuOut.items, list->count, list->presets);
}

}  // namespace Quorin
