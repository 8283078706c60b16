#include "zqprotocolstack/video/osd_texts.h"

namespace Quorin {

void Map(Fields f, NET_IN_ADD_OSD_TEXT& r) {
  f("Type", r.Type);
  f("Channel", r.Channel, r.ChannelNum);
  f("Text", r.Text);
  f("Duration", r.Duration);
}

void Map(Fields f, NET_IN_GET_OSD_CAPS& r) {
  f("Channel", r.Channel);
  f.unlessEmpty("DateSeparator", r.DateSeparator);
}

static void Map(Fields f, NET_OSD_CAPS_INFO& r) {
  r.SupportChannelTitle = r.SupportTimeTitle = r.SupportCustomTitle = true;
  f("Channel", r.Channel);
  f.ifPresent("SupportChannelTitle", r.SupportChannelTitle);
  f.ifPresent("SupportTimeTitle", r.SupportTimeTitle);
  f.ifPresent("SupportCustomTitle", r.SupportCustomTitle);
  f("SupportTimeTitleFormat", r.SupportTimeTitleFormat, r.SupportTimeTitleFormatNum);
  f("FontSizeRange", r.FontSizeRange, r.FontSizeRangeNum);
  const Fields userDefined = f["UserDefinedTitle"];
  userDefined("Support", r.UserDefinedTitle.Support);
  userDefined("WebExtensionTitleLine", r.UserDefinedTitle.WebExtensionTitleLine);
  userDefined("SupportFontSizeAlone", r.UserDefinedTitle.SupportFontSizeAlone);
  userDefined("SupportFontColorAlone", r.UserDefinedTitle.SupportFontColorAlone);
  f("SupportFontSizeSetting", r.SupportFontSizeSetting);
  f("SupportFontColourSetting", r.SupportFontColourSetting);
}
void Map(Fields f, NET_OUT_GET_OSD_CAPS& r) { f.callersArray("caps", r.caps, r.capacity, r.capsNum); }

}  // namespace Quorin
