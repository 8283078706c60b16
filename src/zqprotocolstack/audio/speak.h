// Requests that play announcements on a device, change its list of audio files, and open talk channels, through which
// the caller sends audio data to the device.
#pragma once
#include "zqprotocolstack/request.h"

namespace Quorin {

inline constexpr Names TalkAudioCompressionNames =
    ",PCM,G.711A,AMR,G.711Mu,G.726,G.723.53,G.723.63,AAC,OGG,G.729,MPEG2,MPEG2-Layer2,G.722.1,,,,,,,,ADPCM,MP3";

struct NET_IN_SPEAK_SELECT_PLAY {
  uint32_t dwSize;
  const char* pszPath;  // if null, Serialize returns null
  uint32_t dwTypeMask;  // bit 0 "MicOut", bit 1 "Speaker"
};
static_assert(sizeof(NET_IN_SPEAK_SELECT_PLAY) == 24);
bool Map(Fields f, NET_IN_SPEAK_SELECT_PLAY& r);

struct NET_SPEAK_PLAY_ITEM {
  uint32_t dwSize;
  int32_t emType;  // 1 phrase, 2 file, 3 plate number, 4 money, 5 date, 6 time, 7 empty
  char szDetail[128];
  int32_t nTimes;
  int32_t emNice;  // the priority: 1 front, 2 back, 3 emergency
  char szPlayID[16];
  uint32_t nDuration;
};
static_assert(sizeof(NET_SPEAK_PLAY_ITEM) == 164);
struct NET_IN_SPEAK_START_PLAY_EX {
  uint32_t dwSize;
  uint32_t nCount;
  NET_SPEAK_PLAY_ITEM stuItems[16];
  uint32_t nListRepeatTimes;  // 0 is not written
};
static_assert(sizeof(NET_IN_SPEAK_START_PLAY_EX) == 2636);
void Map(Fields f, NET_IN_SPEAK_START_PLAY_EX& r);

struct SpeakStatus {
  char szStatus[128];  // "OK" if missing
};
void Map(Fields f, SpeakStatus& r);

struct NET_SPEAK_FILE_INFO {
  uint32_t dwSize;
  char szPath[260];
  int32_t emAction;  // 0 update, 1 add, 2 delete
  ExactBool nSaveFlag;
};
static_assert(sizeof(NET_SPEAK_FILE_INFO) == 272);
struct NET_IN_SPEAK_UPDATE_FILES {
  uint32_t dwSize;
  uint32_t nCount;
  NET_SPEAK_FILE_INFO stuFiles[32];
};
static_assert(sizeof(NET_IN_SPEAK_UPDATE_FILES) == 8712);
void Map(Fields f, NET_IN_SPEAK_UPDATE_FILES& r);

struct NET_IN_START_TALK_CHANNEL {
  uint32_t dwSize;
  CountOrNone nChannelCount;
  int32_t nChannels[32];
  uint8_t byReserved[16];
};
static_assert(sizeof(NET_IN_START_TALK_CHANNEL) == 152);
void Map(Fields f, NET_IN_START_TALK_CHANNEL& r);
struct NET_OUT_START_TALK_CHANNEL {
  uint32_t dwSize;
  int32_t nToken;
  // The format in which the device expects the audio data. emCompression: code of TalkAudioCompressionNames.
  int32_t nFrequency, nDepth, emCompression;
};
static_assert(sizeof(NET_OUT_START_TALK_CHANNEL) == 20);
void Map(Fields f, NET_OUT_START_TALK_CHANNEL& r);

struct CReqSpeakInstance : Instance<"speak.factory.instance"> {};
struct CReqSpeakDestroy : Order<"speak.destroy"> {};
struct CReqSpeakSelectPlay : Order<"speak.selectPlay", NET_IN_SPEAK_SELECT_PLAY> {};
struct CReqSpeakStartPlay : ReadsRefusals<"speak.startPlay", One<"path", char[260]>, SpeakStatus> {};
struct CReqSpeakStartPlayEx : ReadsRefusals<"speak.startPlayEx", NET_IN_SPEAK_START_PLAY_EX, SpeakStatus> {};
struct CReqSpeakStopPlay : Order<"speak.stopPlay"> {
  explicit CReqSpeakStopPlay(int extended = 0) {
    if (extended) m_pMethod = "speak.stopPlayEx";
  }
};
struct CReqSpeakUpdateFiles : Order<"speak.updateFiles", NET_IN_SPEAK_UPDATE_FILES> {};
struct CReqStartChannel : Request<"speak.startChannel", NET_IN_START_TALK_CHANNEL, NET_OUT_START_TALK_CHANNEL> {};
// The text from Serialize doesn't contain the audio data. The caller must send the data along with the text.
struct CReqTalkChannelSendData : Order<"speak.sendChannel", One<"token">> {};
struct CReqStopTalkChannel : Order<"speak.stopChannel", One<"token">> {};

}  // namespace Quorin
