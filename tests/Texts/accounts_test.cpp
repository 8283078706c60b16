/*
 * Checks how lists of rights, groups and users are parsed from text, packed into text and copied
 * between record sizes. Items are joined by && and their fields by colons. Parsed groups and users
 * are turned back into one string by Show and ShowUser, so a single comparison covers several
 * fields. For packing, Group and User build the records that go in, and the text that comes out is
 * compared whole. Many limits passed to the calls sit exactly at the length of a sample name or
 * password.
 */
#include "Texts/accounts.h"

#include <memory>
#include <vector>

#include "Texts/account_operations.h"
#include "Utils/rpc_error.h"
#include "check.h"

// Bounded by the array size because a field filled to its last byte has no terminating zero.
template <size_t N> static std::string Field(const char (&field)[N]) { return {field, strnlen(field, N)}; }

// Goes through FormatRightIdList, so these checks also depend on that function. Its output is
// taken by length, not up to a zero, and 64 bytes are enough only for the short lists used here.
template <class Record> static std::string Rights(const Record& record) {
  char out[64];
  int32_t length = 0;
  EXPECT_EQ(FormatRightIdList(out, record.rights, record.rightCount, &length, sizeof out), 0);
  return {out, size_t(length)};
}

template <class Group> static std::string Show(const Group& group) {
  return std::to_string(group.id) + "|" + Field(group.name) + "|" + Rights(group) + "|" + Field(group.memo);
}
template <class User> static std::string ShowUser(const User& user) {
  return Show(user) + "|" + Field(user.password) + "|" + std::to_string(user.groupId) + "|" +
         std::to_string(user.reusable);
}

// The count must be at least 1: the loop decrements before it tests, so 0 would step to -1 and go
// on appending.
static std::string Repeat(const std::string& item, int count) {
  std::string list = item;
  while (--count) list += "&&" + item;
  return list;
}

TEST(Accounts, ListsOfRights) {
  // With 33 letters, substr(1) has 32, which is accepted but stored as 31, and the full name is
  // refused. The same row shows that a memo keeps its leading blank and loses the trailing one.
  const std::string name(33, 'n');
  struct {
    std::string text;
    int32_t result, count, dropped;
    std::string first;
  } const cases[] = {
      {"", 0, 0, 0, "0  "},
      {"1:a:x&&2:b:y", 0, 1, 1, "1 a x"},
      {"7:" + name.substr(1) + ": x ", 0, 1, 0, "7 " + name.substr(2) + "  x"},
      {"7:" + name + ":x", ERR_DATA_INVALID, 1, 0, "0  "},
      {"7:a", ERR_DATA_INVALID, 1, 0, "0  "},
      {"&&1:a:x", ERR_DATA_INVALID, 1, 1, "0  "},
  };
  // Lives outside the loop, so the third case, which expects 0 right after a case that left 1,
  // shows that the parser resets it on each call.
  uint8_t dropped = 0;
  for (const auto& c : cases) {
    RightItemEx item{};
    int32_t count = 0;
    // There is room for one item. A second item is not an error but is reported through dropped,
    // while a malformed first item fails with count already at 1 and the item still zero.
    EXPECT_EQ(ParseRightItemEx(c.text.c_str(), int32_t(c.text.size()), &item, &count, 1, &dropped), c.result) << c.text;
    EXPECT_EQ(count, c.count) << c.text;
    EXPECT_EQ(dropped, c.dropped) << c.text;
    EXPECT_EQ(std::to_string(item.id) + " " + Field(item.name) + " " + Field(item.memo), c.first);
  }
}

