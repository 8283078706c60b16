// The analysis service of a device: its AI solutions, the versions of its algorithms, which analyses run on a channel
// or take turns there (polling), and its total and remaining capacity. Also records for further requests.
#pragma once
#include "zqprotocolstack/analysis/algorithms.h"
#include "zqprotocolstack/records/event_type.h"

namespace Quorin {

struct NET_POLLING_CONFIG_INFO {
  Bool Enable;
  uint32_t Channel;
  char GlobalType[64];
  int32_t RuleTypeCount;
  uint8_t Reserved1[4];
  char RuleTypes[16][64];
  char GlobalTypeList[6][64];
  int32_t GlobalTypeListCount;
  uint8_t Reserved2[636];
};
static_assert(sizeof(NET_POLLING_CONFIG_INFO) == 2128);
struct NET_IN_SET_POLLING_CONFIG {
  uint32_t dwSize;
  int32_t ConfigCount;
  NET_POLLING_CONFIG_INFO Configs[256];
};
static_assert(sizeof(NET_IN_SET_POLLING_CONFIG) == 544776);
void Map(Fields f, NET_IN_SET_POLLING_CONFIG& r);
struct CSetPollingConfig : Order<"intelli.setPollingConfig", NET_IN_SET_POLLING_CONFIG> {};

struct NET_AI_SOLUTION_INFO {
  char AMCC[128];
  int32_t SolutionType;  // code of AISolutionTypeNames
  uint8_t Reserved[1020];
};
static_assert(sizeof(NET_AI_SOLUTION_INFO) == 1152);
struct NET_NOTIFY_AI_SOLUTION_LIST {
  NET_AI_SOLUTION_INFO AISolutionList[64];
  int32_t AISolutionListNum;
  uint8_t Reserved[1020];
};
static_assert(sizeof(NET_NOTIFY_AI_SOLUTION_LIST) == 74752);
void Map(Fields f, NET_NOTIFY_AI_SOLUTION_LIST& r);

struct NET_REMAIN_CAPACITY_INFO {
  uint32_t Number;
  int32_t Class;  // code of RuleClassNames
  char AlgorithmLib[32];
  uint8_t Reserved[992];
};
static_assert(sizeof(NET_REMAIN_CAPACITY_INFO) == 1032);
struct NET_TOTAL_CAPACITY_INFO {
  int32_t Class;  // code of RuleClassNames
  uint32_t Number;
  char AlgorithmLib[32];
  uint8_t Reserved[224];
};
static_assert(sizeof(NET_TOTAL_CAPACITY_INFO) == 264);
struct NET_FEATURE_MATCH_INFO {
  int32_t Class;  // code of RuleClassNames
  uint8_t Reserved1[4];
  int32_t RepositoryType[16];  // 0 to 3, -1 any other
  int32_t RepositoryTypeNum;
  uint32_t ComparePerSecond, FeatureCapacity, FreeFeatureCapacity;
  uint8_t Reserved2[512];
};
static_assert(sizeof(NET_FEATURE_MATCH_INFO) == 600);
struct NET_NOTIFY_REMAIN_ANALYSE_RESOURCE {
  int32_t RemainCapacityNum;
  NET_REMAIN_CAPACITY_INFO RemainCapacity[32];
  NET_TOTAL_CAPACITY_INFO TotalCapacity[32];
  int32_t TotalCapacityNum;
  uint32_t RemainDecodeCaps, RemainComputingCaps;
  NET_REMAIN_CAPACITY_INFO RemainPictureCapacity[32];
  int32_t RemainPictureCapacityNum, TotalPictureCapacityNum;
  NET_TOTAL_CAPACITY_INFO TotalPictureCapacity[32];
  NET_FEATURE_MATCH_INFO FeatureMatch[32];
  int32_t FeatureMatchNum;
  uint8_t Reserved[1016];
};
static_assert(sizeof(NET_NOTIFY_REMAIN_ANALYSE_RESOURCE) == 103188);
void Map(Fields f, NET_NOTIFY_REMAIN_ANALYSE_RESOURCE& r);

struct NET_NOTIFY_INTELLI_STATE {
  Bool SupportOnlyAlgorithmUpgrade;
  int32_t AlgorithmNum;
  NET_INTELLI_ALGORITHM_INFO Algorithm[16];
  uint8_t Reserved[1024];
};
static_assert(sizeof(NET_NOTIFY_INTELLI_STATE) == 18056);
void Map(Fields f, NET_NOTIFY_INTELLI_STATE& r);

struct NET_INTELLI_ENABLE_INFO {
  int32_t Channel;
  Bool Enable;
  int32_t AlgorithmClass;  // code of RuleClassNames
  int32_t State;           // the number in the JSON plus 1; 0 if missing; not written
  int32_t EnableRuleNum;   // not written
  uint8_t Reserved[60];
};
static_assert(sizeof(NET_INTELLI_ENABLE_INFO) == 80);
void Map(Fields f, NET_INTELLI_ENABLE_INFO& r);
struct NET_NOTIFY_INTELLI_ENABLE_INFO {
  NET_INTELLI_ENABLE_INFO Info[1024];
  int32_t InfoNum;
  uint8_t Reserved[1028];
};
static_assert(sizeof(NET_NOTIFY_INTELLI_ENABLE_INFO) == 82952);
void Map(Fields f, NET_NOTIFY_INTELLI_ENABLE_INFO& r);

struct CReqAttachAISolutionList
    : Attach<"intelli.attachAISolutionList", "client.notifyAISolutionList", NET_NOTIFY_AI_SOLUTION_LIST> {};
struct CReqAttachRemainAnalyseResource
    : Attach<"intelli.attachResource", "client.notifyIntelliResource", NET_NOTIFY_REMAIN_ANALYSE_RESOURCE> {};
struct CReqAttachIntelliState : Attach<"intelli.attachState", "client.notifyState", NET_NOTIFY_INTELLI_STATE> {};
struct CAttachIntelliEnableInfo
    : Attach<"intelli.attachEnableInfo", "client.notifyEnableInfo", NET_NOTIFY_INTELLI_ENABLE_INFO> {};
struct CReqDetachAISolutionList : Detach<"intelli.detachAISolutionList"> {};
struct CReqDetachRemainAnalyseResource : Detach<"intelli.detachResource"> {};
struct CReqDetachIntelliState : Detach<"intelli.detachState"> {};
struct CDetachIntelliEnableInfo : Detach<"intelli.detachEnableInfo", One<"SID">> {};

struct NET_IN_GET_CHANNEL_STATE {
  uint32_t dwSize;
  int32_t ChannelNum;
  uint32_t Channel[256];
};
static_assert(sizeof(NET_IN_GET_CHANNEL_STATE) == 1032);
void Map(Fields f, NET_IN_GET_CHANNEL_STATE& r);

struct NET_INTELLI_CLASS_TYPES {
  int32_t TypeNum;
  char Type[16][64], Class[64];
  uint8_t Reserved[516];
};
static_assert(sizeof(NET_INTELLI_CLASS_TYPES) == 1608);
struct NET_CHANNEL_INTELLI_STATE {
  uint32_t Channel;
  int32_t IntelliInfoNum;
  NET_INTELLI_CLASS_TYPES IntelliInfo[16];
  uint8_t Reserved[512];
};
static_assert(sizeof(NET_CHANNEL_INTELLI_STATE) == 26248);
struct NET_CHANNEL_INTELLI_STATE_EX {
  uint32_t Channel;
  int32_t IntelliInfoNum;
  NET_INTELLI_CLASS_TYPES IntelliInfo[16];
  int32_t IntelliClosedInfoNum;
  NET_INTELLI_CLASS_TYPES IntelliClosedInfo[64];
  uint8_t Reserved[512];
};
static_assert(sizeof(NET_CHANNEL_INTELLI_STATE_EX) == 129164);
struct NET_OUT_GET_CHANNEL_STATE {
  uint32_t dwSize;
  int32_t StateNum;                       // how many states the device sent, but at most StateMax
  int32_t StateMax;                       // the capacity of State and of StateEx
  NET_CHANNEL_INTELLI_STATE* State;       // the caller's array, or null
  NET_CHANNEL_INTELLI_STATE_EX* StateEx;  // the caller's array, or null
};
static_assert(sizeof(NET_OUT_GET_CHANNEL_STATE) == 32);
void Map(Fields f, NET_OUT_GET_CHANNEL_STATE& r);

struct NET_IN_GET_INTELLI_INFO {
  uint32_t dwSize;
  int32_t Channel;
  char AlgType[32];
};
static_assert(sizeof(NET_IN_GET_INTELLI_INFO) == 40);
void Map(Fields f, NET_IN_GET_INTELLI_INFO& r);
struct NET_INTELLI_VERSION_INFO {
  char AlgType[32], FeatureVersion[32], AlgorithmVersion[64];
  int32_t Match;  // -1 if missing
  uint8_t Reserved[1020];
};
static_assert(sizeof(NET_INTELLI_VERSION_INFO) == 1152);
struct NET_OUT_GET_INTELLI_INFO {
  uint32_t dwSize;
  int32_t VersionInfoNum;
  NET_INTELLI_VERSION_INFO VersionInfo[32];
};
static_assert(sizeof(NET_OUT_GET_INTELLI_INFO) == 36872);
void Map(Fields f, NET_OUT_GET_INTELLI_INFO& r);

struct CReqGetChannelState
    : ReadsRefusals<"intelli.getChannelState", NET_IN_GET_CHANNEL_STATE, NET_OUT_GET_CHANNEL_STATE> {
 protected:
  bool PacketParams(Json::Value& root) override;
};
struct CReqGetIntelliInfo : ReadsRefusals<"intelli.getIntelliInfo", NET_IN_GET_INTELLI_INFO, NET_OUT_GET_INTELLI_INFO> {
};

// The library has no request classes for the following records; applications define their own classes
// (zqprotocolstack/request.h).

struct NET_ANALYSE_RESOURCE_CAPACITY {
  uint32_t dwSize;
  int32_t RemainCapacityNum;
  NET_REMAIN_CAPACITY_INFO RemainCapacity[32];
  NET_TOTAL_CAPACITY_INFO TotalCapacity[32];
  int32_t TotalCapacityNum, RemainPictureCapacityNum;
  NET_REMAIN_CAPACITY_INFO RemainPictureCapacity[32];
  NET_TOTAL_CAPACITY_INFO TotalPictureCapacity[32];
  int32_t TotalPictureCapacityNum, FeatureMatchNum;
  NET_FEATURE_MATCH_INFO FeatureMatch[32];
};
bool Map(Fields f, NET_ANALYSE_RESOURCE_CAPACITY& r);

struct NET_IN_CHANNEL_LIST {
  uint32_t dwSize;
  int32_t ChannelsNum;
  uint32_t Channels[256];
};
void Map(Fields f, NET_IN_CHANNEL_LIST& r);
struct NET_CHANNEL_ENABLE_INFO_LIST {  // the reply to NET_IN_CHANNEL_LIST, or the settings to send
  uint32_t dwSize;
  int32_t InfoNum;
  NET_INTELLI_ENABLE_INFO Info[1024];
};
void Map(Fields f, NET_CHANNEL_ENABLE_INFO_LIST& r);
struct NET_OUT_CHANNEL_ERROR_CODES {
  uint32_t dwSize;
  int32_t InfoNum;
  struct {
    int32_t ErrorCode;  // the number in the JSON plus 1; 0 if missing
  } Info[1024];
};
void Map(Fields f, NET_OUT_CHANNEL_ERROR_CODES& r);

struct NET_IN_INTELLI_INFO_QUERY {
  uint32_t dwSize;
  char Version[128], Type[32];
  int32_t RuleTypesNum;
  char RuleTypes[128][64];
};
void Map(Fields f, NET_IN_INTELLI_INFO_QUERY& r);
struct NET_JSON_TEXT_BUFFER {  // a JSON text without a terminating zero
  uint32_t Size, Length;
  char* Text;  // the caller's buffer of Size bytes, or null. A text that doesn't fit is cut
};
struct NET_ISD_RULE_INFO {
  char ISDRuleType[64];
  char* Text;  // a buffer as in NET_JSON_TEXT_BUFFER
  uint32_t Size, Length;
  uint8_t Reserved[128];
};
static_assert(sizeof(NET_ISD_RULE_INFO) == 208);
struct NET_INTELLI_INFO_DATA {
  uint32_t dwSize;
  uint8_t Reserved1[4];
  char Message[256];
  NET_JSON_TEXT_BUFFER ISDGlobal, ISDModule;
  uint8_t Reserved2[4];
  int32_t ISDRulesNum;
  NET_ISD_RULE_INFO ISDRules[128];
  char SchemaVersion[256];
};
void ParseIntelliInfoData(const Json::Value& params, NET_INTELLI_INFO_DATA& r);

}  // namespace Quorin
