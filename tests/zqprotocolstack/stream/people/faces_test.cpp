/*
 * Checks that face events turn their JSON lists into arrays with counts, and that members of
 * nested objects such as FaceBoxColor and info are lifted into the structure itself.
 */
#include "zqprotocolstack/stream/people/faces.h"

#include "zqprotocolstack/stream/check_stream.h"

TEST(StreamFaces, Lists) {
  const auto faces =
      Structure<FaceDetection>("FaceDetection", R"("Faces":[{},{"Angle":[1,2,3],"AngleRange":[[4,5],[6,7]]}])");
  // The first face sends no Angle, so its entries hold 999 rather than 0.
  EXPECT_EQ(Values(faces.FacesNum, faces.Faces[0].Angle[2], faces.Faces[1].Angle[2], faces.Faces[1].AngleRange[1][1]),
            "2 999 3 7");
  const auto work =
      Large<FaceFeatureAbstract>("FaceFeatureAbstract", R"("Infos":[{"Errcode":30},{"State":"Process"}])");
  // Errcode 30 reads as 1 and a missing one as 0.
  EXPECT_EQ(Values(work->Infos[0].Errcode, work->Infos[1].Errcode, work->Infos[1].State), "1 0 3");
  const auto box = Structure<FaceRecognition>("FaceRecognition", R"("FaceBoxColor":{"FaceID":3,"Color":[1,2,3,4]})");
  EXPECT_EQ(Values(box.FaceID, box.Color.alpha), "3 4");
  const auto library = Large<ExperienceFeatureAbstract>("ExperienceFeatureAbstract", R"("info":{"GroupID":"g",
      "FailedPicDetails":[{"ErrCode":3}],"SuccessPicDetails":[{},{"BigID":"b"}]})");
  EXPECT_EQ(Values(library->GroupID, library->FailedPicDetails[0].ErrCode, library->SuccessPicDetailsNum,
                   library->SuccessPicDetails[1].BigID),
            "g 3 2 b");
}
