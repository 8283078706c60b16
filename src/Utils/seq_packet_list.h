// Packets that arrive out of order, put back into the order of their sequence numbers.
#pragma once
#include <cstdint>
#include <list>
#include <memory>
#include <mutex>

namespace Quorin {

// A number of 16 bits that begins again after 0xffff. Of two that are very far apart, the small one is the later.
class SeqNum16 {
 public:
  SeqNum16(uint32_t value = 0xffffffff) : value_(value) {}
  void Set(uint32_t value) { value_ = value; }
  uint32_t Get() const { return value_; }
  bool IsInvalid() const { return value_ > 0xffff; }  // until it is set
  void Increment() { value_ = value_ < 0xffff ? value_ + 1 : 0; }
  void Decrement() { value_ = value_ ? value_ - 1 : 0xffff; }

  static bool IsFarApart(SeqNum16 a, SeqNum16 b);
  static bool IsAfter(SeqNum16 a, SeqNum16 b);
  static bool IsBefore(SeqNum16 a, SeqNum16 b);
  static uint32_t Distance(SeqNum16 a, SeqNum16 b);
  static SeqNum16 Add(SeqNum16 a, SeqNum16 b);
  static SeqNum16 Subtract(SeqNum16 a, SeqNum16 b);

  friend bool operator==(SeqNum16 a, SeqNum16 b) { return a.value_ == b.value_; }
  friend bool operator>(SeqNum16 a, SeqNum16 b) { return IsAfter(a, b); }
  friend bool operator<(SeqNum16 a, SeqNum16 b) { return IsBefore(a, b); }
  friend bool operator>=(SeqNum16 a, SeqNum16 b) { return !IsBefore(a, b); }
  friend bool operator<=(SeqNum16 a, SeqNum16 b) { return !IsAfter(a, b); }

 private:
  uint32_t value_;
};

// Keeps runs of consecutive numbers as pairs of the first and the last.
void AppendSeqRun(std::list<SeqNum16>& runs, SeqNum16 seq);

struct DataBlock {
  DataBlock() = default;
  DataBlock(const void* source, uint32_t length, SeqNum16 seq);  // a copy; without memory it is not valid
  bool IsValid() const { return data && length; }
  void Free() { data.reset(); }

  std::unique_ptr<uint8_t[]> data;
  uint32_t length = 0;
  SeqNum16 seq;
};

class CSeqPacketList {
 public:
  bool Insert(std::unique_ptr<DataBlock>&& packet);  // a packet that is refused stays with the caller
  std::unique_ptr<DataBlock> PopFront();             // the oldest
  uint32_t GetSeq() const;                           // the highest number so far; unset 0xffffffff, here and below
  uint32_t GetFrontSeq() const;
  void SetSeq(SeqNum16 seq);       // raises the highest number
  void DropThrough(SeqNum16 seq);  // drops what is not after it
  void RaiseSeqAndDrop(SeqNum16 seq);
  void Clear();
  size_t Size() const;

 private:
  mutable std::recursive_mutex mutex_;
  SeqNum16 highest_;
  std::list<std::unique_ptr<DataBlock>> packets_;  // from the oldest
};

}  // namespace Quorin
