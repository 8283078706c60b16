// The packets with which a client searches for devices on the network. Each replaces what the vector holds.
#pragma once
#include <cstdint>
#include <string>
#include <vector>

namespace Quorin {

std::string BuildSearchJson();
void BuildFramedSearchPacket(std::vector<uint8_t>& packet, uint32_t number);  // the same text behind a binary head
void BuildSearchProbe(std::vector<uint8_t>& packet);
void BuildTtlvSearchPacket(std::vector<uint8_t>& packet, uint32_t number);

}  // namespace Quorin
