// Asks how much to deduct from the price of a truckload of scrap steel, for what was detected in each layer.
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
  int32_t LayerDetectInfosNum;  // up to 512 are sent
  NET_SCRAPSTEEL_LAYER_DETECT_INFO* LayerDetectInfos;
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
