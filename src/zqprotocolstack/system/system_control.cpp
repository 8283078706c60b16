#include "zqprotocolstack/system/system_control.h"

#include <algorithm>

#include "Json/value.h"

namespace Quorin {

using Json::Value;

void Map(Fields f, NET_IN_GET_CPU_TEMPERATURE& r) { f("index", r.index); }
void Map(Fields f, NET_OUT_GET_CPU_TEMPERATURE& r) { f("temperature", r.temperature); }

void Map(Fields f, NET_OUT_GET_SYSTEM_INFO_NEW& r) {
  const Fields info = f["info"];
  info("hasRTC", r.hasRTC);
  info("MCUVersion", r.MCUVersion, r.MCUVersionNum);
}

void Map(Fields f, NET_OUT_GET_WORK_MODE_CAPS& r) {
  f("SupportWorkMode", r.SupportWorkMode);
  f.inRange("WorkModes", r.WorkModes, r.WorkModesNum, 0, 5, -1);
}

void Map(Fields f, NET_IN_REBOOT_DELAY& r) { f("delay", r.delay); }
void Map(Fields f, ProductDefinitionName& r) { f("name", r.name); }

template <class Definition> static void ReadDefinition(const Value& from, uint32_t capacity, Definition& to) {
  const uint32_t count = from.type() == Json::TypeArray ? std::min(from.size(), capacity) : 0;
  to = {};
  to.Count = decltype(to.Count)(count);
  for (uint32_t i = 0; i < count; ++i) to.Channel[i] = uint16_t(from[int(i)]["Channel"].asInt());
}

bool CReqGetProductionDefnition::ParseResult(const Value& root) {
  const Value& definition = root["params"]["definition"];
  const auto begins = [&](const char* with) { return !std::strncmp(m_stuIn.name, with, std::strlen(with)); };
  const bool isPicture = begins("PicInPicCom");
  if (!isPicture && !begins("RemotePreviewChannel")) return false;
  if (isPicture) ReadDefinition(definition, 255, m_unDefinition.picture);
  else ReadDefinition(definition, 256, m_unDefinition.preview);
  m_bRead = true;
  return true;
}

}  // namespace Quorin
