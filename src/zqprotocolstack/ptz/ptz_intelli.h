// How a camera follows a target, the area on which it focuses, and the mode of its lens.
#pragma once
#include "Mapping/points.h"
#include "Mapping/times.h"
#include "zqprotocolstack/request.h"

namespace Quorin {

struct NET_IN_PTZ_LENS_WISDOM_STATE {
  uint32_t dwSize;
  int32_t Channel, Mode;
};
void Map(Fields f, NET_IN_PTZ_LENS_WISDOM_STATE& r);
struct NET_IN_PTZ_FOCUS_AREA {
  uint32_t dwSize;
  int32_t Channel, State;
  Rect Area;
};
static_assert(sizeof(NET_IN_PTZ_FOCUS_AREA) == 28);
void Map(Fields f, NET_IN_PTZ_FOCUS_AREA& r);
struct NET_IN_PTZ_TRACK_MOVE {
  uint32_t dwSize;
  int32_t channel, flag;
  int32_t position[3];
  uint8_t Reserved1[32];
  int32_t speed[2];
  uint8_t Reserved2[32];
  Given32 HasTrackObject;  // whether the members from Command to LinkTargetUUID are written
  uint32_t Command, LinkObjectID, LinkEventID, AlarmType, SpeedValue, Longitude, Latitude, Distance;
  char ObjectType[16];
  DateTime LinkRealUTC;  // in local time; written in UTC
  int32_t Azimuth;
  char LinkTargetUUID[1060];
};
static_assert(sizeof(NET_IN_PTZ_TRACK_MOVE) == 1236);
void Map(Fields f, NET_IN_PTZ_TRACK_MOVE& r);
struct NET_OUT_PTZ_TRACK_MOVE_STATUS {
  uint32_t dwSize;
  char ControlSource[64];
  int32_t TrackStatus;  // 0 to 2; -1 any other or missing
};
static_assert(sizeof(NET_OUT_PTZ_TRACK_MOVE_STATUS) == 72);
void Map(Fields f, NET_OUT_PTZ_TRACK_MOVE_STATUS& r);
// A member is written only if its Has... flag is set, and Position only if PositionNum is above 0.
struct NET_IN_PTZ_TRACK_OBJECT_INFO {
  uint32_t dwSize;
  Given32 HasSpeed;
  int32_t Speed;
  Given32 HasAzimuth;
  int32_t Azimuth;
  Given32 HasAction;
  int32_t Action;
  Given32 HasLongitude;
  uint32_t Longitude;
  Given32 HasLatitude;
  uint32_t Latitude;
  Given32 HasDistance;
  int32_t Distance;
  Given32 HasChannel;
  int32_t Channel;
  Given32 HasTime;
  uint32_t Time;
  Given32 HasTargetId;
  uint32_t TargetId;
  CountOrNone PositionNum;
  int32_t Position[3];
  Given32 HasExtBusinessID;
  char ExtBusinessID[64];
};
static_assert(sizeof(NET_IN_PTZ_TRACK_OBJECT_INFO) == 160);
void Map(Fields f, NET_IN_PTZ_TRACK_OBJECT_INFO& r);

struct CReqPtzControlIntelliTrackMove : Request<"PtzIntelli.trackMove", NET_IN_PTZ_TRACK_MOVE> {};
struct CReqPtzControlGetTrackMoveInfo
    : NeedsParams<"PtzIntelli.getTrackMoveStatus", One<"Channel">, NET_OUT_PTZ_TRACK_MOVE_STATUS> {
  explicit CReqPtzControlGetTrackMoveInfo(int32_t channel = 0) { m_stuIn.value = channel; }
};
struct CReqPtzControlIntelliSetLensWisdomState
    : Request<"PtzIntelli.setLensWisdomState", NET_IN_PTZ_LENS_WISDOM_STATE> {};
struct CReqPtzControlIntelliSetFocusArea : Request<"PtzIntelli.setFocusArea", NET_IN_PTZ_FOCUS_AREA> {};
struct CPTZIntelliSetTrackObjectInfo : Request<"PtzIntelli.setTrackObjectInfo", NET_IN_PTZ_TRACK_OBJECT_INFO> {};

struct RegionModeRect {  // the library has no request class for this record
  uint32_t dwSize;
  int32_t mode;  // 0 the whole picture, 1 automatic, 2 inside the regions of interest, 3 outside of them
  Rect rect;
};
void Map(Fields f, RegionModeRect& r);

}  // namespace Quorin
