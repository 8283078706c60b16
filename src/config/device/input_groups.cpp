#include "config/device/input_groups.h"

#include <algorithm>

#include "config/command.h"
#include "config/gaps.h"

namespace Quorin {

static void Map(Fields f, CFG_VIDEO_INPUT_GROUP_INPUT_INFO& r) {
  f.wholeOrEmpty("Device", r.szDevice);
  f("Channel", r.nChannel);
  f("Interval", r.nInterval);
  f("Stream", r.emStream, ",Main,Extra1,Extra2,Extra3");
  f("ConnectingMethod", r.emConnectingMethod, ",Direct,ViaQMS");
  const Fields login = f["CascadeAuthenticator"];
  login.wholeOrEmpty("UserName", r.szUserName);
  login.wholeOrEmpty("PassWord", r.szPassWord);
  login("SerialNo", r.szSerialNo);
  f("DeviceInfo", r.stuDeviceInfo);
}

static void Map(Fields f, CFG_VIDEO_INPUT_GROUP_ENTRY_INFO& r) {
  for (const auto& input : r.stuInputs)
    f.preserve(input.stuDeviceInfo.pstuVideoInputs, input.stuDeviceInfo.nMaxVideoInputs);
  f("ControlID", r.szControlID);
  f("Inputs", r.stuInputs, r.nInputCount);
}

static bool Map(Fields f, CFG_VIDEO_INPUT_GROUP_INFO& r) {
  f.preserve(r.nMaxGroupCount, r.pstuGroups);
  if (r.nMaxGroupCount <= 0 || !r.pstuGroups) return false;
  if (f.reading()) r.nRetGroupCount = f.isObject() ? std::min(int32_t(f.size()), r.nMaxGroupCount) : 0;
  for (int i = 0; i < r.nRetGroupCount && i < r.nMaxGroupCount; ++i) {
    CFG_VIDEO_INPUT_GROUP_ENTRY_INFO& group = r.pstuGroups[i];
    if (f.reading()) f[f.keyAt(i)].readInto(&group, TypeOf<CFG_VIDEO_INPUT_GROUP_ENTRY_INFO>);
    const Fields named = f.memberAt(i, group.szName);
    if (f.writing()) Map(named, group);
  }
  return true;
}

static void Map(Fields f, CFG_VIDEO_IN_DEV_INFO& r) {
  f("Name", r.szName);
  f("ID", r.szID);
  f("Type", r.szType);
  f("TotalChan", r.nTotalChan);
  f("TotalAlarmChan", r.nTotalAlarmChan);
  f("IP", r.szIP);
  f("Status", r.byStatus);
}

static void Map(Fields f, CFG_DEV_RECORD_INFO& r) {
  f("DevName", r.szDevName);
  f("DevIP", r.szDevIP);
  f("ChanID", r.szChanID);
  f("ChanName", r.szChanName);
  f("StoragePosition", r.szStoragePosition);
  f("Status", r.byStatus);
}

static void Map(Fields f, CFG_VIDEO_IN_DEV_GROUP_INFO& r) {
  ReadWithGaps(r.stuVideoInDev, r.nVideoInDevNum, "Name", [&](int i) { return f["VideoInDevGroup"][i]["VideoInDev"]; });
}
static void Map(Fields f, CFG_DEV_RECORD_GROUP_INFO& r) {
  ReadWithGaps(r.stuDevRecord, r.nDevRecordNum, "DevName", [&](int i) { return f["DevRecordGroup"][i]["DevRecord"]; });
}

extern const Rows<Command> InputGroupCommands = {
    Row<CFG_VIDEO_INPUT_GROUP_INFO>("VideoInputGroup", OneRecord.withCallersMembers().asArray(), WholeText),
    ReadRow<CFG_VIDEO_IN_DEV_GROUP_INFO>("VideoInDevGroup", WholeReply),
    ReadRow<CFG_DEV_RECORD_GROUP_INFO>("DevRecordGroup", WholeReply),
};

}  // namespace Quorin
