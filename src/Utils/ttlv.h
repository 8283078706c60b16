// The binary frames of the search for devices in a network, and the ids of devices. A frame is a head of 12 bytes and
// an item that contains the other items. An item has a tag, a type and a value. In the types 11 to 14, a length stands
// before the value; the types 1, 3 and 5 are numbers of 1, 2 and 4 bytes. All numbers are little-endian.
#pragma once
#include <cstdint>

namespace Quorin {

// Writes an item at cursor, moves cursor to its end, and adds the item's size to total unless that is null. The caller
// must provide enough memory. If tag is 0, tag and type are left out. If value is null, its bytes stay as they are. The
// types 1, 3 and 5 ignore length. For types other than 1, 3, 5 and 11 to 14, no value is written, but cursor still
// moves by length.
void TTLVAppendItem(uint8_t*& cursor, uint16_t* total, uint16_t tag, uint8_t type, const void* value, uint16_t length);

// Returns the length of the frame, or 0 if it is still incomplete or has more than 65,535 bytes.
uint16_t TTLVFrameLength(const uint8_t* buffer, uint32_t available);

// Finds the values of the items with the tags 1 (number1), 3 (bytes3), 4 (id4) and 6 (bytes6). bytes3 and bytes6 point
// into buffer. Stops at an item with the tag 2 and at a malformed item. length is the size of the frame; after success,
// it is the number of bytes at the end that weren't read. Returns 0, or 1 when length isn't the size that the frame
// states.
int32_t TTLVParseFrame(const uint8_t* buffer, uint16_t& length, uint16_t& number1, uint32_t& id4,
                       const uint8_t*& bytes3, uint16_t& length3, const uint8_t*& bytes6, uint16_t& length6);
// Reads the item at cursor and moves cursor to its end. remaining is the number of bytes from cursor to the end of the
// frame, before and after the call. word receives the tag in its low 12 bits and the type in the 4 bits above. value
// points into the frame. valueLength is written only for types with a length. Returns 0, or 1 when the item is
// malformed.
int32_t TTLVReadItem(const uint8_t*& cursor, uint16_t& remaining, uint16_t& word, const uint8_t*& value,
                     uint16_t& valueLength);

// Writes "xj:mac:" and mac, cut to size. A mac with colons is written without them, and cut to 15 digits. Returns 0, or
// 1 when a pointer is null or size is 0.
int32_t MakeMacDeviceId(const char* mac, char* buffer, uint16_t size);

}  // namespace Quorin
