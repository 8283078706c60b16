#include "zqprotocolstack/storage/file_transfer_jobs.h"

#include "zqprotocolstack/check_request.h"

TEST(FileTransferJobs, Jobs) {
  const auto written = [](const auto& r) {
    Json::Value v;
    Write(v, r);
    return Json::Write(v);
  };
  NET_FACE_LIB_DOWNLOAD_TASK_ITEM item = {.URLListNum = 1, .URLList = {"u"}, .Role = 1};
  NET_FACE_LIB_DOWNLOAD_TASK faces = {.FaceLibVersion = "v", .PacketTotal = 2, .PacketIndex = 3, .GroupID = "g"};
  EXPECT_EQ(written(faces),
            Line(R"({"FaceLibVersion":"v","GroupID":"g","PacketIndex":3,"PacketTotal":2,"TaskInfo":[]})"));
  faces.TaskInfo = &item;
  faces.TaskInfoNum = 1;
  EXPECT_TRUE(Has(Tree(written(faces)), R"({"TaskInfo":[{"CardNo":"","FaceUUID":"","ID":"","Role":0,"URLList":["u"],
                                            "UserName":""}]})"));
  EXPECT_EQ(
      written(NET_FTP_SERVER_LIST{.FTPServersNum = 2, .FTPServers = {{.Port = 21}, {.Protocol = 1, .Directory = "d"}}}),
      Line(R"({"FTPServers":[{"IP":"","Password":"","Port":21,"Protocol":"ftps","Timeout":0,"UserName":""},
                {"Directory":"d","IP":"","Password":"","Port":0,"Protocol":"","Timeout":0,"UserName":""}]})"));
  NET_FILE_UPLOAD_TASK_ITEM file = {.TaskId = 5};
  EXPECT_EQ(written(NET_FILE_UPLOAD_TASK{.DelayTime = 4, .TaskInfo = &file, .TaskInfoNum = 1}),
            Line(R"({"DelayTime":4,"PacketIndex":0,"PacketTotal":0,"TaskInfo":[{"TaskId":5}]})"));

  const auto library = std::make_unique<NET_FACE_LIB_INFO>();
  Read(Tree(R"({"Info":{"FaceLibVersion":"v","GroupID":"g","FaceLibInfoEx":)" +
            ListOf(10, R"({"TotalDownloadCount":3})") + "}}"),
       *library);
  EXPECT_EQ(Values(library->FaceLibVersion, library->GroupID, library->FaceLibInfoExNum,
                   library->FaceLibInfoEx[7].TotalDownloadCount),
            "v g 8 3");
}
