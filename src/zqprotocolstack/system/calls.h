// Requests that contain other requests, and lists of the services, methods and targets that a device supports.
#pragma once
#include <string>
#include <vector>

#include "zqprotocolstack/request.h"

namespace Quorin {

// Sends several requests as one. The requests must exist until the reply has been read, since each request reads its
// part of the reply.
class CReqMulticall : public IREQ {
 public:
  CReqMulticall() : IREQ("system.multicall") {}
  bool AddRequest(IREQ* req);

  // For each request the result of its Deserialize, or ERR_DATA_INVALID if that wasn't called. Requests may have failed
  // even if Deserialize of this object returns 0.
  std::vector<int> m_lstErrors;

 protected:
  bool PacketParams(Json::Value& root) override;
  bool ParseResult(const Json::Value& root) override;

 private:
  std::vector<IREQ*> m_lstRequests;
  std::vector<size_t> m_lstSent;  // the indexes of the requests that were sent
};

struct CascadeCallTarget {
  uint32_t Reserved;
  int32_t type;  // not written if -1
  uint32_t channel;
};

// Asks a device to pass the string `content` on to another device, which is connected to it. `jsonReq` reads the reply
// of the other device.
class CJsonParamsCascadeCallReq : public IREQ {
 public:
  CJsonParamsCascadeCallReq() : IREQ("system.cascadeCall") {}
  // `content` and `target` must exist until Serialize has returned, and `jsonReq` until it has read the reply.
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
  std::vector<std::string> m_lstNames;  // the services from all replies so far

 protected:
  bool ParseResult(const Json::Value& root) override;
};
struct CReqSystemListMethod : IREQ {
  explicit CReqSystemListMethod(const char* method = "system.listMethod") : IREQ(method) {}
  std::vector<std::string> m_lstNames;  // the names from the last reply

 protected:
  bool ParseResult(const Json::Value& root) override;
};
struct CReqSystemSupportTargetListMethod : IREQ {
  CReqSystemSupportTargetListMethod() : IREQ("system.supportTarget") {}
  std::vector<std::string> m_lstNames;  // the names from the last reply

 protected:
  bool ParseResult(const Json::Value& root) override;
};

}  // namespace Quorin
