#include "zqprotocolstack/configuration/remote_devices.h"

#include <string>

#include "Json/value.h"

namespace Quorin {

using Json::Value;

static const char* MethodOf(bool get) { return get ? "configManager.getConfig" : "configManager.setConfig"; }

static void Map(Fields f, RemoteChannelItem& r) {
  if (f.writing() && !r.Device[0]) return;
  f("Enable", r.Enable);
  f("Device", r.Device);
  f("Channel", r.Channel);
}

CReqConfigRemoteChannel::CReqConfigRemoteChannel(bool get) : IREQ(MethodOf(get), Envelope::WithObject), m_bGet(get) {}

bool CReqConfigRemoteChannel::PacketParams(Value& root) {
  Value& params = root["params"];
  params["name"] = "RemoteChannel";
  if (m_nChannel >= 0) params["channel"] = m_nChannel;
  if (m_bGet) return true;
  Value& table = params["table"];
  if (m_nChannel >= 0 && !m_lstChannels.empty()) Write(table, m_lstChannels[0]);
  for (size_t i = 0; m_nChannel < 0 && i < m_lstChannels.size(); ++i)
    if (m_lstChannels[i].Device[0]) Write(table[int(i)], m_lstChannels[i]);
  return true;
}

bool CReqConfigRemoteChannel::ParseResult(const Value& root) {
  if (!root["result"].asBool()) return false;
  if (!m_bGet) return true;
  const Value& table = root["params"]["table"];
  const bool all = m_nChannel < 0;
  if (table.size() > Arena::Budget / sizeof(RemoteChannelItem)) return false;
  m_lstChannels.clear();
  const auto expectedType = all ? Json::TypeArray : Json::TypeObject;
  if (table.type() != expectedType) return true;
  m_lstChannels.resize(all ? table.size() : 1);
  for (size_t i = 0; i < m_lstChannels.size(); ++i) Read(all ? table[int(i)] : table, m_lstChannels[i]);
  return true;
}

void Map(Fields f, RemoteDeviceQuery& r) {
  const bool one = r.device && r.device[0];
  f["name"].store(one ? ("RemoteDevice." + std::string(r.device)).c_str() : "RemoteDevice");
}

void Map(Fields f, RemoteDeviceTable& r) {
  r = {};
  const Fields table = f["table"];
  if (!table.isObject() || !table.size()) return;
  r.items = static_cast<RemoteDeviceInfo*>(table.allocate(table.size() * sizeof *r.items));
  for (int i = 0; r.items && i < int(table.size()); ++i) {
    if (table[table.keyAt(i)].isNull()) continue;
    RemoteDeviceInfo& device = r.items[r.count++];
    Map(table.memberAt(i, device.ID), device);
  }
}

CReqConfigRemoteDevice::CReqConfigRemoteDevice(bool get) : m_bGet(get) { m_pMethod = MethodOf(get); }

bool CReqConfigRemoteDevice::PacketParams(Value& root) {
  if (!m_bGet) m_stuIn = {};
  return Request::PacketParams(root);
}
bool CReqConfigRemoteDevice::ParseResult(const Value& root) {
  m_stuOut = {};  // empties the list also when the device refuses
  return m_bGet ? Request::ParseResult(root) : ParseAnswer(root);
}

}  // namespace Quorin
