#include "config/device/input_groups.h"

#include <algorithm>

#include "config/command.h"

namespace Quorin {

static void Map(Fields f, CFG_VIDEO_INPUT_GROUP_INPUT_INFO& r) {
  f("Device", r.szDevice);
  f("Channel", r.nChannel);
  f("Interval", r.nInterval);
  f("Stream", r.emStream, ",Main,Extra1,Extra2,Extra3");
  f("ConnectingMethod", r.emConnectingMethod, ",Direct,ViaQMS");
  if (f.has("CascadeAuthenticator")) {
    const Fields login = f["CascadeAuthenticator"];
    login("UserName", r.szUserName);
    login("PassWord", r.szPassWord);
    login("SerialNo", r.szSerialNo);
  }
  f.ifPresent("DeviceInfo", r.stuDeviceInfo);
}

static void Map(Fields f, CFG_VIDEO_INPUT_GROUP_ENTRY_INFO& r) {
  f("ControlID", r.szControlID);
  f.ifPresent("Inputs", r.stuInputs, r.nInputCount);
}

static bool Map(Fields f, CFG_VIDEO_INPUT_GROUP_INFO& r) {
  if (r.nMaxGroupCount <= 0 || !r.pstuGroups) return false;
  if (f.reading()) r.nRetGroupCount = f.isObject() ? std::min(int32_t(f.size()), r.nMaxGroupCount) : 0;
  for (int i = 0; i < r.nRetGroupCount && i < r.nMaxGroupCount; ++i)
    Map(f.named(i, r.pstuGroups[i].szName), r.pstuGroups[i]);
  return true;
}

extern const Rows<Command> InputGroupCommands = {
    Row<CFG_VIDEO_INPUT_GROUP_INFO>("VideoInputGroup", OneKept, WholeText),
};

}  // namespace Quorin
