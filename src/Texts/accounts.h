// Accounts as devices list them in texts: items joined by "&&", their fields by ":", the numbers of rights by ",".
// Callers pass records that are zeroed. Texts that fill their field have no terminator.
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

// These give 0 or an error code.
int32_t ParseRightItem(const char* text, int32_t length, RightItem* item);
int32_t ParseRightItemEx(const char* text, int32_t length, RightItemEx* rItem, int32_t* dwListLength, int32_t maxItems,
                         uint8_t* dropped);

// All others give 0 or -1.
int32_t ParseRightIdList(const char* text, int32_t length, uint32_t* rights, int32_t* count);  // 100 at most
int32_t ParseGroupItem(const char* text, int32_t length, GroupItem* item);
int32_t ParseUserItem(const char* text, int32_t length, UserItem* item, int32_t* special);

// Up to 100 rights (kind 0), 20 groups (1) or 200 users (2).
int32_t ParseAccountList(int32_t kind, const char* text, int32_t length, void* records, int32_t* count,
                         int32_t* special);

// Up to 20 groups or 200 users, or as many as the caller says: dropped tells how many more there were, up to 255.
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

std::string JoinRights(const uint32_t* rights, int32_t count);
int32_t FormatRightIdList(char* out, const uint32_t* rights, int32_t count, int32_t* outLength, int32_t outSize);

// Into GroupInfo12464 from GroupInfo456 (kind 1), GroupInfo4156 (3) or GroupInfo4268 (4), into UserInfo12624 from
// UserInfo480 (2) or UserInfo4436 (5).
void ConvertAccountRecord(int32_t kind, void* out, const void* in);

// Between records of any versions: what both size words cover.
void CopyLargeListRecordBySize(const GroupInfo4268* src, GroupInfo4268* dst);
void CopySmallListRecordBySize(const GroupInfo1452* src, GroupInfo1452* dst);

}  // namespace Quorin
