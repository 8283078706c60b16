#include "config/rules/face_analysis.h"

namespace Quorin {

void Map(Fields f, FaceBeautification& r) {
  f("Enable", r.Enable);
  f("BeautyLevel", r.BeautyLevel);
  f("ModelType", r.ModelType);
  f("EeLevel", r.EeLevel);
  f("BlackEdge", r.BlackEdge);
  f("WhiteEdge", r.WhiteEdge);
  f("Brightness", r.Brightness);
  f("Saturation", r.Saturation);
}

template <class Faces> static void MapFaces(Fields f, Faces& r) {
  f("Enable", r.Enable);
  f("Color", r.Color);
  f("ShowTitle", r.ShowTitle);
  f("ShowPlate", r.ShowPlate);
  f.ifPresent("EventHandler", r.EventHandler);
}
void Map(Fields f, FaceStrangerMode& r) { MapFaces(f, r); }
void Map(Fields f, FaceLinkGroup& r) {
  MapFaces(f, r);
  f("GroupID", r.GroupID);
  f("Similarity", r.Similarity);
}

void Map(Fields f, FaceAnalysisRule& r) {
  const Fields config = MapRuleCommon(f, r);
  config("DetectRegion", r.DetectRegion, r.DetectRegionNum);
  config("Sensitivity", r.Sensitivity);
  config("LinkGroup", r.LinkGroup, r.LinkGroupNum);
  config("StrangerMode", r.StrangerMode);
  config("SizeFilter", r.SizeFilter, r.HasSizeFilter);
  config("FeatureEnable", r.FeatureEnable);
  config("FeatureList", r.FeatureList, r.FeatureListNum, FaceFeatureNames);
  if (f.reading()) config("FeatureFilter", r.FeatureFilter);
  else config["FeatureFilter"].store(r.FeatureFilter.value == 1 && r.FeatureEnable.value == 1);
  config("MinQuality", r.MinQuality);
  config("FaceBeautification", r.FaceBeautification);
}

void Map(Fields f, FaceCompareRule& r) {
  MapRuleCommon(f, r);
  f["Config"]("LinkGroup", r.LinkGroup, r.LinkGroupNum);
  f["Config"]("StrangerMode", r.StrangerMode);
}

extern const Rows<RuleType> FaceAnalysisRules = {
    {535, TypeOf<FaceAnalysisRule>},
    {580, TypeOf<FaceCompareRule>},
};

}  // namespace Quorin
