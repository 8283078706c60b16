#include "zqprotocolstack/ptz/presets.h"

#include "zqprotocolstack/check_request.h"

TEST(Presets, List) {
  CReqPtzGetPreset get;
  EXPECT_EQ(Call(get), "ptz.getPresets null\n");
  EXPECT_TRUE(
      Accepts(get, R"({"result":true,"params":{"presets":[{"Index":1},{"Index":2,"Position":[0.5,-3,4],"Name":")" +
                       std::string(100, 'n') + "\"},{}]}}"));
  NET_PTZ_PRESET_INFO presets[2];
  NET_OUT_PTZ_PRESET_LIST list = {sizeof list, 2, 0, presets};
  get.GetPresets(&list);
  const NET_PTZ_PRESET_INFO& r = presets[1];
  EXPECT_EQ(Values(list.count, r.Index, r.Position[0], r.Position[1], r.Position[2], std::strlen(r.Name),
                   std::strlen(r.LongName), r.SendsLongName),
            "2 2 0 -3 4 63 100 0");
  EXPECT_TRUE(Has(Tree(Call<CReqPtzSetPreset>(r).substr(14)), "{\"name\":\"" + std::string(100, 'n') + "\"}"));
  list = {12, 5, 0, nullptr};  // an older list has no room for presets
  get.GetPresets(&list);
  EXPECT_EQ(list.count, 3);
  list = {sizeof list, 5, 0, nullptr};
  get.GetPresets(&list);
  EXPECT_EQ(list.count, 0);
}

TEST(Presets, Changes) {
  NET_PTZ_PRESET_INFO preset = {3, "short", {}, {0}, "long", {}};
  EXPECT_EQ(Call<CReqPtzSetPreset>(preset), "ptz.setPreset " + Line(R"({"index":3,"name":"short"})"));
  preset.SendsLongName = true;
  EXPECT_EQ(Call<CReqPtzSetPreset>(preset), "ptz.setPreset " + Line(R"({"index":3,"name":"long"})"));
  EXPECT_EQ(Call<CReqPtzGotoPreset>({3, {1, 0.5, 0}}),
            "ptz.gotoPreset " + Line(R"({"index":3,"speed":[1.0,0.5,0.0]})"));
  EXPECT_EQ(Call<CReqPtzRemovePreset>({3}), "ptz.removePreset " + Line(R"({"index":3})"));
}
