// Requests about the system of a device, for example about its processor temperature, its work modes and its restart,
// and about parts of its product definition.
#pragma once
#include "zqprotocolstack/request.h"

namespace Quorin {

struct NET_IN_GET_CPU_TEMPERATURE {
  uint32_t dwSize, index;
};
void Map(Fields f, NET_IN_GET_CPU_TEMPERATURE& r);
struct NET_OUT_GET_CPU_TEMPERATURE {
  uint32_t dwSize;
  float temperature;
};
void Map(Fields f, NET_OUT_GET_CPU_TEMPERATURE& r);

struct NET_OUT_GET_SYSTEM_INFO_NEW {
  uint32_t dwSize;
  Bool hasRTC;
  int32_t MCUVersionNum;
  char MCUVersion[10][32];
};
static_assert(sizeof(NET_OUT_GET_SYSTEM_INFO_NEW) == 332);
void Map(Fields f, NET_OUT_GET_SYSTEM_INFO_NEW& r);

struct NET_OUT_GET_WORK_MODE_CAPS {
  uint32_t dwSize;
  Bool SupportWorkMode;
  int32_t WorkModesNum;
  int32_t WorkModes[8];  // each number in the JSON (0 to 5); -1 any other
};
static_assert(sizeof(NET_OUT_GET_WORK_MODE_CAPS) == 44);
void Map(Fields f, NET_OUT_GET_WORK_MODE_CAPS& r);

struct NET_IN_REBOOT_DELAY {
  uint32_t dwSize, delay;
};
void Map(Fields f, NET_IN_REBOOT_DELAY& r);

struct ProductDefinitionName {
  char name[128];
};
void Map(Fields f, ProductDefinitionName& r);
struct NET_OUT_PICINPIC_COM_DEFINITION {
  uint8_t Count;  // at most 255
  uint16_t Channel[256];
};
static_assert(sizeof(NET_OUT_PICINPIC_COM_DEFINITION) == 514);
struct NET_OUT_REMOTE_PREVIEW_CHANNEL_DEFINITION {
  int32_t Count;
  uint16_t Channel[256];
};
static_assert(sizeof(NET_OUT_REMOTE_PREVIEW_CHANNEL_DEFINITION) == 516);

struct CReqGetCPUTemperature
    : Request<"magicBox.getCPUTemperature", NET_IN_GET_CPU_TEMPERATURE, NET_OUT_GET_CPU_TEMPERATURE> {};
struct CReqGetSystemInfo : Request<"magicBox.getSystemInfoNew", NoRecord, NET_OUT_GET_SYSTEM_INFO_NEW> {};
struct CReqMagicBoxGetWorkModeCaps : Request<"magicBox.getWorkModeCaps", NoRecord, NET_OUT_GET_WORK_MODE_CAPS> {};
struct CReqMagicBoxRemoteSleep : Request<"magicBox.remoteSleep"> {};
struct CReqMagicBoxExit : Request<"magicBox.exit"> {};
struct CReqMagicBoxRebootDevice : Request<"magicBox.reboot"> {};
struct CReqDelayReboot : Request<"magicBox.rebootDelay", NET_IN_REBOOT_DELAY> {};
struct CReqProductionDefnitionInstance : Instance<"magicBox.factory.instance"> {};

// Requests a product definition whose name begins with "PicInPicCom" or "RemotePreviewChannel". GetDefinition returns
// the record NET_OUT_PICINPIC_COM_DEFINITION or NET_OUT_REMOTE_PREVIEW_CHANNEL_DEFINITION, or null before the first
// reply. If the last reply had no definition, the record is empty.
class CReqGetProductionDefnition : public Request<"magicBox.getProductDefinition", ProductDefinitionName> {
 public:
  const void* GetDefinition() const { return m_bRead ? &m_unDefinition : nullptr; }

 protected:
  bool ParseResult(const Json::Value& root) override;

 private:
  bool m_bRead = false;
  union {
    NET_OUT_PICINPIC_COM_DEFINITION picture;
    NET_OUT_REMOTE_PREVIEW_CHANNEL_DEFINITION preview;
  } m_unDefinition = {};
};

}  // namespace Quorin
