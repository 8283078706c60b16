/*
 * Decodes hospital, temperature and classroom events and compares the fields as space-separated
 * text. Much of it is about limits: text cut to its buffer, lists cut to their capacity and
 * numbers replaced when out of range.
 */
#include "zqprotocolstack/stream/people/wards.h"

#include "zqprotocolstack/stream/check_stream.h"

TEST(StreamWards, Calls) {
  // Only the first entry names std::pair; the others take their type from it. Both "stopped" and a
  // missing Action give 2, and Type 12 is kept while 13 becomes 0.
  for (const auto& [data, expected] : {std::pair{R"("Action":"START","Type":12)", "1 12"},
                                       {R"("Action":"stopped","Type":13)", "2 0"},
                                       {"\"Type\":3", "2 3"}}) {
    const auto call = Structure<HospitalAlarm>("HospitalAlarm", data);
    EXPECT_EQ(Values(call.Action, call.Type), expected);
  }
  const auto call = Structure<HospitalAlarm>("HospitalAlarm", R"("RoomNumber":"a room of 20 letters",
      "BedNumber":"bed number 9","UniqueID":4,"UUID":"u")");
  // The short fields keep the first 15 and 7 characters, while the Long ones hold the whole text.
  EXPECT_EQ(Values(call.RoomNumber, call.LongRoomNumber, call.BedNumber, call.LongBedNumber, call.UniqueID,
                   call.DataUTC.Day, call.UUID),
            "a room of 20 le a room of 20 letters bed num bed number 9 4 2 u");
}

TEST(StreamWards, Talks) {
  const auto talk = Structure<HospitalTalkControl>("HospitalTalkControl", R"("CitizenName":"c","Mode":2,"CardType":3,
      "ImageInfo":[{"Width":70000,"Type":5},{"Type":9},{},{},{},{},{},{}])");
  // Eight images are sent and six are kept.
  EXPECT_EQ(Values(talk.Event.Index, talk.Event.UTC.Day, talk.CitizenName, talk.Mode, talk.CardType, talk.ImageInfoNum),
            "9 2 c 2 3 6");
  // Width wraps at 16 bits, 70000 - 65536 = 4464. Type 5 is kept, but 9 reads as -1.
  EXPECT_EQ(Values(talk.ImageInfo[0].Width, talk.ImageInfo[0].Type, talk.ImageInfo[1].Type), "4464 5 -1");
  const auto appraisal = Large<HospitalAppraise>("HospitalAppraise", R"("Status":0,"DeliveryUTC":86400,
      "AppraiseLists":[{},{"AppraiseQuestion":"q","EvaluationScore":5}])");
  // Status is stored one higher than sent, so 0 becomes 1, and the absent AppraiseUTC leaves Year
  // at 0.
  EXPECT_EQ(
      Values(appraisal->Status, appraisal->AppraiseUTC.Year, appraisal->DeliveryUTC.Day, appraisal->AppraiseListsNum,
             appraisal->AppraiseLists[1].AppraiseQuestion, appraisal->AppraiseLists[1].EvaluationScore),
      "1 0 2 2 q 5");
}

TEST(StreamWards, Patients) {
  EXPECT_EQ(Structure<PatientDetection>("PatientDetection", R"("Action":"Escape")").PatientAction, 5);
  const auto heat =
      Structure<AnatomyTempDetect>("AnatomyTempDetect", R"("ManTempInfo":{"HighTemp":38.5,"IsOverTemp":true,
      "TherBoundingBox":[1,2,3,4],"Sex":"Woman"})")
          .ManTempInfo;
  EXPECT_EQ(Values(heat.HighTemp, heat.IsOverTemp, heat.TherBoundingBox.bottom, heat.Sex, heat.IndexInData),
            "38.5 1 4 2 -1");
  const auto phone = Structure<AnatomyTempDetectToPhone>("AnatomyTempDetectToPhone", R"("TempType":2,"TempUnit":3)");
  // TempType 2 is stored as 3, but TempUnit 3 reads as 0.
  EXPECT_EQ(Values(phone.TempType, phone.TempUnit), "3 0");
}

TEST(StreamWards, Classrooms) {
  const char* const counts = R"("PresetID":4,"FaceCount":5,"TotalCount":6,"SeatCount":7,"HumanCount":8)";
  const auto lifts = Structure<HeadLiftDetection>("HeadLiftDetection", counts);
  EXPECT_EQ(Values(lifts.PresetID, lifts.FaceCount, lifts.HumanCount), "4 5 8");
  EXPECT_EQ(Structure<AttendanceRateDetection>("AttendanceRateDetection", counts).TotalCount, 6u);
  EXPECT_EQ(Structure<SeatingRateDetection>("SeatingRateDetection", counts).SeatCount, 7u);
  const auto r = Structure<ClassroomBehavior>("ClassroomBehavior", R"("RuleID":1,"Action":"Sleep","GroupID":3,
      "DetectRegion":[[1,2],[3,4]],"BoundingBox":[-5,6,7,8],"SceneImage":{"IndexInData":2},"FaceAttributes":{"Age":4})");
  // The fragment's Action lands in DataAction as text, while the header's own Action stays 2,
  // hence the qualified name.
  EXPECT_EQ(
      Values(r.EventHeaderBlock::Action, r.RuleID, r.DataAction, r.GroupID, r.DetectRegionNum, r.DetectRegion[1].y,
             r.BoundingBox.left, r.SceneImage.IndexInData, r.FaceImage.IndexInData, r.FaceAttributes.Age),
      "2 1 Sleep 3 2 4 -5 2 -1 4");
  // The byte layout is checked too: adding or resizing a field ahead of BoundingBox would move it
  // from 1520.
  EXPECT_EQ(reinterpret_cast<const char*>(&r.BoundingBox) - reinterpret_cast<const char*>(&r), 1520);
}
