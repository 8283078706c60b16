#include "config/device/wireless.h"

#include "config/command.h"

namespace Quorin {

static void Map(Fields f, WirelessConfig& r) {
  const Fields link = f["3G"];
  // These two are cleared if missing: the record may still contain the user name and password of another device.
  link.wholeOrEmpty("UserName", r.UserName);
  link.wholeOrEmpty("Password", r.Password);
  if (f.reading() && f.isNull()) return;
  link.ifPresent("Enable", r.Enable);
  link.ifPresent("KeepAlive", r.KeepAlive);
  link.ifPresent("APN", r.APN);
  if (f.reading()) link("APN", r.ApnType, Names("CTNET,CMNET,UNINET").orUnchanged());
  link.ifPresent("Day3GFluxTactic", r.Day3GFluxTactic, Names("ByFlux,ByTime").orMinusOne());
  if (link.has("Day3GFluxUp")) link.natural("Day3GFluxUp", r.Day3GFluxUp);
  if (link.has("Day3GFluxUse")) link.natural("Day3GFluxUse", r.Day3GFluxUse);
  link.ifPresent("Day3GFluxAction", r.Day3GFluxAction, Names("Nothing,3GNetDown").orMinusOne());
  MapSections(link["TimeSection"], r.TimeSection[0], 7, 6);
  link.ifPresent("AuthMode", r.AuthMode, Names("No,PAP,CHAP").orMinusOne());
  link.ifPresent("3GFlux", r.Flux3G);
  const bool hasTactic = f.reading() ? link.has("3GFluxTactic") : uint32_t(r.FluxTactic3G) < 2;
  if (hasTactic) link.inRange("3GFluxTactic", r.FluxTactic3G, 0, 1, -1);
  link.ifPresent("3GFluxUp", r.FluxUp3G);
  link("WorkMode", r.WorkMode, WirelessModeNames.orMinusOne());
  link.ifPresent("Activate", r.Activate);
  link("DailNumber", r.DailNumber);
}

extern const Rows<Command> WirelessCommands = {
    Row<WirelessConfig>("Wireless", OneOrEmpty.withoutClearing(), WholeText),
};

}  // namespace Quorin