TEST(Accounts, ListsOfGroups) {
  // Nine letters pass the name limit of 9 and ten do not. A third right beyond the limit of 2 is
  // dropped silently. The last case fails on its trailing separator after the first group was
  // already stored, so a failed parse can leave records filled.
  struct {
    const char* text;
    int32_t result;
    std::string first;
  } const cases[] = {
      {"3:operators:5, 6,7:night shift", 0, "3|operators|5,6|night shift"},
      {"3:operators::x", -1, "0|||"},
      {"3:operators:5", -1, "0|||"},
      {"3:operators2:5:x", -1, "0|||"},
      {"3:a:5:x&&", -1, "3|a|5|x"},
  };
  for (const auto& c : cases) {
    std::vector<GroupInfo4268> groups(2);
    int32_t count = 0;
    EXPECT_EQ(ParseGroupInfoList4268(c.text, 1, groups.data(), &count, 9, 2, nullptr, 2), c.result) << c.text;
    EXPECT_EQ(Show(groups[0]), c.first);
  }
  std::vector<GroupInfo1452> groups(20);
  int32_t count = 0;
  // Each group gets 401 rights, of which 320 are kept, and 20 of the 21 groups are stored. Neither
  // excess is an error here, and the blanks around the name are trimmed.
  std::string text = "1: a :0";
  for (int i = 0; i < 400; ++i) text += ",1";
  EXPECT_EQ(ParseGroupInfoList1452(Repeat(text + ":x", 21).c_str(), 1, groups.data(), &count, 9, 1000), 0);
  EXPECT_EQ(count, 20);
  EXPECT_EQ(groups[19].rightCount, 320);
  EXPECT_EQ(Field(groups[19].name), "a");
}

TEST(Accounts, ListsOfUsers) {
  // The limits of 8 and 6 apply to name and password: "secret" just fits, "secrets" fails. A
  // seventh field is optional and sets reusable, which otherwise stays 0.
  struct {
    const char* text;
    int32_t result;
    std::string first;
  } const cases[] = {
      {"1:ann:secret:4:5,6:memo", 0, "1|ann|5,6|memo|secret|4|0"},
      {"1:ann:secret:4::memo:2", 0, "1|ann||memo|secret|4|2"},
      {"1:ann:secrets:4::memo", -1, "0||||||0"},
      {"1:ann:secret:4:5", -1, "0||||||0"},
  };
  for (const auto& c : cases) {
    const auto user = std::make_unique<UserInfo4436>();
    int32_t count = 0, special = 0;
    EXPECT_EQ(ParseUserInfoList4436(c.text, 1, user.get(), &count, &special, 8, 6, 9, nullptr, 1), c.result) << c.text;
    // Here special is 1 for any list that parses, even without the seventh field, unlike
    // ParseUserItem below.
    EXPECT_EQ(special, c.result == 0);
    if (c.result == 0) { EXPECT_EQ(ShowUser(*user), c.first); }
  }
}

