/*
 * Reads several small object records and checks their codes, colours and points.
 */
#include "zqprotocolstack/records/small_objects.h"

#include "zqprotocolstack/records/check_record.h"

TEST(SmallObjects, All) {
  Parsed<ObjectTrackFrame> frame(R"({"Action":"Merge","MainColor":[1,2],"Image":{"Width":640}})");
  // Two numbers are enough for a MainColor: HasMainColor is 1 and the third stays 0. Width comes
  // from inside Image.
  EXPECT_EQ(Values(frame->Action, frame->HasMainColor, frame->MainColor[1], frame->MainColor[2], frame->Width,
                   frame->CurrentTimeStamp.Year),
            "7 1 2 0 640 0");
  Parsed<AnimalObject> animal(R"({"Category":"Dog"})");
  EXPECT_EQ(Values(animal->Category, animal->ImageData.IndexInData), "3 -1");
  Parsed<ObjectCenterType> center(R"({"ObjectType":"HumanFace","Center":[-1,5]})");
  EXPECT_EQ(Values(center->ObjectType, center->Center.x), "6 -1");
  Parsed<BelongBoxInfo> box("{\"BelongBox\":" + ListOf(6, "[7,8]") + ",\"BoxInfo\":\"b\",\"Point\":[1,2]}");
  EXPECT_EQ(Values(box->BelongBox[3].y, box->BoxInfo, box->Point.y), "8 b 2");
  Parsed<TrackObjectAction> track(R"({"Action":"merge","BoundingBox":[1,2,3,4]})");
  // This record does not take "merge" in lower case, so Action is 0, though the box is still read.
  EXPECT_EQ(Values(track->Action, track->BoundingBox.right), "0 3");
}
