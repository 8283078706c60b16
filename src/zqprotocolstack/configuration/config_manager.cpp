#include "zqprotocolstack/configuration/config_manager.h"

#include <cstring>
#include <string>

#include "Json/value.h"
#include "Mapping/arena.h"
#include "Mapping/versions.h"
#include "Utils/split.h"

namespace Quorin {

using Json::Value;

static bool StoreNames(Fields f, const std::string& names) {
  CStrParse items(names, "&&");
  for (int i = 0; i < int(items.Count()); ++i) f["names"][i].store(items.GetItem(i).c_str());
  return items.Count() > 0;
}
bool Map(Fields f, ConfigRestoreInput& r) { return StoreNames(f, r.names ? r.names : ""); }
bool Map(Fields f, ConfigRestoreExceptInput& r) {
  return StoreNames(f, std::string(r.names, strnlen(r.names, sizeof r.names)));
}

static void StoreName(Fields f, const char* name) {
  if (name) f["name"].store(name);
  else f["name"].storeNull();
}
void Map(Fields f, ConfigAttachInput& r) { StoreName(f, r.name); }
void Map(Fields f, ConfigDetachInput& r) {
  StoreName(f, r.name);
  f("proc", r.proc);
}

void Map(Fields f, ConfigMemberQuery& r) { f["name"].store(r.name); }
void Map(Fields f, ConfigMemberName& r) { r.text = f.context().arena->copy(f.asText()); }

template <class Options> static void StoreOptions(Fields f, const Options* options) {
  if (!options) return;
  Options r = {};
  TakeVersion(options, &r);
  const OlderRecord older(f.context(), &r, r.dwSize, sizeof r);  // leaves out what the caller's record doesn't have
  f("Type", r.Type);
  f("Password", r.Password);
}
void Map(Fields f, ConfigPackExport& r) { StoreOptions(f, r.options); }
void Map(Fields f, ConfigPackImport& r) {
  f("length", r.length);
  StoreOptions(f, r.options);
}

void Map(Fields f, MediaEncryptConfig& r) {
  const Fields table = f["table"], keyFrames = table["PrivateMediaEncrypt"]["KeyFrameEncrypt"];
  if (!table.isObject()) return;
  keyFrames("Enable", r.KeyFrameEncrypt);
  keyFrames("VKUpdateTime", r.VKUpdateTime);
  keyFrames("Algorithm", r.Algorithm, ",AES256-OFB,SM4-OFB");
  table["RTSPOverTls"]("Enable", r.RTSPOverTls);
}

void Map(Fields f, ConfigManagerCaps& r) {
  const Fields info = f["Info"];
  info("ImportAndExportType", r.ImportAndExportType);
  info("SupportPartExport", r.SupportPartExport);
  info("SupportPartImport", r.SupportPartImport);
}

char* CReqConfigInstance::Serialize(int* length) {
  *length = 0;
  Value root;
  root["method"] = m_pMethod;
  root["session"] = m_stuInfo.session;
  root["id"] = m_stuInfo.id;
  return NewText(root, length);
}
char* CReqConfigDestroy::Serialize(int* length) {
  *length = 0;
  Value root;
  root["method"] = m_pMethod;
  root["session"] = m_stuInfo.session;
  root["id"] = m_stuInfo.id;
  root["object"] = m_stuInfo.object;
  return NewText(root, length);
}

int CReqConfigPackExport::Deserialize(const char* text, int) {
  Value root;
  if (!m_stuIn.buffer) return -1;
  if (!text || !Json::Parse(text, root)) return ERR_DATA_INVALID;
  return ParseResult(root) ? 0 : ParseRpcError(root);
}

bool CReqGetMediaEncryptConfig::PacketParams(Value& root) {
  root["params"]["name"] = "MediaEncrypt";
  return true;
}

CReqConfigMonitorWall::CReqConfigMonitorWall(bool get)
    : IREQ(get ? "configManager.getConfig" : "configManager.setConfig"), m_bGet(get) {}
bool CReqConfigMonitorWall::PacketParams(Value& root) {
  root["params"]["name"] = "MonitorWall";
  return true;
}
bool CReqConfigMonitorWall::ParseResult(const Value& root) {
  if (!m_bGet) return true;
  m_lstBlocks.clear();
  const Value& walls = root["params"]["table"];
  const Context context{true};
  for (int i = 0; walls.type() == Json::TypeArray && i < int(walls.size()); ++i) {
    const Fields wall(walls[i], context), blocks = wall["Blocks"];
    if (wall.has("Enable") && !wall["Enable"].asBool()) continue;
    for (int j = 0; blocks.isArray() && j < int(blocks.size()); ++j) {
      if (m_lstBlocks.size() == Arena::Budget / sizeof(MonitorWallBlockInfo)) return false;
      MonitorWallBlockInfo& block = m_lstBlocks.emplace_back(MonitorWallBlockInfo{.dwSize = sizeof block});
      wall("Name", block.Name);
      blocks[j]("CompositeID", block.CompositeID);
    }
  }
  return true;
}

}  // namespace Quorin
