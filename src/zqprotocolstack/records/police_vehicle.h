// The description of a police car's recording, and the alert to which the recording belongs.
#pragma once
#include "Mapping/fields.h"

namespace Quorin {

struct PoliceAlertInfo {
  uint32_t AlertTime;
  int32_t AlertLevel;
  char AlertDataID[64], AlertAddress[256], AlertContent[256], AlertPerson[64], AlertTel[32], FileName[64];
  char VideoKeyEncryptionKeyIds[8][64];
  int32_t VideoKeyEncryptionKeyIdsNum;
};
static_assert(sizeof(PoliceAlertInfo) == 1260);
void Map(Fields f, PoliceAlertInfo& r);

struct PoliceVehicleRecord {
  char TerminalSn[32], Uid[32], UserName[32], GroupId[32], VtrNumber[32], BopmNumber[32], CaseCode[32], CaseType[32],
      AdditionalInfo[32], Md5[64], ReserveA[256], ReserveB[256], ReserveC[256];
  uint32_t RecordStartTime, EventTime, RecordStartUTC, RecordEndUTC, UploadStartUTC, UploadEndUTC, FileLength, RecNo;
  char FileType[32], VideoResolution[32], RecordType[32], LocalPath[256], FtpUrl[256], UploadState[32], Longitude[32],
      Latitude[32];
};
void MapPoliceVehicleRecord(Fields f, PoliceVehicleRecord& r, bool writesEmptyTexts);

}  // namespace Quorin
