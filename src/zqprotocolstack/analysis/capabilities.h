// The capabilities of a device's analysis service. They are in thirteen groups, and a request gets one group.
#pragma once
#include "zqprotocolstack/analysis/algorithms.h"
#include "zqprotocolstack/records/event_type.h"

namespace Quorin {

struct NET_ANALYSE_CAPACITY_INFO {
  int32_t Class;  // code of RuleClassNames
  EventTypeCode Types[32];
  uint32_t TypeCount, Number, NeedResources;
  uint8_t Reserved[1020];
};
static_assert(sizeof(NET_ANALYSE_CAPACITY_INFO) == 1164);
struct NET_ANALYSE_CAPS_DEFAULT {
  uint32_t dwSize;
  uint32_t SceneCount;
  int32_t Scenes[32];  // codes of RuleClassNames
  NET_ANALYSE_CAPACITY_INFO Capacities[32];
  uint32_t CapacityCount;
};
static_assert(sizeof(NET_ANALYSE_CAPS_DEFAULT) == 37388);

struct NET_ANALYSE_CAPS_ALGORITHM {
  uint32_t dwSize;
  NET_INTELLI_ALGORITHM_INFO Algorithms[16];
  uint32_t AlgorithmCount;
};
static_assert(sizeof(NET_ANALYSE_CAPS_ALGORITHM) == 17032);

struct NET_ANALYSE_CAPS_TOTAL_CAPACITY {
  uint32_t dwSize;
  NET_ANALYSE_CAPACITY_INFO Capacities[32];
  uint32_t CapacityCount, TotalDecodeCaps, TotalComputingCaps, SingleTaskComputingCaps;
};
static_assert(sizeof(NET_ANALYSE_CAPS_TOTAL_CAPACITY) == 37268);

struct NET_ANALYSE_SDK_INFO {
  uint32_t ApiVersion, Compiler;
  char Name[128], SdkVersion[64];
  uint8_t Reserved[1024];
};
static_assert(sizeof(NET_ANALYSE_SDK_INFO) == 1224);
struct NET_ANALYSE_AI_TYPE_SDK_INFO {
  NET_ANALYSE_SDK_INFO SdkInfos[32];
  uint32_t SdkInfoCount;
  uint8_t Reserved[1020];
};
static_assert(sizeof(NET_ANALYSE_AI_TYPE_SDK_INFO) == 40192);
struct NET_ANALYSE_STORAGE_INFO {
  int32_t Type;  // 1 partition, 2 file, 3 YURN
  uint32_t Addr, Size;
  int32_t Fstype;  // 1 ext4, 2 squashfs, 3 ubifs
  uint32_t Block;
  uint8_t Reserved[32];
};
static_assert(sizeof(NET_ANALYSE_STORAGE_INFO) == 52);
struct AnalyseStorages {
  uint32_t StorageCount;
  NET_ANALYSE_STORAGE_INFO Storages[16];
  uint8_t Reserved[304 * sizeof(NET_ANALYSE_STORAGE_INFO)];
};
struct NET_ANALYSE_BUILD_INFO {
  char SvnAddr[512];
  uint32_t SvnRevision;
  uint8_t Reserved1[1020];
  char PackName[128];
  uint8_t Reserved2[896];
};
static_assert(sizeof(NET_ANALYSE_BUILD_INFO) == 2560);
struct NET_ANALYSE_CAPS_UPGRADE {
  uint32_t dwSize;
  Bool SupportOnlyAlgorithmUpgrade;
  uint32_t AITypeListed, AITypeCount;     // both are the count of AITypes
  NET_ANALYSE_AI_TYPE_SDK_INFO* AITypes;  // belongs to the request, and is valid until the next reply
  AnalyseStorages Storage;
  NET_ANALYSE_BUILD_INFO BuildInfo;
};
static_assert(sizeof(NET_ANALYSE_CAPS_UPGRADE) == 19232);

struct NET_ANALYSE_CAPS_PLATFORM_INFO {
  uint32_t dwSize;
  char Platform[32], Engine[32], EngineVersion[32];
};
static_assert(sizeof(NET_ANALYSE_CAPS_PLATFORM_INFO) == 100);

template <Key key> struct AnalyseSupport {
  uint32_t dwSize;
  Bool Support;
};
using NET_ANALYSE_CAPS_URL_UPGRADE = AnalyseSupport<"SupportAlgorithmURLUpgrade">;
using NET_ANALYSE_CAPS_TASK_MANAGER = AnalyseSupport<"SupporAnalyseTaskManager">;  // devices misspell "Support"
using NET_ANALYSE_CAPS_FEATURE_DB = AnalyseSupport<"SupportFeatureDB">;
using NET_ANALYSE_CAPS_UNLOAD_OIL = AnalyseSupport<"SupportUnloadOilLocalFunc">;

struct NET_ANALYSE_MODEL_INFO {
  char Name[256], Version[256];
  uint8_t Reserved[1024];
};
static_assert(sizeof(NET_ANALYSE_MODEL_INFO) == 1536);
struct NET_ANALYSE_AI_TYPE_INFO {
  uint32_t SdkInfoCount;
  NET_ANALYSE_SDK_INFO SdkInfos[32];
  uint32_t ModelInfoCount;
  NET_ANALYSE_MODEL_INFO ModelInfos[64];
  uint8_t Reserved[1024];
};
static_assert(sizeof(NET_ANALYSE_AI_TYPE_INFO) == 138504);
struct NET_ANALYSE_CAPS_UPGRADE_AI_TYPE {
  uint32_t dwSize;
  uint32_t AITypeCount, AITypeListed;  // both are the count of AITypes
  NET_ANALYSE_AI_TYPE_INFO* AITypes;   // belongs to the request, and is valid until the next reply
};
static_assert(sizeof(NET_ANALYSE_CAPS_UPGRADE_AI_TYPE) == 24);

struct NET_ANALYSE_CAPS_STORAGE {
  uint32_t dwSize;
  AnalyseStorages Storage;
};
static_assert(sizeof(NET_ANALYSE_CAPS_STORAGE) == 16648);

struct NET_ANALYSE_CAPS_BUILD_INFO {
  uint32_t dwSize;
  NET_ANALYSE_BUILD_INFO BuildInfo;
};
static_assert(sizeof(NET_ANALYSE_CAPS_BUILD_INFO) == 2564);

struct NET_ANALYSE_AI_SOLUTION_INFO {
  uint8_t Reserved[4];
  char AMCC[128];
  int32_t SolutionType;  // code of AISolutionTypeNames
};
static_assert(sizeof(NET_ANALYSE_AI_SOLUTION_INFO) == 136);
struct NET_ANALYSE_CAPS_AI_SOLUTION_LIST {
  uint32_t dwSize;
  uint32_t SolutionCount;
  NET_ANALYSE_AI_SOLUTION_INFO Solutions[64];
};
static_assert(sizeof(NET_ANALYSE_CAPS_AI_SOLUTION_LIST) == 8712);

// Deserialize reads the reply into the record of the group that m_nCapsType selects.
class CReqAnalyseGetCaps : public IREQ {
 public:
  CReqAnalyseGetCaps();
  void SetRequest(const RequestInfo& info, uint32_t group) {
    SetRequestInfo(info);
    m_nCapsType = group;
  }

