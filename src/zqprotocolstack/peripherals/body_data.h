// The vital signs that a device measures: heart, breathing, blood pressure and blood oxygen.
#pragma once
#include "zqprotocolstack/request.h"

namespace Quorin {

struct BodyMindData {
  uint32_t dwSize;
  // Each line has a value, its upper limit and its lower limit.
  uint32_t ECG, ECG_High, ECG_Low;
  uint32_t SPO2, SPO2_High, SPO2_Low;
  uint32_t RESP, RESP_High, RESP_Low;
  uint32_t NIBP_SYS, NIBP_SYS_High, NIBP_SYS_Low;
  uint32_t NIBP_AVG, NIBP_AVG_High, NIBP_AVG_Low;
  uint32_t NIBP_DIA, NIBP_DIA_High, NIBP_DIA_Low;
};
static_assert(sizeof(BodyMindData) == 76);
void Map(Fields f, BodyMindData& r);

struct CReqBodyMindDataAttach : Order<"BodyMind.attach"> {
  char* Serialize(int* length) override;
};

}  // namespace Quorin
