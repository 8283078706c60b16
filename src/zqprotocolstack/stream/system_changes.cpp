/*
 * Converts events about a device's own upkeep, such as file jobs, upgrades, disk alarms and
 * changed settings, into the records of system_changes.h. The table at the end links event numbers
 * to record types, and the static Map of a type does the reading, beginning with MapEvent for the
 * common part. States arrive in two forms: numbers, which MapOneMore stores one higher, and names,
 * which are stored as their position in a list. The functions keep no state between events.
 */
#include "zqprotocolstack/stream/system_changes.h"

#include "Mapping/device_names.h"
#include "zqprotocolstack/stream/stream.h"

namespace Quorin::Stream {

static void Map(Fields f, ALARM_FILE_COMPRESS_STATUS_INFO& r) {
  MapEvent(f, r);
  f("ID", r.ID);
  // Stored one higher than sent, so a sent 0 becomes 1. The last argument differs from field to
  // field (1 here, 4 for Status below) and belongs to that field.
  MapOneMore(f["Type"], r.Type, 1);
  f("SrcList", r.SrcList, r.SrcListNum);
  f("Dst", r.Dst);
  MapOneMore(f["Status"], r.Status, 4);
  f("Progress", r.Progress);
}

static void Map(Fields f, NASFileStatus& r) {
  MapEvent(f, r);
  // The keys of this event are written in lower case (status, type, srcList), unlike Type and
  // SrcList of the compression event above, so lines cannot be copied between the two unchanged.
  MapOneMore(f["status"], r.status, 1);
  f("ID", r.ID);
  MapOneMore(f["type"], r.type, 1);
  f("srcList", r.srcList, r.srcListNum);
  f("dstPath", r.dstPath);
  f("progress", r.progress);
}

static void Map(Fields f, ALARM_NAS_FILE_REMOVE_STATUS_INFO& r) {
  MapEvent(f, r);
  MapOneMore(f["status"], r.status, 1);
  f("ID", r.ID);
  f("progress", r.progress);
}

static void Map(Fields f, ALARM_NAS_APK_INSTALL_STATUS_INFO& r) {
  MapEvent(f, r);
  MapOneMore(f["Status"], r.Status, 2);
  f("ApkPath", r.ApkPath);
  f("Progress", r.Progress);
}

static void Map(Fields f, DownloadRemoteFile& r) {
  MapEvent(f, r);
  f("FileUrl", r.FileUrl);
  f("Progress", r.Progress);
  f("Velocity", r.Velocity);
}

static void Map(Fields f, ALARM_COAXIAL_ALARM_LOCAL_INFO& r) {
  MapEvent(f, r);
  f("alarmChannel", r.alarmChannel);
  f.ifPresent("SenseMethod", r.SenseMethod, SensorTypeNames);
}

static void Map(Fields f, LabelInfoAlarm& r) {
  MapEvent(f, r);
  f("IndexIs", r.IndexIs);
  f("VideoIndex", r.VideoIndex);
  f("ACK", r.ACK);
  f("ReceiverID", r.ReceiverID);
  f("LabelID", r.LabelID);
  // The event calls this field DateTime; the member is named Time.
  f("DateTime", r.Time);
  // No leading comma here: Enter is 0 and Leave is 1.
  f("State", r.State, "Enter,Leave");
}

static void Map(Fields f, Upgrade& r) {
  MapEvent(f, r);
  // None is 1 and Pausing is 28. The three literals are joined into one list, so the comma at the
  // end of a piece matters: without the one after Succeeded, it would fuse with Cancelled and
  // every later state would drop by one.
  f("State", r.State,
    ",None,Invalid,NotEnoughMemory,Downloading,DownloadFailed,DownloadSucess,Preparing,Upgrading,Failed,Succeeded,"
    "Cancelled,FileUnmatch,FeatureEngineUnmatch,FeatureFuncUnmatch,FeaturePartionUnmatch,NetworkErrror,"
    "RemoteFileCheckFailed,PartUpgraded,FeatureAPIUnmatch,FeatureSDKUnmatch,SetUrl,OEMNotCompare,UnmatchVersion,"
    "LicenseLanguageError,LicenseLanguageNotMatch,SameVersion,SameAsOldApp,Pausing");
  f("Progress", r.Progress);
  f("File", r.File);
}

static void Map(Fields f, HDDTemperatureAlarm& r) {
  MapEvent(f, r);
  f("Temperature", r.Temperature);
  f("HDDName", r.HDDName);
  f.ifPresent("HDDSmartInfo", r.HDDSmartInfo);
}

static void Map(Fields f, HDDHealthAlarm& r) {
  MapEvent(f, r);
  f("HDDName", r.HDDName);
  f.ifPresent("HDDSmartInfo", r.HDDSmartInfo);
}

static void Map(Fields f, StorageWorkDirectorySwitch& r) {
  MapEvent(f, r);
  f("Group", r.Group);
}

static void Map(Fields f, DevBoardHotPlug& r) {
  MapEvent(f, r);
  // Action means added or removed here. The line runs after MapEvent, so whatever it stores in
  // Action is final.
  f("Action", r.Action, ",Add,Remove");
  f("BoardSlot", r.BoardSlot);
}

static void Map(Fields f, RecordScheduleChange& r) {
  MapEvent(f, r);
  f("User", r.User);
}

static void Map(Fields f, NTPChange& r) {
  MapEvent(f, r);
  f("User", r.User);
}

static void Map(Fields f, OfflineLogSync& r) {
  MapEvent(f, r);
  f("DevAddrs", r.DevAddrs);
  // Failed is 1 and Succeeded 2, the reverse of the order in StorageFormat::Result.
  f("Status", r.Status, ",Failed,Succeeded");
}

static void Map(Fields f, CGIRecord& r) {
  MapEvent(f, r);
  // Start and End are converted by MapTimeWithMs instead of by a plain field read.
  MapTimeWithMs(f["Start"], r.Start);
  MapTimeWithMs(f["End"], r.End);
}

// 13066 and 13067 share HDDHealthAlarm, for which the header also declares the alias
// HDDShakeAlarm.
extern const Rows<AlarmType> SystemChangeAlarms = {
    {12849, TypeOf<OfflineLogSync>},
    {12850, TypeOf<Upgrade>},
    {12851, TypeOf<LabelInfoAlarm>},
    {12881, TypeOf<CGIRecord>},
    {13057, TypeOf<DownloadRemoteFile>},
    {13058, TypeOf<NASFileStatus>},
    {13063, TypeOf<RecordScheduleChange>},
    {13064, TypeOf<NTPChange>},
    {13065, TypeOf<HDDTemperatureAlarm>},
    {13066, TypeOf<HDDHealthAlarm>},
    {13067, TypeOf<HDDHealthAlarm>},
    {13136, TypeOf<DevBoardHotPlug>},
    {13138, TypeOf<StorageWorkDirectorySwitch>},
    {13140, TypeOf<ALARM_COAXIAL_ALARM_LOCAL_INFO>},
    {13141, TypeOf<ALARM_NAS_FILE_REMOVE_STATUS_INFO>},
    {13143, TypeOf<ALARM_NAS_APK_INSTALL_STATUS_INFO>},
    {13144, TypeOf<ALARM_FILE_COMPRESS_STATUS_INFO>},
};

}  // namespace Quorin::Stream
