#include "zqprotocolstack/files/file_manager.h"

#include <cstdio>
#include <fstream>

#include "zqprotocolstack/check_request.h"
#include "zqprotocolstack/files/file_list.h"

static const std::string Service = "FileManager.";
template <class Request> static bool IsSent(const decltype(Request::m_stuIn)& in) {
  Request request;
  request.SetRequest({}, in);
  int length;
  return bool(std::unique_ptr<char[]>(request.Serialize(&length)));
}

TEST(FileManager, Changes) {
  EXPECT_EQ(Call<CReqFileManagerCreate>({"d"}), Service + "createDirectory " + Line(R"({"name":"d"})"));
  const char* names[] = {"a", "b"};
  CReqFileManagerRemove remove;
  remove.SetRequest({}, {names, 2});
  names[0] = "c";
  EXPECT_EQ(Call(remove), Service + "removeFiles " + Line(R"({"fileName":["a","b"]})"));
  int length;
  remove.SetRequest({}, {names, 0});
  EXPECT_EQ(remove.Serialize(&length), nullptr);
  EXPECT_EQ(Call<CReqFileManagerRename>({"a", "b"}), Service + "rename " + Line(R"({"oldName":"a","newName":"b"})"));
  EXPECT_FALSE(IsSent<CReqFileManagerRename>({"a", ""}) || IsSent<CReqFileManagerCreate>({}) ||
               IsSent<CReqFileManagerUpload>({}) || IsSent<CReqFileManagerDownloadPiece>({}));
  for (const auto& [action, name] : {std::pair(1, "Mark"), {2, ""}})
    EXPECT_EQ(Call<CReqFileManagerSetAttribute>({84, 1, 2, 3, action, "v"}),
              Service + "setAttribute " +
                  Line(R"({"file":{"Disk":1,"Partition":2,"Cluster":3},"property":{"Value":"v",
                  "Action":")" +
                       std::string(name) + "\"}}"));

  CRemoveMediaFilesInfo media;
  const auto in = std::make_unique<RemoveMediaFilesInput>();
  in->fileInfoNum = 300;
  in->fileInfo[0] = {"f", 1, 2, {3, 4}, {}};
  media.SetRequest({}, *in);
  const Json::Value params = Tree(Sent(media))["params"];
  EXPECT_EQ(Values(params["fileInfo"].size(), Json::Write(params["fileInfo"][0])),
            "256 " + Line(R"({"fileName":"f","picId":1,"channels":[3,4]})"));
  EXPECT_TRUE(Accepts(
      media, R"({"result":true,"params":{"beingStoredVideo":)" + ListOf(200, R"({"videoFileName":"v"})") + "}}"));
  EXPECT_EQ(Values(media.m_stuOut.beingStoredVideoNum, media.m_stuOut.beingStoredVideo[127]), "128 v");
}

TEST(FileManager, Download) {
  const std::string path = testing::TempDir() + "quorin_download";
  const auto receive = [](CReqFileManagerDownload& request, int told, const std::string& content) {
    std::string reply = R"({"result":true,"params":{"fileLength":)" + std::to_string(told) + "}}";
    reply += '\0' + content + '\0';
    return request.Deserialize(reply.c_str(), int(reply.size()));
  };
  CReqFileManagerDownload request;
  char buffer[4] = "";
  request.SetRequest({}, {"f", path.c_str()}, {24, 4, buffer, 0});
  EXPECT_EQ(Call(request), Service + "downloadFile " + Line(R"({"fileName":"f"})"));
  EXPECT_EQ(receive(request, 3, "abc"), 0);
  EXPECT_EQ(Values(buffer, request.m_stuFile.dwRetFileLen), "abc 3");
  EXPECT_EQ(receive(request, 5, "abcde"), ERR_BUFFER_TOO_SMALL);
  EXPECT_EQ(request.m_stuFile.dwRetFileLen, 5u);

  request.m_stuFile.pstFileBuf = nullptr;
  const auto written = [&] { return std::string(std::istreambuf_iterator<char>(std::ifstream(path).rdbuf()), {}); };
  EXPECT_EQ(receive(request, 3, "abc"), 0);
  EXPECT_EQ(receive(request, 10, "abcd"), ERR_DATA_INVALID);  // leaves the file
  EXPECT_EQ(receive(request, -1, "abcd"), ERR_DATA_INVALID);
  EXPECT_EQ(written(), "abc");
  EXPECT_EQ(receive(request, 0, ""), 0);
  EXPECT_EQ(written(), "");
  std::remove(path.c_str());
  request.m_stuIn.localPath = "/nowhere/file";
  EXPECT_EQ(receive(request, 3, "abc"), ERR_FILE);
  EXPECT_EQ(request.Deserialize(R"({"result":false,"error":{"code":268632064}})", 50), ERR_DATA_INVALID);

  CReqFileManagerDownloadPiece piece;
  piece.SetRequest({}, {272, "f", 1, 2});
  EXPECT_EQ(Call(piece), Service + "downloadPiece " + Line(R"({"fileName":"f","offset":1,"needLength":2})"));
  EXPECT_TRUE(Accepts(piece, R"({"result":true,"params":{"fileLength":9,"packetLength":2}})"));
  EXPECT_EQ(Values(piece.m_stuOut.fileLength, piece.m_stuOut.packetLength), "9 2");
}

