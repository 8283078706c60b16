// Gets the penalty for a truckload of scrap steel. The caller sends what was detected in each layer of the load.
#pragma once
#include "zqprotocolstack/request.h"

namespace Quorin {

struct NET_SCRAPSTEEL_STATISTICS {
  int32_t Type, SubType, Num;
  float NumRatio, AreaRatio;
  int32_t Area;
  uint8_t Reserved[256];
};
void Map(Fields f, NET_SCRAPSTEEL_STATISTICS& r);
static_assert(sizeof(NET_SCRAPSTEEL_STATISTICS) == 280);
struct NET_SCRAPSTEEL_LAYER_DETECT_INFO {
  int32_t ScrapsteelState;
  float ConsistConfidence, Similarity;
  int32_t ScrapsteelType, StatisticsNum;
  NET_SCRAPSTEEL_STATISTICS Statistics[32];
  uint8_t Reserved[256];
};
static_assert(sizeof(NET_SCRAPSTEEL_LAYER_DETECT_INFO) == 9236);
struct NET_IN_CALC_SCRAPSTEEL_PUNISH {
  uint32_t dwSize;
  int32_t LayerDetectInfosNum;                         // only the first 512 elements are written
  NET_SCRAPSTEEL_LAYER_DETECT_INFO* LayerDetectInfos;  // the caller's array, with `LayerDetectInfosNum` elements
  int32_t NetWeight;
  char PlateNum[32];
  int32_t GrossWeight;
};
static_assert(sizeof(NET_IN_CALC_SCRAPSTEEL_PUNISH) == 56);
void Map(Fields f, NET_IN_CALC_SCRAPSTEEL_PUNISH& r);

struct NET_OUT_CALC_SCRAPSTEEL_PUNISH {
  uint32_t dwSize;
  float PunishResult, PunishResultRatio, PunishPrice;
};
static_assert(sizeof(NET_OUT_CALC_SCRAPSTEEL_PUNISH) == 16);
void Map(Fields f, NET_OUT_CALC_SCRAPSTEEL_PUNISH& r);

struct CCalcScrapsteelPunish
    : Request<"ScrapsteelDetect.calcScrapsteelPunish", NET_IN_CALC_SCRAPSTEEL_PUNISH, NET_OUT_CALC_SCRAPSTEEL_PUNISH> {
};

}  // namespace Quorin
