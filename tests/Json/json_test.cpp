/*
 * Sends texts and values through the JSON library and compares the results as text. Tree reads a
 * text into a value, Line gives the compact text written for it, and Values joins several results
 * with spaces so that one comparison covers them. The earlier tests check reading, errors and
 * conversions, largely with tables; the later ones check how values behave in memory and how they
 * are laid out, searched and iterated. The tests share no state.
 */
#include <algorithm>
#include <cmath>

#include "Json/path.h"
#include "Json/reader.h"
#include "Json/writer.h"
#include "check.h"

using Json::Value;

TEST(Json, Texts) {  // `back` is what Write returns for the value that was read from `text`
  const struct {
    // Whole numbers stay exact from -9223372036854775808 to 18446744073709551615 and become
    // doubles beyond that. A malformed number counts up to the fault: 1.2.3 gives 1.2, 1-2 gives
    // 1, and a lone minus gives 0.
    const char *text, *back;
  } cases[] = {
      {R"({"b":[1,2],"a":1,"c":{"x":true},"d":[],"e":{}})",
       R"({ "a" : 1, "b" : [ 1, 2 ], "c" : { "x" : true }, "d" : [  ], "e" : {  } })"},
      {R"({"b":1,"ab":2,"a":3,"B":4,"é":5,"":6})", R"({ "" : 6, "B" : 4, "a" : 3, "ab" : 2, "b" : 1, "é" : 5 })"},
      {R"({"a":{"x":1},"a":{"y":2}})", R"({ "a" : { "y" : 2 } })"},
      {"\"a/b\\\"\\t\001\303\251\"", "\"a\\/b\\\"\\t\001\303\251\""},
      {R"("\u00e9\ud83d\ude00\ud83dx\u20ac")", "\"\303\251\360\237\230\200\355\240\275x\342\202\254\""},
      {R"("ab\u0000cd")", R"("ab")"},
      {R"({"a\u0000b":1})", R"({ "a" : 1 })"},
      {R"([{"a\/b":"c\/d"},{"a\/b":1},{"a/bb":2}])", R"([ { "a\/b" : "c\/d" }, { "a\/b" : 1 }, { "a\/bb" : 2 } ])"},

      {"[-0, 01, -, 9223372036854775807, 9223372036854775808, 18446744073709551615]",
       "[ 0, 1, 0, 9223372036854775807, 9223372036854775808, 18446744073709551615 ]"},
      {"[18446744073709551616, 18446744073709551620, -9223372036854775808, -9999999999999999998]",
       "[ 1.844674407370955e+19, 1.844674407370955e+19, -9223372036854775808, -1.000000000000000e+19 ]"},
      {"[1e3, 1.2.3, 1-2, 1e, 0.1, 1e15, 1e20, 1e-5, 1e-4, -0.0]",
       "[ 1000.000000000000, 1.200000000000000, 1.000000000000000, 1.000000000000000, 0.1000000000000000, "
       "1000000000000000., 1.000000000000000e+20, 1.000000000000000e-05, 0.0001000000000000000, -0.000000000000000 ]"},
      {"[1e999, -1e999, 1e-999]", "[ inf, -inf, 0.000000000000000 ]"},

      {"{} xyz", "{  }"},
      {"[1]]", "[ 1 ]"},
      {"/* c */ {/**/ \"a\" :1, // c\n \"b\" : /* */ 2}", R"({ "a" : 1, "b" : 2 })"},
      {"[{\"a\":1 /* c */, \"b\":2 // c\n}, {\"a\":3 /* c */, \"b\":4 // d\n} /**/ /**/, 5 /**/]",
       R"([ { "a" : 1, "b" : 2 }, { "a" : 3, "b" : 4 }, 5 ])"},
  };
  for (const auto& c : cases) EXPECT_EQ(Line(c.text), c.back + std::string("\n"));
}

