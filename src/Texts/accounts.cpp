#include "Texts/accounts.h"

#include <algorithm>
#include <cstdlib>
#include <cstring>
#include <string_view>
#include <vector>

#include "Mapping/versions.h"
#include "Utils/log.h"
#include "Utils/rpc_error.h"
#include "Utils/split.h"
#include "Utils/text.h"

namespace Quorin {

static_assert(sizeof(RightItem) == 68 && sizeof(RightItemEx) == 72 && sizeof(GroupItem) == 448);
static_assert(sizeof(UserItem) == 464 && sizeof(GroupInfo456) == 456 && sizeof(UserInfo480) == 480);
static_assert(sizeof(GroupInfo4156) == 4156 && sizeof(GroupInfo1452) == 1452 && sizeof(GroupInfo4268) == 4268);
static_assert(sizeof(GroupInfo12464) == 12464 && sizeof(UserInfo1620) == 1620 && sizeof(UserInfo4436) == 4436);
static_assert(sizeof(UserInfo12624) == 12624);

using Texts = std::vector<std::string>;

// Splits text at the delimiter. An empty text has no items.
static CStrParse Parse(const std::string& text, const char* delimiter, bool trim = true) {
  CStrParse items;
  items.SetDelimiter(delimiter);
  items.SetTrim(trim);
  items.Parse(text);
  return items;
}

static uint32_t Number(std::string_view text) { return uint32_t(std::strtol(std::string(text).c_str(), nullptr, 10)); }

template <size_t N> static void Store(const std::string& text, char (&to)[N]) { CopyText(text.c_str(), to); }
// Uses the last character of the array, too: a string that fills the array has no terminator.
template <size_t N> static void StoreWhole(const std::string& text, char (&to)[N]) {
  char whole[N + 1];
  CopyText(text.c_str(), whole);
  std::memcpy(to, whole, N);
}

static bool IsLonger(std::string_view text, int32_t maxLength) { return int64_t(text.size()) > maxLength; }

// Returns `count`, but at most `max`. `dropped` receives the difference, but at most 255.
static int32_t Limit(uint64_t count, int32_t max, uint8_t* dropped) {
  const uint64_t limited = std::min(count, uint64_t(std::max(max, 0)));
  if (dropped) *dropped = uint8_t(std::min<uint64_t>(count - limited, 255));
  return int32_t(limited);
}

int32_t ParseRightItemEx(const char* text, int32_t length, RightItemEx* rItem, int32_t* dwListLength, int32_t maxItems,
                         uint8_t* dropped) {
  if (length == 0) return 0;
  if (!text || !rItem || !dwListLength) {
    LOG(LogError, "ParseRightItemEx: invaild parameter, input buf = %p, rItem = %p, dwListLength = %p",
        static_cast<const void*>(text), static_cast<void*>(rItem), static_cast<void*>(dwListLength));
    return ERR_BUFFER_TOO_SMALL;
  }
  CStrParse items = Parse(text, "&&");
  if (!items.Count()) {
    LOG(LogError, "ParseRightItemEx: parse data error!");
    return ERR_DATA_INVALID;
  }
  *dwListLength = Limit(items.Count(), maxItems, dropped);
  for (int32_t i = 0; i < *dwListLength; ++i) {
    CStrParse fields = Parse(items.GetItem(i), ":", false);
    if (!fields.Count()) {
      LOG(LogError, "ParseRightItemEx: parse %dth element failed!", int(i));
      return ERR_DATA_INVALID;
    }
    if (IsLonger(fields.GetItem(1), 32)) {
      LOG(LogError, "ParseRightItemEx: name's length is max then %d!", 32);
      return ERR_DATA_INVALID;
    }
    if (IsLonger(fields.GetItem(2), 32)) {
      LOG(LogError, "ParseRightItemEx: MEMO's length is max then %d!", 32);
      return ERR_DATA_INVALID;
    }
    rItem[i].dwSize = sizeof *rItem;
    rItem[i].id = Number(fields.GetItem(0));
    Store(fields.GetItem(1), rItem[i].name);
    Store(fields.GetItem(2), rItem[i].memo);
  }
  return 0;
}

int32_t ParseRightItem(const char* text, int32_t length, RightItem* item) {
  if (length <= 0) return 0;
  if (!text || !item) {
    LOG(LogError, "ParseRightItem: invaild parameter, input buf = %p, rItem = %p", static_cast<const void*>(text),
        static_cast<void*>(item));
    return ERR_BUFFER_TOO_SMALL;
  }
  const Texts fields = Split({text, size_t(length)}, ":");
  if (fields.size() > 1 && IsLonger(fields[0], 31)) {
    LOG(LogError, "ParseRightItem: return id length is max than %d", 32);
  } else if (fields.size() > 2 && IsLonger(fields[1], 32)) {
    LOG(LogError, "ParseRightItem: name's length is max then %d!", 32);
  } else if (fields.size() > 3) {
    LOG(LogError, "ParseRightItem: unkonw item index %d", 2);
  } else if (fields.size() < 3) {
    LOG(LogError, "ParseRightItem: parse data error!");
  } else if (IsLonger(fields[2], 32)) {
    LOG(LogError, "ParseRightItem: memo's length is max then %d!", 32);
  } else {
    item->id = Number(fields[0]);
    StoreWhole(fields[1], item->name);
    StoreWhole(fields[2], item->memo);
    return 0;
  }
  return ERR_DATA_INVALID;
}

int32_t ParseRightIdList(const char* text, int32_t length, uint32_t* rights, int32_t* count) {
  if (length <= 0) return 0;
  if (!text || !rights) return -1;
  const Texts numbers = Split({text, size_t(length)}, ",");
  if (numbers.size() > 100) return -1;
  for (const std::string_view number : numbers) {
    if (IsLonger(number, 7)) return -1;
    *rights++ = Number(number);
  }
  if (count) *count = int32_t(numbers.size());
  return 0;
}

// Returns whether no field is too long. maxLengths has the maximum length for each field, and may have more elements.
static bool Fit(const Texts& fields, std::initializer_list<int32_t> maxLengths) {
  return std::equal(fields.begin(), fields.end(), maxLengths.begin(), maxLengths.begin() + fields.size(),
                    [](std::string_view field, int32_t maxLength) { return !IsLonger(field, maxLength); });
}

int32_t ParseGroupItem(const char* text, int32_t length, GroupItem* item) {
  if (length <= 0) return 0;
  if (!text || !item) return -1;
  const Texts fields = Split({text, size_t(length)}, ":");
  if (fields.size() != 4 || !Fit(fields, {32, 8, 800, 32})) return -1;
  if (ParseRightIdList(fields[2].data(), int32_t(fields[2].size()), item->rights, &item->rightCount)) return -1;
  item->id = Number(fields[0]);
  Store(fields[1], item->name);
  Store(fields[3], item->memo);
  return 0;
}

int32_t ParseUserItem(const char* text, int32_t length, UserItem* item, int32_t* special) {
  if (length <= 0) return 0;
  if (!text || !item || !special) return -1;
  const Texts fields = Split({text, size_t(length)}, ":");
  if (fields.size() < 6 || fields.size() > 7 || !Fit(fields, {32, 8, 8, 32, 800, 32, 1})) return -1;
  if (ParseRightIdList(fields[4].data(), int32_t(fields[4].size()), item->rights, &item->rightCount)) return -1;
  item->id = Number(fields[0]);
  Store(fields[1], item->name);
  StoreWhole(fields[2], item->password);
  item->groupId = Number(fields[3]);
  Store(fields[5], item->memo);
  *special = fields.size() == 7;
  item->reusable = *special && fields[6] != "0";
  return 0;
}

int32_t ParseAccountList(int32_t kind, const char* text, int32_t length, void* records, int32_t* count,
                         int32_t* special) {
  if (length <= 0) return 0;
  if (!text || !records || kind < 0 || kind > 2) return -1;
  const Texts items = Split({text, size_t(length)}, "&&");
  const size_t maxItems[] = {100, 20, 200};
  int32_t result = 0;
  for (size_t i = 0; i < items.size(); ++i) {
    if (i == maxItems[kind] || result < 0) return -1;
    const char* const item = items[i].data();
    const int32_t size = int32_t(std::min<size_t>(items[i].size(), 1024));
    if (kind == 0) result = ParseRightItem(item, size, static_cast<RightItem*>(records) + i);
    else if (kind == 1) result = ParseGroupItem(item, size, static_cast<GroupItem*>(records) + i);
    else result = ParseUserItem(item, size, static_cast<UserItem*>(records) + i, special);
  }
  if (count) *count = int32_t(items.size());
  return result;
}

namespace {

struct ListRules {
  int32_t maxLength;
  int32_t maxPassword;
  int32_t maxRights;
  int32_t maxItems;
  uint8_t* dropped;
  bool trimFields;
  // Messages for the log:
  const char* nameTooLong;
  const char* passwordTooLong;
  const char* memoTooLong;
};

bool LogIfTooLong(std::string_view text, int32_t maxLength, const char* message) {
  if (!IsLonger(text, maxLength)) return false;
  LOG(LogError, message, int(text.size()), int(maxLength));
  return true;
}

template <class Info> void StoreRights(const std::string& text, int32_t maxRights, Info& info) {
  CStrParse numbers = Parse(text, ",");
  info.rightCount = Limit(numbers.Count(), std::min(maxRights, int32_t(std::size(info.rights))), nullptr);
  for (int32_t i = 0; i < info.rightCount; ++i) info.rights[i] = uint32_t(numbers.GetItemAsLong(i));
}

template <bool isUser, class Info> bool ParseInfo(CStrParse& fields, const ListRules& rules, Info& info) {
  const std::string& rights = fields.GetItem(isUser ? 4 : 2);
  const std::string& memo = fields.GetItem(isUser ? 5 : 3);
  if (LogIfTooLong(fields.GetItem(1), rules.maxLength, rules.nameTooLong)) return false;
  if constexpr (isUser) {
    if (LogIfTooLong(fields.GetItem(2), std::min(rules.maxPassword, 127), rules.passwordTooLong)) return false;
  } else if (rights.empty()) {
    LOG(LogError, "parse string(2) failed");
    return false;
  }
  if (LogIfTooLong(memo, 32, rules.memoTooLong)) return false;
  info.dwSize = sizeof info;
  info.id = Number(fields.GetItem(0));
  Store(fields.GetItem(1), info.name);
  StoreRights(rights, rules.maxRights, info);
  Store(memo, info.memo);
  if constexpr (isUser) {
    Store(fields.GetItem(2), info.password);
    info.groupId = Number(fields.GetItem(3));
    info.reusable = int32_t(Number(fields.GetItem(6)));
  }
  return true;
}

template <bool isUser, class Info>
int32_t ParseInfos(const char* text, Info* infos, int32_t* dwListLength, const ListRules& rules) {
  CStrParse items = Parse(text, "&&");
  if (!items.Count()) {
    LOG(LogError, "parse buf failed%s", isUser ? " " : "");
    return -1;
  }
  *dwListLength = Limit(items.Count(), rules.maxItems, rules.dropped);
  for (int32_t i = 0; i < *dwListLength; ++i) {
    CStrParse fields = Parse(items.GetItem(i), ":", rules.trimFields);
    if (!fields.Count()) {
      LOG(LogError, "parse string(%d) failed", int(i));
      return -1;
    }
    if (!ParseInfo<isUser>(fields, rules, infos[i])) return -1;
  }
  return 0;
}

template <class Info>
int32_t ParseGroups(const char* text, int32_t bufLen, Info* groups, int32_t* dwListLength, const ListRules& rules) {
  if (bufLen <= 0) {
    LOG(LogError, "bufLen invalid:%d", int(bufLen));
    return 0;
  }
  if (!text || !groups || !dwListLength) {
    LOG(LogError, "gpIterm or buf is null");
    return -1;
  }
  return ParseInfos<false>(text, groups, dwListLength, rules);
}

template <class Info> int32_t ParseUsers(const char* text, int32_t bufLen, Info* users, int32_t* dwListLength,
                                         int32_t* special, const ListRules& rules) {
  if (bufLen <= 0) {
    LOG(LogError, "bufLen invalid:%d", int(bufLen));
    return 0;
  }
  if (!text || !users || !dwListLength || !special) {
    LOG(LogError, "buf or urItem or dwListLength or special is null!");
    return -1;
  }
  const int32_t result = ParseInfos<true>(text, users, dwListLength, rules);
  if (result == 0 && *dwListLength > 0) *special = 1;
  return result;
}

constexpr char groupName[] = "parse name failed, string length is %d, nMaxPWLen is %d";
constexpr char groupMemo[] = "parse memo failed, string length is %d, memo length is %d";
constexpr char userName[] = "parse string(1) failed, string length is %d, nMaxLength is %d";
constexpr char userPassword[] = "parse string(2) failed, string length is %d, nMaxPWLen is %d";
constexpr char userMemo[] = "parse string(5) failed, string length is %d, momo length is %d";

}  // namespace

int32_t ParseGroupInfoList1452(const char* text, int32_t bufLen, GroupInfo1452* groups, int32_t* dwListLength,
                               int32_t nMaxLength, int32_t maxRights) {
  return ParseGroups(text, bufLen, groups, dwListLength,
                     {nMaxLength, 0, maxRights, 20, nullptr, true, "parse name failed, nstrLen = %d nMaxLength = %d",
                      nullptr, groupMemo});
}
int32_t ParseGroupInfoList4268(const char* text, int32_t bufLen, GroupInfo4268* groups, int32_t* dwListLength,
                               int32_t nMaxLength, int32_t maxRights, uint8_t* dropped, int32_t maxItems) {
  return ParseGroups(text, bufLen, groups, dwListLength,
                     {nMaxLength, 0, maxRights, maxItems, dropped, false, groupName, nullptr, groupMemo});
}
int32_t ParseGroupInfoList12464(const char* text, int32_t bufLen, GroupInfo12464* groups, int32_t* dwListLength,
                                int32_t nMaxLength, int32_t maxRights, uint8_t* dropped, int32_t maxItems) {
  return ParseGroups(text, bufLen, groups, dwListLength,
                     {nMaxLength, 0, maxRights, maxItems, dropped, false, groupName, nullptr, groupMemo});
}
int32_t ParseUserInfoList1620(const char* text, int32_t bufLen, UserInfo1620* users, int32_t* dwListLength,
                              int32_t* special, int32_t nMaxLength, int32_t nMaxPWLen, int32_t maxRights) {
  return ParseUsers(text, bufLen, users, dwListLength, special,
                    {nMaxLength, nMaxPWLen, maxRights, 200, nullptr, false,
                     "parse name failed, string length is %d, nMaxLength is %d",
                     "parse password failed, string length is %d, nMaxPWLen is %d",
                     "parse memo failed, string length is %d, momo length is %d"});
}
int32_t ParseUserInfoList4436(const char* text, int32_t bufLen, UserInfo4436* users, int32_t* dwListLength,
                              int32_t* special, int32_t nMaxLength, int32_t nMaxPWLen, int32_t maxRights,
                              uint8_t* dropped, int32_t maxItems) {
  return ParseUsers(text, bufLen, users, dwListLength, special,
                    {nMaxLength, nMaxPWLen, maxRights, maxItems, dropped, false, userName, userPassword, userMemo});
}
int32_t ParseUserInfoList12624(const char* text, int32_t bufLen, UserInfo12624* users, int32_t* dwListLength,
                               int32_t* special, int32_t nMaxLength, int32_t nMaxPWLen, int32_t maxRights,
                               uint8_t* dropped, int32_t maxItems) {
  return ParseUsers(text, bufLen, users, dwListLength, special,
                    {nMaxLength, nMaxPWLen, maxRights, maxItems, dropped, false, userName, userPassword, userMemo});
}

std::string JoinRights(const uint32_t* rights, int32_t count) {
  std::string text;
  for (int32_t i = 0; i < count; ++i) {
    if (i) text += ',';
    text += std::to_string(rights[i]);
  }
  return text;
}

int32_t FormatRightIdList(char* out, const uint32_t* rights, int32_t count, int32_t* outLength, int32_t outSize) {
  if (!out || !rights || !outLength) return -1;
  const std::string text = JoinRights(rights, count);
  if (!text.empty() && IsLonger(text, outSize)) return -1;
  text.copy(out, text.size());
  *outLength = int32_t(text.size());
  return 0;
}

template <class Out, class In> static void Convert(Out& out, const In& in) {
  out.dwSize = sizeof out;
  out.id = in.id;
  std::copy(std::begin(in.name), std::end(in.name), out.name);
  out.rightCount = in.rightCount;
  std::copy(std::begin(in.rights), std::end(in.rights), out.rights);
  std::copy(std::begin(in.memo), std::end(in.memo), out.memo);
}
template <class In> static void ConvertUser(UserInfo12624& out, const In& in) {
  Convert(out, in);
  out.groupId = in.groupId;
  std::copy(std::begin(in.password), std::end(in.password), out.password);
  out.reusable = in.reusable;
}

void ConvertAccountRecord(int32_t kind, void* out, const void* in) {
  if (!out || !in) return;
  auto* group = static_cast<GroupInfo12464*>(out);
  auto* user = static_cast<UserInfo12624*>(out);
  if (kind == 1) Convert(*group, *static_cast<const GroupInfo456*>(in));
  if (kind == 2) ConvertUser(*user, *static_cast<const UserInfo480*>(in));
  if (kind == 3) Convert(*group, *static_cast<const GroupInfo4156*>(in));
  if (kind == 4) Convert(*group, *static_cast<const GroupInfo4268*>(in));
  if (kind == 5) ConvertUser(*user, *static_cast<const UserInfo4436*>(in));
}

void CopyLargeListRecordBySize(const GroupInfo4268* src, GroupInfo4268* dst) { CopyVersion(src, dst); }
void CopySmallListRecordBySize(const GroupInfo1452* src, GroupInfo1452* dst) { CopyVersion(src, dst); }

}  // namespace Quorin
