// Pictures of threats, which an X-ray machine inserts into the pictures of packages to test its staff (TIP, threat
// image projection), the schemes for inserting them, and the data of that staff.
#pragma once
#include "Json/value.h"
#include "zqprotocolstack/request.h"

namespace Quorin {

// When the device refuses the request, the output record is read from the error's "detail".
template <Key method, class In, class Out> class ThreatImageRequest : public Request<method, In, Out> {
 protected:
  bool ParseResult(const Json::Value& root) override {
    const bool good = this->IsSuccess(root);
    return this->m_out.read(good ? root["params"] : root["error"]["detail"], this->m_arena) && good;
  }
};

struct NET_XRAY_TIP_SCHEME_PICTURE {
  char UUID[64];
  Bool Enable;
  uint8_t Reserved[252];
};
static_assert(sizeof(NET_XRAY_TIP_SCHEME_PICTURE) == 320);
struct NET_IN_XRAY_TIP_SCHEME_MODIFY_PICTURE {
  uint32_t dwSize;
  char GroupUUID[64];
  int32_t PictureCount;
  NET_XRAY_TIP_SCHEME_PICTURE Pictures[32];
};
static_assert(sizeof(NET_IN_XRAY_TIP_SCHEME_MODIFY_PICTURE) == 10312);
void Map(Fields f, NET_IN_XRAY_TIP_SCHEME_MODIFY_PICTURE& r);
struct NET_OUT_XRAY_TIP_SCHEME_MODIFY_PICTURE {
  uint32_t dwSize;
  int32_t FailCodeCount;
  uint32_t FailCodes[32];
  int32_t FailCount;
};
static_assert(sizeof(NET_OUT_XRAY_TIP_SCHEME_MODIFY_PICTURE) == 140);
void Map(Fields f, NET_OUT_XRAY_TIP_SCHEME_MODIFY_PICTURE& r);

struct NET_IN_XRAY_DELETE_TIP_PICTURE_BY_CONDITION {
  uint32_t dwSize;
  int32_t PictureUUIDCount;
  char PictureUUIDs[32][64];
};
static_assert(sizeof(NET_IN_XRAY_DELETE_TIP_PICTURE_BY_CONDITION) == 2056);
void Map(Fields f, NET_IN_XRAY_DELETE_TIP_PICTURE_BY_CONDITION& r);
struct NET_OUT_XRAY_DELETE_TIP_PICTURE_BY_CONDITION {
  uint32_t dwSize;
  int32_t ErrorCodeCount, ErrorCodes[32];
};
static_assert(sizeof(NET_OUT_XRAY_DELETE_TIP_PICTURE_BY_CONDITION) == 136);
void Map(Fields f, NET_OUT_XRAY_DELETE_TIP_PICTURE_BY_CONDITION& r);

struct NET_XRAY_TIP_PICTURE_APPEND_INFO {
  int32_t Length, Offset;
  char Path[128], Name[384];
};
static_assert(sizeof(NET_XRAY_TIP_PICTURE_APPEND_INFO) == 520);
struct NET_IN_XRAY_MULTI_APPEND_TIP_PICTURE {
  uint32_t dwSize, GroupID;
  char GroupUUID[64];
  int32_t GroupIDType, PictureCount;
  NET_XRAY_TIP_PICTURE_APPEND_INFO Pictures[100];
  uint8_t Reserved[16];
};
static_assert(sizeof(NET_IN_XRAY_MULTI_APPEND_TIP_PICTURE) == 52096);
void Map(Fields f, NET_IN_XRAY_MULTI_APPEND_TIP_PICTURE& r);
struct NET_OUT_XRAY_MULTI_APPEND_TIP_PICTURE {
  uint32_t dwSize;
  int32_t PictureIDCount;
  uint32_t PictureIDs[100];
  int32_t ErrorCodeCount, ErrorCodes[100], PictureUUIDCount;
  char PictureUUIDs[100][64];
};
static_assert(sizeof(NET_OUT_XRAY_MULTI_APPEND_TIP_PICTURE) == 7216);
void Map(Fields f, NET_OUT_XRAY_MULTI_APPEND_TIP_PICTURE& r);

struct NET_XRAY_TIP_PICTURE_MODIFY_INFO {
  char PictureName[128];
  uint32_t PictureID;
  Bool PictureEnable;
  int32_t PictureIDType;
  char PictureUUID[64];
  uint32_t Length, Offset;
  uint8_t Reserved[252];
};
static_assert(sizeof(NET_XRAY_TIP_PICTURE_MODIFY_INFO) == 464);
struct NET_IN_XRAY_MODIFY_TIP_PICTURE {
  uint32_t dwSize;
  int32_t PictureCount;
  NET_XRAY_TIP_PICTURE_MODIFY_INFO Pictures[100];
  uint8_t Reserved[16];
};
static_assert(sizeof(NET_IN_XRAY_MODIFY_TIP_PICTURE) == 46424);
void Map(Fields f, NET_IN_XRAY_MODIFY_TIP_PICTURE& r);
struct NET_OUT_XRAY_MODIFY_TIP_PICTURE {
  uint32_t dwSize;
  int32_t ErrorCodeCount, ErrorCodes[100];
};
static_assert(sizeof(NET_OUT_XRAY_MODIFY_TIP_PICTURE) == 408);
void Map(Fields f, NET_OUT_XRAY_MODIFY_TIP_PICTURE& r);

struct CReqModifyXRayTipSchemePicture
    : ThreatImageRequest<"XRayTipScheme.modifyPicture", NET_IN_XRAY_TIP_SCHEME_MODIFY_PICTURE,
                         NET_OUT_XRAY_TIP_SCHEME_MODIFY_PICTURE> {};
struct CReqDeleteTipPictureByCondition
    : ThreatImageRequest<"XRayTipPictureManager.deletePictureByCondition", NET_IN_XRAY_DELETE_TIP_PICTURE_BY_CONDITION,
                         NET_OUT_XRAY_DELETE_TIP_PICTURE_BY_CONDITION> {};
struct CReqMultiAppendTipPicture
    : ThreatImageRequest<"XRayTipPictureManager.multiAppend", NET_IN_XRAY_MULTI_APPEND_TIP_PICTURE,
                         NET_OUT_XRAY_MULTI_APPEND_TIP_PICTURE> {};
struct CReqModifyTipPicture : ReadsRefusals<"XRayTipPictureManager.modifyPicture", NET_IN_XRAY_MODIFY_TIP_PICTURE,
                                            NET_OUT_XRAY_MODIFY_TIP_PICTURE> {};

// ---- schemes and groups of pictures ----
// The library has no request classes for the records in this section; applications define their own classes
// (zqprotocolstack/request.h).

struct NET_XRAY_TIP_SCHEME_GROUP {
  char UUID[64], TipGroupUUID[64];
  int32_t Weight;
  uint8_t Reserved[124];
};
static_assert(sizeof(NET_XRAY_TIP_SCHEME_GROUP) == 256);
struct NET_XRAY_TIP_SCHEME {
  char UUID[64];
  Bool Enable;
  int32_t PackageInterval;
  char BeginTime[32], EndTime[32];
  uint32_t TIPTime;
  int32_t TIPExternTime, FloatingRange, TargetType;
  char Name[128], TargetValues[128][128];
  int32_t TargetValueCount, GroupCount;
  NET_XRAY_TIP_SCHEME_GROUP Groups[100];
};
static_assert(sizeof(NET_XRAY_TIP_SCHEME) == 42272);
void Map(Fields f, NET_XRAY_TIP_SCHEME& r);
struct XRayTipSchemeInput {
  uint32_t dwSize;
  NET_XRAY_TIP_SCHEME Scheme;
};
void Map(Fields f, XRayTipSchemeInput& r);
struct NET_XRAY_TIP_SCHEME_ADD_RESULT {
  uint8_t Reserved[4];
  int32_t GroupUUIDCount;
  char GroupUUIDs[100][64], UUID[64];
};
void Map(Fields f, NET_XRAY_TIP_SCHEME_ADD_RESULT& r);
struct XRayTipSchemeCondition {
  uint32_t dwSize;
  char UUID[64];
};
void Map(Fields f, XRayTipSchemeCondition& r);

struct XRayTipGroupAdd {
  uint32_t dwSize, GroupType;
  char GroupName[128];
};
void Map(Fields f, XRayTipGroupAdd& r);
struct XRayTipGroupAddResult {
  uint32_t dwSize, GroupID;
  char GroupUUID[64];
};
void Map(Fields f, XRayTipGroupAddResult& r);
struct XRayTipGroupModify {
  uint32_t dwSize, GroupID;
  char GroupName[128];
  Bool GroupEnable;
  uint32_t GroupWeight;
  char GroupUUID[64];
  int32_t GroupIDType;
};
void Map(Fields f, XRayTipGroupModify& r);
struct XRayTipGroupCondition {
  uint32_t dwSize;
  char GroupUUID[64];
};
void Map(Fields f, XRayTipGroupCondition& r);

// ---- staff ----
struct NET_IN_TIPSTAFF_GET_COLLECT_DEVICES {
  uint32_t dwSize;
  char TipStaffId[32];
};
void Map(Fields f, NET_IN_TIPSTAFF_GET_COLLECT_DEVICES& r);
struct NET_OUT_TIPSTAFF_GET_COLLECT_DEVICES {
  uint32_t dwSize;
  int32_t DeviceCount;
  char Devices[1024][32];
};
static_assert(sizeof(NET_OUT_TIPSTAFF_GET_COLLECT_DEVICES) == 32776);
void Map(Fields f, NET_OUT_TIPSTAFF_GET_COLLECT_DEVICES& r);

struct NET_IN_TIPSTAFF_GET_DEPARTMENT_INFO {
  uint32_t dwSize;
  uint8_t Reserved[4];
  char DepartId[32];  // not written if empty
};
static_assert(sizeof(NET_IN_TIPSTAFF_GET_DEPARTMENT_INFO) == 40);
void Map(Fields f, NET_IN_TIPSTAFF_GET_DEPARTMENT_INFO& r);
struct NET_TIPSTAFF_DEPARTMENT_INFO {
  char DepartId[32], Name[64];
  uint8_t Reserved[1024];
};
static_assert(sizeof(NET_TIPSTAFF_DEPARTMENT_INFO) == 1120);
struct NET_OUT_TIPSTAFF_GET_DEPARTMENT_INFO {
  uint32_t dwSize;
  int32_t DepartmentCount;
  NET_TIPSTAFF_DEPARTMENT_INFO Departments[110];
};
static_assert(sizeof(NET_OUT_TIPSTAFF_GET_DEPARTMENT_INFO) == 123208);
void Map(Fields f, NET_OUT_TIPSTAFF_GET_DEPARTMENT_INFO& r);

struct NET_IN_TIPSTAFF_GET_TIPSTAFF_INFO {
  uint32_t dwSize;
  uint8_t Reserved[4];
  int32_t FingerprintId, FaceId;      // -1 is not written
  char DepartId[32], TipStaffId[32];  // not written if empty
};
static_assert(sizeof(NET_IN_TIPSTAFF_GET_TIPSTAFF_INFO) == 80);
void Map(Fields f, NET_IN_TIPSTAFF_GET_TIPSTAFF_INFO& r);
struct NET_TIPSTAFF_INFO {
  int32_t FingerprintIds[3], FingerprintCount;
  char DepartId[32], Name[64], TipStaffId[32];
  int32_t FaceId;
  uint8_t Reserved[1020];
};
static_assert(sizeof(NET_TIPSTAFF_INFO) == 1168);
struct NET_OUT_TIPSTAFF_GET_TIPSTAFF_INFO {
  uint32_t dwSize;
  int32_t StaffCount;
  NET_TIPSTAFF_INFO Staff[300];
};
static_assert(sizeof(NET_OUT_TIPSTAFF_GET_TIPSTAFF_INFO) == 350408);
void Map(Fields f, NET_OUT_TIPSTAFF_GET_TIPSTAFF_INFO& r);

struct CReqGetCollectDevicesInfoByTsfId
    : Request<"TipStaffManager.getCollectDevicesInfoByTsfId", NET_IN_TIPSTAFF_GET_COLLECT_DEVICES,
              NET_OUT_TIPSTAFF_GET_COLLECT_DEVICES> {};
struct CReqGetTipStaffManagerDepartmentInfo
    : Request<"TipStaffManager.getDepartmentInfo", NET_IN_TIPSTAFF_GET_DEPARTMENT_INFO,
              LargeRecord<NET_OUT_TIPSTAFF_GET_DEPARTMENT_INFO>> {};
struct CReqGetTipStaffManagerTipStaffInfo
    : Request<"TipStaffManager.getTipStaffInfo", NET_IN_TIPSTAFF_GET_TIPSTAFF_INFO,
              LargeRecord<NET_OUT_TIPSTAFF_GET_TIPSTAFF_INFO>> {};

}  // namespace Quorin
