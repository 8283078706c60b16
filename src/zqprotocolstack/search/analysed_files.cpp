#include "zqprotocolstack/search/analysed_files.h"

#include "zqprotocolstack/records/event_type.h"
#include "zqprotocolstack/records/small_objects.h"
#include "zqprotocolstack/search/file_kind.h"

namespace Quorin {

static constexpr Names ActionNames = Names(",Inside,Cross,Appear,Disappear").readUnknownAs(5);
static constexpr Names ObjectNames = ",Unknown,Human,Vehicle,NonMotor";
static constexpr Names AnalysedObjectNames = ObjectTypeNames.readUnknownAs(14);

template <class T> static void MapSoughtFile(Fields f, T& r) {
  f("Channel", r.Channel);
  MapSoughtTimes(f, r);
  MapSoughtType(f, r.Types);
  MapSoughtFlags(f, r);
  f("VideoStream", r.VideoStream, FileStreamNames);
  MapSoughtEvents(f["Events"], r.Events, r.EventsNum);
}

void Map(Fields f, IVSEventFileCondition& r) {
  MapSoughtFile(f, r);
  const Fields filter = f["DB"]["IVS"];
  MapSoughtEvent(filter["Rule"], r.Rule);
  if (r.Action) filter("Action", r.Action, ActionNames);
  filter("ObjectType", r.ObjectType, r.ObjectTypeNum, ObjectNames);
}

bool Map(Fields f, AnalyseObjectFileCondition& r) {
  if (!IsEventCount(r.EventsNum)) return false;
  MapSoughtFile(f, r);
  f["DB"]["AnalyseObject"]("Type", r.Type, AnalysedObjectNames);
  return true;
}

void Map(Fields f, MEDIAFILE_IVS_EVENT_INFO& r) {
  MapFoundFile(f, r, true);
  MapLocalTimes(f, r);
  MapRepeat(f, r.Repeat);
  const Fields summary = f["Summary"]["IVS"], image = summary["ImageInfo"];
  EventTypeCode rule;
  summary("Rule", rule);
  r.Rule = int32_t(rule.value);
  summary("Action", r.Action, ActionNames);
  summary("ObjectType", r.ObjectType, ObjectNames);
  image("Length", r.ImageLength);
  image("FilePath", r.ImagePath);
  summary("Center", r.Center);
}

void Map(Fields f, MEDIAFILE_ANALYSE_OBJECT_INFO& r) {
  MapFoundFile(f, r, true);
  MapLocalTimes(f, r);
  MapRepeat(f, r.Repeat);
  f["Summary"]["AnalyseObject"]("Type", r.ObjectType, AnalysedObjectNames);
}

extern const Rows<FileKind> AnalysedFiles = {
    {0x50008, TypeOf<IVSEventFileCondition>, TypeOf<MEDIAFILE_IVS_EVENT_INFO>,
     FileKind::AllSent | FileKind::NeedsCondition},
    {0x50009, TypeOf<AnalyseObjectFileCondition>, TypeOf<MEDIAFILE_ANALYSE_OBJECT_INFO>,
     FileKind::AllSent | FileKind::NeedsCondition},
};

}  // namespace Quorin
