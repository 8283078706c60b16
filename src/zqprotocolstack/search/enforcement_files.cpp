#include "zqprotocolstack/search/enforcement_files.h"

#include "zqprotocolstack/search/file_kind.h"

namespace Quorin {

void Map(Fields f, PoliceFileCondition& r) {
  f("Channel", r.Channel);
  MapSoughtTimes(f, r);
  f("VideoStream", r.VideoStream, FileStreamNames);
  MapSoughtType(f, r.Types);
  const Fields police = f["DB"]["Police"];
  police("Policeman", r.Policeman);
  police("CrimeType", r.CrimeType);
  police("CrimeTag", r.CrimeTag);
  police("SN", r.SN);
}
void Map(Fields f, PoliceFileInfo& r) {
  MapFoundFile(f, r);
  const Fields police = f["Summary"]["Police"];
  police("CrimeType", r.CrimeType);
  police("CrimeTag", r.CrimeTag);
  police("Comment", r.Comment);
}

void Map(Fields f, MobileEnforceCondition& r) {
  f("Channel", r.Channel);
  MapSoughtTimes(f, r);
  if (r.HasCollectTime && r.CollectTimeIsUTC) {
    f("CollectStartTimeRealUTC", r.CollectStartTimeRealUTC);
    f("CollectEndTimeRealUTC", r.CollectEndTimeRealUTC);
  } else if (r.HasCollectTime) {
    f("CollectStartTime", r.CollectStartTime);
    f("CollectEndTime", r.CollectEndTime);
  }
  if (r.uploadFlag != UINT32_MAX) f("uploadFlag", r.uploadFlag);
  f("Types", r.Types, r.TypesNum, SoughtTypeNames);
  f("SerialNo", r.SerialNo, r.SerialNoNum);
  f("RegistID", r.RegistID, r.RegistIDNum);
  MapSoughtFlags(f, r);
  f.unlessEmpty("PoliceID", r.PoliceID);
}
void Map(Fields f, MEDIAFILE_MOBILE_ENFORCE_INFO& r) {
  MapFoundFile(f, r);
  f("UniqueID", r.UniqueID);
  f("OriginalDeviceID", r.OriginalDeviceID);
  f("Format", r.Format);
  f("FileType", r.FileType, EnforcementFileNames);
  f("FileName", r.FileName);
  f("ExtraInfos", r.ExtraInfos);
  f("CollectTime", r.CollectTime);
  f("IntegrityCheckID", r.IntegrityCheckID);
  MapDateTimeUtcZ(f["CollectTimeRealUTC"], r.CollectTimeRealUTC);
  f("Flags", r.Flags, r.FlagsNum, RecordFlagNames.readUnknownAs(-1));
  f("CaseCode", r.CaseCode);
  f("Remark", r.Remark);
  f("CardID", r.CardID);
  f("CustomDeviceID", r.CustomDeviceID);
  f("CollectTimeUTCOffset", r.CollectTimeUTCOffset);
  f("Attachments", r.Attachments, r.AttachmentsNum);
}

static void Map(Fields f, PoliceVehicleDataInfo& r) {
  MapPoliceVehicleRecord(f, r, false);
  if (f.writing() && r.Alert) Map(f, *r.Alert);
}

bool Map(Fields f, PoliceVehicleCondition& r) {
  f("PoliceVehicleData", r.PoliceVehicleData);
  return MapSoughtFiles(f, r);
}
void Map(Fields f, MEDIAFILE_POLICE_VEHICLE_INFO& r) {
  MapFoundFile(f, r, true);
  MapRepeat(f, r.Repeat);
  f("PoliceVehicleData", r.PoliceVehicleData);
  f("PoliceVehicleData", r.Alert);
}

extern const Rows<FileKind> EnforcementFiles = {
    {0x5000a, TypeOf<PoliceFileCondition>, TypeOf<PoliceFileInfo>},
    {0x5001c, TypeOf<MobileEnforceCondition>, TypeOf<MEDIAFILE_MOBILE_ENFORCE_INFO>},
    {0x50025, TypeOf<PoliceVehicleCondition>, TypeOf<MEDIAFILE_POLICE_VEHICLE_INFO>},
};

}  // namespace Quorin
