// What all searches for files have in common: how a search names them, and how the device tells of those it found. The
// Type of a file that was found is 1 jpg or 2 dav.
#pragma once
#include "Mapping/fields.h"
#include "Mapping/times.h"

namespace Quorin {

inline constexpr Names FileKindNames = AnyCase(Names("jpg,dav").from(1)).omitOthers();
inline constexpr Names SoughtFileNames = Names("jpg,dav,log,gps,jpk,mp4,audio").from(1);
inline constexpr Names FileStreamNames =
    AnyCase(
        Names("Main,Extra1,Extra2,Extra3,Extra4,Extra5,Extra6,Extra7,Extra8,Extra9,Extra10,Extra11,Extra12").from(1))
        .omitOthers();
inline constexpr Names SoughtStreamNames =  // of some searches, which have one more
    Names("Main,Extra1,Extra2,Extra3,ExtraX,Extra4,Extra5,Extra6,Extra7,Extra8,Extra9,Extra10,Extra11,Extra12").from(1);
inline constexpr Names RecordFlagNames =
    Names(
        "Timing,Manual,Marked,Event,Mosaic,Cutout,LeaveWord,TalkbackLocalSide,TalkbackRemoteSide,SynopsisVideo,"
        "OriginalVideo,PretreatmentedOriginalVideo,BlackPlate,OriginalPicture,Card,VehicleTriggerMode")
        .writeOthersAs(0);

// ---- conditions ----

void MapSoughtEvent(Fields f, int32_t code);  // 1 for any
void MapSoughtEvents(Fields f, const int32_t (&codes)[256], uint32_t count);
bool IsEventCount(int32_t count);                                                 // else the log tells
inline void MapSoughtKind(Fields f, int32_t kind, Names names = FileKindNames) {  // one of them, if any
  int32_t kinds[] = {kind};
  uint32_t count = 1;
  f("Types", kinds, count, names);
}
void MapDirectories(Fields f, const char* all);  // "a;b"

template <class T> void MapSoughtTimes(Fields f, T& r) {
  if (r.TimeMode == 0) {
    f("StartTime", r.StartTime);
    f("EndTime", r.EndTime);
  } else if (r.TimeMode == 1) {
    MapDateTimeUtcZ(f["StartTimeRealUTC"], r.StartTimeRealUTC);
    MapDateTimeUtcZ(f["EndTimeRealUTC"], r.EndTimeRealUTC);
  }
}
template <class T> void MapSoughtChannels(Fields f, T& r) {
  if (uint32_t(r.ChannelsNum)) f("Channels", r.Channels, r.ChannelsNum);
  else f("Channel", r.Channel);
}
template <class T> void MapSoughtFlags(Fields f, T& r) {
  if (uint32_t(r.FlagsNum)) f("Flags", r.Flags, r.FlagsNum, RecordFlagNames);
  else f["Flags"][0].store("*");
}
// What searches by event have in common; false when they cannot be sent.
template <class T> bool MapSoughtFiles(Fields f, T& r) {
  if (!IsEventCount(r.EventsNum)) return false;
  f("Channel", r.Channel);
  MapSoughtTimes(f, r);
  f("Types", r.Types, r.TypesNum, SoughtFileNames);
  MapSoughtFlags(f, r);
  f("VideoStream", r.VideoStream, FileStreamNames);
  MapSoughtEvents(f["Events"], r.Events, uint32_t(r.EventsNum));
  return true;
}

// ---- files found ----

bool CutToWindow(Fields f, DateTime& start, DateTime& end);  // whether the page is to be cut
bool IsNothingLeft(const DateTime& start, const DateTime& end);
bool MapRealTimes(Fields f, DateTime& start, DateTime& end);  // false unless both were sent
void MapFoundEvents(Fields f, int32_t (&codes)[256], int32_t& count);
// The low half is the length of the part within the time that was searched, where the device tells it and it is wanted.
uint64_t ParseFileLength(Fields f, bool cut);
// What the analysis noted under this key; nothing when it is about something else.
Fields SummaryOf(Fields summary, const char* key);

template <class T> void MapLocalTimes(Fields f, T& r) {
  f("StartTime", r.StartTime);
  f("EndTime", r.EndTime);
}

template <class T> void MapRepeat(Fields f, T& number) {
  if (f.has("Repeat")) f("Repeat", number);
  else f("PicIndex", number);
}

// Fills every member that has one of these names.
template <class T> void MapFoundFile(Fields f, T& r, bool cut = false) {
  if constexpr (requires { r.Channel; }) f("Channel", r.Channel);
  bool isUtc = false;
  if constexpr (requires { r.HasRealUTC; })
    isUtc = r.HasRealUTC = MapRealTimes(f, r.StartTimeRealUTC, r.EndTimeRealUTC);
  if constexpr (requires { r.StartTime; })
    if (!isUtc) MapLocalTimes(f, r);
  if constexpr (requires { r.Type; }) f("Type", r.Type, FileKindNames);
  if constexpr (requires { r.FilePath; }) f("FilePath", r.FilePath);
  if constexpr (requires { r.Length; }) r.Length = uint32_t(ParseFileLength(f, cut));
  if constexpr (requires { r.FileLength; }) r.FileLength = ParseFileLength(f, cut);
  if constexpr (requires { r.WorkDirSN; }) f("WorkDirSN", r.WorkDirSN);
  if constexpr (requires { r.Disk; }) f("Disk", r.Disk);
  if constexpr (requires { r.Cluster; }) f("Cluster", r.Cluster);
  if constexpr (requires { r.Partition; }) f("Partition", r.Partition);
  if constexpr (requires { r.VideoStream; }) f("VideoStream", r.VideoStream, FileStreamNames);
  if constexpr (requires { r.EventsNum; }) MapFoundEvents(f["Events"], r.Events, r.EventsNum);
  if constexpr (requires { r.FlagsNum; }) f("Flags", r.Flags, r.FlagsNum, RecordFlagNames);
  if constexpr (requires { r.Uid; }) {
    f("Uid", r.Uid);
    f("UserName", r.UserName);
    f("VideoResolution", r.VideoResolution);
    f("Md5", r.Md5);
  }
  if constexpr (requires { r.VideoKeyEncryptionKeyIds; })
    f("VideoKeyEncryptionKeyIds", r.VideoKeyEncryptionKeyIds, r.VideoKeyEncryptionKeyIdsNum);
  if constexpr (requires { r.EventUUIDStr; }) f("EventUUIDStr", r.EventUUIDStr);
}

// Some files count as pictures when the device does not say what they are.
template <class T> void MapFoundPicture(Fields f, T& r, bool cut = false) {
  MapFoundFile(f, r, cut);
  if (!r.Type) r.Type = 1;
}

}  // namespace Quorin
