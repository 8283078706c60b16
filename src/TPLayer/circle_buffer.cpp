#include "TPLayer/circle_buffer.h"

#include <algorithm>
#include <cstring>
#include <new>

namespace Quorin {

uint8_t* CircleBufferAllocator::Allocate(int32_t size) {
  if (mode_ > 1) return nullptr;
  mode_ = 0;
  return size > 0 ? new (std::nothrow) uint8_t[size] : nullptr;
}

bool CircleBufferAllocator::Free(uint8_t* buffer) {
  if (!buffer || mode_) return false;
  delete[] buffer;
  return true;
}

}  // namespace Quorin

namespace ZQTools {

simpleCircleBuffer::simpleCircleBuffer(int32_t size, bool plainAllocator) : allocator_(plainAllocator ? 0 : 1) {
  resetBuffer(size);
}

void simpleCircleBuffer::ReplaceBuffer(uint8_t* buffer, int32_t size, int32_t length) {
  allocator_.Free(m_innerBuf);
  m_innerBuf = buffer;
  m_nSize = buffer ? size : 1;
  m_nReadPos = 0;
  length_ = length;
}

int32_t simpleCircleBuffer::Write(const void* src, int32_t len) {
  if (len < 0 || len > GetFreeSpace()) return 0;
  if (!len) return 1;
  const int32_t writePos = int32_t((int64_t(m_nReadPos) + length_) % m_nSize);
  const int32_t untilEnd = std::min(len, m_nSize - writePos);  // the rest goes to the beginning of the memory
  std::memcpy(m_innerBuf + writePos, src, untilEnd);
  std::memcpy(m_innerBuf, static_cast<const uint8_t*>(src) + untilEnd, len - untilEnd);
  length_ += len;
  return 1;
}

int32_t simpleCircleBuffer::Peek(void* dst, int32_t len) const {
  if (IsEmpty()) return -1;
  len = std::clamp(len, 0, length_);
  if (!len) return 0;
  const int32_t untilEnd = std::min(len, m_nSize - m_nReadPos);
  std::memcpy(dst, m_innerBuf + m_nReadPos, untilEnd);
  std::memcpy(static_cast<uint8_t*>(dst) + untilEnd, m_innerBuf, len - untilEnd);
  return len;
}

int32_t simpleCircleBuffer::Read(void* dst, int32_t len) {
  len = Peek(dst, len);
  if (len > 0) {
    m_nReadPos = int32_t((int64_t(m_nReadPos) + len) % m_nSize);
    length_ -= len;
  }
  return len;
}

bool simpleCircleBuffer::Clear() {
  m_nReadPos = length_ = 0;
  return m_innerBuf;
}

bool simpleCircleBuffer::resetBuffer(int32_t size) {
  if (size < 1) return false;
  ReplaceBuffer(allocator_.Allocate(size), size, 0);
  return m_innerBuf;
}

bool simpleCircleBuffer::Resize(int32_t len) {
  uint8_t* const buffer = len > 1 && m_innerBuf ? allocator_.Allocate(len) : nullptr;
  if (!buffer) return false;
  const int32_t copied = std::max(Peek(buffer, len), 0);
  ReplaceBuffer(buffer, len, copied);
  return true;
}

}  // namespace ZQTools
