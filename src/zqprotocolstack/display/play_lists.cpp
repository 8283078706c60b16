#include "zqprotocolstack/display/play_lists.h"

namespace Quorin {

template <class File> static void MapFile(Fields f, File& r) {
  f("FileType", r.emFileType, ",Video,Image,Audio,TXT");
  f("URL", r.szURL);
  f("Sustain", r.nSustain);
  f("PlayWithMode", r.nPlayWithMode);
  f("URLEx", r.szURLEx);
}
static void Map(Fields f, NET_PLAY_LIST_FILE& r) { MapFile(f, r); }
static void Map(Fields f, NET_PLAY_LIST_FILE_EX& r) {
  MapFile(f, r);
  f("TimeSection", r.stuTimeSection);
  f("Size", r.nSize);
  f("ID", r.nID);
  f("TXTContents", r.szTXTContents);
}
void Map(Fields f, NET_MEDIA_PLAY_LIST_EX& r) {
  f("Port", r.nPort);
  f("StartTime", r.stuStartTime);
  f("EndTime", r.stuEndTime);
  f("Mode", r.emMode, ",Once,Repeat,Alone");
  if (r.nFileNumEx) f("FileList", r.stuFileEx, r.nFileNumEx);
  else f.orEmptyList("FileList", r.stuFile, r.nFileNum);
  f("Type", r.emType, ",Replace,Add,Remove,Clear");
  f("Number", r.nNumber);
  f("TimeSection", r.stuTimeSection);
  f("Enable", r.bEnable);
  f("Name", r.szName);
}

static void Map(Fields f, NET_MEDIA_PLAY_LIST_FILE& r) {
  f("FileType", r.emFileType, ",Video,Image");
  f("URL", r.szURL);
  f("Sustain", r.nSustain);
  f("StartTime", r.stuStartTime);
  f("EndTime", r.stuEndTime);
}
void Map(Fields f, NET_MEDIA_PLAY_LIST& r) {
  f("Port", r.nPort);
  f("Mode", r.emMode, ",Once,Repeat");
  f("FileList", r.stuFile, r.nFileNum);
}

}  // namespace Quorin
