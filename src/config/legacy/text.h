// Translates between the JSON of devices and the legacy JSON of older applications, which has other names for some
// members, and numbers in place of booleans.
#pragma once
#include "Json/value.h"
#include "Mapping/fields.h"

namespace Quorin {

struct LegacyText {
  const Json::Value& from;
  Json::Value* to;  // may be null: then has() returns false, and target() must not be called
  bool toLegacy;
  bool whole = false;  // whether missing members are written, too: as null, false or 0

  // In these functions, `device` is the name of a member in the device's JSON, and `legacy` its name in legacy JSON.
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
  void flag(Json::Name device, Json::Name legacy) const {  // in legacy JSON, 1 is on and any other number off
    if (!has(device, legacy)) return;
    const Json::Value& on = source(device, legacy);
    target(device, legacy) = toLegacy ? Json::Value(int32_t(on.asBool())) : Json::Value(on.asInt() == 1);
  }
};

// If toLegacy is true, returns the code of a name, otherwise the name of a code. Returns null for an unknown name or
// code. The caller must pass `names` with the rule orMinusOne().
Json::Value TranslateName(const Json::Value& from, bool toLegacy, Names names);

}  // namespace Quorin
