/*
 * Turns search conditions for recordings, pictures and police recordings into JSON, and fills
 * records from the JSON of files that were found. The rows at the end tie the code of a search
 * kind to its records, whose Map functions do the work. Both media conditions share MapQuery and
 * differ in how they write events. Three kinds share the record NET_OUT_MEDIA_QUERY_FILE, so a
 * change to its Map affects them all. That Map needs a PageContext with the current file set,
 * because it also reads the raw JSON.
 */
#include "zqprotocolstack/search/media_files.h"

#include <algorithm>

#include "Json/value.h"
#include "Texts/dictionary.h"
#include "Utils/copy.h"
#include "Utils/date_time.h"
#include "Utils/text.h"
#include "zqprotocolstack/search/file_kind.h"

namespace Quorin {

// Counting starts at 1. A number without a name, such as 9, is written like 5, as "Unknown".
static constexpr Names SoughtObjectNames = Names("Human,Vehicle,NonMotor,*,Unknown").from(1).writeUnnamedAs(5);

void MapSoughtCard(Fields f, const int32_t (&flags)[128], uint32_t flagsNum, MediaQueryCardCondition& r) {
  const int32_t* end = flags + std::min(flagsNum, 128u);
  if (std::find(flags, end, 14) == end) return;
  const Fields card = f["Card"];
  // Created before Type is looked at, so Card is written even if Type is neither 0 nor 1.
  card.create();
  if (r.Type == 0) {
    card["Type"].store("Card");
    card("No", r.No);
    card("Trade", r.Trade);
    card("Error", r.Error);
    card("Amount", r.Amount);
    card("Change", r.Change);
  } else if (r.Type == 1) {
    card["Type"].store("Field");
    card("Field", r.Field, r.FieldNum);
  }
}

// The codes 1 and 512 get their names here and don't reach EventTypeCodeToName.
static const char* SoughtName(int32_t event) {
  if (event == 1) return "*";
  if (event == 512) return "AllIntelli";
  return EventTypeCodeToName(uint32_t(event));
}
static void Map(Fields f, MediaQueryEventEx& r) {
  f["Code"].store(SoughtName(r.Code));
  f("ObjectType", r.ObjectType, r.ObjectTypeNum, SoughtObjectNames);
}

// Writes all but the events. The callers add those, because one condition has plain codes and the
// other has records with object types.
static void MapQuery(Fields f, MediaQueryCondition& r) {
  MapSoughtType(f, r.Types, Names("jpg,dav,audio,log,gps").from(1).omitUnnamed());
  f("Channel", r.Channel);
  MapSoughtTimes(f, r);
  f("VideoStream", r.VideoStream, SoughtStreamNames.omitUnnamed());
  MapSoughtFlags(f, r);
  if (r.Dirs) MapDirectories(f["Dirs"], r.Dirs);
  MapSoughtCard(f, r.Flags, r.FlagsNum, r.Card);
  f("Users", r.Users, r.UsersNum);
  if (r.Order) f("Order", r.Order, ",Ascent,Descent");
  if (r.Combination) f["Combination"].store(r.Combination == 1);
}
void Map(Fields f, MediaQueryCondition& r) {
  MapQuery(f, r);
  const int count = int(std::min(uint32_t(r.EventsNum), 256u));
  for (int i = 0; i < count; ++i) f["Events"][i].store(SoughtName(r.Events[i]));
  // Added once, after the last event, however often 512 occurs: the codes 512 and 1 become
  // "AllIntelli", "*", "VideoAnalyse".
  if (std::count(r.Events, r.Events + count, 512)) f["Events"][count].store("VideoAnalyse");
}
void Map(Fields f, MediaQueryConditionEx& r) {
  MapQuery(f, r);
  f("EventsEx", r.EventsEx, r.EventsExNum);
  // Events of the base record isn't written for this kind, so element 0 is free. A second 512
  // stores the same text there again.
  for (uint32_t i = 0; i < std::min(uint32_t(r.EventsExNum), 16u); ++i)
    if (r.EventsEx[i].Code == 512) f["Events"][0].store("VideoAnalyse");
}

void Map(Fields f, PoliceRecordCondition& r) {
  MapLocalTimes(f, r);
  const Fields filter = f["DB"]["PoliceRecordFilter"];
  filter.unlessEmpty("PoliceManID", r.PoliceManID);
  filter.unlessEmpty("PoliceCarID", r.PoliceCarID);
  filter.unlessEmpty("PoliceOfficeID", r.PoliceOfficeID);
}

bool Map(Fields f, NET_OUT_MEDIA_QUERY_FILE& r) {
  const PageContext& page = f.context().as<PageContext>();
  MapFoundFile(f, r, page.cut);
  r.IsRealUTC = MapRealTimes(f, r.StartTimeRealUTC, r.EndTimeRealUTC);
  f("Type", r.FileType, FileTypeNames);
  CutToWindow(f, r.StartTime, r.EndTime);
  // Returns false only if all three conditions hold. The type, the UTC times and the cut local
  // times are compared, so this has to stay after the calls that fill them.
  if (r.FileType != 1 && TimeIsEqual(r.StartTimeRealUTC, r.EndTimeRealUTC) && IsNothingLeft(r.StartTime, r.EndTime))
    return false;
  r.DriveNo = uint8_t(r.Disk);
  f("Thumbnail", r.Thumbnail);
  const Fields synopsis = f["Synopsis"];
  synopsis("MaxTime", r.MaxTime);
  synopsis("MinTime", r.MinTime);
  synopsis("SnapPicPath", r.SnapPicPath);
  const Json::Value& summaries = (*page.file)["SummaryNew"];
  // If SummaryNew is missing or isn't an array, the count is 0 and the loop is skipped. Entries
  // after the 32nd are ignored.
  r.SummaryNum = summaries.isArray() ? int32_t(std::min(summaries.size(), 32u)) : 0;
  for (int i = 0; i < r.SummaryNum; ++i) {
    f["SummaryNew"][i]("Key", r.Summary[i].Key);
    // Value is kept as JSON text, so it doesn't matter here which members it has.
    StringToBuffer(Json::Write(summaries[i]["Value"]), r.Summary[i].Value, sizeof r.Summary[i].Value);
  }
  f("TotalFrame", r.TotalFrame);
  f("FileState", r.FileState, ",Temporary,Complete");
  f("WorkDir", r.WorkDir);
  f("VideoKeyEncryptionKeyIds", r.KeyIds, r.KeyIdsNum);
  return true;
}

static bool Map(Fields f, VideoSynopsisTaskInfo& r) {
  const Fields value = f["Value"], types = value["VideoSynopsisAnalyseRule"]["OutputType"];
  // StrCaseCompare returns 0 for equal texts, so an entry with another key is turned down, as is
  // one without a value.
  if (StrCaseCompare(f["Key"].asText(), "VideoSynopsisTask") || value.isNull()) return false;
  value("RecNo", r.RecNo);
  value("CurrentState", r.CurrentState);
  for (int i = 0; i < int(std::min(types.isArray() ? types.size() : 0, 32u)); ++i) {
    // Each name sets its own bit, so both together give 1 | 2 = 3. Bits are only added: OutputType
    // has to be 0 before.
    if (!StrCaseCompare(types[i].asText(), "VideoSummary")) r.OutputType |= 1;
    if (!StrCaseCompare(types[i].asText(), "SynopsisVideo")) r.OutputType |= 2;
  }
  return true;
}
void Map(Fields f, MediaSynopsisFileInfo& r) {
  MapFoundFile(f, r);
  f("Repeat", r.Repeat);
  f("SummaryNew", r.SummaryNew, r.SummaryNewNum);
  const Fields synopsis = f["Synopsis"];
  synopsis("SnapPicPath", r.SnapPicPath);
  synopsis("MaxTime", r.MaxTime);
  synopsis("MinTime", r.MinTime);
}

void Map(Fields f, MediaDurationFileInfo& r) {
  MapFoundFile(f, r);
  f("Duration", r.Duration);
}

// Without "extern", a const object would be visible in this file only, and the registry couldn't
// refer to it.
extern const Rows<FileKind> MediaFiles = {
    {0x50002, {}, TypeOf<MediaSynopsisFileInfo>, FileKind::AllSent},
    {0x50003, {}, TypeOf<MediaDurationFileInfo>, FileKind::AllSent},
    {0x50004, TypeOf<MediaQueryCondition>, TypeOf<NET_OUT_MEDIA_QUERY_FILE>,
     FileKind::AllSent | FileKind::NeedsCondition},
    {0x50011, TypeOf<MediaQueryConditionEx>, TypeOf<NET_OUT_MEDIA_QUERY_FILE>,
     FileKind::AllSent | FileKind::NeedsCondition},
    {0x50023, TypeOf<PoliceRecordCondition>, TypeOf<NET_OUT_MEDIA_QUERY_FILE>, FileKind::AllSent},
};

}  // namespace Quorin
