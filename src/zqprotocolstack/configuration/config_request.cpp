#include "zqprotocolstack/configuration/config_request.h"

#include <algorithm>

#include "Json/value.h"
#include "Utils/text.h"
#include "config/device/streaming.h"

namespace Quorin {

using Json::Value;

char* CReqConfig::Serialize(int* length) {
  Value root;
  Value& params = root["params"];
  if (m_nSubType == Delete || m_nSubType == MemberNames) {
    root["method"] = m_nSubType == Delete ? "configManager.deleteConfig" : "configManager.getMemberNames";
    if (m_pRecord) params["name"] = static_cast<const ConfigNameInput*>(m_pRecord)->name;
  }
  root["object"] = m_stuInfo.object;
  root["id"] = m_stuInfo.id;
  root["session"] = m_stuInfo.session;
  return Keep(root, length);
}

static void ReadOptions(const Value& options, ConfigDeleteResult& r) {
  static const char* const Options[] = {"NeedRestart", "NeedReboot", "WriteFileError", "CapsNotSupport",
                                        "ValidateFailed"};
  r.options = 0;
  for (int i = 0; i < int(std::min(options.size(), 32u)); ++i)
    for (int bit = 0; bit < 5; ++bit)
      if (!StrCaseCompare(options[i].asText(), Options[bit])) r.options |= 1u << bit;
}

static void ReadNames(const Value& names, ConfigMemberNames& r) {
  r.count = std::min(int32_t(names.size()), r.capacity);
  for (int32_t i = 0; r.names && i < r.count; ++i) {
    ConfigMemberBuffer& to = r.names[i];
    const std::string_view name = names[i].asView();
    to.dwSize = sizeof to;
    to.length = std::min(to.length, uint32_t(name.size()) + 1);
    if (to.buffer) CopyText(name.data(), to.buffer, to.length);
  }
}

static void ReadGroup(Fields f, CFG_MULTICAST_GROUP_INFO& r) {
  if (!f.isNull() && f.isArray()) r.dwSize = sizeof r;
  f.list(r.stuEntries, r.nCount);
}
static void ReadMulticast(Fields f, CFG_MULTICAST_INFO& r) {
  ReadGroup(f["TS"], r.stuTS);
  ReadGroup(f["RTP"], r.stuRTP);
  ReadGroup(f["ZEZI"], r.stuZEZI);
  ReadGroup(f["RTPAudio"], r.stuRTPAudio);
}

int CReqConfig::Deserialize(const char* text, int) {
  Value parsed;
  const bool isKnown = m_nSubType == Delete || m_nSubType == MemberNames || m_nSubType == Multicast;
  if (!isKnown || !text || !Json::Parse(text, parsed)) return 0;
  const Value &root = parsed, &result = root["result"], &params = root["params"], &table = params["table"];
  if (!IsReply(root)) return 1;
  m_nResult = 0;
  m_nReply = result.asBool();
  if (!m_pRecord || (!m_nReply && params.isNull())) return 1;
  if (m_nSubType == Delete) ReadOptions(params["options"], *static_cast<ConfigDeleteResult*>(m_pRecord));
  if (m_nSubType == MemberNames) ReadNames(params["names"], *static_cast<ConfigMemberNames*>(m_pRecord));
  const Context context{true};
  if (m_nSubType == Multicast && (m_nReply || !table.isNull()))
    ReadMulticast(Fields(table, context), *static_cast<CFG_MULTICAST_INFO*>(m_pRecord));
  return 1;
}

}  // namespace Quorin
