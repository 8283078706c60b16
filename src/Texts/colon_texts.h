// Reads and writes settings that devices keep as strings of fields with "::" between them. In the list of DDNS servers,
// "::" stands between the items, and "&&" between the fields of an item.
#pragma once
#include "Mapping/types.h"

namespace Quorin {

struct DdnsServerItem {
  int32_t id;
  ExactBool Enable;
  char Protocol[32];
  char Address[256];
  int32_t Port;
  char HostName[256];
  char UserName[64];
  char Password[32];
  char Name[32];
  int32_t KeepAlive;
  uint8_t DefaultHostNameEnable;  // 1 when the default host name is in use
  char DefaultHostName[60];
  char reserved[3];
  char EmailAddress[64];
  char reserved2[128];
};
static_assert(sizeof(DdnsServerItem) == 944);

struct DdnsServerList {
  uint32_t dwSize;
  int32_t count;
  DdnsServerItem items[10];
};
static_assert(sizeof(DdnsServerList) == 9448);

// Flags for the optional fields of a DDNS server. ParseDdnsServerItem sets `flags` to the flags of the fields that the
// text has. ParseDdnsServerList only adds flags, so the caller must set `flags` to 0 first. The Packet functions write
// the optional fields whose flags the caller passes, and the optional fields before them.
enum : uint32_t { DdnsKeepAlive = 8, DdnsEmailAddress = 0x10, DdnsDefaultHostName = 0x20 };

struct DoubleColonRecord {
  uint32_t dwSize;
  Bool Enable;
  int32_t Number1;
  char ShortText[16];
  int32_t Number2, Number3;
  char LongText1[128], LongText2[128];
  char TailText[48];
};
static_assert(sizeof(DoubleColonRecord) == 340);

struct PriorityModeRecord {
  uint32_t dwSize;
  Bool Enable;
  int32_t Mode;  // 0 picture quality first, 1 fluency first, 2 automatic; unchanged if missing or unknown
};

struct EnableFlagRecord {
  uint32_t dwSize;
  Bool Enable;
};

// All functions return 0, or a number below 0 on failure. The Packet functions write no terminator. They fail if a
// value contains a separator of the string, and may fail if a value ends in ":" or "&". out must have 1,024 bytes,
// except in PacketDdnsServerList.
int32_t ParseDdnsServerList(const char* text, int32_t length, DdnsServerList* list, uint32_t* flags);
int32_t ParseDdnsServerItem(const char* text, int32_t length, DdnsServerItem* item, uint32_t* flags);
// The caller sets outSize to the size of out; outSize receives the length of the string. out needs room for a "::"
// behind each item, also behind the last one. Fails if the string for an item has more than 400 characters.
int32_t PacketDdnsServerList(const DdnsServerList* list, char* out, int32_t* outSize, uint32_t flags);
int32_t PacketDdnsServerItem(const DdnsServerItem* item, char* out, int32_t* outLength, uint32_t flags);

int32_t ParseDoubleColonRecord(const char* text, int32_t length, DoubleColonRecord* record);
int32_t PacketDoubleColonRecord(const DoubleColonRecord* record, char* out, int32_t* outLength);
int32_t ParsePriorityMode(const char* text, int32_t length, PriorityModeRecord* record);
int32_t PacketPriorityMode(const PriorityModeRecord* record, char* out, int32_t* outLength);
int32_t ParseEnableFlagText(const char* text, int32_t length, EnableFlagRecord* record);
int32_t PacketEnableFlagText(const EnableFlagRecord* record, char* out, int32_t* outLength);

}  // namespace Quorin
