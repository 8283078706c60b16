// Reads data from the auxiliary frames of a recorded file.
#pragma once
#include <cstdint>
#include <string>
#include <vector>

namespace Quorin {

// Reads the data of the first auxiliary frame (type 0xf1, subtype 0x16) that has data. Returns false if the file has no
// such frame or can't be read.
bool ReadAuxFrameItem(const std::string& path, std::vector<uint8_t>& data);

}  // namespace Quorin
