// The older requests. One class serves all methods of a service and chooses among them by m_nSubType. It writes its
// envelope itself, and what notifications bring waits in a list.
#pragma once
#include <list>
#include <mutex>
#include <string>

#include "zqprotocolstack/request.h"

namespace Quorin {

namespace Stream {
struct EventRecord;
}

class CRequest : public IPDU {
 public:
  CRequest();
  ~CRequest() override;
  void SetRequestInfo(const RequestInfo& info) { m_stuInfo = info; }

  // The oldest event that waits, which is the caller's from then on; false when there is none. Any thread may ask.
  bool TakeResult(Stream::EventRecord& event);
  virtual void FreeResult(Stream::EventRecord* event);  // what it points to, not the event itself

  int32_t m_nReply = -1;      // the last reply's "result"
  void* m_pRecord = nullptr;  // the caller's: the input, then the output

 protected:
  // Keeps the text that Serialize gives, so that its caller must not release it.
  char* Keep(const Json::Value& root, int* length);

  void AddResult(const Stream::EventRecord& event);  // with its structure, which is the list's from then on

  // Adds an event with a structure of this type, read from the data. The events of one notification share a budget:
  // taken is what they have of it.
  bool AddResult(Stream::EventRecord event, const RecordType& type, const Json::Value& data, size_t* taken = nullptr);

  RequestInfo m_stuInfo = {};

 private:
  std::string m_strText;
  std::list<Stream::EventRecord> m_lstResults;
  std::mutex m_mutex;
};

}  // namespace Quorin
