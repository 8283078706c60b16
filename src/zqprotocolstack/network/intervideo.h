// The access protocols of a device, such as GB/T 28181.
#pragma once
#include "zqprotocolstack/request.h"

namespace Quorin {

struct ProtocolNameRecord {
  uint32_t dwSize;
  int32_t Name;  // 1 "Gb28181"
};
inline void Map(Fields f, ProtocolNameRecord& r) { f("Name", r.Name, ",Gb28181"); }

struct Gb28181Info {
  uint32_t dwSize;
  char Gb28181[16];
};
inline void Map(Fields f, Gb28181Info& r) { f["info"]("Gb28181", r.Gb28181); }

struct CReqGetNewProtocolCaps : Request<"IntervideoManager.getNewProtocolCaps", NoRecord, One<"NewProtocolCaps">> {};

}  // namespace Quorin
