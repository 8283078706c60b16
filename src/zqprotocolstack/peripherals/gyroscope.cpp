#include "zqprotocolstack/peripherals/gyroscope.h"

namespace Quorin {

void Map(Fields f, NET_GYRO_DATA& r) {
  f("AngularSpeedX", r.AngularSpeedX);
  f("AngularSpeedY", r.AngularSpeedY);
  f("AngularSpeedZ", r.AngularSpeedZ);
  f("AccelX", r.AccelX);
  f("AccelY", r.AccelY);
  f("AccelZ", r.AccelZ);
}

}  // namespace Quorin
