// What a device tells of its state, of those who use it, and of those it counted.
#pragma once
#include "Mapping/times.h"

namespace Quorin {

struct CFG_DEVICE_STATUS_INFO {  // "DeviceStatus": each value stands where the device listed it; those told are counted
  int32_t nPowerNum;
  uint8_t byPowerStatus[8];
  int32_t nCPUNum, nCPUTemperature[8];
  int32_t nFANNum, nFANRotatoSpeed[8];
};
static_assert(sizeof(CFG_DEVICE_STATUS_INFO) == 84);

struct CFG_ACTIVE_USER_INFO {
  uint32_t dwSize;
  int32_t nId;
  char szName[64], szGroup[64];
  int32_t nGroupLevel;
  char szClientType[64], szClientAddress[256];
  DateTimeSized stuLoginTime;
};
static_assert(sizeof(CFG_ACTIVE_USER_INFO) == 488);

struct CFG_ACTIVE_USER_LIST_INFO {  // "userManager.getActiveUserInfoAll"
  uint32_t dwSize;
  int32_t nUserNum;
  CFG_ACTIVE_USER_INFO stuUsers[64];
};
static_assert(sizeof(CFG_ACTIVE_USER_LIST_INFO) == 31240);

struct CFG_VIDEO_STAT_SUBTOTAL_INFO {
  int32_t nTotal, nToday, nThisMonth, nThisYear, nMaxDaily;
};
struct CFG_VIDEO_STAT_INSIDE_INFO {
  int32_t nTotal, nToday, nThisMonth, nThisYear;
};
struct CFG_VIDEO_STAT_PIG_SUBTOTAL_INFO {
  uint32_t nTotalPig, nHourPig, nTodayPig, nTotalPigInTimeSection;
};
struct CFG_VIDEO_STAT_MAN_STAY_INFO {
  DateTimeEx stuEnterTime, stuExitTime;
  uint8_t byReserved[104];
};
struct CFG_VIDEO_STAT_PIG_STAY_INFO {
  DateTimeSized stuEnterTime, stuExitTime;
  uint8_t byReserved[200];
};
struct CFG_VIDEO_STAT_SUMMARY_INFO {  // "videoStatServer.getSummary"
  uint32_t dwSize;
  int32_t nChannel;
  char szRuleName[128];
  DateTimeEx stuUTC;
  CFG_VIDEO_STAT_SUBTOTAL_INFO stuEnteredSubtotal, stuExitedSubtotal;
  CFG_VIDEO_STAT_INSIDE_INFO stuAvgInside, stuMaxInside;
  uint32_t nInsideTotal;
  int32_t emRuleType;  // 1 counts those who pass, 2 those who are there
  int32_t nManStayStatNum;
  CFG_VIDEO_STAT_MAN_STAY_INFO stuManStayStat[32];
  CFG_VIDEO_STAT_PIG_SUBTOTAL_INFO stuEnteredPigSubtotal, stuExitedPigSubtotal;
  uint32_t nInsideTotalPig;
  int32_t nPigStayStatNum;
  CFG_VIDEO_STAT_PIG_STAY_INFO stuPigStayStat[32];
  uint32_t nInsideTodayPig, nEnteredTotalInTimeSection, nExitedTotalInTimeSection;
};
static_assert(sizeof(CFG_VIDEO_STAT_SUMMARY_INFO) == 14132);
void Map(Fields f, CFG_VIDEO_STAT_SUMMARY_INFO& r);  // only reads

struct CFG_NET_COLLECTION_INFO {  // "NetCollection"
  char szIP[256];
  int32_t nPort;
};
static_assert(sizeof(CFG_NET_COLLECTION_INFO) == 260);

struct CFG_ALARM_SLOT_BOND_INFO {  // "AlarmSlotBond"
  int32_t emType;                  // 1 serial port, 2 network
  int32_t nChannel;
};

}  // namespace Quorin
