/*
 * Reads the size at the start of records: GetStructArrayCount divides the buffer by the first
 * size, and CheckStructArraySize steps through the records and compares each size with the first.
 */
#include "Utils/struct_arrays.h"

#include <cstring>

#include "Utils/log.h"
#include "Utils/rpc_error.h"

namespace Quorin {

// memcpy works for a record at any address; reading through an int32_t pointer would need
// alignment.
static int32_t SizeOf(const char* structure) {
  int32_t size;
  std::memcpy(&size, structure, sizeof size);
  return size;
}

uint32_t GetStructArrayCount(const void* structures, const int32_t& bufferSize) {
  if (bufferSize < 4) {
    LOG(LogError, "input buffer size is less than sizeof(DWORD)");
    return uint32_t(ERR_BUFFER_TOO_SMALL);
  }
  const uint32_t size = uint32_t(SizeOf(static_cast<const char*>(structures)));
  if (size < 4) {
    LOG(LogError, "structSize less than zero");
    return uint32_t(ERR_STRUCT_SIZE);
  }
  // 100 bytes with records of 24 give 4; the last 4 bytes don't count. A negative size is huge as
  // unsigned, so it gives 0.
  const uint32_t count = uint32_t(bufferSize) / size;
  if (!count) {
    LOG(LogError, "nCnt is less or equal to Zero");
    return uint32_t(ERR_BUFFER_TOO_SMALL);
  }
  return count;
}

bool CheckStructArraySize(const void* structures, const int32_t& count) {
  if (!structures || count <= 0) {
    LOG(LogError, "nCnt is less or equal to Zero or pStructBuff is NULL");
    return false;
  }
  const char* at = static_cast<const char*>(structures);
  const int32_t size = SizeOf(at);
  for (int32_t i = 0; i < count; ++i, at += size) {
    // A first size below 1 fails at index 0, before `at` moves by it.
    if (SizeOf(at) > 0 && SizeOf(at) == size) continue;
    LOG(LogError, "input struct size is less or equal to zero or not same to before in index %d", i);
    return false;
  }
  return true;
}

}  // namespace Quorin
