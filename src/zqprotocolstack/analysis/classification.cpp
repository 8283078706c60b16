#include "zqprotocolstack/analysis/classification.h"

#include "Utils/log.h"
#include "zqprotocolstack/analysis/algorithms.h"

namespace Quorin {

static void Map(Fields f, NET_LABEL_LIMIT& r) {
  f("minNumMarkTypeLevel1", r.minNumMarkTypeLevel1);
  f("maxNumMarkTypeLevel1", r.maxNumMarkTypeLevel1);
  f("minNumMarkTypeLevel2", r.minNumMarkTypeLevel2);
  f("maxNumMarkTypeLevel2", r.maxNumMarkTypeLevel2);
  f("minNumMarkTypeLevel3", r.minNumMarkTypeLevel3);
  f("maxNumMarkTypeLevel3", r.maxNumMarkTypeLevel3);
}
static void MapSize(Fields f, uint32_t (&size)[2]) {
  size[0] = f[0].asUInt();
  size[1] = f[1].asUInt();
}

static void Map(Fields f, NET_PRE_TRAIN_CHECK& r) {
  f("imgFormat", r.imgFormat, r.imgFormatCount);
  f("labelLimit", r.labelLimit);
  MapSize(f["maxImgSize"], r.maxImgSize);
  MapSize(f["minImgSize"], r.minImgSize);
  f("minObjNum", r.minObjNum);
  f("minTrainDataListLen", r.minTrainDataListLen);
  f("negativeSampleEnable", r.negativeSampleEnable);
}

static void Map(Fields f, NET_CLASSIFY_RESOURCE& r) {
  f("algorithmType", r.algorithmType, AISolutionTypeNames);
  f("markTypeLevel", r.markTypeLevel);
  f("preTrainCheck", r.preTrainCheck);
  f("supportMarkTypeShape", r.supportMarkTypeShape, r.supportMarkTypeShapeCount);
  f("train", r.train);
  f("verify", r.verify);
}

static void Map(Fields f, NET_CLASSIFY_INFO& r) {
  f("classifyId", r.classifyId);
  f("name", r.name);
  f("configureUrl", r.configureUrl);
  f("coverImageUrl", r.coverImageUrl);
  f("deleteEnable", r.deleteEnable);
  f("illustrationInfo", r.illustrationInfo);
  f("info", r.info);
  f("status", r.status);
  f("classifyResource", r.classifyResource);
  f("fileName", r.fileName);
  f("trainingRequireUrl", r.trainingRequireUrl);
  f("md5", r.md5);
  f("version", r.version);
  f("groupId", r.groupId);
}

bool Map(Fields f, NET_OUT_GET_CLASSIFY& r) {
  f.callersArray("result", r.pstuResult, r.nMaxCount, r.nRetCount);
  if (!r.pstuResult) LOG(LogInfo, "m_stuOutParam.pstuResult is NULL");
  return r.pstuResult;
}

}  // namespace Quorin
