// The variant of DES that devices use. It has the tables of DES, but differs in details, such as the order in which it
// counts the bits of a byte. So other implementations of DES can't decrypt its output.
// This header is for applications: the library itself doesn't use it.
#pragma once
#include <cstdint>

namespace Quorin {

// With a key longer than 8 bytes, each block goes through DES three times (triple DES with two keys). Key bytes beyond
// 16 are ignored. Both functions return false when a pointer is null or a length is invalid.

// DesEncrypt pads the input with zeros to a multiple of 8 bytes. `out` must have space for the padded input; outLen
// receives its length.
bool DesEncrypt(void* out, const void* in, int32_t inLen, const void* key, int32_t keyLen, int32_t* outLen);
// len must be a multiple of 8.
bool DesDecrypt(void* out, const void* in, int32_t len, const void* key, int32_t keyLen);

}  // namespace Quorin
