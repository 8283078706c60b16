#include "Texts/account_operations.h"

#include <algorithm>
#include <array>
#include <cstring>
#include <memory>

#include "Texts/accounts.h"
#include "Utils/log.h"

namespace Quorin {

namespace {

class OperationText {
 public:
  template <size_t N> OperationText& operator<<(const char (&field)[N]) {
    const std::string text(field, strnlen(field, N));
    isSound_ &= text.find(':') == text.npos && text.find("&&") == text.npos;  // else it would be several fields
    (text_ += text) += ':';
    return *this;
  }
  OperationText& operator<<(uint32_t number) {
    (text_ += std::to_string(number)) += ':';
    return *this;
  }
  template <class Record> void AddRights(const Record& record) {
    text_ += JoinRights(record.rights, std::min(record.rightCount, int32_t(std::size(record.rights))));
    rightsEnd_ = int32_t(text_.size());
    text_ += ':';
  }

  bool IsSound() const { return isSound_; }
  int32_t RightsEnd() const { return rightsEnd_; }
  int32_t Size() const { return int32_t(text_.size()) - 1; }
  int32_t Write(char* out, int32_t* outLength, int32_t outSize) const {
    if (!isSound_ || Size() > outSize) return -1;
    text_.copy(out, size_t(Size()));
    *outLength = Size();
    return 0;
  }

