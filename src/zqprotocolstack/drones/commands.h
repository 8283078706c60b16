// Commands for drones: to carry out at once, or as items of a mission.
#pragma once
#include "zqprotocolstack/drones/frames.h"

namespace Quorin {

// The commands, each with its values in NET_UAV_COMMAND_INFO::stuValues, in their order. Values behind "float:" are
// floats (fValue), and values without a type are integers (nValue).
//
// A resolution is a code in the record, but a number of megapixels in the message: 5 stands for 0.3 megapixels, 17 for
// 1.3, and 255 for 0. Any other code is sent as -1, and any other number of megapixels is read as 255.
enum EM_UAV_COMMAND_TYPE : int32_t {
  UAVCmdTakeOff,            // float: minimum pitch, yaw, latitude, longitude, altitude
  UAVCmdLoiterUnlimit,      // float: radius, yaw, latitude, longitude, altitude
  UAVCmdReturnToLaunch,     // no values
  UAVCmdLand,               // float: yaw, latitude, longitude, altitude
  UAVCmdConditionYaw,       // float: angle, angular speed, direction, relative
  UAVCmdChangeSpeed,        // float: speed type, speed, throttle
  UAVCmdSetHome,            // 1 to use the current position; float: latitude, longitude, altitude
  UAVCmdFlightTermination,  // float: one value
  UAVCmdMissionStart,       // first item, last item
  UAVCmdComponentArmDiarm,  // 1 arm, 0 disarm
  UAVCmdRebootShutdown,     // autopilot, onboard computer
  UAVCmdSetRelay,           // relay, setting
  UAVCmdRepetRelay,         // relay, cycles, time of a cycle
  UAVCmdFenceEnable,        // 1 on, 0 off
  UAVCmdMountConfigure,     // mode of the mount
  UAVCmdGetHomePosition,    // no values
  UAVCmdImageStartCapture,  // two integers, resolution, three integers
  UAVCmdImageStopCapture,   // one integer
  UAVCmdVideoStartCapture,  // camera, frames per second, resolution, two integers
  UAVCmdVideoStopCapture,   // one integer
  UAVCmdWaypoint,           // time to stay; float: radius, latitude, longitude, altitude
  UAVCmdLoiterTurns,        // turns; float: radius, latitude, longitude, altitude
  UAVCmdLoiterTime,         // time; float: radius, latitude, longitude, altitude
  UAVCmdSplineWaypoint,     // time to stay; float: latitude, longitude, altitude
  UAVCmdCuidedEnable,       // 1 on, 0 off
  UAVCmdJump,               // item to jump to, how often
  UAVCmdGuideLimits,        // timeout; float: lowest and highest altitude, horizontal distance
  UAVCmdConditionDelay,     // delay
  UAVCmdConditionDistance,  // float: distance
  UAVCmdSetRoi,             // mode from 0 to 3, two integers
  UAVCmdDigicamControl,     // no values
  UAVCmdDoMountControl,     // float: two angles
  UAVCmdSetCAMTriggDist,    // float: distance
  UAVCmdSetMode,            // flight mode
  UAVCmdGoTo,               // float: latitude, longitude, altitude
  UAVCmdMissionPause,       // no values
  UAVCmdMissionStop,        // no values
  UAVCmdLoadControl,  // kind of load; then for kind 1 a float, for 2, 4 and 5 an integer, for 6 and 7 two integers
  UAVCmdRCOverride,   // needs a NET_UAV_RC_OVERRIDE instead of a NET_UAV_COMMAND_INFO
  UAVCmdHeartBeat,    // needs a NET_UAV_HEARTBEAT_MSG instead of a NET_UAV_COMMAND_INFO
};

union NET_UAV_COMMAND_VALUE {
  int32_t nValue;
  float fValue;
};
struct NET_UAV_COMMAND_INFO {
  // Only the low 8 bits of these numbers are sent. Some MAVLink messages don't have all three.
  uint32_t nTargetSystem, nTargetComponent, nConfirmation;
  uint8_t byReserved[4];
  NET_UAV_COMMAND_VALUE stuValues[7];
};
static_assert(sizeof(NET_UAV_COMMAND_INFO) == 44);

struct NET_UAV_RC_OVERRIDE {
  uint16_t wChannels[18];
  uint8_t byTargetSystem, byTargetComponent;
};
static_assert(sizeof(NET_UAV_RC_OVERRIDE) == 38);
struct NET_UAV_HEARTBEAT_MSG {
  uint32_t nCustomMode;
  uint8_t byVehicleType, byAutopilot, byBaseMode, bySystemStatus, byMavlinkVersion;
};

// The payloads of the MAVLink messages COMMAND_LONG and MISSION_ITEM. The padding after the last member is not sent.
struct NET_UAV_COMMAND_LONG {
  float fParams[7];
  uint16_t wCommand;
  uint8_t byTargetSystem, byTargetComponent, byConfirmation;
};
static_assert(offsetof(NET_UAV_COMMAND_LONG, byConfirmation) == 32);
struct NET_UAV_MISSION_ITEM {
  float fParams[7];
  uint16_t wSeq, wCommand;
  uint8_t byTargetSystem, byTargetComponent, byFrame, byCurrent, byAutocontinue;
};
static_assert(offsetof(NET_UAV_MISSION_ITEM, byAutocontinue) == 36);
constexpr uint8_t MissionItemMessage = 39, MissionItemLength = 37;

// Returns the EM_UAV_COMMAND_TYPE for the number of a MAVLink command, or -1 if the number is unknown.
int UAVCommandTypeFromCommandId(int commandId);

// These functions convert a command to the payload of COMMAND_LONG and back. They return false for an unknown command.
// PackUAVCommand also returns false for UAVCmdMountConfigure, UAVCmdSetMode, UAVCmdGoTo, UAVCmdRCOverride and
// UAVCmdHeartBeat, which have other payloads.
bool PackUAVCommand(int type, const NET_UAV_COMMAND_INFO& from, NET_UAV_COMMAND_LONG& to);
bool UnpackUAVCommand(const NET_UAV_COMMAND_LONG& from, int32_t& type, NET_UAV_COMMAND_INFO& to);

class CReqUAVCommand : public FrameRequest {
 public:
  explicit CReqUAVCommand(int commandType) : FrameRequest("uavService.command"), m_nCommandType(commandType) {}
  // `input` is a NET_UAV_COMMAND_INFO, except for UAVCmdRCOverride and UAVCmdHeartBeat. Returns false if `input` is
  // null, the command is unknown, or memory runs out.
  bool SetRequest(const RequestInfo& info, const void* input);

 private:
  template <class Payload> bool SetFrame(uint8_t messageId, uint8_t length, const Payload& payload);

  int m_nCommandType;
};

}  // namespace Quorin
