/*
 * Checks events from locks, alarm inputs, intercoms and fingerprint readers. The fingerprint cases
 * matter most: their data can come as Base64 in the JSON or as raw bytes behind it, and the two
 * declared sizes decide how much is needed.
 */
#include "zqprotocolstack/stream/access/intercoms.h"
#include "zqprotocolstack/stream/access/locks.h"
#include "zqprotocolstack/stream/access/visitors.h"
#include "zqprotocolstack/stream/check_stream.h"
#include "zqprotocolstack/stream/devices/alarm_inputs.h"

TEST(HomeDevices, Cards) {
  // ErrorCode is kept just in the case where Result is 0. With Result missing or 5, Result becomes
  // 2 and the code is dropped to 0.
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

TEST(HomeDevices, Devices) {
  // Text is accepted for true whatever its case, any other number such as 3 gives 2, and null
  // counts the same as false.
  for (const auto& [low, kept] : {std::pair{"true", 1}, {"\"TRUE\"", 1}, {"false", 0}, {"3", 2}, {"null", 0}})
    EXPECT_EQ(Structure<WireLessDevLowPower>("WireLessDevLowPower", std::string("\"LowPower\":") + low).LowPower, kept);
  const auto cabinet = Structure<Cabinet>("Cabinet", "\"LinkChannel\":" + ListOf(300, "3"));
  // 300 channels are cut to 272.
  EXPECT_EQ(Values(cabinet.LinkChannelNum, cabinet.LinkChannel[271]), "272 3");
  EXPECT_EQ(Structure<TelephoneCheck>("TelephoneCheck", R"("Action":"ComeIn")").Action, 1);
}

TEST(HomeDevices, Fingerprints) {
  const auto read = [](const std::string& data, const std::string& payload) {
    EventRecord r = {};
    const std::string entry =
        R"({"Code":"Fingerprint","Data":{"CollectResult":true,"FingerprintPacket":)" + data + "}}";
    if (!ParseEvent(Tree(entry), 0, r, payload.data(), uint32_t(payload.size()))) return std::string("none");
    // Owned takes over the parsed structure and releases it through ReleaseEvent once the values
    // have been copied into the returned text. Data is a counted block, so its length of 4 is
    // passed explicitly.
    const Owned<Fingerprint> f(static_cast<Fingerprint*>(r.Structure), ReleaseEvent);
    return Values(f->CollectResult, f->ErrorCode, f->Data ? std::string(f->Data, 4) : "-", f->ImageLength, f->Image[0]);
  };
  const std::string two = R"({"Count":2,"Length":2})";
  // Count 2 times Length 2 asks for 4 bytes, and the Base64 text decodes to "abcd". The image text
  // decodes to "AB", so its length is 2 and its first byte 65.
  EXPECT_EQ(read(two + R"(,"FingerprintData":"YWJjZA==","FingerImageData":"QUI=")", ""), "1 -1 abcd 2 65");
  // Without FingerprintData the bytes behind the JSON are used; three bytes are one too few, and
  // then CollectResult turns false.
  EXPECT_EQ(read(two, "efgh"), "1 -1 efgh 0 0");
  EXPECT_EQ(read(two, "efg"), "0 -1 - 0 0");
  // A FingerprintData of the wrong type is not replaced by the bytes that follow; the packet
  // fails.
  EXPECT_EQ(read(two + R"(,"FingerprintData":5)", "efgh").substr(0, 4), "0 -1");
  EXPECT_EQ(read(R"({"Count":0},"FingerprintData":"YWJjZA==")", ""), "0 -1 - 0 0");
  EXPECT_EQ(read(two + R"(,"FingerprintData":"")", "").substr(0, 1), "0");
  // 100000 * 100000 is 10000000000, beyond 32 bits, and the whole event is refused.
  EXPECT_EQ(read(R"({"Count":100000,"Length":100000},"FingerprintData":"YWJjZA==")", ""), "none");
}
