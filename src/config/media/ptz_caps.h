// The capabilities of cameras that pan, tilt and zoom (PTZ), the protocols that control them, and the reply to
// "ptz.factory.instance".
#pragma once
#include "Mapping/types.h"

namespace Quorin {

struct PtzMoveModes {
  Bool Pan, Tile, Zoom;
  int32_t Reserved1[29];
  Bool Normal;  // supports moves of the type "Normal"
  Bool Other;   // supports moves of the type "Real" in AbsoluteMove, or of the type "Extra" in ContinuousMove
  int32_t Reserved2[30];
};
static_assert(sizeof(PtzMoveModes) == 256);

struct PtzProtocolCapsInfo {  // "ptz.getCurrentProtocolCaps"
  int32_t Reserved1;
  Bool Pan, Tile, Zoom, Iris, Preset, RemovePreset, Tour, RemoveTour, Pattern, AutoPan, AutoScan, Aux, Alarm;
  int32_t Reserved2;
  Bool Wiper, Flip, Menu;
  Bool MoveRelatively, MoveAbsolutely, MoveDirectly;  // all true if "Move" is missing, all false if it is null
  Bool Reset, GetStatus, SupportLimit, PtzDevice;
  Bool SupportViewRangeType;
  uint16_t CamAddrMin, CamAddrMax, MonAddrMin, MonAddrMax, PresetMin, PresetMax, TourMin, TourMax, PatternMin;
  uint16_t PatternMax, TileSpeedMin, TileSpeedMax, PanSpeedMin, PanSpeedMax, AutoScanMin, AutoScanMax, AuxMin, AuxMax;
  uint32_t Interval, Type, AlarmLen, NearLightNumber, FarLightNumber;
  uint32_t ViewRangeTypes;  // 1 if the first type in the JSON is the electronic compass, otherwise 0
  uint32_t FocusModes;      // a mask: 1 cars, 2 plates, 4 people, 8 faces
  char Name[32], Auxs[32][32];
  int32_t HorizontalAngle[2], VerticalAngle[2];
  int32_t Reserved3[10];
  Bool SupportPresetTimeSection, Focus;
  Bool AutoAreaScan;
  uint16_t ScanNum;
  struct {
    Bool Support, SetColorSupport;
    Given32 HasSupportType;
    int32_t SupportTypeNum;
    int32_t SupportType[8];  // 1 rectangle, 2 polygon
    Bool SetMosaicSupport, SetColorIndependent;
    Given32 HasSupportMosaicType;
    int32_t SupportMosaicTypeNum, SupportMosaicType[8];
  } PrivacyMasking;
  struct {
    Bool Support, OsdEnable;  // true if missing, unless the whole SDMeasureDistance is missing
    int32_t DisplayDurationRange[2];
  } SDMeasureDistance;
  Bool SupportPtzPatternOSD, SupportPtzRS485DetectOSD, SupportPTZCoordinates, SupportPTZZoom, DirectionDisplay;
  int32_t ZoomMax, ZoomMin;
  PtzMoveModes AbsoluteMove;
  int32_t Reserved4[192];
  Given32 HasContinuousMove;
  PtzMoveModes ContinuousMove;
  int32_t Reserved5[256];
  int32_t UnSupportDirectionNum;
  // 1 up, 2 down, 3 left, 4 right, 5 left and up, 6 right and up, 7 left and down, 8 right and down
  int32_t UnSupportDirections[10];
  Bool SupportEptzLink;
  Bool PtzFan, ClearFog, FanPower;
  int32_t Reserved6[255];
  Bool WindowHeater;
  int32_t ManualControlPeriod[2], ManualDefaultPeriod;
  Bool IsOpposeLight;
  int32_t Reserved7[255];
};
static_assert(sizeof(PtzProtocolCapsInfo) == 5864);

struct PtzProtocolListInfo {  // "ptz.getProtocol"
  int32_t Reserved;
  int32_t RSNum;
  char RS[32][32];
  int32_t CoaxialNum;
  char Coaxial[32][32];
};
static_assert(sizeof(PtzProtocolListInfo) == 2060);

struct PtzFactoryInstance {  // "ptz.factory.instance"
  Bool Created;
};
static_assert(sizeof(PtzFactoryInstance) == 4);

}  // namespace Quorin
