// Calls of the system service that carry other calls, and what a device offers to be called.
#pragma once
#include <string>
#include <vector>

#include "zqprotocolstack/request.h"

namespace Quorin {

// Several requests in one. They must stay alive until the reply was read, which each gets its own part of.
class CReqMulticall : public IREQ {
 public:
  CReqMulticall() : IREQ("system.multicall") {}
  bool AddRequest(IREQ* req);

  std::vector<int> m_lstErrors;  // of each request, what its Deserialize gave: a good reply may refuse some of them

 protected:
  bool PacketParams(Json::Value& root) override;
  bool ParseResult(const Json::Value& root) override;

 private:
  std::vector<IREQ*> m_lstRequests;
  std::vector<size_t> m_lstSent;  // the places of those that have something to send
};

struct CascadeCallTarget {
  uint32_t Reserved;
  int32_t type;  // -1 for none
  uint32_t channel;
};

// Sends a text to a device behind the device, and hands the answer to the request that can read it.
class CJsonParamsCascadeCallReq : public IREQ {
 public:
  CJsonParamsCascadeCallReq() : IREQ("system.cascadeCall") {}
  // All three must stay alive.
  void Init(const RequestInfo& info, IREQ* jsonReq, const char* content, const CascadeCallTarget* target);
  int Deserialize(const char* text, int length) override;

 protected:
  bool PacketParams(Json::Value& root) override;

 private:
  IREQ* m_pJsonReq = nullptr;
  const char* m_pszContent = nullptr;
  const CascadeCallTarget* m_pTarget = nullptr;
};

struct CReqSystemListService : IREQ {
  CReqSystemListService() : IREQ("system.listService") {}
  std::vector<std::string> m_lstNames;  // of all replies

 protected:
  bool ParseResult(const Json::Value& root) override;
};
struct CReqSystemListMethod : IREQ {
  explicit CReqSystemListMethod(const char* method = "system.listMethod") : IREQ(method) {}
  std::vector<std::string> m_lstNames;

 protected:
  bool ParseResult(const Json::Value& root) override;
};
struct CReqSystemSupportTargetListMethod : IREQ {
  CReqSystemSupportTargetListMethod() : IREQ("system.supportTarget") {}
  std::vector<std::string> m_lstNames;

 protected:
  bool ParseResult(const Json::Value& root) override;
};

}  // namespace Quorin
