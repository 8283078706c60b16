#include "config/legacy/translator.h"

#include "Json/value.h"
#include "Utils/copy.h"
#include "Utils/text.h"

namespace Quorin {

Json::Value TranslateName(const Json::Value& from, bool toLegacy, Names names) {
  int32_t code = toLegacy ? CodeOf(from.asText(), names) : from.asInt();
  Json::Value to;
  if (toLegacy && code >= 0) to = code;
  if (!toLegacy) Fields(&to, Context{false}).name(code, names);
  return to;
}

static const LegacySetting* Find(const char* name) {
  static constexpr const LegacySettings* All[] = {
      &LegacyAlarmSettings,   &LegacyDeviceSettings,  &LegacyEncodingSettings,  &LegacyInterfaceSettings,
      &LegacyNetworkSettings, &LegacyOverlaySettings, &LegacyRecordingSettings, &LegacySerialSettings,
      &LegacyServerSettings,  &LegacySystemSettings,  &LegacyVideoInputSettings};
  for (const LegacySettings* settings : All)
    for (const LegacySetting& setting : *settings)
      if (name && !StrCaseCompare(setting.name, name)) return &setting;
  return nullptr;
}

static bool Translate(const LegacySetting& setting, Json::Value& table, const ProtocolFixParam& param, bool toLegacy) {
  if (param.Mode == 0) {
    const Context context{toLegacy};
    return setting.translate && setting.translate(toLegacy ? Fields(table, context) : Fields(&table, context), param);
  }
  if (!setting.translateText || (param.Mode != 1 && !(toLegacy && setting.readsAnyMode))) return false;
  const char* text = static_cast<const char*>(toLegacy ? param.ParseTarget : param.PackSource);
  Json::Value root;
  if (!text || !Json::Parse(text, root)) return false;
  Json::Value& legacy = root[Json::Name(setting.textName ? setting.textName : setting.name)];
  if (!toLegacy) return setting.translateText({legacy, &table, false}, param);
  if (!setting.translateText({table, &legacy, true}, param)) return false;
  const std::string changed = Json::Write(root);
  if (changed.size() > param.ParseTargetSize) return false;
  StringToBuffer(changed, static_cast<char*>(param.ParseTarget), int32_t(param.ParseTargetSize));
  return true;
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
  root["result"] = sound && Translate(*setting, table, m_stuParam, false);
  root["channel"] = m_stuParam.Channel;
  root["id"] = m_stuInfo.id;
  return Keep(root, length);
}

int CReqConfigProtocolFix::Deserialize(const char* text, int) {
  Json::Value root;
  const LegacySetting* setting = Find(m_stuParam.Name);
  if (!setting || !text || !Json::Parse(text, root)) return 0;
  return Translate(*setting, root, m_stuParam, true) ? 1 : -1;
}

}  // namespace Quorin
