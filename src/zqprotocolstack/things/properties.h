// The things that a device manages, their properties, and whether the device is connected. Things are IoT devices, such
// as valves and air switches.
#pragma once
#include "zqprotocolstack/request.h"

namespace Quorin {

struct NET_THINGS_INT_VALUE_INFO {
  int32_t value;
  uint8_t Reserved[32];
};

// A property of a thing. In the JSON, the property is a member of an object, and `name` is the name of this member.
template <int capacity, int reserved> struct ThingProperty {
  char name[64];
  char value[256];  // a number, boolean or string, such as "3.5" or "true"
  int32_t type;     // 1 number, 2 boolean, 3 string, 4 null or an array of integers, 0 any other
  int32_t count;
  NET_THINGS_INT_VALUE_INFO items[capacity];  // the array of integers
  uint8_t Reserved[reserved];
};
using NET_THINGS_PROPERTY_INFO = ThingProperty<128, 512>;
using NET_THINGS_NOTIFY_PROPERTY_INFO = ThingProperty<64, 1024>;
using NET_THINGS_HISTORY_PROPERTY_INFO = ThingProperty<64, 256>;

// Copies a number, boolean or string to `text`, and sets `type` (see ThingProperty). Returns false without changes for
// an array, an object or null.
bool ReadThingText(Fields f, char* text, size_t size, int32_t& type);
// Writes `text` as a number, boolean or string, depending on `type`. Returns false and writes nothing if `type` isn't 1
// to 3, or if `type` is 2 (boolean) and `text` is neither "true" nor "false".
bool WriteThingText(Fields f, const char* text, size_t size, int32_t type);
bool IsIntegerList(Fields f);  // whether the value is an array of 32-bit integers; null counts as an empty array

inline void Map(Fields f, NET_THINGS_INT_VALUE_INFO& r) { Map(f, r.value); }
// Reads the member `index` of `object` into `r`, or adds `r` to `object` as the member r.name. A property without a
// valid type isn't written. Returns false if WriteThingText returns false.
template <int capacity, int reserved> bool MapMember(Fields object, int index, ThingProperty<capacity, reserved>& r) {
  if (object.reading()) r = {};
  else if (r.type < 1 || r.type > 4) return true;
  const Fields f = object.memberAt(index, r.name);
  if (f.reading()) {
    if (ReadThingText(f, r.value, sizeof r.value, r.type)) return true;
    if (!IsIntegerList(f)) return true;
    r.type = 4;
  } else if (r.type != 4) {
    return WriteThingText(f, r.value, sizeof r.value, r.type);
  }
  f.createList();
  f.list(r.items, r.count);
  return true;
}
// Reads up to `capacity` members of `object` into the array `properties`, which may be null.
template <class Property> void ReadMembers(Fields object, Property* properties, int32_t capacity, int32_t& count) {
  const int32_t members = object.isObject() ? int32_t(object.size()) : 0;
  count = members < capacity ? members : capacity;
  if (!properties || capacity < 0) count = 0;
  for (int32_t i = 0; i < count; ++i) MapMember(object, i, properties[i]);
}

struct NET_THINGS_PROPERTY_NAME_INFO {
  char name[64];
  uint8_t Reserved[1024];
};

struct NET_IN_THINGS_GET {
  uint32_t dwSize;
  char ProductID[64], DeviceID[128];
  CountOrNone PropertiesNum;
  NET_THINGS_PROPERTY_NAME_INFO* Properties;  // the caller's array, with `PropertiesNum` elements
};
static_assert(sizeof(NET_IN_THINGS_GET) == 208);
void Map(Fields f, NET_IN_THINGS_GET& r);
struct NET_OUT_THINGS_GET {
  uint32_t dwSize;
  char ProductID[64], DeviceID[128];
  int32_t PropertiesNum, MaxPropertiesNum;
  NET_THINGS_PROPERTY_INFO* Properties;  // the caller's array, with `MaxPropertiesNum` elements
};
static_assert(sizeof(NET_OUT_THINGS_GET) == 216);
bool Map(Fields f, NET_OUT_THINGS_GET& r);
struct NET_IN_THINGS_SET {
  uint32_t dwSize;
  char ProductID[64], DeviceID[128];
  int32_t PropertiesNum;
  NET_THINGS_PROPERTY_INFO* Properties;  // the caller's array, with `PropertiesNum` elements
};
static_assert(sizeof(NET_IN_THINGS_SET) == 208);
bool Map(Fields f, NET_IN_THINGS_SET& r);

struct NET_IN_THINGS_GETDEVCAPS {
  uint32_t dwSize;
  char DeviceID[128];
};
static_assert(sizeof(NET_IN_THINGS_GETDEVCAPS) == 132);
void Map(Fields f, NET_IN_THINGS_GETDEVCAPS& r);
struct NET_OUT_THINGS_GETDEVCAPS {
  uint32_t dwSize;
  int32_t MaxCapsNum, CapsNum;
  NET_THINGS_PROPERTY_NAME_INFO* Caps;  // the caller's array, with `MaxCapsNum` elements
};
static_assert(sizeof(NET_OUT_THINGS_GETDEVCAPS) == 24);
bool Map(Fields f, NET_OUT_THINGS_GETDEVCAPS& r);

struct NET_THINGS_DEVICE_INFO {
  char DevID[128], DevClass[128];
  uint8_t Reserved[1024];
};
struct NET_OUT_THINGS_GETDEVLIST {
  uint32_t dwSize;
  int32_t MaxDevlistNum, DevlistNum;
  NET_THINGS_DEVICE_INFO* Devlist;  // the caller's array, with `MaxDevlistNum` elements
};
static_assert(sizeof(NET_OUT_THINGS_GETDEVLIST) == 24);
bool Map(Fields f, NET_OUT_THINGS_GETDEVLIST& r);
struct NET_OUT_THINGS_GETNETSTATE {
  uint32_t dwSize;
  int32_t ConnectState;  // 0 or 1; -1 any other or missing
};
static_assert(sizeof(NET_OUT_THINGS_GETNETSTATE) == 8);
void Map(Fields f, NET_OUT_THINGS_GETNETSTATE& r);

struct CReqThignsGetConfig : NeedsParams<"Things.get", NET_IN_THINGS_GET, NET_OUT_THINGS_GET> {};
struct CReqThignsSetConfig : Request<"Things.set", NET_IN_THINGS_SET> {};
struct CReqThignsGetDevCaps : NeedsParams<"Things.getDevCaps", NET_IN_THINGS_GETDEVCAPS, NET_OUT_THINGS_GETDEVCAPS> {};
struct CReqThignsGetDevList : NeedsParams<"Things.getDevlist", NoRecord, NET_OUT_THINGS_GETDEVLIST> {};
struct CReqThignsGetNetState : NeedsParams<"Things.getNetState", NoRecord, NET_OUT_THINGS_GETNETSTATE> {};

}  // namespace Quorin
