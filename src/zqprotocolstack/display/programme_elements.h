// The elements that an information screen plays in the windows of a programme: videos, pictures, texts, the video of
// other devices, PDF documents and sound. Each can have up to four notes, and a plain element shows only notes.
#pragma once
#include "Mapping/fields.h"
#include "Mapping/points.h"

namespace Quorin {

struct NET_PROGRAMME_TEXT_INFO {
  char Content[512];
  uint32_t FontSize;
  Color FontColor;
  char FontStyle[32];
  double LineHeight;
  int32_t TextHoriAlign, TextVertAlign;  // the number in the JSON (0 to 2) plus 1; 1 if missing, 0 if invalid
  uint32_t PlayTime, PlayCount, StayTime;
  int32_t EnterStyle, ExitStyle;  // the number in the JSON (0 to 4) plus 1; 1 if missing, 0 if invalid
  uint8_t Reserved[128];
};
static_assert(sizeof(NET_PROGRAMME_TEXT_INFO) == 736);
void Map(Fields f, NET_PROGRAMME_TEXT_INFO& r);

struct NET_ELEMENT_NOTE_INFO {
  Bool Enable;
  NET_PROGRAMME_TEXT_INFO NoteInfo;
  Rect NoteRect;
  uint8_t Reserved[128];
};
static_assert(sizeof(NET_ELEMENT_NOTE_INFO) == 888);
void Map(Fields f, NET_ELEMENT_NOTE_INFO& r);

struct NET_VIDEO_ELEMENT_INFO {
  char Name[64];
  Bool FillerState;
  char Path[128];
  uint32_t PlayCount;
  int32_t NoteNum;
  NET_ELEMENT_NOTE_INFO Note[4];
  uint8_t Reserved[128];
};
struct NET_PICTURE_ELEMENT_INFO {
  char Name[64];
  Bool FillerState;
  char Path[128];
  uint32_t PlayTime, PlayCount, Diaphaneity, StayTime;
  int32_t EnterStyle, ExitStyle;  // the number in the JSON (0 to 4) plus 1; 1 if missing, 0 if invalid
  int32_t NoteNum;
  NET_ELEMENT_NOTE_INFO Note[4];
  int32_t PictureType;  // 0 or 1, -1 any other or missing
  uint8_t Reserved[124];
};
struct NET_TEXT_ELEMENT_INFO {
  char Name[64];
  Bool FillerState;
  NET_PROGRAMME_TEXT_INFO Text;
  int32_t NoteNum;
  NET_ELEMENT_NOTE_INFO Note[4];
  uint8_t Reserved[128];
};
struct NET_PLAIN_ELEMENT_INFO {  // an element that shows only notes
  char Name[64];
  Bool FillerState;
  int32_t NoteNum;
  NET_ELEMENT_NOTE_INFO Note[4];
  uint8_t Reserved[128];
};
struct NET_ELEMENT_OSD_INFO {
  Bool Enable;
  Color FontColor, BackColor;
  uint32_t FontSize;
  char Content[512];
  uint8_t Reserved[1024];
};
struct NET_DEVICE_ELEMENT_INFO {
  char Name[64];
  Bool FillerState;
  char UserName[32], Password[32], IP[40];
  uint32_t Port, Channel;
  int32_t CaptureType;  // the number in the JSON (0 or 1) plus 1; 1 if missing, 0 if invalid
  uint32_t PlayTime;
  int32_t NoteNum;
  NET_ELEMENT_NOTE_INFO Note[4];
  NET_ELEMENT_OSD_INFO* OSD;  // null if missing; owned by the request that reads it (zqprotocolstack/request.h)
  uint8_t Reserved[128];
};
struct NET_PDF_ELEMENT_INFO {
  char Name[64];
  Bool FillerState;
  char Path[128];
  uint32_t PlayTime, PlayCount, StayTime;
  int32_t EnterStyle, ExitStyle;  // the number in the JSON (0 to 4) plus 1; 1 if missing, 0 if invalid
  int32_t NoteNum;
  NET_ELEMENT_NOTE_INFO Note[4];
  uint8_t Reserved[1024];
};
struct NET_AUDIO_ELEMENT_INFO {
  char Name[64];
  Bool FillerState;
  char Path[128];
  uint32_t PlayCount;
  int32_t NoteNum;
  NET_ELEMENT_NOTE_INFO Note[4];
  uint8_t Reserved[1024];
};
static_assert(sizeof(NET_VIDEO_ELEMENT_INFO) == 3888 && sizeof(NET_PICTURE_ELEMENT_INFO) == 3904);
static_assert(sizeof(NET_TEXT_ELEMENT_INFO) == 4496 && sizeof(NET_PLAIN_ELEMENT_INFO) == 3752);
static_assert(sizeof(NET_DEVICE_ELEMENT_INFO) == 3880 && sizeof(NET_ELEMENT_OSD_INFO) == 1576);
static_assert(sizeof(NET_PDF_ELEMENT_INFO) == 4800 && sizeof(NET_AUDIO_ELEMENT_INFO) == 4784);
void Map(Fields f, NET_VIDEO_ELEMENT_INFO& r);
void Map(Fields f, NET_PICTURE_ELEMENT_INFO& r);
void Map(Fields f, NET_TEXT_ELEMENT_INFO& r);
void Map(Fields f, NET_PLAIN_ELEMENT_INFO& r);
void Map(Fields f, NET_DEVICE_ELEMENT_INFO& r);
void Map(Fields f, NET_PDF_ELEMENT_INFO& r);
void Map(Fields f, NET_AUDIO_ELEMENT_INFO& r);

// The caller's buffer contains the elements of a window one after the other, without padding. Each element begins with
// this header, and the record for its type follows.
struct ElementHeader {
  // 1 video, 2 picture, 3 text, 4 plain, 5 device; in a NET_PROGRAMME_WINDOW_INFO_EX also 6 PDF, 7 audio. After any
  // other type no record follows. A missing type reads as 1, an invalid one as 0.
  int32_t type;
  uint8_t Reserved[128];
};
// Reads or writes the elements before the first one that doesn't fit completely into the buffer. Types above `lastType`
// are treated as unknown.
void MapElements(Fields f, char* buffer, uint64_t bufferSize, int32_t& count, int32_t lastType);

}  // namespace Quorin
