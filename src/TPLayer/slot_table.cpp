#include "TPLayer/slot_table.h"

#include <algorithm>
#include <new>

namespace Quorin::DEV_IVIR {

int32_t SlotTable::Grow(int32_t index) {
  if (index < 0 || index > 5000000) return -1;
  size_t size = std::max<size_t>(cells_.size(), 32);
  while (size <= size_t(index)) size *= 2;
  try {
    cells_.resize(size);
  } catch (const std::bad_alloc&) { return -1; }
  return 0;
}

int32_t SlotTable::Insert(int32_t index, void* data) {
  if (!data || IsTaken(index) || Grow(index)) return -1;
  Cell cell = {data, nullptr};
  if (payloadSize_) cell.payload.reset(new (std::nothrow) char[payloadSize_]());
  if (payloadSize_ && !cell.payload) return -1;
  cells_[size_t(index)] = std::move(cell);
  return 0;
}
int32_t SlotTable::Remove(int32_t index) {
  if (!IsTaken(index)) return -1;
  cells_[size_t(index)] = {};
  return 0;
}
void* SlotTable::GetData(int32_t index) const { return IsTaken(index) ? cells_[size_t(index)].data : nullptr; }
void* SlotTable::GetPayload(int32_t index) const {
  return IsTaken(index) ? cells_[size_t(index)].payload.get() : nullptr;
}

}  // namespace Quorin::DEV_IVIR
