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

void Map(Fields f, FaceStrangerMode& r) { MapFaces(f, r); }
void Map(Fields f, FaceLinkGroup& r) { MapFaceGroup(f, r); }

void Map(Fields f, FaceAnalysisRule& r) { MapFaceAnalysis(MapRuleCommon(f, r), r); }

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
