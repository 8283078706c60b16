/*
 * Checks how a JSON list of rules becomes a caller's buffer of headers, each followed by its
 * record, and how that buffer becomes JSON again. Parse and Pack wrap the client calls for one
 * list, while the scheme test handles an array of lists. Buffers and counts start with marker
 * values, so a refused call can be seen to have changed nothing.
 */
#include "config/rules/rule_list.h"

#include "Mapping/registry.h"
#include "Texts/dictionary.h"
#include "client.h"
#include "config/check_command.h"
#include "config/rules/scenes/crossings.h"
#include "config/rules/works.h"

// A rule list with a buffer of `room` bytes.
struct List : RuleListInfo {
  // The 'x' bytes and the count -7 show whether a call wrote anything. pRuleBuf points into this
  // object's own vector, so a copied List would still point at the buffer of the first one.
  explicit List(size_t room) : buffer(room, 'x') {
    nRules = -7;
    pRuleBuf = buffer.data();
    nRuleLen = int32_t(room);
  }
  // Copies the header out because an offset in the buffer need not be aligned for the struct. at()
  // checks only the first byte, so the caller must know that a whole header follows.
  CFG_RULE_INFO header(size_t at) const {
    CFG_RULE_INFO header;
    std::memcpy(&header, &buffer.at(at), sizeof header);
    return header;
  }
  std::vector<char> buffer;
};
// Smoke rules use the fire record too, so Fire is also the size for type 13.
constexpr uint32_t Header = sizeof(CFG_RULE_INFO), Fire = sizeof(FireDetectionRule),
                   Tripwire = sizeof(CrossLineDetectionRule);

// The cast passes the address of the base part, which is all the client knows about. On a 64-bit
// platform 24 is the size of RuleListInfo: a count, a pointer and a length, with padding.
static int Parse(const char* command, const std::string& reply, List& list, int* length = nullptr) {
  return CLIENT_ParseData(command, reply.c_str(), static_cast<RuleListInfo*>(&list), 24, length);
}
// The room includes the terminating zero. Failure gives the word "failed", which can't be mistaken
// for a JSON list.
static std::string Pack(const RuleListInfo& list, uint32_t room = 1 << 20) {
  std::vector<char> text(room, 'x');
  return CLIENT_PacketData("VideoAnalyseRule", &list, 24, text.data(), room) ? text.data() : "failed";
}

TEST(RuleList, RulesOfSeveralTypes) {
  // Only the first and last entries are stored. The one without a Type, TrafficNoPassing and
  // NoSuchRule are skipped without failing the call.
  const std::string rules = R"([{"Type":"SmokeDetection","Id":300,"Class":"Normal","Name":"s"},{"Id":1},
      {"Type":"TrafficNoPassing"},{"Type":"NoSuchRule"},{"Type":"CrossLineDetection","Class":"normal"}])";
  // Two rules need two headers, so the other three leave a tail whose clearing is checked below.
  List list(5 * Header + Fire + Tripwire);
  for (const char* command : {"VideoAnalyseRule", "remotevideoanalyserule", "AudioAnalyseRule", "IVSFramRule"}) {
    SCOPED_TRACE(command);
    int length = 0;
    // IVSFramRule gets the list under a VideoAnalyseRule key, without the usual reply around it.
    const bool frame = command[0] == 'I';
    EXPECT_TRUE(Parse(command, frame ? R"({"VideoAnalyseRule":)" + rules + "}" : Reply(rules), list, &length));
    EXPECT_EQ(Values(list.nRules, length), "2 24");

    const CFG_RULE_INFO first = list.header(0), second = list.header(Header + Fire);
    // The Id is one byte, so 300 is stored as 44. "Normal" gives class 1, but "normal" in the last
    // rule gives 0, since the class name is matched by case.
    EXPECT_EQ(Values(first.dwRuleType, first.nRuleSize, first.bRuleId, first.nClassType), "13 341484 44 1");
    EXPECT_EQ(Values(second.dwRuleType, second.nRuleSize, second.bRuleId, second.nClassType), "2 685656 0 0");
    // A record begins with the rule's name, directly after its header.
    EXPECT_STREQ(&list.buffer[Header], "s");
    EXPECT_EQ(list.buffer.back(), 0);
  }
  const Json::Value back = Tree(Pack(list));
  EXPECT_EQ(back.size(), 2u);
  EXPECT_TRUE(Has(back[0], R"({"Type":"SmokeDetection","Id":44,"Class":"Normal","Name":"s","ObjectTypes":"absent"})"));
  EXPECT_TRUE(Has(back[1], R"({"Type":"CrossLineDetection","Id":0,"Class":"","Enable":false})"));
}

