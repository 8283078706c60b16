#include "zqprotocolstack/record_sets/traffic_list_operation.h"

#include <algorithm>

#include "Json/value.h"
#include "Mapping/versions.h"

namespace Quorin {

using Json::Value;

// Unlike other requests with a TrafficListRecord, CReqIntelliOperateList writes the vehicle type 0 as "Unknown", the
// authority 0 as "Unknow", and ControlledRouteID also for allowed vehicles.
static void PacketOperateListRecord(Fields f, TrafficListRecord& r, TrafficList list) {
  MapTrafficList(f, r, list == TrafficList::Blocked ? list : TrafficList(0));
  if (!r.emVehicleType) f["VehicleType"].store("Unknown");
  f("ControlledRouteID", r.nControlledRouteID);
  if (list != TrafficList::Allowed) return;
  for (uint32_t i = 0; i < std::min(uint32_t(r.nAuthrityNum), 16u); ++i) {
    const TrafficAuthority& right = r.stAuthrityTypes[i];
    if (right.emAuthorityType == 0 || right.emAuthorityType == 1)
      f["AuthorityList"][right.emAuthorityType ? "OpenGate" : "Unknow"].store(bool(right.bAuthorityEnable));
  }
  if (r.bLocationValid) f("Location", r.nLocation);
  f("CustomParkNo", r.szCustomParkNo);
}

char* CReqIntelliOperateList::Serialize(int* length) {
  *length = 0;
  Value root;
  if (m_nSubType == Insert || m_nSubType == Update || m_nSubType == Remove) {
    const auto* in = static_cast<const TrafficListOperateParam*>(m_pRecord);
    if (!in || !in->pOperateInfo) return nullptr;
    Value& params = root["params"];
    if (m_nSubType == Remove) {
      params["recno"] = static_cast<const TrafficListRemoveParam*>(in->pOperateInfo)->nRecordNo;
    } else {
      TrafficListRecord* record = static_cast<const TrafficListRecordParam*>(in->pOperateInfo)->pRecordInfo;
      if (m_nSubType == Update) {
        if (!record) return nullptr;
        params["recno"] = record->nRecordNo;
      }
      params["record"];
      const Context context{false};
      if (record) {
        TrafficListRecord current = {};
        TakeVersion(record, &current);
        const OlderRecord older(context, &current, current.dwSize, sizeof current);
        PacketOperateListRecord({&params["record"], context}, current, TrafficList(in->emListType));
      }
    }
    const char* method = "RecordUpdater.remove";
    if (m_nSubType == Insert) method = "RecordUpdater.insert";
    if (m_nSubType == Update) method = "RecordUpdater.update";
    root["method"] = method;
  }
  root["object"] = m_stuInfo.object;
  root["id"] = m_stuInfo.id;
  root["session"] = m_stuInfo.session;
  return NewText(root, length);
}

int CReqIntelliOperateList::Deserialize(const char* text, int) {
  Value parsed;
  if (!text || !Json::Parse(text, parsed)) return 0;
  const Value& root = parsed;
  if ((m_nSubType != Insert && m_nSubType != Update && m_nSubType != Remove) || !IsReply(root)) return 1;
  m_nResult = 0;
  m_nReply = root["result"].asBool();
  if (m_nSubType == Insert) {
    if (!m_pInserted) return 0;
    if (m_nReply) m_pInserted->nRecordNo = root["params"]["recno"].asInt();
  }
  return m_nReply ? 1 : ParseRpcError(root);
}

}  // namespace Quorin
