/*
 * Reads robot alarms about tasks, doors, lifts, shutdown and relocation into structs. The Map of
 * an event calls MapEvent for the head and then reads its own fields, storing names from fixed
 * lists as their positions. RobotPathPoint is no event but an element of the path in
 * RobotLockAreaBlocked, so its Map reads no head. TaskAlarms links event names to these structs,
 * with EventOnly for events that have no Map here.
 */
#include "zqprotocolstack/stream/robots/tasks.h"

#include "zqprotocolstack/stream/stream.h"

namespace Quorin::Stream {

static void Map(Fields f, RobotEmergencyStop& r) {
  MapEvent(f, r);
  f.all("Position", r.Position);
  // If Type is missing, r.Type keeps the value it had before. If it is sent, one more than the
  // number is stored, so 0 becomes 1.
  if (f.has("Type")) f.plusOne("Type", r.Type, 1);
  f("Pressed", r.Pressed);
}

static void Map(Fields f, RobotDoorControlRequest& r) {
  MapEvent(f, r);
  // Open is 1 and Close is 2. FailedToControlChargingRoomDoor uses the same numbers for OpenDoor
  // and CloseDoor, so a change of order here should be made there too.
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
  // Invalid2DCode is 1 and AngleError is 4; the empty entry in front leaves 0 without a name.
  f("Reason", r.Reason, ",Invalid2DCode,Blur2DCode,DistanceError,AngleError");
  f.upTo("Level", r.Level, 2);
  f("BadCode", r.BadCode);
  f("StartCode", r.StartCode);
  f("Delta", r.Delta);
}

static void Map(Fields f, RobotSecurityDogInvalid& r) {
  MapEvent(f, r);
  // Name is stored as a number and not as text: PathPlan is 1, AnalysisPicture is 2.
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
  // Reads the points with the Map of RobotPathPoint above and keeps their count in localPathNum.
  f("localPath", r.localPath, r.localPathNum);
}

static void Map(Fields f, RobotRequestCancleTask& r) {
  MapEvent(f, r);
  f("TaskId", r.TaskId);
}

static void Map(Fields f, RobotShutdown& r) {
  MapEvent(f, r);
  f("StartShutdown", r.StartShutdown);
  // The reasons run from InUpgrading as 1 to InMaintenance as 4.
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
  // RelocationStart is 1, RelocationSucceed 2 and RelocationFailed 3, so a nonzero Status alone
  // doesn't mean success.
  f("Status", r.Status, ",RelocationStart,RelocationSucceed,RelocationFailed");
}

// RobotForkBlocked, RobotUntrack and RobotSlip are EventOnly. If one of them gets fields of its
// own, it needs a Map and a TypeOf row instead.
extern const Rows<AlarmType> TaskAlarms = {
    {"RobotEmergencyStop", TypeOf<RobotEmergencyStop>},
    {"RobotDoorControlRequest", TypeOf<RobotDoorControlRequest>},
    {"FailedToControlChargingRoomDoor", TypeOf<FailedToControlChargingRoomDoor>},
    {"Robot2DCodeAbnormal", TypeOf<Robot2DCodeAbnormal>},
    {"RobotSecurityDogInvalid", TypeOf<RobotSecurityDogInvalid>},
    {"RobotLockAreaBlocked", TypeOf<RobotLockAreaBlocked>},
    {"RobotRequestCancleTask", TypeOf<RobotRequestCancleTask>},
    {"RobotForkBlocked", EventOnly<RobotForkBlocked>},
    {"RobotShutdown", TypeOf<RobotShutdown>},
    {"RobotLaserHeadDirty", TypeOf<RobotLaserHeadDirty>},
    {"RobotUntrack", EventOnly<RobotUntrack>},
    {"RobotInElevator", TypeOf<RobotInElevator>},
    {"CorrectLocationEvent", TypeOf<CorrectLocationEvent>},
    {"RobotSlip", EventOnly<RobotSlip>},
};

}  // namespace Quorin::Stream
