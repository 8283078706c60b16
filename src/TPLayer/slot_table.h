// This header is for applications: the library itself doesn't use it.
#pragma once
#include <cstdint>
#include <memory>
#include <vector>

namespace Quorin::DEV_IVIR {

// Stores pointers by an index from 0 to 5,000,000. With each pointer the caller gets a payload: payloadSize bytes that
// the table allocates and frees. Only one thread at a time may use a table.
class SlotTable {
 public:
  explicit SlotTable(int32_t payloadSize) : payloadSize_(payloadSize > 0 ? uint32_t(payloadSize) : 0) {}

  // Stores data in the slot `index`. Returns 0, or -1 when the slot is taken, data is null, the index is out of range
  // or memory is short.
  int32_t Insert(int32_t index, void* data);
  int32_t Remove(int32_t index);  // returns 0, or -1 when the index has no pointer

  void* GetData(int32_t index) const;     // null when the index has no pointer
  void* GetPayload(int32_t index) const;  // Insert fills it with zeros; null without a pointer or a payload

  // Enlarges the table until it has a slot for the index: to 32 slots, 64, 128 and so on. Insert calls it. Returns 0,
  // or -1 when the index is out of range or memory is short.
  int32_t Grow(int32_t index);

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
