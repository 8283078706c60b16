/*
 * Checks the requests for work groups and storage quotas, and how their replies fill fixed or
 * caller-supplied arrays. Long replies are cut to the space available, and the count then gives
 * the entries stored, not the entries received. Sample fields carry distinct numbers, so two
 * swapped fields would change the joined text.
 */
#include "zqprotocolstack/storage/storage_assistant.h"

#include "zqprotocolstack/check_request.h"

TEST(StorageAssistant, Groups) {
  EXPECT_EQ(Call<CReqGetIFrameDataFromStorageVideo>({0, 4, {2024, 1, 5, 3, 4, 5}}),
            "StorageAssistant.getIFrameData " + Line(R"({"Infos":{"Channel":4,"Time":"2024-01-05 03:04:05"}})"));
  // An empty group name is sent as it is, not dropped or refused.
  EXPECT_EQ(Call<CReqAddStorageAssistantWorkGroup>({0, ""}),
            "StorageAssistant.addWorkGroup " + Line(R"({"workGroup":""})"));
  EXPECT_EQ(Call<CReqDeleteStorageAssistantWorkGroup>({0, "g", "s"}),
            "StorageAssistant.deleteWorkGroup " + Line(R"({"workGroup":"g","subWorkGroup":"s"})"));
  const auto get = std::make_unique<CGetStorageAssistantGroupInfos>();
  EXPECT_TRUE(Accepts(
      *get, R"({"result":true,"params":{"GroupInfos":)" +
                ListOf(200, R"({"Group":"g","FreeSpace":5000000000,"TotalSpace":6000000000,"DeviceNum":3})") + "}}"));
  // Of 200 groups 128 are kept, so index 127 is the last valid one. The space figures are beyond
  // 32 bits and need 64-bit fields.
  const StorageGroupInfo& r = get->m_stuOut.Groups[127];
  EXPECT_EQ(Values(get->m_stuOut.GroupNum, r.Group, r.FreeSpace, r.TotalSpace, r.DeviceNum),
            "128 g 5000000000 6000000000 3");
}

TEST(StorageAssistant, Quotas) {
  int32_t channels[] = {4, 5};
  // Five elements, though the request below is told of four. The last stands guard and must still
  // be zero after ten entries have arrived.
  ChannelQuotaInfo infos[5] = {};
  CReqGetChannelsQuotaInfo get;
  // The 2 is the number of channels to ask about; the 4 is the room in infos. They are
  // independent, so the reply may fill more entries than channels were asked for.
  get.SetRequest({}, {0, {2}, channels, "Main", "g"}, {0, 4, infos, 0});
  EXPECT_EQ(Call(get),
            "storageQuota.getChannelsQuotaInfo " + Line(R"({"Channels":[4,5],"StreamType":"Main","GroupName":"g"})"));
  EXPECT_TRUE(Accepts(get, R"({"result":true,"params":{"CapacityInfo":)" + ListOf(10, R"({"Channel":1,"RecordUsed":2,
      "PictureUsed":3,"RecordConfSize":4,"RecordBitRate":5,"RecordLeftHours":6,"PictureConfSize":7,"PictureBitRate":8,
      "PictureLeftCounts":5000000000,"RecordConfigDays":10,"PictureConfigDays":11,"PictureNumConfigEveryDay":12,
      "RecordUsedDays":13,"PictureUsedDays":14})") +
                               "}}"));
  const ChannelQuotaInfo& r = infos[3];
  // The count is 4, not 10, and the closing 0 comes from the guard element. PictureLeftCounts has
  // to hold 5000000000, so it too must be wider than 32 bits.
  EXPECT_EQ(
      Values(get.m_stuOut.count, r.Channel, r.RecordUsed, r.PictureUsed, r.RecordConfSize, r.RecordBitRate,
             r.RecordLeftHours, r.PictureConfSize, r.PictureBitRate, r.PictureLeftCounts, r.RecordConfigDays,
             r.PictureConfigDays, r.PictureNumConfigEveryDay, r.RecordUsedDays, r.PictureUsedDays, infos[4].Channel),
      "4 1 2 3 4 5 6 7 8 5000000000 10 11 12 13 14 0");

  // The request takes a pointer and a count of 1, and sends a list even for a single channel.
  ChannelQuotaSetting setting = {1, 2, 3, 4, 5, 6, 7, 8};
  EXPECT_EQ(Call<CReqSetChannelsQuotaInfo>({0, {1}, &setting}),
            "storageQuota.setChannelsQuotaInfo " +
                Line(R"({"QuotaInfo":[{"Channel":1,"RecordSize":2,"RecordBitRate":3,"SnapSize":4,"SnapBitRate":5,
                                   "RecordDays":6,"SnapDays":7,"SnapEveryDay":8}]})"));

  const auto quota = std::make_unique<CReqGetQuotaInfo>();
  // The empty first entry still takes up index 0, so the percentages of the second are found at
  // index 1.
  EXPECT_TRUE(Accepts(*quota, R"({"result":true,"params":{"CapacityFileType":[{},{"Enable":true,"Image":{"Percent":30},
      "Video":{"Percent":70}}],"QuotaCapactiyInfo":{"TotalQuotaSpace":1,"ConfigVideoQuotaSize":2,
      "ConfigPictureQuotaSize":3}}})"));
  const QuotaInfo& q = quota->m_stuOut;
  EXPECT_EQ(Values(q.FileTypeNum, q.FileTypes[1].Enable, q.FileTypes[1].ImagePercent, q.FileTypes[1].VideoPercent,
                   q.TotalQuotaSpace, q.ConfigVideoQuotaSize, q.ConfigPictureQuotaSize),
            "2 1 30 70 1 2 3");
}
