#include "zqprotocolstack/records/person.h"

#include <cstdio>

#include "Mapping/short_and_long.h"
#include "zqprotocolstack/records/colors.h"
#include "zqprotocolstack/records/traffic_car.h"

namespace Quorin {

static void MapType(Fields f, uint8_t& type) {
  constexpr Names UsualNames = AnyCase("Normal,Suspicion,Thief,VIP,FateCheck,Staff").from(1).orUnchanged();
  constexpr Names ArgXTNames = AnyCase("Normal,Suspicion,ArgXT,VIP,FateCheck,Staff").from(1).orUnchanged();
  const PersonContext* person = f.context().find<PersonContext>();
  const bool usesArgXT = person && person->mode & 1;
  if (f.reading() || !usesArgXT) f("Type", type, UsualNames);
  if (f.reading() || usesArgXT) f("Type", type, ArgXTNames);
}

template <class Person> static void MapBirthday(Fields f, Person& r) {
  int year = 0, month = 0, day = 0;
  if (f.reading()) {
    std::sscanf(f["Birthday"].asText(), "%04d-%02d-%02d", &year, &month, &day);
    r.wYear = uint16_t(year);
    r.byMonth = uint8_t(month);
    r.byDay = uint8_t(day);
  } else if (r.wYear && r.byMonth && r.byDay) {
    char text[32];
    std::snprintf(text, sizeof text, "%d-%d-%d", r.wYear, r.byMonth, r.byDay);
    f["Birthday"].store(text);
  }
}

template <class Person> static void MapPerson(Fields f, Person& r) {
  MapBirthday(f, r);
  f("Province", r.szProvince);
  f("City", r.szCity);
  f("ID", r.szID);
  if (f.reading() || r.bImportantRank) f("Important", r.bImportantRank);
  f("Sex", r.bySex, AnyCase("Male,Female").from(1).orUnchanged());
  f("CertificateType", r.byIDType, AnyCase("IC,Passport,Military").from(1).orUnchanged());
  f("UID", r.szUID);
  f("Country", r.szCountry);
  f("IsCustomType", r.byIsCustomType);
  if (f.reading() || !r.byIsCustomType) MapType(f, r.byType);
  f.natural("Glasses", r.byGlasses);
  if (f.writing()) return;
  f.natural("Age", r.byAge);
  f("Emotion", r.emEmotion, FaceEmotionNames);
}

// Reads a string into `buffer`, or writes the string in `buffer`.
static void MapCallersBuffer(Fields f, char* buffer, uint8_t size) {
  if (!buffer) return;
  if (f.writing() && !size) f.store(buffer);  // size 0 means a string of any length instead of a buffer
  else if (f.writing() || f.isString()) MapText(f, buffer, size);
}

static void Allocate(Fields f, char*& buffer, uint8_t& size, uint8_t newSize) {
  buffer = static_cast<char*>(f.allocate(newSize));
  if (buffer) size = newSize;
}
void AllocateTexts(Fields f, FaceDbPersonInfoBasic& r) {
  Allocate(f, r.pszComment, r.byCommentLen, 100);
  Allocate(f, r.pszGroupID, r.byGroupIDLen, 64);
  Allocate(f, r.pszGroupName, r.byGroupNameLen, 128);
  Allocate(f, r.pszFeatureValue, r.byFeatureValueLen, 128);
}

void Map(Fields f, FaceDbPersonInfoBasic& r) {
  if (f.reading() || r.szPersonNameEx[0]) f("Name", r.szPersonNameEx);
  else if (!r.byIsCustomType) f("Name", r.szPersonName);
  MapPerson(f, r);
  if (r.byIsCustomType == 1) f("Type", r.szPersonName);
  f("Image", r.stuFacePicInfo, r.wFacePicNum);
  MapCallersBuffer(f["Comment"], r.pszComment, r.byCommentLen);
  MapCallersBuffer(f["GroupID"], r.pszGroupID, r.byGroupIDLen);
  MapCallersBuffer(f["GroupName"], r.pszGroupName, r.byGroupNameLen);
  MapCallersBuffer(f["FeatureValue"], r.pszFeatureValue, r.byFeatureValueLen);
}

static void Map(Fields f, CustomPersonInfo& r) {  // some devices send a string instead of an object
  if (f.reading() && f.isString()) Map(f, r.PersonInfo);
  else f("PersonInfo", r.PersonInfo);
}

static void Map(Fields f, CustomPasserbyInfo& r) {
  f("StorageAddrChannel", r.StorageAddrChannel);
  f("StoragePresetID", r.StoragePresetID);
  f("StorageTime", r.StorageTime);
  f("LastAppearTime", r.LastAppearTime);
  f("LastAppearAddrChannel", r.LastAppearAddrChannel);
  f("LastAppearPresetID", r.LastAppearPresetID);
  f("OccurrenceNumber", r.OccurrenceNumber);
}

static void Map(Fields f, CustomExamineeInfo& r) {
  f("ExamineeNumber", r.ExamineeNumber);
  f("ExamineeRoomNumber", r.ExamineeRoomNumber);
  f("ExamineeSeatNumber", r.ExamineeSeatNumber);
}

static void Map(Fields f, ResidentHouse& r) {
  if (f.reading() || r.HousePayState) f("HousePayState", r.HousePayState);
  f("Floor", r.Floor);
  f("HouseNo", r.HouseNo);
  f("UnitNo", r.UnitNo);
  f("VillageName", r.VillageName);
  f("BuildingNo", r.BuildingNo);
}

static void Map(Fields f, PersonInfoExtra& r) {
  f("NameEX", r.NameEX);
  f("IDEX", r.IDEX);
  f("ModifyTime", r.ModifyTime, r.HasModifyTime);
  f("RegisterStorageTime", r.RegisterStorageTime, r.HasRegisterStorageTime);
  if (f.reading() || r.UIDType == 1) {
    f("UID2", r.UID2);
    f("UIDType", r.UIDType);
  }
  MapIfSet(f, "AppointmentStartTime", r.AppointmentStartTime);
  MapIfSet(f, "AppointmentEndTime", r.AppointmentEndTime);
  MapShortAndLong(f, "AllowFloors", r.AllowFloors, r.AllowFloorsEx, r.AllowFloorsEx[0]);
  if (f.writing()) return f.unlessEmpty("Comment", r.Comment);
  r.Comment[0] = 0;  // reading stores the comment in FaceDbPersonInfo::szComment
  if (!std::strcmp(r.AllowFloorsEx, r.AllowFloors)) std::memset(r.AllowFloorsEx, 0, sizeof r.AllowFloorsEx);
}

void Map(Fields f, FaceDbPersonInfo& r) {
  f("Name", r.szPersonName);
  MapPerson(f, r);
  if (r.byIsCustomType == 1) f("Type", r.szCustomType);
  f("Image", r.stuFacePicInfoEx, r.nFacePicNumEx);  // the first six pictures; stuFacePicInfo has up to 48
  f("Image", r.stuFacePicInfo, r.wFacePicNum);
  f("UUID", r.szUUID);
  f("Comment", r.szComment);
  f("GroupID", r.szGroupID);
  f("GroupName", r.szGroupName);
  f("HomeAddress", r.szHomeAddress);
  f("GlassesType", r.emGlassesType, Names("SunGlasses,Glasses").from(1).omitUnnamed());
  f.plusOne("Eye", r.emEye);
  f.plusOne("Mouth", r.emMouth);
  f.plusOne("Mask", r.emMask);
  f.plusOne("Beard", r.emBeard);
  if (f.reading() || r.nAttractive >= 0) f("Attractive", r.nAttractive, -1);
  if (f.reading() || r.emFeatureState) f("FeatureState", r.emFeatureState);
  f("CustomPersonInfo", r.stuCustomPersonInfo, r.nCustomPersonInfoNum);
  MapIfSet(f, "EffectiveTime", r.stuEffectiveTime);
  f("FrozenStatus", r.bFrozenStatus);
  if (r.pstuResidentsInfo) f["CustomResidentsInfo"]("House", r.pstuResidentsInfo->House, r.pstuResidentsInfo->HouseNum);
  if (r.pstuPersonInfoExtra) Map(f, *r.pstuPersonInfoExtra);
  if (f.writing()) {
    if (r.bAgeEnable) f.all("Age", r.nAgeRange);
    f("Emotion", r.emEmotions, r.nEmotionValidNum, FaceDbPersonEmotionNames);
    if (!r.bFeatureValueInfo) return;
    f["FeatureValueInfo"]("Offset", r.stuFeatureValueInfo.Offset);
    f["FeatureValueInfo"]("Length", r.stuFeatureValueInfo.Length);
    return;
  }
  f("GroupAttribute", r.emGroupAttribute, GroupAttributeNames);
  f("FeatureErrCode", r.nFeatureErrCode);
  f["FrequencyInfo"].inRange("AlarmType", r.emFrequencyAlarmType, 0, 1, -1);
  f["FrequencyInfo"]("Times", r.nFrequencyTimes);
  f("RecordId", r.szRecordId);
  if (r.pstuPasserbyInfo) Map(f["CustomPasserbyInfo"], *r.pstuPasserbyInfo);
  if (r.pstuExamineeInfo) Map(f["CustomExamineeInfo"], *r.pstuExamineeInfo);
}

void PreserveCallersRecords(Fields f, const FaceDbPersonInfo& r) {
  f.preserve(r.pstuPasserbyInfo, r.pstuExamineeInfo, r.pstuResidentsInfo, r.pstuPersonInfoExtra);
}

static void Map(Fields f, TrafficCarAttribute& r) {
  f("VehicleColorArray", r.VehicleColor, r.VehicleColorNum, ObjectColorNames);
  f("CategoryArray", r.Category, r.CategoryNum, VehicleCategoryNames);
  f("VehicleSign", r.VehicleSign);
  f("SubBrand", r.SubBrand);
  f("BrandYear", r.BrandYear);
  f("Furniture", r.Furniture);
  f("Pendant", r.Pendant);
  f("AnnualInspection", r.AnnualInspection);
  f("SunShade", r.SunShade);
}

void Map(Fields f, NET_FACE_PERSON_IMAGE_INFO& r) {
  if (r.HasPerson) Map(f, r.Person);
  f("Image", r.Image, r.ImageNum);
  f("BoundingBox", r.BoundingBox, r.BoundingBoxNum);
  f("TrafficCarAttribute", r.TrafficCarAttribute, r.TrafficCarAttributeNum);
}

}  // namespace Quorin
