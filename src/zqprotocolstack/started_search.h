// What searches have in common: the answer to their start, and how the next requests ask for a page of what was found.
#pragma once
#include "zqprotocolstack/request.h"

namespace Quorin {

// The token that names the search from then on, and how much it found, under the names that the device has for them.
template <Key tokenKey, Key countKey, class Token = uint32_t, class Count = Token> struct StartedSearch {
  Token token;
  Count totalCount;
};
template <Key tokenKey, Key countKey, class Token, class Count>
void Map(Fields f, StartedSearch<tokenKey, countKey, Token, Count>& r) {
  f(tokenKey.name, r.token);
  f(countKey.name, r.totalCount);
}
// The same as a record of the caller, which begins with its size.
template <class Token = uint32_t, class Count = Token> struct SizedStartedSearch {
  uint32_t dwSize;
  Token token;
  Count totalCount;
};
template <class Token, class Count> void Map(Fields f, SizedStartedSearch<Token, Count>& r) {
  f("token", r.token);
  f("totalCount", r.totalCount);
}

// The caller's record says which page: behind its size the first entry and how many.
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
