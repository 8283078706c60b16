#include "zqprotocolstack/access/face_info_manager.h"

#include "zqprotocolstack/check_request.h"

TEST(FaceInfo, Search) {
  EXPECT_EQ(Call<CReqFaceInfoManagerStartFind>({}), "FaceInfoManager.startFind null\n");
  CReqFaceInfoManagerStartFind start;
  start.SetRequest({}, {{0, "u"}});
  EXPECT_EQ(Call(start), "FaceInfoManager.startFind " + Line(R"({"condition":{"UserID":"u"}})"));
  EXPECT_TRUE(Accepts(start, R"({"result":true,"params":{"token":1,"total":2}})"));
  EXPECT_EQ(Values(start.m_stuOut.token, start.m_stuOut.totalCount), "1 2");
  CReqFaceInfoManagerDoFind find;
  find.SetRequest({}, {{0, 20, 1}, 5});
  EXPECT_EQ(Call(find), "FaceInfoManager.doFind " + Line(R"({"token":5,"offset":20,"count":1})"));
  EXPECT_TRUE(
      Accepts(find, R"({"result":true,"params":{"info":[{"UserID":"u","MD5":["a"],"EigenMD5":["b","c"]},{}]}})"));
  const FaceInfoDigests& r = find.m_stuOut.info[0];
  EXPECT_EQ(Values(find.m_stuOut.infoNum, r.szUserID, r.nMD5Num, r.szMD5[0], r.nEigenMD5Num, r.szEigenMD5[1]),
            "1 u 1 a 2 c");
  EXPECT_NE(find.Deserialize(R"({"result":true,"params":{}})", 0), 0);
}

TEST(FaceInfo, Pictures) {
  EXPECT_EQ(Call<CReqFaceInfoManagerReturnUserPicture>({0, 1, "a", "b", {{}, {"abc", 3, {}}, {}}, 3, {}}),
            "FaceInfoManager.returnUserPicture " +
                Line(R"({"Result":1,"CitizenID":"a","UserID":"b","PhotoData":[null,"YWJj",null]})"));

  char bytes[] = "abc";
  const auto user = std::make_unique<FaceInfoOfUser>();
  std::strcpy(user->UserID, "u"), std::strcpy(user->info.FaceData[0], "text"),
      std::strcpy(user->info.FaceData[1], "ab");
  user->info.FaceDataNum = 2, user->info.FaceDataLen[1] = 2;
  user->info.PhotoDataNum = 1, user->info.PhotoDataLen[0] = 3, user->info.PhotoData[0] = bytes;
  user->info.HasValidDate = true, user->info.ValidDateStart = {2024, 1, 5, 3, 4, 5};
  user->info.HasValidCounts = true, user->info.ValidCounts = 7;
  Json::Value written;
  Write(written, *user);
  EXPECT_EQ(Json::Write(written), Line(R"({"UserID":"u","info":{"UserName":"","ValidDateStart":"20240105 030405",
      "ValidDateEnd":"00000000 000000","FaceData":["text","YWI="],"PhotoData":["YWJj"],"ValidCounts":7}})"));

  char photo[4] = {};
  const auto read = std::make_unique<FaceInfoRead>();
  read->PhotoDataRoom[0] = 4, read->PhotoData[0] = photo;
  Read(Tree(R"({"info":{"FaceData":["text"],"PhotoData":["YWJj"]}})"), *read);
  EXPECT_EQ(Values(read->FaceDataNum, read->FaceData[0], read->PhotoDataNum, read->PhotoDataLen[0], photo),
            "1 text 1 3 abc");
}

TEST(FaceInfo, Caps) {
  FaceInfoCaps r;
  Read(
      Tree(
          R"({"caps":{"RecognitionType":1,"RecognitionAlgorithm":2,"RecognitionVersion":3,"MaxFaces":4,"MaxPhotoSize":5,
      "MaxInsertRate":6,"IsSupportGetPhoto":true,"IsSupportMultiFace":true}})"),
      r);
  EXPECT_EQ(Values(r.RecognitionType, r.RecognitionAlgorithm, r.RecognitionVersion, r.MaxFaces, r.MaxPhotoSize,
                   r.MaxInsertRate, r.IsSupportGetPhoto, r.IsSupportFaceEigen, r.IsSupportMultiFace,
                   r.IsSupportOnlyImportFaceEigen),
            "1 2 3 4 5 6 1 0 1 0");
}
