#include "zqprotocolstack/access/card_manager.h"

#include "Mapping/short_and_long.h"

namespace Quorin {

static void MapFingerprints(Fields f, NET_ACCESS_CARD_RECORD& r) {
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

static void MapRights(Fields f, NET_ACCESS_CARD_RECORD& r) {
  f["Doors"].create();
  f["TimeSections"].create();
  const bool isLarge = r.bLargeDoorLists;
  MapShortAndLong(f, "Doors", r.nDoors, r.nDoorNum, r.nDoorsEx, r.nDoorNumEx, isLarge);
  MapShortAndLong(f, "TimeSections", r.nTimeSections, r.nTimeSectionNum, r.nTimeSectionsEx, r.nTimeSectionNumEx,
                  isLarge);
  if (f.reading()) r.bLargeDoorLists = r.nDoorNumEx > 32;
}

void Map(Fields f, NET_ACCESS_CARD_RECORD& r) {
  f.preserve(r.Reserved1, r.bFingerprintEx, r.nPacketLengthEx);
  if (f.reading()) f("RecNo", r.nRecNo);
  if (f.reading() || IsSet(r.stuCreateTime)) MapUtcSeconds(f["CreateTime"], r.stuCreateTime);
  f.wholeOrEmpty("CardNo", r.szCardNo);
  f.wholeOrEmpty("UserID", r.szUserID);
  f("CardStatus", r.nCardStatus);
  f("CardType", r.nCardType);
  f("Password", r.szPassword);
  MapRights(f, r);
  f("UseTime", r.nUseTime);
  MapIfSet(f, "ValidDateStart", r.stuValidDateStart);
  MapIfSet(f, "ValidDateEnd", r.stuValidDateEnd);
  f("IsValid", r.bIsValid);
  f("FirstEnter", r.bFirstEnter);
  f("CardName", r.szCardName);
  f("VTOPosition", r.szVTOPosition);
  f("Handicap", r.bHandicap);
  MapFingerprints(f["FingerprintPacket"], r);
  if (f.writing()) f("FaceData", r.szFaceData, r.nFaceDataNum);
  f("DynamicCheckCode", r.szDynamicCheckCode);
  f.wholeOrEmpty("CitizenIDNo", r.szCitizenIDNo);
  f("SpecialDaysSchedule", r.nSpecialDaysSchedule, r.nSpecialDaysScheduleNum);
}

void Map(Fields f, NET_IN_INSERT_CARDS& r) {
  f("record", r.pstuCards, r.nNum);
  f("length", r.nLength);
}
void Map(Fields f, NET_OUT_INSERT_CARDS& r) {
  f.preserve(r.nNum, r.pnRecNo);
  for (int32_t i = 0; r.pnRecNo && i < r.nNum; ++i) r.pnRecNo[i] = f["recno"][i].asInt();
}

}  // namespace Quorin
