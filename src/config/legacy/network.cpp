/*
 * Converts network settings between the device's JSON and legacy records. The table at the end
 * ties the name of a setting to one function, which handles both reading and writing. Four of the
 * settings share LegacyNetConfig, and each touches only its own part, so a caller can apply them
 * to the same record one after another. The multicast address, port and switch belong to two of
 * them, and when both are read the later one wins.
 */
#include "config/legacy/network.h"

#include <algorithm>

#include "Utils/text.h"
#include "config/legacy/translator.h"

namespace Quorin {

using Net = LegacyNetConfig;

// Also used for MaxConnections, which has the same width. A missing number leaves the member as it
// is.
static void Port(const Fields& f, uint16_t& port) {
  if (f.writing()) f.store(int32_t(port));
  else if (!f.isNull()) port = uint16_t(f.asUInt());
}

static void Services(const Fields& f, Net& r) {
  Port(f["TCPPort"], r.TCPPort);
  Port(f["SSLPort"], r.SSLPort);
  Port(f["MaxConnections"], r.MaxConnections);
  Port(f["UDPPort"], r.UDPPort);
  Switch(f["MCASTEnable"], r.Multicast.Enable);
  MapWhole(f, "MCASTAddress", r.Multicast.Address);
  Port(f["MCASTPort"], r.Multicast.Port);
}

static void Web(const Fields& f, Net& r) { f.ifPresent("Port", r.WebPort); }

static void Multicast(const Fields& f, Net& r) {
  if (f.reading() && !f["ZEZI"].isArray()) return;
  const Fields group = f["ZEZI"][0];
  // Any value of Enable but 0 is written as true.
  if (f.writing()) group["Enable"].store(r.Multicast.Enable != 0);
  else Switch(group["Enable"], r.Multicast.Enable);
  // If the first group is null, reading skips the address, and the record keeps its own.
  if (f.writing() || !group.isNull()) group.wholeOrEmpty("MulticastAddr", r.Multicast.Address);
  group.ifPresent("Port", r.Multicast.Port);
}

static void PPPoE(const Fields& f, Net& r) {
  Switch(f["Enable"], r.PPPoE.Enable);
  f.wholeOrEmpty("UserName", r.PPPoE.UserName);
  f.wholeOrEmpty("Password", r.PPPoE.Password);
}

static void Register(const Fields& f, LegacyRegisterConfig& r) {
  const Fields all = f["RegisterServer"], servers = all["Servers"];
  Switch(all["Enable"], r.Enable);
  MapWhole(all, "DeviceID", r.DeviceID);
  // The record has room for 10 servers: of 12 on the device, the first 10 are read. When writing,
  // the count comes from the caller, so the loop limits it again.
  if (f.reading()) r.ServerCount = uint8_t(std::min(servers.size(), 10u));
  else servers.createList();
  for (int i = 0; i < std::min<int>(r.ServerCount, 10); ++i) {
    LegacyRegisterServer& server = r.Servers[i];
    // Reading puts the address into HostName, the larger of the two buffers. The mark makes a
    // later write take it from there.
    if (f.reading()) server.ByHostName = 1;
    if (server.ByHostName == 1) servers[i].wholeOrEmpty("Address", server.HostName);
    else servers[i].wholeOrEmpty("Address", server.Address);
    if (f.reading()) server.Port = servers[i]["Port"].asUInt();
    else servers[i]["Port"].store(int32_t(server.Port));
  }
}

// The device has one text for what the record splits in two: "None" means that Enable is 0,
// another text is the policy. Reading "None" leaves Policy unchanged.
static void Transfer(const Fields& f, LegacyTransferConfig& r) {
  static constexpr Names Policies = AnyCase("Quality,Fluency,AutoAdapt").readUnknownAs(3).omitUnnamed();
  const Fields policy = f["StreamPolicy"];
  if (f.reading()) r.Enable = StrCaseCompare(policy.asText(), "None") != 0;
  if (f.writing() && !r.Enable) return policy.store("None");
  if (r.Enable) f("StreamPolicy", r.Policy, Policies);
}

// Reading the setting "IPv6" fails if IPv6 or its name servers are off, or if there is another interface than "eth0" or
// a third name server: the record has no members for this.
static bool Interface(const Fields& f, LegacyIPv6Config& r) {
  f.wholeOrEmpty("LinkLocalAddress", r.LinkLocalAddress);
  MapWhole(f, "IPAddress", r.IPAddress);
  MapWhole(f, "DefaultGateway", r.DefaultGateway);
  const Fields prefix = f["Prefix"], dhcp = f["DhcpEnable"], servers = f["DnsServers"];
  if (f.writing()) {
    prefix.store(r.Prefix);
    dhcp.store(r.DhcpEnable == 1);
    // Reading refuses a setting without this switch, so writing has to turn it on.
    f["DnsServerEnable"].store(true);
  } else {
    if (!prefix.isNull()) r.Prefix = uint32_t(prefix.asInt());
    if (!dhcp.isNull()) r.DhcpEnable = dhcp.asBool();
    // By now the addresses, the prefix and the DHCP switch may already be in the record. After a
    // failure it can be partly changed.
    if (!f["DnsServerEnable"].asBool() || servers.size() > 2) return false;
  }
  MapWhole(servers, r.DnsServers);
  return true;
}
static bool IPv6(const Fields& f, const ProtocolFixParam& param) {
  auto* r = LegacyRecord<LegacyIPv6Config>(f, param);
  if (!r) return false;
  if (f.writing()) {
    f["Enable"].store(true);
    return Interface(f["eth0"], *r);
  }
  if (!f["Enable"].asBool()) return false;
  // Goes through the keys instead of asking for "eth0", because another interface must make the
  // call fail. Case is ignored in the comparison, and the key is then looked up as the device
  // spells it. If "Enable" is the only key, the call succeeds and leaves the record alone.
  for (int i = 0; i < int(f.size()); ++i) {
    const char* name = f.keyAt(i);
    if (!StrCaseCompare(name, "Enable")) continue;
    if (StrCaseCompare(name, "eth0") || !Interface(f[Json::Name(name)], *r)) return false;
  }
  return true;
}

static constexpr Names LinkModes = Names("Auto,Ad-hoc,Infrastructure").readUnknownAs(3).omitUnnamed();
static constexpr Names KeyTypes = Names("Hex,ASCII").readUnknownAs(2).omitUnnamed();

static void WLan(const Fields& table, LegacyWLanConfig& r) {
  const Fields f = table["wlan0"];
  // Off is the reverse of the device's switch: any value but 0 is written as false.
  if (f.writing()) f["Enable"].store(!r.Off);
  else r.Off = !f["Enable"].asBool();
  f.wholeOrEmpty("SSID", r.SSID);
  f("LinkMode", r.LinkMode, LinkModes);
  f("Encryption", r.Encryption, WlanEncryptionNames.readUnknownAs(13).omitUnnamed());
  f("KeyType", r.KeyType, KeyTypes);
  f("KeyID", r.KeyID);
  MapWhole(f["Keys"], r.Keys);
  f("KeyFlag", r.KeyFlag);
}

// Only "IPv6" stands here without AsRecord, since its function fetches the record itself and
// decides whether the call fails.
static const LegacySetting Settings[] = {
    {"DVRIP_NET", AsRecord<Net, Services>},
    {"DVRIP_REGISTER", AsRecord<LegacyRegisterConfig, Register>},
    {"DVRIP_TRANS", AsRecord<LegacyTransferConfig, Transfer>},
    {"PPPoE", AsRecord<Net, PPPoE>},
    {"Web", AsRecord<Net, Web>},
    {"Multicast", AsRecord<Net, Multicast>},
    {"IPv6", IPv6},
    {"WLan", AsRecord<LegacyWLanConfig, WLan>},
};
const LegacySettings LegacyNetworkSettings = Settings;

}  // namespace Quorin
