#include "zqprotocolstack/inspection/scrap_steel.h"

#include <algorithm>

namespace Quorin {

void Map(Fields f, NET_SCRAPSTEEL_STATISTICS& r) {
  f("Type", r.Type);
  f("SubType", r.SubType);
  f("Num", r.Num);
  f("NumRatio", r.NumRatio);
  f("AreaRatio", r.AreaRatio);
  f("Area", r.Area);
}
static void Map(Fields f, NET_SCRAPSTEEL_LAYER_DETECT_INFO& r) {
  f("ScrapsteelState", r.ScrapsteelState);
  f("ConsistConfidence", r.ConsistConfidence);
  f("Similarity", r.Similarity);
  f("ScrapsteelType", r.ScrapsteelType);
  f("Statistics", r.Statistics, r.StatisticsNum);
}
void Map(Fields f, NET_IN_CALC_SCRAPSTEEL_PUNISH& r) {
  CountOrNone count = {std::min(r.LayerDetectInfosNum, 512)};
  f("LayerDetectInfos", r.LayerDetectInfos, count);
  f("NetWeight", r.NetWeight);
  f("PlateNum", r.PlateNum);
  f("GrossWeight", r.GrossWeight);
}

void Map(Fields f, NET_OUT_CALC_SCRAPSTEEL_PUNISH& r) {
  f("PunishResult", r.PunishResult);
  f("PunishResultRatio", r.PunishResultRatio);
  f("PunishPrice", r.PunishPrice);
}

}  // namespace Quorin
