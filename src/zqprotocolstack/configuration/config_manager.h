// Requests to the configuration service of a device, such as those that restore defaults, subscribe to changes, or
// export and import whole configurations.
#pragma once
#include <vector>

#include "zqprotocolstack/request.h"

namespace Quorin {

struct ConfigRestoreInput {
  uint32_t dwSize;
  const char* names;  // names of settings, separated by "&&"; if it is null or empty, Serialize returns null
};
static_assert(sizeof(ConfigRestoreInput) == 16);
bool Map(Fields f, ConfigRestoreInput& r);

struct ConfigRestoreExceptInput {
  uint32_t dwSize;
  char names[128];  // names of settings, separated by "&&"; if it is empty, Serialize returns null
};
static_assert(sizeof(ConfigRestoreExceptInput) == 132);
bool Map(Fields f, ConfigRestoreExceptInput& r);

struct ConfigAttachInput {
  uint32_t dwSize;
  const char* name;
  uint64_t Reserved1, Reserved2;  // not written
};
static_assert(sizeof(ConfigAttachInput) == 32);
void Map(Fields f, ConfigAttachInput& r);

struct ConfigDetachInput {
  const char* name;
  uint32_t proc;  // the result of GetProc of the request that subscribed
};
void Map(Fields f, ConfigDetachInput& r);

struct ConfigMemberQuery {
  const char* name;
};
void Map(Fields f, ConfigMemberQuery& r);

struct ConfigMemberName {
  const char* text;  // never null
};
void Map(Fields f, ConfigMemberName& r);

struct ConfigPackExportInput {
  uint32_t dwSize;
  int32_t Type;
  char Password[128];
};
struct ConfigPackExport {
  // The caller's buffer for the exported configuration. Deserialize fails if it is null, but doesn't fill it: only the
  // length of the configuration is read. The application must receive the configuration by other means.
  char* buffer;
  int32_t bufferSize;
  const ConfigPackExportInput* options;  // may be null
};
void Map(Fields f, ConfigPackExport& r);

struct ConfigPackImportInput {
  uint32_t dwSize;
  uint8_t Reserved[1032];
  int32_t Type;
  char Password[128];
};
struct ConfigPackImport {
  int32_t length;
  const ConfigPackImportInput* options;  // may be null
};
void Map(Fields f, ConfigPackImport& r);

struct MediaEncryptConfig {
  uint32_t dwSize;
  Bool KeyFrameEncrypt;
  uint32_t VKUpdateTime;
  Bool RTSPOverTls;
  int32_t Algorithm;  // for key frames: 1 "AES256-OFB", 2 "SM4-OFB"
};
static_assert(sizeof(MediaEncryptConfig) == 20);
void Map(Fields f, MediaEncryptConfig& r);

struct ConfigManagerCaps {
  uint32_t dwSize;
  int32_t ImportAndExportType;
  Bool SupportPartExport;
  uint32_t SupportPartImport;
};
static_assert(sizeof(ConfigManagerCaps) == 16);
void Map(Fields f, ConfigManagerCaps& r);

struct MonitorWallBlockInfo {
  uint32_t dwSize;
  char Name[64];  // name of the monitor wall
  char CompositeID[128];
  int32_t Reserved;
};
static_assert(sizeof(MonitorWallBlockInfo) == 200);

// These four requests create and destroy the service's object on the device. CReqConfigInstance and CReqConfigDestroy
// send no "params".
struct CReqConfigInstance : Instance<"configManager.factory.instance", NoRecord, Envelope::WithoutObject> {
  char* Serialize(int* length) override;
};
struct CReqConfigDestroy : Acknowledged<"configManager.destroy"> {
  char* Serialize(int* length) override;
};
struct CReqConfigInstanceNew : Instance<"configManager.factory.instance"> {};
struct CReqConfigDestroyNew : Order<"configManager.destroy"> {};

// CReqConfigRestore restores the defaults of the named settings, CReqConfigRestoreExcept the defaults of all others.
struct CReqConfigRestore : Order<"configManager.restore", ConfigRestoreInput> {};
struct CReqConfigRestoreExcept : Order<"configManager.restoreExcept", ConfigRestoreExceptInput> {};

struct ReqAttachConfigChange : Order<"configManager.attach", ConfigAttachInput, Proc::IdXorSession> {};
struct ReqDetachConfigChange : Order<"configManager.detach", ConfigDetachInput> {};
struct ReqConfigChangeNotify : Notified<"client.notifyConfigChange", NoRecord> {};

struct CReqConfigGetMemberNames
    : Request<"configManager.getMemberNames", ConfigMemberQuery, List<"names", ConfigMemberName>> {};

struct CReqConfigPackExport : Request<"configManager.exportPackConfig", ConfigPackExport, One<"length">> {
  int Deserialize(const char* text, int length) override;
};
struct CReqConfigPackImport : Order<"configManager.importPackConfig", ConfigPackImport> {};

struct CReqGetMediaEncryptConfig : Request<"configManager.getConfig", NoRecord, MediaEncryptConfig> {
  bool PacketParams(Json::Value& root) override;
};
struct CReqGetConfigManagerCaps : Request<"configManager.getCaps", NoRecord, ConfigManagerCaps> {};

// Reads the blocks of all monitor walls that aren't disabled.
class CReqConfigMonitorWall : public IREQ {
 public:
  // If `get` is false, the request is a configManager.setConfig, which contains only the name of the setting, no walls.
  explicit CReqConfigMonitorWall(bool get);

  std::vector<MonitorWallBlockInfo> m_lstBlocks;

 protected:
  bool PacketParams(Json::Value& root) override;
  bool ParseResult(const Json::Value& root) override;

 private:
  bool m_bGet;
};

}  // namespace Quorin
