#include "zqprotocolstack/stream/device_health.h"

#include "zqprotocolstack/records/status.h"
#include "zqprotocolstack/stream/stream.h"

namespace Quorin::Stream {

static void Map(Fields f, StorageNotExist& r) {
  MapEvent(f, r);
  f("Group", r.Group);
  f.ifPresent("GPS", r.GPS);
}

static void Map(Fields f, StorageLowSpace& r) {
  MapEvent(f, r);
  f("Device", r.Device);
  f("Group", r.Group);
  r.Total = Clamped<int64_t>(f["Total"].asDouble());
  r.Free = Clamped<int64_t>(f["Free"].asDouble());
  f("Percent", r.Percent);
  f.ifPresent("GPS", r.GPS);
}

static void Map(Fields f, StorageFailure& r) {
  MapEvent(f, r);
  f("Device", r.Device);
  f("Group", r.Group);
  f("Path", r.Path);
  f("Error", r.Error, StorageErrorNames);
  f("PhysicNo", r.PhysicNo);
  f.ifPresent("GPS", r.GPS);
}

static void Map(Fields f, RecordFailure& r) { MapEvent(f, r); }

static void Map(Fields f, StorageBreakdown& r) { MapEvent(f, r); }

static void Map(Fields f, DiskMixModeAlarm& r) {
  MapEvent(f, r);
  f("PhysicNo", r.PhysicNo);
  f("Device", r.Device);
  f("Group", r.Group);
  f("SerialNo", r.SerialNo);
  f("Media", r.Media, "UNKNOWN,CDROM,DISK,FLASH,FROCK");
}

static void Map(Fields f, InsufficientQuotaSpace& r) { MapEvent(f, r); }

static void Map(Fields f, BurningWarning& r) {
  MapEvent(f, r);
  f("Position", r.Position, r.PositionNum);
}

static void Map(Fields f, HotPlug& r) {
  MapEvent(f, r);
  f("Action", r.Change, ",Add,Remove");
  f("Device", r.Device);
  f("Media", r.Media);
  f("BUS", r.BUS);
  f("MountOn", r.MountOn);
  f("PhysicNo", r.PhysicNo);
  f("LogicNo", r.LogicNo);
}

static void Map(Fields f, FanSpeedAlarm& r) {
  MapEvent(f, r);
  f("Current", r.Current);
}

static void Map(Fields f, TemperatureAlarm& r) {
  MapEvent(f, r);
  f("Current", r.Current);
  f("GPS", r.GPS);
  r.UTCEx = EventOf(f).Common.UTC;
  f("TimeZone", r.TimeZone);
  f("DSTTune", r.DSTTune);
}

static void Map(Fields f, NetAbort& r) {
  MapEvent(f, r);
  f("Interface", r.Interface);
}

static void Map(Fields f, IPConflict& r) {
  MapEvent(f, r);
  f("Interface", r.Interface);
  f("Mac", r.Mac, r.MacNum);
}

static void Map(Fields f, MacConflict& r) {
  MapEvent(f, r);
  f("Interface", r.Interface);
}

static void Map(Fields f, NetMonitorAbort& r) {
  MapEvent(f, r);
  ++r.Index;
  f("Address", r.Address);
  f.ifPresent("GPS", r.GPS);
}

static void Map(Fields f, APConnect& r) {
  MapEvent(f, r);
  f("MAC", r.MAC);
  f("IPAddress", r.IPAddress);
}

static void Map(Fields f, DGSErrorReport& r) {
  MapEvent(f, r);
  f("ErrorCode", r.ErrorCode);
}

static void Map(Fields f, DevAdjustTimeFrequent& r) {
  MapEvent(f, r);
  f("ModifiedTime", r.ModifiedTime);
}

static void Map(Fields f, VideoInInvalid& r) { MapEvent(f, r); }

static void Map(Fields f, VideoLossAlarm& r) {
  MapEvent(f, r);
  f("ACK", r.ACK);
  f("ViFormat", r.ViFormat, -1);
  f("StartTime", r.StartTime);
  f.ifPresent("GPS", r.GPS);
}

static void Map(Fields f, VideoTiming& r) { MapEvent(f, r); }

extern const Rows<AlarmType> DeviceHealthAlarms = {
    {8501, TypeOf<TemperatureAlarm>},
    {8517, TypeOf<StorageLowSpace>},
    {8546, TypeOf<FanSpeedAlarm>},
    {8547, TypeOf<StorageFailure>},
    {8548, TypeOf<RecordFailure>},
    {8549, TypeOf<StorageBreakdown>},
    {8550, TypeOf<VideoInInvalid>},
    {8566, TypeOf<VideoTiming>},
    {8593, TypeOf<HotPlug>},
    {8600, TypeOf<NetMonitorAbort>},
    {8612, TypeOf<InsufficientQuotaSpace>},
    {8617, TypeOf<APConnect>},
    {8618, TypeOf<DGSErrorReport>},
    {8621, TypeOf<DiskMixModeAlarm>},
    {8622, TypeOf<BurningWarning>},
    {8627, TypeOf<DevAdjustTimeFrequent>},
    {8628, TypeOf<VideoLossAlarm>},
    {12647, TypeOf<StorageNotExist>},
    {12649, TypeOf<NetAbort>},
    {12656, TypeOf<IPConflict>},
    {12657, TypeOf<MacConflict>},
};

}  // namespace Quorin::Stream
