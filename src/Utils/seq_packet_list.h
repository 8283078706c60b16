// A list of packets, sorted by their sequence numbers.
#pragma once
#include <cstdint>
#include <list>
#include <memory>
#include <mutex>

namespace Quorin {

// A sequence number of 16 bits. After 0xffff comes 0: so when two numbers differ by more than 0xe000, the smaller one
// is the later one.
class SeqNum16 {
 public:
  SeqNum16(uint32_t value = 0xffffffff) : value_(value) {}
  void Set(uint32_t value) { value_ = value; }
  uint32_t Get() const { return value_; }
  bool IsInvalid() const { return value_ > 0xffff; }  // true for numbers above 0xffff, such as the default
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

// Adds seq to a list of ranges, unless seq is invalid. Each range has two elements in `runs`: its first and its last
// number. If seq is the next number after the last range, that range is extended. Otherwise a new range begins.
void AppendSeqRun(std::list<SeqNum16>& runs, SeqNum16 seq);

struct DataBlock {
  DataBlock() = default;
  // Copies source. The block is invalid if source is null, length is 0 or memory is short.
  DataBlock(const void* source, uint32_t length, SeqNum16 seq);
  bool IsValid() const { return data && length; }
  void Free() { data.reset(); }

  std::unique_ptr<uint8_t[]> data;
  uint32_t length = 0;
  SeqNum16 seq;
};

// Several threads may use a list at the same time.
class CSeqPacketList {
 public:
  // If Insert returns false, the packet stays with the caller: it is invalid, or its number is already in the list.
  bool Insert(std::unique_ptr<DataBlock>&& packet);
  std::unique_ptr<DataBlock> PopFront();  // the packet with the earliest number; null when the list is empty
  uint32_t GetFrontSeq() const;           // the earliest number in the list; 0xffffffff when the list is empty
  // Returns the highest number, in sequence order, that was inserted or set since the last Clear; 0xffffffff if there
  // is none.
  uint32_t GetSeq() const;
  void SetSeq(SeqNum16 seq);           // ignores a number before the latest one
  void DropThrough(SeqNum16 seq);      // drops the packets up to and including seq
  void RaiseSeqAndDrop(SeqNum16 seq);  // SetSeq and DropThrough
  void Clear();
  size_t Size() const;

 private:
  mutable std::recursive_mutex mutex_;
  SeqNum16 latest_;
  std::list<std::unique_ptr<DataBlock>> packets_;  // from the earliest to the latest number
};

}  // namespace Quorin
