// Bytes that devices send as Base64 texts. Each tells the log why it fails, and then changes nothing.
#pragma once
#include <cstdint>

namespace Quorin {

class Fields;

bool GetJsonBase64Binary(Fields f, void* bytes, int32_t room, int32_t& length);
bool SetJsonBase64Binary(Fields f, const void* bytes, int32_t length);

}  // namespace Quorin
