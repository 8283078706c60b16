// The points that a host supervises, such as the voltage of a power supply: their values, thresholds and attributes.
//
// The member Type of the records is 2 for YC (a measured number), 3 for YX (a measured state), 4 for YT (a number to
// set) and 5 for YK (a state to set). Status is 0 to 6; -1 any other or missing.
#pragma once
#include "Mapping/times.h"
#include "zqprotocolstack/request.h"

namespace Quorin {

struct NET_SCADA_POINT_VALUE_INFO {
  uint32_t dwSize;
  int32_t Type;
  char ID[64];
  int32_t MeasuredVal;  // the number in the JSON without its fraction
  float MeasuredFloat;
  int32_t SetupVal;  // the number in the JSON without its fraction
  float SetupFloat;
  int32_t Status;
  DateTime RecordTime;
  char PointName[32];
};
static_assert(sizeof(NET_SCADA_POINT_VALUE_INFO) == 148);
bool Map(Fields f, NET_SCADA_POINT_VALUE_INFO& r);

struct NET_IN_SCADA_GET {
  uint32_t dwSize;
  char DeviceId[64];
  CountOrNone IDNum;
  char ID[128][64];
  Bool IsHandle;
  int32_t Reserved1, Reserved2;
  uint64_t Reserved3;
};
void Map(Fields f, NET_IN_SCADA_GET& r);
using ScadaValues = List<"info", NET_SCADA_POINT_VALUE_INFO>;

struct NET_SCADA_SET_POINT_INFO {
  uint32_t dwSize;
  int32_t Type;
  char ID[64];
  int32_t SetupVal;  // written for YK
  float SetupFloat;  // written for YT
};
static_assert(sizeof(NET_SCADA_SET_POINT_INFO) == 80);
struct NET_IN_SCADA_SET {
  uint32_t dwSize;
  char DeviceId[32];
  CountOrNone PointNum;
  NET_SCADA_SET_POINT_INFO Points[128];
};
void Map(Fields f, NET_IN_SCADA_SET& r);

// The IDs of the points or devices that could be set, and of those that couldn't.
template <int capacity> struct ScadaOutcome {
  uint32_t dwSize;
  int32_t SuccessNum;
  char Success[capacity][32];
  int32_t FailNum;
  char Fail[capacity][32];
};
template <int capacity> bool Map(Fields f, ScadaOutcome<capacity>& r) {
  f["state"]("Success", r.Success, r.SuccessNum);
  f["state"]("Fail", r.Fail, r.FailNum);
  return f.has("state");
}
using NET_OUT_SCADA_SET = ScadaOutcome<128>;
using NET_OUT_SCADA_SETTHRESHOLD = ScadaOutcome<1024>;
static_assert(sizeof(NET_OUT_SCADA_SET) == 8204 && sizeof(NET_OUT_SCADA_SETTHRESHOLD) == 65548);

struct NET_SCADA_THRESHOLD_INFO {
  uint32_t dwSize;
  int32_t Type;  // read, but not written
  char ID[32];
  float Threshold, AbsoluteVal, RelativeVal;
  int32_t Status;
};
static_assert(sizeof(NET_SCADA_THRESHOLD_INFO) == 56);
void Map(Fields f, NET_SCADA_THRESHOLD_INFO& r);

struct NET_IN_SCADA_GETTHRESHOLD {
  uint32_t dwSize;
  char DeviceId[64];
  CountOrNone IDNum;
  char ID[1024][32];
};
static_assert(sizeof(NET_IN_SCADA_GETTHRESHOLD) == 32840);
void Map(Fields f, NET_IN_SCADA_GETTHRESHOLD& r);
using ScadaThresholds = List<"info", NET_SCADA_THRESHOLD_INFO>;
struct NET_IN_SCADA_SETTHRESHOLD {
  uint32_t dwSize;
  char DeviceId[64];
  CountOrNone PointNum;
  NET_SCADA_THRESHOLD_INFO* Points;  // the caller's array
};
void Map(Fields f, NET_IN_SCADA_SETTHRESHOLD& r);

struct NET_IN_SCADA_GETATTRIBUTE {
  uint32_t dwSize;
  char DeviceId[32];
  Bool HasID;  // false: ID is not written, and the request asks for all points
  char ID[256][256];
  int32_t IDNum;
  uint8_t Reserved[256];
};
static_assert(sizeof(NET_IN_SCADA_GETATTRIBUTE) == 65836);
void Map(Fields f, NET_IN_SCADA_GETATTRIBUTE& r);
struct NET_SCADA_ATTRIBUTE_INFO {
  char SignalName[128], Unit[20];
  int32_t Type;
  char ID[32];
  uint32_t StartDelay, StopDelay, Period;
  float Threshold, AlarmWaveVal, AbsoluteVal, RelativeVal;
  int32_t Status;
  Bool DisplayOption1, DisplayOption2;
  uint8_t Reserved1[120];
  Bool Valid;
  uint32_t Delay;
  char Describe[120];
  uint8_t Reserved2[136];
};
static_assert(sizeof(NET_SCADA_ATTRIBUTE_INFO) == 608);
void Map(Fields f, NET_SCADA_ATTRIBUTE_INFO& r);
struct NET_OUT_SCADA_GETATTRIBUTE {
  uint32_t dwSize;
  int32_t MaxInfoNum;              // capacity of Info
  NET_SCADA_ATTRIBUTE_INFO* Info;  // the caller's array
  int32_t InfoNum;
};
static_assert(sizeof(NET_OUT_SCADA_GETATTRIBUTE) == 24);
void Map(Fields f, NET_OUT_SCADA_GETATTRIBUTE& r);

struct CReqSCADAGetByID : NeedsParams<"SCADA.get", NET_IN_SCADA_GET, ScadaValues> {};
struct CReqSCADASetByID : Request<"SCADA.set", NET_IN_SCADA_SET, NET_OUT_SCADA_SET> {};
struct CReqSCADAGetThreshold : NeedsParams<"SCADA.getThreshold", NET_IN_SCADA_GETTHRESHOLD, ScadaThresholds> {};
struct CReqSCADASetThreshold : Request<"SCADA.setThreshold", NET_IN_SCADA_SETTHRESHOLD, NET_OUT_SCADA_SETTHRESHOLD> {};
struct CReqSCADAGetAttributeInfo
    : NeedsNoResult<"SCADA.getAttribute", NET_IN_SCADA_GETATTRIBUTE, NET_OUT_SCADA_GETATTRIBUTE> {};

}  // namespace Quorin
