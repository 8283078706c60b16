#include "zqprotocolstack/face/class_brand.h"

#include "Json/value.h"

namespace Quorin {

void Map(Fields f, NET_IN_ATTACH_CLASS_BRAND& r) { f("direction", r.direction); }
void Map(Fields, ClassBrandNotice&) {}
bool CAttachClassBrand::ReadNotice(const Json::Value& params) {
  m_arena.clear();
  const std::string text = Json::Write(params["DataInfo"]);
  m_stuNotice.pszDataInfo = m_arena.copy(text.c_str());
  m_stuNotice.nDataInfoLen = m_stuNotice.pszDataInfo ? int32_t(text.size() + 1) : 0;
  return m_stuNotice.pszDataInfo != nullptr;
}
bool PacketClassBrandDataInfo(const char* pszDataInfo, Json::Value& v) {
  Json::Value info;
  if (!pszDataInfo || !Json::Parse(pszDataInfo, info)) return false;
  v["DataInfo"] = info;
  return true;
}

}  // namespace Quorin
