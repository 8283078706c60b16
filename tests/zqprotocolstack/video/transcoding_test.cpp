#include "zqprotocolstack/video/transcoding.h"

#include "zqprotocolstack/check_request.h"

TEST(Transcoding, Requests) {
  CReqGetTransCodeCaps caps;
  EXPECT_TRUE(Accepts(caps, R"({"result":true,"params":{"Caps":{"VirtualChannel":[1,2],"SupportErrorCode":true,
      "MaxDownLoadSpeed":1.5,"SupportCompressMaxChannel":3,"SupportCompressResolutionRange":["a","b"],
      "SupportCompressFpsRange":[4,5],"SupportCompressAudioTypes":)" +
                                ListOf(70, R"("AAC")") + R"(,"SupportCompressCompressionTypes":["H.264"],
      "SupportImageOsdTypes":["png","bmp"]}}})"));
  const NET_OUT_TRANSCODE_GET_CAPS& r = caps.m_stuOut;
  EXPECT_EQ(Values(r.VirtualChannel[1], r.SupportErrorCode, r.SupportContinuous, r.MaxDownLoadSpeed,
                   r.SupportCompressMaxChannel, r.SupportCompressResolutionRange[1], r.SupportCompressFpsRange[1],
                   r.SupportCompressAudioTypesNum, r.SupportCompressCompressionTypes[0], r.SupportImageOsdTypesNum),
            "2 1 0 1.5 3 b 5 64 H.264 2");

  CReqAttachVirtualChannelStatus attach;
  for (const auto& [status, read] : {std::pair("255", 255), {"300", -1}, {"\"1\"", -1}}) {
    EXPECT_TRUE(Accepts(attach, std::string(R"({"method":"client.notifyTransCodeChannelStatus","params":{"Channel":4,
        "Status":)") + status + "}}"));
    EXPECT_EQ(Values(attach.m_stuNotice.Channel, attach.m_stuNotice.Status), Values(4, read));
  }

  CReqSetTransCodeOSD osd;
  osd.m_stuIn = {.VirtualChannel = 1, .Watermark = {{2, 3, 4, 5, 6, 7, "t"}}, .WatermarkNum = 1};
  EXPECT_EQ(Call(osd), "TransCode.setOSD " + Line(R"({"VirtualChannel":1,"Watermark":[{"Text":"t","Angle":2,"Opacity":3,
      "FontSize":4,"Color":5,"Position":6,"Type":7}]})"));
}

TEST(Transcoding, VirtualChannel) {
  NET_IN_TRANSCODE_VIRTUAL_CHANNEL in = {};
  in.VideoSource = {4, "a", 1, "u", "p", 2, "url"};
  in.Video = {.Width = 3, .Height = 4, .BitRateControl = 1, .BitRate = 5, .FPS = 2.5f, .GOP = 6, .Quality = 7};
  in.Audio = {.Compression = 5, .Frequency = 8};
  in.Policy = {{1}, {0}, 9, {}};
  in.SnapWidth = 10;
  in.Watermark[0] = {.Text = "t", .HasAngle = {2}, .HasOpacity = {1}, .Angle = 1, .Opacity = 11};
  in.ImageWaterMark[0] = {.Image = "i", .HasPosition = {1}, .Position = 12};
  in.ImageWaterMarkNum = 1;
  Json::Value sent;
  Write(sent, in);
  EXPECT_EQ(Json::Write(sent),
            Line(R"({"VideoSource":{"ProtocolType":"General","Address":"a","UserName":"u","Password":"p","Port":1,
      "Channel":2,"URL":"url"},"TranscodeParams":{"EncodeFormat":{"Video":{"Compression":"Auto","BitRateControl":"VBR",
      "Width":3,"Height":4,"BitRate":5,"GOP":6,"FPS":2.5,"Quality":7,"AdpBRControl":false},
      "Audio":{"Compression":"AAC","Frequency":8},"Snap":{"Width":10,"Height":0},
      "Watermark":[{"Text":"t","Opacity":11},{"Text":""},{"Text":""},{"Text":""}],
      "ImageWaterMark":[{"Image":"i","Position":12}]}},
      "Policy":{"DeleteByCaller":true,"Continuous":false,"VirtualChannel":9}})"));
  in.VideoSource.ProtocolType = 3;
  Write(sent["Onvif"], in);
  EXPECT_FALSE(sent["Onvif"]["VideoSource"].isMember("URL"));
}

TEST(Transcoding, States) {
  const auto r = std::make_unique<NET_OUT_TRANSCODE_COMPRESS_STATUS>();
  r->TableNum = 5;
  Read(Tree(R"({"Table":{}})"), *r);
  EXPECT_EQ(r->TableNum, 0);
  Read(Tree(R"({"Table":[{"RemoteCompressStatus":6,"TradeType":9},{"Channel":1,"RemoteChannel":2,"IPAddr":"a",
      "Protocol":"XunMei","Port":3,"TradeType":4,"RemoteCompressStatus":255,"OriginResolution":"x","OriginBitrate":5,
      "CompressBitrate":6,"CompressResolution":"y","StartStreamTime":5000000000.9,"OriginCompressionType":"o",
      "CompressCompressionType":"c"}]})"),
       *r);
  const NET_TRANSCODE_COMPRESS_STATUS& row = r->Table[1];
  EXPECT_EQ(Values(r->TableNum, r->Table[0].RemoteCompressStatus, r->Table[0].TradeType, row.Channel, row.RemoteChannel,
                   row.IPAddr, row.Protocol, row.Port, row.TradeType, row.RemoteCompressStatus, row.OriginResolution,
                   row.OriginBitrate, row.CompressBitrate, row.StartStreamTime, row.OriginCompressionType,
                   row.CompressCompressionType),
            "2 -1 -1 1 2 a 15 3 4 255 255 5 6 5000000000 o c");
}
