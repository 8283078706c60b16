// Hospital wards: rounds, calls, talks with patients and what they think of it all.
#pragma once
#include "zqprotocolstack/records/appraisal.h"
#include "zqprotocolstack/stream/heads.h"

namespace Quorin::Stream {

struct HospitalRound : EventHeaderBlock {
  char UserID[64], CardNo[64], SrcDevCode[64];
  uint8_t Reserved[1020];
};
static_assert(sizeof(HospitalRound) == 2320);
void Map(Fields f, HospitalRound& r);

struct HospitalAppraise : EventHeaderBlock {
  int32_t Status;  // one more than the number sent; 0 when there was none
  char DevID[64], AppraiseRequestID[128];
  DateTime AppraiseUTC, DeliveryUTC;
  char TemplateID[128];
  int32_t AppraiseListsNum;
  AppraiseItem AppraiseLists[32];
  uint8_t Reserved[1020];
};
static_assert(sizeof(HospitalAppraise) == 23240);
void Map(Fields f, HospitalAppraise& r);

struct HospitalTalkControl {
  uint8_t Reserved[4];
  EventHeaderBlock Event;
  char CitizenIDNo[20], CitizenName[128], PatientIdentity[20];
  uint32_t Mode, Status;
  int32_t ImageInfoNum;
  struct Image {
    uint32_t Offset, Length;
    uint16_t Width, Height;
    int32_t Type;  // 0 to 5, -1 another
    uint8_t Reserved[64];
  } ImageInfo[6];
  uint32_t CardType;
};
static_assert(sizeof(HospitalTalkControl) == 1776);
void Map(Fields f, HospitalTalkControl& r);

struct HospitalAlarm : IndexActionTimeHead {
  int32_t Type;
  char RoomNumber[16], BedNumber[8], DestPhone[16], SrcPhone[16], DestDevCode[64], SrcDevCode[64];
  uint32_t UniqueID;
  DateTimeEx DataUTC;
  char UUID[64], LongBedNumber[64], LongRoomNumber[64];
  uint8_t Reserved[792];
};
static_assert(sizeof(HospitalAlarm) == 1256);
void Map(Fields f, HospitalAlarm& r);

}  // namespace Quorin::Stream
