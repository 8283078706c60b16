// Short texts enciphered block by block with a cipher that devices share. It has the tables of DES, but reads bits from
// the lowest and leaves out the last swap, so that other implementations of DES give other texts.
#pragma once
#include <cstdint>

namespace Quorin {

// A key above 8 bytes means three rounds with its two halves; what is beyond 16 bytes is ignored. The length becomes a
// multiple of 8, filled up with zeros; out must have room for it.
bool DesEncrypt(void* out, const void* in, int32_t inLen, const void* key, int32_t keyLen, int32_t* outLen);
bool DesDecrypt(void* out, const void* in, int32_t len, const void* key, int32_t keyLen);  // whole blocks only

}  // namespace Quorin
