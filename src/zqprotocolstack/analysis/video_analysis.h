// Requests to the video analysis of a device: its calibration, internal options, modules and PTZ presets, the last
// event, and the scenes that it supports for remote video inputs.
#pragma once
#include "Mapping/points.h"
#include "zqprotocolstack/list_request.h"

namespace Quorin {

struct NET_IN_TEST_CALIBRATE_WITH_SCREEN_POINTS {
  uint32_t dwSize;
  Point16 start, end;
  int32_t type;  // 0 horizontal, 1 vertical
};
struct NET_OUT_TEST_CALIBRATE_WITH_SCREEN_POINTS {
  uint32_t dwSize;
  uint8_t Reserved[4];
  double length;
};
static_assert(sizeof(NET_OUT_TEST_CALIBRATE_WITH_SCREEN_POINTS) == 16);
struct NET_IN_TEST_CALIBRATE_WITH_METRIC_LENGTH {
  uint32_t dwSize;
  uint8_t Reserved[4];
  double length;
  Point16 start, direction;
  int32_t type;  // 0 horizontal, 1 vertical
};
struct NET_OUT_TEST_CALIBRATE_WITH_METRIC_LENGTH {
  uint32_t dwSize;
  Point16 end;
};

struct NET_INTERNAL_OPTION {
  uint32_t dwSize;
  int32_t Index;
  uint8_t Reserved1[8];
  char* Key;  // the caller's buffer of KeyLen bytes, or null
  uint32_t KeyLen;
  uint8_t Reserved2[4];
  int32_t Value, MinValue, MaxValue;
  uint8_t Reserved3[4];
};
static_assert(sizeof(NET_INTERNAL_OPTION) == 48);
struct NET_OUT_GET_INTERNAL_OPTIONS {
  uint32_t dwSize;
  CountOrNone nMaxOptions;  // the capacity of pOptions
  int32_t nOptions;
  uint8_t Reserved[4];
  NET_INTERNAL_OPTION* pOptions;  // the caller's array
};
static_assert(sizeof(NET_OUT_GET_INTERNAL_OPTIONS) == 24);
struct NET_IN_TUNE_INTERNAL_OPTIONS {
  uint32_t dwSize;
  CountOrNone nOptions;
  NET_INTERNAL_OPTION* pOptions;  // the caller's array, with `nOptions` elements
};

struct NET_IN_SET_MODULE_STATE {
  uint32_t dwSize;
  int32_t state, index;
};

struct NET_IN_SET_PTZ_PRESET_STATUS {
  uint32_t dwSize;
  uint8_t Reserved1[4];
  int32_t Pan;          // 0 to 3600; any other is written as 0
  int32_t Tilt;         // -1800 to 1800; any other is written as 0
  int32_t Zoom;         // 0 to 128; any other is written as 0
  uint8_t MoveStatus;   // 1 moving, 2 idle
  uint8_t Action;       // 1 scan, 2 tour, 3 pattern, 4 pan
  uint8_t FocusStatus;  // 1 focusing, 2 idle
  Bool8 IsEffectiveInTimeSection;
  uint8_t Reserved2[4];
  uint32_t PresetID;
  float FocusPosition;
  uint8_t ZoomStatus;  // 1 zooming, 2 idle
};
static_assert(offsetof(NET_IN_SET_PTZ_PRESET_STATUS, ZoomStatus) == 36);

// m_nSubType selects the method. For Serialize, m_pRecord must point to the method's input record, or to any uint32_t
// if the method has no input. For Deserialize, it must point to the method's output record, or to anything if the
// method has no output. It must not be null.
class CReqVideoAnalyse : public CRequest {
 public:
  enum : uint32_t {
    TestScreenPoints = 0xf0002,
    TestMetricLength = 0xf0003,
    GetInternalOptions = 0xf0004,
    TuneInternalOptions = 0xf0005,
    ResetInternalOptions = 0xf0006,
    SetModuleState = 0xf0007,
    SetPtzPresetStatus = 0xf0008,
  };
  char* Serialize(int* length) override;  // returns null if m_pRecord is null; the request owns the string
  // Returns 1, or 0 if `text` isn't JSON, m_pRecord is null or m_nSubType is unknown. For SetPtzPresetStatus it also
  // returns 0 if the reply has no "result".
  int Deserialize(const char* text, int length) override;
};

struct VideoAnalyseService {
  int32_t channel;
  const char* service;
};
void Map(Fields f, VideoAnalyseService& r);
class CReqVideoAnalyseInstance : public Instance<"devVideoAnalyse.factory.instance", VideoAnalyseService> {
 public:
  bool SetChannel(const int& channel);  // returns false if channel is negative
  bool SetService(const char* service);

