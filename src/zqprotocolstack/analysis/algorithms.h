// Requests about the analysis algorithms on a device: lists of them, their match information, and the import of
// algorithm packages. Also a record for the version of an algorithm.
#pragma once
#include "zqprotocolstack/request.h"

namespace Quorin {

inline constexpr Names AISolutionTypeNames = ",ODSolution,OCSolution,OD_OC_Solution,BDSolution,OCRSolution,IRSolution";

struct NET_INTELLI_ALGORITHM_INFO {
  int32_t Class;  // code of RuleClassNames
  char AlgorithmVersion[32];
  int32_t AlgorithmVendor;  // 1 Tarvo, 2 Pelvarine, 3 Omrel, 4 Twelko
  char AlgorithmLibVersion[32];
  uint8_t Reserved[992];
};
static_assert(sizeof(NET_INTELLI_ALGORITHM_INFO) == 1064);
void Map(Fields f, NET_INTELLI_ALGORITHM_INFO& r);

struct NET_IN_QUERY_ALGORITHM_MANAGER {
  uint32_t dwSize;
  int32_t AlgIdCount;
  char AlgIds[256][32];
};
static_assert(sizeof(NET_IN_QUERY_ALGORITHM_MANAGER) == 8200);
void Map(Fields f, NET_IN_QUERY_ALGORITHM_MANAGER& r);
struct NET_ALGORITHM_MANAGER_INFO {
  uint32_t AlgoPackId;
  Bool Enable;
  char Name[128], Type[32], AlgId[32];
  int32_t AlarmId;
  char PresetAlgId[64];
  uint8_t Reserved[1020];
};
static_assert(sizeof(NET_ALGORITHM_MANAGER_INFO) == 1288);
struct NET_OUT_QUERY_ALGORITHM_MANAGER {
  uint32_t dwSize;
  int32_t AlgoCount;
  NET_ALGORITHM_MANAGER_INFO Algos[256];
};
static_assert(sizeof(NET_OUT_QUERY_ALGORITHM_MANAGER) == 329736);
void Map(Fields f, NET_OUT_QUERY_ALGORITHM_MANAGER& r);

struct NET_OUT_GET_ALG_MATCH_INFO {
  uint32_t dwSize;
  int32_t MatchType;  // 1 algorithm shelf, 2 algorithm partition
  char Info[4096];
};
static_assert(sizeof(NET_OUT_GET_ALG_MATCH_INFO) == 4104);
void Map(Fields f, NET_OUT_GET_ALG_MATCH_INFO& r);

struct CReqQueryAlgorithmManager
    : Request<"AlgorithmManager.query", NET_IN_QUERY_ALGORITHM_MANAGER, NET_OUT_QUERY_ALGORITHM_MANAGER> {};
struct CGetAlgMatchInfo : NeedsParams<"intelli.getAlgMatchInfo", NoRecord, NET_OUT_GET_ALG_MATCH_INFO> {};

// An algorithm package has algorithms (NET_ALGO_TEMPLATE_CFG), an algorithm has objects, and an object has attributes.
struct NET_ALGO_ATTRIBUTE_MAP_ITEM {
  char Value[128];
  uint32_t Key;
  uint8_t Reserved[252];
};
static_assert(sizeof(NET_ALGO_ATTRIBUTE_MAP_ITEM) == 384);
struct NET_ALGO_OBJECT_ATTRIBUTE {
  char AttrName[128];
  uint32_t AttrID;
  int32_t AttrMapNum;
  NET_ALGO_ATTRIBUTE_MAP_ITEM AttrMap[256];
  uint8_t Reserved[256];
};
static_assert(sizeof(NET_ALGO_OBJECT_ATTRIBUTE) == 98696);
struct NET_ALGO_TEMPLATE_OBJECT {
  char Label[128];
  uint32_t Key;
  int32_t AttributeNum;
  NET_ALGO_OBJECT_ATTRIBUTE Attribute[256];
  uint8_t Reserved[256];
};
static_assert(sizeof(NET_ALGO_TEMPLATE_OBJECT) == 25266568);
struct NET_ALGO_TEMPLATE_CFG {
  char Name[128], Type[128], AlgoID[128];
  int32_t AlarmId;
  CountOrNone ObjectsNum;
  NET_ALGO_TEMPLATE_OBJECT* Objects;  // the caller's array, with `ObjectsNum` elements
  uint8_t Reserved[256];
};
static_assert(sizeof(NET_ALGO_TEMPLATE_CFG) == 656);
struct NET_IN_IMPORT_BY_URL {
  uint32_t dwSize;
  uint8_t Reserved[4];
  char Url[512], CheckSum[128], AlgoPackName[64];
  int32_t AlgoSolution;  // code of AISolutionTypeNames
  CountOrNone AlgoTemplateCfgNum;
  NET_ALGO_TEMPLATE_CFG* AlgoTemplateCfg;  // the caller's array, with `AlgoTemplateCfgNum` elements
};
static_assert(sizeof(NET_IN_IMPORT_BY_URL) == 728);
void Map(Fields f, NET_IN_IMPORT_BY_URL& r);

struct NET_OUT_IMPORT_BY_URL {
  uint32_t dwSize, TaskID;
};
void Map(Fields f, NET_OUT_IMPORT_BY_URL& r);
using NET_IN_CANCEL_IMPORT = NET_OUT_IMPORT_BY_URL;

struct NET_IN_ATTACH_IMPORT_RESULT {
  uint32_t dwSize;
  CountOrNone TaskIDNum;
  uint32_t TaskID[68];
};
static_assert(sizeof(NET_IN_ATTACH_IMPORT_RESULT) == 280);
void Map(Fields f, NET_IN_ATTACH_IMPORT_RESULT& r);
struct NET_IMPORT_RESULT_INFO {
  uint32_t TaskID;
  char State[32];
  uint32_t Progress;
  int32_t FailedCode;  // 0 to 10, 11 if the device sends 65535, -1 any other or missing
  uint8_t Reserved[256];
};
static_assert(sizeof(NET_IMPORT_RESULT_INFO) == 300);
struct NET_NOTIFY_IMPORT_RESULT {
  int32_t InfosNum;
  NET_IMPORT_RESULT_INFO Infos[32];
  uint8_t Reserved[1024];
};
static_assert(sizeof(NET_NOTIFY_IMPORT_RESULT) == 10628);
void Map(Fields f, NET_NOTIFY_IMPORT_RESULT& r);

struct CImportByUrl : NeedsParams<"AlgoPackManager.importByUrl", NET_IN_IMPORT_BY_URL, NET_OUT_IMPORT_BY_URL> {};
// In the name of this method, devices misspell "AlgoPackManager".
struct CCancelImport : Request<"AlgoPackManage.cancelImport", NET_IN_CANCEL_IMPORT> {};
struct CAttachImportResult : Attach<"AlgoPackManager.attachImportResult", "client.notifyAlgoPackResult",
                                    NET_NOTIFY_IMPORT_RESULT, NET_IN_ATTACH_IMPORT_RESULT> {};
struct CDetachImportResult : Detach<"AlgoPackManager.detachImportResult"> {};

}  // namespace Quorin
