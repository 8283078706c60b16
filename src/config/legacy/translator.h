// Translates a device's settings to the two formats of older applications, and back: legacy records, which are structs,
// and legacy JSON (text.h). A string that is useless when it is cut, such as a password or the address of a server,
// reads as an empty string if it is too long for the record. Writing leaves out this string. If the string is in an
// array of strings, writing leaves out the whole array.
#pragma once
#include <algorithm>
#include <limits>
#include <span>

#include "Mapping/fields.h"
#include "config/legacy/text.h"

namespace Quorin {

struct ProtocolFixParam {
  int32_t Mode;  // 0 records, 1 legacy JSON
  char Reserved1[4];
  const char* Name;  // name of the setting; looking it up ignores case
  int32_t Channel;
  char Reserved2[4];
  const void* PackSource;  // the record or the legacy JSON to write
  uint32_t PackSourceSize;
  char Reserved3[4];
  // The record to read into, or a buffer with legacy JSON to change. Zero a new record first, since many members keep
  // their old values when the device doesn't send them.
  void* ParseTarget;
  uint32_t ParseTargetSize;
  int32_t VideoStandard;  // 0 PAL, 1 NTSC
  int32_t Variant;        // 0 or 1: which of the two records of "Locales" or "General" is meant
  char Reserved4[4];
  // The device's reply with its current settings. Writing "Locales" or "General" with Variant 1 starts from these
  // settings. In all other cases, CurrentText may be null.
  const char* CurrentText;
  char Reserved5[8];
};
static_assert(sizeof(ProtocolFixParam) == 80);

// The functions that translate a setting, both to read and to write it. They return false on failure.
struct LegacySetting {
  const char* name;
  bool (*translate)(const Fields& table, const ProtocolFixParam& param);  // null if the setting has no legacy record
  bool (*translateText)(const LegacyText& text,
                        const ProtocolFixParam& param) = nullptr;  // null if the setting has no legacy JSON
  const char* textName = nullptr;  // the setting's name in legacy JSON, if it has another one there
  bool readsAnyMode = false;       // whether any Mode except 0 means legacy JSON when reading
};
using LegacySettings = std::span<const LegacySetting>;
extern const LegacySettings LegacyAlarmSettings, LegacyDeviceSettings, LegacyEncodingSettings, LegacyInterfaceSettings,
    LegacyNetworkSettings, LegacyOverlaySettings, LegacyRecordingSettings, LegacySerialSettings, LegacyServerSettings,
    LegacySystemSettings, LegacyVideoInputSettings;

// Returns the caller's record. Returns null if the caller uses legacy JSON or provides no record.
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

// Converts a switch that the record holds as a number. Writing treats 1 as on, and any other number as off.
template <class T> void Switch(const Fields& f, T& on) {
  if (f.writing()) f.store(on == 1);
  else if (!f.isNull()) on = f.asBool();
}
// The MapWhole functions convert strings that are useless when they are cut, such as addresses. A string that is too
// long for the record reads as an empty one. Writing leaves out this string, or the whole list that contains it.
template <size_t N> void MapWhole(const Fields& f, Json::Name key, char (&text)[N]) {
  if (f.has(key)) f.wholeOrEmpty(key, text);
}
template <size_t N, size_t Size> void MapWhole(const Fields& f, char (&texts)[N][Size], uint32_t count = N) {
  count = std::min(count, uint32_t(N));
  if (f.writing() && std::any_of(texts, texts + count, Fields::wasCut<Size>)) return;
  f.createList();
  for (uint32_t i = 0; i < count; ++i) f[int(i)].wholeOrEmpty(texts[i]);
}
// Converts a 32-bit number that may be too large for the record. Such a number reads as the largest one of type T,
// which is not written. Reading divides the number by `unit`, and writing multiplies it.
template <Integer T> void MapCapped(const Fields& f, Json::Name key, T& number, int32_t unit = 1) {
  constexpr T Most = std::numeric_limits<T>::max();
  if (f.reading() && f.has(key)) number = T(std::clamp<int32_t>(f[key].asInt() / unit, 0, Most));
  if (f.writing() && number != Most) f[key].store(number * unit);
}

const LegacySetting* FindLegacySetting(const char* name);  // null for an unknown name
// If toLegacy is true, translates the device's table into the caller's record or legacy JSON. Otherwise translates that
// record or legacy JSON into the device's table. Returns false on failure.
bool TranslateSetting(const LegacySetting& setting, Json::Value& table, const ProtocolFixParam& param, bool toLegacy);

}  // namespace Quorin
