// The tours of a camera from preset to preset, its recorded movements (patterns), and its home position.
#pragma once
#include "zqprotocolstack/request.h"

namespace Quorin {

struct NET_IN_PTZ_PATTERN_RECORD {
  uint32_t dwSize;
  char name[64];
  int32_t index;
};
static_assert(sizeof(NET_IN_PTZ_PATTERN_RECORD) == 72);
void Map(Fields f, NET_IN_PTZ_PATTERN_RECORD& r);
struct NET_IN_PTZ_PATTERN {
  uint32_t dwSize;
  int32_t index;
};
void Map(Fields f, NET_IN_PTZ_PATTERN& r);

struct NET_PTZ_TOUR_INFO {
  int32_t Index;
  char Name[64];
  struct Preset {
    int32_t Numbers[3];  // the three numbers that the device sends for a preset, as they are
    uint8_t Reserved[44];
  } Presets[64];
  int32_t PresetsNum;
  uint8_t Reserved[256];
};
static_assert(sizeof(NET_PTZ_TOUR_INFO) == 3912);
struct NET_OUT_PTZ_TOUR_LIST {
  uint32_t dwSize;
  int32_t capacity;
  NET_PTZ_TOUR_INFO* tours;  // the caller's array, with `capacity` elements; must not be null
  int32_t count;
};
static_assert(sizeof(NET_OUT_PTZ_TOUR_LIST) == 24);
bool Map(Fields f, NET_OUT_PTZ_TOUR_LIST& r);

struct NET_IN_PTZ_GET_TOUR_POINTS {
  uint32_t dwSize;
  int32_t Reserved1, index, Reserved2;
};
void Map(Fields f, NET_IN_PTZ_GET_TOUR_POINTS& r);
struct NET_PTZ_TOUR_POINT {
  int32_t Numbers[3];  // the three numbers that the device sends for a point of the tour, as they are
  uint8_t Reserved[68];
};
struct NET_OUT_PTZ_GET_TOUR_POINTS {
  uint32_t dwSize;
  int32_t pointsNum;
  NET_PTZ_TOUR_POINT points[128];
};
static_assert(sizeof(NET_OUT_PTZ_GET_TOUR_POINTS) == 10248);
void Map(Fields f, NET_OUT_PTZ_GET_TOUR_POINTS& r);

struct NET_IN_PTZ_TOUR_INDEX {
  uint32_t dwSize;
  int32_t Reserved, index;
};
void Map(Fields f, NET_IN_PTZ_TOUR_INDEX& r);
struct NET_IN_PTZ_SET_TOUR {
  uint32_t dwSize, index;
  char name[68];
};
static_assert(sizeof(NET_IN_PTZ_SET_TOUR) == 76);
void Map(Fields f, NET_IN_PTZ_SET_TOUR& r);
struct NET_IN_PTZ_ADD_TOUR_POINT {
  uint32_t dwSize;
  int32_t Reserved, index, point, presetIndex, duration;
  float speed;
};
static_assert(sizeof(NET_IN_PTZ_ADD_TOUR_POINT) == 28);
void Map(Fields f, NET_IN_PTZ_ADD_TOUR_POINT& r);
struct NET_IN_PTZ_REMOVE_TOUR_POINT {
  uint32_t dwSize;
  int32_t Reserved, index, point, presetIndex;
};
static_assert(sizeof(NET_IN_PTZ_REMOVE_TOUR_POINT) == 20);
void Map(Fields f, NET_IN_PTZ_REMOVE_TOUR_POINT& r);

struct NET_PTZ_PATTERN_INFO {
  char Name[64];
  int32_t Index;
  uint8_t Reserved[1020];
};
static_assert(sizeof(NET_PTZ_PATTERN_INFO) == 1088);
struct NET_OUT_PTZ_GET_PATTERNS {
  uint32_t dwSize;
  int32_t patternsNum;
  NET_PTZ_PATTERN_INFO patterns[64];
};
static_assert(sizeof(NET_OUT_PTZ_GET_PATTERNS) == 69640);
void Map(Fields f, NET_OUT_PTZ_GET_PATTERNS& r);

struct CReqPtzStartPatternRecord : Request<"ptz.startPatternRecord", NET_IN_PTZ_PATTERN_RECORD> {};
struct CReqPtzStopPatternRecord : Request<"ptz.stopPatternRecord", NET_IN_PTZ_PATTERN> {};
struct CReqPtzStartPatternReplay : Request<"ptz.startPatternReplay", NET_IN_PTZ_PATTERN> {};
struct CReqPtzStopPatternReplay : Request<"ptz.stopPatternReplay", NET_IN_PTZ_PATTERN> {};
struct CReqGetPTZPatterns : Request<"ptz.getPatterns", NoRecord, NET_OUT_PTZ_GET_PATTERNS, Envelope::WithObject> {};

struct CReqPtzGetTours : Request<"ptz.getTours", NoRecord, NET_OUT_PTZ_TOUR_LIST> {};
struct CReqGetTourPoints
    : Request<"ptz.getTourPoints", NET_IN_PTZ_GET_TOUR_POINTS, NET_OUT_PTZ_GET_TOUR_POINTS, Envelope::WithObject> {};
struct CPTZStartTour : Request<"ptz.startTour", NET_IN_PTZ_TOUR_INDEX, NoRecord, Envelope::WithObject> {};
struct CPTZStopTour : Request<"ptz.stopTour", NET_IN_PTZ_TOUR_INDEX, NoRecord, Envelope::WithObject> {};
struct CPTZSetTour : Request<"ptz.setTour", NET_IN_PTZ_SET_TOUR, NoRecord, Envelope::WithObject> {};
struct CAddTourPoint : Request<"ptz.addTourPoint", NET_IN_PTZ_ADD_TOUR_POINT> {};
struct CAddSoftTourPoint : Order<"ptz.addSoftTourPoint", NET_IN_PTZ_ADD_TOUR_POINT> {};
struct CRemoveTourPoint : Order<"ptz.removeTourPoint", NET_IN_PTZ_REMOVE_TOUR_POINT> {};

struct CReqGotoPtzHomePosition : Request<"ptz.gotoHomePosition"> {};
struct CReqSetPtzHomePosition : Request<"ptz.setHomePosition"> {};

}  // namespace Quorin
