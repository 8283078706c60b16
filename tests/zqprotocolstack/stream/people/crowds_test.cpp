/*
 * Feeds JSON fragments of people-counting events through the shared stream helpers and compares
 * the decoded fields, using Structure results as values and Large ones through a pointer.
 */
#include "zqprotocolstack/stream/people/crowds.h"

#include "zqprotocolstack/stream/check_stream.h"

TEST(StreamCrowds, Counts) {
  EXPECT_EQ(Structure<PersonAlarm>("PersonAlarm", "\"HasPerson\":7").HasPerson.value, 1);
  // The misspelt key BoudingBox works as a fallback. The first man has only that key and gets
  // bottom 4, while the second has both and takes left 5 from BoundingBox.
  const auto men = Large<ManNumDetection>("ManNumDetection", R"("ManList":[{"BoudingBox":[1,2,3,4]},
      {"BoudingBox":[1,2,3,4],"BoundingBox":[5,6],"Stature":7},{"BoundingBox":[5,6,7,8]}],"AlertNum":9)");
  EXPECT_EQ(Values(men->ManList[0].BoundingBox.bottom, men->ManList[1].BoundingBox.left, men->ManList[1].Stature,
                   men->ManList[2].BoundingBox.left, men->AlertNum),
            "4 0 7 5 9");
  EXPECT_EQ(Large<ManStandDetection>("ManStandDetection", R"("ManList":[{"Center":[1,2]}])")->ManList[0].Center[1], 2);
  const auto people = Large<ManNumberAbnormal>("ManNumberAbnormal", R"("Type":0,"UserInfoList":[{},{"UserName":"n"}])");
  EXPECT_EQ(Values(people->Type, people->UserInfoListNum, people->UserInfoList[1].UserName), "1 2 n");
  const auto crowd =
      Structure<CrowdDetection>("CrowdDetection", R"("AlarmMask":7,"CrowdList":[{"Center":[1,2],"Radius":3}],
      "RegionList":[{"RegionID":4,"PeopleNum":5}])");
  // AlarmMask goes in as 7 and must come out as 3.
  EXPECT_EQ(Values(crowd.AlarmMask, crowd.CrowdListNum, crowd.CrowdList[0].Center.y, crowd.CrowdList[0].Radius,
                   crowd.RegionList[0].PeopleNum),
            "3 1 2 3 5");
}
