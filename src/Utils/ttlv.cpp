#include "Utils/ttlv.h"

#include <algorithm>
#include <cstring>
#include <string>

#include "Utils/copy.h"
#include "Utils/log.h"

namespace Quorin {

// The head of the frame (12 bytes), and the tag, type and length of the item that contains the others.
static constexpr uint16_t HeadSize = 16;

static bool HasLength(int type) { return type >= 11 && type <= 14; }
static uint16_t FixedSize(int type) {
  switch (type) {
    case 1: return 1;
    case 3: return 2;
    case 5: return 4;
    default: return 0;
  }
}

// Reads a little-endian number of `length` bytes, 4 at most.
static uint32_t Number(const uint8_t* bytes, size_t length) {
  uint32_t number = 0;
  for (size_t i = 0; i < length; ++i) number |= uint32_t(bytes[i]) << 8 * i;
  return number;
}

void TTLVAppendItem(uint8_t*& cursor, uint16_t* total, uint16_t tag, uint8_t type, const void* value, uint16_t length) {
  const auto advance = [&](uint16_t count) {
    cursor += count;
    if (total) *total += count;
  };
  const auto word = [&](uint16_t number) {
    cursor[0] = number & 0xff;
    cursor[1] = number >> 8;
    advance(2);
  };
  if (tag) word((tag & 0xfff) | (type & 15) << 12);
  if (HasLength(type)) word(length);
  else if (FixedSize(type)) length = FixedSize(type);
  else value = nullptr;
  if (value) std::memcpy(cursor, value, length);
  advance(length);
}

static void LogInvalidLength(uint32_t data, uint32_t length) {
  LOG(LogInfo, "Invalid Len! Data : %u, ttlv Len : %u\n", data, length);
}

uint16_t TTLVFrameLength(const uint8_t* buffer, uint32_t available) {
  if (available < HeadSize) return 0;
  const uint32_t data = available - HeadSize, length = Number(buffer + 14, 2);
  if (length <= data && length + HeadSize <= 0xffff) return length + HeadSize;
  LogInvalidLength(data, length);
  return 0;
}

int32_t TTLVReadItem(const uint8_t*& cursor, uint16_t& remaining, uint16_t& word, const uint8_t*& value,
                     uint16_t& valueLength) {
  if (remaining < 2) return 1;
  word = Number(cursor, 2);
  const int type = word >> 12;
  uint32_t size = 2 + FixedSize(type);
  if (HasLength(type)) {
    if (remaining < 4) return 1;
    valueLength = Number(cursor + 2, 2);
    value = cursor + 4;
    size = 4 + valueLength;
  } else if (size > 2) {
    value = cursor + 2;
  } else {
    return 1;
  }
  if (size > remaining) return 1;
  remaining -= size;
  cursor += size;
  return 0;
}

int32_t TTLVParseFrame(const uint8_t* buffer, uint16_t& length, uint16_t& number1, uint32_t& id4,
                       const uint8_t*& bytes3, uint16_t& length3, const uint8_t*& bytes6, uint16_t& length6) {
  if (length < HeadSize) return 1;
  length -= HeadSize;
  const uint32_t sent = Number(buffer + 14, 2);
  if (length != sent) {
    LogInvalidLength(length, sent);
    return 1;
  }

  const uint8_t *cursor = buffer + HeadSize, *value = nullptr;
  uint16_t word = 0, valueLength = 0;
  while (length > 2 && TTLVReadItem(cursor, length, word, value, valueLength) == 0) {
    const uint16_t size = cursor - value;
    switch (word & 0xfff) {
      case 1: number1 = Number(value, std::min<size_t>(size, 2)); break;
      case 2:  // contains further items, which aren't read
        if (HasLength(word >> 12)) length += size;
        return 0;
      case 3:
        bytes3 = value;
        length3 = size;
        break;
      case 4:
        id4 = Number(value, std::min<size_t>(size, 4));
        LOG(LogInfo, "XJID:");
        LogHexDump(value, std::min<int32_t>(size, 4));
        break;
      case 6:
        bytes6 = value;
        length6 = size;
        break;
    }
  }
  return 0;
}

int32_t MakeMacDeviceId(const char* mac, char* buffer, uint16_t size) {
  if (!mac || !buffer || !size) return 1;
  std::string digits = mac;
  const bool hasColons = std::erase(digits, ':') > 0;
  if (hasColons) digits.resize(std::min<size_t>(digits.size(), 15));
  StringToBuffer("xj:mac:" + digits, buffer, size);
  return 0;
}

}  // namespace Quorin