TEST(RuleList, EveryTypeIsReadAsItIsWritten) {
  // Comparing addresses proves that the name leads back to the very same entry, so two types can't
  // share a written name.
  for (const RuleType& type : RuleTypes()) EXPECT_EQ(FindRuleType(GetRuleTypeName(type.code)), &type) << type.code;
}

TEST(RuleList, NamesOfTypesAreWrittenAsTheyWereSent) {
  List list(4 << 20);
  for (const std::string name : {"CrowdDetection", "CrowdDistriMap", "TrafficYellowPlateInLane", "TrafficJamForZEBL"}) {
    EXPECT_TRUE(Parse("VideoAnalyseRule", Reply(R"([{"Type":")" + name + "\"}]"), list));
    EXPECT_EQ(Tree(Pack(list))[0]["Type"].asString(), name);
  }
  // The code is the header's first member, stored low byte first, so these two bytes replace any
  // code below 65536. The writer must then use the name of the new type and not the one that was
  // sent.
  list.buffer[0] = 13;  // another type: SmokeDetection
  list.buffer[1] = 0;
  EXPECT_STREQ(Tree(Pack(list))[0]["Type"].asText(), "SmokeDetection");
}

TEST(RuleList, Refused) {
  const std::string rule = Reply(R"([{"Type":"FireDetection"}])");
  List list(Header + Fire);
  --list.nRuleLen;
  EXPECT_FALSE(Parse("VideoAnalyseRule", rule, list));  // one byte is missing, so nothing changes
  // 120 is the code of 'x', so neither the count nor the buffer was touched.
  EXPECT_EQ(Values(list.nRules, list.buffer[0]), "-7 120");
  ++list.nRuleLen;
  EXPECT_FALSE(Parse("VideoAnalyseRule", R"({"result":false,"error":{"code":1}})",
                     list));  // an error doesn't count as an empty list
  EXPECT_EQ(Values(list.nRules, list.buffer[0]), "-7 120");
  EXPECT_TRUE(Parse("VideoAnalyseRule", rule, list));
  // A successful reply without a table is an empty list: the count becomes 0 and the old rule's
  // bytes are cleared.
  EXPECT_TRUE(Parse("VideoAnalyseRule", R"({"result":true})", list));
  EXPECT_EQ(Values(list.nRules, list.buffer[0]), "0 0");
  // Entries without a type take no room, so forty of them fit where one rule does.
  EXPECT_TRUE(Parse("VideoAnalyseRule", Reply(ListOf(40, "{}")), list));
}

