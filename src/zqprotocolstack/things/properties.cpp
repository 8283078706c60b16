#include "zqprotocolstack/things/properties.h"

#include <charconv>
#include <cstdio>
#include <cstdlib>
#include <string>

namespace Quorin {

bool ReadThingText(Fields f, char* text, size_t size, int32_t& type) {
  if (f.isBool()) {
    type = 2;
    std::snprintf(text, size, "%s", f.asBool() ? "true" : "false");
  } else if (f.isString()) {
    type = 3;
    MapText(f, text, size);
  } else if (f.isInt()) {
    type = 1;
    std::snprintf(text, size, "%lld", static_cast<long long>(f.asInt64()));
  } else if (!f.isArray() && !f.isObject()) {
    type = 1;
    *std::to_chars(text, text + size - 1, f.asDouble()).ptr = 0;
  } else {
    return false;
  }
  return true;
}
bool WriteThingText(Fields f, const char* field, size_t size, int32_t type) {
  const std::string text(field, strnlen(field, size));
  if (type == 1) {
    char* end;
    const int64_t whole = std::strtoll(text.c_str(), &end, 10);
    if (*end) f.store(std::strtod(text.c_str(), nullptr));  // `text` isn't an integer
    else f.store(whole);
  } else if (type == 2) {
    if (text != "true" && text != "false") return false;
    f.store(text == "true");
  } else if (type == 3) {
    f.store(text.c_str());
  } else {
    return false;
  }
  return true;
}

bool IsIntegerList(Fields f) {
  char text[32];
  for (int i = 0, type = 0; f.isArray() && i < int(f.size()); ++i)
    if (!ReadThingText(f[i], text, sizeof text, type) || type != 1 || f[i].asDouble() != f[i].asInt()) return false;
  return f.isArray();
}

static void Map(Fields f, NET_THINGS_PROPERTY_NAME_INFO& r) { Map(f, r.name); }
// The device sends an object for each property. If an object has several members, the record gets only one of them.
static void Map(Fields f, NET_THINGS_PROPERTY_INFO& r) {
  for (uint32_t i = 0; f.isObject() && i < f.size(); ++i) MapMember(f, int(i), r);
}

void Map(Fields f, NET_IN_THINGS_GET& r) {
  f("DeviceID", r.DeviceID);
  f("ProductID", r.ProductID);
  f("Properties", r.Properties, r.PropertiesNum);
}
bool Map(Fields f, NET_OUT_THINGS_GET& r) {
  f("DeviceID", r.DeviceID);
  f("ProductID", r.ProductID);
  f.callersArray("Properties", r.Properties, r.MaxPropertiesNum, r.PropertiesNum);
  return f["Properties"].isArray();
}
bool Map(Fields f, NET_IN_THINGS_SET& r) {
  const Fields properties = f["Properties"];
  f("DeviceID", r.DeviceID);
  f("ProductID", r.ProductID);
  properties.create();
  for (int32_t i = 0; r.Properties && i < r.PropertiesNum; ++i)
    if (!MapMember(properties[i], 0, r.Properties[i])) return false;
  return true;
}

void Map(Fields f, NET_IN_THINGS_GETDEVCAPS& r) { f("DeviceID", r.DeviceID); }
bool Map(Fields f, NET_OUT_THINGS_GETDEVCAPS& r) {
  f.callersArray("Caps", r.Caps, r.MaxCapsNum, r.CapsNum);
  return f["Caps"].isArray();
}

static void Map(Fields f, NET_THINGS_DEVICE_INFO& r) {
  f("DevID", r.DevID);
  f("DevClass", r.DevClass);
}
bool Map(Fields f, NET_OUT_THINGS_GETDEVLIST& r) {
  f.callersArray("Devlist", r.Devlist, r.MaxDevlistNum, r.DevlistNum);
  return f["Devlist"].isArray();
}
void Map(Fields f, NET_OUT_THINGS_GETNETSTATE& r) { f["Info"].inRange("ConnectState", r.ConnectState, 0, 1, -1); }

}  // namespace Quorin
