#include "config/legacy/overlays.h"

#include <algorithm>

#include "config/legacy/translator.h"

namespace Quorin {

// Reading adds to the bits that the caller left in the word.
static void Color(const Fields& f, uint32_t& color, bool blueFirst = false) {
  if (f.reading() && (!f.isArray() || f.size() < 4)) return;
  for (int i = 0; i < 4; ++i) {
    const int shift = 8 * (blueFirst && i < 3 ? 2 - i : i);
    if (f.writing()) f[i].store(int32_t(color >> shift & 255));
    else color |= (uint32_t(f[i].asInt()) & 255) << shift;
  }
}

template <class T> static void Rect(const Fields& f, T (&sides)[4]) {
  if (f.reading() && (!f.isArray() || f.size() < 4)) return;
  for (int i = 0; i < 4; ++i) {
    if (f.writing()) f[i].store(int32_t(sides[i]));
    else if constexpr (T(-1) < 0) sides[i] = f[i].asInt();
    else sides[i] = f[i].asUInt();
  }
}

template <class T> static void Switch(const Fields& f, T& on) {
  if (f.writing()) f.store(on == 1);
  else if (!f.isNull()) on = f.asBool();
}

static void Titles(const Fields& f, LegacyOsdConfig& r) {
  const Fields titles = f["CustomTitle"];
  const int count = f.writing() ? 8 : int(std::min(titles.size(), 8u));
  for (int i = 0; i < count; ++i) {
    const Fields title = titles[i];
    LegacyOsdTitle& to = r.Titles[i];
    IfGiven(title, "Text", to.Text);
    Rect(title["Rect"], to.Rect);
    Color(title["BackColor"], to.BackColor);
    Color(title["FrontColor"], to.FrontColor);
    Switch(title["PreviewBlend"], to.PreviewBlend);
    Switch(title["EncodeBlend"], to.EncodeBlend);
  }
}

static void Covers(const Fields& f, LegacyCoverConfig& r) {
  const Fields covers = f["Covers"];
  if (f.reading()) {
    if (covers.isNull()) std::fill_n(r.Covers, 16, LegacyCoverBlock{});
    r.Count = uint8_t(std::min({covers.size(), uint32_t(r.Capacity), 16u}));
  }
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
  Switch(f["TimeTitle"]["ShowWeek"], r.Time.ShowWeek);
}

const LegacySetting kLegacyOverlaySettings[3] = {
    {"VideoWidget_OSD", AsRecord<LegacyOsdConfig, Titles>},
    {"VideoWidget_COVER", AsRecord<LegacyCoverConfig, Covers>},
    {"VideoWidget_CHANNEL", AsRecord<LegacyChannelWidgetConfig, ChannelWidgets>},
};

}  // namespace Quorin
