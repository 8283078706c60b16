/*
 * Maps picture colours, titles and other overlays between JSON and records, using the same Map
 * functions for reading and writing. Most members are copied name by name; MapItem holds the part
 * that several title records have in common, and MapTextAlign turns alignment numbers into small
 * codes and back. VideoWidgetConfig is the largest record and gathers titles, covers and sensor
 * texts through the smaller Map functions. The table at the end connects each record to its
 * command and sets how missing or odd JSON is treated.
 */
#include "config/media/overlay.h"

#include "config/command.h"

namespace Quorin {

// One time section with the colours that apply in it. Style is an index into the list of names:
// the empty first name takes code 0, so "Gentle" is 1.
static void Map(Fields f, VideoColorSection& r) {
  f("TimeSection", r.TimeSection);
  f("Brightness", r.Brightness);
  f("Contrast", r.Contrast);
  f("Saturation", r.Saturation);
  f("Hue", r.Hue);
  f("Gamma", r.Gamma);
  f("ChromaSuppress", r.ChromaSuppress);
  f("Style", r.Style, ",Gentle,Standard,Flamboyant");
}
// The JSON value is itself the array of sections, with no member around it, so the list is mapped
// straight from f.
static void Map(Fields f, VideoColorConfig& r) { f.list(r.Sections, r.Count); }

// Reading 16 finds it at index 3 and sets align to 3; writing 3 stores 16 again.
static void MapTextAlign(Fields f, int32_t& align) {
  // The numbers in the JSON; the index is the code in the record. Code 0 has no number.
  static constexpr int32_t Sent[] = {-1, 0, 1, 16, 17, 2, 32, 64, 128, 256};
  if (f.writing()) {
    // The range check keeps the index inside the table. Code 0 and values outside 1 to 9 store
    // nothing.
    if (align > 0 && align < 10) f.store(Sent[align]);
    return;
  }
  // Returns before align is reset, so a null or missing value leaves what the record already held.
  if (f.isNull()) return;
  const int32_t sent = f.asInt();
  // Reset first, so that a number that isn't in the table, such as 3, ends as code 0 and not as
  // the old alignment.
  align = 0;
  for (int32_t code = 1; code < 10; ++code)
    if (Sent[code] == sent) align = code;
}

// A template, because the title records have fields with the same names but no common base, and
// PreviewBlend lies at different offsets in them.
template <class Item> static void MapItem(Fields f, Item& r) {
  f("EncodeBlend", r.EncodeBlend);
  f("EncodeBlendExtra1", r.EncodeBlendExtra1);
  f("EncodeBlendExtra2", r.EncodeBlendExtra2);
  f("EncodeBlendExtra3", r.EncodeBlendExtra3);
  f("EncodeBlendSnapshot", r.EncodeBlendSnapshot);
  f("FrontColor", r.FrontColor);
  f("BackColor", r.BackColor);
  f("Rect", r.Rect);
  f("PreviewBlend", r.PreviewBlend);
}
static void Map(Fields f, VideoWidgetItem& r) { MapItem(f, r); }

static void Map(Fields f, VideoWidgetTimeTitle& r) {
  MapItem(f, r);
  f("ShowWeek", r.ShowWeek);
}

static void Map(Fields f, VideoWidgetCustomTitle& r) {
  MapItem(f, r);
  f("Text", r.Text);
  f("TitleType", r.TitleType);
  MapTextAlign(f["TextAlign"], r.TextAlign);
  f("Update", r.Update);
}

static void Map(Fields f, VideoWidgetSensorDescription& r) {
  f("ID", r.ID);
  f("DevID", r.DevID);
  f("PointID", r.PointID);
  f("Text", r.Text);
}
static void Map(Fields f, VideoWidgetSensorInfo& r) {
  f("PreviewBlend", r.PreviewBlend);
  f("EncodeBlend", r.EncodeBlend);
  f("Rect", r.Rect);
  f("Description", r.Descriptions, r.DescriptionCount);
}

// If the device doesn't send the title, reading leaves `r` as it was.
static void MapTitle(Fields f, const char* key, VideoWidgetItem& r) {
  if (f.has(key)) f(key, r);
  else f.preserve(r);
}

static void Map(Fields f, VideoWidgetConfig& r) {
  f("ChannelTitle", r.ChannelTitle);
  // Goes into the "ChannelTitle" object a second time: the name is a member of it in the JSON, but
  // in the record it is a field of the whole configuration.
  f["ChannelTitle"]("ChannelName", r.ChannelName);
  f("TimeTitle", r.TimeTitle);
  f.orNull("Covers", r.Covers, r.CoverCount);
  f.orNull("CustomTitle", r.CustomTitles, r.CustomTitleCount);
  f.orNull("SensorInfo", r.SensorInfos, r.SensorInfoCount);
  f("FontSizeScale", r.FontSizeScale);
  f("FontSize", r.FontSize);
  f("FontSizeExtra1", r.FontSizeExtra1);
  f("FontSizeExtra2", r.FontSizeExtra2);
  f("FontSizeExtra3", r.FontSizeExtra3);
  f("FontSizeSnapshot", r.FontSizeSnapshot);
  f("FontSizeMergeSnapshot", r.FontSizeMergeSnapshot);
  f("FontSolutionSnapshot", r.FontSolutionSnapshot, ",default-font,simkai,simsun");
  MapTitle(f, "GPSTitle", r.GPSTitle);
  MapTitle(f, "CarNoTitle", r.CarNoTitle);
}

static void Map(Fields f, OsdAbnormalOverlay& r) {
  f("BackColor", r.BackColor);
  f.zeroOrOne("EncodeBlend", r.EncodeBlend);
  f("FrontColor", r.FrontColor);
  f.zeroOrOne("PreviewBlend", r.PreviewBlend);
  f("Rect", r.Rect);
  f("DisplayTime", r.DisplayTime);
  f.zeroOrOne("NetAbort", r.NetAbort);
  f.zeroOrOne("IPConflict", r.IPConflict);
  f.zeroOrOne("VoltageStatus", r.VoltageStatus);
  f.zeroOrOne("OutputCurrentStatus", r.OutputCurrentStatus);
  f.zeroOrOne("SDHotPlug", r.SDHotPlug);
  f.zeroOrOne("SDLowSpace", r.SDLowSpace);
  f.zeroOrOne("SDFailure", r.SDFailure);
  f.zeroOrOne("Destroy", r.Destroy);
}

static void Map(Fields f, OsdLineSpacing& r) { f("OSDLineSpacing", r.OSDLineSpacing); }

static void Map(Fields f, EncodeBlendWidget& r) {
  f("EncodeBlend", r.EncodeBlend);
  f("FrontColor", r.FrontColor);
  f("BackColor", r.BackColor);
  // Uses the same codes as the custom titles, so a change to the table in MapTextAlign affects
  // both commands.
  MapTextAlign(f["TextAlign"], r.TextAlign);
  f("Rect", r.Rect);
  f("ShowEnterNum", r.ShowEnterNum);
  f("ShowExitNum", r.ShowExitNum);
}

static void Map(Fields f, ChannelTitleConfig& r) {
  f("SerialNo", r.SerialNo);
  f("Name", r.Name);
}

static void Map(Fields f, AtmosphereOverlay& r) {
  // The field is an integer, so reading goes through asBool to end with 0 or 1. Writing passes the
  // integer on as it stands.
  if (f.reading()) r.EncodeBlend = f["EncodeBlend"].asBool();
  else f("EncodeBlend", r.EncodeBlend);
  f("Mask", r.Mask);
}

// For "VideoColor" one record takes up a whole JSON array, as its Map treats f as the list of
// sections; recordIsArray tells this to the parser.
extern const Rows<Command> OverlayCommands = {
    Row<VideoColorConfig>("VideoColor",
                          {.ifMissing = ParseRules::SucceedsWithoutLength,
                           .ifOtherType = ParseRules::SucceedsWithLength0,
                           .recordIsArray = true,
                           .mayBeEmptyArray = false},
                          ArrayUnlessExact(NullForShort)),
    Row<VideoWidgetConfig>("VideoWidget", {}, ArrayUnlessExact(UnclearedText)),
    TableRow<OsdAbnormalOverlay>("OSDSysAbnormal", Holds::Many),
    TableRow<OsdLineSpacing>("VideoWidget2", Holds::Many),
    TableRow<EncodeBlendWidget>("VideoWidgetNumberStat", Holds::Many),
    Row<ChannelTitleConfig>("ChannelTitle", {.length = ParseRules::CurrentSize}, ArrayUnlessExact(NullForShort)),
    TableRow<AtmosphereOverlay>("AtmosphereOSD", Holds::Many),
};

}  // namespace Quorin
