// What stands beside video and sound in a recorded file.
#pragma once
#include <cstdint>
#include <string>
#include <vector>

namespace Quorin {

// Data from the first auxiliary frame that has any. False when there is none, and when the file can't be read.
bool ReadAuxFrameItem(const std::string& path, std::vector<uint8_t>& data);

}  // namespace Quorin
