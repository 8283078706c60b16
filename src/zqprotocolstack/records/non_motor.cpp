#include "zqprotocolstack/records/non_motor.h"

#include <algorithm>

#include "zqprotocolstack/records/colors.h"

namespace Quorin {

void Map(Fields f, FeatureVector& r) {
  f("Offset", r.Offset);
  f("Length", r.Length);
  f("FeatureEnc", r.FeatureEnc);
}

static void Map(Fields f, NonMotorRider& r) {
  f("FeatureValid", r.FeatureValid);
  f("Helmet", r.Helmet);
  f("Sex", r.Sex, GenderNames);
  f("Age", r.Age);
  f("Call", r.Call);
  f("Bag", r.Bag);
  f("CarrierBag", r.CarrierBag);
  f("Umbrella", r.Umbrella);
  f("Glasses", r.Glasses);
  f("Mask", r.Mask);
  f("Emotion", r.Emotion, EmotionNames);
  f("UpClothes", r.UpClothes);
  f("DownClothes", r.DownClothes);
  f("NewUpClothes", r.NewUpClothes, r.HasNewUpClothes);
  f("NewDownClothes", r.NewDownClothes, r.HasNewDownClothes);
  f("UpperBodyColor", r.UpperBodyColor, ObjectColorNames);
  f("LowerBodyColor", r.LowerBodyColor, ObjectColorNames);
  r.FaceImage.IndexInData = -1;
  f("FaceImage", r.FaceImage, r.HasFaceImage);
  f("FaceAttributes", r.FaceAttributes, r.HasFaceAttributes);
  f.inRange("HasHat", r.HasHat, 0, 2, 0);
  f.inRange("Cap", r.Cap, 0, 3, 0);
  f.inRange("HairStyle", r.HairStyle, 0, 6, 0);
  f("FaceFeatureVector", r.FaceFeatureVector);
  r.FaceFeatureVersion = ParseFeatureVersionCode(f["FaceFeatureVersion"].asText());
  f("HumanFeatureVector", r.HumanFeatureVector);
  r.HumanFeatureVersion = ParseFeatureVersionCode(f["HumanFeatureVersion"].asText());
  f("AgeConf", r.AgeConf);
  f("UpColorConf", r.UpColorConf);
  f("DownColorConf", r.DownColorConf);
  f("UpTypeConf", r.UpTypeConf);
  f("DownTypeConf", r.DownTypeConf);
  f("HatTypeConf", r.HatTypeConf);
  f("HairTypeConf", r.HairTypeConf);
  f("UpperPattern", r.UpperPattern);
  f("UpClothes", r.UpClothesEx);
  f("UniformStyle", r.UniformStyle);
  f("RainCoat", r.RainCoat);
  f.upTo("CoatStyle", r.CoatStyle, 3);
  f.inRange("AgeSeg", r.AgeSeg, 2, 60, 0);
  f("ShoulderBag", r.ShoulderBag);
  f("MessengerBag", r.MessengerBag);
  f["HumanRect"]("BoundingBox", r.HumanRect);
}

static void Map(Fields f, NonMotorPlate& r) {
  f("Text", r.Text);
  f("PlateImage", r.PlateImage);
  f["PlateImage"]("BoundingBox", r.BoundingBox);
  f["PlateImage"]("OriginalBoundingBox", r.OriginalBoundingBox);
  f("PlateColor", r.PlateColor, NonMotorPlateColorNames);
}

// Reads the riders. If the JSON has a list with fewer riders than NumOfCycling, NumOfCycling becomes their count.
static void MapRiders(Fields f, NonMotorObject& r) {
  f("NumOfCycling", r.NumOfCycling);
  r.NumOfCycling = std::clamp(r.NumOfCycling, 0, 16);
  if (!f.has("RiderList")) return;
  r.NumOfCycling = std::min(r.NumOfCycling, int32_t(std::min(f["RiderList"].size(), 16u)));
  for (int i = 0; i < r.NumOfCycling; ++i) Map(f["RiderList"][i], r.RiderList[i]);
}

void Map(Fields f, NonMotorObject& r) {
  f("ObjectID", r.ObjectID);
  f("Category", r.Category, NonMotorCategoryNames);
  f("Speed", r.Speed);
  f("BoundingBox", r.BoundingBox);
  f("OriginalBoundingBox", r.OriginalBoundingBox);
  f("Color", r.Color, ObjectColorNames);
  if (f["MainColor"].size() >= 4) f.all("MainColor", r.MainColor);
  f.inRange("NonMotorAngle", r.NonMotorAngle, 1, 3, 0);
  f.inRange("Basket", r.Basket, 1, 2, 0);
  f.inRange("Storagebox", r.Storagebox, 1, 4, 0);
  r.Image.IndexInData = -1;
  f("Image", r.Image, r.HasImage);
  f("SceneImage", r.SceneImage);
  f("HumanImage", r.HumanImage);
  f("FaceSceneImage", r.FaceSceneImage);
  f("NumOfFace", r.NumOfFace);
  MapRiders(f, r);
  r.RainShedType = -1;
  if (f.has("RainShedType")) f.upTo("RainShedType", r.RainShedType, 4);
  f("CompleteScore", r.CompleteScore);
  f("ClarityScore", r.ClarityScore);
  f("StartSequence", r.StartSequence);
  f("EndSequence", r.EndSequence);
  f("IsErrorDetect", r.IsErrorDetect);
  f("ImageLightType", r.ImageLightType);
  f("FeatureVector", r.FeatureVector);
  r.FeatureVersion = ParseFeatureVersionCode(f["FeatureVersion"].asText());
  f("FeatureVersion", r.FeatureVersionText);
  if (f.has("Plate")) f("Plate", r.Plate);
  f("Center", r.Center);
  f("CategoryConf", r.CategoryConf);
  f("AbsScore", r.AbsScore);
  f("SerialUUID", r.SerialUUID);
  f("HumanFeatureExtractSingle", r.HumanFeatureExtractSingle);
}

}  // namespace Quorin
