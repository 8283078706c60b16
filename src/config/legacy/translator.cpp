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

const LegacySetting* FindLegacySetting(const char* name) {
  static constexpr const LegacySettings* All[] = {
      &LegacyAlarmSettings,   &LegacyDeviceSettings,  &LegacyEncodingSettings,  &LegacyInterfaceSettings,
      &LegacyNetworkSettings, &LegacyOverlaySettings, &LegacyRecordingSettings, &LegacySerialSettings,
      &LegacyServerSettings,  &LegacySystemSettings,  &LegacyVideoInputSettings};
  for (const LegacySettings* settings : All)
    for (const LegacySetting& setting : *settings)
      if (name && !StrCaseCompare(setting.name, name)) return &setting;
  return nullptr;
}

bool TranslateSetting(const LegacySetting& setting, Json::Value& table, const ProtocolFixParam& param, bool toLegacy) {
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

}  // namespace Quorin
