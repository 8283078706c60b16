// Reads the auxiliary frames of a recorded file: the data that is neither video nor sound.
#pragma once
#include <cstdint>
#include <string>
#include <vector>

namespace Quorin {

// Reads the data of the first auxiliary frame that has some. Returns false if there is none or the file can't be read.
bool ReadAuxFrameItem(const std::string& path, std::vector<uint8_t>& data);

}  // namespace Quorin
