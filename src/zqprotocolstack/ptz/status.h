// Reads where a camera looks, what it is doing, and the weather around it. Also sets where it looks. Subscriptions pass
// notifications to the caller's function cbNotify.
#pragma once
#include "zqprotocolstack/request.h"

namespace Quorin {

inline constexpr Names PtzActionNames =
    Names(
        "Preset,Scan,Tour,Pattern,Pan,GeneralMove,PatternRecord,WideViewScan,HeatMap,AbsoluteMove,CheckDeviceOffset,"
        "IntelliConfigure,Restart")
        .readUnknownAs(255);
struct NET_PTZ_STATUS_INFO {
  int32_t Reserved1;
  int32_t Pan;          // 0 to 3600 tenths of a degree
  int32_t Tilt;         // -1800 to 1800
  int32_t Zoom;         // 0 to 128
  uint8_t MoveStatus;   // 1 moving, 2 idle
  uint8_t Action;       // code of PtzActionNames; 255 any other or missing
  uint8_t FocusStatus;  // 1 focusing, 2 idle
  uint8_t IsEffectiveInTimeSection;
  int32_t ActionID;
  uint32_t PresetID;
  float FocusPosition;
  uint8_t ZoomStatus;  // 1 zooming, 2 idle
  uint32_t Sequence, UTC;
  int32_t PresetStatus;  // 1 reached, 2 not yet
  int32_t ZoomValue, AbsPosition[3];
  uint8_t Reserved2[52];
  int32_t FocusMapValue, ZoomMapValue;
  int32_t PanTiltStatus;  // 1 idle, 2 moving
  uint8_t Reserved3[1760];
};
static_assert(sizeof(NET_PTZ_STATUS_INFO) == 1888);
bool Map(Fields f, NET_PTZ_STATUS_INFO& r);

struct NET_PTZ_VIEW_RANGE_STATUS {
  uint32_t dwSize;
  double Distance;
  int32_t AngelH, AzimuthH, InclinationH, AngelV, AzimuthV;  // in tenths of a degree
  int32_t Pan, Tilt, Zoom;                                   // in the device's units
};
static_assert(sizeof(NET_PTZ_VIEW_RANGE_STATUS) == 48);
void Map(Fields f, NET_PTZ_VIEW_RANGE_STATUS& r);

struct NET_PTZ_WEATHER_INFO {
  float WindSpeed, Temperature, Humidity;
  uint32_t Light;
  float WindDirection, AirPressure;
  int32_t Rainfall;
  uint8_t Reserved[2044];
};
static_assert(sizeof(NET_PTZ_WEATHER_INFO) == 2072);
void Map(Fields f, NET_PTZ_WEATHER_INFO& r);

template <class Notice> struct PtzAttachInput {
  uint32_t dwSize;
  int32_t Reserved;
  void (*cbNotify)(uint64_t first, uint64_t second, const Notice* notice, uint32_t size, uint64_t user);
  uint64_t dwUser;
};
template <class Notice> void Map(Fields, PtzAttachInput<Notice>&) {}
using NET_IN_PTZ_ATTACH = PtzAttachInput<NET_PTZ_STATUS_INFO>;
using NET_IN_PTZ_ATTACH_WEATHER_INFO = PtzAttachInput<NET_PTZ_WEATHER_INFO>;
static_assert(sizeof(NET_IN_PTZ_ATTACH) == 24);

template <Key method, Key notification, class Notice> class PtzAttach
    : public CallbackAttach<method, notification, PtzAttachInput<Notice>> {
 protected:
  PtzAttach() { this->m_emProc = Proc::IdXorSession; }
  bool ReadNotice(const Json::Value& params) override {
    const Context context{true};
    Notice notice = {};
    if (!MapAny<Notice>(Fields(params, context), &notice)) return false;
    this->Notify(&notice);
    return true;
  }
};

struct NET_IN_PTZ_SET_VIEW_RANGE {
  uint32_t dwSize;
  int32_t AzimuthH;  // 0 to 3600 tenths of a degree
};
void Map(Fields f, NET_IN_PTZ_SET_VIEW_RANGE& r);
struct NET_IN_PTZ_SET_VIEW_RANGE_BY_GPS {
  uint32_t dwSize;
  int32_t Channel;
  double Longitude, Latitude;
};
static_assert(sizeof(NET_IN_PTZ_SET_VIEW_RANGE_BY_GPS) == 24);
void Map(Fields f, NET_IN_PTZ_SET_VIEW_RANGE_BY_GPS& r);
struct NET_IN_PTZ_SET_VIEW_RANGE_BY_OBJECT {
  uint32_t dwSize;
  int32_t channel, distance, width, screenRatio;
};
static_assert(sizeof(NET_IN_PTZ_SET_VIEW_RANGE_BY_OBJECT) == 20);
void Map(Fields f, NET_IN_PTZ_SET_VIEW_RANGE_BY_OBJECT& r);

// The reply may lack "result" if it has parameters.
class CReqPtzStatus : public Request<"ptz.getStatus", NoRecord, NET_PTZ_STATUS_INFO, Envelope::WithObject> {
 protected:
  bool ParseResult(const Json::Value& root) override { return ParseWithoutResult(root); }
};
// To end this subscription, set m_stuIn.value of a CReqPtzStatusProcDetach to the number that GetProc returns.
class CReqPtzStatusProcAttach
    : public PtzAttach<"ptz.attachStatusProc", "client.notifyPtzStream", NET_PTZ_STATUS_INFO> {
 public:
  uint32_t GetProc() const { return uint32_t(reinterpret_cast<uintptr_t>(m_stuIn.cbNotify)); }

 protected:
  bool PacketParams(Json::Value& root) override;
};
struct CReqPtzStatusProcDetach : Acknowledged<"ptz.detachStatusProc", One<"proc">> {};

// If the device refuses, the parameters of its reply are read, too.
class CReqGetPtzViewRangeState
    : public Request<"ptz.getViewRangeStatus", NoRecord, NET_PTZ_VIEW_RANGE_STATUS, Envelope::WithObject> {
 protected:
  bool ParseResult(const Json::Value& root) override { return ParseEvenRefusal(root); }
};
struct CReqPtzViewRangeAttach
    : PtzAttach<"ptz.attachViewRangeStatus", "client.notifyViewRangeStream", NET_PTZ_VIEW_RANGE_STATUS> {};
struct CReqPtzWeatherInfoAttach : PtzAttach<"ptz.attachWeatherInfo", "client.notifyWeatherInfo", NET_PTZ_WEATHER_INFO> {
};

// Ends a subscription. The RequestInfo must have the session and the id of the request that subscribed.
template <Key method> struct PtzDetach : Acknowledged<method> {
  PtzDetach() { this->m_emProc = Proc::IdXorSession; }
};
struct CReqPtzViewRangeDetach : PtzDetach<"ptz.detachViewRangeStatus"> {};
struct CReqPtzWeatherInfoDetach : PtzDetach<"ptz.detachWeatherInfo"> {};

struct CReqPtzSetViewRange : Request<"ptz.setViewRange", NET_IN_PTZ_SET_VIEW_RANGE, NoRecord, Envelope::WithObject> {};
struct CReqSetViewRangeByGPS : Request<"PtzViewRange.setViewRangeByGPS", NET_IN_PTZ_SET_VIEW_RANGE_BY_GPS> {};
struct CReqSetViewRangeByObject : Request<"PtzViewRange.setViewRangeByObject", NET_IN_PTZ_SET_VIEW_RANGE_BY_OBJECT> {};

}  // namespace Quorin
