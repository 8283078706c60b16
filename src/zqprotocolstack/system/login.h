// Requests that send nothing: the network layer itself logs in and out.
#pragma once
#include "zqprotocolstack/request.h"

namespace Quorin {

class CReqLogin : IPDU {
 public:
  char* Serialize(int*) override { return nullptr; }
  int Deserialize(const char*, int) override { return 0; }  // accepts any reply
  using IPDU::GetErrorCode, IPDU::GetResult;
};
class CReqLogout : IPDU {
 public:
  char* Serialize(int*) override { return nullptr; }
  int Deserialize(const char*, int) override { return 0; }
  using IPDU::GetErrorCode, IPDU::GetResult;
};

}  // namespace Quorin
