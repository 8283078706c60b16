#include "zqprotocolstack/access/faces.h"

#include "zqprotocolstack/check_request.h"

TEST(AccessFaces, Batches) {
  char photo[8] = "photo", eigen[8] = "eigen", extension[8] = "abc";
  const auto face = std::make_unique<ACS_FACE_RECORD>();
  *face = {.szUserID = "u",
           .nFaceDataNum = 1,
           .szFaceData = {"abc"},
           .nFaceDataLen = {3},
           .nPhotoNum = 1,
           .nPhotoLen = {5},
           .pszPhotoData = {photo},
           .nFaceDataExLen = {2},
           .pFaceDataEx = {extension},
           .nEigenDataNum = 1,
           .nEigenDataLen = {5},
           .pszEigenData = {eigen}};
  CReqFaceService_Insert insert;
  insert.SetRequest({}, {0, 1, face.get()});
  const auto expected = [](const char* data) {
    return "AccessFace.insertMulti " + Line(R"({"FaceList":[{"UserID":"u","FaceData":[")" + std::string(data) +
                                            R"("],"PhotoData":["cGhvdG8="],"EigenData":["ZWlnZW4="]}]})");
  };
  EXPECT_EQ(Call(insert), expected("YWJj"));
  face->bFaceDataEx = true;
  EXPECT_EQ(Call(insert), expected("YWI="));
  int length = 0;
  for (int32_t* wrong : {&face->nFaceDataExLen[0], &face->nPhotoLen[0], &face->nEigenDataLen[0]}) {
    const int32_t kept = std::exchange(*wrong, 0);
    EXPECT_FALSE(insert.Serialize(&length));
    *wrong = kept;
  }
  face->bFaceDataEx = false, face->nFaceDataLen[0] = 2049;
  EXPECT_FALSE(insert.Serialize(&length));
}

TEST(AccessFaces, List) {
  char photo[8] = {}, extension[8] = {};
  std::vector<ACS_FACE_RECORD> faces(2);
  int32_t codes[2] = {9, 9};
  faces[0].pszPhotoData[0] = photo, faces[0].nPhotoRoom[0] = 8;
  faces[0].pFaceDataEx[1] = extension, faces[0].nFaceDataExRoom[1] = 8;
  CReqFaceService_Get get;
  get.SetRequest({}, {0, 1, {"u"}}, {0, 2, faces.data(), codes});
  const std::string face = R"([{"UserID":"u","FaceData":)" + ListOf(25, R"("YWJj")") +
                           R"(,"PhotoData":["cGhvdG8="],"UpdateTime":1704423845}])";
  EXPECT_TRUE(Accepts(get, R"({"result":true,"params":{"FaceDataList":)" + face + "}}"));
  const ACS_FACE_RECORD& r = faces[0];
  EXPECT_EQ(Values(r.szUserIDEx, r.nFaceDataNum, r.szFaceData[19], r.nFaceDataLen[19], r.bFaceDataEx, extension,
                   r.nFaceDataExLen[1], r.nPhotoNum, photo, r.nPhotoLen[0], r.stuUpdateTime.Day),
            "u 20 abc 3 0 abc 3 1 photo 5 5");
  CReqFaceService_Insert insert;  // some buffers in pFaceDataEx are null: so szFaceData is sent
  insert.SetRequest({}, {0, 1, faces.data()});
  EXPECT_EQ(Tree(Sent(insert))["params"]["FaceList"][0]["FaceData"].size(), 20u);
  get.Deserialize((R"({"result":false,"error":{"detail":{"FailCodes":[1],"FaceDataList":)" + face + "}}}").c_str(), 0);
  EXPECT_EQ(codes[0], 1);
  char large[3000] = {};
  faces[0].pFaceDataEx[0] = large, faces[0].nFaceDataExRoom[0] = 3000;
  EXPECT_TRUE(Accepts(
      get, R"({"result":true,"params":{"FaceDataList":[{"FaceData":[")" + std::string(4000, 'A') + R"("]}]}})"));
  EXPECT_EQ(Values(r.bFaceDataEx, r.nFaceDataExLen[0]), "1 3000");
  faces[0].nPhotoRoom[0] = 4;  // too small
  EXPECT_EQ(get.Deserialize((R"({"result":true,"params":{"FaceDataList":)" + face + "}}").c_str(), 0),
            ERR_DATA_INVALID);
}

TEST(AccessFaces, Search) {
  EXPECT_EQ(Call<CReqFaceInfoServiceStartFind>({}), "AccessFace.startFind null\n");
  EXPECT_EQ(Call<CReqFaceInfoServiceStartFind>({{0, "u"}}),
            "AccessFace.startFind " + Line(R"({"Condition":{"UserID":"u"}})"));
  CReqFaceInfoServiceDoFind find;
  find.SetRequest({}, {{0, 0, 1}, 5});
  EXPECT_TRUE(
      Accepts(find, R"({"result":true,"params":{"Info":[{"UserID":"u","MD5":)" + ListOf(7, R"("m")") + "},{}]}}"));
  EXPECT_EQ(Values(find.m_stuOut.nRetNum, find.m_stuOut.pstuInfo[0].szUserID, find.m_stuOut.pstuInfo[0].nMD5Num,
                   find.m_stuOut.pstuInfo[0].szMD5[4]),
            "1 u 5 m");
  CReqFaceService_Clear clear;
  EXPECT_EQ(clear.Deserialize(R"({"result":true})", 0), 0);
  EXPECT_EQ(clear.Deserialize("{}", 0), ERR_DATA_INVALID);
}
