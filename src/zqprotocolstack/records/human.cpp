#include "zqprotocolstack/records/human.h"

#include "zqprotocolstack/records/colors.h"

namespace Quorin {

// Maps a colour. Writes codes above 30 as "", even if HumanColorNames has a name for them.
static void MapColor(Fields f, const char* key, int32_t& color) {
  int32_t known = f.writing() && color > 30 ? 0 : color;
  f(key, known, HumanColorNames);
  if (f.reading()) color = known;
}

template <class Human> static void MapHuman(Fields f, Human& r) {
  MapColor(f, "CoatColor", r.CoatColor);
  f.upTo("CoatType", r.CoatType, 2);
  MapColor(f, "TrousersColor", r.TrousersColor);
  f.upTo("TrousersType", r.TrousersType, 3);
  f.upTo("HasHat", r.HasHat, 2);
  f.upTo("HasBag", r.HasBag, 2);
  f("BoundingBox", r.BoundingBox);
  f("Age", r.Age);
  f("Sex", r.Sex, SexNames);
  f("Angle", r.Angle);
  f("HasUmbrella", r.HasUmbrella);
  f("Bag", r.Bag);
  f("UpperPattern", r.UpperPattern);
  f("HairStyle", r.HairStyle);
  f("Cap", r.Cap);
}

void Map(Fields f, HumanAttributes& r) {
  MapHuman(f, r);
  f("BackBag", r.BackBag);
  f("CarrierBag", r.CarrierBag);
  f("ShoulderBag", r.ShoulderBag);
  f("MessengerBag", r.MessengerBag);
  f.unlessEmpty("UID", r.UID);
  if (f.writing()) return;
  f("Image", r.Image);
  f("FaceImage", r.FaceImage);
}

void Map(Fields f, HumanAttributesFull& r) {
  MapHuman(f, r);
  f("CoatType", r.RawCoatType);
  f("Center", r.Center);
  f("HasVest", r.HasVest);
  f.inRange("HasBadge", r.HasBadge, 0, 2, 0);
  f.inRange("HasBabyCarriage", r.HasBabyCarriage, 0, 2, 0);
  f.inRange("IsErrorDetect", r.IsErrorDetect, 0, 1, -1);
  f.inRange("HasHead", r.HasHead, 0, 1, -1);
  f.inRange("HasDownBody", r.HasDownBody, 0, 1, -1);
  f("AngleConf", r.AngleConf);
  f("UpColorConf", r.UpColorConf);
  f("DownColorConf", r.DownColorConf);
  f("GenderConf", r.GenderConf);
  f("AgeConf", r.AgeConf);
  f("HatTypeConf", r.HatTypeConf);
  f("UpTypeConf", r.UpTypeConf);
  f("DownTypeConf", r.DownTypeConf);
  f("HairTypeConf", r.HairTypeConf);
  f("HasHeadConf", r.HasHeadConf);
  f("HasDownBodyConf", r.HasDownBodyConf);
  f("UniformStyleConf", r.UniformStyleConf);
}

void Map(Fields f, HumanAttributesEx& r) {
  f.inRange("RainCoat", r.RainCoat, 0, 2, 0);
  f("MaskColor", r.MaskColor, HumanColorNames);
  f("QeScore", r.QeScore);
  f("Integrality", r.Integrality);
  if (f.has("ExtRecordSource")) f.inRange("ExtRecordSource", r.ExtRecordSource, 0, 6, -1);
  f("CapColor", r.CapColor, HumanColorNames);
  f.upTo("UniformStyle", r.UniformStyle, 10);
  f("HumanClarity", r.HumanClarity);
  f("HumanCompleteScore", r.HumanCompleteScore);
  f("IsRelatedFace", r.IsRelatedFace);
  f.upTo("CoatStyle", r.CoatStyle, 3);
  f.upTo("ShoesType", r.ShoesType, 8);
  f("ShoesColor", r.ShoesColor, HumanColorNames);
  f.inRange("AgeSeg", r.AgeSeg, 2, 60, 0);
  f("Mask", r.Mask, -1);
  f("HumanState", r.HumanState);
}

void Map(Fields f, CrowdHumanObject& r) {
  f("ObjectID", r.ObjectID);
  f.upTo("UniformStyle", r.UniformStyle, 1);
  f("BoundingBox", r.BoundingBox);
  f("OriginalBoundingBox", r.OriginalBoundingBox);
  f("QueueDuration", r.QueueDuration);
  f.ifPresent("HumanAttributes", r.HumanAttributes);
  f.ifPresent("HumanAttributes", r.HumanAttributesEx);
  f.ifPresent("FaceAttributes", r.FaceAttributes);
}

}  // namespace Quorin
