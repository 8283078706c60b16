// The pictures and videos that come with events: their description in a notification, and how to decrypt the pictures.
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

// The data that all events of a notification share, such as the list of its pictures. Its Map only reads.
struct PictureNotificationHeader {
  int32_t Channel;  // -1 if missing
  // 0 real time, 1 offline, 2 offline transfer over, 3 offline transfer interrupted, -1 any other or missing.
  int32_t Transfer;
  EventFileInfo FileInfo;
  Bool Ack;
  int32_t PicID[2];
  char EventUUID[40];
  PictureSize Resolution;
  // Bits: 1 any, 2 timing, 4 manual, 8 marked, 16 event, 32 mosaic, 64 cutout, 128 task. The value is 1 if missing.
  uint32_t Flags;
  char FilePath[260];
  int32_t Repeat;
  char RecordFile[128], FTPPath[256], VideoPath[256], CameraID[64];
  int32_t ImageNum;
  NET_IMAGE_INFO_EX3 Image[32];
  // For each picture that the device sent: a digest of the key and the encrypted picture, in Base64.
  char HMAC[32][128];
  int32_t RelatingVideoInfoNum;
  RelatingVideoItem RelatingVideoInfo[16];
};
void Map(Fields f, PictureNotificationHeader& r);

// Copies the notification's list of videos to the event's record.
void CopyRelatingVideos(Fields f, RelatingVideoItem (&videos)[16], int32_t& count);

struct PictureEncryptInfo {
  int32_t Algorithm;       // 1 AES256, 2 SM1, 3 SM4
  char Key[128], IV[128];  // in Base64
};
void Map(Fields f, PictureEncryptInfo& r);

// Decrypts the pictures in `payload` (the binary data after the text of a notification), and stores them one after the
// other in `decrypted`. Sets their new offsets and lengths in `header`, and removes the pictures from it that are
// damaged or can't be decrypted. Without a payload, `header` stays as it is.
void DecryptPictures(const void* payload, uint32_t length, const PictureEncryptInfo& info,
                     PictureNotificationHeader& header, std::string& decrypted);

}  // namespace Quorin
