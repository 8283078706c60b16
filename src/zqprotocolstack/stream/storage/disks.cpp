#include "zqprotocolstack/stream/storage/disks.h"

#include "zqprotocolstack/stream/stream.h"

namespace Quorin::Stream {

static void Map(Fields f, HDDHealthAlarm& r) {
  MapEvent(f, r);
  f("HDDName", r.HDDName);
  f.ifPresent("HDDSmartInfo", r.HDDSmartInfo);
}

static void Map(Fields f, StorageLowSpace& r) {
  MapEvent(f, r);
  f("Device", r.Device);
  f("Group", r.Group);
  r.Total = Clamped<int64_t>(f["Total"].asDouble());
  r.Free = Clamped<int64_t>(f["Free"].asDouble());
  f("Percent", r.Percent);
}

static void Map(Fields f, StorageFailure& r) {
  MapEvent(f, r);
  f("Device", r.Device);
  f("Group", r.Group);
  f("Path", r.Path);
  f("Error", r.Error, StorageErrorNames);
  f("PhysicNo", r.PhysicNo);
}

static void Map(Fields f, DiskMixModeAlarm& r) {
  MapEvent(f, r);
  f("PhysicNo", r.PhysicNo);
  f("Device", r.Device);
  f("Group", r.Group);
  f("SerialNo", r.SerialNo);
  f("Media", r.Media, "UNKNOWN,CDROM,DISK,FLASH,FROCK");
}

static void Map(Fields f, StorageNotExist& r) {
  MapEvent(f, r);
  f("Group", r.Group);
}

static void Map(Fields f, ISCSIStatus& r) {
  MapEvent(f, r);
  f("Address", r.Address);
  f("UserName", r.UserName);
  f("Status", r.Status,
    AnyCase(",Connected,Not Connected,Connect Failed,Authentication Failed,Connect Timeout,NotExist"));
}

static void Map(Fields f, AlarmRaid::Disk& r) {
  f("SlotNumber", r.SlotNumber);
  f("State", r.State, ",Offline,Faulty,WriteError");
}

static void Map(Fields f, AlarmRaid& r) {
  MapEvent(f, r);
  f("Device", r.Device);
  f("Error", r.Error, RaidErrorNames);
  f("DetailInfo", r.DetailInfo, r.DetailInfoNum);
}

static void Map(Fields f, MCSEvent& r) {
  MapEvent(f, r);
  f("EventInfo", r.EventInfo);
}

static void Map(Fields f, HDDTemperatureAlarm& r) {
  MapEvent(f, r);
  f("Temperature", r.Temperature);
  f("HDDName", r.HDDName);
  f.ifPresent("HDDSmartInfo", r.HDDSmartInfo);
}

static void Map(Fields f, StorageWorkDirectorySwitch& r) {
  MapEvent(f, r);
  f("Group", r.Group);
}

static void Map(Fields f, NASServerState& r) {
  MapEvent(f, r);
  f("ServerName", r.ServerName, r.ServerNameNum, ",NFS,FTP,SAMBA,ISCSI");
}

static void Map(Fields f, VolumeGroupFault& r) {
  MapEvent(f, r);
  f("Members", r.Members, r.MembersNum);
}

static void Map(Fields f, StorageHealthAbnormal::Device& r) {
  f("Name", r.Name);
  f("Reason", r.Reason, ",TemperatureHigh,HardDriveAbnormal,AboutToError");
}
static void Map(Fields f, StorageHealthAbnormal& r) {
  MapEvent(f, r);
  f("Devices", r.Devices, r.DevicesNum);
}

static void Map(Fields f, StorageFormat& r) {
  MapEvent(f, r);
  f("Device", r.Device);
  f("Path", r.Path);
  f("Result", r.Result, ",Successful,Failed");
}

static void Map(Fields f, DiskHealthFailure& r) {
  MapEvent(f, r);
  f("Group", r.Group);
  f("Device", r.Device);
  f("Status", r.Status, "Unknown,Good,Warn,Error");
  f("Error", r.Error, ",Temperature,Vibration,PhysicalShock,HardDriver,HostReset,OtherError");
  f("PhysicNo", r.PhysicNo);
  f("ManuFactory", r.ManuFactory, "Unknown,WD,SG");
  f("Media", r.Media, "UNKNOWN,CDROM,DISK,FLASH,FROCK");
  f("SerialNo", r.SerialNo);
  f("CmdErrMask", r.CmdErrMask);
}

static void Map(Fields f, SSDHealthFailure& r) {
  MapEvent(f, r);
  f("Device", r.Device);
  f("Error", r.Error, ",SSDRemainLifeFailure");
}

static void Map(Fields f, StorageOverload& r) {
  MapEvent(f, r);
  f("Group", r.Group, r.GroupNum);
}

static void Map(Fields f, DiskNumberChange& r) {
  MapEvent(f, r);
  f("PreDiskNumber", r.PreDiskNumber);
  f("CurDiskNumber", r.CurDiskNumber);
  f("Type", r.Type, ",Add,Delete");
}

static void Map(Fields f, InsufficientQuotaPerformance& r) {
  MapEvent(f, r);
  r.HasGroupName = f.has("GroupName");
  f("GroupName", r.GroupName);
}

static void Map(Fields f, StorageHealthAlarm& r) {
  MapEvent(f, r);
  f("LifePercent", r.LifePercent);
}

extern const Rows<AlarmType> DiskAlarms = {
    {"StorageLowSpace", TypeOf<StorageLowSpace>},
    {"StorageFailure", TypeOf<StorageFailure>},
    {"StorageBreakdown", EventOnly<StorageBreakdown>},
    {"InsufficientQuotaSpace", EventOnly<InsufficientQuotaSpace>},
    {"DiskMixModeAlarm", TypeOf<DiskMixModeAlarm>},
    {"StorageNotExist", TypeOf<StorageNotExist>},
    {"ISCSIStatus", TypeOf<ISCSIStatus>},
    {"RecordVolumeFailure", EventOnly<RecordVolumeFailure>},
    {"AlarmRaid", TypeOf<AlarmRaid>},
    {"StorageIPCFailure", EventOnly<StorageIPCFailure>},
    {"MCSGeneralCapacityLow", TypeOf<MCSEvent>},
    {"MCSDataNodeOffline", TypeOf<MCSEvent>},
    {"MCSDiskOffline", TypeOf<MCSEvent>},
    {"MCSDiskSlow", TypeOf<MCSEvent>},
    {"MCSDiskBroken", TypeOf<MCSEvent>},
    {"MCSDiskUnknowError", TypeOf<MCSEvent>},
    {"MCSMetadataServerAbnormal", TypeOf<MCSEvent>},
    {"MCSCatalogServerAbnormal", TypeOf<MCSEvent>},
    {"MCSGeneralCapacityResume", TypeOf<MCSEvent>},
    {"MCSDataNodeOnline", TypeOf<MCSEvent>},
    {"MCSDiskOnline", TypeOf<MCSEvent>},
    {"MCSMetadataSlaveOnline", TypeOf<MCSEvent>},
    {"MCSCatalogServerOnline", TypeOf<MCSEvent>},
    {"HDDTemperatureAlarm", TypeOf<HDDTemperatureAlarm>},
    {"HDDHealthAlarm", TypeOf<HDDHealthAlarm>},
    {"HDDShakeAlarm", TypeOf<HDDShakeAlarm>},
    {"StorageWorkDirectorySwitch", TypeOf<StorageWorkDirectorySwitch>},
    {"NASServerState", TypeOf<NASServerState>},
    {"VolumeGroupFault", TypeOf<VolumeGroupFault>},
    {"DiskCheck", EventOnly<DiskCheck>},
    {"StorageHealthAbnormal", TypeOf<StorageHealthAbnormal>},
    {"StorageFormat", TypeOf<StorageFormat>},
    {"DiskHealthFailure", TypeOf<DiskHealthFailure>},
    {"SSDHealthFailure", TypeOf<SSDHealthFailure>},
    {"StorageOverload", TypeOf<StorageOverload>},
    {"DiskNumberChange", TypeOf<DiskNumberChange>},
    {"InsufficientQuotaPerformance", TypeOf<InsufficientQuotaPerformance>},
    {"StorageHealthAlarm", TypeOf<StorageHealthAlarm>},
};

}  // namespace Quorin::Stream
