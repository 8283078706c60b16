#include "zqprotocolstack/video/spliced_pictures.h"

#include "zqprotocolstack/check_request.h"

TEST(SplicedPictures, Splices) {
  CReqGetSpliceData get;
  const auto out = std::make_unique<NET_OUT_GET_SPLICE_DATA>();
  EXPECT_FALSE(Accepts(get, R"({"result":true,"params":[]})"));
  get.SetRequest({}, out.get());
  EXPECT_TRUE(Accepts(get, R"({"result":true,"params":[{"PlatformFlag":2},{"Channel":4,"PlatformFlag":1,"SpliceData":[
      {"Scale":5,"Offset_x":-6,"Offset_y":7,"CenterX":8,"CenterY":9,"FovX":10,"FovY":11,"PanoWidth":12,
      "PanoHeight":13}]}]})"));
  const NET_SPLICE_CHANNEL_INFO& r = out->channels[1];
  const NET_SPLICE_DATA& s = r.SpliceData[0];
  EXPECT_EQ(Values(out->channelsNum, out->channels[0].PlatformFlag, r.Channel, r.PlatformFlag, r.SpliceDataNum, s.Scale,
                   s.Offset_x, s.Offset_y, s.CenterX, s.CenterY, s.FovX, s.FovY, s.PanoWidth, s.PanoHeight),
            "2 -1 4 1 1 5 -6 7 8 9 10 11 12 13");
}
