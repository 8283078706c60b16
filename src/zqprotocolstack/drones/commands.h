// What a drone can be told to do, at once or on its way.
#pragma once
#include "zqprotocolstack/drones/frames.h"

namespace Quorin {

// With each command the values that it takes; whole numbers unless they say otherwise.
enum EM_UAV_COMMAND_TYPE : int32_t {
  UAVCmdTakeOff,            // real minimum pitch, yaw, latitude, longitude, altitude
  UAVCmdLoiterUnlimit,      // real radius, yaw, latitude, longitude, altitude
  UAVCmdReturnToLaunch,     //
  UAVCmdLand,               // real yaw, latitude, longitude, altitude
  UAVCmdConditionYaw,       // real angle, angular speed, direction, relative
  UAVCmdChangeSpeed,        // real speed type, speed, throttle
  UAVCmdSetHome,            // use the current position; real latitude, longitude, altitude
  UAVCmdFlightTermination,  // real
  UAVCmdMissionStart,       // first item, last item
  UAVCmdComponentArmDiarm,  // 1 arm, 0 disarm
  UAVCmdRebootShutdown,     // autopilot, onboard computer
  UAVCmdSetRelay,           // relay, setting
  UAVCmdRepetRelay,         // relay, cycles, time of a cycle
  UAVCmdFenceEnable,        // on
  UAVCmdMountConfigure,     // mode of the mount
  UAVCmdGetHomePosition,    //
  UAVCmdImageStartCapture,  // two numbers, resolution (5: 0.3 megapixels, 17: 1.3, 255 any), three numbers
  UAVCmdImageStopCapture,   // camera
  UAVCmdVideoStartCapture,  // camera, frames per second, resolution as above, two numbers
  UAVCmdVideoStopCapture,   // camera
  UAVCmdWaypoint,           // time to stay; real radius, latitude, longitude, altitude
  UAVCmdLoiterTurns,        // turns; real radius, latitude, longitude, altitude
  UAVCmdLoiterTime,         // time; real radius, latitude, longitude, altitude
  UAVCmdSplineWaypoint,     // time to stay; real latitude, longitude, altitude
  UAVCmdCuidedEnable,       // 1 on
  UAVCmdJump,               // to which item, how often
  UAVCmdGuideLimits,        // timeout; real lowest and highest altitude, horizontal distance
  UAVCmdConditionDelay,     // delay
  UAVCmdConditionDistance,  // real distance
  UAVCmdSetRoi,             // mode from 0 to 3, two numbers
  UAVCmdDigicamControl,     //
  UAVCmdDoMountControl,     // two real angles
  UAVCmdSetCAMTriggDist,    // real distance
  UAVCmdSetMode,            // flight mode
  UAVCmdGoTo,               // real latitude, longitude, altitude
  UAVCmdMissionPause,       //
  UAVCmdMissionStop,        //
  UAVCmdLoadControl,        // kind; a real number for 1, a number for 2, 4 and 5, two for 6 and 7
  UAVCmdRCOverride,         // takes a NET_UAV_RC_OVERRIDE
  UAVCmdHeartBeat,          // takes a NET_UAV_HEARTBEAT_MSG
};

union NET_UAV_COMMAND_VALUE {
  int32_t nValue;
  float fValue;
};
struct NET_UAV_COMMAND_INFO {
  uint32_t nTargetSystem, nTargetComponent, nConfirmation;  // 8 bits of each are sent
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

// The payloads COMMAND_LONG and MISSION_ITEM, up to their last member.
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

int UAVCommandTypeFromCommandId(int commandId);  // -1 for others

// False for commands of another kind.
bool PackUAVCommand(int type, const NET_UAV_COMMAND_INFO& from, NET_UAV_COMMAND_LONG& to);
bool UnpackUAVCommand(const NET_UAV_COMMAND_LONG& from, int32_t& type, NET_UAV_COMMAND_INFO& to);

class CReqUAVCommand : public FrameRequest {
 public:
  explicit CReqUAVCommand(int commandType) : FrameRequest("uavService.command"), m_nCommandType(commandType) {}
  // The input is a NET_UAV_COMMAND_INFO, but for the last two commands. False when there is no such command.
  bool SetRequest(const RequestInfo& info, const void* input);

 private:
  template <class Payload> bool SetFrame(uint8_t messageId, uint8_t length, const Payload& payload);

  int m_nCommandType;
};

}  // namespace Quorin
