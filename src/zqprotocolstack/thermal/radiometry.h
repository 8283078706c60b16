// Requests to thermal cameras about temperatures, heat maps, images and measuring rules, and to ultraviolet cameras
// about counting photons.
#pragma once
#include "Mapping/points.h"
#include "Mapping/times.h"
#include "zqprotocolstack/request.h"

namespace Quorin {

struct HeatMapsDirectlyInput {
  uint32_t dwSize;
  int32_t channel;
};
void Map(Fields f, HeatMapsDirectlyInput& r);
struct HeatMapsDirectlyOutput {
  uint32_t dwSize;
  int32_t Height, Width, Channel;
  DateTime Time;
  int32_t Length;
  char sensorType[64];
  int32_t ParamR, ParamB, ParamF, ParamO;
  uint32_t MilliSecond;
  uint8_t Reserved[252];
  uint32_t FileBufSize;
  char* pstFileBuf;  // the caller's buffer of FileBufSize bytes, for the heat map
  int32_t ReturnedLength;
};
static_assert(sizeof(HeatMapsDirectlyOutput) == 400);
void Map(Fields f, HeatMapsDirectlyOutput& r);

struct UltravioletRuleParam {
  Bool Enable;
  uint32_t RuleId;
  int32_t Rect[4];
  uint8_t Reserved[1024];
};
struct UltravioletRuleParamsInput {
  uint32_t dwSize;
  int32_t RuleParamNum;
  UltravioletRuleParam RuleParam[10];
};
static_assert(sizeof(UltravioletRuleParamsInput) == 10488);
void Map(Fields f, UltravioletRuleParamsInput& r);
struct UltravioletPhotonsItem {
  uint32_t RuleId, PhotonsNums;
  uint8_t Reserved[1016];
};
struct UltravioletPhotonsOutput {
  uint32_t dwSize;
  int32_t RuleInfoNum;
  UltravioletPhotonsItem RuleInfo[10];
  uint8_t Reserved[80];
};
static_assert(sizeof(UltravioletPhotonsOutput) == 10328);
void Map(Fields f, UltravioletPhotonsOutput& r);

struct RadiometryTemper {
  char Type[16], TemperatureUnit[16], Name[64];
  float TemperAver, TemperMax, TemperMin;
  int32_t PresetId, RuleId;
  uint32_t BlackBodySize;
};
struct RadiometryTemperRecord {
  RadiometryTemper Temper;
  PointU16 TemperMaxPoint, TemperMinPoint;
  uint8_t Reserved[1016];
};
static_assert(sizeof(RadiometryTemperRecord) == 1144);
using CurTemperAllInput = HeatMapsDirectlyInput;
struct CurTemperAllOutput {
  uint32_t dwSize;
  RadiometryTemperRecord* TempInfo;  // the caller's array, with `Capacity` elements
  int32_t Capacity, TempInfoNum;
};
static_assert(sizeof(CurTemperAllOutput) == 24);
void Map(Fields f, CurTemperAllOutput& r);

struct GetTemperInput {
  uint32_t dwSize;
  char Name[64];
  int32_t PresetId, RuleId, channel;
  int32_t Type;  // 0 spot, 1 area, 2 line
  uint8_t Reserved[1024];
};
static_assert(sizeof(GetTemperInput) == 1108);
void Map(Fields f, GetTemperInput& r);
struct GetTemperOutput {
  uint32_t dwSize;
  RadiometryTemper Temper;
  uint8_t Reserved[1024];
};
static_assert(sizeof(GetTemperOutput) == 1148);
bool Map(Fields f, GetTemperOutput& r);

struct ThermalYImageOutput {
  uint32_t dwSize, Width;
  double PTS;
  uint32_t Height;
  uint8_t Reserved[16];
  uint32_t Length;
};
void Map(Fields f, ThermalYImageOutput& r);

struct SetRuleAlarmSetting {
  char AlarmCondition[16];
  int32_t Duration;
  Bool Enable;
  float Hysteresis;
  int32_t Id;
  uint32_t PreDuration;
  float PreThreshold;
  char Result[16];
  int32_t SlopeResult;  // 1 average, 2 maximum, 3 minimum
  float Threshold;
  uint8_t Reserved[960];
};
static_assert(sizeof(SetRuleAlarmSetting) == 1024);
struct SetRadiometryRuleInput {
  uint32_t dwSize;
  int32_t Channel, AlarmSettingNum;
  SetRuleAlarmSetting AlarmSetting[10];
  uint8_t Reserved1[640];
  char AreaSubType[16];
  Bool Enable;
  struct {
    float DistanceDecimalPart;
    Bool Enable;
    uint32_t ObjectDistance;
    float ObjectEmissivity, ReflectedTemp;
    uint8_t Reserved[508];
  } LocalParameters;
  int32_t CoordinatesNum;
  PointU16 Coordinates[7];
  char Name[64];
  int32_t T;
  char Type[528];
  int32_t PresetId, RuleId;
};
static_assert(sizeof(SetRadiometryRuleInput) == 12076);
void Map(Fields f, SetRadiometryRuleInput& r);

// In the reply, the bytes of the heat map follow the JSON text, and one more byte follows the heat map. The caller
// passes the length of all three to Deserialize. If Deserialize returns ERR_BUFFER_TOO_SMALL, m_stuOut.Length is the
// size that the buffer for the heat map needs.
class CReqGetHeatMapsDirectly
    : public Request<"RadiometryManager.getHeatMapsDirectly", HeatMapsDirectlyInput, HeatMapsDirectlyOutput> {
 public:
  int Deserialize(const char* text, int length) override;
};
struct CSetUltravioletRuleParams : Request<"RadiometryManager.setUltravioletRuleParams", UltravioletRuleParamsInput> {};
struct CGetUltravioletRulePhotonsNums
    : Request<"RadiometryManager.getUltravioletRulePhotonsNums", NoRecord, UltravioletPhotonsOutput> {};
struct CReqRadiometryGetCurTemperAll
    : NeedsNoResult<"RadiometryManager.getCurTemperAll", CurTemperAllInput, CurTemperAllOutput> {};
struct CReqRadiometryGetTemper : NeedsNoResult<"RadiometryManager.getTemper", GetTemperInput, GetTemperOutput> {};
struct ReqGetRadiometryYImage
    : Request<"RadiometryManager.getThermalYImage", One<"info", One<"Channel">>, CallersRecord<ThermalYImageOutput>> {};
struct CReqSetRadiometryRule : Order<"RadiometryManager.setRule", SetRadiometryRuleInput> {};

}  // namespace Quorin
