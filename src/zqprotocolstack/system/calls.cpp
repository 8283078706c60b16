#include "zqprotocolstack/system/calls.h"

#include <memory>

#include "Json/value.h"
#include "Utils/log.h"

namespace Quorin {

using Json::Value;

bool CReqMulticall::AddRequest(IREQ* req) {
  if (req) m_lstRequests.push_back(req);
  return req != nullptr;
}
bool CReqMulticall::PacketParams(Value& root) {
  m_lstSent.clear();
  m_lstErrors.assign(m_lstRequests.size(), ERR_DATA_INVALID);  // the result of a request without a reply
  for (size_t i = 0; i < m_lstRequests.size(); ++i) {
    int length = 0;
    const std::unique_ptr<char[]> text(m_lstRequests[i]->Serialize(&length));
    Value envelope;
    if (!text || !Json::Parse(text.get(), envelope)) continue;
    root["params"].append(std::move(envelope));
    m_lstSent.push_back(i);
  }
  return !m_lstSent.empty();
}
bool CReqMulticall::ParseResult(const Value& root) {
  if (!root["result"].asBool()) return false;
  const Value& replies = root["params"];
  for (uint32_t i = 0; replies.isArray() && i < replies.size() && i < m_lstSent.size(); ++i) {
    if (replies[int(i)].isNull()) continue;
    const std::string reply = Json::Write(replies[int(i)]);
    const size_t index = m_lstSent[i];
    m_lstErrors[index] = m_lstRequests[index]->Deserialize(reply.c_str(), int(reply.size()));
  }
  return true;
}

void CJsonParamsCascadeCallReq::Init(const RequestInfo& info, IREQ* jsonReq, const char* content,
                                     const CascadeCallTarget* target) {
  SetRequestInfo(info);
  m_pJsonReq = jsonReq;
  m_pszContent = content;
  m_pTarget = target;
}
bool CJsonParamsCascadeCallReq::PacketParams(Value& root) {
  if (!m_pszContent || !m_pTarget) return false;
  Value& params = root["params"];
  if (m_pTarget->type != -1) params["type"] = m_pTarget->type;
  params["channel"] = m_pTarget->channel;
  params["content"] = m_pszContent;
  return true;
}
int CJsonParamsCascadeCallReq::Deserialize(const char* text, int) {
  Value root;
  if (!text || !Json::Parse(text, root)) {
    LOG(LogError, "Json deserialize fail");
    return ERR_JSON_PARSE;
  }
  if (!root["result"].isBool()) {
    LOG(LogError, "Json result not bool");
    return ERR_JSON_PARSE;
  }
  const Value& content = root["params"]["content"];
  if (content.isNull() || !m_pJsonReq) {
    LOG(LogError, "Json content is null");
    return ERR_JSON_PARSE;
  }
  const std::string reply = content.asString();
  return m_pJsonReq->Deserialize(reply.c_str(), int(reply.size()));
}

static bool Append(std::vector<std::string>& names, const Value& list) {
  for (uint32_t i = 0; list.isArray() && i < list.size(); ++i) names.push_back(list[int(i)].asString());
  return list.isArray();
}
bool CReqSystemListService::ParseResult(const Value& root) {
  if (!root["result"].asBool()) return false;
  Append(m_lstNames, root["params"]["service"]);
  return true;
}
bool CReqSystemListMethod::ParseResult(const Value& root) {
  m_lstNames.clear();
  if (!root["result"].asBool()) return false;
  Append(m_lstNames, root["params"]["method"]);
  return true;
}
bool CReqSystemSupportTargetListMethod::ParseResult(const Value& root) {
  m_lstNames.clear();
  const Value& list = root["params"]["list"];
  return root["result"].asBool() && !list.isNull() && Append(m_lstNames, list);
}

}  // namespace Quorin
