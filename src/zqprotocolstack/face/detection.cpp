#include "zqprotocolstack/face/detection.h"

#include <algorithm>

namespace Quorin {

template <class Picture> static void MapPlace(Fields f, Picture& r) {
  f("Offset", r.Offset);
  f("Length", r.Length);
  if constexpr (requires { r.Width; }) {
    f("Width", r.Width);
    f("Height", r.Height);
  }
}

void Map(Fields f, DetectedFace& r) {
  MapPlace(f, r);
  if (f.reading()) f("Point", r.stuPoint);
}

static void Map(Fields f, DetectFacePicture& r) {
  f("BigID", r.BigID);
  MapPlace(f, r);
  f("Region", r.Region, r.RegionNum);
}
static void Map(Fields f, NET_DETECT_FACE_IMAGE_EX& r) {
  Map(f, static_cast<DetectFacePicture&>(r));
  if (r.Data) f("Data", r.Data);
  f("Path", r.Path);
  f("RequestID", r.RequestID);
  if (r.CoordinateType) f("CoordinateType", r.CoordinateType);
  if (r.ObjectType) f("ObjectType", r.ObjectType);
  f("TargetType", r.TargetType);
  f("ProcessType", r.ProcessType, r.ProcessTypeNum);
}
void Map(Fields f, NET_IN_DETECT_MULTI_FACE& r) {
  f("imageinfo", r.imageinfo, r.imageinfoNum);
  if (r.HasImageInfoEx) f("imageinfo", r.imageinfoEx, r.imageinfoExNum);
  f("token", r.token);
  if (r.DetectObjType != -1) f("DetectObjType", r.DetectObjType);
}

template <class In> static void MapTokens(Fields f, In& r) {
  CountOrNone count = {r.tokensNum};
  f("tokens", r.tokens, count);
  if (!r.tokensNum) f["tokens"][0].store(0);
}
void Map(Fields f, NET_IN_ATTACH_DETECT_FACE_STATE& r) { MapTokens(f, r); }
void Map(Fields f, DetachDetectFaceState& r) {
  f("proc", r.proc);
  MapTokens(f, r);
}
void CDetachDetectMultiFaceState::SetTokens(const uint32_t* tokens, int32_t count) {
  if (!tokens) return;
  m_stuIn.tokensNum = std::min(count, 10);
  for (int32_t i = 0; i < m_stuIn.tokensNum; ++i) m_stuIn.tokens[i] = tokens[i];
}

static int32_t Count(Fields list, uint32_t capacity) {
  return list.isArray() ? int32_t(std::min(list.size(), capacity)) : 0;
}

// The data of a small picture is in several arrays, in each at the same index.
template <class State> static void MapState(Fields f, State& r) {
  f("Progress", r.Progress);
  const Fields current = f["CurrentCount"], types = current["ObjectTypes"];
  current("BigPicID", r.BigPicID);
  current.inRange("errCode", r.errCode, 0, 2, -1);
  r.SmallPicNum = Count(current["SmallPicIDs"], 32);
  for (int i = 0; i < r.SmallPicNum; ++i) {
    NET_DETECT_FACE_SMALL_PIC& picture = r.SmallPics[i];
    picture.SmallPicID = current["SmallPicIDs"][i].asInt();
    current["SmallPos"][i]("rect", picture.SmallPos);
    picture.ObjectType = types[i].isNull() ? 0 : types[i].asIntIn(0, 4, -1);
  }
}

static void MapFeature(Fields f, int i, NET_DETECT_FACE_FEATURE& r) {
  const auto map = [&](const char* key, auto& field) {
    if (const Fields element = f[key][i]; !element.isNull()) Map(element, field);
  };
  map("Feature", r.Feature);
  r.FeatureLength = r.Feature ? uint32_t(std::strlen(r.Feature)) : 0;
  map("FeatureID", r.FeatureID);
  map("Face", r.Face);
  map("Human", r.Human);
  map("NonMotor", r.NonMotor);
  map("AlgorithmVersion", r.AlgorithmVersion);
  map("Vendor", r.Vendor);
  if (const Fields type = f["ObjectTypes"][i]; !type.isNull()) r.ObjectType = type.asIntIn(0, 4, -1);
  Rect rect = {};
  f["SmallPos"][i]("rect", rect);
  r.rect[0] = int16_t(rect.left);
  r.rect[1] = int16_t(rect.top);
  r.rect[2] = int16_t(rect.right);
  r.rect[3] = int16_t(rect.bottom);
  map("TrafficCar", r.TrafficCar);
}

static void Map(Fields f, NET_DETECT_FACE_STATE_EX::Place& r) { MapPlace(f, r); }

static void Map(Fields f, NET_DETECT_FACE_STATE_EX& r) {
  MapState(f, r);
  const Fields current = f["CurrentCount"];
  current("RequestID", r.RequestID);
  r.FeatureNum = 0;
  for (const char* key : {"FeatureID", "Feature", "AlgorithmVersion", "Vendor", "SmallPos", "TrafficCar"}) {
    if (!current.has(key)) continue;
    r.FeatureNum = Count(current[key], 32);
    break;
  }
  for (int i = 0; i < r.FeatureNum; ++i) MapFeature(current, i, r.Features[i]);
  current("ImageInfo", r.ImageInfo, r.ImageInfoNum);
  f("token", r.token);
}

void Map(Fields f, DetectFaceNotice& r) {
  MapState(f["state"], r.State);
  Map(f["state"], r.StateEx);
}

}  // namespace Quorin
