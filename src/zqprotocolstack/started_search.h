// Records that many searches share: the reply to the request that starts a search, and the input of the requests that
// fetch its results page by page.
#pragma once
#include "zqprotocolstack/request.h"

namespace Quorin {

// The reply to the start of a search. The next requests identify the search by the token. tokenKey and countKey are
// the names of the two members in the reply.
template <Key tokenKey, Key countKey, class Token = uint32_t, class Count = Token> struct StartedSearch {
  Token token;
  Count totalCount;
};
template <Key tokenKey, Key countKey, class Token, class Count>
void Map(Fields f, StartedSearch<tokenKey, countKey, Token, Count>& r) {
  f(tokenKey.name, r.token);
  f(countKey.name, r.totalCount);
}
// The reply to the start of a search, in a record that begins with dwSize.
template <class Token = uint32_t, class Count = Token> struct SizedStartedSearch {
  uint32_t dwSize;
  Token token;
  Count totalCount;
};
template <class Token, class Count> void Map(Fields f, SizedStartedSearch<Token, Count>& r) {
  f("token", r.token);
  f("totalCount", r.totalCount);
}

// The input of a request for one page of the results. Range is a record with three members: dwSize, the index of the
// first entry, and the number of entries.
template <class Range, Key tokenKey, Key firstKey, Key countKey> struct SearchPage {
  Range Page;
  uint32_t Token;
};
template <class Range, Key tokenKey, Key firstKey, Key countKey>
void Map(Fields f, SearchPage<Range, tokenKey, firstKey, countKey>& r) {
  auto& [size, first, count] = r.Page;
  f(tokenKey.name, r.Token);
  f(firstKey.name, first);
  f(countKey.name, count);
}

}  // namespace Quorin
