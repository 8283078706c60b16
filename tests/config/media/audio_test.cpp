/*
 * Runs audio, lamp and camera tracking settings through parse and pack and compares the results
 * with expected text. The expected values show how surplus elements, unknown names and oversized
 * numbers end up in fixed records. Where a record points at entries, the test owns that array and
 * sets pointer and capacity before parsing. The tracker records also get their dwSize first.
 */
#include "config/check_command.h"
#include "config/media/audio_matrix.h"
#include "config/media/lamps.h"
#include "config/media/master_slave.h"
#include "config/media/talk.h"

TEST(Audio, Spirit) {
  AudioSpiritProperty properties[2] = {};
  Buffer<AudioSpirit> r("AudioSpirit", 1, 0);
  r->Properties = properties;
  // PropertyNum is the capacity before parsing and the stored count after it, so five properties
  // sent become two.
  r->PropertyNum = 2;
  EXPECT_TRUE(r.parse(Reply(R"({"Enable":true,"Property":)" + ListOf(5, R"({"Channel":3})") + "}")));
  EXPECT_EQ(Values(r.length, r->PropertyNum, properties[1].Channel), "160 2 3");
  EXPECT_TRUE(r.parse(Reply("{}")));
  EXPECT_EQ(r->PropertyNum, 0);
  EXPECT_EQ(r.pack(), Line(R"({"AudioLimit":0,"DelayTime":0,"Enable":false,"Linkage":{"LowerMatrix":{"Out":null}}})"));
}

TEST(Audio, MatrixConfig) {
  // Both dimensions shrink: six matrices become 4 and 40 inputs become 32. An input keeps its low
  // 16 bits, 70000 - 65536 = 4464.
  const std::string output = R"({"InputChannel":)" + ListOf(40, "70000") + "}";
  const Json::Value text = Echo("AudioMatrixConfig", "[[" + output + ",null,{}],null,[],[],[],[]]");
  EXPECT_EQ(
      Values(text.size(), text[0].size(), text[0][0]["InputChannel"].size(), text[0][0]["InputChannel"][0].asInt()),
      "4 3 32 4464");
  EXPECT_TRUE(text[0][1].isNull() && text[1].isNull());
}

TEST(Audio, MatrixSilence) {
  AudioSilenceEntry entries[2] = {};
  Buffer<AudioMatrixSilence> r("AudioMatrixSilence", 1, 0);
  r->Entries = entries;
  r->MaxEntryNum = 2;
  // Position gives the indices: the first silenced output is matrix 1, output 2. Matrix 2 has two
  // more, of which one still fits.
  EXPECT_TRUE(r.parse(Reply(R"([null,[null,null,{"InputChannel":[5]}],[{},{}]])")));
  EXPECT_EQ(Values(r->RetEntryNum, entries[0].MatrixIndex, entries[0].OutputIndex, entries[1].MatrixIndex), "2 1 2 2");
  r->MaxEntryNum = 1;
  EXPECT_EQ(r.pack(), Line(R"([null,[null,null,{"InputChannel":[5]}]])"));
  // Raised again so that the pack below would show a stale second entry if the new reply left one
  // counted.
  r->MaxEntryNum = 2;
  EXPECT_TRUE(r.parse(Reply(R"([[{"InputChannel":[7]}]])")));
  EXPECT_EQ(r.pack(), Line(R"([[{"InputChannel":[7]}]])"));  // without those silenced before
  entries[0].OutputIndex = 8;
  EXPECT_EQ(r.pack(), "failed");
}

TEST(Audio, VolumesAndSplits) {
  Buffer<AudioVolume> r("AudioMixVolume");
  // Volumes keep their low byte: 300 - 256 = 44, and -1 becomes 255.
  EXPECT_TRUE(r.parse(Reply("[300,-1]")));
  EXPECT_EQ(r.pack(), Line("[44,255]"));
  EXPECT_FALSE(r.parse(Reply("null")));
  EXPECT_EQ(Json::Write(Echo("ComposeLinkage", R"({"ChannelCombination":[1,2]})")),
            Line(R"({"ChannelCombination":[1,2],"Split":"Split1"})"));
  EXPECT_TRUE(Has(Echo("LowerMatrix", R"([[{"Mode":"PIP2","In":[7]}],[]])")[0][0], R"({"Mode":"PIP2","In":[7]})"));
}

TEST(Audio, SpeakCapabilities) {
  Buffer<SpeakCaps> r("speak.getCaps");
  EXPECT_TRUE(r.parse(R"({"result":true})"));
  // A reply without caps succeeds but leaves the count alone: it still holds the 0x55 bytes the
  // buffer was filled with.
  EXPECT_EQ(r->FormatNum, 0x55555555);
  // Format names match by case, so AAC gives 8 and aac gives 0. The upload limit is taken where
  // SupportUpload is true; without it the 5 is stored as 0.
  EXPECT_TRUE(r.parse(R"({"result":true,"params":{"caps":{"SupportedAudioFormat":[{"Format":"AAC"},{"Format":"aac"}],
      "AudioPlayPath":[{"MaxFileUploadNum":5},{"SupportUpload":true,"MaxFileUploadNum":5}]}}})"));
  EXPECT_EQ(Values(r.length, r->Formats[0].Format, r->Formats[1].Format, r->PlayPaths[0].MaxFileUploadNum,
                   r->PlayPaths[1].MaxFileUploadNum),
            "8432 8 0 0 5");
}

