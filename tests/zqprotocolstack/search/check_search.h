// What the tests of searches for files share.
#pragma once
#include "zqprotocolstack/check_request.h"
#include "zqprotocolstack/search/search.h"

// The condition as it is sent.
template <class T> Json::Value Sought(uint32_t kind, const T& condition) {
  CReqSearch search;
  search.SetCondition({}, kind, &condition);
  return Tree(Sent(search))["params"]["condition"];
}

// Reads a page of files and gives the first, which is valid until the next page. Before it come many that are broken.
template <class T> const T& Found(CReqSearch& search, uint32_t kind, const std::string& infos) {
  search.SetCondition({}, kind, nullptr);
  const std::string page =
      R"({"params":{"found":)" + std::to_string(Tree(infos).size()) + R"(,"infos":)" + infos + "}}";
  Json::Value reply = Tree(page);
  Mistreat(reply, [&] {
    const std::string broken = Json::Write(reply);
    ParseFindFileReply(&search, broken.c_str(), int(broken.size()));
  });
  EXPECT_EQ(ParseFindFileReply(&search, page.c_str(), int(page.size())), 1);
  EXPECT_EQ(search.m_stuResult.nBytes, Tree(infos).size() * sizeof(T));
  return *static_cast<const T*>(search.m_stuResult.pRecords);
}
