#include "zqprotocolstack/records/mobile_dial.h"

#include "Mapping/fields.h"
#include "Utils/log.h"

namespace Quorin {

constexpr Names ApnNames = ",CTNET,CMNET,UNINET,CTLTE,3GNET";
constexpr Names DialAuthModeNames = ",No,PAP,CHAP";

// Returns whether to map a member. Returns false and logs a warning if the value to write is `unknown`.
static bool ShouldMap(Fields f, int32_t value, int32_t unknown, const char* name) {
  if (f.reading() || value != unknown) return true;
  LOG(LogWarning, "%s is unknown!", name);
  return false;
}

static void Map(Fields f, MobileAccessPoint& r) {
  if (f.reading()) {
    r.APN = -1;
    if (f.has("APN")) {
      f("APN", r.APN, ApnNames);
      f("APN", r.APNText);
    }
  } else if (ShouldMap(f, r.APN, -1, "APN")) {
    if (r.APN) f("APN", r.APN, ApnNames);
    else f("APN", r.APNText);
  }
  if (ShouldMap(f, r.AuthMode, 0, "emAuthMode")) f("AuthMode", r.AuthMode, DialAuthModeNames);
  f("UserName", r.UserName);
  f("Password", r.Password);
}

// The JSON has 0 or 1, the record has that number plus 1.
static void MapTactic(Fields f, int32_t& tactic) {
  if (f.writing()) return f.store(tactic < 0 ? 0 : tactic - 1);
  const uint32_t sent = f.isNull() ? 2 : f.asUInt();
  tactic = sent < 2 ? int32_t(sent) + 1 : 0;
}

void Map(Fields f, MobileDialConfig& r) {
  if (f.reading() && f.isNull()) return;
  f("Enable", r.Enable);
  if (f.reading()) f("Index", r.Index);
  f("KeepAlive", r.KeepAlive);
  Map(f, r.AccessPoint);
  f("AutoDial", r.AutoDial);
  for (int day = 0; day < 7; ++day)
    for (int i = 0; i < 6; ++i) Map(f["TimeSection"][day][i], r.TimeSection[day][i]);
  if (ShouldMap(f, r.FluxTactic, 0, "3GFluxTactic")) MapTactic(f["3GFluxTactic"], r.FluxTactic);
  f("3GFluxUp", r.FluxUp);
  f("3GFlux", r.Flux);
  if (ShouldMap(f, r.DayFluxTactic, 0, "Day3GFluxTactic")) f("Day3GFluxTactic", r.DayFluxTactic, ",ByFlux,ByTime");
  f("Day3GFluxUp", r.DayFluxUp);
  f("Day3GFluxUse", r.DayFluxUse);
  if (ShouldMap(f, r.DayFluxAction, 0, "Day3GFluxAction")) f("Day3GFluxAction", r.DayFluxAction, ",Nothing,3GNetDown");
  if (ShouldMap(f, r.WorkMode, -1, "emWorkMode")) f("WorkMode", r.WorkMode, DialWorkModeNames);
  f("DailNumber", r.DailNumber);
  f("Activate", r.Activate);
  f("CardNum", r.CardNum);
  f("IMEI", r.IMEI);
  f("PIN", r.PIN);
  f("ICCID", r.ICCID);
  f("SIMCfg", r.SIMCfg);
  if (!f.has("SIM2")) return;
  const Fields second = f["SIM2"];
  Map(second, r.SIM2.AccessPoint);
  second("DailNumber", r.SIM2.DailNumber);
  second("PIN", r.SIM2.PIN);
  second("RoamingEnable", r.SIM2.RoamingEnable);
}

}  // namespace Quorin
