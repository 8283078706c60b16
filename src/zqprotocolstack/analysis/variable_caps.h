// Requests that list functions of a device, such as face detection, and that check whether the device can start one of
// them.
#pragma once
#include "zqprotocolstack/request.h"

namespace Quorin {

inline constexpr Names FunctionTypeNames =
    ",FaceDetection,FaceAnalysis,FaceAttribute,FaceCompare,Normal,ObjectDetect,SmartMotion,EncodeEnhance,OneKeyExpand,"
    "NumberStat,Intelligent";

struct NET_VARIABLE_CAPS_TABLE {
  uint32_t Reserved;
  Bool bEnable;
};

struct NET_IN_VARIABLE_CAPS_CHECK_START {
  uint32_t dwSize;
  int32_t Channel;
  uint32_t PtzPresetID[256], PtzPresetIDCount;
  int32_t FuncType;                 // code of FunctionTypeNames
  NET_VARIABLE_CAPS_TABLE* pTable;  // only written for FuncType 7, "SmartMotion"; may be null
};
static_assert(sizeof(NET_IN_VARIABLE_CAPS_CHECK_START) == 1048);
void Map(Fields f, NET_IN_VARIABLE_CAPS_CHECK_START& r);

struct NET_VARIABLE_FUN_TYPE_INFO {
  int32_t ExclusionType[1024];  // codes of FunctionTypeNames
  uint32_t ExclusionTypeCount, PtzPresetID, OutofResourcesTypeCount;
  int32_t OutofResourcesType[32];  // 1 to 5, 0 any other
  uint8_t Reserved[1020];
};

struct NET_OUT_VARIABLE_CAPS_CHECK_START {
  uint32_t dwSize;
  int32_t Reboot;  // 0 or 1, -1 any other or missing
  CountOrNone nMaxCount;
  int32_t nRetCount;
  NET_VARIABLE_FUN_TYPE_INFO* FunTypes;  // the caller's array, with `nMaxCount` elements; must not be null
};
static_assert(sizeof(NET_OUT_VARIABLE_CAPS_CHECK_START) == 24);
bool Map(Fields f, NET_OUT_VARIABLE_CAPS_CHECK_START& r);

struct NET_OUT_GET_FUNC_TYPE_LIST {
  uint32_t dwSize;
  uint32_t FuncTypeListNum;
  int32_t FuncTypeList[1024];  // codes of FunctionTypeNames
};
static_assert(sizeof(NET_OUT_GET_FUNC_TYPE_LIST) == 4104);
void Map(Fields f, NET_OUT_GET_FUNC_TYPE_LIST& r);

struct CReqDevVariableCapsManagerCheckStart
    : Request<"DevVariableCapsManager.checkStart", NET_IN_VARIABLE_CAPS_CHECK_START,
              NET_OUT_VARIABLE_CAPS_CHECK_START> {};
struct CReqDevVariableCapsManagerGetFuncTypeList
    : Request<"DevVariableCapsManager.getFuncTypeList", NoRecord, NET_OUT_GET_FUNC_TYPE_LIST> {};

}  // namespace Quorin
