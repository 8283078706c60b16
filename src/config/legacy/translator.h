// Translates a device's settings into the records of older callers, and back. An address, an account or a key that
// doesn't fit there reads as empty, and the device keeps its own; so it keeps a list that holds such a one.
#pragma once
#include <algorithm>
#include <limits>
#include <span>

#include "Mapping/fields.h"
#include "config/legacy/text.h"

namespace Quorin {

struct ProtocolFixParam {
  int32_t Mode;  // 0 records, 1 texts
  char Reserved1[4];
  const char* Name;  // of the setting, in any case
  int32_t Channel;
  char Reserved2[4];
  const void* PackSource;  // a record or a text
  uint32_t PackSourceSize;
  char Reserved3[4];
  void* ParseTarget;  // a record, or room for the text, with the one to change
  uint32_t ParseTargetSize;
  int32_t VideoStandard;  // 0 PAL, 1 NTSC
  int32_t Variant;        // which of two records "Locales" and "General" translate
  char Reserved4[4];
  const char* CurrentText;  // the device's reply with its current settings, which variant 1 changes
  char Reserved5[8];
};
static_assert(sizeof(ProtocolFixParam) == 80);

// One setting, for both directions: false when it can't be translated.
struct LegacySetting {
  const char* name;
  bool (*translate)(const Fields& table, const ProtocolFixParam& param);  // null when there are only texts
  bool (*translateText)(const LegacyText& text,
                        const ProtocolFixParam& param) = nullptr;  // null when there are only records
  const char* textName = nullptr;                                  // of the member of older texts, if another
  bool readsAnyMode = false;                                       // as text
};
using LegacySettings = std::span<const LegacySetting>;
extern const LegacySettings LegacyAlarmSettings, LegacyDeviceSettings, LegacyEncodingSettings, LegacyInterfaceSettings,
    LegacyNetworkSettings, LegacyOverlaySettings, LegacyRecordingSettings, LegacySerialSettings, LegacyServerSettings,
    LegacySystemSettings, LegacyVideoInputSettings;

// The caller's record, null when there is none.
template <class T> T* LegacyRecord(const Fields& f, const ProtocolFixParam& param) {
  if (param.Mode != 0) return nullptr;
  return static_cast<T*>(f.reading() ? param.ParseTarget : const_cast<void*>(param.PackSource));
}
template <class T, void (*map)(const Fields&, T&)> bool AsRecord(const Fields& f, const ProtocolFixParam& param) {
  T* record = LegacyRecord<T>(f, param);
  if (record) map(f, *record);
  return record;
}

template <void (*translate)(const LegacyText&)> bool AsText(const LegacyText& text, const ProtocolFixParam&) {
  translate(text);
  return true;
}

template <class T> void Switch(const Fields& f, T& on) {  // written as on only for 1
  if (f.writing()) f.store(on == 1);
  else if (!f.isNull()) on = f.asBool();
}
template <size_t N> void MapWhole(const Fields& f, Json::Name key, char (&text)[N]) {
  if (f.has(key)) f.whole(key, text);
}
template <size_t N, size_t Size> void MapWhole(const Fields& f, char (&texts)[N][Size], uint32_t count = N) {
  count = std::min(count, uint32_t(N));
  if (f.writing() && std::any_of(texts, texts + count, Fields::wasCut<Size>)) return;
  f.createList();
  for (uint32_t i = 0; i < count; ++i) f[int(i)].whole(texts[i]);
}
// At most the highest number of its type, which is not written, since it may stand for more.
template <Integer T> void MapCapped(const Fields& f, Json::Name key, T& number, int32_t unit = 1) {
  constexpr T Most = std::numeric_limits<T>::max();
  if (f.reading() && f.has(key)) number = T(std::clamp<int32_t>(f[key].asInt() / unit, 0, Most));
  if (f.writing() && number != Most) f[key].store(number * unit);
}

const LegacySetting* FindLegacySetting(const char* name);
bool TranslateSetting(const LegacySetting& setting, Json::Value& table, const ProtocolFixParam& param, bool toLegacy);

}  // namespace Quorin
