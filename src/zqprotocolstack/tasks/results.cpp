#include "zqprotocolstack/tasks/results.h"

#include <algorithm>
#include <atomic>

#include "Mapping/registry.h"
#include "Texts/dictionary.h"
#include "zqprotocolstack/events/people/faces.h"
#include "zqprotocolstack/events/people/gestures.h"
#include "zqprotocolstack/events/pictures.h"
#include "zqprotocolstack/events/places/water.h"
#include "zqprotocolstack/events/works/electricity.h"

namespace Quorin {

void Map(Fields f, NET_IN_ATTACH_ANALYSE_TASK_RESULT& r) {
  const NET_ANALYSE_TASK_RESULT_FILTER& filter = r.stuFilter;
  const Fields filters = f["Filters"], imageTypes = filters["ImageDataType"];
  f("TaskID", r.nTaskIDs, r.nTaskIDNum);
  for (uint32_t i = 0; i < std::min(filter.nEventTypeNum, 64u); ++i)
    filters["Events"][int(i)].store(EventTypeCodeToName(filter.nEventTypes[i]));
  filters["ImageDataFlag"].store(filter.nImageDataFlag);
  for (int i = 0; filter.pnImageTypes && i < filter.nImageTypeNum; ++i)
    imageTypes[i].name(filter.pnImageTypes[i], ",ObjectImage,SceneImage");
}

enum : uint32_t {
  FaceRecognition = 3,
  CrossLineDetection = 9,
  FeatureAbstract = 11,
  ElectricGloveDetection,
  ElectricLadderDetection,
  ElectricCurtainDetection,
  BannerDetection = 18,
  WaterStageMonitor = 20,
  CodeCount = 108
};

static std::atomic<uint32_t> Variants[CodeCount];
void SetTaskResultStructVariant(const TaskResultStructVariant& wanted) {
  if (wanted.code < CodeCount) Variants[wanted.code] = wanted.variant;
}
uint32_t GetTaskResultStructVariant(uint32_t code) { return code < CodeCount ? uint32_t(Variants[code]) : 0; }

static const RecordType* FindStructure(uint32_t& code, Fields event) {
  switch (code) {
    case FeatureAbstract: return &TypeOf<DEV_EVENT_FEATURE_ABSTRACT_INFO>;
    case ElectricGloveDetection: return &TypeOf<DEV_EVENT_ELECTRIC_GLOVE_DETECTION_INFO>;
    case ElectricLadderDetection: return &TypeOf<DEV_EVENT_ELECTRIC_LADDER_DETECTION_INFO>;
    case ElectricCurtainDetection: return &TypeOf<DEV_EVENT_ELECTRIC_CURTAIN_DETECTION_INFO>;
    case WaterStageMonitor: return &TypeOf<DEV_EVENT_WATER_STAGE_MONITOR_INFO>;
    case FaceRecognition:
      if (GetTaskResultStructVariant(code) == 2) return &TypeOf<DEV_EVENT_FACERECOGNITION_CANDIDATES_INFO>;
  }
  const EventType* type = code > 1 ? EventTypes().find(EventTypeNameToCode(event["Code"].asText())) : nullptr;
  if (code == CrossLineDetection)
    if (const EventType* objects = type->choose(event["Data"])) {
      type = objects;
      code = NET_ANALYSE_TASK_EVENT_INFO::CrossLineObjects;
    }
  return type ? &type->record : nullptr;
}

namespace {
struct ResultContext : Context {
  ResultContext(Arena& arena, uint32_t payloadSize)
      : Context{true, &arena, &Family<ResultContext>}, PayloadSize(payloadSize) {}
  uint32_t PayloadSize;
};
}  // namespace

void Map(Fields f, NET_ANALYSE_TASK_EVENT_INFO& r) {
  f("Code", r.emEventType, TaskResultEventNames);
  const RecordType* type = FindStructure(r.emEventType, f);
  if (!type) return;
  EventContext event;
  event.taken = f.context().arena->taken();
  event.Common = {};
  f["Action"].name(event.Action, AnyCase("Pulse,Start,Stop").ignoreUnknown());
  if (const ResultContext* result = f.context().find<ResultContext>()) event.PayloadSize = result->PayloadSize;
  const Fields data = f["Data"].with(event);
  Map(data, event.Common);
  CorrectGroup(data, event.FileInfo);
  r.pstEventInfo = ReadNew(*type, data, event);
  f.context().arena->adopt(r.pstEventInfo ? event.arena : nullptr, event.taken);
  if (!r.pstEventInfo) r.emEventType = 0;  // out of memory
  if (r.emEventType == BannerDetection) {
    EventFileInfo& group = static_cast<DEV_EVENT_BANNER_INFO*>(r.pstEventInfo)->FileInfo;
    if (!data.has("CountInGroup")) group.CountInGroup = 1;
    data("PictureType", group.PictureType);
  }
}

static void Map(Fields f, NET_ANALYSE_TASK_ACTIVEMQ_INFO& r) {
  f("ip", r.szIP);
  f("port", r.nPort);
  f("channelSeq", r.nChannelSeq, -1);
  f("deviceCode", r.szDeviceCode);
  f("imgUrl", r.szImgUrl);
  f("sceneImgUrl", r.szSceneImgUrl);
  f("beginTime", r.stuBeginTime);
  f("endTime", r.stuEndTime);
  f("captureTime", r.stuCaptureTime);
  f("taskCode", r.szTaskCode);
  f("plateImgUrl", r.szPlateImgUrl);
  f("humanFaceUrl", r.szHumanFaceUrl);
}

static void Map(Fields f, NET_ANALYSE_TASK_RESULT_INFO& r) {
  f("TaskID", r.nTaskID);
  f("FileID", r.szFileID);
  f.inRange("FileState", r.emFileState, 0, 7, -1);
  f("FileAnalyseMsg", r.szFileAnalyseMsg);
  const Fields custom = f["TaskCustomData"];
  custom("ClientIP", r.stuTaskCustomData.szClientIP);
  custom("DeviceID", r.stuTaskCustomData.szDeviceID);
  Map(custom["ActiveMqInfo"]["info"], r.stuTaskCustomData.pstuActiveMqInfo);
  f("UserData", r.szUserData);
  f("TaskUserData", r.szTaskUserData);
  f("UserDefineData", r.szUserDefineData);
  f("FailedFileSize", r.nFailedFileSize);
  f("Events", r.pstuEventInfosEx, r.nEventNumEx);
  r.nEventNum = std::min(r.nEventNumEx, 8);
  std::copy_n(r.pstuEventInfosEx, r.nEventNum, r.stuEventInfos);
  f("Image", r.pstuImageInfo, r.nImageNum);
  r.nImageNum = std::min(r.nImageNum, 32);
}

bool Map(Fields f, NET_ANALYSE_TASK_RESULT_LIST& r) {
  const Fields infos = f["Infos"];
  if (!infos.isArray()) return false;
  r.nTaskResultNum = std::min(infos.size(), 64u);
  for (uint32_t i = 0; i < r.nTaskResultNum; ++i) {
    Map(infos[int(i)], r.stuTaskResultInfos[i]);
    if (!infos[int(i)]["Events"].isArray()) return false;
  }
  return true;
}

bool CReqAttachAnalyseTaskResult::ReadNotice(const Json::Value& params) {
  m_arena.clear();
  m_out.clear();
  const ResultContext context(m_arena, m_nBinaryDataLength);
  // Don't fail if memory ran out: the caller can use the results that were read until then.
  return Map(Fields(params, context), m_stuNotice);
}

}  // namespace Quorin
