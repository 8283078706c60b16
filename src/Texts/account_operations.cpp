#include "Texts/account_operations.h"

#include <algorithm>
#include <cstring>
#include <memory>

#include "Texts/accounts.h"
#include "Utils/log.h"

namespace Quorin {

namespace {

// Builds the string for the device field by field.
class OperationText {
 public:
  template <size_t N> OperationText& operator<<(const char (&field)[N]) {
    const std::string text(field, strnlen(field, N));
    isValid_ &= text.find(':') == text.npos && text.find("&&") == text.npos;  // these separate fields and items
    text_ += text;
    text_ += ':';
    return *this;
  }
  OperationText& operator<<(uint32_t number) {
    text_ += std::to_string(number);
    text_ += ':';
    return *this;
  }
  template <class Record> void AddRights(const Record& record) {
    text_ += JoinRights(record.rights, std::min(record.rightCount, int32_t(std::size(record.rights))));
    rightsEnd_ = int32_t(text_.size());
    text_ += ':';
  }

  bool IsValid() const { return isValid_; }  // false if a field contains ":" or "&&"
  int32_t RightsEnd() const { return rightsEnd_; }
  int32_t Size() const { return int32_t(text_.size()) - 1; }  // without the last separator
  int32_t Write(char* out, int32_t* outLength, int32_t outSize) const {
    if (!isValid_ || Size() > outSize) return -1;
    text_.copy(out, size_t(Size()));
    *outLength = Size();
    return 0;
  }

 private:
  std::string text_;       // with a separator behind each field
  int32_t rightsEnd_ = 0;  // the length of text_ up to the end of the rights; 0 before AddRights
  bool isValid_ = true;
};

// GroupText and UserText return the string for the operation `code`. `old` is the record before the change; it may be
// null if NeedsOld(code) is false.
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

bool LogIfTooLong(const char (&field)[128], int32_t maxLength, const char* message) {
  const int32_t length = int32_t(strnlen(field, 128));
  if (length <= maxLength) return false;
  LOG(LogError, message, int(length), int(maxLength));
  return true;
}

// The caller's record in the largest version: a copy that ConvertAccountRecord has made, or the record itself if kind
// is 0.
template <class Record> class Converted {
 public:
  Converted(const void* record, int32_t kind) : record_(static_cast<const Record*>(record)) {
    if (!record || !kind) return;
    copy_ = std::make_unique<Record>();
    ConvertAccountRecord(kind, copy_.get(), record);
    record_ = copy_.get();
  }
  const Record* Get() const { return record_; }

 private:
  std::unique_ptr<Record> copy_;
  const Record* record_;
};

bool CheckGroup(int32_t code, const GroupInfo12464& group, const GroupInfo12464* old, int32_t maxLength) {
  if (code == AddGroup) return !LogIfTooLong(group.name, maxLength, "group name too long, sublen = %d nMaxLength = %d");
  if (code == DeleteGroup)
    return !LogIfTooLong(group.name, maxLength, "user group name length too long, subLen = %d nMaxLength = %d");
  return !LogIfTooLong(old->name, maxLength, "old group name length too long, subLen = %d nMaxLength = %d") &&
         !LogIfTooLong(group.name, maxLength, "new group name too long, subLen = %d nMaxLength = %d");
}

bool CheckUser(int32_t code, const UserInfo12624& user, const UserInfo12624* old, int32_t maxLength,
               int32_t maxPassword) {
  if (code == ModifyPassword)
    return !LogIfTooLong(old->name, maxLength, "old user name is too long, subLen = %d max length = %d") &&
           !LogIfTooLong(old->password, maxPassword, "old user password is too long, subLen = %d max length = %d") &&
           !LogIfTooLong(user.password, maxPassword, "new user password is too long, subLen = %d max length = %d");
  if (code == ModifyUser)
    return !LogIfTooLong(old->name, maxLength, "old user name is too long, sublen = %d max length = %d") &&
           !LogIfTooLong(user.name, maxLength, "new user name is too long, sublen = %d max length = %d") &&
           !LogIfTooLong(old->password, maxPassword, "old password is too long, sublen = %d max length = %d");
  return !LogIfTooLong(user.name, maxLength, "user name is too long, sublen = %d max length = %d") &&
         (code == DeleteUser ||
          !LogIfTooLong(user.password, maxPassword, "password is too long, sublen = %d max password length = %d"));
}

const char* RightsMessage(int32_t code) {
  if (code == AddGroup) return "parse group right list error, return %d and pos + sublen = %d maxlen = %d";
  if (code == ModifyGroup) return "parse group rights error, ret = %d pos + subLen = %d maxlen = %d";
  if (code == AddUser) return "parse user right list error, ret = %d pos + subLen = %d maxlen = %d";
  return "new user right list parse error, ret = %d pos + subLen = %d maxlen = %d";
}

int32_t WriteOrLog(int32_t code, const OperationText& text, char* out, int32_t* outLength, int32_t outSize) {
  const int32_t result = text.Write(out, outLength, outSize);
  if (!text.IsValid()) LOG(LogError, "a name, password or memo can't have \":\" or \"&&\"");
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
  // The kinds of ConvertAccountRecord for each version; 0 needs no conversion.
  static constexpr int32_t GroupKinds[] = {1, 3, 4, 0}, UserKinds[] = {2, 5, 2, 0};
  const size_t index = version >= 1 && version <= 3 ? size_t(version) : 0;
  if (IsGroupOperation(code)) {
    const Converted<GroupInfo12464> group(opParam, GroupKinds[index]), old(subParam, GroupKinds[index]);
    if (!CheckGroup(code, *group.Get(), old.Get(), nMaxLength)) return -1;
    return WriteOrLog(code, GroupText(code, *group.Get(), old.Get()), out, outLength, outSize);
  }
  const Converted<UserInfo12624> user(opParam, UserKinds[index]), old(subParam, UserKinds[index]);
  if (!CheckUser(code, *user.Get(), old.Get(), nMaxLength, nMaxPWLen)) return -1;
  return WriteOrLog(code, UserText(code, *user.Get(), old.Get(), reusableFlag == 1), out, outLength, outSize);
}

}  // namespace Quorin
