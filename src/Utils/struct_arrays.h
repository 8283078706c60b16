// Arrays of structures that begin with their size, as callers hand them over: equal ones, back to back.
#pragma once
#include <cstdint>

namespace Quorin {

// How many fit into the buffer, going by the first one's size. Not positive, as an int32_t, when it is an error code.
uint32_t GetStructArrayCount(const void* structures, const int32_t& bufferSize);
bool CheckStructArraySize(const void* structures, const int32_t& count);  // whether all have the size of the first

}  // namespace Quorin
