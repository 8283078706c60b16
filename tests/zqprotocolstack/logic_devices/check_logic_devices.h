// How a request to the manager of logical devices reads.
#pragma once
#include "zqprotocolstack/check_request.h"

inline std::string Text(const char* method, const std::string& params) {
  return "LogicDeviceManager." + std::string(method) + " " + Line(params);
}
