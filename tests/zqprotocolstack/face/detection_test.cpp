#include "zqprotocolstack/face/detection.h"

#include "zqprotocolstack/check_request.h"

TEST(FaceDetection, Pictures) {
  CReqDetectFace one;
  one.m_stuIn.value.Offset = 1;
  one.m_stuIn.value.Length = 2;
  one.m_stuIn.value.Width = 3;
  one.m_stuIn.value.Height = 4;
  EXPECT_EQ(Call(one), "faceRecognitionServer.detectFace " +
                           Line(R"({"imageinfo":{"Height":4,"Length":2,"Offset":1,"Width":3}})"));
  EXPECT_TRUE(Accepts(one, R"({"result":true,"params":{"imageinfo":[{"Offset":5,"Width":6,"Point":[7,8]},
                               {"Point":[7,8,9]}]}})"));
  const DetectedFace* faces = one.m_stuOut.items;
  EXPECT_EQ(Values(one.m_stuOut.count, faces[0].Offset, faces[0].Width, faces[0].stuPoint.y, faces[1].stuPoint.y),
            "2 5 6 8 8");

  const auto many = std::make_unique<CReqDetectMultiFace>();
  NET_IN_DETECT_MULTI_FACE& in = many->m_stuIn;
  in.imageinfoNum = in.imageinfoExNum = 1;
  in.imageinfo[0].BigID = 1;
  in.imageinfo[0].RegionNum = 1;
  in.imageinfo[0].Region[0] = {2, 3};
  in.imageinfoEx[0].BigID = 4;
  in.imageinfoEx[0].ProcessTypeNum = 1;
  in.imageinfoEx[0].ObjectType = 5;
  in.token = 6;
  in.HasImageInfoEx.value = 2;  // any number but 1 counts as false
  const std::string place = R"("Height":0,"Length":0,"Offset":0,"Width":0,"Region":[[2,3]])";
  EXPECT_EQ(Call(*many), "faceRecognitionServer.detectMultiFace " +
                             Line(R"({"DetectObjType":0,"token":6,"imageinfo":[{"BigID":1,)" + place + "}]}"));
  in.HasImageInfoEx = true;
  in.DetectObjType = -1;
  EXPECT_EQ(Call(*many), "faceRecognitionServer.detectMultiFace " +
                             Line(R"({"token":6,"imageinfo":[{"BigID":4,"ObjectType":5,"Path":"","ProcessType":[0],
                                      "RequestID":"","TargetType":0,)" +
                                  place + "}]}"));
}

TEST(FaceDetection, State) {
  CReqAttachDetectMultiFaceState attach;
  attach.SetRequestInfo({305, 7, 0});
  const std::string method = "faceRecognitionServer.attachDetectState ";
  EXPECT_EQ(Call(attach), method + Line(R"({"proc":7,"tokens":[0]})"));
  attach.m_stuIn.tokensNum = -1;
  EXPECT_EQ(Call(attach), method + Line(R"({"proc":7})"));

  const std::string notice = R"({"method":"client.notifyDetectFaceState","params":{"state":)";
  ASSERT_TRUE(Accepts(attach, notice + R"({"Progress":50,"token":3,"CurrentCount":{"RequestID":"r","BigPicID":4,
      "errCode":3,"SmallPicIDs":[5,6],"ObjectTypes":[1,9],"SmallPos":[{"rect":[1,2,3,65540]},{"rect":[1,2,3]}],
      "Feature":["abc"],"Face":[{"Age":30}],"Human":[{"Age":31}],"TrafficCar":[{"PlateNumber":"P"}],
      "ImageInfo":[{"Offset":7,"Length":8}]}}}})"));
  const auto& [state, ex] = *attach.m_stuNotice.record;
  EXPECT_EQ(Values(state.Progress, state.BigPicID, state.errCode, state.SmallPicNum, state.SmallPics[0].ObjectType,
                   state.SmallPics[1].ObjectType, state.SmallPics[0].SmallPos.bottom, state.SmallPics[1].SmallPos.top),
            "50 4 -1 2 1 -1 65540 0");
  const NET_DETECT_FACE_FEATURE& feature = ex.Features[0];
  EXPECT_EQ(Values(ex.token, ex.RequestID, ex.SmallPics[1].SmallPicID, ex.FeatureNum, feature.Feature,
                   feature.FeatureLength, feature.Face.Age, feature.Human.Age, feature.TrafficCar.PlateNumber,
                   feature.ObjectType, feature.rect[3], ex.ImageInfoNum, ex.ImageInfo[0].Length),
            "3 r 6 1 abc 3 30 31 P 1 4 1 8");

  CDetachDetectMultiFaceState detach;
  const uint32_t tokens[12] = {1, 2};
  detach.m_stuIn.proc = 7;
  detach.SetTokens(tokens, 12);
  EXPECT_EQ(Call(detach),
            "faceRecognitionServer.detachDetectState " + Line(R"({"proc":7,"tokens":[1,2,0,0,0,0,0,0,0,0]})"));
}