TEST(RuleList, Writing) {
  // Builds a zeroed buffer with up to two headers of the given type and size, then packs it with
  // the given count. The nine spare bytes leave room for the longer record tried below.
  const auto with = [](uint32_t type, uint32_t size, int32_t count, int32_t room = 2 * (Header + Fire) + 9) {
    List list(room);
    std::fill(list.buffer.begin(), list.buffer.end(), 0);
    for (size_t at : {size_t(0), size_t(Header + size)}) {
      const CFG_RULE_INFO header = {type, size, 0, 0, {}};
      // The check keeps a header out of a buffer too small for it, as with one byte. For size -1
      // the unsigned sum wraps to Header - 1, so the second header overlaps just the last byte of
      // the first.
      if (at + Header <= list.buffer.size()) std::memcpy(&list.buffer[at], &header, sizeof header);
    }
    list.nRules = count;
    return Pack(list);
  };
  EXPECT_EQ(Tree(with(13, Fire, 2)).size(), 2u);
  EXPECT_EQ(Tree(with(13, Fire + 9, 1)).size(), 1u);  // a longer record, from newer headers
  EXPECT_EQ(with(13, Fire, 0, 1), "[  ]\n");
  EXPECT_EQ(with(13, Fire, 1, Header + Fire - 1), "failed");
  // A list refuses a record shorter than its type, although MapRule by itself accepts one.
  EXPECT_EQ(with(13, Fire - 12, 1), "failed");
  EXPECT_EQ(with(13, -1, 1), "failed");
  EXPECT_EQ(with(17, Fire, 1), "failed");
  // The third header would start where only nine bytes are left.
  EXPECT_EQ(with(13, Fire, 3), "failed");
  EXPECT_EQ(with(13, Fire, -1), "failed");

  RuleListInfo none = {0, nullptr, 0};
  // Four characters and the zero fill five bytes exactly. The line break seen with more room is
  // dropped, not treated as a failure.
  EXPECT_EQ(Pack(none, 5), "[  ]");
  EXPECT_EQ(Pack(none, 4), "failed");
  none.nRules = 1;
  EXPECT_EQ(Pack(none), "failed");
}

TEST(RuleList, Schemes) {
  constexpr uint32_t room = Header + Fire;
  List buffers[3] = {List(room), List(room), List(room)};
  // Only the base parts are copied, so these lists point into the buffers above, which must
  // outlive them.
  RuleListInfo lists[3] = {buffers[0], buffers[1], buffers[2]};
  // A length still at -1 shows that the call failed before setting it. An empty table also returns
  // 0, but sets the length to 0.
  const auto parse = [&](const std::string& table, uint32_t size = sizeof lists) {
    int length = -1;
    const int result = CLIENT_ParseIntelliSchemeData("videoanalyserule", Reply(table).c_str(), lists, size, &length);
    return Values(result, length, lists[0].nRules, lists[1].nRules, lists[2].nRules);
  };
  const std::string rule = R"({"Type":"FireDetection"})";
  EXPECT_EQ(parse("[]"), "0 0 -7 -7 -7");
  EXPECT_EQ(parse("[[" + rule + "],[" + rule + "," + rule + "]]"), "0 -1 -7 -7 -7");  // the second list doesn't fit
  EXPECT_EQ(parse("[" + rule + "]"), "0 -1 -7 -7 -7");                                // a list of rules, not of lists
  // 71 bytes hold two whole lists of 24, so 48 are reported and the third list keeps its -7.
  EXPECT_EQ(parse("[[" + rule + "],[],[" + rule + "]]", 71), "1 48 1 0 -7");
  EXPECT_EQ(parse("[[" + rule + "],[],[" + rule + "]]"), "1 72 1 0 1");

  std::vector<char> text(1 << 20);
  const auto pack = [&](uint32_t size) {
    return CLIENT_PacketIntelliSchemeData("VideoAnalyseRule", lists, size, text.data(), uint32_t(text.size()));
  };
  EXPECT_TRUE(pack(sizeof lists));
  const Json::Value all = Tree(text.data());
  EXPECT_EQ(Values(all.size(), all[0].size(), all[1].isArray() && !all[1].size(), all[2].size()), "3 1 1 1");
  // The first list would fit and carries a new name, but the second has one rule too many. All
  // lists must be checked before any is written.
  EXPECT_EQ(parse(R"([[{"Type":"FireDetection","Name":"new"}],[)" + rule + "," + rule + "]]"), "0 -1 1 0 1");
  EXPECT_TRUE(pack(sizeof lists) && Tree(text.data()) == all);  // the call that failed has changed no rule
  EXPECT_TRUE(pack(48));
  EXPECT_EQ(Tree(text.data()).size(), 2u);  // the second list is empty
  lists[1].nRules = -1;
  EXPECT_FALSE(pack(sizeof lists));
  EXPECT_FALSE(CLIENT_PacketIntelliSchemeData("AudioAnalyseRule", lists, 24, text.data(), 9));
}
