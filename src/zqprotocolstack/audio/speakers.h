// Speakers on the channels of a device, programmes that speakers play, and digital speakers.
#pragma once
#include "zqprotocolstack/request.h"

namespace Quorin {

struct NET_IN_REMOTE_SPEAK_GET_CAPS {
  uint32_t dwSize;
  int32_t nChannelCount, nChannels[128];
};
void Map(Fields f, NET_IN_REMOTE_SPEAK_GET_CAPS& r);

struct NET_REMOTE_SPEAK_AUDIO_FORMAT {
  int32_t emFormat;  // 1 PCM, 2 ADPCM, 3 G.711a, 4 G.711Mu, 5 G.726, 6 G.729, 7 MPEG2, 8 AMR
  uint8_t Reserved[1020];
};
static_assert(sizeof(NET_REMOTE_SPEAK_AUDIO_FORMAT) == 1024);
struct NET_REMOTE_SPEAK_PLAY_PATH {
  char szPath[256];
  Bool bSupportUpload;
  int32_t nMaxFileUploadNum, nMaxUploadFileSize;
  uint8_t byReserved[756];
};
static_assert(sizeof(NET_REMOTE_SPEAK_PLAY_PATH) == 1024);
struct NET_REMOTE_SPEAK_CAPS {
  NET_REMOTE_SPEAK_AUDIO_FORMAT stuFormats[32];
  int32_t nFormatCount;
  int32_t nPlayPathCount;
  NET_REMOTE_SPEAK_PLAY_PATH stuPlayPaths[8];
  uint8_t byReserved[1032];
};
static_assert(sizeof(NET_REMOTE_SPEAK_CAPS) == 42000);
struct NET_OUT_REMOTE_SPEAK_GET_CAPS {
  uint32_t dwSize;
  int32_t nRetCount;
  NET_REMOTE_SPEAK_CAPS* pstuCaps;  // the caller's array, with `nMaxCount` elements; must not be null
  uint8_t byReserved[8];
  int32_t nMaxCount;
};
bool Map(Fields f, NET_OUT_REMOTE_SPEAK_GET_CAPS& r);

struct NET_IN_REMOTE_SPEAK_START_PLAY {
  uint32_t dwSize;
  uint32_t nChannel;
  char szPath[256];
};
static_assert(sizeof(NET_IN_REMOTE_SPEAK_START_PLAY) == 264);
void Map(Fields f, NET_IN_REMOTE_SPEAK_START_PLAY& r);
struct NET_OUT_REMOTE_SPEAK_START_PLAY {
  uint32_t dwSize;
  int32_t emStatus;  // 1 fine, 2 busy, 3 error, 4 no valid FTP server
};
void Map(Fields f, NET_OUT_REMOTE_SPEAK_START_PLAY& r);

struct NET_IN_REMOTE_SPEAK_STOP_PLAY {
  uint32_t dwSize;
  uint32_t nChannel;
};
void Map(Fields f, NET_IN_REMOTE_SPEAK_STOP_PLAY& r);

namespace RemoteSpeak {

struct GetCaps : NeedsNoResult<"RemoteSpeak.getCaps", CallersRecord<NET_IN_REMOTE_SPEAK_GET_CAPS>,
                               CallersRecord<NET_OUT_REMOTE_SPEAK_GET_CAPS>> {};
struct CStartPlay : Request<"RemoteSpeak.startPlay", NET_IN_REMOTE_SPEAK_START_PLAY, NET_OUT_REMOTE_SPEAK_START_PLAY> {
};
struct CStopPlay : Request<"RemoteSpeak.stopPlay", NET_IN_REMOTE_SPEAK_STOP_PLAY> {};

}  // namespace RemoteSpeak

struct NET_SPEAKER_PROGRAM_FILE {
  char szPath[256];
  uint32_t nID;
  uint8_t byReserved[1020];
};
static_assert(sizeof(NET_SPEAKER_PROGRAM_FILE) == 1280);
struct NET_IN_START_SPEAKER_PROGRAM_PLAY {
  uint32_t dwSize;
  int32_t nReserved;
  char szProgramID[32];
  int32_t nPlayTimes;
  uint32_t nFileCount;
  NET_SPEAKER_PROGRAM_FILE stuFiles[64];
  uint8_t byReserved[1024];
};
static_assert(sizeof(NET_IN_START_SPEAKER_PROGRAM_PLAY) == 82992);
void Map(Fields f, NET_IN_START_SPEAKER_PROGRAM_PLAY& r);

struct NET_OUT_START_SPEAKER_PROGRAM_PLAY {
  uint32_t dwSize;
  char szPlayID[32];
};
static_assert(sizeof(NET_OUT_START_SPEAKER_PROGRAM_PLAY) == 36);
void Map(Fields f, NET_OUT_START_SPEAKER_PROGRAM_PLAY& r);
struct NET_IN_STOP_SPEAKER_PROGRAM_PLAY {
  uint32_t dwSize;
  char szPlayID[32];
};
void Map(Fields f, NET_IN_STOP_SPEAKER_PROGRAM_PLAY& r);

struct NET_SPEAKER_PROGRAM_PLAY_STATE {
  char szPlayID[32], szStatus[16], szProgramID[32];
  int32_t nPlayTimes, nCurPlayCount;
  char szCurFileName[64];
  uint32_t nCurFileID;
  uint8_t byReserved[268];
};
static_assert(sizeof(NET_SPEAKER_PROGRAM_PLAY_STATE) == 424);
struct NET_SPEAKER_PROGRAM_PLAY_STATE_LIST {
  NET_SPEAKER_PROGRAM_PLAY_STATE stuStates[1024];
  int32_t nCount;
  uint8_t Reserved[1020];
};
static_assert(sizeof(NET_SPEAKER_PROGRAM_PLAY_STATE_LIST) == 435200);
void Map(Fields f, NET_SPEAKER_PROGRAM_PLAY_STATE_LIST& r);

struct CReqStartSpeakerProgramManagerPlay
    : Request<"SpeakerProgramManager.startPlay", NET_IN_START_SPEAKER_PROGRAM_PLAY,
              NET_OUT_START_SPEAKER_PROGRAM_PLAY> {};
struct CReqStopSpeakerProgramManagerPlay : Request<"SpeakerProgramManager.stopPlay", NET_IN_STOP_SPEAKER_PROGRAM_PLAY> {
};
struct CReqAttachSpeakerProgramManagerPlayState
    : Attach<"SpeakerProgramManager.attachPlayState", "client.notifyIPSProgramPlayState",
             NET_SPEAKER_PROGRAM_PLAY_STATE_LIST> {};
struct CReqDetachSpeakerProgramManagerPlayState : Detach<"SpeakerProgramManager.detachPlayState"> {};

// ---- digital speakers ----

struct NET_IN_DIGITAL_SPEAKER_VOLUME {
  uint32_t dwSize, nId, nVolume;
};
static_assert(sizeof(NET_IN_DIGITAL_SPEAKER_VOLUME) == 12);
void Map(Fields f, NET_IN_DIGITAL_SPEAKER_VOLUME& r);
struct NET_IN_DIGITAL_SPEAKER_AMPLIFIER {
  uint32_t dwSize, nId;
  Bool bEnable;
};
static_assert(sizeof(NET_IN_DIGITAL_SPEAKER_AMPLIFIER) == 12);
void Map(Fields f, NET_IN_DIGITAL_SPEAKER_AMPLIFIER& r);

struct CReqDigitalSpeakerReboot : Order<"DigitalSpeaker.reboot", One<"Id", uint32_t>> {};
struct CReqDigitalSpeakerSetVolume : Order<"DigitalSpeaker.setVolume", NET_IN_DIGITAL_SPEAKER_VOLUME> {};
struct CReqDigitalSpeakerSetAmp : Order<"DigitalSpeaker.setAmp", NET_IN_DIGITAL_SPEAKER_AMPLIFIER> {};

}  // namespace Quorin
