// Writing a record to a text stores nothing into the record.
#pragma once
#include <sys/mman.h>

#include <cstring>
#include <string_view>

// A record in memory of its own, which is read-only while the record is written to a text.
class Record {
 public:
  explicit Record(size_t size) : size_(size), data_(mmap(nullptr, size, Open, MAP_PRIVATE | MAP_ANONYMOUS, -1, 0)) {}
  ~Record() { munmap(data_, size_); }
  void* clear() { return std::memset(data_, 0, size_); }
  void* data() { return data_; }
  std::string_view bytes() const { return {static_cast<const char*>(data_), size_}; }
  template <class Write> auto write(Write write) {
    mprotect(data_, size_, PROT_READ);
    auto text = write(data_);
    mprotect(data_, size_, Open);
    return text;
  }

 private:
  static constexpr int Open = PROT_READ | PROT_WRITE;
  size_t size_;
  void* data_;
};
