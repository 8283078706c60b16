#include "zqprotocolstack/peripherals/body_data.h"

#include "Json/value.h"

namespace Quorin {

void Map(Fields f, BodyMindData& r) {
  const Fields info = f["info"];
  info("ECG", r.ECG);
  info("ECG_High", r.ECG_High);
  info("ECG_Low", r.ECG_Low);
  info("SPO2", r.SPO2);
  info("SPO2_High", r.SPO2_High);
  info("SPO2_Low", r.SPO2_Low);
  info("RESP", r.RESP);
  info("RESP_High", r.RESP_High);
  info("RESP_Low", r.RESP_Low);
  info("NIBP_SYS", r.NIBP_SYS);
  info("NIBP_SYS_High", r.NIBP_SYS_High);
  info("NIBP_SYS_Low", r.NIBP_SYS_Low);
  info("NIBP_AVG", r.NIBP_AVG);
  info("NIBP_AVG_High", r.NIBP_AVG_High);
  info("NIBP_AVG_Low", r.NIBP_AVG_Low);
  info("NIBP_DIA", r.NIBP_DIA);
  info("NIBP_DIA_High", r.NIBP_DIA_High);
  info("NIBP_DIA_Low", r.NIBP_DIA_Low);
}

char* CReqBodyMindDataAttach::Serialize(int* length) {
  *length = 0;
  // Don't call IREQ::Serialize: it could add "object" and "target", which this request must not have.
  Json::Value root;
  root["method"] = m_pMethod;
  root["session"] = m_stuInfo.session;
  root["id"] = m_stuInfo.id;
  root["params"]["proc"] = m_stuInfo.id;
  return NewText(root, length);
}

}  // namespace Quorin
