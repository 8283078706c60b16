#include "zqprotocolstack/record_sets/access_logs.h"

#include "Mapping/fields.h"

namespace Quorin {

// CreateTime and Type are read as strings, but written as numbers.
void Map(Fields f, ConsumptionRecord& r) {
  if (f.reading()) {
    f("RecNo", r.RecNo);
    f("BlockId", r.BlockId);
    f("CreateTime", r.CreateTime);
    f("Type", r.Type, ",Entry,Exit");
  } else {
    MapUtcSeconds(f["CreateTime"], r.CreateTime);
    f("Type", r.Type);
  }
  f("CardNo", r.CardNo);
  f("CardName", r.CardName);
  if (f.has("CardType")) f.inRange("CardType", r.CardType, 0, 19, -1);
  f("UserID", r.UserID);
  if (f.has("Status")) f.inRange("Status", r.Status, 0, 1, -1);
  f.inRange("Method", r.Method, 1, 48, 0);
  f("Door", r.Door);
  f("ReaderID", r.ReaderID);
  f("ErrorCode", r.ErrorCode);
  f("Similarity", r.Similarity);
  f("SnapFaceURL", r.SnapFaceURL);
  if (f.has("RecordType")) f.inRange("RecordType", r.RecordType, 0, 2, -1);
  f("ConsumptionAmount", r.ConsumptionAmount);
  f("RechargeAmount", r.RechargeAmount);
  f("TransactionSerialNumber", r.TransactionSerialNumber);
}

void Map(Fields f, AccessAlarmRecord& r) {
  f("RecNo", r.RecNo);
  f("UserID", r.UserID);
  f("EventCode", r.EventCode, AccessAlarmNames);
  f("DevAddrs", r.DevAddrs);
  f("IndexNum", r.IndexNum);
  f("Method", r.Method, ",PWD,FingerPrint,Card");
  f("Time", r.Time);
  f("ReaderID", r.ReaderID);
  f("CreateTimeRealUTC", r.CreateTimeRealUTC);
}

void Map(Fields f, DoorStatusRecord& r) {
  f("RecNo", r.RecNo);
  MapUtcSeconds(f["CreateTime"], r.CreateTime);
  f("Status", r.Status, ",Open,Close,CloseAlways,OpenAlways");
  f("URL", r.URL);
  f("DoorIndex", r.DoorIndex);
}

}  // namespace Quorin
