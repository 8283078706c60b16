#include "zqprotocolstack/audio/speak.h"

#include "Mapping/mask.h"

namespace Quorin {

bool Map(Fields f, NET_IN_SPEAK_SELECT_PLAY& r) {
  if (!r.pszPath) return false;
  f["path"].store(r.pszPath);
  MapMask(f["type"], r.dwTypeMask, "MicOut,Speaker");
  return true;
}

static void Map(Fields f, NET_SPEAK_PLAY_ITEM& r) {
  f("Type", r.emType, ",Phrase,File,PlateNumber,Money,Date,Time,Empty");
  f("Detail", r.szDetail);
  f("Times", r.nTimes);
  f("Nice", r.emNice, ",Front,Back,Emergency");
  f.unlessEmpty("PlayID", r.szPlayID);
  f("Duration", r.nDuration);
}
void Map(Fields f, NET_IN_SPEAK_START_PLAY_EX& r) {
  f.orNull("info", r.stuItems, r.nCount);
  if (r.nCount && r.nListRepeatTimes) f["info"][0]("ListRepeatTimes", r.nListRepeatTimes);
}

void Map(Fields f, SpeakStatus& r) {
  f("Status", r.szStatus);
  if (!f.has("Status")) std::strcpy(r.szStatus, "OK");
}

static void Map(Fields f, NET_SPEAK_FILE_INFO& r) {
  f("Path", r.szPath);
  f("Action", r.emAction, "Update,Add,Del");
  f("SaveFlag", r.nSaveFlag);
}
void Map(Fields f, NET_IN_SPEAK_UPDATE_FILES& r) { f("info", r.stuFiles, r.nCount); }

void Map(Fields f, NET_IN_START_TALK_CHANNEL& r) { f("channels", r.nChannels, r.nChannelCount); }
void Map(Fields f, NET_OUT_START_TALK_CHANNEL& r) {
  f("token", r.nToken);
  const Fields formats = f["formats"];
  formats("Frequency", r.nFrequency);
  formats("Depth", r.nDepth);
  formats("Compression", r.emCompression, TalkAudioCompressionNames);
}

}  // namespace Quorin
