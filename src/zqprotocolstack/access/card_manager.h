// The full records of access cards, each with all that its owner may do.
#pragma once
#include "Mapping/times.h"
#include "zqprotocolstack/request.h"

namespace Quorin {

struct NET_ACCESS_CARD_RECORD {
  uint32_t Reserved1;
  int32_t nRecNo;          // told by the device
  DateTime stuCreateTime;  // UTC when read, local time when written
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
  Bool bFingerprintEx;  // the next ones count
  uint8_t Reserved4[4];
  int32_t nFingerprintLengthEx, nFingerprintCountEx;
  uint8_t Reserved5[12];
  int32_t nPacketLengthEx;  // of all fingerprints
  int32_t nDuressIndex;
  uint8_t Reserved6[4];
  char szFingerPrintName[3][32];
  uint8_t Reserved7[920];
  int32_t nFaceDataNum;
  char szFaceData[20][2048], szDynamicCheckCode[72];
  Bool bLargeDoorLists;  // the next ones count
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
  NET_ACCESS_CARD_RECORD* pstuCards;  // the caller's
};
void Map(Fields f, NET_IN_INSERT_CARDS& r);
struct NET_OUT_INSERT_CARDS {
  int32_t nNum;      // of the record numbers wanted
  int32_t* pnRecNo;  // the caller's
};
void Map(Fields f, NET_OUT_INSERT_CARDS& r);

struct CReqAccessCardManager : Request<"AccessCardManager.insertCards", NET_IN_INSERT_CARDS, NET_OUT_INSERT_CARDS> {};

}  // namespace Quorin
