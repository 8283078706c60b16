// What a notification says of the pictures that come with its events, and the pictures themselves.
#pragma once
#include <string>

#include "zqprotocolstack/events/event.h"

namespace Quorin {

void Map(Fields f, NET_IMAGE_INFO_EX3& r);

struct RelatingVideoItem {
  char VideoPath[256];
  uint8_t Reserved[128];
};
static_assert(sizeof(RelatingVideoItem) == 384);

// Only for reading.
struct PictureNotificationHeader {
  int32_t Channel;   // -1 when there is none
  int32_t Transfer;  // 0 sent at once, 1 sent later, 2 the last of these, 3 the rest is missing; else -1
  EventFileInfo FileInfo;
  Bool Ack;
  int32_t PicID[2];
  char EventUUID[40];
  PictureSize Resolution;
  uint32_t Flags;  // bits: any, timing, manual, marked, event, mosaic, cutout, task
  char FilePath[260];
  int32_t Repeat;
  char RecordFile[128], FTPPath[256], VideoPath[256], CameraID[64];
  int32_t ImageNum;
  NET_IMAGE_INFO_EX3 Image[32];
  char HMAC[32][128];  // of each image
  int32_t RelatingVideoInfoNum;
  RelatingVideoItem RelatingVideoInfo[16];
};
void Map(Fields f, PictureNotificationHeader& r);

// The videos that came with an event.
void CopyRelatingVideos(Fields f, RelatingVideoItem (&videos)[16], int32_t& count);

struct PictureEncryptInfo {
  int32_t Algorithm;       // 1 AES256, 2 SM1, 3 SM4
  char Key[128], IV[128];  // in Base64
};
void Map(Fields f, PictureEncryptInfo& r);

// Checks and deciphers the pictures in the bytes behind a notification. The header keeps those that are sound, with
// their places among the deciphered ones.
void DecryptPictures(const void* payload, uint32_t length, const PictureEncryptInfo& info,
                     PictureNotificationHeader& header, std::string& deciphered);

}  // namespace Quorin
