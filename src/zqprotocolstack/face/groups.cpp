#include "zqprotocolstack/face/groups.h"

#include "zqprotocolstack/records/person.h"

namespace Quorin {

static void Map(Fields f, NET_PASSERBY_DB_CONFIG::DuplicateRemoval& r) {
  f("Enable", r.Enable);
  f("Type", r.Type);
  f("Interval", r.Interval);
  MapSections(f["TimeSection"], r.TimeSection[0], 8, 6);
}
static void Map(Fields f, NET_PASSERBY_DB_CONFIG& r) {
  f("Capacity", r.Capacity);
  f("OverWrite", r.OverWrite);
  f("DuplicateRemove", r.DuplicateRemove);
  f("FileHoldTime", r.FileHoldTime);
}

static void Read(Fields f, NET_FACE_GROUP_INFO& r) {
  f("groupID", r.GroupID);
  f("groupName", r.GroupName);
  f("groupDetail", r.GroupDetail);
  f("groupType", r.GroupType, AnyCase(FaceDbTypeNames));
  f("groupSize", r.groupSize);
  f("similarity", r.similarity, r.similarityNum);
  f("channels", r.channels, r.channelsNum);
  for (int32_t i = 0; i < r.channelsNum; ++i)
    if (r.channels[i] == -1) r.channelsNum = 0;  // -1 means no channels
  f.exactly("FeatureState", r.FeatureState);
  f("GroupAttribute", r.GroupAttribute, GroupAttributeNames);
}
void Map(Fields f, NET_FACE_GROUP_INFO& r) {
  if (f.reading()) return Read(f, r);
  f("GroupID", r.GroupID);
  f("GroupName", r.GroupName);
  f("GroupDetail", r.GroupDetail);
  f("GroupType", r.GroupType, FaceDbTypeNames.omitUnnamed());
  if (r.GroupAttribute) f("GroupAttribute", r.GroupAttribute, GroupAttributeNames);
  // Reading doesn't fill the members below. They are written only if they aren't 0, so that writing back a group that
  // was read doesn't send zeros.
  if (!Fields::LooksEmpty(&r.PasserbyDBConfig, TypeOf<NET_PASSERBY_DB_CONFIG>))
    f("PasserbyDBConfig", r.PasserbyDBConfig);
  if (r.Similarity) f("Similarity", r.Similarity);
  if (r.MaskSimilarity) f("MaskSimilarity", r.MaskSimilarity);
  if (r.Capacity) f("Capacity", r.Capacity);
  f.plusOne("OverWrite", r.OverWrite);
}

void Map(Fields f, NET_FACE_GROUP_ID& r) { f("groupID", r.groupID); }

void Map(Fields f, NET_IN_SET_FACE_GROUP& r) {
  f("channel", r.channel);
  f("groupID", r.groupID, r.groupIDNum);
  f("similary", r.similary, r.similaryNum);
}
void Map(Fields f, FaceGroupsOfChannel& r) {
  f("groupID", r.groupID, r.groupIDNum);
  f("similary", r.similary, r.similaryNum);
}

static void Map(Fields f, ChannelsOfFaceGroup::Channel& r) {
  f("channel", r.channel);
  f("similary", r.similary);
  f("channelCode", r.channelCode);
}
void Map(Fields f, ChannelsOfFaceGroup& r) {
  f("groupID", r.groupID);
  f("list", r.list, r.listNum);
}
void Map(Fields f, ChannelNumbersOfFaceGroup& r) {
  f("groupID", r.groupID);
  f("channel", r.channel, r.channelNum);
}
void Map(Fields f, FaceGroupReport& r) { f("report", r.report, r.reportNum); }
void Map(Fields f, FaceGroupIDs& r) { f("GroupID", r.GroupID, r.GroupIDNum); }

static void Map(Fields f, FacePersonUIDs::Person& r) { f("UID", r.UID); }
void Map(Fields f, FacePersonUIDs& r) { f("person", r.person, r.personNum); }

void Map(Fields f, NET_OUT_GET_GROUP_SPACE_INFO& r) {
  f("totalSize", r.totalSize);
  f("freeSize", r.freeSize);
  f("totalCount", r.totalCount);
  f("freeCount", r.freeCount);
}

}  // namespace Quorin
