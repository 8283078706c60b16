// Suspect packages: who opened them, what was found inside, and the waybills of the goods.
#pragma once
#include "zqprotocolstack/records/x_ray.h"
#include "zqprotocolstack/request.h"

namespace Quorin {

struct NET_XRAY_RELATED_IMAGE {
  uint32_t ImageType, Offset, Length;
  uint8_t Reserved[128];
};
static_assert(sizeof(NET_XRAY_RELATED_IMAGE) == 140);

struct NET_IN_XRAY_UPLOAD_UNPACKING_CHECK_INFO {
  uint32_t dwSize;
  uint8_t Reserved1[12];
  uint32_t UTC, UTCMS;
  char PackageTag[32];
  NET_XRAY_RELATED_IMAGE RelatedImage[64];
  int32_t RelatedImageCount;
  uint32_t AlarmTime;
  char CitizenName[128];
  int32_t Sex;  // 1 male, 2 female
  char CitizenIDNo[20];
  uint32_t Age;
  uint8_t Reserved2[1024];
  int32_t ContrabandClassCount;
  int32_t ProcessMode;  // -1 is not written
  char Checker[128], AlarmLocation[256];
  int32_t ContrabandClass[64];  // codes of XRayObjectTypeNames; 0 is written as ""
  char PlaceOfDeparture[256], Destination[18948];
};
static_assert(sizeof(NET_IN_XRAY_UPLOAD_UNPACKING_CHECK_INFO) == 30056);
void Map(Fields f, NET_IN_XRAY_UPLOAD_UNPACKING_CHECK_INFO& r);

struct CReqXRayAttachUnpackingResult : Subscribe<"XRayCentralJudgementManager.attachUnpackingResult"> {};
struct CReqXRayDetachUnpackingResult : Detach<"XRayCentralJudgementManager.detachUnpackingResult"> {};
struct CReqXRayUploadUppackingCheck
    : Request<"UnpackingManager.uploadUnpackingCheckInfo", NET_IN_XRAY_UPLOAD_UNPACKING_CHECK_INFO> {};

struct XRayJudgementContent {  // the library has no request class for this record
  uint8_t Reserved[8];
  XRayPackageInfo PackageInfo;
};
void Map(Fields f, XRayJudgementContent& r);

struct NET_IN_XRAY_SET_WAYBILL_INFO {
  uint32_t dwSize;
  int32_t WaybillCount;
  WaybillInfo Waybills[16];
  uint8_t Reserved[16];
};
static_assert(sizeof(NET_IN_XRAY_SET_WAYBILL_INFO) == 840856);
void Map(Fields f, NET_IN_XRAY_SET_WAYBILL_INFO& r);

struct NET_IN_XRAY_SET_WAYBILL_STATUS {
  uint32_t dwSize;
  int32_t WaybillCount;
  WaybillInfo Waybills[16];
  int32_t Flag;
};
static_assert(sizeof(NET_IN_XRAY_SET_WAYBILL_STATUS) == 840844);
void Map(Fields f, NET_IN_XRAY_SET_WAYBILL_STATUS& r);

struct NET_IN_XRAY_SET_UNPACKING_RESULT {
  uint32_t dwSize;
  uint8_t Reserved[4];
  XRayPackageInfo Package;
};
static_assert(sizeof(NET_IN_XRAY_SET_UNPACKING_RESULT) == 9792);
void Map(Fields f, NET_IN_XRAY_SET_UNPACKING_RESULT& r);

struct CReqSetWaybillInfo : Request<"XRayUnpackingTableManager.setWaybillInfo", NET_IN_XRAY_SET_WAYBILL_INFO> {};
struct CReqSetWaybillStatus : Request<"XRayUnpackingTableManager.setWaybillStatus", NET_IN_XRAY_SET_WAYBILL_STATUS> {};
struct CReqSetUnpackingResultWithPacket
    : Request<"XRayUnpackingTableManager.setUnpackingResultWithPacket", NET_IN_XRAY_SET_UNPACKING_RESULT> {};

}  // namespace Quorin
