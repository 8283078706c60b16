/*
 * Checks ward calls, talk control and appraisals. Text and lists are cut to the size of their
 * fields, and numbers outside the accepted range fall back to a fixed value.
 */
#include "zqprotocolstack/stream/check_stream.h"
#include "zqprotocolstack/stream/people/wards.h"

TEST(Hospital, Calls) {
  // Type 12 is accepted and 13 becomes 0. "START" gives Action 1; the last case has no Action and
  // ends with 2.
  for (const auto& [data, expected] : {std::pair{R"("Action":"START","Type":12)", "1 12"},
                                       {R"("Action":"stopped","Type":13)", "2 0"},
                                       {"\"Type\":3", "2 3"}}) {
    const auto call = Structure<HospitalAlarm>("HospitalAlarm", data);
    EXPECT_EQ(Values(call.Action, call.Type), expected);
  }
  const auto call = Structure<HospitalAlarm>("HospitalAlarm", R"("RoomNumber":"a room of 20 letters",
      "BedNumber":"bed number 9","UniqueID":4,"UUID":"u")");
  // The short fields keep 15 and 7 characters, and the long ones hold the full text beside them.
  // Day 2 is not in the data but comes from the entry.
  EXPECT_EQ(Values(call.RoomNumber, call.LongRoomNumber, call.BedNumber, call.LongBedNumber, call.UniqueID,
                   call.DataUTC.Day, call.UUID),
            "a room of 20 le a room of 20 letters bed num bed number 9 4 2 u");
}

TEST(Hospital, Talks) {
  const auto talk = Structure<HospitalTalkControl>("HospitalTalkControl", R"("CitizenName":"c","Mode":2,"CardType":3,
      "ImageInfo":[{"Width":70000,"Type":5},{"Type":9},{},{},{},{},{},{}])");
  EXPECT_EQ(Values(talk.Event.Index, talk.Event.UTC.Day, talk.CitizenName, talk.Mode, talk.CardType, talk.ImageInfoNum),
            "9 2 c 2 3 6");
  // Width is a 16-bit field, so 70000 wraps to 70000 - 65536 = 4464. Type 9 is not accepted and
  // gives -1; six of the eight images are kept.
  EXPECT_EQ(Values(talk.ImageInfo[0].Width, talk.ImageInfo[0].Type, talk.ImageInfo[1].Type), "4464 5 -1");
  const auto appraisal = Large<HospitalAppraise>("HospitalAppraise", R"("Status":0,"DeliveryUTC":86400,
      "AppraiseLists":[{},{"AppraiseQuestion":"q","EvaluationScore":5}])");
  // Status 0 is stored as 1. The missing AppraiseUTC stays zeroed.
  EXPECT_EQ(
      Values(appraisal->Status, appraisal->AppraiseUTC.Year, appraisal->DeliveryUTC.Day, appraisal->AppraiseListsNum,
             appraisal->AppraiseLists[1].AppraiseQuestion, appraisal->AppraiseLists[1].EvaluationScore),
      "1 0 2 2 q 5");
}
