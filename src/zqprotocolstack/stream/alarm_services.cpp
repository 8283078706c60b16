#include "zqprotocolstack/stream/alarm_services.h"

#include "zqprotocolstack/stream/stream.h"

namespace Quorin::Stream {

void Map(Fields f, AlarmOpenOutTimeSection& r) { MapEvent(f, r); }

void Map(Fields f, AlarmServiceStart& r) {
  MapEvent(f, r);
  f.inRange("ServiceStatus", r.ServiceStatus, 0, 4, -1);
}

void Map(Fields f, AlarmDoubleDoor& r) {
  MapEvent(f, r);
  f.inRange("DoubleDoorStatus", r.DoubleDoorStatus, 0, 2, -1);
}

void Map(Fields f, WireLessDevPowerLoss& r) {
  MapEvent(f, r);
  f("Model", r.Model);
  f("SN", r.SN);
  f("AreaName", r.AreaName);
}

void Map(Fields f, LeFunctionStatusSync& r) {
  MapEvent(f, r);
  f("Function", r.Function, ",WightLight,Siren,LensMask,SupperLight,VlogState");
  f("Status", r.Status);
}

void Map(Fields f, ArmState& r) {
  MapEvent(f, r);
  f("Status", r.Status, ",Delay,Arming,Disarming");
}

void Map(Fields f, AlarmAudioState& r) {
  MapEvent(f, r);
  f("Channel", r.Channel);
  f("State", r.State);
}

void Map(Fields f, PublishInfoConfirm& r) {
  MapEvent(f, r);
  f("DeviceIP", r.DeviceIP);
  f("DeviceUserID", r.DeviceUserID);
  f("ReadInfoID", r.ReadInfoID, r.ReadInfoIDNum);
}

static void Map(Fields f, AlarmDefenseChange::Area& r) {
  f("State", r.State, ",Arming,Disarming");
  f("DefenseID", r.DefenseID);
}
void Map(Fields f, AlarmDefenseChange& r) {
  MapEvent(f, r);
  f("DefenseState", r.DefenseState, r.DefenseStateNum);
  f("SourceFlag", r.SourceFlag);
}

extern const Rows<AlarmType> AlarmServiceAlarms = {
    {13384, TypeOf<ArmState>},
    {13402, TypeOf<AlarmAudioState>},
    {13459, TypeOf<AlarmDefenseChange>},
    {13461, TypeOf<AlarmDoubleDoor>},
    {13462, TypeOf<AlarmOpenOutTimeSection>},
    {13463, TypeOf<AlarmServiceStart>},
    {13464, TypeOf<WireLessDevPowerLoss>},
    {13465, TypeOf<PublishInfoConfirm>},
    {13466, TypeOf<LeFunctionStatusSync>},
};

}  // namespace Quorin::Stream
