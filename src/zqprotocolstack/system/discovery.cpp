#include "zqprotocolstack/system/discovery.h"

#include "Json/value.h"
#include "Utils/ttlv.h"

namespace Quorin {

static void PutNumber(uint8_t* to, uint32_t number) {  // little-endian
  for (int i = 0; i < 4; ++i) to[i] = uint8_t(number >> 8 * i);
}

std::string BuildSearchJson() {
  Json::Value root;
  root["method"] = "ZQDiscover.search";
  root["params"]["mac"] = "";
  root["params"]["uni"] = 1;
  return Json::Write(root);
}

void BuildFramedSearchPacket(std::vector<uint8_t>& packet, uint32_t number) {
  const std::string text = BuildSearchJson();
  packet = {32, 0, 0, 0, 'Z', 'Q', 'I', 'P'};
  packet.resize(32);
  PutNumber(&packet[16], uint32_t(text.size()));
  PutNumber(&packet[24], uint32_t(text.size()));
  packet[28] = uint8_t(number);
  packet.insert(packet.end(), text.begin(), text.end());
}

void BuildSearchProbe(std::vector<uint8_t>& packet) {
  packet = {0xa3, 1, 0, 1, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 2};
  packet.resize(32);
}

void BuildTtlvSearchPacket(std::vector<uint8_t>& packet, uint32_t number) {
  static constexpr char Request[] = "ZIRE * 1\r\n\r\n", Target[] = "xj:all";
  static constexpr uint8_t Version[] = {0xe9, 3};
  static constexpr uint8_t Services[] = {1, 0xc0, 13, 0, 0xb0, 4, 0, 'N', 'e', 't', 0, 4, 0, 'S', 'v', 'c', 0};
  uint8_t id[4], items[64], all[64], *end = items, *allEnd = all;
  PutNumber(id, number);
  TTLVAppendItem(end, nullptr, 1, 3, Version, sizeof Version);
  TTLVAppendItem(end, nullptr, 3, 11, Target, sizeof Target);
  TTLVAppendItem(end, nullptr, 4, 5, id, sizeof id);
  TTLVAppendItem(end, nullptr, 2, 13, Services, sizeof Services);
  TTLVAppendItem(allEnd, nullptr, 1, 13, items, uint16_t(end - items));
  packet.assign(Request, Request + sizeof Request - 1);
  packet.insert(packet.end(), all, allEnd);
}

}  // namespace Quorin
