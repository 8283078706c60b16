#include "zqprotocolstack/list_request.h"

#include <memory>
#include <utility>

#include "Json/value.h"
#include "Mapping/arena.h"
#include "zqprotocolstack/stream/stream.h"

namespace Quorin {

CRequest::CRequest() { m_nResult = -1; }
CRequest::~CRequest() {
  for (Stream::EventRecord& event : m_lstResults) CRequest::FreeResult(&event);
}

bool CRequest::TakeResult(Stream::EventRecord& event) {
  const std::lock_guard lock(m_mutex);
  if (m_lstResults.empty()) return false;
  event = m_lstResults.front();
  m_lstResults.pop_front();
  return true;
}
void CRequest::FreeResult(Stream::EventRecord* event) {
  if (event) Arena::release(std::exchange(event->Structure, nullptr));
}

char* CRequest::Keep(const Json::Value& root, int* length) {
  m_strText = Json::Write(root);
  *length = int(m_strText.size());
  return m_strText.data();
}

void CRequest::AddResult(const Stream::EventRecord& event) {
  std::unique_ptr<void, void (*)(void*)> structure(event.Structure, Arena::release);
  const std::lock_guard lock(m_mutex);
  m_lstResults.push_back(event);
  structure.release();
}
bool CRequest::AddResult(Stream::EventRecord event, const RecordType& type, const Json::Value& data, size_t* taken) {
  Context context{true};
  if (taken) context.taken = *taken;
  event.Structure = ReadNew(type, {data, context}, context);
  if (taken) *taken = context.taken;
  if (!event.Structure) return false;
  event.StructureSize = type.size;
  AddResult(event);
  return true;
}

}  // namespace Quorin
