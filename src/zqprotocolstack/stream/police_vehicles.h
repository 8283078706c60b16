// What police cars push: records, and the alert that a record belongs to.
#pragma once
#include "zqprotocolstack/stream/heads.h"

namespace Quorin::Stream {

struct PoliceAlert {
  uint32_t AlertTime;
  int32_t AlertLevel;
  char AlertDataID[64], AlertAddress[256], AlertContent[256], AlertPerson[64], AlertTel[32], FileName[64];
  char VideoKeyEncryptionKeyIds[8][64];
  int32_t VideoKeyEncryptionKeyIdsNum;
  uint8_t Reserved[1020];
};
static_assert(sizeof(PoliceAlert) == 2280);

struct PoliceVehicleData {
  char Url[256], TerminalSn[32], Uid[32], UserName[32], GroupId[32], VtrNumber[32], BopmNumber[32], CaseCode[32],
      CaseType[32], AdditionalInfo[32], Md5[64], ReserveA[256], ReserveB[256], ReserveC[256];
  uint32_t RecordStartTime, EventTime, RecordStartUTC, RecordEndUTC, UploadStartUTC, UploadEndUTC, FileLength, RecNo;
  char FileType[32], VideoResolution[32], RecordType[32], LocalPath[256], FtpUrl[256], UploadState[32], Longitude[32],
      Latitude[32];
  PoliceAlert* Alert;  // owned; null when there was no data
};
static_assert(sizeof(PoliceVehicleData) == 2120);

struct PoliceVehicleDataPush {
  int32_t Index, Action;
  uint8_t Reserved1[1064];
  PoliceVehicleData Data;
  uint8_t Reserved2[1304];
};
static_assert(sizeof(PoliceVehicleDataPush) == 4496);
void Map(Fields f, PoliceVehicleDataPush& r);

struct VehicleTriggerMode {
  int32_t Index, Action;
  uint8_t Reserved1[1064];
  DateTimeEx StartTime, StopTime;
  PoliceVehicleData Data;
  uint8_t Reserved2[1304];
};
static_assert(sizeof(VehicleTriggerMode) == 4568);
void Map(Fields f, VehicleTriggerMode& r);

}  // namespace Quorin::Stream
