// The measurements of the gyroscope and the accelerometer in a device.
#pragma once
#include "zqprotocolstack/request.h"

namespace Quorin {

struct NET_GYRO_DATA {
  double AngularSpeedX, AngularSpeedY, AngularSpeedZ, AccelX, AccelY, AccelZ;
  uint8_t Reserved[1024];
};
static_assert(sizeof(NET_GYRO_DATA) == 1072);
void Map(Fields f, NET_GYRO_DATA& r);

struct CAttachGyro : Attach<"Gyro.attach", "client.notifyGyroData", One<"Data", NET_GYRO_DATA>> {};
struct CDetachGyro : Detach<"Gyro.detach"> {};

}  // namespace Quorin
