// What a record has read it writes as it was, or else not at all: for those of commands, rules and requests.
#pragma once
#include <cmath>
#include <set>

#include "check.h"

// What devices send, with a number for each #. A place of a text takes the first of them that comes back.
inline const char* const Examples[] = {
    // what most records hold
    R"("T#")", R"("Split9")", R"(["T#"])", "[#,#]", "[[#,#],[#,#]]", R"([["Preset",#,#,#,#]])",
    R"([["1 08:00:00-17:30:#"]])", "#", "true", "0.#",
    // other lists, points, lines and regions
    "[#,#,#,#]", "[#,#,#,#,#,#]", "[0.#,0.#]", "[0.#,0.#,0.#]", "[true]", R"(["",""])", R"([9600,8,"Even","2"])",
    "[[#,#,#,#]]", "[[[#,#],[#,#]]]",
    // other times
    R"("2024-02-# 04:05:06")", R"("2024-02-# 04:05:06.0")", R"("2024-02-#")", R"("04:05:#")", R"("08:#")",
    R"("1 08:00:00-17:30:#")", R"("08:00:00-17:30:#")", R"(["1 08:00:00-17:30:#"])",
    R"(["2024-02-# 04:05:06","2024-02-# 04:05:06"])", "17000000#",
    // numbers and names of which there are few
    "[1,2]", "[#]", "1", "9600", "8", R"("#")", R"("CIF")", R"("French")", R"("Manual")", R"("IVSAdaptive")", R"("|")"};

// Whether a value came back, or nothing in its place. A list may bring all its room.
inline bool IsSame(const Json::Value& sent, const Json::Value& back) {
  if (back.isNull()) return true;
  if (sent.isNumber() && back.isDouble()) return std::abs(sent.asDouble() - back.asDouble()) < 1e-4;
  if (sent.type() != Json::TypeArray) return sent.isBool() == back.isBool() && sent == back;
  bool same = back.type() == Json::TypeArray;
  for (int i = 0; same && i < int(sent.size()); ++i) same = !back[i].isNull() && IsSame(sent[i], back[i]);
  return same;
}

// Calls use(explored, place, back, key) for the places of a text that hold values.
template <class Use>
void ForPlaces(Json::Value& explored, Json::Value& text, const Json::Value& back, Use use, const char* key = "") {
  const bool isList = explored.type() == Json::TypeArray;
  if (!explored.size() || (isList && explored[0].isInt())) return use(explored, text, back, key);
  for (const char* name : explored.getMemberNames()) ForPlaces(explored[name], text[name], back[name], use, name);
  for (int i = 0; isList && i < int(explored.size()); ++i) ForPlaces(explored[i], text[i], back[i], use, key);
}

// What happens to members that are not read: there may be none, they are not written either, or as the record has them.
enum class Unread : uint8_t { None, LeftOut, Written };

// What was read is written as it was, but for the members that go one way. Gives a text with a value wherever one comes
// back.
template <class Echo>
Json::Value SweepEcho(Json::Value explored, const std::set<std::string>& oneWay, Unread unread, Echo echo) {
  Json::Value text = explored, back;
  for (const char* const example : Examples) {
    int places = 0;
    bool open = back.isNull();
    ForPlaces(explored, text, back, [&](auto& explored, auto& place, auto& back, const char* key) {
      if (!back.isNull() && IsSame(place, back)) explored = "";  // found
      if (explored.isString()) return;
      open = open || !oneWay.contains(key);
      std::string value = example;
      int number = 10 + places++ % 12;
      for (size_t at; (at = value.find('#')) != value.npos;) value.replace(at, 1, std::to_string(number++));
      place = Tree(value);
    });
    if (!open) break;
    back = echo(text);
  }
  ForPlaces(explored, text, back, [&](auto&, auto& place, auto& back, auto) {
    if (back.isNull() || !IsSame(place, back)) place = Json::Value();
  });
  back = echo(text);
  ForPlaces(explored, text, back, [&](auto&, auto& place, auto& back, const char* key) {
    const bool isGood =
        !place.isNull() ? IsSame(place, back) : unread >= (back.isNull() ? Unread::LeftOut : Unread::Written);
    if (!isGood && !oneWay.contains(key)) ADD_FAILURE() << key << " came back as " << Json::Write(back);
  });
  return text;
}

// A text that comes to two places of a record has a short field and a whole one. What a caller changes in the whole one
// is written. Reading gives the records: that of the text, and the first one of each list that it points to.
using Places = std::vector<std::pair<char*, size_t>>;
template <class Read, class Write>
void SweepCopies(Json::Value text, const std::set<std::string>& oneWay, Read read, Write write) {
  std::vector<std::pair<std::string, std::string>> sent;  // with their keys
  ForPlaces(text, text, text, [&](auto&, auto& place, auto&, const char* key) {
    if (!place.isString() || place.asText()[0] != 'T' || oneWay.contains(key)) return;
    sent.emplace_back("T" + std::to_string(100 + sent.size()), key);
    place = sent.back().first;
  });
  if (sent.empty()) return;
  for (const auto& [record, size] : Places(read(text))) {
    for (const auto& [value, key] : sent) {
      const std::string_view bytes(record, size), whole(value.c_str(), value.size() + 1);
      const size_t first = bytes.find(whole), second = first == bytes.npos ? first : bytes.find(whole, first + 1);
      if (second == bytes.npos || bytes.find(whole, second + 1) != bytes.npos) continue;
      record[second] = 'U';
      if (Json::Write(write()).find("\"U" + value.substr(1)) == std::string::npos)
        ADD_FAILURE() << key << " isn't written when its whole copy is changed";
      record[second] = 'T';
    }
  }
}
