#include "zqprotocolstack/face/remote_faces.h"

#include <algorithm>

#include "Json/value.h"
#include "zqprotocolstack/face/face_capabilities.h"

namespace Quorin {

template <class Group> static void MapGroup(Fields f, Group& r) {
  f("GroupType", r.GroupType, RemoteFaceGroupTypeNames);
  f("GroupName", r.GroupName);
  f("GroupDetail", r.GroupDetail);
}
template <class In> static void MapGroupOfChannel(Fields f, In& r) {
  f("channel", r.channel);
  f("groupID", r.groupID);
}

void Map(Fields f, NET_IN_REMOTE_FACE_RECOGNITION_CREATE_GROUP& r) {
  f("channel", r.channel);
  MapGroup(f["group"], r);
}
void Map(Fields f, NET_OUT_REMOTE_FACE_RECOGNITION_CREATE_GROUP& r) { f("groupID", r.groupID); }

void Map(Fields f, NET_IN_REMOTE_FACE_RECOGNITION_FIND_GROUP& r) { MapGroupOfChannel(f, r); }
static void Map(Fields f, NET_REMOTE_FACE_RECOGNITION_GROUP_INFO& r) {
  f("groupType", r.groupType, RemoteFaceGroupTypeNames);
  f("groupSize", r.groupSize);
  f("groupName", r.groupName);
  f("groupDetail", r.groupDetail);
  f("groupID", r.groupID);
  f("channels", r.channels, r.channelsNum);
  f("similarity", r.similarity, r.similarityNum);
  f("TimeSection", r.TimeSection);
  for (int i = 0; i < 4; ++i) Map(f["FeatureState"][i], r.FeatureState[i]);
}
void Map(Fields f, NET_OUT_REMOTE_FACE_RECOGNITION_FIND_GROUP& r) { f("GroupList", r.Groups, r.GroupNum); }

void Map(Fields f, NET_IN_REMOTE_FACE_RECOGNITION_MODIFY_GROUP& r) {
  f("channel", r.channel);
  const Fields group = f["group"];
  MapGroup(group, r);
  group("GroupID", r.GroupID);
  if (!r.KeepSimilarity) group("Similarity", r.Similarity);
  if (!r.KeepTimeSection) group("TimeSection", r.TimeSection);
}

void Map(Fields f, NET_IN_REMOTE_FACE_RECOGNITION_SET_GROUP& r) {
  f("channel", r.channel);
  f("groupID", r.groupID, r.groupIDNum);
  f("similary", r.similary, r.similaryNum);
}
void Map(Fields f, NET_IN_REMOTE_FACE_RECOGNITION_GET_GROUP& r) { f("channel", r.channel); }
void Map(Fields f, NET_OUT_REMOTE_FACE_RECOGNITION_GET_GROUP& r) {
  f("groupID", r.groupID, r.groupIDNum);
  for (int i = 0; i < r.groupIDNum; ++i) Map(f["similary"][i], r.similary[i]);
}

void Map(Fields f, NET_IN_REMOTE_FACE_RECOGNITION_PUT_DISPOSITION& r) {
  MapGroupOfChannel(f, r);
  f("similary", r.similary);
}
void Map(Fields f, NET_IN_REMOTE_FACE_RECOGNITION_DELETE_DISPOSITION& r) { MapGroupOfChannel(f, r); }

void Map(Fields f, NET_IN_REMOTE_FACE_RECOGNITION_MULTI_APPEND_ASYNC& r) {
  f("channel", r.channel);
  f("person", r.persons, r.personNum);
}
void Map(Fields f, NET_OUT_REMOTE_FACE_RECOGNITION_MULTI_APPEND_ASYNC& r) { f("token", r.token, r.tokenNum); }
void Map(Fields f, NET_IN_REMOTE_FACE_RECOGNITION_MODIFY_PERSON& r) {
  f("channel", r.channel);
  f("person", r.person);
}
void Map(Fields f, NET_IN_REMOTE_FACE_RECOGNITION_DELETE_PERSON& r) {
  f("channel", r.channel);
  f["person"]("UID", r.UID);
  f["person"]("GroupID", r.GroupID);
}
void Map(Fields f, NET_REMOTE_FACE_APPEND_STATE_INFO& r) {
  f("Token", r.Token, r.TokenNum);
  f("Report", r.Report, r.ReportNum);
  f("UID", r.UID, r.UIDNum);
  f("UUID", r.UUID, r.UUIDNum);
  f("channel", r.channel, r.channelNum);
  f("ErrorCode", r.ErrorCode, r.ErrorCodeNum);
}

void Map(Fields f, NET_IN_REMOTE_FACE_RECOGNITION_START_FIND_REG_INFO& r) {
  f("channel", r.channel);
  const Fields condition = f["condition"], person = f["person"];
  condition("Range", r.Range, r.RangeNum, RemoteFaceGroupTypeNames);
  condition("GroupID", r.GroupID, r.GroupIDNum);
  for (int i = 0; i < 2; ++i) {
    const Fields birthday = condition["BirthdayRange"][i];
    if (IsSet(r.BirthdayRange[i])) Map(birthday, r.BirthdayRange[i]);
    else birthday.store("");
  }
  condition("StartTime", r.StartTime);
  condition("EndTime", r.EndTime);
  condition("UIDs", r.UIDs, r.UIDNum);
  condition("UUIDs", r.UUIDs, r.UUIDNum);
  condition("OrderType", r.OrderType, ",AscByLastAppearTime,AscByStorageTime");
  person("Sex", r.Sex, ",Male,Female");
  person("CertificateType", r.CertificateType, ",IC,Passport");
  person("Name", r.Name);
  person("ID", r.ID);
  person("Province", r.Province);
  person("City", r.City);
  person("FeatureState", r.FeatureState);
}

void Map(Fields f, RemoteFacePage& r) {
  f("channel", r.channel);
  const Fields condition = f["condition"];
  condition("token", r.token);
  condition("beginNumber", r.Page.beginNumber);
  condition("count", r.Page.count);
  condition("NeedData", r.Page.NeedData);
}
static void Map(Fields f, NET_REMOTE_FACE_RECOGNITION_CANDIDATE& r) {
  PreserveCallersRecords(f, r.Person);
  f("Range", r.Range, RemoteFaceGroupTypeNames);
  f("Person", r.Person);
}
void Map(Fields f, NET_OUT_REMOTE_FACE_RECOGNITION_DO_FIND& r) {
  f("found", r.found);
  f.callersArray("candidates", r.Candidates, r.MaxCandidateNum, r.CandidateNum);
}
bool CReqRemoteFaceRecognitionDoFind::ParseResult(const Json::Value& root) {
  m_stuOut.MaxCandidateNum = m_stuIn.Page.count;
  return NeedsParams::ParseResult(root);
}
void Map(Fields f, RemoteFaceStop& r) {
  f("channel", r.channel);
  f("token", r.token);
}

void Map(Fields f, NET_IN_REMOTE_FACE_RECOGNITION_DOWNLOAD_PIECE& r) {
  f("channel", r.channel);
  f("fileName", r.fileName);
  f("offset", r.offset);
  f("needLength", r.needLength);
}
void Map(Fields f, NET_OUT_REMOTE_FACE_RECOGNITION_DOWNLOAD_PIECE& r) {
  f.preserve(r.Reserved1, r.Reserved2);
  f("fileLength", r.fileLength);
  f("packetLength", r.packetLength);
}

void Map(Fields f, NET_IN_REMOTE_FACE_RECOGNITION_GET_CAPS& r) { f("channel", r.channel); }
void Map(Fields f, NET_OUT_REMOTE_FACE_RECOGNITION_GET_CAPS& r) {
  f("multiFind", r.multiFind);
  f("maxFaceType", r.maxFaceType);
  f.inRange("function", r.function, 0, 1, -1);
  f.inRange("reAbstract", r.reAbstract, 0, 1, -1);
  f("detectMethod", r.detectMethod);
  r.ModifyPersonByToken = f["ModifyPersonByToken"].asUInt() == 1;
  MapCommonFaceCaps(f, r);
}

}  // namespace Quorin
