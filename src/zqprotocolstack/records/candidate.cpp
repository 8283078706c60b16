#include "zqprotocolstack/records/candidate.h"

namespace Quorin {

constexpr Names SunShadeNames = ",WithSunShade,WithoutSunShade";
constexpr Names SafeBeltNames = ",WithSafeBelt,WithoutSafeBelt";

void Map(Fields f, NonMotorAttributes& r) {
  f("UID", r.UID);
  f("BoundingBox", r.BoundingBox);
  f("Helmet", r.Helmet);
  f("CapColor", r.CapColor);
  f("Category", r.Category);
  f("Color", r.Color);
  f("Basket", r.Basket);
  f("Storagebox", r.Storagebox);
  f("NumOfCycling", r.NumOfCycling);
  f("Image", r.Image);
}

void Map(Fields f, VehicleAttributes& r) {
  f("UID", r.UID);
  f("BoundingBox", r.BoundingBox);
  f("PlateNumber", r.PlateNumber);
  f("PlateType", r.PlateType);
  f("PlateColor", r.PlateColor);
  f("VehicleColor", r.VehicleColor);
  f("Category", r.Category);
  f("SpecialCar", r.SpecialCar);
  f("VehicleSign", r.VehicleSign);
  f("SubBrand", r.SubBrand);
  f("BrandYear", r.BrandYear);
  f("FurnitureCount", r.FurnitureCount);
  f("PendantCount", r.PendantCount);
  f("AnnualInspectionCount", r.AnnualInspectionCount);
  f("AnnualInspectionShape", r.AnnualInspectionShape);
  f("SunShade", r.SunShade, SunShadeNames);
  f("SlaveSeatSunShade", r.SlaveSeatSunShade, SunShadeNames);
  if (f.reading()) f("CardCount", r.CardCount);
  else f["CardCount"].store(uint32_t(r.CardCount));
  f("SafeBelt", r.SafeBelt, SafeBeltNames);
  f("Calling", r.Calling);
  f("PlayPhone", r.PlayPhone);
  f("Smoking", r.Smoking);
  f("SlaveSeatPeople", r.SlaveSeatPeople);
  f("SlaveSeatSafeBelt", r.SlaveSeatSafeBelt, SafeBeltNames);
  f("HoldBaby", r.HoldBaby);
  f("Sunroof", r.Sunroof);
  f("LuggageRack", r.LuggageRack);
  f("VehicleCollision", r.VehicleCollision);
  f("VehiclePrint", r.VehiclePrint);
  f("BackupTire", r.BackupTire);
  f("Trunk", r.Trunk);
  f("PlateAttribute", r.PlateAttribute);
  f("MuskHide", r.MuskHide);
  f("PressParkingStatus", r.PressParkingStatus);
  if (f.reading()) f("Image", r.Image);
}

template <class Candidate> static void MapCandidate(Fields f, Candidate& r) {
  f("Similarity", r.bySimilarity);
  f("Channel", r.nChannelID);
  f("ChannelString", r.szChannelString);
  f("Range", r.byRange);
  f("Time", r.stTime);
  f("Address", r.szAddress);
  f("Person", r.stPersonInfo);
  f("IsHit", r.bIsHit);
  f("SceneImage", r.stuSceneImage);
}

void Map(Fields f, FaceCandidate& r) { MapCandidate(f, r); }

void Map(Fields f, FaceCandidateEx& r) {
  MapCandidate(f, r);
  r.bRealUTC = f.has("TimeRealUTC");
  MapDateTimeUtcZ(f["TimeRealUTC"], r.stuTimeRealUTC);
  f("Human", r.stuHumanAttributes);
  f["SceneImage"]("FilePath", r.szSceneImagePath);
  f("TaskID", r.nTaskID);
}

void Map(Fields f, NonMotorCandidate& r) {
  PreserveCallersRecords(f, r.Face.stPersonInfo);
  Map(f, r.Face);
  f("Similarity2", r.Similarity2);
  f("TaskID", r.TaskID);
  f("NonMotor", r.NonMotor);
  f("TrafficCar", r.TrafficCar);
}

}  // namespace Quorin
