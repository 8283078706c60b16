// Attendance terminals: their users and their state, and checks of requests for leave.
#pragma once
#include "zqprotocolstack/request.h"

namespace Quorin {

struct NET_ATTENDANCE_USER_INFO {
  char UserID[32], UserName[36], CardNo[32];
  int32_t Authority;
  char Password[32];
  int32_t PhotoLength;
  char ClassNumber[32], PhoneNumber[16];
  int32_t CardType;
  uint8_t Reserved[204];
};
static_assert(sizeof(NET_ATTENDANCE_USER_INFO) == 396);
void Map(Fields f, NET_ATTENDANCE_USER_INFO& r);

struct NET_IN_ATTENDANCE_USER {
  uint32_t dwSize;
  NET_ATTENDANCE_USER_INFO User;
  uint8_t Reserved[8];
};
static_assert(sizeof(NET_IN_ATTENDANCE_USER) == 408);
void Map(Fields f, NET_IN_ATTENDANCE_USER& r);
struct NET_IN_ATTENDANCE_USER_ID {
  uint32_t dwSize;
  char UserID[32];
};
static_assert(sizeof(NET_IN_ATTENDANCE_USER_ID) == 36);
void Map(Fields f, NET_IN_ATTENDANCE_USER_ID& r);
struct NET_OUT_ATTENDANCE_GET_USER {
  uint32_t dwSize;
  NET_ATTENDANCE_USER_INFO User;
  uint8_t Reserved[16];
};
static_assert(sizeof(NET_OUT_ATTENDANCE_GET_USER) == 416);
bool Map(Fields f, NET_OUT_ATTENDANCE_GET_USER& r);

struct NET_IN_ATTENDANCE_FIND_USER {
  uint32_t dwSize;
  int32_t Offset, Count;
};
static_assert(sizeof(NET_IN_ATTENDANCE_FIND_USER) == 12);
void Map(Fields f, NET_IN_ATTENDANCE_FIND_USER& r);
struct NET_OUT_ATTENDANCE_FIND_USER {
  uint32_t dwSize;
  int32_t Total, MaxCount;
  NET_ATTENDANCE_USER_INFO* UserInfos;  // the caller's array, with `MaxCount` elements
  int32_t RetCount;
  uint32_t Reserved1, Extra, Reserved2[3];  // Extra: for the caller's own use
};
static_assert(sizeof(NET_OUT_ATTENDANCE_FIND_USER) == 48);
bool Map(Fields f, NET_OUT_ATTENDANCE_FIND_USER& r);

struct NET_IN_CHECK_REQUESTING_LEAVE {
  uint32_t dwSize;
  int32_t Type;
  char UserID[32], UserName[128];
  int32_t ErrorCode;
};
static_assert(sizeof(NET_IN_CHECK_REQUESTING_LEAVE) == 172);
void Map(Fields f, NET_IN_CHECK_REQUESTING_LEAVE& r);

// The library has no request classes for NET_ATTENDANCE_STATE and NET_LEAVE_CHECK_RESULT; applications define their own
// classes (zqprotocolstack/request.h).

struct NET_ATTENDANCE_STATE {
  uint32_t dwSize;
  int32_t state;
};
bool Map(Fields f, NET_ATTENDANCE_STATE& r);
struct NET_LEAVE_CHECK_RESULT {
  uint32_t dwSize;
  int32_t Type;
  char UserID[32], UserName[128];
  float RemainingOvertimeLimit;
  Bool Result;
  float DailyRemainingLimit, WeeklyRemainingLimit, MonthlyRemainingLimit;
};
static_assert(sizeof(NET_LEAVE_CHECK_RESULT) == 188);
void Map(Fields f, NET_LEAVE_CHECK_RESULT& r);

struct CReqAttendanceAddUser : Order<"Attendance.addUser", NET_IN_ATTENDANCE_USER> {};
struct CReqAttendanceDelUser : Order<"Attendance.delUser", NET_IN_ATTENDANCE_USER_ID> {};
struct CReqAttendanceModifyUser : Order<"Attendance.modifyUser", NET_IN_ATTENDANCE_USER> {};
struct CReqAttendanceGetUser : Request<"Attendance.getUser", NET_IN_ATTENDANCE_USER_ID, NET_OUT_ATTENDANCE_GET_USER> {};
struct CReqAttendanceFindUser
    : Request<"Attendance.findUser", NET_IN_ATTENDANCE_FIND_USER, NET_OUT_ATTENDANCE_FIND_USER> {
  void SetExtraWord(uint32_t extra) { m_stuOut.Extra = extra; }
};
struct CReqAttendanceCheckRequestingLeave : Request<"Attendance.checkRequestingLeave", NET_IN_CHECK_REQUESTING_LEAVE> {
};

}  // namespace Quorin
