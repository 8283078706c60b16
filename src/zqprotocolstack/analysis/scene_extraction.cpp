#include "zqprotocolstack/analysis/scene_extraction.h"

#include "zqprotocolstack/events/event.h"

namespace Quorin {

static void Map(Fields f, NET_OBJECT_EXTRACT_CAPS& r) {
  r.Present = true;
  f("FeatureExtract", r.FeatureExtract);
  f("AttributeExtract", r.AttributeExtract);
}
static void Map(Fields f, NET_SCENE_EXTRACT_CAPS& r) {
  f("Type", r.Type, SceneClassNames);
  if (!f.has("ObjectDetect")) return;
  const Fields detect = f["ObjectDetect"];
  r.ObjectDetect = true;
  detect("FeatureExtract", r.FeatureExtract);
  detect("AttributeExtract", r.AttributeExtract);
  detect.ifPresent("HumanTrait", r.HumanTrait);
  detect.ifPresent("Vehicle", r.Vehicle);
  detect.ifPresent("NonMotor", r.NonMotor);
}
static void Map(Fields f, NET_CHANNEL_SCENE_CAPS& r) {
  f("channel", r.channel);
  f("Scenes", r.Scenes, r.ScenesNum);
}

void Map(Fields f, NET_IN_GET_CHANNEL_SCENE_CAPS& r) { f("channels", r.channels, r.channelsNum); }

void Map(Fields f, NET_OUT_GET_CHANNEL_SCENE_CAPS& r) { f.callersArray("info", r.info, r.infoRoom, r.infoNum); }

}  // namespace Quorin
