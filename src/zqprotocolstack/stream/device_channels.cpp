#include "zqprotocolstack/stream/device_channels.h"

#include "config/rules/class_names.h"
#include "zqprotocolstack/stream/stream.h"

namespace Quorin::Stream {

static void Map(Fields f, NET_CHANGE_CHANNEL_INFO& r) {
  f("Name", r.Name);
  f("SerialNo", r.SerialNo);
  f("Port", r.Port);
  f("Channel", r.Channel);
  f("Mac", r.Mac);
  f("Address", r.Address);
  f("ProtocolType", r.ProtocolType);
  f("OperationType", r.OperationType);
}

void Map(Fields f, ChannelInfoChange& r) {
  MapEvent(f, r);
  f("ChangeInfo", r.ChangeInfo, r.ChangeInfoNum);
}

void Map(Fields f, ChannelCapsChange& r) {
  MapEvent(f, r);
  f("Channel", r.Channel);
  f("OldCaps", r.OldCaps, r.OldCapsNum);
  f("NewCaps", r.NewCaps, r.NewCapsNum);
}

void Map(Fields f, IntelliTypeChange& r) {
  MapEvent(f, r);
  f("TypeListAfterChange", r.TypeListAfterChange, r.TypeListAfterChangeNum, RuleClassNames);
  f("TypeListBeforeChange", r.TypeListBeforeChange, r.TypeListBeforeChangeNum, RuleClassNames);
  f("LocaleTime", r.LocaleTime);
}

extern const Rows<AlarmType> DeviceChannelAlarms = {
    {13444, TypeOf<ChannelCapsChange>},
    {13476, TypeOf<IntelliTypeChange>},
    {13542, TypeOf<ChannelInfoChange>},
};

}  // namespace Quorin::Stream
