/*
 * Reads, changes and writes back persons of a face database: basic ones, extended ones and those
 * to be found by pictures. A person can point to buffers and records that the caller owns. These
 * have to be attached before Read, which fills them, and must still exist when the person is
 * written, since their contents go into the JSON. Several codes are one higher than the number in
 * the JSON, which leaves 0 for a value that is not given.
 */
#include "zqprotocolstack/records/person.h"

#include "zqprotocolstack/records/check_record.h"

TEST(Person, Basic) {
  Parsed<FaceDbPersonInfoBasic> r(R"({"Name":"Ada","Sex":"female","Birthday":"1990-05-07","ID":"A7","Type":"ArgXT",
      "CertificateType":"passport","Country":"CHN","Important":3,"Glasses":1,"Age":34,"Emotion":"Smile",
      "Image":[{"Offset":5,"Length":6,"Width":640,"Height":480,"IsDetected":true,"FilePath":"/a.jpg"}]})");
  // Country keeps two characters, so "CHN" becomes "CH". The sex is recognised in lower case too.
  EXPECT_EQ(Values(r->szPersonNameEx, r->bySex, r->wYear, r->byMonth, r->byDay, r->szID, r->byType, r->byIDType,
                   r->szCountry, r->bImportantRank, r->byAge, r->emEmotion),
            "Ada 2 1990 5 7 A7 3 2 CH 3 34 2");
  EXPECT_EQ(Values(r->wFacePicNum, r->stuFacePicInfo[0].Width, static_cast<char*>(r->stuFacePicInfo[0].FilePath),
                   r->stuFacePicInfo[0].IndexInData),
            "1 640 /a.jpg -1");
  // The output is not a copy of the input: "female" becomes "Female", the birthday loses its
  // leading zeros and the age is left out.
  EXPECT_TRUE(Has(TreeOf(*r), R"({"Name":"Ada","Sex":"Female","Birthday":"1990-5-7","Type":"Thief","Important":3,
      "Image":[{"Offset":5,"Length":6,"Width":640,"Height":480,"IsDetected":1}],"Age":"absent"})"));

  // The context chooses the names of the types: the same code 3 is "Thief" by default and "ArgXT"
  // here.
  const PersonContext other(1);
  Json::Value tree;
  Map(Fields(&tree, other), *r);
  EXPECT_TRUE(Has(tree, R"({"Type":"ArgXT"})"));
}

TEST(Person, TextsInBuffersOfTheCaller) {
  FaceDbPersonInfoBasic r = {};
  char comment[100], group[8] = "?";
  // Filled with 'x' so that a missing terminating 0 would show in the comparison below.
  std::memset(comment, 'x', sizeof comment);
  // The capacity includes the terminating 0, so 100 bytes take 99 of the 300 characters.
  r.pszComment = comment, r.byCommentLen = 100, r.pszGroupID = group;
  Read(Tree("{\"Comment\":\"" + std::string(300, 'c') + R"(","GroupID":"9","IsCustomType":1,"Type":"Courier"})"), r);
  EXPECT_EQ(std::string(comment), std::string(99, 'c'));
  EXPECT_STREQ(group, "?");  // its capacity is 0
  // With IsCustomType 1 the text of Type lies in szPersonName and is written from there, so no
  // Name appears.
  EXPECT_STREQ(r.szPersonName, "Courier");
  EXPECT_TRUE(Has(TreeOf(r), R"({"Name":"absent","Type":"Courier","IsCustomType":1,"GroupID":"?"})"));
}