TEST(Lamps, Modes) {
  EXPECT_EQ(Json::Write(Echo("Floodlight", R"({"Mode":"Linkage"})")), Line(R"({"Mode":"Linkage"})"));
  EXPECT_TRUE(Echo("AirFan", R"({"Mode":"close"})").isNull());
  EXPECT_EQ(Echo("LightGlobal", ListOf(20, R"({"Enable":true})")).size(), 16u);
  EXPECT_TRUE(
      Has(Echo("StroboscopicLamp", ListOf(10, R"({"Mode":300,"Port":[1,2]})"))[7], R"({"Mode":44,"Port":[1,2]})"));
}

TEST(MasterSlave, Global) {
  Buffer<MasterSlaveTrackerGlobal> r("MasterSlaveTrackerGlobal", 1, 0);
  r->dwSize = sizeof r[0];
  EXPECT_TRUE(r.parse(Reply(R"({"MaxZoom":12.9,"PollTrackTime":2.5,"ZoomType":"ivsadaptive","TrackingMode":"MixTrack",
                                "CameraInfo":{"Camera":[{"Type":"A"}]}})")));
  // MaxZoom loses its fraction while PollTrackTime keeps it. The unknown zoom type is held as -1
  // and drops out when packed.
  EXPECT_EQ(Values(r.length, r->MaxZoom, r->PollTrackTime, r->ZoomType, r->TrackingMode, r->Cameras.Count),
            "16460 12 2.5 -1 4 1");
  EXPECT_TRUE(Has(Tree(r.pack()), R"({"MaxZoom":12,"ZoomType":"absent","TrackingMode":"MixTrack",
                                      "CameraInfo":{"Camera":[{"Type":"A","SceneType":""}],"Dome":null}})"));
}

TEST(MasterSlave, Capabilities) {
  Buffer<MasterSlaveTrackerCaps> r("capsManager.get&MasterSlaveTracker", 1, 0);
  r->dwSize = sizeof r[0];
  EXPECT_TRUE(r.parse(R"({"params":{"caps":{"SupportedTrackingMode":["MixTrack","x",3],
      "SupportedCameraInfo":{"Camera":[{"Type":"A","SceneType":["S1","S2"]},{"Type":"B"},{"Type":"C","SceneType":[]}]}}}})"));
  // Modes are flags indexed by mode number, MixTrack being 4. Camera A takes one entry for each of
  // its two scene types, B takes one with an empty scene, and C with its empty list takes none,
  // which makes 3.
  EXPECT_EQ(Values(r->SupportedTrackingModes[4], r->SupportedTrackingModes[0], r->Cameras.Count), "1 0 3");
  EXPECT_EQ(Values(r->Cameras.Entries[1].SceneType, r->Cameras.Entries[2].Type, r->Cameras.Entries[2].SceneType),
            "S2 B ");

  Buffer<MasterSlaveTrackerCollect> collect("masterSlaveTracker.factory.getCollect", 1, 0);
  collect->dwSize = 8;
  EXPECT_TRUE(collect.parse(R"({"params":{"channels":4}})"));
  EXPECT_EQ(Values(collect.length, collect->Channels), "8 4");
}

TEST(MasterSlave, CalibrateMatrixInBothLayouts) {
  const std::string matrix =
      R"({"Matrix":)" + ListOf(40, "7") +
      R"(,"SlaveSN":"S","MasterSN":"M","pointPair":[{"masterPoint":[1,2],"slavePoint":[0.5,1,2]}],
                                 "ExpectRatio":[0.5,2]})";
  Buffer<CalibrateMatrix> r("CalibrateMatrix", 2, 0);
  EXPECT_TRUE(r.parse(Reply(ListOf(3, matrix))));
  // Two records of 164 bytes make 328, so the third matrix is dropped. A matrix holds 8 values
  // here, but 32 in the list layout below.
  EXPECT_EQ(Values(r.length, r[1].Count, r[1].SlaveSN), "328 8 S");
  EXPECT_EQ(Tree(r.pack()).size(), 2u);

  CalibrateMatrixEx elements[2] = {};
  // The same command name fills a different structure: the list keeps its elements in the array
  // above, which must be attached before parsing.
  Buffer<CalibrateMatrixExList> list("CalibrateMatrix", 1, 0);
  *list.operator->() = {.MaxCount = 2, .Elements = elements};
  EXPECT_TRUE(list.parse(Reply(ListOf(3, matrix))));
  EXPECT_EQ(Values(list.length, list->Count, elements[1].MatrixNum, elements[1].PointPairs[0].Slave[0],
                   elements[1].ExpectRatio[1]),
            "16 2 32 0.5 2");
  EXPECT_TRUE(Has(Tree(list.pack())[1], R"({"MasterSN":"M","ExpectRatio":[0.5,2.0]})"));
}