TEST(Json, Errors) {
  const char* const noValue = "Syntax error: value, object or array expected.";
  // Lines and columns count from 1, and \r\n is one line break. The place is the start of the
  // faulty token, while the detail points into it: for the text "\x" these are column 1 and column
  // 4, just behind the x.
  const struct {
    std::string text, place, message, detail;
  } cases[] = {
      {"", "Line 1, Column 1", noValue, ""},
      {"\"", "Line 1, Column 1", noValue, ""},
      {"\"a\\\"", "Line 1, Column 1", noValue, ""},
      {"\xEF\xBB\xBF{}", "Line 1, Column 1", noValue, ""},
      {"[nul", "Line 1, Column 2", noValue, ""},
      {"[\r\n x", "Line 2, Column 2", noValue, ""},
      {"[1,]", "Line 1, Column 4", noValue, ""},
      {"[/* c", "Line 1, Column 2", noValue, ""},
      {"+1", "Line 1, Column 1", noValue, ""},
      {"--1", "Line 1, Column 1", "'--1' is not a number.", ""},
      {"{\"a\":1,}", "Line 1, Column 8", "Missing '}' or object member name", ""},
      {"{\"a\" 1}", "Line 1, Column 6", "Missing ':' after object member name", ""},
      {"{\"a\":1 /* c */ 2}", "Line 1, Column 16", "Missing ',' or '}' in object declaration", ""},
      {"{\"a\":1 /* c }", "Line 1, Column 8", "Missing ',' or '}' in object declaration", ""},
      {"[\"\\n\" 2", "Line 1, Column 7", "Missing ',' or ']' in array declaration", ""},
      {"\"\\x\"", "Line 1, Column 1", "Bad escape sequence in string", "Line 1, Column 4"},
      {"\"\\u12\"", "Line 1, Column 1", "Bad unicode escape sequence in string: four digits expected.",
       "Line 1, Column 4"},
      {"\"\\u12g4\"", "Line 1, Column 1", "Bad unicode escape sequence in string: hexadecimal digit expected.",
       "Line 1, Column 7"},
      {std::string(513, '['), "Line 1, Column 513", "Syntax error: nesting too deep.", ""},
      {std::string(1000000, '['), "Line 1, Column 513", "Syntax error: nesting too deep.", ""},
  };
  for (const auto& c : cases) {
    Value root;
    Json::Reader reader;
    EXPECT_FALSE(reader.parse(c.text, root)) << c.text;
    const std::string detail = c.detail.empty() ? "" : "See " + c.detail + " for detail.\n";
    EXPECT_EQ(reader.getFormattedErrorMessages(), "* " + c.place + "\n  " + c.message + "\n" + detail);
  }

  Value root;
  Json::Reader reader;
  // 512 levels are still read; the rows above stop at the 513th bracket, even in a text of a
  // million.
  EXPECT_TRUE(reader.parse(std::string(512, '[') + std::string(512, ']'), root));
  EXPECT_EQ(reader.getFormattedErrorMessages(), "");
  EXPECT_FALSE(reader.parseWithLength("1", -1, root));
  // A failed parse keeps what it has read so far: the broken third element is left as null, and c,
  // which follows the error, is missing.
  EXPECT_FALSE(reader.parse(R"({"a":[1,{"b":2},tru],"c":3})", root));
  EXPECT_EQ(Json::Write(root), Line(R"({"a":[1,{"b":2},null]})"));
}

TEST(Json, Conversions) {  // asInt, asUInt, asInt64, asUInt64, asDouble, asBool, asString
  const struct {
    // A signed 64-bit number is cut to its low 32 bits, so 4294967297 gives 1 as int, but a
    // negative number gives 0 as unsigned. The double 0x1p63 gives 0 as int and the limit
    // 9223372036854775807 as int64. A text is true unless it is empty, so "0" is true.
    Value value;
    const char* as;
  } cases[] = {
      {{}, "0 0 0 0 0 0 "},
      {7, "7 7 7 7 7 1 "},
      {-1, "-1 0 -1 0 -1 1 "},
      {(int64_t(1) << 32) + 1, "1 1 4294967297 4294967297 4.29497e+09 1 "},
      {2147483646u, "2147483646 2147483646 2147483646 2147483646 2.14748e+09 1 "},
      {2147483647u, "0 2147483647 2147483647 2147483647 2.14748e+09 1 "},
      {-1.9, "-1 0 -1 0 -1.9 1 "},
      {2147483647.5, "0 2147483647 2147483647 2147483647 2.14748e+09 1 "},
      {0x1p63, "0 0 9223372036854775807 9223372036854775808 9.22337e+18 1 "},
      {0x1p64, "0 0 0 18446744073709551615 1.84467e+19 1 "},
      {std::nan(""), "0 0 0 0 nan 1 "},
      {"0", "0 0 0 0 0 1 0"},
      {"", "0 0 0 0 0 0 "},
      {true, "1 1 1 1 1 1 true"},
      {Json::TypeArray, "0 0 0 0 0 0 "},
  };
  for (const auto& c : cases) {
    const Value& v = c.value;
    EXPECT_EQ(Values(v.asInt(), v.asUInt(), v.asInt64(), v.asUInt64(), v.asDouble(), v.asBool(), v.asString()), c.as);
  }
}

