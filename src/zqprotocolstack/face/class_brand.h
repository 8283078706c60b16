// The signs of classrooms.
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
  char* pszDataInfo;     // a JSON text, valid until the next notification
  int32_t nDataInfoLen;  // with its terminator
};
void Map(Fields f, ClassBrandNotice& r);

class CAttachClassBrand : public Attach<"ClassBrand.attach", "client.notifyClassBrand", ClassBrandNotice,
                                        NET_IN_ATTACH_CLASS_BRAND, Proc::IdXorSession> {
 protected:
  bool ReadNotice(const Json::Value& params) override;
};
struct CDetachClassBrand : Detach<"ClassBrand.detach", One<"SID">> {};
bool PacketClassBrandDataInfo(const char* pszDataInfo, Json::Value& v);  // false for a text that is no JSON

}  // namespace Quorin
