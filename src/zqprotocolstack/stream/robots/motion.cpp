/*
 * Reads alarms about the movement, loads, shelves and maps of robots into structs. Each Map lets
 * MapEvent fill the head and then reads the event's own fields; pairs such as Position are fixed
 * arrays read with all, without a count. Where a list of names is given, the position of the name
 * is the number stored. MotionAlarms links event names to the structs, and several names share one
 * struct and one Map through aliases.
 */
#include "zqprotocolstack/stream/robots/motion.h"

#include "zqprotocolstack/stream/stream.h"

namespace Quorin::Stream {

// Also reads RobotWrong2DCode, RobotYawException and RobotBrake, which are aliases of this struct.
// A field added here would be read for all four.
static void Map(Fields f, RobotFallenDown& r) {
  MapEvent(f, r);
  f.all("Position", r.Position);
}

// Also used for RobotUnLoadTimeout, an alias; just the event name tells loading from unloading.
static void Map(Fields f, RobotLoadTimeout& r) {
  MapEvent(f, r);
  f.all("Position", r.Position);
  f("TaskId", r.TaskId);
}

static void Map(Fields f, RobotCollision& r) {
  MapEvent(f, r);
  f.all("Position", r.Position);
  // These names are lower case, while those of RobotRoadBlocked are capitalised; keep each list as
  // it is.
  f("Direction", r.Direction, ",front,back,left,right");
}

static void Map(Fields f, RobotUnrecognized2DCode& r) {
  MapEvent(f, r);
  f.all("Position", r.Position);
  f("Id", r.Id);
}

static void Map(Fields f, RobotRoadBlocked& r) {
  MapEvent(f, r);
  f.all("Position", r.Position);
  f.all("BlockPosition", r.BlockPosition);
  // The size is read only along with a position, so a BlockSize sent alone is ignored. The check
  // is for presence, not for valid contents.
  if (f.has("BlockPosition")) f.all("BlockSize", r.BlockSize);
  // This list has no empty first entry, so Unknow itself is 0, Front 1 and Back 2.
  f("Direction", r.Direction, "Unknow,Front,Back");
  f("Dev", r.Dev);
  f("Module", r.Module);
}

static void Map(Fields f, RobotOverload& r) {
  MapEvent(f, r);
  f.all("Position", r.Position);
  // TaskId and Overload are looked up in what EntryOf returns, while Position comes from f itself.
  // TaskId is a number here but text in RobotLoadTimeout.
  EntryOf(f)("TaskId", r.TaskId);
  EntryOf(f)("Overload", r.Overload);
}

static void Map(Fields f, RobotMapUpdate& r) {
  MapEvent(f, r);
  // New names belong at the end, since one put in the middle would shift the numbers after it.
  // Succeeded is 5 here.
  f("State", r.State,
    ",Downloading,DownloadFailed,Upgrading,Failed,Succeeded,FileUnmatch,MapFileNotExists,MapContentErr");
  f("Progress", r.Progress);
  f("Version", r.Version);
}

static void Map(Fields f, RobotManualIntervention& r) {
  MapEvent(f, r);
  f("TaskId", r.TaskId);
  // The empty first entry makes ShelfMisMatch 1 and RobotUntrack 9. The second literal continues
  // the first, whose last comma keeps MotorUninit and RobotDockFailed apart.
  f("Reason", r.Reason,
    ",ShelfMisMatch,ShelfLableNotFound,ShelfOverShifting,CollisionOcurred,NavDerailment,EmergencyStop,MotorUninit,"
    "RobotDockFailed,RobotUntrack");
}

static void Map(Fields f, RobotPathPlanFailed& r) {
  MapEvent(f, r);
  f.all("Position", r.Position);
  f("Reason", r.Reason, ",Stuck,Unreachable");
}

static void Map(Fields f, RobotLocalMapUpload& r) {
  MapEvent(f, r);
  // Succeeded is 3 here but 5 in RobotMapUpdate, so the two State members can't be compared.
  f("State", r.State, ",Uploading,UploadFailed,Succeeded");
  f("Progress", r.Progress);
}

static void Map(Fields f, RobotShelfError& r) {
  MapEvent(f, r);
  // Similar to the shelf reasons of RobotManualIntervention, but without the Shelf prefix, so the
  // two events need separate lists.
  f("Error", r.Error, ",MisMatch,LableNotFound,OverShifting,AdjustFailed,AngleOverShifting");
  f("ShelfTranslation", r.ShelfTranslation);
  f("ShelfNo", r.ShelfNo);
  f("ShelfRotation", r.ShelfRotation);
  f("Id", r.Id);
  f.all("ShelfCoordinates", r.ShelfCoordinates);
  f("ShelfTargetAngle", r.ShelfTargetAngle);
}

static void Map(Fields f, RobotDerailment& r) {
  MapEvent(f, r);
  f.all("Position", r.Position);
  // A plain number without a list of names, unlike Reason in RobotPathPlanFailed.
  f("Reason", r.Reason);
  f("Id", r.Id);
}

static void Map(Fields f, RobotPreventFalling& r) {
  MapEvent(f, r);
  f.all("Position", r.Position);
  // Has just two directions, numbered as in RobotCollision: front 1, back 2.
  f("Direction", r.Direction, ",front,back");
}

static void Map(Fields f, RobotLocationException& r) {
  MapEvent(f, r);
  f.all("Position", r.Position);
  f("Reason", r.Reason);
}

static void Map(Fields f, RobotEmergencyStopEx& r) {
  MapEvent(f, r);
  f.all("Position", r.Position);
  // Read without plusOne, unlike Type in RobotEmergencyStop, so the same number means different
  // things in the two structs.
  f("Type", r.Type);
}

// Keyed by event name, not by number as the road alarms are. RobotLoadHeightAlarm is EventOnly
// because its struct has nothing but the head and reserved bytes.
extern const Rows<AlarmType> MotionAlarms = {
    {"RobotCollision", TypeOf<RobotCollision>},
    {"RobotFallenDown", TypeOf<RobotFallenDown>},
    {"RobotUnrecognized2DCode", TypeOf<RobotUnrecognized2DCode>},
    {"RobotWrong2DCode", TypeOf<RobotWrong2DCode>},
    {"RobotRoadBlocked", TypeOf<RobotRoadBlocked>},
    {"RobotOverload", TypeOf<RobotOverload>},
    {"RobotYawException", TypeOf<RobotYawException>},
    {"RobotLoadTimeout", TypeOf<RobotLoadTimeout>},
    {"RobotUnLoadTimeout", TypeOf<RobotUnLoadTimeout>},
    {"RobotMapUpdate", TypeOf<RobotMapUpdate>},
    {"RobotBrake", TypeOf<RobotBrake>},
    {"RobotManualIntervention", TypeOf<RobotManualIntervention>},
    {"RobotPathPlanFailed", TypeOf<RobotPathPlanFailed>},
    {"RobotLocalMapUpload", TypeOf<RobotLocalMapUpload>},
    {"RobotShelfError", TypeOf<RobotShelfError>},
    {"RobotDerailment", TypeOf<RobotDerailment>},
    {"RobotPreventFalling", TypeOf<RobotPreventFalling>},
    {"RobotLocationException", TypeOf<RobotLocationException>},
    {"RobotLoadHeightAlarm", EventOnly<RobotLoadHeightAlarm>},
    {"RobotEmergencyStopEx", TypeOf<RobotEmergencyStopEx>},
};

}  // namespace Quorin::Stream
