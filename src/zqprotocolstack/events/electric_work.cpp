#include "zqprotocolstack/events/electric_work.h"

#include "zqprotocolstack/records/colors.h"

namespace Quorin {

static void Map(Fields f, ElectricWorkObject& r) {
  f("ObjectID", r.ObjectID);
  f("BoundingBox", r.BoundingBox);
  f("ImageData", static_cast<ImageInfoEx&>(r.ImageData));
}

static void Map(Fields f, ElectricCurtainObject& r) {
  f("ObjectID", r.ObjectID);
  f("Category", r.Category, ",General");
  f("Color", r.Color, ClothesColorNames);
  f("BoundingBox", r.BoundingBox);
  f("ImageData", static_cast<ImageInfoEx&>(r.ImageData));
}

static void Map(Fields f, ElectricBeltObject& r) {
  f("ObjectID", r.ObjectID);
  f("Category", r.Category, ",General");
  f("WearType", r.WearType, ",Normal,MissMain,MissBackup,LowHanging");
  f("BoundingBox", r.BoundingBox);
  const char* const picture = f.has("ImageData") ? "ImageData" : "BeltImage";
  f(picture, static_cast<ImageInfoEx&>(r.ImageData));
}

static void MapTools(Fields f, ElectricToolEvent& r, Names categories) {
  MapSceneEvent(f, r);
  for (int i = 0; i < r.ObjectsNum; ++i) f["Objects"][i]("Category", r.Objects[i].Category, categories);
}
void Map(Fields f, DEV_EVENT_ELECTRIC_GLOVE_DETECTION_INFO& r) { MapTools(f, r, ",General,Insulated"); }
void Map(Fields f, DEV_EVENT_ELECTRIC_LADDER_DETECTION_INFO& r) { MapTools(f, r, ",General,Insulated"); }
void Map(Fields f, DEV_EVENT_ELECTRIC_FENCE_DETECTION_INFO& r) { MapTools(f, r, ",General,Columnar,Grid"); }
void Map(Fields f, DEV_EVENT_ELECTRIC_SIGNBOARD_DETECTION_INFO& r) { MapTools(f, r, ",General,Warning,Nameplate"); }

void Map(Fields f, DEV_EVENT_ELECTRIC_CURTAIN_DETECTION_INFO& r) { MapSceneEvent(f, r); }
void Map(Fields f, DEV_EVENT_ELECTRIC_BELT_DETECTION_INFO& r) { MapSceneEvent(f, r); }

extern const Rows<EventType> ElectricWorkEvents = {
    {657, TypeOf<DEV_EVENT_ELECTRIC_FENCE_DETECTION_INFO>},
    {658, TypeOf<DEV_EVENT_ELECTRIC_SIGNBOARD_DETECTION_INFO>},
    {659, TypeOf<DEV_EVENT_ELECTRIC_BELT_DETECTION_INFO>},
};

}  // namespace Quorin
