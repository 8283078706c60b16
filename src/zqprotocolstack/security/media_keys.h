// The keys with which a device encrypts its video, and whether it supports that. Also records for sending an encrypted
// password and for reading its plain text.
#pragma once
#include "zqprotocolstack/request.h"

namespace Quorin {

inline constexpr Names MediaEncryptAlgorithmNames = ",AES256-OFB,SM4-OFB,SM1-OFB,SM4-CTR";

struct VKInfoBlock {
  uint8_t VKID[128], VK[128];
  int32_t Algorithm;  // code of MediaEncryptAlgorithmNames
  int32_t VKIDLength, VKLength;
  uint8_t Reserved1[8];
  uint8_t MACKey[48];
  int32_t MACKeyLength;
  uint32_t Scheme;
  uint8_t Reserved2[436];
};
static_assert(sizeof(VKInfoBlock) == 768);
// Only for reading. Returns false if VKID or VK is missing, or if VKID, VK or MACKey is too long for its array.
bool Map(Fields f, VKInfoBlock& r);

struct CurrentVKInfo {
  uint32_t dwSize;
  VKInfoBlock vkInfo;
  Bool HasPrevVkInfo;
  VKInfoBlock prevVkInfo;
};
static_assert(sizeof(CurrentVKInfo) == 1544);
// Only for reading. Returns false if vkInfo lacks VKID or VK, or if a VKID, VK or MACKey is too long for its array.
bool Map(Fields f, CurrentVKInfo& r);

struct CReqGetCurrentVK : NeedsNoResult<"MediaEncrypt.getCurrentVK", One<"channel">, CurrentVKInfo> {};
struct CReqDetachVK : Detach<"MediaEncrypt.detach", One<"proc">> {};

struct VKIdentifier {
  uint32_t dwSize;
  char VKID[129];
};
bool Map(Fields f, VKIdentifier& r);  // only for reading

struct MediaEncryptChannelRange {
  uint32_t dwSize;
  int32_t ChannelOffset, Count;
};
void Map(Fields f, MediaEncryptChannelRange& r);

struct MediaEncryptCapsEntry {
  Bool support;
  uint8_t Reserved[256];
};
static_assert(sizeof(MediaEncryptCapsEntry) == 260);
struct MediaEncryptCaps {
  uint32_t dwSize;
  uint32_t Reserved;
  MediaEncryptCapsEntry* caps;  // the caller's array, with `capacity` elements
  int32_t capacity;
  int32_t count;  // how many elements the device sent, even if that is more than the capacity
};
bool Map(Fields f, MediaEncryptCaps& r);  // only for reading; returns false if the pointer r.caps is null

struct PlainPasswordResult {
  uint32_t dwSize;
  char plainPasswd[129];
};
void Map(Fields f, PlainPasswordResult& r);
using EncryptedPassword = One<"encryptedPasswd", char*>;

}  // namespace Quorin
