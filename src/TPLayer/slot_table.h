#pragma once
#include <cstdint>
#include <memory>
#include <vector>

namespace Quorin::DEV_IVIR {

// Pointers under numbers up to 5,000,000, each with some bytes of its own. Not for several threads at once.
class SlotTable {
 public:
  explicit SlotTable(int32_t payloadSize) : payloadSize_(payloadSize > 0 ? uint32_t(payloadSize) : 0) {}

  int32_t Insert(int32_t index, void* data);  // 0; -1 when the slot is taken, without data or memory
  int32_t Remove(int32_t index);              // 0; -1 when it is free
  void* GetData(int32_t index) const;
  void* GetPayload(int32_t index) const;  // zeros at first; null when the size is 0
  int32_t Grow(int32_t index);            // makes room up to there: 32 slots, 64, 128 ...

 private:
  struct Cell {
    void* data = nullptr;
    std::unique_ptr<char[]> payload;
  };
  bool IsTaken(int32_t index) const {
    return index >= 0 && size_t(index) < cells_.size() && cells_[size_t(index)].data;
  }

  const uint32_t payloadSize_;
  std::vector<Cell> cells_;
};

}  // namespace Quorin::DEV_IVIR