  uint32_t m_nCapsType = 1;  // the group to request: 0 m_stuDefault, 1 m_stuAlgorithm, ... 12 m_stuAISolutionList
  NET_ANALYSE_CAPS_DEFAULT m_stuDefault;
  NET_ANALYSE_CAPS_ALGORITHM m_stuAlgorithm;
  NET_ANALYSE_CAPS_TOTAL_CAPACITY m_stuTotalCapacity;
  NET_ANALYSE_CAPS_UPGRADE m_stuUpgrade;
  NET_ANALYSE_CAPS_PLATFORM_INFO m_stuPlatformInfo;
  NET_ANALYSE_CAPS_URL_UPGRADE m_stuURLUpgrade;
  NET_ANALYSE_CAPS_TASK_MANAGER m_stuTaskManager;
  NET_ANALYSE_CAPS_FEATURE_DB m_stuFeatureDB;
  NET_ANALYSE_CAPS_UPGRADE_AI_TYPE m_stuUpgradeAIType;
  NET_ANALYSE_CAPS_STORAGE m_stuStorage;
  NET_ANALYSE_CAPS_BUILD_INFO m_stuBuildInfo;
  NET_ANALYSE_CAPS_UNLOAD_OIL m_stuUnloadOil;
  NET_ANALYSE_CAPS_AI_SOLUTION_LIST m_stuAISolutionList;

 protected:
  bool PacketParams(Json::Value& root) override;
  bool ParseResult(const Json::Value& root) override;

 private:
  static constexpr uint32_t Groups = 13;

  const RecordRef m_records[Groups];
  Arena m_arenas[Groups];
};

}  // namespace Quorin
