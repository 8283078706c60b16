// The types of a camera's sensors, and how it can cover regions with a mosaic. The library has no request classes for
// these records; applications define their own classes (zqprotocolstack/request.h).
#pragma once
#include "Mapping/types.h"

namespace Quorin {

class Fields;

struct SensorInfoCapsName {
  uint32_t dwSize;
  int32_t name;  // 0 "SensorInfo"
};
void Map(Fields f, SensorInfoCapsName& r);

struct SensorDetail {
  int32_t Type;  // 0 "Normal", 1 "Lepton", 2 "Tau", 3 any other or missing
  int32_t ChannelsNum, Channels[512];
  uint8_t Reserved[512];
};
struct SensorInfoCaps {
  uint32_t dwSize;
  Bool Support;
  int32_t DetailNum;  // DetailNum and Detail are only read if Support is true
  SensorDetail Detail[16];
};
void Map(Fields f, SensorInfoCaps& r);

struct VideoMosaicCapsName {};
void Map(Fields f, VideoMosaicCapsName& r);  // for writing only

struct VideoMosaicCaps {
  uint32_t dwSize;
  int32_t SupportNum;
  int16_t Support[256];
  int32_t MosaicNum;
  uint8_t Mosaic[8];
  int32_t RectMax[2], RectMin[2];
};
void Map(Fields f, VideoMosaicCaps& r);

}  // namespace Quorin
