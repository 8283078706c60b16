// Builds the packets with which an application searches for devices on its network, in several formats. The functions
// overwrite the whole `packet`.
#pragma once
#include <cstdint>
#include <string>
#include <vector>

namespace Quorin {

std::string BuildSearchJson();
// Builds a header and behind it the string from BuildSearchJson. The caller may choose any `number`: the header
// contains its low 8 bits.
void BuildFramedSearchPacket(std::vector<uint8_t>& packet, uint32_t number);
void BuildSearchProbe(std::vector<uint8_t>& packet);
void BuildTtlvSearchPacket(std::vector<uint8_t>& packet, uint32_t number);

}  // namespace Quorin
