// Searches for traffic offences, and for events of city management. The conditions compare members of the files with
// one or several values (FileComparison).
#pragma once
#include "zqprotocolstack/search/file_fields.h"

namespace Quorin {

template <class T, int N, int reserved> struct FileComparison {
  int32_t Relation;  // 1 equal to the first operand, 2 equal to one of the operands; otherwise no comparison
  T Operands[N];
  int32_t OperandsNum;
  uint8_t Reserved[reserved];
};
using TrafficStringExpr = FileComparison<char[64], 16, 128>;
static_assert(sizeof(TrafficStringExpr) == 1160);

struct TrafficIllegalCondition {  // search kind 0x50014, finds MEDIAFILE_TRAFFIC_ILLEGAL_INFO
  uint32_t dwSize;
  int32_t Channel;
  DateTime StartTime, EndTime;
  TrafficStringExpr PlateNumber, PlateColor;
  FileComparison<int32_t, 16, 128> Event;  // 1 illegal parking, 2 to 5 illegal parking of class A to D
  TrafficStringExpr VehicleColor, VehicleType, VehicleLogo, VehicleSeries, EventCode, Md5;
  FileComparison<int32_t, 16, 2176> Type;  // the number in the JSON plus 1
  int32_t TimeMode;                        // 0 local, 1 UTC
  DateTime StartTimeRealUTC, EndTimeRealUTC;
};
static_assert(sizeof(TrafficIllegalCondition) == 11836);
void Map(Fields f, TrafficIllegalCondition& r);

struct MEDIAFILE_TRAFFIC_ILLEGAL_INFO {
  uint32_t dwSize;
  int32_t Channel;
  char FilePath[260];
  uint64_t FileLength;
  int32_t Type;   // the number in the JSON plus 1; 0 if missing
  int32_t Event;  // 1 illegal parking, 2 to 5 illegal parking of class A to D
  char EventCode[64];
  DateTime EventDate;  // in UTC
  char EventScene[128];
  int32_t GroupID, IndexInGroup;
  uint32_t EventTime;
  uint8_t Reserved[4];
  char VehicleColor[64], MachineName[64], Md5[64], PlateColor[64], PlateNumber[64], VehicleLogo[64], VehicleSeries[64],
      VehicleType[64];
  Given32 HasRealUTC;
  DateTime StartTimeRealUTC, EndTimeRealUTC;
};
static_assert(sizeof(MEDIAFILE_TRAFFIC_ILLEGAL_INFO) == 1088);
void Map(Fields f, MEDIAFILE_TRAFFIC_ILLEGAL_INFO& r);

struct IntelliCityMgrCondition {  // search kind 0x5001a, finds MEDIAFILE_INTELLIGENT_CITY_MANAGER_INFO
  uint32_t dwSize;
  int32_t Types;  // code of FileTypeNames
  int32_t Channel;
  DateTime StartTime, EndTime;
  FileComparison<int32_t, 64, 1024> Event;  // codes of event types, 1 for any
  FileComparison<char[32], 16, 3072> PlateNumber;
  int32_t TimeMode;  // 0 local, 1 UTC
  DateTime StartTimeRealUTC, EndTimeRealUTC;
};
void Map(Fields f, IntelliCityMgrCondition& r);

struct CityPicInfo {
  char PicPath[260];
  uint32_t PicLength, GroupID, CountInGroup, IndexInGroup;
  char Md5[64];
  uint8_t Reserved[1020];
};
static_assert(sizeof(CityPicInfo) == 1360);
struct CityTrafficCarInfo {
  char PlateColor[32], PlateNumber[128], VehicleColor[32], VehicleLogo[32], VehicleSeries[32], VehicleType[32];
  uint32_t ParkingDuration;
  uint8_t Reserved[1020];
};
static_assert(sizeof(CityTrafficCarInfo) == 1312);

struct MEDIAFILE_INTELLIGENT_CITY_MANAGER_INFO {
  uint32_t dwSize;
  int32_t Channel;
  DateTime StartTime, EndTime;
  int32_t Event;  // code of an event type
  int32_t Type;   // code of FileTypeNames; 1 any other or missing
  DateTime EventDate;
  char EventCode[128], EventAddress[256], SourceID[32];
  CityPicInfo MosaicPicInfo[16];
  int32_t MosaicPicInfoNum;
  CityPicInfo OriginalPicInfo[16];
  int32_t OriginalPicInfoNum;
  CityTrafficCarInfo TrafficCar;
  Given32 HasTrafficCar;
  uint32_t PresetID;
  char ShopAddress[256], PresetName[128];
  uint32_t ViolationDuration;
  Given32 HasRealUTC;
  DateTime StartTimeRealUTC, EndTimeRealUTC;
};
static_assert(sizeof(MEDIAFILE_INTELLIGENT_CITY_MANAGER_INFO) == 45792);
void Map(Fields f, MEDIAFILE_INTELLIGENT_CITY_MANAGER_INFO& r);

}  // namespace Quorin
