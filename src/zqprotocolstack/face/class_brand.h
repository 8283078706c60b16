// Notifications of a device's service "ClassBrand". Their data may be any JSON, so applications get it as a string.
#pragma once
#include "zqprotocolstack/request.h"

namespace Quorin {

struct NET_IN_ATTACH_CLASS_BRAND {
  uint32_t Reserved1;
  int32_t direction;
  uint8_t Reserved2[16];
};
static_assert(sizeof(NET_IN_ATTACH_CLASS_BRAND) == 24);
void Map(Fields f, NET_IN_ATTACH_CLASS_BRAND& r);
struct ClassBrandNotice {
  char* pszDataInfo;     // a JSON text, which belongs to the request and is valid until the next notification
  int32_t nDataInfoLen;  // including the terminator
};
void Map(Fields f, ClassBrandNotice& r);

class CAttachClassBrand : public Attach<"ClassBrand.attach", "client.notifyClassBrand", ClassBrandNotice,
                                        NET_IN_ATTACH_CLASS_BRAND, Proc::IdXorSession> {
 protected:
  bool ReadNotice(const Json::Value& params) override;
};
struct CDetachClassBrand : Detach<"ClassBrand.detach", One<"SID">> {};
// Parses the JSON text `pszDataInfo`, and stores the value in `v` as the member "DataInfo". Returns false if
// `pszDataInfo` is null or invalid.
bool PacketClassBrandDataInfo(const char* pszDataInfo, Json::Value& v);

}  // namespace Quorin
