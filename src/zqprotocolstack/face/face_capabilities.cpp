#include "zqprotocolstack/face/face_capabilities.h"

namespace Quorin {

void Map(Fields f, NET_FACERECOGNITION_CAPS& r) {
  f("multiFind", r.MultiFind);
  f("maxFaceType", r.MaxFaceType);
  MapCommonFaceCaps(f, r);
  f("SupportIDFromServer", r.SupportIDFromServer);
  f("SupportSMDPicSearchMask", r.SupportSMDPicSearchMask);
  f("SupportRealUTC", r.SupportRealUTC);
  f("detectMethod", r.DetectMethod);
  f("SupportLiftControlTypes", r.LiftControlTypes, r.LiftControlTypeCount, ",Local485,Network");
}

template <class Threshold> static void MapThreshold(Fields f, Threshold& r) {
  f("RegMinQuality", r.RegMinQuality);
  f("MinFaceSize", r.MinFaceSize);
  f("Confidence", r.Confidence);
  f("AlignScore", r.AlignScore);
  f("Roll", r.Roll);
  f("Pitch", r.Pitch);
  f("Yaw", r.Yaw);
}
void Map(Fields f, NET_FACE_QUALITY_THRESHOLD& r) { MapThreshold(f, r); }
void Map(Fields f, NET_IN_FACE_QUALITY_THRESHOLD& r) {
  f("Channel", r.Channel);
  MapThreshold(f, r);
}
void Map(Fields f, FaceQualityChannel& r) { f("Channel", r.Channel); }

}  // namespace Quorin
