/*
 * Checks that a breeding object keeps its category, box and weight, and that missing ImageData
 * gets index -1.
 */
#include "zqprotocolstack/records/breeding.h"

#include "zqprotocolstack/records/check_record.h"

TEST(Breeding, Object) {
  Parsed<BreedObjectInfo> pig(R"({"Category":"Pig","BoundingBox":[1,2,3],"ObjectWeight":90})");
  EXPECT_EQ(Values(pig->Category, pig->BoundingBox.left, pig->ObjectWeight, pig->ImageData.IndexInData), "1 0 90 -1");
}