TEST(Json, References) {
  Value v;
  // Taken before 1000 more members are added; writing through it afterwards must still reach k.
  Value& kept = v["k"];
  for (int i = 0; i < 1000; ++i) v[std::to_string(i)] = i;
  kept = 7;
  v["x"] = v["k"];
  EXPECT_EQ(Values(v["k"].asInt(), v["x"].asInt(), v["999"].asInt(), v.size()), "7 7 999 1002");

  const Value& read = v;
  EXPECT_EQ(&read["q"], &Value::sharedNull());
  EXPECT_FALSE(read.isMember("q"));
  v = Value();
  EXPECT_TRUE(v["q"].isNull());
  EXPECT_EQ(Json::Write(v), "{ \"q\" : null }\n");
  EXPECT_TRUE(v.isMember("q"));
  // An index turns the object into an array and drops q. Elements 0 and 1 were never set and are
  // written as null; the negative index changes nothing.
  v[2] = 1;
  v[-1] = 5;
  EXPECT_EQ(Json::Write(v), "[ null, null, 1 ]\n");

  constexpr static char Key[16] = "q";  // the array is longer than its string
  v = Tree(R"({"q":5})");
  // If the key included the zeros behind q, it would be another name and there would be two
  // members.
  EXPECT_EQ(Values(v[Key].asInt(), v.size()), "5 1");
}

// A value may be replaced by a part of itself. References to members that both have stay valid.
TEST(Json, Assignment) {
  Value v = Tree(R"({"a":{"b":1,"a":"a text that needs memory of its own"},"c":2})");
  Value& kept = v["a"];
  v = v["a"];
  EXPECT_EQ(Json::Write(v), Line(R"({"a":"a text that needs memory of its own","b":1})"));
  EXPECT_EQ(&kept, &v["a"]);
  v = v["a"];
  EXPECT_STREQ(v.asCString(), "a text that needs memory of its own");

  v = Tree("[[1,[2]]]");
  v = v[0];
  EXPECT_EQ(Json::Write(v), "[ 1, [ 2 ] ]\n");
  Value other = std::move(v[1]);  // outlives v
  v = Value();
  EXPECT_EQ(Json::Write(other), "[ 2 ]\n");
  other = Tree("[[]]");
  other = std::as_const(other);
  EXPECT_EQ(Json::Write(other), "[ [  ] ]\n");
  other = Value(Json::TypeArray);
  EXPECT_TRUE(other.isNull());

  // The target is longer than the source. Its old element 2 must be gone, which shows when index 3
  // is set and the gap is written as null.
  Value many = Tree(ListOf(100, "[1]")), few = Tree("[[1,2],3]");
  many = few;
  many[3] = 4;
  EXPECT_EQ(Json::Write(many), "[ [ 1, 2 ], 3, null, 4 ]\n");
}

