#include "zqprotocolstack/records/police_vehicle.h"

namespace Quorin {

void Map(Fields f, PoliceAlertInfo& r) {
  f("AlertTime", r.AlertTime);
  f("AlertLevel", r.AlertLevel);
  f.unlessEmpty("AlertDataID", r.AlertDataID);
  f.unlessEmpty("AlertAddress", r.AlertAddress);
  f.unlessEmpty("AlertContent", r.AlertContent);
  f.unlessEmpty("AlertPerson", r.AlertPerson);
  f.unlessEmpty("AlertTel", r.AlertTel);
  f.unlessEmpty("FileName", r.FileName);
  f("VideoKeyEncryptionKeyIds", r.VideoKeyEncryptionKeyIds, r.VideoKeyEncryptionKeyIdsNum);
}

void MapPoliceVehicleRecord(Fields f, PoliceVehicleRecord& r, bool writesEmptyTexts) {
  const auto text = [&](Json::Name key, auto& field) {
    if (f.reading() || writesEmptyTexts || field[0]) f(key, field);
  };
  text("TerminalSn", r.TerminalSn);
  text("Uid", r.Uid);
  text("UserName", r.UserName);
  text("GroupId", r.GroupId);
  text("VtrNumber", r.VtrNumber);
  text("BopmNumber", r.BopmNumber);
  text("CaseCode", r.CaseCode);
  text("CaseType", r.CaseType);
  text("AdditionalInfo", r.AdditionalInfo);
  text("Md5", r.Md5);
  text("ReserveA", r.ReserveA);
  text("ReserveB", r.ReserveB);
  text("ReserveC", r.ReserveC);
  f("RecordStartTime", r.RecordStartTime);
  f("EventTime", r.EventTime);
  f("RecordStartUTC", r.RecordStartUTC);
  f("RecordEndUTC", r.RecordEndUTC);
  f("UploadStartUTC", r.UploadStartUTC);
  f("UploadEndUTC", r.UploadEndUTC);
  f("FileLength", r.FileLength);
  f("RecNo", r.RecNo);
  text("FileType", r.FileType);
  text("VideoResolution", r.VideoResolution);
  text("RecordType", r.RecordType);
  text("LocalPath", r.LocalPath);
  text("FtpUrl", r.FtpUrl);
  text("UploadState", r.UploadState);
  text("Longitude", r.Longitude);
  text("Latitude", r.Latitude);
}

}  // namespace Quorin
