#include "zqprotocolstack/stream/police_vehicles.h"

#include "zqprotocolstack/stream/stream.h"

namespace Quorin::Stream {

static void Map(Fields f, PoliceAlert& r) {
  f("AlertTime", r.AlertTime);
  f("AlertLevel", r.AlertLevel);
  f("AlertDataID", r.AlertDataID);
  f("AlertAddress", r.AlertAddress);
  f("AlertContent", r.AlertContent);
  f("AlertPerson", r.AlertPerson);
  f("AlertTel", r.AlertTel);
  f("FileName", r.FileName);
  f("VideoKeyEncryptionKeyIds", r.VideoKeyEncryptionKeyIds, r.VideoKeyEncryptionKeyIdsNum);
}

static void Map(Fields event, PoliceVehicleData& r) {
  event("Url", r.Url);
  const Fields f = event["PoliceVehicleData"];
  if (!f.isNull()) Map(f, r.Alert);
  f("TerminalSn", r.TerminalSn);
  f("Uid", r.Uid);
  f("UserName", r.UserName);
  f("GroupId", r.GroupId);
  f("VtrNumber", r.VtrNumber);
  f("BopmNumber", r.BopmNumber);
  f("CaseCode", r.CaseCode);
  f("CaseType", r.CaseType);
  f("AdditionalInfo", r.AdditionalInfo);
  f("Md5", r.Md5);
  f("ReserveA", r.ReserveA);
  f("ReserveB", r.ReserveB);
  f("ReserveC", r.ReserveC);
  f("RecordStartTime", r.RecordStartTime);
  f("EventTime", r.EventTime);
  f("RecordStartUTC", r.RecordStartUTC);
  f("RecordEndUTC", r.RecordEndUTC);
  f("UploadStartUTC", r.UploadStartUTC);
  f("UploadEndUTC", r.UploadEndUTC);
  f("FileLength", r.FileLength);
  f("RecNo", r.RecNo);
  f("FileType", r.FileType);
  f("VideoResolution", r.VideoResolution);
  f("RecordType", r.RecordType);
  f("LocalPath", r.LocalPath);
  f("FtpUrl", r.FtpUrl);
  f("UploadState", r.UploadState);
  f("Longitude", r.Longitude);
  f("Latitude", r.Latitude);
}

void Map(Fields f, PoliceVehicleDataPush& r) {
  MapEvent(f, r);
  Map(f, r.Data);
}

void Map(Fields f, VehicleTriggerMode& r) {
  MapEvent(f, r);
  MapTimeWithMs(f["StartTime"], r.StartTime);
  MapTimeWithMs(f["StopTime"], r.StopTime);
  Map(f, r.Data);
}

extern const Rows<AlarmType> PoliceVehicleAlarms = {
    {13543, TypeOf<VehicleTriggerMode>},
    {13544, TypeOf<PoliceVehicleDataPush>},
};

}  // namespace Quorin::Stream