// The objects in an array share their keys, as long as they have the same members.
TEST(Json, UnlikeElements) {
  const char* const names[] = {"a", "Name", "b", "Enabled", "VeryLongNameOfAMember", "c"};
  Value written;
  // Bit number place of i decides whether element i has that member, which then holds i + place.
  // For i = 5, binary 101, these are a with 5 and b with 7. After 64 elements the insertion starts
  // one name further on, so equal sets of members arise in different orders.
  for (int i = 0; i < 500; ++i)
    for (int k = 0; k < 6; ++k)
      if (const int place = (k + i / 64) % 6; i >> place & 1) written[i][names[place]]["x"] = i + place;
  written[7]["d"] = 5;
  written[300] = written[499];
  written[8] = Value();
  const Value read = Tree(Json::Write(written));
  EXPECT_EQ(Json::Write(read), Json::Write(written));
  // The range leaves out elements 7, 8 and 300, which were changed by hand. Both lists are read as
  // const, because a plain lookup would add the missing members.
  for (const Value* list : {&std::as_const(written), &read})
    for (int i = 9; i < 300; ++i)
      for (int k = 0; k < 6; ++k) ASSERT_EQ((*list)[i][names[k]]["x"].asInt(), i >> k & 1 ? i + k : 0) << i << names[k];
  EXPECT_EQ(Values(read[7].size(), read[7]["d"].asInt(), read[8].isNull(), read[300]["a"]["x"].asInt()), "4 5 1 499");
}

TEST(Json, Sizes) {
  Value v;
  v.resize(3);
  EXPECT_EQ(Json::Write(v), "[ null, null, null ]\n");
  EXPECT_FALSE(v == Tree("[null,null,null]"));  // the first two elements are missing
  EXPECT_TRUE(v == Tree("[]") || v.asBool());
  v[0] = 5;
  v.resize(2);
  EXPECT_EQ(Json::Write(v), "[ 5, null ]\n");
  v.resize(0);
  EXPECT_EQ(Json::Write(v), "null\n");
  v[2000000000] = 1;  // takes no memory for the missing elements
  EXPECT_EQ(Values(v.size(), v.getOr(0, 9).asInt(), v[2000000000].asInt()), "2000000001 9 1");
  v.resize(3000000000);
  EXPECT_EQ(v.size(), 3000000000);
}

TEST(Json, Comparison) {
  // The kind decides first: null, signed, unsigned, double, text, bool, array, object. That is why
  // 7 comes before 2u. A shorter array precedes a longer one, so [9] comes before [1,2], and
  // objects compare names before values.
  const Value ascending[] = {{},
                             -1,
                             7,
                             2u,
                             1.5,
                             "",
                             "a",
                             "b",
                             false,
                             true,
                             Tree("[9]"),
                             Tree("[1,2]"),
                             Tree("[1,3]"),
                             Tree(R"({"b":1})"),
                             Tree(R"({"c":0})")};
  // The values lie in one array, so their addresses give the expected order and equality of each
  // pair.
  for (const Value& a : ascending)
    for (const Value& b : ascending)
      EXPECT_EQ(Values(a < b, a == b), Values(&a < &b, &a == &b)) << Json::Write(a) << Json::Write(b);
  EXPECT_TRUE(Value(7) == Value(7u));
  EXPECT_FALSE(Value(2147483647) == Value(2147483647u));
}

TEST(Json, Styled) {
  const Value v = Tree(R"({"b":[1,2],"a":1,"c":{"x":true},"d":[],"e":{},"f":[[1]]})");
  EXPECT_EQ(v.toStyledString(), R"({
   "a" : 1,
   "b" : [ 1, 2 ],
   "c" : {
      "x" : true
   },
   "d" : [],
   "e" : {},
   "f" : [
      [ 1 ]
   ]
}
)");
  const auto lines = [](const std::string& text) {
    const std::string styled = Tree(text).toStyledString();
    return std::count(styled.begin(), styled.end(), '\n');
  };
  // 23 ones need 71 characters with brackets, commas and spaces and stay on one line. 24 would
  // need 74, so each gets its own line, and the brackets add two: 26.
  EXPECT_EQ(Values(lines(ListOf(23, "1")), lines(ListOf(24, "1")), lines(ListOf(6, "\"0123456789\""))), "1 26 8");
}

