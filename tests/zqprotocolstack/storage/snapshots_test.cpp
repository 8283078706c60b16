/*
 * Checks snapshot capabilities, upload acknowledgements, snapshots taken from a recording, and
 * task lists. The first three go through request objects, while the filter and task list are
 * written straight into a JSON tree with Write. The cases concentrate on what happens to fields
 * that are absent, empty or too long.
 */
#include "zqprotocolstack/storage/snapshots.h"

#include "zqprotocolstack/check_request.h"

TEST(Snapshots, Caps) {
  CReqSnapManagerGetCaps get;
  EXPECT_TRUE(Accepts(get, R"({"result":true,"params":{"caps":{"SupportSnapSchedule":true,"SupportFtpUpNoplate":true,
      "ManualSnapshot":{"DeviceSnapshot":true},"TransferOffline":{"Enable":true,"MaxOfflines":9},
      "SupportEncryptNotify":{"Enable":true,"AlgorithmList":)" +
                               ListOf(9, R"("SM4-OFB","sm4-ofb")") + "}}}}"));
  const SnapCaps& r = get.m_stuOut;
  // Eighteen algorithm names arrive and eight are kept. Names match by exact case: "SM4-OFB" is 3
  // and its lower-case twin is 0. Switches missing from the reply, such as SupportFtpPathMode,
  // read as 0.
  EXPECT_EQ(
      Values(r.SupportSnapSchedule, r.SupportFtpPathMode, r.SupportFtpUpNoplate, r.SupportPicLocalURL, r.DeviceSnapshot,
             r.TransferOffline, r.MaxOfflines, r.EncryptNotify, r.AlgorithmNum, r.AlgorithmList[0], r.AlgorithmList[1]),
      "1 0 1 0 1 1 9 1 8 3 0");
  CReqGetCustomInfoCaps custom;
  EXPECT_TRUE(Accepts(custom, R"({"result":true,"params":{"SupportXRaySubscribeRule":true}})"));
  EXPECT_TRUE(custom.m_stuOut.SupportXRaySubscribeRule);
}

TEST(Snapshots, Upload) {
  CReqSnapManagerConfirmUpload confirm;
  int length = 0;
  // There is no request to build until a file has been given.
  EXPECT_FALSE(confirm.Serialize(&length));
  // The result value 5 is sent as true, so here a nonzero number counts as success.
  UploadConfirm file = {0, "f", {5}};
  confirm.SetRequest({}, {&file});
  EXPECT_EQ(Call(confirm), "snapManager.confirmUpload " + Line(R"({"result":true,"filePath":"f"})"));
  // An empty ClientIP is still sent, but an empty IPv6 is left out. The second picture number
  // exceeds the signed 32-bit range and must not turn negative.
  EXPECT_EQ(Call<CReqSnapManagerAckUpload>({{{1, 4000000000}, "c", "", "u", ""}, {1}}),
            "snapManager.ackUpload " +
                Line(R"({"result":true,"PicID":[1,4000000000],"ClientID":"c","ClientIP":"","EventUUID":"u"})"));
  EXPECT_EQ(Call<CReqSnapManagerAckUpload>({{{1, 2}, "c", "i", "u", "::1"}, {0}}),
            "snapManager.ackUpload " +
                Line(R"({"result":false,"PicID":[1,2],"ClientID":"c","ClientIP":"i","EventUUID":"u","IPv6":"::1"})"));
  EXPECT_EQ(Call<CReqSnapManagerStoragePicture>({0, 4, {1}}),
            "snapManager.storagePicture " + Line(R"({"channel":4,"storageWholePic":true})"));
}

TEST(Snapshots, FromRecord) {
  CReqSnapManagerSnapFromRecord snap;
  // The stream type 3 is filled in from the start but stays out of the request until HasStreamType
  // is set below.
  snap.SetRequest({}, {0, 4, {2024, 1, 5, 3, 4, 5}, 1, 2, 3, {0}});
  EXPECT_EQ(Call(snap),
            "snapManager.snapfromRec " + Line(R"({"Channel":4,"Time":"2024-01-05 03:04:05","Type":1,"Size":2})"));
  snap.m_stuIn.HasStreamType = true;
  EXPECT_TRUE(Has(Tree(Sent(snap)), R"({"params":{"StreamType":3}})"));
  EXPECT_TRUE(Accepts(snap, R"({"result":true,"params":{"Time":"2024-01-05 03:04:06","ImageSize":9}})"));
  EXPECT_EQ(Values(snap.m_stuOut.Time.Second, snap.m_stuOut.ImageSize), "6 9");
}

TEST(Snapshots, Tasks) {
  Json::Value filter, tasks;
  Write(filter, SnapFilter{0, 1, "i", {2024, 1, 5, 3, 4, 5}, {2024, 1, 6, 3, 4, 5}});
  EXPECT_EQ(Json::Write(filter), Line(R"({"filter":{"TargetType":"FTPServer","ClientIP":"i",
      "StartTime":"2024-01-05 03:04:05","EndTime":"2024-01-06 03:04:05"}})"));
  SnapTaskInfo task = {"c", "i", 80, "u", "p", "r", "l", 1, 2, 3, {}};
  // The list holds a count and a pointer to the caller's task, so the task must outlive the write.
  Write(tasks, SnapTaskList{0, 1, &task});
  EXPECT_EQ(Json::Write(tasks), Line(R"({"Task":{"InfoList":[{"CameraID":"c","RemoteStream":{"IP":"i","Port":80,
      "UserName":"u","Password":"p","Protocol":"r","Url":"l"},"SnapParam":{"Width":1,"Height":2,"format":3}}]}})"));
}
