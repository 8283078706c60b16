/*
 * Converts the linkage of an alarm between the device's JSON and two binary records, and between
 * the device's JSON and legacy JSON. The record functions serve both directions with the same
 * code, and the Fields object says which one is running. The 16-channel record passes through the
 * 32-channel one, so both share MapWithoutLinks. The bits in Elsewhere link a read with a later
 * write: they keep a list that the record couldn't hold from being replaced by an empty one.
 * TranslateLinkage works on JSON alone and uses neither the records nor these bits.
 */
#include "config/legacy/linkage.h"

#include <algorithm>
#include <cstring>

#include "config/legacy/translator.h"

namespace Quorin {

using Json::Value;

// The cast is needed because the operators promote a uint8_t to int. Clearing bit 4 in 5 gives 1.
template <class Bits> static void SetBit(Bits& bits, uint32_t bit, bool on) {
  bits = Bits(on ? bits | bit : bits & ~bit);
}

// Converts a list of channels. Reading sets the bit in `elsewhere` if the device's list has channels, but none that fit
// into the record. Writing leaves out an empty list if the bit is set, and otherwise writes it as [].
static void Channels(const Fields& f, uint8_t (&channels)[32], int capacity, uint8_t& elsewhere, uint32_t bit) {
  if (f.writing()) {
    if (!(elsewhere & bit)) f.createList();
    // Goes through all 32 entries whatever the capacity is, so entries above it must be 0. `n`
    // counts only the channels written, which keeps the list dense: channels 0 and 5 give [0, 5].
    for (int i = 0, n = 0; i < 32; ++i)
      if (channels[i] == 1) f[n++].store(i);
    return;
  }
  // Cleared first because the device names only the channels that are on. A missing list thus
  // reads as no channels.
  std::fill_n(channels, 32, uint8_t(0));
  for (int i = 0; i < int(f.size()); ++i)
    if (const int32_t channel = f[i].asInt(); channel >= 0 && channel < capacity) channels[channel] = 1;
  // With a capacity of 16, the list [20] sets the bit, while [3, 20] clears it because channel 3
  // fits. An empty list clears it too.
  SetBit(elsewhere, bit, f.size() && AllZero(channels));
}

static constexpr Names LinkTypes = "None,Preset,Tour,Pattern";

// The record has one link per channel, at the channel's index. The device has a list of only the
// links in use, each an array of type, value, two zeros and channel. For example, type 1 with
// value 7 at index 3 becomes ["Preset", 7, 0, 0, 3].
static void Links(const Fields& f, LegacyPtzLink (&links)[32], uint8_t& elsewhere) {
  constexpr uint32_t bit = 16;
  if (f.writing()) {
    if (!(elsewhere & bit)) f.createList();
    for (int32_t i = 0, n = 0; i < 32; ++i) {
      if (!links[i].Type) continue;
      const Fields link = f[n++];
      link[0].name(links[i].Type, LinkTypes);
      Map(link[1], links[i].Value);
      for (int k : {2, 3}) link[k].store(0);
      link[4].store(i);
    }
    return;
  }
  std::fill_n(links, 32, LegacyPtzLink{});
  bool hasOthers = false;
  for (int i = 0; i < int(f.size()); ++i) {
    const Fields link = f[i];
    // Must come before the channel is checked, so that a link for a channel outside 0 to 31 counts
    // as well.
    hasOthers |= std::strcmp(link[0].asText(), "None") != 0;
    const int32_t channel = link[4].isInt() ? link[4].asInt() : -1;
    if (channel < 0 || channel > 31) continue;
    link[0].name(links[channel].Type, LinkTypes);
    // If two links name the same channel, the later value replaces the earlier one.
    links[channel].Value = link[1].asInt();
  }
  const auto isLink = [](const LegacyPtzLink& link) { return link.Type != 0; };
  SetBit(elsewhere, bit, hasOthers && std::none_of(links, links + 32, isLink));
}

static void Action(const Fields& f, Json::Name key, uint32_t& actions, uint32_t bit) {
  // Starts with the bit that the record has now. If the key is missing, reading then puts the same
  // bit back.
  Bool on = {int32_t(actions & bit)};
  f.strictIfPresent(key, on);
  if (f.reading()) SetBit(actions, bit, on);
}

// `channels` is the number of channels that the caller's record can hold. Reading drops higher
// ones and notes in Elsewhere when nothing else was left.
static void MapWithoutLinks(const Fields& f, LegacyEventHandler& r, int channels) {
  Action(f, "RecordEnable", r.Actions, 2);
  Action(f, "PtzLinkEnable", r.Actions, 4);
  Action(f, "MailEnable", r.Actions, 8);
  Action(f, "TipEnable", r.Actions, 32);
  Action(f, "AlarmOutEnable", r.Actions, 64);
  Action(f, "BeepEnable", r.Actions, 256);
  Action(f, "VoiceEnable", r.Actions, 512);
  Action(f, "SnapshotEnable", r.Actions, 1024);
  f.strictIfPresent("MessageEnable", r.MessageEnable);
  f.strictIfPresent("MMSEnable", r.MMSEnable);
  f.strictIfPresent("MatrixEnable", r.MatrixEnable);
  f.strictIfPresent("LogEnable", r.LogEnable);

  Channels(f["RecordChannels"], r.RecordChannels, channels, r.Elsewhere, 1);
  Channels(f["AlarmOutChannels"], r.AlarmOutChannels, channels, r.Elsewhere, 2);
  Channels(f["SnapshotChannels"], r.SnapshotChannels, channels, r.Elsewhere, 4);
  f.ifPresent("RecordLatch", r.RecordLatch);
  f.ifPresent("AlarmOutLatch", r.AlarmOutLatch);
  f.ifPresent("Dejitter", r.Dejitter);
  MapCapped(f, "SnapshotPeriod", r.SnapshotPeriod);

  const Fields mail = f["MailDetail"], tours = f["MonitorTour"];
  mail.ifPresent("AttachmentType", r.AttachmentType, AnyCase("picture,video").orMinusOne());
  MapCapped(mail, "MaxSize", r.MaxSize, 1024);
  MapCapped(mail, "MaxTimeLength", r.MaxTimeLength);

  // Only the first tour is used. If the device sends no array, the tour bit in Actions,
  // TourChannels and bit 8 of Elsewhere keep their values.
  if (f.reading() && !tours.isArray()) return;
  Action(tours[0], "Enable", r.Actions, 16);
  Channels(tours[0]["Channels"], r.TourChannels, channels, r.Elsewhere, 8);
}
void MapLinkage(const Fields& f, LegacyEventHandler& r) {
  MapWithoutLinks(f, r, 32);
  Links(f["PtzLink"], r.PtzLinks, r.Elsewhere);
}

// Copies in both directions between the short and the full record, so it may name only members
// that both have, and 16 channels of each list. A member that MapWithoutLinks handles must be
// listed here too, or the short record loses it.
template <class From, class To> static void CopyLinkage(const From& from, To& to) {
  to.Reserved1 = from.Reserved1;
  to.Actions = from.Actions;
  std::copy_n(from.AlarmOutChannels, 16, to.AlarmOutChannels);
  std::copy_n(from.RecordChannels, 16, to.RecordChannels);
  std::copy_n(from.SnapshotChannels, 16, to.SnapshotChannels);
  std::copy_n(from.TourChannels, 16, to.TourChannels);
  to.AlarmOutLatch = from.AlarmOutLatch;
  to.RecordLatch = from.RecordLatch;
  to.Dejitter = from.Dejitter;
  std::copy_n(from.Reserved2, 16, to.Reserved2);
  to.MessageEnable = from.MessageEnable;
  to.MMSEnable = from.MMSEnable;
  to.MatrixEnable = from.MatrixEnable;
  to.Reserved4 = from.Reserved4;
  to.Reserved5 = from.Reserved5;
  to.LogEnable = from.LogEnable;
  to.SnapshotPeriod = from.SnapshotPeriod;
  to.AttachmentType = from.AttachmentType;
  to.MaxSize = from.MaxSize;
  to.MaxTimeLength = from.MaxTimeLength;
  to.Elsewhere = from.Elsewhere;
}
void MapLinkage(const Fields& f, LegacyEventHandlerShort& r) {
  // The zeros matter for writing: entries 16 to 31 aren't filled by the copy and would otherwise
  // be written as channels.
  LegacyEventHandler all = {};
  // Needed for reading as well: members that the device doesn't send keep the caller's values when
  // the record is copied back.
  CopyLinkage(r, all);
  // With 32 instead of 16, channel 20 would be accepted here and then lost in the copy back,
  // without its bit in Elsewhere.
  MapWithoutLinks(f, all, 16);
  if (f.reading()) CopyLinkage(all, r);
}

void MapSchedule(const Fields& f, LegacyWeekSchedule& schedule) {
  // Writing stores all 42 sections. Reading skips those that aren't strings, and the record keeps
  // what it had there.
  for (int day = 0; day < 7; ++day)
    for (int i = 0; i < 6; ++i)
      if (f.writing() || f[day][i].isString()) Map(f[day][i], schedule[day][i]);
}

// Legacy JSON has an element for each channel, the device's JSON the numbers of the channels that are on.
static void TranslateChannels(const LegacyText& t, Json::Name device, Json::Name legacy) {
  const Value& from = t.source(device, legacy);
  if (!t.toLegacy) {
    // A missing or empty legacy list leaves the device's list alone. If it has elements but none
    // is on, the device gets []. Elements with En 1, 0, 1 give [0, 2].
    if (from.size()) t.target(device, legacy) = Json::TypeArray;
    for (int i = 0; i < int(from.size()); ++i)
      if (from[i]["En"].asInt() == 1) t.target(device, legacy).append(i);
    return;
  }
  Value& to = t.target(device, legacy);
  // The legacy list that is already in the target sets the number of channels and doesn't grow.
  // With 4 elements, the device's list [1, 9] turns on element 1 and drops 9.
  const int count = int(to.size());
  for (int i = 0; i < count; ++i) to[i]["En"] = 0;
  for (int i = 0; i < int(from.size()); ++i)
    if (const int32_t channel = from[i].asInt(); channel >= 0 && channel < count) to[channel]["En"] = 1;
}

// The position in the legacy list is the channel. Skipped elements still count: "None" followed by
// a "Preset" with value 5 gives the single link ["Preset", 5, 0, 0, 1].
static void LinksToDevice(const Value& from, Value& handler) {
  if (from.size()) handler["PtzLink"] = Json::TypeArray;
  for (int i = 0; i < int(from.size()); ++i) {
    const Value& type = from[i]["Type"];
    if (!type.isString() || type.asView() == "None") continue;
    Value& link = handler["PtzLink"][int(handler["PtzLink"].size())];
    link[0] = type;
    if (from[i]["Value"].isInt()) link[1] = from[i]["Value"];
    link[2] = link[3] = 0;
    link[4] = i;
  }
}
static void LinksToLegacy(const Value& from, Value& to) {
  // As in TranslateChannels, the target's size is the limit. Its elements are reset first because
  // the device lists only the links in use.
  const int count = int(to.size());
  for (int i = 0; i < count; ++i) {
    to[i]["Type"] = "None";
    to[i]["Value"] = 0;
  }
  for (int i = 0; i < int(from.size()); ++i) {
    const Value& link = from[i];
    const int32_t channel = link.isArray() && link[4].isInt() ? link[4].asInt() : -1;
    if (channel < 0 || channel >= count) continue;
    to[channel]["Type"] = link[0].asText();
    to[channel]["Value"] = link[1].asInt();
  }
}

void TranslateLinkage(LegacyText t) {
  if (!t.to) return;
  static constexpr Json::Name Copied[] = {"TimeSection", "RecordLatch", "AlarmOutLatch", "SnapshotPeriod",
                                          "SnapshotTimes"};
  // `t` is passed by value, so this change doesn't reach the caller.
  t.whole = true;
  for (const Json::Name key : Copied) t.copy(key);
  t.flag("RecordEnable", "RecordEn");
  t.flag("AlarmOutEnable", "AlarmOutEn");
  t.flag("PtzLinkEnable", "PtzLinkEn");
  t.flag("SnapshotEnable", "SnapshotEn");
  t.flag("TipEnable", "TipEn");
  t.flag("MailEnable", "MailEn");
  t.flag("MessageEnable", "MessageToNetEn");
  t.flag("BeepEnable", "BeepEn");
  t.flag("VoiceEnable", "VoiceEn");
  t.flag("LogEnable", "LogEn");
  t.flag("MMSEnable", "MMSEn");
  t.flag("MatrixEnable", "MatrixEn");
  t.integer("Dejitter", "EventLatch");

  TranslateChannels(t, "RecordChannels", "Record");
  TranslateChannels(t, "AlarmOutChannels", "AlarmOut");
  TranslateChannels(t, "SnapshotChannels", "Snapshot");
  if (t.toLegacy) LinksToLegacy(t.from["PtzLink"], (*t.to)["PtzLink"]);
  else LinksToDevice(t.from["PtzLink"], *t.to);

  if (t.toLegacy && !t.from["MonitorTour"].isArray()) return;
  // The device keeps the tour's members in the first element of "MonitorTour", legacy JSON beside
  // the other members. Hence only the device's side goes one level down.
  const LegacyText tour = {t.toLegacy ? t.from["MonitorTour"][0] : t.from,
                           t.toLegacy ? t.to : &(*t.to)["MonitorTour"][0], t.toLegacy, true};
  tour.flag("Enable", "TourEn");
  TranslateChannels(tour, "Channels", "Tour");
}

}  // namespace Quorin
