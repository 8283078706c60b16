// Writes the strings that ask a device to add, delete or change a group or user. They have no terminator.
// This header is for applications: the library itself doesn't use it.
#pragma once
#include <cstdint>

namespace Quorin {

enum : int32_t { AddGroup, DeleteGroup, ModifyGroup, AddUser, DeleteUser, ModifyUser, ModifyPassword };

// `code` is the operation, opParam the group or user to add or delete, or its new state. The Modify operations also
// need the old state in subParam. If reusableFlag is 1, AddUser and ModifyUser also say whether the user's account is
// reusable. outSize is the size of `out`, and outLength receives the length of the string. Both functions return 0, or
// -1 on failure. They fail if a name, password or memo in the string contains ":" or "&&".

// opParam and subParam point to a GroupItem or UserItem.
int32_t PacketAccountOperation(int32_t code, const void* opParam, const void* subParam, char* out, int32_t* outLength,
                               int32_t outSize, int64_t reusableFlag);

// `version` chooses the types of opParam and subParam: 1 GroupInfo4156 and UserInfo4436, 2 GroupInfo4268 and
// UserInfo480, 3 GroupInfo12464 and UserInfo12624, any other GroupInfo456 and UserInfo480. The function fails if a name
// in the string is longer than nMaxLength, or a password in it longer than nMaxPWLen.
int32_t PacketAccountOperationEx(int32_t code, const void* opParam, const void* subParam, char* out, int32_t* outLength,
                                 int32_t outSize, int32_t nMaxLength, int32_t nMaxPWLen, int64_t reusableFlag,
                                 int32_t version);

}  // namespace Quorin
