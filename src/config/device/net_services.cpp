#include "config/device/net_services.h"

#include <algorithm>

#include "config/command.h"

namespace Quorin {

static void Map(Fields f, CFG_WLAN_INFO& r) {
  f("Enable", r.Enable);
  f("SSID", r.SSID);
  f("ConnectEnable", r.ConnectEnable);
  f("LinkEnable", r.LinkEnable);
  f("LinkMode", r.LinkMode, Names("Auto,Ad-hoc,Infrastructure").readUnknownAs(3).omitUnnamed());
  f("Encryption", r.Encryption, WlanEncryptionNames.readUnknownAs(13).omitUnnamed());
  f("Authentication", r.Authentication, WlanAuthenticationNames.orMinusOne().writeEmptyNames());
  f("DataEncryption", r.DataEncryption, Names(",NONE,WEP,TKIP,AES,TKIP+AES").orMinusOne().writeEmptyNames());
  f("KeyType", r.KeyType, Names("Hex,ASCII").readUnknownAs(2).omitUnnamed());
  f("KeyID", r.KeyID);
  f.all("Keys", r.Keys);
  f("KeyFlag", r.KeyFlag);
  const Fields eap = f["EAP"], network = f["Network"];
  eap("Method", r.EAP.Method, Names(",PEAP,TLS,TTLS").orMinusOne().writeEmptyNames());
  eap("AuthType", r.EAP.AuthType, Names(",NONE,PAP,MSCHAP,MSCHAPV2,GTC").orMinusOne().writeEmptyNames());
  eap.wholeOrEmpty("Identity", r.EAP.Identity);
  eap.wholeOrEmpty("AnonymousID", r.EAP.AnonymousID);
  eap.wholeOrEmpty("Password", r.EAP.Password);
  eap.wholeOrEmpty("CaCert", r.EAP.CaCert);
  eap.wholeOrEmpty("UserCert", r.EAP.UserCert);
  network("IPAddress", r.Network.IPAddress);
  network("SubnetMask", r.Network.SubnetMask);
  network("DefaultGateway", r.Network.DefaultGateway);
  network("DhcpEnable", r.Network.DhcpEnable);
  network.all("DnsServers", r.Network.DnsServers);
}
static void Map(Fields f, CFG_NETAPP_WLAN& r) {  // the table has a member for each interface, with its name
  if (f.reading()) r.Count = f.isObject() ? std::min(f.size(), 8u) : 0;
  for (uint32_t i = 0; i < std::min(r.Count, 8u); ++i) Map(f.memberAt(int(i), r.Interfaces[i].Name), r.Interfaces[i]);
}

static void Map(Fields f, CFG_HTTPS_INFO& r) {
  f("Enable", r.Enable);
  f("Port", r.Port);
  f["RootCertificate"]("Path", r.RootPath);
  const Fields server = f["ServerCertificate"];
  server("Country", r.Country);
  server("State", r.State);
  server("Locatity", r.Locality);
  server("Organization", r.Organization);
  server("OrganizationUnit", r.OrganizationUnit);
  server("CommonName", r.CommonName);
  server("Email", r.Email);
  server("Name", r.Name);
  server("Path", r.Path);
  server("UsefulLife", r.UsefulLife);
}

static void Map(Fields f, CFG_UPNP_MAP_ENTRY& r) {
  f("Enable", r.Enable);
  f("ServiceName", r.ServiceName);
  f("ServiceType", r.ServiceType, Names("WebService,PrivService,RTSPService,HTTPSService,SNMPService").orMinusOne());
  f("Protocol", r.Protocol, Names("TCP,UDP").orMinusOne());
  f("InnerPort", r.InnerPort);
  f("OuterPort", r.OuterPort);
}
static void Map(Fields f, CFG_UPNP_INFO& r) {
  f.preserve(r.Capacity, r.Entries);
  f("Enable", r.Enable);
  f("StartDeviceDiscover", r.StartDeviceDiscover);
  f("Mode", r.Mode, Names("Manual,Auto").orMinusOne());
  const Fields entries = f["MapTable"];
  entries.create();
  f.callersArray("MapTable", r.Entries, f.reading() ? r.Capacity : r.Count, r.Count);
  if (f.reading()) r.Count = std::min(int32_t(entries.size()), std::max(r.Capacity, 0));
}

static void Map(Fields f, CFG_NET_APP_GET_CAPS_INFO& r) {
  const Fields priority = f["NetAccessPriority"], types = priority["NetTypes"];
  priority("NetCardCount", r.nNetCardCount);
  for (uint32_t i = 0; types.isArray() && i < types.size() && i < 8; ++i)
    if (!types[int(i)].isNull()) Map(types[int(i)], r.szNetTypes[r.nNetTypesNum++]);
}

static void Map(Fields f, CFG_LOWRATEWPAN_CAPS_INFO& r) {
  f.ifPresent("MaxPageSize", r.nMaxPageSize);
  f.ifPresent("433GatewayCount", r.n433GatewayCount);
}

static void Map(Fields f, CFG_TELNET_INFO& r) { f("Enable", r.bEnable); }

extern const Rows<Command> NetServiceCommands = {
    TableRow<CFG_NETAPP_WLAN>("WLan"),
    TableRow<CFG_HTTPS_INFO>("Https"),
    TableRow<CFG_UPNP_INFO>("UPnP", Holds::One, true),
    ReadRow<CFG_NET_APP_GET_CAPS_INFO>("netApp.getCaps",
                                       {.table = "caps", .ifOtherType = ParseRules::ReadsAnyway, .mayBeArray = false}),
    ReadRow<CFG_LOWRATEWPAN_CAPS_INFO>("LowRateWPAN.getCaps", Caps.withoutClearing()),
    Row<CFG_TELNET_INFO>("Telnet", OneRecord, WholeText),
};

}  // namespace Quorin
