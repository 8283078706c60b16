#include "zqprotocolstack/devices/mobile_terminal.h"

#include "Json/value.h"
#include "Utils/log.h"

namespace Quorin {

static constexpr struct {
  const char* name;
  Names states;
} TerminalParts[] = {{"", ""},
                     {"MPTBase", ",ON,OFF"},
                     {"ExtCamera", ",Normal,Abnormal"},
                     {"NetConnection", ",WIFI,Mobile,Cable,MPTBase"}};

int CReqQueryMPTStatus::GetMPTStatus(NET_MPT_STATUS* output) const {
  if (m_nType < 1 || m_nType > 3) LOG(LogError, "The MPT state type is invalid");
  else if (!output) LOG(LogError, "The input pstOutBuf is null");
  else {
    if (CallersSize(*output) >= sizeof *output) output->status = m_nStatus[m_nType];
    return 0;
  }
  return ERR_BUFFER_TOO_SMALL;
}

bool CReqQueryMPTStatus::PacketParams(Json::Value& root) {
  root["params"]["name"] = TerminalParts[m_nType < 4 ? m_nType : 0].name;
  return true;
}
bool CReqQueryMPTStatus::ParseResult(const Json::Value& root) {
  const Json::Value& params = root["params"];
  const bool good = root["result"].asBool();
  if (good && !params.isNull() && m_nType < 4)
    m_nStatus[m_nType] = CodeOf(params["status"].asText(), TerminalParts[m_nType].states);
  return good;
}

}  // namespace Quorin