 private:
  std::string text_;  // with a separator behind each field
  int32_t rightsEnd_ = 0;
  bool isSound_ = true;
};

template <class Group> OperationText GroupText(int32_t code, const Group& group, const Group* old) {
  OperationText text;
  if (code == DeleteGroup) return text << group.name;
  if (code == AddGroup) text << group.id;
  if (code == ModifyGroup) text << old->name << old->id;
  text << group.name;
  text.AddRights(group);
  return text << group.memo;
}

template <class User> OperationText UserText(int32_t code, const User& user, const User* old, bool withReusable) {
  OperationText text;
  if (code == DeleteUser) return text << user.name;
  if (code == ModifyPassword) return text << old->name << old->password << user.password << user.password;
  if (code == AddUser) text << user.id << user.name << user.password;
  if (code == ModifyUser) text << old->name << old->id << user.name << old->password;
  text << user.groupId;
  text.AddRights(user);
  text << user.memo;
  if (withReusable) text << uint32_t(user.reusable != 0);
  return text;
}

bool IsGroupOperation(int32_t code) { return code <= ModifyGroup; }
bool NeedsOld(int32_t code) { return code == ModifyGroup || code == ModifyUser || code == ModifyPassword; }

bool TooLong(const char (&field)[128], int32_t most, const char* message) {
  const int32_t length = int32_t(strnlen(field, 128));
  if (length <= most) return false;
  LOG(LogError, message, int(length), int(most));
  return true;
}

// A record in the largest layout: the caller's own, or a copy of an older one.
template <class Record> class Largest {
 public:
  Largest(const void* record, int32_t conversion) : record_(static_cast<const Record*>(record)) {
    if (!record || !conversion) return;
    copy_ = std::make_unique<Record>();
    ConvertAccountRecord(conversion, copy_.get(), record);
    record_ = copy_.get();
  }
  const Record* Get() const { return record_; }

 private:
  std::unique_ptr<Record> copy_;
  const Record* record_;
};

bool GroupIsSound(int32_t code, const GroupInfo12464& group, const GroupInfo12464* old, int32_t most) {
  if (code == AddGroup) return !TooLong(group.name, most, "group name too long, sublen = %d nMaxLength = %d");
  if (code == DeleteGroup)
    return !TooLong(group.name, most, "user group name length too long, subLen = %d nMaxLength = %d");
  return !TooLong(old->name, most, "old group name length too long, subLen = %d nMaxLength = %d") &&
         !TooLong(group.name, most, "new group name too long, subLen = %d nMaxLength = %d");
}

bool UserIsSound(int32_t code, const UserInfo12624& user, const UserInfo12624* old, int32_t most,
                 int32_t mostPassword) {
  if (code == ModifyPassword)
    return !TooLong(old->name, most, "old user name is too long, subLen = %d max length = %d") &&
           !TooLong(old->password, mostPassword, "old user password is too long, subLen = %d max length = %d") &&
           !TooLong(user.password, mostPassword, "new user password is too long, subLen = %d max length = %d");
  if (code == ModifyUser)
    return !TooLong(old->name, most, "old user name is too long, sublen = %d max length = %d") &&
           !TooLong(user.name, most, "new user name is too long, sublen = %d max length = %d") &&
           !TooLong(old->password, mostPassword, "old password is too long, sublen = %d max length = %d");
  return !TooLong(user.name, most, "user name is too long, sublen = %d max length = %d") &&
         (code == DeleteUser ||
          !TooLong(user.password, mostPassword, "password is too long, sublen = %d max password length = %d"));
}

const char* RightsMessage(int32_t code) {
  if (code == AddGroup) return "parse group right list error, return %d and pos + sublen = %d maxlen = %d";
  if (code == ModifyGroup) return "parse group rights error, ret = %d pos + subLen = %d maxlen = %d";
  if (code == AddUser) return "parse user right list error, ret = %d pos + subLen = %d maxlen = %d";
  return "new user right list parse error, ret = %d pos + subLen = %d maxlen = %d";
}

int32_t WriteOrLog(int32_t code, const OperationText& text, char* out, int32_t* outLength, int32_t outSize) {
  const int32_t result = text.Write(out, outLength, outSize);
  if (!text.IsSound()) LOG(LogError, "a name, password or memo can't have \":\" or \"&&\"");
  else if (result && text.RightsEnd() > outSize)
    LOG(LogError, RightsMessage(code), int(result), int(text.RightsEnd()), int(outSize));
  else if (result) LOG(LogError, "operation text too long, length = %d maxlen = %d", int(text.Size()), int(outSize));
  return result;
}

}  // namespace

int32_t PacketAccountOperation(int32_t code, const void* opParam, const void* subParam, char* out, int32_t* outLength,
                               int32_t outSize, int64_t reusableFlag) {
  if (!opParam || !out || !outLength || code < AddGroup || code > ModifyPassword) return -1;
  if (NeedsOld(code) && !subParam) return -1;
  const OperationText text =
      IsGroupOperation(code)
          ? GroupText(code, *static_cast<const GroupItem*>(opParam), static_cast<const GroupItem*>(subParam))
          : UserText(code, *static_cast<const UserItem*>(opParam), static_cast<const UserItem*>(subParam),
                     reusableFlag == 1);
  return text.Write(out, outLength, outSize);
}

int32_t PacketAccountOperationEx(int32_t code, const void* opParam, const void* subParam, char* out, int32_t* outLength,
                                 int32_t outSize, int32_t nMaxLength, int32_t nMaxPWLen, int64_t reusableFlag,
                                 int32_t version) {
  if (!opParam || !out || !outLength) {
    LOG(LogError, "opParam or buf is null or buflen is 0");
    return -1;
  }
  if (code < AddGroup || code > ModifyPassword) {
    LOG(LogError, "invalid type, ant return -1");
    return -1;
  }
  if (!NeedsOld(code)) {
    subParam = nullptr;
  } else if (!subParam) {
    LOG(LogError, "%s", IsGroupOperation(code) ? "subParam NULL" : "subParam error, subParam is null");
    return -1;
  }
  const size_t layout = version >= 1 && version <= 3 ? size_t(version) : 0;
  if (IsGroupOperation(code)) {
    const int32_t conversion = std::array{1, 3, 4, 0}[layout];
    const Largest<GroupInfo12464> group(opParam, conversion), old(subParam, conversion);
    if (!GroupIsSound(code, *group.Get(), old.Get(), nMaxLength)) return -1;
    return WriteOrLog(code, GroupText(code, *group.Get(), old.Get()), out, outLength, outSize);
  }
  const int32_t conversion = std::array{2, 5, 2, 0}[layout];
  const Largest<UserInfo12624> user(opParam, conversion), old(subParam, conversion);
  if (!UserIsSound(code, *user.Get(), old.Get(), nMaxLength, nMaxPWLen)) return -1;
  return WriteOrLog(code, UserText(code, *user.Get(), old.Get(), reusableFlag == 1), out, outLength, outSize);
}

}  // namespace Quorin
