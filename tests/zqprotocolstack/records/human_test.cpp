/*
 * Reads a human in a crowd, where one HumanAttributes object of the JSON fills both
 * HumanAttributes and HumanAttributesEx.
 */
#include "zqprotocolstack/records/human.h"

#include "zqprotocolstack/records/check_record.h"

TEST(Human, InACrowd) {
  Parsed<CrowdHumanObject> r(R"({"ObjectID":4,"QueueDuration":5000000000,"HumanAttributes":{"CoatType":5,
      "CoatColor":"Darkorange","Center":[70000,20],"AgeSeg":35,"IsRelatedFace":true}})");
  EXPECT_EQ(Values(r->ObjectID, r->QueueDuration, r->FaceAttributes != nullptr), "4 5000000000 0");
  // Center.x wraps at 16 bits: 70000 - 65536 = 4464. CoatType 5 gives 0, but RawCoatType keeps the
  // number.
  EXPECT_EQ(Values(r->HumanAttributes->CoatType, r->HumanAttributes->RawCoatType, r->HumanAttributes->CoatColor,
                   r->HumanAttributes->Center.x, r->HumanAttributes->IsErrorDetect, r->HumanAttributes->HasBadge),
            "0 5 12 4464 -1 0");
  EXPECT_EQ(Values(r->HumanAttributesEx->AgeSeg, r->HumanAttributesEx->IsRelatedFace, r->HumanAttributesEx->Mask),
            "35 1 -1");
}
