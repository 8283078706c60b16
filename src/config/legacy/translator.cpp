#include "config/legacy/translator.h"

#include <span>

#include "Json/value.h"
#include "Utils/text.h"

namespace Quorin {

static const LegacySetting* Find(const char* name) {
  static constexpr std::span<const LegacySetting> kAll[] = {kLegacySystemSettings, kLegacyDeviceSettings,
                                                            kLegacyNetworkSettings, kLegacyOverlaySettings,
                                                            kLegacySerialSettings};
  for (const auto& settings : kAll)
    for (const LegacySetting& setting : settings)
      if (name && !StrCaseCompare(setting.name, name)) return &setting;
  return nullptr;
}

char* CReqConfigProtocolFix::Serialize(int* length) {
  Json::Value root;
  Json::Value& table = root["params"]["table"];
  const LegacySetting* setting = Find(m_stuParam.Name);
  bool sound = setting;
  if (sound && m_stuParam.Variant == 1 &&
      (setting->name == std::string_view("Locales") || setting->name == std::string_view("General"))) {
    Json::Value current;
    sound = m_stuParam.CurrentText && Json::Parse(m_stuParam.CurrentText, current);
    if (sound) table = current["params"]["table"];
  }
  root["result"] = sound && setting->translate(Fields(&table, Context{false}), m_stuParam);
  root["channel"] = m_stuParam.Channel;
  root["id"] = m_stuInfo.id;
  return Keep(root, length);
}

int CReqConfigProtocolFix::Deserialize(const char* text, int) {
  Json::Value root;
  const LegacySetting* setting = Find(m_stuParam.Name);
  if (!setting || !text || !Json::Parse(text, root)) return 0;
  return setting->translate(Fields(root, Context{true}), m_stuParam) ? 1 : -1;
}

}  // namespace Quorin
