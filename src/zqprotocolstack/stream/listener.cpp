#include "zqprotocolstack/stream/listener.h"

#include <algorithm>

#include "Json/value.h"
#include "Texts/dictionary.h"
#include "Utils/log.h"
#include "Utils/text.h"

namespace Quorin {

void CReqListenEvent::SetListenParam(const RequestInfo* info, int codesGiven, const uint32_t* codes, int count) {
  SetRequestInfo(*info);
  m_bCodesGiven = codesGiven;
  m_nCodeCount = std::min(uint32_t(count), 64u);
  if (codes) std::copy_n(codes, m_nCodeCount, m_nCodes);
}

char* CReqListenEvent::Serialize(int* length) {
  Json::Value root;
  if (m_nSubType == CreateInstance) {
    root["method"] = "eventManager.factory.instance";
    root["params"];
  } else if (m_nSubType == Subscription) {
    root["method"] = "eventManager.attach";
    root["object"] = m_stuInfo.object;
    if (!m_bCodesGiven) root["params"]["codes"][0] = "All";
    for (uint32_t i = 0; m_bCodesGiven && i < m_nCodeCount; ++i) {
      const char* name = AlarmCodeToName(m_nCodes[i]);
      if (name) root["params"]["codes"].append(name);
    }
  } else {
    return NewText(root, length);
  }
  root["id"] = m_stuInfo.id;
  root["session"] = m_stuInfo.session;
  return NewText(root, length);
}

int CReqListenEvent::Deserialize(const char* text, int) { return ParseResponse(text, 0, 0); }

int CReqListenEvent::ParseResponse(const char* text, int length, int payloadLength) {
  Json::Value parsed;
  bool good = false;
  if (text && length > 0) good = Json::Parse(std::string(text, size_t(length)).c_str(), parsed);
  else if (text) good = Json::Parse(text, parsed);
  if (!good) {
    LOG(LogError, "Json parse fail");
    return 0;
  }
  const Json::Value &root = parsed, &result = root["result"];
  if (m_nSubType == CreateInstance) {
    if (IsReply(root)) m_nReply = int32_t(result.asUInt());
    return 1;
  }
  if (m_nSubType != Subscription) return 0;
  m_nResult = !IsReply(root);
  if (m_nResult) return ReadNotice(root, text + std::max(length, 0), std::max(payloadLength, 0));
  m_nReply = result.asBool();
  return 1;
}

int CReqListenEvent::ReadNotice(const Json::Value& root, const char* payload, int payloadLength) {
  if (StrCaseCompare(root["method"].asText(), "client.notifyEventStream") != 0) return 0;
  const Json::Value& events = root["params"]["eventList"];
  int found = 0;
  size_t taken = 0;
  const auto read = [&](const Json::Value& entry) {
    Stream::EventRecord event = {};
    if (!Stream::ParseEvent(entry, m_nChannel, event, payload, payloadLength, &taken)) return;
    AddResult(event);
    found = 1;
  };
  if (events.isObject()) read(events);
  for (uint32_t i = 0; events.isArray() && i < events.size(); ++i) read(events[int(i)]);
  return found;
}

bool CReqListenEvent::ParseEventText(const std::string& text, Stream::EventRecord* event, const char* payload,
                                     int payloadLength) {
  Json::Value entry;
  return Json::Parse(text.c_str(), entry) &&
         Stream::ParseEvent(entry, m_nChannel, *event, payload, std::max(payloadLength, 0));
}

}  // namespace Quorin
