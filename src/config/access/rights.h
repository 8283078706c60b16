// What a user may do, as devices name it.
#pragma once
#include "Mapping/fields.h"

namespace Quorin {

inline constexpr Names UserRightNames =  // of the groups of rights
    ",AuthUserMag,AuthSysCfg,AuthOfflineUser,AuthDfUd,AuthPtzCtr,AuthSysInfo,AuthManuCtr,AuthBackup,AuthColorSet,"
    "AuthStoreCfg,AuthEventCfg,AuthNetCfg,AuthRmtDevice,AuthDelLog,AuthShutdown";

struct RightsListEntry {
  int32_t Group;  // 1 "AuthUserMag" ... 15 "AuthShutdown", 0 for any other
  int32_t Right;  // 1 "ShutDown" ... 75 "CourseRecord_Authority", 0 for any other
  int32_t Index;  // of a numbered right: 3 for "Monitor_3"; -1 for the others
  uint8_t Reserved[128];
};
struct RightsList {
  uint32_t dwSize;
  int32_t Count;
  RightsListEntry Entries[256];
};
void Map(Fields f, RightsList& r);  // only reads

int32_t LookupAuthorityGroup(const char* name);
int32_t LookupRight(const char* name, int32_t& index);

}  // namespace Quorin