TEST(FileManager, Upload) {
  EXPECT_EQ(Call<CReqFileManagerUpload>({"f", 0, 9, "", 2}),
            Service + "uploadFile " + Line(R"({"fileName":"f","fileLength":9,"Path":"","Status":"Uploading"})"));
  EXPECT_EQ(Call<CReqFileManagerUpload>({"f", 0, 9, nullptr, 4}),
            Service + "uploadFile " + Line(R"({"fileName":"f","fileLength":9})"));
  ReqFileManagerPreUpload before;
  before.SetRequest({}, {"p", 9});
  EXPECT_EQ(Call(before), Service + "preUploadFile " + Line(R"({"filePath":"p","fileLength":9})"));
  EXPECT_TRUE(Accepts(before, R"({"result":true,"params":{"Continue2Upload":true,"Details":{"Reason":8}}})"));
  EXPECT_EQ(Values(before.m_stuOut.Continue2Upload, before.m_stuOut.Reason), "1 8");
  CReqGetUploadPath path;
  path.SetRequest({}, {132, "n"});
  EXPECT_EQ(Call(path), Service + "getUploadPath " + Line(R"({"inName":"n"})"));
  EXPECT_TRUE(Accepts(path, R"({"result":true,"params":{"uploadName":"u","filePath":"p"}})"));
  EXPECT_EQ(Values(path.m_stuOut.uploadName, path.m_stuOut.filePath), "u p");
  EXPECT_EQ(Call<CReqAddDelayUploadClient>({40, "u"}), Service + "addDelayUploadClient " + Line(R"({"UUID":"u"})"));
  UploadTaskState state = {.Progress = 1, .UniqueID = "u", .FilePath = "p", .State = 4, .errorCode = 5};
  Json::Value written;
  Write(written, state);
  EXPECT_EQ(Json::Write(written),
            Line(R"({"FilePath":"p","UniqueID":"u","Progress":1,"State":"Failed","errorCode":5})"));
}

TEST(FileManager, Details) {
  CGetExFileInfoByPath info;
  info.SetRequest({}, {260, "p"});
  EXPECT_EQ(Call(info), Service + "getExFileInfoByPath " + Line(R"({"path":"p"})"));
  EXPECT_TRUE(
      Accepts(info, R"({"result":true,"params":{"fileInfos":{"state":"Paused","startTime":"2024-01-02 03:04:05.6",
      "endTime":"2024-01-02 03:04:06.7","progress":1,"currentSlice":2,"fileLength":5000000000,"reason":3}}})"));
  const ExFileInfo& r = info.m_stuOut;
  EXPECT_EQ(
      Values(r.state, r.startTime.Millisecond, r.endTime.Second, r.progress, r.currentSlice, r.fileLength, r.reason),
      "2 6 6 1 2 5000000000 3");
  CFileManagerMediaFileInfo media;
  media.SetRequest({}, {648, 0, "p"});
  EXPECT_EQ(Call(media), Service + "getMediaFileInfo " + Line(R"({"filePath":"p"})"));
  EXPECT_TRUE(Accepts(media, R"({"result":true,"params":{"fileInfo":{"Duration":7}}})"));
  EXPECT_EQ(media.m_stuOut.Duration, 7u);
}

