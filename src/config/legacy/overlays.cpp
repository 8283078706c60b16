/*
 * Converts titles, covers, channel widgets and watermarks. Functions that take Fields map the
 * device's JSON to binary records; those that take LegacyText translate between the device's JSON
 * and legacy JSON. A color is a packed integer in a record, an array of four numbers on the device
 * and an object with named members in legacy JSON. Three parts of the widget have records of their
 * own, while "VideoWidget" as a whole is only translated as text.
 */
#include "config/legacy/overlays.h"

#include <algorithm>

#include "config/legacy/translator.h"

namespace Quorin {

// An array with fewer than four numbers leaves the color unchanged when reading.
static void Color(const Fields& f, uint32_t& color, bool blueFirst = false) {
  if (f.reading() && (!f.isArray() || f.size() < 4)) return;
  // The loop adds the bytes with |=, so old bits must go first.
  if (f.reading()) color = 0;
  for (int i = 0; i < 4; ++i) {
    // Element i goes into byte i; `blueFirst` swaps the first and the third and leaves alpha on
    // top. [255, 128, 0, 64] becomes 0x400080FF, or 0x40FF8000 with `blueFirst`.
    const int shift = 8 * (blueFirst && i < 3 ? 2 - i : i);
    if (f.writing()) f[i].store(int32_t(color >> shift & 255));
    else color |= (uint32_t(f[i].asInt()) & 255) << shift;
  }
}

// The records hold sides as int32_t, int64_t or uint64_t. T(-1) < 0 is true for signed types and
// picks the matching way to read; writing goes through int32_t for each of them.
template <class T> static void Rect(const Fields& f, T (&sides)[4]) {
  if (f.reading() && (!f.isArray() || f.size() < 4)) return;
  for (int i = 0; i < 4; ++i) {
    if (f.writing()) f[i].store(int32_t(sides[i]));
    else if constexpr (T(-1) < 0) sides[i] = f[i].asInt();
    else sides[i] = f[i].asUInt();
  }
}

static void Titles(const Fields& f, LegacyOsdConfig& r) {
  const Fields titles = f["CustomTitle"];
  for (int i = 0; i < 8; ++i) {
    const Fields title = titles[i];
    LegacyOsdTitle& to = r.Titles[i];
    // Rect and Color leave their target alone if the device sends nothing. Without this reset, a
    // title missing on the device would keep its old position and colors.
    if (f.reading()) to = {};
    title("Text", to.Text);
    Rect(title["Rect"], to.Rect);
    Color(title["BackColor"], to.BackColor);
    Color(title["FrontColor"], to.FrontColor);
    Switch(title["PreviewBlend"], to.PreviewBlend);
    Switch(title["EncodeBlend"], to.EncodeBlend);
  }
}

static void Covers(const Fields& f, LegacyCoverConfig& r) {
  const Fields covers = f["Covers"];
  if (r.Capacity) covers.createList();  // reading with Capacity 0 drops all covers: don't write [] then
  if (f.reading()) {
    std::fill_n(r.Covers, 16, LegacyCoverBlock{});
    // The smallest of the three limits counts: with 6 covers on the device and Capacity 4, 4 are
    // read.
    r.Count = uint8_t(std::min({covers.size(), uint32_t(r.Capacity), 16u}));
  }
  // When writing, Count comes from the caller and may exceed the array, hence the second limit.
  for (int i = 0; i < std::min<int>(r.Count, 16); ++i) {
    const Fields cover = covers[i];
    LegacyCoverBlock& to = r.Covers[i];
    Rect(cover["Rect"], to.Rect);
    Switch(cover["PreviewBlend"], to.PreviewBlend);
    Switch(cover["EncodeBlend"], to.EncodeBlend);
    Color(cover["FrontColor"], to.Color, true);
  }
}

static void Widget(const Fields& f, LegacyTitleWidget& r) {
  Color(f["BackColor"], r.BackColor);
  Color(f["FrontColor"], r.FrontColor);
  Rect(f["Rect"], r.Rect);
  Switch(f["EncodeBlend"], r.EncodeBlend);
}
static void ChannelWidgets(const Fields& f, LegacyChannelWidgetConfig& r) {
  Widget(f["ChannelTitle"], r.Channel);
  Widget(f["TimeTitle"], r.Time);
  // Only the time title has this switch; ShowWeek of the channel title isn't touched.
  Switch(f["TimeTitle"]["ShowWeek"], r.Time.ShowWeek);
}

// The order must match the device's arrays, because FourText uses the position of a name as the
// index.
static constexpr Json::Name ColorNames[] = {"Red", "Green", "Blue", "Alpha"},
                            SideNames[] = {"Left", "Top", "Right", "Bottom"};

// The device's JSON has an array of four numbers, legacy JSON an object with four members.
static void FourText(const LegacyText& t, Json::Name key, const Json::Name (&names)[4]) {
  const Json::Value& from = t.from[key];
  // Legacy JSON gets the four members together or not at all. The other way, each member counts
  // alone: an object with only "Green" sets element 1.
  if (t.toLegacy && from.size() < 4) return;
  for (int i = 0; i < 4; ++i) {
    if (t.toLegacy) (*t.to)[key][names[i]] = from[i];
    else if (!from[names[i]].isNull()) (*t.to)[key][i] = from[names[i]];
  }
}
static void OverlayText(const LegacyText& t, Json::Name encodeBlend) {
  if (!t.to) return;
  FourText(t, "FrontColor", ColorNames);
  FourText(t, "BackColor", ColorNames);
  FourText(t, "Rect", SideNames);
  t.flag("EncodeBlend", encodeBlend);
}
static void OverlayTexts(const LegacyText& t, Json::Name device, Json::Name group, Json::Name list, bool hasColors) {
  // Empties the legacy list first, so that no old elements remain behind a shorter new list.
  if (t.toLegacy) (*t.to)[group][list] = Json::Value();
  const Json::Value& from = t.toLegacy ? t.from[device] : t.from[group][list];
  // An empty legacy list empties the device's list, while a missing one leaves it alone.
  if (!t.toLegacy && !from.isNull()) (*t.to)[device] = Json::TypeArray;
  for (int i = 0; i < int(from.size()); ++i) {
    const LegacyText overlay = {from[i], t.toLegacy ? &(*t.to)[group][list][i] : &(*t.to)[device][i], t.toLegacy};
    if (hasColors) {
      OverlayText(overlay, "EncodeBlend");
    } else {
      FourText(overlay, "Rect", SideNames);
      overlay.flag("EncodeBlend", "EncodeBlend");
    }
    overlay.flag("PreviewBlend", "PreviewBlend");
  }
}
static void WidgetText(const LegacyText& t) {
  if (t.toLegacy && !t.from.isObject()) return;
  OverlayText(t.in("ChannelTitle", "ChnTitle"), "Show");
  OverlayText(t.in("TimeTitle"), "Show");
  OverlayTexts(t, "Covers", "Covers", "CoverBlock", false);
  OverlayTexts(t, "CustomTitle", "UserDefinedOSD", "OSDs", true);
}

static void WaterMark(const Fields& table, LegacyWaterMarkConfig& r) {
  // The device may send one object or an array, of which the first element is read. Writing uses
  // the value as given.
  const Fields f = table.writing() || table.isObject() ? table : table[0];
  f.ifPresent("Enable", r.Enable);
  const Fields text = f["String"];
  // Without a text, both HasText and Text stay as they were.
  if (f.reading() && text.isNull()) return;
  if (f.reading()) r.HasText = true;
  Map(text, r.Text);
}
static void WaterMarkText(const LegacyText& all) {
  const bool isList = all.from.isArray(), isLegacyList = all.toLegacy ? all.to->isArray() : isList;
  if (!all.toLegacy) {
    const LegacyText t = {isList ? all.from[0] : all.from, all.to, false};
    t.flag("Enable", "En");
    return t.copy("String");
  }
  // Elements are translated one by one only if both sides are lists. Otherwise there is at most
  // one: a list gives its first element to a legacy object, and an object goes into the first
  // element of a legacy list.
  int count = isList || all.from.isObject() ? 1 : 0;
  if (isList && isLegacyList) count = int(all.from.size());
  for (int i = 0; i < count; ++i) {
    const LegacyText t = {isList ? all.from[i] : all.from, isLegacyList ? &(*all.to)[i] : all.to, true, true};
    t.flag("Enable", "En");
    t.copy("String");
  }
}

static const LegacySetting Settings[] = {
    {"VideoWidget_OSD", AsRecord<LegacyOsdConfig, Titles>},
    {"VideoWidget_COVER", AsRecord<LegacyCoverConfig, Covers>},
    {"VideoWidget_CHANNEL", AsRecord<LegacyChannelWidgetConfig, ChannelWidgets>},
    {"VideoWidget", nullptr, AsText<WidgetText>, "Encode"},
    {"VideoWaterMark", AsRecord<LegacyWaterMarkConfig, WaterMark>, AsText<WaterMarkText>, "WaterMark"},
};
const LegacySettings LegacyOverlaySettings = Settings;

}  // namespace Quorin