 private:
  Arena m_service;
};
struct CReqVideoAnalyseDestroy : Order<"devVideoAnalyse.destroy"> {};

struct NET_IN_GET_LAST_EVENT_INFO {
  uint32_t dwSize;
  uint32_t Reserved;
  int32_t ClassName;   // code of SceneClassNames
  uint32_t EventName;  // code of an event type: 525, 526, 668, 879 or 880
  Bool OnlySendFrame;
};
void Map(Fields f, NET_IN_GET_LAST_EVENT_INFO& r);
struct NET_OUT_GET_LAST_EVENT_INFO {
  uint32_t dwSize;
  int32_t State;
  // The caller's buffer for the event's record. The memory that the record points to belongs to the request, and is
  // valid until the next reply.
  void* pEventInfo;
  uint64_t nEventInfoLen;  // the size of pEventInfo in bytes
  uint32_t nRetLen;        // how many bytes of the record were copied to pEventInfo
};
void Map(Fields f, NET_OUT_GET_LAST_EVENT_INFO& r);
struct CReqVideoAnalyseGetLastEventInfo
    : Request<"devVideoAnalyse.getLastEventInfo", CallersRecord<NET_IN_GET_LAST_EVENT_INFO>,
              CallersRecord<NET_OUT_GET_LAST_EVENT_INFO>> {
 protected:
  bool ParseResult(const Json::Value& root) override;

 private:
  Arena m_event;  // owns what the event's record points to
};

struct NET_IN_CHECK_CALIBRATE {
  uint32_t dwSize;
  int32_t Channel;
  char Class[16];
  uint16_t SrcChannel, DstChannel;
  PointU16 CheckPoint[20];
  int32_t CheckPointNum;
  uint8_t Reserved[1020];
  int32_t CalibrateType;  // 1 binocular position, 2 coordinate map, 3 ground map, 4 3D coordinates
};
static_assert(sizeof(NET_IN_CHECK_CALIBRATE) == 1136);
void Map(Fields f, NET_IN_CHECK_CALIBRATE& r);
struct NET_OUT_CHECK_CALIBRATE {
  uint32_t dwSize;
  int32_t CalibrateType;  // 1 binocular position, 2 coordinate map, 3 ground map, 4 3D coordinates
  char Class[16];
  uint16_t CoordinateHeigh[20];
  PointU16 CoordinatePoint[20];
  struct Point3D {
    float x, y, z;
    uint8_t Reserved[28];
  } Coordinate3DPoint[20];
  int32_t CoordinateHeighNum, CoordinatePointNum, Coordinate3DPointNum;
  uint8_t Reserved[1020];
};
static_assert(sizeof(NET_OUT_CHECK_CALIBRATE) == 1976);
void Map(Fields f, NET_OUT_CHECK_CALIBRATE& r);
struct CReqCheckVideoCalibrateServer
    : Request<"videoCalibrateServer.checkCalibrate", NET_IN_CHECK_CALIBRATE, NET_OUT_CHECK_CALIBRATE> {};

struct NET_IN_REMOTE_VIDEO_IN_ANALYSE_GET_CAPS {
  uint32_t dwSize;
  int32_t channel;
};
inline void Map(Fields f, NET_IN_REMOTE_VIDEO_IN_ANALYSE_GET_CAPS& r) { f("channel", r.channel); }
struct NET_OUT_REMOTE_VIDEO_IN_ANALYSE_GET_CAPS {
  uint32_t dwSize;
  int32_t SupportedSceneNum, SupportedScene[32];  // codes of RuleClassNames
};
static_assert(sizeof(NET_OUT_REMOTE_VIDEO_IN_ANALYSE_GET_CAPS) == 136);
void Map(Fields f, NET_OUT_REMOTE_VIDEO_IN_ANALYSE_GET_CAPS& r);
struct CReqRemoteVideoInAnalyse : NeedsParams<"RemoteVideoInAnalyse.getCaps", NET_IN_REMOTE_VIDEO_IN_ANALYSE_GET_CAPS,
                                              NET_OUT_REMOTE_VIDEO_IN_ANALYSE_GET_CAPS> {};

}  // namespace Quorin
