#include "zqprotocolstack/inspection/scrap_steel.h"

#include "zqprotocolstack/check_request.h"

TEST(ScrapSteel, Penalty) {
  const auto layers = std::make_unique<NET_SCRAPSTEEL_LAYER_DETECT_INFO[]>(600);
  layers[0] = {1, 0.5F, 0.25F, 2, 1, {{3, 4, 5, 1.5F, 2.5F, 6, {}}}, {}};
  NET_IN_CALC_SCRAPSTEEL_PUNISH in = {
      .LayerDetectInfosNum = 1, .LayerDetectInfos = layers.get(), .NetWeight = 7, .PlateNum = "p", .GrossWeight = 8};
  const std::string call = "ScrapsteelDetect.calcScrapsteelPunish ";
  EXPECT_EQ(Call<CCalcScrapsteelPunish>(in), call + Line(R"({"NetWeight":7,"PlateNum":"p","GrossWeight":8,
      "LayerDetectInfos":[{"ScrapsteelState":1,"ConsistConfidence":0.5,"Similarity":0.25,"ScrapsteelType":2,
        "Statistics":[{"Type":3,"SubType":4,"Num":5,"NumRatio":1.5,"AreaRatio":2.5,"Area":6}]}]})"));
  in.LayerDetectInfosNum = -3;
  EXPECT_EQ(Call<CCalcScrapsteelPunish>(in), call + Line(R"({"NetWeight":7,"PlateNum":"p","GrossWeight":8})"));
  in.LayerDetectInfosNum = 600;
  CCalcScrapsteelPunish many;
  many.m_stuIn = in;
  EXPECT_EQ(Tree(Sent(many))["params"]["LayerDetectInfos"].size(), 512u);
  EXPECT_TRUE(
      Accepts(many, R"({"result":true,"params":{"PunishResult":1.5,"PunishResultRatio":2.5,"PunishPrice":12}})"));
  EXPECT_EQ(Values(many.m_stuOut.PunishResult, many.m_stuOut.PunishResultRatio, many.m_stuOut.PunishPrice),
            "1.5 2.5 12");
}
