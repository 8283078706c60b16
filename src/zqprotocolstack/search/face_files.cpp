#include "zqprotocolstack/search/face_files.h"

#include <algorithm>

#include "zqprotocolstack/search/file_kind.h"

namespace Quorin {

void Map(Fields f, MEDIAFILE_IMAGE_PATH& r) {
  f("Length", r.Length);
  f("FilePath", r.FilePath);
}

void Map(Fields f, MEDIAFILE_FACE_RECOGNITION_CONDITION& r) {
  MapSoughtChannels(f, r);
  MapSoughtType(f, r.Types);
  MapSoughtTimes(f, r);
  const Fields filter = f["DB"]["FaceRecognitionRecordFilter"];
  filter("MachineAddress", r.MachineAddress);
  filter("AlarmType", r.AlarmType, Names("All,BlackList,WhiteList").from(1).omitUnnamed());
  if (r.TimeMode == 0) MapLocalTimes(filter, r);
  if (r.HasPerson) filter("Person", r.Person);
  if (r.HasPersonEx) filter("Person", r.PersonEx);
  filter("GroupID", r.GroupID, r.GroupIDNum);
  if (r.HasSimilaryRange) filter.all("SimilaryRange", r.SimilaryRange);
}

void MapFileGlasses(Fields f, int32_t& glasses, int32_t last) {
  const int32_t sent = f.asInt();
  if (sent < 0 || sent > last) glasses = 0;
  else if (sent == 1 || sent == 2) glasses = 3 - sent;
  else glasses = sent;
}
static void MapAngle(Fields f, int32_t (&angle)[3]) {
  for (int i = 0; i < 3; ++i) angle[i] = f.isArray() && !f.isNull() ? f[i].asInt() : 999;
}

static void Map(Fields f, CandidateImages& r) { f.list(r.Image, r.ImageNum); }
void Map(Fields f, MEDIAFILE_FACE_RECOGNITION_RECORD& r) {
  f("StartTime", r.StartTime);
  r.HasRealUTC = MapRealTimes(f, r.StartTimeRealUTC, r.EndTimeRealUTC);
  f("Channel", r.Channel);
  f("FilePath", r.Paths.FilePath);
  f("ObjectUrl", r.Paths.ObjectUrls, r.Paths.ObjectUrlsNum);
  f["SummaryNew"][0]("RecNo", r.RecNo);

  const Fields value = SummaryOf(f["SummaryNew"][0], "FaceRecognitionRecord");
  value("MachineAddress", r.MachineAddress);
  value("IsGlobalScene", r.IsGlobalScene);
  value("ImageInfo", r.ImageInfo);
  value("Center", r.Center);
  if (value.has("Object")) {
    const Fields object = value["Object"], image = object["Image"];
    Map(object, r.Object);
    object("Image", r.ObjectImage);
    image("Length", r.Length);
    image("Width", r.Width);
    image("Height", r.Height);
    image("FilePath", r.FilePath);
    MapFoundFace(object, r, 2);
    MapAngle(object["Angle"], r.Angle);
    object("FaceQuality", r.FaceQuality);
    object("MaxTemp", r.MaxTemp);
    object("IsOverTemp", r.IsOverTemp);
    object("IsUnderTemp", r.IsUnderTemp);
    object.upTo("TempUnit", r.TempUnit, 2);
  }

  const Fields candidates = value["Candidates"];
  r.CandidatesNum = r.CandidatesExNum = candidates.isArray() ? int32_t(std::min(candidates.size(), 50u)) : 0;
  for (int i = 0; i < r.CandidatesNum; ++i) {
    AllocateTexts(f, r.Candidates[i].stPersonInfo);
    Map(candidates[i], r.Candidates[i]);
    Map(candidates[i], r.CandidatesEx[i]);
    candidates[i]["Person"]("Image", r.CandidatesImages[i]);
  }
}

void Map(Fields f, MEDIAFILE_FACE_DETECTION_CONDITION& r) {
  MapSoughtChannels(f, r);
  MapSoughtTimes(f, r);
  f["Types"][0].store("jpg");
  f["Events"][0].store("FaceDetection");
  const Fields filter = f["DB"]["FaceDetectionRecord Filter"];
  filter("ImageType", r.ImageType, Names("GlobalSence,Small").from(1).omitUnnamed());
  if (r.HasObject) {
    const DateTimeEx& t = r.Object.TimeStamp;
    filter("ObjectID", r.Object.ObjectID);
    filter("Sequence", r.Object.Sequence);
    filter["TimeStamp"]["UTC"].store(DateTimeToUtcSeconds({t.Year, t.Month, t.Day, t.Hour, t.Minute, t.Second}));
    filter["TimeStamp"]["UTCMS"].store(uint32_t(t.Millisecond));
  }
  if (r.Sex) filter("Sex", r.Sex, SexNames);
  if (r.HasAge) filter.all("Age", r.Age);
  for (int i = 0; i < int(std::min(r.EmotionNum, 32u)); ++i) {
    if (r.Emotion[i]) filter["Emotion"][i].name(r.Emotion[i], FaceEmotionNames);
    else filter["Emotion"][i].store("*");
  }
  if (!r.WithoutGlasses) filter["Glasses"].store(r.Glasses == 1 || r.Glasses == 2 ? 3 - r.Glasses : r.Glasses);
  filter.plusOne("Mask", r.Mask);
  filter.plusOne("Beard", r.Beard);
  filter("IsStranger", r.IsStranger);
}

static void MapFaceTime(Fields f, DateTimeEx& t) {
  t = UtcSecondsToDateTime(f["UTC"].asUInt());
  f("UTCMS", t.Millisecond);
}
void Map(Fields f, MEDIAFILE_FACE_DETECTION_RECORD& r) {
  MapFoundFile(f, r, true);
  MapLocalTimes(f, r);
  f("Repeat", r.Repeat);
  f("PicIndex", r.PicIndex);
  int32_t pictureType = f["PictureType"].asInt();
  f["Flags"][0].name(pictureType, AnyCase("Mosaic,Cutout").from(1).ignoreUnknown());
  r.PictureType = uint8_t(pictureType);
  Map(f["ObjectUrl"][0], r.ObjectUrl);
  f("Center", r.Center);

  const Fields value = SummaryOf(f["SummaryNew"][0], "FaceDetectionRecord");
  value("ImageType", r.ImageType, AnyCase("GlobalSence,Small").from(1));
  if (r.ImageType == 2) {
    value["ImageInfo"]("Length", r.ImageLength);
    value["ImageInfo"]("FilePath", r.ImagePath);
  }
  value("ObjectID", r.ObjectID);
  value("Sequence", r.Sequence, r.SequenceNum);
  const Fields times = value["TimeStamp"];
  r.TimeStampNum = times.isArray() ? std::min(times.size(), 2u) : 0;
  for (uint32_t i = 0; i < r.TimeStampNum; ++i) MapFaceTime(times[int(i)], r.TimeStamp[i]);
  MapFoundFace(value, r, 2);
  for (int32_t* state : {&r.Eye, &r.Mouth, &r.Mask, &r.Beard})
    if (!*state) *state = 1;
  value("IsStranger", r.IsStranger);
  MapAngle(value["Angle"], r.Angle);
  value("FaceQuality", r.FaceQuality);
}

extern const Rows<FileKind> FaceFiles = {
    {0x50006, TypeOf<MEDIAFILE_FACE_RECOGNITION_CONDITION>, TypeOf<MEDIAFILE_FACE_RECOGNITION_RECORD>},
    {0x50007, TypeOf<MEDIAFILE_FACE_DETECTION_CONDITION>, TypeOf<MEDIAFILE_FACE_DETECTION_RECORD>},
};

}  // namespace Quorin
