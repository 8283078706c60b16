/*
 * Converts recording schedules, the recorded stream and remote storage between the device's JSON
 * and either binary records or legacy JSON. "Record" and "RecordSource" fill different members of
 * one record, and so do "NAS" and "RemoteStorageLimit", so a caller needs both settings for a
 * complete record. To translate a time section between the two JSON forms, the code reads it into
 * a temporary TimeSection with one mapping and writes it with the other.
 */
#include "config/legacy/recording.h"

#include <algorithm>

#include "Utils/text.h"
#include "config/legacy/linkage.h"
#include "config/legacy/translator.h"
#include "config/storage/record.h"

namespace Quorin {

using Json::Value;

static void Record(const Fields& f, LegacyRecordConfig& r) {
  MapCapped(f, "PreRecord", r.PreRecord);
  const Fields days = f["TimeSection"];
  for (int day = 0; day < 7; ++day)
    for (int i = 0; i < 6; ++i) MapRecordSection(days[day][i], r.Schedule[day][i]);
}
static void RecordText(const LegacyText& t) {
  // Both contexts are needed in either direction of translation: the source is read and the target
  // written.
  const Context reading{true}, writing{false};
  t.integer("PreRecord", "PreRec");
  const Value& days = t.from["TimeSection"];
  for (int day = 0; day < 7; ++day)
    for (int i = 0; i < 6; ++i) {
      // Sections that aren't strings are skipped, and the target keeps its own.
      if (!days[day][i].isString()) continue;
      Value& to = (*t.to)["TimeSection"][day][i];
      TimeSection section = {};
      // MapRecordSection handles the device's form of a section and Map the legacy form. The two
      // lines below use them the other way round.
      if (t.toLegacy) MapRecordSection(Fields(days[day][i], reading), section);
      else Map(Fields(days[day][i], reading), section);
      if (t.toLegacy) Map(Fields(&to, writing), section);
      else MapRecordSection(Fields(&to, writing), section);
    }
}

// The position of a name is its number in the record and in legacy JSON: "Extra1" is 1.
static constexpr Names Streams = AnyCase("Main,Extra1,Extra2,Extra3").orMinusOne();

static void Source(const Fields& f, LegacyRecordConfig& r) { f.ifPresent("VideoStream", r.Stream, Streams); }
static void SourceText(const LegacyText& t) {
  if (!t.has("VideoStream", "Stream")) return;
  const Value& from = t.source("VideoStream", "Stream");
  const Value to = TranslateName(t.toLegacy ? from : Value(int32_t(from.asUInt())), t.toLegacy, Streams);
  // If TranslateName gives null, the target keeps its stream.
  if (!to.isNull()) t.target("VideoStream", "Stream") = to;
}

static constexpr Names StorageProtocols = Names("FTP,SMB,NFS,ISCSI").orMinusOne();

static void Storage(const Fields& table, LegacyRemoteStorageConfig& r) {
  // Writing uses the array form. Reading also takes a single object.
  const bool isList = table.writing() || !table.isObject();
  const Fields f = isList ? table[0] : table;
  f.ifPresent("Enable", r.Enable);
  MapWhole(f, "Address", r.Address);
  f.ifPresent("Port", r.Port);
  f.wholeOrEmpty("UserName", r.UserName);
  f.wholeOrEmpty("Password", r.Password);
  MapWhole(f, "Directory", r.Directory);
  MapWhole(f, "SubDirectory", r.SubDirectory);
  f.ifPresent("Protocol", r.Protocol, StorageProtocols);
  // In the array form, StorageSchedule handles the two members below, under "RemoteStorageLimit".
  if (isList) return;
  f.ifPresent("FileLength", r.FileLength);
  f.ifPresent("Interval", r.Interval);
}
// The device has an array of servers, or a single one. Legacy JSON has only the first one.
static LegacyText FirstServer(const LegacyText& all, bool isList) {
  // Towards the device, the legacy object becomes the first element of the list.
  if (!all.toLegacy) return {all.from, &(*all.to)[0], false};
  if (isList) return {all.from[0], all.to, true};
  return all;
}
static void StorageText(const LegacyText& all) {
  const bool isList = !all.toLegacy || all.from.type() == Json::TypeArray;
  const LegacyText t = FirstServer(all, isList);
  t.flag("Enable", "En");
  for (const char* key : {"Address", "UserName", "Password", "Directory"}) t.copy(key);
  const Value& port = t.from["Port"];
  if (!port.isNull()) (*t.to)["Port"] = t.toLegacy ? Value(port.asUInt()) : port;
  // A missing protocol stays null here, and the line after it then leaves the target alone.
  const Value protocol =
      t.from["Protocol"].isNull() ? Value() : TranslateName(t.from["Protocol"], t.toLegacy, StorageProtocols);
  if (!protocol.isNull()) (*t.to)["Protocol"] = protocol;
  // The same rule as in Storage: these members belong here only if the device sends a single
  // object.
  if (isList) return;
  t.copy("FileLength", "FileLen");
  t.copy("Interval");
}

static bool StorageSchedule(const Fields& table, const ProtocolFixParam& param) {
  auto* r = LegacyRecord<LegacyRemoteStorageConfig>(table, param);
  // Unlike Storage, this fails when the device sends anything but an array.
  if (!r || (table.reading() && !table.isArray())) return false;
  const Fields f = table[0], channels = f["Channels"];
  // One counter runs over 16 channels, 7 days and 2 sections. For i = 31, the channel is 31 / 14 =
  // 2, the day 15 % 7 = 1 and the section 31 % 2 = 1.
  for (int i = 0; i < 16 * 14; ++i) {
    const Fields text = channels[i / 14]["TimeSchedule"][i / 2 % 7][i % 2];
    LegacyStorageSection& to = r->Schedule[i / 14][i / 2 % 7][i % 2];
    if (f.writing()) {
      // Works on a copy, so that writing leaves the caller's record as it is.
      TimeSection section = to.Section;
      // Bits replaces the lowest three bits of the mask, and the higher ones stay. Enable 13 with
      // Bits 0, 1, 0 becomes 8 and then 10.
      section.Enable &= ~7;
      for (int bit = 0; bit < 3; ++bit) section.Enable |= (to.Bits[bit] == 1) << bit;
      MapRecordSection(text, section);
    } else if (text.isString()) {
      MapRecordSection(text, to.Section);
      // Splits the mask again for the caller: 5 gives Bits 1, 0, 1.
      for (int bit = 0; bit < 3; ++bit) to.Bits[bit] = to.Section.Enable >> bit & 1;
    }
  }
  f.ifPresent("FileLength", r->FileLength);
  f.ifPresent("Interval", r->Interval);
  return true;
}

// Legacy JSON has two members for each time section: one for the mask, one for the times.
static bool StorageScheduleText(const LegacyText& all, const ProtocolFixParam&) {
  const Context reading{true}, writing{false};
  static constexpr Json::Name Masks[] = {"En0", "En1"}, Times[] = {"Time0", "Time1"};
  const LegacyText t =
      all.toLegacy ? LegacyText{all.from[0], all.to, true} : LegacyText{all.from, &(*all.to)[0], false};
  const Value& channels = t.source("Channels", "ChnTime");
  // The source's list sets the number of channels, with 14 sections for each. If it isn't an
  // array, no section is translated, but the members after the loop still are.
  for (int i = 0; channels.isArray() && i < int(channels.size()) * 14; ++i) {
    const int channel = i / 14, day = i / 2 % 7, k = i % 2;
    TimeSection r = {};
    // Maps only the times; the mask in r.Enable is handled apart. Reading or writing depends on
    // the Fields passed in.
    const auto mapTimes = [&](const Fields& f) {
      MapTimeRange(f, r.BeginHour, r.BeginMinute, r.BeginSecond, r.EndHour, r.EndMinute, r.EndSecond);
    };
    if (t.toLegacy) {
      const Value& text = channels[channel]["TimeSchedule"][day][k];
      if (!text.isString()) continue;
      // One unreadable section ends the translation. Sections before it are already in the target.
      if (!ReadWhole(Fields(text, reading), r)) return false;
      Value& to = (*t.to)["ChnTime"][channel][day];
      to[Masks[k]] = r.Enable;
      mapTimes(Fields(&to[Times[k]], writing));
    } else if (!channels[channel].isNull()) {
      // Channels that are null in legacy JSON don't get here, so they leave the device's schedule
      // for that channel alone.
      const Value& from = channels[channel][day];
      r.Enable = from[Masks[k]].asInt();
      mapTimes(Fields(from[Times[k]], reading));
      Map(Fields(&(*t.to)["Channels"][channel]["TimeSchedule"][day][k], writing), r);
    }
  }
  t.copy("FileLength", "FileLen");
  if (t.toLegacy) t.integer("Interval", "Interval");
  else t.copy("Interval");
  return true;
}

// The functions of "RemoteStorageLimit" report failure themselves and therefore stand here without
// AsRecord and AsText.
static const LegacySetting Settings[] = {
    {"Record", AsRecord<LegacyRecordConfig, Record>, AsText<RecordText>},
    {"RecordSource", AsRecord<LegacyRecordConfig, Source>, AsText<SourceText>, "Record"},
    {"NAS", AsRecord<LegacyRemoteStorageConfig, Storage>, AsText<StorageText>},
    {"RemoteStorageLimit", StorageSchedule, StorageScheduleText, "NAS", true},
};
const LegacySettings LegacyRecordingSettings = Settings;

}  // namespace Quorin
