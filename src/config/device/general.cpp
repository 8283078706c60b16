#include "config/device/general.h"

#include "config/command.h"

namespace Quorin {

static void Map(Fields f, GeneralInfo& r) {
  f("LocalNo", r.LocalNo);
  f("MachineName", r.MachineName);
  f("MachineName1", r.MachineName1);
  f("MachineAddress", r.MachineAddress);
  f("MachineGroup", r.MachineGroup);
  if (f.reading()) f("MachineID", r.MachineID);
  f.zeroOrOne("LockLoginEnable", r.LockLoginEnable);
  f("LockLoginTimes", r.LockLoginTimes);
  f("LoginFailLockTime", r.LoginFailLockTime);
  f("ActivationTime", r.ActivationTime);
  f("CheckDuration", r.CheckDuration);
  const Fields policy = f.in("LocalPolicy", r.HasLocalPolicy);
  policy("LockLoginEnable", r.LocalPolicy.LockLoginEnable);
  policy("CheckDuration", r.LocalPolicy.CheckDuration);
  policy("LockLoginTimes", r.LocalPolicy.LockLoginTimes);
  policy("LoginFailLockTime", r.LocalPolicy.LoginFailLockTime);
}

extern const Rows<Command> GeneralCommands = {
    Row<GeneralInfo>("General", OneRecord.withAnyResult().withoutLength(), {}),
};

}  // namespace Quorin
