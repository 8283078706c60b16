// A request for door controllers. The application has checked somebody's face or QR code, and sends the result with
// data about this person, so that the device can open the door.
#pragma once
#include "Mapping/times.h"
#include "zqprotocolstack/request.h"

namespace Quorin {

struct FaceDoorEducation {
  int32_t InfoType, StudentSeatNumber;
  char InfoContent[128];
  int32_t VoiceType;  // 0 is not written
};

struct EpidemicAreaExperience {
  char EpidemicAreaAddr[128];
  DateTime EpidemicAreaTime;
  uint8_t Reserved[256];
};
static_assert(sizeof(EpidemicAreaExperience) == 408);
struct FaceDoorHealthCode {
  char CitizenID[32], CitizenName[128], PermanentAddr[128], CurrentAddr[128];
  int32_t HealthCodeStatus;  // 1 red, 2 green, 3 yellow, 4 invalid, 5 grey, 6 orange, 7 purple
  char PhoneNumber[32], AbnormalCodeReason[256];
  DateTime QueryTime;
  int32_t ExperienceNum;
  EpidemicAreaExperience Experience[10];
};
static_assert(sizeof(FaceDoorHealthCode) == 4816);

struct FaceDoorIDCard {
  int32_t Type;  // the number in the JSON plus 1; 0 if there is no card
  char CitizenName[32];
  int32_t Sex;    // 3 is written as 9
  int32_t ArgFS;  // written only if bit 0 of FaceDoorInput::protocolFlags is set
  DateTime BirthDay;
  char Address[128], CitizenID[32], Authority[48];
  DateTime BeginValidTime, EndValidTime;
  int32_t EventGroupID;
};

struct FaceDoorBusStation {
  char BusNumber[64], ParkPosition[64];
  int32_t AlcoholState, RepairState, OilState, WashState, CashState, ScheduleState;
};

struct FaceDoorWorker {
  char Sex[8], Role[32], ProjNo[32], ProjName[64], BuilderName[64], BuilderID[32], BuilderType[32], BuilderTypeID[8];
  char PictureID[64], ContractID[16], WorkerTypeID[8], WorkerTypeName[32];
  Bool PersonStatus;
  Bool bProjNameEx;  // send ProjNameEx instead of ProjName
  char ProjNameEx[256];
};

struct FaceDoorTest {
  char HSJCReportDate[32];
  int32_t HSJCExpiresIn, HSJCResult;
  char HSJCInstitution[256];
};

struct FaceDoorVaccine {
  int32_t VaccinateFlag;
  char VaccineName[128];
  int32_t VaccinateDateNum;
  char VaccinateDate[8][32];
  int32_t VaccineIntensifyFlag;  // 1 is written as 0, 2 as 1; other values are not written
};

struct FaceDoorTravel {
  int32_t TravelCodeColor;  // 1 red, 2 green, 3 yellow, 4 orange
  int32_t PassingCityNum;
  char PassingCity[16][128];
};

struct FaceDoorVisitor {
  char VisitorName[128], VisitorTel[32], VisitorStartTime[32], VisitorEndTime[32], VisitorAccessFor[256];
  char VisitorCitizenID[32], RespondentName[128], RespondentTel[32], RespondentCompany[128], RespondentSection[256];
};

struct FaceDoorExtension {
  char UserName[128];
  int32_t VoiceType;
  char AntigenReportDate[32];
  int32_t AntigenStatus, AntigenExpiresIn;
  uint8_t Reserved[256];
  char VoiceTTSMessage[128];
  uint32_t CheckLocal;
  char TransmissionUuid[64];
};

struct FaceDoorParam {
  uint32_t dwSize, Reserved1;
  int32_t Status;  // if it is -1, Serialize returns null
  uint32_t Reserved2;
  char UserID[32], UserName[32];
  int32_t UserType;  // if it is -1, Serialize returns null
  char Name[64];
  uint32_t MatchRate;
  int32_t OpenDoorType;  // 1 face, 2 QR code
  DateTime ActivationTime, ExpiryTime;
  int32_t Score;
  char CompanyName[200], CompanionName[120], CompanionCompany[200], PermissibleArea[128], Section[200];
  // A struct is not written if its pointer is null.
  FaceDoorEducation* pstuEducation;
  FaceDoorHealthCode* pstuHealthCode;
  char RoomNo[32];
  FaceDoorIDCard* pstuIDCard;
  FaceDoorBusStation* pstuBusStation;
  FaceDoorWorker* pstuWorker;
  Bool bExtension;  // send pstuExtension, which must then not be null
  FaceDoorExtension* pstuExtension;
  FaceDoorTest* pstuTest;
  FaceDoorVaccine* pstuVaccine;
  FaceDoorTravel* pstuTravel;
  FaceDoorVisitor* pstuVisitor;
  int32_t RemoteQRCodeType;
  uint32_t Reserved3;
  int32_t nLibImageLen, nSnapImageLen;
  const char *pLibImage, *pSnapImage;
  uint8_t Reserved4[1024];
};
static_assert(sizeof(FaceDoorParam) == 2232);
struct FaceDoorInput {
  FaceDoorParam Param;
  uint32_t protocolFlags;
};
bool Map(Fields f, FaceDoorInput& r);

struct CReqOpenDoorFace : Request<"accessControl.openDoorFace", FaceDoorInput> {};

}  // namespace Quorin
