#include "zqprotocolstack/drones/commands.h"

#include <cmath>
#include <iterator>

#include "zqprotocolstack/drones/telemetry.h"

namespace Quorin {

// `values` has two characters for each value of a command: its kind, and the number of the parameter that contains it
// (1 to 7). Kinds: f float, n integer, u unsigned integer, g flag, r resolution, m mode from 0 to 3.
struct CommandLayout {
  int type, id;
  const char* values;
};
constexpr CommandLayout CommandLayouts[] = {
    {UAVCmdTakeOff, 22, "f1f4f5f6f7"},
    {UAVCmdLoiterUnlimit, 17, "f3f4f5f6f7"},
    {UAVCmdReturnToLaunch, 20, ""},
    {UAVCmdLand, 21, "f4f5f6f7"},
    {UAVCmdConditionYaw, 115, "f1f2f3f4"},
    {UAVCmdChangeSpeed, 178, "f1f2f3"},
    {UAVCmdSetHome, 179, "n1f5f6f7"},
    {UAVCmdFlightTermination, 185, "f1"},
    {UAVCmdMissionStart, 300, "n1n2"},
    {UAVCmdComponentArmDiarm, 400, "n1"},
    {UAVCmdRebootShutdown, 248, "n1n2"},
    {UAVCmdSetRelay, 181, "n1n2"},
    {UAVCmdRepetRelay, 182, "n1n2n3"},
    {UAVCmdFenceEnable, 207, "n1"},
    {UAVCmdGetHomePosition, 410, ""},
    {UAVCmdImageStartCapture, 2000, "n1n2r3n4n5n6"},
    {UAVCmdImageStopCapture, 2001, "n1"},
    {UAVCmdVideoStartCapture, 2500, "n1n2r3n4n5"},
    {UAVCmdVideoStopCapture, 2501, "n1"},
    {UAVCmdWaypoint, 16, "n1f2f5f6f7"},
    {UAVCmdLoiterTurns, 18, "n1f3f5f6f7"},
    {UAVCmdLoiterTime, 19, "n1f3f5f6f7"},
    {UAVCmdSplineWaypoint, 82, "n1f5f6f7"},
    {UAVCmdCuidedEnable, 92, "g1"},
    {UAVCmdJump, 177, "n1n2"},
    {UAVCmdGuideLimits, 222, "n1f2f3f4"},
    {UAVCmdConditionDelay, 112, "n1"},
    {UAVCmdConditionDistance, 114, "f1"},
    {UAVCmdSetRoi, 201, "m1n2n3"},
    {UAVCmdDigicamControl, 203, ""},
    {UAVCmdDoMountControl, 205, "f1f2"},
    {UAVCmdSetCAMTriggDist, 206, "f1"},
    {UAVCmdMissionPause, 320, ""},
    {UAVCmdMissionStop, 321, ""},
    {UAVCmdLoadControl, 199, "u1"},
};

static const CommandLayout* LayoutOf(int CommandLayout::*key, int value) {
  for (const CommandLayout& layout : CommandLayouts)
    if (layout.*key == value) return &layout;
  return nullptr;
}
int UAVCommandTypeFromCommandId(int commandId) {
  const CommandLayout* layout = LayoutOf(&CommandLayout::id, commandId);
  return layout ? layout->type : -1;
}
// Returns the layout of a command's values. For UAVCmdLoadControl it depends on the first value, the kind of load.
static const char* ValuesOf(const CommandLayout& layout, int first) {
  static const char* const loads[] = {"u1", "u1f3", "u1n3", "u1", "u1n3", "u1n3", "u1n2n3", "u1n2n3"};
  return layout.type == UAVCmdLoadControl && first > 0 && first < int(std::size(loads)) ? loads[first] : layout.values;
}

static float ResolutionToMegapixels(int32_t resolution) {
  switch (resolution) {
    case 5: return 0.3f;
    case 17: return 1.3f;
    case 255: return 0;
    default: return -1;
  }
}
static int32_t MegapixelsToResolution(float megapixels) {
  if (megapixels == 0.3f) return 5;
  return megapixels == 1.3f ? 17 : 255;
}

static float ToParam(char kind, NET_UAV_COMMAND_VALUE value) {
  switch (kind) {
    case 'f': return value.fValue;
    case 'n': return float(value.nValue);
    case 'g': return value.nValue == 1 ? 0.6f : 0.4f;
    case 'r': return ResolutionToMegapixels(value.nValue);
    default: return float(uint32_t(value.nValue));
  }
}
static void FromParam(char kind, float param, NET_UAV_COMMAND_VALUE& value) {
  switch (kind) {
    case 'f': value.fValue = param; break;
    case 'g': value.nValue = param > 0.5f; break;
    case 'r': value.nValue = MegapixelsToResolution(param); break;
    case 'm': value.nValue = param == 1 || param == 2 || param == 3 ? int(param) : 0; break;
    default: value.nValue = Clamped<int32_t>(double(param));
  }
}

bool PackUAVCommand(int type, const NET_UAV_COMMAND_INFO& from, NET_UAV_COMMAND_LONG& to) {
  const CommandLayout* layout = LayoutOf(&CommandLayout::type, type);
  if (!layout) return false;
  to = {};
  const NET_UAV_COMMAND_VALUE* value = from.stuValues;
  for (const char* v = ValuesOf(*layout, value->nValue); *v; v += 2) to.fParams[v[1] - '1'] = ToParam(v[0], *value++);
  to.wCommand = uint16_t(layout->id);
  to.byTargetSystem = uint8_t(from.nTargetSystem);
  to.byTargetComponent = uint8_t(from.nTargetComponent);
  to.byConfirmation = uint8_t(from.nConfirmation);
  return true;
}
bool UnpackUAVCommand(const NET_UAV_COMMAND_LONG& from, int32_t& type, NET_UAV_COMMAND_INFO& to) {
  const CommandLayout* layout = LayoutOf(&CommandLayout::id, from.wCommand);
  if (!layout) return false;
  type = layout->type;
  to = {};
  const int first = Clamped<int32_t>(double(from.fParams[0]));
  if (type == UAVCmdLoadControl && first > 7) return true;  // an unknown kind of load
  NET_UAV_COMMAND_VALUE* value = to.stuValues;
  for (const char* v = ValuesOf(*layout, first); *v; v += 2) FromParam(v[0], from.fParams[v[1] - '1'], *value++);
  to.nTargetSystem = from.byTargetSystem;
  to.nTargetComponent = from.byTargetComponent;
  to.nConfirmation = from.byConfirmation;
  return true;
}

template <class Payload> bool CReqUAVCommand::SetFrame(uint8_t messageId, uint8_t length, const Payload& payload) {
  SetFrames(&payload, 1, messageId, length, [length](uint8_t* to, const Payload& from) {
    std::memcpy(to, &from, length);
    return true;
  });
  return !m_bMissing;
}
bool CReqUAVCommand::SetRequest(const RequestInfo& info, const void* input) {
  SetRequestInfo(info);
  ClearFrames();  // if this function fails, the previous command must not be sent again
  if (!input) return false;
  if (m_nCommandType == UAVCmdRCOverride) return SetFrame(70, 38, *static_cast<const NET_UAV_RC_OVERRIDE*>(input));
  if (m_nCommandType == UAVCmdHeartBeat) return SetFrame(0, 9, *static_cast<const NET_UAV_HEARTBEAT_MSG*>(input));

  const auto& command = *static_cast<const NET_UAV_COMMAND_INFO*>(input);
  const NET_UAV_COMMAND_VALUE* values = command.stuValues;
  const uint8_t system = uint8_t(command.nTargetSystem), component = uint8_t(command.nTargetComponent);
  NET_UAV_MISSION_ITEM item = {{}, 0, 16, system, component, 3, 0, 1};
  NET_UAV_COMMAND_LONG packed;
  switch (m_nCommandType) {
    case UAVCmdMountConfigure: {
      const uint8_t payload[] = {system, component, uint8_t(values[0].nValue)};
      return SetFrame(156, 3, payload);
    }
    case UAVCmdWaypoint:
      item.fParams[0] = float(values[0].nValue);
      item.fParams[1] = values[1].fValue;
      for (int i = 0; i < 3; ++i) item.fParams[4 + i] = values[2 + i].fValue;
      return SetFrame(MissionItemMessage, MissionItemLength, item);
    case UAVCmdGoTo:
      for (int i = 0; i < 3; ++i) item.fParams[4 + i] = values[i].fValue;
      item.byCurrent = 2;
      return SetFrame(MissionItemMessage, MissionItemLength, item);
    case UAVCmdDoMountControl: {
      struct {
        int32_t a, b, c;
        uint8_t system, component, savePosition;
      } const payload = {Clamped<int32_t>(double(values[0].fValue * 100)),
                         0,
                         Clamped<int32_t>(double(values[1].fValue * 100)),
                         system,
                         component,
                         0};
      return SetFrame(157, 15, payload);
    }
    case UAVCmdSetMode: {
      struct {
        int32_t mode;
        uint8_t system, baseMode;
      } const payload = {FlightModeToCustomMode(values[0].nValue), system, 1};
      return SetFrame(11, 6, payload);
    }
    default: return PackUAVCommand(m_nCommandType, command, packed) && SetFrame(76, 33, packed);
  }
}

}  // namespace Quorin
