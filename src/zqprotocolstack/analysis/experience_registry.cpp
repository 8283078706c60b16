#include "zqprotocolstack/analysis/experience_registry.h"

#include "Utils/log.h"

namespace Quorin {

template <class Disposition> static void MapDisposition(Fields f, Disposition& r) {
  f("DeployedChannel", r.deployedChannel);
  f("Similarity", r.similarity);
  f("Enable", r.enable);
}
static void Map(Fields f, NET_REMOTE_EXPERIENCE_REGISTRY_DISPOSITION& r) { MapDisposition(f, r); }
static void Map(Fields f, NET_REMOTE_EXPERIENCE_REGISTRY_GROUP_INFO::Disposition& r) { MapDisposition(f, r); }

template <class Group> static void MapGroup(Fields f, Group& r) {
  f("GroupName", r.groupName);
  f("GroupDetail", r.groupDetail);
  f("Similarity", r.similarity);
  f("Enable", r.enable);
}
template <class Group> static void MapAnalysis(Fields f, Group& r) {
  f("OpenType", r.openType);
  f("SampleAttribute", r.sampleAttribute);
  f("AlgoType", r.algoType);
  f("DetectType", r.detectType);
  f("GroupType", r.groupType);
  f("ClassType", r.classType);
  f("RuleType", r.ruleType);
  f("ObjectType", r.objectType);
  f("Disposition", r.dispositions, r.dispositionCount);
}

void Map(Fields f, NET_EXPERIENCE_REGISTRY_GROUP_DEFINITION& r) {
  MapGroup(f, r);
  MapAnalysis(f, r);
  f("CutoutPolicy", r.cutoutPolicy);
  f("Channel", r.channel);
}
void Map(Fields f, NET_IN_CREATE_REMOTE_EXPERIENCE_REGISTRY_GROUP& r) {
  f("Group", r.group);
  f("GroupID", r.groupID);
  f("Channel", r.channel);
}
void Map(Fields f, NET_OUT_CREATE_REMOTE_EXPERIENCE_REGISTRY_GROUP& r) {
  f("GroupID", r.groupID);
  f("GroupNumID", r.groupNumID);
}

void Map(Fields f, NET_IN_FIND_REMOTE_EXPERIENCE_REGISTRY_GROUP& r) {
  f("GroupID", r.groupIDs, r.groupIDCount);
  f("GroupType", r.groupType);
  f("Channel", r.channel);
}
static void Map(Fields f, NET_REMOTE_EXPERIENCE_REGISTRY_GROUP_INFO& r) {
  MapGroup(f, r);
  MapAnalysis(f, r);
  f("GroupID", r.groupID);
  f.inRange("CutoutPolicy", r.cutoutPolicy, 0, 1, -1);
  f("GroupSize", r.groupSize);
  f("TaskIDs", r.taskIDs, r.taskIDCount);
  f("RegisterStatus", r.registerStatus);
  f("GroupNumID", r.groupNumID);
  f("Channel", r.channel);
  f("ClassAlias", r.classAlias);
  f("EventType", r.eventType);
}
bool Map(Fields f, NET_OUT_FIND_REMOTE_EXPERIENCE_REGISTRY_GROUP& r) {
  f.callersArray("GroupList", r.groups, r.capacity, r.returnedCount);
  if (!r.groups) LOG(LogError, "ReqFindExperienceRegistryGroup OnDeserialize pstuGroupList is null");
  return r.groups;
}

void Map(Fields f, NET_EXPERIENCE_REGISTRY_GROUP_UPDATE& r) {
  f["Group"]("GroupID", r.groupID);
  MapGroup(f["Group"], r);
  f("Disposition", r.dispositions, r.dispositionCount);
}
void Map(Fields f, NET_IN_MODIFY_REMOTE_EXPERIENCE_REGISTRY_GROUP& r) {
  Map(f, r.group);
  f("Channel", r.channel);
}
void Map(Fields f, NET_IN_DELETE_REMOTE_EXPERIENCE_REGISTRY_GROUP& r) {
  f("GroupID", r.groupID);
  f("Channel", r.channel);
}
void Map(Fields f, NET_OUT_MODIFY_REMOTE_EXPERIENCE_REGISTRY_GROUP& r) {
  f("ErrCode", r.errCode);
  f("TaskIds", r.taskIDs, r.taskIDCount);
  f("ChannelIntelliList", r.channels, r.channelCount);
}

void Map(Fields f, NET_IN_GET_REMOTE_EXPERIENCE_REGISTRY_GROUP_SPACE_INFO& r) {
  f("GroupType", r.groupType);
  f("Channel", r.channel);
}
void Map(Fields f, NET_OUT_GET_REMOTE_EXPERIENCE_REGISTRY_GROUP_SPACE_INFO& r) {
  f("TotalSize", r.totalSize);
  f("FreeSize", r.freeSize);
  f("TotalCount", r.totalCount);
  f("FreeCount", r.freeCount);
}

void Map(Fields f, NET_IN_REABSTRACT_REMOTE_EXPERIENCE_REGISTRY_GROUP& r) {
  f("GroupID", r.groupIDs, r.groupIDCount);
  f("Channel", r.channel);
}
void Map(Fields f, RemoteExperienceRegistryToken& r) { f("Token", r.token); }

void Map(Fields f, NET_IN_GET_APPEND_REMOTE_EXPERIENCE_REGISTRY_CAPS& r) {
  f("AlgoType", r.algoType);
  f("Channel", r.channel);
}
static void Map(Fields f, NET_REMOTE_EXPERIENCE_REGISTRY_ALGO_INFO& r) {
  f("AlgoName", r.algoName);
  f("Subclasses", r.subclasses);
  f("IsPostiveSupport", r.isPostiveSupport);
}
static void Map(Fields f, NET_REMOTE_EXPERIENCE_REGISTRY_GROUP_TYPE_CAPS::Object& r) { f("ObjectType", r.objectType); }
static void Map(Fields f, NET_REMOTE_EXPERIENCE_REGISTRY_GROUP_TYPE_CAPS& r) {
  f("GroupType", r.groupType);
  f("MaxGroupNum", r.maxGroupNum);
  f("PicStorageNum", r.picStorageNum);
  f("ImportSmallNumber", r.importSmallNumber);
  f("SupportDetectWay", r.supportDetectWay);
  r.supportedSceneCount = f["SupportedScenes"].isArray() ? f["SupportedScenes"].size() : 0;
  f("SupportedChannel", r.supportedChannel);
  f("SupportDisposition", r.supportDisposition);
  f("SinglePicMaxLength", r.singlePicMaxLength);
  f("ImportBigNumber", r.importBigNumber);
  f("SupportedObjects", r.supportedObjects, r.supportedObjectCount);
  f("Similarity", r.similarity);
}
void Map(Fields f, NET_OUT_GET_APPEND_REMOTE_EXPERIENCE_REGISTRY_CAPS& r) {
  f("MaxGroupNum", r.maxGroupNum);
  f("MaxWorkSuitNum", r.maxWorkSuitNum);
  f("MultiAppendPicLength", r.multiAppendPicLength);
  f("SinglePicMaxLength", r.singlePicMaxLength);
  f("SingleLinkGroupNum", r.singleLinkGroupNum);
  f("ImportBigNumber", r.importBigNumber);
  f("AlgoList", r.algos, r.algoCount);
  f("OpenAlgoList", r.openAlgos, r.openAlgoCount);
  f.callersArray("GroupTypeList", r.groupTypes, r.groupTypeCapacity, r.groupTypeCount);
}

void Map(Fields f, NET_IN_GET_APPEND_REMOTE_EXPERIENCE_REGISTRY_DETECT_TOKEN& r) { f("Channel", r.channel); }

static void Map(Fields f, NET_REMOTE_EXPERIENCE_REGISTRY_EVENT_INFO& r) {
  MapUtcSeconds(f["UTC"], r.utc);
  f("Channel", r.channel);
  f("Class", r.eventClass);
  f("RuleType", r.ruleType);
  f("ObjectType", r.objectType);
  f("PtzPresetId", r.ptzPresetId);
}
template <class Box> void Map(Fields f, ExperienceRegistryPicture<Box>& r) {
  f("GroupID", r.groupID);
  f("BigID", r.bigID);
  f("BigName", r.bigName);
  const Fields image = f["Image"];
  image("Width", r.imageWidth);
  image("Height", r.imageHeight);
  image("Offset", r.imageOffset);
  image("Length", r.imageLength);
  image("FilePath", r.filePath);
  f("SmallName", r.smallName);
  f("ObjectRect", r.objectRects, r.objectRectCount);
  f("EventInfo", r.eventInfo);
}
template void Map(Fields f, ExperienceRegistryPicture<Rect16>& r);
template void Map(Fields f, ExperienceRegistryPicture<RectU16>& r);
void Map(Fields f, NET_IN_MULTI_APPEND_REMOTE_EXPERIENCE_REGISTRY& r) {
  f("PicInfo", r.pictures, r.picCount);
  f["Info"]("Token", r.token);
  f["Info"]("State", r.state);
  f["Info"]("DetectWay", r.detectWay);
  f("Channel", r.channel);
}
void Map(Fields f, NET_REMOTE_EXPERIENCE_REGISTRY_SUCCESS_PIC_INFO& r) {
  f("ID", r.id);
  f("Name", r.name);
  f("Url", r.url);
}
void Map(Fields f, NET_OUT_MULTI_APPEND_REMOTE_EXPERIENCE_REGISTRY& r) {
  f("ErrCode", r.errCodes, r.errCodeCount);
  f("SuccessPicInfo", r.success, r.successCount);
}

void Map(Fields f, NET_IN_START_FIND_REMOTE_EXPERIENCE_REGISTRY& r) {
  f["Condition"]("GroupID", r.groupIDs, r.groupIDCount);
  f["Condition"]("FeatureState", r.featureStates, r.featureStateCount);
  f("Channel", r.channel);
}
static void Map(Fields f, NET_OUT_START_FIND_REMOTE_EXPERIENCE_REGISTRY& r) { f("TotalCount", r.totalCount); }
void Map(Fields f, RemoteExperienceRegistrySearch& r) {
  MapAny<NET_OUT_START_FIND_REMOTE_EXPERIENCE_REGISTRY>(f, &r.Out);
  f("Token", r.token);
}
void Map(Fields f, RemoteExperienceRegistryPage& r) {
  const Fields condition = f["Condition"];
  condition("BeginNumber", r.Page.beginNumber);
  condition("Count", r.Page.count);
  condition("Token", r.token);
  f("Channel", r.channel);
}
static void Map(Fields f, NET_REMOTE_EXPERIENCE_REGISTRY_PIC_INFO& r) {
  f("BigID", r.bigID);
  f("BigUrl", r.bigUrl);
  f("Object", r.objectRect);
  f("GroupID", r.groupID);
  f("SmallID", r.smallID);
  f("SmallUrl", r.smallUrl);
  f("BigImportTime", r.bigImportTime);
  f("SmallImportTime", r.smallImportTime);
  f["Image"]("Length", r.imageLength);
  f("FeatureState", r.featureState);
  const Fields event = f["EventInfo"];
  event("Channel", r.eventChannel);
  event("Class", r.eventClass);
  event("RuleType", r.eventRuleType);
  event("ObjectType", r.eventObjectType);
  event("PtzPresetId", r.eventPtzPresetId);
  f("BigName", r.bigName);
  f("SmallName", r.smallName);
}
void Map(Fields f, NET_OUT_DO_FIND_REMOTE_EXPERIENCE_REGISTRY& r) {
  f["Results"]("Found", r.found);
  f["Results"].callersArray("PicInfoList", r.pictures, r.capacity, r.returnedCount);
}
void Map(Fields f, RemoteExperienceRegistryStop& r) {
  f("Token", r.token);
  f("Channel", r.channel);
}

static void Map(Fields f, NET_IN_REABSTRACT_REMOTE_EXPERIENCE_REGISTRY::Picture& r) { f("SmallID", r.smallID); }
void Map(Fields f, NET_IN_REABSTRACT_REMOTE_EXPERIENCE_REGISTRY& r) {
  f("GroupID", r.groupID);
  f("PicInfoList", r.pictures, r.picCount);
  f("Channel", r.channel);
}

void Map(Fields f, NET_IN_DOWNLOAD_REMOTE_EXPERIENCE_REGISTRY_PIECE& r) {
  f("fileName", r.fileName);
  f("offset", r.offset);
  f("needLength", r.needLength);
  f("Channel", r.channel);
  f("groupType", r.groupType);
}
void Map(Fields f, NET_OUT_DOWNLOAD_REMOTE_EXPERIENCE_REGISTRY_PIECE& r) {
  f.preserve(r.Reserved);
  f("fileLength", r.fileLength);
  f("packetLength", r.packetLength);
}

}  // namespace Quorin
