#include "config/legacy/interfaces.h"

#include <algorithm>
#include <string>

#include "Utils/text.h"
#include "config/legacy/translator.h"

namespace Quorin {

static std::string NameOf(const LegacyInterface& r) { return {r.Name, strnlen(r.Name, sizeof r.Name)}; }

static void MapFlag(const Fields& f, Json::Name key, uint8_t& flags, uint8_t bit) {
  Bool on = {flags & bit};
  f.ifPresent(key, on);
  if (f.reading()) flags = uint8_t(on ? flags | bit : flags & ~bit);
}

static constexpr Names BondingModes =
    AnyCase("BalanceRR,BalanceXOR,BalanceTLB,BalanceALB,Broadcast,ActiveBackup").from(1);
// Returns the number in LegacyInterface::Bonding that belongs to a code of BondingModes.
static uint8_t BondingOf(int32_t mode) { return mode > 4 ? 3 : mode > 0; }

static void Bonding(const Fields& f, LegacyInterface& r) {
  int32_t mode = r.BondingMode;
  if (f.writing()) {
    if (r.Bonding < 1 || r.Bonding > 3) return;
    f["Bonding"].store(r.Bonding != 2);
    if (r.Bonding == 2) return;
    if (BondingOf(mode) != r.Bonding) mode = r.Bonding == 1 ? 1 : 6;  // the caller may have changed only Bonding
    return f["Mode"].name(mode, BondingModes);
  }
  if (f["Bonding"].isNull()) return;
  f["Mode"].name(mode, BondingModes);
  r.Bonding = f["Bonding"].asBool() ? BondingOf(mode) : 2;  // 0 if the mode is unknown
  r.BondingMode = uint8_t(mode);
}

static void Network(const Fields& f, LegacyInterfaceConfig& r) {
  auto* const interfaces = reinterpret_cast<LegacyInterface*>(&r + 1);  // they follow the record in memory
  std::string standard = f.reading() ? f["DefaultInterface"].asText() : "";
  MapWhole(f, "Hostname", r.HostName);
  for (uint32_t i = 0; i < r.Count; ++i) {
    LegacyInterface& to = interfaces[i];
    const std::string name = NameOf(to);
    const Fields from = f[Json::Name(name)];
    if (f.reading()) {
      if (from.isNull()) continue;
      Bonding(f["bond0"], to);
      to.IsDefault = !StrCaseCompare(name.c_str(), standard.c_str());
    } else {
      if (to.IsDefault) standard = name;
      if (!StrCaseCompare(name.c_str(), "bond0")) Bonding(from, to);
    }
    MapWhole(from, "IPAddress", to.IPAddress);
    MapWhole(from, "SubnetMask", to.SubnetMask);
    MapWhole(from, "DefaultGateway", to.DefaultGateway);
    MapFlag(from, "Enable", to.Flags, 1);
    MapFlag(from, "DhcpEnable", to.Flags, 2);
  }
  if (f.writing() && !standard.empty()) f["DefaultInterface"].store(standard.c_str());
}

static void NameServers(const Fields& f, LegacyDnsConfig& r) {
  if (f.writing()) return MapWhole(f["DnsServers"], r.Servers);
  const Fields standard = f["DefaultInterface"];
  const Fields servers = f[Json::Name(standard.isNull() ? "eth0" : standard.asText())]["DnsServers"];
  MapWhole(servers, r.Servers);
}

static bool Rtsp(const Fields& f, const ProtocolFixParam& param) {
  auto* r = LegacyRecord<LegacyRtspConfig>(f, param);
  if (!r || (f.reading() && f["Port"].isNull())) return false;
  f("Port", r->Port);
  return true;
}

static void Addresses(const Fields& f, char (&addresses)[512][16], uint32_t& count) {
  if (f.reading()) count = f.isArray() ? std::min(f.size(), 512u) : 0;
  MapWhole(f, addresses, count);
}
static void AccessFilter(const Fields& f, LegacyAccessFilterConfig& r) {
  f.ifPresent("Enable", r.Enable);
  f.ifPresent("Type", r.Type, AnyCase("TrustList,BannedList").orMinusOne());
  Addresses(f["TrustList"], r.Trusted, r.TrustedCount);
  Addresses(f["BannedList"], r.Banned, r.BannedCount);
}

static const LegacySetting Settings[] = {
    {"Network", AsRecord<LegacyInterfaceConfig, Network>},
    {"Network_DNS", AsRecord<LegacyDnsConfig, NameServers>},
    {"RTSP", Rtsp},
    {"AccessFilter", AsRecord<LegacyAccessFilterConfig, AccessFilter>},
};
const LegacySettings LegacyInterfaceSettings = Settings;

}  // namespace Quorin
