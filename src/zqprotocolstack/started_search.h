#pragma once
#include "Mapping/fields.h"

namespace Quorin {

// What a device answers to the start of a search: the token that names it, and how much it found.
template <class Token = uint32_t, class Count = Token> struct StartedSearch {
  Token token;
  Count totalCount;
};
template <class Token, class Count> void Map(Fields f, StartedSearch<Token, Count>& r) {
  f("token", r.token);
  f("totalCount", r.totalCount);
}

}  // namespace Quorin
