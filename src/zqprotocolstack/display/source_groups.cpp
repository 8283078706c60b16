#include "zqprotocolstack/display/source_groups.h"

#include "zqprotocolstack/records/remote_device.h"

namespace Quorin {

static void MapDevice(Fields f, NET_SOURCE_GROUP_SOURCE& r) {
  f("Definition", r.Definition, Names("Standard,High").orMinusOne());
  MapDeviceProtocol(f["ProtocolType"], r.ProtocolType);
  f.wholeOrEmpty("Address", r.Address);
  f("UserName", r.UserName);
  f("Password", r.Password);
  f("Port", r.Port);
  f("VideoInputChannels", r.VideoInputChannels);
  f("AudioInputChannels", r.AudioInputChannels);
  f("HttpPort", r.HttpPort);
  f("RtspPort", r.RtspPort);
  f("DeviceClass", r.DeviceClass);
  f("DeviceType", r.DeviceType);
  f("Hint", r.Hint, Names("Normal,Alarm").orMinusOne());
  if (r.Channel >= 0 && r.Channel < MaxVideoInputs)
    f["VideoInputs"][r.Channel].wholeOrEmpty("MainStreamUrl", r.MainStreamUrl);
}
void Map(Fields f, NET_SOURCE_GROUP_SOURCE& r) {
  if (f.writing()) f["Channel"].store(uint32_t(r.Channel));
  else f("Channel", r.Channel);
  f("VideoStream", r.VideoStream, Names("Main,Extra1,Extra2,Extra3,Auto,Preview").readUnknownAs(-1).omitUnnamed());
  f.unlessEmpty("DeviceID", r.DeviceID);
  const bool hasAddress = r.Address[0] || f.wasCut(r.Address);
  if (f.reading() || (!r.DeviceID[0] && hasAddress)) MapDevice(f["DeviceInfo"], r);
}

static void Map(Fields f, SourceGroupGrid& r) {
  f("GroupName", r.GroupName);
  f("Row", r.Row);
  f("Column", r.Column);
  f("EncChannel", r.EncChannel);
}
void Map(Fields f, NET_IN_CREATE_SOURCE_GROUP& r) { f("Info", r.Info); }
void Map(Fields f, NET_OUT_CREATE_SOURCE_GROUP& r) { f("GroupID", r.GroupID); }
void Map(Fields f, NET_IN_DELETE_SOURCE_GROUPS& r) { f("GroupIDList", r.GroupIDList, r.GroupIDListNum); }
void Map(Fields f, NET_IN_MODIFY_SOURCE_GROUP& r) {
  f("GroupID", r.GroupID);
  f("Info", r.Info);
}

static void Map(Fields f, NET_SOURCE_GROUP& r) {
  f("GroupID", r.GroupID);
  f("Group", r.Group);
  f["Group"]("LightCompensateEnable", r.LightCompensateEnable);
}
void Map(Fields f, NET_SOURCE_GROUPS& r) { f("InfoList", r.InfoList, r.InfoListNum); }

void Map(Fields f, NET_IN_SET_GROUP_SOURCES& r) {
  f("GroupID", r.GroupID);
  f("Sources", r.Sources, r.SourcesNum);
}
static void Map(Fields f, NET_GROUP_SOURCES& r) {
  f("GroupID", r.GroupID);
  f.callersArray("Sources", r.Sources, r.MaxSourcesNum, r.SourcesNum);
}
void Map(Fields f, NET_OUT_GET_GROUP_SOURCES& r) {
  for (const NET_GROUP_SOURCES& group : r.InfoList) f.preserve(group.Sources, group.MaxSourcesNum);
  f("InfoList", r.InfoList, r.InfoListNum);
}

void Map(Fields f, NET_IN_SOURCE_GROUP_CELLS& r) {
  f("GroupID", r.GroupID);
  f("Start", r.Start);
  f("End", r.End);
}

}  // namespace Quorin
