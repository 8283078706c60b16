#include "zqprotocolstack/stream/robots/tasks.h"

#include "zqprotocolstack/stream/stream.h"

namespace Quorin::Stream {

static void Map(Fields f, RobotEmergencyStop& r) {
  MapEvent(f, r);
  f.all("Position", r.Position);
  if (f.has("Type")) f.plusOne("Type", r.Type, 1);
  f("Pressed", r.Pressed);
}

static void Map(Fields f, RobotDoorControlRequest& r) {
  MapEvent(f, r);
  f("Type", r.Type, ",Open,Close");
  f("DoorId", r.DoorId);
}

static void Map(Fields f, FailedToControlChargingRoomDoor& r) {
  MapEvent(f, r);
  f("Index", r.Index);
  f("Type", r.Type, ",OpenDoor,CloseDoor");
  f("DoorId", r.DoorId);
}

static void Map(Fields f, Robot2DCodeAbnormal& r) {
  MapEvent(f, r);
  f.all("Position", r.Position);
  f("Reason", r.Reason, ",Invalid2DCode,Blur2DCode,DistanceError,AngleError");
  f.upTo("Level", r.Level, 2);
  f("BadCode", r.BadCode);
  f("StartCode", r.StartCode);
  f("Delta", r.Delta);
}

static void Map(Fields f, RobotSecurityDogInvalid& r) {
  MapEvent(f, r);
  f("Name", r.Name, ",PathPlan,AnalysisPicture");
  f("Reason", r.Reason, ",SecurityDogNotFound,SecurityDogExpired");
}

static void Map(Fields f, RobotPathPoint& r) {
  f.all("Position", r.Position);
  f("DestAngle", r.DestAngle);
  f("LoadAngle", r.LoadAngle);
}

static void Map(Fields f, RobotLockAreaBlocked& r) {
  MapEvent(f, r);
  f.all("Position", r.Position);
  f("localPath", r.localPath, r.localPathNum);
}

static void Map(Fields f, RobotRequestCancleTask& r) {
  MapEvent(f, r);
  f("TaskId", r.TaskId);
}

static void Map(Fields f, RobotShutdown& r) {
  MapEvent(f, r);
  f("StartShutdown", r.StartShutdown);
  f("ShutdownFailedReason", r.ShutdownFailedReason, ",InUpgrading,InCharging,InTask,InMaintenance");
}

static void Map(Fields f, RobotLaserHeadDirty& r) {
  MapEvent(f, r);
  f.all("Position", r.Position);
}

static void Map(Fields f, RobotInElevator& r) {
  MapEvent(f, r);
  f("Confirm", r.Confirm);
  f("ID", r.ID);
  f("Destination", r.Destination);
}

static void Map(Fields f, CorrectLocationEvent& r) {
  MapEvent(f, r);
  f("Status", r.Status, ",RelocationStart,RelocationSucceed,RelocationFailed");
}

extern const Rows<AlarmType> TaskAlarms = {
    {12888, TypeOf<RobotEmergencyStop>},
    {12902, TypeOf<RobotDoorControlRequest>},
    {12903, TypeOf<FailedToControlChargingRoomDoor>},
    {12904, TypeOf<Robot2DCodeAbnormal>},
    {12905, TypeOf<RobotSecurityDogInvalid>},
    {12906, TypeOf<RobotLockAreaBlocked>},
    {12907, TypeOf<RobotRequestCancleTask>},
    {12908, EventOnly<RobotForkBlocked>},
    {12909, TypeOf<RobotShutdown>},
    {12910, TypeOf<RobotLaserHeadDirty>},
    {12911, EventOnly<RobotUntrack>},
    {12912, TypeOf<RobotInElevator>},
    {12913, TypeOf<CorrectLocationEvent>},
    {12914, EventOnly<RobotSlip>},
};

}  // namespace Quorin::Stream
