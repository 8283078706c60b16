// Names, texts and passwords that several questions to a device have in common.
#pragma once
#include <cstdint>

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
void Map(Fields f, PasswordAuth& r);  // only writes

struct TypedPasswordAuth {
  uint32_t dwSize;
  uint32_t type;
  char password[128];
};
void Map(Fields f, TypedPasswordAuth& r);  // only writes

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

}  // namespace Quorin
