#include "zqprotocolstack/audio/speakers.h"

namespace Quorin {

void Map(Fields f, NET_IN_REMOTE_SPEAK_GET_CAPS& r) { f("Channels", r.nChannels, r.nChannelCount); }

static void Map(Fields f, NET_REMOTE_SPEAK_AUDIO_FORMAT& r) {
  f("Format", r.emFormat, ",PCM,ADPCM,G.711a,G.711Mu,G.726,G.729,MPEG2,AMR");
}
static void Map(Fields f, NET_REMOTE_SPEAK_PLAY_PATH& r) {
  f("Path", r.szPath);
  f("SupportUpload", r.bSupportUpload);
  f("MaxFileUploadNum", r.nMaxFileUploadNum);
  f("MaxUploadFileSize", r.nMaxUploadFileSize);
}
static void Map(Fields f, NET_REMOTE_SPEAK_CAPS& r) {
  f("SupportedAudioFormat", r.stuFormats, r.nFormatCount);
  f("AudioPlayPath", r.stuPlayPaths, r.nPlayPathCount);
}
bool Map(Fields f, NET_OUT_REMOTE_SPEAK_GET_CAPS& r) {
  f.callersArray("Caps", r.pstuCaps, r.nMaxCount, r.nRetCount);
  return r.pstuCaps;
}

void Map(Fields f, NET_IN_REMOTE_SPEAK_START_PLAY& r) {
  f("Channel", r.nChannel);
  f("Path", r.szPath);
}
void Map(Fields f, NET_OUT_REMOTE_SPEAK_START_PLAY& r) { f("Status", r.emStatus, ",OK,Busy,Error,FtpNotValid"); }
void Map(Fields f, NET_IN_REMOTE_SPEAK_STOP_PLAY& r) { f("Channel", r.nChannel); }

static void Map(Fields f, NET_SPEAKER_PROGRAM_FILE& r) {
  f.unlessEmpty("Path", r.szPath);
  f("ID", r.nID);
}
void Map(Fields f, NET_IN_START_SPEAKER_PROGRAM_PLAY& r) {
  f.unlessEmpty("ProgramID", r.szProgramID);
  f["PlayInfo"]("PlayTimes", r.nPlayTimes);
  f["PlayInfo"]("FileList", r.stuFiles, r.nFileCount);
}
void Map(Fields f, NET_OUT_START_SPEAKER_PROGRAM_PLAY& r) { f("PlayID", r.szPlayID); }
void Map(Fields f, NET_IN_STOP_SPEAKER_PROGRAM_PLAY& r) { f.unlessEmpty("PlayID", r.szPlayID); }

static void Map(Fields f, NET_SPEAKER_PROGRAM_PLAY_STATE& r) {
  f("PlayID", r.szPlayID);
  f("Status", r.szStatus);
  f("ProgramID", r.szProgramID);
  f("PlayTimes", r.nPlayTimes);
  f("CurPlayCount", r.nCurPlayCount);
  f["CurFileInfo"]("ID", r.nCurFileID);
  f["CurFileInfo"]("Name", r.szCurFileName);
}
void Map(Fields f, NET_SPEAKER_PROGRAM_PLAY_STATE_LIST& r) { f("PlayInfo", r.stuStates, r.nCount); }

void Map(Fields f, NET_IN_DIGITAL_SPEAKER_VOLUME& r) {
  f("Id", r.nId);
  f("Vol", r.nVolume);
}
void Map(Fields f, NET_IN_DIGITAL_SPEAKER_AMPLIFIER& r) {
  f("Id", r.nId);
  f("Enable", r.bEnable);
}

}  // namespace Quorin
