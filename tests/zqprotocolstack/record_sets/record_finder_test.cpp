#include "zqprotocolstack/record_sets/record_finder.h"

#include "zqprotocolstack/check_request.h"
#include "zqprotocolstack/record_sets/access_cards.h"
#include "zqprotocolstack/record_sets/finder_conditions.h"
#include "zqprotocolstack/record_sets/video_talk.h"
#include "zqprotocolstack/records/traffic_list.h"

TEST(RecordFinder, Searches) {
  RecordFindParam in = {sizeof in, 6, nullptr};
  EXPECT_EQ(Call<CReqFindDBRecord>(in), "RecordFinder.startFind " + Line(R"({"condition":null})"));
  VideoTalkContactCondition older = {8, {1}, "a", {1}, "b"};  // an older condition, which ends behind HasVTShortNumber
  in = {sizeof in, 11, &older};
  EXPECT_EQ(Call<CReqFindDBRecord>(in), "RecordFinder.startFind " + Line(R"({"condition":{"VTShortNumber":""}})"));
  CReqFindDBRecord find;
  find.SetRequest({}, {sizeof in, 6, &older});
  int length;
  EXPECT_EQ(find.Serialize(&length), nullptr);
  CReqFindDBRecordCounts counts;
  EXPECT_EQ(Call(counts), "RecordFinder.getQuerySize " + Line("null"));
  EXPECT_TRUE(Accepts(counts, R"({"result":true,"params":{"count":7}})"));
  EXPECT_EQ(counts.m_stuOut.value, 7);
  EXPECT_EQ(Call<CReqFindRecordStop>({}), "RecordFinder.stopFind " + Line("null"));
}

TEST(RecordFinder, Pages) {
  CReqFindNextDBRecord next;
  next.SetRequest({}, {10, 9});
  EXPECT_EQ(Call(next), "RecordFinder.doFind " + Line(R"({"count":10})"));
  const std::string reply =
      R"({"result":true,"params":{"found":9,"records":[{"RecNo":1,"PeerNumber":"a"},null,{"RecNo":2},{"RecNo":3}]}})";
  ASSERT_TRUE(Accepts(next, reply));
  ASSERT_EQ(next.Deserialize(R"({"result":true,"params":{"found":0}})", 0), 0);  // the last page stays
  struct Newer : VideoTalkLogInfo {
    uint32_t more;
  } room[3] = {};
  room[0].dwSize = sizeof(Newer);
  room[1].dwSize = 8;  // an older record, which ends behind RecNo
  room[1].CreateTime.Year = room[0].more = 5;
  RecordPageOut out = {sizeof out, room, 2, 0};
  next.GetRecords(&out);
  EXPECT_EQ(
      Values(out.nReturned, room[0].RecNo, room[0].PeerNumber, room[0].more, room[1].RecNo, room[1].CreateTime.Year),
      "2 1 a 5 2 5");
  next.GetRecords(&out);
  EXPECT_EQ(out.nReturned, 0);
  ASSERT_TRUE(Accepts(next, reply));
  room[1].dwSize = 0;  // stands for the size of the first record
  next.GetRecords(&out);
  EXPECT_EQ(Values(room[1].dwSize == sizeof(Newer), room[1].RecNo), "1 2");

  CReqFindSeekNextDBRecord seek;
  seek.SetRequest({}, {10, 20, 31});
  EXPECT_EQ(Call(seek), "RecordFinder.doSeekFind " + Line(R"({"count":10,"offset":20})"));
  ASSERT_TRUE(Accepts(seek, reply));
  out.nCapacity = 3;
  seek.GetRecords(&out);  // serials are only found page by page
  EXPECT_EQ(out.nReturned, 0);
  EXPECT_EQ(seek.Deserialize(R"({"result":true,"params":{"found":1}})", 0), ERR_DATA_INVALID);
}

// No card is returned without its floors when memory for these runs out.
TEST(RecordFinder, CardsBeyondTheMemoryLimit) {
  CReqFindSeekNextDBRecord seek;
  seek.SetRequest({}, {1465, 0, 4});
  const std::string reply = R"({"result":true,"params":{"found":1465,"records":)" + ListOf(1465, R"({"Floors":["1"]})");
  EXPECT_NE(seek.Deserialize((reply + "}}").c_str(), 0), 0);
}

TEST(RecordFinder, ListsInsideOfRecords) {
  const auto find = [](int32_t type, const char* record, void* to) {
    CReqFindNextDBRecord next;
    next.SetRequest({}, {1, type});
    const std::string reply = R"({"result":true,"params":{"found":1,"records":[)" + std::string(record) + "]}}";
    EXPECT_EQ(next.Deserialize(reply.c_str(), 0), 0);
    RecordPageOut out = {sizeof out, to, 1, 0};
    next.GetRecords(&out);
    return out.nReturned;
  };
  AccessCardFloors floors = {};
  const auto card = std::make_unique<AccessCardRecord>();
  card->pstuFloorsEx2 = &floors;
  EXPECT_EQ(find(4, R"({"Floors":["1001","B12"]})", card.get()), 1);
  EXPECT_EQ(Values(card->pstuFloorsEx2 == &floors, card->UseFloorsEx2, floors.Num, floors.Floors[0]), "1 1 2 1001");

  TrafficListRecord vehicle = {sizeof vehicle};
  EXPECT_EQ(find(1, R"({"AuthorityList":{"OpenGate":true,"Unknown":false}})", &vehicle), 1);
  const TrafficAuthority& right = vehicle.stAuthrityTypes[0];
  EXPECT_EQ(Values(vehicle.nAuthrityNum, right.emAuthorityType, right.bAuthorityEnable), "1 1 1");
}
