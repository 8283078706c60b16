#include "zqprotocolstack/search/face_body_files.h"

#include "zqprotocolstack/records/colors.h"
#include "zqprotocolstack/search/file_kind.h"

namespace Quorin {

template <class T> static void MapSoughtPeople(Fields f, T& r) {
  MapSoughtType(f, r.Types);
  f("Channel", r.Channel);
  MapSoughtTimes(f, r);
  f("VideoStream", r.VideoStream, SoughtStreamNames.omitUnnamed());
  MapSoughtFlags(f, r);
  MapSoughtCard(f, r.Flags, r.FlagsNum, r.Card);
  if (r.Order) f("Order", r.Order, ",Ascent,Descent");
}

static void Map(Fields f, FaceAttributeCondition& r) {
  if (r.Sex) f("Sex", r.Sex, SexNames);
  f("Age", r.Age);
  if (r.Glass) f("Glass", r.Glass);
  f.plusOne("Beard", r.Beard);
  f.plusOne("Mask", r.Mask);
  f.plusOne("Emotion", r.Emotion);
  MapTimeWithMs(f["SnapTime"], r.SnapTime);
  if (r.Liveness) f("Liveness", r.Liveness);
}
static void Map(Fields f, HumanAttributeCondition& r) {
  const auto number = [&](Json::Name key, int32_t& value) {
    if (value) f(key, value);
  };
  const auto color = [&](Json::Name key, int32_t& value) {
    if (value) f(key, value, HumanColorNames);
  };
  if (r.Sex) f("Sex", r.Sex, SexNames);
  number("AgeGroup", r.AgeGroup);
  number("CoatType", r.CoatType);
  number("TrousersType", r.TrousersType);
  number("Angle", r.Angle);
  number("UpperPattern", r.UpperPattern);
  color("TrousersColor", r.TrousersColor);
  number("Umbrella", r.Umbrella);
  color("UmbrellaColor", r.UmbrellaColor);
  number("Hold", r.Hold);
  number("TrousersPattern", r.TrousersPattern);
  number("HatType", r.HatType);
  color("HatColor", r.HatColor);
  number("UpperType", r.UpperType);
  color("CoatColor", r.CoatColor);
  number("HairStyle", r.HairStyle);
  color("HairColor", r.HairColor);
  number("ShoesType", r.ShoesType);
  color("ShoesColor", r.ShoesColor);
  number("Bag", r.Bag);
  color("BagColor", r.BagColor);
  number("Mask", r.Mask);
  color("MaskColor", r.MaskColor);
  MapTimeWithMs(f["SnapTime"], r.SnapTime);
}
void Map(Fields f, MEDIAFILE_FACEBODY_DETECT_CONDITION& r) {
  MapSoughtPeople(f, r);
  const Fields filter = f["DB"]["FaceBodyDetectRecordFilter"];
  filter.all("AgeRange", r.AgeRange);
  filter("FaceAttributes", r.FaceAttributes);
  filter("HumanAttributes", r.HumanAttributes);
}

void Map(Fields f, MEDIAFILE_FACEBODY_ANALYSE_CONDITION& r) {
  MapSoughtPeople(f, r);
  const Fields filter = f["DB"]["FaceBodyAnalyseRecordFilter"];
  filter.all("AgeRange", r.AgeRange);
  if (r.Sex) filter("Sex", r.Sex, GenderNames);
  filter("Country", r.Country);
  filter("Province", r.Province);
  filter("City", r.City);
  filter("ID", r.ID);
  if (r.CertificateType) filter("CertificateType", r.CertificateType, ",IC,Passport,Military");
}

template <class T> static bool MapFaceBody(Fields f, T& r) {
  MapFoundFile(f, r, f.context().as<PageContext>().cut);
  MapLocalTimes(f, r);
  if (CutToWindow(f, r.StartTime, r.EndTime) && r.Type != 1 && IsNothingLeft(r.StartTime, r.EndTime)) return false;
  const Fields value = f["SummaryNew"]["Value"];
  value("FaceAttributes", r.FaceAttributes);
  value("HumanAttributes", r.HumanAttributes);
  value("FaceImage", r.FaceImage);
  value("BodyImage", r.BodyImage);
  value("SceneImage", r.SceneImage);
  return true;
}
bool Map(Fields f, MEDIAFILE_FACEBODY_DETECT_INFO& r) { return MapFaceBody(f, r); }
bool Map(Fields f, MEDIAFILE_FACEBODY_ANALYSE_INFO& r) {
  f["SummaryNew"]["Value"]("Candidates", r.Candidates, r.CandidatesNum);
  return MapFaceBody(f, r);
}

extern const Rows<FileKind> FaceBodyFiles = {
    {0x5000f, TypeOf<MEDIAFILE_FACEBODY_DETECT_CONDITION>, TypeOf<MEDIAFILE_FACEBODY_DETECT_INFO>,
     FileKind::AllSent | FileKind::NeedsCondition},
    {0x50010, TypeOf<MEDIAFILE_FACEBODY_ANALYSE_CONDITION>, TypeOf<MEDIAFILE_FACEBODY_ANALYSE_INFO>,
     FileKind::AllSent | FileKind::NeedsCondition},
};

}  // namespace Quorin
