// Records for a request that lists the objects from which a device can extract features and attributes, for each
// channel and scene. The library has no request classes for these records; applications define their own classes
// (zqprotocolstack/request.h).
#pragma once
#include "zqprotocolstack/request.h"

namespace Quorin {

struct NET_IN_GET_CHANNEL_SCENE_CAPS {
  uint32_t dwSize;
  int32_t channelsNum;
  uint32_t channels[1024];
};
void Map(Fields f, NET_IN_GET_CHANNEL_SCENE_CAPS& r);

struct NET_OBJECT_EXTRACT_CAPS {
  Bool Present, FeatureExtract, AttributeExtract;
  uint8_t Reserved[32];
};
struct NET_SCENE_EXTRACT_CAPS {
  int32_t Type;  // code of SceneClassNames
  Bool ObjectDetect, FeatureExtract, AttributeExtract;
  NET_OBJECT_EXTRACT_CAPS HumanTrait, Vehicle, NonMotor;
  uint8_t Reserved[372];
};
static_assert(sizeof(NET_SCENE_EXTRACT_CAPS) == 520);
struct NET_CHANNEL_SCENE_CAPS {
  int32_t channel, ScenesNum;
  NET_SCENE_EXTRACT_CAPS Scenes[32];
  uint8_t Reserved[512];
};
static_assert(sizeof(NET_CHANNEL_SCENE_CAPS) == 17160);
struct NET_OUT_GET_CHANNEL_SCENE_CAPS {
  uint32_t dwSize;
  int32_t infoNum;
  CountOrNone infoRoom;
  NET_CHANNEL_SCENE_CAPS* info;  // the caller's array, with `infoRoom` elements
};
void Map(Fields f, NET_OUT_GET_CHANNEL_SCENE_CAPS& r);

}  // namespace Quorin
