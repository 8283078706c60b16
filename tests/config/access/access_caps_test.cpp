#include "config/access/access_caps.h"

#include "config/check_command.h"

static std::string CapsReply(const std::string& caps) { return R"({"result":true,"params":{"caps":)" + caps + "}}"; }

TEST(AccessCaps, SomeMissingMembersStayUnchanged) {
  Buffer<CFG_CAP_ACCESSCONTROL> r("accessControlManager.getCaps", 1, 1);
  const int32_t kept = 0x01010101;
  EXPECT_TRUE(r.parse(R"({"result":true})"));
  EXPECT_EQ(Values(r.length, r->AccessControlChannels, r->AsynAuth, r->SpecialDaysSchedule.MaxTimePeriodsPerDay,
                   r->LiftControlTypeNum, r->SupportESD.value),
            Values(1356, kept, kept, kept, kept, kept));
  EXPECT_EQ(Values(r->SupportMultiUserMultiTypeAuth, r->SupportFastImport, r->SupportFastCheck, r->SupportCallLift,
                   r->SupportPersonCollection, r->CardSetFunction, r->SupportSetRepeatCardEnterTime),
            "0 -1 -1 0 0 0 0");
  for (const char* reply : {R"({"result":false})", "{}", "no"}) EXPECT_FALSE(r.parse(reply)) << reply;
  r.size = 1355;
  EXPECT_FALSE(r.parse(R"({"result":true})"));
}

TEST(AccessCaps, Everything) {
  Buffer<CFG_CAP_ACCESSCONTROL> r("accessControlManager.getCaps");
  EXPECT_TRUE(
      r.parse(CapsReply(R"({"AccessControlChannels":4,"AccessControlAlarmRecord":true,"CustomPasswordEncryption":1,
      "SupportFingerPrint":2,"OnlySingleDoorAuth":1,"AsynAuth":7,"SpecialDaysSchedule":{"Support":true,
      "MaxSpecialDaysSchedules":5,"MaxTimePeriodsPerDay":6,"MaxSpecialDayGroups":7,"MaxDaysInSpecialDayGroup":8},
      "SupportFastImport":1,"SupportFastCheck":2,"SupportLiftControlTypes":["LinkMainVTO","local485","Local485"],
      "SupportESD":true,"SupportPersonCollection":9,"CardSetFunction":10})")));
  EXPECT_EQ(Values(r->AccessControlChannels, r->AccessControlAlarmRecord, r->CustomPasswordEncryption,
                   r->SupportFingerPrint, r->OnlySingleDoorAuth, r->AsynAuth, r->SupportFastImport, r->SupportFastCheck,
                   r->LiftControlTypeNum, r->SupportLiftControlTypes[0], r->SupportLiftControlTypes[1],
                   r->SupportLiftControlTypes[2], r->SupportESD, r->SupportPersonCollection, r->CardSetFunction),
            "4 1 2 2 1 0 1 -1 3 2 0 1 1 9 10");
  const auto& days = r->SpecialDaysSchedule;
  EXPECT_EQ(Values(days.Support, days.MaxSpecialDaysSchedules, days.MaxTimePeriodsPerDay, days.MaxSpecialDayGroups,
                   days.MaxDaysInSpecialDayGroup),
            "1 5 6 7 8");
  EXPECT_TRUE(r.parse(CapsReply(R"({"CustomPasswordEncryption":true,"SupportFingerPrint":3,"SupportESD":0})")));
  EXPECT_EQ(Values(r->CustomPasswordEncryption, r->SupportFingerPrint, r->SupportESD), "2 0 1");
}
