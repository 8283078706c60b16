#include "config/device/general.h"

#include "config/check_command.h"

TEST(General, ReadAndWritten) {
  Buffer<GeneralInfo> r("General");
  EXPECT_FALSE(r.parse(R"({"params":{}})"));
  EXPECT_TRUE(r.parse(Reply(R"({"MachineID":"M","LockLoginEnable":true,"ActivationTime":"2023-07-01 08:30:00",
                                "LocalPolicy":{"LockLoginEnable":true,"CheckDuration":30}})")));
  EXPECT_EQ(Values(r.length, r->MachineID, r->ActivationTime.Month, r->LocalPolicy.CheckDuration), "-1 M 7 30");
  EXPECT_TRUE(Has(Tree(r.pack()), R"({"MachineID":"absent","LockLoginEnable":1,"ActivationTime":"2023-07-01 08:30:00",
      "LocalPolicy":{"LockLoginEnable":true,"CheckDuration":30,"LockLoginTimes":0,"LoginFailLockTime":0}})"));
  EXPECT_TRUE(Has(Echo("General", "{}"), R"({"LocalPolicy":"absent"})"));
}