TEST(Accounts, ShortRecords) {
  // For a single user, special tells whether the seventh field was present. Left empty, it makes
  // reusable 1; given, it may be just one character, so "00" fails. A trailing comma among the
  // rights adds a right of 0, and "longname" is cut to seven letters without an error.
  struct {
    const char* text;
    int32_t result, special;
    std::string user;
  } const cases[] = {
      {"1:ann:password:4:5,6,:memo", 0, 0, "1|ann|5,6,0|memo|password|4|0"},
      {"1:longname:p:4::memo:", 0, 1, "1|longnam||memo|p|4|1"},
      {"1:ann:p:4:5:memo:0", 0, 1, "1|ann|5|memo|p|4|0"},
      {"1:ann:p:4:5:memo:00", -1, 0, ""},
      {"1:ann:p:4:12345678:memo", -1, 0, ""},
      {"1:ann:p:4:5:memo:0:", -1, 0, ""},
      {"1:ann:p:4:5", -1, 0, ""},
  };
  for (const auto& c : cases) {
    UserItem user{};
    int32_t special = 0;
    EXPECT_EQ(ParseUserItem(c.text, int32_t(strlen(c.text)), &user, &special), c.result) << c.text;
    EXPECT_EQ(special, c.special) << c.text;
    if (c.result == 0) { EXPECT_EQ(ShowUser(user), c.user); }
  }

  // Uses one array of user records as the output for each kind of list. Gives the error if there
  // is one and otherwise the count, so one number can be compared.
  const auto parse = [](int32_t kind, const std::string& item, int items) {
    std::vector<UserItem> records(200);
    const std::string text = Repeat(item, items);
    int32_t count = 0, special = 0;
    const int32_t result = ParseAccountList(kind, text.data(), int32_t(text.size()), records.data(), &count, &special);
    return result ? result : count;
  };
  // Lists of kind 0, 1 and 2 end at 100, 20 and 200 items. One item more fails the whole list
  // instead of being dropped, with -1 where a malformed right gives ERR_DATA_INVALID.
  EXPECT_EQ(parse(0, "1:a:x", 100), 100);
  EXPECT_EQ(parse(0, "1:a:x", 101), -1);
  EXPECT_EQ(parse(0, "1:a", 1), ERR_DATA_INVALID);
  EXPECT_EQ(parse(1, "1:a:5:x", 20), 20);
  EXPECT_EQ(parse(1, "1:a:5:x", 21), -1);
  EXPECT_EQ(parse(2, "1:a:p:4:5:x", 200), 200);
  EXPECT_EQ(parse(2, "1:a:p:4:5:x", 201), -1);
  EXPECT_EQ(parse(3, "1:a:x", 1), -1);

  uint32_t rights[100];
  int32_t count = 0;
  // Empty entries count as rights: 99 commas separate 100 of them, which fills the array exactly,
  // and the hundredth comma would need a 101st.
  const std::string numbers(200, ',');
  EXPECT_EQ(ParseRightIdList(numbers.data(), 99, rights, &count), 0);
  EXPECT_EQ(count, 100);
  EXPECT_EQ(ParseRightIdList(numbers.data(), 100, rights, &count), -1);

  const uint32_t some[] = {1, 22, 333};
  // "1,22,333" has exactly eight characters, so the result carries no terminating zero and must be
  // read by its length.
  char out[8];
  EXPECT_EQ(FormatRightIdList(out, some, 3, &count, 8), 0);
  EXPECT_EQ(std::string(out, size_t(count)), "1,22,333");
  EXPECT_EQ(FormatRightIdList(out, some, 3, &count, 7), -1);
}

// The record starts zeroed because copy writes no terminating zero. A name shorter than the field
// is ended by the zeros already there.
template <class Record> static Record Group(uint32_t id, const char* name) {
  Record group{};
  group.id = id;
  std::string(name).copy(group.name, sizeof group.name);
  group.rightCount = 3;
  group.rights[0] = 1, group.rights[1] = 2, group.rights[2] = 5;
  strcpy(group.memo, "night shift");
  return group;
}
template <class Record> static Record User(uint32_t id, const char* name, const char* password) {
  Record user = Group<Record>(id, name);
  user.groupId = 4;
  std::string(password).copy(user.password, sizeof user.password);
  return user;
}

TEST(Accounts, Operations) {
  // A modification starts with the old name and the old id: "ops:2:newgroup" takes 2 from the old
  // group, not 3 from the new one. ModifyUser also takes the old password, and ModifyPassword
  // writes the new one twice. With reusable 1 the user's flag is appended, with 2 it is left out.
  // Code 7 is no operation and fails.
  struct {
    int32_t code;
    int64_t reusable;
    std::string text;
  } const cases[] = {
      {AddGroup, 0, "3:newgroup:1,2,5:night shift"},
      {DeleteGroup, 0, "newgroup"},
      {ModifyGroup, 0, "ops:2:newgroup:1,2,5:night shift"},
      {AddUser, 1, "8:bob:new:4:1,2,5:night shift:0"},
      {AddUser, 2, "8:bob:new:4:1,2,5:night shift"},
      {DeleteUser, 0, "bob"},
      {ModifyUser, 1, "ann:7:bob:password:4:1,2,5:night shift:0"},
      {ModifyPassword, 0, "ann:password:new:new"},
      {7, 0, ""},
  };
  const auto group = Group<GroupItem>(3, "newgroup"), oldGroup = Group<GroupItem>(2, "ops");
  const auto user = User<UserItem>(8, "bob", "new"), oldUser = User<UserItem>(7, "ann", "password");
  const auto group0 = Group<GroupInfo456>(3, "newgroup"), oldGroup0 = Group<GroupInfo456>(2, "ops");
  const auto user0 = User<UserInfo480>(8, "bob", "new"), oldUser0 = User<UserInfo480>(7, "ann", "password");
  for (const auto& c : cases) {
    // Relies on the group operations being numbered before those on users. The records are passed
    // as void pointers, so a wrong choice here would have them read as the wrong type.
    const bool groups = c.code <= ModifyGroup;
    // The buffer is allocated at exactly the given size, with no room for a terminating zero. A
    // failure becomes an empty string.
    const auto pack = [&](bool ex, int32_t size) -> std::string {
      const std::unique_ptr<char[]> out(new char[size_t(size)]);
      int32_t length = 0;
      const int32_t result = ex ? PacketAccountOperationEx(c.code, groups ? (void*)&group0 : (void*)&user0,
                                                           groups ? (void*)&oldGroup0 : (void*)&oldUser0, out.get(),
                                                           &length, size, 8, 8, c.reusable, 0)
                                : PacketAccountOperation(c.code, groups ? (void*)&group : (void*)&user,
                                                         groups ? (void*)&oldGroup : (void*)&oldUser, out.get(),
                                                         &length, size, c.reusable);
      return result ? "" : std::string(out.get(), size_t(length));
    };
    const int32_t size = int32_t(c.text.size());
    for (const bool ex : {false, true}) {
      EXPECT_EQ(pack(ex, size), c.text);
      // Skipped for the empty text, where one byte less would be a negative size.
      if (size) { EXPECT_EQ(pack(ex, size - 1), "") << c.text; }
    }
  }
}

