#include "zqprotocolstack/analysis/own_experience_registry.h"

namespace Quorin {

void Map(Fields f, NET_IN_MULTI_APPEND_EXPERIENCE_REGISTRY& r) {
  f("PicInfo", r.pictures, r.picCount);
  f["Info"]("Token", r.token);
  f["Info"]("State", r.state);
  f["Info"]("DetectWay", r.detectWay);
}
void Map(Fields f, NET_OUT_MULTI_APPEND_EXPERIENCE_REGISTRY& r) {
  f("ErrCode", r.errCodes, r.errCodeCount);
  f.callersArray("SuccessPicInfo", r.success, r.successCapacity, r.successCount);
}

void Map(Fields f, NET_IN_FIND_EXPERIENCE_REGISTRY_GROUP& r) {
  f("GroupID", r.groupIDs, r.groupIDCount);
  f("GroupType", r.groupType);
}

void Map(Fields f, NET_IN_ATTACH_EXPERIENCE_REGISTRY_FEATURE_STATE& r) { f("Tokens", r.tokens, r.tokenCount); }
static void Map(Fields f, NET_EXPERIENCE_REGISTRY_FAILED_PIC_DETAIL& r) {
  f("DetectWay", r.detectWay);
  f("SmallName", r.smallName);
  f("BigName", r.bigName);
  f("ErrCode", r.errCode);
  f("BigID", r.bigID);
}
static void Map(Fields f, NET_EXPERIENCE_REGISTRY_SUCCESS_PIC_DETAIL& r) { f("BigID", r.bigID); }
void Map(Fields f, NET_EXPERIENCE_REGISTRY_FEATURE_STATE& r) {
  const Fields info = f["info"];
  info("Progress", r.progress);
  info("Token", r.token);
  info("SucceedCnt", r.succeedCnt);
  info("FailedCnt", r.failedCnt);
  info("FailedPicDetails", r.failedPics, r.failedPicCount);
  info("SuccessPicDetails", r.successPics, r.successPicCount);
  info("GroupID", r.groupID);
}

void Map(Fields f, NET_IN_EXPERIENCE_REGISTRY_CAPS& r) { f("AlgoType", r.algoType); }
void Map(Fields f, NET_IN_EXPERIENCE_REGISTRY_CREATE_GROUP& r) {
  f("Group", r.group);
  f("GroupID", r.groupID);
}
void Map(Fields f, NET_IN_EXPERIENCE_REGISTRY_MODIFY_GROUP& r) { Map(f, r.group); }
void Map(Fields f, NET_IN_EXPERIENCE_REGISTRY_DELETE_GROUP& r) { f("GroupID", r.groupID); }
void Map(Fields f, NET_IN_EXPERIENCE_REGISTRY_SOURCE_PIC& r) {
  f("SourcePicID", r.sourcePicIDs, r.sourcePicCount);
  f("GroupID", r.groupID);
}
void Map(Fields f, NET_OUT_EXPERIENCE_REGISTRY_SOURCE_PIC& r) { f("ErrCode", r.errCodes, r.errCodeCount); }

}  // namespace Quorin
