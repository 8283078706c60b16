#include "config/traffic/snapshot_overlay.h"

#include "Mapping/fields.h"

namespace Quorin {

static void Map(Fields f, OSDSortElement& r) {
  f("NameType", r.NameType);
  f("SeperaterCount", r.SeperaterCount);
  f("Name", r.Name);
  f("Prefix", r.Prefix);
  f("Postfix", r.Postfix);
}
static void Map(Fields f, OSDSortGroup& r) { f("Element", r.Element, r.ElementNum); }

// Writes the separator as a string, and reads a string or a character code.
static void MapSeparator(Fields f, char& separator) {
  char text[2] = {separator, 0};
  if (f.writing() || f.isString()) Map(f, text);
  else text[0] = char(f.asInt());
  if (f.reading()) separator = text[0];
}

void Map(Fields f, TrafficSnapshotOSD& r) {
  constexpr Names Positions = "TOP,BOTTOM", Attributes = "Whole,Every Item", Contents = "Mask,CustomizeSort",
                  Times = "Last,All";
  constexpr auto FromOne = [](Names names) { return AnyCase(names).from(1).omitUnnamed(); };
  f["OSDBlackRegion"]("Height", r.BlackRegion.Height);
  f["OSDBlackRegion"]("OSDPosition", r.BlackRegion.OSDPosition, FromOne(Positions));
  f("OSDAttrScheme", r.AttrScheme, FromOne(Attributes));
  if (r.AttrScheme == 1) {
    const Fields whole = f["OSDWholeAttr"];
    whole("PositionAsBlackRegion", r.WholeAttr.PositionAsBlackRegion);
    whole("Position", r.WholeAttr.Position);
    whole.zeroOrOne("NewLine", r.WholeAttr.NewLine);
    whole.zeroOrOne("LoneVehicle", r.WholeAttr.LoneVehicle);
  }
  f("OSDContentScheme", r.ContentScheme, FromOne(Contents));
  f("RedLightTimeDisplay", r.RedLightTimeDisplay, FromOne(Times));
  f("OSDCustomizeSort", r.CustomizeSort, r.CustomizeSortNum);
  MapSeparator(f["Seperater"], r.Seperater);
  f("OSDOrder", r.Order);
  f["OSDCustom"]("General", r.General, r.GeneralNum);
}

}  // namespace Quorin
