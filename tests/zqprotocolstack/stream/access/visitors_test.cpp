/*
 * Covers events about cards, fingerprints, identity documents and user records. Simple ones go
 * through Structure, or through Large, whose result is used as a pointer. The fingerprint test
 * calls ParseEvent itself because it must also pass a binary payload and see a refused parse. The
 * tables pin how one member affects another, such as a result that decides whether an error code
 * is kept.
 */
#include "zqprotocolstack/stream/access/visitors.h"

#include "zqprotocolstack/stream/check_stream.h"

TEST(StreamVisitors, Cards) {
  EXPECT_EQ(Structure<BankCardInsert>("BankCardInsert", "").Action, 1);
  // ErrorCode 5 survives only in the row where Result is 0. A missing Result and a Result of 5
  // both read as 2, and the error code is then 0.
  const struct {
    const char *data, *values;
  } cases[] = {{R"("ErrorCode":5,"ActionType":"update")", "2 2 0"},
               {R"("ErrorCode":5,"Result":0)", "0 0 5"},
               {R"("ErrorCode":5,"Result":5)", "0 2 0"}};
  for (const auto& c : cases) {
    const auto r = Structure<AccessControlCardOperate>("AccessControlCardOperate", c.data);
    EXPECT_EQ(Values(r.ActionType, r.Result, r.ErrorCode), c.values);
  }
}

TEST(StreamVisitors, Fingerprints) {
  // The return type is spelled out because the two returns differ, a literal and a std::string.
  // The data text may run on past the packet object, which lets a case add sibling members such as
  // FingerprintData.
  const auto read = [](const std::string& data, const std::string& payload) -> std::string {
    EventRecord r = {};
    const std::string entry =
        R"({"Code":"Fingerprint","Data":{"CollectResult":true,"FingerprintPacket":)" + data + "}}";
    if (!ParseEvent(Tree(entry), 0, r, payload.data(), uint32_t(payload.size()))) return "none";
    // The cast relies on the code in entry being Fingerprint. The owner passes the structure to
    // ReleaseEvent on return, after the text has been built from it.
    const Owned<Fingerprint> f(static_cast<Fingerprint*>(r.Structure), ReleaseEvent);
    // Exactly four bytes are read from a non-null Data, so a case that yields data must supply at
    // least Count times Length = 4 of them.
    return Values(f->CollectResult, f->ErrorCode, f->Data ? std::string(f->Data, 4) : "-", f->ImageLength, f->Image[0]);
  };
  // Two prints of two bytes need four bytes in total. FingerprintData supplies them in the first
  // case; without it they come from the payload, and three payload bytes are too few, which turns
  // CollectResult to 0.
  const std::string two = R"({"Count":2,"Length":2})";
  EXPECT_EQ(read(two + R"(,"FingerprintData":"YWJjZA==","FingerImageData":"QUI=")", ""), "1 -1 abcd 2 65");
  EXPECT_EQ(read(two, "efgh"), "1 -1 efgh 0 0");
  EXPECT_EQ(read(two, "efg"), "0 -1 - 0 0");
  // A FingerprintData of the wrong type fails the collection even though the payload holds enough
  // bytes, so there is no fallback once the member is present.
  EXPECT_EQ(read(two + R"(,"FingerprintData":5)", "efgh").substr(0, 4), "0 -1");
  EXPECT_EQ(read(R"({"Count":0},"FingerprintData":"YWJjZA==")", ""), "0 -1 - 0 0");
  EXPECT_EQ(read(two + R"(,"FingerprintData":"")", "").substr(0, 1), "0");
  // 100000 times 100000 is 10,000,000,000, more than 32 bits can hold; ParseEvent has to refuse
  // the event, not work with a wrapped size.
  EXPECT_EQ(read(R"({"Count":100000,"Length":100000},"FingerprintData":"YWJjZA==")", ""), "none");
}

TEST(StreamVisitors, Citizens) {
  // Mask is shifted by one, 1 to 2 and 2 to 3, while 3 gives 0. Ethnicity wins over Minzu, which
  // is used when it stands alone. An End of "Endless" sets the flag and leaves the date at 0.
  const struct {
    const char *data, *values;
  } cases[] = {
      {R"("Sex":9,"Mask":1,"Ethnicity":5,"Minzu":7,"End":"Endless")", "3 2 5 1 0"},
      {R"("Sex":"1","Mask":3,"Minzu":7,"End":"2030-01-31")", "0 0 7 0 31"},
      {R"("Sex":2,"Mask":2)", "2 3 0 0 0"},
  };
  for (const auto& c : cases) {
    const auto r = Structure<CitizenPictureCompare>("CitizenPictureCompare", c.data);
    EXPECT_EQ(Values(r.Sex, r.Mask, r.Ethnicity, r.Endless, r.End.Day), c.values);
  }
}

TEST(StreamVisitors, Users) {
  // Matching is case-sensitive: "add" gives -1, not the 0 of "Add".
  for (const auto& [type, expected] : {std::pair{"Add", 0}, {"Update", 1}, {"Remove", 2}, {"add", -1}, {"", -1}}) {
    const auto user = Structure<SyncUserInfo>("SyncUserInfo", R"("UserID":"u","Type":")" + std::string(type) + "\"");
    EXPECT_EQ(Values(user.UserID, user.Type), Values("u", expected));
  }
  const auto approval = Structure<RemoteApproval>("RemoteApproval", R"("ReviewerName":"r","CabinList":[7,8])");
  EXPECT_EQ(Values(approval.ReviewerName, approval.CabinListNum, approval.CabinList[1]), "r 2 8");
  const auto faces = Large<FaceVerificationAccessSnap>("FaceVerificationAccessSnap", R"("Type":1,"Operation":"Check",
      "PersonInfo":[{},{"CheckResult":true,"Name":"n"}],"GoodInfo":[{"Code":"c"}])");
  EXPECT_EQ(Values(faces->Type, faces->Operation, faces->PersonInfoNum, faces->PersonInfo[1].CheckResult,
                   faces->PersonInfo[1].Name, faces->GoodInfoNum, faces->GoodInfo[0].Code),
            "0 4 2 1 n 1 c");
  // The short field holds 31 of the 40 characters and UserIDEx holds them all, so long IDs are
  // only complete in the latter.
  const std::string id(40, 'u');
  const auto banned = Structure<AccessControlBlacklist>("AccessControlBlacklist", "\"UserID\":\"" + id + '"');
  EXPECT_EQ(Values(banned.UserID, banned.UserIDEx), id.substr(0, 31) + ' ' + id);
}
