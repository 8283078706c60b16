#include "zqprotocolstack/stream/devices/cameras.h"

#include "config/rules/class_names.h"
#include "zqprotocolstack/stream/stream.h"

namespace Quorin::Stream {

static void Map(Fields f, PtzDiagnoses& r) {
  MapEvent(f, r);
  f("Status", r.Status, ",Normal,PanOCFailed,TileOCFailed,OCFailed");
}

static void Map(Fields f, BufDropFrame& r) {
  MapEvent(f, r);
  f("Type", r.Type, ",DevBuf,ExtBuf,NetBuf,Extra1NetBuf");
}

static void Map(Fields f, BitRatesOverLimit& r) {
  MapEvent(f, r);
  f("LimitBps", r.LimitBps);
  f("CurrentBps", r.CurrentBps);
}

static void Map(Fields f, PtzAbnormal& r) {
  MapEvent(f, r);
  f("Action", r.PtzAction, ",None,Pattern,Scan,Tour,Pan");
  f.inRange("Reason", r.Reason, 1, 3, 0);
}

static void Map(Fields f, ChannelCapsChange& r) {
  MapEvent(f, r);
  f("Channel", r.Channel);
  f("OldCaps", r.OldCaps, r.OldCapsNum);
  f("NewCaps", r.NewCaps, r.NewCapsNum);
}

static void Map(Fields f, IntelliTypeChange& r) {
  MapEvent(f, r);
  f("TypeListAfterChange", r.TypeListAfterChange, r.TypeListAfterChangeNum, RuleClassNames);
  f("TypeListBeforeChange", r.TypeListBeforeChange, r.TypeListBeforeChangeNum, RuleClassNames);
  f("LocaleTime", r.LocaleTime);
}

static void Map(Fields f, LossFrameAlarm& r) {
  MapEvent(f, r);
  f("Group", r.Group);
}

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

static void Map(Fields f, ChannelInfoChange& r) {
  MapEvent(f, r);
  f("ChangeInfo", r.ChangeInfo, r.ChangeInfoNum);
}

extern const Rows<AlarmType> CameraAlarms = {
    {"VideoTiming", EventOnly<VideoTiming>},
    {"PtzDiagnoses", TypeOf<PtzDiagnoses>},
    {"BufDropFrame", TypeOf<BufDropFrame>},
    {"BitRatesOverLimit", TypeOf<BitRatesOverLimit>},
    {"PtzAbnormal", TypeOf<PtzAbnormal>},
    {"ChannelCapsChange", TypeOf<ChannelCapsChange>},
    {"IntelliTypeChange", TypeOf<IntelliTypeChange>},
    {"LossFrameAlarm", TypeOf<LossFrameAlarm>},
    {"ChannelInfoChange", TypeOf<ChannelInfoChange>},
};

}  // namespace Quorin::Stream
