/*
 * Drives a file search from condition to request text and from reply to stored result, then the
 * small requests around it. SetCondition picks the kind, Serialize writes the request, and
 * ParseFindFileReply updates the result inside the same search object. That object is used for
 * reply after reply, so much of what is checked is which values persist and which are reset. One
 * test runs through the whole table of kinds instead of naming them.
 */
#include "zqprotocolstack/search/search.h"

#include "Mapping/registry.h"
#include "zqprotocolstack/search/check_search.h"
#include "zqprotocolstack/search/file_kind.h"
#include "zqprotocolstack/search/media_files.h"

static int ReadReply(CReqSearch& search, const std::string& reply) {
  return ParseFindFileReply(&search, reply.c_str(), int(reply.size()));
}

TEST(FileSearch, Envelope) {
  CReqSearch search;
  EXPECT_EQ(search.GetResult(), -1);
  MediaQueryCondition condition = {};
  const RequestInfo info = {3, 4, 5};
  int length = 0;
  // This kind needs a condition, so a null one yields no request. Kind 0x50023 below accepts null
  // and sends null params.
  search.SetCondition(info, 0x50004, nullptr);
  EXPECT_EQ(search.Serialize(&length), nullptr);
  search.SetCondition(info, 0x50004, &condition);
  const std::string text = Sent(search);
  EXPECT_TRUE(Has(Tree(text), R"({"id":4,"session":3,"object":5,"method":"mediaFileFind.findFile"})")) << text;
  // These kinds cannot be sent, even with a valid condition.
  for (uint32_t kind : {0x50000, 0x50002, 0x50028}) {
    search.SetCondition(info, kind, &condition);
    EXPECT_EQ(search.Serialize(&length), nullptr) << kind;
  }
  search.SetCondition({3, 4, 0}, 0x50023, nullptr);
  // An object of 0 is left out of the request altogether.
  EXPECT_EQ(Sent(search), Line(R"({"id":4,"session":3,"method":"mediaFileFind.findFile","params":null})"));
}

TEST(FileSearch, OnItsOwn) {
  CReqQueryRecordFileAttach attach;
  attach.SetRequestInfo({3, 7, 0});
  int length = 0;
  // Nothing can be written until the embedded search has its condition.
  EXPECT_EQ(attach.Serialize(&length), nullptr);
  MediaQueryCondition condition = {.dwSize = sizeof condition, .Channel = 2};
  attach.m_stuSearch.SetCondition({1, 2, 9}, 0, &condition);
  // Id and session come from the attach request, 7 and 3; only the object, 9, is taken from the
  // search's own info. The request id is repeated as proc.
  EXPECT_TRUE(Has(Tree(Sent(attach)), R"({"id":7,"method":"AsyncFind.attach","object":9,"session":3,
                                          "params":{"condition":{"Channel":2},"proc":7}})"));
}

TEST(FileSearch, Replies) {
  CReqSearch search;
  const MediaFindResult& r = search.m_stuResult;
  // The parse runs in a statement of its own because the values listed after it are its results.
  const auto state = [&](const std::string& reply) {
    const int good = ReadReply(search, reply);
    return Values(good, search.GetResult(), search.m_bFindEnd, r.bResult, r.nThis, r.nCount, r.nFound);
  };
  search.SetCondition({}, 0x50028, nullptr);
  // A kind that cannot be sent does not accept a reply either, even one that reports success.
  EXPECT_EQ(ReadReply(search, R"({"result":true})"), 0);
  search.SetCondition({}, 0x50023, nullptr);
  EXPECT_EQ(state(R"({"result":true,"params":{"this":7}})"), "1 0 0 1 7 0 0");
  // In a reply with records bResult holds their number, here 2, and nThis keeps the 7 of the
  // earlier reply.
  EXPECT_EQ(state(R"({"params":{"found":2,"infos":[{"Type":"jpg"},{"Type":"jpg"}]}})"), "1 1 0 2 7 2 2");
  // Two files announced but none delivered: the parse fails and the search ends, while nFound
  // keeps the announced 2.
  EXPECT_EQ(state(R"({"params":{"found":2,"infos":[]}})"), "0 1 1 0 7 0 2");
  EXPECT_EQ(state(R"({"params":{"found":0}})"), "1 1 1 0 7 0 0");
  EXPECT_EQ(r.pRecords, nullptr);
  // Without a found member the number of infos stands in for it, and the end mark of the previous
  // reply is cleared.
  EXPECT_EQ(state(R"({"params":{"infos":[{"Type":"jpg"}]}})"), "1 1 0 1 7 1 1");  // the next search
  // A well-formed refusal still counts as parsed; the failure shows only in nErrorCode. Text that
  // is not JSON fails the parse itself, and the next good reply clears the error.
  EXPECT_EQ(ReadReply(search, R"({"result":false,"error":{"code":268632064}})"), 1);
  EXPECT_NE(r.nErrorCode, 0u);
  EXPECT_EQ(ReadReply(search, "no"), 0);
  EXPECT_EQ(r.nErrorCode, uint32_t(ERR_DATA_INVALID));
  EXPECT_EQ(Values(ReadReply(search, R"({"params":{"found":0}})"), r.nErrorCode), "1 0");

  const std::string page = R"({"params":{"found":2,"infos":[{},null,{}]}})";
  for (const auto& [kind, result] : {std::pair{0x5000e, "1 2"}, {0x50003, "1 3"}}) {  // as many as were found, or sent
    search.SetCondition({}, uint32_t(kind), nullptr);
    EXPECT_EQ(Values(ReadReply(search, page), r.nCount), result);
  }
}

