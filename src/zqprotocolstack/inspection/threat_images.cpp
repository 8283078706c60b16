#include "zqprotocolstack/inspection/threat_images.h"

namespace Quorin {

static void Map(Fields f, NET_XRAY_TIP_SCHEME_PICTURE& r) {
  f("UUID", r.UUID);
  f("Enable", r.Enable);
}
void Map(Fields f, NET_IN_XRAY_TIP_SCHEME_MODIFY_PICTURE& r) {
  f["Condition"]("GroupUUID", r.GroupUUID);
  f["Condition"]("PictureList", r.Pictures, r.PictureCount);
}
void Map(Fields f, NET_OUT_XRAY_TIP_SCHEME_MODIFY_PICTURE& r) {
  f("FailCodes", r.FailCodes, r.FailCodeCount);
  f("FailCount", r.FailCount);
}

void Map(Fields f, NET_IN_XRAY_DELETE_TIP_PICTURE_BY_CONDITION& r) {
  f["Condition"]("PictureUUIDList", r.PictureUUIDs, r.PictureUUIDCount);
}
void Map(Fields f, NET_OUT_XRAY_DELETE_TIP_PICTURE_BY_CONDITION& r) { f("ErrorCode", r.ErrorCodes, r.ErrorCodeCount); }

static void Map(Fields f, NET_XRAY_TIP_PICTURE_APPEND_INFO& r) {
  f("Length", r.Length);
  f("Offset", r.Offset);
  f("Path", r.Path);
  f("Name", r.Name);
}
void Map(Fields f, NET_IN_XRAY_MULTI_APPEND_TIP_PICTURE& r) {
  const Fields info = f["Info"];
  info("PictureInfo", r.Pictures, r.PictureCount);
  info("GroupUUID", r.GroupUUID);
  info("GroupID", r.GroupID);
  info("GroupIDType", r.GroupIDType);
}
void Map(Fields f, NET_OUT_XRAY_MULTI_APPEND_TIP_PICTURE& r) {
  const Fields results = f["ResultList"];
  results("ErrorCode", r.ErrorCodes, r.ErrorCodeCount);
  results("PictureIDList", r.PictureIDs, r.PictureIDCount);
  results("PictureUUIDList", r.PictureUUIDs, r.PictureUUIDCount);
}

static void Map(Fields f, NET_XRAY_TIP_PICTURE_MODIFY_INFO& r) {
  f("PictureName", r.PictureName);
  f("PictureID", r.PictureID);
  f("PictureEnable", r.PictureEnable);
  f("PictureIDType", r.PictureIDType);
  f("PictureUUID", r.PictureUUID);
  f("Length", r.Length);
  f("Offset", r.Offset);
}
void Map(Fields f, NET_IN_XRAY_MODIFY_TIP_PICTURE& r) { f("PictureList", r.Pictures, r.PictureCount); }
void Map(Fields f, NET_OUT_XRAY_MODIFY_TIP_PICTURE& r) { f("ErrorCode", r.ErrorCodes, r.ErrorCodeCount); }

static void Map(Fields f, NET_XRAY_TIP_SCHEME_GROUP& r) {
  f("UUID", r.UUID);
  f("TipGroupUUID", r.TipGroupUUID);
  f("Weight", r.Weight);
}
void Map(Fields f, NET_XRAY_TIP_SCHEME& r) {
  f("UUID", r.UUID);
  f("Enable", r.Enable);
  f("PackageInterval", r.PackageInterval);
  f("BeginTime", r.BeginTime);
  f("EndTime", r.EndTime);
  f("TIPTime", r.TIPTime);
  f("TIPExternTime", r.TIPExternTime);
  f("FloatingRange", r.FloatingRange);
  f("TargetType", r.TargetType);
  f("TargetValue", r.TargetValues, r.TargetValueCount);
  f("Name", r.Name);
  f("Groups", r.Groups, r.GroupCount);
}
void Map(Fields f, XRayTipSchemeInput& r) { f("Scheme", r.Scheme); }
void Map(Fields f, NET_XRAY_TIP_SCHEME_ADD_RESULT& r) {
  f["Info"]("GroupsUUID", r.GroupUUIDs, r.GroupUUIDCount);
  f["Info"]("UUID", r.UUID);
}
void Map(Fields f, XRayTipSchemeCondition& r) { f["Condition"]("UUID", r.UUID); }

void Map(Fields f, XRayTipGroupAdd& r) {
  f["Group"]("GroupType", r.GroupType);
  f["Group"]("GroupName", r.GroupName);
}
void Map(Fields f, XRayTipGroupAddResult& r) {
  f("GroupID", r.GroupID);
  f("GroupUUID", r.GroupUUID);
}
void Map(Fields f, XRayTipGroupModify& r) {
  const Fields group = f["Group"];
  group("GroupID", r.GroupID);
  group("GroupName", r.GroupName);
  group("GroupEnable", r.GroupEnable);
  group("GroupWeight", r.GroupWeight);
  group("GroupUUID", r.GroupUUID);
  group("GroupIDType", r.GroupIDType);
}
void Map(Fields f, XRayTipGroupCondition& r) { f["Condition"]("GroupUUID", r.GroupUUID); }

void Map(Fields f, NET_IN_TIPSTAFF_GET_COLLECT_DEVICES& r) { f("TipStaffId", r.TipStaffId); }
void Map(Fields f, NET_OUT_TIPSTAFF_GET_COLLECT_DEVICES& r) { f("Devices", r.Devices, r.DeviceCount); }
void Map(Fields f, NET_IN_TIPSTAFF_GET_DEPARTMENT_INFO& r) { f.unlessEmpty("DepartId", r.DepartId); }
static void Map(Fields f, NET_TIPSTAFF_DEPARTMENT_INFO& r) {
  f("DepartId", r.DepartId);
  f("Name", r.Name);
}
void Map(Fields f, NET_OUT_TIPSTAFF_GET_DEPARTMENT_INFO& r) { f("Data", r.Departments, r.DepartmentCount); }
void Map(Fields f, NET_IN_TIPSTAFF_GET_TIPSTAFF_INFO& r) {
  f.unlessEmpty("DepartId", r.DepartId);
  f.unlessEmpty("TipStaffId", r.TipStaffId);
  f("FaceId", r.FaceId, -1);
  f("FingerprintId", r.FingerprintId, -1);
}
static void Map(Fields f, NET_TIPSTAFF_INFO& r) {
  f("FingerprintId", r.FingerprintIds, r.FingerprintCount);
  f("DepartId", r.DepartId);
  f("Name", r.Name);
  f("TipStaffId", r.TipStaffId);
  f("FaceId", r.FaceId);
}
void Map(Fields f, NET_OUT_TIPSTAFF_GET_TIPSTAFF_INFO& r) { f("Data", r.Staff, r.StaffCount); }

}  // namespace Quorin
