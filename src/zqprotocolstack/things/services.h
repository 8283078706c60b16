// Requests for the services of things, for example to switch a valve, to add a rule, or to replace an attached device.
#pragma once
#include "zqprotocolstack/things/rules.h"

namespace Quorin {

struct ThingServiceInput {
  uint32_t dwSize;
  char ProductID[64], DeviceID[64];
};
static_assert(sizeof(ThingServiceInput) == 132);
void Map(Fields f, ThingServiceInput& r);
struct ThingServiceOutput {
  uint32_t dwSize;
  int32_t Errcode;  // the device's error code
  char ProductID[64], DeviceID[64];
};
static_assert(sizeof(ThingServiceOutput) == 136);
void Map(Fields f, ThingServiceOutput& r);

using NET_IN_THINGS_SERVICE_CHARGECLEAR = ThingServiceInput;
using NET_IN_THINGS_SERVICE_LEAKCURTPOST = ThingServiceInput;
using NET_IN_THINGS_SERVICE_LEAKCURTPOSTASYNC = ThingServiceInput;
using NET_IN_THINGS_SERVICE_AIRSWITHFIND = ThingServiceInput;
using NET_IN_THINGS_SERVICE_AIRSWITHRESET = ThingServiceInput;
using NET_IN_THINGS_SERVICE_OFFLINELOGCLEAN = ThingServiceInput;
using NET_IN_THINGS_SERVICE_CURRENTSTATUSGET = ThingServiceInput;
using NET_OUT_THINGS_SERVICE_CHARGECLEAR = ThingServiceOutput;
using NET_OUT_THINGS_SERVICE_AIRSWITHFIND = ThingServiceOutput;
using NET_OUT_THINGS_SERVICE_AIRSWITHRESET = ThingServiceOutput;
using NET_OUT_THINGS_SERVICE_DELRULE = ThingServiceOutput;
using NET_OUT_THINGS_SERVICE_MODRULE = ThingServiceOutput;
using NET_OUT_THINGS_SERVICE_ENABLERULE = ThingServiceOutput;
using NET_OUT_THINGS_SERVICE_ADDDEVICE = ThingServiceOutput;
using NET_OUT_THINGS_SERVICE_DELDEVICE = ThingServiceOutput;
using NET_OUT_THINGS_SERVICE_DEVREPLACE = ThingServiceOutput;
using NET_OUT_THINGS_SERVICE_OFFLINELOGCLEAN = ThingServiceOutput;

struct NET_IN_THINGS_SERVICE_VALVECONTROL {
  uint32_t dwSize;
  ExactBool Switch;
  char ProductID[64], DeviceID[64];
};
static_assert(sizeof(NET_IN_THINGS_SERVICE_VALVECONTROL) == 136);
void Map(Fields f, NET_IN_THINGS_SERVICE_VALVECONTROL& r);
struct NET_OUT_THINGS_SERVICE_VALVECONTROL {
  uint32_t dwSize;
  Bool result;
  int32_t Errcode;
  char ProductID[64], DeviceID[64];
};
static_assert(sizeof(NET_OUT_THINGS_SERVICE_VALVECONTROL) == 140);
bool Map(Fields f, NET_OUT_THINGS_SERVICE_VALVECONTROL& r);

struct NET_OUT_THINGS_SERVICE_LEAKCURTPOST : ThingServiceOutput {
  Bool JCJG;        // the outcome of the check
  char SBYY[1024];  // why it failed
};
static_assert(sizeof(NET_OUT_THINGS_SERVICE_LEAKCURTPOST) == 1164);
bool Map(Fields f, NET_OUT_THINGS_SERVICE_LEAKCURTPOST& r);
using NET_OUT_THINGS_SERVICE_LEAKCURTPOSTASYNC = NET_OUT_THINGS_SERVICE_LEAKCURTPOST;

struct NET_IN_THINGS_SERVICE_ADDRULE : ThingServiceInput {
  char ClassName[256];
  NET_THINGS_RULE_CONTENT_INFO RuleContent;
};
static_assert(sizeof(NET_IN_THINGS_SERVICE_ADDRULE) == 1456);
bool Map(Fields f, NET_IN_THINGS_SERVICE_ADDRULE& r);
struct NET_OUT_THINGS_SERVICE_ADDRULE : ThingServiceOutput {
  char RuleID[256];
};
static_assert(sizeof(NET_OUT_THINGS_SERVICE_ADDRULE) == 392);
bool Map(Fields f, NET_OUT_THINGS_SERVICE_ADDRULE& r);
struct NET_IN_THINGS_SERVICE_DELRULE : ThingServiceInput {
  char RuleID[256], ClassName[256];
};
static_assert(sizeof(NET_IN_THINGS_SERVICE_DELRULE) == 644);
void Map(Fields f, NET_IN_THINGS_SERVICE_DELRULE& r);
struct NET_IN_THINGS_SERVICE_MODRULE : ThingServiceInput {
  char RuleID[256], ClassName[256], RuleContentType[256];
  NET_THINGS_RULE_CONTENT_INFO RuleContent;
};
static_assert(sizeof(NET_IN_THINGS_SERVICE_MODRULE) == 1968);
bool Map(Fields f, NET_IN_THINGS_SERVICE_MODRULE& r);
struct NET_IN_THINGS_SERVICE_ENABLERULE : ThingServiceInput {
  ExactBool Enable;
  char RuleID[256], ClassName[256];
};
static_assert(sizeof(NET_IN_THINGS_SERVICE_ENABLERULE) == 648);
void Map(Fields f, NET_IN_THINGS_SERVICE_ENABLERULE& r);

struct NET_IN_THINGS_SERVICE_QUERULE : ThingServiceInput {
  int32_t PageSize, Page;
  char ClassName[256];
};
static_assert(sizeof(NET_IN_THINGS_SERVICE_QUERULE) == 396);
void Map(Fields f, NET_IN_THINGS_SERVICE_QUERULE& r);
struct NET_THINGS_RULE_INFO {
  int32_t Reserved;
  Bool Enable;
  char RuleID[256];
  NET_THINGS_RULE_CONTENT_OUT_INFO RuleContent;
};
struct NET_OUT_THINGS_SERVICE_QUERULE : ThingServiceOutput {
  int32_t PageCount, PageSize, Total, Page;
  int32_t RulesNum, MaxRulesNum;
  // The caller's array, with `MaxRulesNum` elements. The caller also provides the arrays in these elements.
  NET_THINGS_RULE_INFO* Rules;
};
static_assert(sizeof(NET_OUT_THINGS_SERVICE_QUERULE) == 168);
bool Map(Fields f, NET_OUT_THINGS_SERVICE_QUERULE& r);

struct NET_IN_THINGS_SERVICE_ADDDEVICE : ThingServiceInput {
  uint32_t devCata, dev485Addr;
  char devSn[128], devName[128];
};
static_assert(sizeof(NET_IN_THINGS_SERVICE_ADDDEVICE) == 396);
void Map(Fields f, NET_IN_THINGS_SERVICE_ADDDEVICE& r);
struct NET_IN_THINGS_SERVICE_DELDEVICE {
  uint32_t dwSize;
  int32_t delIdListNum;
  char delIdList[64][576];
  char ProductID[64], DeviceID[64];
};
static_assert(sizeof(NET_IN_THINGS_SERVICE_DELDEVICE) == 37000);
void Map(Fields f, NET_IN_THINGS_SERVICE_DELDEVICE& r);
struct NET_IN_THINGS_SERVICE_DEVREPLACE : ThingServiceInput {
  char ReplacedDevID[64], NewDevID[64];
};
static_assert(sizeof(NET_IN_THINGS_SERVICE_DEVREPLACE) == 260);
void Map(Fields f, NET_IN_THINGS_SERVICE_DEVREPLACE& r);

struct NET_THINGS_STATUS_INFO {
  char name[64];
  int32_t status;  // 0 to 2; -1 any other
  uint8_t Reserved[512];
};
struct NET_OUT_THINGS_SERVICE_CURRENTSTATUSGET : ThingServiceOutput {
  int32_t statusNum;
  NET_THINGS_STATUS_INFO status[64];
};
static_assert(sizeof(NET_OUT_THINGS_SERVICE_CURRENTSTATUSGET) == 37260);
bool Map(Fields f, NET_OUT_THINGS_SERVICE_CURRENTSTATUSGET& r);

// Adds the name of a service, and an empty array for its input, to the parameters of a request.
void AddThingService(Json::Value& root, const char* service);
// Requests a service of a thing. If the device refuses and its reply has parameters, they are read into m_stuOut, too.
template <Key service, class In = ThingServiceInput, class Out = ThingServiceOutput> class CReqService
    : public ReadsRefusals<"Things.service", In, Out> {
 protected:
  bool PacketParams(Json::Value& root) override {
    AddThingService(root, service.name);
    return ReadsRefusals<"Things.service", In, Out>::PacketParams(root);
  }
};

struct CReqServiceValveControl
    : CReqService<"valveControl", NET_IN_THINGS_SERVICE_VALVECONTROL, NET_OUT_THINGS_SERVICE_VALVECONTROL> {};
struct CReqServiceChargeClear : CReqService<"chargeClear"> {};
struct CReqServiceLeakCurtPost : CReqService<"leakCurtPost", ThingServiceInput, NET_OUT_THINGS_SERVICE_LEAKCURTPOST> {};
struct CReqServiceLeakCurtPostAsync
    : CReqService<"leakCurtPostAsync", ThingServiceInput, NET_OUT_THINGS_SERVICE_LEAKCURTPOSTASYNC> {};
struct CReqServiceAirSwithFind : CReqService<"airswithFind"> {};
struct CReqServiceAirSwithReset : CReqService<"airswithReset"> {};
struct CReqServiceOffLineLogClean : CReqService<"offlinelogClean"> {};
struct CReqServiceCurrentStatusGet
    : CReqService<"currentstatusGet", ThingServiceInput, NET_OUT_THINGS_SERVICE_CURRENTSTATUSGET> {};

struct CReqServiceAddRule : CReqService<"addRule", NET_IN_THINGS_SERVICE_ADDRULE, NET_OUT_THINGS_SERVICE_ADDRULE> {};
struct CReqServiceDelRule : CReqService<"delRule", NET_IN_THINGS_SERVICE_DELRULE> {};
struct CReqServiceModRule : CReqService<"modRule", NET_IN_THINGS_SERVICE_MODRULE> {};
struct CReqServiceQueRule : CReqService<"queRule", NET_IN_THINGS_SERVICE_QUERULE, NET_OUT_THINGS_SERVICE_QUERULE> {};
struct CReqServiceEnableRule : CReqService<"enableRule", NET_IN_THINGS_SERVICE_ENABLERULE> {};

struct CReqServiceAddDevice : CReqService<"addDevice", NET_IN_THINGS_SERVICE_ADDDEVICE> {};
struct CReqServiceDelDevice : CReqService<"delDevice", NET_IN_THINGS_SERVICE_DELDEVICE> {};
struct CReqServiceDevReplace : CReqService<"devReplace", NET_IN_THINGS_SERVICE_DEVREPLACE> {};

}  // namespace Quorin
