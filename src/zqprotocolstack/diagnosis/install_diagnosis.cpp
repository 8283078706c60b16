#include "zqprotocolstack/diagnosis/install_diagnosis.h"

namespace Quorin {

static void Map(Fields f, NET_INSTALL_DIAGNOSTIC_CHANNEL& r) {
  f("Channel", r.nChannel);
  f("Events", r.emEvent, r.nEventNum);
}
void Map(Fields f, NET_OUT_INSTALL_DIAGNOSTIC_CAPS& r) { f("Caps", r.stuChannel, r.nChannelNum); }

void Map(Fields f, NET_INSTALL_DIAGNOSTIC_FILTER& r) {
  const Fields filter = f["Filter"];
  filter("Channels", r.nChannel, r.nChannelNum);
  filter("Events", r.emEvent, r.nEventNum);
}

static void Map(Fields f, NET_INSTALL_DIAGNOSTIC_DATA& r) {
  f("PitchAngle", r.nPitchAngle);
  f("YawAngle", r.nYawAngle);
  f("RollAngle", r.nRollAngle);
  f("Quality", r.nQuality);
  f("Width", r.nWidth);
  f("Hight", r.nHeight);  // as devices spell it
}
static void Map(Fields f, NET_INSTALL_DIAGNOSTIC_RESULT& r) {
  r.nCode = AlarmNameToCode(f["Code"].asText());
  f("DiagnosticDataList", r.stuData, r.nDataNum);
}
void Map(Fields f, NET_INSTALL_DIAGNOSTIC_INFO& r) {
  f("Channel", r.nChannel);
  f("Result", r.stuResult, r.nResultNum);
}

}  // namespace Quorin
