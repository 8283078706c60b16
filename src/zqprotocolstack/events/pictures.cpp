/*
 * Reads the description of the pictures and videos that come with events, and decrypts the
 * pictures. The Map for PictureNotificationHeader has to run first: it stores the offset, length
 * and digest of each picture, with which DecryptPictures finds, checks and decrypts them in the
 * payload. DecryptPictures then rewrites the list in the header so that it describes the decrypted
 * buffer. CopyRelatingVideos passes the header's videos on to the record of an event.
 */
#include "zqprotocolstack/events/pictures.h"

#include <algorithm>
#include <memory>

#include "Utils/base64.h"
#include "Utils/crypto_util.h"
#include "Utils/log.h"
#include "Utils/openssl_mgr.h"

namespace Quorin {

void Map(Fields f, NET_IMAGE_INFO_EX3& r) {
  f("Type", r.Type, ImageTypeNames);
  f("Offset", r.Offset);
  f("Length", r.Length);
  f("Path", r.Path);
  f("EncryptKey", r.EncryptKey);
  f("EncryptLKey", r.EncryptLKey);
  f("EncryptFlag", r.EncryptFlag);
  f("Width", r.Width);
  f("Height", r.Height);
}
static void Map(Fields f, RelatingVideoItem& r) { f("VideoPath", r.VideoPath); }

static void Map(Fields f, EventFileInfo& r) {
  MapDateTime(f["Time"], r.Time);
  // Set first because ifPresent leaves the member alone if the JSON has no count. Such a picture
  // is then a group of 1.
  r.CountInGroup = 1;
  f.ifPresent("CountInGroup", r.CountInGroup);
  f("IndexInGroup", r.IndexInGroup);
  f("GroupID", r.GroupID);
  f("Tag", r.Tag, AnyCase(",ATMBeforePaste,ATMAfterPaste"));
  f.natural("PictureType", r.PictureType, 255);
}

// Turns a list of names into bits, where the position of a name is its bit: Timing (1) and Event
// (4) give 2 + 16 = 18. A missing list gives 1, just as "*" does, but a list with only unknown
// names gives 0. Entries after the 32nd are ignored.
static uint32_t FlagsOf(Fields f) {
  if (f.isNull()) return 1;
  uint32_t flags = 0;
  for (uint32_t i = 0; i < std::min(f.size(), 32u); ++i) {
    int32_t bit;
    // Unknown names become 32 and are skipped by the test below, as shifting a 32-bit value by 32
    // is undefined.
    f[int(i)].name(bit, AnyCase("*,Timing,Manual,Marked,Event,Mosaic,Cutout,Task").readUnknownAs(32));
    if (bit < 32) flags |= 1u << bit;
  }
  return flags;
}

void Map(Fields f, PictureNotificationHeader& r) {
  f("Channel", r.Channel, -1);
  // Realtime is 0 here, so an unknown name needs a value outside the list, -1, to differ from it.
  f("Transfer", r.Transfer, AnyCase("Realtime,Offline,OfflineOver,OfflineBreak").readUnknownAs(-1));
  Map(f, r.FileInfo);
  f("Ack", r.Ack);
  f.exactly("PicID", r.PicID);
  f("EventUUID", r.EventUUID);
  Map(f["Resolution"][0], r.Resolution.Width);
  Map(f["Resolution"][1], r.Resolution.Height);
  r.Flags = FlagsOf(f["Flags"]);
  f("FilePath", r.FilePath);
  f("Repeat", r.Repeat);
  f("RecordFile", r.RecordFile);
  f("FTPPath", r.FTPPath);
  f("VideoPath", r.VideoPath);
  f("CameraID", r.CameraID);
  f("Image", r.Image, r.ImageNum);
  // A second pass over the same list, since the digests are stored beside Image and not in it. It
  // needs the ImageNum set by the line above, which must not exceed 32.
  for (int i = 0; i < r.ImageNum; ++i) f["Image"][i]("HMAC", r.HMAC[i]);
  f("RelatingVideoInfo", r.RelatingVideoInfo, r.RelatingVideoInfoNum);
}

// Without a header, `videos` and `count` stay untouched. Otherwise all 16 entries are copied,
// whatever the count, so only the first `count` of them have a meaning.
void CopyRelatingVideos(Fields f, RelatingVideoItem (&videos)[16], int32_t& count) {
  const PictureNotificationHeader* const header = EventOf(f).Header;
  if (!header) return;
  count = header->RelatingVideoInfoNum;
  std::copy(std::begin(header->RelatingVideoInfo), std::end(header->RelatingVideoInfo), videos);
}

void Map(Fields f, PictureEncryptInfo& r) {
  f("Algorithm", r.Algorithm, ",AES256-OFB,SM1-OFB,SM4-OFB");
  f("Key", r.Key);
  f("IV", r.IV);
}

// Allocates what Base64DecodeLen asks for, then cuts the string to the length that Base64Decode
// returns. As the string knows its length, zero bytes in a key do no harm.
static std::string Decoded(const char* base64) {
  std::string bytes(Base64DecodeLen(base64), 0);
  bytes.resize(Base64Decode(bytes.data(), base64));
  return bytes;
}

// `keyAndPicture` is the key, followed by the encrypted picture. `hmac` is the expected digest of both, in Base64.
static bool HasValidDigest(const std::string& keyAndPicture, bool usesSM, const char* hmac) {
  OpensslMgr& ssl = OpensslMgr::Instance();
  const EVP_MD* const md = usesSM ? ssl.EVP_sm3() : ssl.EVP_sha256();
  const int size = ssl.EVP_MD_size(md);
  // 64 bytes hold the longest digest of OpenSSL. In Base64 that would be 88 characters, which fit
  // into `text` below.
  uint8_t digest[64];
  unsigned length = 0;
  if (size <= 0) {
    LOG(LogError, "EVP_MD_size error.");
    return false;
  }
  if (ssl.EVP_Digest(keyAndPicture.data(), keyAndPicture.size(), digest, &length, md, nullptr) != 1 ||
      length != unsigned(size)) {
    LOG(LogInfo, "evp digest error");
    return false;
  }
  char text[100];
  Base64Encode(text, reinterpret_cast<const char*>(digest), size);
  if (!std::strcmp(text, hmac)) return true;
  LOG(LogError, "hash failed outData:%s, m_szHMAC : %s", text, hmac);
  return false;
}

void DecryptPictures(const void* payload, uint32_t length, const PictureEncryptInfo& info,
                     PictureNotificationHeader& header, std::string& decrypted) try {
  decrypted.clear();
  if (!length) return LOG(LogError, "m_nBinaryLen is 0");
  if (!payload) return LOG(LogError, "m_pBinaryData is NULL");
  const std::string key = Decoded(info.Key), iv = Decoded(info.IV);
  const bool usesSM = info.Algorithm >= 2;  // SM1 is treated like SM4
  // Pictures may overlap in the payload, so their total size may exceed its length. Limit it: a device could list the
  // whole payload 32 times.
  const uint64_t maxSize = std::min<uint64_t>(2 * uint64_t(length), UINT32_MAX);

  // The count starts again at 0 and grows with each picture that passes, so dropped pictures leave
  // no gaps.
  const int32_t sent = header.ImageNum;
  header.ImageNum = 0;
  for (int32_t i = 0; i < sent; ++i) {
    NET_IMAGE_INFO_EX3& image = header.Image[i];
    // The first test keeps the subtraction from wrapping, and there is no sum that could overflow.
    // With a payload of 100 bytes, offset 90 and length 20 fail because only 10 bytes remain.
    if (image.Offset > length || image.Length > length - image.Offset) continue;
    const std::string picture(static_cast<const char*>(payload) + image.Offset, image.Length);
    // `i` is the position in the list as sent. The digests don't move up with the pictures, so
    // after a drop HMAC and Image no longer match by index.
    if (!HasValidDigest(key + picture, usesSM, header.HMAC[i])) continue;
    const std::unique_ptr<CCryptoUtil> util(CreateCryptoUtil(usesSM, 1));
    util->SetKey(key);
    util->SetIV(iv);
    util->SetCipherMode(2);
    std::string out;
    // `decrypted` never grows beyond maxSize, so the subtraction can't wrap. For a payload of 1000
    // bytes the limit is 2000: after 1500 bytes, a picture of 501 is dropped.
    if (!util->DecryptRawEx(picture, out) || out.size() > maxSize - decrypted.size()) {
      LOG(LogError, "DecryptData failed");
      continue;
    }
    image.Offset = uint32_t(decrypted.size());
    image.Length = uint32_t(out.size());
    decrypted += out;
    // ImageNum is never greater than `i`, so this doesn't overwrite a picture that is still to be
    // read. If the second of 3 pictures fails, the third moves to index 1 and ImageNum ends at 2.
    header.Image[header.ImageNum++] = image;
  }
} catch (const std::exception&) { LOG(LogError, "NEW m_pDecryptBinaryData failed  size : %d", int(2 * length)); }

}  // namespace Quorin
