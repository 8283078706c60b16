#include "zqprotocolstack/face/face_flow.h"

#include <algorithm>

namespace Quorin {

void Map(Fields f, NET_IN_START_FIND_FACE_FLOW_STAT& r) {
  const Fields condition = f["condition"];
  condition("StartTime", r.StartTime);
  condition("EndTime", r.EndTime);
  condition("Granularity", r.Granularity, ",Hour,Day,Month,Year");
  condition["Persion"]("Sex", r.Sex, ",Male,Female");
  condition["Persion"].all("Age", r.Age);
  condition("Channel", r.Channel);
  condition.orEmptyList("PresetID", r.PresetID, r.PresetIDNum);
}

static void Map(Fields f, NET_FACE_FLOW_STAT_INFO& r) {
  f("Channel", r.Channel);
  f("PresetID", r.PresetID, r.PresetIDNum);
  f("StartTime", r.StartTime);
  f("EndTime", r.EndTime);
  f("RepeatCount", r.RepeatCount);
  f("FaceDetectCount", r.FaceDetectCount);
  f("FaceAnalysisCount", r.FaceAnalysisCount);
}

void Map(Fields f, NET_OUT_DO_FIND_FACE_FLOW_STAT& r) {
  f("info", r.info, r.infoNum);
  r.infoNum = std::min(r.infoNum, f["found"].asUInt());
}

void Map(Fields f, NET_IN_DO_FIND_FACE_FLOW_STAT& r) {
  f("token", r.token);
  f("beginNumber", r.beginNumber);
  f("count", r.count);
}

}  // namespace Quorin
