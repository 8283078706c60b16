#include "config/device/remote_cameras.h"

#include <algorithm>
#include <cstdio>

#include "Utils/log.h"
#include "Utils/text.h"
#include "config/command.h"

namespace Quorin {

static void MapProtocol(Fields f, int32_t& protocol) {
  if (f.writing()) {
    if (protocol == 1 || protocol == 2) f.store(protocol == 1 ? "HIKVISION" : "Tarvo3");
    return;
  }
  const auto is = [&](const char* name) { return StrCaseCompare(f.asText(), name) == 0; };
  protocol = 0;
  if (is("HIKVISION")) protocol = 1;
  else if (is("Tarvo3") || is("Tarvo3 ")) protocol = 2;  // the name may end with a space
}

static void Map(Fields f, RemoteIpcEntry& r) {
  f("Address", r.Address);
  f("MachineAddress", r.MachineAddress);
  f.wholeOrEmpty("UserName", r.UserName);
  f.wholeOrEmpty("Password", r.Password);
  f("Port", r.Port);
  MapProtocol(f["ProtocolType"], r.ProtocolType);
  f("StreamType", r.StreamType, AnyCase("Main,Extra1").from(1).omitUnnamed());
  f("Channel", r.Channel);
  f("IpcRely", r.IpcRely, ",IPC,NVR");
}

// The cameras are the members "Ipc00" to "Ipc63" of the table; some may be missing. After reading, nRemoteIPCNum is the
// number of non-empty elements, which may have empty ones between them. Writing takes all non-empty elements if
// nRemoteIPCNum is their number, and otherwise the first nRemoteIPCNum elements.
static void Map(Fields f, CFG_VTH_REMOTE_IPC_INFO& r) {
  const auto used = 64 - std::count_if(r.stuRemoteIPC, r.stuRemoteIPC + 64, AllZero<RemoteIpcEntry>);
  const auto isWritten = [&](int i) {
    return used == r.nRemoteIPCNum ? !AllZero(r.stuRemoteIPC[i]) : i < r.nRemoteIPCNum;
  };
  if (f.writing() && r.nRemoteIPCNum <= 0)
    LOG(LogError, "Input CFG_VTH_REMOTE_IPC_INFO's nRemoteIPCNum is less than or equal Zero!");
  for (int i = 0; i < 64; ++i) {
    RemoteIpcEntry& camera = r.stuRemoteIPC[i];
    char name[8];
    std::snprintf(name, sizeof name, "Ipc%02d", i);
    const bool isMapped = f.reading() ? f.has(name) : isWritten(i);
    if (!isMapped) continue;
    Map(f[name], camera);
    if (f.reading() && !AllZero(camera)) ++r.nRemoteIPCNum;
  }
}

static void Map(Fields f, PlatformMonitorIPCConfig& r) {
  f("Enable", r.Enable);
  f("Address", r.Address);
  f("Port", r.Port);
  f.wholeOrEmpty("UserName", r.UserName);
  f.wholeOrEmpty("Password", r.Password);
  f("StreamType", r.StreamType, AnyCase("Main,Extra1,Extra2,Extra3").from(1).readUnknownAs(1).writeUnnamedAs(1));
  f("ProtocolType", r.ProtocolType, AnyCase("Tarvo3,Onvif").orMinusOne());
  f("Channel", r.Channel);
}

extern const Rows<Command> RemoteCameraCommands = {
    TableRow<CFG_VTH_REMOTE_IPC_INFO>("VTHRemoteIPCInfo"),
    TableRow<PlatformMonitorIPCConfig>("PlatformMonitorIPC", Holds::Many),
};

}  // namespace Quorin
