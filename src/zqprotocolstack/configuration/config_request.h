// An older request about settings: deletes a setting, lists the names of its members, or reads to which multicast
// addresses a device sends its streams.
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
  char* buffer;     // the caller's buffer
  uint32_t length;  // before reading the size of buffer, then the length of the name with its terminator
  uint32_t Reserved2;
};
static_assert(sizeof(ConfigMemberBuffer) == 24);
struct ConfigMemberNames {
  uint32_t Reserved1[3];
  int32_t capacity, count;
  uint32_t Reserved2;
  ConfigMemberBuffer* names;  // the caller's array
};
static_assert(sizeof(ConfigMemberNames) == 32);

// The caller sets m_pRecord: to a ConfigNameInput before Serialize, and before Deserialize to a ConfigDeleteResult,
// ConfigMemberNames or CFG_MULTICAST_INFO, depending on m_nSubType.
class CReqConfig : public CRequest {
 public:
  enum : uint32_t { Delete = 0x70002, MemberNames = 0x70004, Multicast = 0x70006 };  // values of m_nSubType

  char* Serialize(int* length) override;  // the request owns the text
  // Returns 1, or 0 if the text is invalid or m_nSubType is unknown.
  int Deserialize(const char* text, int length) override;
};

}  // namespace Quorin
