#include "config/access/home_stations.h"

#include "config/command.h"

namespace Quorin {

static void Map(Fields f, CFG_VTH_NUMBER_INFO& r) {
  f("ShortNumber", r.szShortNumber);
  f("MiddleNumber", r.szMiddleNumber);
  f("VirtualNumber", r.szVirtualNumber);
  f("Type", r.emType, ",Main,Sub");
  f("MainNumber", r.szMainNumber);
  f("SubNumber", r.szSubNumber);
  f("MainDeviceIP", r.szMainDeviceIP);
  f("AppType", r.emAppType, ",Common,Manager");
  f("LockState", r.nLockState);
  f.wholeOrEmpty("Username", r.szUsername);
  f.wholeOrEmpty("Password", r.szPassword);
}

static void Map(Fields f, CFG_CALL_LIFT_METHOD& r) {
  f("CallLiftProtocol", r.szCallLiftProtocol);
  f.plusOne("CallliftCmd", r.emCallliftCmd);
}
static void Map(Fields f, CFG_NETWORK_LIFT_INFO& r) {
  f("IP", r.szIP);
  f("Port", r.dwPort);
  f("Name", r.szName);
}
static void Map(Fields f, CFG_VTO_CALL_LIFT_INFO& r) {
  f("IsCallLiftbyMainVTO", r.bIsCallLiftbyMainVTO);
  f.wholeOrEmpty("MainVTOUsername", r.szMainVTOUsername);
  f.wholeOrEmpty("MainVTOPassword", r.szMainVTOPassword);
  f("MainVTOIP", r.szMainVTOIP);
  f.orNull("CallLiftMethod", r.stuCallLiftMethod, r.nCallLiftMethodNum);
  f("CustomCallliftCmd", r.nCustomCallliftCmd);
  f("Scene", r.nScene);
  f("CallLiftPattern", r.nCallLiftPattern);
  f.orNull("NetworkLiftInfo", r.stuNetworkLiftInfo, r.nNetworkLiftInfoNum);
  f.plusOne("CombinationMode", r.emCombinationMode);
  f("IsOpenDoorDelayCallLift", r.bIsOpenDoorDelayCallLift);
  f("DelayTime", r.nDelayTime);
  f.orNull("PublicFloors", r.szPublicFloors, r.nPublicFloorsNum);
}

static void Map(Fields f, DoorBellSoundConfig& r) {
  f("SilenceEnable", r.SilenceEnable);
  f("RingVolume", r.RingVolume);
  f("RingFile", r.RingFile);
}

static void Map(Fields f, DelayStrategyConfig& r) {
  f("Enable", r.Enable);
  f("PreArrearsTerm", r.PreArrearsTerm);
  f("ArrearsTerm", r.ArrearsTerm);
}

extern const Rows<Command> HomeStationCommands = {
    TableRow<CFG_VTH_NUMBER_INFO>("VTHNumberInfo"),
    TableRow<CFG_VTO_CALL_LIFT_INFO>("VTOCallLiftInfo", Holds::Many),
    TableRow<DoorBellSoundConfig>("DoorBellSound", Holds::Many),
    TableRow<DelayStrategyConfig>("DelayStrategy", Holds::Many),
};

}  // namespace Quorin
