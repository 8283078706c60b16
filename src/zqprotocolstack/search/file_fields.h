// What the searches for files have in common: tables of names, functions that write members of the conditions, and
// functions that read members of the files found.
#pragma once
#include "Mapping/fields.h"
#include "Mapping/times.h"

namespace Quorin {

inline constexpr Names FileTypeNames = AnyCase("jpg,dav").from(1).omitUnnamed();
inline constexpr Names SoughtTypeNames = Names("jpg,dav,log,gps,jpk,mp4,audio").from(1);
inline constexpr Names FileStreamNames =
    AnyCase("Main,Extra1,Extra2,Extra3,Extra4,Extra5,Extra6,Extra7,Extra8,Extra9,Extra10,Extra11,Extra12")
        .from(1)
        .omitUnnamed();
inline constexpr Names SoughtStreamNames =  // has "ExtraX", unlike FileStreamNames
    Names("Main,Extra1,Extra2,Extra3,ExtraX,Extra4,Extra5,Extra6,Extra7,Extra8,Extra9,Extra10,Extra11,Extra12").from(1);
inline constexpr Names RecordFlagNames =
    Names(
        "Timing,Manual,Marked,Event,Mosaic,Cutout,LeaveWord,TalkbackLocalSide,TalkbackRemoteSide,SynopsisVideo,"
        "OriginalVideo,PretreatmentedOriginalVideo,BlackPlate,OriginalPicture,Card,VehicleTriggerMode")
        .writeUnnamedAs(0);

template <class T> void MapLocalTimes(Fields f, T& r) {
  f("StartTime", r.StartTime);
  f("EndTime", r.EndTime);
}

// ---- for writing conditions ----

void MapSoughtEvent(Fields f, int32_t code);  // the code of an event type; 1 for any
void MapSoughtEvents(Fields f, const int32_t (&codes)[256], uint32_t count);
bool IsEventCount(int32_t count);  // returns false and logs an error if count is negative

// Writes the array "Types" for a condition that has only one type, unless this type has no name.
inline void MapSoughtType(Fields f, int32_t type, Names names = FileTypeNames) {
  int32_t types[] = {type};
  uint32_t count = 1;
  f("Types", types, count, names);
}
void MapDirectories(Fields f, const char* all);  // `all`: directories, separated by ";"

// Writes the period of the search. Writes nothing if TimeMode is neither 0 nor 1.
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
// Writes the members that several conditions have in common. Returns false if the count of events is negative.
template <class T> bool MapSoughtFiles(Fields f, T& r) {
  if (!IsEventCount(r.EventsNum)) return false;
  f("Channel", r.Channel);
  MapSoughtTimes(f, r);
  f("Types", r.Types, r.TypesNum, SoughtTypeNames);
  MapSoughtFlags(f, r);
  f("VideoStream", r.VideoStream, FileStreamNames);
  MapSoughtEvents(f["Events"], r.Events, uint32_t(r.EventsNum));
  return true;
}

// ---- for reading files ----

// Cuts the times of a file to the window of the PageContext (file_kind.h). Returns false if there is no window, or if
// PageContext::cut is false.
bool CutToWindow(Fields f, DateTime& start, DateTime& end);
bool IsNothingLeft(const DateTime& start, const DateTime& end);  // returns true and logs if the times are equal
bool MapRealTimes(Fields f, DateTime& start, DateTime& end);     // returns false if a time is missing
void MapFoundEvents(Fields f, int32_t (&codes)[256], int32_t& count);
// Returns the length of a file in bytes. If `cut` is true and the device sends "CutLength", the low 32 bits come from
// that member instead of "Length".
uint64_t ParseFileLength(Fields f, bool cut);
// Returns the member "Value" of a file's summary, or a missing value if the summary's member "Key" isn't `key`,
// ignoring case.
Fields SummaryOf(Fields summary, const char* key);

template <class T> void MapRepeat(Fields f, T& number) {  // some devices send "PicIndex" instead
  if (f.has("Repeat")) f("Repeat", number);
  else f("PicIndex", number);
}

// Reads the members that several kinds of file have in common, but only those that the record `r` has. StartTime and
// EndTime are not read if the device also sends them in UTC and `r` has the member HasRealUTC.
template <class T> void MapFoundFile(Fields f, T& r, bool cut = false) {
  if constexpr (requires { r.Channel; }) f("Channel", r.Channel);
  bool isUtc = false;
  if constexpr (requires { r.HasRealUTC; })
    isUtc = r.HasRealUTC = MapRealTimes(f, r.StartTimeRealUTC, r.EndTimeRealUTC);
  if constexpr (requires { r.StartTime; })
    if (!isUtc) MapLocalTimes(f, r);
  if constexpr (requires { r.Type; }) f("Type", r.Type, FileTypeNames);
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

// Reads a file like MapFoundFile. If its type is missing or unknown, the file counts as a picture.
template <class T> void MapFoundPicture(Fields f, T& r, bool cut = false) {
  MapFoundFile(f, r, cut);
  if (!r.Type) r.Type = 1;
}

}  // namespace Quorin
