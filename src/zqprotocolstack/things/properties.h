// Things that a device serves: which there are, and their properties.
#pragma once
#include "zqprotocolstack/request.h"

namespace Quorin {

struct NET_THINGS_INT_VALUE_INFO {
  int32_t value;
  uint8_t Reserved[32];
};

// A property with its value: 1 a number, 2 a boolean, 3 a text, 4 a list of integers, 0 none of these. All but the
// lists are kept as texts. Devices send an object with the property as its only member.
template <int room, int reserved> struct ThingProperty {
  char name[64], value[256];
  int32_t type;
  int32_t count;
  NET_THINGS_INT_VALUE_INFO items[room];
  uint8_t Reserved[reserved];
};
using NET_THINGS_PROPERTY_INFO = ThingProperty<128, 512>;
using NET_THINGS_NOTIFY_PROPERTY_INFO = ThingProperty<64, 1024>;
using NET_THINGS_HISTORY_PROPERTY_INFO = ThingProperty<64, 256>;

// A value other than a list; false, and nothing changes, for one that is none.
bool ReadThingText(Fields f, char* text, size_t size, int32_t& type);
bool WriteThingText(Fields f, const char* text, size_t size, int32_t type);
bool IsIntegerList(Fields f);  // which a property can hold; null is an empty one

inline void Map(Fields f, NET_THINGS_INT_VALUE_INFO& r) { Map(f, r.value); }
// The member of an object by its place, or by its name when writing; false for a value that can't be sent.
template <int room, int reserved> bool MapMember(Fields object, int place, ThingProperty<room, reserved>& r) {
  if (object.reading()) r = {};
  else if (r.type < 1 || r.type > 4) return true;
  const Fields f = object.named(place, r.name);
  if (f.writing() && r.type != 4) return WriteThingText(f, r.value, sizeof r.value, r.type);
  if (f.reading() && (ReadThingText(f, r.value, sizeof r.value, r.type) || !IsIntegerList(f))) return true;
  if (f.reading()) r.type = 4;
  f.createList();
  f.list(r.items, r.count);
  return true;
}
// All members of an object, as many as there is room for.
template <class Property> void ReadMembers(Fields object, Property* properties, int32_t room, int32_t& count) {
  const int32_t members = object.isObject() ? int32_t(object.size()) : 0;
  count = !properties || room < 0 ? 0 : members < room ? members : room;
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
  NET_THINGS_PROPERTY_NAME_INFO* Properties;  // the caller's, as all arrays here
};
static_assert(sizeof(NET_IN_THINGS_GET) == 208);
void Map(Fields f, NET_IN_THINGS_GET& r);
struct NET_OUT_THINGS_GET {
  uint32_t dwSize;
  char ProductID[64], DeviceID[128];
  int32_t PropertiesNum, MaxPropertiesNum;
  NET_THINGS_PROPERTY_INFO* Properties;
};
static_assert(sizeof(NET_OUT_THINGS_GET) == 216);
bool Map(Fields f, NET_OUT_THINGS_GET& r);
struct NET_IN_THINGS_SET {
  uint32_t dwSize;
  char ProductID[64], DeviceID[128];
  int32_t PropertiesNum;
  NET_THINGS_PROPERTY_INFO* Properties;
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
  NET_THINGS_PROPERTY_NAME_INFO* Caps;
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
  NET_THINGS_DEVICE_INFO* Devlist;
};
static_assert(sizeof(NET_OUT_THINGS_GETDEVLIST) == 24);
bool Map(Fields f, NET_OUT_THINGS_GETDEVLIST& r);
struct NET_OUT_THINGS_GETNETSTATE {
  uint32_t dwSize;
  int32_t ConnectState;  // 0 or 1, -1 when not told
};
static_assert(sizeof(NET_OUT_THINGS_GETNETSTATE) == 8);
void Map(Fields f, NET_OUT_THINGS_GETNETSTATE& r);

struct CReqThignsGetConfig : NeedsParams<"Things.get", NET_IN_THINGS_GET, NET_OUT_THINGS_GET> {};
struct CReqThignsSetConfig : Request<"Things.set", NET_IN_THINGS_SET> {};
struct CReqThignsGetDevCaps : NeedsParams<"Things.getDevCaps", NET_IN_THINGS_GETDEVCAPS, NET_OUT_THINGS_GETDEVCAPS> {};
struct CReqThignsGetDevList : NeedsParams<"Things.getDevlist", NoRecord, NET_OUT_THINGS_GETDEVLIST> {};
struct CReqThignsGetNetState : NeedsParams<"Things.getNetState", NoRecord, NET_OUT_THINGS_GETNETSTATE> {};

}  // namespace Quorin