TEST(FileSearch, AllKinds) {
  for (const FileKind& kind : FileKinds()) {
    SCOPED_TRACE(kind.code);
    // Rounded down to whole words plus two spare, the buffer covers the condition's full size and
    // has a first word even for size 0. That word carries the size, the rest is zero.
    std::vector<uint32_t> condition(kind.condition.size / 4 + 2);
    condition[0] = kind.condition.size;
    CReqSearch search;
    search.SetCondition({}, kind.code, condition.data());
    int length;
    // The buffer returned by Serialize belongs to the caller and is released as an array.
    const std::unique_ptr<char[]> sent(search.Serialize(&length));
    EXPECT_EQ(sent != nullptr, kind.condition.map != nullptr);

    // The kind's own mapping is run over the tree to build a record it can read, so a new kind is
    // covered without writing a reply for it.
    Json::Value page = Explore([&](Json::Value& tree) {
      Arena arena;
      PageContext context(&arena, false, nullptr, nullptr);
      const Filling filling(tree, arena);
      context.file = &tree;
      kind.file.map({tree, context}, arena.allocate(kind.file.size));
    });
    Json::Value reply;
    reply["params"]["found"] = 1;
    reply["params"]["infos"][0] = page;
    // The callback writes reply out afresh on each call, so it parses whatever state the tree is
    // in. No result is compared here; the check after it shows that the same search can still read
    // an empty last page.
    Mistreat(reply, [&] { ReadReply(search, Json::Write(reply)); });
    EXPECT_EQ(Values(ReadReply(search, R"({"params":{"found":0,"infos":[]}})"), search.m_bFindEnd), "1 1");
  }
}

TEST(FileSearch, Others) {
  FindNextFileRequest next;
  next.SetInfo({3, 4, 0});
  // Both methods share everything after the name. Unlike the search request, this one writes an
  // object of 0, and it asks for 32 files by default.
  const std::string rest = R"(","id":4,"session":3,"object":0,"params":{"this":0,"object":0,"count":32}})";
  EXPECT_EQ(next.Packet(false), Line(R"({"method":"mediaFileFind.findNextFile)" + rest));
  EXPECT_EQ(next.Packet(true), Line(R"({"method":"mediaFileFind.findNextFiles)" + rest));

  CReqGetTotalFileCount count;
  EXPECT_TRUE(Accepts(count, R"({"result":true,"params":{"count":12}})"));
  EXPECT_EQ(count.m_stuOut.value, 12);

  CReqMediaFileFindInstance create;
  for (int mode : {0, 1, 2}) {
    create.SetMode(mode);
    // Only mode 1 names a subclass; modes 0 and 2 send none.
    EXPECT_TRUE(Has(Tree(Sent(create)), mode == 1 ? R"({"subClassID":"AssistDevice"})" : R"({"subClassID":"absent"})"));
  }
  EXPECT_TRUE(Accepts(create, R"({"result":9})"));
  EXPECT_EQ(create.GetObject(), 9u);
  // The result is the handle of the new object, so 0 means that none was created.
  EXPECT_FALSE(Accepts(create, R"({"result":0})"));
  EXPECT_EQ(Call<CReqMediaFileFindDestroy>({}), "mediaFileFind.destroy null\n");
  EXPECT_EQ(Call<CReqSetFindingJumpOption>({-5}),
            "mediaFileFind.setQueryResultOptions " + Line(R"({"options":{"offset":-5}})"));
}
