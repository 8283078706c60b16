// The rally points to which a drone can retreat, and the points of zones where it must not fly.
#pragma once
#include <type_traits>

#include "zqprotocolstack/drones/frames.h"

namespace Quorin {

// A record with the constants Message and Payload begins with the payload of a MAVLink frame. Message is the number of
// the MAVLink message, and Payload the length of the payload in bytes.
struct NET_UAV_RALLY_POINT_INFO {
  static constexpr uint8_t Message = 175, Payload = 19;
  int32_t nLatitude, nLongitude;      // degrees * 10^7
  int16_t nAltitude, nBreakAltitude;  // metres
  uint16_t wLandingDirection;         // hundredths of a degree
  uint8_t byTargetSystem, byTargetComponent, byIndex, byCount, byFlags;
  uint8_t byReserved[33];
};
static_assert(sizeof(NET_UAV_RALLY_POINT_INFO) == 52);
struct NET_UAV_RALLY_FETCH_INFO {
  static constexpr uint8_t Message = 176, Payload = 3;
  uint8_t byTargetSystem, byTargetComponent, byIndex, byReserved[9];
};

struct NET_UAV_NOFLYZONE_POINT_INFO {
  static constexpr uint8_t Message = 160, Payload = 27;
  float fValues[4];
  uint16_t wValue5, wValue6, wCount;
  uint8_t byValues[5];
  uint8_t byReserved[33];
};
static_assert(sizeof(NET_UAV_NOFLYZONE_POINT_INFO) == 60);
struct NET_UAV_NOFLYZONE_FETCH_INFO {
  static constexpr uint8_t Message = 161, Payload = 4;
  uint16_t wIndex;
  uint8_t byTargetSystem, byTargetComponent, byReserved[32];
};

template <class Item> struct UAVPointsInput {
  uint32_t dwSize;
  const Item* pItems;
  int32_t nCount;
};
template <class Point> struct UAVPointsOutput {
  uint32_t dwSize;
  Point* pPoints;     // the caller's array
  int32_t nMaxCount;  // capacity of pPoints
  int32_t nTotal;     // how many points the drone sent; may exceed nMaxCount
};
using NET_IN_UAVRALLYPOINTS_SET = UAVPointsInput<NET_UAV_RALLY_POINT_INFO>;
using NET_IN_UAVRALLYPOINTS_GET = UAVPointsInput<NET_UAV_RALLY_FETCH_INFO>;
using NET_OUT_UAVRALLYPOINTS_GET = UAVPointsOutput<NET_UAV_RALLY_POINT_INFO>;
using NET_IN_UAVNOFLYZONES_SET = UAVPointsInput<NET_UAV_NOFLYZONE_POINT_INFO>;
using NET_IN_UAVNOFLYZONES_GET = UAVPointsInput<NET_UAV_NOFLYZONE_FETCH_INFO>;
using NET_OUT_UAVNOFLYZONES_GET = UAVPointsOutput<NET_UAV_NOFLYZONE_POINT_INFO>;

// Copies the points from their frames, without checking the checksums.
template <class Point> void ReadPoints(const uint8_t* frames, int count, Point* points) {
  for (int i = 0; i < count; ++i, frames += UAVFrameLength(Point::Payload))
    std::memcpy(static_cast<void*>(points + i), frames + 6, Point::Payload);
}

// The caller needn't set the count in the points: SetRequest sets it in the frames.
template <Key method, class Point, auto count> class SetPoints : public FrameRequest {
 public:
  SetPoints() : FrameRequest(method.name) { m_bMissing = true; }
  void SetRequest(const RequestInfo& info, const UAVPointsInput<Point>& in) {
    SetRequestInfo(info);
    SetFrames(in.pItems, in.nCount, Point::Message, Point::Payload, [&in](uint8_t* payload, Point point) {
      point.*count = std::remove_reference_t<decltype(point.*count)>(in.nCount);
      std::memcpy(payload, &point, Point::Payload);
      return true;
    });
    if (in.nCount <= 0) m_bMissing = true;
  }
};
struct CReqSetRallyPoints
    : SetPoints<"uavRallyPoints.set", NET_UAV_RALLY_POINT_INFO, &NET_UAV_RALLY_POINT_INFO::byCount> {};
struct CReqFenceSetPoints
    : SetPoints<"uavNoFlyZones.set", NET_UAV_NOFLYZONE_POINT_INFO, &NET_UAV_NOFLYZONE_POINT_INFO::wCount> {};

template <Key method, class Wanted, class Point> class GetPoints : public FrameRequest {
 public:
  GetPoints() : FrameRequest(method.name) {}
  void SetRequest(const RequestInfo& info, const UAVPointsInput<Wanted>& in, const UAVPointsOutput<Point>& out) {
    SetRequestInfo(info);
    SetFrames(in.pItems, in.nCount, Wanted::Message, Wanted::Payload, [](uint8_t* payload, const Wanted& item) {
      std::memcpy(payload, &item, Wanted::Payload);
      return true;
    });
    SetReplyCapacity(int64_t(out.nMaxCount) * UAVFrameLength(Point::Payload));
  }
  using IREQ::GetResult;
  void GetResult(UAVPointsOutput<Point>& out) const {
    constexpr int length = UAVFrameLength(Point::Payload);
    out.nTotal = m_nReplyLength / length;
    int count = out.nTotal < out.nMaxCount ? out.nTotal : out.nMaxCount;
    if (count > GetReplyCapacity() / length) count = GetReplyCapacity() / length;
    if (out.pPoints) ReadPoints(GetReplyBuffer(), count, out.pPoints);
  }
};
struct CReqGetRallyPoints : GetPoints<"uavRallyPoints.get", NET_UAV_RALLY_FETCH_INFO, NET_UAV_RALLY_POINT_INFO> {};
struct CReqFenceFetchPoints
    : GetPoints<"uavNoFlyZones.get", NET_UAV_NOFLYZONE_FETCH_INFO, NET_UAV_NOFLYZONE_POINT_INFO> {};

// m_stuOut.value is the number of bytes that follow the JSON text. The caller passes these bytes to
// DecodeRallyPoints or DecodeNoFlyZonePoints.
template <Key notification, class Point> class NotifiedPoints : public Notified<notification, One<"length">> {
 protected:
  bool Decode(const uint8_t* data, int length) {
    m_points.clear();
    m_pPoints = nullptr;
    m_nCount = 0;
    if (!data || length < 0) return false;
    const int count = length / UAVFrameLength(Point::Payload);
    m_pPoints = static_cast<Point*>(m_points.allocate(size_t(count) * sizeof(Point)));
    if (!m_pPoints) return false;
    m_nCount = count;
    ReadPoints(data, count, m_pPoints);
    return true;
  }
  int m_nCount = 0;
  Point* m_pPoints = nullptr;

 private:
  Arena m_points;
};
struct CReqNotifyUAVRallyPoint : NotifiedPoints<"client.notifyRallyPoints", NET_UAV_RALLY_POINT_INFO> {
  bool DecodeRallyPoints(const uint8_t* data, int length) { return Decode(data, length); }
  const NET_UAV_RALLY_POINT_INFO* GetRallyPoints(int* count) const {
    *count = m_nCount;
    return m_pPoints;
  }
};
struct CReqNotifyUAVFencePoint : NotifiedPoints<"client.notifyNoFlyZones", NET_UAV_NOFLYZONE_POINT_INFO> {
  bool DecodeNoFlyZonePoints(const uint8_t* data, int length) { return Decode(data, length); }
  const NET_UAV_NOFLYZONE_POINT_INFO* GetNoFlyZonePoints(int* count) const {
    *count = m_nCount;
    return m_pPoints;
  }
};

}  // namespace Quorin
