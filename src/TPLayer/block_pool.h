#pragma once
#include <cstdint>
#include <memory>

namespace Quorin::DEV_IVIR {

// Hands out blocks of one size from one piece of memory. Not for several threads at once.
class FixedBlockPool {
 public:
  bool Init(uint32_t blockSize, uint32_t blockCount);  // zeros; false without memory, or when one of them is 0
  void Clear();
  void* Alloc(bool& full);  // the first one that is free, or null; whether none is left now
  bool Free(void* block, bool& wasFull, bool& nowEmpty);

 private:
  uint32_t blockSize_ = 0, blockCount_ = 0, used_ = 0;
  std::unique_ptr<bool[]> inUse_;
  std::unique_ptr<char[]> buffer_;
};

}  // namespace Quorin::DEV_IVIR
