#include "zqprotocolstack/configuration/protocol_fix.h"

#include "Json/value.h"

namespace Quorin {

char* CReqConfigProtocolFix::Serialize(int* length) {
  Json::Value root;
  Json::Value& table = root["params"]["table"];
  const LegacySetting* setting = FindLegacySetting(m_stuParam.Name);
  bool isGood = setting;
  // The record for Variant 1 of "Locales" or "General" has only some of the settings. So start from the device's
  // current settings, and let TranslateSetting change those that the record has.
  if (isGood && m_stuParam.Variant == 1 &&
      (setting->name == std::string_view("Locales") || setting->name == std::string_view("General"))) {
    Json::Value current;
    isGood = m_stuParam.CurrentText && Json::Parse(m_stuParam.CurrentText, current);
    if (isGood) table = current["params"]["table"];
  }
  root["result"] = isGood && TranslateSetting(*setting, table, m_stuParam, false);
  root["channel"] = m_stuParam.Channel;
  root["id"] = m_stuInfo.id;
  return Keep(root, length);
}

int CReqConfigProtocolFix::Deserialize(const char* text, int) {
  Json::Value root;
  const LegacySetting* setting = FindLegacySetting(m_stuParam.Name);
  if (!setting || !text || !Json::Parse(text, root)) return 0;
  return TranslateSetting(*setting, root, m_stuParam, true) ? 1 : -1;
}

}  // namespace Quorin
