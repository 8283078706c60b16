#include "Mapping/current_record.h"

#include <cstring>

namespace Quorin {

CurrentVersion::CurrentVersion(void* records, const RecordType& type, size_t index) {
  const auto sizeOf = [&](const char* record, uint32_t most) {
    uint32_t size = 0;
    if (type.hasDwSize) std::memcpy(&size, record, sizeof size);
    return size && size < most ? size : most;
  };
  char* const first = static_cast<char*>(records);
  const uint32_t stride = sizeOf(first, type.size);
  record_ = first + index * stride;
  size_ = sizeOf(record_, stride);
  if (size_ == type.size) return;
  // New versions add members at the end: so an older record is the beginning of a current one.
  copy_.reset(new char[type.size]());
  std::memcpy(copy_.get(), record_, size_);
  std::memcpy(copy_.get(), &size_, sizeof size_);
}
void CurrentVersion::giveBack() const {
  if (!copy_) return;
  std::memcpy(copy_.get(), &size_, sizeof size_);
  std::memcpy(record_, copy_.get(), size_);
}

}  // namespace Quorin
