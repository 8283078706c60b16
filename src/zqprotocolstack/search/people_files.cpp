/*
 * Writes the conditions of two searches, for people by their looks and for bicycles and the like
 * with their riders, and reads the files that were found. Both conditions start with the same
 * channels, times and events, then put their own criteria into a filter below "DB". Criteria for
 * which 0 is a real value have a separate flag or a range check to leave them out; for others, 0
 * itself means that they aren't written. Files are read in two steps: first what files have in
 * common, then the details from the matching entry of SummaryNew.
 */
#include "zqprotocolstack/search/people_files.h"

#include <algorithm>

#include "zqprotocolstack/records/colors.h"
#include "zqprotocolstack/records/face.h"
#include "zqprotocolstack/records/person.h"
#include "zqprotocolstack/search/file_kind.h"

namespace Quorin {

// Writes the channels, the period and the events. If the condition has no events, `defaultEvent` is written.
template <class T> static void MapChannelsTimesAndEvents(Fields f, T& r, const char* defaultEvent) {
  MapSoughtChannels(f, r);
  MapSoughtTimes(f, r);
  if (uint32_t(r.EventsNum)) MapSoughtEvents(f["Events"], r.Events, r.EventsNum);
  else f["Events"][0].store(defaultEvent);
}

// Skips zeros and closes the gaps, as n counts only the colors that are written: 3, 0, 5 become
// elements 0 and 1.
static void MapSoughtColors(Fields f, const int32_t (&colors)[4], uint32_t count) {
  int n = 0;
  for (uint32_t i = 0; i < std::min(count, 4u); ++i) {
    int32_t color = colors[i];
    if (color) f[n++].name(color, HumanColorNames);
  }
}
// Unlike MapSoughtColors, this keeps the positions. With `last` 2, the types 7 and 1 leave element
// 0 unset and store 1 as element 1.
static void MapSoughtTypes(Fields f, const int32_t (&types)[2], uint32_t count, int32_t last) {
  for (uint32_t i = 0; i < std::min(count, 2u); ++i)
    if (types[i] >= 0 && types[i] <= last) f[int(i)].store(types[i]);
}
void Map(Fields f, MEDIAFILE_HUMAN_TRAIT_CONDITION& r) {
  MapChannelsTimesAndEvents(f, r, "HumanTrait");
  f["Types"][0].store("jpg");
  const Fields human = f["DB"]["HumanTraitRecordFilter"]["HumanAttributes"];
  const auto upTo = [](Fields f, int32_t number, int32_t last) {
    if (number >= 0 && number <= last) f.store(number);
  };
  MapSoughtColors(human["CoatColor"], r.CoatColor, r.CoatColorNum);
  MapSoughtColors(human["TrousersColor"], r.TrousersColor, r.TrousersColorNum);
  MapSoughtTypes(human["CoatType"], r.CoatType, r.CoatTypeNum, 2);
  MapSoughtTypes(human["TrousersType"], r.TrousersType, r.TrousersTypeNum, 3);
  // 0 is a valid answer here and is written, so the flag is needed to leave HasHat out. A number
  // outside 0 to 2 is left out as well, whatever the flag says.
  if (!r.WithoutHasHat) upTo(human["HasHat"], r.HasHat, 2);
  if (!r.WithoutHasBag) upTo(human["HasBag"], r.HasBag, 2);
  if (r.Sex) human("Sex", r.Sex, GenderNames);
  if (!r.WithoutAge) human.all("Age", r.Age);
  if (r.HairStyle) human("HairStyle", r.HairStyle);
  // HasUmbrella and Cap have no flag. A caller who doesn't want them has to set a number out of
  // range, such as -1, because 0 is written.
  upTo(human["HasUmbrella"], r.HasUmbrella, 2);
  upTo(human["Cap"], r.Cap, 3);
}

static void Map(Fields f, HumanTraitHumanAttributes& r) {
  f("CoatColor", r.CoatColor, HumanColorNames);
  f("TrousersColor", r.TrousersColor, HumanColorNames);
  f.upTo("CoatType", r.CoatType, 2);
  f.upTo("TrousersType", r.TrousersType, 3);
  f.upTo("HasHat", r.HasHat, 2);
  f.upTo("HasBag", r.HasBag, 2);
  f("Sex", r.Sex, GenderNames);
  // Second try with the other list of names, if the first one left Sex at 0. A match in
  // GenderNames is therefore kept.
  if (!r.Sex) f("Sex", r.Sex, SexNames);
  f("Age", r.Age);
  f("HairStyle", r.HairStyle);
  f("HasUmbrella", r.HasUmbrella);
  f("Bag", r.Bag);
  f("Cap", r.Cap);
}
static void Map(Fields f, HumanTraitFaceAttributes& r) {
  f("Sex", r.Sex, SexNames);
  f("Age", r.Age);
  f.plusOne("Mask", r.Mask);
  f.plusOne("Beard", r.Beard);
  f("Glass", r.Glass);
  f("Emotion", r.Emotion, FaceEmotionNames);
}
void Map(Fields f, MEDIAFILE_HUMAN_TRAIT_INFO& r) {
  MapFoundFile(f, r);
  MapLocalTimes(f, r);
  // The key differs from that of the filter in the condition, "HumanTraitRecordFilter", so the two
  // can't share a constant.
  const Fields value = SummaryOf(f["SummaryNew"], "HumanTraitRecord");
  value("HumanAttributes", r.HumanAttributes);
  value("FaceAttributes", r.FaceAttributes);
  value("FacePath", r.FacePath);
  value("FaceScenePath", r.FaceScenePath);
  value("HumanPath", r.HumanPath);
  value("HumanSceneImage", r.HumanSceneImage);
  value("FaceImageLength", r.FaceImageLength);
  value("FaceSceneImageLength", r.FaceSceneImageLength);
  value("HumanImageLength", r.HumanImageLength);
  value("HumanSceneImageLength", r.HumanSceneImageLength);
  value("FaceCenter", r.FaceCenter);
  value("HumanCenter", r.HumanCenter);
}

void Map(Fields f, MEDIAFILE_NONMOTOR_CONDITION& r) {
  MapChannelsTimesAndEvents(f, r, "*");
  const Fields filter = f["DB"]["NonMotorRecordFilter"];
  // Both forms use the member NumOfCycling: a single number, or an array of two if the flag turns
  // the number off. The range 1, 3 is written, but 0, 3 isn't, as both ends must be set.
  if (!r.WithoutNumOfCycling) filter("NumOfCycling", r.NumOfCycling);
  else if (r.CyclingRange[0] && r.CyclingRange[1]) filter.all("NumOfCycling", r.CyclingRange);
  // Depends on its own flag only, so the comparison can be written with a range too.
  if (!r.WithoutNumOfCyclingCmp) filter("NumOfCyclingCmp", r.NumOfCyclingCmp, ",equal,less,greater");
  if (r.Color) filter("Color", r.Color, RiderColorNames);
  if (r.Category) filter("Category", r.Category, RiderCategoryNames);
  if (r.Helmet) filter("Helmet", r.Helmet);
  if (!r.WithoutHasHat) filter("HasHat", r.HasHat);
  // The count is made unsigned before it is limited to 16, so even a negative one can't lead past
  // the end of the array. Positions are kept: 0, 5 stores "Black" as element 1.
  for (int i = 0; i < int(std::min(uint32_t(r.UpperBodyColorNum), 16u)); ++i)
    if (r.UpperBodyColor[i]) filter["UpperBodyColor"][i].name(r.UpperBodyColor[i], RiderColorNames);
}

void Map(Fields f, MEDIAFILE_NONMOTOR_INFO& r) {
  MapFoundFile(f, r);
  MapLocalTimes(f, r);
  // Here the summary has the same key as the filter in the condition.
  const Fields value = SummaryOf(f["SummaryNew"], "NonMotorRecordFilter");
  value("NumOfCycling", r.NumOfCycling);
  value("Color", r.Color, RiderColorNames);
  value("Category", r.Category, RiderCategoryNames);
  value("Helmet", r.Helmet);
  value("FaceCenter", r.FaceCenter);
  value["ImageInfo"]("Length", r.ImageLength);
  value["ImageInfo"]("FilePath", r.ImagePath);
}

// Neither row sets options, so a search may go without a condition, and a reply's "found" limits
// how many files are read.
extern const Rows<FileKind> PeopleFiles = {
    {0x5000c, TypeOf<MEDIAFILE_HUMAN_TRAIT_CONDITION>, TypeOf<MEDIAFILE_HUMAN_TRAIT_INFO>},
    {0x5000d, TypeOf<MEDIAFILE_NONMOTOR_CONDITION>, TypeOf<MEDIAFILE_NONMOTOR_INFO>},
};

}  // namespace Quorin