TEST(Person, Extended) {
  const std::string image = R"({"Offset":1,"Length":2,"Width":3,"Height":4,"PictureID":"p","PicOperate":0})";
  Parsed<FaceDbPersonInfo> r(R"({"Name":"Ada","Eye":0,"GlassesType":"Glasses","CustomPersonInfo":["a","b","c","d","e"],
      "GroupAttribute":"VIP","EffectiveTime":"2024-01-02 03:04:05","FrequencyInfo":{"AlarmType":2,"Times":5},
      "Image":)" + ListOf(50, image) +
                             "}");
  // Eye 0 is held as 1, unlike the missing Mouth, which is 0. Of five custom texts four fit.
  EXPECT_EQ(
      Values(r->emEye, r->emMouth, r->emGlassesType, r->nCustomPersonInfoNum, r->stuCustomPersonInfo[3].PersonInfo,
             r->emGroupAttribute, r->stuEffectiveTime.Day, r->emFrequencyAlarmType, r->nFrequencyTimes, r->nAttractive),
      "1 0 2 4 d 4 2 -1 5 -1");
  // 48 of the 50 pictures fit, but only the first 6 have an extended entry.
  EXPECT_EQ(Values(r->wFacePicNum, r->nFacePicNumEx, r->stuFacePicInfoEx[5].PicOperate), "48 6 1");

  // Entry 0 is still 0 and is written as "*"; 40 has no name and becomes "", which keeps the
  // length of the list.
  r->nEmotionValidNum = 3, r->emEmotions[1] = 2, r->emEmotions[2] = 40;
  r->bAgeEnable = true, r->nAgeRange[1] = 9;
  std::memset(r->szID, 'i', sizeof r->szID);  // without a terminating 0
  const Json::Value text = TreeOf(*r);
  EXPECT_TRUE(Has(text, R"({"Eye":0,"Mouth":"absent","Attractive":"absent","Emotion":["*","Smile",""],"Age":[0,9],
      "CustomPersonInfo":[{"PersonInfo":"a"},{"PersonInfo":"b"},{"PersonInfo":"c"},{"PersonInfo":"d"}]})"));
  EXPECT_TRUE(Has(text["Image"][0], R"({"PictureID":"p","PicOperate":0,"IsDetected":0,"Height":4})"));
  // Picture 6 is past the extended entries, so it is written without a PictureID.
  EXPECT_TRUE(Has(text["Image"][6], R"({"PictureID":"absent","Height":4})"));
  // The writer stops at the end of the 32-byte array instead of looking for a 0 beyond it.
  EXPECT_EQ(std::strlen(text["ID"].asText()), 32u);
}

TEST(Person, RecordsAttachedByTheCaller) {
  FaceDbPersonInfo r = {};
  auto residents = std::make_unique<CustomResidentsInfo>();
  PersonInfoExtra extra = {};
  r.pstuResidentsInfo = residents.get(), r.pstuPersonInfoExtra = &extra;
  Read(Tree(R"({"CustomResidentsInfo":{"House":[{"Floor":3,"HouseNo":"301"}]},"ModifyTime":"2024-01-02 03:04:05",
      "AllowFloors":"3","AppointmentEndTime":"2024-01-02 03:04:05"})"),
       r);
  // Only times that were read are written; the others stay out instead of appearing as zeros.
  EXPECT_TRUE(Has(TreeOf(r), R"({"AllowFloors":"3","AppointmentStartTime":"absent",
      "AppointmentEndTime":"2024-01-02 03:04:05","EffectiveTime":"absent"})"));
  EXPECT_EQ(Values(residents->HouseNum, residents->House[0].HouseNo, extra.HasModifyTime, extra.HasRegisterStorageTime),
            "1 301 1 0");
  // An older text in the attached record must not hide the one that is read next.
  std::strcpy(extra.Comment, "Ann's");
  Read(Tree(R"({"Comment":"Bob's"})"), r);
  EXPECT_TRUE(Has(TreeOf(r), R"({"Comment":"Bob's"})"));
  Read(Tree(R"({"CustomResidentsInfo":{"House":[{"Floor":3,"HouseNo":"301"}]}})"), r);
  // When both fields are filled, AllowFloorsEx is the one written.
  std::strcpy(extra.AllowFloors, "1");
  std::strcpy(extra.AllowFloorsEx, "1,2");
  const Json::Value text = TreeOf(r);
  EXPECT_TRUE(Has(text, R"({"AllowFloors":"1,2","RegisterStorageTime":"absent","UID2":"absent"})"));
  EXPECT_TRUE(Has(text["CustomResidentsInfo"]["House"][0], R"({"Floor":3,"HouseNo":"301","HousePayState":"absent"})"));
}

TEST(Person, ToBeFoundByPictures) {
  auto r = std::make_unique<NET_FACE_PERSON_IMAGE_INFO>();
  // A count of -1 writes all 48 pictures, while 0 leaves the key out.
  r->ImageNum = -1, r->BoundingBoxNum = 0, r->TrafficCarAttributeNum = 1;
  // PicOperate is written one lower than it is held, so 3 becomes 2.
  r->Image[0].PicOperate = 3;
  r->TrafficCarAttribute[0].VehicleColorNum = 3;
  // Entry 1 stays 0 and is written as "", so the later colour keeps its place.
  r->TrafficCarAttribute[0].VehicleColor[0] = 1;
  r->TrafficCarAttribute[0].VehicleColor[2] = 36;
  r->TrafficCarAttribute[0].CategoryNum = 2;
  r->TrafficCarAttribute[0].Category[0] = 3;
  const Json::Value text = TreeOf(*r);
  EXPECT_EQ(text["Image"].size(), 48u);
  EXPECT_TRUE(Has(text["Image"][0], R"({"PicOperate":2})"));
  EXPECT_TRUE(Has(text, R"({"Name":"absent","BoundingBox":"absent"})"));
  EXPECT_TRUE(Has(text["TrafficCarAttribute"][0], R"({"VehicleColorArray":["White","","Orangered"],
      "CategoryArray":["Bus",""]})"));
}
