// Access cards with their doors, times, fingerprints and faces, and the request that adds them to a device.
#pragma once
#include "Mapping/times.h"
#include "zqprotocolstack/request.h"

namespace Quorin {

struct NET_ACCESS_CARD_RECORD {
  uint32_t Reserved1;
  int32_t nRecNo;          // selects the card in CReqFingerPrintGet; otherwise not written
  DateTime stuCreateTime;  // in UTC when read, in local time when written
  char szCardNo[32], szUserID[32];
  int32_t nCardStatus, nCardType;
  char szPassword[64];
  CountOrNone nDoorNum;
  int32_t nDoors[32];
  CountOrNone nTimeSectionNum;
  int32_t nTimeSections[32], nUseTime;
  DateTime stuValidDateStart, stuValidDateEnd;
  Bool bIsValid;
  uint8_t Reserved2[4];
  int32_t nFingerprintLength, nFingerprintCount;
  uint8_t Reserved3[12];
  Bool bFirstEnter;
  char szCardName[64], szVTOPosition[64];
  Bool bHandicap;
  // The caller sets this flag, also before reading, to use nFingerprintLengthEx and nFingerprintCountEx instead of
  // nFingerprintLength and nFingerprintCount. Without the flag, nDuressIndex and szFingerPrintName are not used.
  Bool bFingerprintEx;
  uint8_t Reserved4[4];
  int32_t nFingerprintLengthEx, nFingerprintCountEx;
  uint8_t Reserved5[12];
  int32_t nPacketLengthEx;  // bytes of all fingerprints together
  int32_t nDuressIndex;
  uint8_t Reserved6[4];
  char szFingerPrintName[3][32];  // only written, not read
  uint8_t Reserved7[920];
  int32_t nFaceDataNum;  // count of szFaceData, which is only written, not read
  char szFaceData[20][2048], szDynamicCheckCode[72];
  // The caller sets this flag after changing nDoorsEx or nTimeSectionsEx, and clears it after changing nDoors or
  // nTimeSections.
  Bool bLargeDoorLists;
  CountOrNone nDoorNumEx;
  int32_t nDoorsEx[128];
  CountOrNone nTimeSectionNumEx;
  int32_t nTimeSectionsEx[128];
  char szCitizenIDNo[32];
  int32_t nSpecialDaysScheduleNum, nSpecialDaysSchedule[128];
  uint8_t Reserved8[136884];
};
static_assert(sizeof(NET_ACCESS_CARD_RECORD) == 181208);
void Map(Fields f, NET_ACCESS_CARD_RECORD& r);

struct NET_IN_INSERT_CARDS {
  CountOrNone nNum;
  uint32_t nLength;
  NET_ACCESS_CARD_RECORD* pstuCards;  // the caller's array
};
void Map(Fields f, NET_IN_INSERT_CARDS& r);
struct NET_OUT_INSERT_CARDS {
  int32_t nNum;      // capacity of pnRecNo
  int32_t* pnRecNo;  // the caller's array for the record numbers of the new cards
};
void Map(Fields f, NET_OUT_INSERT_CARDS& r);

struct CReqAccessCardManager : Request<"AccessCardManager.insertCards", NET_IN_INSERT_CARDS, NET_OUT_INSERT_CARDS> {};

}  // namespace Quorin
