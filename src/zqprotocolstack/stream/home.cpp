#include "zqprotocolstack/stream/home.h"

#include <algorithm>

#include "zqprotocolstack/stream/stream.h"

namespace Quorin::Stream {

static void Map(Fields f, HomeSceneChange& r) {
  MapEvent(f, r);
  f("SceneID", r.SceneID);
  const Fields state = f["State"];
  state("Name", r.Name);
  state("Online", r.Online);
}

static void Map(Fields f, AreaArmModeChange& r) {
  MapEvent(f, r);
  f("TriggerMode", r.TriggerMode, ",Keypad,RemoteControl,User,Local,Timer,Key,Remote,QMS,ZAZAVE,TAVI");
  f("User", r.User, ",Supervisor,Manager,Master,User,Temporary,Duress,Patrol");
  f("ID", r.ID);
  f("Mode", r.Mode, ",T,p1,p2,P,t,D");
  f("AreaInfo", r.pstuAreaInfo, r.AreaInfoNum);
  r.AreaInfoNum = std::min(r.AreaInfoNum, 64);
}

static void Map(Fields f, JablotronAlarm& r) {
  MapEvent(f, r);
  f("AlarmType", r.AlarmType, ",Intrusion,Fire,Panic,Armed,Disarmed,PG");
  f("DefenceZone", r.DefenceZone);
  f("JablotronTimestamp", r.JablotronTimestamp);
}

static void Map(Fields f, PatrolStatus& r) {
  MapEvent(f, r);
  f("Status", r.Status, ",Start,End,Fail");
}

static void Map(Fields f, ZoneModuleLost& r) {
  MapEvent(f, r);
  f("Type", r.Type, ",Wired,Wireless");
  f("Zones", r.Zones, r.ZonesNum);
  f("Online", r.Online);
}

static void Map(Fields f, AreaAlarm& r) {
  MapEvent(f, r);
  f("DefenceAreaType", r.DefenceAreaType, ",Intime,Delay,Delay2,Follow,Exitend,Fullday,Fire,Panic,Robbery,Medical,Key");
  f("Index", r.AreaIndex);
  f("Means", r.Means, ",Alarm,Tamper,Mask,Short");
}

static void Map(Fields f, ZoneOpen& r) {
  MapEvent(f, r);
  f("Areas", r.Areas, r.AreasNum);
}

static void Map(Fields f, SystemTamper& r) { MapEvent(f, r); }

extern const Rows<AlarmType> HomeAlarms = {
    {13068, TypeOf<PatrolStatus>},    {13070, TypeOf<AreaArmModeChange>}, {13071, TypeOf<ZoneModuleLost>},
    {13072, TypeOf<AreaAlarm>},       {13073, TypeOf<ZoneOpen>},          {13074, TypeOf<SystemTamper>},
    {13137, TypeOf<HomeSceneChange>}, {13364, TypeOf<JablotronAlarm>},
};

}  // namespace Quorin::Stream
