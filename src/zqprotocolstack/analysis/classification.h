// Lists the classes of objects that a device can be trained to recognise.
#pragma once
#include "zqprotocolstack/request.h"

namespace Quorin {

struct NET_LABEL_LIMIT {
  uint32_t minNumMarkTypeLevel1, maxNumMarkTypeLevel1, minNumMarkTypeLevel2, maxNumMarkTypeLevel2, minNumMarkTypeLevel3,
      maxNumMarkTypeLevel3;
  uint8_t Reserved[240];
};
struct NET_PRE_TRAIN_CHECK {
  int32_t imgFormatCount;
  char imgFormat[10][10];
  NET_LABEL_LIMIT labelLimit;
  uint32_t maxImgSize[2], minImgSize[2], minObjNum, minTrainDataListLen;
  int32_t negativeSampleEnable;
  uint8_t Reserved[252];
};

struct NET_CLASSIFY_RESOURCE {
  int32_t algorithmType;  // code of AISolutionTypeNames
  uint32_t markTypeLevel;
  NET_PRE_TRAIN_CHECK preTrainCheck;
  int32_t supportMarkTypeShapeCount;
  char supportMarkTypeShape[64][64];
  uint32_t train, verify;
  uint8_t Reserved[252];
};

struct NET_CLASSIFY_INFO {
  uint32_t classifyId;
  char name[64], configureUrl[256], coverImageUrl[256];
  uint32_t deleteEnable;
  char illustrationInfo[256], info[256];
  uint32_t status;
  NET_CLASSIFY_RESOURCE classifyResource;
  char fileName[64], trainingRequireUrl[256], md5[64], version[64];
  uint32_t groupId;
  uint8_t Reserved[252];
};

struct NET_OUT_GET_CLASSIFY {
  uint32_t dwSize;
  CountOrNone nMaxCount;
  int32_t nRetCount;
  NET_CLASSIFY_INFO* pstuResult;  // the caller's array, with `nMaxCount` elements; must not be null
};
static_assert(sizeof(NET_OUT_GET_CLASSIFY) == 24);
bool Map(Fields f, NET_OUT_GET_CLASSIFY& r);

struct CReqClassifyManagerGetClassify : Request<"ClassifyManager.getClassify", NoRecord, NET_OUT_GET_CLASSIFY> {};

}  // namespace Quorin
