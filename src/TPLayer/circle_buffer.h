// This header is for applications: the library itself doesn't use it.
#pragma once
#include <cstdint>

namespace Quorin {

// Allocates and frees memory. With mode 0, both functions work. With mode 1, Free fails until Allocate has been called.
// With any higher mode, both fail.
class CircleBufferAllocator {
 public:
  explicit CircleBufferAllocator(uint32_t mode) : mode_(mode) {}
  uint8_t* Allocate(int32_t size);  // returns null on failure, also for a size below 1
  bool Free(uint8_t* buffer);       // returns false when it frees nothing

 private:
  uint32_t mode_;
};

}  // namespace Quorin

namespace ZQTools {

// A ring buffer of bytes: the bytes that were written first are read first. A new buffer has room for `size` - 1 bytes,
// or for none when `size` is below 1 or memory is short.
class simpleCircleBuffer {
 public:
  simpleCircleBuffer(int32_t size, bool plainAllocator);  // plainAllocator makes no difference
  simpleCircleBuffer(const simpleCircleBuffer&) = delete;
  simpleCircleBuffer& operator=(const simpleCircleBuffer&) = delete;
  ~simpleCircleBuffer() { allocator_.Free(m_innerBuf); }

  int32_t GetCapacity() const { return m_nSize - 1; }
  int32_t GetDataLength() const { return length_; }
  int32_t GetFreeSpace() const { return length_ < GetCapacity() ? GetCapacity() - length_ : 0; }
  bool IsEmpty() const { return !length_; }
  bool IsFull() const { return !GetFreeSpace(); }

  // Writes all `len` bytes and returns 1. When they don't fit or len is negative, it writes nothing and returns 0.
  int32_t Write(const void* src, int32_t len);
  // Reads and removes up to len bytes. Returns how many, or -1 when the buffer is empty.
  int32_t Read(void* dst, int32_t len);
  // Copies up to len bytes without removing them. Returns how many, or -1 when the buffer is empty.
  int32_t Peek(void* dst, int32_t len) const;

  // Removes all bytes. Returns false when the buffer has no memory.
  bool Clear();
  // Removes all bytes and sets the capacity to size - 1. Returns false and changes nothing when size is below 1.
  // Returns false and sets the capacity to 0 when memory is short.
  bool resetBuffer(int32_t size);
  // Sets the capacity to len - 1. If there are more than `len` bytes in the buffer, keeps only the oldest `len` of
  // them. Returns false and changes nothing when len is below 2, memory is short or the buffer has no memory.
  bool Resize(int32_t len);

 private:
  void ReplaceBuffer(uint8_t* buffer, int32_t size, int32_t length);

  int32_t m_nReadPos = 0;         // where the oldest byte lies
  int32_t length_ = 0;            // how many bytes wait to be read
  int32_t m_nSize = 1;            // the size of m_innerBuf, or 1 if that is null
  uint8_t* m_innerBuf = nullptr;  // owned
  Quorin::CircleBufferAllocator allocator_;
};

}  // namespace ZQTools
