// People in a device's face databases, and people to search for.
#pragma once
#include "Mapping/times.h"
#include "zqprotocolstack/records/images.h"

namespace Quorin {

inline constexpr Names GroupAttributeNames = ",Normal,BlackList,WhiteList,VIP,Staff,Leader";

inline constexpr Names FaceEmotionNames =
    ",WearGlasses,Smile,Anger,Sadness,Disgust,Fear,Surprise,Neutral,Laugh,NoGlasses,Happy,Confused,Scream,SunGlasses";
inline constexpr Names FaceDbPersonEmotionNames =  // the names of FaceEmotionNames, and "*" for any emotion
    "*,WearGlasses,Smile,Anger,Sadness,Disgust,Fear,Surprise,Neutral,Laugh,NoGlasses,Happy,Confused,Scream,"
    "SunGlasses";
inline constexpr Names FaceDbTypeNames = Names("HistoryDB,BlackListDB,WhiteListDB,AlarmDB,PasserbyDB").from(1);

// Some devices call a thief "ArgXT". Map writes this name if its context is a PersonContext with bit 0 of mode set.
struct PersonContext : Context {
  explicit PersonContext(uint32_t mode) : Context{false, nullptr, &Family<PersonContext>}, mode(mode) {}
  uint32_t mode;
};
template <class T> struct PersonInput {  // the input of a request about people
  T Input;
  uint32_t Mode;  // bit 0: the device calls a thief "ArgXT"
};
template <class T> void Map(Fields f, PersonInput<T>& r) {
  const PersonContext context(r.Mode);
  MapAny<T>(f.with(context), &r.Input);
}

struct FaceDbPersonInfoBasic {
  // If byIsCustomType is 1, szPersonName is the name of the person's type. If byIsCustomType is 0, reading leaves
  // szPersonName empty, and writing uses it as the person's name if szPersonNameEx is empty.
  char szPersonName[16];
  uint16_t wYear;
  uint8_t byMonth, byDay;
  char szID[32];
  uint8_t bImportantRank;
  uint8_t bySex;  // 1 male, 2 female
  uint16_t wFacePicNum;
  ImageRefPath stuFacePicInfo[48];
  uint8_t byType;    // 1 normal, 2 suspect, 3 thief, 4 VIP, 5 FateCheck, 6 staff
  uint8_t byIDType;  // 1 identity card, 2 passport, 3 military
  uint8_t byGlasses, byAge;
  char szProvince[64], szCity[64], szPersonNameEx[64], szUID[32], szCountry[3];
  uint8_t byIsCustomType;
  // Buffers, or null pointers. The members that end in Len are their capacities. If a capacity is 0, nothing is read
  // into the buffer, but writing takes the whole string in it.
  char *pszComment, *pszGroupID, *pszGroupName, *pszFeatureValue;
  uint8_t byGroupIDLen, byGroupNameLen, byFeatureValueLen, byCommentLen;
  int32_t emEmotion;  // code of FaceEmotionNames
};
static_assert(sizeof(FaceDbPersonInfoBasic) == 2248);

struct CustomPersonInfo {
  char PersonInfo[64];
  uint8_t Reserved[124];
};

struct CustomPasserbyInfo {
  int32_t StorageAddrChannel, StoragePresetID;
  DateTime StorageTime, LastAppearTime;
  int32_t LastAppearAddrChannel, LastAppearPresetID;
  uint32_t OccurrenceNumber;
  uint8_t Reserved[1020];
};
static_assert(sizeof(CustomPasserbyInfo) == 1088);

struct CustomExamineeInfo {
  char ExamineeNumber[64], ExamineeRoomNumber[64], ExamineeSeatNumber[64];
  uint8_t Reserved[256];
};
static_assert(sizeof(CustomExamineeInfo) == 448);

struct ResidentHouse {
  uint32_t HousePayState;
  int32_t Floor;
  char HouseNo[64], UnitNo[64], VillageName[128], BuildingNo[64];
  uint8_t Reserved[696];
};
static_assert(sizeof(ResidentHouse) == 1024);

struct CustomResidentsInfo {
  ResidentHouse House[8];
  int32_t HouseNum;
  uint8_t Reserved[2044];
};
static_assert(sizeof(CustomResidentsInfo) == 10240);

struct PersonInfoExtra {
  char Comment[104];  // written instead of FaceDbPersonInfo::szComment unless it is empty; not read
  DateTime AppointmentStartTime, AppointmentEndTime;
  char AllowFloors[32], NameEX[128], IDEX[128];
  Given32 HasModifyTime, HasRegisterStorageTime;
  DateTime ModifyTime, RegisterStorageTime;
  char AllowFloorsEx[64];  // for longer strings; written instead of AllowFloors unless it is empty
  char UID2[64];           // written only if UIDType is 1
  uint32_t UIDType;
  uint8_t Reserved[548];
};
static_assert(sizeof(PersonInfoExtra) == 1176);

struct FaceDbPersonInfo {
  char szPersonName[64];
  uint16_t wYear;
  uint8_t byMonth, byDay, bImportantRank, bySex;  // bySex: 1 male, 2 female
  char szID[32];
  uint16_t wFacePicNum;
  ImageRefPath stuFacePicInfo[48];
  uint8_t byType, byIDType, byGlasses, byAge;  // byType and byIDType: see FaceDbPersonInfoBasic
  char szProvince[64], szCity[64], szUID[32], szCountry[3];
  uint8_t byIsCustomType;
  char szCustomType[16], szComment[100], szGroupID[64], szGroupName[128];
  int32_t emEmotion;  // code of FaceEmotionNames
  char szHomeAddress[128];
  int32_t emGlassesType;  // 1 sunglasses, 2 glasses
  uint8_t Reserved1[4];
  int32_t emEye, emMouth, emMask, emBeard;  // the number in the JSON plus 1; 0 if missing
  int32_t nAttractive;                      // -1 if missing
  int32_t emFeatureState;
  // The members from bAgeEnable to emEmotions are only used for writing. Reading fills byAge and emEmotion instead.
  ExactGiven bAgeEnable;
  int32_t nAgeRange[2];                      // the lowest and the highest age
  int32_t nEmotionValidNum, emEmotions[32];  // codes of FaceDbPersonEmotionNames
  uint32_t nCustomPersonInfoNum;
  CustomPersonInfo stuCustomPersonInfo[4];
  int32_t emGroupAttribute;  // code of GroupAttributeNames; only read
  DateTime stuEffectiveTime;
  int32_t nFeatureErrCode;
  uint32_t nFacePicNumEx;
  ImageRefFeature stuFacePicInfoEx[6];
  struct {
    uint32_t Offset, Length;
  } stuFeatureValueInfo;
  uint8_t Reserved2[128];
  Bool bFrozenStatus;
  uint8_t Reserved3[4];
  int32_t emFrequencyAlarmType, nFrequencyTimes;  // emFrequencyAlarmType: 0 or 1; -1 any other or missing
  uint8_t Reserved4[128];
  char szUUID[64];
  // pstuPasserbyInfo, pstuExamineeInfo, pstuResidentsInfo and pstuPersonInfoExtra point to records that the caller or
  // the library has allocated. If a pointer is null, its record is neither read nor written. The first two records are
  // only read.
  CustomPasserbyInfo* pstuPasserbyInfo;
  CustomExamineeInfo* pstuExamineeInfo;
  CustomResidentsInfo* pstuResidentsInfo;
  char szRecordId[64];
  PersonInfoExtra* pstuPersonInfoExtra;
  ExactGiven bFeatureValueInfo;
  uint8_t Reserved5[92];
};
static_assert(sizeof(FaceDbPersonInfo) == 4712);

struct TrafficCarAttribute {
  int32_t VehicleColorNum, VehicleColor[32];  // codes of ObjectColorNames
  int32_t CategoryNum, Category[32];          // codes of VehicleCategoryNames
  char VehicleSign[64];
  uint32_t SubBrand, BrandYear;
  int32_t Furniture, Pendant, AnnualInspection, SunShade;
  uint8_t Reserved[256];
};
static_assert(sizeof(TrafficCarAttribute) == 608);

// A person to search for, with pictures and vehicles.
struct NET_FACE_PERSON_IMAGE_INFO {
  ExactGiven HasPerson;
  FaceDbPersonInfo Person;
  int32_t ImageNum;
  ImageRefFeature Image[48];
  int32_t BoundingBoxNum;
  Rect BoundingBox[48];
  int32_t TrafficCarAttributeNum;
  struct TrafficCarAttribute TrafficCarAttribute[48];
  uint8_t Reserved[1024];
};
static_assert(sizeof(NET_FACE_PERSON_IMAGE_INFO) == 40320);

// Allocates buffers for pszComment, pszGroupID, pszGroupName and pszFeatureValue. Without buffers, Map doesn't read
// these strings.
void AllocateTexts(Fields f, FaceDbPersonInfoBasic& r);

// Preserves the four pointers to the caller's records, which reading into the caller's FaceDbPersonInfo would clear.
// Call this function before Map.
void PreserveCallersRecords(Fields f, const FaceDbPersonInfo& r);

void Map(Fields f, FaceDbPersonInfoBasic& r);
void Map(Fields f, FaceDbPersonInfo& r);
void Map(Fields f, NET_FACE_PERSON_IMAGE_INFO& r);  // for writing only

}  // namespace Quorin
