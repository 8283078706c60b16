#include "zqprotocolstack/face/permissions.h"

#include <algorithm>

namespace Quorin {

void Map(Fields f, NET_IN_START_FIND_PERMISSION& r) {
  const Fields condition = f["condition"];
  condition("GroupID", r.GroupIDs, r.GroupIDCount);
  condition("UIDs", r.UIDs, r.UIDCount);
}
void Map(Fields f, PermissionPage& r) {
  const Fields condition = f["condition"];
  condition("beginNumber", r.Page.BeginNumber);
  condition("count", r.Page.Count);
  condition("token", r.token);
}

static void Map(Fields f, NET_FIND_PERMISSION_ITEM& r) {
  f("UID", r.UID);
  f("PerGroupID", r.GroupIDs, r.GroupCount);
}
bool Map(Fields f, FoundPermissions& r) {
  const Fields results = f["results"];
  f.preserve(r.Permissions.Items, r.Permissions.MaxCount);
  if (results.isNull()) return false;
  results("found", r.found);
  const int32_t capacity = std::max(0, std::min(r.found, r.Permissions.MaxCount));
  results.callersArray("candidates", r.Permissions.Items, capacity, r.Permissions.ReturnCount);
  return true;
}

static void Map(Fields f, NET_PERMISSION_GROUP_INFO& r) {
  f("PerGroupID", r.PerGroupID);
  f("Name", r.Name);
  MapSections(f["TimeSection"], r.TimeSection[0], 8, 6);
  f("PerChannel", r.PerChannel, r.PerChannelCount);
  f("Comment", r.Comment);
}
void Map(Fields f, NET_PERMISSION_GROUP_LIST& r) {
  f("PerGroupInfo", r.Groups, r.GroupCount);
  f("operate", r.Operate);
}

template <class Result> static void MapCodes(Fields f, Result& r, int32_t last) {
  f("ErrCode", r.ErrCode, r.ErrCodeCount);
  for (int32_t& code : r.ErrCode)
    if (code < 0 || code > last) code = 0;
}
void Map(Fields f, NET_PERMISSION_GROUP_RESULT& r) {
  f("PerGroupID", r.PerGroupID, r.PerGroupIDCount);
  MapCodes(f, r, 1);
}

static void Map(Fields f, NET_PERMISSION_PERSON_LIST::Person& r) {
  f("UID", r.UID);
  f("PerGroupID", r.PerGroupID, r.PerGroupIDCount);
}
void Map(Fields f, NET_PERMISSION_PERSON_LIST& r) { f("PermissionPerson", r.Persons, r.PersonCount); }
void Map(Fields f, NET_PERMISSION_PERSON_RESULT& r) {
  f("UID", r.UID, r.UIDCount);
  MapCodes(f, r, 2);
}

}  // namespace Quorin
