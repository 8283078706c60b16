// Translates members between a device's settings and the JSON dialect of older callers, which has short names and
// writes switches as numbers.
#pragma once
#include "Json/value.h"
#include "Mapping/fields.h"

namespace Quorin {

struct LegacyText {
  const Json::Value& from;
  Json::Value* to;  // null when there is nothing to translate
  bool toLegacy;
  bool whole = false;  // what is not given is written too: as null, off or 0

  // Each member's name with the device, then the one in the older text.
  const Json::Value& source(Json::Name device, Json::Name legacy) const { return from[toLegacy ? device : legacy]; }
  Json::Value& target(Json::Name device, Json::Name legacy) const { return (*to)[toLegacy ? legacy : device]; }
  bool has(Json::Name device, Json::Name legacy) const { return to && (whole || !source(device, legacy).isNull()); }

  LegacyText in(Json::Name device, Json::Name legacy) const {
    return {source(device, legacy), has(device, legacy) ? &target(device, legacy) : nullptr, toLegacy, whole};
  }
  LegacyText in(Json::Name both) const { return in(both, both); }
  LegacyText at(int i) const {
    return {from[i], to && (whole || !from[i].isNull()) ? &(*to)[i] : nullptr, toLegacy, whole};
  }

  void copy(Json::Name device, Json::Name legacy) const {
    if (has(device, legacy)) target(device, legacy) = source(device, legacy);
  }
  void copy(Json::Name both) const { copy(both, both); }
  void integer(Json::Name device, Json::Name legacy) const {
    if (has(device, legacy)) target(device, legacy) = source(device, legacy).asInt();
  }
  void flag(Json::Name device, Json::Name legacy) const {  // the older text has it on only for 1
    if (!has(device, legacy)) return;
    const Json::Value& on = source(device, legacy);
    target(device, legacy) = toLegacy ? Json::Value(int32_t(on.asBool())) : Json::Value(on.asInt() == 1);
  }
};

// The number of a name for an older text, or the name of a number; null when there is none.
Json::Value TranslateName(const Json::Value& from, bool toLegacy, Names names);

}  // namespace Quorin
