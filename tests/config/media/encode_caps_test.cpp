/*
 * Turns capability replies into fixed structures and checks the limits, defaults and conversions
 * on the way. Several values change form: a one-based channel becomes zero-based, colon-separated
 * numbers become a mask or a list, and bit masks become lists of image sizes.
 */
#include "config/media/encode_caps.h"

#include "config/check_command.h"

TEST(EncodeCaps, Streams) {
  Buffer<EncodeCaps> r("encode.getCaps");
  const std::string devices = ListOf(300, R"({"MaxCIFPFrameSize":9})");
  EXPECT_TRUE(r.parse(R"({"params":{"caps":{"PreviewMode":"splitencode","VideoEncodeDevices":)" + devices + "}}}"));
  // 300 devices are cut to 256, and the last one shows the defaults 1 and -1 for fields that were
  // not sent.
  EXPECT_EQ(Values(r.length, r->DeviceNum, r->Devices[255].MaxEncodeAudios, r->Devices[255].MaxExtraStream),
            "4212 256 1 -1");
  EXPECT_EQ(Values(r->PreviewMode, r->PreviewSplitNum, r->PreviewSplits[0], r->AudioFrequenceNum), "2 1 -1 0");

  Buffer<SnapInfoCaps> snap("SnapInfo");
  // Mode numbers set bits: 0 and 3 give 1 + 8, and 33 wraps to bit 1, adding 2, which makes 11.
  EXPECT_TRUE(snap.parse(R"({"SnapInfo":{"Chn":1,"Mode":"0:3:33","Size":"7:8","Quality":"5"}})"));
  EXPECT_EQ(Values(snap.length, snap->Channel, snap->ModeMask, snap->SizeNum, snap->Size[1], snap->QualityNum),
            "5272 0 11 2 8 1");
  EXPECT_FALSE(snap.parse(R"({"SnapInfo":{"Chn":5,"Size":""}})"));
  EXPECT_EQ(snap->Channel, 0);
  EXPECT_EQ(snap.pack(), "failed");

  Buffer<EncodeNAACaps> adapt("encode.getNAACaps");
  EXPECT_TRUE(
      adapt.parse(R"({"result":false,"params":{"caps":{"MainIPSmooth":[4],"ExtraAdapt":[1,2],"ExtraIPSmooth":[3]}}})"));
  EXPECT_EQ(Values(adapt->MainIPSmooth, adapt->Extra[0].IPSmooth, adapt->Extra[1].Adapt, adapt->Extra[1].IPSmooth),
            "4 3 2 0");
}

TEST(EncodeCaps, DspListsImageSizes) {
  Buffer<DspEncodeCaps> r("DspEncodeCap");
  // Mask 5 has bits 0 and 2 set, hence the sizes 0 and 2, ended by 255. The zero mask takes no
  // row, so 6 lands in row 1 as sizes 1 and 2.
  EXPECT_TRUE(r.parse(R"({"DspEncodeCap":{"ImageSizeMask":5,"ImageSizeMask_Assi":[1,0,6],"ImageSize_Assi":[[7,8]]}})"));
  EXPECT_EQ(Values(r.length, r->ImageSize[0], r->ImageSize[1], r->ImageSize[2]), "66744 0 2 255");
  EXPECT_EQ(Values(r->ImageSize_Assi[0][1], r->ImageSize_Assi[1][0], r->ImageSize_Assi[1][1], r->ImageSize_Assi[1][2]),
            "255 1 2 255");
  EXPECT_TRUE(
      Has(Tree(r.pack()), R"({"DspEncodeCap":{"ImageSize":[0,2],"ImageSize_Assi":[[0],[1,2]],"EncodeCap":0}})"));
}
