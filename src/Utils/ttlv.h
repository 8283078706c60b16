// Frames of small binary records, as devices send them when they are searched for: a head of 12 bytes, then items of a
// tag, a type, a length and a value. All numbers are little-endian.
#pragma once
#include <cstdint>

namespace Quorin {

// Writes an item at the cursor and moves it on; the caller sees to the space. Tag 0 writes the value alone. Of the
// types with a length (11 to 14) the value may be null: its space is left as it is.
void TTLVAppendItem(uint8_t*& cursor, uint16_t* total, uint16_t tag, uint8_t type, const void* value, uint16_t length);

uint16_t TTLVFrameLength(const uint8_t* buffer, uint32_t available);  // 0 as long as the frame is not complete

// These give 0, or 1 for what is malformed. The values found point into the frame.
int32_t TTLVParseFrame(const uint8_t* buffer, uint16_t& length, uint16_t& number1, uint32_t& id4,
                       const uint8_t*& bytes3, uint16_t& length3, const uint8_t*& bytes6, uint16_t& length6);
int32_t TTLVReadItem(const uint8_t*& cursor, uint16_t& remaining, uint16_t& word, const uint8_t*& value,
                     uint16_t& valueLength);  // the length only of types that have one

int32_t MakeMacDeviceId(const char* mac, char* buffer,
                        uint16_t size);  // "xj:mac:" and the digits; 0, or 1 for no buffer

}  // namespace Quorin
