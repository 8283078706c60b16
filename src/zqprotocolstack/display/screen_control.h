// The screens of a monitor wall: the serial line that controls them, their resolutions, and what is connected to their
// inputs.
#pragma once
#include "Mapping/serial.h"
#include "zqprotocolstack/display/wall_settings.h"

namespace Quorin {

struct ScreenInPortConnection {
  uint32_t dwSize;
  char Type[16], Address[16], Device[128];
  int32_t OutputChannel;
};
struct ScreenInPort {
  uint32_t dwSize;
  int32_t count;
  ScreenInPortConnection connections[16];
};
struct ScreenControlParams {
  uint32_t dwSize;
  int32_t PortIndex;
  SerialAttributes Attribute;
  char Protocol[32];
  int32_t resolutionCount, resolutions[64];  // as returned by ResolutionNameToCode
  int32_t screenCodeCount;
  char screenCodes[256][16];
  int32_t portCount;
  ScreenInPort ports[256];
};
static_assert(sizeof(ScreenInPortConnection) == 168 && sizeof(ScreenInPort) == 2696);
static_assert(sizeof(ScreenControlParams) == 694584);
void Map(Fields f, ScreenControlParams& r);

struct CReqMonitorWallGetScreenControlParams : WallRequest<"monitorWall.getScreenControlParams", MonitorWallQueryInput,
                                                           LargeRecord<One<"screenParams", ScreenControlParams>>> {};

struct MonitorWallScreenControlInput {
  uint32_t dwSize;
  int32_t channel;
  const char* compositeID;
  ScreenControlParams screenParams;
};
static_assert(sizeof(MonitorWallScreenControlInput) == 694600);
void Map(Fields f, MonitorWallScreenControlInput& r);
struct CReqMonitorWallSetScreenControlParams
    : WallOrder<"monitorWall.setScreenControlParams", MonitorWallScreenControlInput> {};

}  // namespace Quorin
