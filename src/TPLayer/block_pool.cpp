#include "TPLayer/block_pool.h"

#include <algorithm>
#include <new>

namespace Quorin::DEV_IVIR {

bool FixedBlockPool::Init(uint32_t blockSize, uint32_t blockCount) {
  Clear();
  if (!blockSize || !blockCount) return false;
  buffer_.reset(new (std::nothrow) char[size_t(blockSize) * blockCount]());
  inUse_.reset(new (std::nothrow) bool[blockCount]());
  if (!buffer_ || !inUse_) {
    Clear();
    return false;
  }
  blockSize_ = blockSize;
  blockCount_ = blockCount;
  return true;
}
void FixedBlockPool::Clear() {
  blockSize_ = blockCount_ = used_ = 0;
  inUse_.reset();
  buffer_.reset();
}

void* FixedBlockPool::Alloc(bool& full) {
  full = true;
  if (used_ == blockCount_) return nullptr;
  bool* const free = std::find(inUse_.get(), inUse_.get() + blockCount_, false);
  *free = true;
  full = ++used_ == blockCount_;
  return buffer_.get() + size_t(free - inUse_.get()) * blockSize_;
}

bool FixedBlockPool::Free(void* block, bool& wasFull, bool& nowEmpty) {
  wasFull = used_ == blockCount_;
  nowEmpty = !used_;
  for (uint32_t i = 0; i < blockCount_; ++i)
    if (inUse_[i] && block == buffer_.get() + size_t(i) * blockSize_) {
      inUse_[i] = false;
      nowEmpty = !--used_;
      return true;
    }
  return false;
}

}  // namespace Quorin::DEV_IVIR
