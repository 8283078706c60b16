#include "config/access/access_caps.h"

#include "config/command.h"

namespace Quorin {

// The number that is kept for a device's 0 and 1, and 0 for any other. What is no integer changes nothing.
static void MapFlag(Fields f, int32_t& number, int32_t ofZero, int32_t ofOne) {
  if (f.isInt()) number = f.asInt() == 0 ? ofZero : f.asInt() == 1 ? ofOne : 0;
}
static int32_t ZeroOrOne(Fields f) {
  const int32_t number = f.isNull() ? -1 : f.asInt();
  return number == 0 || number == 1 ? number : -1;
}

static void Map(Fields f, CFG_CAP_ACCESSCONTROL& r) {
  f.ifPresent("AccessControlChannels", r.AccessControlChannels);
  f.ifPresent("AccessControlAlarmRecord", r.AccessControlAlarmRecord);
  MapFlag(f["CustomPasswordEncryption"], r.CustomPasswordEncryption, 1, 2);
  if (f["SupportFingerPrint"].isInt()) f.upTo("SupportFingerPrint", r.SupportFingerPrint, 2);
  MapFlag(f["OnlySingleDoorAuth"], r.OnlySingleDoorAuth, 0, 1);
  MapFlag(f["AsynAuth"], r.AsynAuth, 0, 1);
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
  f.ifStrict("SupportESD", r.SupportESD);
  f.ifStrict("SupportSpecialDaysAlwaysOpenOrClose", r.SupportSpecialDaysAlwaysOpenOrClose);
  f("SupportPersonCollection", r.SupportPersonCollection);
  f("SupportSpecialDaysConfig", r.SupportSpecialDaysConfig);
  f("SupportSetDoorChannelSensorType", r.SupportSetDoorChannelSensorType);
  f("SupportAccessControlSnap", r.SupportAccessControlSnap);
  f("CardSetFunction", r.CardSetFunction);
  f("SupportSetRepeatCardEnterTime", r.SupportSetRepeatCardEnterTime);
}

extern const Rows<Command> AccessCapsCommands = {
    ReadRow<CFG_CAP_ACCESSCONTROL>("accessControlManager.getCaps", Keeping(Caps)),
};

}  // namespace Quorin
