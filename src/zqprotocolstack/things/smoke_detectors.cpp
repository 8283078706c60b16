#include "zqprotocolstack/things/smoke_detectors.h"

namespace Quorin {

void Map(Fields f, NET_IN_SMOKE_REMOTEERASURE& r) {
  f("channel", r.channel);
  f.plusOne("erasureMode", r.erasureMode);
}

bool Map(Fields f, NET_OUT_SMOKE_GETSMOKEDATA& r) {
  if (!f.has("data")) return false;
  const Fields data = f["data"];
  data("temperatureData", r.temperatureData);
  data("temperatureUnit", r.temperatureUnit, ",Centigrade,Fahrenheit");
  data("humidityData", r.humidityData);
  data("COData", r.COData);
  data("CH4Data", r.CH4Data);
  return true;
}

void Map(Fields f, NET_OUT_SLEEPINGCONTROL_GETCAPS& r) {
  f["caps"].strict("Support", r.Support);
  f["caps"].strict("SleepingControlStrategy", r.SleepingControlStrategy);
}

}  // namespace Quorin
