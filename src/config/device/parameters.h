// Parameters and replies of simple requests, such as a channel, a list of names, a text, a password or a state. The
// library has no request classes for these records; applications define their own classes (zqprotocolstack/request.h).
#pragma once
#include "Mapping/types.h"

namespace Quorin {

class Fields;

struct ContentText {
  uint32_t dwSize;
  char content[8192];
};
void Map(Fields f, ContentText& r);

struct TypeValue {
  uint32_t dwSize;
  uint32_t type;
};
void Map(Fields f, TypeValue& r);

struct PasswordAuth {
  uint32_t dwSize;
  char password[128];
};
void Map(Fields f, PasswordAuth& r);  // for writing only

struct TypedPasswordAuth {
  uint32_t dwSize;
  uint32_t type;
  char password[128];
};
void Map(Fields f, TypedPasswordAuth& r);  // for writing only

struct NameList {
  uint32_t dwSize;
  int32_t count;
  char names[32][32];
};
void Map(Fields f, NameList& r);

struct NameValueTable {
  uint32_t dwSize;
  int32_t count;
  struct Entry {
    char Name[32], Value[256];
    uint8_t Reserved[256];
  } table[32];
};
void Map(Fields f, NameValueTable& r);

struct ChannelNumber {
  uint32_t dwSize;
  int32_t Channel;
};
void Map(Fields f, ChannelNumber& r);

struct NumberField {
  uint32_t dwSize;
  uint32_t Number;
};
void Map(Fields f, NumberField& r);

struct ChannelList {
  uint32_t dwSize;
  CountOrNone count;
  int32_t channel[32];
};
void Map(Fields f, ChannelList& r);

struct LinkList {
  uint32_t dwSize;
  int32_t count, linkList[512];
};
void Map(Fields f, LinkList& r);

struct LinkListTable {
  uint32_t dwSize;
  int32_t count, counts[64];
  int32_t linkList[64][512];
};
void Map(Fields f, LinkListTable& r);  // for reading only

struct StateCode {
  uint32_t dwSize;
  int32_t State;  // 0 if the device sends 1; 1 if it sends 0 or nothing; 2 for any other number
};
void Map(Fields f, StateCode& r);  // for reading only

struct PatrolStatusEvent {
  uint32_t dwSize;
  int32_t Status;  // 1 begun, 2 ended, 3 failed
};
void Map(Fields f, PatrolStatusEvent& r);  // for writing only: writes a complete event with its code and action

struct SwitchStateList {
  uint32_t dwSize;
  int32_t count;
  int32_t Switch[16];  // 1 on, 2 off, 3 "OnFault"
};
bool Map(Fields f, SwitchStateList& r);  // for reading only; returns false if "state" is missing or no array

}  // namespace Quorin
