#include "zqprotocolstack/traffic/snapshot_subscriptions.h"

#include <algorithm>

#include "Json/value.h"
#include "Mapping/versions.h"

namespace Quorin {

void Map(Fields f, NET_IN_ATTACH_PARKINGSPACE_DATA& r) {
  f("pictureId", r.pictureId);
  f["proc"].create();
}
void Map(Fields f, NET_IN_ATTACH_LANES_STATE& r) {
  f["condition"]("LaneNumber", r.LaneNumber);
  f["proc"].create();
}
void Map(Fields f, NET_IN_ATTACH_CAR_PASS_INFO&) { f["condition"].create(); }

void Map(Fields f, NET_TRAFFICSNAP_CAR_PASS_INFO& r) {
  f.strict("ID", r.ID);
  f.strict("LaneNumber", r.LaneNumber);
  f.strict("RoadwayNumber", r.RoadwayNumber);
  f.strict("Speed", r.Speed);
  f("Size", r.Size, AnyCase(",Small,Big"));
  f("Action", r.Action, AnyCase(",Enter,Leave"));
  f("Time", r.Time);
}

int CAttachParkingSpaceData::Deserialize(const char* text, int length) {
  m_pBuffer = text;
  m_nLength = length;
  return SnapshotAttach::Deserialize(text, length);
}
bool CAttachParkingSpaceData::ReadNotice(const Json::Value& params) {
  if (!m_stuIn.cbNotify) return true;
  const uint32_t length = m_nLength > 0 ? uint32_t(m_nLength) : 0, begin = std::min(m_nBinaryOffset, length);
  const NET_PARKINGSPACE_SNAP_DATA data = {sizeof data, m_pBuffer + begin,
                                           std::min(params["length"].asUInt(), length - begin)};
  m_nResult = 2;
  m_stuIn.cbNotify(m_nFirst, &data, m_pBuffer, m_nLength, m_stuIn.dwUser);
  return true;
}

bool CAttachLanesState::ReadNotice(const Json::Value& params) {
  if (!m_stuIn.cbNotify) return true;
  m_nResult = 2;
  NET_TRAFFICSNAP_LANES_STATE_INFO state = {};
  SetSizes(LayoutOf<NET_TRAFFICSNAP_LANES_STATE_INFO>, &state);
  Read(params, state);
  if (!params["state"].isNull()) m_stuIn.cbNotify(m_nFirst, &state, m_stuIn.dwUser, nullptr);
  return true;
}

bool CAttachCarPassInfo::ReadNotice(const Json::Value& params) {
  if (!m_stuIn.cbNotify) return true;
  m_nResult = 2;
  const Json::Value& info = params["info"];
  if (params.isNull() || (!info.isNull() && info.type() != Json::TypeArray)) return true;
  Arena arena;
  List<"info", NET_TRAFFICSNAP_CAR_PASS_INFO> cars = {};
  Read(params, cars, &arena);
  if (arena.exhausted()) return false;
  m_stuIn.cbNotify(m_nFirst, cars.items, uint32_t(cars.count), m_stuIn.dwUser);
  return true;
}

}  // namespace Quorin
