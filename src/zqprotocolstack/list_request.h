// A base class of older requests. In many derived classes, m_nSubType selects one of several methods. This class has a
// list for the events of notifications, from which the application takes them with TakeResult.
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

  // Moves the oldest event from the list to `event`. Returns false when the list is empty. May be called on any thread.
  // The caller must release the event's record, for example with FreeResult.
  bool TakeResult(Stream::EventRecord& event);
  // Releases the record that the event points to, but not the event itself.
  virtual void FreeResult(Stream::EventRecord* event);

  int32_t m_nReply = -1;      // mostly the "result" of the last reply; -1 before the first
  void* m_pRecord = nullptr;  // the caller's record: often the input for Serialize, then the output for Deserialize

 protected:
  // Converts the request to a string for Serialize. This object keeps the string, so the caller must not release it.
  char* Keep(const Json::Value& root, int* length);

  // Adds an event to the list, which takes ownership of the event's record.
  void AddResult(const Stream::EventRecord& event);

  // Reads `data` into a new record of the given type, and adds the event with this record. Returns false when reading
  // fails.
  //
  // The events of a notification share one memory budget (see Arena). So set a variable to 0 before the first event,
  // and pass its address as `taken` with each event.
  bool AddResult(Stream::EventRecord event, const RecordType& type, const Json::Value& data, size_t* taken = nullptr);

  RequestInfo m_stuInfo = {};

 private:
  std::string m_strText;
  std::list<Stream::EventRecord> m_lstResults;
  std::mutex m_mutex;
};

}  // namespace Quorin
