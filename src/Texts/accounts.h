// Records for rights, groups and users. The Parse functions read them from strings in which devices list them, like
// "1:admin:1,2,3:memo&&2:guest:1:memo". "&&" separates the items, ":" the fields of an item, and "," the ids of rights.
// The caller must zero the records first. When the length of the text is 0, the Parse functions return 0 and write
// nothing.
#pragma once
#include <cstdint>
#include <string>

namespace Quorin {

struct RightItem {
  uint32_t id;
  char name[32];
  char memo[32];
};
struct RightItemEx {
  uint32_t dwSize;
  uint32_t id;
  char name[32];
  char memo[32];
};

// Groups and users have several versions. They differ in the sizes of their arrays, and only some begin with dwSize.
// The number in a name is the size of the record: GroupInfo456 has 456 bytes.

template <int Name> struct GroupOf100Rights {
  uint32_t id;
  char name[Name];
  int32_t rightCount;
  uint32_t rights[100];
  char memo[32];
};
using GroupItem = GroupOf100Rights<8>;
using GroupInfo456 = GroupOf100Rights<16>;

template <int Name> struct UserOf100Rights {
  uint32_t id;
  uint32_t groupId;
  char name[Name];
  char password[Name];
  int32_t rightCount;
  uint32_t rights[100];
  char memo[32];
  int32_t reusable;
};
using UserItem = UserOf100Rights<8>;
using UserInfo480 = UserOf100Rights<16>;

template <int Name, int Rights> struct SizedGroup {
  uint32_t dwSize;
  uint32_t id;
  char name[Name];
  int32_t rightCount;
  uint32_t rights[Rights];
  char memo[32];
};
using GroupInfo4156 = SizedGroup<16, 1024>;
using GroupInfo1452 = SizedGroup<128, 320>;
using GroupInfo4268 = SizedGroup<128, 1024>;
struct GroupInfo12464 : SizedGroup<128, 3072> {
  char reserved[4];
};

template <int Rights, int Reserved> struct SizedUser {
  uint32_t dwSize;
  uint32_t id;
  uint32_t groupId;
  char name[128];
  char password[128];
  int32_t rightCount;
  uint32_t rights[Rights];
  char memo[32];
  int32_t reusable;
  char reserved[Reserved];
};
using UserInfo1620 = SizedUser<320, 32>;
using UserInfo4436 = SizedUser<1024, 32>;
using UserInfo12624 = SizedUser<3072, 28>;

// Reads one right. Returns 0, or an error code of rpc_error.h. name and memo have no terminator if they fill their
// arrays.
int32_t ParseRightItem(const char* text, int32_t length, RightItem* item);
// Reads at most maxItems rights of a list. On success, dwListLength receives their count, and `dropped` how many more
// the list has (at most 255). Returns 0, or an error code of rpc_error.h. Unless `length` is 0, reads `text` up to its
// terminator.
int32_t ParseRightItemEx(const char* text, int32_t length, RightItemEx* rItem, int32_t* dwListLength, int32_t maxItems,
                         uint8_t* dropped);

// All other functions with an int32_t result return 0, or a number below 0 on failure.

// Fails if text has more than 100 ids, or an id with more than 7 characters.
int32_t ParseRightIdList(const char* text, int32_t length, uint32_t* rights, int32_t* count);
int32_t ParseGroupItem(const char* text, int32_t length, GroupItem* item);
// `special` receives 1 if `text` has a field for `reusable`, otherwise 0. The password has no terminator if it fills
// its array.
int32_t ParseUserItem(const char* text, int32_t length, UserItem* item, int32_t* special);

// Reads a list of up to 100 RightItem (kind 0), 20 GroupItem (kind 1) or 200 UserItem (kind 2), and fails if there are
// more.
int32_t ParseAccountList(int32_t kind, const char* text, int32_t length, void* records, int32_t* count,
                         int32_t* special);

// These functions read lists of groups or users. When bufLen is below 1, they return 0 and write nothing. Otherwise
// they read `text` up to its terminator, but at most maxItems items; without that parameter, 20 groups or 200 users. Of
// each item they read at most maxRights rights.
//
// They fail if an item that they read has a name longer than nMaxLength, a password longer than nMaxPWLen or 127
// characters, or a memo longer than 32 characters, and if a group has no rights. On success, dwListLength receives how
// many items they have read, `dropped` how many more the list has (at most 255), and `special` 1 if a user was read.
int32_t ParseGroupInfoList1452(const char* text, int32_t bufLen, GroupInfo1452* groups, int32_t* dwListLength,
                               int32_t nMaxLength, int32_t maxRights);
int32_t ParseGroupInfoList4268(const char* text, int32_t bufLen, GroupInfo4268* groups, int32_t* dwListLength,
                               int32_t nMaxLength, int32_t maxRights, uint8_t* dropped, int32_t maxItems);
int32_t ParseGroupInfoList12464(const char* text, int32_t bufLen, GroupInfo12464* groups, int32_t* dwListLength,
                                int32_t nMaxLength, int32_t maxRights, uint8_t* dropped, int32_t maxItems);
int32_t ParseUserInfoList1620(const char* text, int32_t bufLen, UserInfo1620* users, int32_t* dwListLength,
                              int32_t* special, int32_t nMaxLength, int32_t nMaxPWLen, int32_t maxRights);
int32_t ParseUserInfoList4436(const char* text, int32_t bufLen, UserInfo4436* users, int32_t* dwListLength,
                              int32_t* special, int32_t nMaxLength, int32_t nMaxPWLen, int32_t maxRights,
                              uint8_t* dropped, int32_t maxItems);
int32_t ParseUserInfoList12624(const char* text, int32_t bufLen, UserInfo12624* users, int32_t* dwListLength,
                               int32_t* special, int32_t nMaxLength, int32_t nMaxPWLen, int32_t maxRights,
                               uint8_t* dropped, int32_t maxItems);

std::string JoinRights(const uint32_t* rights, int32_t count);  // "1,2,3"
// Writes the string of JoinRights without a terminator. Returns 0, or -1 on failure.
int32_t FormatRightIdList(char* out, const uint32_t* rights, int32_t count, int32_t* outLength, int32_t outSize);

// Converts a group to a GroupInfo12464, or a user to a UserInfo12624. `kind` is the type of `in`: 1 GroupInfo456,
// 2 UserInfo480, 3 GroupInfo4156, 4 GroupInfo4268, 5 UserInfo4436.
void ConvertAccountRecord(int32_t kind, void* out, const void* in);

// These functions copy the members that both records have, except dwSize. An older record has a smaller dwSize; 0
// stands for the current size.
void CopyLargeListRecordBySize(const GroupInfo4268* src, GroupInfo4268* dst);
void CopySmallListRecordBySize(const GroupInfo1452* src, GroupInfo1452* dst);

}  // namespace Quorin
