// This header is for applications: the library itself doesn't use it.
#pragma once
#include <cstdint>
#include <memory>

namespace Quorin::DEV_IVIR {

// Divides one buffer into blocks of equal size and hands them out. Only one thread at a time may use a pool.
class FixedBlockPool {
 public:
  // Allocates the buffer and fills it with zeros. All earlier blocks become invalid, even on failure. Returns false
  // when memory is short or an argument is 0.
  bool Init(uint32_t blockSize, uint32_t blockCount);
  void Clear();  // frees the buffer

  // Returns the first free block, or null when all are in use. Stores in `full` whether all blocks are in use after the
  // call.
  void* Alloc(bool& full);
  // Frees a block, and returns false when it was not in use. Stores in `wasFull` whether all blocks were in use before
  // the call, and in `nowEmpty` whether all are free after it.
  bool Free(void* block, bool& wasFull, bool& nowEmpty);

 private:
  uint32_t blockSize_ = 0, blockCount_ = 0, used_ = 0;
  std::unique_ptr<bool[]> inUse_;
  std::unique_ptr<char[]> buffer_;
};

}  // namespace Quorin::DEV_IVIR
