/*
 * Reads one face recognition record with more candidates than it can hold, and checks what becomes
 * of odd values, missing parts and overlong text.
 */
#include "zqprotocolstack/records/face_recognition.h"

#include "zqprotocolstack/records/check_record.h"

TEST(FaceRecognition, Record) {
  const std::string person = R"({"Person":{"Name":"Ada","Comment":"c","GroupID":"g","FeatureValue":")" +
                             std::string(200, 'f') + R"("},"Similarity":90})";
  Parsed<FaceRecognitionRecord> r(R"({"EventID":5,"Object":{"ObjectID":6},"IsGlobalScene":true,
      "Face":{"Sex":"Woman","Age":30.5,"Feature":["Smile"],"Mask":0,"Beard":3,"Glass":5},"Candidates":)" +
                                  ListOf(60, person) + "}");
  EXPECT_EQ(Values(r->EventID, r->Object.ObjectID, r->IsGlobalScene, r->ImageInfo.IndexInData), "5 6 1 -1");
  // Age 30.5 is not taken and gives -1. Mask 0 is stored as 1, while Beard 3 and Glass 5 give 0.
  EXPECT_EQ(Values(r->Face.Sex, r->Face.Age, r->Face.FeatureNum, r->Face.Feature[0], r->Face.Mask, r->Face.Beard,
                   r->Face.Glass, r->Face.FaceQuality),
            "2 -1 1 2 1 0 0 -1");
  // Of 60 candidates 50 are kept, so index 49 is the last.
  const FaceCandidate& last = r->Candidates[49];
  EXPECT_EQ(Values(r->CandidatesNum, last.bySimilarity, last.stPersonInfo.pszComment, last.stPersonInfo.pszGroupID,
                   std::strlen(last.stPersonInfo.pszFeatureValue)),
            "50 90 c g 127");
}
