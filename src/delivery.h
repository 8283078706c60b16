// Hands what a notification holds to the application's callback, one structure after the other.
#pragma once
#include "client.h"

namespace Quorin {

struct Receiver {
  EventDataCallback callback;
  void* user;
  void operator()(uint32_t type, void* data, uint32_t size) const { callback(type, data, size, nullptr, 0, user); }
};

bool ParseAnalyzerEventData(const char* json, const Receiver& receiver);  // false for a text that is not JSON
bool ParseDataByCallback(const char* json, const Receiver& receiver);  // false when the last member was not delivered

}  // namespace Quorin
