// Reads what comes with any answer, true or false, but nothing without one.
#pragma once
#include "Json/value.h"
#include "zqprotocolstack/request.h"

namespace Quorin {

template <Key method, class In, class Out> class Answered : public Request<method, In, Out> {
 protected:
  bool ParseResult(const Json::Value& root) override {
    return root["result"].isBool() && this->m_out.read(root["params"], this->m_arena);
  }
};

}  // namespace Quorin
