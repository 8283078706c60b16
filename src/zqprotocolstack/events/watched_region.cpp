#include "zqprotocolstack/events/watched_region.h"

#include "zqprotocolstack/events/scene_event.h"

namespace Quorin {

void Map(Fields f, DEV_EVENT_LEFT_DETECTION_INFO& r) {
  MapSceneEvent(f, r);
  f("GPS", r.GPS);
}

void Map(Fields f, DEV_EVENT_WANDER_INFO& r) {
  MapSceneEvent(f, r);
  f.exactly("Postion", r.Postion);  // so devices spell it
}

void Map(Fields f, DEV_EVENT_MOVE_DETECTION_INFO& r) {
  MapSceneEvent(f, r);
  if (f["Track"].size() > 1) f("Track", r.Track);
  f("Animals", r.Animals, r.AnimalsNum);
}

void Map(Fields f, DEV_EVENT_RIOTER_DETECTION_INFO& r) { MapSceneEvent(f, r); }

void Map(Fields f, DEV_EVENT_VIDEO_ABNORMAL_DETECTION_INFO& r) {
  MapSceneEvent(f, r);
  f("Type", r.Type,
    "Loss,Frozen,Blind,SceneChange,Dark,Light,Unbalance,Noise,Striation,Blur,Contrast,Motion,Filckering,Color,UnFocus,"
    "OverExposure,DramaticChange,SnowNoise,NoVideoData");
  if (!f.has("Type")) r.Type = 255;
  else if (!std::strcmp(f["Type"].asText(), "Cover")) r.Type = 2;
}

void Map(Fields f, DEV_EVENT_PARKING_DETECTION_INFO& r) {
  MapSceneEvent(f, r);
  f("CustomParkNo", r.CustomParkNo);
  f.all("Position", r.Position);
  f("BoatObjects", r.BoatObjects, r.BoatObjectsNum);
}

extern const Rows<EventType> WatchedRegionEvents = {
    {5, TypeOf<DEV_EVENT_LEFT_DETECTION_INFO>},
    {7, TypeOf<DEV_EVENT_WANDER_INFO>},
    {9, TypeOf<DEV_EVENT_MOVE_DETECTION_INFO>},
    {11, TypeOf<DEV_EVENT_RIOTER_DETECTION_INFO>},
    {19, TypeOf<DEV_EVENT_VIDEO_ABNORMAL_DETECTION_INFO>},
    {278, TypeOf<DEV_EVENT_PARKING_DETECTION_INFO>},
};

}  // namespace Quorin
