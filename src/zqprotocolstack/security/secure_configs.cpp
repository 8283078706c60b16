#include "zqprotocolstack/security/secure_configs.h"

#include <algorithm>

#include "Json/value.h"
#include "Mapping/current_record.h"
#include "Mapping/versions.h"
#include "Utils/text.h"

namespace Quorin {

using Json::Value;

static void Map(Fields f, SecureNASInfo& r) {
  f("Enable", r.Enable);
  f("Name", r.Name);
  f("Address", r.Address);
  f("Port", r.Port);
  f("Directory", r.Directory);
  f.wholeOrEmpty("UserName", r.UserName);
  f.wholeOrEmpty("Password", r.Password);
  f("Interval", r.Interval);
  f("Anonymity", r.Anonymity);
  f("Protocol", r.Protocol, ",FTP,SMB,NFS,ISCSI,Cloud");
}

static void Map(Fields f, SecurePPPoEInfo& r) {
  f("Enable", r.Enable);
  f("UserName", r.UserName);
  f("Password", r.Password);
}

static void Map(Fields f, SecureEmailInfo& r) {
  f.preserve(r.ReceiverBuffers, r.ReceiverBufferNum);
  f("Enable", r.Enable);
  f("Address", r.Address);
  f("Port", r.Port);
  f("SendAddress", r.SendAddress);
  f.wholeOrEmpty("UserName", r.UserName);
  f.wholeOrEmpty("Password", r.Password);
  f("Title", r.Title);
  f("SslEnable", r.SslEnable);
  f("TlsEnable", r.TlsEnable);
  f("SendInterv", r.SendInterv);
  f("Anonymous", r.Anonymous);
  f("AttachEnable", r.AttachEnable);
  const Fields receivers = f["Receivers"];
  if (f.writing()) {
    if (r.Receivers[0]) Map(receivers[0], r.Receivers);
    return;
  }
  r.ReceiversNum = receivers.isArray() ? int32_t(receivers.size()) : 0;
  for (int i = 0; i < std::min(r.ReceiverBufferNum, 128); ++i)
    if (r.ReceiverBuffers[i]) Map(receivers[i], *r.ReceiverBuffers[i]);
  f["HealthReport"]("Enable", r.HealthReportEnable);
  f["HealthReport"]("Interval", r.HealthReportInterval);
}

static void Map(Fields f, DdnsServerItem& r) {
  f("Enable", r.Enable);
  f("Protocol", r.Protocol);
  if (!StrCaseCompare(r.Protocol, "TARVO DDNS")) {  // replace this name by "ROVADU"
    if (f.reading()) std::strcpy(r.Protocol, "ROVADU");
    else f["Protocol"].store("ROVADU");
  }
  f("Address", r.Address);
  f("Port", r.Port);
  f("HostName", r.HostName);
  f.wholeOrEmpty("UserName", r.UserName);
  f.wholeOrEmpty("Password", r.Password);
  f("Name", r.Name);
  f("EmailAddress", r.EmailAddress);
  const Fields keepAlive = f["KeepAlive"], host = f["DefaultHostName"];
  if (f.reading()) {  // KeepAlive is in minutes in the JSON, and in seconds in the record
    r.KeepAlive = int32_t(uint32_t(keepAlive.asInt()) * 60);
    r.DefaultHostNameEnable = host["Enable"].asBool();
    if (r.DefaultHostNameEnable) host("HostName", r.DefaultHostName);
  } else {
    keepAlive.store(r.KeepAlive / 60);
    host["Enable"].store(r.DefaultHostNameEnable == 1);
    if (r.DefaultHostNameEnable == 1) host("HostName", r.DefaultHostName);
    else host["HostName"].store("");
  }
}

// Maps a string that is useless when it is cut: a string that doesn't fit reads as an empty one. An empty string isn't
// written.
template <size_t N> static void MapString(Fields f, Json::Name key, char (&string)[N]) {
  if (f.reading() || string[0]) f.wholeOrEmpty(key, string);
}
static void Map(Fields f, SecureSIPInfo& r) {
  f("SIPServerPort", r.SIPServerPort);
  MapString(f, "SIPServer", r.SIPServer);
  MapString(f, "AccoutName", r.AccoutName);
  MapString(f, "OutboundProxy", r.OutboundProxy);
  MapString(f, "OutboundProxyID", r.OutboundProxyID);
  f("OutboundProxyPort", r.OutboundProxyPort);
  f("UserType", r.UserType);
  MapString(f, "UserID", r.UserID);
  MapString(f, "AuthID", r.AuthID);
  MapString(f, "AuthPassword", r.AuthPassword);
  MapString(f, "STUNServer", r.STUNServer);
  MapString(f, "RegisterRealm", r.RegisterRealm);
  f("RegExpiration", r.RegExpiration);
  f("LocalSIPPort", r.LocalSIPPort);
  f("LocalRTPPort", r.LocalRTPPort);
  f("UnregisterOnReboot", r.UnregisterOnReboot);
  MapString(f, "DefaultCallNumber", r.DefaultCallNumber);
  f["MediaDetail"]("VideoStream", r.VideoStream, ",Main,Extra1,Extra2,Extra3");
  f["MediaDetail"]("AudioStream", r.AudioStream, ",Main,Extra1,Extra2,Extra3");
  f("RouteEnable", r.RouteEnable);
  f.orEmptyList("Route", r.Route, r.RouteNum);
  MapString(f, "SIPServerLoginUserName", r.SIPServerLoginUserName);
  MapString(f, "SIPServerLoginPWD", r.SIPServerLoginPWD);
  MapString(f, "SIPServerRedundancy", r.SIPServerRedundancy);
  MapString(f, "SIPServerRedundancyUserName", r.SIPServerRedundancyUserName);
  MapString(f, "SIPServerRedundancyPassWord", r.SIPServerRedundancyPassWord);
  MapString(f, "AnalogNumberStart", r.AnalogNumberStart);
  MapString(f, "AnalogNumberEnd", r.AnalogNumberEnd);
  MapString(f, "SIPServerID", r.SIPServerID);
  f("IsMainVTO", r.IsMainVTO);
  f("UserEnable", r.UserEnable);
}

// ReadTable reads one record or an array of records, and empties the records for which the table has no data.
// WriteTable leaves out empty records at the end, but not the first record. DdnsServerList has functions of its own,
// since one such record contains the whole array.
template <class Record> static void ReadTable(const Value& table, void* buffer, int32_t count) {
  const bool isList = table.type() == Json::TypeArray;
  const Context context{true};
  for (int32_t i = 0; i < count; ++i) {
    const Value& onlyRecord = i == 0 ? table : Value::sharedNull();
    Fields(isList ? table[i] : onlyRecord, context).mapCallersRecord(buffer, TypeOf<Record>, size_t(i));
  }
}
template <class Record> static void WriteTable(Value& table, void* buffer, int32_t count) {
  const Context context{false};
  while (count > 1 && Fields::LooksEmpty(buffer, TypeOf<Record>, size_t(count) - 1)) --count;
  const bool isAlone = count == 1 && __is_same(Record, SecureSIPInfo);
  for (int32_t i = 0; i < count; ++i)
    Fields(isAlone ? &table : &table[i], context).mapCallersRecord(buffer, TypeOf<Record>, size_t(i));
}

template <> void ReadTable<DdnsServerList>(const Value& table, void* buffer, int32_t) {
  DdnsServerList list = {.dwSize = sizeof list};
  const Context context{true};
  if (table.type() == Json::TypeArray) {
    Fields(table, context).list(list.items, list.count);
  } else if (table.type() == Json::TypeObject) {
    list.count = 1;
    Read(table, list.items[0]);
  }
  CopyVersion(&list, static_cast<DdnsServerList*>(buffer));
}
template <> void WriteTable<DdnsServerList>(Value& table, void* buffer, int32_t) {
  const CurrentRecord list(static_cast<DdnsServerList*>(buffer));
  table = Json::TypeArray;
  for (int32_t i = 0; i < std::min(list->count, 10); ++i) Write(table[i], list->items[i]);
}

static constexpr struct {
  const char* name;
  void (*read)(const Value& table, void* buffer, int32_t count);
  void (*write)(Value& table, void* buffer, int32_t count);
} Configs[] = {
    {"NAS", ReadTable<SecureNASInfo>, WriteTable<SecureNASInfo>},
    {"PPPoE", ReadTable<SecurePPPoEInfo>, WriteTable<SecurePPPoEInfo>},
    {"Email", ReadTable<SecureEmailInfo>, WriteTable<SecureEmailInfo>},
    {"DDNS", ReadTable<DdnsServerList>, WriteTable<DdnsServerList>},
    {"SIP", ReadTable<SecureSIPInfo>, WriteTable<SecureSIPInfo>},
};
static const auto* FindConfig(int32_t type) { return type >= 1700 && type <= 1704 ? &Configs[type - 1700] : nullptr; }

int SecureConfigRequest::SetConfigBuffer(const RequestInfo& info, void* buffer, int32_t count) {
  if (!buffer || count == 0) return -1;
  SetRequestInfo(info);
  m_pBuffer = buffer;
  m_nCount = count;
  return 0;
}
bool SecureConfigRequest::PacketParams(Value& root) {
  const auto* config = FindConfig(m_nType);
  root["params"]["name"] = config ? config->name : "";
  return true;
}
bool CConfigGetSecureReq::ParseResult(const Value& root) {
  const auto* config = FindConfig(m_nType);
  const Value& params = root["params"];
  if (!config || !m_pBuffer || !IsSuccess(root) || params.isNull()) return false;
  config->read(params["table"], m_pBuffer, m_nCount);
  return true;
}
bool CConfigSetSecureReq::PacketParams(Value& root) {
  const auto* config = FindConfig(m_nType);
  if (!config || !m_pBuffer) return false;
  config->write(root["params"]["table"], m_pBuffer, m_nCount);
  return SecureConfigRequest::PacketParams(root);
}
bool CConfigSetSecureReq::ParseResult(const Value& root) { return root["result"].asBool(); }

}  // namespace Quorin
