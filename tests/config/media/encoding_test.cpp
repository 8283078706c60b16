/*
 * Takes encoding settings and capabilities through parse and pack, from plans and regions to
 * watermark and encryption. The buffer size tells how many records may be filled or packed, and
 * the NvrEncrypt test changes it to switch between one channel and two. Surplus elements are
 * usually cut, but NvrEncrypt refuses too many channels. EncodeEncrypt entries sit in an array the
 * test attaches beforehand.
 */
#include "config/check_command.h"
#include "config/media/encode_caps.h"
#include "config/media/encode_plan.h"
#include "config/media/stream_protection.h"

TEST(Encoding, PlanSkipsWhatWasNotSent) {
  Buffer<EncodePlanEntry> r("EncodePlan", 3);
  // Three of the five entries fit, 16 bytes each. The null takes a record with Valid at 0, so the
  // later entries keep their index.
  EXPECT_TRUE(r.parse(Reply(R"([null,{"Resolution":"2cif","BitRate":9},{"Resolution":"4K"},{},{}])")));
  EXPECT_EQ(Values(r.length, r[0].Valid, r[1].Resolution, r[2].Resolution), "48 0 2 33");
  r[2].Valid = false;
  EXPECT_EQ(r.pack(), Line(R"([null,{"BitRate":9,"ExpectTime":0,"Resolution":"BCIF"}])"));
  EXPECT_TRUE(r.parse(Reply("{}")));
  EXPECT_EQ(r.length, 0);
}

TEST(Encoding, Adaptation) {
  Buffer<EncodeAdaptConfig> r("EncodeAdapt", 2);
  EXPECT_TRUE(r.parse(Reply(R"([{"Policy":"quality","FluencyMode":"Slowsync"},{}])")));
  EXPECT_EQ(Values(r.length, r[0].Policy, r[0].FluencyMode), "16 0 4");
  // The policy was stored as 0 and is not written, and the empty second entry comes back as null.
  EXPECT_EQ(r.pack(), Line(R"([{"FluencyMode":"Slowsync"},null])"));
  EXPECT_FALSE(r.parse(Reply("5")));
  // The size is sent in pixels and returns under a name, 1280x960 becoming 1_3M.
  EXPECT_EQ(Json::Write(Echo("CompressPlay", R"({"Resolution":"1280x960"})")),
            Line(R"({"BitRate":0,"Enable":false,"Resolution":"1_3M"})"));
}

TEST(Encoding, RegionsOfInterest) {
  for (const char* track : {"true", "false", "2"}) {
    const std::string regions = R"({"Regions":)" + ListOf(10, "[1,2,3,4]") + R"(,"DynamicTrack":)" + track + "}";
    const Json::Value text = Echo("VideoEncodeROI", regions);
    EXPECT_EQ(text["Regions"].size(), 8u);
    EXPECT_TRUE(Has(text, std::string(R"({"DynamicTrack":)") + track + "}"));
  }
}

TEST(Encoding, Capabilities) {
  Buffer<EncodeCaps> r("encode.getCaps");
  const std::string devices = ListOf(300, R"({"MaxCIFPFrameSize":9})");
  EXPECT_TRUE(r.parse(R"({"params":{"caps":{"PreviewMode":"splitencode","VideoEncodeDevices":)" + devices + "}}}"));
  // Index 255 is the last device kept out of 300; these fields hold defaults because the reply did
  // not send them.
  EXPECT_EQ(Values(r.length, r->DeviceNum, r->Devices[255].MaxEncodeAudios, r->Devices[255].MaxExtraStream),
            "4212 256 1 -1");
  EXPECT_EQ(Values(r->PreviewMode, r->PreviewSplitNum, r->PreviewSplits[0], r->AudioFrequenceNum), "2 1 -1 0");

  Buffer<SnapInfoCaps> snap("SnapInfo");
  // Channel 1 is stored as 0. Modes 0, 3 and 33 set bits 0, 3 and 1, as 33 - 32 = 1, so the mask
  // is 1 + 8 + 2 = 11.
  EXPECT_TRUE(snap.parse(R"({"SnapInfo":{"Chn":1,"Mode":"0:3:33","Size":"7:8","Quality":"5"}})"));
  EXPECT_EQ(Values(snap.length, snap->Channel, snap->ModeMask, snap->SizeNum, snap->Size[1], snap->QualityNum),
            "5272 0 11 2 8 1");
  // Chn 5 would be stored as 4, but the parse fails and the channel stays 0.
  EXPECT_FALSE(snap.parse(R"({"SnapInfo":{"Chn":5,"Size":""}})"));
  EXPECT_EQ(snap->Channel, 0);
  EXPECT_EQ(snap.pack(), "failed");

  Buffer<EncodeNAACaps> adapt("encode.getNAACaps");
  EXPECT_TRUE(
      adapt.parse(R"({"result":false,"params":{"caps":{"MainIPSmooth":[4],"ExtraAdapt":[1,2],"ExtraIPSmooth":[3]}}})"));
  // ExtraIPSmooth is one shorter than ExtraAdapt, so the second extra stream gets 0.
  EXPECT_EQ(Values(adapt->MainIPSmooth, adapt->Extra[0].IPSmooth, adapt->Extra[1].Adapt, adapt->Extra[1].IPSmooth),
            "4 3 2 0");
}

