// Binary data, which JSON holds as Base64 strings. Both functions return false on failure, log why, and change nothing.
#pragma once
#include <cstdint>

namespace Quorin {

class Fields;

// Decodes a string into `bytes`, a buffer of `capacity` bytes, and sets `length`. Ignores the first character that
// isn't in the Base64 alphabet, and all behind it.
bool GetJsonBase64Binary(Fields f, void* bytes, int32_t capacity, int32_t& length);
bool SetJsonBase64Binary(Fields f, const void* bytes, int32_t length);

}  // namespace Quorin
