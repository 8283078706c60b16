// An older request about settings: deletes a setting, or lists the names of its members. The class also reads the reply
// that has the multicast addresses of a device, but can't request it.
#pragma once
#include "zqprotocolstack/list_request.h"

namespace Quorin {

struct ConfigNameInput {
  uint64_t Reserved;
  const char* name;
};

struct ConfigDeleteResult {
  uint32_t Reserved[3];
  // The sum of 1 restart needed, 2 reboot needed, 4 file not written, 8 not supported, 16 not valid.
  uint32_t options;
};

struct ConfigMemberBuffer {
  uint32_t dwSize;
  uint32_t Reserved1;
  char* buffer;     // the caller's buffer for the name
  uint32_t length;  // the size of `buffer`; reading lowers it if the name with its terminator is shorter
  uint32_t Reserved2;
};
static_assert(sizeof(ConfigMemberBuffer) == 24);
struct ConfigMemberNames {
  uint32_t Reserved1[3];
  int32_t capacity, count;
  uint32_t Reserved2;
  ConfigMemberBuffer* names;  // the caller's array, with `capacity` elements
};
static_assert(sizeof(ConfigMemberNames) == 32);

// The caller sets m_nSubType and m_pRecord. Before Serialize, m_pRecord points to a ConfigNameInput, except for
// Multicast. Before Deserialize, it points to the record for the reply, which depends on m_nSubType.
class CReqConfig : public CRequest {
 public:
  enum : uint32_t {         // values of m_nSubType
    Delete = 0x70002,       // reads a ConfigDeleteResult
    MemberNames = 0x70004,  // reads ConfigMemberNames
    Multicast = 0x70006,    // reads a CFG_MULTICAST_INFO (config/device/streaming.h); Serialize writes no method
  };

  char* Serialize(int* length) override;  // the request owns the string
  // Returns 1, even if the device refuses (m_nReply is 0 then). Returns 0 if the text is invalid or m_nSubType is
  // unknown.
  int Deserialize(const char* text, int length) override;
};

}  // namespace Quorin