TEST(Json, Comments) {
  Value v;
  EXPECT_TRUE(Json::Reader().parse("// first\r\n{\"a\":[1, /* one */ 2], // a\n\"b\":{}}\n/* end */", v, true));
  EXPECT_EQ(v.toStyledString(), R"(// first

{
   "a" : [ 1, 2 ], // a
   "b" : {}
}
/* end */

)");
  EXPECT_EQ(v["a"][0].getCommentText(Json::PlaceSameLine), "/* one */");
  const Value copy = v;
  EXPECT_EQ(copy["a"].getCommentText(Json::PlaceSameLine), "// a\n");

  EXPECT_TRUE(Json::Reader().parse(R"({"a":[1] /* one */, "b":2})", v, true));
  EXPECT_EQ(v["a"].getCommentText(Json::PlaceSameLine), "/* one */");

  const std::string text(300, 'x');
  EXPECT_TRUE(Json::Reader().parse("[// c\n\"" + text + "\",\"" + text + "\"]", v, true));
  EXPECT_EQ(v[1].asString(), text);

  v = Tree(R"({"keep":1,"old":2})");
  v["old"].setCommentText("// about the old one", Json::PlaceBefore);
  // The member new takes the place of old and must not inherit its comment.
  v = Tree(R"({"keep":1,"new":2})");
  EXPECT_FALSE(v["new"].hasCommentText(Json::PlaceBefore));
  // This comment has no newline, so the writer must add one, or reading the text again would
  // swallow the next member.
  v["keep"].setCommentText("// ends in a space ", Json::PlaceSameLine);
  EXPECT_TRUE(Tree(v.toStyledString()) == v);
}

TEST(Json, CompactTexts) {
  // Comments are dropped, an array is reduced to its first element, an empty array becomes null,
  // and an unreadable text gives an empty result.
  const char* const cases[][2] = {{"// one\n{\n\"a\":1}", "{ \"a\" : 1 }\n"},
                                  {R"([{"a":1},{"b":2}])", "{ \"a\" : 1 }\n"},
                                  {"null", "null\n"},
                                  {"[]", "null\n"},
                                  {"{", ""}};
  for (const auto& c : cases) EXPECT_EQ(Json::CompactJsonText(c[0]), c[1]);
}

TEST(Json, Iterators) {
  std::string found;
  Value v = Tree(R"({"b":1,"a":[5,6]})");
  for (auto member = v.begin(); member != v.end(); ++member) found += member.name() + Json::Write(*member);
  EXPECT_EQ(found, "a[ 5, 6 ]\nb1\n");
  for (Value& element : v["a"]) element = element.asInt() + 1;
  const auto last = --v["a"].end();
  EXPECT_EQ(Values(last->asInt(), last.index(), last.key().asInt(), last - v["a"].begin(), v.begin().key().asString()),
            "7 1 1 1 a");
  EXPECT_TRUE(v["b"].begin() == v["b"].end());
}

TEST(Json, Paths) {
  using Json::ValuePath;
  const Value v = Tree(R"({"a":{"b":[1,2,{"x":3}]},"c":[4]})");
  const struct {
    ValuePath path;
    // -1 stands for a path that leads nowhere. Extra dots are ignored, c[ counts as index 0, and
    // each % takes the next argument as a name or an index.
    int found;
  } cases[] = {
      {{"a.b[2].x"}, 3},    {{".a..b[1]"}, 2},
      {{"c["}, 4},          {{"%.%[%].x", "a", "b", 2u}, 3},
      {{"[%]", "a"}, 0},    {{"%[0]", std::string("c")}, 4},
      {{"a.b[3]"}, -1},     {{"c.x"}, -1},
      {{"a.b[2].x.y"}, -1},
  };
  for (const auto& c : cases) {
    EXPECT_EQ(c.path.resolveOr(v, -1).asInt(), c.found) << &c - cases;
    // resolve has no default and gives null, which is 0 as int, hence the max.
    EXPECT_EQ(c.path.resolve(v).asInt(), std::max(c.found, 0)) << &c - cases;
  }
  EXPECT_EQ(&ValuePath("c[5].x").resolve(v), &Value::sharedNull());
  Value made;
  EXPECT_EQ(&ValuePath("a.b").make(made), &made["a"]["b"]);
  EXPECT_EQ(Json::Write(made), Line(R"({"a":{"b":null}})"));
}
