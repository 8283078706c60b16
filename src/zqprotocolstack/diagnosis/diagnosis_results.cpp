#include "zqprotocolstack/diagnosis/diagnosis_results.h"

#include <algorithm>
#include <cstdio>

#include "Texts/device_names.h"
#include "Utils/text.h"
#include "Utils/text_search.h"

namespace Quorin {

// Reads into the caller's buffer. If pBuffer is null and the context has an arena, allocates a buffer for the string,
// with at most 260 bytes.
static void Map(Fields f, NET_DIAGNOSIS_TEXT_BUFFER& r) {
  if (f.context().arena && !r.pBuffer) {
    const uint32_t length = uint32_t(std::min(std::strlen(f.asText()) + 1, size_t(260)));
    r.pBuffer = static_cast<char*>(f.allocate(length));
    r.dwBufferLen = r.pBuffer ? length : 0;
  }
  if (r.pBuffer) MapText(f, r.pBuffer, r.dwBufferLen);
}

static void Map(Fields f, NET_DIAGNOSIS_COMMON_INFO& r) {
  f.preserve(r.Project, r.Task, r.Profile, r.Device);
  f("Channel", r.Channel);
  f("Project", r.Project);
  f("Task", r.Task);
  f("Profile", r.Profile);
  f("Device", r.Device);
  f("StartTime", r.StartTime);
  f("EndTime", r.EndTime);
  f("VideoChannel", r.VideoChannel);
  f("VideoStream", r.VideoStream, StreamTypeNames);
  r.ResultType = TourModeNameToCode(f["ResultType"].asText());
  r.CollectivityState = IsSuccessText(f["CollectivityState"].asText());
  f("FailedCause", r.FailedCause, VideoLossReasonNames);
  f("FailedCause", r.FailedCauseText);
  if (r.CollectivityState) r.FailedCause = r.FailedCauseText[0] = 0;
  f("ResultAddress", r.ResultAddressShort);
  f("ResultAddress", r.ResultAddress);
  f.strict("FrameRate", r.FrameRate);
  f.strict("FrameWidth", r.FrameWidth);
  f.strict("FrameHeight", r.FrameHeight);
  f("BackPicAddress", r.BackPicAddress, r.BackPicAddressNum);
  f("StreamStartTime", r.StreamStartTime);
  f("StreamEndTime", r.StreamEndTime);
}

template <class Result> static void MapState(Fields f, Result& r) {
  f("State", r.State, AnyCase(",Normal,Warning,Abnormal"));
  f("Duration", r.Duration);
  f("PicUrl", r.PicUrl);
}
static void Map(Fields f, NET_DIAGNOSIS_DETECTION_RESULT& r) {
  f("Value", r.Value);
  MapState(f, r);
}
static void Map(Fields f, NET_DIAGNOSIS_STATE_RESULT& r) { MapState(f, r); }
static void Map(Fields f, NET_DIAGNOSIS_STREAM_RESULT& r) {
  f("Signal", r.Signal);
  f("Stream", r.Stream);
  f("IFrame", r.IFrame);
}
static void Map(Fields f, NET_DIAGNOSIS_PTZ_MOVING_RESULT& r) {
  constexpr Names MovingNames = ",Normal,NotObey,NotMove,NotDetect";
  f("Up", r.Up, MovingNames);
  f("Down", r.Down, MovingNames);
  f("Left", r.Left, MovingNames);
  f("Right", r.Right, MovingNames);
  f("ZoomWide", r.ZoomWide, MovingNames);
  f("ZoomTele", r.ZoomTele, MovingNames);
}
static void Map(Fields f, NET_DIAGNOSIS_ALGORITHM_TYPE_RESULT& r) {
  f("FaceAlgorithm", r.FaceAlgorithm);
  f("FaceAlgorithmValue", r.FaceAlgorithmValue);
  f("HumanBodyAlgorithm", r.HumanBodyAlgorithm);
  f("HumanBodyAlgorithmValue", r.HumanBodyAlgorithmValue);
  f("VehicleAlgorithm", r.VehicleAlgorithm);
  f("VehicleAlgorithmValue", r.VehicleAlgorithmValue);
  f("PlateNumAlgorithm", r.PlateNumAlgorithm);
  f("PlateNumAlgorithmValue", r.PlateNumAlgorithmValue);
}

namespace {
struct Check {
  const char* name;
  const RecordType* record;
};
}  // namespace
static const Check Checks[] = {
    {"VideoDitherDetection", &TypeOf<NET_DIAGNOSIS_DETECTION_RESULT>},
    {"VideoStriationDetection", &TypeOf<NET_DIAGNOSIS_DETECTION_RESULT>},
    {"VideoLossDetection", &TypeOf<NET_DIAGNOSIS_STATE_RESULT>},
    {"VideoCoverDetection", &TypeOf<NET_DIAGNOSIS_DETECTION_RESULT>},
    {"VideoFrozenDetection", &TypeOf<NET_DIAGNOSIS_STATE_RESULT>},
    {"VideoBrightnessDetection", &TypeOf<NET_DIAGNOSIS_DETECTION_RESULT>},
    {"VideoContrastDetection", &TypeOf<NET_DIAGNOSIS_DETECTION_RESULT>},
    {"VideoUnbalanceDetection", &TypeOf<NET_DIAGNOSIS_DETECTION_RESULT>},
    {"VideoNoiseDetection", &TypeOf<NET_DIAGNOSIS_DETECTION_RESULT>},
    {"VideoBlurDetection", &TypeOf<NET_DIAGNOSIS_DETECTION_RESULT>},
    {"VideoSceneChangeDetection", &TypeOf<NET_DIAGNOSIS_DETECTION_RESULT>},
    {"VideoDelay", &TypeOf<NET_DIAGNOSIS_STREAM_RESULT>},
    {"PTZMoving", &TypeOf<NET_DIAGNOSIS_PTZ_MOVING_RESULT>},
    {"VideoBlackAndWhite", &TypeOf<NET_DIAGNOSIS_DETECTION_RESULT>},
    {"VideoDramaticChange", &TypeOf<NET_DIAGNOSIS_DETECTION_RESULT>},
    {"VideoAvailability", &TypeOf<NET_DIAGNOSIS_STREAM_RESULT>},
    {"SnowflakeDetection", &TypeOf<NET_DIAGNOSIS_DETECTION_RESULT>},
    {"VideoAlgorithmType", &TypeOf<NET_DIAGNOSIS_ALGORITHM_TYPE_RESULT>},
    {"VideoFilckeringDetection", &TypeOf<NET_DIAGNOSIS_DETECTION_RESULT>},
    {"VideoLossFrameDetection", &TypeOf<NET_DIAGNOSIS_DETECTION_RESULT>},
};

void Map(Fields f, NET_REAL_DIAGNOSIS_RESULT& r) {
  f("result", r.Common);
  const Fields detail = f["result"]["Detail"];
  r.CheckNum = detail.isObject() ? detail.size() : 0;
  if (!r.CheckNum) return;
  r.ChecksLen = r.CheckNum * uint32_t(sizeof(NET_DIAGNOSIS_RESULT_HEADER) + sizeof(NET_DIAGNOSIS_DETECTION_RESULT));
  r.Checks = static_cast<uint8_t*>(f.allocate(r.ChecksLen));
  uint8_t* at = r.Checks;
  for (int i = 0; at && i < int(r.CheckNum); ++i) {
    auto& header = *reinterpret_cast<NET_DIAGNOSIS_RESULT_HEADER*>(at);
    at += sizeof header;
    header.dwSize = sizeof header;
    const Fields result = detail.memberAt(i, header.Name);
    for (const Check& check : Checks) {
      if (result.isNull() || StrCaseCompare(check.name, header.Name) != 0) continue;
      check.record->map(result, at);
      header.RecordSize = check.record->size;
    }
    at += header.RecordSize;
  }
}

static void Map(Fields f, NET_DIAGNOSIS_FIND_ITEM& r) {
  f.preserve(r.Common);
  for (auto& check : r.Checks) f.preserve(check.Record);
  if (f.isNull()) return;
  if (r.Common) f.mapCallersRecord(r.Common, TypeOf<NET_DIAGNOSIS_COMMON_INFO>);
  for (size_t i = 0; i < sizeof Checks / sizeof Checks[0]; ++i) {
    const Fields result = f["Detail"][Checks[i].name];
    r.Checks[i].IsRead = r.Checks[i].Record && !result.isNull();
    if (r.Checks[i].IsRead) result.mapCallersRecord(r.Checks[i].Record, *Checks[i].record);
  }
}
void Map(Fields f, NET_OUT_VIDEO_DIAGNOSIS_DO_FIND& r) {
  f.preserve(r.Items, r.MaxNum);
  const uint32_t wanted = std::min(r.MaxNum, f["found"].asUInt());
  f.callersArray("results", r.Items, wanted, r.RetNum);
}

}  // namespace Quorin
