#include "Mapping/binary.h"

#include <cstring>
#include <memory>

#include "Mapping/fields.h"
#include "Utils/base64.h"
#include "Utils/log.h"

namespace Quorin {

static bool IsGood(const void* bytes, int32_t length) {
  if (!bytes) LOG(LogError, "szInBuf is NULL.");
  else if (length <= 0) LOG(LogError, "nBufLen is invalid, nBufLen = %d.", length);
  return bytes && length > 0;
}

bool GetJsonBase64Binary(Fields f, void* bytes, int32_t capacity, int32_t& length) {
  if (!IsGood(bytes, capacity)) return false;
  if (!f.isString()) {
    LOG(LogError, "pfaceData is NULL.");
    return false;
  }
  const std::unique_ptr<char[]> decoded(new char[size_t(Base64DecodeLen(f.asText()))]());
  const int32_t size = Base64Decode(decoded.get(), f.asText());
  if (size > capacity) {
    LOG(LogError, "Real length is greater than ,nRealLen:%d, nBufLen:%d", size, capacity);
    return false;
  }
  std::memcpy(bytes, decoded.get(), size_t(size));
  length = size;
  return true;
}

bool SetJsonBase64Binary(Fields f, const void* bytes, int32_t length) {
  if (!IsGood(bytes, length)) return false;
  const std::unique_ptr<char[]> text(new char[size_t(Base64EncodeLen(length))]());
  Base64Encode(text.get(), static_cast<const char*>(bytes), length);
  f.store(text.get());
  return true;
}

}  // namespace Quorin
