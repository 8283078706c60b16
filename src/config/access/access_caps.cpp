#include "config/access/access_caps.h"

#include "config/command.h"

namespace Quorin {

// Reads 0 as ifZero, and 1 as ifOne. Leaves `number` unchanged if f isn't an integer.
static void ReadFlag(Fields f, int32_t& number, int32_t ifZero, int32_t ifOne) {
  if (!f.isInt()) return;
  const int32_t sent = f.asInt();
  number = 0;
  if (sent == 0) number = ifZero;
  if (sent == 1) number = ifOne;
}
static int32_t ZeroOrOne(Fields f) {
  const int32_t number = f.isNull() ? -1 : f.asInt();
  return number == 0 || number == 1 ? number : -1;
}

static void Map(Fields f, CFG_CAP_ACCESSCONTROL& r) {
  f.ifPresent("AccessControlChannels", r.AccessControlChannels);
  f.ifPresent("AccessControlAlarmRecord", r.AccessControlAlarmRecord);
  ReadFlag(f["CustomPasswordEncryption"], r.CustomPasswordEncryption, 1, 2);
  if (f["SupportFingerPrint"].isInt()) f.upTo("SupportFingerPrint", r.SupportFingerPrint, 2);
  ReadFlag(f["OnlySingleDoorAuth"], r.OnlySingleDoorAuth, 0, 1);
  ReadFlag(f["AsynAuth"], r.AsynAuth, 0, 1);
  if (f.has("SpecialDaysSchedule")) {
    const Fields days = f["SpecialDaysSchedule"];
    days("Support", r.SpecialDaysSchedule.Support);
    days("MaxSpecialDaysSchedules", r.SpecialDaysSchedule.MaxSpecialDaysSchedules);
    days("MaxTimePeriodsPerDay", r.SpecialDaysSchedule.MaxTimePeriodsPerDay);
    days("MaxSpecialDayGroups", r.SpecialDaysSchedule.MaxSpecialDayGroups);
    days("MaxDaysInSpecialDayGroup", r.SpecialDaysSchedule.MaxDaysInSpecialDayGroup);
  }
  f("SupportMultiUserMultiTypeAuth", r.SupportMultiUserMultiTypeAuth);
  r.SupportFastImport = ZeroOrOne(f["SupportFastImport"]);
  r.SupportFastCheck = ZeroOrOne(f["SupportFastCheck"]);
  f("SupportCallLift", r.SupportCallLift);
  f.ifPresent("SupportLiftControlTypes", r.SupportLiftControlTypes, r.LiftControlTypeNum,
              Names(",Local485,LinkMainVTO,LinkLiftControlHost"));
  f.strictIfPresent("SupportESD", r.SupportESD);
  f.strictIfPresent("SupportSpecialDaysAlwaysOpenOrClose", r.SupportSpecialDaysAlwaysOpenOrClose);
  f("SupportPersonCollection", r.SupportPersonCollection);
  f("SupportSpecialDaysConfig", r.SupportSpecialDaysConfig);
  f("SupportSetDoorChannelSensorType", r.SupportSetDoorChannelSensorType);
  f("SupportAccessControlSnap", r.SupportAccessControlSnap);
  f("CardSetFunction", r.CardSetFunction);
  f("SupportSetRepeatCardEnterTime", r.SupportSetRepeatCardEnterTime);
}

extern const Rows<Command> AccessCapsCommands = {
    ReadRow<CFG_CAP_ACCESSCONTROL>("accessControlManager.getCaps", Caps.withoutClearing()),
};

}  // namespace Quorin
