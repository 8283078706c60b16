/*
 * Fills a reference-counted byte buffer, either by taking over an array or by copying into a new
 * one. SetBuffer hands over to SetCopy when it gets no array.
 */
#include "Utils/auto_buffer.h"

#include <cstring>
#include <new>

namespace Quorin {

CAutoBuffer* CAutoBuffer::CreateBuffer(int32_t size, const char* source, bool copy) {
  if (size <= 0) return nullptr;
  std::unique_ptr<CAutoBuffer> buffer(new (std::nothrow) CAutoBuffer);
  if (!buffer) return nullptr;
  // SetBuffer can fail only for a null `source`, so a failure never frees an array of the caller.
  const bool filled =
      copy ? buffer->SetCopy(uint32_t(size), source) : buffer->SetBuffer(uint32_t(size), const_cast<char*>(source));
  return filled ? buffer.release() : nullptr;
}

bool CAutoBuffer::SetBuffer(uint32_t size, char* data) {
  if (!data) return SetCopy(size, nullptr);
  data_.reset(data);
  length_ = size;
  return true;
}

bool CAutoBuffer::SetCopy(uint32_t size, const char* source) {
  // The sum is in 64 bits because UINT32_MAX + 1 would wrap to 0. The final () zeroes the array,
  // which also provides the terminator.
  std::unique_ptr<char[]> data(new (std::nothrow) char[uint64_t(size) + 1]());
  if (data && source) std::memcpy(data.get(), source, size);
  data_ = std::move(data);  // frees the old content. source may point into it, so copy first
  length_ = data_ ? size : 0;
  return data_ != nullptr;
}

}  // namespace Quorin