TEST(FileList, AtOnce) {
  struct Case {
    tagZQ_IN_LIST_REMOTE_FILE in;
    const char *call, *params, *reply, *second;
  };
  const Case cases[] = {
      {{24, "d", {0}, 0},
       "list ",
       R"({"path":"d"})",
       R"({"elementInfo":[{"type":"file"},{"type":"File","file":{"Size":5000000000.9,
           "FileType":"t","path":"p","CreateTime":"2024-01-02 03:04:05","ModifyTime":"2024-01-02 03:04:06"}},
           {"type":"Directory","directory":{"path":"q"}}]})",
       "0 p 5 6 5000000000 t"},
      {{24, "d", {1}, 0},
       "getFileNames ",
       R"({"directory":"d"})",
       R"({"fileInfo":[{},{"fileName":"p"},{}]})",
       "0 p 0 0 0 "},
      {{24, nullptr, {0}, 1},
       "listCondition ",
       R"({"condition":"Voice"})",
       R"({"fileList":["a","p","b"]})",
       "0 p 0 0 0 "},
  };
  for (const Case& c : cases) {
    const std::unique_ptr<CReqResRemoteFile> list(CreateRemoteFileListRequest(c.in));
    list->m_stuIn = c.in;
    EXPECT_EQ(Call(*list), Service + c.call + Line(c.params));
    const std::string reply = R"({"result":true,"params":)" + std::string(c.reply) + "}";
    EXPECT_EQ(list->Deserialize(reply.c_str(), 0), 0);
    EXPECT_EQ(list->m_stuOut.nRetFileCount, 0);  // there is no room yet
    list->SetMaxFileCount(2);
    EXPECT_TRUE(Accepts(*list, reply));
    list->SetMaxFileCount(2);
    EXPECT_EQ(list->Deserialize(reply.c_str(), 0), 0);
    const RemoteFileEntry& r = list->m_stuOut.pstuFiles[1];
    EXPECT_EQ(Values(r.type, r.path, r.CreateTime.Second, r.ModifyTime.Second, r.Size, r.FileType), c.second);
    EXPECT_EQ(list->m_stuOut.nRetFileCount, 2);
  }
  EXPECT_EQ(CreateRemoteFileListRequest({24, "d", {0}, 2}), nullptr);
  CFileManagerList list;
  int length;
  EXPECT_EQ(list.Serialize(&length), nullptr);
}

TEST(FileList, Pages) {
  CFileManagerStartList start;
  start.SetRequest({}, {608, 0, "p"});
  EXPECT_EQ(Call(start), Service + "startList " + Line(R"({"path":"p"})"));
  EXPECT_TRUE(Accepts(start, R"({"result":true,"params":{"token":7}})"));
  EXPECT_EQ(start.m_stuOut.value, 7u);

  CFileManagerDoList next;
  next.SetRequest({}, {0, 2, 7});
  EXPECT_EQ(Call(next), Service + "doList " + Line(R"({"token":7,"count":2})"));
  const std::string page =
      R"({"result":true,"params":{"elementInfo":[{"type":"File","file":{"path":"p","Size":5000000000,
      "FileType":"t","CreateTime":"2024-01-02 03:04:05","ModifyTime":"2024-01-02 03:04:06"}},{"type":"Directory",
      "directory":{"path":"q","CreateTime":"2024-01-02 03:04:07"}},{}]}})";
  EXPECT_TRUE(Accepts(next, page));
  next.m_lstElements.clear();
  for (int i = 0; i < 2; ++i) EXPECT_EQ(next.Deserialize(page.c_str(), 0), 0);
  ASSERT_EQ(next.m_lstElements.size(), 4u);
  const ListedElement &file = next.m_lstElements[2], &directory = next.m_lstElements[3];
  EXPECT_EQ(Values(file.type, file.file.path, file.file.Size, file.file.FileType, file.file.CreateTime.Second,
                   file.file.ModifyTime.Second, directory.type, directory.directory.path,
                   directory.directory.CreateTime.Second),
            "1 p 5000000000 t 5 6 2 q 7");

  const auto all = std::make_unique<CReqGetFileList>();
  EXPECT_EQ(Call(*all), Service + "getFileList " + Line("null"));
  all->SetRequest({}, {1288, 0, "p"});
  EXPECT_EQ(Call(*all), Service + "getFileList " + Line(R"({"Condition":{"Path":"p"}})"));
  EXPECT_TRUE(Accepts(*all, R"({"result":true,"params":{"FileList":)" +
                                ListOf(1030, R"({"Name":"n","Duration":"d","ID":7,
      "Status":"s","FileType":"f","Size":"1"})") +
                                "}}"));
  const FileListEntry& last = all->m_stuOut.FileList[1023];
  EXPECT_EQ(Values(all->m_stuOut.FileListNum, last.Name, last.Duration, last.Status, last.FileType, last.ID, last.Size),
            "1024 n d s f 7 1");
}
