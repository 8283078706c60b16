// Checks arrays of records that a caller passes. Each record begins with its size, and all must have the same size.
// This header is for applications: the library itself doesn't use it.
#pragma once
#include <cstdint>

namespace Quorin {

// Returns how many records with the size of the first one fit into the buffer. On failure, returns an error code of
// rpc_error.h, which is below 0 as an int32_t.
uint32_t GetStructArrayCount(const void* structures, const int32_t& bufferSize);
// Returns whether all records have the same size. Returns false when structures is null, or count or a size is below 1.
bool CheckStructArraySize(const void* structures, const int32_t& count);

}  // namespace Quorin
