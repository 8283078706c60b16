#include "zqprotocolstack/peripherals/received_data.h"

#include "Json/value.h"

namespace Quorin {

using Json::Value;

void Map(Fields f, ReceivedData& r) { f("content", r.content, r.length); }

int ReceivedDataAttach::Deserialize(const char* text, int length) {
  if (!text || length < 1) return -1;
  Value root;
  const int error = Json::Parse(text, root) ? ReadText(root) : ERR_DATA_INVALID;
  m_nErrorCode = uint32_t(error);
  return error;
}

int ReceivedDataAttach::ReadText(const Value& root) {
  const Value &result = root["result"], &params = root["params"], &data = params["data"];
  if (IsReply(root)) {
    m_nResult = result.asBool();
    if (m_nResult && !params["SID"].isNull()) m_nSID = params["SID"].asInt();
    return m_nResult ? 0 : ERR_DATA_INVALID;
  }
  if (std::strcmp(root["method"].asText(), m_pNotification) != 0 || data.isNull()) return ERR_DATA_INVALID;
  Arena memory;
  ReceivedData received = {};
  Read(data, received, &memory);
  if (memory.exhausted()) return ERR_NO_MEMORY;
  if (!m_stuIn.callback) return 0;
  m_nResult = 2;
  m_stuIn.callback(m_nHandle, m_nContext, &received, m_stuIn.user);
  return 0;
}

}  // namespace Quorin
