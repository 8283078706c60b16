#include "zqprotocolstack/storage/cloud_upload.h"

#include "zqprotocolstack/check_request.h"
#include "zqprotocolstack/records/check_record.h"

TEST(CloudUpload, Files) {
  const std::string target = R"("accessKeyId":"i","accessKeySecret":"s","bucketName":"b","fileKey":"k","endpoint":"e")";
  EXPECT_EQ(Call<CReqCloudUploadPicture>({0, 1, 2, 3, "f", "i", "s", "b", "k", "e", 4, {}}),
            "CloudUpload.UploadPicture " +
                Line(R"({"channel":1,"serverType":2,"type":3,"fileName":"f","fileLength":4,)" + target + "}"));
  EXPECT_EQ(
      Call<CReqCloudUploadVideo>({0, 1, 2, 3, 4, "i", "s", "b", "k", "e"}),
      "CloudUpload.UploadVideo " + Line(R"({"channel":1,"serverType":2,"action":3,"strategy":4,)" + target + "}"));
  CReqCloudUploadPicture upload;
  EXPECT_TRUE(Accepts(upload, R"({"result":true,"params":{"fileName":"f","url":"u"}})"));
  EXPECT_EQ(Values(upload.m_stuOut.dwSize, upload.m_stuOut.fileName, upload.m_stuOut.url), "2312 f u");
  EXPECT_EQ(upload.Deserialize(R"({"result":false,"params":{"url":"v"}})", 0), ERR_DATA_INVALID);
  EXPECT_EQ(Values(upload.m_stuOut.fileName, upload.m_stuOut.url), " v");
}

TEST(CloudUpload, States) {
  CReqCloudUploadState attach;
  attach.SetRequestInfo({5, 3, 0});
  EXPECT_EQ(Call(attach), "CloudUpload.attachState " + Line(R"({"proc":3})"));
  const struct {
    const char *params, *read;
  } cases[] = {
      {R"({"snapPicInfo":{"fileName":"f","state":true,"url":"u"}})", "f 1 u  0 0 0 0"},
      {R"({"videoInfo":{"fileName":"g","channel":3,"startTime":"2024-01-05 03:04:05","endTime":"2025-01-05 03:04:05",
                        "state":true}})",
       " 0  g 3 2024 2025 1"},
      {R"({"snapPicInfo":{"state":0,"url":1},"videoInfo":{"startTime":7,"state":"no"}})", " 0   0 0 0 0"},
  };
  const CloudUploadStateInfo::Picture& p = attach.m_stuNotice.snapPicInfo;
  const CloudUploadStateInfo::Video& v = attach.m_stuNotice.videoInfo;
  for (const auto& c : cases) {
    const std::string notice = R"({"method":"client.notifyCloudUploadState","params":)";
    EXPECT_EQ(attach.Deserialize((notice + c.params + "}").c_str(), 0), 0);
    EXPECT_EQ(Values(p.fileName, p.state, p.url, v.fileName, v.channel, v.startTime.Year, v.endTime.Year, v.state),
              c.read)
        << c.params;
  }
}

TEST(CloudUpload, Records) {
  CloudUploadCaps caps = {};
  Read(Tree(R"({"caps":{"SupportAsyncUpload":true}})"), caps);
  Read(Tree(R"({"caps":{"SupportAsyncUpload":0}})"), caps);
  EXPECT_TRUE(caps.SupportAsyncUpload);
  EXPECT_EQ(Written(CloudUploadProcInput{0, -3}), Line(R"({"proc":-3})"));
}
