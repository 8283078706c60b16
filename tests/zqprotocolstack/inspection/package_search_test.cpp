#include "zqprotocolstack/inspection/package_search.h"

#include "zqprotocolstack/check_request.h"

TEST(PackageSearch, Finds) {
  const auto in = std::make_unique<NET_IN_XRAY_PACKAGE_START_FIND>();
  EXPECT_EQ(Call<CReqStartFindXRayPkg>(*in),
            "XRayPackageFind.startFind " + Line(R"({"Condition":{"SimilarityRange":[0,0]}})"));
  *in = {0, 2, {2024, 1, 2, 3, 4, 5}, {2025, 1, 2, 3, 4, 5}, {300, 80}, 2, {1, 0}, 1, {"Toy"}};
  EXPECT_EQ(Call<CReqStartFindXRayPkg>(*in),
            "XRayPackageFind.startFind " + Line(R"({"Condition":{"StartTime":"2024-01-02 03:04:05",
                "EndTime":"2025-01-02 03:04:05","TimeOrder":1,"SimilarityRange":[44,80],"ObjectType":["Knife","","Toy"]}})"));
  EXPECT_EQ(Call<CReqSetFindXRayPkgOffset>({7, 8}),
            "XRayPackageFind.setFindOffset " + Line(R"({"Token":7,"Offset":8})"));

  const auto records = std::make_unique<NET_XRAY_PACKAGE_FIND_INFO[]>(2);
  CReqDoFindXRayPkg next;
  next.SetRequest({}, {7, 8}, {sizeof next.m_stuOut, 2, 0, {}, records.get()});
  EXPECT_TRUE(Accepts(next, R"({"result":true,"params":{"Items":[{"Time":"2024-01-02 03:04:05","ChannelIn":1,
      "ChannelOut":2,"User":"me","ViewInfo":[{"ViewType":2,"EnergyLength":3,"EnergyPath":"e","ColorLength":4,
      "ColorPath":"c","ColorOverlayLength":5,"ColorOverlayPath":"o","Object":[{"Type":"Knife","Grade":2,"Similarity":6},
      {"Type":"Toy"}]}]},{},{}]}})"));
  const auto& [time, channelIn, channelOut, user, views, rest] = records[0];
  const auto& view = views[0];
  EXPECT_EQ(Values(next.m_stuOut.RetCount, time.Second, channelIn, channelOut, user, view.ViewType, view.EnergyLength,
                   view.EnergyPath, view.ColorLength, view.ColorPath, view.ColorOverlayLength, view.ColorOverlayPath),
            "2 5 1 2 me 2 3 e 4 c 5 o");
  EXPECT_EQ(Values(view.ObjectCount, view.Objects[0].Type, view.Objects[0].TypeName, view.Objects[0].Grade,
                   view.Objects[0].Similarity, view.Objects[1].Type, view.Objects[1].TypeName, view.Objects[1].Grade),
            "2 1  2 6 0 Toy -1");
  EXPECT_EQ(views[1].ObjectCount, 0);
}

TEST(PackageSearch, Downloads) {
  EXPECT_EQ(Call<CReqXRayDownloadRecord>({0, {2024, 1, 2, 3, 4, 5}, {}, 6}),
            "XRayRecordDownload.getRecord " + Line(R"({"Condition":{"Channel":6,"StartTime":"2024-01-02 03:04:05",
                                                        "EndTime":"0000-00-00 00:00:00"}})"));
  CReqXRayDownloadRecord download;
  EXPECT_TRUE(Accepts(download, R"({"result":true,"params":{"FileInfo":{"Path":"/a","Size":5000000000}}})"));
  EXPECT_EQ(Values(download.m_stuOut.Path, download.m_stuOut.Size), "/a 5000000000");
}
