// Builds the packets with which a client searches for devices on the network. The functions overwrite the vector.
#pragma once
#include <cstdint>
#include <string>
#include <vector>

namespace Quorin {

std::string BuildSearchJson();
void BuildFramedSearchPacket(std::vector<uint8_t>& packet,
                             uint32_t number);  // a header, and the JSON of BuildSearchJson after it
void BuildSearchProbe(std::vector<uint8_t>& packet);
void BuildTtlvSearchPacket(std::vector<uint8_t>& packet, uint32_t number);

}  // namespace Quorin
