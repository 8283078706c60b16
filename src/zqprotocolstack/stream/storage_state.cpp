/*
 * Fills the records of storage_state.h from events about disks, volumes, network storage and
 * recordings, and lists which event number belongs to which record. A row of the final table
 * selects a struct, whose Map passes the record to MapEvent and then reads the remaining fields by
 * name. Texts with a fixed set of values are stored as their position in a comma-separated list,
 * so the order of each list is part of the record's meaning. The Map functions for whole events
 * are visible to other source files through the header, while the one for a nested device is
 * static.
 */
#include "zqprotocolstack/stream/storage_state.h"

#include "zqprotocolstack/stream/stream.h"

namespace Quorin::Stream {

void Map(Fields f, DiskNumberChange& r) {
  MapEvent(f, r);
  f("PreDiskNumber", r.PreDiskNumber);
  f("CurDiskNumber", r.CurDiskNumber);
  f("Type", r.Type, ",Add,Delete");
}

void Map(Fields f, InsufficientQuotaPerformance& r) {
  MapEvent(f, r);
  // Kept apart from the text itself, so that a reader of the record can tell a group name that was
  // not sent from one that was sent empty.
  r.HasGroupName = f.has("GroupName");
  f("GroupName", r.GroupName);
}

void Map(Fields f, StorageHealthAlarm& r) {
  MapEvent(f, r);
  f("LifePercent", r.LifePercent);
}

void Map(Fields f, StorageOverload& r) {
  MapEvent(f, r);
  f("Group", r.Group, r.GroupNum);
}

void Map(Fields f, DiskHealthFailure& r) {
  MapEvent(f, r);
  f("Group", r.Group);
  f("Device", r.Device);
  // This list has no leading comma, so Unknown is 0 and Good is 1. In the Error list below the
  // comma fills position 0 and Temperature is 1.
  f("Status", r.Status, "Unknown,Good,Warn,Error");
  f("Error", r.Error, ",Temperature,Vibration,PhysicalShock,HardDriver,HostReset,OtherError");
  f("PhysicNo", r.PhysicNo);
  f("ManuFactory", r.ManuFactory, "Unknown,WD,SG");
  f("Media", r.Media, "UNKNOWN,CDROM,DISK,FLASH,FROCK");
  f("SerialNo", r.SerialNo);
  f("CmdErrMask", r.CmdErrMask);
}

static void Map(Fields f, StorageHealthAbnormal::Device& r) {
  f("Name", r.Name);
  f("Reason", r.Reason, ",TemperatureHigh,HardDriveAbnormal,AboutToError");
}
void Map(Fields f, StorageHealthAbnormal& r) {
  MapEvent(f, r);
  f("Devices", r.Devices, r.DevicesNum);
}

void Map(Fields f, NASServerState& r) {
  MapEvent(f, r);
  // Each server type becomes a code: FTP and ISCSI, sent in that order, are stored as 2 and 4,
  // with a count of 2.
  f("ServerName", r.ServerName, r.ServerNameNum, ",NFS,FTP,SAMBA,ISCSI");
}

void Map(Fields f, VolumeGroupFault& r) {
  MapEvent(f, r);
  f("Members", r.Members, r.MembersNum);
}

void Map(Fields f, RecordBackupFailure& r) {
  MapEvent(f, r);
  f("Id", r.Id);
  // The source device, the channels, the times and both types sit one level deeper, under
  // TaskInfo. Id and Reason are read from the event itself.
  const Fields taskInfo = f["TaskInfo"];
  taskInfo("DeviceIP", r.DeviceIP);
  taskInfo("Port", r.Port);
  taskInfo("Channel", r.Channel);
  taskInfo("RemoteChannel", r.RemoteChannel);
  taskInfo("StartTime", r.StartTime);
  taskInfo("EndTime", r.EndTime);
  taskInfo("FileType", r.FileType, "Common,Alarm,MotionDetect");
  taskInfo("StreamType", r.StreamType, "Main,Extra1,Extra2");
  f("Reason", r.Reason);
}

void Map(Fields f, StorageFormat& r) {
  MapEvent(f, r);
  f("Device", r.Device);
  f("Path", r.Path);
  f("Result", r.Result, ",Successful,Failed");
}

// DiskCheck has no fields to read beyond those that MapEvent handles.
void Map(Fields f, DiskCheck& r) { MapEvent(f, r); }

void Map(Fields f, ChannelRecShortageAlarm& r) {
  MapEvent(f, r);
  f("days", r.days);
  // Read as 64 bits and cut to the low 32, which is the width of the member: 4294967297 would be
  // stored as 1.
  r.time = uint32_t(f["time"].asUInt64());
}

void Map(Fields f, SSDHealthFailure& r) {
  MapEvent(f, r);
  f("Device", r.Device);
  f("Error", r.Error, ",SSDRemainLifeFailure");
}

extern const Rows<AlarmType> StorageStateAlarms = {
    {13374, TypeOf<NASServerState>},      {13375, TypeOf<VolumeGroupFault>},
    {13376, TypeOf<DiskCheck>},           {13394, TypeOf<StorageHealthAbnormal>},
    {13404, TypeOf<StorageFormat>},       {13417, TypeOf<DiskHealthFailure>},
    {13432, TypeOf<RecordBackupFailure>}, {13437, TypeOf<ChannelRecShortageAlarm>},
    {13501, TypeOf<SSDHealthFailure>},    {13521, TypeOf<StorageOverload>},
    {13529, TypeOf<DiskNumberChange>},    {13545, TypeOf<InsufficientQuotaPerformance>},
    {13546, TypeOf<StorageHealthAlarm>},
};

}  // namespace Quorin::Stream
