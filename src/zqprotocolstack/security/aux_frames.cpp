#include "zqprotocolstack/security/aux_frames.h"

#include <algorithm>
#include <cstdio>
#include <cstring>
#include <memory>
#include <numeric>

#include "Utils/byte_order.h"

namespace Quorin {

namespace {

// Holds a part of a file in memory, and replaces it when the caller needs another part.
class Window {
 public:
  explicit Window(const char* path) : file_(std::fopen(path, "rbe"), std::fclose) {}

  // Returns `length` bytes from `position` on, or null if the file has fewer bytes there or can't be read.
  const uint8_t* at(uint64_t position, size_t length) {
    if (position - begin_ > bytes_.size() || bytes_.size() - (position - begin_) < length) {
      if (!file_ || fseeko(file_.get(), off_t(position), SEEK_SET)) return nullptr;
      bytes_.resize(std::max(length, size_t(1) << 21));
      bytes_.resize(std::fread(bytes_.data(), 1, bytes_.size(), file_.get()));
      begin_ = position;
    }
    return bytes_.size() - (position - begin_) < length ? nullptr : bytes_.data() + (position - begin_);
  }

 private:
  std::unique_ptr<std::FILE, int (*)(std::FILE*)> file_;
  std::vector<uint8_t> bytes_;
  uint64_t begin_ = 0;
};

uint32_t UInt16At(const uint8_t* bytes) { return uint16_t(GetInt16(bytes, true)); }

// Reads the data of a frame. `body` has two items, each of them a type, a length and a content. The data is the
// content of the second item without its first byte.
bool ReadItems(const uint8_t* body, size_t size, std::vector<uint8_t>& data) {
  const size_t first = size < 3 || body[0] != 1 ? 0 : UInt16At(body + 1);
  if (!first || size < first + 6 || body[first + 3] != 2) return false;
  const uint8_t* const second = body + first + 6;
  const size_t length = UInt16At(second - 2);
  if (length <= 4 || size - first - 6 < length) return false;
  data.assign(second + 1, second + length);
  return true;
}

}  // namespace

bool ReadAuxFrameItem(const std::string& path, std::vector<uint8_t>& data) {
  constexpr uint32_t HeadSize = 24, TailSize = 8, MaxSize = 20 << 20;
  Window file(path.c_str());
  uint64_t position = 0;
  while (const uint8_t* head = file.at(position, HeadSize)) {
    if (std::memcmp(head, "VODE", 4)) {
      ++position;
      continue;
    }
    const uint32_t length = GetUInt32(head + 12, true), begin = HeadSize + head[22];
    const bool isWanted = head[4] == 0xf1 && head[5] == 0x16;
    if (uint8_t(std::accumulate(head, head + 23, 0)) != head[23] || length >= MaxSize) {
      position += HeadSize;
    } else if (length <= begin + TailSize) {
      position += 4;
    } else {
      const uint8_t* const frame = file.at(position, length);
      if (!frame) return false;
      const uint8_t* const tail = frame + length - TailSize;
      if (isWanted && !std::memcmp(tail, "vode", 4) && GetUInt32(tail + 4, true) == length &&
          ReadItems(frame + begin, length - begin - TailSize, data))
        return true;
      position += length;
    }
  }
  return false;
}

}  // namespace Quorin
