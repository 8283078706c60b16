// The texts that ask a device to change its groups and users. They are not terminated.
//
// This folder is about what devices say in words of their own: the names of things, with the numbers that structures
// carry (dictionary.h, device_names.h, resolution.h), and forms of text that are older than JSON (accounts.h,
// colon_texts.h).
#pragma once
#include <cstdint>

namespace Quorin {

enum : int32_t { AddGroup, DeleteGroup, ModifyGroup, AddUser, DeleteUser, ModifyUser, ModifyPassword };

// opParam is the group or user as it shall be, subParam as it was before a change. Users tell whether their account is
// reusable when reusableFlag is 1. Both functions give 0 or -1.
int32_t PacketAccountOperation(int32_t code, const void* opParam, const void* subParam, char* out, int32_t* outLength,
                               int32_t outSize, int64_t reusableFlag);  // of GroupItem and UserItem

// Of GroupInfo456 and UserInfo480 (version 0), GroupInfo4156 and UserInfo4436 (1), GroupInfo4268 and UserInfo480 (2),
// GroupInfo12464 and UserInfo12624 (3).
int32_t PacketAccountOperationEx(int32_t code, const void* opParam, const void* subParam, char* out, int32_t* outLength,
                                 int32_t outSize, int32_t nMaxLength, int32_t nMaxPWLen, int64_t reusableFlag,
                                 int32_t version);

}  // namespace Quorin
