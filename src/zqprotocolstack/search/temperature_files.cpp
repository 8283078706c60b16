#include "zqprotocolstack/search/temperature_files.h"

#include "Texts/dictionary_names.h"
#include "zqprotocolstack/records/event_type.h"
#include "zqprotocolstack/search/file_kind.h"
#include "zqprotocolstack/search/smd_data_finder.h"

namespace Quorin {

void Map(Fields f, SnapshotWithMarkCondition& r) { MapSoughtTimes(f, r); }
void Map(Fields f, MEDIAFILE_SNAPSHORT_WITH_MARK_INFO& r) {
  MapFoundFile(f, r);
  SummaryOf(f["SummaryNew"], "SnapshotWithMarkFilter")("Position", r.Position);
}

void Map(Fields f, AnatomyTempCondition& r) {
  f("Channel", r.Channel);
  MapSoughtTimes(f, r);
  f["Events"][0].store("AnatomyTempDetect");
  const Fields filter = f["DB"]["AnatomyTempDetectFilter"];
  if (r.TempType != -1) filter("TempType", r.TempType);
  filter("Temperature", r.Temperature);
  filter["Person"].create();
  filter["Person"].unlessEmpty("Name", r.Name);
}

static void Map(Fields f, TempRecognitionCandidate& r) {
  f("Similarity", r.Similarity);
  f("Person", r.Person);
}
static void Map(Fields f, TempFaceRecognitionInfo& r) {
  f("IsGlobalScene", r.IsGlobalScene);
  f("ImageInfo", r.ImageInfo);
  f("Candidates", r.Candidates, r.CandidatesNum);
  if (!f.has("Object")) return;
  const Fields object = f["Object"];
  object["Image"]("Height", r.Object.Height);
  object["Image"]("FilePath", r.Object.FilePath);
  MapFoundFace(object, r.Object, 2);
  object("Attractive", r.Object.Attractive, -1);
}
void Map(Fields f, MEDIAFILE_ANATOMY_TEMP_INFO& r) {
  MapFoundFile(f, r, true);
  f("EventTime", r.EventTime);
  f("PicIndex", r.PicIndex);
  const Fields value = f["SummaryNew"][0]["Value"];
  value.upTo("TempType", r.TempType, 3);
  value("Temperature", r.Temperature);
  EventTypeCode subType;
  value("SubType", subType);
  r.SubType = int32_t(subType.value);
  if (subType.value == EventCode("FaceDetection")) MapFoundFace(value, r.Face, 4);
  if (subType.value == EventCode("FaceRecognition")) Map(value, r.Recognition);
  f("ObjectUrl", r.ObjectUrl, r.ObjectUrlNum);
  Map(f["ObjectUrl"][1], r.SecondObjectUrl);
}

void Map(Fields f, SMDRecordCondition& r) {
  f("Channel", r.Channel);
  MapSoughtTimes(f, r);
  f("VideoStream", r.VideoStream, SoughtStreamNames);
  if (r.SmdTypeNum) f["DB"]["SMDRecordFilter"]("SmdType", r.SmdType, r.SmdTypeNum, SmdTypeNames);
}
void Map(Fields f, MEDIAFILE_SMD_RECORD_FILE_INFO& r) {
  MapFoundPicture(f, r, true);
  f["Summary"]["SMDRecordFilter"]("SmdType", r.SmdType, SmdTypeNames);
}

extern const Rows<FileKind> TemperatureFiles = {
    {0x50012, TypeOf<SnapshotWithMarkCondition>, TypeOf<MEDIAFILE_SNAPSHORT_WITH_MARK_INFO>},
    {0x50013, TypeOf<AnatomyTempCondition>, TypeOf<MEDIAFILE_ANATOMY_TEMP_INFO>},
    {0x5001b, TypeOf<SMDRecordCondition>, TypeOf<MEDIAFILE_SMD_RECORD_FILE_INFO>},
};

}  // namespace Quorin
