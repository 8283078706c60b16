#include "zqprotocolstack/stream/devices/homes.h"

#include "zqprotocolstack/stream/stream.h"

namespace Quorin::Stream {

static void Map(Fields f, KeltoUserInformation::Parameter& r) {
  f("Name", r.Name);
  f("Value", r.Value);
}

static void Map(Fields f, KeltoUserInformation& r) {
  MapEvent(f, r);
  f("Paramter", r.Paramter, r.ParamterNum);
}

static void Map(Fields f, KeltoServiceAlarm& r) {
  MapEvent(f, r);
  f("ServiceAlarm", r.ServiceAlarm);
}

static void Map(Fields f, SmartHomeGetAuthorized& r) {
  MapEvent(f, r);
  f("IsTest", r.IsTest);
}

static void Map(Fields f, HomeSceneChange& r) {
  MapEvent(f, r);
  f("SceneID", r.SceneID);
  const Fields state = f["State"];
  state("Name", r.Name);
  state("Online", r.Online);
}

static void Map(Fields f, JablotronAlarm& r) {
  MapEvent(f, r);
  f("AlarmType", r.AlarmType, ",Intrusion,Fire,Panic,Armed,Disarmed,PG");
  f("DefenceZone", r.DefenceZone);
  f("JablotronTimestamp", r.JablotronTimestamp);
}

static void Map(Fields f, AlarmServiceStart& r) {
  MapEvent(f, r);
  f.inRange("ServiceStatus", r.ServiceStatus, 0, 4, -1);
}

static void Map(Fields f, PublishInfoConfirm& r) {
  MapEvent(f, r);
  f("DeviceIP", r.DeviceIP);
  f("DeviceUserID", r.DeviceUserID);
  f("ReadInfoID", r.ReadInfoID, r.ReadInfoIDNum);
}

static void Map(Fields f, LeFunctionStatusSync& r) {
  MapEvent(f, r);
  f("Function", r.Function, ",WightLight,Siren,LensMask,SupperLight,VlogState");
  f("Status", r.Status);
}

extern const Rows<AlarmType> HomeAlarms = {
    {"KeltoUserInformation", TypeOf<KeltoUserInformation>},
    {"KeltoServiceAlarm", TypeOf<KeltoServiceAlarm>},
    {"VellundLightingState", EventOnly<VellundLightingState>},
    {"SmartHomeGetAuthorized", TypeOf<SmartHomeGetAuthorized>},
    {"ReqSmartHomeSceneUpdate", EventOnly<ReqSmartHomeSceneUpdate>},
    {"HomeSceneChange", TypeOf<HomeSceneChange>},
    {"JablotronAlarm", TypeOf<JablotronAlarm>},
    {"AlarmServiceStart", TypeOf<AlarmServiceStart>},
    {"PublishInfoConfirm", TypeOf<PublishInfoConfirm>},
    {"LeFunctionStatusSync", TypeOf<LeFunctionStatusSync>},
};

}  // namespace Quorin::Stream