TEST(Accounts, OperationsCheckTheirRecords) {
  const auto user = std::make_unique<UserInfo12624>(User<UserInfo12624>(8, "bobby", "new"));
  char out[99];
  int32_t length = 0;
  // The name and password limits vary around "bobby" and "new", which have five and three letters.
  // Deleting writes only the name, so a password over its limit does not matter there.
  const auto pack = [&](int32_t code, int32_t name, int32_t password) {
    return PacketAccountOperationEx(code, user.get(), nullptr, out, &length, 99, name, password, 0, 3);
  };
  EXPECT_EQ(pack(AddUser, 5, 3), 0);
  EXPECT_EQ(pack(AddUser, 4, 3), -1);
  EXPECT_EQ(pack(AddUser, 5, 2), -1);
  EXPECT_EQ(pack(DeleteUser, 5, 2), 0);
  EXPECT_EQ(pack(ModifyUser, 5, 3), -1);          // no old record
  for (const char* password : {"a:b", "a&&b"}) {  // which would be several fields
    std::strcpy(user->password, password);
    EXPECT_EQ(pack(AddUser, 5, 9), -1) << password;
  }
  // A single ampersand separates nothing and may stay in a field.
  std::strcpy(user->password, "a&b");
  EXPECT_EQ(pack(AddUser, 5, 9), 0);
  // A count far beyond the array has to be refused before a right is read.
  user->rightCount = 1 << 30;
  EXPECT_EQ(pack(AddUser, 5, 3), -1);
}

TEST(Accounts, CopiesGroupsOfOtherVersions) {
  const auto from = std::make_unique<GroupInfo4268>(), to = std::make_unique<GroupInfo4268>();
  *from = {sizeof *from, 7, "admin", 2, {5, 6}, "memo"};
  from->rights[1023] = 9;
  // The target's dwSize bounds the copy. Ending at the memo, it lets rights[1023] through, leaves
  // the memo empty and keeps its own value of 4236.
  to->dwSize = offsetof(GroupInfo4268, memo);  // an older one
  CopyLargeListRecordBySize(from.get(), to.get());
  EXPECT_EQ(Values(to->dwSize, to->id, to->name, to->rightCount, to->rights[1], to->rights[1023], to->memo),
            "4236 7 admin 2 6 9 ");

  GroupInfo1452 small = {sizeof small, 8, "user", 1, {3}, "memo"}, copy = {sizeof copy};
  CopySmallListRecordBySize(&small, &copy);
  EXPECT_EQ(std::memcmp(&small, &copy, sizeof copy), 0);
  // A target whose dwSize is 0 still receives the id, and a null source then leaves it as it was.
  copy = {};
  CopySmallListRecordBySize(&small, &copy);
  CopySmallListRecordBySize(nullptr, &copy);
  EXPECT_EQ(copy.id, 8u);
}
