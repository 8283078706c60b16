#include "Utils/openssl_data.h"

#include <new>

namespace Quorin {

static bool IsIndex(int32_t index) { return index == 0 || index == 1; }

void OpensslData::SetCounter(uint64_t value, int32_t index) {
  if (IsIndex(index)) counters_[index] = value;
}
uint64_t OpensslData::GetCounter(int32_t index) const { return IsIndex(index) ? counters_[index] : 0; }

char* OpensslData::Buffer(Buffers& buffers, int32_t index) {
  if (!IsIndex(index)) return nullptr;
  if (!buffers[index]) buffers[index].reset(new (std::nothrow) char[51200]());
  return buffers[index].get();
}

}  // namespace Quorin