TEST(Encoding, DspListsImageSizes) {
  Buffer<DspEncodeCaps> r("DspEncodeCap");
  // The masks decide, not the lists: [7,8] never shows up. Mask 1 gives row 0 the size 0, the zero
  // mask is passed over, and mask 6 gives row 1 the sizes 1 and 2.
  EXPECT_TRUE(r.parse(R"({"DspEncodeCap":{"ImageSizeMask":5,"ImageSizeMask_Assi":[1,0,6],"ImageSize_Assi":[[7,8]]}})"));
  EXPECT_EQ(Values(r.length, r->ImageSize[0], r->ImageSize[1], r->ImageSize[2]), "66744 0 2 255");
  EXPECT_EQ(Values(r->ImageSize_Assi[0][1], r->ImageSize_Assi[1][0], r->ImageSize_Assi[1][1], r->ImageSize_Assi[1][2]),
            "255 1 2 255");
  EXPECT_TRUE(
      Has(Tree(r.pack()), R"({"DspEncodeCap":{"ImageSize":[0,2],"ImageSize_Assi":[[0],[1,2]],"EncodeCap":0}})"));
}

TEST(Encoding, WaterMark) {
  Buffer<WaterMarkConfig> r("WaterMark");
  EXPECT_TRUE(r.parse(R"({"WaterMark":{"Chn":1,"En":1,"String":"Q"}})"));
  EXPECT_EQ(Values(r.length, r->Channel, r->String), "4112 0 Q");
  EXPECT_EQ(r.pack(), Line(R"({"WaterMark":{"Chn":1,"En":1,"Key":0,"Stream":0,"String":"Q"}})"));
  // A false result fails here, whereas encode.getNAACaps above accepts one.
  EXPECT_FALSE(r.parse(R"({"result":false,"WaterMark":{}})"));
}

TEST(Encoding, EncodeEncrypt) {
  EncodeEncryptEntry entries[2] = {};
  Buffer<EncodeEncryptConfig> r("EncodeEncrypt", 1, 0);
  r->Entries = entries;
  r->MaxEntryNum = 2;
  const std::string entry = R"({"Type":"AES","Mode":"CBC","Key":"0123","Length":16,"Time":"2024-03-05 07:08:09"})";
  // The channel comes from params, and MaxEntryNum limits the three entries to two.
  EXPECT_TRUE(r.parse(R"({"params":{"channel":3,"table":)" + ListOf(3, entry) + "}}"));
  EXPECT_EQ(Values(r.length, r->Channel, r->RetEntryNum, entries[1].Mode, entries[1].Key, entries[0].Time.nDay,
                   entries[1].Time.nDay),
            "24 3 2 1 0123 5 5");
  EXPECT_TRUE(Has(Tree(r.pack())[1], R"({"Type":"AES","Mode":"CBC","Key":"0123"})"));
  // A null in second place leaves a count of 1, although a full entry follows it.
  EXPECT_TRUE(r.parse(Reply("[" + entry + ",null," + entry + "]")));
  EXPECT_EQ(r->RetEntryNum, 1);
  // The second entry is packed without Type, Mode or Key although all three were sent.
  EXPECT_TRUE(r.parse(Reply(R"([{"Type":"AES"},{"Type":"SM4","Mode":"GCM","Key":"4567"}])")));
  EXPECT_TRUE(Has(Tree(r.pack())[0], R"({"Type":"AES","Key":"absent"})"));
  EXPECT_TRUE(Has(Tree(r.pack())[1], R"({"Type":"absent","Mode":"absent","Key":"absent"})"));
}

TEST(Encoding, NvrEncrypt) {
  Buffer<NvrEncryptConfig> r("NvrEncrypt", 2);
  const std::string entries = ListOf(5, R"({"Enable":true,"NvrAddress":"10.0.0.1"})");
  EXPECT_TRUE(r.parse(R"({"result":true,"params":{"channel":-1,"table":)" + entries + "}}"));
  EXPECT_EQ(Values(r.length, r->Channel, r->EntryNum.value), "264 -1 4");
  // The shape follows Channel: with -1 the four entries are nested in a channel list, with 0 they
  // stand at the top.
  r.size = sizeof r[0];
  EXPECT_EQ(Tree(r.pack())[0].size(), 4u);
  r->Channel = 0;
  EXPECT_EQ(Tree(r.pack()).size(), 4u);
  r.size = 2 * sizeof r[0];
  // Three channels for two records fail instead of being cut to fit.
  EXPECT_FALSE(r.parse(Reply(ListOf(3, entries))));
  EXPECT_TRUE(r.parse(Reply(ListOf(2, entries))));
  EXPECT_EQ(Values(r.length, Tree(r.pack()).size()), "528 2");
}
