// Requests without a message: sessions begin and end outside of them.
#pragma once
#include "zqprotocolstack/request.h"

namespace Quorin {

class CReqLogin : IPDU {
 public:
  char* Serialize(int*) override { return nullptr; }
  int Deserialize(const char*, int) override { return 0; }  // any reply is good
  using IPDU::GetErrorCode, IPDU::GetResult;
};
class CReqLogout : IPDU {
 public:
  char* Serialize(int*) override { return nullptr; }
  int Deserialize(const char*, int) override { return 0; }
  using IPDU::GetErrorCode, IPDU::GetResult;
};

}  // namespace Quorin
