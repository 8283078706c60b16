// Passes the records of a notification, such as its events, to the application's callback.
#pragma once
#include "client.h"

namespace Quorin {

struct Receiver {
  EventDataCallback callback;
  void* user;
  void operator()(uint32_t type, void* data, uint32_t size) const { callback(type, data, size, nullptr, 0, user); }
};

// Returns false when the text can't be read as JSON.
bool ParseAnalyzerEventData(const char* json, const Receiver& receiver);
// Returns false when the text can't be read as JSON or has no known member. client.h describes the result for other
// texts: see CLIENT_ParseDataByCallback.
bool ParseDataByCallback(const char* json, const Receiver& receiver);

}  // namespace Quorin
