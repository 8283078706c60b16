#include "zqprotocolstack/access/card_records.h"

namespace Quorin {

static void MapFingerprints(Fields f, NET_ACCESS_CARD_RECORD& r) {
  if (f.reading() && f.isNull()) return;
  if (!r.bFingerprintEx) {
    f("Count", r.nFingerprintCount);
    f("Length", r.nFingerprintLength);
    return;
  }
  f("Count", r.nFingerprintCountEx);
  f("Length", r.nFingerprintLengthEx);
  f("DuressIndex", r.nDuressIndex);
  if (f.writing()) f("FingerPrintName", r.szFingerPrintName, r.nFingerprintCountEx);
  else r.nPacketLengthEx = int32_t(uint32_t(r.nFingerprintCountEx) * uint32_t(r.nFingerprintLengthEx));
}

// Lists with a longer form. Reading fills both.
static void MapRights(Fields f, NET_ACCESS_CARD_RECORD& r) {
  if (f.writing()) {
    if (r.bLargeDoorLists) {
      f.orNull("Doors", r.nDoorsEx, r.nDoorNumEx);
      f.orNull("TimeSections", r.nTimeSectionsEx, r.nTimeSectionNumEx);
    } else {
      f.orNull("Doors", r.nDoors, r.nDoorNum);
      f.orNull("TimeSections", r.nTimeSections, r.nTimeSectionNum);
    }
    return;
  }
  f.ifStrict("Doors", r.nDoors, r.nDoorNum);
  f.ifStrict("Doors", r.nDoorsEx, r.nDoorNumEx);
  if (r.nDoorNumEx > 32) r.bLargeDoorLists = true;
  f.ifStrict("TimeSections", r.nTimeSections, r.nTimeSectionNum);
  f.ifStrict("TimeSections", r.nTimeSectionsEx, r.nTimeSectionNumEx);
}

void Map(Fields f, NET_ACCESS_CARD_RECORD& r) {
  if (f.reading()) f("RecNo", r.nRecNo);
  MapUtcSeconds(f["CreateTime"], r.stuCreateTime);
  f("CardNo", r.szCardNo);
  f("UserID", r.szUserID);
  f("CardStatus", r.nCardStatus);
  f("CardType", r.nCardType);
  f("Password", r.szPassword);
  MapRights(f, r);
  f("UseTime", r.nUseTime);
  f("ValidDateStart", r.stuValidDateStart);
  f("ValidDateEnd", r.stuValidDateEnd);
  f("IsValid", r.bIsValid);
  f("FirstEnter", r.bFirstEnter);
  f("CardName", r.szCardName);
  f("VTOPosition", r.szVTOPosition);
  f("Handicap", r.bHandicap);
  MapFingerprints(f["FingerprintPacket"], r);
  if (f.writing()) f("FaceData", r.szFaceData, r.nFaceDataNum);
  f("DynamicCheckCode", r.szDynamicCheckCode);
  f.ifPresent("CitizenIDNo", r.szCitizenIDNo);
  f.ifPresent("SpecialDaysSchedule", r.nSpecialDaysSchedule, r.nSpecialDaysScheduleNum);
}

void Map(Fields f, NET_IN_INSERT_CARDS& r) {
  f("record", r.pstuCards, r.nNum);
  f("length", r.nLength);
}
void Map(Fields f, NET_OUT_INSERT_CARDS& r) {
  for (int32_t i = 0; r.pnRecNo && i < r.nNum; ++i) r.pnRecNo[i] = f["recno"][i].asInt();
}

}  // namespace Quorin
