// A ring of bytes that come in at one end and leave at the other.
#pragma once
#include <cstdint>

namespace Quorin {

class CircleBufferAllocator {
 public:
  explicit CircleBufferAllocator(uint32_t mode) : mode_(mode) {}
  uint8_t* Allocate(int32_t size);  // null without memory. Mode 1 turns to 0 with it; any other but 0 has none to give
  bool Free(uint8_t* buffer);       // in mode 0

 private:
  uint32_t mode_;
};

}  // namespace Quorin

namespace ZQTools {

// One byte of its size stays free. Without memory it has no storage and takes nothing.
class simpleCircleBuffer {
 public:
  simpleCircleBuffer(int32_t size, bool plainAllocator);
  simpleCircleBuffer(const simpleCircleBuffer&) = delete;
  simpleCircleBuffer& operator=(const simpleCircleBuffer&) = delete;
  ~simpleCircleBuffer() { allocator_.Free(m_innerBuf); }

  int32_t GetCapacity() const { return m_nSize - 1; }
  int32_t GetDataLength() const { return length_; }
  int32_t GetFreeSpace() const { return length_ < GetCapacity() ? GetCapacity() - length_ : 0; }
  bool IsEmpty() const { return !length_; }
  bool IsFull() const { return !GetFreeSpace(); }

  int32_t Write(const void* src, int32_t len);  // all and 1, or nothing and 0
  int32_t Read(void* dst, int32_t len);         // the number of bytes; -1 when it is empty
  int32_t Peek(void* dst, int32_t len) const;   // the same, and they stay
  bool Clear();                                 // false without storage
  bool resetBuffer(int32_t size);               // empty, with new storage
  bool Resize(int32_t len);                     // keeps the oldest bytes, len at most

 private:
  void Install(uint8_t* storage, int32_t size, int32_t length);

  int32_t m_nReadPos = 0;
  int32_t length_ = 0;
  int32_t m_nSize = 1;
  uint8_t* m_innerBuf = nullptr;
  Quorin::CircleBufferAllocator allocator_;
};

}  // namespace ZQTools
