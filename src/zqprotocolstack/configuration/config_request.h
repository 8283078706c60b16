// The older request for a device's settings: deletes one, names its members, or reads who gets which stream by
// multicast.
#pragma once
#include "zqprotocolstack/list_request.h"

namespace Quorin {

struct ConfigNameInput {
  uint64_t Reserved;
  const char* name;
};

struct ConfigDeleteResult {
  uint32_t Reserved[3];
  uint32_t options;  // the sum of 1 restart, 2 reboot, 4 file not written, 8 not supported, 16 not valid
};

struct ConfigMemberBuffer {
  uint32_t dwSize;
  uint32_t Reserved1;
  char* buffer;     // the caller's
  uint32_t length;  // its size, then that of the name with its end
  uint32_t Reserved2;
};
static_assert(sizeof(ConfigMemberBuffer) == 24);
struct ConfigMemberNames {
  uint32_t Reserved1[3];
  int32_t capacity, count;
  uint32_t Reserved2;
  ConfigMemberBuffer* names;  // the caller's
};
static_assert(sizeof(ConfigMemberNames) == 32);

// m_pRecord is a ConfigNameInput for what is sent. For what is read it is a ConfigDeleteResult, ConfigMemberNames or a
// CFG_MULTICAST_INFO.
class CReqConfig : public CRequest {
 public:
  enum : uint32_t { Delete = 0x70002, MemberNames = 0x70004, Multicast = 0x70006 };  // m_nSubType

  char* Serialize(int* length) override;                   // the text stays the request's
  int Deserialize(const char* text, int length) override;  // 1, or 0 for a text that it can't read
};

}  // namespace Quorin
