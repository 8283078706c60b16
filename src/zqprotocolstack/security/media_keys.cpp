/*
 * Reads media keys and encryption support from JSON. The key blocks are decoded into a zeroed
 * local record, which replaces the caller's only after all parts succeeded, so a failure leaves
 * the old keys intact. ReadBytes is for required parts and ReadIfPresent for optional ones.
 */
#include "zqprotocolstack/security/media_keys.h"

#include <algorithm>

#include "Mapping/binary.h"

namespace Quorin {

template <size_t N> static bool ReadBytes(Fields f, uint8_t (&bytes)[N], int32_t& length) {
  return GetJsonBase64Binary(f, bytes, N, length);
}
// Anything but a string counts as absent and succeeds, leaving the length as it was; a string that
// can't be decoded fails.
template <size_t N> static bool ReadIfPresent(Fields f, uint8_t (&bytes)[N], int32_t& length) {
  return !f.isString() || ReadBytes(f, bytes, length);
}
static void ReadAlgorithm(Fields f, VKInfoBlock& r) {
  f("Algorithm", r.Algorithm, MediaEncryptAlgorithmNames);
  f("Scheme", r.Scheme);
}

bool Map(Fields f, VKInfoBlock& r) {
  VKInfoBlock read = {};
  if (!ReadBytes(f["VKID"], read.VKID, read.VKIDLength) || !ReadBytes(f["VK"], read.VK, read.VKLength) ||
      !ReadIfPresent(f["MACKey"], read.MACKey, read.MACKeyLength))
    return false;
  ReadAlgorithm(f, read);
  r = read;
  return true;
}

bool Map(Fields f, CurrentVKInfo& r) {
  // The final assignment overwrites the whole record, so the caller's dwSize must be carried over.
  CurrentVKInfo read = {.dwSize = r.dwSize};
  const Fields previous = f["prevVkInfo"];
  VKInfoBlock& old = read.prevVkInfo;
  if (!Map(f["vkInfo"], read.vkInfo) || !ReadIfPresent(previous["VKID"], old.VKID, old.VKIDLength) ||
      !ReadIfPresent(previous["VK"], old.VK, old.VKLength) ||
      !ReadIfPresent(previous["MACKey"], old.MACKey, old.MACKeyLength))
    return false;
  // Depends on the VKID alone: a previous block with only a VK is read but not reported as
  // present.
  read.HasPrevVkInfo = previous["VKID"].isString();
  ReadAlgorithm(previous, old);
  r = read;
  return true;
}

bool Map(Fields f, VKIdentifier& r) {
  int32_t length;
  // One byte is held back so that the terminating zero fits even after the longest identifier.
  if (!GetJsonBase64Binary(f["VKID"], r.VKID, sizeof r.VKID - 1, length)) return false;
  r.VKID[length] = 0;
  return true;
}

void Map(Fields f, MediaEncryptChannelRange& r) {
  f("ChannelOffset", r.ChannelOffset);
  f("Count", r.Count);
}

bool Map(Fields f, MediaEncryptCaps& r) {
  f.preserve(r.caps, r.capacity);
  const Fields caps = f["caps"];
  if (!r.caps) return false;
  // Holds the number reported, not the number stored: with 10 items and a capacity of 4, count is
  // 10 and four entries are filled.
  r.count = int32_t(caps.size());
  for (int32_t i = 0; i < std::min(r.count, r.capacity); ++i) r.caps[i].support = caps[i]["support"].asUInt() == 1;
  return true;
}

void Map(Fields f, PlainPasswordResult& r) { f("plainPasswd", r.plainPasswd); }

}  // namespace Quorin
