// Reads data from the auxiliary frames of a recorded file.
#pragma once
#include <cstdint>
#include <string>
#include <vector>

namespace Quorin {

// Reads the data of the first valid auxiliary frame (type 0xf1, subtype 0x16). Returns false on failure.
bool ReadAuxFrameItem(const std::string& path, std::vector<uint8_t>& data);

}  // namespace Quorin
