#include "zqprotocolstack/face/work_suits.h"

#include <algorithm>

namespace Quorin {

static constexpr Names GroupTypeNames = Names(",BlockListDB").orMinusOne().writeEmptyNames();

static void WriteGroup(Fields f, NET_WORK_SUIT_COMPARE_GROUP_INFO& r) {
  f("GroupName", r.GroupName);
  if (r.Similarity) f("Similarity", r.Similarity);
  f("GroupType", r.GroupType, GroupTypeNames);
  f("GroupDetail", r.GroupDetail);
}
void Map(Fields f, NET_IN_CREATE_WORK_SUIT_COMPARE_GROUP& r) {
  WriteGroup(f["Group"], r.Group);
  if (r.Group.CutoutPolicy != -1) f["Group"]("CutoutPolicy", r.Group.CutoutPolicy);
}
void Map(Fields f, NET_IN_MODIFY_WORK_SUIT_COMPARE_GROUP& r) {
  WriteGroup(f["Group"], r.Group);
  f["Group"]("GroupID", r.Group.GroupID);
}
void Map(Fields f, NET_IN_DELETE_WORK_SUIT_COMPARE_GROUP& r) { f("GroupID", r.GroupID); }

static void Map(Fields f, NET_WORK_SUIT_COMPARE_GROUP_INFO& r) {
  f("GroupID", r.GroupID);
  f("GroupName", r.GroupName);
  f("GroupDetail", r.GroupDetail);
  f.inRange("CutoutPolicy", r.CutoutPolicy, 0, 1, -1);
  f("GroupType", r.GroupType, GroupTypeNames);
  f("GroupSize", r.GroupSize);
  const Fields channels = f["Channels"], similarities = f["Similarity"];
  r.ChannelNum = channels.isArray() ? int32_t(std::min(channels.size(), 1024u)) : 0;
  for (int i = 0; i < r.ChannelNum; ++i) {
    r.Channels[i].Channel = channels[i].asInt();
    r.Channels[i].Similarity = similarities[i].asUInt();
  }
}
bool Map(Fields f, NET_OUT_FIND_WORK_SUIT_COMPARE_GROUP& r) {
  f.preserve(r.Groups, r.MaxGroupNum);
  if (!f["GroupList"].isArray()) return false;
  f.callersArray("GroupList", r.Groups, r.MaxGroupNum, r.GroupNum);
  return true;
}

static void Map(Fields f, NET_IN_SET_WORK_SUIT_COMPARE_GROUP_TO_CHANNEL::Group& r) {
  f("GroupID", r.GroupID);
  if (r.Similary) f("Similary", r.Similary);
}
void Map(Fields f, NET_IN_SET_WORK_SUIT_COMPARE_GROUP_TO_CHANNEL& r) {
  f("Channel", r.Channel);
  f("GroupList", r.Groups, r.GroupNum);
}

void Map(Fields f, NET_OUT_GET_WORK_SUIT_COMPARE_GROUP_APPEND_TOKEN& r) { f("Token", r.Token); }

static void Map(Fields f, NET_WORK_SUIT_INFO& r) {
  f("GroupID", r.GroupID);
  f("GroupName", r.GroupName);
  f("SourceFileName", r.SourceFileName);
  f("SourceUID", r.SourceUID);
  const Fields image = f["Image"];
  image("FilePath", r.FilePath);
  image("Offset", r.Offset);
  image("Length", r.Length);
  image("Width", r.Width);
  image("Height", r.Height);
}
void Map(Fields f, NET_IN_MULTI_APPEND_TO_WORK_SUIT_COMPARE_GROUP& r) {
  f("WorkSuit", r.WorkSuits, r.WorkSuitNum);
  f["Info"]("Token", r.Token);
  f["Info"]("State", r.State);
}

void Map(Fields f, NET_OUT_MULTI_APPEND_TO_WORK_SUIT_COMPARE_GROUP& r) {
  f.inRange("ErrCode", r.ErrCode, r.ErrCodeNum, 0, 5, -1);
}

void Map(Fields f, NET_IN_DELETE_WORK_SUIT_BY_SOURCE_UID& r) {
  f("GroupID", r.GroupID);
  f("SourceUID", r.SourceUID, r.SourceUIDNum);
}
void Map(Fields f, NET_OUT_DELETE_WORK_SUIT_BY_SOURCE_UID& r) {
  f.inRange("ErrCode", r.ErrCode, r.ErrCodeNum, 0, 2, -1);
}

}  // namespace Quorin
